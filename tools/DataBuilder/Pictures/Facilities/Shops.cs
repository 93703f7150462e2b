/*
 * Paints two shop interiors, each followed by the loose furniture that belongs to it. Both methods
 * lay the floor on the sheet first, then decorate flat wall pictures, hand them to a square Layer
 * together with the counter and small things, and draw that as the background. Tables, shelves and
 * the till are built in layers of their own, cut out and placed from column 120 on, one below the
 * other. Shelf and Band serve the convenience store only.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The large rooms that sell something: canteen and convenience store.</summary>
public static class Shops
{
    /// <summary>
    /// Order and length matter, because the store picks goods by index: the coolers use the first
    /// six, the counter the last six and the boxes on a shelf the first three.
    /// </summary>
    private static readonly Colour[] Goods = [Red2, Leaf3, Gold2, Blue2, Wood4, Pink1, White];

    [Sheet("bill", 38)]
    internal static void Canteen(Canvas sheet)
    {
        // A half-transparent blush over brick gives a solid colour between the two, for every
        // other floor tile of 10 by 10.
        Colour terracotta = Blush.WithAlpha(120).Over(Brick1);
        Furniture.SquareFloor(sheet, Trim.Brick, (a, b) => (a / 10 + b / 10) % 2 == 0 ? Cream : terracotta);
        Canvas menu = RoomWalls.Left(2);
        for (int dish = 0; dish < 7; dish++)
        {
            // Each menu card takes five of its six columns, so the seventh ends at column 50 of
            // the 60. The honey area is one pixel smaller than the wood behind it, which leaves a
            // dark edge at the right and bottom. The lettering is two or three pixels tall in
            // turn.
            menu.Fill(10 + dish * 6, 4, 5, 9, Wood2).Fill(10 + dish * 6, 4, 4, 8, Honey)
                .Fill(11 + dish * 6, 5, 2, 2 + dish % 2, Wood0)
                .Fill(11 + dish * 6, 10, 2, 1, Red1);
        }

        Canvas hatch = RoomWalls.Right(2).Fill(5, 4, 50, 10, Crag0).Fill(5, 4, 50, 3, Stone0);
        // Cloth strips over the hatch: where x % 7 is 4 the cloth is one pixel high, which leaves
        // a slit, and where it is 1 the strip has its white line. Columns 5 to 10 thus form a
        // strip with white at 8, and 11 is the slit.
        for (int x = 5; x < 55; x++)
            hatch.Fill(x, 1, 1, x % 7 == 4 ? 1 : 4, x % 7 == 1 ? White : Red1);
        Canvas pot = Prop.Of("...W.W...\n....W....\n.kkkkkkk.\nkWjOOOjWk\nkWWwwwSsk\nkWwwwSSsk\n.kkkkkkk.");
        Canvas rice = Prop.Of("..WWW..\n.WWWWW.\n.WWWWw.\nnNNBBbn\n.nBBbn.\n..nnn..");
        Canvas trays = Prop.Of("..hhhh..\nhhLLHHhh\nhGHHHGgh\nhLGGGHGh\n.hhhhhh.");
        var counter = Surface.Of((across, down) => down == 0 ? Honey : across % 7 == 6 ? Wood2 : Wood3);
        Layer.Square().Walls(Trim.Brick, menu, hatch).Solid(Wood0, grid => grid.Box(5, 1, 50, 5, 0, 5, Wood5, counter, Wood2))
            .Stand(pot, 11, 4, 4).Stand(rice, 21, 4, 4).Stand(pot, 31, 4, 4).Stand(rice, 41, 4, 4).Stand(trays, 50, 4, 4)
            .Stand(Prop.Plant, 6, 54)
            .Put(Prop.Of("""
                ....W..W....d.d..
                .....W..W..d.d...
                ....W..W..d.d....
                ..qqqqqqqdqdqqq..
                .qjjGjjWWjjjPjjq.
                qWjGGjjWYjjPPPjWq
                qRWWWWWWWWWWWWWrq
                .qRRRRRRRRRRrrrq.
                .qRWRWRWRWRWrwrq.
                ..qRRRRRRRrrrrq..
                ...qqRRRrrrrqq...
                .....qqqqqqq.....
                """), 51, -19).DrawAsBack(sheet);

        // The legs are six high and the table top spans heights 5 to 7, so they meet with an
        // overlap of one.
        Canvas leg = Blank(2, 6).Fill(Wood1);
        var table = new Layer(-6, 8);
        table.Shade(0, 0, 11, 23).Stand(leg, 1, 21).Stand(leg, 8, 21).Stand(leg, 8, 2)
            .Solid(Wood1, grid => grid.Box(0, 0, 9, 22, 5, 7, Surface.Of((a, b) => a == 8 || b == 21 ? Honey : Wood5), Wood3,
                Wood2))
            .Stand(Prop.Of(".qqqqq.\nqjGjPjq\nqRWWWrq\n.qRrrq.\n..qqq.."), 6, 7, 7)
            .Stand(Prop.Of("..sssss..\n.sWWeeOs.\nsNWWeeeNs\n.sNNNNNs."), 6, 18, 7);
        // The table's cut is 26 rows high, so the stool begins at row 26, directly below it.
        sheet.Draw(table.Cut(0, 0, 36, 26), 120, 0).Draw(Prop.Of("""
            ...qqqqqq...
            .qqQQQRRRqq.
            .qRRRRRRRrq.
            ..qrrrrrrq..
            ..sqqqqqqs..
            ..s..St..s..
            ..t..St..t..
            .....St.....
            .....tt.....
            """), 120, 26);
    }

    [Sheet("bill", 44)]
    internal static void ConvenienceStore(Canvas sheet)
    {
        // The mat covers 46 to 54 by 27 to 41, with a darker border one pixel wide; the rest is a
        // chequer of 10-pixel tiles.
        Furniture.SquareFloor(sheet, Trim.Violet, (a, b) => a is > 45 and < 55 && b is > 26 and < 42 ? a is 46 or 54
            || b is 27 or 41 ? Violet1 : Violet2
            : (a / 10 + b / 10) % 2 == 0 ? Paper : Snow0);
        Canvas coolers = Blank(44, 11).Fill(Stone0);
        for (int door = 0; door < 4; door++)
        {
            // Each door takes 11 columns: nine of glass and a frame pixel on either side.
            coolers.Fill(1 + door * 11, 1, 9, 9, Water3);
            for (int bottle = 0; bottle < 6; bottle++)
            {
                // Six bottles stand in two rows of three, one colour to a row. Bottle 4 behind
                // door 1 lies at x = 1 + 11 + 3 = 15 and y = 6, in Goods[3]. The fourth door
                // repeats the first one's colours, since 6 % 6 is 0.
                coolers.Fill(1 + door * 11 + bottle % 3 * 3, 2 + bottle / 3 * 4, 2, 3,
                    Step(Goods[(door * 2 + bottle / 3) % 6], -1));
            }
        }

        // Thirteen rows high and drawn at row 5, the entrance ends exactly at the foot of the
        // 18-row wall.
        Canvas entrance = Blank(15, 13).Fill(Violet0).Fill(1, 1, 6, 12, Water2).Fill(8, 1, 6, 12, Water2)
            .Line(2, 5, 5, 2, White).Line(9, 5, 12, 2, White).Fill(1, 7, 6, 1, Gold2).Fill(8, 7, 6, 1, Gold2);
        Canvas basket = Prop.Of("...kkk...\n..k...k..\nqqqqqqqqq\nqRWRWRWrq\n.qRRRRrq.\n.qRWRWrq.\n..qqqqq..");
        // The band fills rows 0 to 5 of a wall, so coolers and window start below it. The
        // counter's goods change every three columns, and its last column, 15, reaches index 6,
        // the end of Goods. The second basket is raised by 3 to make a stack.
        Layer.Square().Walls(Trim.Violet, Band(RoomWalls.Left(2))
            .Draw(coolers, 10, 6), Band(RoomWalls.Right(2).DrawWindow(27, 7, 14, 7)).Draw(entrance, 43, 5))
            .Solid(Stone0, grid => grid.Box(8, 1, 16, 5, 0, 6, Surface.Of((a, b) => b is 0 or 4 ? White : Goods[a / 3 + 1]),
                Blue2, Blue1))
            .Stand(basket, 55, 22).Stand(basket, 55, 22, 3)
            .Put(Prop.Of("""
                .iiiiiiiiiiiiiiiii.
                iWWWWWWWWWWWWWWWWWi
                iWWWyWWWmmmWWmWmWWi
                iWWYYyWWWWmWWmWmWWi
                iWWYYyWWmmmWWmmmWWi
                iWYYYyyWmWWWWWWmWWi
                iWWWzWWWmmmWWWWmWWi
                iWWWWWWWWWWWWWWWWWi
                .iiiiiiiiiiiiiiiii.
                """), 50, -19).DrawAsBack(sheet);

        // These patterns are 18 columns wide, like the front of a shelf. A cut shelf is 28 rows
        // high, hence the offsets 0 and 28, and 56 for the till.
        sheet.Draw(Shelf(Prop.Of(".RR.YY.HH.OO.pp.RR\n.RW.YW.HW.OW.pW.RW\n.rr.yy.GG.ff.pp.rr")), 120, 0)
            .Draw(Shelf(Prop.Of(".OOO.OOO.BBB.ppp..\n.jjj.jjj.BWB.pWp..\n.fff.fff.BBB.ppp..")), 120, 28);
        var till = new Layer(-21, 10);
        till.Solid(Violet0, grid => grid.Box(0, 0, 14, 7, 0, 6, Honey,
                Surface.Of((_, down) => down == 2 ? White : Violet1), Violet1))
            .Stand(Prop.Of("""
                ...kkkkkk.
                ...kHLHLk.
                ..kkkkkkkk
                .kWWWWWWSk
                kWRWbWbwSk
                kwwwwwwSsk
                kSSkkSSssk
                .kkkkkkkk.
                """), 8, 5, 5);
        sheet.Draw(till.Cut(0, 0, 24, 22), 120, 56);
    }

    /// <summary>A low shelf that runs along B, with two rows of goods and boxes on top.</summary>
    private static Canvas Shelf(Canvas goods)
    {
        // The goods are three rows high and stand right on the boards: rows 2 to 4 above the one
        // at 5, and the mirrored copy in rows 7 to 9 above the one at 10.
        Canvas front = Blank(18, 11).Fill(Crag1)
            .Fill(0, 0, 18, 1, Stone3).Fill(0, 5, 18, 1, White).Fill(0, 10, 18, 1, Stone3)
            .Draw(goods, 0, 2).Draw(goods.Mirrored(), 0, 7);
        return new Layer(-10, 15).Shade(0, 0, 9, 19).Solid(Stone0, grid =>
        {
            // The front goes on the face along B, which is 18 long like the picture. The three
            // boxes begin at 1, 7 and 13 and rest at height 11, on the shelf's top.
            grid.Box(0, 0, 6, 18, 0, 11, White, Surface.Of((_, down) => down is 2 or 3 ? Violet2 : Stone3), front);
            for (int box = 0; box < 3; box++)
                grid.Box(1, 1 + box * 6, 3, 4, 11, 14, Step(Goods[box], 1), Goods[box], Step(Goods[box], -1));
        }).Cut(0, 0, 30, 28);
    }

    /// <summary>The shop's colours along the top of a wall.</summary>
    private static Canvas Band(Canvas wall) =>
        wall.Fill(0, 0, wall.Width, 6, Violet1).Fill(0, 0, wall.Width, 1, Violet0).Fill(0, 3, wall.Width, 1, Gold2);
}
