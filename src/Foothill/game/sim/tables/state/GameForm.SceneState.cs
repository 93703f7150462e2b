using static java.util.JTool;

namespace form;

/// <summary>The acted scenes with their walkers, and the animation of the title screen.</summary>
public partial class GameForm
{
    public static int    SceneMode;         // a SceneKind
    public static int    SceneGraph;        // picture set
    public static int    SceneTime;
    public static int    SceneHome;
    public static int    SceneTimeNow;      // steps so far
    public static int    SceneTimeMax;      // steps in all
    public static int    SceneCount;
    public static int    SceneGokaku;
    public static int    SceneKouchoLeft;   // 1 the principal stands at the left
    public static int    SceneKouchoRight;  // 1 the principal stands at the right
    public static int    SceneHumanBack;    // 1 people in the back row
    public static int    SceneZenmenHumanY;
    public static int    SceneArchLeft;
    public static int    SceneArchRight;
    public static int    SceneStringMode;
    public static int    SceneStringTime;
    public static int    HumanSceneMax;
    public static string SceneStringMemo = "";

    // Walkers of the scene.
    public static readonly int[] HumanSceneX          = new int[32];  // place in tenths of a pixel
    public static readonly int[] HumanSceneY          = new int[32];
    public static readonly int[] HumanScenePX         = new int[32];  // where the walker goes
    public static readonly int[] HumanScenePY         = new int[32];
    public static readonly int[] HumanSceneFaceG      = new int[32];  // face
    public static readonly int[] HumanSceneBodyG      = new int[32];  // body
    public static readonly int[] HumanSceneMode       = new int[32];  // state of the walker's script
    public static readonly int[] HumanSceneTime       = new int[32];  // frames in that state
    public static readonly int[] HumanSceneFukiIndex  = new int[32];  // what the balloon shows
    public static readonly int[] HumanSceneFukiY      = new int[32];  // extra height of the balloon
    public static readonly int[] HumanSceneFukiTime   = new int[32];  // frames it still shows, 0 none, -1 stays
    public static readonly int[] HumanSceneFukiMode   = new int[32];  // 0 phrase, 2 research points
    public static readonly int[] HumanSceneFukiPlus   = new int[32];  // points shown
    public static readonly int[] HumanSceneDegree     = new int[32];  // direction in degrees, 90 is up
    public static readonly int[] HumanSceneDirecAnime = new int[32];  // facing for this frame, 0 as walking
    public static readonly int[] HumanSceneAnime      = new int[32];  // pose
    public static readonly int[] HumanSceneWalk       = new int[32];  // step of the walk, 0 to 15
    public static readonly int[] HumanSceneHuman      = new int[32];  // person shown
    public static readonly int[] HumanSceneSpot       = new int[32];
    public static readonly int[] HumanSceneSpeed      = new int[32];  // 0 stands
    public static readonly int[] SceneSpot            = new int[32];

    public static readonly int[][] HumanSceneUpTime = MakeArray<int[][]>(32, 5);  // rise of the gain over the head, by subject

    // The title screen.
    public static int TitleTime;           // updates since the title came up
    public static int TitleCMTime;
    public static int TitleCMMode;
    public static int TitleMenuTime;       // updates since the last key
    public static int TitleStringY = 600;  // logo, tenths of a pixel above its place

    // Falling petals.
    public static readonly int[] TitleSakuraX      = new int[20];  // tenths of a pixel
    public static readonly int[] TitleSakuraY      = new int[20];
    public static readonly int[] TitleSakuraPowerX = new int[20];  // speed
    public static readonly int[] TitleSakuraPowerY = new int[20];
    public static readonly int[] TitleSakuraTime   = new int[20];  // age, 0 none
    public static readonly int[] TitleSakuraOmote  = new int[20];  // 0 behind the logo, 1 before it

    // Walking figures.
    public static readonly int[] TitleHumanTime  = new int[8];
    public static readonly int[] TitleHumanX     = new int[8];
    public static readonly int[] TitleHumanY     = new int[8];
    public static readonly int[] TitleHumanMode  = new int[8];
    public static readonly int[] TitleHumanAnime = new int[8];
    public static readonly int[] TitleHumanFace  = new int[8];
    public static readonly int[] TitleHumanBody  = new int[8];
}
