using DataBuilder.Kit;

namespace DataBuilder.Pictures.Land;

/// <summary>Bare ground of one cell. Whatever were drawn on it would show as a lattice, so the game strews
/// <see cref="SmallThings"/> over it instead.</summary>
public static class Ground
{
    /// <summary>Fills the cell's diamond, whose 60x29 box ends at the lower edge of the picture.</summary>
    public static void Plain(Canvas picture, Season season) =>
        new Grid(picture, 0, picture.Height - Grid.CellHeight).Cells(1, 1, Land.Of(season).Ground);

    public static void Tufts(Canvas picture, Season season) => Marked(picture, season, "d...d\n.d.d.");

    public static void Stones(Canvas picture, Season season) => Marked(picture, season, "ll.\nldd");

    private static void Marked(Canvas picture, Season season, string rows)
    {
        Plain(picture, season);
        var land = Land.Of(season);
        Canvas mark = Pattern.Draw(rows, $"l={Palette.Name(land.Light)} d={Palette.Name(land.Dark)}");
        picture.Draw(mark, 25, 6).Draw(mark, 12, 14).Draw(mark, 39, 17);
    }
}
