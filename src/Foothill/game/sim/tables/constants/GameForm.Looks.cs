namespace form;

/// <summary>How people look and move.</summary>
public partial class GameForm
{
    // Sex group of a body look (2: neither), and whether its poses stand at a height of their own.
    public static readonly int[] BodySeibetu =
    [
        0, 1, 0, 1, 0, 1, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1, 1, 1, 1, 1, 1, 0, 0,
        0, 0, 0, 0, 0, 1, 1, 0, 1, 0, 1, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 2, 1, 1, 1, 1, 1,
    ];

    public static readonly int[] BodySyurui =
    [
        0, 0, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1,
        1, 1, 1, 1, 1, 1, 1, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1, 1, 1, 1, 1,
    ];

    // A walking figure shows direction x 3 + WalkAnime[(t / 6) % 4].
    public static readonly int[] WalkAnime = [0, 1, 0, 2];

    // Body looks of uniforms 0 to 10, by sex.
    public static readonly sbyte[][] SeifukuGraph =
    [
        [0, 11, 15,  9, 10, 12, 13, 14, 16, 17, 18],
        [1, 21, 25, 19, 20, 22, 23, 24, 26, 27, 28],
    ];

    // How far a figure of the event picture sits below its place: it rises, rests, dips and settles.
    public static readonly sbyte[][] TEv = [[10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0, 0, 0, 0, 0, 0, 1, 2, 3, 4, 4, 3, 2, 1, 0]];
}
