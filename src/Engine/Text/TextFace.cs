using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>Slant and weight made from the one face.</summary>
[Flags]
public enum TextStyle
{
    Plain = 0,
    Bold = 1,
    Italic = 2,
}

/// <summary>A font file as a part of a face.</summary>
/// <param name="Data">The file's bytes.</param>
/// <param name="Stroke">Added around the outlines, in em: brings a lighter font to the weight of the others.</param>
/// <param name="Without">Characters that are left to the next files, though the font has them.</param>
public sealed record FontFile(byte[] Data, float Stroke = 0, string Without = "");

/// <summary>A text face: font files, each serving what those before it lack, and the machine's own faces for the rest. Widths are
/// measured unhinted at a large size and scaled down, so that a text is equally wide at every enlargement. Measuring works
/// without a window and from any thread.</summary>
public sealed class TextFace
{
    // Widths are kept in 1/1000 em.
    private const float MeasureSize = 1000;
    private const float BoldExtra = 0.04f;

    // Narrowing thins the upright strokes; this much, in em, for the whole width lost makes up for it.
    private const float NarrowExtra = 0.04f;
    private const byte FullWidth = 16;

    /// <summary>A glyph is narrowed to so many sixteenths of its width.</summary>
    private readonly record struct GlyphKey(int Character, ushort Size, TextStyle Style, byte Sixteenths);

    private readonly record struct Character(Part Part, float Advance);

    private sealed record Part(SKTypeface Face, float Stroke, string Without)
    {
        public SKFont Measuring { get; } = new(Face, MeasureSize) { Hinting = SKFontHinting.None, LinearMetrics = true };

        public bool Serves(int character) =>
            Measuring.GetGlyph(character) != 0 && (character > char.MaxValue || !Without.Contains((char)character));
    }

    private readonly List<Part> parts_;
    private readonly Dictionary<int, Character> characters_ = [];
    private readonly Dictionary<GlyphKey, Glyph> glyphs_ = [];

    private static readonly List<WeakReference<TextFace>> All = [];

    private TextFace(List<Part> parts)
    {
        parts_ = parts;
        lock (All)
            All.Add(new WeakReference<TextFace>(this));
    }

    /// <summary>A face from font files. Throws for a file that is no font.</summary>
    public static TextFace Load(params FontFile[] files) => new([.. Array.ConvertAll(files, file => new Part(
        SKTypeface.FromData(SKData.CreateCopy(file.Data)) ?? throw new InvalidDataException("not a font file"),
        file.Stroke, file.Without))]);

    /// <summary>The machine's own face for a character, for programs that run before their data is there.</summary>
    public static TextFace OfMachine(int character = 'あ') =>
        new([new Part(SKFontManager.Default.MatchCharacter(character) ?? SKTypeface.Default, 0, "")]);

    /// <summary>Width of the widest line, in pixels of the size asked for. It is the same in every style.</summary>
    public float Measure(ReadOnlySpan<char> text, float pixels)
    {
        float widest = 0, line = 0;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                widest = Math.Max(widest, line);
                line = 0;
                continue;
            }

