using DataBuilder.Kit;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Slopes of free land, green and under snow, and the lawn that is never laid on them.</summary>
public static class Slopes
{
    /// <summary>Ramps rise to the upper right, upper left, lower left and lower right.</summary>
    public static readonly SlopedCell
        Ramp1 = new(Top: true, Right: true, Bottom: false, Left: false),
        Ramp2 = new(Top: true, Right: false, Bottom: false, Left: true),
        Ramp3 = new(Top: false, Right: false, Bottom: true, Left: true),
        Ramp4 = new(Top: false, Right: true, Bottom: true, Left: false);

    /// <summary>The twelve slopes in the game's order: place on the sheet, and the row where the flat cell would begin.</summary>
    public static readonly (int X, int Y, int Height, int CellY, SlopedCell Cell)[] Shapes =
    [
        (0, 0, 45, 16, Ramp1),
        (60, 0, 44, 15, Ramp2),
        (120, 0, 16, 1, Ramp3),
        (180, 0, 15, 1, Ramp4),
        (0, 45, 45, 16, new(Top: true, Right: false, Bottom: false, Left: false)),
        (60, 44, 45, 16, new(Top: true, Right: true, Bottom: false, Left: true)),
        (120, 16, 30, 1, new(Top: false, Right: false, Bottom: false, Left: true)),
        (180, 15, 30, 1, new(Top: false, Right: true, Bottom: false, Left: false)),
        (0, 90, 29, 15, new(Top: true, Right: false, Bottom: true, Left: true)),
        (60, 89, 29, 15, new(Top: true, Right: true, Bottom: true, Left: false)),
        (120, 46, 16, 1, new(Top: false, Right: true, Bottom: true, Left: true)),
        (180, 45, 14, 0, new(Top: false, Right: false, Bottom: true, Left: false)),
    ];

    [Sheet("map", 7, 12)]
    internal static void Draw(Canvas sheet, int number)
    {
        foreach ((int x, int y, int height, int cellY, SlopedCell cell) in Shapes)
            new Hillside(cell, isSnowy: number == 12).Draw(sheet.Part(x, y, 60, height), cellY);
    }

    /// <summary>What the game lays over slopes, in the same places: the light of the heights, and banks.</summary>
    public static void DrawOverlays(Canvas sheet, Season season)
    {
        (int X, int Y) lit = DressingSheet.SlopeLight, flat = DressingSheet.FlatLight;
        Colour light = Hillside.Light(season == Season.Winter);
        foreach ((int x, int y, int height, int cellY, SlopedCell cell) in Shapes)
        {
            cell.Fill(sheet.Part(lit.X + x, lit.Y + y, 60, height), cellY, (_, _) => light);
            foreach ((bool isRock, int parity) in new[] { (false, 0), (false, 1), (true, 0), (true, 1) })
            {
                (int X, int Y) banks = DressingSheet.Banks(isRock, parity, 0);
                new Hillside(cell, season == Season.Winter)
                    .DrawBank(sheet.Part(banks.X + x, banks.Y + y, 60, height), cellY, isRock, parity);
            }
        }

        new Grid(sheet, flat.X, flat.Y).Cells(1, 1, light);
    }

    [Sheet("map", 10)]
    internal static void DrawLawn(Canvas sheet)
    {
        Ramp1.Draw(sheet.Part(0, 29, 60, 45), 16, Lawn);
        Ramp2.Draw(sheet.Part(0, 74, 60, 45), 16, Lawn);
        Ramp4.Draw(sheet.Part(0, 119, 60, 15), 1, Lawn);
        Ramp3.Draw(sheet.Part(0, 134, 60, 15), 1, Lawn);
    }

    private static Colour Lawn(int a, int b, Facing facing) => Leaf2;
}
