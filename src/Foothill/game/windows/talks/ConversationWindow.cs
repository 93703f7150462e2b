using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>Shows a talk that <see cref="AddKaiwa(string, int)"/> has laid out, four lines a page, letter by letter.
/// <c>KaiwaPage</c> is the page and <c>KaiwaTime</c> the letters of it that show.</summary>
internal sealed class ConversationWindow : GameWindow
{
    private const int Lines = 4, LettersAFrame = 3;

    /// <summary>The deputy head has a picture of her own in place of a face.</summary>
    private const int DeputyHead = -2;

    public override bool HandlesBack => true;

    private static ReadOnlySpan<string> Page => KaiwaLine.AsSpan(Lines * KaiwaPage, Lines);

    /// <summary>Select completes the page, then turns it.</summary>
    public override void Update(SubForm host)
    {
        if (!Cursor.SelectOrHurry())
            return;

        if (KaiwaTime < PageLength())
        {
            KaiwaTime = PageLength();
            return;
        }

        KaiwaTime = 0;
        if (KaiwaPage < (KaiwaMax - 1) / Lines)
        {
            KaiwaPage++;
            return;
        }

        TalkEnd.Run();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        KaiwaTime = Math.Min(KaiwaTime + LettersAFrame, PageLength());

        DrawWindow(g, 204, 132, 0, LT("会話ウィンドウ"));
        DrawBox(g, 25, 81, 214, 158);
        DrawRuling(g, 25, 214, 104, 16, 4);
        DrawSpeaker(g);
        DrawLines(g);
        if (KaiwaTime == PageLength())
            Cursor.DrawPageEnd(g, 197, 149);
        Cursor.AddAnywhere();
    }

    private static int PageLength()
    {
        int length = 0;
        foreach (string line in Page)
            length += line.Length;
        return length;
    }

    private static void DrawSpeaker(Graphics g)
    {
        if (KaiwaFaceG >= 0 || KaiwaBodyG >= 0)
            DrawHuman(g, 182, 151, KaiwaFaceG, KaiwaBodyG, Pose.StandSouth);
        else if (KaiwaFaceG == DeputyHead)
            g.DrawImage(imgMain, 180, 161, 78, 191, 31, 21);
        // The tail that makes the panel a balloon.
        g.DrawImage(imgMain, 170, 155, 115, 0, 7, 6);
        g.Centre(KaiwaName, 104, 166, WindowColours.Blue, 148);
    }

    private static void DrawLines(Graphics g)
    {
        int letters = KaiwaTime, y = 90;
        g.SetColor(30, 70, 170);
        foreach (string line in Page)
        {
            int shown = Math.Clamp(letters, 0, line.Length);
            if (shown > 0 && char.IsHighSurrogate(line[shown - 1]))
                shown--;
            g.DrawString(Language.Verbatim(line[..shown]), 36, y);
            letters -= line.Length;
            y += 16;
        }
    }
}
