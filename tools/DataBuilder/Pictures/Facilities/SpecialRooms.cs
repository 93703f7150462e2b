/*
 * Paints five classrooms, all in the same order: the square floor, then a back layer with walls
 * and tall furniture, then one desk and one seat handed to Furniture.Workplace. That order
 * matters, because each step paints over the one before. A room's Trim goes to both its floor and
 * its walls and must be the same for the two. Fill changes the canvas it is called on and also
 * returns it, so pictures can be built in chains as well as in loops.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>Rooms of 2x2 cells with four places to work: computers, science, music, art and home economics. Each has its own
/// floor, walls, tables and seats, and something large at the back that tells what it is.</summary>
public static class SpecialRooms
{
    /// <summary>
    /// The level of a tabletop. Things that lie on a table are placed from it, so they follow when
    /// the table height changes.
    /// </summary>
    private const int Top = Furniture.TableHeight;

    /// <summary>
    /// Ten-unit tiles, a wall screen with a chart, a rack and a printer at the back; the desk
    /// carries a monitor and a keyboard.
    /// </summary>
    [Sheet("bill", 24)]
    internal static void ComputerRoom(Canvas sheet)
    {
        Furniture.SquareFloor(sheet, Trim.Blue, (a, b) => (a / 10 + b / 10) % 2 == 0 ? Snow0 : Frost0);
        Canvas left = RoomWalls.Left(2).Fill(12, 3, 34, 11, Soot).Fill(13, 4, 32, 9, Blue1).Fill(13, 4, 32, 2, Blue2)
            .Fill(16, 7, 10, 1, White).Fill(16, 9, 14, 1, Water3).Fill(16, 11, 7, 1, Water3)
            .Draw(Prop.Of("......YY\n...HH.YY\n...HH.YY\nQQ.HH.YY\nQQ.HH.YY"), 34, 7);
        // Lamps sit at x = 2 and 4 in rows 2, 6, 10 and 14. The sum x + y is 8 for just one of
        // these eight, x = 2 in row 6, which gives a single red lamp among green ones.
        Canvas rack = Blank(9, 16).Each((x, y, _) => y % 4 == 0 || x is 0 or 8 ? Stone0
            : y % 4 == 2 && x is 2 or 4 ? x + y == 8 ? Red2 : Leaf3 : Soot);
        // The rack's face is 9 by 16, the same as the width and height of its box. The printer's
        // upper box starts at level 6, where the lower one ends.
        Layer.Square().Walls(Trim.Blue, left, RoomWalls.Windows(17, 31, 45))
            .Solid(Soot, grid => grid.Box(3, 1, 9, 5, 0, 16, Stone1, rack, Stone0))
            .Solid(Stone0, grid => grid.Box(1, 49, 6, 8, 0, 6, White, Stone3, Stone2)
                .Box(1, 50, 4, 6, 6, 9, Stone1, Stone2, Stone0))
            .DrawAsBack(sheet);

        Canvas screen = Blank(11, 8).Fill(Soot).Fill(1, 1, 9, 6, Blue1).Fill(2, 2, 5, 4, Water3).Fill(2, 2, 5, 1, Water1)
            .Fill(8, 2, 1, 1, Gold2);
        Layer desk = Furniture.Table(White, Stone2, Stone1, Stone0).AlongB(screen, 2, 13, Top - 2);
        // A flat patch at the height of the tabletop, painted after the table because the table's
        // own top would cover it.
        desk.Grid.Floor(5, 4, 2, 8, Stone1, Top);
        Furniture.Workplace(sheet, desk, Furniture.SwivelChair("o=wood1 1=gold3 2=gold2 3=wood4"));
    }

    /// <summary>
    /// The left wall holds the chart, the right side a cabinet of jars with a skeleton in the front
    /// corner; a flask stands on the table.
    /// </summary>
    [Sheet("bill", 35)]
    internal static void ScienceRoom(Canvas sheet)
    {
        Furniture.SquareFloor(sheet, Trim.Green, (a, b) =>
            (a / 15 + b / 15) % 2 == 0 ? Stone3 : Paper);
        // The table of the elements.
        Colour[] groups = [Red2, Gold2, Leaf2, Water1, Blue2, Pink1, Violet1];
        Canvas left = RoomWalls.Left(2).Fill(18, 3, 36, 11, Stone0).Fill(19, 3, 34, 10, White);
        for (int column = 0; column < 11; column++)
        {
            // Columns 1 to 6 begin a row lower, which leaves the gap at the top that the table is
            // known by. The eleven columns share seven colours by whole division: column 4 gets 28
            // / 11 = 2, Leaf2, and column 10 gets 70 / 11 = 6, the last one, so the index stays in
            // range.
            for (int row = column is > 0 and < 7 ? 1 : 0; row < 3; row++)
                left.Fill(20 + column * 3, 4 + row * 3, 2, 2, groups[column * groups.Length / 11]);
        }

        Canvas jars = Blank(26, 16).Fill(Stone3).Fill(1, 1, 24, 6, Stone0).Fill(1, 8, 24, 6, Stone0);
        for (int jar = 0; jar < 8; jar++)
        {
            // Four jars to a shelf, six columns apart. Jar 5 goes to column 8, row 9, as a narrow
            // bottle, since 5 % 3 is not 0, and its "1" becomes Pink1. A jar is five rows high and
            // so ends on the last row of its shelf, 6 or 13.
            jars.Draw(Prop.Of(jar % 3 == 0 ? ".ff.\nUUUU\n1111\n1W11\n1111"
                : ".UU.\n.UU.\n.11.\n1111\n1111", "1=" + Name(groups[jar % 6])),
                2 + jar % 4 * 6, 2 + jar / 4 * 7);
        }

        Layer.Square().Walls(Trim.Green, left, RoomWalls.Windows(5, 18))
            .Solid(Stone0, grid => grid.Box(31, 1, 26, 3, 0, 16, White, jars, Stone2))
            .Stand(Prop.Of("""
                ..ttttt..
                .tWWWWwt.
                .tkWWkwt.
                .tkWWkwt.
                .tWWWWwt.
                ..tWkWt..
                .tttWttt.
                tWWWWWWwt
                tWkkWkkwt
                tWWWWWwwt
                tWkkWkkwt
                tWtWWwtwt
                .ttkWktt.
                ..tWWwt..
                ..tWtwt..
                ..tWtwt..
                ..tWtwt..
                .tWWtwwt.
                .ttttttt.
                """), 5, 53)
            .DrawAsBack(sheet);

        Furniture.Workplace(sheet, Furniture.Table(Stone0, Wood5, Wood3, Soot).Put(Prop.Of("""
            ...uuuuu...
            ....uUu....
            ....uUu....
            ...uWUUu...
            ..uWUUUUu..
            .uPPppppmu.
            uPWPpppppmu
            uPpppppmmmu
            .uuuuuuuuu.
            """), 5, 0), Furniture.Stool("o=red0 1=red3 2=red2 3=red1 e=stone1 d=stone0"));
    }

    /// <summary>
    /// Staves on the left wall with notes before them, a piano at the back and a cello in the
    /// corner; the desk carries a music stand.
    /// </summary>
    [Sheet("bill", 37)]
    internal static void MusicRoom(Canvas sheet)
    {
        // Two dots lie in every ten by ten square, at (4, 3) and (4, 5).
        Furniture.SquareFloor(sheet, Trim.Violet, (a, b) => a % 10 == 4 && b % 10 is 3 or 5 ? Pink3 : Violet2.WithAlpha(150)
            .Over(Pink3));
        Canvas left = RoomWalls.Left(2).Fill(15, 3, 40, 11, Wood2).Fill(16, 4, 38, 9, White);
        for (int line = 0; line < 3; line++)
            left.Fill(16, 6 + line * 2, 38, 1, Blue3);
        // Just two rows: the upper has a black key in every fourth column, the lower is all white.
        Canvas keys = Blank(20, 2).Fill(White).Each((x, y, old) => y == 0 && x % 4 == 1 ? Soot : old);
        Canvas front = Blank(22, 16).Fill(Hair0).Fill(1, 1, 20, 1, Hair1).Fill(8, 3, 6, 1, Gold1)
            .Fill(8, 14, 2, 1, Gold2).Fill(12, 14, 2, 1, Gold2);
        Canvas notes = Prop.Of("..kkkkk\n..kkkkk\n..k...k\n..k...k\nkkk.kkk\nkkk.kkk");
        // Places 0 and 21 of the keyboard are its wooden ends, so a - 1 runs over the 20 columns
        // of keys. It is four deep, and b / 2 stretches the two rows over that: a = 2, b = 1 reads
        // keys[1, 0], a black key.
        Layer.Square().Walls(Trim.Violet, left, RoomWalls.Windows(6, 47))
            .Stand(notes, 0, 38, 5).Stand(notes.Recoloured("soot=red1"), 0, 27, 7).Stand(notes, 0, 15, 5)
            .Solid(Soot, grid => grid.Box(22, 1, 22, 3, 0, 16, Hair1, front, Soot)
                .Box(22, 4, 22, 4, 7, 9, Surface.Of((a, b) => a is 0 or 21 ? Hair1 : keys[a - 1, b / 2]), Hair0, Soot))
            .Stand(Prop.Of("""
                ...kk....
                ...kWk...
                ...kk....
                ...kd....
                ...kd....
                ...kd....
                ..dkddd..
                .dOkdOfd.
                .dOkdOfd.
                ..dkkfd..
                .dOkkOfd.
                dOjOOOffd
                dOOkkkffd
                dOOOOfffd
                .ddfffdd.
                ...ddd...
                """), 6, 54)
            .DrawAsBack(sheet);

        Canvas score = Blank(13, 9).Fill(Violet0).Fill(1, 1, 11, 7, White).Fill(1, 3, 11, 1, Snow0).Fill(1, 5, 11, 1, Snow0);
        // The legs go on first, so that the score covers their upper end and the red clef then
        // lies on the score.
        Layer stand = Furniture.Desk().Put(Prop.Of("...t...\n...t...\n...t...\n...t...\n...t...\n..ttt..\ntt.t.tt"), 6, 11)
            .AlongB(score, 4, 14, 4).Put(Prop.Of("..rr\n..r.\n..r.\nrrr.\nrr.."), 8, 5);
        Furniture.Workplace(sheet, stand, Furniture.Chair("o=wood1 1=gold3 2=gold2 3=gold1"));
    }

    /// <summary>
    /// Three paintings and a palette hang on the walls, a plaster bust stands on a block, and the
    /// desk carries an easel.
    /// </summary>
    [Sheet("bill", 39)]
    internal static void ArtRoom(Canvas sheet)
    {
        Colour[] paints = [Red2, Blue2, Gold2, Leaf2, Pink1];
        // Where the soft noise passes 0.8 there is a splash of paint, elsewhere boards. Its colour
        // is drawn per nine by nine square, so neighbouring places mostly agree.
        Furniture.SquareFloor(sheet, Trim.Aqua, (a, b) => Scatter.Soft(a, b, 14, 3,
            60) > 0.8 ? paints[Scatter.At(a / 9, b / 9, 1, paints.Length)]
            : Furniture.Boards(a, b, Cream, Stone3, Stone2));
        Canvas left = RoomWalls.Left(2);
        Painting(left, 12, Water2, Leaf2, Gold2);
        Painting(left, 27, Honey, Red2, Blue1);
        Painting(left, 42, Navy, Violet1, Gold3);
        Canvas palette = Prop.Of("""
            ...dddddd...
            .ddFRRFFFdd.
            dFFFRRFbbFFd
            dYYFFFFbbFFd
            dYYFFFFFFdd.
            dFFGGFdFd...
            .dFGGFFFFd..
            ..ddddddd...
            """);
        Layer.Square().Walls(Trim.Aqua, left, RoomWalls.Windows(5, 18)).Stand(palette, 45, 0, 6)
            .Solid(Wood1, grid => grid.Box(2, 50, 6, 6, 0, 7, Wood5, Wood3, Wood2))
            .Stand(Prop.Of("""
                ...tttt...
                ..tWwWwt..
                .twWWWWSt.
                .tWsWsWSt.
                .tWWWWwSt.
                ..tWwWSt..
                .tttWwttt.
                tWWWWWwwSt
                tWWWWwwSSt
                .ttwwwStt.
                ..tttttt..
                """), 6, 54, 6)
            .Stand(Prop.Bucket, 54, 8).DrawAsBack(sheet);

        // The ledge in rows 9 and 10 is filled last, because the hill's ellipse starts at row 5,
        // is seven high and would run over it.
        Canvas painting = Blank(13, 11).Fill(Wood1).Fill(1, 1, 11, 9, White).Fill(2, 2, 9, 4, Water2)
            .Ellipse(1, 5, 9, 7, Leaf2).Fill(7, 7, 4, 2, Leaf3).Fill(8, 2, 2, 2, Red2)
            .Fill(0, 9, 13, 1, Wood3).Fill(0, 10, 13, 1, Wood1);
        Canvas legs = Blank(25, 22).Line(4, 20, 9, 1, Wood2).Line(5, 20, 10, 1, Wood1).Line(15, 15, 10, 1, Wood1);
        Furniture.Workplace(sheet, Furniture.Desk().Shade(2, 2, 5, 13).Put(legs, 0, 0).AlongB(painting, 4, 15, 2),
            Furniture.Stool("o=wood1 1=honey 2=wood4 3=wood2"));
    }

    /// <summary>
    /// Pans and tools hang from a rail on the left wall, a fridge stands at the back, and the desk
    /// is a cooker with a sink.
    /// </summary>
    [Sheet("bill", 40)]
    internal static void HomeEconomicsRoom(Canvas sheet)
    {
        Furniture.SquareFloor(sheet, Trim.Rose, (a, b) => (a / 6 + b / 6) % 2 == 0 ? Cream : Honey);
        Canvas left = RoomWalls.Left(2).Fill(6, 4, 48, 1, Wood2);
        Canvas right = RoomWalls.Right(2).DrawWindow(6, 4, 14, 9).DrawWindow(26, 4, 14, 9);
        // Each curtain is four columns wide and laps two columns over the edge of a window: the
        // first window spans 6 to 19, its curtains 4 to 7 and 17 to 20.
        foreach (int x in new[] { 4, 17, 24, 37 })
            right.Fill(x, 3, 4, 9, Red3).Fill(x + 3, 3, 1, 9, Red2);
        Layer back = Layer.Square().Walls(Trim.Rose, left, right);
        Canvas pan = Prop.Of("""
            ....e....
            ....e....
            ..kkkkk..
            .kttttsk.
            kttWWWtsk
            ktWYYWtsk
            kttWWttsk
            .kssssk.
            ..kkkk...
            """);
        Canvas ladle = Prop.Of("..t.\n..t.\n..t.\n..t.\n..t.\ntttt\ntSst\n.tt.");
        Canvas turner = Prop.Of("..r..\n..r..\n..t..\n..t..\nttttt\ntWtWt\ntWtWt\nttttt");
        back.Stand(pan, 0, 46, 4).Stand(ladle, 0, 36, 5).Stand(turner, 0, 28, 5)
            .Stand(pan.Recoloured("stone0=red1 stone1=red0"), 0, 17, 4);
        Canvas fridge = Blank(9, 17).Fill(White).Fill(0, 6, 9, 1, Stone1).Fill(1, 2, 1, 3, Stone0).Fill(1, 8, 1, 4, Stone0)
            .Fill(5, 9, 2, 2, Red2).Fill(5, 2, 2, 2, Gold2);
        back.Solid(Stone0, grid => grid.Box(48, 1, 9, 5, 0, 17, Snow1, fridge, Snow0)).DrawAsBack(sheet);

        // An oven under the hob, beside the sink.
        Canvas side = Blank(13, 8).Fill(Water1).Fill(0, 0, 13, 1, Stone2).Fill(6, 2, 6, 5, Soot).Fill(7, 3, 4, 2, Wood4)
            .Fill(2, 3, 2, 1, White);
        // Sink and hob are flat patches at the box's upper level, so they must follow it. The hob
        // takes b from 1 to 6 and the sink from 8 to 11, which keeps them apart.
        Layer cooker = Furniture.Desk().Shade(0, 0, 11, 15).Solid(Navy, grid => grid.Box(0, 0, 8, 13, 0, Top, White, Water2, side)
            .Floor(1, 8, 6, 4, Surface.Of((a, b) => a == 0 || b == 0 ? Stone1 : Snow0), Top).Floor(1, 1, 6, 6, Stone0, Top));
        cooker.Put(Prop.Of("....kk....\n..qqQRqq..\n.qQQRRRrq.\nkqqqqqqqqk\n.qQRRRrrq.\n.qRRRRrrq.\n..qqqqqq.."), 9, 0);
        Furniture.Workplace(sheet, cooker, Furniture.Stool("o=leaf0 1=leaf4 2=leaf3 3=leaf2 e=stone2 d=stone0"));
    }

    /// <summary>
    /// Paints straight onto the wall given. The frame is filled twice, the second time a row and a
    /// column smaller, which leaves a dark edge at the right and below. At 14 columns wide,
    /// paintings 15 apart keep one column of wall between them.
    /// </summary>
    private static void Painting(Canvas wall, int x, Colour sky, Colour ground, Colour sun) => wall
        .Fill(x, 3, 14, 11, Gold0).Fill(x, 3, 13, 10, Gold1).Fill(x + 1, 4, 11, 8, sky).Fill(x + 1, 9, 11, 3, ground)
        .Fill(x + 2, 8, 4, 1, ground).Fill(x + 8, 5, 3, 3, sun);
}
