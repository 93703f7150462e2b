using static form.GameForm;

namespace form;

/// <summary>Raises land in the working copy TTakasa and keeps the landscape smooth: the cells around get slopes, and gaps too
/// narrow for slopes rise along. TTakaOK counts the cells that cannot.</summary>
internal static class Terrain
{
    private const int HighestToRaise = 59;

    private static readonly (int X, int Y)[] StraightSteps = [(1, 0), (-1, 0), (0, 1), (0, -1)];
    private static readonly (int X, int Y)[] DiagonalSteps = [(1, -1), (-1, 1), (1, 1), (-1, -1)];

    private static readonly (int X, int Y)[] KnightMoves =
        [(-2, -1), (-1, -2), (-1, 2), (1, 2), (2, 1), (2, -1), (1, -2), (-2, 1)];

    /// <summary>Whether raising a cell would succeed.</summary>
    public static bool CanRaise(int x, int y)
    {
        BeginWork();
        Raise(x, y);
        return TTakaOK == 0;
    }

    /// <summary>Makes the working copy anew.</summary>
    public static void BeginWork()
    {
        for (int x = 0; x < TTakasa.Length; x++)
        {
            for (int y = 0; y < TTakasa[x].Length; y++)
                TTakasa[x][y] = MapTakasa[x][y];
        }

        TTakaOK = 0;
    }

    public static void Raise(int X, int Y)
    {
        if (TakasaSyuui(X, Y) < 9 || TTakasa[X][Y] > HighestToRaise)
        {
            TTakaOK++;
            return;
        }

        int level = WorkLevel(X, Y) + 1;
        TTakasa[X][Y] = level * Cells.LevelSize;
        SlopeAround(X, Y, level);
        CloseStraightGaps(X, Y, level);
        CloseKnightGaps(X, Y, level);
        CloseDiagonalGaps(X, Y, level);
    }

    /// <summary>Gives the lower neighbours their slopes. A later rule replaces what an earlier one gave.</summary>
    private static void SlopeAround(int X, int Y, int level)
    {
        if (Low(0, 1))
            Slope(0, 1, 1);
        if (Low(0, 1) && Low(1, 1) && Low(0, 2) && !Low(-1, 1))
            Slope(0, 1, 6);
        if (Low(0, 1) && Low(-1, 1) && Low(0, 2) && !Low(1, 1))
            Slope(0, 1, 10);

        if (Low(1, 0))
            Slope(1, 0, 2);
        if (Low(1, 0) && Low(1, 1) && Low(2, 0) && !Low(1, -1))
            Slope(1, 0, 6);
        if (Low(1, 0) && Low(1, -1) && Low(2, 0) && !Low(1, 1))
            Slope(1, 0, 9);

        if (Low(0, -1) && Low(1, -1) && Low(-1, -1))
            Slope(0, -1, 3);
        if (Low(0, -1) && Low(-1, -1) && Low(0, -2) && !Low(1, -1))
            Slope(0, -1, 11);
        if (Low(0, -1) && Low(1, -1) && Low(0, -2) && !Low(-1, -1))
            Slope(0, -1, 9);

        if (Low(-1, 0) && Low(-1, -1) && Low(-1, 1))
            Slope(-1, 0, 4);
        if (Low(-1, 0) && Low(-1, -1) && Low(-2, 0) && !Low(-1, 1))
            Slope(-1, 0, 11);
        if (Low(-1, 0) && Low(-1, 1) && Low(-2, 0) && !Low(-1, -1))
            Slope(-1, 0, 10);

        if (Low(0, 1) && Low(1, 0) && Low(1, 1))
            Slope(1, 1, 5);
        if (Low(1, -1) && Low(1, 0) && Low(0, -1))
            Slope(1, -1, 7);
        if (Low(-1, 1) && Low(-1, 0) && Low(0, 1))
            Slope(-1, 1, 8);
        if (Low(-1, -1) && Low(-1, 0) && Low(0, -1))
            Slope(-1, -1, 12);

        bool Low(int dx, int dy) => WorkLevel(X + dx, Y + dy) < level;

        void Slope(int dx, int dy, int code)
        {
            if (Cells.IsStored(X + dx, Y + dy))
                TTakasa[X + dx][Y + dy] = WorkLevel(X + dx, Y + dy) * Cells.LevelSize + code;
        }
    }

    /// <summary>A single lower cell between this one and another as high rises.</summary>
    private static void CloseStraightGaps(int X, int Y, int level)
    {
        foreach ((int dx, int dy) in StraightSteps)
        {
            if (WorkLevel(X + 2 * dx, Y + 2 * dy) >= level && WorkLevel(X + dx, Y + dy) < level)
                Raise(X + dx, Y + dy);
        }
    }

    /// <summary>So does one of the two cells on the way to a high cell at a knight's move.</summary>
    private static void CloseKnightGaps(int X, int Y, int level)
    {
        foreach ((int farX, int farY) in KnightMoves)
        {
            // The way leads over the cell straight ahead and the one diagonally ahead.
            int sideX = X + farX / 2, sideY = Y + farY / 2;
            int cornerX = X + Math.Sign(farX), cornerY = Y + Math.Sign(farY);
            int side = WorkLevel(sideX, sideY), corner = WorkLevel(cornerX, cornerY);
            if (WorkLevel(X + farX, Y + farY) < level || side == level || corner == level)
                continue;

            if (side < level && TakasaSyuui(sideX, sideY) == 9)
                Raise(sideX, sideY);
            else if (corner < level && TakasaSyuui(cornerX, cornerY) == 9)
                Raise(cornerX, cornerY);
            else
                TTakaOK++;
        }
    }

    /// <summary>And the cell between two high ones on a diagonal, unless a way around it is as high.</summary>
    private static void CloseDiagonalGaps(int X, int Y, int level)
    {
        foreach ((int dx, int dy) in DiagonalSteps)
        {
            if (WorkLevel(X + 2 * dx, Y + 2 * dy) < level || WorkLevel(X + dx, Y + dy) >= level
                || WorkLevel(X + dx, Y) == level && WorkLevel(X + 2 * dx, Y + dy) == level
                || WorkLevel(X, Y + dy) == level && WorkLevel(X + dx, Y + 2 * dy) == level)
                continue;

            if (TakasaSyuui(X + dx, Y + dy) == 9)
                Raise(X + dx, Y + dy);
            else
                TTakaOK++;
        }
    }

    /// <summary>The level in the working copy. Beyond the map lies free ground of level 0.</summary>
    public static int WorkLevel(int x, int y) => Cells.IsStored(x, y) ? TTakasa[x][y] / Cells.LevelSize : 0;
}
