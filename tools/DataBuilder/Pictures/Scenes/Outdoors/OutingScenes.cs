namespace DataBuilder.Pictures.Scenes.Outdoors;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Where pupils walk and run: a park, the mountains, the yard.</summary>
public static class OutingScenes
{
    private const int _width = Scenery.Width;
    private const string _azalea = "p=pink2 d=pink1 y=white", _daisy = "p=white d=snow1 y=gold2";

    [Sheet("event", 8)]
    internal static void Park(Canvas picture)
    {
        Scenery.DaySky(picture, 30);
        Scenery.Cloud(picture, 52, 13, 30);
        Scenery.Cloud(picture, 111, 9, 20);
        Scenery.Ridge(picture, Scenery.FarHill, 20, 22, 15, 21, 17);
        Scenery.Wood(picture, 0, _width, 31, Scenery.MiddleHill);
        Scenery.Meadow(picture, 31, 8);
        Pond(picture);
        Scenery.Tree(picture, 150, 37, 11, Leaves.Amber, 8);
        Scenery.Tree(picture, 172, 50, 19, Leaves.Spring, 1);
        Scenery.Tree(picture, 34, 36, 10, Leaves.Scarlet, 39);
        Scenery.Tree(picture, 9, 50, 20, Leaves.Spring, 5);
        picture.Shape(Soil2, 0, 56, 60, 55, 130, 56, _width, 54, _width, 68, 120, 70, 50, 68, 0, 70)
            .Shape(Scenery.Sand, 0, 57, 60, 56, 130, 57, _width, 55, _width, 67, 120, 69, 50, 67, 0, 69);
        picture.Shadow(139, 52, 12, 3).Thing(140, 37, "l=stone3 g=stone2 d=stone1 y=gold2",
            """
            ....l....
            ...lgd...
            .lllggdd.
            lllgggddd
            ..lgggd..
            ..lyyyd..
            ..lyyyd..
            .llgggdd.
            ...lgd...
            ...lgd...
            ...lgd...
            ...lgd...
            ...lgd...
            ..llgdd..
            .llgggdd.
            """);
        Scenery.Bush(picture, 170, 76, 13, _azalea);
        Scenery.Bush(picture, 152, 80, 8, _daisy);
        Picnic(picture, 4, 70);
    }

