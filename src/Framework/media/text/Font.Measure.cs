namespace moriv.vanta.ui;

/// <summary>Widths of texts, and the settings of localised shrinking. Measuring works on any thread.</summary>
public partial class Font
{
    private const float LocalizeScale = 0.83f;
    private const int SmallestShrunken = 5;

    private static readonly Stack<bool> localizeSettingStack_ = new();
    private static bool localizeSettingLock_;

    public int StringWidth(string? text) => StringWidth(null, text);

    /// <summary>Width in whole pixels, rounded down.</summary>
    public int StringWidth(TextFormat? lf, string? text) => (int)(StringWidthF(lf, text) + 0.01f);

    public float StringWidthF(string? text) => StringWidthF(null, text);

    public float StringWidthF(TextFormat? lf, string? text)
    {
        if (text is null)
            return 0;
        string shown = Language.TranslateText(text, true);
        if (IsMarkup(shown))
            return StringWidthF2(lf, text);

        int size = size_;
        bool resized = Localize(lf);
        float width = Measure(shown);
        if (resized)
            SetSize(size);
        return width;
    }

    /// <summary>Width of a text with tags.</summary>
    public int StringWidth2(string? text) => StringWidth2(null, text);

    public int StringWidth2(TextFormat? lf, string? text) => text is null ? 0 : (int)(StringWidthF2(lf, text) + 0.01f);

    public float StringWidthF2(string? text) => StringWidthF(null, text);

    public float StringWidthF2(TextFormat? lf, string? text) => text is null ? 0 : TextLayout.StringWidthF(lf, this, text);

    /// <summary>Whether texts are drawn smaller now: only outside Japanese, where it is switched on, and not once they are
    /// tiny.</summary>
    public bool IsNeedLocalizeScale()
    {
        bool enabled = localizeSettingStack_.TryPeek(out bool setting) ? setting : Config.LOCALIZE_FONT_SCALE;
        return enabled && !localizeSettingLock_ && !Language.Japanese && usedSize_ > SmallestShrunken;
    }

    /// <summary>The shrunken size.</summary>
    public int GetLocalizeScale() => (int)(usedSize_ * LocalizeScale + 0.1f);

    public static void PushLocalizeSetting(bool on) => localizeSettingStack_.Push(on);

    public static void PopLocalizeSetting() => localizeSettingStack_.TryPop(out _);

    public static void ClearLocalizeSettings() => localizeSettingStack_.Clear();

    public static void LockLocalizeSetting() => localizeSettingLock_ = true;

    public static void UnlockLocalizeSetting() => localizeSettingLock_ = false;

    /// <summary>Takes the size with which other languages than Japanese are drawn: the format's, else the shrunken one. Returns
    /// whether that changed it.</summary>
    internal bool Localize(TextFormat? lf)
    {
        int formatSize = lf?.GetFont() ?? -1;
        if (formatSize != -1)
        {
            if (Language.Japanese || formatSize == size_)
                return false;
            SetSize(formatSize);
            return true;
        }

        if (!IsNeedLocalizeScale())
            return false;
        SetSize(GetLocalizeScale());
        return true;
    }

    /// <summary>Width of the text as it stands. Spaces count as full stops, in drawing too.</summary>
    internal float Measure(ReadOnlySpan<char> text)
    {
        float ratio = IApplication.GetCurrentApp()?.GetScaleRatio(false) ?? 100;
        int pixels = (int)(ratio * usedSize_ / 100 + 0.001f);
        return GetFont().Measure(text, pixels) * 100 / ratio;
    }

    private static bool IsMarkup(string text) => Graphics.PeekAutoTextLayout() && text.Contains('<');
}
