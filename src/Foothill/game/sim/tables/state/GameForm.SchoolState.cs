using static java.util.JTool;

namespace form;

/// <summary>The calendar, the school day, and the figures of the school itself.</summary>
public partial class GameForm
{
    public static int            TimeDay;                       // weeks since the first January, each one school day
    public static int            GameClear;                     // 1 once the last year is over
    public static int            TimeFirstDay;                  // TimeDay at the start of the game
    public static int            GameSeason;                    // 0 spring to 3 winter
    public static int            SetFaceIndex;                  // face of the first student, chosen for a new school
    public static int            SeasonGraph     = -1;          // season of the pictures now loaded, -1 none
    public static readonly int[] SetSeifukuIndex = new int[2];  // by sex: the uniform's place among those unlocked

    // The school day.
    public static int              GakuenMode;                         // a DayPeriod
    public static int              GakuenTeacherMode;                  // the same for teachers
    public static int              GakuenKoumonMax;                    // number of gates
    public static int              GakuenSeason;                       // a Term
    public static int              GakuenDayTimeNow;                   // school clock, up to GakuenDayTimeMax
    public static int              GakuenDayTimeFirst;                 // school clock at the start of the game
    public static int              GakuenBillKoumon;                   // slot of the main gate
    public static int              GakuenBillTeacher;                  // slot of the staff room
    public static readonly short[] GakuenKoumonBill = new short[192];  // slots of the gates
    public static readonly int[]   GakuenMonth      = new int[8];      // 0: an ExamState
    public static readonly int[]   GakuenFukiTalk   = new int[8];      // 0: balloons left for chatter on the way to school

    // The school.
    public static string           SchoolName     = "";
    public static readonly sbyte[] SchoolSeitoMax = new sbyte[3];  // places by year
    public static readonly sbyte[] SchoolClassMax = new sbyte[3];  // classes by year
    public static sbyte            SchoolStar;                     // size rank 1 to 5
    public static sbyte            SchoolSingakuPer;               // graduates with a proper career, in percent
    public static short            SchoolKakoNinki;                // popularity when the school year began
    public static short            SchoolFireMax;                  // people with a lit aura

    public static readonly int[][]   NinkiHenka     = MakeArray<int[][]>(5, 2);     // change of SchoolNinki still to be shown
    public static readonly short[][] SchoolNinki    = MakeArray<short[][]>(5, 2);   // applicants: [town, arts, sport, study][sex]
    public static readonly sbyte[][] SeifukuEnabled = MakeArray<sbyte[][]>(2, 11);  // 1 unlocked, by sex; kept across games

    // Body look by sex and state of dress. Column 0 is the uniform now worn, the others never change.
    public static readonly sbyte[][] SeifukuKigae  = [[0, 6, 8, 38, 40, 55, 56, 53, 50], [1, 7, 8, 39, 41, 54, 56, 53, 50]];
    public static readonly short[]   SchoolSeiseki = new short[15];  // average exam total, the latest first
    public static readonly short[]   SchoolRank    = new short[15];  // rank in the country, the latest first

    public static readonly short[][] SchoolKamokuTest = MakeArray<short[][]>(6, 2);  // by subject and in all: [latest, before]

    public static int            SchoolMaxRank;             // best rank so far
    public static int            SchoolZenkaiRank;          // latest rank
    public static int            SchoolKenMax;              // researches completed; each makes the next dearer
    public static int            SchoolBoy;                 // wanted share of boys, in percent
    public static int            SchoolSotugyoMax;          // graduates so far
    public static int            SchoolZenkaiGokakuPer;     // graduates who reached their goal last year, in percent
    public static readonly int[] SchoolData = new int[64];  // 0: transfer students, 1: those since the last donation

    public static int[][] SchoolSeibetu = MakeArray<int[][]>(2, 2);  // people by kind and sex; a fresh array at each count

    public static int[] SchoolHumanMax = new int[2];  // students, teachers; a fresh array at each count

    // Research points by kind, and the research under way.
    public static readonly int[] KenkyuPoint       = new int[4];  // now, at most 999
    public static readonly int[] KenkyuZenkaiPoint = new int[4];  // at the last monthly report
    public static readonly int[] KenkyuRefPoint    = new int[4];
    public static int            KenkyuMode;
    public static int            KenkyuIndex;                     // slot of the facility type under research
    public static int            KenkyuNow;                       // progress, 0 no research
    public static int            KenkyuMax;                       // progress at which it is done

    // Money.
    public static long Shikin;        // funds in yen, may fall below 0
    public static long ZenkaiShikin;  // funds at the last monthly report

    // Ledger: [kind][0 income, 1 expense][0 this school year, 1 this month, 2 this week], never negative.
    public static readonly int[][][] SyusiList = MakeArray<int[][][]>(7, 2, 3);
}
