/*
 * Fills parallel arrays in which one slot, the same index in each column, is a lesson or a term
 * event. NewGamePara calls BuildLessons, which sets the count back to 0 and reads LessonRows and
 * then TermEventRows, handing each row to AddZyugyo for the next slot. Code that knows an id
 * reaches the slot through ZyugyoPointIndex. Saved games name slots, so the order of the rows must
 * stay stable. The fields for the event in preparation and its leader are state of the running
 * game, which BuildLessons doesn't touch.
 */
using static java.util.JTool;

namespace form;

/// <summary>Lessons that the school can hold.</summary>
public partial class GameForm
{
    public static readonly string[] ZyugyoName        = new string[64];
    public static readonly string[] ZyugyoMemo        = new string[64];
    /// <summary>
    /// Id by slot, the inverse of ZyugyoPointIndex: slot 21 holds id 40.
    /// </summary>
    public static readonly int[]    ZyugyoPoint       = new int[64];
    /// <summary>
    /// Slot by id. The ids jump from 20 to 40, and an entry that no row fills stays 0, which is
    /// also the slot of id 0. A 0 here therefore doesn't show that the id exists.
    /// </summary>
    public static readonly int[]    ZyugyoPointIndex  = new int[64];
    /// <summary>
    /// AddZyugyo doesn't write this column, so building the tables again leaves the counts as they
    /// are.
    /// </summary>
    public static readonly int[]    ZyugyoKaisai      = new int[64];    // times held
    public static readonly int[]    ZyugyoHiyou       = new int[64];    // cost in yen
    public static readonly int[]    ZyugyoTimeMax     = new int[64];    // steps of the scene
    public static readonly int[]    ZyugyoKenkyuIndex = new int[64];    // kind of the research points it costs
    public static readonly int[]    ZyugyoKenkyuPoint = new int[64];    // how many
    public static readonly sbyte[]  ZyugyoEnabled     = new sbyte[64];
    /// <summary>
    /// Tells apart the two kinds that share the slots: lessons are built with 0, events with 1 or
    /// 2. The Term of an event is this value less 1.
    /// </summary>
    public static readonly sbyte[]  ZyugyoSyurui      = new sbyte[64];  // LessonTable.SpecialLesson, or a Term + 1
    public static readonly sbyte[]  ZyugyoRank        = new sbyte[64];  // size rank from which it is offered
    public static readonly sbyte[]  ZyugyoScene       = new sbyte[64];
    public static readonly sbyte[]  ZyugyoGraph       = new sbyte[64];
    public static readonly sbyte[]  ZyugyoKigae       = new sbyte[64];  // dress of the student who leads it
    public static readonly sbyte[]  ZyugyoAction      = new sbyte[64];  // 1 the parade runs, 0 it walks

    /// <summary>
    /// By subject for a lesson. For an event, entries 0 to 2 are kinds of research points and the
    /// last two are 0, so check ZyugyoSyurui before reading a row.
    /// </summary>
    public static readonly short[][] ZyugyoKamokuUp  = MakeArray<short[][]>(64, 5);  // gains
    public static readonly short[][] ZyugyoKamokuLow = MakeArray<short[][]>(64, 5);
    public static readonly short[][] ZyugyoKamokuMax = MakeArray<short[][]>(64, 5);  // scores up to which they count fully

    public static readonly int[] ZyugyoUpKenkyu = new int[4];
    public static readonly int[] ZyugyoUpTime   = new int[4];
    /// <summary>
    /// Slots in use, and so the next free one: 41 after a build, from 21 lessons and 20 events.
    /// </summary>
    public static int            ZyugyoMax;
    public static int            ZyugyoIndex;
    /// <summary>
    /// The marker is -1 because 0 is a valid slot; SetStartValues sets it for a new school.
    /// </summary>
    public static int            ZyugyoZikkoIndex;  // term event in preparation, -1 none
    public static int            ZyugyoZikkoHuman;  // student who leads it
    public static int            ZyugyoZenkaiKamoku;
    public static int            ChosenIndex;