            line += Advance(CodePoint(text, ref i));
        }

        return Math.Max(widest, line) * pixels;
    }

    /// <summary>Reads the character at a place and moves to its last unit.</summary>
    private static int CodePoint(ReadOnlySpan<char> text, ref int at)
    {
        char unit = text[at];
        if (!char.IsHighSurrogate(unit) || at + 1 >= text.Length || !char.IsLowSurrogate(text[at + 1]))
            return unit;
        return char.ConvertToUtf32(unit, text[++at]);
    }

    /// <summary>Width of a character in em.</summary>
    private float Advance(int character) => Find(character).Advance;

    private Character Find(int character)
    {
        lock (characters_)
        {
            if (characters_.TryGetValue(character, out Character found))
                return found;
            Part part = PartFor(character);
            found = new Character(part, WidthOf(part, character));
            characters_.Add(character, found);
            return found;
        }
    }

    private Part PartFor(int character)
    {
        foreach (Part part in parts_)
        {
            if (part.Serves(character))
                return part;
        }

        if (SKFontManager.Default.MatchCharacter(character) is not { } face)
            return parts_[0];
        var machine = new Part(face, 0, "");
        parts_.Add(machine);
        return machine;
    }

    private static float WidthOf(Part part, int character)
    {
        // The game's texts count on spaces as wide as full stops.
        if (character == ' ')
            character = '.';
        string text = char.ConvertFromUtf32(character is >= 0xD800 and < 0xE000 ? 0xFFFD : character);
        float width = part.Measuring.MeasureText(text) / MeasureSize;
        // Columns of text need characters of exactly half or full width. Japanese ones of different fonts differ a little, others
        // by rounding only.
        float halves = MathF.Round(width * 2);
        return halves > 0 && MathF.Abs(width * 2 - halves) < (character >= 0x2000 ? 0.08f : 0.001f) ? halves / 2 : width;
    }

    /// <summary>Draws a text whose first line starts at this place, counted from the target's top left. Glyphs stand on whole
    /// pixels, so that equal letters look equal. Words with voicing marks are set as <see cref="HalfWidthKana"/> says.</summary>
    internal void Draw(float left, float top, ReadOnlySpan<char> text, float pixels, TextStyle style, uint rgba)
    {
        ushort size = (ushort)Math.Clamp((int)MathF.Round(pixels), 1, 2000);
        float baseline = top + MathF.Round(0.86f * size);
        float x = left;
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] == '\n')
            {
                x = left;
                baseline += MathF.Round(1.2f * size);
            }
            else if (HalfWidthKana.WordAt(text[i..]) is var (length, letters) && letters < length)
            {
                ReadOnlySpan<char> word = text.Slice(i, length);
                float width = Measure(word, 1) / letters;
                byte sixteenths = (byte)Math.Min(MathF.Round(width * FullWidth), FullWidth);
                for (int at = 0; at < length; x += width * pixels)
                    Put(new GlyphKey(HalfWidthKana.Read(word, ref at), size, style, sixteenths), x, baseline, rgba);
                i += length - 1;
            }
            else
            {
                int character = CodePoint(text, ref i);
                Put(new GlyphKey(character, size, style, FullWidth), x, baseline, rgba);
                x += Advance(character) * pixels;
            }
        }
    }

    private void Put(GlyphKey key, float x, float baseline, uint rgba)
    {
        if (!glyphs_.TryGetValue(key, out Glyph glyph))
        {
            Part part = Find(key.Character).Part;
            float width = (float)key.Sixteenths / FullWidth;
            float stroke = part.Stroke + ((key.Style & TextStyle.Bold) != 0 ? BoldExtra : 0) + (1 - width) * NarrowExtra;
            glyph = GlyphPages.Draw(part.Face, key.Character, key.Size, width, (key.Style & TextStyle.Italic) != 0, stroke);
            glyphs_.Add(key, glyph);
        }

        if (glyph.Page is null)
            return;

        Span<Vertex> quad = Gpu.Quads(State.Plain, glyph.Page, 1);
        float x0 = MathF.Round(x) + glyph.X, x1 = x0 + glyph.Width;
        float y0 = Gpu.CurrentTarget.Height - (MathF.Round(baseline) + glyph.Y), y1 = y0 - glyph.Height;
        quad[0] = new Vertex(x0, y0, 0, glyph.Left, glyph.Top, rgba);
        quad[1] = new Vertex(x1, y0, 0, glyph.Right, glyph.Top, rgba);
        quad[2] = new Vertex(x1, y1, 0, glyph.Right, glyph.Bottom, rgba);
        quad[3] = new Vertex(x0, y1, 0, glyph.Left, glyph.Bottom, rgba);
    }

    /// <summary>Drops every drawn glyph: the pages are full or the window is gone.</summary>
    internal static void ForgetGlyphs()
    {
        lock (All)
        {
            All.RemoveAll(reference => !reference.TryGetTarget(out _));
            foreach (WeakReference<TextFace> reference in All)
            {
                if (reference.TryGetTarget(out TextFace? face))
                    face.glyphs_.Clear();
            }
        }

        GlyphPages.Clear();
    }
}
