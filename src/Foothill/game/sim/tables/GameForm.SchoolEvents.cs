namespace form;

/// <summary>School events and the calendar that places them in the school year.</summary>
public partial class GameForm
{
    public static readonly string[] GyouziName = new string[64];

    public static readonly int[] GyouziPoint      = new int[64];
    public static readonly int[] GyouziPointIndex = new int[64];
    public static readonly int[] GyouziScene      = new int[64];
    public static readonly int[] GyouziDay        = new int[64];
    public static readonly int[] GyouziYusen      = new int[64];
    public static readonly int[] GyouziGraph      = new int[64];

    public static int GyouziMax;
    public static int GyouziIndex;

    public static readonly int[] CalenList = new int[256];

    public static readonly int[] CalenGyouziPoint = new int[128];

    public static readonly sbyte[] CalenEnabled = new sbyte[128];
    public static readonly sbyte[] CalenDay     = new sbyte[128];
    public static readonly sbyte[] CalenRest    = new sbyte[128];

    public static int CalenListMax;
    public static int CalenIndex;
}
