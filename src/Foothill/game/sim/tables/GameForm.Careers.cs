/*
 * Turns the text rows of CareerRows into parallel arrays in which one slot describes one career.
 * BuildCareers resets DreamMax, walks the rows with a TableText cursor and passes each to
 * AddDream, which takes the next free slot and fills it. A career therefore has two numbers: its
 * id, written in the row, and its slot, the position of that row. DreamPointIndex leads from id to
 * slot and DreamPoint from slot back to id. The tables must be built before either lookup means
 * anything, and the row order decides every slot.
 */
using static java.util.JTool;

namespace form;

/// <summary>Careers that students dream of and leave the school for.</summary>
public partial class GameForm
{
    public static readonly string[] DreamName           = new string[96];
    /// <summary>
    /// Id of the career in each slot, the inverse of DreamPointIndex.
    /// </summary>
    public static readonly int[]    DreamPoint          = new int[96];
    /// <summary>
    /// Slot of each career, indexed by id. An id that has no row keeps the default 0, which is also
    /// the slot of the first career, so a lookup cannot tell the two apart.
    /// </summary>
    public static readonly int[]    DreamPointIndex     = new int[96];
    public static readonly int[]    DreamPointMax       = new int[96];
    public static readonly int[]    DreamFavoriteKamoku = new int[96];    // subject it asks for, -1 none
    /// <summary>
    /// Goes with DreamFavoriteKamoku: in the rows, wherever the subject is -1 this score is 0.
    /// </summary>
    public static readonly int[]    DreamFavoriteSiken  = new int[96];    // score in that subject
    public static readonly sbyte[]  DreamEnabled        = new sbyte[96];  // a CareerState
    public static readonly sbyte[]  DreamHomeGraph      = new sbyte[96];  // picture of the home
    public static readonly sbyte[]  DreamRank           = new sbyte[96];  // size rank from which it can be discovered
    public static readonly sbyte[]  DreamSyurui         = new sbyte[96];  // a CareerKind
    public static readonly sbyte[]  DreamHard           = new sbyte[96];
    /// <summary>
    /// AddDream does not write this array or the two below it, so running BuildCareers again leaves
    /// their elements as they were.
    /// </summary>
    public static readonly short[]  DreamOB             = new short[96];  // graduates who went there
    public static readonly short[]  DreamZyumin         = new short[96];
    public static readonly short[]  DreamTempOB         = new short[96];
    public static readonly short[]  DreamNenpo          = new short[96];  // income a year in ten thousands of yen
    public static readonly short[]  DreamSiken          = new short[96];  // exam total it asks for

    /// <summary>
    /// Each slot has five columns, but AddDream fills only columns 0 to 3; column 4 is not written
    /// here.
    /// </summary>
    public static readonly short[][] DreamHakkenPara = MakeArray<short[][]>(96, 5);  // trait levels it asks for

    /// <summary>
    /// Number of careers added and also the next free slot, so the filled slots run from 0 to
    /// DreamMax - 1.
    /// </summary>
    public static int DreamMax;
    public static int DreamIndex;
    public static int DreamGokakuMax;

