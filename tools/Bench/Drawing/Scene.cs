namespace Bench.Drawing;

/// <summary>A rectangle of a sheet; X and Y are its middle in frame 0, in game pixels.</summary>
internal readonly record struct Piece(int Sheet, int SourceX, int SourceY, int Width, int Height, int X, int Y);

/// <summary>A plain filled rectangle, placed like a piece; the colour is 0xAARRGGBB.</summary>
internal readonly record struct Fill(int Width, int Height, int X, int Y, int Argb);

/// <summary>Twelve characters, one line of 36 window pixels, placed like a piece.</summary>
internal readonly record struct Line(string Text, int X, int Y);

/// <summary>
/// Two scenes like the game's own: a campus of tiles and figures from several sheets, and windows full of small pieces,
/// plain rectangles and text. Everything moves right by one game pixel a frame and comes back at the left.
/// </summary>
internal sealed class Scene
{
    public const int Zoom = 3, Width = 240, Height = 280;
    public const int SheetSize = 256, Sheets = 6;
    public const int LineHeight = 36, LineWidth = 216;

    private uint state_;

    private Scene(uint seed) => state_ = seed;

    public Piece[] Pieces { get; private init; } = [];
    public Fill[] Fills { get; private init; } = [];
    public Line[] Lines { get; private init; } = [];

    public static Scene Make(string name) => name switch
    {
        "S1" => Campus(new Scene(1)),
        "S2" => Windows(new Scene(2)),
        _ => throw new ArgumentException($"no scene {name}: S1 or S2"),
    };

    /// <summary>Left edge in window pixels.</summary>
    public static int Left(int x, int width, int frame) => Zoom * ((x + frame) % Width - width / 2);

    public static int Top(int y, int height) => Zoom * (y - height / 2);

    /// <summary>RGBA, rows from the top; sheets 0 to 4 hold diamonds with transparent corners, sheet 5 is opaque.</summary>
    public static byte[] SheetPixels(int sheet)
    {
        byte[] pixels = new byte[SheetSize * SheetSize * 4];
        for (int v = 0, at = 0; v < SheetSize; v++)
        {
            for (int u = 0; u < SheetSize; u++, at += 4)
            {
                if (IsOpaque(sheet, u, v))
                    (pixels[at], pixels[at + 1], pixels[at + 2], pixels[at + 3]) = ((byte)u, (byte)v, (byte)(50 * sheet), 255);
            }
        }

        return pixels;
    }

    private static bool IsOpaque(int sheet, int u, int v)
    {
        if (sheet == 5)
            return true;
        (int width, int height) = sheet == 0 ? (60, 29) : v < 118 ? (120, 59) : (16, 29);
        if (sheet > 0 && v >= 118)
            v -= 118;
        return Math.Abs(2 * (u % width) + 1 - width) * height + Math.Abs(2 * (v % height) + 1 - height) * width <= width * height;
    }

    private static Scene Campus(Scene s)
    {
        var pieces = new Piece[900 + 460];
        for (int i = 0; i < 900; i++)
        {
            int tile = s.Next(32);
            pieces[i] = new Piece(0, tile % 4 * 60, tile / 4 * 29, 60, 29, s.Next(Width), s.Next(Height));
        }

        for (int i = 0; i < 460; i++)
        {
            int sheet = 1 + i * 10 / 23 % 4;
            bool facility = i % 23 is 0 or 8 or 16;
            int n = s.Next(facility ? 4 : 64);
            pieces[900 + i] = facility
                ? new Piece(sheet, n % 2 * 120, n / 2 * 59, 120, 59, s.Next(Width), s.Next(Height))
                : new Piece(sheet, n % 16 * 16, 118 + n / 16 * 29, 16, 29, s.Next(Width), s.Next(Height));
        }

        return new Scene(0) { Pieces = pieces };
    }

    private static Scene Windows(Scene s)
    {
        var pieces = new Piece[1500];
        for (int i = 0; i < pieces.Length; i++)
        {
            int kind = i % 15;
            int n = s.Next(kind < 9 ? 10 : kind < 13 ? 4 : 9);
            (int u, int v, int width, int height) = kind < 9 ? (n * 8, 0, 8, 10)
                : kind < 13 ? (80 + n * 4, 0, 4, 4)
                : (n % 3 * 73, 10 + n / 3 * 20, 73, 20);
            pieces[i] = new Piece(5, u, v, width, height, s.Next(Width), s.Next(Height));
        }

        var fills = new Fill[300];
        for (int i = 0; i < fills.Length; i++)
        {
            fills[i] = new Fill(8 + s.Next(56), 6 + s.Next(26), s.Next(Width), s.Next(Height),
                255 << 24 | s.Next(256) << 16 | s.Next(256) << 8 | s.Next(256));
        }

        var lines = new Line[60];
        for (int i = 0; i < lines.Length; i++)
        {
            char[] text = new char[12];
            for (int c = 0; c < text.Length; c++)
                text[c] = (char)(33 + s.Next(94));
            lines[i] = new Line(new string(text), s.Next(Width), s.Next(Height));
        }

        return new Scene(0) { Pieces = pieces, Fills = fills, Lines = lines };
    }

    private int Next(int below)
    {
        state_ = state_ * 1664525 + 1013904223;
        return (int)((state_ >> 16) % (uint)below);
    }
}
