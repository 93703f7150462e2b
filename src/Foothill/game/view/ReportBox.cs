using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The box that comes once a month: first the money and the research points gained since the last one, then a strip of
/// the next months with their events. It is drawn in a layout whose origin is the box's line.</summary>
internal static class ReportBox
{
    private const int Summary = 0;
    private const int Months = 5, MonthWidth = 42, StripTravel = 44, August = 8;

    /// <summary>The most balloons that fit over a month.</summary>
    private const int MostEvents = 8;

    private const int Heading = unchecked((int)0xff3c64ff), Ink = unchecked((int)0xff1e1e1e);
    private const int Gain = unchecked((int)0xff1e1eff), Loss = unchecked((int)0xffff1e1e);

    private static readonly KeptText Change = new(amount => amount < 0 ? YEN(amount) : "+" + YEN(amount));
    private static readonly KeptText[] MonthNames = Array.ConvertAll(new int[Months], _ => new KeptText(NameOfMonth));

    public static bool IsShown => !IsWindowOpen && ReportTime > 0 && PointerMode != CursorMode.Building;

    /// <summary>Draws the box in the middle of the view, above <paramref name="bottom"/>.</summary>
    public static void Draw(Graphics g, int bottom)
    {
        g.PushOrigin((VIEW_W - Foot.LayoutSize) / 2, bottom - 26, true);
        g.DrawImage(imgInterface, 4, 0, 0, 64, 232, 22);
        if (ReportMode == Summary)
            DrawSummary(g);
        else
            DrawCalendar(g);
        g.ClearClip();
        g.PopOrigin();
    }

    /// <summary>Fills in the phrases that name a month's events, and answers their number.</summary>
    public static int EventsOf(int month, Span<short> phrases)
    {
        int count = 0;
        if (month == August)
            phrases[count++] = Phrase.SummerBreak;
        for (int i = 0; i < CalenListMax && count < phrases.Length; i++)
        {
            int entry = CalenList[i];
            if (MonthOf(CalenDay[entry]) == month && PhraseOf(CalenGyouziPoint[entry]) is > 0 and var phrase)
                phrases[count++] = phrase;
        }

        return count;
    }

    /// <summary>From 1.</summary>
    private static int MonthOf(int week) => week % Today.WeeksOfYear / Today.WeeksOfMonth + 1;

    /// <summary>English names its months where Japanese counts them.</summary>
    private static string NameOfMonth(long month) => En ? LT(month + "月") : LT("<0>月", month);

    /// <summary>The first students leave in the third year.</summary>
    private static bool HasGraduates => ReportDay / Today.WeeksOfYear >= 2;

    private static short PhraseOf(int calendarId) => calendarId switch
    {
        CalendarId.Exam => Phrase.Exam,
        CalendarId.EntranceCeremony => Phrase.EntranceCeremony,
        CalendarId.Graduation when HasGraduates => Phrase.Graduation,
        CalendarId.SchoolEvent => Phrase.SchoolEvent,
        _ => 0,
    };

    private static void DrawSummary(Graphics g)
    {
        string change = Change.Of(ReportShikin);
        g.Left(LT("まとめ"), 14, 5, Heading, 112 - g.StringWidth(change));
        g.Right(change, 130, 5, ReportShikin < 0 ? Loss : Gain);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
            Icons.Research(g, kind, 142 + 34 * kind, 3);

        // The points rise out of the box.
        int risen = Math.Clamp(2 * ReportTime - 20, 0, 50);
        g.SetClip(0, -risen, Foot.LayoutSize, risen + 5);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            int x = 151 + 34 * kind;
            PhraseBalloon.DrawFrame(g, x - 17, -17, 18, x - 1, 16);
            PhraseBalloon.DrawTail(g, x - 3, -1);
            DrawYen(g, x, -13, ReportPoint[kind], YenMarks.Sign, YenAlign.Centre);
        }
    }

    private static void DrawCalendar(Graphics g)
    {
        int pose = (KeyAnimeT / 5 % 4) switch { 1 => Pose.JumpEast, 3 => Pose.JumpEast2, _ => Pose.StandEast };
        DrawHuman(g, 14, -10, 0, SeifukuKigae[0][0], pose);
        DrawHuman(g, 34, -10, 35, SeifukuKigae[1][0], pose);

        // The strip stands, and then moves on by a month. While it stands it shows four months whole and nothing of the fifth,
        // although a balloon can be wider than its month.
        int moved = Math.Clamp(2 * ReportTime - 50, 0, StripTravel), first = 37 + MonthWidth - moved;
        if (moved is > 0 and < StripTravel)
            g.SetClip(54, -VIEW_H, 176, VIEW_H + 26);
        Span<short> phrases = stackalloc short[MostEvents];
        for (int i = moved == StripTravel ? 1 : 0; i < (moved == 0 ? Months - 1 : Months); i++)
        {
            int month = MonthOf(ReportDay + i * Today.WeeksOfMonth), x = first + MonthWidth * i;
            g.Centre(MonthNames[i].Of(month), x, 5, month == August ? Loss : Ink, MonthWidth);
            int count = EventsOf(month, phrases);
            for (int j = 0; j < count; j++)
                PhraseBalloon.DrawText(g, x, -2 - 16 * (count - j), phrases[j], MonthWidth);
        }
    }
}