    /// <summary>Adds a career. TEnabled: a <see cref="CareerState"/>. TSyurui: a <see cref="CareerKind"/>. TNenpo: income a
    /// year in ten thousands of yen. Then what it asks of a graduate: trait levels, total of the exam, and a score in one subject
    /// (-1 none).</summary>
    public static void AddDream(
        int TPoint, int TEnabled, int TSyurui, string TName, int THomeG, int TNenpo, int TRank,
        int THakkenPara0, int THakkenPara1, int THakkenPara2, int THakkenPara3,
        int TSiken, int TFavoriteKamoku, int TFavoriteShiken)
    {
        // Slots are handed out in call order, whatever the id: ids 0 to 15 come first in the rows
        // and get slots 0 to 15, then id 49 gets slot 16 and id 16 only slot 19. A row inserted in
        // the middle moves all later careers up by one slot, while one added at the end moves
        // none. The arrays hold 96 careers.
        int slot = DreamMax++;
        // TPoint is used as an index here, so an id must lie between 0 and 95. If an id came
        // twice, both rows would take a slot, but this lookup would lead to the later one.
        DreamPointIndex[TPoint] = slot;
        DreamPoint[slot] = TPoint;
        DreamEnabled[slot] = (sbyte)TEnabled;
        DreamSyurui[slot] = (sbyte)TSyurui;
        DreamName[slot] = TName;
        DreamHomeGraph[slot] = (sbyte)THomeG;
        // The narrowing casts in this method drop high bits without an error in the default
        // unchecked context. A short holds up to 32767, ample for the largest income in the rows,
        // 3000; the sbyte columns end at 127.
        DreamNenpo[slot] = (short)TNenpo;
        DreamRank[slot] = (sbyte)TRank;
        DreamHakkenPara[slot][0] = (short)THakkenPara0;
        DreamHakkenPara[slot][1] = (short)THakkenPara1;
        DreamHakkenPara[slot][2] = (short)THakkenPara2;
        DreamHakkenPara[slot][3] = (short)THakkenPara3;
        DreamSiken[slot] = (short)TSiken;
        // The sbyte is signed, so the -1 for no subject survives the cast and widens back to -1 in
        // the int array.
        DreamFavoriteKamoku[slot] = (sbyte)TFavoriteKamoku;
        DreamFavoriteSiken[slot] = (sbyte)TFavoriteShiken;
    }

