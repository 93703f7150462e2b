namespace form;

/// <summary>The acted scenes with their walkers, and the animation of the title screen.</summary>
public partial class GameForm
{
    public static int SceneMode;
    public static int SceneGraph;
    public static int SceneTime;
    public static int SceneHome;
    public static int SceneTimeNow;
    public static int SceneTimeMax;
    public static int SceneCount;
    public static int SceneGokaku;
    public static int SceneKouchoLeft;
    public static int SceneKouchoRight;
    public static int SceneHumanBack;
    public static int SceneZenmenHumanY;
    public static int SceneArchLeft;
    public static int SceneArchRight;
    public static int SceneStringMode;
    public static int SceneStringTime;
    public static int HumanSceneMax;

    public static string SceneStringMemo = "";

    // Walkers of the scene.
    public static readonly int[] HumanSceneX          = new int[32];
    public static readonly int[] HumanSceneY          = new int[32];
    public static readonly int[] HumanScenePX         = new int[32];
    public static readonly int[] HumanScenePY         = new int[32];
    public static readonly int[] HumanSceneFaceG      = new int[32];
    public static readonly int[] HumanSceneBodyG      = new int[32];
    public static readonly int[] HumanSceneMode       = new int[32];
    public static readonly int[] HumanSceneTime       = new int[32];
    public static readonly int[] HumanSceneFukiIndex  = new int[32];
    public static readonly int[] HumanSceneFukiY      = new int[32];
    public static readonly int[] HumanSceneFukiTime   = new int[32];
    public static readonly int[] HumanSceneFukiMode   = new int[32];
    public static readonly int[] HumanSceneFukiPlus   = new int[32];
    public static readonly int[] HumanSceneDegree     = new int[32];
    public static readonly int[] HumanSceneDirecAnime = new int[32];
    public static readonly int[] HumanSceneAnime      = new int[32];
    public static readonly int[] HumanSceneWalk       = new int[32];
    public static readonly int[] HumanSceneHuman      = new int[32];
    public static readonly int[] HumanSceneSpot       = new int[32];
    public static readonly int[] HumanSceneSpeed      = new int[32];
    public static readonly int[] SceneSpot            = new int[32];

    public static readonly int[][] HumanSceneUpTime = JTool.MakeArray<int[][]>(32, 5);

    public static int TitleTime;
    public static int TitleCMTime;
    public static int TitleCMMode;
    public static int TitleMenuTime;

    public static int TitleStringY = 600;

    // Falling petals.
    public static readonly int[] TitleSakuraX      = new int[20];
    public static readonly int[] TitleSakuraY      = new int[20];
    public static readonly int[] TitleSakuraPowerX = new int[20];
    public static readonly int[] TitleSakuraPowerY = new int[20];
    public static readonly int[] TitleSakuraTime   = new int[20];
    public static readonly int[] TitleSakuraOmote  = new int[20];

    // Walking figures.
    public static readonly int[] TitleHumanTime  = new int[8];
    public static readonly int[] TitleHumanX     = new int[8];
    public static readonly int[] TitleHumanY     = new int[8];
    public static readonly int[] TitleHumanMode  = new int[8];
    public static readonly int[] TitleHumanAnime = new int[8];
    public static readonly int[] TitleHumanFace  = new int[8];
    public static readonly int[] TitleHumanBody  = new int[8];
}
