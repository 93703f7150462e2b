using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>What the start screen shows on its blackboard: the emblem above, a groove for the progress bar, the makers' name
/// as wide as the bar, and a line with the year. All are centred on the bar.</summary>
public static class StartLogo
{
    private const int BarX = 32, BarY = 77, BarWidth = 82, Middle = BarX + BarWidth / 2;

    /// <summary>The column of the year line's picture that lies below the middle of the bar.</summary>
    private const int YearMiddle = 20;

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        const int BadgeX = Middle - Emblem.Large / 2;
        Canvas picture = sheet.Part(0, 0, 151, 58);
        Canvas spray = Emblem.Spray();
        picture.Draw(spray, BadgeX - spray.Width + 6, 36).Draw(spray.Mirrored(), BadgeX + Emblem.Large - 6, 36)
            .Draw(Emblem.Badge(Emblem.Large), BadgeX, 3);

        sheet.Fill(BarX - 1, BarY, BarWidth + 2, 5, White).Fill(BarX, BarY - 1, BarWidth, 7, White)
            .Fill(BarX, BarY, BarWidth, 5, Soot.WithAlpha(130).Over(Leaf0));
        sheet.Draw(MakersName.Wide(Gold3), BarX, 86);

        Canvas copyright = Blank(9, 9).Ellipse(0, 0, 9, 9, White).Ellipse(1, 1, 7, 7, Colour.None)
            .Draw(Lettering.Small("C", White), 3, 2);
        Canvas year = Blank(36, 9).Draw(copyright, 0, 0).Draw(Lettering.Bold("2026", White), 13, 1);
        sheet.Draw(year.Recoloured("white=wood1"), YearMiddle - year.Width / 2, 93);
    }
}
