namespace DataBuilder.Pictures.Scenes;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What the backdrops of the event windows share: sky, hills, trees seen from the side, rooms with a floor.</summary>
public static class Scenery
{
    public const int Width = 180;
    public const int Height = 80;

    /// <summary>A sky in flat bands from one colour to a lighter one.</summary>
    public static void Sky(Canvas picture, int horizon, params ReadOnlySpan<Colour> bands)
    {
        for (var row = 0; row < horizon; row++)
            picture.Fill(0, row, picture.Width, 1, bands[row * bands.Length / horizon]);
    }

    /// <summary>A round hill over the whole width, with a light edge.</summary>
    public static void Hill(Canvas picture, int top, int swing, double shift, int foot, Colour colour, Colour edge)
    {
        for (var x = 0; x < picture.Width; x++)
        {
            var crest = top + (int)Math.Round(swing * (1 - Math.Sin(x / 30.0 + shift)));
            picture.Fill(x, crest, 1, Math.Max(0, foot - crest), colour).Fill(x, crest, 1, 2, edge);
        }
    }

    /// <summary>A lawn with single tufts from a row down.</summary>
    public static void Lawn(Canvas picture, int top, Colour ground, Colour dark)
    {
        picture.Fill(0, top, picture.Width, picture.Height - top, ground).Fill(0, top, picture.Width, 2, dark);
        for (var number = 0; number < 26; number++)
        {
            var x = Scatter.At(number, 1, 31, picture.Width);
            var y = top + 5 + Scatter.At(number, 2, 31, Math.Max(1, picture.Height - top - 6));
            picture.Draw(Pattern.Draw("g.g\n.g.", $"g={Name(dark)}"), x, y);
        }
    }

    /// <summary>A tree from the side; its crown is twice as wide as the radius.</summary>
    public static void Tree(Canvas picture, int x, int foot, int radius, Leaves leaves, int seed)
    {
        var crownY = foot - radius - 9;
        Foliage.Trunk(picture, x - 1, crownY, foot, radius > 12 ? 4 : 3);
        Foliage.Crown(picture, leaves, seed,
        [
            new(x, crownY - radius * 0.35, radius * 0.8, radius * 0.7),
            new(x - radius * 0.45, crownY, radius * 0.65, radius * 0.65),
            new(x + radius * 0.45, crownY, radius * 0.65, radius * 0.65),
        ]);
    }

    /// <summary>The school on its row, in the middle of the picture.</summary>
    public static void School(Canvas picture, int foot) => School(picture, foot, DistantSchool.Draw());

    public static void School(Canvas picture, int foot, Canvas school) =>
        picture.Draw(school, (picture.Width - DistantSchool.Width) / 2, foot - DistantSchool.Foot);

    /// <summary>A clipped hedge that fills the picture but for its ruffled upper edge.</summary>
    public static void Hedge(Canvas picture)
    {
        picture.Fill(0, 2, picture.Width, picture.Height - 2, Leaf1);
        for (var y = 0; y < picture.Height; y += 4)
        {
            var key = y == 0 ? "L=leaf3 l=leaf2 d=leaf1" : "L=leaf2 l=leaf1 d=leaf0";
            for (var x = -2; x < picture.Width; x += 5)
                picture.Draw(Pattern.Draw(".LL.\nLLll\nllld\n.dd.", key), x + y / 4 % 2 * 2, y);
        }
    }

    /// <summary>Snow on everything that looks up.</summary>
    public static Canvas Snowed(Canvas picture, int depth = 3)
    {
        var snowy = picture.Copy();
        for (var x = 0; x < picture.Width; x++)
        {
            for (var y = 1; y < picture.Height - depth; y++)
            {
                if (picture[x, y].IsNone || !picture[x, y - 1].IsNone)
                    continue;
                snowy.Fill(x, y, 1, depth, White).Fill(x, y + depth, 1, 1, Snow0);
                break;
            }
        }

        return snowy;
    }

    /// <summary>A wall with a cap and a base, and a floor of boards or tiles seen from the front.</summary>
    public static void Room(Canvas picture, int floorTop, Colour wall, Colour shade, Colour floor, Colour joint)
    {
        picture.Fill(0, 0, picture.Width, floorTop, wall).Fill(0, 0, picture.Width, 2, Wood1).Fill(0, 2, picture.Width, 1, Wood5)
            .Fill(0, 3, picture.Width, 1, shade).Fill(0, floorTop - 4, picture.Width, 1, Wood5)
            .Fill(0, floorTop - 3, picture.Width, 2, Wood3).Fill(0, floorTop - 1, picture.Width, 1, Wood2)
            .Fill(0, floorTop, picture.Width, picture.Height - floorTop, floor);

        // Rows of boards grow deeper towards the viewer, and their ends run to the middle.
        var depth = 3;
        for (var y = floorTop + 2; y < picture.Height; y += depth++)
            picture.Fill(0, y, picture.Width, 1, joint);
        for (var end = -6; end <= 6; end++)
        {
            var middle = picture.Width / 2;
            picture.Line(middle + end * 26, floorTop, middle + end * 44, picture.Height - 1, joint);
        }
    }

    /// <summary>A window with a cross, bright outside.</summary>
    public static void Window(Canvas picture, int x, int y, int width, int height)
    {
        picture.Fill(x - 1, y - 1, width + 2, height + 2, Wood2).Fill(x, y, width, height, Water3);
        for (var row = 0; row < height; row++)
        {
            for (var column = 0; column < width; column++)
            {
                if ((row + column) % 19 > 11)
                    picture[x + column, y + row] = White;
            }
        }

        picture.Fill(x + width / 2, y, 1, height, Wood5).Fill(x, y + height / 2, width, 1, Wood5)
            .Fill(x - 2, y + height + 1, width + 4, 1, Wood5).Fill(x - 2, y + height + 2, width + 4, 1, Wood3);
    }
}
