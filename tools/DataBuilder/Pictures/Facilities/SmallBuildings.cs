namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Facilities under a roof of their own, and what stands free on a paved cell.</summary>
public static class SmallBuildings
{
    [Sheet("bill", 7)]
    internal static void VendingMachine(Canvas sheet)
    {
        Paving(sheet.Part(0, 0, 60, 29), 0);
        var machine = sheet.Part(60, 0, 22, 32);
        Colour[] cans = [Red1, Blue1, Gold2, Leaf2, Wood4, Violet1];
        var front = new Canvas(12, 22).Fill(Red2).Fill(0, 0, 12, 1, Red3).Fill(2, 1, 8, 2, White)
            .Fill(1, 4, 10, 9, Water3).Fill(1, 8, 10, 1, Stone2).Fill(1, 12, 10, 1, Stone2)
            .Fill(2, 16, 7, 3, Wood0).Fill(9, 14, 1, 3, White).Fill(0, 21, 12, 1, Red0).Fill(0, 20, 12, 1, Red1);
        for (var can = 0; can < 10; can++)
            front.Fill(1 + can % 5 * 2, 5 + can / 5 * 4, 1, 3, cans[can % cans.Length])
                .Fill(1 + can % 5 * 2, 5 + can / 5 * 4, 1, 1, White);
        new Grid(machine, -21, 22).Box(0, 0, 12, 7, 0, 21, Red3, front, Surface.Of((_, down) => down > 19 ? Red0 : Red1));
        Furniture.Outline(machine, Red0);
    }

