/*
 * Holds the ten task departments as parallel arrays indexed by slot, with a second index for the
 * level where a value depends on it. BuildTasks reads TaskRows from top to bottom and passes each
 * row to AddKadai, which writes into the slot numbered KadaiMax. Six rows, levels 0 to 5, fill one
 * slot, and the last of them registers the department and moves on to the next. The arrays
 * therefore depend on the order of the rows in the text.
 */
using static java.util.JTool;

namespace form;

/// <summary>Task departments, each with its levels.</summary>
public partial class GameForm
{
    // By task level.
    public static readonly string[][] KadaiName = MakeArray<string[][]>(32, 6);

    public static readonly string[] KadaiMemo        = new string[32];
    /// <summary>
    /// The id of the department in a slot; KadaiPointIndex is the inverse and leads from id to
    /// slot. In TaskRows the ids run from 0 to 9 in order, so there id and slot are equal.
    /// </summary>
    public static readonly int[]    KadaiPoint       = new int[32];
    /// <summary>
    /// An id that was never added gives 0, which is also the slot of the first department, so the
    /// result doesn't prove that the id exists. Ids must stay below 32.
    /// </summary>
    public static readonly int[]    KadaiPointIndex  = new int[32];
    /// <summary>
    /// Comes from the level 0 row alone; AddKadai drops the research column of the other rows.
    /// </summary>
    public static readonly int[]    KadaiSippaiIndex = new int[32];    // kind of the research points that a failure may bring
    public static readonly sbyte[]  KadaiEnabled     = new sbyte[32];  // a TaskState
    public static readonly sbyte[]  KadaiLevelNow    = new sbyte[32];  // 1 to 5
    public static readonly sbyte[]  KadaiLevelMax    = new sbyte[32];
    public static readonly sbyte[]  KadaiGraph       = new sbyte[32];

    // By task level.
    public static readonly int[][] KadaiUpGessya = MakeArray<int[][]>(32, 6);  // base fee, then tuition that a level adds

    // By task level: the trait levels and subject scores that a challenge asks for.
    public static readonly short[][][] KadaiUpPara = MakeArray<short[][][]>(32, 6, 4);
    /// <summary>
    /// The last index follows the score columns of TaskRows. Level 5 of department 1 gives 50, 85,
    /// 0, 50, 0 here and 0, 5, 0, 4 in KadaiUpPara.
    /// </summary>
    public static readonly short[][][] KadaiKamoku = MakeArray<short[][][]>(32, 6, 5);

    /// <summary>
    /// Counts the finished departments and is at the same time the slot that AddKadai is filling.
    /// </summary>
    public static int KadaiMax;
    public static int KadaiChosenMax;  // challenges so far
    public static int KadaiIndex;
    public static int KadaiSuccessOK;  // 1 when the challenge under way succeeds

    /// <summary>Adds one level of the department in the next slot: level 0 is the department itself, and only level 5 completes
    /// it, so the six levels must follow each other. TGessya is the base fee of a challenge at level 0, above it what the level
    /// adds to each student's tuition.</summary>
    public static void AddKadai(
        int TPoint, int TLevelIndex, int TEnabled, string TName, int TGessya, int TGraph, int TUp0, int TUp1, int TUp2, int TUp3,
        int TKamoku0, int TKamoku1, int TKamoku2, int TKamoku3, int TKamoku4, int TKenkyuIndex, string TMemo)
    {
        // Levels 0 to 4 leave KadaiMax as it is, so they meet in one slot. Without its level 5 row
        // a department would be overwritten by the next. A level outside 0 to 5 or a 33rd
        // department runs past the arrays and throws.
        int slot = KadaiMax;
        KadaiName[slot][TLevelIndex] = TName;
        // Fees stay int: the highest in the table, 100000, would not fit the short used for traits
        // and scores.
        KadaiUpGessya[slot][TLevelIndex] = TGessya;

        // This is the row itself, not a copy, so the assignments below write into the table.
        short[] traits = KadaiUpPara[slot][TLevelIndex];
        (traits[0], traits[1], traits[2], traits[3]) = ((short)TUp0, (short)TUp1, (short)TUp2, (short)TUp3);
        short[] scores = KadaiKamoku[slot][TLevelIndex];
        (scores[0], scores[1], scores[2], scores[3], scores[4]) =
            ((short)TKamoku0, (short)TKamoku1, (short)TKamoku2, (short)TKamoku3, (short)TKamoku4);

        // State, research kind and memo are read from this row only; what the other levels pass
        // for them has no effect.
        if (TLevelIndex == 0)
        {
            KadaiEnabled[slot] = (sbyte)TEnabled;
            KadaiSippaiIndex[slot] = TKenkyuIndex;
            KadaiMemo[slot] = TMemo;
        }
        else if (TLevelIndex == 5)
        {
            // The id and the picture count only in this row. The ids of levels 0 to 4 are not
            // compared with it, so a wrong one there goes unnoticed.
            KadaiPointIndex[TPoint] = slot;
            KadaiPoint[slot] = TPoint;
            // A new build puts a department back to level 1, whatever level it had reached.
            KadaiLevelNow[slot] = 1;
            KadaiLevelMax[slot] = 5;
            KadaiGraph[slot] = (sbyte)TGraph;
            KadaiMax++;
        }
    }

