namespace DataBuilder.Pictures.Scenes.Outdoors;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes.Homes;
using DataBuilder.Pictures.Scenes.Indoors;
using static DataBuilder.Kit.Palette;

/// <summary>The corner of swimming and martial arts: the pupils run along a paved way, past the open dojo and the pool beside
/// it.</summary>
public static class DojoAndPool
{
    private const int _width = Scenery.Width, _way = 57;

    [Sheet("event", 13)]
    internal static void Draw(Canvas picture)
    {
        Scenery.DaySky(picture, 26);
        Scenery.Cloud(picture, 112, 13, 34);
        Scenery.Ridge(picture, Scenery.FarHill, 20, 20, 14, 19, 12, 17);
        Scenery.Wood(picture, 0, _width, 28, Scenery.MiddleHill);
        Scenery.Meadow(picture, 28, 13);
        Scenery.Tree(picture, 84, 36, 15, Leaves.Spring, 5);
        Pool(picture);
        picture.Fill(0, _way - 1, _width, 1, Leaf2);
        Interior.Floor(picture, _way, 17, 4, (x, y) => Soil3.With(Cream, 22 * Scatter.At(x, y, 1, 3)), Soil3.With(Soil2, 45));
        Scenery.Meadow(picture, 73, 14);
        Dojo(picture);
        Scenery.Bush(picture, 86, 50, 8, "p=pink2 d=pink1 y=white");
        Armour(picture, 5, 66);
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
        const int right = 76, eaves = 17, mats = 40, deck = 48;
        picture.Shadow(-10, deck + 3, right + 20, 8).Fill(0, eaves, right, mats - eaves, Soil2.With(Soil1, 35))
            .Shape(Surface.Of((x, y) => x % 4 == 1 || y % 5 == 3 ? Wood5
                : Butter), 0, eaves, 26, eaves, 26, mats - 3, 0, mats - 3)
            .Shape(Surface.Of((x, y) => y == mats + 3 || (x + 2 * (y - mats) + (y > mats + 3 ? 9
                : 0)) % 19 == 0 ? Leaf1.With(Leaf2, 50)
                : Leaf4.With(Straw, 35)), 0, mats, right, mats, right, deck, 0, deck).Shade(0, mats, right, 1);

        // The scroll says "strength".
        picture.Fill(31, eaves, 14, 20, Navy.With(Blue1, 45)).Fill(33, 21, 10, 14, Paper).Fill(30, 37, 16, 1, Wood0)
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
        picture.Shade(0, eaves, right, 4).Fill(0, deck + 3, right, 4, Wood0).Slab(-2, deck, right + 6, 4, Wood5, Wood1)
            .Slab(30, deck + 4, 18, 5, Stone2).Stamp(35, deck + 3, "r=red2 w=honey", "wrw.wrw www.www");
        foreach (var x in new[] { 2, 20, 58, 74 })
            picture.Fill(x, deck + 4, 3, 3, Soil1);
        picture.Slab(right - 3, eaves, 5, deck - eaves + 1, Wood3).HipRoof(-30, eaves, right + 3, 0, 13, Blue2.With(Stone0, 60))
            .Thing(right - 12, 1, "y=gold2 g=gold1", "..yg .yyg yygg").Fill(0, eaves, right + 6, 1, Wood3);
    }

    /// <summary>It is sunk into a deck of tiles, with a fence behind; its lanes run towards the school's hills.</summary>
    private static void Pool(Canvas picture)
    {
        const int far = 36, near = 51;
        picture.Shape(Surface.Of((x, y) => x % 14 == 0 || y == 22 ? White : (x + y) % 3 == 0 ? Snow1.WithAlpha(130)
            : Colour.None),
                96, 22, _width, 22, _width, 31, 96, 31)
            .Shape(Stone1, 96, 30, _width, 30, _width, _way - 1, 88, _way - 1)
            .Shape(Surface.Of((x, y) => x % 6 == 0 || y % 4 == 2 ? Blush
                : Cream), 97, 31, _width, 31, _width, _way - 3, 90, _way - 3);
        var water = Surface.Of((x, y) => y < far + 2 ? x % 4 == 0 ? Water1 : Water0
            : Scatter.At((x + 3 * y) / 4, y, 4, 15) == 0 ? Water3
            : Scatter.At((x + 2 * y) / 7, y, 5, 4) == 0 ? Water2 : Water1.With(Water2, (y - far) / 4 * 15));
        picture.Shape(Snow0, 101, far - 2, 161, far - 2, 178, near + 3, 95, near + 3)
            .Shape(White, 102, far - 1, 160, far - 1, 176, near + 2, 96, near + 2)
            .Shape(water, 104, far, 158, far, 171, near, 100, near);
        for (var lane = 0; lane < 4; lane++)
        {
            var (from, to) = (111 + 13 * lane, 109 + 18 * lane);
            picture.Thing(from - 3, far - 6, "b=blue2 B=blue3 w=white W=snow0 r=red2", "BBBBBB bbbbbb .wwwW. .wrrW. .wwwW.");
            for (var y = far + 2; lane < 3 && y < near; y++)
                picture.Fill(from + 6 + (to + 2 - from) * (y - far) / (near - far), y, 2, 1, y / 2 % 2 == 0 ? Red2 : White);
        }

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