    /// <summary>A small white room: a bed with a leaf green cover along the right wall, curtain and medicine shelf.</summary>
    [Sheet("bill", 12)]
    internal static void Infirmary(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, 60, 48);
        var grid = new Grid(picture, 0, 19);
        grid.Cells(1, 1, Surface.Of((a, b) => a > 28 || b > 28 ? Wood2 : a % 8 == 7 || b % 8 == 7 ? Stone3 : White));
        var left = RoomWalls.Plain(1, White, Stone3).Fill(7, 4, 3, 7, Leaf2).Fill(5, 6, 7, 3, Leaf2)
            .Fill(19, 4, 8, 9, Stone2).Fill(20, 5, 6, 3, Water3).Fill(20, 9, 6, 3, Water3).Fill(21, 6, 2, 2, Red2)
            .Fill(24, 10, 1, 2, Blue1);
        picture.DrawWall(left, 0, 19 + 14, Slant.Rising);
        picture.DrawWall(RoomWalls.Plain(1, White, Stone3).DrawWindow(8, 4, 14, 9).Fill(7, 3, 4, 10, Leaf4)
            .Fill(19, 3, 4, 10, Leaf4), 30, 19,
            Slant.Falling);
        var bed = new Canvas(60, 48);
        var bedGrid = new Grid(bed, 0, 19);
        bedGrid.Box(2, 5, 10, 20, 1, 5, Leaf4, Stone3, Stone2);
        bedGrid.Box(2, 5, 10, 20, 4, 7, Surface.Of((_, b) => b < 6 ? White : b < 8 ? Leaf4 : Leaf3), Leaf3, Leaf2);
        bedGrid.Box(4, 6, 6, 3, 7, 8, White, Snow1, Snow1);
        picture.Draw(bed.Outlined(Leaf0), 0, 0);
    }

    /// <summary>A big hall with a barrel roof. The roof is built of strips, each as high as the arch there.</summary>
    [Sheet("bill", 25)]
    internal static void Gymnasium(Canvas sheet)
    {
        const int wall = 15, arch = 13, inset = 2, length = 2 * Grid.CellUnits - 2 * inset;
        var grid = new Grid(sheet, 30, 23);
        grid.Cells(2, 2, Stone3);
        grid.Box(inset, inset, length, length, 0, wall, Cream, LongWall(length), EndWall());
        for (var strip = 0; strip < length; strip += 2)
        {
            var height = wall + (int)Math.Round(arch * Math.Sin(Math.PI * (strip + 1) / length));
            var roof = strip is > 22 and < 28 ? Red3 : strip > 44 ? Red1 : Red2;
            var sheets = Surface.Of((a, _) => a % 8 == 7 ? Step(roof, -1) : roof);
            // The arch's edge runs over the end wall.
            grid.Box(inset, inset + strip, length, 2, wall, height, sheets, sheets,
                Surface.Of((_, down) => down == 0 ? Red0 : down < 3 ? Cream : Wood5));
        }
    }

    /// <summary>Tatami under a thatched roof, open to the front. The guest kneels before it.</summary>
    [Sheet("bill", 26)]
    internal static void TeaRoom(Canvas sheet)
    {
        var grid = new Grid(sheet, 0, 26);
        grid.Cells(1, 1, Surface.Of((a, b) => a > 27 || b > 27 ? Wood2
            : a % 14 == 13 || b == 14 ? Leaf1 : (a / 14 + b / 15) % 2 == 0 ? Leaf4 : Straw));
        foreach (var (x, foot, slant) in new[] { (0, 40, Slant.Rising), (30, 26, Slant.Falling) })
        {
            var paperDoor = new Canvas(30, 16).Fill(Wood2).Fill(1, 2, 28, 12, Paper);
            for (var line = 5; line < 29; line += 6)
                paperDoor.Fill(line, 2, 1, 12, Wood5);
            paperDoor.Fill(1, 5, 28, 1, Wood5).Fill(1, 9, 28, 1, Wood5).Fill(14, 0, 2, 16, Wood2);
            sheet.DrawWall(paperDoor, x, foot, slant);
        }

        // Posts at the corners carry a roof of thatch over both walls.
        sheet.Fill(0, 20, 2, 21, Wood3).Fill(1, 20, 1, 21, Wood1).Fill(58, 20, 2, 21, Wood3).Fill(59, 20, 1, 21, Wood1);
        var thatch = new Canvas(60, 55);
        var roof = new Grid(thatch, 0, 26);
        for (var row = 0; row < 4; row++)
        {
            var (from, height) = (row * 2, 25 - row * 2);
            var (lit, shaded) = row == 0 ? (Wood3, Wood2) : (Honey, Gold1);
            roof.Box(from, from, 2, 30 - from, height - 3, height, shaded, Wood3, Wood3);
            roof.Box(from, from, 30 - from, 2, height - 3, height, lit, Straw, Gold1);
        }

        sheet.Draw(thatch.Outlined(Wood1), 0, 0);

        grid.Box(12, 13, 6, 6, 0, 3, Stone1, Stone0, Soot);
        var (kettleX, kettleY) = grid.At(15, 16, 3);
        sheet.Ellipse(kettleX - 3, kettleY - 5, 7, 5, Stone0).Fill(kettleX - 1, kettleY - 6, 3, 1, Soot)
            .Fill(kettleX - 2, kettleY - 4, 2, 1, Stone2);
    }

    [Sheet("bill", 33)]
    internal static void Incinerator(Canvas sheet)
    {
        Paving(sheet, 24);
        var oven = new Canvas(60, 53);
        var grid = new Grid(oven, 0, 24);
        grid.Box(3, 14, 5, 5, 14, 34, Soot, Bricks(Skin1, Skin0), Bricks(Skin0, Soil0));
        var top = Surface.Of((a, b) => a is 0 or 17 || b is 0 or 16 ? Soil3 : Soil2);
        grid.Box(3, 3, 18, 17, 0, 15, top, Bricks(Skin1, Skin0), Bricks(Skin0, Soil0));
        sheet.Draw(oven.Outlined(Wood0), 0, 0);
        sheet.DrawWall(new Canvas(10, 9).Fill(Soot).Fill(1, 1, 8, 7, Stone0).Fill(2, 2, 6, 2, Wood4)
            .Fill(7, 5, 1, 2, Stone2), 15, 41, Slant.Falling);
        sheet.Draw(Pattern.Draw("..ooo..\n.osssSo\n.oaaaSo\n.oSSSSo\n..ooo..", "o=soot s=stone3 S=stone1 a=stone2"), 38, 41);
    }

    [Sheet("bill", 42)]
    internal static void Toilets(Canvas sheet)
    {
        Paving(sheet, 19);
        var hut = new Canvas(60, 48);
        var doors = new Canvas(24, 14).Fill(Cream).Fill(0, 0, 24, 1, Wood5).Fill(0, 12, 24, 2, Stone2);
        doors.Fill(2, 2, 9, 12, Wood1).Fill(3, 3, 7, 11, Blue2).Fill(3, 3, 1, 11, Blue3).Fill(8, 8, 1, 2, White)
            .Fill(13, 2, 9, 12, Wood1).Fill(14, 3, 7, 11, Red2).Fill(14, 3, 1, 11, Red3).Fill(19, 8, 1, 2, White);
        var grid = new Grid(hut, 0, 19);
        var side = Surface.Of((across, down) => across is > 8 and < 16 && down is > 2 and < 6 ? Water2 : Wood5);
        grid.Box(3, 3, 24, 24, 0, 14, Cream, doors, side);
        for (var step = 0; step < 5; step++)
        {
            grid.Box(1, 1 + step * 3, 28, 28 - step * 6, 13 + step, 14 + step,
                Surface.Of((a, _) => step == 4 ? Leaf3 : a % 5 == 4 ? Leaf1 : Leaf2), Leaf1, Leaf1);
        }

        sheet.Draw(hut.Outlined(Leaf0), 0, 0);
    }

    /// <summary>Stone slabs on one cell whose box begins at a row.</summary>
    public static void Paving(Canvas picture, int cellY) => new Grid(picture, 0, cellY).Cells(1, 1, Surface.Of((a, b) =>
        a % 15 == 14 || b % 15 == 14 ? Stone2 : b % 15 == 0 || a % 15 == 0 && b % 15 < 8 ? White : Stone3));

    private static Surface Bricks(Colour brick, Colour joint) => Surface.Of((across, down) =>
        down % 4 == 3 || (across + down / 4 % 2 * 3) % 6 == 0 ? joint : brick);

    /// <summary>High windows and a double door.</summary>
    private static Canvas LongWall(int length)
    {
        var wall = new Canvas(length, 15).Fill(Cream).Fill(0, 0, length, 1, Wood3).Fill(0, 12, length, 3, Stone2);
        for (var x = 4; x < length - 6; x += 9)
            wall.Fill(x, 3, 6, 5, Wood2).Fill(x + 1, 4, 4, 3, Water2).Fill(x + 1, 4, 4, 1, Water3);
        return wall.Fill(22, 2, 12, 13, Wood1).Fill(23, 3, 5, 12, Red1).Fill(29, 3, 4, 12, Red1).Fill(23, 3, 1, 12, Red3)
            .Fill(27, 9, 1, 2, Gold2).Fill(29, 9, 1, 2, Gold2);
    }

    private static Surface EndWall() => Surface.Of((across, down) =>
    {
        if (down > 11)
            return Stone1;
        if (across % 11 is > 2 and < 9 && down is > 2 and < 8)
            return across % 11 is 3 or 8 || down is 3 or 7 ? Wood2 : down == 4 ? Water2 : Water1;
        return Wood5;
    });
}
