using static DataBuilder.Kit.Palette;

namespace DataBuilder.Kit;

/// <summary>Wooden boards and rounded plates, of which the bars and keys round the game are made.</summary>
public static class Joinery
{
    /// <summary>Tones between those of the palette: grain must stay quiet behind what lies on it.</summary>
    public static readonly Colour
        DarkGrain = Wood1.WithAlpha(56).Over(Wood2), LightGrain = Wood3.WithAlpha(90).Over(Wood2);

    /// <summary>A filled rectangle whose corners are quarters of a circle.</summary>
    public static Canvas RoundBox(this Canvas canvas, int x, int y, int width, int height, int radius, Colour colour)
    {
        for (int row = 0; row < height; row++)
        {
            double above = Math.Max(0, radius - 0.5 - Math.Min(row, height - 1 - row));
            int cut = (int)Math.Round(radius - Math.Sqrt(radius * radius - above * above));
            canvas.Fill(x + cut, y + row, width - 2 * cut, 1, colour);
        }

        return canvas;
    }

    /// <summary>Fills a picture with wood whose grain runs across in long streaks.</summary>
    public static Canvas Grain(this Canvas board, int seed) => board.Each((x, y, _) =>
    {
        int line = y + (int)Math.Round(0.8 * Math.Sin(x / 23.0 + seed + y / 5.0));
        int streak = (x + Scatter.At(line, 0, seed, 40)) / (14 + Scatter.At(line, 1, seed, 22));
        return Scatter.At(streak, line, seed, 7) switch { 0 or 1 => DarkGrain, 2 => LightGrain, _ => Wood2 };
    });
}
