namespace moriv.vanta.ui;

/// <summary>Colours and anchors. A colour is 0xAARRGGBB; the current one serves shapes and texts.</summary>
public partial class Graphics
{
    public const int AQUA    = unchecked((int)0xFF00FFFF);
    public const int BLACK   = unchecked((int)0xFF000000);
    public const int BLUE    = unchecked((int)0xFF0000FF);
    public const int FUCHSIA = unchecked((int)0xFFFF00FF);
    public const int GRAY    = unchecked((int)0xFF808080);
    public const int GREEN   = unchecked((int)0xFF008000);
    public const int LIME    = unchecked((int)0xFF00FF00);
    public const int MAROON  = unchecked((int)0xFF800000);
    public const int NAVY    = unchecked((int)0xFF000080);
    public const int OLIVE   = unchecked((int)0xFF808000);
    public const int PURPLE  = unchecked((int)0xFF800080);
    public const int RED     = unchecked((int)0xFFFF0000);
    public const int SILVER  = unchecked((int)0xFFC0C0C0);
    public const int TEAL    = unchecked((int)0xFF008080);
    public const int WHITE   = unchecked((int)0xFFFFFFFF);
    public const int YELLOW  = unchecked((int)0xFFFFFF00);

    /// <summary>Which point of a box or text lies at the given position: one horizontal and one vertical bit.</summary>
    public const int ANCHOR_LEFT = 1, ANCHOR_CENTER = 2, ANCHOR_RIGHT = 4, ANCHOR_TOP = 16, ANCHOR_MIDDLE = 32,
        ANCHOR_BOTTOM = 64;

    private const int AnchorTopLeft = ANCHOR_TOP | ANCHOR_LEFT;
    private const int AnchorVertical = ANCHOR_TOP | ANCHOR_MIDDLE | ANCHOR_BOTTOM;

    private static readonly int[] getAnchorPosition_tmp = new int[2];
    private static readonly float[] getAnchorPositionF_tmp = new float[2];

    internal int color_;

    /// <summary><see cref="color_"/> as floats.</summary>
    private Color drawColor_;

    public void SetColor(int c)
    {
        color_ = c;
        drawColor_ = ArgbToColor(c);
    }

    public void SetColor(int r, int g, int b) => SetColor(GetColorOfRGB(r, g, b));

    public void SetColor(int r, int g, int b, int a) => SetColor(GetColorOfRGB(r, g, b, a));

    public int GetColor() => color_;

    /// <summary>An opaque colour; every component is held within 0 to 255.</summary>
    public static int GetColorOfRGB(int r, int g, int b) => GetColorOfRGB(r, g, b, 255);

    public static int GetColorOfRGB(int r, int g, int b, int a) =>
        Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    public static int GetColorOfName(int name) => name;

    public static Color ArgbToColor(int argb) => RgbToColor(argb) with { a = (argb >> 24 & 255) / 255f };

    /// <summary>The colour without its alpha: opaque.</summary>
    public static Color RgbToColor(int rgb) =>
        new((rgb >> 16 & 255) / 255f, (rgb >> 8 & 255) / 255f, (rgb & 255) / 255f);

    public static int ColorToArgb(Color color) =>
        GetColorOfRGB(ToByte(color.r), ToByte(color.g), ToByte(color.b), ToByte(color.a));

    /// <summary>The opaque colour. Components are not held within bounds: one outside spills into its neighbours.</summary>
    public static int ColorToRgb(Color color) => BLACK | ToByte(color.r) << 16 | ToByte(color.g) << 8 | ToByte(color.b);

    /// <summary>Top left of a box that stands at (x, y) by its anchor, in an array shared by all callers.</summary>
    public static int[] GetAnchorPosition(int x, int y, int width, int height, int anchor)
    {
        getAnchorPosition_tmp[0] =
            (anchor & ANCHOR_CENTER) != 0 ? x - width / 2 : (anchor & ANCHOR_RIGHT) != 0 ? x - width : x;
        getAnchorPosition_tmp[1] =
            (anchor & ANCHOR_MIDDLE) != 0 ? y - height / 2 : (anchor & ANCHOR_BOTTOM) != 0 ? y - height : y;
        return getAnchorPosition_tmp;
    }

    /// <summary>The same in floats; halves are whole pixels here too.</summary>
    public static float[] GetAnchorPositionF(float x, float y, float width, float height, int anchor)
    {
        getAnchorPositionF_tmp[0] =
            (anchor & ANCHOR_CENTER) != 0 ? x - (int)(width * 0.5f) : (anchor & ANCHOR_RIGHT) != 0 ? x - width : x;
        getAnchorPositionF_tmp[1] =
            (anchor & ANCHOR_MIDDLE) != 0 ? y - (int)(height * 0.5f) : (anchor & ANCHOR_BOTTOM) != 0 ? y - height : y;
        return getAnchorPositionF_tmp;
    }

    private static int ToByte(float component) => (int)(component * 255 + 0.001f);
}
