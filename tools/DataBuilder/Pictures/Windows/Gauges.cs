using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Bars for scores and progress: a sunken groove, and a glossy filling that lies over it, cut to the value.</summary>
public static class Gauges
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        // The right end and the ticks of a scale are cut out of the first column, its base line out of the last row.
        Bar(sheet.Part(131, 107, 52, 8), Stone2, Stone3, Stone3, Stone3, Stone3, White);
        Bar(sheet.Part(131, 115, 52, 8), Blue3, Water3, Blue3, Blue2, Blue2, Blue1);
        Bar(sheet.Part(0, 115, 94, 5), Stone2, Stone3, White);
        Bar(sheet.Part(0, 120, 94, 5), Gold3, Gold2, Wood4);
    }

    /// <summary>The progress of a scene. The filling lies one row lower than the groove, and has slanted stripes.</summary>
    [Sheet("other", 6)]
    internal static void DrawProgress(Canvas sheet)
    {
        Bar(sheet.Part(0, 102, 102, 9), Stone2, Stone3, Paper, Paper, Paper, Paper, White);
        Canvas full = Blank(102, 9);
        Bar(full, Leaf4, Leaf3, Leaf3, Leaf2, Leaf2, Leaf2, Leaf1);
        full.Part(1, 2, 100, 5).Each((x, y, old) => (x + y) % 8 < 3 ? Step(old, 1) : old);
        sheet.Draw(full.Part(0, 1, 102, 8), 0, 111);
    }

    private static void Bar(Canvas bar, params Colour[] rows)
    {
        bar.Fill(Stone0);
        for (int row = 0; row < rows.Length; row++)
            bar.Fill(1, 1 + row, bar.Width - 2, 1, rows[row]);
    }
}