    /// <summary>Adds a lesson or a term event (TSyurui: <see cref="LessonTable"/>). A lesson costs research points and raises
    /// scores; an event costs yen, and the first three gains are the research points that its parade brings.</summary>
    public static void AddZyugyo(
        int TPoint, int TScene, int TGraph, string TName, int TEnabled, int TRank, int TSyurui, int TAction,
        int THiyou, int TTimeMax, int TKamokuUp0, int TKamokuUp1, int TKamokuUp2, int TKamokuUp3, int TKamokuUp4,
        int TKamokuMax0, int TKamokuMax1, int TKamokuMax2, int TKamokuMax3, int TKamokuMax4,
        int TKenkyuIndex, int TKnekyuPoint, int TKigae, string TMemo)
    {
        // Takes the next slot and raises the count in one step. The arrays hold 64 slots, so a
        // further row would index past their end and throw.
        int slot = ZyugyoMax++;
        // The id is itself an index here and must lie between 0 and 63.
        ZyugyoPointIndex[TPoint] = slot;
        ZyugyoPoint[slot] = TPoint;
        ZyugyoScene[slot] = (sbyte)TScene;
        ZyugyoGraph[slot] = (sbyte)TGraph;
        ZyugyoName[slot] = TName;
        ZyugyoEnabled[slot] = (sbyte)TEnabled;
        ZyugyoRank[slot] = (sbyte)TRank;
        ZyugyoSyurui[slot] = (sbyte)TSyurui;
        ZyugyoAction[slot] = (sbyte)TAction;
        // Yen stay int: the dearest event costs 2000000, far beyond a short. The columns cast to
        // sbyte can hold no more than 127.
        ZyugyoHiyou[slot] = THiyou;
        ZyugyoTimeMax[slot] = TTimeMax;

        // A reference to the slot's own row, not a copy, so the assignment below writes straight
        // into the table.
        short[] gains = ZyugyoKamokuUp[slot];
        (gains[0], gains[1], gains[2], gains[3], gains[4]) =
            ((short)TKamokuUp0, (short)TKamokuUp1, (short)TKamokuUp2, (short)TKamokuUp3, (short)TKamokuUp4);
        short[] ceilings = ZyugyoKamokuMax[slot];
        (ceilings[0], ceilings[1], ceilings[2], ceilings[3], ceilings[4]) =
            ((short)TKamokuMax0, (short)TKamokuMax1, (short)TKamokuMax2, (short)TKamokuMax3, (short)TKamokuMax4);

        // Events pass 0 for both kind and amount, so kind 0 says something only where the amount
        // is above 0.
        ZyugyoKenkyuIndex[slot] = TKenkyuIndex;
        ZyugyoKenkyuPoint[slot] = TKnekyuPoint;
        ZyugyoKigae[slot] = (sbyte)TKigae;
        ZyugyoMemo[slot] = TMemo;
    }

    /// <summary>
    /// Runs again after each return to the title and must then give every row the slot it had
    /// before.
    /// </summary>
    private static void BuildLessons()
    {
        // Makes the build start over at slot 0. Without it a second build would append another 41
        // rows and run past the 64 slots.
        ZyugyoMax = 0;
        for (var row = new TableText(LessonRows); row.Next();)
        {
            // C# evaluates arguments from left to right, so each call of row.Int or row.Text takes
            // the next column. The order here must match the header of LessonRows; the constants
            // fill what a lesson has no column for: kind, action, dress and remark.
            AddZyugyo(
                row.Int(), row.Int(), row.Int(), LT(row.Text()), row.Int(), row.Int(), 0, 0, row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), 0, "");
        }

