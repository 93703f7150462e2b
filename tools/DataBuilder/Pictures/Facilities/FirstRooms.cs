/*
 * Paints three rooms, each as one sheet that holds the room's main picture and the loose pieces
 * beside or below it. Each room lays its floor first and its walls and furniture after, since
 * later drawing covers earlier. Furniture is built on layers in half-units, and a cut then takes a
 * rectangle of pixels from the layer to a fixed place on the sheet. Those places and sizes are
 * packed by hand, so a larger cut can run into its neighbour. Small props are written as letter
 * patterns.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>The rooms that every school begins with: classroom, staff room and library.</summary>
public static class FirstRooms
{
    private static readonly Colour Linoleum = Leaf2.WithAlpha(75).Over(Snow1);
    /// <summary>
    /// The order matters, because other code picks books by index. The library takes entries 0 to
    /// 3, 2 to 5 and 4 to 7 for its three bays, so there must be at least eight.
    /// </summary>
    private static readonly Colour[] Books = [Red2, Blue2, Leaf2, Gold2, Violet2, Cream, Red1, Water1];

    [Sheet("bill", 1)]
    internal static void Classroom(Canvas sheet)
    {
        // Pale boards: dark uniforms, green chairs and the desks stand out on them.
        Colour board = Dune, other = Soil3.WithAlpha(110).Over(Dune);
        Furniture.SquareFloor(sheet, Trim.Oak, (a, b) =>
        {
            // Passing b before a turns the boards, so that they run along b.
            Colour colour = Furniture.Boards(b, a, board, other, Soil2.WithAlpha(120).Over(Dune));
            // The sun falls through the windows.
            return b is > 4 and < 13 && a is > 18 and < 56 && (a - 19) % 13 < 10 ? White.WithAlpha(130).Over(colour) : colour;
        });
        // The mats go onto the bare floor before the walls, and stay visible wherever no desk is
        // drawn over them.
        Games(sheet);
        Canvas right = RoomWalls.Windows(17, 30, 43);
        foreach (int x in new[] { 14, 54 })
            right.Fill(x, 3, 3, 11, Leaf4).Fill(x + 2, 3, 1, 11, Leaf3).Fill(x, 9, 3, 1, Leaf2);
        Layer back = Layer.Square().Walls(Trim.Oak, RoomWalls.Left(2).Draw(Blackboard(), 11, 3), right);
        // The signs of the sum stand upright, since slanted ones would fall apart.
        string[] sum = [".W.\nWW.\n.W.\n.W.\n.W.", ".W.\nWWW\n.W.\n...", "WW.\n..W\n.W.\nW..\nWWW", "WWW\n...\nWWW\n...",
            "YY.\n..Y\nYY.\n..Y\nYY."];
        // Each sign stands 6 units nearer the back corner than the one before, at b = 42, 36, 30,
        // 24 and 18. As b grows towards the left of the picture, the sum reads from left to right.
        for (int sign = 0; sign < sum.Length; sign++)
            back.Stand(Prop.Of(sum[sign]), 0, 42 - 6 * sign, 9);
        back.Stand(Prop.Clock, 8, 0, 7).Stand(Prop.Plant, 6, 55).DrawAsBack(sheet);

        Layer desk = Furniture.Table(Wood4, Wood2, Stone1, Wood0);
        // An open book, and the satchel on its hook.
        desk.Put(Prop.Of("....WW...\n..WWWWWW.\nWWWNWWWWc\n.ccWNWcc.\n...ccc..."), 6, 4)
            .Put(Prop.Of("qq...\nqRqq.\nqRRRq\nqrYrq\n.qrrq\n...qq"), 2, 12);
        // Workplace adds the shadow and the seat to this same layer and then cuts it, so whatever
        // lies on the desk must be put there before this call.
        Furniture.Workplace(sheet, desk, Furniture.Chair("o=leaf0 1=leaf4 2=grass1 3=turf"));
    }

    [Sheet("bill", 4)]
    internal static void StaffRoom(Canvas sheet)
    {
        // Tiles of 12 by 12 units alternate by the parity of their column and row; the paler ones
        // are the same linoleum under a veil of white.
        Furniture.SquareFloor(sheet, Trim.Steel, (a, b) => (a / 12 + b / 12) % 2 == 0 ? Linoleum : White.WithAlpha(80)
            .Over(Linoleum));
        // Four rows make one drawer: a handle in the second, a dark gap in the last. The cabinet
        // is 12 high and so gets three drawers, and its side is 8 wide, which puts the handle at 3
        // and 4 in the middle.
        var cabinet = Surface.Of((across, down) => down % 4 == 3 ? Stone0 : down % 4 == 1 && across is 3 or 4 ? White : Stone1);
        Layer.Square().Walls(Trim.Steel, RoomWalls.Left(2).Draw(NoticeBoard(), 15, 3), RoomWalls.Windows(34, 46))
            .Solid(Stone0, grid => grid.Box(1, 49, 5, 8, 0, 12, Stone3, Stone2, cabinet))
            .Stand(Prop.Of("..kk...\n.qQRq..\nqQRRrqq\nqWWWwq.\nqRRRrq.\n.qqqq.."), 4, 54, 11)
            .Stand(Prop.Plant, 54, 6).DrawAsBack(sheet);

        // The seat of a chair that is seen from behind lies on the floor's picture, below the sitter.
        Seat chair = Furniture.SwivelChair("o=navy 1=blue3 2=blue2 3=blue1");
        foreach ((int x, int y) in new[] { (49, 33), (69, 23) })
            sheet.Draw(chair.Behind, x - 6, y + 4);
        // The back rest gets its own small picture beside the room, so that it can be drawn after
        // the sitter.
        sheet.Part(148, 0, 10, 16).Draw(chair.Before, -1, 0);
        sheet.Draw(Prop.Of("""
            ....nnn....
            ..nnNNBn...
            .nNNBBBn...
            nNBBBBbn...
            nBBBBbbn...
            nBBbbnnnn..
            .nnnNNNBBn.
            .nNNBBBBBBn
            .nbBBBBBBbn
            ..nbbbbbbn.
            ...nnnnnn..
            .....St....
            ..tttSsttt.
            ..k.tttt.k.
            ...k....k..
            """), 158, 2);
        // The pieces are packed edge to edge: the near desks take columns 120 to 149 and the far
        // ones start at 150. The shelves start at row 60, just where the far desks' 33 rows from
        // 27 end.
        sheet.Draw(DeskBlock(isFar: false).Cut(0, 0, 30, 31), 120, 27).Draw(DeskBlock(isFar: true).Cut(0, 0, 29, 33), 150, 27);
        sheet.Draw(FileShelf(26, -23, 13).Cut(0, 0, 37, 28), 120, 60).Draw(FileShelf(14, -23, 16).Cut(0, 0, 25, 32), 157, 60);
    }

    [Sheet("bill", 28)]
    internal static void Library(Canvas sheet)
    {
        Canvas main = sheet.Part(0, 0, 90, 44);
        // The switch runs on the distance to the nearest edge of the floor, so the carpet's
        // borders come out as closed rings. At a = 7 and b = 20 the distances are 6, 20, 20 and
        // 37, and the smallest, 6, gives the honey line. Distance 5 has no arm of its own and
        // falls to the blue of the carpet.
        Furniture.Floor(new Grid(main, 30, 0), 1, 2, (a, b) => Math.Min(Math.Min(a - 1, b), Math.Min(27 - a, 57 - b)) switch
        {
            < 4 => Furniture.Boards(b, a, Soil3, Wood5, Soil2),
            4 => Navy,
            6 => Honey,
            _ => (a + b) % 10 == 1 && a % 5 == 3 ? Blue3 : Blue1,
        });
        Canvas book = Prop.Of("""
            .ooo...ooo.
            oWWWo.oWWWo
            oWssWoWsswo
            oWWWWwWWWwo
            oWssWwWsswo
            orrrrorrrro
            .oooo.oooo.
            """);
        Canvas leg = Blank(2, 6).Fill(Wood1);
        // Shadow and legs come before the table top, which covers their upper ends. The top
        // reaches height 7, so the book and the lamp stand at 7; the globe stands at 6, the top of
        // the low shelf.
        new Layer(30, 0).Shade(18, 6, 9, 19).Stand(leg, 19, 23).Stand(leg, 25, 23).Stand(leg, 25, 7)
            .Solid(Wood0, grid => grid.Box(18, 6, 8, 18, 5, 7, Wood5, Wood3, Wood2)).Stand(book, 24, 21, 7)
            .Stand(Prop.Of(".hhhh.\nhHGGgh\nhhhhhh\n.ZyZ..\n..y...\n.zyyz."), 22, 9, 7)
            .Solid(Wood0, grid => grid.Box(22, 34, 4, 21, 0, 6, Wood5, Wood3, Furniture.Shelves(21, 1, Wood2, Books)))
            .Stand(Prop.Of("""
                ...uuuu.y..
                ..uVHHVu.y.
                .uVHHGVvuy.
                .uVVHVvGuy.
                .uHVVvGGuy.
                ..uvvvvuy..
                ...uuuuy...
                ....yyy....
                .....e.....
                .....e.....
                ...deeed...
                """), 25, 51, 6)
            .DrawOn(main);

        var back = new Layer(30, 0);
        back.Walls(RoomWalls.Left(2), RoomWalls.Right(1).DrawWindow(9, 4, 17, 9));
        for (int bay = 0; bay < 3; bay++)
        {
            // A bay is 17 long and 2 units stay free between bays, so they start at 2, 21 and 40
            // and the last one ends at 57.
            int b = 2 + bay * 19;
            // Neighbouring bays share two of their four colours, so they differ without falling
            // apart.
            Canvas books = Furniture.Shelves(17, 3, Wood2, [.. Books[(2 * bay)..][..4]]);
            back.Solid(Wood0, grid => grid.Box(0, b, 4, 17, 0, 16, Wood5, Wood3, books));
        }

        back.DrawOn(main);
        // The same walls also go alone into the strip below the main picture, which is 44 high.
        // They are cut at column 30 into a left and a right piece, and the cuts start above the
        // layer's origin because the walls rise beyond it.
        sheet.Draw(back.Cut(0, -4, 30, 36), 0, 44).Draw(back.Cut(30, -19, 60, 36), 30, 44);
    }

    /// <summary>The multi-purpose room is the classroom without desks. Its mats and games lie where the desks' tops hide them.
    /// </summary>
    private static void Games(Canvas sheet)
    {
        (int X, int Y, Colour Mat, string Game)[] places =
        [
            (52, 1,  Leaf2, "...RR....\nYY.rr.BB.\nyyNNppbb.\n..BBmm..."),
            (22, 16, Blue2, "....jj...\n..jkjjWj.\njWjjkjjjf\nffjWjjff.\n..fffe..."),
            (76, 13, Red2,  "...WWW...\n.WW.WrW..\nWkWW..WW.\n.WW..WbW."),
            (46, 28, Gold2, "...qqq...\n..qWRRq..\n..qRWWq..\n..qRrWq..\n...qqq..."),
        ];
        foreach ((int x, int y, Colour mat, string game) in places)
        {
            // The mat has the same footprint and height as the top that Furniture.Table builds, 8
            // by 13 units from 6 to 8, on the same kind of layer. This is what lets a desk hide
            // it, so a change to the table must be repeated here.
            Layer place = Furniture.Desk().Solid(Outline(mat), grid => grid.Box(0, 0, 8, 13, 6, 8,
                Surface.Of((a, b) => a is 0 or 7 || b is 0 or 12 ? Step(mat, 1) : mat), Step(mat, -1), Step(mat, -1)));
            sheet.Draw(place.Put(Prop.Of(game), 6, 5).Cut(0, 0, 25, 22), x, y);
        }
    }

    private static Canvas Blackboard() => Blank(38, 11).Fill(Wood3).Fill(0, 0, 38, 1, Wood5).Fill(1, 1, 36, 8, Leaf0)
        .Fill(1, 1, 36, 1, Leaf1).Fill(0, 9, 38, 1, Wood5).Fill(0, 10, 38, 1, Wood2)
        .Fill(4, 9, 2, 1, White).Fill(8, 9, 2, 1, Pink1).Fill(30, 9, 4, 1, Blue1);

    private static Canvas NoticeBoard() => Blank(40, 10).Fill(Wood3).Fill(0, 0, 40, 1, Wood5).Fill(1, 1, 38, 8, Leaf1)
        .Draw(Prop.Of("""
            WWrWW.ZZZbZZZ.PPrPP.WWWWWWWWWWWWWW
            WWWWW.ZffffZZ.PPPPP.WbWsWsWrWsWsWW
            WsssW.ZZZZZZZ.PmmmP.WWWWWWWWWWWWWW
            WWWWW.ZfffZZZ.PPPPP.WbWsWrWsWsWsWW
            WssWW.........PmmPP.WWWWWWWWWWWWWW
            WWWWW..UUUU...PPPPP.WbWsWsWsWrWsWW
            """), 3, 2);

    /// <summary>Two steel desks side by side: marked papers and a cup on the near ones, telephone and books on the far ones.
    /// </summary>
    private static Layer DeskBlock(bool isFar)
    {
        // The side is 16 wide for two desks of 8. In each, the first four units are the dark space
        // for the knees and the other four the drawers, with a lighter line in every third row.
        var drawers = Surface.Of((across, down) => down == 0 ? Wood2 : across % 8 < 4 ? Hair0
            : down % 3 == 1 ? Crag2 : Crag0);
        var panel = Surface.Of((across, down) => down == 0 ? Wood3 : across is 0 or 9 || down == 7 ? Crag2 : Crag1);
        // The far desks carry taller things, so their origin lies 2 pixels lower, and their cut in
        // StaffRoom is 33 instead of 31 high.
        var desks = new Layer(-12, isFar ? 18 : 16);
        // The line at b = 8 parts the one box into two desks; the lighter a = 9 and b = 15 are the
        // edges towards the viewer.
        desks.Shade(0, 0, 12, 18).Solid(Hair0, grid => grid.Box(0, 0, 10, 16, 0, 8,
            Surface.Of((a, b) => b == 8 ? Wood3 : a == 9 || b == 15 ? Butter : Honey), panel, drawers));
        Canvas paper = Prop.Of("..WWW..\nWWrrWWW\n.WrrWW.\n...W...");
        if (!isFar)
            return desks.Stand(paper, 7, 6, 7).Stand(Prop.Of("nnnn.\nnoonn\nnWNnn\n.nn.."), 6, 13, 8)
                .Solid(Stone0, grid => grid.Box(1, 1, 4, 4, 8, 12, White,
                    Surface.Of((_, down) => down % 2 == 0 ? Stone2 : White), Stone2));
        // Books stand two units wide along a length of 7, so the index runs from 0 to 3.
        return desks.Solid(Wood0, grid => grid.Box(1, 1, 7, 3, 8, 13, Cream, Surface.Of((across, _) => Books[across / 2]),
            Blue1))
            .Stand(paper, 8, 8, 7).Stand(Prop.Of(".kkkkk.\nkkt.tkk\n.kkWkk.\n.kkkkk."), 5, 14, 8);
    }

    /// <summary>A shelf with files along the right wall.</summary>
    private static Layer FileShelf(int length, int cellX, int cellY) => new Layer(cellX, cellY).Solid(Stone0, grid =>
        grid.Box(0, 0, length, 4, 0, 11, Stone3, Furniture.Shelves(length, 2, Stone2, Blue2, Blue2, Gold2, White, Leaf3),
            Stone1));
}
