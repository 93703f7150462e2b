/*
 * Paints two postcards without pupils, a summer shore and a snowy school. Each method fills the
 * sky first and works towards the viewer, so whatever is drawn later stands in front. Summer
 * builds its coast on separate blank canvases, because hills and meadow would otherwise paint over
 * the sea. Winter works straight on the picture and uses ridges of snow as successive grounds.
 * Sunflower and Snowman place all their parts relative to one point, so a figure can be moved by
 * its arguments alone.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>The picture postcards at the end of a term. Nobody stands before them.</summary>
public static class Holidays
{
    private const int Width = Scenery.Width;

    [Sheet("event", 5)]
    internal static void Summer(Canvas picture)
    {
        Scenery.Fade(picture, 42, Sky.Top, Water3);
        Scenery.Cloud(picture, 88, 40, 70, 52);
        Scenery.Cloud(picture, 5, 13, 26);
        // Replaces everything from row 39 down, including the lower part of the sky and cloud. The
        // tint grows by 11 every three rows, from 25 at row 39 to 80 at row 54, and is held at 90
        // from row 57.
        picture.Each((x, y, old) => y < 39 ? old : Scatter.At((x + 5 * y) / 4, y, 2, 22) == 0 ? Water3
            : Water0.With(Water2, Math.Min(90, 25 + (y - 39) / 3 * 11)));
        picture.Thing(122, 39, "w=white W=snow1 r=red2", "...w... ..ww... ..wwW.. .wwwWW. wwwwWWW ....... rrrrrrr .rrrrr.")
            .Stamp(74, 9, "w=white", "ww...ww....... ..w.w......... ...w.......... .........w...w ..........w.w. ...........w..");
        // The sand repeats the white outline about two pixels further in, so a line of surf stays
        // visible along the water.
        picture.Shape(White, 90, 46, 104, 50, 108, 56, 128, 62, 160, 66, Width, 67, Width, 80, 60, 80)
            .Shape(Honey, 88, 46, 101, 50, 105, 57, 126, 64, 158, 68, Width, 69, Width, 80, 60, 80);

        // Hills and trees are painted here first and then wiped from row 42 down. The meadow, from
        // its own canvas, fills only the coast's outline, which starts at row 41 to leave no gap.
        // What stays empty lets the sea show when land is drawn on the picture.
        Canvas land = Blank(Width, Scenery.Height);
        Scenery.Ridge(land, Scenery.MiddleHill, 22, 18, 30, 46, 90, 90, 90);
        Scenery.Wood(land, 0, 84, 42, Leaf1.With(Leaf2, 50));
        Canvas grass = Blank(Width, Scenery.Height);
        Scenery.Meadow(grass, 40, 5);
        land.Each((_, y, old) => y < 42 ? old : Colour.None)
            .Shape(grass, 0, 41, 84, 41, 93, 47, 92, 54, 100, 62, 122, 70, 150, 73, Width, 74, Width, 80, 0, 80);
        picture.Draw(land, 0, 0).Draw(DistantSchool.OnHorizon(), 24, 22)
            .Shape(Scenery.Sand, 44, 45, 50, 45, 54, 50, 70, 56, 74, 64, 68, 80, 44, 80, 60, 65, 60, 58, 47, 52);
        Scenery.Tree(picture, 14, 49, 9, Leaves.Summer, 5);
        Scenery.Bush(picture, 80, 47, 6);
        // The pole stands at column 113, the middle of the 11-wide parasol, which covers its top
        // row.
        picture.Fill(114, 66, 9, 2, Pink1).Fill(113, 58, 1, 8, Wood2)
            .Thing(108, 55, "b=blue2 w=white", "....wbw.... ..bwwbwwb.. .bbwbbbwbb. bbwwbbbwwbb");
        foreach ((int x, int y) in new[] { (33, 66), (20, 58), (6, 63), (143, 62), (170, 42), (156, 52) })
            Sunflower(picture, x, y);
    }

    [Sheet("event", 6)]
    internal static void Winter(Canvas picture)
    {
        Scenery.Fade(picture, 40, Sky.Top.With(Violet2, 50), Pink3);
        Scenery.Ridge(picture, Blue2.With(Violet1, 30).With(Snow0, 30), 26, 14, 24, 18, 28, 16, 22);
        Scenery.Ridge(picture, Snow1, 30, 36, 32, 38, 30);
        foreach ((int x, int foot) in new[] { (6, 40), (16, 42), (44, 41), (54, 44) })
            Scenery.Fir(picture, x, foot, 2);
        Scenery.Ridge(picture, Snow1.With(White, 55), 50, 47, 49, 48);
        // Subtracting Foot puts the school's foot on row 53 whatever the height of its drawing.
        // The next ridge then brings the snow up to row 54 in front of it.
        picture.Shadow(62, 50, 112, 6).Draw(DistantSchool.Snowed(DistantSchool.Draw(3, 4, 14)), 62, 53 - DistantSchool.Foot);
        Scenery.Ridge(picture, White, 60, 56, 54, 54, 55, 58);
        picture.Draw(Blank(30, 6).Ellipse(0, 0, 30, 6, Gold2.WithAlpha(60)), 87, 54);
        foreach (int x in new[] { 88, 110 })
        {
            picture.Thing(x, 43, "l=leaf3 g=leaf2 d=leaf1 c=butter s=straw r=red2",
                "..c.. ..g.. c.g.c l.g.g lgggd ddrdd dgdgd sssss srrrs sssss");
        }

        // Footprints come nearer with each step: the square bends the trail left, step % 2 * 4
        // sets the feet apart, and the size grows. Step 0 is 2 by 1 at (99, 57), step 3 is 2 by 1
        // at (97, 64), step 8 is 4 by 2 at (57, 77).
        for (int step = 0; step < 9; step++)
            picture.Fill(99 - step * step * 2 / 3 + step % 2 * 4, 57 + step * 5 / 2, 2 + step / 4, 1 + step / 6, Snow0);
        Scenery.Fir(picture, 170, 80, 6);
        Scenery.Fir(picture, 152, 74, 3);
        Snowman(picture, 16, 40);
        picture.Shadow(108, 74, 24, 3).Thing(110, 67, "r=red2 R=red3 k=wood2", """
            ................kk
            RRRRRRRRRRRRRR...k
            rrrrrrrrrrrrrr...k
            ..k........k.....k
            ..k........k.....k
            ..k........k....k.
            kkkkkkkkkkkkkkkk..
            """);
        // Comes last so that the flakes fall in front of all the figures.
        Scenery.Flurry(picture, 54, "w=white", "w", "ww ww", "w", ".w. www .w.", "w");
    }

    /// <summary>
    /// The point given is the middle of the 15 by 15 flower head, not the foot. The stalk starts
    /// there and is hidden by the head, which is drawn last. Its fixed 50 rows take even the
    /// highest flower, at row 42, down to row 91, past the shore shapes that end at 80.
    /// </summary>
    private static void Sunflower(Canvas picture, int x, int y) =>
        picture.Group(stalk => stalk.Fill(x, y, 2, 50, Leaf2).Fill(x + 1, y, 1, 50, Leaf1))
        .Thing(x - 8, y + 10, "L=leaf3 l=leaf2 d=leaf1",
            "..LLLl............ .LLlllld.......... LLllldddd..LLLl... Lldddd...lLLlllld. ..........lllddddd ............dddd..")
        .Thing(x - 7, y - 7, "Y=gold3 y=gold2 g=gold1 w=wood2 W=wood1 s=wood3", """
        .....Y..Yy.....
        ..Y.YYyYYy.yy..
        ..YYYYyYyyyyy..
        ...YYygggyyy...
        YYYYygssswgyyyy
        .YYygsswwwWgyy.
        ..ygsswWwWwWg..
        YYygswWwWwWWgyy
        .yygswwWwWWWgy.
        ..yygwWwWWWgg..
        .yyyygWWWWgyyg.
        .yy.yyggggyygg.
        ...yyygyygyg...
        ...yy.gyg.gg...
        .......g.......
        """);

    /// <summary>With a bucket for a hat and the mascot's bell.</summary>
    private static void Snowman(Canvas picture, int x, int y)
    {
        // Each ball is a tinted ellipse with a smaller white one at the same corner, which leaves
        // shading at the right and below. The head follows the body and overlaps its top three
        // rows.
        picture.Shadow(x + 2, y + 33, 32, 6)
            .Group(man => man.Ellipse(x + 1, y + 16, 24, 21, Snow0.With(Snow1, 50)).Ellipse(x + 1, y + 16, 21, 18, White)
            .Ellipse(x + 4, y + 3, 18, 16, Snow0.With(Snow1, 50)).Ellipse(x + 4, y + 3, 16, 14, White), Blue2);
        // The scarf hides the join of head and body, and the bell goes on after it. The arms end
        // at row y + 16, just below the mittens, whose last row is y + 15.
        picture.Thing(x + 7, y - 2, "B=blue3 b=blue2 d=blue1", "..BBbbbd.. ..BBbbbd.. .BBbbbbdd. .BBbbbbdd. BBBbbbbddd")
            .Stamp(x + 8, y + 8, "k=soot c=pink2 n=wood4",
                "..k....k... ..k....k... cc..nnnnncc ....nn..... ...k...k... ....kkk....")
            .Thing(x + 6, y + 17, "r=red2 d=red1 w=white",
                "rrrwrrrwrrrwdd .ddwdddwdddwd. ..........rd.. ..........ww.. ..........rd.. ..........rd..")
            .Thing(x + 10, y + 21, "Y=gold3 y=gold2 g=gold1", ".Yy. .Yy. Yyyg .g..")
            .Line(x + 2, y + 22, x - 4, y + 16, Soil0).Line(x + 23, y + 22, x + 29, y + 16, Soil0)
            .Thing(x - 7, y + 13, "r=red2", "rr. rrr rrr").Thing(x + 29, y + 13, "r=red2", ".rr rrr rrr");
    }
}
