using static java.util.JTool;

namespace form;

/// <summary>Facility types: what can be built, what it costs and what it does.</summary>
public partial class GameForm
{
    public static readonly string[] KentikuName       = new string[96];
    public static readonly string[] KentikuMemo       = new string[96];
    public static readonly int[]    KentikuPointIndex = new int[96];
    public static readonly int[]    KentikuPoint      = new int[96];
    public static readonly int[]    KentikuHiyou      = new int[96];    // cost in yen
    public static readonly int[]    KentikuFormX      = new int[96];    // tab of the build menu
    public static readonly int[]    KentikuGraph      = new int[96];    // 0 up a facility sheet, -12 season sheet, -13 sheet 13
    public static readonly int[]    KentikuHX         = new int[96];    // width
    public static readonly int[]    KentikuHY         = new int[96];    // height
    public static readonly int[]    KentikuZX         = new int[96];    // shift from the usual place
    public static readonly int[]    KentikuZY         = new int[96];
    public static readonly int[]    KentikuSY         = new int[96];    // row of its picture on which it stands
    public static readonly int[]    KentikuKatati     = new int[96];    // footprint
    public static readonly int[]    KentikuInMax      = new int[96];    // places
    public static readonly int[]    KentikuKouziTime  = new int[96];    // ticks of a construction stage, 0 built at once
    public static readonly int[]    KentikuActionMax  = new int[96];    // ticks of a visit
    public static readonly int[]    KentikuMode       = new int[96];    // what it is; see AddKentiku
    public static readonly int[]    KentikuBarY       = new int[96];    // shift of the growth bar
    public static readonly int[]    KentikuIzihi      = new int[96];    // upkeep in yen a month
    public static readonly int[]    KentikuRieki      = new int[96];
    public static readonly int[]    KentikuRaikyaku   = new int[96];    // visits; kept across games
    public static readonly int[]    KentikuSyukaku    = new int[96];
    public static readonly int[]    KentikuUse        = new int[96];    // visits in this game
    public static readonly int[]    KentikuKoumoku    = new int[96];
    public static int[]             KentikuPointMax   = new int[96];    // how many stand, by type id; a fresh array each count
    public static readonly sbyte[]  KentikuLevel      = new sbyte[96];  // 1 to 5; kept across games
    public static readonly sbyte[]  KentikuEnabled    = new sbyte[96];  // a ResearchState
    public static readonly sbyte[]  KentikuBillMax    = new sbyte[96];  // how many may stand, -1 any number
    public static readonly short[]  KentikuNumber     = new short[96];  // built so far in this game

    // By facility level 1 to 5.
    public static readonly int[][]     KentikuHanbai       = MakeArray<int[][]>(96, 5);  // price in yen
    public static readonly int[][]     KentikuSeichoMax    = MakeArray<int[][]>(96, 5);  // growth at which it is ripe
    public static readonly int[][]     KentikuLvUpRaikyaku = MakeArray<int[][]>(96, 5);  // visits for the next level, 0 none
    public static readonly int[][]     KentikuFire         = MakeArray<int[][]>(96, 5);  // chance of an aura
    public static readonly int[][]     KentikuNinki        = MakeArray<int[][]>(96, 5);  // popularity
    public static readonly short[][]   KentikuShort        = MakeArray<short[][]>(96, 4);  // research cost, or picture source
    public static readonly int[][][]   KentikuKenkyu       = MakeArray<int[][][]>(96, 5, 5);  // research points: [kind][level]
    public static readonly short[][][] KentikuSeikaku      = MakeArray<short[][][]>(96, 5, 5);  // effects: [trait][level]

    public static int KentikuMax;
    public static int KentikuIndex;  // type that a window or an event works on

