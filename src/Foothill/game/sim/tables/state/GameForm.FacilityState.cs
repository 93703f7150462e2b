namespace form;

/// <summary>Placed facilities: 192 parallel slots, free while BillEnabled is 0; BillMax is one past the highest ever used.</summary>
public partial class GameForm
{
    public static readonly string[] BillName = new string[192];

    // BillPointX and BillPointY: the anchor cell. BillKouzi: construction stages still to run.
    public static readonly sbyte[] BillEnabled      = new sbyte[192];
    public static readonly sbyte[] BillPointX       = new sbyte[192];
    public static readonly sbyte[] BillPointY       = new sbyte[192];
    public static readonly sbyte[] BillPlantStep    = new sbyte[192];
    public static readonly sbyte[] BillPlantIndex   = new sbyte[192];
    public static readonly sbyte[] BillKouzi        = new sbyte[192];
    public static readonly sbyte[] BillKadai        = new sbyte[192];
    public static readonly sbyte[] BillMast         = new sbyte[192];
    public static readonly sbyte[] BillPlusObjecMax = new sbyte[192];
    public static readonly sbyte[] BillInNow        = new sbyte[192];
    public static readonly sbyte[] BillInMax        = new sbyte[192];
    public static readonly sbyte[] BillKaburi       = new sbyte[192];

    public static readonly int[] BillTime       = new int[192];
    public static readonly int[] BillRieki      = new int[192];
    public static readonly int[] BillPlantNedan = new int[192];
    public static readonly int[] BillPlantMost  = new int[192];

    // BillKentiku: slot of the facility type. BillObjec: the drawable object.
    public static readonly short[] BillNumber     = new short[192];
    public static readonly short[] BillKentiku    = new short[192];
    public static readonly short[] BillObjec      = new short[192];
    public static readonly short[] BillPlantTime  = new short[192];
    public static readonly short[] BillWaitMax    = new short[192];
    public static readonly short[] BillRaikyaku   = new short[192];
    public static readonly short[] BillGraph      = new short[192];
    public static readonly short[] BillSeichoNow  = new short[192];
    public static readonly short[] BillSeichoMax  = new short[192];
    public static readonly short[] BillDayTeacher = new short[192];
    public static readonly short[] BillClass      = new short[192];
    public static readonly short[] BillGoBack     = new short[192];

    public static readonly sbyte[][] BillPlantKakoIndex = JTool.MakeArray<sbyte[][]>(192, 5);

    public static readonly int[][] BillPlantKakoNedan = JTool.MakeArray<int[][]>(192, 5);

    // People inside; -1 a free place.
    public static readonly short[][] BillHuman = JTool.MakeArray<short[][]>(192, 4);

    // Further drawable objects of the facility.
    public static readonly short[][] BillPlusObjec = JTool.MakeArray<short[][]>(192, 15);

    // Strength of each combination; every search brings a fresh array.
    public static sbyte[][] BillSenmon = JTool.MakeArray<sbyte[][]>(192, 22);

    public static int BillMax;
    public static int BillIndex;

    // By type id: how many stand, which slots they have, and whether one was ever finished.
    public static readonly short[] KaishaPListMax = new short[96];
    public static readonly sbyte[] KaishaPListNew = new sbyte[96];
    public static readonly short[][] KaishaPList = JTool.MakeArray<short[][]>(96, 192);
}
