/*
 * Paints three one-cell rooms, an infirmary, a tea room and a broadcasting room, on the sheet
 * handed to each method. Flat pictures for walls and box faces are made first; then a Layer takes
 * walls, boxes and props from back to front, since what is added later covers what is there. Solid
 * and Stand work with floor places and heights, while Put takes a column and row of the picture.
 * The broadcasting room is cut into separate parts of its sheet; the other two draw a single
 * layer.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>Rooms of one cell. A visitor hides their middle, so what names them stands at the sides and on top.</summary>
public static class SmallRooms
{
    /// <summary>A bed before a curtain on its rail, scales with a measuring rod, and the green cross.</summary>
    [Sheet("bill", 12)]
    internal static void Infirmary(Canvas sheet)
    {
        var room = new Layer(0, 19);
        Furniture.Floor(room.Grid, 1, 1, (a, b) => (a / 7 + b / 7) % 2 == 0 ? Water3 : White);
        Canvas left = RoomWalls.Plain(1, White, Stone3).Fill(2, 3, 26, 1, Stone0);
        // The folds repeat every four columns. Odd columns start a row lower, and every fourth one
        // hangs a row longer: x = 2 fills rows 4 to 14, x = 3 rows 5 to 15, x = 5 rows 5 to 14.
        for (int x = 2; x < 21; x++)
            left.Fill(x, 4 + x % 2, 1, 11 - x % 2 + x % 4 / 3, x % 4 == 0 ? Pink1 : x % 4 == 1 ? Pink3 : Pink2);
        // The two blank rows inside the prop keep the shelf at row 9 in view.
        Canvas right = RoomWalls.Plain(1, White, Stone3).Fill(9, 4, 10, 10, Stone1).Fill(10, 5, 8, 8, Water3)
            .Fill(10, 9, 8, 1, Stone1)
            .Draw(Prop.Of("ee.r.WW\nee.r.bb\n.......\n.......\nG.WW.ee\nG.rr.ee"), 10, 7);
        Canvas bedEnd = Blank(11, 10).Fill(0, 0, 11, 1, White).Fill(0, 1, 1, 9, White).Fill(10, 1, 1, 9, Stone2)
            .Fill(3, 1, 1, 4, Stone3).Fill(7, 1, 1, 4, Stone3);
        // A box takes its place, its two sizes, then its lower and upper level. The mattress ends
        // at level 4, where the pillow begins; the blanket ends at 5, so it lies over the mattress
        // from 15 to 26.
        room.Walls(left, right)
            .Solid(Stone0, grid => grid.Box(5, 7, 11, 1, 0, 10, Colour.None, bedEnd, Colour.None)
                .Box(5, 8, 11, 19, 2, 4, White, Stone3, Stone2)
                .Box(5, 15, 11, 12, 2, 5, Surface.Of((a, b) => b < 3 ? White : a == 10 ? Stone2 : Stone3), Blue2, Blue1))
            .Solid(Snow0, grid => grid.Box(7, 9, 7, 3, 4, 6, White, Snow1, Snow1))
            .Stand(Prop.Of("""
                ..ttttt..
                .tWWrWWt.
                .tWWrWWt.
                .tWWWWwt.
                ..ttttt..
                ...tSt...
                ...tSt...
                ...tSt...
                ...tSt...
                ..ttSttt.
                .tWWSWWwt
                tWWWWWwwt
                tSSwwwSst
                .tttttttt
                """), 27, 6)
            .Put(Prop.Of("""
                ..hhhhhhhhh..
                .hWWWWWWWWWh.
                hWWWWgggWWWWh
                hWWWWgggWWWWh
                hWWgggggggWWh
                hWWgggggggWWh
                hWWgggggggWWh
                hWWWWgggWWWWh
                hWWWWgggWWWWh
                .hWWWWWWWWwh.
                ..hhhhhhhhh..
                """), 23, 0)
            .DrawOn(sheet.Part(0, 0, 60, 48));
    }

    /// <summary>Eaves of thatch over paper doors and a scroll; before them the red cloth with kettle and bowl, under a parasol.
    /// </summary>
    [Sheet("bill", 26)]
    internal static void TeaRoom(Canvas sheet)
    {
        var garden = new Layer(0, 26);
        garden.Grid.Cells(1, 1, Surface.Of((a, b) => a > 28 || b > 28 ? Leaf1 : Scatter.Soft(a, b, 3, 5, 30) > 0.3 ? Grass0
            : Stone3));
        Canvas front = Blank(24, 18).Fill(Wood1).Fill(1, 3, 9, 13, Paper).Fill(12, 3, 11, 13, Soil2)
            .Fill(4, 3, 1, 13, Wood5).Fill(7, 3, 1, 13, Wood5).Fill(1, 8, 9, 1, Wood5).Fill(1, 12, 9, 1, Wood5)
            .Draw(Prop.Of("ggggg\ngWWWg\ngWkWg\ngkkWg\ngWkWg\ngWWkg\ngWWWg\nddddd"), 17, 7);
        Canvas side = Blank(10, 18).Fill(Soil1).Frame(0, 0, 10, 18, Wood1).Ellipse(2, 7, 6, 7, Honey).Fill(5, 7, 1, 7, Wood2);
        // The roof follows the house so that the eaves cover the top of its walls, and the cloth
        // follows both because it lies in front. The parasol's pole is fourteen repeated rows;
        // each brings its own line break, as the raw text before it ends without one.
        garden.Solid(Wood0, grid => grid.Box(4, 1, 24, 10, 0, 18, Wood1, front, side)).Put(Thatch(), 0, 0)
            .Solid(Red0, grid => grid.Box(7, 13, 20, 13, 0, 2, Surface.Of((a, b) => a == 19 || b == 12 ? Red2 : Red1), Red1,
                Red0))
            .Stand(Prop.Of("""
                ...kkkk...
                ..k....k..
                ..k.ts.k..
                k.kkkkkk..
                kktsstttk.
                .ktstttkk.
                .kttttkkk.
                ..kkkkkk..
                """), 26, 16, 1)
            .Stand(Prop.Of(".ooo.\noHHGo\nocccF\n.ooo."), 25, 24, 1)
            .Put(Prop.Of("""
                .........kk.........
                ......qqqRrqqq......
                ...qqqQRQRrRrrqqq...
                .qqQQRQRRQrRrrRrrqq.
                qQQRRQRRQRrrRrrRrrrq
                qRRRQRRRQRrrRrrrRrrq
                .qqqRRRQRRrrrRrrqqq.
                ....qqqqqqqqqqqq....
                """ + string.Concat(System.Linq.Enumerable.Repeat("\n.........ed", 14))), 0, 19)
            .DrawOn(sheet);
    }

    /// <summary>A large microphone on the desk, the red lamp, and the loudspeaker that carries the voice over the
    /// campus.</summary>
    [Sheet("bill", 29)]
    internal static void BroadcastingRoom(Canvas sheet)
    {
        Furniture.Floor(new Grid(sheet, 0, 0), 1, 1, (a, b) => (a / 7 + b / 7) % 2 == 0 ? Blue2 : Blue3);
        // Testing for Navy keeps the checks off whatever else the wall picture holds.
        Canvas padded = RoomWalls.Plain(1, Navy, Navy).Each((x, y, old) => old == Navy && (x / 3 + y / 3) % 2 == 0 ? Blue1 : old);
        Canvas right = RoomWalls.Right(1).Fill(3, 3, 25, 10, Red0).Fill(4, 4, 23, 8, Red1);
        var back = new Layer(0, 0);
        back.Walls(padded, right);
        // Each letter stands upright, a step below the last: slanted with the wall they would fall apart.
        (int X, string Rows)[] onAir =
        [
            (5, "WWW W.W W.W W.W WWW"), (9, "W..W WW.W W.WW W..W W..W"),
            (16, ".W. W.W WWW W.W W.W"), (20, "W W W W W"), (22, "WW. W.W WW. W.W W.W"),
        ];
        // Spaces part the five rows of a letter. The right wall starts at column 30 and falls one
        // row in two columns, so x = 5 lands at column 35, row -10, and x = 22 at column 52, row
        // -1.
        foreach ((int x, string rows) in onAir)
            back.Put(Prop.Of(rows.Replace(' ', '\n')), 30 + x, x / 2 - 12);
        // The top row lies at -19, just where the cut below begins; placed any higher, the
        // loudspeaker would lose its upper edge.
        back.Put(Prop.Of("""
            ........ttt.
            ......ttWSkt
            ..ttttWWwkkt
            .tSwWWWwSkkt
            .tsSwwwwSkkt
            ..ttttSSSkkt
            ...ts.ttSskt
            ...ts...ttt.
            """), 42, -19).Put(Prop.Of(".Y.\n..Y\n..Y\n..Y\n.Y."), 55, -18).Put(Prop.Of("ts\nts\nts"), 45, -11);
        sheet.Draw(back.Cut(0, -19, 60, 36), 0, 29);

        Canvas speaker = Blank(7, 9).Fill(Stone0).Draw(Prop.Of(".SSS.\nSkkkS\nSkWkS\nSkkkS\n.SSS."), 1, 2);
        Colour[] lamps = [Red2, Gold2, Leaf3];
        // Slots lie across the desk at b = 1, 4, 7 and 10, with one lamp in each. For b = 7 the
        // lamp is at a = 1 + 3 = 4 and takes lamps[2], Leaf3; b = 10 begins the colours again with
        // Red2.
        var mixer = Surface.Of((a, b) => b < 13 && b % 3 == 1 && a is > 0 and < 6 ? a == 1 + b % 4 ? lamps[b / 3 % 3] : Soot
            : Stone2);
        var inside = new Layer(0, 0);
        inside.Solid(Soot, grid => grid.Box(1, 5, 7, 22, 0, 7, mixer, Wood3, Wood2))
            .Solid(Soot, grid => grid.Box(20, 9, 7, 4, 0, 9, Stone1, speaker, Soot))
            .Put(Furniture.Stool("o=red0 1=red3 2=red2 3=red1 e=stone2 d=stone0").Behind, 15, 12)
            .Stand(Prop.Of("""
                ....kkk....
                ...kWWwk...
                ..kWWWwSk..
                ..kWsWsSk..
                ..kWWWwSk..
                ..kWsWsSk..
                .kkWWwSSkk.
                kWkYYYyykSk
                kWkwwSSskSk
                kWkkwSskkSk
                .kWkkkkkSk.
                ..kWWwSSk..
                ...kkwkk...
                ....kwk....
                ..kkkwkkk..
                .kWWwwSSsk.
                ..kkkkkkk..
                """), 5, 24, 6);
        sheet.Draw(inside.Cut(0, -19, 60, 48), 60, 0);
    }

    /// <summary>A hipped roof: stalks in layers, thick cut eaves, a bound ridge.</summary>
    private static Canvas Thatch()
    {
        // Lean tilts stalks and layers with the slope of the roof. A layer is seven rows deep, its
        // first row dark, and Scatter shifts it a little from stalk to stalk so that the edge
        // looks ragged. The 60 keeps the sum positive, as a negative remainder would match no
        // layer: with lean 1, x = 59 and y = 0 it is still at least 31.
        Surface Stalks(Colour light, Colour middle, Colour dark, int lean) => Surface.Of((x, y) =>
        {
            int stalk = x + lean * y / 2;
            int layer = (y - lean * x / 2 + 60 + Scatter.At(stalk, 0, 1, 3)) % 7;
            return layer == 0 ? dark : layer > 3 && Scatter.At(stalk, 0, 2, 2) == 0 ? light : middle;
        });
        // The eaves come first and the ridge last, so that each later shape hides the seam of
        // those before it.
        Canvas roof = Blank(60, 55)
            .Shape(Gold0, (13, 15), (45, 29), (59, 22), (59, 25), (45, 33), (13, 18))
            .Shape(Stalks(Straw, Gold1, Wood2, -1), (45, 9), (52, 13), (59, 22), (45, 30))
            .Shape(Stalks(Honey, Straw, Gold1, 1), (29, 2), (46, 10), (45, 30), (13, 15), (22, 9))
            .Shape(Surface.Of((x, _) => x % 4 == 0 ? Wood5 : Wood1), (28, 1), (31, 1), (48, 9), (47, 13), (28, 4));
        return roof.Outlined(Wood1);
    }
}
