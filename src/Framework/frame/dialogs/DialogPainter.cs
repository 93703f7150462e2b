using System.Numerics;
using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>Draws dialogs in the look of the game's windows. Lengths are the game's pixels, enlarged as the game is.</summary>
internal readonly struct DialogPainter
{
    public const int TitleColour = 0x000064, TextColour = 0x1E1E1E, Marked = 0x9FBDFF;
    private const int Paper = 0xFDF7F2, PanelLine = 0xF8CCB7, WellEdge = 0x9D6518, Chosen = 0xFEFF47, Pressed = 0xFFD83A;
    private const int RulerMark = 0xD28820, Thread = 0xE2B270, ChosenLight = 0xFEFFA3, ChosenShade = 0xBEBF3E;
    private const int Line = 0x3E2400, Brass = 0xFFD83A;
    private const int TextSize = 12;

    /// <summary>The frame of the game's windows from the outside in, with the pixels of each at the upper left and the lower
    /// right, and the steps of its corners.</summary>
    private static readonly (int Colour, int Before, int After, int Corner)[] FrameLayers =
        [(Line, 0, 0, 2), (0x46544F, 0, 1, 2), (0xE59315, 1, 2, 1), (Thread, 2, 3, 0), (0xF8EADA, 3, 4, 0)];

    /// <summary>The rows of their title bar, which they take from a picture.</summary>
    private static readonly (int Colour, int Rows)[] TitleBarBands =
        [(0xFFFFFF, 1), (0xFEFCD0, 2), (0xFFEAAE, 5), (0xFFDC95, 5), (0xFACE7C, 3), (0xF2B754, 1), (0x9D6518, 1), (0xEBCB9A, 1)];

    public DialogPainter()
    {
        Gpu.Group(null);
        Gpu.ResetMatrix();
    }

    /// <summary>Window pixels for a pixel of the game.</summary>
    private static int Scale => Math.Max(1, Math.Min(Host.Width, Host.Height) / 240);

    /// <summary>The window in the game's pixels.</summary>
    public static (float Width, float Height) Size => ((float)Host.Width / Scale, (float)Host.Height / Scale);

    /// <summary>A place as the machine counts it, from the bottom left, in the game's pixels from the top left.</summary>
    public static (float X, float Y) ToGame(Vector2 place) => (place.X / Scale, (Host.Height - place.Y) / Scale);

    public static bool Contains(Area area, (float X, float Y) point) => point.X >= area.X && point.X < area.X + area.Width
        && point.Y >= area.Y && point.Y < area.Y + area.Height;

    private static TextFace Face => Font.GetDefaultGUIFont();

    public static float Measure(ReadOnlySpan<char> text, float size = TextSize) => Face.Measure(text, size);

    /// <summary>The window's area in its own pixels, for the system's input method.</summary>
    public static Area ToWindow(Area area) => new(area.X * Scale, area.Y * Scale, area.Width * Scale, area.Height * Scale);

    public void Darken() => Fill(new Area(0, 0, Size.Width + 1, Size.Height + 1), 0x000000, 112);

    public void Fill(Area area, int rgb, int alpha = 255)
    {
        float left = area.X * Scale, right = left + area.Width * Scale;
        float top = Host.Height - area.Y * Scale, bottom = top - area.Height * Scale;
        uint colour = Colour.FromArgb(alpha << 24 | rgb);
        Span<Vertex> quad = Gpu.Quads(State.Plain, null, 1);
        quad[0] = new Vertex(left, top, 0, 0, 0, colour);
        quad[1] = new Vertex(right, top, 0, 0, 0, colour);
        quad[2] = new Vertex(right, bottom, 0, 0, 0, colour);
        quad[3] = new Vertex(left, bottom, 0, 0, 0, colour);
    }

    /// <summary>A window as the game draws it: frame, title bar and title.</summary>
    public void Window(Area area, string title)
    {
        Fill(area with { X = area.X + 2, Y = area.Y + 2 }, Line, 70);
        foreach ((int colour, int before, int after, int corner) in FrameLayers)
        {
            var layer = new Area(area.X + before, area.Y + before, area.Width - before - after, area.Height - before - after);
            Rounded(layer, colour, corner);
        }

        Gingham(new Area(area.X + 3, area.Y + 3, area.Width - 7, area.Height - 7));
        Fittings(area);
        float y = area.Y + 2;
        foreach ((int colour, int rows) in TitleBarBands)
        {
            Fill(new Area(area.X + 2, y, area.Width - 5, rows), colour);
            y += rows;
        }
        // The bar is a ruler, every fifth of whose marks is longer.
        for (int mark = 1; 4 * mark <= area.Width - 5; mark++)
        {
            int length = mark % 5 == 0 ? 3 : 2;
            Fill(new Area(area.X + 1 + 4 * mark, area.Y + 19 - length, 1, length), RulerMark);
        }

        Text(title, area.X + area.Width / 2, area.Y + 4, TitleColour, centred: true, FittingSize(title, area.Width - 16));
    }

    /// <summary>The light panel on which a window's content lies.</summary>
    public void Panel(Area area)
    {
        Rounded(new Area(area.X - 1, area.Y - 1, area.Width + 2, area.Height + 2), Thread, 3);
        Rounded(area, Paper, 2);
        Rounded(Inside(area), PanelLine);
        Rounded(Inside(Inside(area)), Paper);
    }

    /// <summary>A box into which something is written.</summary>
    public void Well(Area area)
    {
        Rounded(area, WellEdge);
        Fill(Inside(area), 0xFFFFFF);
    }

    /// <summary>An answer as in the game's own questions: a caption, on a bar while it is chosen.</summary>
    public void Button(Area area, string caption, float size, bool selected, bool pressed)
    {
        if (selected || pressed)
        {
            Rounded(area, ChosenShade);
            Rounded(area with { Height = area.Height - 1 }, ChosenLight);
            Fill(area with { Y = area.Y + 1, Height = area.Height - 2 }, pressed ? Pressed : Chosen);
        }

        Text(caption, area.X + area.Width / 2, area.Y + (area.Height - size) / 2 - 1, TextColour, centred: true, size);
    }

    /// <summary>The usual size, or a smaller one for a text that would be too wide.</summary>
    public static float FittingSize(string text, float width) => Math.Min(TextSize, TextSize * width / Math.Max(1, Measure(text)));

    public void Text(ReadOnlySpan<char> text, float x, float y, int rgb, bool centred = false, float size = TextSize)
    {
        size *= Scale;
        float left = x * Scale - (centred ? Face.Measure(text, size) / 2 : 0);
        Gpu.Label(new Area(left, y * Scale, 0, 0), text, Face, size, TextStyle.Plain, Colour.FromArgb(255 << 24 | rgb));
    }

    /// <summary>Brass on both lower corners: a triangle in a dark line.</summary>
    private void Fittings(Area area)
    {
        ReadOnlySpan<int> widths = [4, 4, 5, 6, 8, 8, 8];
        for (int row = 0; row < widths.Length; row++)
        {
            foreach (float x in (ReadOnlySpan<float>)[area.X, area.X + area.Width - widths[row]])
            {
                float y = area.Y + area.Height - 8 + row;
                Fill(new Area(x, y, widths[row], 1), Line);
                if (row > 0)
                    Fill(new Area(x + 1, y, widths[row] - 2, 1), Brass);
            }
        }
    }

    /// <summary>Faint bands that cross, as on the body of the game's windows.</summary>
    private void Gingham(Area area)
    {
        const int Band = 4, Alpha = 26;
        for (int x = 0; x < area.Width; x += 2 * Band)
            Fill(area with { X = area.X + x, Width = Math.Min(Band, area.Width - x) }, Thread, Alpha);
        for (int y = 0; y < area.Height; y += 2 * Band)
            Fill(area with { Y = area.Y + y, Height = Math.Min(Band, area.Height - y) }, Thread, Alpha);
    }

    /// <summary>The corners stay open, so that the box looks round.</summary>
    private void Rounded(Area area, int rgb, int corner = 1)
    {
        for (int step = 0; step <= corner; step++)
            Fill(new Area(area.X + corner - step, area.Y + step, area.Width - 2 * (corner - step), area.Height - 2 * step), rgb);
    }

    private static Area Inside(Area area) => new(area.X + 1, area.Y + 1, area.Width - 2, area.Height - 2);

    /// <summary>Breaks a text into lines that fit a width: at blanks where there are any, else behind a folder of a path, else between
    /// any two characters.</summary>
    public static List<string> Wrap(string text, float width) => Wrap(text, width, line => Measure(line));

    /// <summary>The same for another face.</summary>
    public static List<string> Wrap(string text, float width, Func<ReadOnlySpan<char>, float> measure)
    {
        var lines = new List<string>();
        foreach (string paragraph in text.Split('\n'))
        {
            string rest = paragraph;
            while (measure(rest) > width)
            {
                int length = 1;
                while (length < rest.Length && measure(rest.AsSpan(0, length + 1)) <= width)
                    length++;
                int blank = rest.LastIndexOf(' ', Math.Min(length, rest.Length - 1));
                int cut = blank > 0 ? blank : FolderEnd(rest, length) is > 0 and var end ? end : LineEnd.AtMost(rest, length);
                lines.Add(rest[..cut]);
                rest = rest[cut..].TrimStart(' ');
            }

            lines.Add(rest);
        }

        return lines;
    }

    /// <summary>Behind the last slash before a name, or 0. The slash of a date is none.</summary>
    private static int FolderEnd(string text, int length)
    {
        while (length > 1 && !(text[length - 1] == '/' && char.IsAsciiLetter(text[length])))
            length--;
        return length > 1 ? length : 0;
    }
}
