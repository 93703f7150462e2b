namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The game's title: the emblem, ふもとの学園 in rounded letters, FOOTHILL SCHOOL on a ribbon.</summary>
public static class Logo
{
    public const int Width = 240;
    public const int Height = 118;

    private const int _ribbonX = 46;
    private const int _ribbonY = 101;
    private const int _ribbonWidth = 148;

    /// <summary>The rows above hold the emblem alone: they look over the hill before the logo rises.</summary>
    private const int _lettersY = 61;

    /// <summary>The letters on a square of 32 units, how far each drops, and the radius of its strokes. The last one is a
    /// pattern.</summary>
    private static readonly (string Strokes, int Drop, double Radius)[] _letters =
    [
        ("12,4 16,6 19,8; 17,11 14,14 19,19 18,26 11,26; 7,19 5,22 4,26; 24,17 27,20 29,25", 1, 2.5),
        ("15,4 13,12 12,21 15,28 23,28 27,21; 6,10.5 14,11 22,10; 5,18 13,18.5 21,17.5", -1, 2.5),
        ("9,4 10,9 13,14; 26,8 17,13 8,20 9,27 17,28.5 27,28", 1, 2.5),
        ("17.5,8 16,16 11,24.5 5.5,22 5,14.5 11,7 19,5 26,10 27.5,18 24,25 17.5,28", -1, 2.5),
        ("6.5,1.5 8.5,4.5; 15.5,0.5 16.5,4.2; 26,1.5 23.5,4.7; - 4,13.5 4,9.6 28,9.6 28,13.5; - 10,15.2 22,15.2 17,19.5; "
            + "4,21.6 28,21.6; 16.5,19.5 17,26 15.5,29 11.5,28.5", 0, 2),
    ];

    [Sheet("title", 2)]
    internal static void Draw(Canvas sheet) => sheet.Draw(Draw().Enlarged(2), 0, 0);

    public static Canvas Draw()
    {
        var logo = new Canvas(Width, Height);
        logo.Draw(Emblem.Draw(), 75, 0);
        logo.Draw(Letters(), 0, 0);
        return logo.Draw(Ribbon(), 0, 0);
    }

    /// <summary>White letters within a dark line, a golden band and another dark line.</summary>
    private static Canvas Letters()
    {
        var shape = new Canvas(Width, Height);
        for (var number = 0; number < _letters.Length; number++)
        {
            var (strokes, drop, radius) = _letters[number];
            new Brush(shape, radius, White).Draw(strokes, 11 + number * 36.4, _lettersY + drop, 1.07);
        }

        shape.Draw(Garden(), 195, _lettersY);

        var letters = Grown(shape, 5, Wood0).Draw(Grown(shape, 4, Gold2), 0, 0);
        letters = letters.Copy().Each((x, y, old) => old == Gold2 && letters[x, y + 1] == Wood0 ? Gold1 : old);
        letters.Draw(Grown(shape, 2, Wood0), 0, 0).Fill(199, _lettersY + 4, 25, 26, Wood0);
        return letters.Each((x, y, old) => shape[x, y].IsNone ? old : IsLowerEdge(shape, x, y) ? Honey
            : y > _lettersY + 19 && !shape[x, y - 1].IsNone && !shape[x, y - 2].IsNone ? Butter : White);
    }

    /// <summary>The lowest row of a stroke that is thick enough to carry a shade.</summary>
    private static bool IsLowerEdge(Canvas shape, int x, int y)
    {
        for (var up = 1; up <= 3; up++)
        {
            if (shape[x, y - up].IsNone)
                return false;
        }

        return shape[x, y + 1].IsNone;
    }

    /// <summary>園: too dense for the brush, so the inside has its own strokes of two pixels.</summary>
    private static Canvas Garden() => Pattern.Draw("""
        .xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxx.........................xxxx
        xxxx.........................xxxx
        xxxx...........xxx...........xxxx
        xxxx...........xxx...........xxxx
        xxxx....xxxxxxxxxxxxxxxxx....xxxx
        xxxx....xxxxxxxxxxxxxxxxx....xxxx
        xxxx...........xxx...........xxxx
        xxxx..xxxxxxxxxxxxxxxxxxxxx..xxxx
        xxxx..xxxxxxxxxxxxxxxxxxxxx..xxxx
        xxxx.........................xxxx
        xxxx.....xxxxxxxxxxxxxxx.....xxxx
        xxxx.....xxxxxxxxxxxxxxx.....xxxx
        xxxx.....xx...........xx.....xxxx
        xxxx.....xx...........xx.....xxxx
        xxxx.....xxxxxxxxxxxxxxx.....xxxx
        xxxx.....xxxxxxxxxxxxxxx.....xxxx
        xxxx..........xxx...xxx......xxxx
        xxxx........xxxxx.xxxx.......xxxx
        xxxx.....xxxxx.xxxxx.........xxxx
        xxxx..xxxxx.xx..xxxx.........xxxx
        xxxx..xxx...xx....xxxxx......xxxx
        xxxx........xx......xxxxxx...xxxx
        xxxx........xxxx.......xxx...xxxx
        xxxx.........xxx.............xxxx
        xxxx.........................xxxx
        xxxx.........................xxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx
        .xxxxxxxxxxxxxxxxxxxxxxxxxxxxxxx.
        """, "x=white");

    /// <summary>The shape with a rim of so many pixels.</summary>
    private static Canvas Grown(Canvas shape, int rim, Colour colour)
    {
        var grown = new Canvas(shape.Width, shape.Height);
        for (var down = -rim; down <= rim; down++)
        {
            for (var across = -rim; across <= rim; across++)
            {
                if (across * across + down * down > rim * rim + 1)
                    continue;
                var (shiftX, shiftY) = (across, down);
                grown.Each((x, y, old) => shape[x + shiftX, y + shiftY].IsNone ? old : colour);
            }
        }

        return grown;
    }

    private static Canvas Ribbon()
    {
        var ribbon = new Canvas(Width, Height);
        for (var row = 0; row < 12; row++)
        {
            // The ends are notched like a swallow's tail.
            var length = 16 - Math.Max(0, 5 - Math.Abs(row - 6));
            var colour = row == 0 ? Red2 : Red0;
            ribbon.Fill(_ribbonX + 5 - length, _ribbonY + 3 + row, length, 1, colour);
            ribbon.Fill(_ribbonX + _ribbonWidth - 5, _ribbonY + 3 + row, length, 1, colour);
        }

        ribbon.Fill(_ribbonX, _ribbonY, _ribbonWidth, 14, Red1).Fill(_ribbonX, _ribbonY, _ribbonWidth, 2, Red2)
            .Fill(_ribbonX, _ribbonY + 12, _ribbonWidth, 2, Red0);
        ribbon = ribbon.Outlined(Wood0);
        var words = Lettering.Bold("FOOTHILL SCHOOL", Butter, spacing: 2);
        var x = (Width - words.Width) / 2;
        return ribbon.Draw(Lettering.Bold("FOOTHILL SCHOOL", Red0, spacing: 2), x, _ribbonY + 4).Draw(words, x, _ribbonY + 3);
    }
}
