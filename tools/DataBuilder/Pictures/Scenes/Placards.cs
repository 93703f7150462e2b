namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

/// <summary>What is held up and thrown when good or bad news arrives: placards without words, confetti, flags.</summary>
public static class Placards
{
    [Sheet("event", 0)]
    internal static void Good(Canvas sheet)
    {
        // They are small, and their poles stand between the pupils, whose joy is what the player should see.
        OnPole(sheet.Part(0, 81, 43, 50), FlowerMark());
        OnPole(sheet.Part(43, 81, 43, 50), Star().Recoloured("gold0=wood0"));
        OnPole(sheet.Part(86, 81, 42, 50), Emblem.Bell());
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

    /// <summary>The teacher's mark for very good: a spiral with petals, drawn with a red pen.</summary>
    private static Canvas FlowerMark() => new Canvas(23, 23).Thing(1, 1, "w=white r=red1 p=pink2", """
        ........rrrrr........
        .......rrppprr.......
        ...rrrrrppppprrrrr...
        ..rrpprrwwwwwrrpprr..
        ..rpppwwwwwwwwwpppr..
        ..rppwwwrrrrrwwwppr..
        ..rrwwwrrwwwrrwwwrr..
        .rrrwwrrwwwwwrrwwrrr.
        rrpwwrrwwrrwwwrrwwprr
        rppwwrwwrrrrwwwrwwppr
        rppwwrwwrwwrwwwrwwppr
        rppwwrwwrwwwwwrrwwppr
        rrpwwrwwrrwwwrrwwwprr
        .rrrwrrwwrrrrrwwwrrr.
        ..rrwwrrwwwwwwwwwrr..
        ..rppwwrrrwwwwwwppr..
        ..rpppwwwwwwwwwpppr..
        ..rrpprrwwwwwrrpprr..
        ...rrrrrppppprrrrr...
        .......rrppprr.......
        ........rrrrr........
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
        Colour[] colours = [Red1, Gold2, Blue2, Leaf2, Pink1, White];
        for (var piece = 0; piece < 56; piece++)
        {
            var (x, y) = (Scatter.At(piece, 1, 7, picture.Width), Scatter.At(piece, 2, 7, picture.Height - 2));
            picture.Fill(x, y, 2 + piece % 2, 2, colours[piece % colours.Length]);
        }

        for (var streamer = 0; streamer < 6; streamer++)
        {
            var x = 12 + streamer * 31;
            for (var y = 0; y < 22; y++)
            {
                var swing = (int)Math.Round(3 * Math.Sin(y / 2.6 + streamer));
                picture.Fill(x + swing, y + streamer % 3 * 2, 2, 1, colours[streamer % 5]);
            }
        }
    }

    private static void Flags(Canvas picture)
    {
        Colour[] colours = [Red1, White, Blue2, Gold2, Leaf2];
        for (var x = 0; x < picture.Width; x++)
            picture.Fill(x, Sag(x), 1, 1, Wood1);
        for (var flag = 0; flag < 15; flag++)
        {
            var x = 1 + flag * 12;
            var colour = colours[flag % colours.Length];
            for (var row = 0; row < 9; row++)
                picture.Fill(x + row / 2, Sag(x + 5) + 1 + row, 10 - row / 2 * 2, 1, row == 8 ? Step(colour, -1) : colour);
        }

        static int Sag(int x) => 1 + x % 90 * (89 - x % 90) / 260;
    }
}
