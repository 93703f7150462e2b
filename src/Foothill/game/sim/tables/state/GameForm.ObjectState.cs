using static java.util.JTool;

namespace form;

/// <summary>All that stands or walks on the campus as a picture: 512 parallel slots, free while ObjecEnabled is 0.
/// Setting ObjecRefresh to 1 has the drawing order made anew. And the lists that windows fill with slot numbers.</summary>
public partial class GameForm
{
    public static readonly sbyte[] ObjecEnabled = new sbyte[512];  // 1 in use, 0 free
    public static readonly sbyte[] ObjecSyurui  = new sbyte[512];  // an ObjectKind
    public static readonly sbyte[] ObjecVisible = new sbyte[512];  // 1 drawn
    public static readonly short[] ObjecUpDown  = new short[512];  // drawing order, back to front
    public static readonly short[] ObjecHuman   = new short[512];  // owner: person
    public static readonly short[] ObjecKentiku = new short[512];  // owner: facility type
    public static readonly short[] ObjecBill    = new short[512];  // owner: placed facility
    public static readonly short[] ObjecX       = new short[512];  // place on the map in pixels
    public static readonly short[] ObjecY       = new short[512];
    public static readonly short[] ObjecCX      = new short[512];  // source in the sheet
    public static readonly short[] ObjecCY      = new short[512];
    public static readonly short[] ObjecTX      = new short[512];  // cell of a wall or fence
    public static readonly short[] ObjecTY      = new short[512];  // cell, or source y of a building site
    public static readonly short[] ObjecWX      = new short[512];  // size
    public static readonly short[] ObjecWY      = new short[512];
    public static readonly short[] ObjecSY      = new short[512];  // sorted by ObjecY + ObjecSY
    public static readonly int[]   ObjecSound   = new int[512];    // sound to play when next drawn, -1 none

    // Six balloon lines an object: ticks shown, what it shows, and a number beside it.
    public static readonly short[][] ObjecFukidasiTime  = MakeArray<short[][]>(512, 6);  // age in ticks, 0 none
    public static readonly short[][] ObjecFukidasiIndex = MakeArray<short[][]>(512, 6);  // what it shows
    public static readonly int[][]   ObjecFukidasiPlus  = MakeArray<int[][]>(512, 6);  // number beside it

    public static int            ObjecGenkai;                     // 1 after a search found no free slot
    public static int            ObjecMax;                        // one past the highest slot used
    public static int            ObjecRefresh;                    // 1 has the drawing order made anew
    public static int            ObjecIndex;                      // slot of the last search, -1 none
    public static int            ObjecFukiNow;
    public static readonly int[] TList          = new int[5120];  // work list of a routine
    public static readonly int[] TParaHumanList = new int[512];
    public static readonly int[] TClassList     = new int[512];   // classrooms in class order
    public static readonly int[] List           = new int[512];   // rows of the open window
    public static readonly int[] SeitoList      = new int[512];   // students in class order
    public static readonly int[] FriendList     = new int[512];   // friends of the person shown
    public static int[]          CallList       = new int[512];   // people a window asked for; a fresh array each time
    public static int            TParaHumanListMax;
    public static int            TClassListMax;
    public static int            TListMax;
    public static int            ListMax;
    public static int            SeitoListMax;
    public static int            FriendListMax;
    public static int            CallListMax;
}