    /// <summary>Adds a facility type. TLevel: a <see cref="ResearchState"/>. TFormX: tab of the build menu. TMode: a
    /// <see cref="FacilityMode"/>. TKatati: a <see cref="Footprint"/>. A level that a player has reached in earlier games stays.</summary>
    public static void AddKentiku(
        int TPoint, string TName, int THiyou, int TLevel, int TIzihi, int TFormX, int TMode, int TGraph, int TInMax,
        int THX, int THY, int TSY, int TZX, int TZY, int TKatati, int TKouziTime, int TActionMax,
        int KP0, int KP1, int KP2, int KP3, int TBarY)
    {
        int slot = KentikuMax++;
        KentikuPointIndex[TPoint] = slot;
        KentikuPoint[slot] = TPoint;
        KentikuName[slot] = TName;
        KentikuHiyou[slot] = THiyou;
        KentikuEnabled[slot] = (sbyte)TLevel;
        KentikuIzihi[slot] = TIzihi * 1000;
        KentikuFormX[slot] = (sbyte)TFormX;
        KentikuMode[slot] = (sbyte)TMode;

        // Only the special facilities have a limit; it is raised during play and never here.
        if (TFormX <= 1)
            KentikuBillMax[slot] = -1;

        KentikuGraph[slot] = TGraph;
        KentikuInMax[slot] = (sbyte)TInMax;
        if (KentikuLevel[slot] == 0)
            KentikuLevel[slot] = 1;

        KentikuHX[slot] = THX;
        KentikuHY[slot] = THY;
        KentikuSY[slot] = TSY;
        KentikuZX[slot] = TZX;
        KentikuZY[slot] = TZY;
        KentikuKatati[slot] = (sbyte)TKatati;
        KentikuKouziTime[slot] = TKouziTime;
        KentikuActionMax[slot] = TActionMax;
        KentikuShort[slot][0] = (short)KP0;
        KentikuShort[slot][1] = (short)KP1;
        KentikuShort[slot][2] = (short)KP2;
        KentikuShort[slot][3] = (short)KP3;
        KentikuBarY[slot] = (sbyte)TBarY;
    }

    private static void BuildFacilityTypes()
    {
        KentikuMax = 0;
        for (var row = new TableText(FacilityTypeRows); row.Next();)
        {
            AddKentiku(
                row.Int(), LT(row.Text()), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int());
        }
    }