        // Events follow the lessons in the same arrays. A row added to LessonRows would therefore
        // move each event up by one slot, id 40 from 21 to 22.
        for (var row = new TableText(TermEventRows); row.Next();)
        {
            // Events share scene 10 and have 0 steps, and their zeros stand for the last two
            // gains, the five ceilings and the research cost. Id 40 gives rank 1, term 1, no
            // sport, 30000 yen, gains 3, 0 and 2, and dress 1.
            AddZyugyo(
                row.Int(), 10, row.Int(), LT(row.Text()), 2, row.Int(), row.Int(), row.Int(), row.Int(), 0,
                row.Int(), row.Int(), row.Int(), 0, 0, 0, 0, 0, 0, 0, 0, 0, row.Int(), LT(row.Text()));
        }
    }

    // Costs count in research points of the kind; the yen are not charged.
    private const string LessonRows = """
        # id scene pic name           on rank    yen steps          gains          up to kind cost
           0     0  19 "ダミー"        1    1  15000     0  0  0  0  0  0  0  0  0  0  0    0    0
           1     5  17 "ﾉｰﾄの取り方"   2    1  80000   100  5  0  0  0  5 40 40 40 40 40    0   10
           2     6  16 "農作業の特訓"  2    1 100000   100  0  5  0  5  0 40 40 40 40 40    2   15
           3     5  17 "国語の小ﾃｽﾄ"   2    2 200000   100  6  0  0  0  0 40 40 40 40 40    0   25
           4     5  17 "数学の小ﾃｽﾄ"   2    2 200000   100  0  7  0  0  0 50 50 50 50 50    1   25
           5     5  17 "英語の小ﾃｽﾄ"   2    1 200000   100  0  0  7  0  0 50 50 50 50 50    0   20
           6     5  17 "理科の小ﾃｽﾄ"   2    1 200000   100  0  0  0  9  0 50 50 50 50 50    1   20
           7     5  17 "社会の小ﾃｽﾄ"   2    2 200000   100  0  0  0  0  9 60 60 60 60 70    2   20
           8     5  17 "挨拶ﾄﾚｰﾆﾝｸﾞ"   2    2  50000   100  7  0  0  0  8 65 65 60 60 60    2   30
           9     5  17 "話術の特訓"    2    3 300000   100  0  0 10  0  8 65 65 60 60 60    2   35
          10     5  17 "小説の朗読"    2    3 100000   100 12  0 10  0  0 65 65 60 60 60    0   45
          11     5  17 "そろばん教室"  2    3 100000   100  0 13  0 12  0 75 75 75 75 75    1   55
          12     5  17 "英単語の暗記"  2    3 100000   100  0  0 14  9  0 75 75 75 75 75    0   55
          13     5  17 "英会話ﾚｯｽﾝ"    2    4 200000   100  0  0 15  0  9 75 75 75 75 75    2   60
          14     5  17 "道徳の授業"    2    4 120000   100 16  0  0  0  9 75 75 75 75 75    0   80
          15     5  17 "校長の昔話"    2    4 120000   100 16  0  0 16  0 85 85 85 85 85    0   80
          16     5  17 "科学の実験"    2    4 200000   100  0 16  0 14  0 85 85 85 85 85    1   80
          17     5  17 "TVｹﾞｰﾑで遊ぶ"  2    4 100000   100  0 15  0  0 15 85 85 85 85 85    2   80
          18     5  17 "お笑いのDVD"   2    5 300000   100 12  0  0 18  0 95 95 95 95 95    2   85
          19     6  16 "映画を見る"    2    5 100000   100 15  0 18  0  0 95 95 95 95 95    1   85
          20     6  16 "大学教授の話"  2    5 100000   100  0  0  0 21 21 95 95 95 95 95    0   90
        """;

    /// <summary>
    /// Ids 40 to 49 belong to term 1 and ids 50 to 59 to term 2. A remark holds two pieces with a |
    /// between them, which is stored along with the text.
    /// </summary>
    private const string TermEventRows = """
        # id pic name          rank term sport     yen research dress remark
          40   8 "公園散策"       1    1     0   30000  3  0  2     1 "近所の公園を散策する|とてもﾘｰｽﾞﾅﾌﾞﾙな行事"
          41  11 "俳句ｺﾝｸｰﾙ"      1    1     0  100000  4  0  0     7 "わびさびを学ぶ奥深い行事|文化系の生徒に人気"
          42  16 "球技大会"       1    1     1  200000  0  0  5     3 "白球やそれ以外の球を活用|する実に青春な行事"
          43   8 "焼き芋ﾊﾟｰﾃｨ"    2    1     0  250000  3  4  0     1 "焼き芋を活用して社交性を|高めて健康になるﾊﾟｰﾃｨ"
          44  15 "読書大会"       2    1     0  350000  6  0  0     7 "読書をして教養を高める|体育系からは人気が低い"
          45   7 "社会科見学"     3    1     0  500000  0  6  4     5 "社会で働く立派な大人を|観察して明日への活力に"
          46  14 "科学ｺﾝｸｰﾙ"      3    1     0  800000  0  9  0     5 "最先端科学の世界を探究|進学派の生徒にも人気"
          47  16 "ﾏﾗｿﾝ大会"       4    1     1 1000000  0  0  9     3 "体育系の生徒に大人気|だが他はそうでもない"
          48   8 "遠足"           4    1     0 1000000  8  8  8     1 "さわやかな空気を吸い|日頃の疲れをﾘﾌﾚｯｼｭ"
          49  13 "水泳大会"       5    1     1 1400000 10 10 10     4 "設備が充実した学園|しか開催できない"
          50  14 "カルタ大会"     1    2     0   50000  2  0  3     5 "特別な設備の必要ない|とてもﾘｰｽﾞﾅﾌﾞﾙな行事"
          51  12 "芸術鑑賞会"     1    2     0  200000  4  4  0     8 "秋にぴったりの行事|体育系の生徒には不人気"
          52  13 "武道会"         1    2     1  500000  0  0  6     2 "文武両道を目指し|立派な精神を培う行事"
          53  14 "ﾊﾟｿｺﾝ大会"      2    2     0  800000  5  8  0     5 "IT時代に人気の行事|進学派の生徒にも好評"
          54  16 "体育祭"         2    2     1 1000000  6  0  7     3 "体育系を代表に|皆が盛り上がれる行事"
          55  11 "合唱ｺﾝｸｰﾙ"      3    2     0 1000000  0  8  5     5 "クラスが一丸となり|一生懸命歌うのです"
          56  11 "文化祭"         3    2     0 1200000  8  7  0     5 "学園生活で定番の行事|友達が増えちゃうかも"
          57  11 "ﾌｧｯｼｮﾝｼｮｰ"      4    2     0 1500000  0  9  7     6 "華やかなﾌｧｯｼｮﾝを勉強すると|立派な進路を発掘するかも"
          58   9 "修学旅行"       4    2     0 1800000 11 11 11     1 "青春の1ページに必須|全生徒から人気が高い"
          59   9 "スキー教室"     5    2     1 2000000 15 15 15     1 "ｱﾙﾌﾟｽ方面で開催され|思い出と怪我の可能性も"
        """;
}
