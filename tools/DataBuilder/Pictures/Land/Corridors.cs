/*
 * Paints floors cell by cell: a colour function gives the colour for a point (a, b) of the cell,
 * and Tile lays it on the sheet at a pixel position. Draw fills the sheet of floors and build
 * marks, and DrawRamps the sheet of slopes. DrawKerbs adds kerbs, inlay and winter frost to a
 * sheet that its caller supplies, at places taken from DressingSheet. The colour functions depend
 * only on position and look, so a floor comes out the same on each run.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Touch;
using form;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Floors of corridors and outdoor paths, flat and on ramps, and the marks that the build menu lays on cells.</summary>
public static class Corridors
{
    /// <summary>
    /// Five units of wood and one of joint.
    /// </summary>
    private const int BoardWidth = 6;
    /// <summary>
    /// The last unit of a slab is its joint. The winter frost uses the same size, so its paler
    /// lines repeat at the same spacing.
    /// </summary>
    private const int Slab = 10;

    [Sheet("map", 5)]
    internal static void Draw(Canvas sheet)
    {
        Ground.Plain(sheet.Part(0, 0, 60, 29), Season.Spring);
        Tile(sheet, 60, 0, Surface.Of((a, b) => Tiles.Distance(Joins.None, a, b) switch
        {
            0 => Gold2,
            1 => White,
            _ => Gold2.WithAlpha(60),
        }));
        for (int look = 0; look < 3; look++)
        {
            // A for loop shares one variable among its rounds, so the lambdas capture a copy that
            // keeps this round's look.
            int shift = look;
            Tile(sheet, 0, 29 * (look + 1), Surface.Of((a, b) => Boards(a, b, shift)));
            Tile(sheet, 60, 29 * (look + 1), Surface.Of((a, b) => Panels(a, b, shift)));
        }

        Tile(sheet, 0, 116, Surface.Of(Slabs));
        DemolishTool(sheet.Part(60, 116, 60, 29));
    }

    /// <summary>Where the paving ends: a row of bricks, or the snow that was swept there. And the inlay within it.</summary>
    public static void DrawKerbs(Canvas sheet, Season season)
    {
        Tile(sheet, DressingSheet.Inlay.X, DressingSheet.Inlay.Y, Surface.Of(Inlay));
        if (season == Season.Winter)
        {
            Tile(sheet, DressingSheet.Frost.X, DressingSheet.Frost.Y,
                Surface.Of((a, b) => b % Slab == Slab - 1 ? White.WithAlpha(140) : Frost0.WithAlpha(175)));
        }

        for (int side = 0; side < DressingSheet.Sides.Length; side++)
        {
            (int x, int y) = DressingSheet.Kerb(side);
            (int towardsX, int towardsY) = DressingSheet.Sides[side];
            Tile(sheet, x, y, Surface.Of((a, b) =>
            {
                (int across, int along) = towardsX != 0 ? (a, b) : (b, a);
                // Depth counts inwards from the kerb's own edge, whichever side that is. Bricks
                // take depths 0 to 3, a line of sand 4, and the rest stays clear.
                int depth = towardsX + towardsY < 0 ? across : Grid.CellUnits - 1 - across;
                if (season != Season.Winter)
                    return depth > 4 ? Colour.None : depth == 4 ? Sand0 : along % 6 == 5 ? Brick0 : Brick1;
                // The noise varies only along the edge, so the snow ends in a wavy line, different
                // for each side. Where the noise is 0, depths 0 to 2 are Frost1, 3 to 5 white, 6
                // and 7 Snow0, and from 8 on there is none.
                double snow = 7 + 3 * Scatter.Soft(along, 0, side, 6, Grid.CellUnits) - depth;
                return snow < 0 ? Colour.None : snow < 1.5 ? Snow0 : snow < 5 ? White : Frost1;
            }));
        }
    }

    [Sheet("map", 9)]
    internal static void DrawRamps(Canvas sheet)
    {
        DrawRamps(sheet, 0, Soil3, Soil2, Soil1);
        DrawRamps(sheet, 60, Cream, Sand0, Brick0);
    }

    /// <summary>Boards along A with staggered ends; one look shifts them, one has a knot.</summary>
    private static Colour Boards(int a, int b, int look)
    {
        int board = b / BoardWidth;
        // Steps of 13 within 20 keep the ends of neighbouring boards apart: 0, 13, 6, 19, 12, or
        // with look 1: 8, 1, 14, 7, 0.
        int end = (board * 13 + (look == 1 ? 8 : 0)) % 20;
        bool isJoint = b % BoardWidth == BoardWidth - 1 || a % 20 == end;
        if (isJoint)
            return Soil2;
        if (look == 2 && a is 13 or 14 && b is 14 or 15)
            return Soil2;
        return b % BoardWidth == 0 ? Soil3 : Wood5;
    }

    /// <summary>Four panels a cell, each with a light edge; two looks have a gleam.</summary>
    private static Colour Panels(int a, int b, int look)
    {
        bool isLight = (a / 15 + b / 15) % 2 == 0;
        int inA = a % 15, inB = b % 15;
        if (inA == 14 || inB == 14)
            return Snow0;
        // The gleam is a slanting line where a + b is constant: look 2 lights (5, 10) to (9, 6).
        // Joints are decided before it, so it never paints over them.
        if ((look, a + b) is (1, 37) or (2, 15) && inA is > 4 and < 10)
            return White;
        return inA == 0 || inB == 0 ? White : isLight ? Frost1 : Blue3;
    }

    /// <summary>Slabs in a running bond, of three close tones, each with a lit edge.</summary>
    private static Colour Slabs(int a, int b)
    {
        // Odd rows shift by half a slab, 5 units. The remainder wraps a slab cut at one edge round
        // to the other, so that cells join.
        int along = (a + b / Slab % 2 * Slab / 2) % Grid.CellUnits;
        if (along % Slab == Slab - 1 || b % Slab == Slab - 1)
            return Sand0;
        // Multiplying the row by 4 moves the tones from row to row: the first slabs of rows 0, 1
        // and 2 get 0, 4 and 3.
        Colour slab = ((along / Slab + b / Slab * 4) % 5) switch
        {
            0 => Cream.WithAlpha(130).Over(Sand1),
            2 => Sand0.WithAlpha(70).Over(Sand1),
            _ => Sand1,
        };
        return along % Slab == 0 ? Paper.WithAlpha(130).Over(slab) : slab;
    }

    /// <summary>Four bricks in place of the middle slab.</summary>
    private static Colour Inlay(int a, int b) => a is < 15 or > 23 || b is < 10 or > 18 ? Colour.None
        : a == 19 || b == 14 ? Sand1 : a < 19 == b < 14 ? Brick1 : Blush;

    /// <summary>Five steps on each ramp; the ramps 1 and 3 rise along B, the others along A.</summary>
    private static void DrawRamps(Canvas sheet, int x, Colour light, Colour tread, Colour riser)
    {
        // The swap lets Steps take the direction of climb first on either kind of ramp.
        SlopeColour alongB = (a, b, facing) => Steps(b, a, facing);
        SlopeColour alongA = (a, b, facing) => Steps(a, b, facing);
        Slopes.Ramp1.Draw(sheet.Part(x, 0, 60, 45), 16, alongB);
        Slopes.Ramp2.Draw(sheet.Part(x, 45, 60, 45), 16, alongA);
        Slopes.Ramp4.Draw(sheet.Part(x, 90, 60, 15), 1, alongA);
        Slopes.Ramp3.Draw(sheet.Part(x, 105, 60, 15), 1, alongB);

        Colour Steps(int along, int across, Facing facing)
        {
            int down = along % 6;
            if (facing == Facing.Back)
                return down < 3 ? light : tread;
            if (across is < 2 or > 27)
                return riser;
            // Seen from the front, a step of 6 units has 1 of light edge, 3 of tread and 2 of
            // riser.
            return down < 1 ? light : down < 4 ? facing == Facing.Right ? tread : Step(tread, 1) : riser;
        }
    }

    private static void DemolishTool(Canvas picture)
    {
        var grid = new Grid(picture, 0, 0);
        // Two cracks: one drifts a unit left for every three along b, the other branches off
        // beyond a = 17.
        grid.Cells(1, 1, Surface.Of((a, b) => Tiles.Distance(Joins.None, a, b) < 1 ? Stone1
            : a + b / 3 is 17 or 18 || a > 17 && b - a / 2 is 3 or 4 ? Stone0 : Stone2));
        picture.Draw(CellCursors.HalfWay, 20, 6);
    }

    private static void Tile(Canvas sheet, int x, int y, Surface surface) =>
        new Grid(sheet.Part(x, y, Grid.CellWidth, Grid.CellHeight), 0, 0).Cells(1, 1, surface);
}
