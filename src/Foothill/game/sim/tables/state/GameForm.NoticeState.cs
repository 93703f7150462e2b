namespace form;

/// <summary>Notices on the campus view, the monthly report, and the records across all games.</summary>
public partial class GameForm
{
    // The ticker: ten slots, free while MessageTime is 0.
    public static readonly string[] MessageText    = new string[10];
    public static readonly int[]    MessageColor   = new int[10];  // 0 normal, 1 red
    public static readonly int[]    MessageIcon    = new int[10];  // 0 picture at the right, 1 small icon at the left
    public static readonly int[]    MessageAnime   = new int[10];  // step of sliding in
    public static readonly int[]    MessageTime    = new int[10];  // ticks left, 0 a free slot
    public static readonly int[]    MessageMode    = new int[10];
    public static readonly int[]    MessageNoSound = new int[10];  // 1 appears without a sound

    // The monthly report box. ReportShikin is the change of the funds since the previous report.
    public static int              ReportTime;                     // age in ticks, 0 hidden
    public static int              ReportDay;                      // TimeDay of the report
    public static int              ReportMode;                     // 0 opening, 1 shown
    public static int              ReportShikin;                   // change of the funds since the last report
    public static readonly short[] ReportPoint    = new short[4];  // research points gained this month, by kind
    public static readonly short[] ReportMaxPoint = new short[4];  // best month so far, by kind
    public static readonly int[]   ReportMaxOn    = new int[4];    // 1 when this month beat it clearly

    // The notice box: one text, hidden while its time is 0.
    public static string         TargetBoxText = null!;
    public static int            TargetBoxColor;               // 0 normal, 1 red
    public static int            TargetBoxIcon;
    public static int            TargetBoxTime;                // ticks left, 0 hidden, -1 stays
    public static readonly int[] ClearMax      = new int[10];  // final score: what was counted, by item
    public static readonly int[] ClearPoint    = new int[10];  // final score: points, by item
    public static int            ClearPointTotal;

    // Records across all games: holder, value, and whether one is entered.
    public static readonly string[] KirokuName    = ["なし", "なし"];  // school that holds it
    public static readonly long[]   KirokuSuzi    = new long[2];   // 0 final score, 1 funds
    public static readonly sbyte[]  KirokuTouroku = new sbyte[2];  // 0 when the record is new
}
