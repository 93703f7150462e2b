using DataBuilder.Kit;
using DataBuilder.Pictures.People;

namespace DataBuilder.Pictures.Scenes;

/// <summary>Whole people for pictures that show them ready made: a head over a body, as the game composes them.</summary>
public static class Figures
{
    public const int Width = 16;

    /// <summary>Rows above the figure's box, for heads of grown-ups and for jumps.</summary>
    public const int Above = 4;

    public const int Height = Above + 29;

    /// <summary>Standing, or in one of the two steps.</summary>
    public static Canvas Standing(int head, int body, bool behind = false, int step = 0) =>
        Draw(head, body, (behind ? "back" : "front") + (step == 0 ? "-stand" : $"-step{step}"));

    /// <summary>Low: crouching or sitting.</summary>
    public static Canvas Low(int head, int body, bool behind = false) => Draw(head, body, behind ? "back-crouch" : "front-low");

    /// <summary>Arms flung out, off the ground.</summary>
    public static Canvas Jumping(int head, int body) => Draw(head, body, "front-leap");

    /// <summary>Any pose, looking to the right.</summary>
    public static Canvas Draw(int head, int body, string pose)
    {
        (int headY, int bodyY) = pose[(pose.IndexOf('-') + 1)..] switch
        {
            "low" or "crouch" => (5, 13),
            "step1" or "step2" => (2, 13),
            "leap" => (-2, 8),
            _ => (1, 13),
        };
        bool behind = pose.StartsWith("back", StringComparison.Ordinal);
        Canvas clothes = Bodies.Draw(body, pose, 29 - bodyY);
        int raise = Bodies.IsGrownUp(body) ? 2 : 0;
        return Blank(Width, Height)
            .Draw(clothes, 0, Above + bodyY)
            .Draw(Heads.Draw(head, behind, laughing: pose == "front-leap"), 0, Above + headY - raise);
    }
}
