namespace form;

/// <summary>All that stands or walks on the campus as a picture: 512 parallel slots, free while ObjecEnabled is 0.
/// Setting ObjecRefresh to 1 has the drawing order made anew. And the lists that windows fill with slot numbers.</summary>
public partial class GameForm
{
    // ObjecSyurui: 1 further part of a facility, 2 facility, 3 wall, 4 fence.
    public static readonly sbyte[] ObjecEnabled = new sbyte[512];
    public static readonly sbyte[] ObjecSyurui  = new sbyte[512];
    public static readonly sbyte[] ObjecVisible = new sbyte[512];

    // Drawing order, owners, and the picture: position, source rectangle, depth offset.
    public static readonly short[] ObjecUpDown  = new short[512];
    public static readonly short[] ObjecHuman   = new short[512];
    public static readonly short[] ObjecKentiku = new short[512];
    public static readonly short[] ObjecBill    = new short[512];
    public static readonly short[] ObjecX       = new short[512];
    public static readonly short[] ObjecY       = new short[512];
    public static readonly short[] ObjecCX      = new short[512];
    public static readonly short[] ObjecCY      = new short[512];
    public static readonly short[] ObjecTX      = new short[512];
    public static readonly short[] ObjecTY      = new short[512];
    public static readonly short[] ObjecWX      = new short[512];
    public static readonly short[] ObjecWY      = new short[512];
    public static readonly short[] ObjecSY      = new short[512];

    public static readonly int[] ObjecSound = new int[512];

    // Six balloon lines an object: ticks shown, what it shows, and a number beside it.
    public static readonly short[][] ObjecFukidasiTime  = JTool.MakeArray<short[][]>(512, 6);
    public static readonly short[][] ObjecFukidasiIndex = JTool.MakeArray<short[][]>(512, 6);
    public static readonly int[][] ObjecFukidasiPlus = JTool.MakeArray<int[][]>(512, 6);

    public static int ObjecGenkai;
    public static int ObjecMax;
    public static int ObjecRefresh;
    public static int ObjecIndex;
    public static int ObjecFukiNow;

    public static readonly int[] TList = new int[5120];

    public static readonly int[] TParaHumanList = new int[512];
    public static readonly int[] TClassList     = new int[512];
    public static readonly int[] List           = new int[512];
    public static readonly int[] SeitoList      = new int[512];
    public static readonly int[] FriendList     = new int[512];

    // Replaced by the list of people that a window asks for.
    public static int[] CallList = new int[512];

    public static int TParaHumanListMax;
    public static int TClassListMax;
    public static int TListMax;
    public static int ListMax;
    public static int SeitoListMax;
    public static int FriendListMax;
    public static int CallListMax;
}
