/*
 * Draws the sheet of the animal hut: the pen with its shed, five animals beside it, and the front
 * rail in two directions below. Draw divides the sheet into fixed areas, and Hut and Rail paint
 * the building's parts. The animals are letter pictures at the end of the class, which Prop turns
 * into canvases. Their widths and the positions in Draw depend on each other, so a change to one
 * needs a look at the other.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The hut for small animals: an open shed at the back of a pen, with a low rail before it that hides nothing; and the
/// animals that live in it.</summary>
public static class AnimalHut
{
    /// <summary>
    /// CellY is where the pen's floor starts in the hut's picture. AnimalHeight is the line on
    /// which the animals' pictures end.
    /// </summary>
    private const int CellY = 19, AnimalHeight = 27;

    [Sheet("bill", 31)]
    internal static void Draw(Canvas sheet)
    {
        Hut(sheet.Part(0, 0, 60, 48));
        // Each start is the one before plus that picture's width: 60 + 16 = 76, 76 + 18 = 94, 94 +
        // 23 = 117, 117 + 23 = 140. A wider picture would run into its neighbour.
        foreach ((int x, string rows) in new[] { (60, Hen), (76, Rabbits), (94, Pig), (117, Cow), (140, Duck) })
        {
            // The digits add colours to the letters that Prop knows; the pig uses all five, the
            // cow only 2.
            Canvas animal = Prop.Of(rows, "1=pink3 2=pink0 3=soil0 4=soil1 5=soil2");
            // Pictures of different height share their bottom line: the hen's 21 rows start at 6,
            // the pig's 20 at 7.
            sheet.Draw(animal, x, AnimalHeight - animal.Height);
        }

        // The front rail is kept apart from the hut's picture. Its posts are spaced unevenly, so
        // the rising side takes the mirrored rail.
        sheet.Part(0, 48, 30, 33).DrawWall(Rail(), 0, 17, Slant.Falling);
        sheet.Part(30, 48, 30, 33).DrawWall(Rail().Mirrored(), 0, 32, Slant.Rising);
    }

    private static void Hut(Canvas picture)
    {
        var pen = new Layer(0, CellY);
        // The nearer edges, from 29 on, are leaves. Straw needs a scatter value above b - 9, which
        // gets harder as b grows, so it lies thick by the shed and thins out towards the front.
        // Halving a makes the straws two units long.
        pen.Grid.Cells(1, 1, Surface.Of((a, b) => a > 28 || b > 28 ? Leaf1
            : Scatter.At(a / 2, b, 4, 9) > b - 9 ? (a + b) % 4 == 1 ? Gold1 : Straw : Scatter.At(a, b, 5, 9) == 0 ? Leaf2
                : Turf));
        // This picture covers the long side of the box below and has its size, 26 by 16. The fills
        // go from large to small: eaves, white frame, opening, shade at its top and straw at its
        // bottom.
        Canvas front = Blank(26, 16).Each((x, _, _) => x % 4 == 3 ? Red1 : Red2).Fill(0, 0, 26, 4, Red0)
            .Fill(3, 4, 20, 12, White).Fill(4, 5, 18, 11, Wood1).Fill(4, 5, 18, 3, Wood0).Fill(4, 14, 18, 2, Gold0);
        // The short side is 8 by 16, as deep and as high as the box.
        Canvas side = Blank(8, 16).Each((x, _, _) => x == 0 ? Stone3 : x % 3 == 0 ? Red0 : Red1)
            .Draw(Prop.Of("wwww\nwUVw\nwVVw\nwwww"), 3, 5);
        var roofing = new Roofing(Wood1, Hair3, Soil2, Soil3);
        // The ridge runs at b = 4 in height 20. The roof falls to 15 at b = 0 and to 14 at b = 11,
        // two units beyond the shed's front at 1 + 8 = 9. The red gable stands at a = 28, the
        // box's end at 2 + 26, and closes the triangle below the ridge.
        pen.AlongB(Rail(), 0, 30)
            .Solid(Wood0, grid => grid.Box(2, 1, 26, 8, 0, 16, Wood1, front, side)
                .Face(Red1, (28, 1, 15), (28, 9, 15), (28, 4, 20)))
            .Solid(Wood1, grid => grid.Face(Hair3, (3, 4, 20), (29, 4, 20), (29, 0, 15), (3, 0, 15))
                .Face(roofing.Facing(Facing.Left), (1, 4, 20), (29, 4, 20), (29, 11, 14), (1, 11, 14))
                .Floor(2, 3, 27, 2, Cream, 20))
            .Solid(Wood0, grid => grid.Box(2, 16, 4, 9, 0, 3, Water2, Wood3, Wood2)).DrawOn(picture);
    }

    /// <summary>One bar on short posts, at the foot of a picture as high as a wall.</summary>
    private static Canvas Rail()
    {
        // The bar takes rows 14 and 15 and the posts rows 12 to 17. The rows above stay blank, so
        // the animals behind can be seen.
        Canvas rail = Blank(30, RoomWalls.Height).Fill(0, 14, 30, 1, Wood5).Fill(0, 15, 30, 1, Wood1);
        foreach (int x in new[] { 0, 11, 22 })
            rail.Fill(x, 12, 1, 6, Wood3).Fill(x + 1, 12, 1, 6, Wood1).Fill(x, 12, 2, 1, Honey);
        return rail;
    }

    // Each fills its crop and brings what it lives with: nest and chick, carrot, mud, milk can, pond.
    private const string Hen = """
        ...q.q..........
        ..qRqRq.........
        ..qRRRq.....hh..
        ..oWWWo....hGgh.
        .oWWWWWo..hGhhgh
        oyWkWWWo..hghGgh
        YYWWWWWo.ohgGgh.
        .orrWWWwooWhggh.
        .qrWWWWWWWWwhh..
        ..oWWWWWWWWWwo..
        ..oWWWSWWWWSwo..
        ..oWWWSWWWSwwo..
        ..oWWWWSSSwwo...
        ...owwwwwwwo....
        ....ooyoyoo.....
        .zzz..y.y..ooo..
        zZYYzyy.yyoWWco.
        OkYYzz..ooWoWcoz
        zYYYYYz.oWWcoojz
        .zYyyz..zjccjYyz
        ..O.O....zyyyzz.
        """;

    /// <summary>
    /// 18 letters by 20 rows, so it fills columns 76 to 93 right up to the pig.
    /// </summary>
    private const string Rabbits = """
        ..oo..oo..........
        .oWPooWPo.........
        .oWPooWPo.........
        .oWPooWPo.........
        .oWPooWPo.........
        ..oWWWWWo.........
        .oWWWWWWWooooo....
        oWWWWWWWWwWWWWo...
        oWqWWWqWWwWWWWWo..
        oWqWWWqWwWWWWWwoo.
        oPWWpWWPwWWWWwwoWo
        .oWWWWWwWWWWwwwoWo
        ..oowwwWWWwWWwwoo.
        ..oWWWWWWwWWWwwo..
        .oWWoWWwoWWWwwo...
        ..oo.ooo.ooooo.H.H
        .......oooooo.HGH.
        ....oooOjOOOOoGGHH
        ...oOOOOOfOffogG..
        ....ooooooooo.....
        """;

    /// <summary>
    /// The digits are the patches on the skin, the snout and the mud, in the colours that Draw
    /// names.
    /// </summary>
    private const string Pig = """
        .oo.....oo.............
        opPo...oPpo............
        oppPoooPppooooooo......
        .oP1111PPo1111PPPoo..oo
        .o111PPPPP11PPPPPPPoo.p
        o11PPPPPPPPPPPPPPPPpopo
        oPkPPPPkPPPPPPPPPPPpoo.
        oPkooooPPPpPPPPPPPPppo.
        oPopppppoppPPPPP44Pppo.
        oPop2p2poPpPPPP4444ppo.
        .oopppppoppPPPPP44pppo.
        ..ooooooppPPPPPpppppo..
        ..33oppppppppppppppo3..
        .344oPPoppoooooPPppo43.
        3454oPpo22o444oPpo2o443
        3444o22ooo4454o22oo4443
        .3444oo44444444oo44543.
        ..3344455444444444433..
        ....333344444443333....
        ........3333333........
        """;

    /// <summary>
    /// Digit 2 marks the nostrils in the same pink as the pig's.
    /// </summary>
    private const string Cow = """
        .oj....jo..............
        .ojoooojo..............
        oooWWkkooo.............
        kkWWWkkkkko.oooooooo...
        ooWWWWkkoooooWWkkkWWoo.
        .oWkWWWWWoWWWWWkkkkWWwo
        .oWkWWkWWoRWWWWWkkWWWko
        .oWWWWkWwoRWkkWWWWWWkko
        oPPPPPPPwoRkkkkWWWWWkko
        oP2PP2PpoRWkkkkWWWWWwko
        oPPPPPppoRWWkkWWWWwwwoo
        .oppppooRWWWWWWWwwwwwok
        ..ooooYYowwwwwwwwPPwwok
        .....oYyoWwoSoooPPpWwo.
        .ttt..oooWwoSo.opooWwo.
        tWwSt...oWwoko..o.oWwo.
        .tSt....okko.o....okko.
        tWwSt....oo........oo..
        tBBbt..................
        tWwSt..................
        .ttt...................
        """;

    /// <summary>
    /// The last of the row: its 18 letters end at column 157.
    /// </summary>
    private const string Duck = """
        ....oooo..........
        ...oWWWWo.........
        ..oWWWWWwo........
        ..oWkWWWwo........
        oooWkWWWwo........
        OOOOWWWwo.......oo
        offfoWWwo......oWo
        .oooWWWwooooo.oWWo
        ..oWWWWWWWWWWoWWwo
        .oWWWWWSWWWWWWWwwo
        uoWWWWWSWWWWSWwwou
        uoWWWWWWSSSSwwwovu
        uVowWWWwwwwwwwoVvu
        uvUooooooooooozzvu
        uvvUUVvvvUVvvzYYzu
        uvzzvvvvvvvvOkYYzz
        uzYYzvvVUvvvvzYYYz
        OkYYzzzvvvvvUUzzzu
        .zYYYYzVvvvvvvUuu.
        ..UzzzUvvvvvuuu...
        ....uuuuuuuu......
        """;
}
