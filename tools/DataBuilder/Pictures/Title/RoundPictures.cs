using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>Round pictures with soft edges, because the game turns and shrinks them: the waiting wheel with its disc, and the
/// sign of the language button.</summary>
public static class RoundPictures
{
    /// <summary>They are drawn so many times larger and then reduced.</summary>
    private const int Fine = 4;

    private const int Spokes = 12;

    [Sheet("voruzeri", 0)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(Wheel().Reduced(Fine), 0, 0).Draw(Disc(), 120, 0).Draw(LanguageSign().Reduced(Fine), 0, 120);
    }

    /// <summary>Each spoke is fainter than the one before, so that the wheel seems to turn.</summary>
    private static Canvas Wheel()
    {
        Canvas wheel = Blank(120 * Fine, 120 * Fine);
        for (int number = 0; number < Spokes; number++)
        {
            double angle = 2 * Math.PI * number / Spokes;
            var spoke = new Brush(wheel, 5 * Fine, White.WithAlpha(255 - 18 * number));
            double across = Math.Sin(angle), down = -Math.Cos(angle);
            FormattableString line = $"{32 * across:0.00},{32 * down:0.00} {53 * across:0.00},{53 * down:0.00}";
            spoke.Draw(FormattableString.Invariant(line), 60 * Fine, 60 * Fine, Fine);
        }

        return wheel;
    }

    private static Canvas Disc() => Blank(120, 120).Each((x, y, _) =>
    {
        double distance = Math.Sqrt((x - 59.5) * (x - 59.5) + (y - 59.5) * (y - 59.5));
        double strength = Math.Clamp((59.5 - distance) / 8, 0, 1);
        return strength == 0 ? Colour.None : Soot.WithAlpha((int)(150 * strength));
    });

    private static Canvas LanguageSign()
    {
        const int Size = 64 * Fine;
        Canvas sign = Blank(Size, Size);
        sign.Ellipse(0, 0, Size, Size, Wood0).Ellipse(10, 10, Size - 20, Size - 20, Wood3)
            .Ellipse(12, 10, Size - 24, Size - 38, Honey).Ellipse(16, 12, Size - 32, Size - 48, White);
        new Brush(sign, 11, Blue1).Draw("- 12,43 20,21 28,43; - 15,36 25,36", 0, 0, Fine);
        new Brush(sign, 8, Red1).Draw("3,8 14,8 26,6; 12,2 11,14 14,27; 21,12 16,23 8,28 4,23 10,16 19,14 27,18 26,26 18,30",
            31.5 * Fine, 19.5 * Fine, 0.8 * Fine);
        return sign;
    }
}
