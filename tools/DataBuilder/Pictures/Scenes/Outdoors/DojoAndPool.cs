/*
 * Paints the outdoor view of an open dojo on the left and a pool on the right, with a paved way in
 * front. Draw works from sky and hills to the foreground, and later calls paint over earlier ones.
 * The pool comes before the way and its grass edge, which finish off the pool deck, while the dojo
 * comes after the way because its shadow falls on the paving. Pool and Dojo each keep their own
 * row constants and share only Way and the canvas, so moving one building leaves the other where
 * it is.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes.Homes;
using DataBuilder.Pictures.Scenes.Indoors;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Outdoors;

/// <summary>The corner of swimming and martial arts: the pupils run along a paved way, past the open dojo and the pool beside
/// it.</summary>
public static class DojoAndPool
{
    private const int Width = Scenery.Width, Way = 57;

    [Sheet("event", 13)]
    internal static void Draw(Canvas picture)
    {
        Scenery.DaySky(picture, 26);
        Scenery.Cloud(picture, 112, 13, 34);
        Scenery.Ridge(picture, Scenery.FarHill, 20, 20, 14, 19, 12, 17);
        Scenery.Wood(picture, 0, Width, 28, Scenery.MiddleHill);
        Scenery.Meadow(picture, 28, 13);
        Scenery.Tree(picture, 84, 36, 15, Leaves.Spring, 5);
        Pool(picture);
        // The pool's stone deck reaches down to this row, so the strip of grass has to follow Pool
        // to part the deck from the paving.
        picture.Fill(0, Way - 1, Width, 1, Leaf2);
        Interior.Floor(picture, Way, 17, 4, (x, y) => Soil3.With(Cream, 22 * Scatter.At(x, y, 1, 3)), Soil3.With(Soil2, 45));
        Scenery.Meadow(picture, 73, 14);
        Dojo(picture);
        Scenery.Bush(picture, 86, 50, 8, "p=pink2 d=pink1 y=white");
        // Inside Armour the sword is drawn first: its tip at columns 19 and 20 of row 76 is then
        // covered by the mask, which makes it look tucked underneath.
        Armour(picture, 5, 66);
        // These rows repeat the horn in SwimmingHall, set one row lower; a change to one drawing
        // does not reach the other.
        picture.Shadow(150, 74, 30, 6).Thing(152, 67, "y=gold2 Y=gold3 g=gold1 b=wood4 e=soot", """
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
    }

    private static void Dojo(Canvas picture)
    {
        const int Right = 76, Eaves = 17, Mats = 40, Deck = 48;
        // The mat joints slant because 2 * (y - Mats) moves them two columns left with each row:
        // at row 40 they fall on columns 0, 19 and 38, at row 41 on 17 and 36. Row 43 is a joint
        // along the whole room, and below it the 9, about half of 19, staggers the mats like
        // bricks, so row 44 has joints at 2 and 21 instead of 11 and 30.
        picture.Shadow(-10, Deck + 3, Right + 20, 8).Fill(0, Eaves, Right, Mats - Eaves, Soil2.With(Soil1, 35))
            .Shape(Surface.Of((x, y) => x % 4 == 1 || y % 5 == 3 ? Wood5
                : Butter), 0, Eaves, 26, Eaves, 26, Mats - 3, 0, Mats - 3)
            .Shape(Surface.Of((x, y) => y == Mats + 3 || (x + 2 * (y - Mats) + (y > Mats + 3 ? 9
                : 0)) % 19 == 0 ? Leaf1.With(Leaf2, 50)
                : Leaf4.With(Straw, 35)), 0, Mats, Right, Mats, Right, Deck, 0, Deck).Shade(0, Mats, Right, 1);

        // The scroll says "strength".
        picture.Fill(31, Eaves, 14, 20, Navy.With(Blue1, 45)).Fill(33, 21, 10, 14, Paper).Fill(30, 37, 16, 1, Wood0)
            .Stamp(34, 23, "k=soot",
            "...kk... ...kk... kkkkkkkk ...k..kk ...k..kk ..kk..kk ..k...kk .kk...k. kk..kkk. k....k..")
            .Stamp(50, 21, "w=white W=snow0 k=soot o=stone0", """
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
        // The target overlaps the paper screen, so it follows it. Its feet end at row 45, within
        // the mats' rows 40 to 47, which makes it stand on the floor instead of hanging on the
        // wall.
        picture.Shadow(3, 44, 24, 4).Thing(4, 25, "w=cream W=soil3 r=red2 d=red1 D=red0 k=soot t=wood3 T=wood2", """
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
        // The shade under the eaves comes after the scroll so that it darkens the scroll's top
        // too. The dark gap below the deck starts on the deck's last row, 51, and the slab then
        // covers that row, leaving no seam.
        picture.Shade(0, Eaves, Right, 4).Fill(0, Deck + 3, Right, 4, Wood0).Slab(-2, Deck, Right + 6, 4, Wood5, Wood1)
            .Slab(30, Deck + 4, 18, 5, Stone2).Stamp(35, Deck + 3, "r=red2 w=honey", "wrw.wrw www.www");
        // Supports stand in the dark gap, rows 52 to 54, and leave out columns 30 to 47, where the
        // step is.
        foreach (int x in new[] { 2, 20, 58, 74 })
            picture.Fill(x, Deck + 4, 3, 3, Soil1);
        // The corner post runs from the eaves to the deck's top row. Roof and eaves board follow
        // and cover its upper end. The roof starts at column -30, so the building seems to go on
        // beyond the picture's left edge.
        picture.Slab(Right - 3, Eaves, 5, Deck - Eaves + 1, Wood3).HipRoof(-30, Eaves, Right + 3, 0, 13, Blue2.With(Stone0, 60))
            .Thing(Right - 12, 1, "y=gold2 g=gold1", "..yg .yyg yygg").Fill(0, Eaves, Right + 6, 1, Wood3);
    }

    /// <summary>It is sunk into a deck of tiles, with a fence behind; its lanes run towards the school's hills.</summary>
    private static void Pool(Canvas picture)
    {
        const int Far = 36, Near = 51;
        // Only the posts, the top rail and each third diagonal get a colour; the rest is
        // Colour.None, so the hills show through the wire. Deck tiles are then laid inside a
        // slightly larger stone shape, whose rim stays visible.
        picture.Shape(Surface.Of((x, y) => x % 14 == 0 || y == 22 ? White : (x + y) % 3 == 0 ? Snow1.WithAlpha(130)
            : Colour.None),
                96, 22, Width, 22, Width, 31, 96, 31)
            .Shape(Stone1, 96, 30, Width, 30, Width, Way - 1, 88, Way - 1)
            .Shape(Surface.Of((x, y) => x % 6 == 0 || y % 4 == 2 ? Blush
                : Cream), 97, 31, Width, 31, Width, Way - 3, 90, Way - 3);
        // Rows 36 and 37 show the far wall's tiles. Below them the tint rises by 15 every four
        // rows, from 0 at row 38 to 45 at row 48, because the division drops its remainder before
        // the product.
        var water = Surface.Of((x, y) => y < Far + 2 ? x % 4 == 0 ? Water1 : Water0
            : Scatter.At((x + 3 * y) / 4, y, 4, 15) == 0 ? Water3
            : Scatter.At((x + 2 * y) / 7, y, 5, 4) == 0 ? Water2 : Water1.With(Water2, (y - Far) / 4 * 15));
        // Three nested shapes, largest first, so each leaves a rim of the one before.
        picture.Shape(Snow0, 101, Far - 2, 161, Far - 2, 178, Near + 3, 95, Near + 3)
            .Shape(White, 102, Far - 1, 160, Far - 1, 176, Near + 2, 96, Near + 2)
            .Shape(water, 104, Far, 158, Far, 171, Near, 100, Near);
        for (int lane = 0; lane < 4; lane++)
        {
            // Lanes lie 13 columns apart at the far edge and 18 at the near one, which gives the
            // depth. A rope goes from from + 6 to to + 8: lane 0 stays on column 117, while lane 2
            // moves from 143 towards 153. It starts at Far + 2, below the tiled rows, and lane 3
            // gets none.
            int from = 111 + 13 * lane, to = 109 + 18 * lane;
            picture.Thing(from - 3, Far - 6, "b=blue2 B=blue3 w=white W=snow0 r=red2", "BBBBBB bbbbbb .wwwW. .wrrW. .wwwW.");
            for (int y = Far + 2; lane < 3 && y < Near; y++)
                picture.Fill(from + 6 + (to + 2 - from) * (y - Far) / (Near - Far), y, 2, 1, y / 2 % 2 == 0 ? Red2 : White);
        }

        // The parasol's pole ends at row 26, right above the blue seat at row 27 of the high
        // chair, so those two must be moved together. The streak at row 48 lies directly under the
        // ball, whose last row is 47.
        picture.Thing(143, 43, "r=red2 w=white b=blue2 y=gold2 W=snow0", ".rrww. rrwwbb rwwbbb wyyybW .yyyW.")
            .Fill(141, 48, 10, 1, Water3).Fill(170, 17, 1, 10, Stone0).Thing(161, 11, "r=red2 d=red1 w=white W=snow1", """
            .......wrrw.......
            ....rrwwrrwWdd....
            ..rrrwwrrrrwWddd..
            .rrrwwwrrrrwWWddd.
            rrrrwwwrrrrwWWdddd
            """).Thing(166, 25, "w=white W=snow0 b=blue2", """
            .....ww.
            .....ww.
            .bbbbww.
            .wwwwwW.
            .w....W.
            .w....W.
            .wwwwwW.
            .w....W.
            w......W
            wwwwwwwW
            w......W
            w......W
            """);
    }

    /// <summary>A fencer's mask and bamboo sword, put down for a rest.</summary>
    private static void Armour(Canvas picture, int x, int y) => picture.Shadow(x - 2, y + 10, 24, 4)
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
