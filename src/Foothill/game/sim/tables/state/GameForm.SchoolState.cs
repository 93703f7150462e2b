namespace form;

/// <summary>The calendar, the school day, and the figures of the school itself.</summary>
public partial class GameForm
{
    // Weeks since the first January: 4 a month, 48 a year, each played as one school day.
    public static int TimeDay;

    public static int GameClear;
    public static int TimeFirstDay;
    public static int GameSeason;
    public static int SetFaceIndex;

    // Season of the pictures now loaded; -1 none.
    public static int SeasonGraph = -1;

    // By sex: position of the chosen uniform in the list of available ones.
    public static readonly int[] SetSeifukuIndex = new int[2];

    // School-day clock, and the slots of gate and staff room.
    public static int GakuenMode;
    public static int GakuenTeacherMode;
    public static int GakuenKoumonMax;
    public static int GakuenSeason;
    public static int GakuenDayTimeNow;
    public static int GakuenDayTimeFirst;
    public static int GakuenBillKoumon;
    public static int GakuenBillTeacher;

    // Slots of the placed gates, GakuenKoumonMax of them.
    public static readonly short[] GakuenKoumonBill = new short[192];

    public static readonly int[] GakuenMonth    = new int[8];
    public static readonly int[] GakuenFukiTalk = new int[8];

    public static string SchoolName = "";

    public static readonly sbyte[] SchoolSeitoMax = new sbyte[3];
    public static readonly sbyte[] SchoolClassMax = new sbyte[3];

    // Size rank 1 to 5 (its name is StarName[SchoolStar - 1]) and the share of good careers in percent.
    public static sbyte SchoolStar;
    public static sbyte SchoolSingakuPer;

    public static short SchoolKakoNinki;
    public static short SchoolFireMax;

    public static readonly int[][] NinkiHenka = JTool.MakeArray<int[][]>(5, 2);

    public static readonly short[][] SchoolNinki = JTool.MakeArray<short[][]>(5, 2);

    // Uniforms unlocked, by sex; kept across games.
    public static readonly sbyte[][] SeifukuEnabled = JTool.MakeArray<sbyte[][]>(2, 11);

    // Body look by sex and state of dress. Column 0 is the uniform now worn, the others never change.
    public static readonly sbyte[][] SeifukuKigae = [[0, 6, 8, 38, 40, 55, 56, 53, 50], [1, 7, 8, 39, 41, 54, 56, 53, 50]];

    public static readonly short[] SchoolSeiseki = new short[15];
    public static readonly short[] SchoolRank    = new short[15];

    public static readonly short[][] SchoolKamokuTest = JTool.MakeArray<short[][]>(6, 2);

    public static int SchoolMaxRank;
    public static int SchoolZenkaiRank;
    public static int SchoolKenMax;
    public static int SchoolBoy;
    public static int SchoolSotugyoMax;
    public static int SchoolZenkaiGokakuPer;

    public static readonly int[] SchoolData = new int[64];

    // Counted anew, into fresh arrays, by the school count.
    public static int[][] SchoolSeibetu = JTool.MakeArray<int[][]>(2, 2);

    public static int[] SchoolHumanMax = new int[2];

    // Research points by kind: now, at the last report, last shown.
    public static readonly int[] KenkyuPoint       = new int[4];
    public static readonly int[] KenkyuZenkaiPoint = new int[4];
    public static readonly int[] KenkyuRefPoint    = new int[4];

    public static int KenkyuMode;
    public static int KenkyuIndex;
    public static int KenkyuNow;
    public static int KenkyuMax;

    // Funds in yen; may fall below 0.
    public static long Shikin;

    // Funds at the previous monthly report.
    public static long ZenkaiShikin;

    // Ledger: [kind][0 income, 1 expense][0 this school year, 1 this month, 2 this week], never negative.
    public static readonly int[][][] SyusiList = JTool.MakeArray<int[][][]>(7, 2, 3);
}
