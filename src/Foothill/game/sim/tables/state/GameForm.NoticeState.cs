namespace form;

/// <summary>Notices on the campus view, the monthly report, and the records across all games.</summary>
public partial class GameForm
{
    // The ticker: ten slots, free while MessageTime is 0.
    public static readonly string[] MessageText = new string[10];

    public static readonly int[] MessageColor   = new int[10];
    public static readonly int[] MessageIcon    = new int[10];
    public static readonly int[] MessageAnime   = new int[10];
    public static readonly int[] MessageTime    = new int[10];
    public static readonly int[] MessageMode    = new int[10];
    public static readonly int[] MessageNoSound = new int[10];

    // The monthly report box. ReportShikin is the change of the funds since the previous report.
    public static int ReportTime;
    public static int ReportDay;
    public static int ReportMode;
    public static int ReportShikin;

    public static readonly short[] ReportPoint    = new short[4];
    public static readonly short[] ReportMaxPoint = new short[4];

    public static readonly int[] ReportMaxOn = new int[4];

    // The notice box: one text, hidden while its time is 0.
    public static string TargetBoxText = null!;

    public static int TargetBoxColor;
    public static int TargetBoxIcon;
    public static int TargetBoxTime;

    public static readonly int[] ClearMax   = new int[10];
    public static readonly int[] ClearPoint = new int[10];

    public static int ClearPointTotal;

    // Records across all games: holder, value, and whether one is entered.
    public static readonly string[] KirokuName = ["なし", "なし"];

    public static readonly long[] KirokuSuzi = new long[2];

    public static readonly sbyte[] KirokuTouroku = new sbyte[2];
}
