/*
 * Paints two "event" pictures, the park as 8 and the yard as 15, each straight onto the canvas it
 * is given. Both start with sky, hills, wood and meadow from Scenery and then add nearer things,
 * so the order of the calls decides what covers what. In the park, Pond has to run before Bridge,
 * which darkens the water beneath it. Park uses Pond, Bridge and Picnic once each, and Yard calls
 * Bench twice with different positions.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>Where pupils walk and run: a park and the yard.</summary>
public static class OutingScenes
{
    private const int Width = Scenery.Width;
    /// <summary>
    /// Both keys define the same three letters, p, d and y, so either can be given to a bush.
    /// </summary>
    private const string Azalea = "p=pink2 d=pink1 y=white", Daisy = "p=white d=snow1 y=gold2";

    [Sheet("event", 8)]
    internal static void Park(Canvas picture)
    {
        Scenery.DaySky(picture, 30);
        Scenery.Cloud(picture, 52, 13, 30);
        Scenery.Cloud(picture, 111, 9, 20);
        Scenery.Ridge(picture, Scenery.FarHill, 20, 22, 15, 21, 17);
        Scenery.Wood(picture, 0, Width, 31, Scenery.MiddleHill);
        Scenery.Meadow(picture, 31, 8);
        // The soil shape is slightly larger than the sand laid over it, and what stays visible is
        // the path's dark edge. The two outlines have to be changed as a pair, here and in the
        // paths below.
        picture.Shape(Soil2, 100, 42, 100, 48, 89, 47, 80, 41, 69, 38, 61, 34, 64, 31, 69, 31, 68, 33, 76, 36, 87, 39)
            .Shape(Scenery.Sand, 100, 43, 100, 47, 89, 46, 81, 40, 70, 37, 62, 34, 65, 31, 68, 31, 66, 34, 75, 37, 86, 40);
        Pond(picture);
        Scenery.Tree(picture, 150, 37, 11, Leaves.Amber, 8);
        Scenery.Tree(picture, 172, 50, 19, Leaves.Spring, 1);
        Scenery.Tree(picture, 34, 36, 10, Leaves.Scarlet, 39);
        Scenery.Tree(picture, 9, 50, 20, Leaves.Spring, 5);
        picture.Shape(Soil2, 0, 56, 60, 55, 130, 56, Width, 54, Width, 68, 120, 70, 50, 68, 0, 70)
            .Shape(Scenery.Sand, 0, 57, 60, 56, 130, 57, Width, 55, Width, 67, 120, 69, 50, 67, 0, 69);
        // A side path leads from the walk to the bridge; on the other bank it goes on into the wood.
        picture.Shape(Soil2, 121, 44, 131, 43, 135, 49, 141, 56, 127, 57, 126, 50)
            .Shape(Scenery.Sand, 122, 45, 130, 44, 134, 50, 141, 58, 128, 58, 127, 50);
        // The bridge needs both the pond and the side path in place, since it lies over the end of
        // one and the water of the other.
        Bridge(picture);
        picture.Shadow(143, 51, 12, 3).Thing(144, 36, "l=stone3 g=stone2 d=stone1 y=gold2",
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
        Scenery.Bush(picture, 170, 76, 13, Azalea);
        Scenery.Bush(picture, 152, 80, 8, Daisy);
        Picnic(picture, 4, 70);
    }

    /// <summary>Behind the school. The dog runs across the middle.</summary>
    [Sheet("event", 15)]
    internal static void Yard(Canvas picture)
    {
        Scenery.DaySky(picture, 34);
        Scenery.Cloud(picture, 96, 14, 34);
        Scenery.Ridge(picture, Scenery.FarHill, 22, 20, 26, 18, 24);
        Scenery.Wood(picture, 60, Width, 38, Scenery.MiddleHill);
        Scenery.Meadow(picture, 38, 15);
        // Subtracting Foot puts the building's base on row 41, and the -8 lets its left end run
        // out of the picture.
        picture.Draw(DistantSchool.Draw(1, 4, 14), -8, 41 - DistantSchool.Foot);
        picture.Group(fence =>
        {
            fence.Fill(72, 37, 108, 1, Stone3).Fill(72, 41, 108, 1, Stone3);
            for (int x = 73; x < Width; x += 5)
                fence.Fill(x, 35, 2, 9, White).Fill(x, 34, 1, 1, White);
        }, Leaf1);
        foreach (int x in new[] { 26, 42, 58 })
            Scenery.Bush(picture, x, 42, 7, x == 42 ? Daisy : Azalea);
        Scenery.Tree(picture, 162, 52, 23, Leaves.Spring, 39);
        Bench(picture, 78, 39);
        Bench(picture, 120, 40);
        // Size follows the row, so nearer stones are larger: 8 by 2 on row 44, 13 by 4 on row 67.
        // The Leaf1 ellipse one row lower shows as a dark lower rim.
        foreach ((int x, int y) in new[] { (9, 44), (12, 48), (18, 53), (28, 58), (42, 62), (58, 65), (76, 67) })
            picture.Ellipse(x, y + 1, y / 5, y / 16, Leaf1).Ellipse(x, y, y / 5, y / 16, Stone3);
        // Starting at 1 with step 6 makes x % 18 run through 1, 7 and 13, which the colour switch
        // depends on. The rows zigzag and sink towards the right: x 1 gives 70, 7 gives 72, 19
        // gives 73 and 43 gives 75.
        for (int x = 1; x < 44; x += 6)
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
        // The parts are joined in one flat colour first, so the outline added later follows the
        // whole shore and not the seams between them.
        Canvas shore = Blank(Width, Scenery.Height).Ellipse(34, 39, 52, 15, Water1).Ellipse(66, 48, 60, 7, Water1)
            .Shape(Water1, 112, 31, 119, 31, 116, 35, 120, 42, 122, 51, 99, 51, 103, 42, 107, 35);
        // A copy is recoloured while the tests read the plain mask. Water with nothing two rows
        // above it becomes a dark band under the bank. Elsewhere x + 3 * y over 5 makes ripples
        // five columns long that shift from row to row, and the mix grows by 13 every three rows:
        // 13 on row 36, 65 on row 48.
        picture.Draw(shore.Copy().Each((x, y, water) => water.IsNone ? water : shore[x, y - 2].IsNone ? Water0
            : Scatter.At((x + 3 * y) / 5, y, 1, 12) == 0 ? Water3 : Water1.With(Water2, (y - 33) / 3 * 13))
                .Outlined(Soil2), 0, 0);
        picture.Thing(60, 42, "w=white W=snow1 y=wood4 e=soot", ".ww..... yew..... .ww...ww .wwwwWww ..wWWWw.")
            .Thing(72, 46, "y=gold2", "y... yyyy").Thing(80, 48, "y=gold2", "y... yyyy")
            .Stamp(36, 40, "g=leaf1 t=soil0", "..t.... ..t..t. t.g..t. t.g..g. g.g.gg. g.g.g.g .ggggg. .gggg..")
            .Stamp(112, 48, "g=leaf2 p=pink2", "..pp....... gggg...ggg. .ggg..gggg.");
    }

    /// <summary>
    /// The tint goes on the water first, as the bridge's shade. Posts stand where x % 8 is 7, that
    /// is at 95, 103, 111, 119 and 127, so both ends get one; other end columns need another
    /// remainder.
    /// </summary>
    private static void Bridge(Canvas picture) => picture.Tint(103, 44, 17, 2, Navy, 35)
        .Group(bridge => Strokes.Hang(95, 44, 127, 44, -4, (x, y) =>
        {
            bridge.Fill(x, y, 1, 2, Red1).Fill(x, y - 4, 1, 1, Red2);
            if (x % 8 == 7)
                bridge.Fill(x, y - 5, 1, 5, Red2).Fill(x, y - 6, 1, 1, Gold2);
        }), Red0);

    /// <summary>
    /// Two sets of stripes add up to a mix of 0, 45 or 90, which gives the check. The first set
    /// follows column + row, so it slants the same way as the cloth's sides.
    /// </summary>
    private static void Picnic(Canvas picture, int x, int y) => picture
        .Shape(Surface.Of((column, row) => Paper.With(Red2, 45 * ((column + row) / 4 % 2 + row / 2 % 2))), x + 6, y + 1, x + 42,
            y + 1, x + 36, y + 10, x - 3, y + 10)
        .Thing(x + 8, y - 2, "w=wood4 W=wood5 d=wood2", "..dddd.. .d....d. .d....d. WWWWWWww wdwdwdwd Wwdwdwdd .wwwwdd.")
        .Thing(x + 22, y + 3, "w=white k=leaf0", "..w.....w.. .www...www. wwkww.wwkww wwkww.wwkww");

    private static void Bench(Canvas picture, int x, int y)
    {
        picture.Shadow(x - 1, y + 13, 32, 4).Group(bench =>
        {
            // Legs come before the planks, which cover their upper part. The feet point outwards,
            // the left one by -2 and the right one by 2.
            foreach (int leg in new[] { x + 3, x + 23 })
                bench.Fill(leg, y, 2, 13, Stone1).Fill(leg + (leg == x + 3 ? -2 : 2), y + 10, 2, 5, Stone1);
            bench.Fill(x + 1, y, 26, 6, Wood2).Fill(x + 1, y, 26, 2, Wood4).Fill(x + 1, y + 3, 26, 2, Wood4)
                .Fill(x + 1, y, 26, 1, Wood5)
                .Shape(Honey, x + 1, y + 7, x + 27, y + 7, x + 29, y + 10, x - 1, y + 10).Fill(x + 1, y + 8, 26, 1, Wood5)
                .Fill(x - 1, y + 10, 30, 1, Wood3);
        }, Wood1);
    }
}
