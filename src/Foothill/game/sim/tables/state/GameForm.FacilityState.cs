using static java.util.JTool;

namespace form;

/// <summary>Placed facilities: 192 parallel slots, free while BillEnabled is 0.</summary>
public partial class GameForm
{
    public static readonly string[] BillName         = new string[192];
    public static readonly sbyte[]  BillEnabled      = new sbyte[192];  // 1 in use, 0 free
    public static readonly sbyte[]  BillPointX       = new sbyte[192];  // anchor cell
    public static readonly sbyte[]  BillPointY       = new sbyte[192];
    public static readonly sbyte[]  BillPlantStep    = new sbyte[192];  // picture of the crop, 0 to 3
    public static readonly sbyte[]  BillPlantIndex   = new sbyte[192];  // slot of the crop
    public static readonly sbyte[]  BillKouzi        = new sbyte[192];  // construction stages still to run
    public static readonly sbyte[]  BillKadai        = new sbyte[192];
    public static readonly sbyte[]  BillMast         = new sbyte[192];  // visits owed to the first of a new kind
    public static readonly sbyte[]  BillPlusObjecMax = new sbyte[192];  // number of further drawable objects
    public static readonly sbyte[]  BillInNow        = new sbyte[192];  // people inside
    public static readonly sbyte[]  BillInMax        = new sbyte[192];  // places
    public static readonly sbyte[]  BillKaburi       = new sbyte[192];  // gate: ticks until the next person may start
    public static readonly int[]    BillTime         = new int[192];    // ticks in the construction stage
    public static readonly int[]    BillRieki        = new int[192];
    public static readonly int[]    BillPlantNedan   = new int[192];    // yen earned by harvests
    public static readonly int[]    BillPlantMost    = new int[192];    // best price of a harvest
    public static readonly short[]  BillNumber       = new short[192];  // running number among its type
    public static readonly short[]  BillKentiku      = new short[192];  // slot of its type
    public static readonly short[]  BillObjec        = new short[192];  // main drawable object
    public static readonly short[]  BillPlantTime    = new short[192];  // harvests
    public static readonly short[]  BillWaitMax      = new short[192];  // next place in the queue
    public static readonly short[]  BillRaikyaku     = new short[192];  // visits
    public static readonly short[]  BillGraph        = new short[192];  // picture
    public static readonly short[]  BillSeichoNow    = new short[192];  // growth
    public static readonly short[]  BillSeichoMax    = new short[192];  // growth at which the crop is ripe
    public static readonly short[]  BillDayTeacher   = new short[192];  // a LessonState of today
    public static readonly short[]  BillClass        = new short[192];  // class code, as HumanClass
    public static readonly short[]  BillGoBack       = new short[192];  // path to the gate: 0 yes, -1 none

    public static readonly sbyte[][] BillPlantKakoIndex = MakeArray<sbyte[][]>(192, 5);  // last five crops, the latest first
    public static readonly int[][]   BillPlantKakoNedan = MakeArray<int[][]>(192, 5);  // their prices
    public static readonly short[][] BillHuman          = MakeArray<short[][]>(192, 4);  // people by place, -1 free
    public static readonly short[][] BillPlusObjec      = MakeArray<short[][]>(192, 15);  // further drawable objects
    public static sbyte[][]          BillSenmon         = MakeArray<sbyte[][]>(192, 22);  // strength by combination; replaced

    public static int BillMax;    // one past the highest slot used
    public static int BillIndex;  // slot a window or the last build worked on

    // By type id.
    public static readonly short[] KaishaPListMax = new short[96];  // how many stand
    public static readonly sbyte[] KaishaPListNew = new sbyte[96];  // 1 once one was finished

    public static readonly short[][] KaishaPList = MakeArray<short[][]>(96, 192);  // their slots
}
