/*
 * Keeps everybody who may come to the school in parallel arrays, with students and teachers in one
 * run of slots. NewGamePara calls BuildResidents, which sets the count back to 0 and passes
 * StudentRows and then TeacherRows to AddZyumin. That method stores the fixed columns, rolls the
 * starting traits and marks the resident as having no person slot and no exam scores.
 * ZyuminPointIndex leads from an id to the slot; HireFirstTeacher uses it to find its candidates.
 * Some columns mean different things for the two kinds, so read ZyuminSyurui first.
 */
using static java.util.JTool;

namespace form;

/// <summary>Residents of the town: those who may come as students, teachers or guests.</summary>
public partial class GameForm
{
    public static readonly string[] ZyuminName       = new string[256];
    public static readonly string[] ZyuminFrom       = new string[256];  // former job
    public static readonly int[]    ZyuminPoint      = new int[256];
    public static readonly int[]    ZyuminWalkLong   = new int[256];
    /// <summary>
    /// Already multiplied out to yen by AddZyumin, while the table gives teachers' pay in ten
    /// thousands. Students have 0.
    /// </summary>
    public static readonly int[]    ZyuminKyuyo      = new int[256];     // pay in yen a month
    /// <summary>
    /// Slot by id; a short, since 256 slots don't fit in an sbyte. Ids without a row, such as 68,
    /// stay at 0 and so lead to the first student. HireFirstTeacher would pass over such an id,
    /// because slot 0 isn't a teacher.
    /// </summary>
    public static readonly short[]  ZyuminPointIndex = new short[256];
    public static readonly sbyte[]  ZyuminEnabled    = new sbyte[256];   // a ResidentState
    /// <summary>
    /// The marker is -1 because 0 is a valid slot.
    /// </summary>
    public static readonly sbyte[]  ZyuminHuman      = new sbyte[256];   // person slot, -1 none
    /// <summary>
    /// Holds a position in the career table, so reordering the careers would give families another
    /// one without any error.
    /// </summary>
    public static readonly sbyte[]  ZyuminZikkaDream = new sbyte[256];   // slot of the family's career
    public static readonly sbyte[]  ZyuminSyurui     = new sbyte[256];   // a PersonKind
    public static readonly sbyte[]  ZyuminRank       = new sbyte[256];   // size rank of the school from which they come
    /// <summary>
    /// AddZyumin doesn't set this, nor the walk length or the last exam ranks, so a rebuild alone
    /// doesn't clear them.
    /// </summary>
    public static readonly sbyte[]  ZyuminNextYear   = new sbyte[256];   // years until one who left can come again
    public static readonly sbyte[]  ZyuminSeibetu    = new sbyte[256];   // 0 male, 1 female
    public static readonly sbyte[]  ZyuminFace       = new sbyte[256];
    public static readonly sbyte[]  ZyuminBody       = new sbyte[256];

    /// <summary>
    /// Students have four levels from their row. Teachers have one, their teaching level, in entry
    /// 0, and BuildResidents sets the other three to 2.
    /// </summary>
    public static readonly sbyte[][] ZyuminSeikakuLevel = MakeArray<sbyte[][]>(256, 4);  // by trait, 1 to 5; a teacher: the first

    // By trait.
    public static readonly short[][] ZyuminSeikakuMoto = MakeArray<short[][]>(256, 4);
    /// <summary>
    /// Random at the start, from a tenth to a little over half of the ceiling that CallSeikakuMax
    /// gives, so it differs between builds.
    /// </summary>
    public static readonly short[][] ZyuminSeikakuNow  = MakeArray<short[][]>(256, 4);
    /// <summary>
    /// Entry 0 is the rank in all, which shifts the subjects by one: subject 2 is in entry 3.
    /// </summary>
    public static readonly sbyte[][] ZyuminZenkaiZyuni = MakeArray<sbyte[][]>(256, 6);  // last exam: rank in all, then by subject
    /// <summary>
    /// -1 and not 0 for none, because 0 is a possible score.
    /// </summary>
    public static readonly sbyte[][] ZyuminTestTen     = MakeArray<sbyte[][]>(256, 5);  // last scores, -1 none

