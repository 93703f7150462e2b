/*
 * Paints the indoor swimming and martial arts picture on the canvas that Draw is handed. Draw
 * covers the whole canvas with wall tiles first, then adds floor, window, pool and gym gear; later
 * layers hide earlier ones, so the order of calls is the order of depth. The helpers work in
 * canvas coordinates, and the pool's shapes, water and lanes all hang on the two edge rows, while
 * its column numbers are fixed by hand and have to follow if those rows move.
 */
namespace DataBuilder.Pictures.Scenes.Indoors;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The hall of swimming and martial arts: a pool of four lanes behind the walkers, mats and wall bars beside
/// it.</summary>
public static class SwimmingHall
{
    private const int _floor = 33, _farEdge = 37, _nearEdge = 56;

    [Sheet("event", 13)]
    internal static void Draw(Canvas room)
    {
        // Joints fall on each fourth column and third row. The Water1 band covers rows 24 to 26,
        // but 24 is divisible by 3 and so is all joint, which leaves rows 25 and 26 for its tiles.
        room.Each((x, y, _) => y < 24 ? Water3.With(Paper, 55)
            : x % 4 == 0 || y % 3 == 0 ? Water3 : y < 27 ? Water1 : Water2.With(Water3, 40));
        Interior.Floor(room, _floor, 8, 9, (x, y) => Snow0.With(Water3, 22 + 12 * Scatter.At(x, y, 1, 3)), Snow1);
        var view = Interior.View(23);
        Interior.Window(room, view, 52, 4, 84, 16, 6, White);
        Pool(room);
        WallBars(room, 3, 6);
        // Both hands start at (149, 12), the middle of the 14-wide disc at (142, 5). Hands and
        // marks have canvas coordinates of their own, so they must move with the disc.
        room.Shadow(143, 6, 14, 14).Disc(142, 5, 14, White, Navy).Line(149, 12, 152, 8, Red1).Line(149, 12, 146, 12, Soot)
            .Stamp(143, 6, "x=navy", ".....xx").Fill(148, 17, 2, 1, Navy).Fill(154, 11, 1, 2, Navy);
        LifeRing(room, 162, 6);
        Interior.Bunting(room, 48, 140, 1, 5, Red2, Gold2, Blue1);
        Mats(room, -3, 36);
        for (var pane = 0; pane < 5; pane++)
            Interior.Daylight(room, 56 + 19 * pane, 62, 16, 13);
        room.Shadow(150, 73, 30, 6).Thing(152, 66, "y=gold2 Y=gold3 g=gold1 b=wood4 e=soot", """
            ..YYy..................
            .YYyyy.................
            bYeyyy.................
            bbyyyg...YYYYYYyyy...yy
            ..yyg.YYYyggggggyyyyyyg
            ..YyyYYygg......ggyyyg.
            .YYyyyyyg........Yyyyg.
            .YyyyyyyyYYYYYYYYyyygg.
            ..yyyyyyyyyyyyyyyyygg..
            ....ggggggggggggggg....
            """);
        room.Shadow(7, 75, 13, 4).Thing(8, 68, "r=red2 w=white b=blue2 y=gold2 W=snow0 B=blue1",
            "..rrww... .rrwwwbb. rrrwwbbbb rrwwwbbbB wwwyybbBB wwyyyyWBB wyyyyyWWW .yyyyWWW. ..yyWWW..");
    }

