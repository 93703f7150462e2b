namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What the start screen shows on its blackboard: the emblem above, a groove for the progress bar, the makers' name
/// as wide as the bar, and a line with the year. All are centred on the bar.</summary>
public static class StartLogo
{
    private const int _barX = 32, _barY = 77, _barWidth = 82, _middle = _barX + _barWidth / 2;

    /// <summary>The column of the year line's picture that lies below the middle of the bar.</summary>
    private const int _yearMiddle = 20;

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        const int badgeX = _middle - Emblem.Large / 2;
        var picture = sheet.Part(0, 0, 151, 58);
        var spray = Emblem.Spray();
        picture.Draw(spray, badgeX - spray.Width + 6, 36).Draw(spray.Mirrored(), badgeX + Emblem.Large - 6, 36)
            .Draw(Emblem.Badge(Emblem.Large), badgeX, 3);

        sheet.Fill(_barX - 1, _barY, _barWidth + 2, 5, White).Fill(_barX, _barY - 1, _barWidth, 7, White)
            .Fill(_barX, _barY, _barWidth, 5, Soot.WithAlpha(130).Over(Leaf0));
        sheet.Draw(MakersName.Wide(Gold3), _barX, 86);

        var copyright = new Canvas(9, 9).Ellipse(0, 0, 9, 9, White).Ellipse(1, 1, 7, 7, Colour.None)
            .Draw(Lettering.Small("C", White), 3, 2);
        var year = new Canvas(36, 9).Draw(copyright, 0, 0).Draw(Lettering.Bold("2026", White), 13, 1);
        sheet.Draw(year.Recoloured("white=wood1"), _yearMiddle - year.Width / 2, 93);
    }
}
