namespace form;

/// <summary>Task departments, each with its levels.</summary>
public partial class GameForm
{
    // By task level.
    public static readonly string[][] KadaiName = JTool.MakeArray<string[][]>(32, 6);

    public static readonly string[] KadaiMemo = new string[32];

    public static readonly int[] KadaiPoint       = new int[32];
    public static readonly int[] KadaiPointIndex  = new int[32];
    public static readonly int[] KadaiSippaiIndex = new int[32];

    public static readonly sbyte[] KadaiEnabled  = new sbyte[32];
    public static readonly sbyte[] KadaiLevelNow = new sbyte[32];
    public static readonly sbyte[] KadaiLevelMax = new sbyte[32];
    public static readonly sbyte[] KadaiGraph    = new sbyte[32];

    // By task level.
    public static readonly int[][] KadaiUpGessya = JTool.MakeArray<int[][]>(32, 6);

    // By task level: the trait levels and subject scores that a challenge asks for.
    public static readonly short[][][] KadaiUpPara = JTool.MakeArray<short[][][]>(32, 6, 4);
    public static readonly short[][][] KadaiKamoku = JTool.MakeArray<short[][][]>(32, 6, 5);

    public static int KadaiMax;
    public static int KadaiChosenMax;
    public static int KadaiIndex;
    public static int KadaiSuccessOK;
}
