
namespace moriv.vanta.ui;

[Pending("sizes and measuring")]
public partial class Font
{
    public const int SIZE_SMALL = 0, SIZE_MEDIUM = 1, SIZE_LARGE = 2;
    public const int STYLE_PLAIN = 0, STYLE_BOLD = 1, STYLE_ITALIC = 2;
    public const int FACE_SYSTEM = 0, FACE_MONOSPACE = 1, FACE_PROPORTIONAL = 2;
    public static readonly int[] HEIGHT = [12, 24, 30];

    public int size_, style_, face_, usedSize_;
    public bool usePreset_;
    public float scale_ = 1;
    public int fontScale_ = 100;

    public Font() { }
    public Font(Font font) { Copy(font); }
    public void Init() { }
    public void Set(Font font) { }
    public void Copy(Font font) { }
    public void SetSize(int size, bool usePreset = true) { }
    public int GetSize() => size_;
    public int GetStyle() => style_;
    public int GetFace() => face_;
    public void SetFace(int face) => face_ = face;
    public void SetStyle(int style) => style_ = style;
    public int GetHeight() => usedSize_;
    public float GetWidth() => usedSize_ * 0.5f;
    public bool Equals(Font font) => font.face_ == face_ && font.size_ == size_ && font.style_ == style_;
    public void AdjustFontSize(float scaleRatio) { }
    public void UpdateFontScale() { }
    public float GetOffset() => 0;
    public void Dispose() { }
    public int StringWidth(string? text) => 0;
    public int StringWidth(TextFormat? lf, string? text) => 0;
    public float StringWidthF(string? text) => 0;
    public float StringWidthF(TextFormat? lf, string? text) => 0;
    public int StringWidth2(string? text) => 0;
    public int StringWidth2(TextFormat? lf, string? text) => 0;
    public float StringWidthF2(TextFormat? lf, string? text) => 0;
    public float StringWidthF2(string? text) => 0;
    public bool IsNeedLocalizeScale() => false;
    public int GetLocalizeScale() => (int)(usedSize_ * 0.83f + 0.1f);
    public static void PushLocalizeSetting(bool on) { }
    public static void PopLocalizeSetting() { }
    public static void ClearLocalizeSettings() { }
    public static void LockLocalizeSetting() { }
    public static void UnlockLocalizeSetting() { }
    public static void SetScale(int scale) { }
    public static void SetOffset(float offset) { }
}