    // Cost in yen, upkeep a month in thousands. Sort is the row of the picture on which the facility stands, in the middle of its site:
    // people farther back are behind it. With 0 it is a floor, and all of them stand on it. Plants and the farm keep the source of their
    // picture in the first two research columns. The order of the rows is part of every saved game.
    private const string FacilityTypeRows = """
        # id name              cost on keep tab mode pic in   w  h sort  dx dy shape work stay      research bar
          54 "木造廊下"        2000  3    0   0    0  -8  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          56 "ﾊﾟﾈﾙ廊下"        4000  1    0   0    0 -15  1  60 29   29   0  0     0    0   50   0   0   0 0   0
           2 "破壊"               0  3    0   0    0  -2  1  60 29   29   0  0     0    0   80   0   0   0 0   0
          52 "あぜ道"          1000  3    0   0    0  -6  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          51 "外通路"          5000  1    0   0    0  -5  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          55 "芝生"            7500  1    0   0    0  -9  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          22 "花壇"           20000  3    1   0    5 -12  1  60 31   17   0  0     0    0   50  60  87   0 0   0
          12 "池"             10000  1    0   0    0  -3  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          14 "土地上昇"       10000  1    0   0    0  -4  1  60 29   29   0  0     0    0   50   0   0   0 0   0
          78 "土地下降"       10000  1    0   0    0  -4  1  60 29   29   0  0     0    0   50   0   0   0 0   0
           6 "森林"           15000  3    0   0    5 -12  1  60 46   32   0  0     0    0   50   0   0   0 0   0
           7 "小さな木"       35000  1    0   0    5 -12  1  60 46   32   0  0     0    0   50   0  94   0 0   0
           9 "気になる木"     50000  1    0   0    5 -12  1  60 46   32   0  0     0    0   50   0 140   0 0   0
          34 "売店"          500000  1   18   1    2  30  1  60 29    0   0  0     0  250  100  10  20   0 0   0
          15 "自販機"        300000  1   14   1    2   7  1  60 29    0   0  0     0  250  100  20   0  20 0   0
           5 "水飲み場"      250000  1   10   1    2   2  1  60 55   41   0  0     0  250   95  10   0  10 0   0
          50 "トイレ"        200000  1    6   1    2  42  1  60 48   34   0  0     0  250  100   0   0  20 0   0
          25 "多目的室"      300000  1   10   1    2   1  4 120 59    0   0  0     3  250  120  30   0  20 0   0
          20 "茶室"          200000  1   12   1    2  26  1  60 55   41   0  0     0  200  120  20   0   0 0   0
          33 "放送室"        200000  1   13   1    2  29  1  60 29    0   0  0     0  200  120  20  20   0 0   0
          21 "保健室"        150000  1   12   1    2  12  1  61 48   34   0  0     0  200  120   0  20  20 0   0
          24 "図書室"        300000  1   18   1    2  28  2  90 44    0  15  0     2  250  120  60   0   0 0   0
          73 "ｼｱﾀｰﾙｰﾑ"       500000  1   40   1    2  43  2  90 44    0 -15  0     1  300  120  20  20   0 0   0
          74 "ｺﾝﾋﾞﾆｽﾄｱ"      200000  1   80   1    2  44  1 120 59    0   0  0     3  350  100  10  30  10 0   0
          43 "理科室"        400000  1   20   1    2  35  4 120 59    0   0  0     3  300  120   5  30   0 0   0
          45 "音楽室"        300000  1   16   1    2  37  4 120 59    0   0  0     3  300  120   0  20   5 0   0
          46 "食堂"         1000000  1   20   1    2  38  4 120 59    0   0  0     3  300  120   0  30  30 0   0
          47 "美術室"        500000  1   30   1    2  39  4 120 59    0   0  0     3  300  120   0  10  20 0   0
          48 "家庭科室"      350000  1   20   1    2  40  4 120 59    0   0  0     3  300  120  20   0  20 0   0
          30 "ﾊﾟｿｺﾝﾙｰﾑ"     1250000  1   60   1    2  24  4 120 59    0   0  0     3  350  120  10  40   0 0   0
          17 "ｸﾞﾗｳﾝﾄﾞ"       500000  1   10   1    2   8  2 120 59    0   0  0     3  300  120  20  30   0 0   0
          42 "ﾃﾆｽｺｰﾄ"        400000  1   13   1    2  34  2  90 44    0 -15  0     1  300  120  10   0  20 0   0
          44 "ﾊﾞｽｹｯﾄｺｰﾄ"     400000  1   18   1    2  36  2  90 44    0 -15  0     1  300  120  20   0  30 0   0
          49 "野球ｸﾞﾗﾝﾄﾞ"    800000  1   30   1    2  41  2 120 59    0   0  0     3  300  120  20  30  30 0   0
          29 "ｻｯｶｰｸﾞﾗﾝﾄﾞ"   1000000  1   40   1    2  23  2 120 59    0   0  0     3  300  120   0  30  30 0   0
          31 "体育館"       2100000  1   30   1    2  25  1 120 82   52   0  0     3  350  120  30  30  30 0   0
          23 "プール"       2300000  1   50   1    3  18  2 120 59    0   0  0     3  350  120  50  50  50 0   0
          41 "焼却場"        120000  1    5   1    2  33  1  60 53   39   0  0     0  150  100  20   0   0 0   0
          70 "1年生教室"      30000  3    3   2    1   1  4 120 59    0   0  0     3  100  150   0   0   0 0   0
          71 "2年生教室"      30000  3    3   2    1   1  4 120 59    0   0  0     3  100  150   0   0   0 0   0
          72 "3年生教室"      30000  3    3   2    1   1  4 120 59    0   0  0     3  100  150   0   0   0 0   0
          40 "校長室"        300000  1   24   2    2  32  2  90 44    0 -15  0     1  250  120   0  20  20 0   0
          18 "校門"          150000  1   35   2    6   9  0  90 44    0 -15  0     1  250   50  80  60  60 0   0
          19 "校門"          150000  1   35   2    6  10  0  90 44    0  15  0     2  250   50   0   0  20 0   0
          35 "飼育小屋ﾁｬﾎﾞ"  120000  3   10   2    2  31  1  60 48   30   0  0     0   50  100  10  10  10 0   0
          36 "飼育小屋ｳｻｷﾞ"  240000  3   12   2    2  31  1  60 48   30   0  0     0   50  100  25  25  25 0   0
          37 "飼育小屋ﾌﾞﾀ"   400000  1   14   2    2  31  1  60 48   30   0  0     0   50  100  25  25  25 0   0
          38 "飼育小屋ｳｼ"    800000  1   16   2    2  31  1  60 48   30   0  0     0   50  100  25  25  25 0   0
          39 "飼育小屋ｱﾋﾙ"  1000000  1   18   2    2  31  1  60 48   30   0  0     0   50  100  25  25  25 0   0
          11 "職員室"        500000  1    6   2    2   4  4 120 59    0   0  0     3  100  100 150 120 100 0   0
          32 "立派な銅像"   1000000  1   25   2    2  27  1  60 41   27   0  0     0  300  110  30  30  30 0   0
          75 "立派な金の像" 2000000  1   45   2    2  45  1  60 41   27   0  0     0  400  110  40  40  40 0   0
          76 "モリブくん像" 3800000  1   50   2    2  46  1  60 45   31   0  0     0  500  110  60  60  60 0   0
          77 "金のモリブ君" 5000000  1   80   2    2  47  1  60 45   31   0  0     0  600  110  80  80  80 0   0
           8 "桜の木"        100000  1    0   2    5 -12  1  60 48   34   0  0     0    0   50   0  46   0 0   0
          10 "農作業場"      100000  3   10   2    2 -13  1  60 37   17   0  0     0    0  120 180   0   0 0 -16
        """;
}
