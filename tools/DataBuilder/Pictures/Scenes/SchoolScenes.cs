/*
 * Paints six backdrops in and around the school, each on its own event sheet and from the sky
 * forwards, so that later calls cover earlier ones. Scenery supplies the landscape; Path, Fir,
 * Sunflower, Snowman and Bench add what stands nearer. Within a scene, school, lawn and path
 * mostly share one row, which has to be changed in all of them together. GoodNews and BadNews keep
 * to the top 80 rows because Placards draws from row 81 on sheets with the same numbers.
 */
namespace DataBuilder.Pictures.Scenes;

using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

/// <summary>Backdrops before the school: good and bad news, the holidays, the gate, the yard.</summary>
public static class SchoolScenes
{
    /// <summary>
    /// Scenery.Sky gives each entry an equal share of the rows, so Stone2, listed twice, fills half
    /// of the grey sky.
    /// </summary>
    private static readonly Colour[] _clear = [Blue2, Blue3, Water3], _grey = [Stone1, Stone2, Stone2, Stone3];

    [Sheet("event", 0)]
    internal static void GoodNews(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, Scenery.Width, Scenery.Height);
        Scenery.Sky(picture, 50, _clear);
        Sky.Cloud(picture, 8, 15, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Sky.Cloud(picture, 146, 19, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(picture, 24, 5, 1, 60, Leaf2, Leaf3);
        Scenery.School(picture, 52);
        Scenery.Lawn(picture, 52, Leaf3, Leaf2);
        Path(picture, 52);

        // Paper garlands from the tower to both sides.
        for (var x = 0; x < 82; x++)
        {
            // The product bends the garland and x / 12 lowers its end at the tower: row 4 at x =
            // 0, row 19 at x = 41, row 10 at x = 81. The mirrored half leaves columns 82 to 97
            // free between the two.
            var sag = 4 + x * (82 - x) / 130 + x / 12;
            var ring = (x / 3 % 4) switch { 0 => Red1, 1 => Gold2, 2 => Blue1, _ => White };
            picture.Fill(x, sag, 1, 3, ring).Fill(Scenery.Width - 1 - x, sag, 1, 3, ring);
        }
    }

    [Sheet("event", 1)]
    internal static void BadNews(Canvas sheet)
    {
        var picture = sheet.Part(0, 0, Scenery.Width, Scenery.Height);
        Scenery.Sky(picture, 50, _grey);
        Scenery.Hill(picture, 24, 5, 1, 60, Leaf1, Leaf1);
        // Each pair names a colour of the school and the duller one that takes its place, so the
        // building needs no second drawing for bad weather.
        Scenery.School(picture, 52, DistantSchool.Draw().Recoloured("red2=red1 red3=red1 red1=red0 cream=stone2 "
            + "paper=stone3 white=stone2 water3=stone1 water2=stone0 wood5=stone1 gold2=gold1"));
        Scenery.Lawn(picture, 52, Leaf2, Leaf1);
        foreach (var (x, y, width) in new[] { (30, 60, 34), (92, 67, 26), (118, 74, 40), (4, 72, 30) })
            picture.Ellipse(x, y, width, 5, Stone2).Ellipse(x + 2, y + 1, width - 8, 2, Stone3);
        for (var drop = 0; drop < 90; drop++)
        {
            var (x, y) = (Scatter.At(drop, 1, 3, Scenery.Width), Scatter.At(drop, 2, 3, 76));
            picture.Line(x, y, x - 1, y + 3, Snow1);
        }
    }

    [Sheet("event", 5)]
    internal static void Summer(Canvas sheet)
    {
        Scenery.Sky(sheet, 34, Blue1, Blue2, Blue2, Blue3);
        Sky.Cloud(sheet, 10, 30, (0, 0, 8), (10, -6, 11), (24, -3, 10), (36, 0, 7));
        Sky.Cloud(sheet, 146, 26, (0, 0, 7), (10, -4, 9), (22, 0, 7));
        sheet.Fill(0, 32, Scenery.Width, 14, Water1).Fill(0, 32, Scenery.Width, 1, Water3);
        for (var wave = 0; wave < 20; wave++)
            sheet.Fill(Scatter.At(wave, 1, 4, 176), 34 + Scatter.At(wave, 2, 4, 9), 5, 1, Water2);
        Scenery.Hill(sheet, 38, 5, 2.5, 70, Leaf2, Leaf3);
        Scenery.School(sheet, 56);
        Scenery.Lawn(sheet, 56, Leaf3, Leaf2);
        Path(sheet, 56);
        for (var x = -2; x < Scenery.Width; x += 10)
        {
            // Leaves out the flowers at 68, 78, 88 and 98, which would stand before the school's
            // door and on the path.
            if (x is < 64 or > 106)
                Sunflower(sheet, x, 54 + Scatter.At(x, 0, 8, 6));
        }
    }

    [Sheet("event", 6)]
    internal static void Winter(Canvas sheet)
    {
        Scenery.Sky(sheet, 50, Blue2, Blue3, Snow1);
        Scenery.Hill(sheet, 24, 5, 1, 60, Snow1, White);
        Scenery.School(sheet, 54, DistantSchool.DrawInSnow());
        sheet.Fill(0, 54, Scenery.Width, 26, White).Fill(0, 54, Scenery.Width, 2, Snow1);
        Path(sheet, 54, Snow1, Snow0);
        Snowman(sheet, 18, 44);
        // Taking 9 from x puts the middle of the 19 columns of Fir there. The second tree stands
        // four rows lower and so looks nearer.
        foreach (var x in new[] { 142, 162 })
            sheet.Draw(Scenery.Snowed(Fir(), 4), x - 9, 40 + (x - 142) / 5);
        for (var flake = 0; flake < 70; flake++)
            sheet.Fill(Scatter.At(flake, 1, 5, Scenery.Width), Scatter.At(flake, 2, 5, 76), 1 + flake % 2, 1 + flake % 2, White);
    }

    [Sheet("event", 15)]
    internal static void Yard(Canvas sheet)
    {
        Scenery.Sky(sheet, 40, _clear);
        Sky.Cloud(sheet, 60, 14, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(sheet, 26, 5, 0.4, 60, Leaf2, Leaf3);
        // Radius 13 is the smallest for which Scenery.Tree draws separate boughs and a forked
        // trunk; the cherries, with 11, get the simpler crown.
        Scenery.Tree(sheet, 14, 46, 13, Leaves.Spring, 5);
        Scenery.Tree(sheet, 50, 46, 11, Leaves.Cherry, 22);
        Scenery.Tree(sheet, 96, 46, 13, Leaves.Spring, 39);
        Scenery.Tree(sheet, 134, 46, 11, Leaves.Cherry, 8);
        Scenery.Tree(sheet, 168, 46, 13, Leaves.Spring, 1);
        Scenery.Lawn(sheet, 45, Leaf3, Leaf2);
        Bench(sheet, 64, 40);
        Bench(sheet, 146, 40);
    }

    [Sheet("event", 18)]
    internal static void Morning(Canvas sheet)
    {
        // The scene is measured within this block of 108 by 45 pixels, so its column 0 is column
        // 108 of the sheet.
        var picture = sheet.Part(108, 0, 108, 45);
        Scenery.Sky(picture, 34, Blue3, Water3, Butter);
        Scenery.Hill(picture, 12, 4, 1.2, 40, Leaf2, Leaf3);
        Scenery.School(picture, 39);
        picture.Fill(0, 38, 108, 7, Leaf3).Fill(0, 40, 108, 5, Soil3).Fill(0, 40, 108, 1, Soil2);
    }

    /// <summary>A path that widens from the school's door towards the viewer.</summary>
    private static void Path(Canvas picture, int top, Colour ground = default, Colour edge = default)
    {
        // Without a ground colour both defaults apply, even if an edge was given, so a caller
        // passes both colours or neither.
        if (ground.IsNone)
            (ground, edge) = (Soil3, Soil2);
        for (var y = top; y < picture.Height; y++)
        {
            // Each side gains two columns in three rows: the path is 12 columns wide at the top
            // and 24 ten rows further down.
            var half = 6 + (y - top) * 2 / 3;
            picture.Fill(picture.Width / 2 - half, y, 2 * half, 1, ground)
                .Fill(picture.Width / 2 - half, y, 2, 1, edge).Fill(picture.Width / 2 + half - 2, y, 2, 1, edge);
        }
    }

    private static Canvas Fir()
    {
        var fir = new Canvas(19, 28).Fill(8, 24, 3, 4, Soil0);
        for (var row = 0; row < 24; row++)
        {
            // Three tiers of eight rows, each starting two columns wider per side than the last.
            // Row 7 gives 1 + 4 = 5, row 8 falls back to 3, and row 23 gives 9, which fills all 19
            // columns; a wider tier needs a larger canvas.
            var half = 1 + row % 8 * 2 / 3 + row / 8 * 2;
            fir.Fill(9 - half, row + 1, 2 * half + 1, 1, Leaf1).Fill(9 - half, row + 1, half, 1, row % 8 > 5 ? Leaf1 : Leaf2);
        }

        return fir.Outlined(Leaf0);
    }

    /// <summary>
    /// The flower is 23 rows high and hangs from its upper left corner: with y = 54 the stalk ends
    /// on row 76.
    /// </summary>
    private static void Sunflower(Canvas picture, int x, int y) => picture.Draw(Pattern.Draw("""
        ..y.y.y..
        .yyYYYyy.
        yyYwwwYyy
        .YwWWWwY.
        yYwWWWwYy
        .YwWWWwY.
        yyYwwwYyy
        .yyYYYyy.
        ..y.g.y..
        ....g....
        .ll.g.ll.
        .lllglll.
        ..llgll..
        ....g....
        ....g....
        ....g....
        .ll.g....
        .lllg.ll.
        ..llglll.
        ....gll..
        ....g....
        ....g....
        ....g....
        """, "y=gold2 Y=gold1 w=wood3 W=wood1 g=leaf0 l=leaf2"), x, y);

    private static void Snowman(Canvas picture, int x, int y)
    {
        var man = new Canvas(26, 32).Ellipse(4, 13, 18, 17, White).Ellipse(7, 3, 12, 12, White);
        // Shades the right side from column 15 on and leaves empty pixels empty, so that the
        // outline follows the body. Face, scarf and hat are added afterwards and therefore get no
        // outline.
        man = man.Each((column, row, old) => old.IsNone || column < 15 ? old : Snow1).Outlined(Snow0);
        man.Fill(10, 7, 1, 2, Soot).Fill(14, 7, 1, 2, Soot).Fill(12, 9, 4, 1, Wood4)
            .Fill(7, 14, 12, 2, Red1).Fill(17, 15, 2, 5, Red1).Fill(6, 2, 14, 2, Navy).Fill(9, 0, 8, 3, Navy)
            .Draw(Pattern.Draw(".yy.\nyYYy\nyyyy\n.gg.", "y=gold2 Y=gold3 g=gold0"), 11, 17);
        picture.Draw(man, x, y);
    }

    /// <summary>
    /// The legs are drawn last and run over both boards, from the top of the back to row y + 12.
    /// </summary>
    private static void Bench(Canvas picture, int x, int y) => picture
        .Fill(x, y, 20, 2, Wood4).Fill(x, y + 2, 20, 1, Wood1).Fill(x, y + 6, 20, 2, Wood5).Fill(x, y + 8, 20, 1, Wood2)
        .Fill(x + 2, y, 2, 13, Wood1).Fill(x + 16, y, 2, 13, Wood1);
}
