/*
 * Draws the small pictures for good and bad news and packs them on event sheets 0 and 1 from row
 * 81 down, since GoodNews and BadNews in SchoolScenes paint the top 80 rows of sheets with the
 * same numbers. Good hangs three balloons on strings and adds two strips of confetti; Bad sets a
 * cloud, a flower and a balloon side by side. The helpers count from the corner of their own
 * canvas or part, so a drawing can be moved on the sheet without touching its pattern.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes;

/// <summary>What rises and is thrown when good or bad news arrives: signs without words, confetti.</summary>
public static class Placards
{
    /// <summary>Rows of the upper strip of confetti, and those after which the confetti repeats.</summary>
    private const int FirstStrip = 28, Turn = 24;

    [Sheet("event", 0)]
    internal static void Good(Canvas sheet)
    {
        OnString(sheet.Part(0, 81, 43, 50), Heart());
        OnString(sheet.Part(43, 81, 43, 50), SmilingStar());
        OnString(sheet.Part(86, 81, 42, 50), Cup());
        Canvas confetti = Confetti();
        // The strips land on rows 131 to 158 and 159 to 178, right below the balloons, whose parts
        // end at row 130. They are unequal, 28 rows and 20, because the cut lies four rows below
        // the turn of 24.
        sheet.Draw(confetti.Part(0, 0, 180, FirstStrip), 0, 131).Draw(confetti.Part(0, FirstStrip, 180, 20), 0, 131 + FirstStrip);
    }

    [Sheet("event", 1)]
    internal static void Bad(Canvas sheet)
    {
        RainCloud(sheet.Part(0, 81, 27, 47));
        WiltedFlower(sheet.Part(27, 81, 23, 47));
        LimpBalloon(sheet.Part(50, 81, 23, 47));
    }

    /// <summary>A balloon: its string hides nothing of the pupils, whose joy is what the player should see.</summary>
    private static void OnString(Canvas picture, Canvas balloon)
    {
        // The string starts at row 14, behind the balloon drawn after it, so no gap opens between
        // them. It shifts by one column every seven rows: rows 14 to 20 use column 20, rows 21 to
        // 27 column 21.
        for (int y = 14; y < picture.Height; y++)
            picture[20 + y / 7 % 2, y] = White.WithAlpha(130);
        // Centres the balloon near the string: one 20 columns wide starts at column 11, one of 22
        // at column 10.
        picture.Draw(balloon, 21 - balloon.Width / 2, 0);
    }

    private static Canvas Heart() => Blank(20, 19).Thing(1, 1, "R=red3 r=red2 d=red1 w=white", """
        ..RRRRr....RRrrr..
        .RRwwRrr..RRrrrrd.
        RRwwRrrrrrrrrrrrdd
        RwwRrrrrrrrrrrrrdd
        RwRrrrrrrrrrrrrrdd
        RRrrrrrrrrrrrrrrdd
        Rwrrrrrrrrrrrrrddd
        .Rrrrrrrrrrrrrrdd.
        .rrrrrrrrrrrrrddd.
        ..rrrrrrrrrrrddd..
        ...rrrrrrrrrddd...
        ....rrrrrrrddd....
        .....rrrrrddd.....
        ......rrrddd......
        .......rddd.......
        ........dd........
        """);

    /// <summary>
    /// The pattern is open between the legs, and there the string behind it stays visible.
    /// </summary>
    private static Canvas SmilingStar() => Blank(22, 24).Thing(1, 4, "Y=gold3 y=gold2 g=gold1 k=wood0 p=red3", """
        .........Yy.........
        ........YYyy........
        ........YYyy........
        .......YYYyyg.......
        .......YYyyyg.......
        .YYYYYYYYyyyyyyyyyy.
        YYYYYYYyyyyyyyyyyygg
        .YYYyyyyyyyyyyyyygg.
        ..Yyyyykyyyykyyygg..
        ...yyyykyyyykyygg...
        ....yppyyyyyyppg....
        ....yyyykyykyyyg....
        ....Yyyyykkyyyyg....
        ...YYyyyyyyyyyygg...
        ...Yyyyyggggyyygg...
        ..Yyyyggg..gggyygg..
        ..yyggg......ggggg..
        ..ggg..........ggg..
        """);

    private static Canvas Cup() => Blank(22, 19).Thing(1, 1, "w=white Y=gold3 y=gold2 g=gold1 o=wood2 r=red2", """
        ...YYYYYYYYyyyyyg...
        ....gggggggggggg....
        YYyyYwYyyyyyyyggyyyg
        Yy..YwYyyrryyygg..yg
        Yy..YwYyrrrryygg..yg
        Yy..YwYyrrrryygg..yg
        .yy.YYYyyrryyygg.yg.
        ..yyyYYyyyyyygggyg..
        .....YYyyyyyygg.....
        ......Yyyyyygg......
        ........yygg........
        .........Yg.........
        ........YYyg........
        ......YYyyyygg......
        .....oooooooooo.....
        .....oooYYyyooo.....
        """);

    private static void RainCloud(Canvas picture)
    {
        // Three rows of three drops, the middle row moved three columns to the right and odd drops
        // two rows lower. Drop 4, for example, falls at column 4 + 7 + 3 = 14, row 19 + 8 = 27.
        for (int drop = 0; drop < 9; drop++)
            picture.Stamp(4 + drop % 3 * 7 + drop / 3 % 2 * 3, 19 + drop / 3 * 8 + drop % 2 * 2, "b=water2 B=water3 d=water1",
                ".B. Bbb bbd .d.");
        picture.Group(cloud => cloud.Stamp(1, 1, "w=white l=snow1 s=snow0 k=navy b=water1", """
            ........wwwww............
            ......wwwwwwwll..........
            .....wwwwwllllll.wwl.....
            ....wwwwllllllllwwllll...
            ....wwllllllllllllllllls.
            ..wwwlllllkllllkllllllls.
            .wwwllllkkllllllkkllllss.
            wwwllllllllllllllllllllss
            wwlllllkkkllllllkkkllllss
            wlllllllbllllllllblllllss
            llllllllbllkkkkllblllssss
            slllllllllkllllklllllssss
            .sslllsslllllllllssssss..
            ..sssssssssssssssssss....
            """), Navy);
    }

    private static void WiltedFlower(Canvas picture)
    {
        // The stalk has a canvas of its own so that it can be outlined by itself. Flower head and
        // pot are drawn afterwards and hide its two ends, at 8,12 and 16,42.
        Canvas stalk = Blank(picture.Width, picture.Height);
        new Brush(stalk, 1.1, Leaf2).Draw("16,42 18,26 18,12 14,6 9,8 8,12", 0, 0, 1);
        picture.Draw(stalk.Outlined(), 0, 0).Thing(2, 11, "y=gold2 g=gold1 w=wood2 l=leaf2 d=leaf1", """
            ....lld....
            ..llllldd..
            .ywwwwwwwg.
            yyywwwwwygg
            yygyyyyggyg
            yg.yygyg.yg
            yg.yg.yg.yg
            g..yg.yg..g
            ...g...g...
            """).Thing(10, 24, "l=leaf2 d=soil2", "...llll .llll.. lldd... ldd.... dd..... d......")
            .Thing(4, 31, "y=gold2 g=gold1", "y. yg .g")
            .Thing(11, 38, "P=skin2 p=skin1 d=skin0",
                "PPPpppppdd PPpppppddd .dddddddd. .Ppppppdd. .Ppppppdd. ..Ppppdd.. ..ppppdd..");
    }

    private static void LimpBalloon(Canvas picture)
    {
        // The string begins at 11,24, just under the knot of the balloon, whose last row is 22; if
        // the pattern moves, these points must move too.
        new Brush(picture, 0.6, Snow1).Draw("11,24 14,30 10,35 12,41 7,45 3,44", 0, 0, 1);
        picture.Thing(4, 6, "L=red3 r=red2 d=red1 k=red0 w=cream", """
            ....LLLrr.....
            ..LLLLrrrrr...
            .LLwLrrrrrrd..
            .LwLrrrrrrrdd.
            LLLrrrrrrrrdd.
            LLrkkrrrkkrdd.
            Lrrrrrrrrrrdd.
            Lrrrrrrrrrrdd.
            .rrrrkkkrrrd..
            .rrrkrrrkrdd..
            ..rrrrrrrdd...
            ...rdrrddd....
            ....rdrdd.....
            .....rdd......
            ......dd......
            ......rd......
            .....rrdd.....
            """);
    }

    /// <summary>The game lets the two strips change places. All hangs there twice, one turn apart, so the change shows each piece
    /// 4 rows higher than before, or lower again, as its twin: turned over, and swung to the side.</summary>
    private static Canvas Confetti()
    {
        Canvas confetti = Blank(180, 2 * Turn);
        string[] papers = ["c=red2 d=red1", "c=gold2 d=gold1", "c=blue2 d=blue1", "c=white d=pink2", "c=pink1 d=pink0", "c=leaf3 d=leaf2"];
        (string Flat, string Turned)[] shapes = [("cc cc dd", "cc dd"), ("cc. .cd", ".cc dd."), ("ccc ddd", ".c. .d."), ("c cd .d", ".c cd d.")];
        // Here y runs from 4 to 20 and a shape has at most three rows, so the flat pieces end by
        // row 22 and their twins keep to rows 28 to 46, on the other side of the cut. Piece 1 gets
        // y = 17 and its twin row 41, which is row 13 of the second strip.
        for (int piece = 0; piece < 26; piece++)
        {
            // No piece may lie on the cut between the strips.
            int x = 2 + piece * 7 - piece % 2, y = 4 + (piece * 13 + piece / 5 * 4) % (Turn - 7);
            (string flat, string turned) = shapes[(piece + piece / 4) % shapes.Length];
            // 5 and 6 share no factor, so six pieces in a row get six different papers.
            string paper = papers[piece * 5 % papers.Length];
            confetti.Stamp(x, y, paper, flat).Stamp(x + 1, y + Turn, paper, turned);
        }

        // Streamers of ten rows, placed by hand. With y at most 9 they end by row 18 and their
        // mirrored twins by row 42, so they too stay clear of the cut.
        foreach ((int x, int y, int paper) in new[] { (26, 6, 4), (57, 9, 2), (120, 8, 0), (151, 5, 1) })
        {
            confetti.Stamp(x, y, papers[paper], ".cc cc. dd. .dd ..c .cc cc. dd. .dd ..d")
                .Stamp(x, y + Turn, papers[paper], "cc. .cc .dd dd. c.. cc. .cc .dd dd. d..");
        }

        return confetti;
    }
}
