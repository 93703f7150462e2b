namespace form;

/// <summary>Where the season sheets hold what is laid over the ground. The program that draws them shares this file.</summary>
internal static class DressingSheet
{
    /// <summary>The corners of a cell; a set of them is the column of a patch.</summary>
    public const int Top = 1, Right = 2, Bottom = 4, Left = 8, AllCorners = 15;

    /// <summary>Kinds of patches. Each has a row for the black and one for the white cells of a chessboard, over which its rim
    /// runs on.</summary>
    public const int LushPatch = 0, PalePatch = 1, DeepWater = 2, Sand = 3, DryGrass = 4, Scree = 5, Moss = 6, Clover = 7,
        FieldFlowers = 8, ParkFlowers = 9, BorderFlowers = 10, Swaths = 11, BrookBed = 12, GardenWalk = 13, PatchKinds = 14;

    public const int PatchRows = 2, PatchesY = 654;

    /// <summary>Rows of small things. Each stands on the middle of its lower edge.</summary>
    public const int Blades = 0, Flowers = 1, Stones = 2, Ripples = 3, Reeds = 4, OnLawn = 5, OnPath = 6, Dandelions = 7,
        Flotsam = 8, TallGrass = 9, Blooms = 10, Ferns = 11, Lavender = 12, Boulders = 13, Shrubs = 14, Cushions = 15,
        Daisies = 16;

    public const int ThingWidth = 20, ThingHeight = 20, ThingsInRow = 8;

    /// <summary>The cut through the land below its near edges: a row for either side, each piece one cell side long. A piece
    /// begins one level above the cell's outer corner.</summary>
    public const int CutWidth = 30, CutHeight = 62;

    /// <summary>Columns of the cut: turf that is level, higher at the outer or at the near corner; water; the earth below them, a
    /// level high; the rock at the bottom. The last two come in several looks.</summary>
    public const int LevelTurf = 0, OuterTurf = 1, NearTurf = 2, WaterCut = 3, Earth = 4, Rock = 7, CutLooks = 3;

    /// <summary>The scenery round the campus, by the letters that the plans of the towns use. The last 29 rows of a picture are
    /// its cell.</summary>
    public const string SceneryLetters = "XYCVWKJBLZREDPTFGOHIMSNQAU12345678fgopbcwymnhsrd90jkvlex";

    public const int SceneryHeight = 72;

    /// <summary>Pieces that lie over those of another sheet and are arranged like them: sandy banks for the ponds, and the
    /// light of one level of height for the slopes.</summary>
    public static readonly (int X, int Y) Beaches = (660, 0), SlopeLight = (120, 0);

    /// <summary>The light of one level of height on a flat cell.</summary>
    public static readonly (int X, int Y) FlatLight = (60, 128);

    /// <summary>What lies on the paving; it is empty but in winter.</summary>
    public static readonly (int X, int Y) Frost = (840, 128);

    /// <summary>A figure of bricks that is set into wide paving.</summary>
    public static readonly (int X, int Y) Inlay = (900, 128);

    /// <summary>The sides of a cell, as steps to its neighbours.</summary>
    public static readonly (int X, int Y)[] Sides = [(-1, 0), (0, -1), (1, 0), (0, 1)];

    public static (int X, int Y) Kerb(int side) => (120 + 60 * side, 128);

    /// <summary>A tongue of land that reaches into a pond from a side.</summary>
    public static (int X, int Y) Spit(int side, bool isSand) => ((isSand ? 600 : 360) + 60 * side, 128);

    public static (int X, int Y) Patch(int kind, int corners, int x, int y) =>
        (60 * corners, PatchesY + 29 * (PatchRows * kind + (x + y) % 2));

    public static (int X, int Y) Thing(int row, int number) =>
        (ThingWidth * (row / 3 * ThingsInRow + number), 594 + ThingHeight * (row % 3));

    /// <summary>The banks that break out of slopes, arranged like those. They too run on over a chessboard.</summary>
    public static (int X, int Y) Banks(bool isRock, int x, int y) => ((isRock ? 480 : 0) + 240 * ((x + y) % 2), 186);

    public static (int X, int Y) Cut(int column, bool isRight) => (360 + CutWidth * column, isRight ? CutHeight : 0);

    public static (int X, int Y) Scenery(char letter)
    {
        int number = SceneryLetters.IndexOf(letter);
        return (60 * (number % 16), 306 + SceneryHeight * (number / 16));
    }
}
