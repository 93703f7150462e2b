using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The top of the view: date, funds, research points and the time of day. In a view wider than the layout the date keeps
/// to the left edge and the money to the right one. And the band with the research points that goes with some menus.</summary>
internal static class StatusBar
{
    public const int Height = 23;

    /// <summary>Columns of the bar's picture: one of plain wood, and where the money plate begins.</summary>
    private const int PlainColumn = 100, MoneyColumn = 130;

    private const int OpeningSteps = 3;

    private static readonly KeptText Funds = new(YEN);

    public static bool ShowsResearchBand => ModeForm is WindowId.ListsMenu or WindowId.CampusMenu or WindowId.ManageMenu
        || (ModeForm == WindowId.None && ModeMenu == 1);

    public static void Draw(Graphics g)
    {
        int extra = Math.Max(VIEW_W - Foot.LayoutSize, 0);
        g.DrawImage(imgInterface, 0, 0, 0, 0, MoneyColumn, Height);
        g.DrawScaledImage(imgInterface, MoneyColumn, 0, extra, Height, PlainColumn, 0, 1, Height);
        DrawDate(g);

        g.PushOrigin(extra, 0, true);
        g.DrawImage(imgInterface, MoneyColumn, 0, MoneyColumn, 0, 120, Height);
        g.Right(Funds.Of(Shikin), 232, 5, Foot.Ink, 74);
        DrawResearchStrip(g);
        g.PopOrigin();

        if (IsWatching && TimeBarTime != 0)
            DrawTimeOfDay(g);
    }

    /// <summary>The research points by name, at the foot of the view. The band opens with the menu bar.</summary>
    public static void DrawResearchBand(Graphics g)
    {
        int step = MenuTime[0], top = Foot.Bottom - 27;
        DrawFrame(g, Foot.Left + 6, top, 229, step);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            int left = Foot.Left + 8 + 75 * kind;
            DrawField(g, left, top + 2, 74, step);
            g.DrawImage(imgDataIcon, left + 1, top + 3, 16 * kind, 16, 16, step * 16 / OpeningSteps);
            int digits = DrawYen(g, left + 69, top + 7, KenkyuPoint[kind], YenMarks.None, YenAlign.Right);
            g.Left(LT(KenkyuString[kind]), left + 19, top + 5, Foot.Ink, 49 - digits);
        }
    }

    /// <summary>A framed plate for one line of text.</summary>
    public static void DrawPlate(Graphics g, int x, int y, int width)
    {
        DrawFrame(g, x, y, width, OpeningSteps);
        DrawField(g, x + 2, y + 2, width - 5, OpeningSteps);
    }

    /// <summary>Year, month and week, each with its sign. The plate grows with the digits.</summary>
    private static void DrawDate(Graphics g)
    {
        const int DigitWidth = 10;
        int year = Math.Min(Today.Year, 9999), month = Today.Month + 1, week = Today.Week + 1;
        int yearDigits = MoneyDigits.Length(year), moreDigits = yearDigits - 1 + month / 10;
        g.DrawImage(imgInterface, 29 + DigitWidth * moreDigits, 0, 3, 0, 61, Height);
        // So far out the plate's end no longer meets its beginning.
        if (yearDigits == 4)
            g.DrawImage(imgInterface, 41, 0, 3, 0, 60, Height);

        int x = DigitWidth * (yearDigits - 1);
        for (int place = 0; place < yearDigits; place++, year /= 10)
            Digit(x + 6 - DigitWidth * place, year % 10);
        g.DrawImage(imgMain, x + 18, 5, 91, 84, 13, 13);
        if (month >= 10)
        {
            Digit(x + 32, 1);
            x += DigitWidth;
        }
        Digit(x + 33, month % 10);
        g.DrawImage(imgMain, x + 44, 6, 104, 85, 13, 12);
        Digit(x + 60, week);
        g.DrawImage(imgMain, x + 71, 6, 117, 85, 14, 12);

        void Digit(int left, int digit) => g.DrawImage(imgMain, left, 6, 131 + DigitWidth * digit, 85, DigitWidth, 12);
    }

    private static void DrawResearchStrip(Graphics g)
    {
        g.Fill((210, 136, 32), 116, 24, 123, 15);
        g.DrawImage(imgMain, 120, 25, 0, 53, 118, 13);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            Icons.Research(g, kind, 115 + 40 * kind, 23);
            DrawYen(g, 155 + 40 * kind, 27, KenkyuPoint[kind], YenMarks.None, YenAlign.Right);
        }
    }

    private static void DrawTimeOfDay(Graphics g)
    {
        DrawPlate(g, 6, 24, 103);
        g.Centre(TimeBarString, 57, 29, Foot.Ink, 94);
    }

    /// <summary>A raised frame, as high as it has opened.</summary>
    private static void DrawFrame(Graphics g, int x, int y, int width, int step)
    {
        g.Fill((83, 54, 13), x, y, width, step * 23 / OpeningSteps);
        g.Fill((224, 222, 178), x, y, width - 1, step * 22 / OpeningSteps);
        g.Fill((157, 101, 24), x + 1, y + 1, width - 2, step * 21 / OpeningSteps);
        g.Fill((254, 252, 208), x + 1, y + 1, width - 3, step * 20 / OpeningSteps);
    }

    /// <summary>A plate for a text inside such a frame.</summary>
    private static void DrawField(Graphics g, int x, int y, int width, int step)
    {
        g.Fill((210, 136, 32), x, y, width, step * 18 / OpeningSteps);
        g.Fill((255, 255, 255), x + 1, y + 1, width - 2, step * 16 / OpeningSteps);
        int height = step * 15 / OpeningSteps;
        g.DrawScaledImage(imgMain, x + 2, y + 2, width - 3, height, 0, 52, Math.Min(width - 3, 95), height);
    }
}
