using static form.GameForm;

namespace form;

/// <summary>Bars that show an amount, and chances as bar and number.</summary>
internal static class Gauge
{
    /// <summary>A chance is good from here on, in percent.</summary>
    public const int GoodChance = 80;

    /// <summary>The thin bar. Widths are pixels.</summary>
    public static void Draw(Graphics g, int x, int y, int width, int filled)
    {
        g.DrawImage(imgMain, x, y, 0, 115, width, 5);
        g.DrawImage(imgMain, x + width, y, 0, 115, 1, 5);
        g.DrawImage(imgMain, x, y, 0, 120, Math.Clamp(filled, 0, width), 5);
    }

    public static void DrawPercent(Graphics g, int x, int y, int width, int percent) =>
        Draw(g, x, y, width, percent * width / 100);

    /// <summary>The thick bar of marks.</summary>
    public static void DrawScore(Graphics g, int x, int y, int width, int filled)
    {
        g.DrawImage(imgMain, x, y, 131, 107, width, 8);
        g.DrawImage(imgMain, x + width, y, 131, 107, 1, 8);
        g.DrawImage(imgMain, x, y, 131, 115, filled, 7);
    }

    /// <summary>A chance that ends at <paramref name="right"/>: blue when good, red below <paramref name="fair"/>.</summary>
    public static void DrawChance(Graphics g, int right, int y, int percent, int fair) =>
        DrawYen(g, right, y, percent, YenMarks.None, YenAlign.Right,
            percent >= GoodChance ? YenColour.BySign : percent >= fair ? YenColour.Highlight : YenColour.Negative);

    /// <summary>The disc with an arrow that says the same as the chance's colour.</summary>
    public static void DrawVerdict(Graphics g, int x, int y, int percent, int fair) =>
        g.DrawImage(imgMain, x, y, percent >= GoodChance ? 213 : percent >= fair ? 231 : 222, 113, 9, 9);
}
