/*
 * Shows three read-only pages about the school, chosen by StatusX. Update changes the page or, on
 * the careers page, scrolls the list; Draw picks the matching page method. The careers page
 * rebuilds its list on each draw and takes its rows and its count of discoveries from it. The
 * other pages read the school's current figures directly.
 */
using static form.GameForm;
using static form.MyFormBase;
using static form.WindowColours;

namespace form;

/// <summary>The school at a glance. <c>StatusX</c> is the page: an overview, the applicants, and the careers found, from the row
/// <c>FormY</c> on.</summary>
internal sealed class SchoolInfoWindow : GameWindow
{
    private const int OverviewPage = 0, ApplicantsPage = 1, CareersPage = 2, Pages = 3;

    /// <summary>The last size rank is a secret: its star has no empty place before.</summary>
    private const int StarsShown = 4;

    public static void Open()
    {
        StatusX = StatusY = FormX = FormY = 0;
        ModeForm = WindowId.SchoolInfo;
    }

    public override void Update(SubForm host)
    {
        // A new page starts at the top, since FormY may hold the scroll position of the careers
        // page. Turning the page and scrolling never happen in the same update.
        if (Cursor.WrapAcross(ref StatusX, Pages))
            FormY = 0;
        else if (StatusX == CareersPage)
            ScrollList.UpdateWithoutCursor();
    }

    public override void Draw(SubForm host, Graphics g)
    {
        Card.DrawFrame(g, LT("学校情報"), StatusX, Pages);
        Card.DrawPanel(g);
        if (StatusX == OverviewPage)
            DrawOverview(g);
        else if (StatusX == ApplicantsPage)
            SubForm.DrawNinki(g, 0);
        else
            DrawCareers(host, g);
    }

    private static void DrawOverview(Graphics g)
    {
        ScrollList.AddIdleBar(g);
        string age = LT("創立 <0>年", Today.Year);
        g.DrawImage(imgMain, 23, 68, 38, 68, 19, 16);
        // The name gets the room that the age leaves, so a longer age narrows it instead of
        // overlapping it.
        g.Left(SchoolName, 45, Card.HeadingY, Blue, 164 - g.StringWidth(age));
        g.Right(age, 212, Card.HeadingY, Dark);

        g.Left(LT("規模"), 24, 97, Blue, 30);
        // Size ranks start at 1 and StarName at 0, so SchoolStar must be at least 1 here.
        g.Centre(LT(StarName[SchoolStar - 1]), 100, 97, Dark, 90);
        // At least four places are drawn: rank 2 shows two stars of four. Rank 5 raises the number
        // of places to five, and the row then starts 6 pixels further left to make room.
        Icons.Stars(g, SchoolStar, Math.Max((int)SchoolStar, StarsShown), SchoolStar > StarsShown ? 142 : 148, 99);
        Card.DrawFact(g, LT("毎月の授業料 <0>人 ×", Standing.Students), YEN(SchoolGessya()), 24, 212, 117);
        DrawAverages(g);

        Card.DrawFact(g, LT("人気ｽﾎﾟｯﾄ"), LT("<0>個", Standing.Spots), 24, 108, Card.FooterY);
        // A rate below 1 is shown as dashes and not as 0%.
        Card.DrawFact(g, LT("就職進学率"), SchoolSingakuPer < 1 ? "--" : $"{SchoolSingakuPer}%", 122, 214, Card.FooterY);
    }

    private static void DrawAverages(Graphics g)
    {
        g.Left(LT("平均点"), 24, 156, Blue, 46);
        g.Left(LT("前回比"), 24, 173, Blue, 46);
        for (int subject = 0; subject < Marks.Subjects; subject++)
        {
            // Index 0 holds the latest test and 1 the one before. The columns end 29 pixels apart,
            // at 95, 124, 153 and so on.
            int right = 95 + 29 * subject, latest = SchoolKamokuTest[subject][0], before = SchoolKamokuTest[subject][1];
            // Equal averages give a difference of 0, which is written without a sign.
            int sign = latest == before ? YenMarks.None : YenMarks.Sign;
            Icons.Subject(g, subject, right - 20, 140);
            Marks.Draw(g, latest, right, 158);
            // Without two tests there is nothing to compare, so the change is left blank.
            if (latest > 0 && before > 0)
                DrawYen(g, right, 175, latest - before, sign, YenAlign.Right, YenColour.Highlight);
        }
    }

    private static void DrawCareers(SubForm host, Graphics g)
    {
        // The scroll bar and the rows below depend on the list, so it is filled first.
        CareerList.Fill();
        ScrollList.AddScrollBar(host, g);
        Column.DrawHeadings(g, CareerList.NameColumn, CareerList.IncomeColumn, Column.UpTo(174, LT("志望")),
            Column.UpTo(212, LT("卒業")));
        if (ListMax == 0)
            Card.DrawLine(g, LT("まだ卒業生はいません"), 94, Dark);

        for (int row = 0; row < ScrollList.Shown(); row++)
        {
            // FormY is the first visible row, so adding the row on screen gives the place in the
            // list.
            int career = List[FormY + row], y = 94 + ScrollList.Pitch * row;
            CareerList.DrawNameAndIncome(g, career, y, Dark);
            g.Right(LT("<0>人", CareerList.StudentsAiming(career)), 178, y, Dark);
            g.Right(LT("<0>人", DreamOB[career]), 212, y, Dark);
        }

        // ListMax doubles as the number of careers found, because the list has one entry for each.
        Card.DrawFact(g, LT("発見"), Jp ? LT("<0>種類", ListMax) : $"{ListMax}", 22, 108, Card.FooterY);
        Card.DrawFact(g, LT("卒業生累計"), LT("<0>人", SchoolSotugyoMax), 118, 214, Card.FooterY);
    }
}
