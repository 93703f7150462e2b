using static java.util.JTool;

namespace form;

/// <summary>The campus map, the camera over it, the cursor, and what is being built.</summary>
public partial class GameForm
{
    public static int MapMaxX = 20;  // used width
    public static int MapMaxY = 20;  // used height

    public static readonly sbyte[][] MapIndex  = MakeArray<sbyte[][]>(32, 32);  // a Ground
    public static readonly sbyte[][] MapTakasa = MakeArray<sbyte[][]>(32, 32);  // height level x 20 + slope code
    public static readonly short[][] MapData   = MakeArray<short[][]>(32, 32);  // tile; on a facility its slot
    public static readonly int[][]   TTakasa   = MakeArray<int[][]>(32, 32);    // heights while land is raised or lowered

    public static int TTakaOK;
    public static int KentikuStep;      // 0 before a range has its first corner
    public static int KentikuX;         // first corner
    public static int KentikuY;
    public static int KentikuX2;        // second corner
    public static int KentikuY2;
    public static int KentikuAddLevel;  // level of the next row of the level table

    // The camera.
    public static int CameraX;               // map pixel at the left edge of the view
    public static int CameraY;               // map pixel at its top
    public static int CameraZenkaiY;
    public static int MapDrawFlag;           // 0 has the ground layer drawn anew
    public static int CameraZenkaiX = -240;  // a start value that no camera position has
    public static int DisplayX      = 240;   // view in map pixels when the ground was last drawn
    public static int DisplayY      = 240;
    public static int GameWidth;             // view in map pixels
    public static int GameHeight;
    public static int VIEW_W        = 240;   // view in layout pixels
    public static int VIEW_H        = 240;

    // The cursor.
    public static int PointX;             // cursor cell
    public static int PointY;
    public static int PointerMode;        // a CursorMode
    public static int PointerIndex;       // type id that is built
    public static int PointerTime;        // above 0 while the touched point shows
    public static int PointerX;           // cursor in map pixels
    public static int PointerY;
    public static int PointerZenkaiX;
    public static int PointerZenkaiY;
    public static int PointerTimeHuman;
    public static int PointerHuman = -1;  // person under the pointer, -1 none
    public static int PointerBill  = -1;  // facility under the pointer, -1 none
    public static int HosokuTime;
    public static int HosokuSX;
    public static int HosokuSY;
    public static int HosokuGX;
    public static int HosokuGY;

    public static int MarkedX      = -1;       // the cell that is marked for demolition
    public static int MarkedY      = -1;
    public static long MarkTime;               // and when that was done
    public static int ClearedType  = -1;       // type slot of the pond or facility that the hammer in hand demolished last
    public static int SearchedSite = -1;       // the building site that was last asked for a path to the gate: x << 8 | y
    public static bool IsSearchedSiteCutOff;   // and that there is none
    public static int BuiltSite    = -1;       // where the tool in hand has built last: x << 8 | y

    // The cloud over a demolished facility.
    public static int BombTime;
    public static int BombKatati;  // footprint of what blew up
    public static int BombX;
    public static int BombY;
}
