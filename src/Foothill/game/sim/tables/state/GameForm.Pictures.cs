namespace form;

/// <summary>Pictures that the boot loader and the change of season put in place; the game draws from them.</summary>
public partial class GameForm
{
    public static Image            imgMoriv       = null!;
    public static Image            imgDataIcon    = null!;
    public static Image            imgCursorNo    = null!;
    public static Image            imgCMIcon      = null!;
    public static Image            imgCMMorivClub = null!;
    public static Image            imgDestruct    = null!;
    public static Image            imgGariben     = null!;
    public static Image            imgFuki        = null!;
    public static Image            imgMain        = null!;
    public static Image            imgInterface   = null!;
    public static Image            imgKouzi       = null!;
    public static Image            imgFire        = null!;
    public static Image            imgGrass       = null!;
    public static Image            imgFence       = null!;
    public static Image            imgYorokobi    = null!;
    public static Image            imgHumanBack   = null!;
    public static Image            imgSeason      = null!;
    public static readonly Image[] imgAnimal      = new Image[8];
    public static readonly Image[] imgRoad        = new Image[6];

    // Facility sheets.
    public static readonly Image[] imgBill = new Image[64];
    public static readonly Image[] imgFace = new Image[4];

    // Sheets of people, one a body look.
    public static readonly Image[] imgBody  = new Image[64];
    public static readonly Image[] imgEvent = new Image[4];

    // Numbers of the picture sets now loaded; -1 none, so that the next request loads afresh.
    public static readonly int[] IndexImgEvent  = [-1, -1];
    public static int            IndexImgSeason = -1;
    public static int            IndexImgGrass  = -1;
    public static int            IndexImgRoad1  = -1;
    public static int            IndexImgRoad2  = -1;
    public static int            IndexImgRoad3  = -1;

    // How many pictures the boot loader takes from each archive; of facilities it takes all.
    public const int DDBodyMax = 62;
    public const int DDRoadMax = 6;

    // Upper ends of the selectors in the developer windows.
    public const int DDBGM     = 11;
    public const int DDSE      = 15;
    public const int DDFaceMax = 84;
}
