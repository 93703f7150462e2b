using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes;

/// <summary>The layers of a landscape, from the sky to the grass at the viewer's feet.</summary>
public static class Scenery
{
    public const int Width = 180;
    public const int Height = 80;

    /// <summary>Distance turns green to blue.</summary>
    public static readonly Colour FarHill = Snow0.With(Water1, 30), MiddleHill = Leaf2.With(Snow0, 42);

    /// <summary>The puffs of a cloud from the back to the front, in shares of its width and height.</summary>
    private static readonly (double Middle, double Top, double Width)[] Puffs =
    [
        (0.36, 1, 0.34), (0.62, 0.84, 0.28), (0.17, 0.58, 0.26), (0.8, 0.55, 0.26), (0.47, 0.6, 0.34), (0.04, 0.26, 0.2),
        (0.95, 0.24, 0.2), (0.28, 0.32, 0.26), (0.68, 0.3, 0.26),
    ];

    /// <summary>The boughs of a large crown from the back to the front, in shares of its radius.</summary>
    private static readonly (double X, double Y, double Size)[] Boughs =
        [(0.1, -0.55, 0.58), (0.58, -0.12, 0.5), (-0.5, -0.22, 0.54), (0.62, 0.3, 0.42), (-0.62, 0.3, 0.44), (0.02, 0.08, 0.5)];

    /// <summary>A sky in flat bands from one colour to a lighter one.</summary>
    public static void Sky(Canvas picture, int horizon, params ReadOnlySpan<Colour> bands)
    {
        for (int row = 0; row < horizon; row++)
            picture.Fill(0, row, picture.Width, 1, bands[row * bands.Length / horizon]);
    }

    /// <summary>A sky that changes by a step every four rows, and keeps its last colour below the horizon.</summary>
    public static void Fade(Canvas picture, int horizon, Colour top, Colour low) =>
        picture.Each((_, y, _) => top.With(low, Math.Min(100, y / 4 * 400 / horizon)));

    /// <summary>The lower part of the title's sky.</summary>
    public static void DaySky(Canvas picture, int horizon) => Fade(picture, horizon, Title.Sky.Top.With(Water3, 22), Water3);

    /// <summary>A heap of cloud on a level foot; <paramref name="tall"/> is its height in hundredths of its width.</summary>
    public static void Cloud(Canvas picture, int x, int foot, int width, int tall = 36, Colour colour = default)
    {
        Colour light = colour.IsNone ? White : colour;
        Colour shade = light.With(colour.IsNone ? Blue3 : Navy, colour.IsNone ? 48 : 16);
        Canvas cloud = Blank(picture.Width, foot);
        double height = width * tall / 100.0;
        foreach ((double middle, double top, double share) in Puffs)
        {
            double across = width * share, down = height * share * 2.1;
            double left = x + width * (x % 2 == 0 ? middle : 1 - middle) - across / 2;
            cloud.Ellipse(left, foot - height * top, across, down, shade)
                .Ellipse(left, foot - height * top, across * 0.92, down * 0.76, light);
        }

        picture.Draw(cloud, 0, 0);
    }

    /// <summary>Hills through the given rows, which are spread evenly over the width. Slopes that fall to the right are
    /// shaded.</summary>
    public static void Ridge(Canvas picture, Colour colour, params int[] rows)
    {
        double Crest(double x)
        {
            double place = Math.Clamp(x / picture.Width, 0, 0.999) * (rows.Length - 1);
            int from = (int)place;
            double along = place % 1;
            return rows[from] + (rows[from + 1] - rows[from]) * along * along * (3 - 2 * along);
        }

        picture.Each((x, y, old) =>
        {
            double depth = y - Math.Round(Crest(x));
            double across = x - depth * 1.2 + y / 2 % 2 * 2;
            return depth < 0 ? old : depth < 14 && Crest(across + 1) > Crest(across) + 0.06 ? colour.With(Water0, 12)
                : depth < 1 ? colour.With(Butter, 30) : colour;
        });
    }

    /// <summary>A round hill over the whole width, with a light edge.</summary>
    public static void Hill(Canvas picture, int top, int swing, double shift, int foot, Colour colour, Colour edge)
    {
        for (int x = 0; x < picture.Width; x++)
        {
            int crest = top + (int)Math.Round(swing * (1 - Math.Sin(x / 30.0 + shift)));
            picture.Fill(x, crest, 1, Math.Max(0, foot - crest), colour).Fill(x, crest, 1, 2, edge);
        }
    }

