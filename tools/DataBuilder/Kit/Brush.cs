using System.Globalization;
using System.Linq;

namespace DataBuilder.Kit;

/// <summary>A round brush for large lettering: smooth curves in pixels without soft edges.</summary>
public sealed class Brush(Canvas canvas, double radius, Colour colour)
{
    private const int StepsBetweenPoints = 60;

    /// <summary>Letters are so many times wider than they are written, with strokes of the same thickness.</summary>
    public double Widening { get; init; } = 1;

    /// <summary>Draws a letter: strokes separated by ";", each a list of points "x,y" that a curve runs through. A stroke that
    /// begins with "-" has straight lines.</summary>
    public void Draw(string strokes, double x, double y, double scale)
    {
        foreach (string stroke in strokes.Split(';'))
        {
            bool isStraight = stroke.TrimStart().StartsWith("- ", StringComparison.Ordinal);
            (double X, double Y)[] points = stroke.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(point => point != "-")
                .Select(point => point.Split(','))
                .Select(pair => (X: x + scale * Widening * Number(pair[0]), Y: y + scale * Number(pair[1]))).ToArray();
            for (int index = 0; index + 1 < points.Length; index++)
                Between(points, index, isStraight);
        }
    }

    private static double Number(string text) => double.Parse(text, CultureInfo.InvariantCulture);

    private void Between((double X, double Y)[] points, int index, bool isStraight)
    {
        (double X, double Y) from = points[index], to = points[index + 1];
        (double X, double Y) before = points[Math.Max(0, index - 1)], after = points[Math.Min(points.Length - 1, index + 2)];
        for (int step = 0; step <= StepsBetweenPoints; step++)
        {
            double along = (double)step / StepsBetweenPoints;
            if (isStraight || points.Length == 2)
                Dab(from.X + (to.X - from.X) * along, from.Y + (to.Y - from.Y) * along);
            else
                Dab(Curve(before.X, from.X, to.X, after.X, along), Curve(before.Y, from.Y, to.Y, after.Y, along));
        }
    }

    /// <summary>A curve through all points, whose direction at each is that from the point before to the one after.</summary>
    private static double Curve(double before, double from, double to, double after, double along) => 0.5 * (2 * from
        + (to - before) * along
        + (2 * before - 5 * from + 4 * to - after) * along * along
        + (3 * from - before - 3 * to + after) * along * along * along);

    private void Dab(double x, double y)
    {
        for (int row = (int)(y - radius - 1); row <= y + radius + 1; row++)
        {
            for (int column = (int)(x - radius - 1); column <= x + radius + 1; column++)
            {
                double across = column + 0.5 - x, down = row + 0.5 - y;
                if (across * across + down * down <= radius * radius)
                    canvas[column, row] = colour;
            }
        }
    }
}
