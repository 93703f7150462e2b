namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What is held up and thrown when good or bad news arrives: placards without words, confetti, flags.</summary>
public static class Placards
{
    [Sheet("event", 0)]
    internal static void Good(Canvas sheet)
    {
        // They are small, and their poles stand between the pupils, whose joy is what the player should see.
        OnStaff(sheet.Part(0, 81, 43, 50), Heart());
        OnStaff(sheet.Part(43, 81, 43, 50), SmilingStar());
        OnStaff(sheet.Part(86, 81, 42, 50), Cup());
        Confetti(sheet.Part(0, 131, 180, 28));
        Flags(sheet.Part(0, 159, 180, 20));
    }

    [Sheet("event", 1)]
    internal static void Bad(Canvas sheet)
    {
        OnPole(sheet.Part(0, 81, 27, 47), Board(25).Draw(RainCloud(), 3, 3));
        OnPole(sheet.Part(27, 81, 23, 47), Board(23).Draw(WiltedFlower(), 4, 4));
        OnPole(sheet.Part(50, 81, 23, 47), Board(23).Stamp(4, 4, "b=blue1", """
            ....bbbbbbb....
            ..bbbbbbbbbbb..
            .bbb.......bbb.
            .bb.........bb.
            bb...bbbbb...bb
            bb..bbbbbbb..bb
            bb..bb...bb..bb
            bb..bb...bb..bb
            bb..bb..bb...bb
            bb..bb......bb.
            .bb..bbb..bbbb.
            .bb...bbbbbbb..
            ..bb...........
            ...bbb.........
            """));
    }

    private static void OnPole(Canvas picture, Canvas sign) => picture
        .Fill(picture.Width / 2 - 2, 12, 4, picture.Height, Wood0).Fill(picture.Width / 2 - 1, 12, 1, picture.Height, Honey)
        .Fill(picture.Width / 2, 12, 1, picture.Height, Wood3).Draw(sign, (picture.Width - sign.Width) / 2, 0);

    private static Canvas Board(int width) => new Canvas(width, 22).Fill(1, 1, width - 2, 20, Snow0)
        .Fill(1, 1, width - 3, 19, Paper).Outlined(Navy);

    /// <summary>A thin staff wound with ribbon.</summary>
    private static void OnStaff(Canvas picture, Canvas sign) => picture.Fill(19, 12, 4, picture.Height, Red0)
        .Shape(Surface.Of((x, y) => (x + y) / 3 % 2 == 0 ? Red2 : White), 20, 12, 22, 12, 22, picture.Height, 20, picture.Height)
        .Draw(sign, 21 - sign.Width / 2, 0);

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

    /// <summary>A five-pointed star with rounded points.</summary>
    public static Canvas Star()
    {
        var star = new Canvas(29, 28);
        star.Each((x, y, _) =>
        {
            var (across, down) = (x + 0.5 - 14.5, y + 0.5 - 15);
            var angle = Math.Atan2(across, -down) / (2 * Math.PI) * 5;
            var fromPoint = Math.Abs(angle - Math.Round(angle)) * 2;
            var reach = 12.8 - 7 * Math.Min(1, fromPoint * 1.15);
            if (Math.Sqrt(across * across + down * down) > reach)
                return Colour.None;
            return across + down < -3 ? Gold3 : down > 5 ? Gold1 : Gold2;
        });
        return star.Outlined(Gold0);
    }

    private static Canvas RainCloud() => Pattern.Draw("""
        ......ccccc........
        ....ccwwwwwcc......
        ...cwwwwwwwwwccc...
        ..cwwwwwwwwwwwwwc..
        .ccwwwwwwwwwwwwwwc.
        cwwwwwwwwwwwwwwwwwc
        cwwsssssswwwsssswwc
        .csssssssssssssssc.
        ..ccccccccccccccc..
        ...................
        ...b....b....b.....
        ..bb...bb...bb.....
        ..bb...bb...bb.....
        ......b....b....b..
        .....bb...bb...bb..
        .....bb...bb...bb..
        """, "c=stone0 w=stone2 s=stone1 b=blue1");

    private static Canvas WiltedFlower() => Pattern.Draw("""
        ....gggg.......
        ...gg..ggg.....
        ..gg.....gg....
        .ppp......g....
        pppPp.....gg...
        ppPPp......g...
        pPPpp......g...
        .ppp..l....g...
        ..p...ll...g...
        .......ll..g...
        p.......ll.g...
        .........llg...
        ..p........g...
        ...........g...
        ..........gg...
        """, "p=pink0 P=soil1 g=leaf0 l=leaf1");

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