    /// <summary>The edge of a distant wood: two rows of small crowns.</summary>
    public static void Wood(Canvas picture, int from, int to, int foot, Colour colour)
    {
        Canvas wood = Blank(picture.Width, foot);
        for (int row = 0; row < 2; row++)
        {
            Colour tone = row == 0 ? colour.With(Water0, 22) : colour;
            for (int x = from - 3; x < to - 3; x += 4 + Scatter.At(x, row, foot, 4))
            {
                int size = 7 + Scatter.At(x, row, 1, 4), top = foot - 8 + 4 * row - Scatter.At(x, row, 2, 3);
                wood.Ellipse(x, top, size, size + 2, tone.With(Navy, 22)).Ellipse(x, top, size - 1, size - 2, tone)
                    .Ellipse(x + 1, top + 0.5, size - 4, 3, tone.With(Leaf4, 35));
            }
        }

        picture.Draw(wood, 0, 0);
    }

    /// <summary>Grass from a row down, with soft patches and tufts that grow towards the viewer.</summary>
    public static void Meadow(Canvas picture, int top, int seed)
    {
        Canvas grass = picture.Part(0, top, picture.Width, picture.Height - top).Fill(Leaf3);
        for (int patch = 0; patch < 16; patch++)
        {
            int x = Scatter.At(patch, 1, seed, grass.Width) - 16, y = Scatter.At(patch, 2, seed, grass.Height);
            Colour tone = patch % 2 == 0 ? Leaf3.With(Leaf2, 32) : Leaf3.With(Leaf4, 38);
            grass.Ellipse(x, y, 22 + y, 2 + y / 7, tone).Ellipse(x + 12, y + 1 + y / 14, 18 + y, 2 + y / 8, tone);
        }

        for (int tuft = 0; tuft < grass.Height; tuft++)
        {
            int x = Scatter.At(tuft, 3, seed, grass.Width), y = 2 + Scatter.At(tuft, 4, seed, grass.Height);
            grass.Stamp(x, y, "g=leaf2", y < grass.Height / 2 ? "g.g" : tuft % 2 == 0 ? "..g.. g.g.g .ggg." : "g..g .gg.");
        }

        grass.Tint(0, 0, grass.Width, 2, Leaf1, 30);
    }

    /// <summary>Trodden sand with a few pebbles.</summary>
    public static Surface Sand { get; } = Surface.Of((x, y) =>
        Scatter.At(x / 2, y, 3, 46) switch { 0 => Soil2.With(Soil3, 35), 1 => Cream, _ => Soil3 });

    /// <summary>A tree from the side; its crown is twice as wide as the radius.</summary>
    public static void Tree(Canvas picture, int x, int foot, int radius, Leaves leaves, int seed)
    {
        int crownY = foot - radius - 3 - radius / 4;
        picture.Shadow(x - radius * 2 / 3, foot - 1, radius * 5 / 3, 4);
        picture.Group(trunk => Trunk(trunk, x, crownY, foot, radius));
        if (radius < 13)
        {
            Foliage.Crown(picture, leaves, seed,
            [
                new(x, crownY - radius * 0.25, radius * 0.85, radius * 0.7),
                new(x - radius * 0.4, crownY + 2, radius * 0.7, radius * 0.6),
                new(x + radius * 0.45, crownY + 2, radius * 0.7, radius * 0.6),
            ], 4, 3);
            return;
        }

        picture.Group(crown =>
        {
            foreach ((double across, double down, double size) in Boughs)
            {
                Foliage.Crown(crown, leaves with
                {
                    Outline = leaves.Shade.With(leaves.Outline, 45),
                    Darkness = leaves.Darkness + across / 3
                }, seed,
                    [new(x + across * radius, crownY + down * radius, size * radius + 1, size * radius * 0.8 + 1)], 4, 3);
            }
        }, leaves.Outline);
    }

    /// <summary>A round bush, by its middle; with a key of petal, shade and heart it is in flower.</summary>
    public static void Bush(Canvas picture, int x, int y, int radius, string blossom = "")
    {
        Foliage.Crown(picture, Leaves.Spring, x,
            [new(x - radius / 3, y, radius * 0.75, radius * 0.7), new(x + radius / 3, y + 1, radius * 0.75, radius * 0.6)], 5, 3);
        for (int flower = 0; blossom != "" && flower < radius; flower++)
        {
            double angle = flower * 2.4, reach = Math.Sqrt((flower + 0.5) / radius) * radius;
            picture.Stamp(x - 1 + (int)(Math.Cos(angle) * reach * 0.85), y - 1 + (int)(Math.Sin(angle) * reach * 0.5), blossom,
                ".p. pyd .d.");
        }
    }

