namespace form;

/// <summary>Queued events, one-time flags, and the texts that events and talks show.</summary>
public partial class GameForm
{
    // Flags and values of scripted events and rules, each index with one fixed meaning: for the whole game,
    // and since the start of the day, the month and the school year.
    public static readonly int[]   EventCall      = new int[256];    // whole game
    public static readonly sbyte[] EventDayCall   = new sbyte[128];  // since the day began
    public static readonly sbyte[] EventMonthCall = new sbyte[128];  // since the month began
    public static readonly sbyte[] EventYearCall  = new sbyte[128];  // since the school year began
    public static readonly int[]   TenkoList      = new int[32];     // 1 for a raise of the first year's places already granted
    public static readonly short[] EventMode      = new short[32];   // an EventKind
    public static readonly int[]   EventTemp      = new int[32];     // first argument
    public static readonly int[]   EventTemp2     = new int[32];     // second argument
    public static int              EventMax;                         // slots taken; the clock stands still above 0
    public static int              EventSuzi;                        // first argument of the event under way
    public static int              EventSuzi2;                       // second argument of the event under way

    // The event window and its picture.
    public static int EventTextTime;      // letters of the text shown so far
    public static int EventFuki;          // balloon on the card
    public static int EventObjecMode;     // 1 shows the person beside the text
    public static int EventJumpPower;     // upward speed of a jumping figure
    public static int EventJumpY;         // its height
    public static int EventStringCenter;  // 0 centres the lines as a block, 1 each by itself
    public static int EventGraphMode;     // 1 shows the card
    public static int EventAnimaIndex;    // the stray dog's person slot
    public static int EventTargetHuman;   // the student it runs to
    public static int EventSuccess;       // 1 they make friends, 0 it bites
    public static int EventAnime;         // row of the dog's picture
    public static int EventAnimeMode;     // state of its walk
    public static int EventTime;          // frames of the event picture
    public static int EventGuest;

    // What the event window does when its text ends.
    public static int EventModoriForm;      // window to return to
    public static int EventNextGraph;       // next picture
    public static int EventNextLoad;        // page at which it appears
    public static int EventNextShikin;      // money
    public static int EventNextShikinMode;  // its row in the Ledger
    public static int EventActionMode;      // an EventAction

    // Answer to a question; -1 none yet.
    public static int    EventYesNo   = -1;
    public static int    EventGraphic;
    public static string EventCaption = "";

    // Animation step of each figure of the event picture; below 0 the figure still waits.
    public static readonly int[] EventGraphAnime = new int[4];

    // Lines of the conversation; every conversation brings a fresh array of 80.
    public static string[] KaiwaLine = new string[64];

    // The speaker.
    public static string KaiwaName = null!;
    public static int    KaiwaMax;    // lines in use
    public static int    KaiwaTime;   // letters of the page shown so far
    public static int    KaiwaPage;
    public static int    KaiwaFaceG;  // face, -1 none, -2 the deputy head
    public static int    KaiwaBodyG;
    public static int    KaiwaAdMob;  // 1 may show an advert afterwards

    // What happens when the conversation closes.
    public static int KaiwaMoforiForm;      // window to return to
    public static int KaiwaNextAction;      // a TalkFollowUp
    public static int KaiwaNextNews;        // newspaper article, -1 none
    public static int KaiwaNextShikin;      // money
    public static int KaiwaNextShikinMode;  // its row in the Ledger
    public static int KaiwaNextKenkyu;      // research points
    public static int KaiwaNextKenkyuMode;  // a ResearchKind

    // The newspaper.
    public static string NewsTitle = null!;   // headline of the newspaper
    public static int    NexsNextShikin;      // money that comes with it
    public static int    NexsNextShikinMode;  // its row in the Ledger
    public static int    NewsNextMode;

    // Settings of the player, and the music.
    public static int SetDrawAlpha;  // 1 draws see-through effects
    public static int SetDrawWall;   // 1 draws walls and fences
    public static int PointingDevicePower;
    public static int SoundBGM;      // music that should play
    public static int SoundNextBGM;
}
