using main;

namespace form;

/// <summary>What the shell, the windows and the developer views keep of the running game.
/// All of it lives as long as the process; arrays are filled in place and never replaced unless they say so.</summary>
public partial class GameForm
{
    // How far the running step has come; printed by the error report.
    public static int errorFunc_;    // coarse
    public static int DebugCode;     // fine
    public static int DebugSubCode;  // slot that the step works on

    public static new AppData apdat_   = null!;
    public static int     scale_;                // zoom of the campus view in percent
    public static Image   imgComTouch_ = null!;  // sheet of the touch controls
    public static JRandom Rnd          = null!;  // the one random source of the simulation
    public static int     GameSpeed;

    // Switches read by the title screen and the event script.
    public static int MorivServer;
    public static int DebugDevelop;

    // Windows and menus.
    public static int             ModeFormBack;         // window to go back to
    public static int             ModeForm;             // the open window, a WindowId
    public static int             MainMode;             // 0 in play; anything else holds the simulation
    public static int             ModeMenu;             // 1 while the menu bar is open
    public static int             ModeCaption;          // what the caption window asks or says, a CaptionId
    public static int             YesNoX;               // answer under the cursor: 0 yes, 1 no
    public static int             FormZyuminBack;       // window behind the person window
    public static int             FormPageMax;          // last page, or last scroll position
    public static int             FormPageNow;          // page, or first row shown
    public static int             FormX;                // tab or column
    public static int             FormY;                // row
    public static int             MenuSubY;             // button of the menu bar
    public static int             MenuSubTime;          // opening step of a sub-menu
    public static int             StatusX;              // second cursor of a window, across
    public static int             StatusY;              // second cursor of a window, down
    public static int             HenkaBackForm;        // window behind the change of applicants
    public static int             ModeFormZenkai = -1;  // window of the previous frame; -1 refreshes the host
    public static int             MainModeZenkai = -1;  // main mode of the previous frame
    public static readonly long[] RefreshEvent   = new long[8];

    // Page and cursor remembered for each window number.
    public static readonly int[] FormPageBack = new int[128];  // FormPageNow by window number
    public static readonly int[] FormBackX    = new int[128];  // FormX by window number
    public static readonly int[] FormBackY    = new int[128];  // FormY by window number
    public static readonly int[] StatusBackX  = new int[128];  // StatusX by window number
    public static readonly int[] StatusBackY  = new int[128];  // StatusY by window number

    // Menus, help and text entry.
    public static readonly int[]   MenuZenkaiY    = new int[6];     // last row of each button's sub-menu
    public static readonly int[]   MenuTime       = new int[5];     // opening steps: 0 menu bar, 1 build menu
    public static readonly int[]   MenuNew        = new int[8];     // 1 marks a button of the menu bar as new
    public static int              HelpX;                           // help page, always 0
    public static readonly short[] HelpTalk       = new short[64];  // 1 for a help talk already held
    public static readonly short[] NewsTalk       = new short[96];  // 1 for an article already printed
    public static int              PanelMode;                       // text entry: 0 none, 1 school name, 3 a person's name
    public static int              KeyPress;
    public static int              KeyAnimeT;                       // counts frames, 0 to 99999
    public static int              KeyCameraTime;                   // ticks that a direction key has been held
    public static int              FormTime;                        // frames since the window last reset it
    public static int              FormTime2;                       // the same, for a second animation
    public static int              FormUnload;                      // 1 once the change of applicants is shown
    public static int              GameStart;
    public static int              GameInstall;
    public static int              TimeBarTime;                     // ticks that the time-of-day banner still shows
    public static string           SoftLabelTemp1 = "";             // left soft key in this tick
    public static string           SoftLabelTemp2 = "";             // right soft key in this tick
    public static string           TimeBarString  = null!;          // text of the time-of-day banner
    public static readonly int[][] softLabels_    = [[7, 8]];       // captions of the main state, as numbers
    public static int              NetPage;
    public static int              NetPageZibun;                    // 0 the top ranks, 1 the player's own

    // Developer views.
    public static int            DebugBodyIndex;
    public static int            DebugFaceIndex;
    public static int            DebugVisNumber;  // 1 writes the pose on each figure
    public static int            DebugBackForm;   // window behind the developer windows
    public static int            DebugEventX;
    public static int            DebugEventStartX;
    public static int            DebugFormY;
    public static int            DebugStatusY;
    public static int            DebugZougakuX;
    public static int            DebugEmulator;
    public static int            DebugObjecDraw;
    public static int            DebugAlphaDraw;
    public static int            DebugHumanPataX;
    public static int            DebugHumanPataY;
    public static int            OffScreenMode;
    public static int            DebugHumanDirec = 1;
    public static int            DebugHumanAlpha = 1;
    public static int            DebugTitle;
    public static readonly int[] DebugMode       = new int[5];

    // Display switches of the developer windows.
    public static readonly int[] DM_On = new int[10];
}