    /// <summary>A fir with snow on its tiers, by the middle of its foot.</summary>
    public static void Fir(Canvas picture, int x, int foot, int tiers) => picture.Shadow(x - 2 * tiers, foot - 1, 6 * tiers, 3)
        .Group(fir =>
    {
        fir.Fill(x - 1, foot - 3, 2, 3, Soil0);
        for (int tier = tiers - 1; tier >= 0; tier--)
        {
            for (int row = 0; row < 7; row++)
            {
                int half = tier * 3 / 2 + row * 2 / 3;
                for (int across = -half; across <= half; across++)
                {
                    fir[x + across, foot - 4 - 5 * tiers + 5 * tier + row] = row < 4 + Scatter.At(across / 2, tier, x, 2)
                        ? across > half / 3 ? Snow0 : White : across > 0 ? Leaf0 : Leaf1;
                }
            }
        }
    }, Leaf0.With(Snow0, 35));

    /// <summary>The school on its row, in the middle of the picture.</summary>
    public static void School(Canvas picture, int foot, Canvas school) =>
        picture.Draw(school, (picture.Width - DistantSchool.Width) / 2, foot - DistantSchool.Foot);

    /// <summary>A clipped hedge that fills the picture but for its ruffled upper edge.</summary>
    public static void Hedge(Canvas picture)
    {
        picture.Fill(0, 2, picture.Width, picture.Height - 2, Leaf1);
        for (int y = (picture.Height - 1) / 3 * 3; y >= 0; y -= 3)
        {
            for (int x = -2; x < picture.Width; x += 4)
            {
                string key = (y + Scatter.At(x, y, 1, 5)) switch
                {
                    < 4 => "L=leaf3 l=leaf2 d=leaf1",
                    < 9 => "L=leaf2 l=leaf2 d=leaf1",
                    _ => "L=leaf2 l=leaf1 d=leaf0"
                };
                picture.Stamp(x + y % 2 * 2, y + Scatter.At(x, y, 2, 2), key, ".LL. LLll llld .dd.");
            }
        }

        picture.Shade(0, picture.Height - 2, picture.Width, 2);
    }

    /// <summary>It flares at the root, and that of a large tree forks below the crown.</summary>
    private static void Trunk(Canvas picture, int x, int top, int foot, int radius)
    {
        int half = 1 + radius / 13 + radius / 22;
        var bark = Surface.Of((column, row) => column >= x + half / 2 || Scatter.At(column, row / 3, 1, 6) == 0 ? Soil0 : Soil1);
        picture.Shape(bark, x - half, top, x + half, top, x + half, foot - 3, x + half + 2, foot + 1, x - half - 2, foot + 1,
            x - half, foot - 3);
        if (radius < 13)
            return;
        int fork = foot - radius / 2;
        picture.Shape(bark, x, fork + 3, x - radius / 2, top + 6, x - radius / 2 + 3, top + 6, x + 1, fork - 1)
            .Shape(bark, x, fork + 1, x + radius / 2, top + 4, x + radius / 2 - 3, top + 4, x - 1, fork - 3);
    }

    /// <summary>Frames the finished picture like a snapshot.</summary>
    public static void Frame(Canvas picture)
    {
        int right = picture.Width - 1, bottom = picture.Height - 1;
        picture.Frame(0, 0, picture.Width, picture.Height, Wood5);
        (int X, int Y, int InX, int InY)[] corners =
            [(0, 0, 1, 1), (right, 0, -1, 1), (0, bottom, 1, -1), (right, bottom, -1, -1)];
        foreach ((int x, int y, int inX, int inY) in corners)
        {
            picture[x, y] = picture[x + inX, y] = picture[x, y + inY] = Colour.None;
            picture[x + inX, y + inY] = Wood5;
        }
    }

    /// <summary>Petals or flakes all over the picture.</summary>
    public static void Flurry(Canvas picture, int count, string key, params string[] shapes)
    {
        for (int one = 0; one < count; one++)
        {
            picture.Stamp(Scatter.At(one, 1, count, picture.Width), Scatter.At(one, 2, count, picture.Height), key,
                shapes[one % shapes.Length]);
        }
    }
}