    private static void BuildTasks()
    {
        // Makes a repeated build overwrite slots 0 to 9. Without it each build would add ten more
        // departments, and the fourth would run past the 32 slots.
        KadaiMax = 0;
        // The loop has no step of its own, because Next in the condition moves to the following
        // row and ends the loop after the last.
        for (var row = new TableText(TaskRows); row.Next();)
        {
            // C# evaluates arguments from left to right, so the order of these reads must match
            // the 15 columns of the text; swapping two of them, or leaving out a cell, shifts the
            // values after it. Picture 17 and the empty memo are no columns but the same for all
            // departments.
            AddKadai(
                row.Int(), row.Int(), row.Int(), LT(row.Text()), row.Int(), 17, row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), "");
        }
    }

    // A challenge at level n is judged by the row n + 1. Research: kind of the points that a failure may still bring.
    private const string TaskRows = """
        # id level on name                yen  traits         scores research
           0     0  2 "国語"            40000 0 0 0 0 40  0  0  0  5        0
           0     1  0 "ﾉｰﾄの取り方"     10000 0 2 0 0 50  0  0  0 20        0
           0     2  0 "漢字の読み方"     2000 0 2 0 0 55  0  0  0 30        0
           0     3  0 "作文の書き方"     2000 0 2 0 0 65  0 50  0 50        0
           0     4  0 "熟語の暗記"       3000 0 2 0 0 75  0  0 50 50        0
           0     5  0 "古文書の解読"     4000 0 5 0 4 85 50  0  0 50        0
           1     0  2 "数学"            40000 0 0 0 0  0 40  0 30  0        1
           1     1  0 "ｹｼｺﾞﾑの使い方"   10000 0 2 0 0  0 55  0 30  0        0
           1     2  0 "鶴亀算の習得"     2000 0 3 0 0  0 65  0  0  0        0
           1     3  0 "円周率の暗記"     2000 0 3 0 0  0 70  0  0  0        0
           1     4  0 "方程式の習得"     3000 0 4 0 0  0 78 50 50  0        0
           1     5  0 "ﾋﾟﾀｺﾞﾗｽの定理"    4000 0 5 0 4 50 85  0 50  0        0
           2     0  2 "外国語"          40000 0 0 0 0  0  0  0  0  0        0
           2     1  0 "ｱﾙﾌｧﾍﾞｯﾄ暗記"    10000 0 2 2 0  0  0 45  0  0        0
           2     2  0 "単語を憶える"     2000 0 2 3 0  0  0 55  0  0        0
           2     3  0 "過去形の習得"     2000 0 3 3 0  0  0 65  0  0        0
           2     4  0 "文法の暗記"       3000 0 4 4 0 50  0 75 50  0        0
           2     5  0 "外人と会話"       4000 0 5 4 4 50  0 85 50 50        0
           3     0  2 "理科"            60000 0 0 2 0  0 30  0 30  0        0
           3     1  0 "望遠鏡の使い方"   5000 2 0 2 0  0 30  0 55  0        0
           3     2  0 "乗り物酔い対策"   2000 3 0 3 0  0  0  0 65  0        0
           3     3  0 "楕円軌道の計算"   2000 4 0 3 0  0  0  0 75  0        0
           3     4  0 "無重力の訓練"     3000 5 0 4 0  0 50 50 78  0        0
           3     5  0 "相対性理論"       4000 6 0 5 0 50 50  0 85  0        0
           4     0  2 "地理歴史"        60000 0 0 0 0  0  0  0  0 40        2
           4     1  0 "日本地図暗記"     5000 0 2 0 3  0 30  0  0 45        0
           4     2  0 "世界地図暗記"     2000 0 2 0 4  0 45  0  0 55        0
           4     3  0 "年号の暗記"       3000 0 2 0 4  0  0  0 50 65        0
           4     4  0 "歴代総理暗記"     3000 0 2 0 5  0 50 50  0 75        0
           4     5  0 "憲法の暗記"       4000 0 5 0 5 50 50  0  0 85        0
           5     0  1 "農業"            50000 0 0 0 0  0  0  0  0  0        2
           5     1  0 "草むしり"         3000 2 0 2 0 50  0  0 50  0        0
           5     2  0 "肥料のまき方"     3000 2 0 3 0 60  0  0 65  0        0
           5     3  0 "受粉の練習"       3000 3 0 4 0 70  0  0 80  0        0
           5     4  0 "収穫の仕方"       3000 4 0 4 0 75  0  0 80  0        0
           5     5  0 "ﾊﾞｲｵﾃｸﾉﾛｼﾞｰ"      4000 5 0 4 0 80  0  0 90  0        0
           6     0  1 "体育"            60000 0 0 0 0  0  0  0  0  0        2
           6     1  0 "柔軟体操"         3000 3 0 0 2  0 40  0 65  0        0
           6     2  0 "走り幅跳び"       2000 4 0 2 2  0 40  0 65  0        0
           6     3  0 "100メートル走"    3000 5 3 3 2  0 40  0 70 65        0
           6     4  0 "ハンマー投げ"     3000 5 4 4 3  0 50  0 75 75        0
           6     5  0 "フルマラソン"     4000 5 5 5 5  0 50  0 80 80        0
           7     0  1 "情報IT"          80000 0 0 0 0  0  0  0  0  0        1
           7     1  0 "ﾏｳｽのｸﾘｯｸ"        3000 0 4 0 0  0 60 40  0 50        0
           7     2  0 "ｷｰﾎﾞｰﾄﾞ入力"      2000 0 4 0 0  0 70 50  0 50        0
           7     3  0 "表計算ｿﾌﾄ"        3000 0 5 0 0  0 75 60  0 55        0
           7     4  0 "ﾌﾟﾛｸﾞﾗﾐﾝｸﾞ"       3000 0 5 0 0  0 80 70  0 60        0
           7     5  0 "人工知能開発"     5000 0 5 0 0 50 85 80  0 60        0
           8     0  1 "芸術"            60000 0 0 0 0  0  0  0  0  0        2
           8     1  0 "音符の暗記"       3000 2 3 0 0  0 55  0 55  0        0
           8     2  0 "笛の持ち方"       2000 2 3 0 0  0 60  0 60  0        0
           8     3  0 "演奏の練習"       2000 2 3 0 0  0 66  0 65  0        0
           8     4  0 "作曲の練習"       3000 2 4 0 0 50 70  0 70  0        0
           8     5  0 "絶対音感"         5000 3 5 0 0 60 80  0 80  0        0
           9     0  1 "進学ｴﾘｰﾄ"       100000 5 4 5 4 90 90 90 90 90        0
           9     1  0 "漢字ドリル"       3000 5 4 5 4 50 50 50 50 50        0
           9     2  0 "計算ドリル"       2000 5 4 5 4 75 75 75 75 75        0
           9     3  0 "単語帳の製作"     2000 0 0 0 0 80 80 80 80 80        0
           9     4  0 "願書の出し方"     3000 0 0 0 0 90 90 85 85 85        0
           9     5  0 "過去問対策"       5000 5 4 5 4 90 95 95 95 95        0
        """;
}
