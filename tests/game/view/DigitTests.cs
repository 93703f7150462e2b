using form;
using Tests.render;
using Xunit;

namespace Tests.game.view;

/// <summary>Amounts in picture digits, read back from the screen.</summary>
public class DigitTests : RenderTest
{
    private const int Plain = 65, Negative = 75, Highlight = 123;

    /// <summary>Every pixel names its place on the sheet.</summary>
    public DigitTests() => GameForm.imgMain = Picture(256, 256, (x, y) => unchecked((int)0xFF010000) | x << 8 | y);

    [Theory]
    [InlineData(0, YenMarks.None, YenAlign.Left, YenColour.BySign, 8, "60:0", Plain)]
    [InlineData(1234, YenMarks.None, YenAlign.Right, YenColour.Highlight, 32, "28:1 34:, 36:2 44:3 52:4", Highlight)]
    [InlineData(-50, YenMarks.Sign, YenAlign.Centre, YenColour.Highlight, 25, "46:+ 55:5 63:0", Negative)]
    [InlineData(7, YenMarks.None, YenAlign.Left, YenColour.Negative, 8, "60:7", Negative)]
    [InlineData(int.MinValue, YenMarks.Both, YenAlign.Left, YenColour.BySign, -1, "", Plain)]
    public void AnAmountIsSetFromItsRow(int amount, int marks, int align, int colour, int width, string cells, int row)
    {
        Assert.Equal(width, GameForm.DrawYen(g, 60, 0, amount, marks, align, colour));
        Assert.Equal(cells, Read(row));
    }

    /// <summary>Where each cell of the row begins, and what it shows.</summary>
    private string Read(int row)
    {
        List<string> cells = [];
        for (int x = 0; x < 100; x++)
        {
            int pixel = Argb(x, 0), column = pixel >> 8 & 255;
            if ((Argb(x, 7) & 0xffffff) == (0x10000 | 220 << 8 | row + 6))
                cells.Add($"{x}:,");
            if (pixel == Grey || (pixel & 255) != row)
                continue;
            if (column == 223)
                cells.Add($"{x}:+");
            else if (column is >= 140 and < 220 && (column - 140) % 8 == 0)
                cells.Add($"{x}:{(column - 140) / 8}");
        }

        return string.Join(' ', cells);
    }
}
