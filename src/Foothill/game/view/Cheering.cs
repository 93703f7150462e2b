using static form.GameForm;

namespace form;

/// <summary>People who rejoice or grieve, from the sheet <c>imgYorokobi</c>.</summary>
internal static class Cheering
{
    // The heads of the school, by the place of their two frames in a row of the sheet.
    public const int PrincipalFacingRight = 0, PrincipalFacingLeft = 1, DeputyFacingRight = 2, DeputyFacingLeft = 3;

    private const int Width = 19, Height = 30;

    /// <summary>The bodies like those of the sheet. No player can choose them as a uniform.</summary>
    private const int BoysSportsClothes = 38, GirlsSportsClothes = 39;

    /// <summary>Two jumps, then waving; 0 shows the students as they always look.</summary>
    private static readonly sbyte[] StudentFrames =
        [0, 0, 3, 3, 4, 4, 4, 3, 3, 0, 0, 0, 3, 3, 4, 4, 4, 3, 3, 0, 0, 0, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 2, 1, 0];

    /// <summary>Rays over a lawn, in the panel of the standard window.</summary>
    public static void DrawGround(Graphics g) => InterfaceSheet.RaysOverLawn.Draw(g, 20, 88);

    /// <summary>The heads of the school and two students, on both sides of a facility in the standard window.</summary>
    public static void DrawAroundFacility(Graphics g)
    {
        DrawGladHead(g, 37, 127, PrincipalFacingRight, 2);
        DrawGladHead(g, 179, 127, DeputyFacingLeft, 2);
        DrawBoy(g, 21, 131, FormTime);
        DrawGirl(g, 196, 131, FormTime);
    }

    /// <summary>The picture changes every <paramref name="frames"/>.</summary>
    public static void DrawGladHead(Graphics g, int x, int y, int head, int frames = 4) =>
        g.DrawImage(imgYorokobi, x, y, Width * (2 * head + FormTime / frames % 2), 60, Width, Height);

    public static void DrawWeepingHead(Graphics g, int x, int y, int head) =>
        g.DrawImage(imgYorokobi, x, y, 15 * (2 * head + FormTime / 8 % 2), 115, 15, 27);

    public static void DrawBoy(Graphics g, int x, int y, int time)
    {
        if (StudentFrame(time) is > 0 and var frame)
            g.DrawImage(imgYorokobi, x, y, Width * (frame - 1), 0, Width, Height);
        else
            DrawHuman(g, x + 2, y + 1, 0, BoysSportsClothes, Pose.StandEast);
    }

    public static void DrawGirl(Graphics g, int x, int y, int time)
    {
        if (StudentFrame(time) is > 0 and var frame)
            g.DrawImage(imgYorokobi, x, y, Width * (frame + 3), Height, Width, Height);
        else
            DrawHuman(g, x + 1, y + 1, 35, GirlsSportsClothes, Pose.StandSouth);
    }

    /// <summary>The students rest for a moment before they begin again.</summary>
    private static int StudentFrame(int time) => StudentFrames[Math.Min(time / 2 % 46, StudentFrames.Length - 1)];
}
