namespace DataBuilder.Pictures.Scenes;

using System.Collections.Concurrent;
using DataBuilder.Kit;
using DataBuilder.Pictures.People;

/// <summary>Whole people for pictures that show them ready made: a head over a body, as the game composes them.</summary>
public static class Figures
{
    public const int Width = 16;

    /// <summary>Rows above the figure's box, for heads of grown-ups and for jumps.</summary>
    public const int Above = 4;

    public const int Height = Above + 29;

    private static readonly ConcurrentDictionary<int, Canvas> _bodies = [];

    /// <summary>Standing, or in one of the two steps.</summary>
    public static Canvas Standing(int head, int body, bool behind = false, int step = 0) =>
        Compose(head, body, behind, step * 16, behind ? 0 : 16, 13, (step == 0 ? 1 : 2) - Raise(body));

    /// <summary>Low: crouching or sitting.</summary>
    public static Canvas Low(int head, int body, bool behind = false) =>
        behind ? Compose(head, body, true, 64, 32, 13, 5 - Raise(body)) : Compose(head, body, false, 48, 0, 13, 5 - Raise(body));

    /// <summary>Both hands before the chest.</summary>
    public static Canvas HandsOut(int head, int body) => Compose(head, body, false, 48, 16, 13, 1 - Raise(body));

    /// <summary>Arms up; pupils and guests only.</summary>
    public static Canvas Jumping(int head, int body, int picture) =>
        Compose(head, body, false, picture * 16, 64, 8, -2, 21);

    private static Canvas Compose(int head, int body, bool behind, int x, int y, int bodyY, int headY, int height = 16)
    {
        var figure = new Canvas(Width, Height);
        return figure.Draw(Body(body).Part(x, y, 16, height), 0, Above + bodyY).Draw(Heads.Draw(head, behind), 0, Above + headY);
    }

    /// <summary>Heads of grown-ups stand two rows higher.</summary>
    private static int Raise(int body) => Body(body).Part(0, 64, 80, 42).IsEmpty() ? 2 : 0;

    private static Canvas Body(int number) => _bodies.GetOrAdd(number, _ =>
    {
        var sheet = new Canvas(80, 106);
        Bodies.Draw(sheet, number);
        return sheet;
    });
}
