using DataBuilder.Kit;

namespace DataBuilder.Pictures.Title;

/// <summary>The title's landscape. It is drawn three pictures wide: a wide window shows the country at both sides.</summary>
public static class Background
{
    public const int Size = 240;

    /// <summary>Where the hill's crest begins, over the whole width. The logo rises from behind it.</summary>
    public const int HillTop = 78;

    /// <summary>The buttons begin here, so the whole school stands above.</summary>
    public const int SchoolFoot = 157;

    private const int Horizon = 92;

    private static readonly Lazy<Canvas> Terrain = new(Land), Panorama = new(Country);

    [Sheet("title", 0)]
    internal static void Draw(Canvas sheet) => sheet.Draw(Panorama.Value.Part(Size, 0, Size, Size), 0, 0);

    [Sheet("title", 3)]
    internal static void Sides(Canvas sheet) =>
        sheet.Draw(Panorama.Value.Part(0, 0, Size, Size), 0, 0).Draw(Panorama.Value.Part(2 * Size, 0, Size, Size), Size, 0);

    /// <summary>Everything below the sky. Nothing rises above <see cref="HillTop"/>, because the logo is drawn behind a copy
    /// that begins there.</summary>
    public static Canvas Landscape() => Terrain.Value.Part(Size, 0, Size, Size);

    private static Canvas Country()
    {
        Canvas sky = Blank(3 * Size, Horizon + 8);
        Sky.Draw(sky, Horizon);
        Cloud(12, 55, (0, 0, 5), (8, -3, 7), (18, -1, 5), (25, 0, 3), (-7, 0, 3));
        Cloud(208, 52, (0, 0, 4), (7, -2, 6), (15, 0, 5), (-6, 0, 2));
        Cloud(-70, 36, (0, 0, 7), (11, -5, 10), (23, -1, 8), (33, 0, 4), (-9, 0, 4));
        Cloud(-170, 24, (0, 0, 9), (13, -4, 12), (28, 0, 9), (-12, 0, 6));
        Cloud(262, 40, (0, 0, 6), (9, -3, 9), (20, 0, 6), (-8, 0, 3));
        Cloud(362, 26, (0, 0, 9), (12, -3, 11), (26, 0, 8), (-11, 0, 5));
        Hillside.Mountains(sky);
        return Blank(3 * Size, Size).Draw(sky, 0, 0).Draw(Terrain.Value, 0, 0);

        void Cloud(int x, int y, params (int X, int Y, int Radius)[] balls) => Sky.Cloud(sky, Size + x, y, balls);
    }

    private static Canvas Land()
    {
        Canvas land = Blank(3 * Size, Size);
        Hillside.Draw(land, Forecourt.Top);
        Forecourt.Draw(land);
        return land;
    }
}
