namespace form;

/// <summary>Combinations: facilities that strengthen each other when they stand close together.</summary>
public partial class GameForm
{
    public static readonly string[] SenmonName = new string[32];

    public static readonly int[] SenmonPoint      = new int[32];
    public static readonly int[] SenmonPointIndex = new int[32];

    public static readonly int[][] SenmonUpKenkyu  = JTool.MakeArray<int[][]>(32, 4);
    public static readonly int[][] SenmonUpSeikaku = JTool.MakeArray<int[][]>(32, 4);

    // Combinations known; kept across games.
    public static readonly sbyte[] SenmonEnabled = new sbyte[32];

    // The facility types of a combination.
    public static readonly sbyte[][] SenmonKentikuP = JTool.MakeArray<sbyte[][]>(32, 4);

    public static int SenmonMax;
    public static int SenmonListMax;

    // 1 asks for a new search of the combinations; the next tick runs it.
    public static int SenmonMode;

    public static readonly int[] SenmonList = new int[32];

    public static readonly short[] SenmonPointList = new short[32];
}
