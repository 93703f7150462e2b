using form;

namespace surface;

/// <summary>The surface on which the forms draw, and on which they register their touch areas while they draw. A touch becomes
/// a key press or a value of the top form, so that the game reads keys and a selection, however it is played.</summary>
public partial class GameView : SurfaceBase
{
    // Kinds of touch areas; the rows of TOUCHPARAMS.
    public const int ID_TITLEMENU    = 0;
    public const int ID_DLGPAGE      = 1;   // page arrows of a window
    public const int ID_DLGCMD       = 2;   // dialog buttons
    public const int ID_DLGSEL       = 3;   // rows of dialogs and windows
    public const int ID_KEYCLICK     = 4;   // presses a key at a click
    public const int ID_KEYPRESS     = 5;   // holds a key while touched
    public const int ID_KEYDOWN      = 6;   // presses a key when the touch goes down
    public const int ID_KEYUP        = 7;   // presses a key when it is lifted
    public const int ID_MAINMENU     = 8;
    public const int ID_SUBMENU      = 9;
    public const int ID_LIST         = 10;  // rows over the whole width
    public const int ID_SLIST        = 11;  // rows beside a scroll bar
    public const int ID_VSCROLLBAR   = 12;
    public const int ID_VSCROLLBTN   = 13;  // the track of a scroll bar above and below its thumb
    public const int ID_VSCROLLBAR2  = 14;  // scroll bar with two entries a row
    public const int ID_VSCROLLBAR3  = 15;  // scroll bar that the form draws itself
    public const int ID_UNMARKER     = 16;  // everything, to take the selection marker away
    public const int ID_CAMERA       = 17;  // the campus
    public const int ID_ARROW        = 18;
    public const int ID_TRACKBAR     = 19;  // slider
    public const int ID_PLUS         = 20;
    public const int ID_MINUS        = 21;
    public const int ID_OVER         = 22;  // takes its value while a finger rests on it
    public const int ID_ARROWPRESS   = 23;  // arrow that is held
    public const int ID_ARROWPRESS_L = 24;
    public const int ID_ARROWPRESS_R = 25;
    public const int ID_NOTES        = 26;
    public const int ID_NEXT         = 27;
    public const int ID_PREV         = 28;
    public const int ID_NO           = 29;  // takes its value when entered

    // Kinds of touch values, in the high 16 bits. The low ones hold an index or a small value.
    public const int VALUE_KEY           = 0x10000;   // clicks a key
    public const int VALUE_SELECT        = 0x20000;   // selection of a list, menu or dialog
    public const int VALUE_SELMENU       = 0x30000;   // selection of the title menu
    public const int VALUE_SCROLL        = 0x40000;
    public const int VALUE_BUILDCATEGORY = 0x50000;   // tab of the build menu
    public const int VALUE_QUALITY       = 0x60000;
    public const int VALUE_GAMESPEED     = 0x70000;
    public const int VALUE_BGM_VOLUME    = 0x80000;
    public const int VALUE_SE_VOLUME     = 0x90000;
    public const int VALUE_CURRENCY      = 0xa0000;
    public const int VALUE_ORIENTATION   = 0xb0000;
    public const int VALUE_MAINMENU      = 0xc0000;   // button of the menu bar
    public const int VALUE_YESNOX        = 0xd0000;
    public const int VALUE_EVENTYESNO    = 0xe0000;
    public const int VALUE_STATUSX       = 0xf0000;   // column of a status window
    public const int VALUE_NO            = 0x100000;  // no value
    public const int VALUE_CM1           = 0x180000;  // the makers' banner was touched
    public const int VALUE_MAP           = 0x190000;
    public const int VALUE_CM2           = 0x1a0000;  // an icon of the makers' games was touched

    /// <summary>Width in pad units of what the keypad covers in a corner of the view.</summary>
    internal const int SideSoftWidth = 82;

    private static GameView? instance_;

    private readonly IApplication app_ = IApplication.GetCurrentApp();
    private readonly Canvas canvas_ = Canvas.GetInstance();
    private readonly TouchEffectManager effMan_ = TouchEffectManager.GetInstance();
    private readonly FormManager formMan_ = FormManager.GetInstance();
    private readonly Font font_ = new();
    private readonly Font fontBefore_ = new();

    private GameView() => SetScaleRatio(app_.GetScaleRatio(false));

    public static GameView GetInstance() => instance_ ??= new GameView();

    /// <summary>Lets the next program of this process start anew.</summary>
    internal static void Forget() => instance_ = null;

    /// <summary>Reads the pictures of the touch controls.</summary>
    public static void Load(JarInflater jar) => Sheets.Load(jar);

    /// <summary>Width in layout pixels of the keypad's soft keys where they lie over the view, for windows to keep clear
    /// of.</summary>
    public int GetSideSoftWidth()
    {
        var pad = GamePad.GetInstance();
        return pad.GetMode() == GamePad.MODE_OVERLAP ? (int)(pad.GetScaleRatio() * SideSoftWidth / GetScaleRatio() + 0.01f) : 0;
    }

    public override bool IsGameSurface() => true;

    public override void OnKeyDown(int key) => ClearMarker();

    public override void RotateClear() => ClearMarker();

    /// <summary>Draws the forms, and for the developer the place of the last touch and the frame rate.</summary>
    public override void Draw(Graphics g)
    {
        g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
        g.Scale(GetScaleRatio());
        g.GetFont(fontBefore_);
        g.SetFont(font_);
        try
        {
            formMan_.Draw(g);
        }
        finally
        {
            g.SetFont(fontBefore_);
            g.Scale(100);
            g.ClearRenderRect();
        }

        var pad = GamePad.GetInstance();
        if (formMan_.IsPause() || pad.hide_)
            return;
        if (pad.visibleTouchRange_)
            DrawLastTouch(g);
        if (Config.SHOW_FPS)
            DrawFrameRate(g);
    }

    private void DrawLastTouch(Graphics g)
    {
        float scale = GetScaleRatio() / 100;
        float x = GetX() + lastTouchX * scale, y = GetY() + lastTouchY * scale;
        g.SetColor(255, 0, 0);
        g.FillRect(GetX(), y, GetWidth(), 1);
        g.FillRect(x, GetY(), 1, GetHeight());
    }

    private void DrawFrameRate(Graphics g)
    {
        const int Box = 14;
        string memory = JRuntime.GetRuntime().FreeMemory().ToString();
        g.PushFont(12);
        g.SetColor(0, 0, 0);
        g.SetRenderMode(Graphics.OP_ADD, 128, 128);
        g.FillRect(GetX(), GetY(), Box, Box);
        g.FillRect(GetX() + Box + 1, GetY(), g.StringWidth(memory) + 2, Box);
        g.SetRenderMode();
        g.SetColor(255, 255, 255);
        g.DrawString(formMan_.GetFps(), GetX() + 1, GetY() + 1);
        g.DrawString(memory, GetX() + Box + 2, GetY() + 1);
        g.PopFont();
    }
}
