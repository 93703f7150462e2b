using Engine;

namespace moriv.vanta.ui;

/// <summary>Size and style of drawn text. The face is always the current language's. A language pack may scale every size, and
/// texts in other languages than Japanese may be drawn smaller than they were written for (localised shrinking).</summary>
public partial class Font
{
    public const int SIZE_SMALL = 0, SIZE_MEDIUM = 1, SIZE_LARGE = 2;
    public const int STYLE_PLAIN = 0, STYLE_BOLD = 1, STYLE_ITALIC = 2;
    public const int FACE_SYSTEM = 0, FACE_MONOSPACE = 1, FACE_PROPORTIONAL = 2;

    /// <summary>Pixel heights of the preset sizes.</summary>
    public static readonly int[] HEIGHT = [12, 24, 30];

    private static readonly TextStyle[] STYLE = [TextStyle.Plain, TextStyle.Bold, TextStyle.Italic];

    private const int TopLeft = Graphics.ANCHOR_TOP | Graphics.ANCHOR_LEFT;

    private static int requestFontScale_ = 100;
    private static float requestFontOffset_;

    /// <summary>The size as set: a preset code or pixels.</summary>
    private int size_;
    private int style_;

    /// <summary>Kept and compared, never used for drawing.</summary>
    private int face_;

    /// <summary>Pixel height in use, the language pack's scale included.</summary>
    public int usedSize_;
    private bool usePreset_;

    /// <summary>The language pack's scale, in percent, with which the font was sized.</summary>
    private int fontScale_ = requestFontScale_;

    public Font() => Init();

    public Font(Font font) => Set(font);

    public void Init()
    {
        face_ = FACE_PROPORTIONAL;
        SetSize(SIZE_SMALL);
        SetStyle(STYLE_PLAIN);
    }

    /// <summary>Takes size and style, and works the height out anew with this font's own scale.</summary>
    public void Set(Font font)
    {
        SetSize(font.size_, font.usePreset_);
        SetStyle(font.style_);
    }

    /// <summary>Takes everything, the height in use included.</summary>
    public void Copy(Font font)
    {
        size_ = font.size_;
        style_ = font.style_;
        face_ = font.face_;
        usedSize_ = font.usedSize_;
        fontScale_ = font.fontScale_;
    }

    /// <summary>With <paramref name="usePreset"/>, 0 to 2 mean the preset sizes; every other value is in pixels.</summary>
    public void SetSize(int size, bool usePreset = true)
    {
        size_ = size;
        usePreset_ = usePreset;
        usedSize_ = GetUnscaledHeight() * fontScale_ / 100;
    }

    public int GetSize() => size_;

    public int GetStyle() => style_;

    public void SetStyle(int style) => style_ = style;

    public int GetFace() => face_;

    public void SetFace(int face) => face_ = face;

    /// <summary>The style as the engine draws it.</summary>
    public TextStyle GetFontStyle() => STYLE[style_];

    public int GetHeight() => usedSize_;

    /// <summary>Pixel height before the language pack's scale, as a size in pixels sets it.</summary>
    public int GetUnscaledHeight() => usePreset_ && size_ < HEIGHT.Length ? HEIGHT[size_] : size_;

    public float GetWidth() => usedSize_ * 0.5f;

    public bool Equals(Font font) => face_ == font.face_ && size_ == font.size_ && style_ == font.style_;

    /// <summary>Takes up a new scale of the language pack. The drawing context's own scale is applied when text is
    /// drawn.</summary>
    public void AdjustFontSize(float scaleRatio) => UpdateFontScale();

    public void UpdateFontScale()
    {
        if (fontScale_ == requestFontScale_)
            return;
        fontScale_ = requestFontScale_;
        SetSize(size_);
    }

    /// <summary>The scale in percent that the font was sized with.</summary>
    public int GetFontScale() => fontScale_;

    /// <summary>How far below its place the language pack wants text, in pixels.</summary>
    public float GetOffset() => requestFontOffset_ * fontScale_ / 100;

    /// <summary>Draws with this font, whatever the context's own is; the text's top left is at the point.</summary>
    public void Draw(Graphics g, string text, float x, float y)
    {
        g.PushFont(this);
        g.DrawString(null, text, x, y, TopLeft);
        g.PopFont();
    }

    /// <summary>Owners call it when they are done; a font holds nothing that would have to be given back.</summary>
    public void Dispose()
    {
    }

    /// <summary>The scale in percent that a language pack asks for.</summary>
    public static void SetScale(int scale) => requestFontScale_ = Math.Max(scale, 1);

    /// <summary>The vertical offset in pixels that a language pack asks for.</summary>
    public static void SetOffset(float offset) => requestFontOffset_ = offset;

    internal static int RequestedScale => requestFontScale_;
}
