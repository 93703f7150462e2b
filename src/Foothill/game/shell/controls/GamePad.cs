using online;

namespace surface;

/// <summary>The keypad around the game view: a bar of soft keys, the whole keypad of a phone, or soft keys laid over the view.
/// Its keys press the keys that the game reads.</summary>
/// <remarks>It draws in pad units, 320 across the width that 240 game pixels take.</remarks>
public partial class GamePad : SurfaceBase
{
    public const int MODE_FULL    = 0;
    public const int MODE_PLAIN   = 1;  // the bar of soft keys
    public const int MODE_OVERLAP = 2;  // soft keys over the corners of the view

    // Heights in pad units: the keypad, the bar, and the least room in which the bar is used.
    public const int SIZE_FULL      = 160;
    public const int SIZE_PLAIN     = 65;
    public const int SIZE_PLAIN_MIN = 40;

    private const int Width = 320;

    /// <summary>The version shows until the title screen is left for the first time.</summary>
    public static bool versionVisible_ = true;

    private static GamePad? instance_;

    private readonly IApplication app_ = IApplication.GetCurrentApp();
    private readonly Canvas canvas_ = Canvas.GetInstance();
    private readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();
    private readonly Font font_ = new();
    private readonly float[] getEvenlyDivisionArea_tmp = new float[3];

    private int mode_ = MODE_PLAIN;

    /// <summary>The developer sees where touches act.</summary>
    public bool visibleTouchRange_;

    /// <summary>The developer wants to see the game alone.</summary>
    public bool hide_;

    private bool hideDebugButton_;

    /// <summary>Page of the developer's keys.</summary>
    private int optionPage_;
    private readonly int optionPageMax_ = 2;

    /// <summary>1 keeps the view as high as the game's layout.</summary>
    private int layoutMode_;

    private GamePad()
    {
        SetScaleRatio(app_.GetScaleRatio(true) * 240 / Width);
        font_.SetSize(14);
        if (MorivPlugin.GetReleaseNumber().StartsWith('3'))
            EndArrowsAtTheEdge();
    }

    public static GamePad GetInstance() => instance_ ??= new GamePad();

    /// <summary>Lets the next program of this process start anew.</summary>
    internal static void Forget()
    {
        instance_ = null;
        versionVisible_ = true;
    }

    /// <summary>Reads the keypad's pictures.</summary>
    public static void Load(JarInflater jar)
    {
        Sheets.Load(jar);
        // Pictures of any other width were made for another division of the sheets.
        if (Sheets.GetImage(0)?.GetWidth() is not (null or 384 or 512 or 576 or 768))
        {
            IMAGE_WIDTH[0] = 484;
            IMAGE_WIDTH[1] = 405;
        }
    }

    public int GetMode() => mode_;

    public void SetMode(int mode) => mode_ = mode;

    /// <summary>Nothing calls this, nor the two below for the page: the pad's own keys change both.</summary>
    public int GetLayoutMode() => layoutMode_;

    public void SetLayoutMode(int mode)
    {
        if (mode is not (0 or 1))
            return;
        SurfaceManager.GetInstance().SetLayoutMode(mode == 1);
        if (mode == 0)
            app_.SetScaleRatio(float.NaN);
    }

    public int GetOptionPage() => optionPage_;

    public void SetOptionPage(int page) => optionPage_ = page;

    public override bool IsGameSurface() => false;

    public override void RotateClear()
    {
    }

    /// <summary>Left, right and centre of one of <paramref name="max"/> equal cells, in an array that the next call
    /// overwrites.</summary>
    public float[] GetDivisionArea(int left, int right, int padding, int index, int max)
    {
        float cellLeft = left, cellRight = right;
        if (max > 1)
        {
            float cell = (right - left - (max - 1f) * padding) / max;
            float offset = Math.Min(index, max - 1) * (cell + padding);
            cellLeft = (int)(offset + 0.1f) + left;
            cellRight = (int)(cell + offset + 0.1f) + left;
        }

        getEvenlyDivisionArea_tmp[0] = cellLeft;
        getEvenlyDivisionArea_tmp[1] = cellRight;
        getEvenlyDivisionArea_tmp[2] = cellLeft + (cellRight - cellLeft) * 0.5f;
        return getEvenlyDivisionArea_tmp;
    }

    /// <summary>Whether the whole keypad has room below a view of the least height.</summary>
    private bool HasRoomForPad()
    {
        int banner = GameDefines.ADMOB_ENABLE ? GameDefines.GetAdHeight() : 0;
        float view = GameView.GetInstance().GetScaleRatio() * 240 / 100;
        return canvas_.GetHeight() - banner - view >= SIZE_FULL * GetScaleRatio() / 100;
    }
}
