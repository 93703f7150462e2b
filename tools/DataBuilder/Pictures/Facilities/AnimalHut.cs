namespace DataBuilder.Pictures.Facilities;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The hut for small animals: two board walls, straw, a roof over the rear third, wire before the visitor; and the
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

        sheet.Part(0, 48, 30, 33).DrawWall(Wire(), 0, 17, Slant.Falling);
        sheet.Part(30, 48, 30, 33).DrawWall(Wire().Mirrored(), 0, 32, Slant.Rising);
    }

    private static void Hut(Canvas picture)
    {
        new Grid(picture, 0, _cellY).Cells(1, 1, Surface.Of((a, b) => a > 27 || b > 27 ? Wood2
            : Scatter.At(a / 3, b / 2, 4, 5) == 0 ? Gold1 : Scatter.At(a / 2, b / 3, 5, 4) == 0 ? Honey : Straw));
        picture.DrawWall(Boards(Wood3, Wood2, Wood4), 0, _cellY + 14, Slant.Rising);
        picture.DrawWall(Boards(Wood5, Wood3, Soil3), 30, _cellY, Slant.Falling);

        // The roof falls towards the viewer from the two walls.
        var roof = new Canvas(60, 48);
        var grid = new Grid(roof, 0, _cellY);
        for (var row = 0; row < 6; row++)
        {
            grid.Box(0, row * 2, 30, 2, 15 - row, 18 - row,
                Surface.Of((a, _) => row == 0 ? Leaf3 : (a + row * 3) % 6 == 5 ? Leaf1 : Leaf2), Leaf1, Leaf0);
        }

        picture.Draw(roof.Outlined(Leaf0), 0, 0);
    }

    private static Canvas Boards(Colour board, Colour joint, Colour light)
    {
        var wall = new Canvas(30, 16).Fill(board);
        for (var x = 0; x < 30; x += 5)
            wall.Fill(x, 0, 1, 16, joint).Fill(x + 1, 0, 1, 16, light);
        return wall.Fill(0, 0, 30, 1, Wood1);
    }

    /// <summary>Thin wires with meshes of five pixels and no post in the near corner, so that the animals stay visible.</summary>
    private static Canvas Wire()
    {
        var wire = new Canvas(30, RoomWalls.Height).Each((x, y, _) => x % 5 == 2 || y % 5 == 1 ? Stone2 : Colour.None)
            .Fill(0, 0, 30, 1, Wood3).Fill(0, 1, 30, 1, Wood1).Fill(0, 16, 30, 1, Wood3).Fill(0, 17, 30, 1, Wood1);
        return wire.Fill(0, 0, 1, 18, Wood3).Fill(1, 0, 1, 18, Wood1);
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
