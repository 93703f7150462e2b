namespace moriv.vanta.ui;

[Pending("layout and drawing")]
public partial class TextLayout
{
    public TextLayout() { }
    public TextLayout(bool autoScale, bool localizeFontEnable = true) { }
    public void Init() { }
    public void SetText(string? text) { }
    public string GetText() => "";
    public void SetSize(float w, float h) { }
    public void SetLineSpace(int lineSpace) { }
    public void SetAnchor(int anchor) { }
    public int GetAnchor() => 0;
    public void SetColor(int color) { }
    public int GetColor() => 0;
    public void SetTextFormat(bool enable) { }
    public void SetLocalizeFontEnable(bool enable) { }
    public void SetGraphicsScale(float scaleRatio) { }
    public void SetFontSize(int size) { }
    public void SetFont(Font font) { }
    public Font GetFont() => throw new NotImplementedException();
    public void SetSpeed(int speed) { }
    public int GetSpeed() => 0;
    public void Frame() { }
    public void Flush() { }
    public void Reset() { }
    public bool IsEnd() => true;
    public int GetHeight() => 0;
    public int GetNextHeight() => 0;
    public int GetTextWidth() => 0;
    public float GetTextWidthF() => 0;
    public int GetRenderingWidth() => 0;
    public int GetRenderingHeight() => 0;
    public float GetRenderingWidthF() => 0;
    public float GetRenderingHeightF() => 0;
    public int GetRenderingFontSize() => 0;
    public int GetLineHeight() => 0;
    public int GetLineSpace() => 0;
    public int GetLineStep() => 0;
    public void SetTextCheckSize(int size = -1) { }
    public void Dispose() { }
    public static float StringWidthF(Font font, string text) => 0;
    public static float StringWidthF(TextFormat? lf, Font font, string text) => 0;
    public static int StringWidth(Font font, string text) => 0;
    public static int StringWidth(TextFormat? lf, Font font, string text) => 0;
    public static void ClearCache() { }
    public static void SetCacheSize(int size) { }
    public static void RemovePictograph(string key) { }
    public static void ClearPictographs() { }
    public static void SetPictographVisible(bool visible) { }
    public static bool IsPictographVisible() => true;
    public static void SetRenderRectVisible(bool visible) { }
    public static bool GetRenderRectVisible() => false;
    public static string RemoveTag(string text) => text;
    public static string RemovePositionTag(string text) => text;
    public static string RemoveColorTag(string text) => text;
}