    // By subject.
    public static readonly short[][] ZyuminKamokuMoto = MakeArray<short[][]>(256, 5);
    public static readonly short[][] ZyuminKamokuNow  = MakeArray<short[][]>(256, 5);  // score by subject, 0 to 100
    public static readonly short[][] ZyuminKamokuUp   = MakeArray<short[][]>(256, 5);
    /// <summary>
    /// For a student, the ceiling of the score by subject. For a teacher the index is not a
    /// subject: levels 1 to 5 allow four rises, so four entries are used and the fifth is 0. It is
    /// a short because teachers' values go up to 222.
    /// </summary>
    public static readonly short[][] ZyuminKamokuMax  = MakeArray<short[][]>(256, 5);  // a teacher: points for each rise in level

    /// <summary>
    /// Slots in use, 101 after a build: students in 0 to 63, teachers in 64 to 100.
    /// </summary>
    public static int            ZyuminMax;
    public static int            ZyuminIndex;
    public static int            SenseiUpMax;
    public static readonly int[] SenseiUpPoint = new int[5];  // points that a teacher's training gives, by subject

    /// <summary>Adds a resident. TSyurui: a <see cref="PersonKind"/>. TEnabled: a <see cref="ResidentState"/>. TZikkaDream: slot
    /// (not id) of the family's career. TRank: size rank of the school from which the resident comes. The traits are rolled.</summary>
    public static void AddZyumin(
        int TPoint, int TEnabled, int TSyurui, string TName, int TFace, int TBody, int TSeibetu, int TZikkaDream, int TKyuyo,
        int TSL0, int TSL1, int TSL2, int TSL3, int TRank,
        int TKn0, int TKn1, int TKn2, int TKn3, int TKn4, int TKm0, int TKm1, int TKm2, int TKm3, int TKm4, string TFrom)
    {
        // Slots are given in the order of calls, not of ids. Teacher 115 stands second in its
        // table and gets slot 65, while 111 gets 66.
        int slot = ZyuminMax++;
        // The id must lie between 0 and 255, as it is used as an index.
        ZyuminPointIndex[TPoint] = (short)slot;
        ZyuminPoint[slot] = TPoint;
        ZyuminEnabled[slot] = (sbyte)TEnabled;
        ZyuminSyurui[slot] = (sbyte)TSyurui;
        ZyuminName[slot] = TName;
        ZyuminFace[slot] = (sbyte)TFace;
        ZyuminBody[slot] = (sbyte)TBody;
        ZyuminSeibetu[slot] = (sbyte)TSeibetu;
        // Only stored, not looked up, which is why the residents can be built before the careers.
        ZyuminZikkaDream[slot] = (sbyte)TZikkaDream;
        // The unit depends on the kind: a teacher's 10 becomes 100000 yen, while for a student the
        // factor is 100, which leaves the 0 that BuildResidents passes at 0.
        ZyuminKyuyo[slot] = TKyuyo * (TSyurui != 0 ? 10000 : 100);
        // Nobody has joined the school at this point; a value left from an earlier game would tie
        // the resident to a person slot.
        ZyuminHuman[slot] = -1;

        sbyte[] levels = ZyuminSeikakuLevel[slot];
        (levels[0], levels[1], levels[2], levels[3]) = ((sbyte)TSL0, (sbyte)TSL1, (sbyte)TSL2, (sbyte)TSL3);
        // Teachers are rolled too. Each resident takes four rolls, so a new row changes what the
        // rows after it get from the same seed.
        for (int trait = 0; trait < levels.Length; trait++)
        {
            // The call gets only slot and trait, so whatever it reads about the resident must be
            // stored by now. Keep the kind and the levels above this loop.
            int ceiling = CallSeikakuMax(slot, trait);
            // Whole-number arithmetic, with the product before the division, as 45 / 100 alone
            // would be 0. A ceiling of 100 gives Rndm(45) + 10, so 10 to 54; a ceiling of 20 gives
            // Rndm(9) + 2, so 2 to 10.
            ZyuminSeikakuNow[slot][trait] = (short)(Rndm(ceiling * 45 / 100) + ceiling / 10);
        }

        ZyuminRank[slot] = (sbyte)TRank;
        // The slot's own row, so the assignment below fills the table in place. For a teacher
        // these are the skills by subject.
        short[] scores = ZyuminKamokuNow[slot];
        (scores[0], scores[1], scores[2], scores[3], scores[4]) =
            ((short)TKn0, (short)TKn1, (short)TKn2, (short)TKn3, (short)TKn4);
        short[] ceilings = ZyuminKamokuMax[slot];
        (ceilings[0], ceilings[1], ceilings[2], ceilings[3], ceilings[4]) =
            ((short)TKm0, (short)TKm1, (short)TKm2, (short)TKm3, (short)TKm4);
        ZyuminFrom[slot] = TFrom;
        // Clears scores left by an earlier game in the same slot. The length of the score row
        // serves as the number of subjects, 5 in both tables.
        for (int subject = 0; subject < scores.Length; subject++)
            ZyuminTestTen[slot][subject] = -1;
    }

