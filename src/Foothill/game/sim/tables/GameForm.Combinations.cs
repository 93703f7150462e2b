using static java.util.JTool;

namespace form;

/// <summary>Combinations: facilities that strengthen each other when they stand close together.</summary>
public partial class GameForm
{
    public static readonly string[] SenmonName       = new string[32];
    public static readonly int[]    SenmonPoint      = new int[32];
    public static readonly int[]    SenmonPointIndex = new int[32];

    public static readonly int[][] SenmonUpKenkyu  = MakeArray<int[][]>(32, 4);  // research points by kind
    public static readonly int[][] SenmonUpSeikaku = MakeArray<int[][]>(32, 4);  // effect on traits

    public static readonly sbyte[] SenmonEnabled = new sbyte[32];  // 1 known; kept across games

    public static readonly sbyte[][] SenmonKentikuP = MakeArray<sbyte[][]>(32, 4);  // facility types that belong to it

    public static int              SenmonMax;
    public static int              SenmonListMax;
    public static int              SenmonMode;                       // 1 asks the next tick for a new search
    public static readonly int[]   SenmonList      = new int[32];
    public static readonly short[] SenmonPointList = new short[32];  // facilities that belong to it now, by id

    /// <summary>Adds a combination: what it gives to each member in research points and traits, and the facility types that
    /// must stand together. Types 12, 14 and 55 mean water, a slope and lawn; a plant means any plant.</summary>
    public static void AddSenmon(
        int TPoint, string TName, int TUpKenkyu0, int TUpKenkyu1, int TUpKenkyu2,
        int TUpSeikaku0, int TUpSeikaku1, int TUpSeikaku2, int TUpSeikaku3, int SKP0, int SKP1, int SKP2, int SKP3)
    {
        int slot = SenmonMax++;
        SenmonPointIndex[TPoint] = slot;
        SenmonPoint[slot] = TPoint;
        SenmonName[slot] = TName;
        SenmonUpKenkyu[slot][0] = TUpKenkyu0;
        SenmonUpKenkyu[slot][1] = TUpKenkyu1;
        SenmonUpKenkyu[slot][2] = TUpKenkyu2;
        SenmonUpSeikaku[slot][0] = TUpSeikaku0;
        SenmonUpSeikaku[slot][1] = TUpSeikaku1;
        SenmonUpSeikaku[slot][2] = TUpSeikaku2;
        SenmonUpSeikaku[slot][3] = TUpSeikaku3;
        SenmonKentikuP[slot][0] = (sbyte)SKP0;
        SenmonKentikuP[slot][1] = (sbyte)SKP1;
        SenmonKentikuP[slot][2] = (sbyte)SKP2;
        SenmonKentikuP[slot][3] = (sbyte)SKP3;
    }

    private static void BuildCombinations()
    {
        SenmonMax = 0;
        for (var row = new TableText(CombinationRows); row.Next();)
        {
            AddSenmon(
                row.Int(), LT(row.Text()), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int());
        }

        // The first four are common knowledge; the others must be found.
        for (int id = 0; id <= 3; id++)
            SenmonEnabled[SenmonPointIndex[id]] = 1;
    }

    private const string CombinationRows = """
        # id name          research  traits facility types
           0 "運動ｽﾎﾟｯﾄ"      0 0 3 4 0 0 2     17 44 15 0  # ｸﾞﾗｳﾝﾄﾞ + ﾊﾞｽｹｯﾄｺｰﾄ + 自販機
           1 "ﾃﾞｰﾄｽﾎﾟｯﾄ"      2 3 0 0 0 3 3     42  6 24 0  # ﾃﾆｽｺｰﾄ + 木 + 図書室
           2 "仲良しｽﾎﾟｯﾄ"    3 0 0 0 3 3 0      5 21 20 0  # 水飲み場 + 保健室 + 茶室
           3 "怪談ｽﾎﾟｯﾄ"      0 3 0 4 0 0 0     45 43 41 0  # 音楽室 + 理科室 + 焼却場
           4 "勉強ｽﾎﾟｯﾄ"      3 3 0 0 0 0 4     40 24 73 0  # 校長室 + 図書室 + ｼｱﾀｰﾙｰﾑ
           5 "芸術ｽﾎﾟｯﾄ"      0 3 0 0 4 0 0     47 45 25 0  # 美術室 + 音楽室 + 多目的室
           6 "家庭ｽﾎﾟｯﾄ"      2 0 2 0 0 4 0     21 48 50 0  # 保健室 + 家庭科室 + トイレ
           7 "買い物ｽﾎﾟｯﾄ"    0 0 3 0 4 0 1     34 74 46 0  # 売店 + ｺﾝﾋﾞﾆｽﾄｱ + 食堂
           8 "青春ｽﾎﾟｯﾄ"      2 3 0 4 4 0 0     29 23 31 0  # ｻｯｶｰｸﾞﾗﾝﾄﾞ + プール + 体育館
           9 "名門ｽﾎﾟｯﾄ"      3 0 3 0 0 5 5     32 30 75 0  # 立派な銅像 + ﾊﾟｿｺﾝﾙｰﾑ + 立派な金の像
          10 "特盛ｽﾎﾟｯﾄ"      0 0 5 6 0 0 0     37 46 38 0  # 飼育小屋ﾌﾞﾀ + 食堂 + 飼育小屋ｳｼ
          11 "菜園ｽﾎﾟｯﾄ"      0 2 0 0 2 3 2     55 10  5 0  # 芝生 + 農作業場 + 水飲み場
          12 "黄昏ｽﾎﾟｯﾄ"      3 0 3 0 0 4 5      6 14 49 0  # 木 + 坂 + 野球ｸﾞﾗﾝﾄﾞ
        """;
}