    private static void BuildCareers()
    {
        // Starting again at slot 0 makes a rebuild overwrite the same slots instead of appending a
        // second copy. It also puts DreamEnabled back to the value in the row.
        DreamMax = 0;
        for (var row = new TableText(CareerRows); row.Next();)
        {
            // C# evaluates arguments from left to right, so these reads must follow the columns
            // exactly; swapping two of them shifts data into the wrong arrays. The row of id 49
            // gives on 1, kind 0, the name, home 0, income 400, rank 0, traits 0 0 4 0, exam 300,
            // subject 3 and score 60.
            AddDream(
                row.Int(), row.Int(), row.Int(), LT(row.Text()), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), row.Int());
        }
    }

    // Residents name their family's career by the position of its row, everything else by id.
    private const string CareerRows = """
        # id on kind name         home income rank  traits exam subject score
           0  2    0 "なし"          0      0    0 0 0 0 0    0      -1     0
           1  2    0 "フリーター"    0     80    0 0 0 0 0    0      -1     0
           2  1    1 "三流大学"      2    100    0 0 0 0 0  250      -1     0
           3  1    1 "二流大学"      1    150    0 0 0 0 0  350      -1     0
           4  1    1 "一流大学"      3    200    2 0 0 4 0  400      -1     0
           5  1    1 "ﾏﾁｭｰｾﾂ大学"    7    600    3 0 5 5 5  470       3    80
           6  1    2 "三流ｻﾗﾘｰﾏﾝ"    2    200    0 3 0 2 5  150      -1     0
           7  1    2 "二流ｻﾗﾘｰﾏﾝ"    1    350    0 3 0 2 5  150      -1     0
           8  1    2 "一流ｻﾗﾘｰﾏﾝ"    3    500    0 3 0 2 5  150      -1     0
           9  1    0 "大手商社"      5    800    3 3 0 2 5  150      -1     0
          10  1    0 "国連勤務"      7   1500    4 0 5 5 5  470       3    80
          11  1    0 "政治家"        7   2000    4 3 0 5 3  420      -1     0
          12  1    0 "会社の社長"    8   1500    3 0 2 5 0  430       4    70
          13  1    0 "宇宙飛行士"    7   2500    4 5 0 3 0  480       3    85
          14  1    0 "教師"          3    500    2 2 0 4 4  390      -1     0
          15  1    0 "医者"          5   1500    3 0 0 5 5  440       3    75
          49  1    0 "看護師"        0    400    0 0 0 4 0  300       3    60
          51  1    0 "保育士"        0    500    3 0 0 5 0  350       0    50
          52  1    0 "消防士"        0    600    2 5 0 0 5  380       4    60
          16  1    0 "漫画家"        1    400    2 0 5 0 0  250      -1     0
          17  1    0 "小説家"        3    600    2 0 5 0 0  380       0    65
          47  1    0 "新聞記者"      0    950    3 5 0 5 0  400       0    70
          18  1    0 "デザイナー"    3    400    0 0 5 4 3  300      -1     0
          19  1    0 "警備会社"      1    500    0 3 0 0 2  280      -1     0
          48  1    0 "警察官"        0    800    2 5 0 0 5  420       4    70
          20  1    0 "指揮者"        5   1200    3 0 5 0 0  435       3    85
          21  1    0 "TVｱﾅｳﾝｻｰ"      6   1500    4 0 0 5 5  400       0    80
          55  1    0 "ﾌﾟﾛｸﾞﾗﾏｰ"      0    200    0 0 5 0 0  340       1    80
          22  1    0 "ｹﾞｰﾑｸﾘｴｲﾀｰ"    1    600    3 0 4 0 0  300       1    60
          23  1    0 "翻訳家"        5    800    3 0 0 4 0  400       2    70
          24  1    0 "調理師"        1    700    2 0 0 3 4  250      -1     0
          25  1    0 "ﾊﾞｽｶﾞｲﾄﾞ"      3    800    2 4 0 4 3  400       0    70
          26  1    0 "ｼﾞｬｰﾅﾘｽﾄ"      5    900    3 4 2 0 0  420       0    80
          53  1    0 "カメラマン"    0    500    2 4 5 0 5  350       1    60
          27  1    0 "ｱﾊﾟﾚﾙ関係"     0   1000    4 0 5 0 0  360       3    40
          28  1    0 "歌手"          6   1000    4 0 5 3 0  360       0    60
          29  1    0 "声優"          2    600    2 0 4 2 2  340       1    50
          50  1    0 "ダンサー"      0    500    3 5 5 0 0  350       2    60
          30  1    0 "モデル"        5   1200    4 5 0 5 0  320      -1     0
          31  1    0 "アイドル"      8   1500    4 0 5 5 5  360      -1     0
          32  1    0 "お笑い芸人"    2    100    0 2 2 5 2  400       0    40
          33  1    0 "ソムリエ"      5   1000    4 0 0 3 5  320       3    70
          34  1    0 "ｹｰｷ屋さん"     4    300    0 0 2 5 2  240      -1     0
          35  1    0 "お花屋さん"    4    300    0 0 5 2 2  270      -1     0
          56  1    0 "パン屋さん"    0    350    0 2 2 2 2  300      -1     0
          57  1    0 "落語家"        0    300    3 2 2 2 2  300      -1     0
          36  1    0 "野球選手"      5   1800    3 5 5 0 0  390      -1     0
          37  1    0 "ｻｯｶｰ選手"      6   1700    3 5 5 0 0  370      -1     0
          54  1    0 "はがき職人"    0    200    0 2 4 0 0  250      -1     0
          38  1    0 "遊び人"        0    200    0 2 2 2 2  300      -1     0
          39  1    0 "冒険家"        0    400    2 4 2 2 3  330       2    60
          40  1    0 "スパイ"        8   1500    2 5 4 0 0  460       2    80
          41  1    0 "紳士"          0    900    3 0 0 5 5  400       4    50
          42  1    0 "石油王"        8   2500    3 5 5 5 5  480      -1     0
          43  1    0 "空間ﾃﾞｻﾞｲﾅ"    9   2000    4 5 5 5 5  450      -1     0
          44  1    0 "霊媒師"        0    600    3 5 5 5 5  460      -1     0
          45  1    0 "大統領"        9   2800    4 5 5 5 5  485       2    90
          46  1    0 "ﾓﾘﾌﾞ君工場"    9   3000    4 5 5 5 5  490       4   100
        """;
}
