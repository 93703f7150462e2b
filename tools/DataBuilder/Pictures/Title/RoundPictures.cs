namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Round pictures with soft edges, because the game turns and shrinks them: the waiting wheel with its disc, and the
/// sign of the language button.</summary>
public static class RoundPictures
{
    /// <summary>They are drawn so many times larger and then reduced.</summary>
    private const int _fine = 4;

    private const int _spokes = 12;

    [Sheet("voruzeri", 0)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(Wheel().Reduced(_fine), 0, 0).Draw(Disc(), 120, 0).Draw(LanguageSign().Reduced(_fine), 0, 120);
    }

    /// <summary>Each spoke is fainter than the one before, so that the wheel seems to turn.</summary>
    private static Canvas Wheel()
    {
        var wheel = new Canvas(120 * _fine, 120 * _fine);
        for (var number = 0; number < _spokes; number++)
        {
            var angle = 2 * Math.PI * number / _spokes;
            var spoke = new Brush(wheel, 5 * _fine, White.WithAlpha(255 - 18 * number));
            var (across, down) = (Math.Sin(angle), -Math.Cos(angle));
            FormattableString line = $"{32 * across:0.00},{32 * down:0.00} {53 * across:0.00},{53 * down:0.00}";
            spoke.Draw(FormattableString.Invariant(line), 60 * _fine, 60 * _fine, _fine);
        }

        return wheel;
    }

    private static Canvas Disc() => new Canvas(120, 120).Each((x, y, _) =>
    {
        var distance = Math.Sqrt((x - 59.5) * (x - 59.5) + (y - 59.5) * (y - 59.5));
        var strength = Math.Clamp((59.5 - distance) / 8, 0, 1);
        return strength == 0 ? Colour.None : Soot.WithAlpha((int)(150 * strength));
    });

    private static Canvas LanguageSign()
    {
        const int size = 64 * _fine;
        var sign = new Canvas(size, size);
        sign.Ellipse(0, 0, size, size, Wood0).Ellipse(10, 10, size - 20, size - 20, Wood3)
            .Ellipse(12, 10, size - 24, size - 38, Honey).Ellipse(16, 12, size - 32, size - 48, White);
        new Brush(sign, 11, Blue1).Draw("- 12,43 20,21 28,43; - 15,36 25,36", 0, 0, _fine);
        new Brush(sign, 8, Red1).Draw("3,8 14,8 26,6; 12,2 11,14 14,27; 21,12 16,23 8,28 4,23 10,16 19,14 27,18 26,26 18,30",
            31.5 * _fine, 19.5 * _fine, 0.8 * _fine);
        return sign;
    }
}
