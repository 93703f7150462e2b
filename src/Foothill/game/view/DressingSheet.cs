namespace form;

/// <summary>Where the season sheets hold what is laid over the ground. The program that draws them shares this file.</summary>
internal static class DressingSheet
{
    /// <summary>The corners of a cell; a set of them is the column of a patch.</summary>
    public const int Top = 1, Right = 2, Bottom = 4, Left = 8, AllCorners = 15;

    /// <summary>Kinds of patches. Each has a row of cells for every place in a block of two by two, over which its rim runs on.
    /// </summary>
    public const int LushPatch = 0, PalePatch = 1, DeepWater = 2, PatchRows = 4, PatchesY = 186;

    /// <summary>Rows of small things. Each stands on the middle of its lower edge.</summary>
    public const int Blades = 0, Flowers = 1, Stones = 2, Ripples = 3, Reeds = 4, OnLawn = 5, OnPath = 6;

    public const int ThingsX = 120, ThingWidth = 20, ThingHeight = 16, ThingsInRow = 8;

    /// <summary>The cut through the land below the near edges of the campus: a row for either side, each piece one cell side
    /// long. A piece begins one level above the cell's outer corner.</summary>
    public const int CutsX = 280, CutWidth = 30, CutHeight = 62;

    /// <summary>Columns of the cut: turf that is level, higher at the outer or at the near corner; water; the earth below them, a
    /// level high; the rock at the bottom. The last two come in several looks.</summary>
    public const int LevelTurf = 0, OuterTurf = 1, NearTurf = 2, WaterCut = 3, Earth = 4, Rock = 7, CutLooks = 3;

    public static (int X, int Y) Patch(int kind, int corners, int x, int y) =>
        (60 * corners, PatchesY + 29 * (PatchRows * kind + x % 2 + y % 2 * 2));

    public static (int X, int Y) Thing(int row, int number) => (ThingsX + ThingWidth * number, ThingHeight * row);

    public static (int X, int Y) Cut(int column, bool isRight) => (CutsX + CutWidth * column, isRight ? CutHeight : 0);
}
