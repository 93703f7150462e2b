using static form.GameForm;

namespace form;

/// <summary>How windows picture a person.</summary>
internal static class Portrait
{
    /// <summary>The walk from the door takes so many drawings, and starts again after so many.</summary>
    private const int WalkFrames = 20, RoundFrames = 81;

    /// <summary>How far the figure has come from the door; a balloon over it moves by the same.</summary>
    public static (int X, int Y) Walked => (-Math.Min(FormTime2, WalkFrames) / 2, Math.Min(FormTime2, WalkFrames) / 4);

    /// <summary>Head and shoulders, for a row of a list.</summary>
    public static void DrawHead(Graphics g, int person, int x, int y, bool withAura = false, int height = 18)
    {
        g.SetClip(x, y, 16, height);
        DrawHuman(g, x, y, HumanFace[person], HumanBody(person), Pose.StandEast, withAura ? HumanFireNow[person] : 0);
        g.ClearClip();
    }

    public static void DrawAtHome(Graphics g, int person, int centreX = 64) =>
        DrawAtHome(g, HumanZyumin[person], HumanFace[person], HumanBody(person), HumanFireNow[person], centreX);

    /// <summary>The family's home, and the figure walking out of it. Advances <c>FormTime2</c>.</summary>
    public static void DrawAtHome(Graphics g, int resident, int face, int body, int aura = 0, int centreX = 64)
    {
        EventGChange(PictureKind.Home, DreamHomeGraph[ZyuminZikkaDream[resident]]);
        Image home = imgEvent[1];
        g.SetClip(0, 93, 240, 147);
        g.DrawImage(home, centreX - home.GetWidth() / 2, 150 - home.GetHeight());
        g.ClearClip();

        FormTime2 = (FormTime2 + 1) % RoundFrames;
        int pose = Pose.StandSouth + WalkAnime[KeyAnimeT / 6 % WalkAnime.Length];
        DrawHuman(g, centreX - 8 + Walked.X, 122 + Walked.Y, face, body, pose, aura);
    }
}
