namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The hut for small animals: an open shed at the back of a pen, with a low rail before it that hides nothing; and the
/// animals that live in it.</summary>
public static class AnimalHut
{
    private const int _cellY = 19;

    [Sheet("bill", 31)]
    internal static void Draw(Canvas sheet)
    {
        Hut(sheet.Part(0, 0, 60, 48));
        Stand(sheet.Part(60, 0, 16, 24), _hen, "o=wood0 w=white s=stone3 r=red1 e=soot y=gold1");
        Stand(sheet.Part(76, 0, 18, 24), _rabbit, "o=wood0 w=cream s=wood5 p=pink1 e=soot");
        Stand(sheet.Part(94, 0, 23, 24), _pig, "o=wood0 p=pink2 P=pink1 n=pink0 e=soot");
        Stand(sheet.Part(117, 0, 23, 24), _cow, "o=wood0 w=white s=stone3 b=soot p=pink2 e=soot h=soil3 u=pink1 P=pink1");
        Stand(sheet.Part(140, 0, 18, 24), _duck, "o=wood0 w=white s=stone3 y=wood4 e=soot g=leaf1 G=leaf2");

        sheet.Part(0, 48, 30, 33).DrawWall(Rail(), 0, 17, Slant.Falling);
        sheet.Part(30, 48, 30, 33).DrawWall(Rail().Mirrored(), 0, 32, Slant.Rising);
    }

    private static void Hut(Canvas picture)
    {
        var pen = new Layer(0, _cellY);
        pen.Grid.Cells(1, 1, Surface.Of((a, b) => a > 28 || b > 28 ? Soil0
            : Scatter.At(a / 3, b, 4, 40) > b + 14 ? Straw : Scatter.At(a, b, 5, 12) == 0 ? Soil1 : Soil2));
        var front = new Canvas(26, 15).Each((x, _, _) => x % 4 == 3 ? Red0 : Red1)
            .Fill(5, 3, 17, 12, Cream).Fill(6, 4, 15, 11, Wood0).Fill(6, 13, 15, 2, Gold0).Fill(0, 0, 1, 15, Cream);
        var side = Surface.Of((across, _) => across == 0 ? Wood5 : across % 3 == 0 ? Wood0 : Red0);
        var hay = Surface.Of((across, down) => across == 3 ? Wood2 : (across + down) % 3 == 0 ? Gold1 : Straw);
        pen.AlongB(Rail(), 0, 30).Solid(Wood0, grid => grid.Box(2, 1, 26, 7, 0, 15, Wood1, front, side))
            .Solid(Leaf0, grid =>
            {
                for (var row = 0; row < 5; row++)
                {
                    grid.Box(1, row * 2, 28, 2, 17 - row, 18 - row,
                        Surface.Of((a, _) => row == 0 ? Leaf4 : (a + row * 2) % 5 == 4 ? Leaf1 : Leaf2), Leaf1, Leaf0);
                }
            })
            .Solid(Gold0, grid => grid.Box(2, 13, 6, 7, 0, 5, Honey, hay, Gold1))
            .Solid(Wood0, grid => grid.Box(3, 22, 4, 5, 0, 2, Water2, Wood3, Wood2)).DrawOn(picture);
    }

    /// <summary>One bar on short posts, at the foot of a picture as high as a wall.</summary>
    private static Canvas Rail()
    {
        var rail = new Canvas(30, RoomWalls.Height).Fill(0, 14, 30, 1, Wood5).Fill(0, 15, 30, 1, Wood1);
        foreach (var x in new[] { 0, 11, 22 })
            rail.Fill(x, 13, 1, 5, Wood3).Fill(x + 1, 13, 1, 5, Wood1).Fill(x, 12, 2, 1, Honey);
        return rail;
    }

    private static void Stand(Canvas place, string rows, string key)
    {
        var animal = Pattern.Draw(rows, key);
        place.Draw(animal, Math.Max(0, (place.Width - animal.Width) / 2), place.Height - animal.Height);
    }

    private const string _hen = """
        ....rr......
        ...rrrro....
        ..owwwwo....
        ..oewwwo..oo
        yyowwwwo.owo
        .yrowwwoowwo
        ..rowwwwwwwo
        ..owwwwwwswo
        ..owwwsssswo
        ...owwwwwso.
        ....oowwoo..
        .....yoy....
        ....yy.yy...
        """;

    private const string _rabbit = """
        ..oo.oo.......
        .owpowpo......
        .owpowpo......
        .owpowpo......
        ..owwwwoooo...
        .owwwwwwwwwo..
        .oewwewwwwwso.
        .opwwwwwwwwsso
        ..owwwwwwwssoo
        ..owwwwwwwsswo
        ..owwowwwosso.
        ...oo.ooo.oo..
        """;

    private const string _pig = """
        ..oo...oo............
        .oPPo.oPPo...........
        .oPPoooPPoooooooo....
        .oppppppppppppppPoo..
        oppppppppppppppppPPo.
        opeppppeppppppppppPoo
        oponnnoppppppppppppPo
        opnPnPnpppppppppppPPo
        oponnnoppppppppppPPo.
        .ooppppoppppppppPPPo.
        ...oooooppppppppPPo..
        .....oppooooooPPPo...
        .....oppo....oPPo....
        ......oo......oo.....
        """;

    private const string _cow = """
        .h.....h.............
        .hho.ohh.............
        oooowwooooooooooo....
        obbowwwobwwwwbbbboo..
        .oowwwwwwbwwwwbbbbso.
        .oewwwewwwwwwwwbbwsoo
        .owwwwwwwwwwbwwwwwsso
        oppppppowwwbbbwwwwsso
        opPppPpowwwwbbwwwsso.
        .oppppoowwwwwwwwwsso.
        ..oooo.owwwwwwwuusso.
        .......owwooooouusso.
        .......owwo....owso..
        .......owwo....owso..
        .......obbo....obbo..
        ........oo......oo...
        """;

    private const string _duck = """
        ...oooo.......
        ..oGGggo......
        ..oeGggo......
        yyyGGggo......
        .yyogggo......
        ...owwwo....oo
        ...owwwwooooso
        ..owwwwwwwwsso
        ..owwwwssswsso
        ..owwwwwsssso.
        ...owwwwwsso..
        ....oooooo....
        .....y..y.....
        ....yy.yy.....
        """;
}
