namespace form;

/// <summary>Students, teachers and visitors on the campus: 80 parallel slots, free while HumanEnabled is 0. And their gatherings.</summary>
public partial class GameForm
{
    public static readonly sbyte[] HumanEnabled        = new sbyte[80];
    public static readonly sbyte[] HumanAnime          = new sbyte[80];
    public static readonly sbyte[] HumanTempAnime      = new sbyte[80];
    public static readonly sbyte[] HumanFriendMax      = new sbyte[80];
    public static readonly sbyte[] HumanGoTime         = new sbyte[80];
    public static readonly sbyte[] HumanMode           = new sbyte[80];
    public static readonly sbyte[] HumanStudyLock      = new sbyte[80];
    public static readonly sbyte[] HumanFireNow        = new sbyte[80];
    public static readonly sbyte[] HumanBillWaitCount  = new sbyte[80];
    public static readonly sbyte[] HumanFace           = new sbyte[80];
    public static readonly sbyte[] HumanKigae          = new sbyte[80];
    public static readonly sbyte[] HumanSisterDay      = new sbyte[80];
    public static readonly sbyte[] HumanSisterIndex    = new sbyte[80];
    public static readonly sbyte[] HumanZatudanMode    = new sbyte[80];
    public static readonly sbyte[] HumanStatus         = new sbyte[80];
    public static readonly sbyte[] HumanZisyuMode      = new sbyte[80];
    public static readonly sbyte[] HumanMeetHost       = new sbyte[80];
    public static readonly sbyte[] HumanSyurui         = new sbyte[80];
    public static readonly sbyte[] HumanDream          = new sbyte[80];
    public static readonly sbyte[] HumanZenkaiDreamDay = new sbyte[80];
    public static readonly sbyte[] HumanType           = new sbyte[80];
    public static readonly sbyte[] HumanGokakuDream    = new sbyte[80];
    public static readonly sbyte[] HumanPNow           = new sbyte[80];
    public static readonly sbyte[] HumanNarabuLock     = new sbyte[80];
    public static readonly sbyte[] HumanNarabuDirec    = new sbyte[80];
    public static readonly sbyte[] HumanNarabuNon      = new sbyte[80];
    public static readonly sbyte[] HumanPMax           = new sbyte[80];
    public static readonly sbyte[] HumanClass          = new sbyte[80];
    public static readonly sbyte[] HumanNinki          = new sbyte[80];

    // HumanBill: slot of the facility the person is in, -1 none. HumanZyumin: the resident. HumanObjec: the figure.
    public static readonly short[] HumanDegree       = new short[80];
    public static readonly short[] HumanWalkLong     = new short[80];
    public static readonly short[] HumanGoalLong     = new short[80];
    public static readonly short[] HumanStop         = new short[80];
    public static readonly short[] HumanZenkaiX      = new short[80];
    public static readonly short[] HumanZenkaiY      = new short[80];
    public static readonly short[] HumanAyasiTime    = new short[80];
    public static readonly short[] HumanX            = new short[80];
    public static readonly short[] HumanY            = new short[80];
    public static readonly short[] HumanHome         = new short[80];
    public static readonly short[] HumanBill         = new short[80];
    public static readonly short[] HumanNextFuki     = new short[80];
    public static readonly short[] HumanGoKentiku    = new short[80];
    public static readonly short[] HumanBackTime     = new short[80];
    public static readonly short[] HumanBillMax      = new short[80];
    public static readonly short[] HumanZyumin       = new short[80];
    public static readonly short[] HumanZatudanTime  = new short[80];
    public static readonly short[] HumanZatudanHuman = new short[80];
    public static readonly short[] HumanObjec        = new short[80];
    public static readonly short[] HumanBenkyo       = new short[80];
    public static readonly short[] HumanUndo         = new short[80];
    public static readonly short[] HumanGoMeet       = new short[80];
    public static readonly short[] HumanMeetWait     = new short[80];
    public static readonly short[] HumanNarabuIndex  = new short[80];
    public static readonly short[] HumanLastPX       = new short[80];
    public static readonly short[] HumanLastPY       = new short[80];
    public static readonly short[] HumanZX           = new short[80];
    public static readonly short[] HumanZY           = new short[80];

    public static readonly int[] HumanTime       = new int[80];
    public static readonly int[] HumanChokin     = new int[80];
    public static readonly int[] HumanTanka      = new int[80];
    public static readonly int[] HumanRndm100    = new int[80];
    public static readonly int[] HumanRoadCancel = new int[80];
    public static readonly int[] HumanUndoTime   = new int[80];

    public static readonly short[][] HumanAverageX = JTool.MakeArray<short[][]>(80, 3);
    public static readonly short[][] HumanAverageY = JTool.MakeArray<short[][]>(80, 3);

    public static readonly sbyte[][] HumanByte = JTool.MakeArray<sbyte[][]>(80, 5);

    public static readonly short[][] HumanData = JTool.MakeArray<short[][]>(80, 12);

    public static readonly sbyte[][] HumanDayAction   = JTool.MakeArray<sbyte[][]>(80, 4);
    public static readonly sbyte[][] HumanMonthAction = JTool.MakeArray<sbyte[][]>(80, 4);

    // Friendship between two people, by person slot.
    public static readonly sbyte[][] HumanFriend = JTool.MakeArray<sbyte[][]>(80, 80);

    // Cells of the planned path.
    public static readonly int[][] HumanPX = JTool.MakeArray<int[][]>(80, 64);
    public static readonly int[][] HumanPY = JTool.MakeArray<int[][]>(80, 64);

    public static readonly int[][] HumanPlusPara = JTool.MakeArray<int[][]>(80, 6);

    public static int HumanMax;
    public static int HumanIndex;

    public static readonly short[] MeetList = new short[2048];

    public static readonly sbyte[] MeetEnabled = new sbyte[32];

    public static readonly int[] MeetMode      = new int[32];
    public static readonly int[] MeetTime      = new int[32];
    public static readonly int[] MeetFirstTime = new int[32];
    public static readonly int[] MeetHumanNow  = new int[32];
    public static readonly int[] MeetHumanMax  = new int[32];
    public static readonly int[] MeetPointX    = new int[32];
    public static readonly int[] MeetPointY    = new int[32];
    public static readonly int[] MeetNextKigae = new int[32];

    // People who have come, people invited.
    public static readonly short[][] MeetHumanNowList = JTool.MakeArray<short[][]>(32, 16);
    public static readonly short[][] MeetHumanMaxList = JTool.MakeArray<short[][]>(32, 16);

    public static int MeetListMax;
    public static int MeetIndex;
}
