using static java.util.JTool;

namespace form;

/// <summary>Students, teachers and visitors on the campus: 80 parallel slots, free while HumanEnabled is 0.
/// And their gatherings.</summary>
public partial class GameForm
{
    public static readonly sbyte[] HumanEnabled        = new sbyte[80];  // above 0 in use
    public static readonly sbyte[] HumanAnime          = new sbyte[80];  // pose
    public static readonly sbyte[] HumanTempAnime      = new sbyte[80];  // step of the walk, 0 to 15
    public static readonly sbyte[] HumanFriendMax      = new sbyte[80];  // number of friends
    public static readonly sbyte[] HumanGoTime         = new sbyte[80];  // outings since the last walk to the classroom
    public static readonly sbyte[] HumanMode           = new sbyte[80];  // a PersonMode
    public static readonly sbyte[] HumanStudyLock      = new sbyte[80];  // 1 held in the classroom for the lesson
    public static readonly sbyte[] HumanFireNow        = new sbyte[80];  // strength of the aura, 0 none
    public static readonly sbyte[] HumanBillWaitCount  = new sbyte[80];  // 1 has a place in a queue
    public static readonly sbyte[] HumanFace           = new sbyte[80];
    public static readonly sbyte[] HumanKigae          = new sbyte[80];  // dress, 0 the uniform
    public static readonly sbyte[] HumanSisterDay      = new sbyte[80];  // days left at a sister school
    public static readonly sbyte[] HumanSisterIndex    = new sbyte[80];
    public static readonly sbyte[] HumanZatudanMode    = new sbyte[80];  // chat: 0 none, 1 began it, 2 drawn in, 3 over
    public static readonly sbyte[] HumanStatus         = new sbyte[80];  // a PersonStatus
    public static readonly sbyte[] HumanZisyuMode      = new sbyte[80];  // 1 studies alone
    public static readonly sbyte[] HumanMeetHost       = new sbyte[80];  // place in the meeting: 1 host, 2 partner
    public static readonly sbyte[] HumanSyurui         = new sbyte[80];  // a PersonKind
    public static readonly sbyte[] HumanDream          = new sbyte[80];  // slot of the career hoped for
    public static readonly sbyte[] HumanZenkaiDreamDay = new sbyte[80];  // days since that hope last changed
    public static readonly sbyte[] HumanType           = new sbyte[80];
    public static readonly sbyte[] HumanGokakuDream    = new sbyte[80];  // a CareerOutcome
    public static readonly sbyte[] HumanPNow           = new sbyte[80];  // next cell of the path
    public static readonly sbyte[] HumanNarabuLock     = new sbyte[80];  // a LineState
    public static readonly sbyte[] HumanNarabuDirec    = new sbyte[80];  // side from which the path enters the goal, 1 to 4
    public static readonly sbyte[] HumanNarabuNon      = new sbyte[80];  // 1 does not queue
    public static readonly sbyte[] HumanPMax           = new sbyte[80];  // cells of the path
    public static readonly sbyte[] HumanClass          = new sbyte[80];  // class code: year x 10 - 10 + number; number 0 no class
    public static readonly sbyte[] HumanNinki          = new sbyte[80];

