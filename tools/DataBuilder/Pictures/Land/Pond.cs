namespace DataBuilder.Pictures.Land;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Ponds, open and frozen: water with a bank of stones on every side that does not join.</summary>
public static class Pond
{
    private sealed record Look(Colour Water, Colour Deep, Colour Wave, Colour Stone, Colour Light, Colour Foot, Colour Grass);

    private static readonly Look
        _open = new(Water1, Water0, Water3, Stone2, Stone3, Stone0, Leaf3),
        _frozen = new(Snow1, Snow0, Snow0, Snow1, White, Stone1, Snow1);

    [Sheet("map", 6, 11)]
    internal static void Draw(Canvas sheet, int number)
    {
        var look = number == 6 ? _open : _frozen;
        Tiles.Draw(sheet, (a, b, distance) => distance switch
        {
            < 1 => look.Grass,
            < 4 => StoneAt(look, a, b),
            < 5 => look.Foot,
            < 7 => look.Deep,
            _ => IsWave(a, b) ? look.Wave : look.Water,
        });

        // Where only the diagonal cell is land, a speck of its bank shows at the corner.
        var side = Pattern.Draw("...lss\n.llsff\n...lss", $"l={Palette.Name(look.Light)} s={Palette.Name(look.Stone)} f={Palette.Name(look.Foot)}");
        var end = Pattern.Draw("...ll...\n.llssss.\n...ff...", $"l={Palette.Name(look.Light)} s={Palette.Name(look.Stone)} f={Palette.Name(look.Foot)}");
        sheet.Draw(side, 0, 116).Draw(side.Mirrored(), 6, 116).Draw(end, 0, 119).Draw(end.Upended(), 0, 122);
    }

    private static Colour StoneAt(Look look, int a, int b) =>
        Scatter.At(a / 3, b / 3, 6, 3) == 0 ? look.Light : look.Stone;

    /// <summary>Two short waves, level on the screen.</summary>
    private static bool IsWave(int a, int b) =>
        (a + b) is 25 or 26 && a - b is > -8 and < 1 || (a + b) is 39 or 40 && a - b is > 1 and < 9;
}