    private static void Pool(Canvas room)
    {
        room.Shape(Stone1, 46, _farEdge - 3, 156, _farEdge - 3, 181, _nearEdge + 3, 21, _nearEdge + 3)
            .Shape(White, 47, _farEdge - 2, 155, _farEdge - 2, 178, _nearEdge + 2, 24, _nearEdge + 2);
        // Dividing x by 5 or 7 gives neighbouring columns the same scatter arguments, which turns
        // single specks into short streaks. The last mix divides before it multiplies and so
        // deepens in steps: 0 up to row 41, 16 from row 42, 32 from row 47.
        var water = Surface.Of((x, y) => y < _farEdge + 2 ? x % 4 == 0 ? Water1 : Water0
            : Scatter.At((x + 3 * y) / 5, y, 4, 13) == 0 ? Water3
            : Scatter.At((x + 2 * y) / 7, y, 5, 4) == 0 ? Water2 : Water1.With(Water2, (y - _farEdge) / 5 * 16));
        room.Shape(water, 49, _farEdge, 153, _farEdge, 172, _nearEdge, 30, _nearEdge);
        for (var lane = 0; lane < 4; lane++)
        {
            var (far, near) = (62 + 26 * lane, 48 + 35 * lane);
            room.Shape(Water0.WithAlpha(80), far - 1, _farEdge + 4, far + 1, _farEdge + 4, near + 2, _nearEdge, near - 2,
                _nearEdge)
                .Slab(far - 4, _farEdge - 7, 8, 7, White, Stone0).Slab(far - 5, _farEdge - 9, 10, 3, Blue2)
                .Fill(far - 1, _farEdge - 5, 2, 3, Red2);
            // Three ropes part four lanes, hence the test on lane. Each runs from far + 12 to near
            // + 16, halfway to the next lane at both ends: for lane 0 from column 74 at row 37
            // towards 64 at row 56. The product is taken before the division, as the fraction
            // alone would round to 0.
            for (var y = _farEdge + 1; lane < 3 && y < _nearEdge; y++)
            {
                room.Fill(far + 12 + (near + 4 - far) * (y - _farEdge) / (_nearEdge - _farEdge), y, 2, 1,
                    y / 2 % 2 == 0 ? Red2 : White);
            }
        }

        room.Thing(158, 38, "w=white", "..www...... .w...w..... .w...w..... .w...w..... .w...w..... .w......... .w.........")
            .Thing(163, 43, "w=white", "..www. .w...w .w...w .w...w .w...w .w.... .w....");
    }

    private static void WallBars(Canvas room, int x, int y)
    {
        for (var rung = y + 2; rung < _floor - 1; rung += 4)
            room.Fill(x, rung, 30, 1, Wood5).Fill(x, rung + 1, 30, 1, Wood2);
        for (var post = x; post < x + 32; post += 14)
            room.Slab(post, y, 3, _floor + 2 - y, Wood4, Wood1);
        room.Thing(x + 7, y + 6, "w=white W=snow0 k=soot", """
            ....wwW...Www....
            ..wwwwwW.Wwwwww..
            wwwwwwwwWwwwwwwww
            wwwwwwwWwwwwwwwwW
            wwW.wwWwwwwwW.wwW
            ....wWwwwwwwW....
            ....kkkkkkkkk....
            ....wwwkwkwwW....
            ....wwkwwwkwW....
            ....wwwwwwwWW....
            """);
    }

    /// <summary>
    /// The two comparisons are evaluated before the ==, so a pixel turns red when it is both left
    /// and above the middle or neither, giving two opposite quarters. IsNone keeps the colouring
    /// off the empty corners.
    /// </summary>
    private static void LifeRing(Canvas room, int x, int y) => room.Group(ring => ring.Ellipse(x, y, 13, 13, White)
        .Each((column, row, old) => !old.IsNone && column <= x + 6 == row <= y + 6 ? Red2 : old)
        .Ellipse(x + 3, y + 3, 7, 7, Colour.None), Red0);

    private static void Mats(Canvas room, int x, int y)
    {
        room.Shadow(x, y + 9, 34, 5);
        // Stacked from the bottom up: each mat is 4 rows high but only 3 above the last, so it
        // overlaps it by one row. The middle one is shifted by 2 columns.
        for (var mat = 0; mat < 3; mat++)
            room.Slab(x + mat % 2 * 2, y + 8 - 3 * mat, 28, 4, mat == 1 ? Red2 : Leaf2);
        room.Fill(x + 1, y, 26, 2, Leaf3).Fill(x + 1, y - 1, 26, 1, Leaf0).Fill(x + 27, y, 1, 2, Leaf0);
    }
}
