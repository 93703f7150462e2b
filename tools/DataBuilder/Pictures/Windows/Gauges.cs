namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Bars for scores and progress. The full one lies over the empty one, cut to the value: both have one frame.
/// </summary>
public static class Gauges
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        // The ends of the scale are cut out of the first column and of the row above the last.
        sheet.Fill(131, 107, 52, 8, Stone0).Fill(132, 108, 50, 6, Stone3).Fill(132, 108, 50, 1, White);
        sheet.Fill(131, 115, 52, 8, Stone0).Fill(132, 116, 50, 6, Blue2).Fill(132, 116, 50, 1, Blue3);
        sheet.Fill(0, 115, 94, 5, Stone0).Fill(1, 116, 92, 3, Stone3);
        sheet.Fill(0, 120, 94, 5, Stone0).Fill(1, 121, 92, 3, Wood4).Fill(1, 122, 92, 1, Gold2);
    }
}
