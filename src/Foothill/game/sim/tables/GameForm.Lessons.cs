namespace form;

/// <summary>Lessons that the school can hold.</summary>
public partial class GameForm
{
    public static readonly string[] ZyugyoName = new string[64];
    public static readonly string[] ZyugyoMemo = new string[64];

    public static readonly int[] ZyugyoPoint       = new int[64];
    public static readonly int[] ZyugyoPointIndex  = new int[64];
    public static readonly int[] ZyugyoKaisai      = new int[64];
    public static readonly int[] ZyugyoHiyou       = new int[64];
    public static readonly int[] ZyugyoTimeMax     = new int[64];
    public static readonly int[] ZyugyoKenkyuIndex = new int[64];
    public static readonly int[] ZyugyoKenkyuPoint = new int[64];

    public static readonly sbyte[] ZyugyoEnabled = new sbyte[64];
    public static readonly sbyte[] ZyugyoSyurui  = new sbyte[64];
    public static readonly sbyte[] ZyugyoRank    = new sbyte[64];
    public static readonly sbyte[] ZyugyoScene   = new sbyte[64];
    public static readonly sbyte[] ZyugyoGraph   = new sbyte[64];
    public static readonly sbyte[] ZyugyoKigae   = new sbyte[64];
    public static readonly sbyte[] ZyugyoAction  = new sbyte[64];

    // By subject.
    public static readonly short[][] ZyugyoKamokuUp  = JTool.MakeArray<short[][]>(64, 5);
    public static readonly short[][] ZyugyoKamokuLow = JTool.MakeArray<short[][]>(64, 5);
    public static readonly short[][] ZyugyoKamokuMax = JTool.MakeArray<short[][]>(64, 5);

    public static readonly int[] ZyugyoUpKenkyu = new int[4];
    public static readonly int[] ZyugyoUpTime   = new int[4];

    public static int ZyugyoMax;
    public static int ZyugyoIndex;
    public static int ZyugyoZikkoIndex;
    public static int ZyugyoZikkoHuman;
    public static int ZyugyoZenkaiKamoku;
    public static int ChosenIndex;
}
