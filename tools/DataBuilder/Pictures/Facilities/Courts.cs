/*
 * Draws two sheets, the swimming pool and the basketball court with its equipment. Both start with
 * a floor whose colour is worked out for each unit from its place (a, b), where the first matching
 * rule wins, so the order of the rules is part of the picture. Upright things are then drawn over
 * the floor or into areas of their own beside it. TiledWall serves the pool and Hoop the court.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>Places for sport: swimming pool and basketball court.</summary>
public static class Courts
{
    /// <summary>
    /// The side of two cells in floor units. Fixed numbers below, such as the court's middle at
    /// 29.5 and 14.5, count on 30 units to a cell.
    /// </summary>
    private const int Square = 2 * Grid.CellUnits;

    [Sheet("bill", 18)]
    internal static void SwimmingPool(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 120, 59), 30, 0).Cells(2, 2, Surface.Of((a, b) =>
        {
            // The distance to the nearest edge: 0 is the kerb, 1 to 4 are chequered tiles, 5 and 6
            // a white border, and the basin starts at 7.
            int rim = Math.Min(Math.Min(a, b), Math.Min(Square - 1 - a, Square - 1 - b));
            if (rim < 7)
                return rim > 4 ? White : rim == 0 ? Stone1 : (a / 5 + b / 5) % 2 == 0 ? Cream : Soil3;
            // At the two far sides the basin's inner wall shows, units 7 to 9, with a dark line at
            // 10 where it meets the water.
            if (a < 11 || b < 11)
                return a < 10 || b < 10 ? (a + b) % 6 == 1 ? Water3 : Water2 : Water0;
            // Ropes part the lanes, changing between white and red every 4 units.
            if (a is 24 or 25 or 39 or 40)
                return b % 8 < 4 ? White : Red2;
            // Light plays on the water in a net of lines.
            return Math.Abs(Scatter.Soft(a, b, 4, 6, Square)) < 0.07 ? Water2
                : a is 17 or 31 or 46 && b is > 14 and < 48 ? Lake0 : Water1;
        }));
        Layer back = Layer.Square().Walls(TiledWall(), TiledWall());
        // The starting blocks are 5 wide, so their middles lie at 17, 31 and 46, the same units as
        // the dark lines on the pool's floor.
        foreach (int a in new[] { 15, 29, 44 })
            back.Solid(Navy, grid => grid.Box(a, 3, 5, 4, 0, 3, White, Blue2, Blue1));
        Canvas rail = Prop.Of(".tttt..\ntWWWWt.\ntWttWt.\ntWt.Wt.\nttt.Wt.\n....Wt.\n....Wt.\n...UUUU");
        Canvas lifeguardsChair = Prop.Of("""
            .....qqqqq.....
            ...qqWRRWRqq...
            ..qWWRRRWWRrq..
            .qWWRRRRWWwrrq.
            qWWWRRRRWWwwrrq
            .qq.qq.t.qq.qq.
            .......t.......
            ....nn.t.......
            ....nNnt.......
            ....nNBnnn.....
            ....nBNNNBn....
            .....nnnnn.....
            .....Wt.Wt.....
            .....WWWWt.....
            ....Wt..Wt.....
            ....WWWWWWt....
            ....Wt...Wt....
            """, "N=gold3 B=gold2 n=wood1");
        back.Stand(lifeguardsChair, 4, 22).Stand(rail, 8, 39, -2).Stand(rail, 8, 45, -2)
            .Stand(Prop.Of("..qqqqq..\n.qRRWWRq.\nqWWqqqRRq\nqWWvvvRrq\n.qRRWWrq.\n..qqqqq.."), 49, 47).DrawAsBack(sheet);
        // The shower stands in the corner.
        sheet.Fill(59, 67, 1, 19, White).Fill(60, 67, 1, 19, Stone1).Fill(54, 66, 7, 1, White).Fill(53, 67, 5, 2, Stone1)
            .Fill(58, 77, 4, 2, Red1);
        // Drops of water below the shower head.
        foreach ((int x, int y) in new[] { (53, 70), (55, 71), (57, 70), (54, 74), (56, 75), (53, 78), (57, 79) })
            sheet.Fill(x, y, 1, 2, Water1);

        Swimmers.Draw(sheet.Part(120, 0, 23, 100));
    }

    [Sheet("bill", 36)]
    internal static void BasketballCourt(Canvas sheet)
    {
        new Grid(sheet.Part(0, 0, 90, 44), 0, 0).Cells(2, 1, Surface.Of((a, b) =>
        {
            int rim = Math.Min(Math.Min(a, b), Math.Min(Square - 1 - a, Grid.CellUnits - 1 - b));
            // Measuring from the nearer end marks the area below both hoops with one test: 15
            // units deep, b from 9 to 20.
            bool isKey = Math.Min(a, Square - 1 - a) < 15 && b is > 8 and < 21;
            bool isLine = rim == 2 || rim > 2 && (a is 29 or 30 || isKey && (b is 9 or 20 || a is 14 or 45));
            if (isLine || rim < 2)
                return isLine ? White : rim == 0 ? Red0 : Red2;
            if (isKey || double.Hypot(a - 29.5, b - 14.5) < 6)
                return Red2;
            // Up to 10 units from the end only the distance to the middle line counts, beyond that
            // a circle does, which gives a straight-sided arch. At a = 20 it reaches from b = 10
            // to 19.
            bool isNearHoop = double.Hypot(Math.Max(0, Math.Min(a, Square - 1 - a) - 10), b - 14.5) < 11;
            // Boards are 5 units wide with a seam on the last. Their joints come every 20 units
            // and shift with each board: at 0, 20 and 40 on the first, at 9, 29 and 49 on the
            // second.
            return isNearHoop ? Wood4 : b % 5 == 4 || (a + b / 5 * 11) % 20 == 0 ? Wood5 : Honey;
        })).Ring(30, 15, 6, White);
        sheet.Draw(Prop.Of("..ooo..\n.ojoOo.\noOOoOfo\nooooooo\noOOoffo\n.oOofo.\n..ooo.."), 19, 15);
        Hoop(sheet.Part(90, 0, 16, 37), isFront: true);
        Hoop(sheet.Part(106, 0, 16, 37), isFront: false);

        // A cart full of balls.
        Canvas ball = Prop.Of(".ddd.\ndjOOd\ndOdfd\ndOffd\n.ddd.");
        // The cut keeps the cart within 18 by 16, as the bench's area starts directly below it.
        sheet.Draw(new Layer(-22, 8).Solid(Navy, grid => grid.Box(0, 0, 8, 6, 0, 5, Navy, Blue2, Blue1))
            .Stand(ball, 3, 3, 4).Stand(ball, 7, 3, 3).Cut(0, 0, 18, 16), 122, 0);

        Canvas bench = sheet.Part(122, 16, 20, 12);
        new Grid(bench, -21, 4).Box(0, 0, 13, 3, 2, 4, Wood5, Wood3, Wood2);
        bench.Fill(6, 8, 1, 2, Wood2).Fill(17, 10, 1, 1, Wood2);
        Furniture.Outline(bench, Wood0);
    }

    /// <summary>
    /// 60 long for a whole side of the pool, with a joint every 6 units.
    /// </summary>
    private static Canvas TiledWall()
    {
        Canvas wall = Blank(60, 8).Fill(Blue1).Fill(0, 0, 60, 1, Navy).Fill(0, 1, 60, 1, White).Fill(0, 7, 60, 1, Navy);
        for (int x = 5; x < 60; x += 6)
            wall.Fill(x, 2, 1, 5, Blue2);
        return wall;
    }

    /// <summary>A post with board and basket; the board's painted side looks to the lower right or away.</summary>
    private static void Hoop(Canvas picture, bool isFront)
    {
        picture.Fill(7, 14, 2, 21, Stone1).Fill(8, 14, 1, 21, Stone0).Fill(5, 34, 6, 2, Stone0);
        Canvas board = Blank(14, 10).Fill(isFront ? White : Stone3);
        if (isFront)
            board.Frame(4, 3, 6, 5, Red2);
        else
            board.Frame(4, 3, 6, 5, Red2).Fill(6, 5, 2, 5, Stone1);
        // Seen from behind, the basket is drawn before the board, which then covers part of it.
        if (!isFront)
            picture.Draw(Prop.Of("rrrrrr\ntWtWWt\n.tWtWt\n.tWWt.\n..tt.."), 1, 17);
        picture.DrawWall(board, 1, 16, Slant.Rising);
        Furniture.Outline(picture, Stone0);
        // Seen from the front, the basket comes last: it hangs before the board and stays out of
        // the outlining above.
        if (isFront)
            picture.Draw(Pattern.Draw("""
                .rrrrrr.
                rRwwwwRr
                .rrrrrr.
                .w.ww.w.
                ..w..w..
                ..wwww..
                """, "r=wood4 R=wood3 w=white"), 6, 14);
    }
}
