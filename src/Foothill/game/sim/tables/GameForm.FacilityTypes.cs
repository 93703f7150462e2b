namespace form;

/// <summary>Facility types: what can be built, what it costs and what it does.</summary>
public partial class GameForm
{
    public static readonly string[] KentikuName = new string[96];
    public static readonly string[] KentikuMemo = new string[96];

    public static readonly int[] KentikuPointIndex = new int[96];
    public static readonly int[] KentikuPoint      = new int[96];
    public static readonly int[] KentikuHiyou      = new int[96];
    public static readonly int[] KentikuFormX      = new int[96];
    public static readonly int[] KentikuGraph      = new int[96];
    public static readonly int[] KentikuHX         = new int[96];
    public static readonly int[] KentikuHY         = new int[96];
    public static readonly int[] KentikuZX         = new int[96];
    public static readonly int[] KentikuZY         = new int[96];
    public static readonly int[] KentikuSY         = new int[96];
    public static readonly int[] KentikuKatati     = new int[96];
    public static readonly int[] KentikuInMax      = new int[96];
    public static readonly int[] KentikuKouziTime  = new int[96];
    public static readonly int[] KentikuActionMax  = new int[96];
    public static readonly int[] KentikuMode       = new int[96];
    public static readonly int[] KentikuBarY       = new int[96];
    public static readonly int[] KentikuIzihi      = new int[96];
    public static readonly int[] KentikuRieki      = new int[96];
    public static readonly int[] KentikuRaikyaku   = new int[96];
    public static readonly int[] KentikuSyukaku    = new int[96];
    public static readonly int[] KentikuUse        = new int[96];
    public static readonly int[] KentikuKoumoku    = new int[96];

    // Placed facilities by type id; counted anew, into a fresh array, by the school count.
    public static int[] KentikuPointMax = new int[96];

    public static readonly sbyte[] KentikuLevel   = new sbyte[96];
    public static readonly sbyte[] KentikuEnabled = new sbyte[96];
    public static readonly sbyte[] KentikuBillMax = new sbyte[96];

    public static readonly short[] KentikuNumber = new short[96];

    // By facility level 1 to 5.
    public static readonly int[][] KentikuHanbai       = JTool.MakeArray<int[][]>(96, 5);
    public static readonly int[][] KentikuSeichoMax    = JTool.MakeArray<int[][]>(96, 5);
    public static readonly int[][] KentikuLvUpRaikyaku = JTool.MakeArray<int[][]>(96, 5);
    public static readonly int[][] KentikuFire         = JTool.MakeArray<int[][]>(96, 5);
    public static readonly int[][] KentikuNinki        = JTool.MakeArray<int[][]>(96, 5);

    public static readonly short[][] KentikuShort = JTool.MakeArray<short[][]>(96, 4);
    public static readonly int[][][] KentikuKenkyu = JTool.MakeArray<int[][][]>(96, 5, 5);
    public static readonly short[][][] KentikuSeikaku = JTool.MakeArray<short[][][]>(96, 5, 5);

    public static int KentikuMax;
}
