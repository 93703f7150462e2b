namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Three stages of building on one cell. The game repeats them on every cell of a large facility.</summary>
public static class BuildingSite
{
    [Sheet("other", 7)]
    internal static void Draw(Canvas sheet)
    {
        Levelled(sheet.Part(0, 0, 60, 41));
        Scaffold(sheet.Part(0, 41, 60, 47));
        Frame(sheet.Part(0, 88, 60, 55));
    }

    /// <summary>Raked earth, a rope round four pegs, planks ready to use.</summary>
    private static void Levelled(Canvas picture)
    {
        var grid = Earth(picture);
        Rope(picture, grid, 3, 3, 27, 3);
        Rope(picture, grid, 3, 3, 3, 27);
        grid.Box(9, 8, 16, 4, 0, 2, Planks(), Wood3, Wood2);
        grid.Box(9, 12, 16, 4, 0, 2, Planks(), Wood3, Wood2);
        grid.Box(10, 10, 14, 4, 2, 4, Planks(), Wood3, Wood2);
        Rope(picture, grid, 27, 3, 27, 27);
        Rope(picture, grid, 3, 27, 27, 27);
        foreach (var (a, b) in new[] { (3, 3), (27, 3), (3, 27), (27, 27) })
            Post(picture, grid, a, b, 0, 8);
    }

    /// <summary>Poles with two floors of planks.</summary>
    private static void Scaffold(Canvas picture)
    {
        var grid = Earth(picture);
        Poles(picture, grid, 4, 4, 26, 4, 24);
        Poles(picture, grid, 4, 26, 4, 4, 24);
        grid.Box(4, 4, 22, 22, 8, 10, Planks(), Wood3, Wood2);
        grid.Floor(9, 9, 14, 14, Soil1, 10);
        grid.Box(4, 4, 22, 6, 18, 20, Planks(), Wood3, Wood2);
        grid.Box(4, 10, 6, 16, 18, 20, Planks(), Wood3, Wood2);
        Poles(picture, grid, 4, 26, 26, 26, 22);
        Poles(picture, grid, 26, 4, 26, 26, 22);
    }

    /// <summary>A timber frame with half a roof, under a blue sheet.</summary>
    private static void Frame(Canvas picture)
    {
        var grid = Earth(picture);
        grid.Floor(4, 4, 22, 22, Surface.Of((a, b) => b % 5 == 4 ? Soil2 : Wood5));
        Poles(picture, grid, 4, 4, 26, 4, 25);
        Poles(picture, grid, 4, 26, 4, 4, 25);
        Poles(picture, grid, 4, 26, 26, 26, 22);
        Poles(picture, grid, 26, 4, 26, 26, 22);
        grid.Box(3, 3, 24, 24, 20, 23, Surface.Of((a, b) => a % 8 < 2 || b is < 2 or > 21 ? Wood4 : Colour.None), Wood3, Wood2);
        grid.Box(2, 2, 13, 26, 22, 25, Surface.Of((a, b) => a % 6 == 5 ? Blue1 : a % 6 == 0 ? Blue3 : Blue2), Blue1, Navy);
    }

    private static Grid Earth(Canvas picture)
    {
        var grid = new Grid(picture, 0, picture.Height - Grid.CellHeight);
        return grid.Cells(1, 1, Surface.Of((a, b) =>
            Tiles.Distance(Joins.None, a, b) < 1 ? Soil1 : (a + Scatter.At(a / 7, b, 2, 2)) % 6 == 5 ? Soil2 : Soil3));
    }

    private static Surface Planks() => Surface.Of((a, b) => b % 4 == 3 ? Wood3 : Wood5);

    private static void Poles(Canvas picture, Grid grid, int fromA, int fromB, int toA, int toB, int height)
    {
        for (var step = 0; step <= 2; step++)
            Post(picture, grid, fromA + (toA - fromA) * step / 2, fromB + (toB - fromB) * step / 2, 0, height);
    }

    private static void Post(Canvas picture, Grid grid, int a, int b, int bottom, int top)
    {
        var (x, y) = grid.At(a, b, top);
        picture.Fill(x, y, 1, top - bottom + 1, Wood4).Fill(x + 1, y, 1, top - bottom + 1, Wood2);
        picture.Fill(x, y, 2, 1, Wood5);
    }

    private static void Rope(Canvas picture, Grid grid, int fromA, int fromB, int toA, int toB)
    {
        var (fromX, fromY) = grid.At(fromA, fromB, 6);
        var (toX, toY) = grid.At(toA, toB, 6);
        picture.Line(fromX, fromY, toX, toY, Red1).Line(fromX, fromY + 1, toX, toY + 1, White);
    }
}
