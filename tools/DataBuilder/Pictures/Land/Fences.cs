using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Fences along one side of a cell: iron for stone paths, wooden rails for footpaths. The posts stand off the ends,
/// so that neighbours join into one fence.</summary>
public static class Fences
{
    private const int Length = 30;

    [Sheet("map", 0)]
    internal static void Draw(Canvas sheet)
    {
        DrawStyle(sheet, 0, Iron());
        DrawStyle(sheet, 64, Rail());
    }

    private static void DrawStyle(Canvas sheet, int x, Canvas fence)
    {
        sheet.Part(x, 0, 32, 33).DrawWall(fence, 2, 32, Slant.Rising);
        sheet.Part(x + 32, 0, 32, 33).DrawWall(fence, 1, 18, Slant.Falling);
        sheet.Part(x, 33, 32, 47).DrawWall(fence, 2, 46, Slant.SteepRising);
        sheet.Part(x + 32, 33, 32, 47).DrawWall(fence, 1, 17, Slant.SteepFalling);
        sheet.Part(x, 80, 32, 21).DrawWall(fence, 2, 18, Slant.Level);
        sheet.Part(x + 32, 80, 32, 21).DrawWall(fence, 1, 18, Slant.Level);
    }

    /// <summary>Low bars of painted iron on a kerb, with one stone post.</summary>
    private static Canvas Iron()
    {
        Canvas fence = Blank(Length, 10).Fill(0, 3, Length, 1, Leaf0).Fill(0, 8, Length, 1, White).Fill(0, 9, Length, 1, Stone1);
        for (int x = 2; x < Length; x += 5)
            fence.Fill(x, 1, 1, 7, Leaf0);
        return fence.Fill(15, 1, 4, 9, Stone3).Fill(15, 1, 1, 9, Stone1).Fill(18, 1, 1, 9, Stone0).Fill(16, 0, 2, 1, Stone0)
            .Fill(16, 1, 2, 2, White);
    }

    private static Canvas Rail()
    {
        Canvas fence = Blank(Length, 10);
        foreach (int y in new[] { 2, 6 })
            fence.Fill(0, y, Length, 1, Soil3).Fill(0, y + 1, Length, 1, Wood2);
        foreach (int x in new[] { 5, 22 })
            fence.Fill(x, 0, 3, 10, Wood2).Fill(x, 0, 1, 10, Soil3).Fill(x + 2, 0, 1, 10, Wood1).Fill(x, 0, 3, 1, Wood5);
        return fence;
    }
}