    public static readonly short[] HumanDegree       = new short[80];  // facing in degrees, 90 is up the screen
    public static readonly short[] HumanWalkLong     = new short[80];  // ticks walked
    public static readonly short[] HumanGoalLong     = new short[80];  // length of the path
    public static readonly short[] HumanStop         = new short[80];  // ticks to stand still
    public static readonly short[] HumanZenkaiX      = new short[80];  // place at the last check for people who are stuck
    public static readonly short[] HumanZenkaiY      = new short[80];
    public static readonly short[] HumanAyasiTime    = new short[80];  // checks without having moved
    public static readonly short[] HumanX            = new short[80];  // place, 600 to a cell
    public static readonly short[] HumanY            = new short[80];
    public static readonly short[] HumanHome         = new short[80];  // slot of the classroom or staff room, -1 none
    public static readonly short[] HumanBill         = new short[80];  // facility that the person is in or walks to, -1 none
    public static readonly short[] HumanNextFuki     = new short[80];  // balloon to show when setting out, 0 none
    public static readonly short[] HumanGoKentiku    = new short[80];
    public static readonly short[] HumanBackTime     = new short[80];  // gates tried in vain on the way home
    public static readonly short[] HumanBillMax      = new short[80];  // place inside the facility, from 1
    public static readonly short[] HumanZyumin       = new short[80];  // slot of the resident
    public static readonly short[] HumanZatudanTime  = new short[80];  // ticks of the chat
    public static readonly short[] HumanZatudanHuman = new short[80];  // partner of the chat
    public static readonly short[] HumanObjec        = new short[80];  // the figure's drawable object
    public static readonly short[] HumanBenkyo       = new short[80];
    public static readonly short[] HumanUndo         = new short[80];
    public static readonly short[] HumanGoMeet       = new short[80];  // meeting, -1 none
    public static readonly short[] HumanMeetWait     = new short[80];  // ticks until the next meeting may be tried
    public static readonly short[] HumanNarabuIndex  = new short[80];  // place in the queue
    public static readonly short[] HumanLastPX       = new short[80];  // end of the last walk, 0 while walking
    public static readonly short[] HumanLastPY       = new short[80];
    public static readonly short[] HumanZX           = new short[80];  // fixed place of the figure on the map, 0 none
    public static readonly short[] HumanZY           = new short[80];
    public static readonly int[]   HumanTime         = new int[80];    // ticks of the stay
    public static readonly int[]   HumanChokin       = new int[80];    // savings in yen
    public static readonly int[]   HumanTanka        = new int[80];    // yen to pay at the goal
    public static readonly int[]   HumanRndm100      = new int[80];    // luck of the year, 0 to 99
    public static readonly int[]   HumanRoadCancel   = new int[80];    // walks in a row that found no path
    public static readonly int[]   HumanUndoTime     = new int[80];    // animation step of an activity

    public static readonly short[][] HumanAverageX    = MakeArray<short[][]>(80, 3);  // last three places of the figure
    public static readonly short[][] HumanAverageY    = MakeArray<short[][]>(80, 3);
    public static readonly sbyte[][] HumanByte        = MakeArray<sbyte[][]>(80, 5);  // done once a visit
    public static readonly short[][] HumanData        = MakeArray<short[][]>(80, 12);  // by PersonData
    public static readonly sbyte[][] HumanDayAction   = MakeArray<sbyte[][]>(80, 4);  // by DayAction
    public static readonly sbyte[][] HumanMonthAction = MakeArray<sbyte[][]>(80, 4);  // by MonthAction
    public static readonly sbyte[][] HumanFriend      = MakeArray<sbyte[][]>(80, 80);  // 0 to 30, by person slot
    public static readonly int[][]   HumanPX          = MakeArray<int[][]>(80, 64);   // path, cell centres
    public static readonly int[][]   HumanPY          = MakeArray<int[][]>(80, 64);
    public static readonly int[][]   HumanPlusPara    = MakeArray<int[][]>(80, 6);    // gains shown beside the figure

    public static int HumanMax;    // one past the highest slot used
    public static int HumanIndex;  // slot a window or the last arrival worked on

    // Gatherings.
    public static readonly short[] MeetList      = new short[2048];
    public static readonly sbyte[] MeetEnabled   = new sbyte[32];  // 1 in use, 0 free
    public static readonly int[]   MeetMode      = new int[32];
    public static readonly int[]   MeetTime      = new int[32];    // 0 until all are there; 999 called off
    public static readonly int[]   MeetFirstTime = new int[32];    // ticks since the first arrived
    public static readonly int[]   MeetHumanNow  = new int[32];    // people there
    public static readonly int[]   MeetHumanMax  = new int[32];    // people invited
    public static readonly int[]   MeetPointX    = new int[32];    // cell
    public static readonly int[]   MeetPointY    = new int[32];
    public static readonly int[]   MeetNextKigae = new int[32];    // costume: 1 to be handed over, 2 done

    public static readonly short[][] MeetHumanNowList = MakeArray<short[][]>(32, 16);  // in order of arrival
    public static readonly short[][] MeetHumanMaxList = MakeArray<short[][]>(32, 16);  // host first

    public static int MeetListMax;
    public static int MeetIndex;
}
