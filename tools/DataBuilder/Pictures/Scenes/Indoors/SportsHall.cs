/*
 * Paints a two-part hall as seen from a gallery. Draw gives Dojo and Baths a part of the room
 * each, in which they count from their own corner, and then works in room coordinates: floorboards
 * and rail, beam and post over the seam, and the things lying in front. Dojo calls Mats halfway,
 * after the walls and before what stands on the floor. The constants for bay and sill tie the
 * pieces together, and both bays set their floors by the same back wall row.
 */
namespace DataBuilder.Pictures.Scenes.Indoors;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The hall of swimming and martial arts. The pupils run along its gallery, from which one bay opens on the mats and
/// one on the pool.</summary>
public static class SportsHall
{
    /// <summary>
    /// Width of a bay, its height down to the gallery's rail, and the row within a bay where the
    /// mats begin. Baths sets the edge of its floor and its pool by the last as well.
    /// </summary>
    private const int _bay = 90, _sill = 55, _backWall = 35;

    [Sheet("event", 13)]
    internal static void Draw(Canvas room)
    {
        Dojo(room.Part(0, 0, _bay, _sill));
        Baths(room.Part(_bay, 0, _bay, _sill));
        Interior.Boards(room, _sill + 2, room.Height, Honey.With(Wood5, 50), Wood2);
        // The rail's first row covers the lowest row of the bays, so this must come after them.
        room.Fill(0, _sill - 1, room.Width, 1, Honey).Fill(0, _sill, room.Width, 1, Wood3)
            .Fill(0, _sill + 1, room.Width, 1, Wood1);
        // Light falls on the right half alone, below the bay that has the windows.
        foreach (var x in new[] { 100, 124, 148 })
            Interior.Daylight(room, x, 60, 18, 13);

        // The beam and the post between the bays, with the clock that both go by.
        room.Shade(0, 4, room.Width, 2).Slab(-2, -2, room.Width + 4, 6, Wood2).Shade(_bay + 3, 4, 3, _sill - 4)
            .Slab(_bay - 4, 3, 8, _sill, Wood3).Slab(_bay - 5, _sill - 2, 10, 6, Wood2);
        Interior.Clock(room, _bay - 6, 6);
        // Drawn after the boards, on which mask and sword lie; the mask in turn covers the first
        // two columns of the sword.
        Armour(room, 5, 65);
        room.Shadow(150, 74, 30, 6).Thing(152, 67, "y=gold2 Y=gold3 g=gold1 b=wood4 e=soot", """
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
        room.Shadow(134, 77, 14, 3).Thing(135, 72, "b=blue3 B=blue2 w=white r=pink2 R=pink1",
            ".rrwrrwrrr. RRRwRRwRRRR .bbwbbwbbb. bbbwbbwbbbb BBBwBBwBBBB");
    }

    private static void Dojo(Canvas bay)
    {
        bay.Fill(Cream.With(Honey, 35)).Fill(0, 11, _bay, 2, Soil1).Shade(0, 13, _bay, 1);
        // The lattice puts wood on columns 1, 5, 9 and so on and on rows 18, 23 and 28, with paper
        // between. The two frames share column 15.
        bay.Shape(Surface.Of((x, y) => x % 4 == 1 || y % 5 == 3 ? Wood5 : Butter.With(White, 50)), 1, 14, 29, 14, 29, 30, 1, 30)
            .Fill(1, 30, 28, 5, Soil2).Frame(1, 13, 15, 22, Soil1).Frame(15, 13, 15, 22, Soil1);

        // The alcove with its scroll, which says "strength".
        bay.Fill(30, 13, 28, 22, Soil3.With(Leaf2, 28)).Shade(30, 13, 28, 2).Shade(30, 15, 2, 20).Fill(29, 4, 2, 31, Soil0)
            .Fill(57, 4, 2, 31, Soil0).Shade(38, 8, 14, 24).Fill(37, 7, 14, 24, Navy.With(Blue1, 45)).Fill(39, 10, 10, 17, Paper)
            .Fill(36, 6, 16, 1, Wood0).Fill(36, 30, 16, 1, Wood0).Stamp(40, 12, "k=soot",
                "...kk... ...kk... kkkkkkkk ...k..kk ...k..kk ..kk..kk ..k...kk .kk...k. kk..kkk. k....k..")
                    .Fill(40, 24, 2, 2, Red2);
        // Twelve name tags in two groups of six, at columns 3 to 23 and 61 to 81; the extra 34
        // skips the alcove. The writing is two or three rows long by turns.
        for (var name = 0; name < 12; name++)
        {
            var x = 3 + name * 4 + (name < 6 ? 0 : 34);
            bay.Fill(x, 5, 3, 5, Wood5).Fill(x + 1, 6, 1, 2 + name % 2, name is 2 or 9 ? Red1 : Soil0);
        }

        // Repaints the bay from the back wall's row down, so the drum, whose feet reach row 42,
        // has to come later.
        Mats(bay);
        bay.Shadow(3, 42, 24, 5).Thing(4, 22, "w=cream W=soil3 r=red2 d=red1 D=red0 k=soot t=wood3 T=wood2", """
            ......kkkkkrrrrr.....
            ....kkwwwwwkkrrrrr...
            ...kwwwwwwwwwkrrrrd..
            ..kwwwwwwwwwwWkrdddd.
            ..kwwwwDDDwwwWkddddd.
            .kwwwwDDDDDwwwWkddddd
            .kwwwwDDwDDDwwWkddddd
            .kwwwwDDwwDDwwWkddddD
            .kwwwwwDDwwDwwWkddddD
            .kwwwwwwwwDwwWWkdddDD
            ..kwwwwwwwwwWWkdddDD.
            ..kWwwwwwwwWWWkDDDDD.
            ...kWWWWWWWWWkDDDDD..
            ....kkWWWWWkkDDDDD...
            .....tkkkkkDDDDD.....
            ....ttT.....ttT......
            ....tTttttttttTT.....
            ...ttT.......ttT.....
            ...tT.........tTT....
            ..ttT.........ttT....
            .tttTT.......tttTT...
            """);
        bay.Fill(59, 13, 28, 22, Soil2.With(Soil1, 45)).Shade(59, 13, 28, 2).Fill(71, 13, 1, 2, Wood0)
            .Stamp(61, 15, "w=white W=snow0 k=soot o=stone0", """
            .......ooo.ooo.......
            ....oooWwwowwWooo....
            ..oowwwwWwowWwwwwoo..
            .owwwwwwwWoWwwwwwwWo.
            owwwwwwwwwWwwwwwwwwWo
            owwWowwwwWwwwwwWowwWo
            owwWowwwWwwwwwwWowwWo
            oWWWowwWwwwwwwwWoWWWo
            .ooookkkkkkkkkkkoooo.
            ....owwwwkkkwwwWo....
            ....owwwkkwkkwwWo....
            ....oWWWkWWWkWWWo....
            .....owwwwowwwWo.....
            .....owwwWowwwWo.....
            .....owwwWowwwWo.....
            .....owwwWowwwWo.....
            .....oWWWWoWWWWo.....
            ......oooo.oooo......
            """);
    }

    /// <summary>Rush mats with a red border round the ring, running towards the middle of the hall.</summary>
    private static void Mats(Canvas bay)
    {
        var rush = Leaf4.With(Straw, 30).With(Leaf2, 18);
        // Courses get deeper towards the viewer: rows 35 to 37 and 38 to 40 are three deep, the
        // next two courses five, and the last takes the rest.
        static int Course(int y) => (y - _backWall) switch { < 3 => 0, < 6 => 1, < 11 => 2, < 16 => 3, _ => 4 };
        // Counts mats leftwards from the post, in whole numbers. A mat is 12 columns wide on row
        // 35 and about 16 on row 54, so the joints run together towards column 90: column 54 is in
        // mat 3 on row 35 but in mat 2 on row 54.
        static int Mat(int x, int y) => (_bay - x) * 50 / (y + 15) / 12;
        bay.Each((x, y, old) =>
        {
            if (y < _backWall)
                return old;
            var (mat, course) = (Mat(x, y), Course(y));
            // A closed band round mats 2 to 4 of courses 2 and 3. Mats 1 and 5 make its sides,
            // courses 1 and 4 its far and near edges.
            var isBorder = mat is >= 1 and <= 5 && course >= 1 && (mat is 1 or 5 || course is 1 or 4);
            var colour = isBorder ? Red2.With(Skin1, 55) : (mat + course) % 2 == 0 ? rush : rush.With(Butter, 30);
            // A place is a joint if the one below or to the right belongs to another mat, which
            // keeps joints one place thick.
            return Course(y + 1) != course || Mat(x + 1, y) != mat ? colour.With(Leaf0, 24) : colour;
        }).Shade(0, _backWall, _bay, 1);
    }

    private static void Baths(Canvas bay)
    {
        // The tests go from the top down: plain wall to row 24, white floor from 33 on, and tiles
        // on the rows left between. The floor's joints slant because they follow x - y.
        bay.Each((x, y, _) => y < 25 ? Water3.With(Paper, 55)
            : y >= _backWall - 2 ? (x - y) % 7 == 0 || y % 5 == 0 ? Snow1 : White
            : x % 4 == 0 || y % 3 == 0 ? Water3 : y < 27 ? Water1 : Water2.With(Water3, 40)).Shade(0, _backWall - 2, _bay, 1);
        Interior.Window(bay, Interior.View(22), 11, 8, 56, 14, 4, White);
        // The ring is built as a group, where places outside it are still empty and old.IsNone can
        // tell them apart. Column 79 and row 15 are its middle; the equality turns the upper left
        // and lower right quarters red, and the inner ellipse then empties the hole.
        bay.Group(ring => ring.Ellipse(73, 9, 13, 13, White)
            .Each((x, y, old) => !old.IsNone && x <= 79 == y <= 15 ? Red2 : old).Ellipse(76, 12, 7, 7, Colour.None), Red0);
        Interior.Bunting(bay, 4, 72, 4, 4, Red2, Gold2, Blue1);

        const int far = _backWall + 1, near = _sill - 3;
        // The first two rows are the tiled far side of the basin. Below, dividing by 4 and by 7
        // gives neighbours the same Scatter value, which makes ripples of that length. The rest
        // gains 15 of Water2 every four rows: none on row 38, 15 on row 40, 60 on row 52.
        var water = Surface.Of((x, y) => y < far + 2 ? x % 4 == 0 ? Water1 : Water0
            : Scatter.At((x + 3 * y) / 4, y, 4, 15) == 0 ? Water3
            : Scatter.At((x + 2 * y) / 7, y, 5, 4) == 0 ? Water2 : Water1.With(Water2, (y - far) / 4 * 15));
        bay.Shape(Snow0, 7, far - 1, 74, far - 1, 98, near + 1, 8, near + 1).Shape(water, 8, far, 73, far, 95, near, 9, near);
        for (var lane = 0; lane < 4; lane++)
        {
            // A lane's line begins at one column on the far side and ends at another on the near
            // side: 16 to 19 for the first, 64 to 85 for the last, so the lanes spread.
            var (from, to) = (16 + 16 * lane, 19 + 22 * lane);
            bay.Shape(Water0.WithAlpha(70), from - 1, far + 4, from + 1, far + 4, to + 1, near, to - 2, near)
                .Thing(from - 3, far - 6, "b=blue2 B=blue3 w=white W=snow0 r=red2", "BBBBBB bbbbbb .wwwW. .wrrW. .wwwW.");
            // Floats between this lane and the next, hence none after the last. The first line
            // runs from column 23 towards 30 and is at 23 + 7 * 8 / 16 = 26 on row 44; colours
            // change every two rows.
            for (var y = far + 1; lane < 3 && y < near; y++)
                bay.Fill(from + 7 + (to + 4 - from) * (y - far) / (near - far), y, 2, 1, y / 2 % 2 == 0 ? Red2 : White);
        }

        const string rail = "..www. .w...w w....w w....w w....w w..... w.....";
        // The second rail is the same drawing six columns right and four rows down, following the
        // pool's slanting side. The pale line on row 48 is the water at the ball's foot.
        bay.Thing(76, 34, "w=white", rail).Thing(82, 38, "w=white", rail).Thing(54, 43,
            "r=red2 w=white b=blue2 y=gold2 W=snow0", ".rrww. rrwwbb rwwbbb wyyybW .yyyW.").Fill(52, 48, 10, 1, Water3);
    }

    /// <summary>A fencer's mask and bamboo sword, put down for a rest.</summary>
    private static void Armour(Canvas room, int x, int y) => room.Shadow(x - 2, y + 10, 24, 4)
        .Thing(x + 14, y + 9, "w=white s=straw k=soil0",
            "......k................... wwwwwwksssssssssswsssssssw ......k...................")
        .Thing(x, y, "b=blue1 B=blue2 n=navy g=stone3 k=hair0 r=red2", """
        .....BBBbb......
        ....BBrrrbbn....
        ...BBrgkgrbbn...
        ...Brgggggrbn...
        ...Brkkgkkrbn...
        ...Brgggggrbn...
        ...brkkgkkrbn...
        ..Bbrgggggrbnn..
        .BBbbrkgkrbbnbn.
        BBbbnbrrrbnbbbnn
        Bbbn.bBbbbn.bbnn
        bbn..bbbbnn..bnn
        """);
}