    /// <summary>The goal of the school trip and of the ski course: a way from a temple in autumn up to the snow.</summary>
    [Sheet("event", 9)]
    internal static void Mountains(Canvas picture)
    {
        Scenery.DaySky(picture, 44);
        Scenery.Cloud(picture, 99, 14, 28);
        Peak(picture, 30, 17, Scenery.FarHill);
        Peak(picture, 112, 19, Scenery.FarHill.With(Water3, 35));
        Peak(picture, 74, 5, Blue2);
        Peak(picture, 156, 7, Blue2);
        Scenery.Wood(picture, 0, 100, 47, Wood4.With(Snow0, 35));
        Scenery.Wood(picture, 0, 84, 53, Red2.With(Wood3, 45).With(Snow0, 15));
        var valley = new Canvas(_width, Scenery.Height);
        Scenery.Meadow(valley, 52, 9);
        picture.Draw(valley.Tint(Straw, 45), 0, 0);
        Scenery.Ridge(picture, Snow1, 150, 110, 70, 47, 42, 34, 24);
        foreach (var (x, foot) in new[] { (132, 48), (150, 44), (158, 49) })
            Scenery.Fir(picture, x, foot, 2);
        Lift(picture);
        Scenery.Ridge(picture, White, 170, 130, 84, 62, 57, 55, 52);
        picture.Shape(Surface.Of((x, y) => x + 2 * y + 5 * Scatter.At(x / 5, y, 1, 4) > 226 ? Snow1
            : y % 4 == 1 || (x + y + y / 4 * 5) % 13 == 0 ? Stone2
                : Stone3), 0, 62, 90, 63, _width, 62, _width, 71, 90, 73, 0, 73);
        foreach (var (x, y, width) in new[] { (68, 53, 20), (60, 57, 26), (67, 60, 24), (44, 74, 34), (35, 77, 34), (56, 52, 8) })
            picture.Ellipse(x, y, width, 4, Snow1).Ellipse(x + 1, y, width, 3, White);
        Strokes.Hang(104, 65, _width, 64, 1, (x, y) => picture[x, y] = picture[x, y + 3] = Snow0);
        Pagoda(picture, 22, 59);
        Scenery.Tree(picture, 2, 60, 11, Leaves.Scarlet, 39);
        Scenery.Tree(picture, 48, 58, 10, Leaves.Amber, 8);
        for (var leaf = 0; leaf < 12; leaf++)
        {
            picture.Stamp(leaf * 5 + Scatter.At(leaf, 1, 9, 4), 62 + Scatter.At(leaf, 2, 9, 16),
                leaf % 3 == 0 ? "r=gold2 d=wood3" : "r=red2 d=red1", leaf % 2 == 0 ? ".r. rrd" : "rr. .rd");
        }

        Scenery.Fir(picture, 173, 83, 6);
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

    /// <summary>Behind the school. The dog runs across the middle.</summary>
    [Sheet("event", 15)]
    internal static void Yard(Canvas picture)
    {
        Scenery.DaySky(picture, 34);
        Scenery.Cloud(picture, 96, 14, 34);
        Scenery.Ridge(picture, Scenery.FarHill, 22, 20, 26, 18, 24);
        Scenery.Wood(picture, 60, _width, 38, Scenery.MiddleHill);
        Scenery.Meadow(picture, 38, 15);
        picture.Draw(DistantSchool.Draw(1, 4, 14), -8, 41 - DistantSchool.Foot);
        picture.Group(fence =>
        {
            fence.Fill(72, 37, 108, 1, Stone3).Fill(72, 41, 108, 1, Stone3);
            for (var x = 73; x < _width; x += 5)
                fence.Fill(x, 35, 2, 9, White).Fill(x, 34, 1, 1, White);
        }, Leaf1);
        foreach (var x in new[] { 26, 42, 58 })
            Scenery.Bush(picture, x, 42, 7, x == 42 ? _daisy : _azalea);
        Scenery.Tree(picture, 162, 52, 23, Leaves.Spring, 39);
        Bench(picture, 78, 39);
        Bench(picture, 120, 40);
        foreach (var (x, y) in new[] { (9, 44), (12, 48), (18, 53), (28, 58), (42, 62), (58, 65), (76, 67) })
            picture.Ellipse(x, y + 1, y / 5, y / 16, Leaf1).Ellipse(x, y, y / 5, y / 16, Stone3);
        for (var x = 1; x < 44; x += 6)
        {
            picture.Thing(x, 69 + x % 4 + x / 14,
                $"g=leaf2 d=leaf1 f={(x % 18) switch { 1 => "red2", 7 => "gold2", _ => "pink1" }}",
                "f.f.f fffff fffff .fff. ..d.. g.d.g ggdgg .gdg. ..d.. ..d..");
        }

        picture.Shadow(158, 76, 18, 4).Thing(158, 70, "b=blue2 B=blue3 d=blue1",
            """
            bb..............
            bbb..BBBbbd.dd..
            ..bb.BBbbbdd..d.
            ...bbBBbbbd...d.
            ....bBBbbbd..d..
            .....BBbbbddd...
            .....bbbddd.....
            """);
    }

    private static void Pond(Canvas picture)
    {
        var shore = new Canvas(_width, Scenery.Height).Ellipse(34, 38, 76, 15, Water1).Ellipse(70, 40, 64, 12, Water1)
            .Shape(Water1, 104, 31, 112, 31, 122, 43, 94, 43);
        picture.Draw(shore.Copy().Each((x, y, water) => water.IsNone ? water : shore[x, y - 2].IsNone ? Water0
            : Scatter.At((x + 3 * y) / 5, y, 1, 12) == 0 ? Water3 : Water1.With(Water2, (y - 33) / 3 * 13))
                .Outlined(Soil2), 0, 0);
        picture.Group(bridge => Strokes.Hang(88, 37, 128, 37, -5, (x, y) =>
        {
            bridge.Fill(x, y, 1, 2, Red1).Fill(x, y - 5, 1, 1, Red2);
            if (x % 8 == 0)
                bridge.Fill(x, y - 6, 1, x is 96 or 120 ? 11 : 6, Red2).Fill(x, y - 7, 1, 1, Gold2);
        }), Red0);
        picture.Thing(62, 40, "w=white W=snow1 y=wood4 e=soot", ".ww..... yew..... .ww...ww .wwwwWww ..wWWWw.")
            .Thing(74, 44, "y=gold2", "y... yyyy").Thing(82, 45, "y=gold2", "y... yyyy")
            .Stamp(36, 40, "g=leaf1 t=soil0", "..t.... ..t..t. t.g..t. t.g..g. g.g.gg. g.g.g.g .ggggg. .gggg..")
            .Stamp(106, 46, "g=leaf2 p=pink2", "..pp....... gggg...ggg. .ggg..gggg.");
    }

    private static void Picnic(Canvas picture, int x, int y) => picture
        .Shape(Surface.Of((column, row) => Paper.With(Red2, 45 * ((column + row) / 4 % 2 + row / 2 % 2))), x + 6, y + 1, x + 42,
            y + 1, x + 36, y + 10, x - 3, y + 10)
        .Thing(x + 8, y - 2, "w=wood4 W=wood5 d=wood2", "..dddd.. .d....d. .d....d. WWWWWWww wdwdwdwd Wwdwdwdd .wwwwdd.")
        .Thing(x + 22, y + 3, "w=white k=leaf0", "..w.....w.. .www...www. wwkww.wwkww wwkww.wwkww");

    /// <summary>A mountain whose crooked ridge parts light from shade, with snow that runs down its gullies.</summary>
    private static void Peak(Canvas picture, int x, int top, Colour rock)
    {
        static int Zigzag(int along, int length) => Math.Abs((along + 40 * length) % (2 * length) - length);
        for (var y = top; y < 56; y++)
        {
            var depth = y - top;
            for (var across = -depth * 3 / 2 - Zigzag(depth + 4, 4) / 2; across <= depth * 4 / 3 + Zigzag(depth + 5,
                5) / 2; across++)
            {
                var isLit = across < Zigzag(depth, 5) - 3 + depth / 4;
                var isSnow = depth < 8 + Zigzag(across * 12 / (depth + 4) + x, 3) * 3 + Zigzag(across, 7);
                var colour = isSnow ? isLit ? White : Snow0.With(Snow1, 35) : isLit ? rock : rock.With(Navy, 25);
                picture[x + across, y] = colour.With(Snow1, Math.Clamp((y - 26) / 4 * 12, 0, 70));
            }
        }
    }

    /// <summary>The cable leaves the valley station and passes two masts on its way out of the picture.</summary>
    private static void Lift(Canvas picture)
    {
        static int Cable(int x) => 45 - (x - 108) / 2;
        foreach (var (x, foot) in new[] { (124, 51), (166, 34) })
        {
            picture.Fill(x, Cable(x), 2, foot - Cable(x), Stone0).Fill(x, Cable(x), 1, foot - Cable(x), Stone1)
                .Fill(x - 3, Cable(x), 8, 1, Stone0);
        }

        for (var x = 108; x < _width; x++)
            picture[x, Cable(x)] = Hair0;
        foreach (var x in new[] { 140, 156, 175 })
        {
            picture.Fill(x, Cable(x), 1, 4, Hair0)
                .Thing(x - 3, Cable(x) + 4, "r=red2 d=red1 b=water3", ".rrrrr. rbbrbbd rbbrbbd rrrrrrd .ddddd.");
        }

        Lodge(picture, 83, 38);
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

    /// <summary>Five storeys that narrow upwards, by the middle of the foot.</summary>
    private static void Pagoda(Canvas picture, int x, int foot) => picture.Shadow(x - 12, foot - 2, 32, 5).Group(tower =>
    {
        tower.Fill(x - 11, foot - 2, 23, 3, Stone2).Fill(x - 11, foot - 2, 23, 1, Stone3)
            .Stamp(x - 1, foot - 56, "y=gold2 g=gold1", ".y. yyg .y. yyg .y. yyg .y. yyg .y. .y. yyg");
        for (var storey = 0; storey < 5; storey++)
        {
            var (half, eaves) = (8 - storey, foot - 9 - 8 * storey);
            tower.Fill(x - half, eaves, 2 * half + 1, 7, Red2).Fill(x + half - 1, eaves, 2, 7, Red1)
                .Fill(x - half + 2, eaves + 1, 2 * half - 3, 3, Paper).Fill(x - 2, eaves + 1, 5, 6, Red1)
                .Fill(x - 1, eaves + 1, 3, 6, Red0)
                .Fill(x - half, eaves, 2 * half + 1, 1, Red0);
            for (var across = -half - 6; across <= half + 6; across++)
            {
                // The eaves turn up at their ends.
                var (reach, tile) = (Math.Abs(across), across > 3 ? Hair1 : Hair1.With(Blue3, 35));
                var (top, hem) = (eaves - Math.Clamp((half + 9 - reach) / 2, 2, 4), eaves - (reach > half + 3 ? 1 : 0));
                top -= reach == half + 6 ? 1 : 0;
                tower.Fill(x + across, top, 1, hem - top, across % 2 == 0 ? tile : tile.With(White, 22))
                    .Fill(x + across, hem - 1, 1, 1, Gold1);
            }
        }
    }, Hair0);

    private static void Bench(Canvas picture, int x, int y)
    {
        picture.Shadow(x - 1, y + 13, 32, 4).Group(bench =>
        {
            foreach (var leg in new[] { x + 3, x + 23 })
                bench.Fill(leg, y, 2, 13, Stone1).Fill(leg + (leg == x + 3 ? -2 : 2), y + 10, 2, 5, Stone1);
            bench.Fill(x + 1, y, 26, 6, Wood2).Fill(x + 1, y, 26, 2, Wood4).Fill(x + 1, y + 3, 26, 2, Wood4)
                .Fill(x + 1, y, 26, 1, Wood5)
                .Shape(Honey, x + 1, y + 7, x + 27, y + 7, x + 29, y + 10, x - 1, y + 10).Fill(x + 1, y + 8, 26, 1, Wood5)
                .Fill(x - 1, y + 10, 30, 1, Wood3);
        }, Wood1);
    }
}
