using static form.GameForm;

namespace form;

/// <summary>Sets an amount from the digit rows of the main sheet. No text is made, so the campus can draw amounts in every
/// frame without garbage.</summary>
internal static class MoneyDigits
{
    public const int DigitWidth = 8;

    // Rows of the sheet; a row's thousands separator lies a little lower.
    private const int PlainRow = 65, NegativeRow = 75, HighlightRow = 123, SecondHighlightRow = 133, SeparatorDrop = 6;
    private const int CurrencyColumn = 131, FirstDigitColumn = 140, SeparatorColumn = 220, SignColumn = 223;
    private const int Height = 10;

    /// <summary>The characters of a number's decimal text, its minus sign included.</summary>
    public static int Length(int number)
    {
        int length = number < 0 ? 2 : 1;
        while ((number /= 10) != 0)
            length++;
        return length;
    }

    public static int Draw(Graphics g, int x, int y, int amount, int marks, int align, int colour)
    {
        bool japanese = Language.GetLanguageCode() == "ja-JP";
        int digits = Length(Math.Abs(amount));
        (int lead, int trail) = marks switch
        {
            YenMarks.Currency => (10, japanese ? 0 : 10),
            YenMarks.Sign => (9, 0),
            YenMarks.Both => (19, 10),
            _ => (0, 0),
        };
        int width = lead + DigitWidth * digits;
        int whole = japanese ? width : width + trail;
        int left = align switch
        {
            YenAlign.Right  => x - whole,
            YenAlign.Centre => x - 2 - whole / 2,
            _               => x,
        };

        int markRow = amount < 0 ? NegativeRow : colour == YenColour.Highlight ? HighlightRow : PlainRow;
        if (marks is YenMarks.Currency or YenMarks.Both)
            g.DrawImage(imgMain, left + (japanese ? trail : width), y, CurrencyColumn, markRow, 9, Height);
        if (marks is YenMarks.Sign or YenMarks.Both)
            g.DrawImage(imgMain, left, y, SignColumn, markRow, 8, Height);
        DrawDigits(g, left + lead, y, Math.Abs(amount), digits, amount < 0 ? NegativeRow : RowOf(colour));
        return width;
    }

    private static int RowOf(int colour) => colour switch
    {
        YenColour.Highlight => HighlightRow,
        YenColour.SecondHighlight => SecondHighlightRow,
        YenColour.Negative => NegativeRow,
        _ => PlainRow,
    };

    /// <summary>From the right, so that a separator lies over the feet of both digits that it hangs between.</summary>
    private static void DrawDigits(Graphics g, int x, int y, int value, int digits, int row)
    {
        int separatorRow = Math.Min(row, HighlightRow) + SeparatorDrop;
        for (int place = 0; place < digits; place++, value /= 10)
        {
            int digitX = x + DigitWidth * (digits - 1 - place);
            g.DrawImage(imgMain, digitX, y, FirstDigitColumn + DigitWidth * (value % 10), row, DigitWidth, Height);
            if (place > 0 && place % 3 == 0)
                g.DrawImage(imgMain, digitX + 6, y + 7, SeparatorColumn, separatorRow, 3, 4);
        }
    }
}
