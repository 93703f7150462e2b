/*
 * Builds picture 9 of "event" by painting straight onto one canvas from back to front, so a later
 * call covers an earlier one. Draw lays sky, peaks, woods and meadow first, then the lift, the
 * foreground, the stream and the near objects; moving a call changes what hides what. The private
 * methods each paint one motif and return nothing: the canvas is all they share. Lift calls Lodge
 * itself, once its cable is in place.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>The goal of the school trip and of the ski course: a way from a temple in autumn up to the snow.</summary>
public static class Mountains
{
    private const int Width = Scenery.Width;

    [Sheet("event", 9)]
    internal static void Draw(Canvas picture)
    {
        Scenery.DaySky(picture, 44);
        Scenery.Cloud(picture, 99, 14, 28);
        // The two hazier peaks come first because the two taller Blue2 ones overlap them.
        Peak(picture, 30, 17, Scenery.FarHill);
        Peak(picture, 112, 19, Scenery.FarHill.With(Water3, 35));
        Peak(picture, 74, 5, Blue2);
        Peak(picture, 156, 7, Blue2);
        Scenery.Wood(picture, 0, 100, 47, Wood4.With(Snow0, 35));
        Scenery.Wood(picture, 0, 84, 53, Red2.With(Wood3, 45).With(Snow0, 15));
        // The meadow gets a blank canvas of its own so that the straw tint colours the grass
        // alone, not the sky, peaks and woods already in the picture.
        Canvas valley = Blank(Width, Scenery.Height);
        Scenery.Meadow(valley, 52, 9);
        picture.Draw(valley.Tint(Straw, 45), 0, 0);
        Scenery.Ridge(picture, Snow1, 150, 150, 52, 47, 42, 34, 24);
        foreach ((int x, int foot) in new[] { (132, 48), (150, 44), (158, 49) })
            Scenery.Fir(picture, x, foot, 2);
        Lift(picture);
        picture.Shape(White, 74, 60, 120, 58, Width, 52, Width, 80, 60, 80)
            .Shape(Surface.Of((x, y) => y % 4 == 1 || (x + y + y / 4 * 5) % 13 == 0 ? Stone2
                : Stone3), 0, 63, 62, 63, 58, 72, 0, 72)
            .Shape(Snow1, 80, 63, Width, 62, Width, 71, 76, 72);
        // One curve sets two pixels three rows apart at each point, which keeps the two tracks
        // parallel.
        Strokes.Hang(92, 65, Width, 64, 1, (x, y) => picture[x, y] = picture[x, y + 3] = Snow0);
        Stream(picture);
        Pagoda(picture, 22, 59);
        Scenery.Tree(picture, 2, 60, 11, Leaves.Scarlet, 39);
        Scenery.Tree(picture, 47, 58, 10, Leaves.Amber, 8);
        // Colour repeats after three leaves and shape after two, so the pairing repeats after six:
        // leaf 0 is gold in the first shape, leaf 3 gold in the second.
        for (int leaf = 0; leaf < 12; leaf++)
        {
            picture.Stamp(leaf * 4 + Scatter.At(leaf, 1, 9, 4), 62 + Scatter.At(leaf, 2, 9, 16),
                leaf % 3 == 0 ? "r=gold2 d=wood3" : "r=red2 d=red1", leaf % 2 == 0 ? ".r. rrd" : "rr. .rd");
        }

        Scenery.Fir(picture, 173, 83, 6);
        // The skis fill rows 61 to 74, and the white strip on row 75 closes them off at the snow.
        picture.Shadow(141, 75, 22, 3).Thing(144, 61, "r=red2 b=blue2 w=white", """
            rr.........bb
            .rr.......bb.
            .rr.......bb.
            ..ww.....ww..
            ..rr.....bb..
            ...rr...bb...
            ....rr.bb....
            .....rbb.....
            .....bbr.....
            ....bb.rr....
            ...bb...rr...
            ...bb...rr...
            ..bb.....rr..
            ..bb.....rr..
            """).Fill(143, 75, 16, 1, White);
    }

    /// <summary>A mountain whose crooked ridge parts light from shade, with snow that runs down its gullies.</summary>
    private static void Peak(Canvas picture, int x, int top, Colour rock)
    {
        // A triangle wave from length down to 0 and back, with period 2 * length: for length 5,
        // along 0 gives 5, 5 gives 0 and 7 gives 2. Adding 40 * length, which is twenty whole
        // periods, keeps the remainder from going negative for the negative columns passed in
        // below.
        static int Zigzag(int along, int length) => Math.Abs((along + 40 * length) % (2 * length) - length);
        // The foot is row 55 whatever the top, so a smaller top makes a taller and wider mountain.
        for (int y = top; y < 56; y++)
        {
            int depth = y - top;
            // The offsets 4 and 5 make both jags zero at depth 0, so the summit is a single pixel;
            // at depth 10 the row spans -16 to 13. Low rows leave the canvas: the peak at x 30
            // with top 17 reaches column -28 on row 55, so the indexer has to accept such columns.
            for (int across = -depth * 3 / 2 - Zigzag(depth + 4, 4) / 2; across <= depth * 4 / 3 + Zigzag(depth + 5,
                5) / 2; across++)
            {
                // The edge between light and shade wavers over ten rows and drifts right by one
                // column every four: columns below 2 are lit at depth 0, below 7 at depth 20.
                bool isLit = across < Zigzag(depth, 5) - 3 + depth / 4;
                // The limit lies between 8 and 24, so the top eight rows are snow throughout and
                // none is left from depth 24. Dividing across by the depth makes the gullies fan
                // out from the summit, and x shifts them from peak to peak.
                bool isSnow = depth < 8 + Zigzag(across * 12 / (depth + 4) + x, 3) * 3 + Zigzag(across, 7);
                Colour colour = isSnow ? isLit ? White : Snow0.With(Snow1, 35) : isLit ? rock : rock.With(Navy, 25);
                // Haze thickens in bands of four rows: none down to row 29, 12 from row 30, 24
                // from row 34, and the cap of 70 from row 50.
                picture[x + across, y] = colour.With(Snow1, Math.Clamp((y - 26) / 4 * 12, 0, 70));
            }
        }
    }

    /// <summary>The cable leaves the valley station and passes two masts on its way out of the picture.</summary>
    private static void Lift(Canvas picture)
    {
        // Masts, cable and cabins all take their height from here, so they move together when the
        // slope changes. It climbs one row in two columns: 45 at x 108, 37 at 124, 16 at 166.
        static int Cable(int x) => 45 - (x - 108) / 2;
        foreach ((int x, int foot) in new[] { (124, 51), (166, 34) })
        {
            picture.Fill(x, Cable(x), 2, foot - Cable(x), Stone0).Fill(x, Cable(x), 1, foot - Cable(x), Stone1)
                .Fill(x - 3, Cable(x), 8, 1, Stone0);
        }

        for (int x = 108; x < Width; x++)
            picture[x, Cable(x)] = Hair0;
        foreach (int x in new[] { 140, 156, 175 })
        {
            // The hanger takes four rows and the seven-wide cabin starts at x - 3, which centres
            // it under its point on the cable.
            picture.Fill(x, Cable(x), 1, 4, Hair0)
                .Thing(x - 3, Cable(x) + 4, "r=red2 d=red1 b=water3", ".rrrrr. rbbrbbd rbbrbbd rrrrrrd .ddddd.");
        }

        // The station comes after the cable because its walls must cover the cable's first
        // columns, from x 108 on row 45.
        Lodge(picture, 86, 38);
    }

    /// <summary>The valley station: logs under a gable heavy with snow, lit windows, smoke.</summary>
    private static void Lodge(Canvas picture, int x, int y) => picture.Shadow(x, y + 19, 36, 4)
        .Group(walls => walls.Shape(Homes.Building.Boards(Wood2), x + 3, y + 9, x + 15, y + 1, x + 27, y + 9, x + 27, y + 21,
            x + 3,
            y + 21), Wood1)
        .Slab(x + 21, y - 3, 5, 8, Stone2).Stamp(x + 22, y - 10, "w=white", "...www ..wwww ...ww. ...... .ww... .ww...")
        .Thing(x - 1, y - 2, "w=white W=snow0 r=red2", """
            ..............wwww..............
            ............wwwwwwWW............
            ..........wwwwwrrwwWWW..........
            ........wwwwwrr..rrwwWWW........
            ......wwwwwrr......rrwwWWW......
            ....wwwwwrr..........rrwwWWW....
            ..wwwwwrr..............rrwwWWW..
            wwwwwrr..................rrwwWWW
            wwwrr......................rrwWW
            rrr..........................rrr
            """)
        .Slab(x + 12, y + 12, 7, 10, Red2).Stamp(x + 13, y + 5, "y=gold2 Y=gold3", ".Yy. YYyy yyyy")
        .Stamp(x + 5, y + 12, "y=gold2 Y=gold3 o=wood1 w=white",
            "YYoYy..........YYoYy Yyoyy..........Yyoyy yyoyy..........yyoyy wwwww..........wwwww");

    /// <summary>It falls from the rocks and parts the autumn from the snow; the path crosses it on a red bridge.</summary>
    private static void Stream(Canvas picture)
    {
        for (int y = 50; y < Scenery.Height; y++)
        {
            // Going down, the left bank moves one column left every three rows while the width
            // grows by one every two, from 7 on row 50 to 19 on row 74; the sine adds the bends.
            int left = 66 - (y - 50) / 3 + (int)(2 * Math.Sin(y / 2.5)), width = 7 + (y - 50) / 2;
            // The ripple is three wide, so the range width - 4 lets it start no later than where
            // it still ends inside the water.
            picture.Fill(left - 2, y, 2, 1, Soil1).Fill(left + width, y, 2, 1, Snow0).Fill(left, y, width, 1, Water1)
                .Fill(left, y, 2, 1, Water0)
                .Fill(left + 2 + Scatter.At(y, 0, 1, width - 4), y, 3, 1, y % 2 == 0 ? Water3 : Water2);
        }

        const string Stone = "w=white l=stone2 g=stone1 m=leaf2";
        picture.Shape(Surface.Of((x, y) => (x * 3 + y / 3) % 4 == 0 ? White : Water2), 67, 41, 73, 41, 74, 52, 66, 52)
            .Ellipse(64, 50, 13, 4, White)
            .Thing(58, 40, Stone, """
                ....mmmm.
                ..mmmlllg
                .mllllllg
                .lllglllg
                .llgllggg
                llllllggg
                lllglllgg
                llgllllgg
                lllllgggg
                llllglggg
                .llggggg.
                """)
            .Thing(74, 39, Stone, """
                .wwww......
                wwwwwww....
                llwwwwww...
                lllgglwww..
                llgllggwww.
                lllllgggww.
                lglllllggww
                llllgllgggw
                lllglllgggg
                lllllggggww
                llgggggwwww
                .gggwwwwww.
                """);
        Strokes.Hang(54, 64, 86, 64, -2, (x, y) => picture.Fill(x, y, 1, 8, x % 4 == 0 ? Soil2 : Soil3).Fill(x, y + 8, 1, 2, Red1)
            .Fill(x, y + 10, 1, 1, Red0).Shade(x, y + 11, 1, 2));
        // The railing uses the same ends and bend as the deck, one row higher; change both calls
        // together. Posts fall on columns 54, 62, 70, 78 and 86, so each end of the bridge has
        // one.
        Strokes.Hang(54, 63, 86, 63, -2, (x, y) =>
        {
            picture.Fill(x, y, 1, 1, Red0).Fill(x, y - 5, 1, 1, Red2).Fill(x, y - 4, 1, 1, Red1);
            if (x % 8 == 6)
                picture.Fill(x, y - 6, 1, 6, Red1).Fill(x, y - 7, 1, 1, Gold2);
        });
    }

    /// <summary>Five storeys that narrow upwards, by the middle of the foot.</summary>
    private static void Pagoda(Canvas picture, int x, int foot) => picture.Shadow(x - 12, foot - 2, 32, 5).Group(tower =>
    {
        // The spire's eleven rows end at foot - 46, directly above the top roof, which starts at
        // foot - 45. A change to the storeys' number or height has to move it too.
        tower.Fill(x - 11, foot - 2, 23, 3, Stone2).Fill(x - 11, foot - 2, 23, 1, Stone3)
            .Stamp(x - 1, foot - 56, "y=gold2 g=gold1", ".y. yyg .y. yyg .y. yyg .y. yyg .y. .y. yyg");
        // Storeys go from the bottom up, because the walls of each one cover the upper rows of the
        // roof below it.
        for (int storey = 0; storey < 5; storey++)
        {
            // Storey 0 has half 8 and eaves at foot - 9, storey 4 has half 4 and eaves at foot -
            // 41. The lowest wall is seven rows high and ends just above the stone base.
            int half = 8 - storey, eaves = foot - 9 - 8 * storey;
            tower.Fill(x - half, eaves, 2 * half + 1, 7, Red2).Fill(x + half - 1, eaves, 2, 7, Red1)
                .Fill(x - half + 2, eaves + 1, 2 * half - 3, 3, Paper).Fill(x - 2, eaves + 1, 5, 6, Red1)
                .Fill(x - 1, eaves + 1, 3, 6, Red0)
                .Fill(x - half, eaves, 2 * half + 1, 1, Red0);
            for (int across = -half - 6; across <= half + 6; across++)
            {
                // The eaves turn up at their ends.
                int reach = Math.Abs(across);
                Colour tile = across > 3 ? Hair1 : Hair1.With(Blue3, 35);
                // The roof is four rows deep in the middle and thins to two. For half 8, the hem
                // rises one row beyond reach 11, and the tip at reach 14 is lifted once more.
                int top = eaves - Math.Clamp((half + 9 - reach) / 2, 2, 4), hem = eaves - (reach > half + 3 ? 1 : 0);
                top -= reach == half + 6 ? 1 : 0;
                tower.Fill(x + across, top, 1, hem - top, across % 2 == 0 ? tile : tile.With(White, 22))
                    .Fill(x + across, hem - 1, 1, 1, Gold1);
            }
        }
    }, Hair0);
}
