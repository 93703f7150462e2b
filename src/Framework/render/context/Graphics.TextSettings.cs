using System.Threading;

namespace moriv.vanta.ui;

/// <summary>The current font, and the settings of text that all contexts share.</summary>
public partial class Graphics
{
    /// <summary>Texts that contain "&lt;" count as marked up.</summary>
    private static bool autoTextLayout_;

    /// <summary>Overrides of the above, by thread.</summary>
    private static readonly ThreadLocal<Stack<bool>> autoTextLayoutStack_ = new(static () => new Stack<bool>());

    private static float outlineWidth_ = 1;
    private static int outlineQuality_;
    private static int lineSpacing_;

    private readonly Font font_ = new();
    private readonly ObjectStack<Font> fontStack_ = new();

    /// <summary>A copy of the current font, written into <paramref name="copy"/> when given.</summary>
    public Font GetFont(Font? copy = null)
    {
        if (copy is null)
            return new Font(font_);
        copy.Copy(font_);
        return copy;
    }

    public void SetFont(Font f)
    {
        font_.Copy(f);
        font_.AdjustFontSize(scale_);
    }

    public void PushFont() => fontStack_.Push().Set(font_);

    public void PushFont(Font f)
    {
        PushFont();
        SetFont(f);
    }

    /// <summary>Saves the font and goes on with the same one in another size.</summary>
    public void PushFont(int fontSize)
    {
        PushFont();
        font_.SetSize(fontSize);
        font_.AdjustFontSize(scale_);
    }

    public void PopFont()
    {
        if (fontStack_.Pop() is { } font)
            SetFont(font);
    }

    public static void SetAutoTextLayout(bool enable) => autoTextLayout_ = enable;

    public static bool IsAutoTextLayout() => autoTextLayout_;

    /// <summary>Overrides the common setting on this thread.</summary>
    public static void PushAutoTextLayout(bool enable) => autoTextLayoutStack_.Value!.Push(enable);

    public static bool PopAutoTextLayout() => autoTextLayoutStack_.Value!.TryPop(out bool enable) ? enable : autoTextLayout_;

    /// <summary>The setting in force on this thread.</summary>
    public static bool PeekAutoTextLayout() => autoTextLayoutStack_.Value!.TryPeek(out bool enable) ? enable : autoTextLayout_;

    private static void ClearAutoTextLayout() => autoTextLayoutStack_.Value!.Clear();

    public static void SetOutlineWidth(float width) => outlineWidth_ = width;

    public static float GetOutlineWidth() => outlineWidth_;

    /// <summary>Rings besides the outermost one.</summary>
    public static void SetOutlineQuality(int quality) => outlineQuality_ = quality;

    public static int GetOutlineQuality() => outlineQuality_;

    /// <summary>Extra pixels between lines, everywhere.</summary>
    public static void SetLineSpace(int lineSpace) => lineSpacing_ = lineSpace;

    public static int GetLineSpace() => lineSpacing_;

    /// <summary>Pictographs always keep their own colours.</summary>
    public static void SetPictoColorEnabled(bool b)
    {
    }
}
