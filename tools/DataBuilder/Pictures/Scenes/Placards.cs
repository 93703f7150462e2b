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
        Board(sheet.Part(0, 81, 43, 50), White, Red1).Draw(FlowerMark(), 4, 1);
        Board(sheet.Part(43, 81, 43, 50), Blue1, Navy).Draw(Star(), 4, 1);
        Board(sheet.Part(86, 81, 42, 50), Water3, Leaf1)
            .Ellipse(-2, 18, 40, 26, Leaf2).Ellipse(0, 19, 30, 24, Leaf3).Ellipse(2, 21, 32, 24, Leaf2)
            .Draw(Emblem.Bell(), 8, 2);
        Confetti(sheet.Part(0, 131, 180, 28));
        Flags(sheet.Part(0, 159, 180, 20));
    }

    [Sheet("event", 1)]
    internal static void Bad(Canvas sheet)
    {
        Board(sheet.Part(0, 81, 27, 47), Stone3, Stone0).Draw(RainCloud(), 1, 2);
        Board(sheet.Part(27, 81, 23, 47), Stone3, Stone0).Draw(WiltedFlower(), 1, 1);
        new Brush(Board(sheet.Part(50, 81, 23, 47), White, Blue1), 1, Blue1)
            .Draw("8,8 9.5,8 9.5,10 7.5,10.5 5.5,8.5 6.5,5.5 10,5 12.7,8 12,12 8,13.5 4,12 2.5,8 4,4", 0, 0, 1);
    }

    /// <summary>Draws a board on a stick, and gives its face.</summary>
    private static Canvas Board(Canvas picture, Colour ground, Colour frame)
    {
        var width = picture.Width;
        var height = Math.Min(width - 3, 36);
        picture.Fill(width / 2 - 2, height, 4, picture.Height - height, Wood4)
            .Fill(width / 2 + 1, height, 1, picture.Height - height, Wood2)
            .Fill(width / 2 - 3, height, 1, picture.Height - height, Wood0)
            .Fill(width / 2 + 2, height, 1, picture.Height - height, Wood0);
        picture.Fill(1, 0, width - 2, height, Wood0).Fill(0, 1, width, height - 2, Wood0)
            .Fill(1, 1, width - 2, height - 2, frame);
        return picture.Part(3, 3, width - 6, height - 6).Fill(ground);
    }

    /// <summary>The teacher's mark for very good: a ring with petals, drawn with a red pen.</summary>
    private static Canvas FlowerMark()
    {
        var mark = new Canvas(29, 28);
        var pen = new Brush(mark, 1.2, Red1);
        pen.Draw("14.5,14 16.5,14.5 15,17 12,16 11.5,12.5 14.5,10 18.5,11.5 19.5,15.5 17,19 12.5,19.5", 0, 0, 1);
        for (var petal = 0; petal < 8; petal++)
        {
            var angle = 2 * Math.PI * petal / 8;
            var next = 2 * Math.PI * (petal + 1) / 8;
            var middle = (angle + next) / 2;
            pen.Draw($"{Around(angle, 9)} {Around(middle, 12.5)} {Around(next, 9)}", 0, 0, 1);
        }

        return mark;

        static string Around(double angle, double radius) =>
            FormattableString.Invariant($"{14.5 + radius * Math.Sin(angle):0.00},{14 - radius * Math.Cos(angle):0.00}");
    }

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
        for (var piece = 0; piece < 80; piece++)
        {
            var (x, y) = (Scatter.At(piece, 1, 7, picture.Width), Scatter.At(piece, 2, 7, picture.Height - 2));
            picture.Fill(x, y, 2 + piece % 2, 2, colours[piece % colours.Length]);
        }

        for (var streamer = 0; streamer < 9; streamer++)
        {
            var x = 6 + streamer * 21;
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
