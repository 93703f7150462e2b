namespace form;

/// <summary>The campus map, the camera over it, the cursor, and what is being built.</summary>
public partial class GameForm
{
    // Used width and height of the 32 x 32 layers.
    public static int MapMaxX = 20;
    public static int MapMaxY = 20;

    // Layers, indexed [x][y]: kind of ground, height with slope, and the value that belongs to the kind.
    public static readonly sbyte[][] MapIndex  = JTool.MakeArray<sbyte[][]>(32, 32);
    public static readonly sbyte[][] MapTakasa = JTool.MakeArray<sbyte[][]>(32, 32);
    public static readonly short[][] MapData = JTool.MakeArray<short[][]>(32, 32);

    // Working copy of the heights while land is raised or lowered.
    public static readonly int[][] TTakasa = JTool.MakeArray<int[][]>(32, 32);

    public static int TTakaOK;

    // Build step and the two corners of a range.
    public static int KentikuStep;
    public static int KentikuX;
    public static int KentikuY;
    public static int KentikuX2;
    public static int KentikuY2;

    // Level that the next level row of the table build describes.
    public static int KentikuAddLevel;

    // MapDrawFlag 0 has the next frame draw the ground layer anew.
    public static int CameraX;
    public static int CameraY;
    public static int CameraZenkaiY;
    public static int MapDrawFlag;

    // Previous camera position; this start value is none that can occur.
    public static int CameraZenkaiX = -240;

    // Visible part of the campus in map pixels.
    public static int DisplayX = 240;
    public static int DisplayY = 240;

    // View size in map pixels, set by the renderer.
    public static int GameWidth;
    public static int GameHeight;

    // View size in screen pixels.
    public static int VIEW_W = 240;
    public static int VIEW_H = 240;

    // Cursor cell and pointer. PointerMode: 0 free, 1 build (type id in PointerIndex), 2 following PointerHuman.
    public static int PointX;
    public static int PointY;
    public static int PointerMode;
    public static int PointerIndex;
    public static int PointerTime;
    public static int PointerX;
    public static int PointerY;
    public static int PointerZenkaiX;
    public static int PointerZenkaiY;
    public static int PointerTimeHuman;

    // Person and facility under the pointer; -1 none.
    public static int PointerHuman = -1;
    public static int PointerBill  = -1;

    public static int HosokuTime;
    public static int HosokuSX;
    public static int HosokuSY;
    public static int HosokuGX;
    public static int HosokuGY;

    // The cloud over a demolished facility.
    public static int BombTime;
    public static int BombKatati;
    public static int BombX;
    public static int BombY;
}
