using static form.GameForm;

namespace form;

/// <summary>What the windows with an event picture share: the frame, the place of the picture, the text under it and the mark
/// that asks the player to go on.</summary>
internal static class Stage
{
    public const int Left = 30, Top = 72, Width = 180, Height = 80;

    /// <summary>Lines of a page of narration.</summary>
    public const int Lines = Speech.NarrationLines;

    /// <summary>Width that a line under the picture may take.</summary>
    public const int TextRoom = 192;

    private const int LinePitch = 16;

    private static readonly int Ink = Graphics.GetColorOfRGB(30, 70, 170), Relief = Graphics.GetColorOfRGB(220, 240, 255);

    public static bool IsLastPage => KaiwaPage >= (KaiwaMax - 1) / Lines;

    public static bool IsAsking => IsLastPage && EventYesNo >= 0;

    /// <summary>Whether the player goes on from a window that has played to its end. An earlier press is lost.</summary>
    public static bool IsDismissed()
    {
        if (!Cursor.SelectOrHurry() || FormUnload != 1)
            return false;
        FormUnload = 0;
        return true;
    }

    public static void DrawFrame(Graphics g, string title, int width = 220)
    {
        int inner = width / 2 - 7;
        DrawWindow(g, width, 176, 11, title);
        DrawBox(g, 120 - inner, 66, 120 + inner, 212);
        // Rooms have walls of the colour of the panel.
        g.Fill((157, 101, 24), Left - 1, Top - 1, Width + 2, Height + 2);
    }

    public static void Clip(Graphics g) => g.SetClip(Left, Top, Width, Height);

    public static void DrawBackdrop(Graphics g) => g.DrawImage(imgEvent[0], Left, Top, 0, 0, Width, Height);

    /// <summary>Draws the present page of the narration. A short one stands in the middle, unless the answers need the room.
    /// </summary>
    public static void DrawNarration(Graphics g)
    {
        ReadOnlySpan<string> lines = KaiwaLine.AsSpan(Lines * KaiwaPage, Lines);
        int empty = IsAsking || lines[2] != "" ? 0 : lines[1] != "" ? 1 : 2;
        int widest = 0;
        foreach (string line in lines)
            widest = Math.Max(widest, g.StringWidth(Language.Verbatim(line)));

        for (int i = 0; i < Lines; i++)
        {
            int y = 160 + empty * LinePitch / 2 + i * LinePitch;
            if (EventStringCenter != 0)
            {
                DrawCaption(g, lines[i], y);
            }
            else
            {
                string line = Language.Verbatim(lines[i]);
                g.Left(line, 120 - widest / 2, y + 1, Relief);
                g.Left(line, 120 - widest / 2, y, Ink);
            }
        }
    }

    /// <summary>Draws a translated text in relief, each of its lines centred.</summary>
    public static void DrawCaption(Graphics g, string text, int y)
    {
        foreach (string line in text.Split('\n'))
        {
            string shown = Language.Verbatim(line);
            g.Centre(shown, 120, y + 1, Relief, TextRoom);
            g.Centre(shown, 120, y, Ink, TextRoom);
            y += LinePitch;
        }
    }

    /// <summary>A click anywhere selects; a blinking mark says when that is of use.</summary>
    public static void DrawPrompt(Graphics g, bool isReady, int y = 213)
    {
        if (isReady && KeyAnimeT / 6 % 2 == 0)
            g.DrawImage(imgMain, 208, y, 60, 0, 6, 3);
        Cursor.AddAnywhere();
    }

    /// <summary>Draws how far a timed scene has come.</summary>
    public static void DrawProgress(Graphics g, int y)
    {
        Piece bar = InterfaceSheet.ProgressBar;
        InterfaceSheet.ProgressTrack.Draw(g, 69, y);
        bar.Cut(Math.Min(SceneTimeNow, SceneTimeMax) * bar.Width / SceneTimeMax).Draw(g, 69, y + 1);
    }
}
