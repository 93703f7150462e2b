namespace form;

/// <summary>School events and the calendar that places them in the school year.</summary>
public partial class GameForm
{
    public static readonly string[] GyouziName       = new string[64];
    public static readonly int[]    GyouziPoint      = new int[64];
    public static readonly int[]    GyouziPointIndex = new int[64];
    public static readonly int[]    GyouziScene      = new int[64];
    public static readonly int[]    GyouziDay        = new int[64];     // week of the year, -5 none
    public static readonly int[]    GyouziYusen      = new int[64];     // of two in a week the higher comes first
    public static readonly int[]    GyouziGraph      = new int[64];
    public static int               GyouziMax;
    public static int               GyouziIndex;
    public static readonly int[]    CalenList        = new int[256];    // slots in the order of the school year
    public static readonly int[]    CalenGyouziPoint = new int[128];
    public static readonly sbyte[]  CalenEnabled     = new sbyte[128];
    public static readonly sbyte[]  CalenDay         = new sbyte[128];  // week of the year
    public static readonly sbyte[]  CalenRest        = new sbyte[128];
    public static int               CalenListMax;
    public static int               CalenIndex;

    /// <summary>Adds a school event. Month and week 0 give it no week of its own; of two events in a week the one with the higher
    /// TYusen comes first.</summary>
    public static void AddGyouzi(int TPoint, int TScene, int TGraph, string TName, int TMonth, int TWeek, int TYusen)
    {
        int slot = GyouziMax++;
        GyouziPointIndex[TPoint] = slot;
        GyouziPoint[slot] = TPoint;
        GyouziScene[slot] = TScene;
        GyouziGraph[slot] = TGraph;
        GyouziName[slot] = TName;
        GyouziDay[slot] = WeekOfYear(TMonth, TWeek);
        GyouziYusen[slot] = TYusen;
    }

    /// <summary>Enters a school event in the calendar, on its own week when month or week is 0. The event must exist. A full
    /// calendar takes no more.</summary>
    public static void AddCalen(int TPoint, int TMonth, int TWeek, int TRest)
    {
        int slot = 0;
        while (slot < CalenEnabled.Length && CalenEnabled[slot] != 0)
            slot++;
        if (slot == CalenEnabled.Length)
            return;

        CalenEnabled[slot] = 1;
        CalenGyouziPoint[slot] = TPoint;
        CalenRest[slot] = (sbyte)TRest;
        CalenDay[slot] = (sbyte)(TMonth != 0 && TWeek != 0 ? WeekOfYear(TMonth, TWeek) : GyouziDay[GyouziPointIndex[TPoint]]);
    }

    /// <summary>0 is the first week of January, 47 the last of December.</summary>
    private static int WeekOfYear(int month, int week) => week + month * 4 - 5;

    private static void BuildSchoolEvents()
    {
        GyouziMax = 0;
        for (var row = new TableText(SchoolEventRows); row.Next();)
            AddGyouzi(row.Int(), row.Int(), row.Int(), LT(row.Text()), row.Int(), row.Int(), row.Int());
        for (var row = new TableText(CalendarRows); row.Next();)
            AddCalen(row.Int(), row.Int(), row.Int(), 0);
    }

    /// <summary>Lists the calendar in the order of the school year, April to March; equals keep their slots' order.</summary>
    internal static void BuildCalendarList()
    {
        CalenListMax = 0;
        for (int slot = 0; slot < CalenEnabled.Length; slot++)
        {
            if (CalenEnabled[slot] >= 1)
                SlotList.Insert(CalenList, ref CalenListMax, slot, SchoolYearKey);
        }
    }

    private static int SchoolYearKey(int slot) =>
        (CalenDay[slot] * 10 - GyouziYusen[GyouziPointIndex[CalenGyouziPoint[slot]]] + 365) % 480;

    private const string SchoolEventRows = """
        # id scene pic name           month week first
           0     0   0 "なし"             0    0     0
           1     0   0 "春休み"           3    4     0
           2     0   0 "夏休み"           7    4     0
           3     0   0 "冬休み"          12    4     0
           4     0   0 "一学期開始"       4    2     5
           5     0   0 "二学期開始"       9    1     5
           6     0   0 "三学期開始"       1    1     5
           7     0   0 "定期試験"         7    2     5
           8     0   0 "終業式"           3    4     5
           9     4  19 "卒業式"           3    3     5
          10     0   0 "防災訓練"         9    1     0
          11     1  19 "入学式"           4    2    10
          12    11  14 "3年 就職試験"     3    2     5
          13     8   3 "留学出発"         0    0     0
          14     9   3 "留学帰宅"         0    0     0
          15     0   0 "行事"             0    0     0
          16    10  11 "MVP受賞"          0    0     0
        """;

    private const string CalendarRows = """
        # id month week
           1     0    0  # 春休み
           2     0    0  # 夏休み
           3     0    0  # 冬休み
           4     0    0  # 一学期開始
           5     0    0  # 二学期開始
           6     0    0  # 三学期開始
           7     7    1  # 定期試験
           7    12    1  # 定期試験
           7     3    1  # 定期試験
           8     7    3  # 終業式
           8    12    4  # 終業式
           8     3    4  # 終業式
           9     3    3  # 卒業式
          11     0    0  # 入学式
          12     0    0  # 3年 就職試験
          15     6    1  # 行事
          15    11    1  # 行事
        """;
}
