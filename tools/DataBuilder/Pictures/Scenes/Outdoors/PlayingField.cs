/*
 * Paints "event" picture 16 from the horizon to the front edge, each step covering the ones
 * before. Draw sets out the background and calls Goal, Lane, Garden and Screen for the middle
 * ground, then lays a second vegetable bed and loose objects along the lower edge. Garden and that
 * near bed share the Furrows surface, so both show the same soil. Positions are tied across
 * methods: Screen's bunting ends at the shed that Garden draws, and Lane covers the lower edge of
 * Goal's pitch.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes.Homes;
using DataBuilder.Pictures.Scenes.Indoors;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>The ground behind the school, which serves farm lessons, films, talks, races and ball games alike: a kitchen garden,
/// an open-air screen and a goal lie along a lane of trodden earth.</summary>
public static class PlayingField
{
    private const int Width = Scenery.Width;

    /// <summary>
    /// The colour depends on picture coordinates, not on the bed, so rows repeat every four: a
    /// light ridge where y % 4 is 0, a dark groove where it is 3, plain soil between. Some clods,
    /// two columns wide, break the pattern.
    /// </summary>
    private static readonly Surface Furrows = Surface.Of((x, y) =>
        Scatter.At(x / 2, y, 2, 9) == 0 ? Soil1.With(Soil2, 25)
        : (y % 4) switch { 0 => Soil1.With(Soil2, 55), 3 => Soil0, _ => Soil1 });

    [Sheet("event", 16)]
    internal static void Draw(Canvas picture)
    {
        Scenery.DaySky(picture, 30);
        Scenery.Cloud(picture, 22, 13, 34);
        Scenery.Cloud(picture, 111, 10, 24);
        Scenery.Ridge(picture, Scenery.FarHill, 20, 17, 19, 10, 18, 13, 17);
        Scenery.Ridge(picture, Scenery.MiddleHill, 24, 27, 27, 26, 21, 22);
        Scenery.Wood(picture, 0, Width, 33, Leaf1.With(Leaf2, 55).With(Snow0, 14));
        Scenery.Meadow(picture, 33, 16);
        picture.Draw(DistantSchool.OnHorizon(), 100, 10);

        // A way comes down from the school's door; hedges part it from the garden and the pitch.
        picture.Shape(Scenery.Sand, 121, 33, 126, 33, 126, 42, 134, 56, 112, 56, 118, 42);
        // The pitch comes before the tree, which stands over its right end, and before the lane,
        // which trims its lowest rows.
        Goal(picture, 148, 33);
        Scenery.Tree(picture, 181, 50, 14, Leaves.Spring, 5);
        Lane(picture);
        Scenery.Tree(picture, 68, 39, 12, Leaves.Summer, 39);
        Garden(picture);
        // This follows Garden because the bunting reaches over to the shed.
        Screen(picture, 72, 21);
        // The first hedge goes on after the garden so that it hides the bed's slanting right edge.
        picture.Shadow(56, 51, 20, 4).Hedge(56, 43, 15, 10).Shadow(131, 43, 16, 3).Hedge(129, 37, 13, 8);

        // Balloons hide the far side during lessons, so the near side tells the same story.
        picture.Shape(Soil0, 0, 73, 100, 73, 108, 80, 0, 80).Shape(Furrows, 0, 74, 99, 74, 106, 80, 0, 80);
        // Plants 0 to 2, 7 and 8 are cabbages, 3 to 6 roots, with 5 the white one. Adding plant %
        // 2 sets every second plant one row lower: plant 5 is drawn at x 66, row 73.
        for (int plant = 0; plant < 9; plant++)
        {
            int x = 20 + plant * 9;
            if (plant is < 3 or > 6)
                Cabbage(picture, x, 73 + plant % 2);
            else
                Root(picture, x + 1, 72 + plant % 2, plant == 5 ? "r=white d=snow0" : "r=wood4 d=red2");
        }

        picture.Thing(3, 72, "w=wood5 d=wood2 r=red2 R=red3 g=leaf2 v=violet1 V=violet2",
            "..g..g...gVv. .Rrr.Rrr.Vvv. .rrrRrrrrvvv. wwwwwwwwwwwww dwdwdwdwdwdwd .wdwdwdwdwdw. .dddddddddddd");
        picture.Shadow(151, 77, 11, 3)
            .Thing(152, 72, "w=white W=snow0 k=hair0", "..wkw.. .wwwwW. kwwkwWk wwkkkWW wwwkWWW .kwWWk. ..WWW..")
            .Shadow(166, 77, 13, 3).Thing(168, 70, "r=red2 d=red1 w=white",
                "...r... ...r... ..rrd.. ..www.. ..rrd.. .rrrdd. .wwwww. .rrrdd. rrrrddd");
    }

    /// <summary>Grass grows over its edges; chalk marks where races end.</summary>
    private static void Lane(Canvas picture)
    {
        for (int x = 0; x < Width; x++)
        {
            // The upper edge changes in steps of three columns and the lower in steps of four, so
            // the two rough edges do not run in parallel.
            int top = 54 + Scatter.At(x / 3, 0, 1, 2), foot = 72 + Scatter.At(x / 4, 1, 1, 2);
            for (int y = top; y < foot; y++)
                picture[x, y] = y == top ? Soil2 : Scenery.Sand[x, y];
            // The two chalk lines exist only to the right of column 108, where the finish begins,
            // and stay partly see-through so that the earth shows. The slanting finish line is
            // painted after them and covers their start.
            if (x > 108)
                picture.Tint(x, 58, 1, 1, White, 75).Tint(x, 65, 1, 1, White, 75);
        }

        picture.Shape(Paper, 108, 56, 110, 56, 114, 71, 112, 71);
    }

    private static void Garden(Canvas picture)
    {
        // The Leaf1 shape reaches one row higher and lower than the soil and further to the right,
        // leaving a grass border.
        picture.Shape(Leaf1, 0, 38, 60, 38, 67, 53, 0, 53).Shape(Furrows, 0, 39, 59, 39, 65, 52, 0, 52);

        // The tool shed.
        picture.Shadow(0, 39, 26, 4).Shape(Building.Boards(Soil2), 0, 25, 21, 25, 21, 41, 0, 41).Shade(0, 25, 21, 3)
            .Fill(21, 25, 1, 16, Soil0).Fill(0, 41, 22, 1, Soil0).Slab(4, 29, 9, 13, Leaf1).Fill(10, 35, 1, 2, Gold2)
            .Stamp(15, 29, "k=stone0 w=wood2", "k.k.k kkkkk ..w.. ..w.. ..w.. ..w.. ..w.. ..w.. ..w.. ..w.. ..w..")
            .Group(roof => roof.Shape(Surface.Of((x, y) => y == 18 ? Blue3 : (x - y / 3) % 3 == 0 ? Blue1 : Blue2),
                0, 18, 20, 18, 25, 25, 0, 25), Navy);
        // The gap between 34 and 56 is kept for the scarecrow, which takes columns 38 to 54.
        foreach (int x in new[] { 26, 34, 56 })
        {
            picture.Fill(x + 2, 29, 1, 5, Straw).Thing(x, 33, "L=leaf3 l=leaf2 d=leaf1 r=red2",
                ".LLl. LLlrd .lrrd Llld. rrlld rrdrr .ldrr ..d.. ..d..");
        }

        for (int plant = 0; plant < 8; plant++)
            picture.Stamp(2 + 8 * plant, 46, "L=leaf4 l=leaf3 d=leaf1", "LL.Ll .Lll. ..d.. ..d..");
        // Drawn after the seedlings so that its stake stands in front of them; the 21 rows end on
        // row 46, directly above the shadow.
        picture.Shadow(42, 47, 10, 3)
            .Thing(38, 26, "s=straw S=gold3 h=wood3 w=white k=soot b=blue2 B=blue1 r=red2 y=gold2 p=soil1", """
            .......SSs.......
            .....SSSsssh.....
            ....SSrrrrrrh....
            ..SSSSssssshhhh..
            ......wwwww......
            ......wkwkw......
            ......wwwww......
            ......wwkww......
            s.bbbbbrrrbbbbB.s
            ssbbbbbbrbbbbbBss
            s.bBBbbbbbbBBBB.s
            .....byybbbB.....
            .....byybbbB.....
            .....bbbbbBB.....
            .....s.sps.s.....
            ........p........
            ........p........
            ........p........
            ........p........
            ........p........
            ........p........
            """);
    }

    /// <summary>A sheet between two poles over a platform with a microphone; flags hang from there to the shed.</summary>
    private static void Screen(Canvas picture, int x, int y)
    {
        // With y 21 the string hangs from row 18, and column 20 is the right end of the shed's
        // ridge on that same row. Move the shed or the screen and these numbers must follow. It
        // goes first so that the pole covers its end.
        Interior.Bunting(picture, 20, x, y - 3, 3, Red2, White, Gold2, Blue2);
        picture.Shadow(x - 3, y + 29, 52, 5);
        // The poles are three wide and 40 apart, which leaves exactly the 37 columns that the
        // sheet fills.
        foreach (int pole in new[] { x, x + 40 })
            picture.Slab(pole, y - 3, 3, 31, Wood4, Wood1).Fill(pole, y - 4, 3, 2, Gold2);
        picture.Slab(x + 3, y - 1, 37, 22, White, Stone0).Fill(x + 4, y, 35, 20, White);
        // Part is a window on the picture's own pixels: slide is never drawn back, yet it shows.
        // Its coordinates start at x + 6, y + 2, leaving two white pixels on each side of the
        // sheet, and the closing white tint fades the slide alone.
        Canvas slide = picture.Part(x + 6, y + 2, 31, 16).Fill(Navy.With(Blue1, 60));
        slide.Ellipse(9, 3, 11, 11, Wood4).Ellipse(9, 3, 10, 9, Gold2).Line(5, 11, 24, 5, Pink2).Line(5, 12, 24, 6, Pink1)
            .Stamp(2, 2, "w=white", ".w. www .w.").Stamp(24, 11, "w=white", ".w. www .w.").Stamp(25, 2, "w=gold3", "w... ...w")
            .Tint(White, 22);
        // The microphone's nine rows run from y + 15 to y + 23, so its foot rests on the first row
        // of the platform.
        picture.Slab(x - 2, y + 26, 47, 6, Wood3, Wood1).Slab(x - 3, y + 23, 49, 4, Honey, Wood1)
            .Slab(x + 15, y + 28, 13, 5, Wood5)
            .Stamp(x + 31, y + 15, "k=soot g=stone2", "gg. kk. .k. .k. .k. .k. .k. .k. kkk")
            .Slab(x + 3, y + 17, 7, 8, Hair1).Stamp(x + 5, y + 20, "k=soot g=stone2", ".k. kgk .k.");
    }

    /// <summary>At the far end of a pitch with mown stripes.</summary>
    private static void Goal(Canvas picture, int x, int y)
    {
        Colour line = Leaf4.With(White, 70);
        // Stripes are three rows deep. In the net, only pixels with odd column and odd row are
        // holes, one in four; both net colours are translucent, so the grass shows through. The
        // frame follows, to stay solid over the net's edges.
        picture.Shape(Surface.Of((_, row) => row % 6 < 3 ? Grass0 : Grass1), x - 16, y + 5, Width, y + 5, Width, 54, x - 6, 54)
            .Fill(x - 13, y + 10, 50, 1, line).Line(x - 4, y + 10, x - 1, y + 16, line).Fill(x - 1, y + 16, 36, 1, line)
            .Shape(Surface.Of((column, row) => column % 2 == 0 || row % 2 == 0 ? White.WithAlpha(120) : Leaf0.WithAlpha(70)),
                x, y, x + 20, y, x + 20, y + 8, x, y + 8)
            .Shade(x + 1, y + 8, 22, 2)
            .Group(frame => frame.Fill(x, y, 21, 1, White).Fill(x, y, 1, 10, White).Fill(x + 20, y, 1, 10, White), Leaf0);
    }

    /// <summary>
    /// Upper left corner at x, y; seven columns by five rows.
    /// </summary>
    private static void Cabbage(Canvas picture, int x, int y) => picture.Thing(x, y, "L=leaf4 l=leaf3 g=leaf2 d=leaf1",
        "..LLl.. .LLLll. gLlLlgd ggllgdd .ggddd.");

    /// <summary>
    /// The key must define r and d, the letters of the root pattern. Leaves and root are both
    /// centred on column x + 2, and the root starts on the row after the last leaf row.
    /// </summary>
    private static void Root(Canvas picture, int x, int y, string key) => picture
        .Stamp(x - 1, y - 1, "l=leaf3 g=leaf2 d=leaf0", "l..l..g .l.l.g. .dlggd. ..dgd..")
        .Thing(x + 1, y + 3, key, "rrd rrd .d.");
}