    /// <summary>
    /// Students must come before teachers and rows must keep their order, because saved games refer
    /// to slots. A new student row would push the 37 teachers up by one.
    /// </summary>
    private static void BuildResidents()
    {
        // Without this a second build would still fit: it would put the same people into slots 101
        // to 201, point the ids there and leave the old entries counted as residents.
        ZyuminMax = 0;
        for (var row = new TableText(StudentRows); row.Next();)
        {
            // The arguments are evaluated from left to right and each takes the next column, so
            // their order must follow the header. Students get state 2, kind 0, no pay and an
            // empty former job as constants.
            AddZyumin(
                row.Int(), 2, 0, LT(row.Text()), row.Int(), row.Int(), row.Int(), row.Int(), 0,
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(), "");
        }

        for (var row = new TableText(TeacherRows); row.Next();)
        {
            // Here the state comes from the row, as some teachers start at 1. The column after pay
            // is the teaching level; the three 2s fill the other traits, and the 0 before the
            // former job is the unused fifth entry of points.
            AddZyumin(
                row.Int(), row.Int(), 1, LT(row.Text()), row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), 2, 2, 2, row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), row.Int(),
                row.Int(), row.Int(), row.Int(), row.Int(), 0, LT(row.Text()));
        }
    }

    /// <summary>
    /// The first four numbers after the name are face, body, sex and career slot. Student 0 starts
    /// with 30 in each subject under ceilings of 40. A starting score may lie above its ceiling:
    /// student 1 has 65 and 40 in the first subject, and AddZyumin stores both as given.
    /// </summary>
    private const string StudentRows = """
        # id name         face body sex home  traits rank         scores       ceilings
           0 "学生太郎"      0    0   0    6 1 1 1 1    1 30 30 30 30 30 40 40 40 40 40
           1 "都築新鷹"      1    0   0    7 1 2 1 1    1 65 40 15 30 40 40 40 40 40 40
           2 "本村俊春"      2    0   0    7 2 1 2 1    1 40 40 10  5 15 40 40 40 40 40
           3 "藤村ふじお"    3    0   0    8 1 1 2 2    1  8 16 40 30 20 40 40 40 40 40
           4 "望川庸輔"      4    0   0   33 2 2 1 1    1 50  3 16 30 30 40 40 40 40 40
           5 "枝島平六"      5    0   0   15 1 2 2 2    1 20  5 30 15 60 40 40 40 40 40
           6 "服部圭介"      6    0   0    9 2 1 2 2    1 30 20 40 35 45 40 40 40 65 40
           7 "勝亦慶應"      7    0   0   15 2 2 1 2    1 25 70  6 30  5 40 40 40 65 40
           8 "岡山すぐる"    8    0   0   16 1 2 2 1    1  5 15 65 21 15 40 40 40 65 40
           9 "神宮司三郎"    9    0   0   17 3 2 2 2    1  2 46 22 11 56 40 40 40 65 40
          10 "大島よし夫"   10    0   0   18 1 3 2 2    1 50 21 10 33 25 40 40 40 65 40
          11 "七三わけ蔵"   11    0   0   19 2 1 2 2    1  6  5 25 21 70 40 40 40 65 40
          12 "ﾓﾛｺｼ･ｹﾞﾝｼﾞ"   13    0   0   21 1 1 3 2    1 50 50 20 15  8 40 40 40 65 40
          13 "玉打ごる府"   14    0   0   22 2 3 3 1    1 20  5 50 50 10 40 40 40 65 40
          14 "伊達じろう"   15    0   0   23 3 2 1 2    1  5 20 10 50 50 40 40 40 65 40
          15 "茶川龍太郎"   16    0   0   23 1 5 1 2    2 66 55 22  5 22 40 40 40 65 40
          16 "鯉沼乱太郎"   17    0   0   24 3 1 3 2    2 30 30 30 30 30 40 40 40 65 40
          17 "中分ひとし"   18    0   0    8 4 3 2 1    2 45 46 54 31 35 40 40 40 65 40
          18 "大平でこ助"   19    0   0   20 4 2 2 2    2  8 70 30 66 15 40 40 40 65 40
          19 "丸米まるお"   20    0   0    7 1 1 2 4    2 30 56  6 35 25 40 40 40 65 40
          20 "本村允一"     12    0   0   20 4 3 2 4    3 30 20 50 35 45 40 40 40 65 40
          21 "白川まさる"    0    0   0    7 2 2 1 1    2 65 40 35 30 40 40 40 40 40 40
          22 "都築みさお"    1    0   0    7 2 1 4 2    2 40 40 30 25 15 40 40 40 40 40
          23 "谷村俊冬"      2    0   0    8 3 1 2 3    2  8  6 40 50 20 40 40 40 40 40
          24 "夏目そうじ"    3    0   0   33 2 3 4 1    3 50  3 16 70 30 40 40 40 40 40
          25 "小泉じゅん"    4    0   0   15 1 2 4 2    3 20  5 30 15 50 40 40 40 40 40
          26 "新渡戸稲吉"    5    0   0    9 3 1 2 3    3 30 20 40 35 45 40 40 40 65 40
          27 "福留ゆきお"    6    0   0   15 2 5 1 2    4 25 70  6 30 65 40 40 40 65 40
          28 "志村ウシ朗"    7    0   0   16 1 2 2 4    4 35 45 65 41 75 40 40 40 65 40
          29 "加藤ﾊｰﾌﾞﾃｨ"    8    0   0   17 3 2 2 2    4 50 76 42 35 66 40 40 40 65 40
          30 "森部ふく蔵"    9    0   0   18 5 3 2 2    4 80 51 30 43 45 40 40 40 65 40
          63 "山本モモコ"   23    1   1    6 1 1 1 2    1 30 30 30 30 30 40 40 65 40 40
          64 "三神かみ子"   28    1   1    6 1 1 2 1    1 50 15  5 25 45 40 40 40 40 68
          65 "吉本留美子"   29    1   1    7 1 2 1 1    1 61 22 11 33 44 70 40 40 40 40
          66 "島山ふたみ"   30    1   1   29 2 1 1 1    1 20  5 12 40 50 40 75 40 40 50
          67 "桃山ももこ"   32    1   1    8 2 2 1 1    1 58  5 18 16 66 40 40 40 40 40
          69 "襟川サマー"   31    1   1   31 1 2 2 1    1 20  6 60 21 40 40 40 40 65 40
          70 "大河内ｷｮｳｺ"   25    1   1    9 1 1 2 2    1 72 15 12  5 42 40 40 40 65 40
          71 "五十嵐春江"   33    1   1    8 2 1 1 2    1 40 30 20 60  5 40 40 40 65 40
          72 "山川三十子"   34    1   1    7 1 2 2 1    1 40 16  7 55 16 40 40 40 65 40
          73 "山梨ミケコ"   35    1   1    6 2 2 1 2    1 52  6 52  2  4 40 40 40 65 40
          74 "青空みなこ"   36    1   1   26 3 2 2 2    1 35 35 35 35 35 40 40 40 65 40
          75 "春みかん"     37    1   1   35 1 3 2 2    1 50 15 50 15 50 40 40 40 65 40
          76 "斉藤ひみこ"   38    1   1   28 3 2 3 2    1  5 49 54 35  5 40 40 40 65 40
          77 "恵山ハナコ"   39    1   1   29 1 3 4 3    2 12 66 44 10  5 40 40 40 65 40
          78 "白雪ほの美"   41    1   1   32 3 1 3 3    2 30 60 40 30 40 40 40 40 65 40
          79 "ｶﾞｯﾃﾞﾑ乳山"   24    1   1   15 2 3 3 1    2 50 20 60 35 25 40 40 40 65 40
          80 "宇佐美萌子"   26    1   1   31 3 1 3 4    3 12 80 30 45 33 40 40 40 65 40
          81 "ﾏﾘﾝ･ｼｬﾎﾟﾗﾜ"   21    1   1   38 3 4 4 1    3 26 36 66 55 38 40 40 40 65 40
          82 "ﾘｰ･ﾘﾝﾘﾝ"      22    1   1    7 2 1 3 2    1 30 30 60 45  6 40 40 40 65 40
          83 "ｼﾞｪﾆﾌｧｰﾄﾓｺ"   27    1   1   34 3 3 1 3    3  7 76 40 25 65 40 40 40 65 40
          84 "ﾌﾟｧﾝﾃｨ･ﾁﾗｺ"   40    1   1    6 5 2 3 3    5 85 85 85 80 80 40 40 40 65 40
          85 "ｱﾝﾄﾞﾘｭｰ･ｱｷ"   60    1   1    7 2 4 2 3    4 50 60 60 32 62 40 40 40 65 40
          86 "小松崎ｻﾁﾎ"    78    1   1    8 4 2 2 3    3 66 50 36 36 75 40 40 40 65 40
          87 "ﾏｷｶﾞﾐ･ﾊﾟｰﾙ"   21    1   1    6 1 1 2 2    3 30 50 80 40 50 40 40 65 40 40
          88 "ﾗﾝ･ﾗﾝﾗﾝ"      22    1   1    6 1 1 2 1    1  5 15 42 25 45 40 40 40 40 68
          89 "伊集院ﾐﾂｺ"    23    1   1   32 2 3 1 1    2 61 22 21 33 44 70 40 40 40 40
          90 "小林とめ"     24    1   1   29 2 1 2 3    2 20 15 22 40 50 40 75 40 40 50
          91 "鬼柄ひろみ"   25    1   1    8 2 4 3 1    3 58 55 38 16 66 40 40 40 40 40
          92 "美川ケイコ"   26    1   1   31 1 2 5 3    3 20 56 68 31 40 40 40 40 65 40
          93 "ｼﾞｪｰﾝ･岩波"   27    1   1    9 3 3 2 2    4 72 25 62 65 42 40 40 40 65 40
          94 "歌田ウタコ"   28    1   1    8 2 3 4 2    1 40 30 20 69  5 40 40 40 65 40
          95 "松元かをり"   29    1   1    7 5 2 2 1    4 48 56 67 65 46 40 40 40 65 40
          96 "川島ふみこ"   30    1   1    6 2 2 1 2    3 10 46 52  2  4 40 40 40 65 40
        """;

    // Pay a month in ten thousands of yen. The last eight come only once the school has earned them. Points: what each rise of
    // the teaching level gives to share out.
    private const string TeacherRows = """
        #  id on name          face body sex home pay level rank         skills points a level former job
          110  2 "福田しげる"     3    2   0    0  10     1    1 20  5 50  3 15 30  20  30  40 "教師"
          115  2 "徳川いえ子"    40   36   1    3  12     1    1 50 10  5 20 30 20  25  40  40 "教師"
          111  2 "竹内力也"      43    4   0    1  10     1    1 30 20 12 24 55 20  40  30  20 "教師"
          116  2 "鈴木まろん"    62   37   1    5  12     1    1 35 50  5 30 45 25  20  40  50 "教師"
          112  2 "司馬あきら"    48   29   0    5  10     1    1 35 25 21 40 20 25  20  20  60 "教師"
          117  2 "雪山ほのこ"    41   37   1    1  15     1    1 40 10  5 51 45 30  60  40  10 "教師"
          113  2 "村石ひで春"    77   34   0    2  10     1    1  4 45 38 52 10 20  20  40  90 "教師"
          114  2 "松竹武男"       7   31   0    0  12     1    1 30 30 30 44  5 50  30  20   3 "教師"
          118  2 "海苔巻ﾗﾗﾗ"     60   36   1    4  15     1    1  5 30 50 20  5 20  40  50  20 "教師"
          119  2 "千葉かなこ"    61   35   1    6  15     2    1 20 50 20 50 20 50  50  20  40 "教師"
          120  2 "田川壮一"      10   32   0    1  15     2    1 58 12 35 34 25 20  50  60  30 "教師"
          121  2 "ﾌﾗﾝｸﾙｰﾍﾞﾙﾄ"    45   29   0    3  16     2    1 60  5 55 33 10 20  40  10  30 "教師"
          122  2 "ｱﾉﾙﾄﾞｼｭﾜﾁﾞ"    46   30   0    4  16     2    1 20 33 66  5  2 60  20  20  25 "教師"
          123  2 "西豪たけ森"    12   53   0    2  16     2    1 68  6  7  6 58 20  50   8  80 "市議会議員"
          124  2 "後藤おさみ"    57    2   0    3  18     2    1 10 60 25  4  3 20  40  40  40 "教師"
          125  2 "香山ﾏﾃｨﾍﾟﾝ"    26   61   1    0  20     2    2 30 20 60 35 45 20  30  20  60 "ﾀﾞﾝｽの先生"
          126  2 "本川みゆき"    32   34   1    0  16     2    2 36 60 50 30 42 20  90  90  90 "ﾍﾞﾋﾞｰｼｯﾀｰ"
          127  2 "御茶水ﾋﾛｼ"     44   34   0    3  20     2    2 35 60 20 80 25 30  50  20  10 "教師"
          128  2 "猪口ひぐち"    47   35   0    5  22     2    2 50 20 10 50 50 30  10  10   2 "体育教師"
          129  2 "ﾚｵﾙﾄﾞﾒﾇｴｯﾄ"    56   33   0    6  24     2    2 25 66 33  1 66 30  30  50  88 "画家"
          130  2 "ｺﾀﾂ･ﾇｸﾓｰﾘ"     75    5   1    7  26     2    3 80 10 55 20 45 30   5   8 150 "教師"
          131  2 "西別府ﾊﾅ子"    71   35   1    5  26     2    3 33 40 30 25 15 30 100 100 100 "教師"
          132  2 "ﾏｯｸｽｵﾊﾞﾁｬﾝ"    73   37   1    1  26     2    3 15 50 36 80  5 40  50  60 140 "喫茶店経営"
          133  2 "ﾘｰ･ﾙﾝﾙﾝ"       74   60   1    8  28     2    3 55 25 77 10 66 30  30  60  80 "雑技団"
          134  2 "ｾﾝﾄｶﾙｰﾙｲｽ"     66   42   0    4  28     2    5 30 30 30 30 30 20  30 100  40 "ｽﾎﾟｰﾂﾏﾝ"
          139  2 "面堂コテ助"    49   56   0    3  32     3    5 50 50 50 50 50 40  40 160  60 "剣道の先生"
          137  2 "甲賀ﾏｸﾛｰﾚﾝ"    52   49   0    6  34     3    5 30 20 40 66 45 40  40  40 140 "忍術学園"
          138  2 "ｱﾝﾄﾞﾚ･ｶﾝｽｹ"    53   51   0    9  32     3    5 80 80 20  5 15 40  40 100 200 "ﾌﾟﾛﾚｽﾗｰ"
          136  2 "ｱﾘｱﾝ･ﾊｰﾝ"      79   51   0    9  30     2    5 80 20 80 20  5 20  50  60  60 "中東の富豪"
          150  1 "ｶﾚｰ沢ﾏﾜﾙ"      67   44   0    2  30     2    6 40 40 40 40 40 20  30   1 222 "写真家"
          151  1 "ｱﾗﾊﾞﾋﾞ国王"    80   52   0    8  30     2    6 50 66 80 33 22 20  30 100 100 "中東の国王"
          152  1 "ﾁｮﾝﾏｹﾞ･ｺﾞﾛｳ"   54   53   0    3  30     3    6 66  5  5 66 55 40  30  60 160 "サムライ"
          153  1 "野坂仲助"      55   50   0    8  28     3    6 60 30 60 25 50 40  40 100 100 "研究所勤務"
          154  1 "池ﾉ辺ﾊﾈｶｾﾞ"     0   45   0   10  30     3    6 80 10 20 15 55 40  40 120 120 "スイマー"
          155  1 "大熊ﾄﾞﾝ太郎"   64   43   0   10  30     3    6 30 20 20 80 50 40  40 130 130 "建設業者"
          156  1 "ｻﾙ山ｻﾙ吉"      63   46   0   10  31     3    6 50 77 25 77 30 40  40 140 140 "動物園園長"
          157  1 "モリブくん"    65   47   0   10  32     3    6 88 66 88 25 25 40  40 150 150 "町のﾏｽｺｯﾄ"
        """;
}
