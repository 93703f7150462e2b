/*
 * Paints five free-standing structures, each from the ground up: the paving first, then a Layer
 * with blocks, upright pictures and details. A Layer takes the same starting row as its paving, or
 * the structure would stand beside its slab. Fountain, incinerator and toilets are drawn straight
 * onto their sheet, over the paving. The drinks machines and the school shop stand on a cell at
 * row 0 and would rise above the sheet's edge, so they are cut out and placed beside the paving at
 * column 60.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>What stands free on a paved cell: fountain, drinks machine, shop, incinerator and toilets.</summary>
public static class SmallBuildings
{
    /// <summary>A long sink with running taps, and a basin with a jet to drink from.</summary>
    [Sheet("bill", 2)]
    internal static void DrinkingFountain(Canvas sheet)
    {
        Prop.Paving(sheet, 26);
        // The puddle is painted on the slabs before the layer goes on, so that the fountain covers
        // it where they overlap.
        sheet.Ellipse(33, 42, 13, 5, Water2).Fill(36, 43, 4, 1, Water3);
        var tiles = Surface.Of((_, down) => down == 0 ? Stone1 : Snow0);
        // Seen from above, the basin is 7 by 24: a white rim two wide along the outer side and one
        // wide at both ends, and darker water in the two columns next to the back wall.
        var basin = Surface.Of((a, b) => a > 4 || b is < 1 or > 22 ? White : a < 2 ? Water1 : Water2);
        var place = new Layer(0, 26);
        // A tiled wall of height 19, two feet and the trough. The feet reach height 4 and the
        // trough begins at 3, so no gap shows between them.
        place.Shade(1, 4, 13, 25).Solid(Stone0, grid => grid.Box(1, 4, 2, 24, 0, 19, White, Stone2, tiles)
            .Box(3, 5, 4, 3, 0, 4, Stone1, Stone2, Stone1).Box(3, 24, 4, 3, 0, 4, Stone1, Stone2, Stone1)
            .Box(3, 4, 7, 24, 3, 7, basin, Stone2, Stone1));
        Canvas tap = Prop.Of("""
            .rrr...
            ..t....
            ttttt..
            tWWWSt.
            tsstWst
            .tt.tst
            ....WV.
            ....WV.
            ....WV.
            ...WUVW
            """);
        // The trough runs from 4 to 28 along B, so the taps stand 8 apart with 4 left at either
        // end, level with its rim at height 7.
        foreach (int b in new[] { 8, 16, 24 })
            place.Stand(tap, 5, b, 7);
        place.Stand(Prop.Of("""
            .....vvv.......
            ....vWWUv..V...
            ...vWvvvUv.....
            ...vWv..vUv..V.
            ...vUv..vUv....
            ..tvUvtttVv....
            .tWtStWWUVWt...
            tWVtStVVWVVwt..
            tWVVvvvvVVwwt..
            .tWWWWWwwwSt...
            ..ttwSSSstt....
            ....twSst......
            ....twSst......
            ....twSst......
            ....twSst......
            ...twwSSst.....
            ....ttttt......
            """), 24, 7).DrawOn(sheet);
    }

    [Sheet("bill", 7)]
    internal static void VendingMachine(Canvas sheet)
    {
        Prop.Paving(sheet, 0);
        // One front serves both machines: 14 columns wide like each block and 19 rows high.
        Canvas front = Prop.Of("""
            QQQQQQQQQQQQQQ
            RWWRWWWWWWRWWR
            RRRRRRRRRRRRRR
            RUUUUUUUUUUUUR
            RUSSUSSUSSUSSR
            RUbbUOOUGGUrrR
            RUbbUOOUGGUrrR
            RttttttttttttR
            RUUUUUUUUUUUUR
            RUSSUSSUSSUSSR
            RUeeUppUYYUmmR
            RUeeUppUYYUmmR
            RttttttttttttR
            RRRRRRRRRRRRRR
            RWWWWWWRRRkYRR
            RRRRRRRRRRSSRR
            RRkkkkkkkRRRRR
            RRkttttkkRRRRR
            rrrrrrrrrrrrrr
            """);
        // A slanting stripe two pixels thick that sinks by one row every two columns: rows 8 and 9
        // at column 0, rows 10 and 11 at column 4.
        var side = Surface.Of((across, down) => down - across / 2 is 8 or 9 ? Stone3 : Red1);
        // Pairs each red with the blue of the same step, so light and shade survive the exchange;
        // the red drinks in the window turn blue as well.
        const string Blue = "red0=navy red1=blue1 red2=blue2 red3=blue3";
        var machines = new Layer(0, 0);
        // The blue machine is 19 high and takes the front as it is. The red one is 21 high, so the
        // front is set two rows down on a plain red ground. They meet at 15, since 1 + 14 = 15.
        machines.Shade(1, 1, 28, 10)
            .Solid(Navy, grid => grid.Box(1, 1, 14, 6, 0, 19, Blue3, front.Mirrored().Recoloured(Blue), Blue1))
            .Solid(Red0, grid => grid.Box(15, 1, 14, 6, 0, 21, Red3, Blank(14, 21).Fill(Red2).Draw(front, 0, 2), side))
            .Stand(Prop.Of(".ttttt.\ntWWWWwt\ntWkkwSt\ntWWWwSt\ntWGGwSt\ntWGGwSt\ntWWWwSt\n.ttttt."), 5, 15);
        // The cut starts 20 rows above the layer's origin, because the machines rise that far over
        // a cell that begins at row 0.
        sheet.Draw(machines.Cut(14, -20, 46, 40), 60, 0);
    }

    /// <summary>A stall with three buns on the counter, under a short awning that leaves them in sight.</summary>
    [Sheet("bill", 30)]
    internal static void SchoolShop(Canvas sheet)
    {
        Prop.Paving(sheet, 0);
        // The counter's front: a light edge on top, then planks five columns wide with a dark
        // joint in each sixth.
        var boards = Surface.Of((across, down) => down == 0 ? Butter : across % 6 == 5 ? Wood2 : Wood3);
        Canvas goods = Furniture.Shelves(26, 3, Wood3, Red2, Blue2, White, Gold2, Leaf3, Pink1);
        Canvas bread = Prop.Of("..eeee..\n.ejjOOe.\nejcjOOfe\neOjOOffe\n.eeeeee.");
        var stall = new Layer(0, 0);
        // Goods at the back are 16 high and the counter in front only 6, so the shelves show above
        // it. The buns are one picture in three colourings; cream is in neither exchange, so the
        // light spot stays the same.
        stall.Shade(2, 1, 28, 17).Solid(Wood0, grid => grid.Box(2, 1, 26, 4, 0, 16, Wood5, goods, Wood2))
            .Solid(Wood0, grid => grid.Box(2, 7, 26, 7, 0, 6, Cream, boards, Wood2))
            .Stand(bread, 8, 12, 5).Stand(bread.Recoloured("wood4=leaf3 honey=leaf4 wood3=leaf2 wood2=leaf1"), 16, 12, 5)
            .Stand(bread.Recoloured("wood4=pink1 honey=pink2 wood3=pink0 wood2=red0"), 24, 12, 5)
            .Solid(Red0, grid =>
            {
                // Four strips, each two deep, make up the awning from back to front and end at 8,
                // just past the counter's rear edge at 7.
                for (int step = 0; step < 4; step++)
                {
                    // Whole-number division lowers the awning by one at every second strip: 17 to
                    // 20 for steps 0 and 1, 16 to 19 for steps 2 and 3. Top and front both change
                    // colour every four columns, so the stripes run on over the edge. It is 28
                    // wide over a stall of 26, one more on either side.
                    grid.Box(1, step * 2, 28, 2, 17 - step / 2, 20 - step / 2,
                        Surface.Of((a, _) => a / 4 % 2 == 0 ? Red2 : White),
                        Surface.Of((across, down) => down > 2 && across % 4 is 0 or 3 ? Colour.None
                            : across / 4 % 2 == 0 ? Red1 : Stone3), Red1);
                }
            })
            .Stand(Prop.Of("""
                ..zzzzz..
                .zZZYYYz.
                zZzYYYzyz
                zZYzYzYyz
                zYzzzzzyz
                zYYYzYYyz
                zYzzzzzyz
                .zYYzyyz.
                ..zzzzz..
                """), 23, 3, 19);
        // As with the drinks machines, the cut begins above the origin, here by 22 rows, to take
        // in the awning and the sign.
        sheet.Draw(stall.Cut(5, -22, 55, 48), 60, 0);
    }

    /// <summary>A brick oven with fire behind its open door, smoke over the chimney, and the rubbish that waits.</summary>
    [Sheet("bill", 33)]
    internal static void Incinerator(Canvas sheet)
    {
        Prop.Paving(sheet, 24);
        Surface bricks = Prop.Bricks(Skin1, Red3, Skin0);
        // The bricks are copied pixel by pixel onto a canvas so that the oven's mouth can be drawn
        // over them. The mouth fills rows 3 to 12 and thus fits the face, which is 14 high.
        Canvas front = Blank(19, 16).Each((x, y, _) => bricks[x, y]).Draw(Prop.Of("""
            ..ttttttt..
            .tkkkkkkkt.
            tkkkRkkkkkt
            tkkRRkkRkkt
            tkROORRRkkt
            tkROYORORkt
            tROYYYOYORt
            tROYZZYYORt
            tOYZZWZZYOt
            ttttttttttt
            """), 5, 3);
        // The chimney's face is four wide and twelve high: two sooty rings at rows 2 and 9, and
        // one lighter column.
        var pipe = Surface.Of((across, down) => down is 2 or 9 ? Soot : across == 1 ? Stone2 : Stone1);
        Canvas smoke = Prop.Of("""
            ..............WWW.........
            ........WWW..WWWWWW...WW..
            .....WWWWWWWWWWWWWWw.WWWw.
            ...WWWWWWWwWWWWWWwww..ww..
            ..WWWwwWWwwwwWWwwwS.......
            .wWwwSSwwwSSwwwSS.........
            .wwSS..SSS................
            wwS.......................
            SS........................
            """);
        var place = new Layer(0, 24);
        // Firelight on the ground, starting at 15 where the oven's front ends (5 + 10). It is
        // strongest in the three rows nearest the oven and leaves two columns fainter at either
        // side.
        place.Grid.Floor(11, 15, 12, 6, Surface.Of((a, b) => b < 3 && a is > 1 and < 10 ? Gold2 : Honey));
        // The blocks are stacked by height: oven to 14, slab to 15, chimney to 27 and its cap to
        // 28. The cap starts one unit before the chimney and is two wider, so it juts out all
        // round.
        place.Solid(Wood0, grid => grid.Box(5, 5, 19, 10, 0, 14, Stone1, front, Prop.Bricks(Skin0, Soil1, Soil0))
                .Box(5, 5, 19, 10, 14, 15, Stone1, Stone0, Soot))
            .Solid(Soot, grid => grid.Box(9, 9, 4, 4, 15, 27, Soot, pipe, Stone0).Box(8, 8, 6, 6, 27, 28, Soot, Stone2, Stone1))
            .Put(smoke, 29, 0)
            .AlongB(Blank(6, 9).Fill(Soot).Fill(1, 1, 4, 7, Stone1).Fill(1, 4, 2, 1, Stone3), 21, 21, 1)
            .Stand(Prop.Of("""
                ...u.u...
                ...uUu...
                ..uuvuu..
                .uUUVVVu.
                uUWUVVVvu
                uUUVVVvvu
                uVVVVvvvu
                .uuuuuuu.
                """), 28, 11)
            .Stand(Prop.Of("""
                ..W.Wc...
                .tWcWWWt.
                tSwWcWSst
                tttttttt.
                .twSwSst.
                .twSwSst.
                .twSwSst.
                .twSwSst.
                ..ttttt..
                """), 6, 25)
            .DrawOn(sheet);
    }

    /// <summary>A tiled block with a flat roof, a door for each, and the two figures on its sign.</summary>
    [Sheet("bill", 42)]
    internal static void Toilets(Canvas sheet)
    {
        Prop.Paving(sheet, 19);
        // White above, tiles from row 10 down. Joints fall where x % 3 is 2 or y % 3 is 0, so each
        // tile is two pixels square.
        Canvas front = Blank(24, 16).Each((x, y, _) => y < 10 ? White : x % 3 == 2 || y % 3 == 0 ? Water3 : Water2);
        // The doors cover columns 2 to 9 and 14 to 21, which leaves two free at either end of the
        // 24.
        foreach ((int x, Colour door) in new[] { (2, Blue1), (14, Red1) })
        {
            // The frame goes down first and the door over it, one pixel in from the left, right
            // and top but not at the foot, where both reach the last row.
            front.Fill(x, 3, 8, 13, Palette.Outline(door)).Fill(x + 1, 4, 6, 12, door).Fill(x + 1, 4, 6, 1, Step(door, 1))
                .Fill(x + 3, 6, 2, 2, White).Fill(x + 5, 11, 1, 2, Gold2);
        }

        // The side repeats the front's tile rule in darker colours, so the rows of tiles meet at
        // the corner. Its two windows keep three columns from either end.
        Canvas side = Blank(19, 16).Each((x, y, _) => y < 10 ? Snow0 : x % 3 == 2 || y % 3 == 0 ? Water2 : Water1)
            .Fill(3, 3, 5, 4, Navy).Fill(4, 4, 3, 2, Water3).Fill(11, 3, 5, 4, Navy).Fill(12, 4, 3, 2, Water3);
        // On a roof of 26 by 21 this gives a white rim two wide, and inside it a darker strip two
        // wide along the sides where a and b are low, as the rim's shadow.
        var roof = Surface.Of((a, b) => a is < 2 or > 23 || b is < 2 or > 18 ? White : a < 4 || b < 4 ? Stone1 : Stone2);
        // The roof starts one unit before the walls and is two larger each way, so it juts out by
        // one all round. It begins at 15 while the walls reach 16, which closes the seam.
        new Layer(0, 19).Shade(3, 4, 26, 22).Solid(Navy, grid => grid.Box(3, 4, 24, 19, 0, 16, White, front, side)
                .Box(2, 3, 26, 21, 15, 17, roof, Water1, Water0))
            .Stand(Prop.Of("""
                .nnnnnnnnnnnnnnnnnnn.
                nWWWWWWWWWWWWWWWWWWWn
                nWWWbbbWWWSWWWrrrWWWn
                nWWWbbbWWWSWWWrrrWWWn
                nWWWWWWWWWSWWWWWWWWWn
                nWWbbbbbWWSWWWrrrWWWn
                nWWbbbbbWWSWWrrrrrWWn
                nWWbbbbbWWSWWrrrrrWWn
                nWWWbbbWWWSWrrrrrrrWn
                nWWWbWbWWWSWWWrWrWWWn
                nWWWbWbWWWSWWWrWrWWWn
                nwwwwwwwwwwwwwwwwwwwn
                .nnnnnnnnnnnnnnnnnnn.
                ....nn.........nn....
                """), 16, 15, 16)
            .DrawOn(sheet);
    }
}
