namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using form;
using static DataBuilder.Kit.Palette;

/// <summary>Soft patches of a neighbouring colour, a cell at a time. A piece is made for the corners that its patch reaches; its
/// rim depends only on those and on the place, so pieces join on all sides.</summary>
public static class Patches
{
    private const int _block = 2 * Grid.CellUnits;

    public static void Draw(Canvas sheet, Season season)
    {
        var (lush, pale) = season switch
        {
            Season.Spring => ((Grass1, Grass0.WithAlpha(190)), (Grass2, Grass3.WithAlpha(190))),
            Season.Summer => ((Grass1, Grass0), (Grass2, Grass2)),
            Season.Autumn => ((Hay0, Hay0), (Hay0, Hay1)),
            _ => ((Frost0.WithAlpha(110), Frost0), (Frost1, White.WithAlpha(215))),
        };
        var isWinter = season == Season.Winter;
        Draw(sheet, DressingSheet.LushPatch, lush, roughness: isWinter ? 0.03 : 0.16);
        Draw(sheet, DressingSheet.PalePatch, pale, roughness: isWinter ? 0.03 : 0.16);
        Draw(sheet, DressingSheet.DeepWater, isWinter ? (Blue2.WithAlpha(60), Blue2.WithAlpha(130)) : (Water1, Lake0), 0.02);
    }

    private static void Draw(Canvas sheet, int kind, (Colour Rim, Colour Core) colours, double roughness)
    {
        for (var place = 0; place < DressingSheet.PatchRows; place++)
        {
            var (cellA, cellB) = (place % 2, place / 2);
            for (var corners = 1; corners <= DressingSheet.AllCorners; corners++)
            {
                var (x, y) = DressingSheet.Patch(kind, corners, cellA, cellB);
                var reached = corners;
                new Grid(sheet, x, y).Cells(1, 1, Surface.Of((a, b) =>
                {
                    var depth = Reach(reached, a, b) + Ruffle(a + cellA * Grid.CellUnits, b + cellB * Grid.CellUnits, kind,
                        roughness);
                    return depth > 0.8 || reached == DressingSheet.AllCorners ? colours.Core
                        : depth > 0.42 ? colours.Rim : Colour.None;
                }));
            }
        }
    }

    /// <summary>1 at the corners that the patch reaches, 0 at the others.</summary>
    private static double Reach(int corners, int a, int b)
    {
        double Side(int from, int to) =>
            double.Lerp((corners & from) == 0 ? 0 : 1, (corners & to) == 0 ? 0 : 1, (a + 0.5) / Grid.CellUnits);
        return double.Lerp(Side(DressingSheet.Top, DressingSheet.Right), Side(DressingSheet.Left, DressingSheet.Bottom),
            (b + 0.5) / Grid.CellUnits);
    }

    private static double Ruffle(int a, int b, int kind, double roughness) =>
        double.Clamp(0.2 * Scatter.Soft(a, b, kind, 12, _block) + 0.1 * Scatter.Soft(a, b, kind + 5, 5, _block)
            + roughness * Scatter.Soft(a, b, kind + 9, 2, _block), -0.19, 0.38);
}
