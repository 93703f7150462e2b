namespace form;

/// <summary>Residents of the town: those who may come as students, teachers or guests.</summary>
public partial class GameForm
{
    public static readonly string[] ZyuminName = new string[256];
    public static readonly string[] ZyuminFrom = new string[256];

    public static readonly int[] ZyuminPoint    = new int[256];
    public static readonly int[] ZyuminWalkLong = new int[256];
    public static readonly int[] ZyuminKyuyo    = new int[256];

    public static readonly short[] ZyuminPointIndex = new short[256];

    // ZyuminHuman is the slot of the person that the resident is on the campus, -1 none.
    public static readonly sbyte[] ZyuminEnabled    = new sbyte[256];
    public static readonly sbyte[] ZyuminHuman      = new sbyte[256];
    public static readonly sbyte[] ZyuminZikkaDream = new sbyte[256];
    public static readonly sbyte[] ZyuminSyurui     = new sbyte[256];
    public static readonly sbyte[] ZyuminRank       = new sbyte[256];
    public static readonly sbyte[] ZyuminNextYear   = new sbyte[256];
    public static readonly sbyte[] ZyuminSeibetu    = new sbyte[256];
    public static readonly sbyte[] ZyuminFace       = new sbyte[256];
    public static readonly sbyte[] ZyuminBody       = new sbyte[256];

    // By trait. For a teacher, column 0 is the teaching level 1 to 5.
    public static readonly sbyte[][] ZyuminSeikakuLevel = JTool.MakeArray<sbyte[][]>(256, 4);

    // By trait.
    public static readonly short[][] ZyuminSeikakuMoto = JTool.MakeArray<short[][]>(256, 4);
    public static readonly short[][] ZyuminSeikakuNow  = JTool.MakeArray<short[][]>(256, 4);

    public static readonly sbyte[][] ZyuminZenkaiZyuni = JTool.MakeArray<sbyte[][]>(256, 6);

    // By subject.
    public static readonly sbyte[][] ZyuminTestTen = JTool.MakeArray<sbyte[][]>(256, 5);

    // By subject.
    public static readonly short[][] ZyuminKamokuMoto = JTool.MakeArray<short[][]>(256, 5);
    public static readonly short[][] ZyuminKamokuNow  = JTool.MakeArray<short[][]>(256, 5);
    public static readonly short[][] ZyuminKamokuUp   = JTool.MakeArray<short[][]>(256, 5);
    public static readonly short[][] ZyuminKamokuMax  = JTool.MakeArray<short[][]>(256, 5);

    public static int ZyuminMax;
    public static int ZyuminIndex;
    public static int SenseiUpMax;

    public static readonly int[] SenseiUpPoint = new int[5];
}
