namespace form;

/// <summary>Queued events, one-time flags, and the texts that events and talks show.</summary>
public partial class GameForm
{
    // Flags and values of scripted events and rules, each index with one fixed meaning: for the whole game,
    // and since the start of the day, the month and the school year.
    public static readonly int[] EventCall = new int[256];
    public static readonly sbyte[] EventDayCall   = new sbyte[128];
    public static readonly sbyte[] EventMonthCall = new sbyte[128];
    public static readonly sbyte[] EventYearCall  = new sbyte[128];

    // Steps of the calendar that happen once a game; 1 when done.
    public static readonly int[] TenkoList = new int[32];

    // The queue: event number of each slot, 0 free, with its two arguments.
    public static readonly short[] EventMode = new short[32];
    public static readonly int[] EventTemp  = new int[32];
    public static readonly int[] EventTemp2 = new int[32];

    // Queued events, and the arguments of the one being handled.
    public static int EventMax;
    public static int EventSuzi;
    public static int EventSuzi2;

    public static int EventTextTime;
    public static int EventFuki;
    public static int EventObjecMode;
    public static int EventJumpPower;
    public static int EventJumpY;
    public static int EventStringCenter;
    public static int EventGraphMode;
    public static int EventAnimaIndex;
    public static int EventTargetHuman;
    public static int EventSuccess;
    public static int EventAnime;
    public static int EventAnimeMode;
    public static int EventTime;
    public static int EventGuest;

    // What the event window does when its text ends.
    public static int EventModoriForm;
    public static int EventNextGraph;
    public static int EventNextLoad;
    public static int EventNextShikin;
    public static int EventNextShikinMode;
    public static int EventActionMode;

    // Answer to a question; -1 none yet.
    public static int EventYesNo = -1;

    public static int EventGraphic;

    public static string EventCaption = "";

    // Animation step of each figure of the event picture; below 0 the figure still waits.
    public static readonly int[] EventGraphAnime = new int[4];

    // Lines of the conversation; every conversation brings a fresh array of 80.
    public static string[] KaiwaLine = new string[64];

    // The speaker.
    public static string KaiwaName = null!;

    public static int KaiwaMax;
    public static int KaiwaTime;
    public static int KaiwaPage;
    public static int KaiwaFaceG;
    public static int KaiwaBodyG;
    public static int KaiwaAdMob;

    // What happens when the conversation closes.
    public static int KaiwaMoforiForm;
    public static int KaiwaNextAction;
    public static int KaiwaNextNews;
    public static int KaiwaNextShikin;
    public static int KaiwaNextShikinMode;
    public static int KaiwaNextKenkyu;
    public static int KaiwaNextKenkyuMode;

    public static string NewsTitle = null!;

    public static int NexsNextShikin;
    public static int NexsNextShikinMode;
    public static int NewsNextMode;

    // Settings of the player, the music that should play and the one to follow.
    public static int SetDrawAlpha;
    public static int SetDrawWall;
    public static int PointingDevicePower;
    public static int SoundBGM;
    public static int SoundNextBGM;
}
