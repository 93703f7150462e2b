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

    [Sheet("event", 9)]
    internal static void Mountains(Canvas picture)
    {
        Scenery.DaySky(picture, 44);
        Scenery.Cloud(picture, 78, 16, 30);
        Peak(picture, 100, 19, Scenery.FarHill.With(Water3, 35));
        Peak(picture, 8, 16, Scenery.FarHill);
        Peak(picture, 52, 4, Blue2);
        Peak(picture, 150, 7, Blue2);
        Scenery.Ridge(picture, Snow1, 46, 48, 44, 35, 24);
        foreach (var (x, foot) in new[] { (36, 50), (44, 52), (118, 49), (146, 45), (156, 49) })
            Scenery.Fir(picture, x, foot, 2);
        Lift(picture);
        Scenery.Ridge(picture, White, 55, 57, 58, 55, 52);
        foreach (var y in new[] { 69, 72 })
            Strokes.Hang(0, y - 4, _width, y - 3, 6, (x, row) => picture[x, row] = Snow1.With(Snow0, 45));
        Shrine(picture, 5, 34);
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
        static int Cable(int x) => 45 - (x - 80) * 2 / 5;
        foreach (var (x, foot) in new[] { (108, 52), (164, 34) })
        {
            picture.Fill(x, Cable(x), 2, foot - Cable(x), Stone0).Fill(x, Cable(x), 1, foot - Cable(x), Stone1)
                .Fill(x - 3, Cable(x), 8, 1, Stone0);
        }

        for (var x = 80; x < _width; x++)
            picture[x, Cable(x)] = Hair0;
        foreach (var x in new[] { 96, 126, 148 })
        {
            picture.Fill(x, Cable(x), 1, 4, Hair0)
                .Thing(x - 3, Cable(x) + 4, "r=red2 d=red1 b=water3", ".rrrrr. rbbrbbd rbbrbbd rrrrrrd .ddddd.");
        }

        Lodge(picture, 57, 37);
    }

    /// <summary>The valley station: logs under a gable heavy with snow, lit windows, smoke.</summary>
    private static void Lodge(Canvas picture, int x, int y) => picture.Shadow(x, y + 19, 36, 4)
        .Group(walls => walls.Shape(Homes.Building.Boards(Wood2), x + 3, y + 9, x + 15, y + 1, x + 27, y + 9, x + 27, y + 21, x + 3,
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

    private static void Shrine(Canvas picture, int x, int y)
    {
        picture.Shadow(x, y + 25, 32, 4).Slab(x + 9, y + 16, 9, 8, Wood3).Fill(x + 12, y + 19, 3, 4, Wood0)
            .Thing(x + 8, y + 13, "w=white k=stone1", "...wwwww... .wwwwwwwww. kkkkkkkkkkk");
        picture.Group(gate => gate.Fill(x + 3, y + 4, 3, 23, Red2).Fill(x + 21, y + 4, 3, 23, Red2)
            .Fill(x + 5, y + 4, 1, 23, Red1)
            .Fill(x + 23, y + 4, 1, 23, Red1).Fill(x, y + 8, 27, 2, Red2).Fill(x - 1, y + 3, 29, 2, Red2)
            .Fill(x + 12, y + 5, 3, 3, Gold2)
            .Fill(x + 3, y + 24, 3, 3, Hair0).Fill(x + 21, y + 24, 3, 3, Hair0));
        Strokes.Hang(x - 3, y, x + 29, y, 2, (column, row) => picture.Fill(column, row, 1, 2, Hair0)
            .Fill(column, row - 2, 1, 2, White));
    }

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
