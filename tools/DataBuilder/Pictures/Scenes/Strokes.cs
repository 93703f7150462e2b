using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes;

/// <summary>The strokes of pictures that are seen from the front. Backdrops mix the palette's colours into flat in-between tones
/// for light, shadow and distance, so that the people, who keep the pure colours, stand out before them.</summary>
public static class Strokes
{
    /// <summary>The colour with so many percent of another one in it.</summary>
    public static Colour With(this Colour colour, Colour other, int percent) => other.WithAlpha(percent * 255 / 100).Over(colour);

    /// <summary>Lays a letter pattern on the picture as it is written.</summary>
    public static Canvas Stamp(this Canvas picture, int x, int y, string key, string rows) =>
        picture.Draw(Pattern.Draw(rows.Replace(' ', '\n'), key), x, y);

    /// <summary>Lays a letter pattern on the picture with a line round it, which lies outside the given place.</summary>
    public static Canvas Thing(this Canvas picture, int x, int y, string key, string rows)
    {
        Canvas thing = Pattern.Draw(rows.Replace(' ', '\n'), key);
        return picture.Draw(Blank(thing.Width + 2, thing.Height + 2).Draw(thing, 1, 1).Outlined(), x - 1, y - 1);
    }

    /// <summary>Draws several shapes with one line round them all.</summary>
    public static Canvas Group(this Canvas picture, Action<Canvas> draw, Colour outline = default)
    {
        Canvas layer = Blank(picture.Width, picture.Height);
        draw(layer);
        return picture.Draw(layer.Outlined(outline), 0, 0);
    }

    /// <summary>A board or a box within its outline, light at the upper left and shaded at the lower right.</summary>
    public static Canvas Slab(this Canvas picture, int x, int y, int width, int height, Colour colour,
        Colour outline = default) =>
        picture.Fill(x, y, width, height, outline.IsNone ? Outline(colour) : outline)
            .Fill(x + 1, y + 1, width - 2, height - 2, colour.With(Hair0, 22))
            .Fill(x + 1, y + 1, width - 3, height - 3, colour.With(Butter, 45))
            .Fill(x + 2, y + 2, width - 4, height - 4, colour).Fill(x + 1, y + 1, width - 2, 1, colour.With(Butter, 45));

    /// <summary>A ball or a dial within its outline.</summary>
    public static Canvas Disc(this Canvas picture, int x, int y, int size, Colour colour, Colour outline) =>
        picture.Ellipse(x, y, size, size, outline).Ellipse(x + 1, y + 1, size - 2, size - 2, colour);

    /// <summary>Fills the shape between corners given as x, y, x, y and so on. A see-through colour tints what lies
    /// there.</summary>
    public static Canvas Shape(this Canvas picture, Surface surface, params int[] corners) =>
        picture.Each((x, y, old) => IsInside(corners, x + 0.5, y + 0.501) ? surface[x, y].Over(old) : old);

    /// <summary>Mixes a colour into what is drawn in a rectangle.</summary>
    public static Canvas Tint(this Canvas picture, int x, int y, int width, int height, Colour colour, int percent)
    {
        for (int row = y; row < y + height; row++)
        {
            for (int column = x; column < x + width; column++)
            {
                if (!picture[column, row].IsNone)
                    picture[column, row] = picture[column, row].With(colour, percent);
            }
        }

        return picture;
    }

    public static Canvas Tint(this Canvas picture, Colour colour, int percent) =>
        picture.Tint(0, 0, picture.Width, picture.Height, colour, percent);

    public static Canvas Shade(this Canvas picture, int x, int y, int width, int height) =>
        picture.Tint(x, y, width, height, Violet0, 20);

    /// <summary>The oval shadow under something that stands on the ground.</summary>
    public static Canvas Shadow(this Canvas picture, int x, int y, int width, int height) =>
        picture.Draw(Blank(width, height).Ellipse(0, 0, width, height, Navy.WithAlpha(56)), x, y);

    /// <summary>A rope or a wire that hangs between two points; <paramref name="draw"/> is given each of its pixels.</summary>
    public static void Hang(int x0, int y0, int x1, int y1, int sag, Action<int, int> draw)
    {
        for (int x = x0; x <= x1; x++)
        {
            double along = (double)(x - x0) / (x1 - x0);
            draw(x, (int)Math.Round(y0 + (y1 - y0) * along + 4 * sag * along * (1 - along)));
        }
    }

    private static bool IsInside(int[] corners, double x, double y)
    {
        bool isInside = false;
        for (int to = 0, from = corners.Length - 2; to < corners.Length; from = to, to += 2)
        {
            int x0 = corners[from], y0 = corners[from + 1], x1 = corners[to], y1 = corners[to + 1];
            if (y0 > y != y1 > y && x < x0 + (y - y0) * (x1 - x0) / (y1 - y0))
                isInside = !isInside;
        }

        return isInside;
    }
}
