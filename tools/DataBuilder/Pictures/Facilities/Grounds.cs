/*
 * Paints outdoor places, each method filling one sheet. Ground is coloured per half-unit by a
 * function of a and b, and solid things are stacked as boxes on a grid, from back to front and
 * from bottom to top. Where a thing needs an outline, it is drawn on a canvas or part of its own
 * and outlined last, so that the line goes round the finished shape and leaves the ground alone.
 * The two gate methods share Threshold and Pillar.
 */
namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What stands in the open from the first day: drinking fountain, sports ground, gate and shop.</summary>
public static class Grounds
{
    [Sheet("bill", 2)]
    internal static void DrinkingFountain(Canvas sheet)
    {
        SmallBuildings.Paving(sheet, 26);
        // The trough has its own canvas, or the outline would run round the paving too. The 26
        // rows above the grid leave room for its height.
        var trough = new Canvas(60, 55);
        var grid = new Grid(trough, 0, 26);
        var tiles = Surface.Of((across, down) => down % 4 == 3 || across % 5 == 4 ? Water1 : Water2);
        // Surfaces count from the corner of their own box: 0 and 8 are the rims of a top 9 wide, 0
        // and 23 those of one 24 long.
        grid.Box(2, 3, 9, 24, 0, 11, Surface.Of((a, b) => a is 0 or 8 || b is 0 or 23 ? White : Water3), tiles,
            Surface.Of((across, down) => down % 4 == 3 || across % 5 == 4 ? Water0 : Water1));
        // The water lies at height 10, one below the rim, and its first row and column are darker,
        // as in the shade of the edge.
        grid.Floor(4, 5, 5, 20, Surface.Of((a, b) => a == 0 || b == 0 ? Water0 : Water1), 10);
        // A low back with three taps.
        grid.Box(1, 3, 2, 24, 11, 17, White, Stone3, Surface.Of((across, down) => down == 5 ? Water1 : Water2));
        foreach (var b in new[] { 7, 15, 23 })
        {
            // The grid gives the pixel for a point at height 15; from there the tap is drawn in
            // plain pixels: pipe, spout, handle and a drop of water.
            var (x, y) = grid.At(4, b, 15);
            trough.Fill(x, y, 3, 1, Stone0).Fill(x + 2, y + 1, 1, 2, Stone0).Fill(x, y - 1, 1, 1, Stone1)
                .Fill(x + 2, y + 3, 1, 2, Water3);
        }

        sheet.Draw(trough.Outlined(Water0), 0, 0);
    }

