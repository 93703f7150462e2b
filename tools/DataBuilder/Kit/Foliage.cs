using System.Linq;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Kit;

/// <summary>The colours of a crown, and by how much it is darker than a spring crown in the same light.</summary>
public sealed record Leaves(Colour Outline, Colour Shade, Colour Base, Colour Light, Colour Spark, double Darkness = 0)
{
    public static readonly Leaves
        Spring = new(Leaf0, Leaf1, Leaf2, Leaf3, Leaf4),
        Summer = new(Leaf0, Leaf1, Leaf2, Leaf3, Leaf3, 0.38),
        Cherry = new(Pink0, Pink1, Pink2, Pink3, White),
        Amber = new(Wood2, Wood3, Wood4, Gold2, Gold3),
        Golden = new(Gold0, Wood3, Gold1, Gold2, Gold3),
        Flame = new(Red0, Red1, Red2, Ember, Honey, -0.1),
        Scarlet = new(Red0, Red1, Red2, Red3, Honey);

    public Colour this[int step] => step switch { <= 1 => Shade, 2 => Base, 3 => Light, _ => Spark };
}

/// <summary>One of the round clumps that a crown is made of: its centre and its radii.</summary>
public readonly record struct Clump(double X, double Y, double RadiusX, double RadiusY)
{
    /// <summary>0 in the centre, 1 on the rim.</summary>
    public double Distance(double x, double y) => Math.Sqrt(Square((x - X) / RadiusX) + Square((y - Y) / RadiusY));

    private static double Square(double value) => value * value;
}

/// <summary>Trees and shrubs: crowns filled with small tufts of leaves, lit from the upper left.</summary>
public static class Foliage
{
    private static readonly string[][] Tufts =
    [
        ["..xxx..", ".xLLxx.", "xLLLxxx", "xxLxxxd", ".xxxxdd", "..dddd."],
        [".xxx..", "xLLxx.", "xLLxxx", "xxxxxd", ".xddd."],
    ];

    /// <summary>Draws a crown with its outline. Tufts stand in rows, so many pixels apart; another seed ruffles them
    /// otherwise.</summary>
    public static void Crown(Canvas canvas, Leaves leaves, int seed, IReadOnlyList<Clump> clumps, int stepX = 6, int stepY = 4)
    {
        Canvas crown = Blank(canvas.Width, canvas.Height);
        foreach (Clump clump in clumps)
        {
            Clump core = clump with { RadiusX = clump.RadiusX - 2, RadiusY = clump.RadiusY - 2 };
            crown.Each((x, y, old) => core.Distance(x, y) < 1 ? leaves.Shade : old);
        }

        double left = clumps.Min(clump => clump.X - clump.RadiusX), right = clumps.Max(clump => clump.X + clump.RadiusX);
        double top = clumps.Min(clump => clump.Y - clump.RadiusY), bottom = clumps.Max(clump => clump.Y + clump.RadiusY);
        var whole = new Clump((left + right) / 2, (top + bottom) / 2, (right - left) / 2, (bottom - top) / 2);
        int row = 0;
        for (double y = top + 2; y <= bottom - 1; y += stepY, row++)
        {
            for (double x = left + row % 2 * stepX / 2.0; x <= right; x += stepX)
                DrawTuft(crown, leaves, seed, clumps, whole, (int)x, (int)y);
        }

        // Tufts may ruffle the rim, but not spoil the round shape.
        crown.Each((x, y, old) => clumps.Min(clump => clump.Distance(x, y)) <= 1.12 ? old : Colour.None);
        canvas.Draw(crown.Outlined(leaves.Outline), 0, 0);
    }

    /// <summary>A trunk with a flare at its root, lit from the left.</summary>
    public static void Trunk(Canvas canvas, int x, int top, int foot, int width)
    {
        Canvas trunk = Blank(canvas.Width, canvas.Height);
        trunk.Fill(x, top, width, foot - top + 1, Soil0).Fill(x, top, (width + 1) / 2, foot - top + 1, Soil1);
        trunk[x - 1, foot] = Soil1;
        trunk[x + width, foot] = Soil0;
        canvas.Draw(trunk.Outlined(), 0, 0);
    }

    private static void DrawTuft(Canvas crown, Leaves leaves, int seed, IReadOnlyList<Clump> clumps, Clump whole, int x, int y)
    {
        x += Scatter.At(x, y, seed, 3) - 1;
        y += Scatter.At(x, y, seed + 1, 2);
        Clump clump = clumps.MinBy(clump => clump.Distance(x, y));
        if (clump.Distance(x, y) > 0.86)
            return;

        // Light comes from the upper left, on the whole crown and on each clump.
        double light = 0.8 * Light(whole, x, y, 0.45, 0.75) + 0.5 * Light(clump, x, y, 0.5, 0.8)
            + Scatter.At(x, y, seed + 2, 100) / 330.0 - 0.15 - leaves.Darkness;
        int step = light > 0.42 ? 3 : light > -0.22 ? 2 : 1;
        string[] tuft = Tufts[Scatter.At(x, y, seed + 3, 2)];
        for (int row = 0; row < tuft.Length; row++)
        {
            for (int column = 0; column < tuft[row].Length; column++)
            {
                if (tuft[row][column] != '.')
                    crown[x - 3 + column, y - 3 + row] = leaves[step + tuft[row][column] switch { 'L' => 1, 'd' => -1, _ => 0 }];
            }
        }
    }

    private static double Light(Clump clump, int x, int y, double fromLeft, double fromTop) =>
        -((x - clump.X) / clump.RadiusX * fromLeft + (y - clump.Y) / clump.RadiusY * fromTop);
}
