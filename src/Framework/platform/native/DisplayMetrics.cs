namespace moriv.vanta.util;

/// <summary>The display's values, refreshed about once a second. A desktop display has fixed densities; its size is the window's.
/// </summary>
public class DisplayMetrics
{
    private const float DesktopDensity = 1.6f;
    private const int DesktopDensityDPI = 240;

    static DisplayMetrics() => Update();

    /// <summary>Logical density; 1 is 160 dots per inch.</summary>
    public static float Density { get; protected set; }

    public static int DensityDPI { get; protected set; }

    public static int HeightPixels { get; protected set; }

    public static int WidthPixels { get; protected set; }

    /// <summary>Density for fonts.</summary>
    public static float ScaledDensity { get; protected set; }

    // On a desktop both follow the density, not the dots per inch: the advert sizes count on it.
    public static float XDPI { get; protected set; }

    public static float YDPI { get; protected set; }

    internal static void Update()
    {
        Density = ScaledDensity = XDPI = YDPI = DesktopDensity;
        DensityDPI = DesktopDensityDPI;
        HeightPixels = IMachine.Current.ScreenHeight;
        WidthPixels = IMachine.Current.ScreenWidth;
    }
}
