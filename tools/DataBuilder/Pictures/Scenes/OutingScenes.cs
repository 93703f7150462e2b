/*
 * Paints four outdoor backdrops, each on its own event sheet. A scene is built from back to front,
 * and later strokes cover earlier ones, so the order of calls is the depth of the picture. Scenery
 * supplies the common landscape, while Wall, Peak and Shrine add what only these scenes need. Gate
 * keeps its view to the top 80 rows because the wall is stored again below it. Positions are plain
 * pixel numbers that depend on one another, so moving one thing may mean moving its neighbours.
 */
namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

/// <summary>Backdrops outside the campus: the gate, a park, the mountains, a field.</summary>
public static class OutingScenes
{
    /// <summary>
    /// The wall is 29 rows high, so it ends on row 64, directly above the pavement that starts at
    /// row 65.
    /// </summary>
    private const int _gateWallTop = 36;

    /// <summary>Seen from the street. The wall is drawn once more alone, because people also pass behind it.</summary>
    [Sheet("event", 3)]
    internal static void Gate(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, Scenery.Width, Scenery.Height);
        Scenery.Sky(picture, 40, Blue2, Blue3, Water3);
        Scenery.Hill(picture, 14, 4, 1, 50, Leaf2, Leaf3);
        Scenery.School(picture, 46);
        // The paving takes columns 74 to 111, inside the gateway that Wall leaves open from 70 to
        // 115.
        picture.Fill(0, 46, Scenery.Width, 20, Leaf3).Fill(74, 46, 38, 20, Stone3);
        for (var row = 49; row < 66; row += 4)
            picture.Fill(74, row, 38, 1, Stone2);
        Scenery.Tree(picture, 20, 50, 14, Leaves.Cherry, 22);
        Scenery.Tree(picture, 160, 50, 14, Leaves.Cherry, 39);
        var wall = Wall();
        picture.Draw(wall, 0, _gateWallTop);
        picture.Fill(0, 65, Scenery.Width, 15, Stone2).Fill(0, 65, Scenery.Width, 1, Stone3)
            .Fill(0, 69, Scenery.Width, 1, Stone1);
        for (var x = 4; x < Scenery.Width; x += 22)
            picture.Fill(x, 75, 12, 2, White);
        for (var petal = 0; petal < 34; petal++)
            picture.Fill(Scatter.At(petal, 1, 6, 178), Scatter.At(petal, 2, 6, 78), 2, 1, petal % 2 == 0 ? Pink2 : Pink1);
        // Taken from the wall's own canvas and not from the picture, so no petals lie on this
        // copy.
        sheet.Draw(wall, 0, 81);
    }

    [Sheet("event", 8)]
    internal static void Park(Canvas sheet)
    {
        Scenery.Sky(sheet, 40, Blue2, Blue3, Water3);
        Sky.Cloud(sheet, 76, 13, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(sheet, 20, 5, 2, 50, Leaf2, Leaf3);
        foreach (var (x, seed) in new[] { (10, 5), (34, 39), (150, 1), (174, 5) })
            Scenery.Tree(sheet, x, 44, 13, Leaves.Spring, seed);
        Scenery.Lawn(sheet, 42, Leaf3, Leaf2);
        // Each ellipse lies within the one before, which leaves a rim of stone and a thin line of
        // Water0 at the upper edge.
        sheet.Ellipse(52, 39, 80, 15, Stone2).Ellipse(54, 40, 76, 12, Water0).Ellipse(55, 41, 74, 11, Water1);
        foreach (var (x, y) in new[] { (66, 45), (88, 43), (102, 48), (80, 49) })
            sheet.Fill(x, y, 9, 1, Water3);
        sheet.Draw(Pattern.Draw("""
            ..oo......
            .owwo.....
            yyweo.....
            .owwo..oo.
            ..owwwwwwo
            ..owwwwwo.
            ...ooooo..
            """, "o=stone1 w=white y=wood4 e=soot"), 108, 39);
    }

    [Sheet("event", 9)]
    internal static void Mountains(Canvas sheet)
    {
        Scenery.Sky(sheet, 50, Blue3, Water3, White);
        Peak(sheet, 92, 16, Snow0, Blue3);
        Peak(sheet, 40, 8, Blue2, Blue1);
        Peak(sheet, 144, 4, Blue2, Blue1);
        Scenery.Hill(sheet, 42, 5, 0.5, 80, Snow1, White);
        sheet.Fill(0, 56, Scenery.Width, 24, White).Fill(0, 56, Scenery.Width, 1, Snow1);

        // A chair lift runs up to the right.
        foreach (var (x, y) in new[] { (66, 40), (120, 22) })
            sheet.Fill(x, y, 3, 66 - y - (x == 66 ? 10 : 14), Stone0).Fill(x - 4, y, 11, 2, Stone0);
        sheet.Line(40, 48, 179, 2, Soot);
        foreach (var x in new[] { 86, 106, 146 })
        {
            // The cable's row at x, from its slope of 46 rows over 139 columns: x = 86 gives 48 -
            // 15 = 33. The tops of the posts, row 40 at column 66 and row 22 at column 120, lie on
            // the same line, so cable, posts and chairs must move together.
            var y = 48 - (x - 40) * 46 / 139;
            sheet.Fill(x, y, 1, 5, Soot).Fill(x - 3, y + 5, 7, 4, Red1).Fill(x - 3, y + 5, 7, 1, Red3)
                .Fill(x - 3, y + 9, 7, 1, Red0);
        }

        Shrine(sheet, 12, 38);
        for (var dot = 0; dot < 26; dot++)
            sheet.Fill(Scatter.At(dot, 1, 9, 178), 60 + Scatter.At(dot, 2, 9, 18), 2, 1, Snow1);
    }

    [Sheet("event", 16)]
    internal static void Field(Canvas sheet)
    {
        Scenery.Sky(sheet, 36, Blue2, Blue2, Blue3, Water3);
        Sky.Cloud(sheet, 20, 16, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Sky.Cloud(sheet, 128, 12, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(sheet, 20, 4, 2.6, 44, Leaf1, Leaf2);
        Scenery.Hill(sheet, 28, 4, 0.2, 46, Leaf2, Leaf3);
        Scenery.Lawn(sheet, 40, Leaf3, Leaf2);
        // All radii stay below 13, from where Scenery.Tree draws separate boughs and a forked
        // trunk.
        foreach (var (x, radius, seed) in new[] { (8, 12, 5), (30, 9, 39), (62, 7, 8), (124, 7, 22), (152, 9, 1), (174, 12, 39) })
            Scenery.Tree(sheet, x, 46, radius, Leaves.Spring, seed);
        sheet.Fill(0, 48, Scenery.Width, 26, Soil3).Fill(0, 48, Scenery.Width, 1, Soil2).Fill(0, 73, Scenery.Width, 1, Soil2);
        foreach (var y in new[] { 51, 57, 64, 71 })
            sheet.Fill(0, y, Scenery.Width, 1, White);
    }

    /// <summary>Brick below, hedge above, a pillar with a bell on both sides of the gateway.</summary>
    private static Canvas Wall()
    {
        var wall = new Canvas(Scenery.Width, 29);
        foreach (var (from, to) in new[] { (0, 70), (116, 180) })
        {
            // The hedge reaches down to row 15 and is painted first; the coping of the brick then
            // covers its two lowest rows.
            Scenery.Hedge(wall.Part(from, 2, to - from, 14));
            wall.Fill(from, 14, to - from, 15, Soil2).Fill(from, 14, to - from, 2, Stone3).Fill(from, 28, to - from, 1, Stone1);
            for (var row = 0; row < 3; row++)
            {
                wall.Fill(from, 19 + row * 4, to - from, 1, Soil3);
                for (var x = from + row % 2 * 4; x < to; x += 8)
                    wall.Fill(x, 16 + row * 4, 1, 3, Soil3);
            }
        }

        // Drawn after the brick to cover its inner ends. Between the pillars only the rims of
        // their caps are painted, so the view behind shows through the gateway.
        foreach (var x in new[] { 60, 116 })
        {
            wall.Fill(x, 1, 10, 28, Stone2).Fill(x, 1, 3, 28, Stone3).Fill(x + 8, 1, 2, 28, Stone1).Fill(x - 1, 0, 12, 3, Stone0);
            wall.Draw(Pattern.Draw("..yy..\n.Yyyy.\n.Yyyy.\nYyyyyy\n..gg..", "y=gold2 Y=gold3 g=gold1"), x + 2, 9);
        }

        return wall;
    }

    /// <summary>A mountain with its left side in the light and a ragged cap of snow.</summary>
    private static void Peak(Canvas picture, int x, int top, Colour colour, Colour shade)
    {
        for (var y = top; y < 52; y++)
        {
            var half = (y - top) * 5 / 4 + 1;
            for (var across = -half; across < half; across++)
            {
                // The snow ends in a zigzag that repeats every eight columns, 11 to 19 rows deep.
                // Adding 40 keeps the remainder from going negative, as snow reaches at most 23
                // columns to the left of the middle.
                var isSnow = y < top + 11 + Math.Abs((across + 40) % 8 - 4) * 2;
                picture[x + across, y] = across < 0 ? isSnow ? White : colour : isSnow ? Snow1 : shade;
            }
        }
    }

    /// <summary>
    /// The roof starts at x - 2 and y - 1, so the shape reaches beyond the given corner. The foot
    /// stones come last and cover the lowest two rows of the posts.
    /// </summary>
    private static void Shrine(Canvas picture, int x, int y) => picture
        .Fill(x, y + 2, 24, 3, Red1).Fill(x - 2, y, 28, 2, Soot).Fill(x - 2, y - 1, 28, 1, White).Fill(x + 2, y + 9, 20, 2, Red1)
        .Fill(x + 4, y + 5, 3, 22, Red1).Fill(x + 17, y + 5, 3, 22, Red1)
        .Fill(x + 6, y + 5, 1, 22, Red0).Fill(x + 19, y + 5, 1, 22, Red0)
        .Fill(x + 3, y + 25, 5, 3, Stone1).Fill(x + 16, y + 25, 5, 3, Stone1);
}
