using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>The top of the view: date, funds, research points and the time of day. In a view wider than the layout the date keeps
/// to the left edge and the money to the right one. And the band with the research points that goes with some menus.</summary>
internal static class StatusBar
{
    public const int Height = 23;

    /// <summary>The column of the bar's picture where the money plate begins.</summary>
    private const int MoneyColumn = 130;

    /// <summary>The row of the sheet with what fills the room between the plates: plain board, crest and bunting.</summary>
    private const int FillingRow = 147;

    private const int OpeningSteps = 3;

    private static readonly KeptText Funds = new(YEN);

    public static bool ShowsResearchBand => ModeForm is WindowId.ListsMenu or WindowId.CampusMenu or WindowId.ManageMenu
        || (ModeForm == WindowId.None && ModeMenu == 1);

    public static void Draw(Graphics g)
    {
        const int BoardWidth = 96;
        int extra = Math.Max(VIEW_W - Foot.LayoutSize, 0);
        DrawShadow(g, 0, Height, VIEW_W, 1);
        g.DrawImage(imgInterface, 0, 0, 0, 0, MoneyColumn, Height);
        for (int x = 0; x < extra; x += BoardWidth)
            g.DrawImage(imgInterface, MoneyColumn + x, 0, 0, FillingRow, Math.Min(BoardWidth, extra - x), Height);
        DrawCrest(g, DrawDate(g), MoneyColumn + 1 + extra);

        g.PushOrigin(extra, 0, true);
        g.DrawImage(imgInterface, MoneyColumn, 0, MoneyColumn, 0, 120, Height);
        g.Right(Funds.Of(Shikin), 234, 5, Foot.Ink, 79);
        DrawResearchStrip(g);
        g.PopOrigin();

        if (IsWatching && TimeBarTime != 0)
            DrawTimeOfDay(g);
    }

    /// <summary>Says that a click on the bar does something.</summary>
    public static void DrawFrameOfMouse(Graphics g)
    {
        g.SetColor(239, 154, 22);
        for (int inset = 0; inset < 2; inset++)
            g.DrawRect(inset, inset, VIEW_W - 2 * inset, Height - 2 * inset);
    }

    /// <summary>The research points by name. The band rises from the foot of the view while the menu bar opens.</summary>
    public static void DrawResearchBand(Graphics g)
    {
        const int BandHeight = 27;
        int top = Foot.Bottom - BandHeight * MenuTime[0] / OpeningSteps;
        DrawFrame(g, Foot.Left + 6, top, 229);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            int left = Foot.Left + 8 + 75 * kind;
            DrawField(g, left, top + 2, 74);
            g.DrawImage(imgDataIcon, left + 2, top + 3, 16 * kind, 16, 16, 16);
            int digits = DrawYen(g, left + 69, top + 7, KenkyuPoint[kind], YenMarks.None, YenAlign.Right);
            g.Left(LT(KenkyuString[kind]), left + 19, top + 5, Foot.Ink, 49 - digits);
        }
    }

    /// <summary>A framed plate for one line of text.</summary>
    public static void DrawPlate(Graphics g, int x, int y, int width)
    {
        DrawFrame(g, x, y, width);
        DrawField(g, x + 2, y + 2, width - 5);
    }

    /// <summary>Year, month and week, each with its sign. The plate grows with the digits; answers where it ends.</summary>
    private static int DrawDate(Graphics g)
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
        return 89 + DigitWidth * moreDigits;

        void Digit(int left, int digit) => g.DrawImage(imgMain, left, 6, 131 + DigitWidth * digit, 85, DigitWidth, 12);
    }

    /// <summary>The school's crest midway between the plates, with as much laurel and bunting as has room.</summary>
    private static void DrawCrest(Graphics g, int left, int right)
    {
        const int CrestColumn = 96, Crest = 41, Medal = 19, SwagColumn = 138, Swag = 30;
        int room = right - left, width = room >= Crest ? Crest : room >= Medal ? Medal : 0, x = left + (room - width) / 2;
        g.DrawImage(imgInterface, x, 0, CrestColumn + (Crest - width) / 2, FillingRow, width, Height);
        for (int swag = 0; swag < (room - Crest) / 2 / Swag; swag++)
        {
            int column = SwagColumn + Swag * (swag % 2);
            g.DrawImage(imgInterface, x - Swag * (swag + 1), 0, column, FillingRow, Swag, Height);
            g.DrawImage(imgInterface, x + Crest + Swag * swag, 0, column, FillingRow, Swag, Height);
        }
    }

    private static void DrawResearchStrip(Graphics g)
    {
        const int Left = 98, Pocket = 46;
        g.DrawImage(imgInterface, Left, Height, 0, 170, 142, 21);
        for (int kind = 0; kind < ResearchKind.FoundOnCampus; kind++)
        {
            Icons.Research(g, kind, Left + 5 + Pocket * kind, Height);
            DrawYen(g, Left + 46 + Pocket * kind, Height + 3, KenkyuPoint[kind], YenMarks.None, YenAlign.Right);
        }
    }

    private static void DrawTimeOfDay(Graphics g)
    {
        DrawPlate(g, 1, 24, 97);
        g.Centre(TimeBarString, 49, 29, Foot.Ink, 88);
    }

    /// <summary>A raised frame in a dark line.</summary>
    private static void DrawFrame(Graphics g, int x, int y, int width)
    {
        g.FillRound((83, 54, 13), x - 1, y - 1, width + 1, 24, 3);
        g.FillRound((224, 222, 178), x, y, width - 1, 22, 2);
        g.FillRound(Woodwork.Shade, x + 1, y + 1, width - 2, 21);
        g.FillRound((254, 252, 208), x + 1, y + 1, width - 3, 20);
    }

    /// <summary>A plate for a text, sunk into such a frame.</summary>
    private static void DrawField(Graphics g, int x, int y, int width)
    {
        g.FillRound(Woodwork.Wood, x, y, width, 18);
        g.Fill((255, 255, 255), x + 1, y + 1, width - 2, 16);
        g.DrawScaledImage(imgMain, x + 2, y + 2, width - 3, 15, 0, 52, Math.Min(width - 3, 95), 15);
    }
}
