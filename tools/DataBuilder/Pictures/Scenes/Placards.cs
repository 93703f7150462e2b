namespace DataBuilder.Pictures.Scenes;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What rises and is thrown when good or bad news arrives: signs without words, confetti, flags.</summary>
public static class Placards
{
    [Sheet("event", 0)]
    internal static void Good(Canvas sheet)
    {
        OnString(sheet.Part(0, 81, 43, 50), Heart());
        OnString(sheet.Part(43, 81, 43, 50), SmilingStar());
        OnString(sheet.Part(86, 81, 42, 50), Cup());
        Confetti(sheet.Part(0, 131, 180, 28));
        Flags(sheet.Part(0, 159, 180, 20));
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
        for (var y = 14; y < picture.Height; y++)
            picture[20 + y / 7 % 2, y] = White.WithAlpha(130);
        picture.Draw(balloon, 21 - balloon.Width / 2, 0);
    }

    private static Canvas Heart() => new Canvas(20, 19).Thing(1, 1, "R=red3 r=red2 d=red1 w=white", """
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

    private static Canvas SmilingStar() => new Canvas(22, 24).Thing(1, 4, "Y=gold3 y=gold2 g=gold1 k=wood0 p=red3", """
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

    private static Canvas Cup() => new Canvas(22, 19).Thing(1, 1, "w=white Y=gold3 y=gold2 g=gold1 o=wood2 r=red2", """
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
        for (var drop = 0; drop < 9; drop++)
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
        var stalk = new Canvas(picture.Width, picture.Height);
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

    private static void Confetti(Canvas picture)
    {
        string[] papers = ["c=red2 d=red1", "c=gold2 d=gold1", "c=blue2 d=blue1", "c=white d=pink2", "c=pink1 d=pink0"];
        string[] shapes = ["cc dd", "cc. .cd", "c d", ".c cd d.", "ccd"];
        for (var piece = 0; piece < 34; piece++)
        {
            picture.Stamp(piece * 16 / 3 + Scatter.At(piece, 1, 7, 4), Scatter.At(piece, 2, 7, picture.Height - 3),
                papers[piece % papers.Length], shapes[Scatter.At(piece, 3, 7, shapes.Length)]);
        }

        foreach (var (x, y, paper) in new[] { (29, 11, 4), (50, 13, 2), (126, 12, 0), (147, 10, 1) })
            picture.Stamp(x, y, papers[paper], "..cc .cc. cc.. dd.. .dd. ..cc .cc. cc.. dd.. .dd. ..d.");
    }

    private static void Flags(Canvas picture)
    {
        string[] cloths = ["c=red2 d=red1", "c=white d=snow0", "c=blue2 d=blue1", "c=gold2 d=gold1", "c=leaf2 d=leaf1"];
        static int Sag(int x) => x % 90 * (89 - x % 90) / 330;
        for (var flag = 0; flag < 20; flag++)
        {
            var pennant = Pattern.Draw("ccccccd\nccccccd\n.ccccd.\n.cccdd.\n..ccd..\n..cdd..\n...d...",
                cloths[flag % cloths.Length]);
            for (var column = 0; column < pennant.Width; column++)
            {
                var x = 1 + 9 * flag + column;
                picture.Draw(pennant.Part(column, 0, 1, pennant.Height), x, Sag(x) + 1);
            }
        }

        for (var x = 0; x < picture.Width; x++)
            picture[x, Sag(x)] = Wood2;
    }
}
