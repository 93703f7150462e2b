using main;

namespace form;

/// <summary>What the shell, the windows and the developer views keep of the running game.
/// All of it lives as long as the process; arrays are filled in place and never replaced unless they say so.</summary>
public partial class GameForm
{
    // How far the main routines have come, coarse and fine; printed by the error report.
    public static int errorFunc_;
    public static int DebugCode;
    public static int DebugSubCode;

    public static AppData apdat_ = null!;

    // Zoom of the campus view in percent.
    public static int scale_;

    // The sheet of the touch controls.
    public static Image imgComTouch_ = null!;

    // The one random source of the simulation, seeded at start-up.
    public static JRandom Rnd = null!;

    public static int GameSpeed;

    // Switches read by the title screen and the event script.
    public static int MorivServer;
    public static int DebugDevelop;

    public static int ModeFormBack;
    public static int ModeForm;
    public static int MainMode;
    public static int ModeMenu;
    public static int ModeCaption;
    public static int YesNoX;
    public static int FormZyuminBack;
    public static int FormPageMax;
    public static int FormPageNow;
    public static int FormX;
    public static int FormY;
    public static int MenuSubY;
    public static int MenuSubTime;
    public static int StatusX;
    public static int StatusY;
    public static int HenkaBackForm;

    // Window and main mode of the previous frame; -1 makes the host refresh.
    public static int ModeFormZenkai = -1;
    public static int MainModeZenkai = -1;

    public static readonly long[] RefreshEvent = new long[8];

    // Page and cursor remembered for each window number.
    public static readonly int[] FormPageBack = new int[128];
    public static readonly int[] FormBackX    = new int[128];
    public static readonly int[] FormBackY    = new int[128];
    public static readonly int[] StatusBackX  = new int[128];
    public static readonly int[] StatusBackY  = new int[128];

    public static readonly int[] MenuZenkaiY = new int[6];

    public static readonly int[] MenuTime = new int[5];

    public static readonly int[] MenuNew = new int[8];

    public static int HelpX;

    // Help talks already held, news already shown.
    public static readonly short[] HelpTalk = new short[64];

    public static readonly short[] NewsTalk = new short[96];

    public static int PanelMode;
    public static int KeyPress;
    public static int KeyAnimeT;
    public static int KeyCameraTime;
    public static int FormTime;
    public static int FormTime2;
    public static int FormUnload;
    public static int GameStart;
    public static int GameInstall;
    public static int TimeBarTime;

    // Soft-key captions chosen for this tick, and the time-of-day banner.
    public static string SoftLabelTemp1 = "";
    public static string SoftLabelTemp2 = "";
    public static string TimeBarString  = null!;

    // Soft-key captions of the main state, as indexes into the captions of the application data.
    public static readonly int[][] softLabels_ = [[7, 8]];

    public static int NetPage;
    public static int NetPageZibun;

    public static int DebugBodyIndex;
    public static int DebugFaceIndex;
    public static int DebugVisNumber;
    public static int DebugBackForm;
    public static int DebugEventX;
    public static int DebugEventStartX;
    public static int DebugFormY;
    public static int DebugStatusY;
    public static int DebugZougakuX;
    public static int DebugEmulator;
    public static int DebugObjecDraw;
    public static int DebugAlphaDraw;
    public static int DebugHumanPataX;
    public static int DebugHumanPataY;
    public static int OffScreenMode;

    public static int DebugHumanDirec = 1;
    public static int DebugHumanAlpha = 1;

    public static int DebugTitle;

    public static readonly int[] DebugMode = new int[5];

    // Display switches of the developer windows.
    public static readonly int[] DM_On = new int[10];
}