    [Sheet("bill", 8)]
    internal static void SportsGround(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            if (a is 0 or 59 || b is 0 or 59)
                return Soil2;
            // A rounded square of track round a lawn.
            var reach = Math.Cbrt(Math.Pow(Math.Abs(a - 29.5) / 26, 3) + Math.Pow(Math.Abs(b - 29.5) / 26, 3));
            if (reach is > 0.95 and < 1.03 or > 0.6 and < 0.68)
                return White;
            // The white lines are already dealt with, so plain limits suffice: lawn in stripes of
            // 6 units inside, then the track, then bare ground.
            return reach <= 0.6 ? a / 6 % 2 == 0 ? Leaf3 : Leaf2 : reach < 0.95 ? Wood5 : Soil3;
        }));
        RoomWalls.DrawSquare(sheet, 59, Nets.Low(2), Nets.Low(2));
    }

    [Sheet("bill", 9)]
    internal static void Gate(Canvas sheet)
    {
        Threshold(sheet.Part(0, 0, 90, 44));
        Pillar(sheet.Part(90, 0, 14, 28));
    }

    /// <summary>The same gate in the other direction.</summary>
    [Sheet("bill", 10)]
    internal static void GateAcross(Canvas sheet)
    {
        // The threshold needs a canvas of its own to be mirrored. The pillar is drawn as it is, so
        // its bright face stays on the same side.
        var threshold = new Canvas(90, 44);
        Threshold(threshold);
        sheet.Draw(threshold.Mirrored(), 0, 0);
        Pillar(sheet.Part(90, 0, 14, 28));
    }

    [Sheet("bill", 30)]
    internal static void SchoolShop(Canvas sheet)
    {
        SmallBuildings.Paving(sheet.Part(0, 0, 60, 29), 0);
        var stall = sheet.Part(60, 0, 50, 40);
        var grid = new Grid(stall, -6, 19);
        // The counter looks to the lower left; bread and pens lie on it.
        grid.Box(0, 0, 26, 4, 0, 14, Colour.None, Wood1, Wood1);
        var boards = Surface.Of((across, down) => down == 0 ? Butter : across % 7 == 6 ? Wood2 : Wood3);
        grid.Box(0, 4, 26, 6, 0, 7, Wood5, boards, Wood2);
        Colour[] goods = [Wood4, Red2, Wood4, Blue2, Leaf2, Wood4, Pink1, Gold2];
        // The count must match the list of goods. Each item is 2 wide at a step of 3, so the last
        // covers 22 and 23 of the counter's 26 units, and it stands at 7, the counter's height.
        for (var item = 0; item < 8; item++)
            grid.Box(1 + item * 3, 6, 2, 3, 7, 9, Step(goods[item], 1), goods[item], Step(goods[item], -1));
        foreach (var a in new[] { 0, 25 })
        {
            var (x, y) = grid.At(a, 8, 18);
            stall.Fill(x, y, 1, 12, Wood4).Fill(x + 1, y, 1, 12, Wood2);
        }

        // The awning is five overlapping strips, each 2 units further forward and 1 lower than the
        // last. They are drawn from the back, so each covers the front edge of the one before.
        for (var step = 0; step < 5; step++)
        {
            grid.Box(0, step * 2, 26, 3, 17 - step, 20 - step, Surface.Of((a, _) => a / 4 % 2 == 0 ? Red2 : White),
                Surface.Of((across, _) => across / 4 % 2 == 0 ? Red1 : Stone3), Red0);
        }

        Furniture.Outline(stall, Wood0);
    }

    /// <summary>Slabs with a golden bell in the middle.</summary>
    private static void Threshold(Canvas picture)
    {
        new Grid(picture, 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            // Slabs are 15 long, and every second row is shifted by 7. There the joint at 14 falls
            // on a = 7 and a = 22.
            var slab = (a + b / 10 % 2 * 7) % 15;
            return b % 10 == 9 || slab == 14 ? Soil2 : b % 10 == 0 || slab == 0 ? White : Cream;
        }));
        picture.Ellipse(33, 16, 24, 12, Gold1).Ellipse(35, 17, 20, 10, Honey);
        picture.Draw(Pattern.Draw("""
            ...yy...
            ..yyyy..
            ..yyyy..
            .yyyyyy.
            yyyyyyyy
            ...yy...
            """, "y=gold1"), 41, 19);
    }

    /// <summary>Stone blocks with a copper cap, a bell in relief and a round lamp.</summary>
    private static void Pillar(Canvas picture)
    {
        // The origin lies so far left that the back corner of the pillar falls on x = 7, the
        // middle of a picture 14 wide.
        var grid = new Grid(picture, -23, 20);
        grid.Box(0, 0, 5, 5, 0, 11, Stone3, Surface.Of((_, down) => down % 5 == 4 ? Stone1 : Stone3),
            Surface.Of((_, down) => down % 5 == 4 ? Stone0 : Stone1));
        // The cap starts one unit before the shaft and is two wider, so it juts out evenly on all
        // sides.
        grid.Box(-1, -1, 7, 7, 11, 13, Soil3, Soil1, Soil0);
        picture.Fill(3, 15, 2, 1, Gold2).Fill(2, 16, 4, 2, Gold2).Fill(2, 18, 4, 1, Gold1);
        picture.Ellipse(4, 1, 7, 7, Honey).Ellipse(4, 1, 6, 6, White).Fill(6, 8, 3, 1, Stone0);
        Furniture.Outline(picture, Stone0);
    }
}
