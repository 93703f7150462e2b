/*
 * Pages through a laid-out article and settles its effects when the reader leaves. Update either
 * turns a page or, after ReadingTime, accepts back and select. Close pays the pending sum once and
 * then announces a pending change in popularity. The text comes from KaiwaLine and KaiwaMax, which
 * must be ready before the window is drawn.
 */
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>An issue of the school newspaper: <c>NewsTitle</c> over the page <c>KaiwaPage</c> of the text laid out last. Closing
/// it pays what the article promised and tells what it did to the number of applicants.</summary>
internal sealed class NewspaperWindow : GameWindow
{
    private const int LinesPerPage = 6;

    /// <summary>More new applicants than this are a rush.</summary>
    private const int ModestRise = 65;

    private static readonly int Ink = Graphics.GetColorOfRGB(0, 0, 60);

    public override bool HandlesBack => true;

    /// <summary>
    /// Rounds up: 6 lines make one page and 7 make two. Even an empty text has one page.
    /// </summary>
    private static int Pages => (KaiwaMax - 1) / LinesPerPage + 1;

    public override void Update(SubForm host)
    {
        if (Cursor.WrapAcross(ref KaiwaPage, Pages))
            return;
        // Back closes from any page, while select goes forward and closes only past the last one.
        // The time check comes first, so an early press does not advance KaiwaPage.
        if (FormTime >= ReadingTime && (Cursor.Back() || (Cursor.Select() && ++KaiwaPage == Pages)))
            Close();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        DrawWindow(g, 192, 186, 11, PageArrows.Title(LT("学校新聞"), KaiwaPage, Pages), PageArrows.TitleRoom(34, 202));
        Cursor.AddAnywhere();
        PageArrows.DrawSmall(g, y: 44, left: 34, right: 202);
        PageArrows.Add(g, y: 47, left: 34, right: 202, next: Canvas.KEYID_SELECT);
        InterfaceSheet.Masthead.Draw(g, 27, 61);
        g.Centre(NewsTitle, 120, 68, WindowColours.Blue, 136);

        DrawBox(g, 31, 90, 209, 216);
        DrawRuling(g, 31, 209, 117, 18, LinesPerPage);
        int first = KaiwaPage * LinesPerPage;
        // The watermark is drawn only if the page's last line is empty, so that it does not lie
        // under text.
        if (KaiwaLine[first + LinesPerPage - 1] == "")
            InterfaceSheet.NewsWatermark.Draw(g, 170, 193);
        for (int line = 0; line < LinesPerPage && first + line < KaiwaMax; line++)
            g.Left(Language.Verbatim(KaiwaLine[first + line]), 42, 102 + 18 * line, Ink);
    }

    private static void Close()
    {
        ModeForm = WindowId.None;
        KaiwaPage = 0;
        // The sum is paid before both fields are cleared; clearing them keeps the same article
        // from paying again.
        if (NexsNextShikin != 0)
            Calcu(NexsNextShikin, NexsNextShikinMode);
        NexsNextShikin = NexsNextShikinMode = 0;

        if (Popularity.IsChangePending)
            AnnounceApplicants(Popularity.PendingSum);
    }

    private static void AnnounceApplicants(int change)
    {
        // A change of 0 also counts as a modest rise. A change of 65 still does, and 66 is a rush.
        string text = change switch
        {
            < 0           => "記事の影響により|学園の入学希望者が|減少傾向にあります…",
            <= ModestRise => "記事の影響により|学園の入学希望者が|増えているようです!!",
            _             => "記事の影響により|学園の入学希望者が|大幅に増加してます!!",
        };
        SoundPlay(1, change < 0 ? Effect.Failure : Effect.Fanfare);
        EventStringCenter = 1;
        EventModoriForm = WindowId.None;
        Speech.Narrate(LT(text), change < 0 ? EventPicture.BadNews : EventPicture.GoodNews);
    }
}
