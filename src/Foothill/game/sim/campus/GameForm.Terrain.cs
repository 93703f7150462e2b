namespace form;

/// <summary>Land is raised and lowered by levels. Raising keeps the landscape smooth: the cells around get slopes, and gaps too
/// narrow for slopes rise along. If one of them cannot, nothing changes.</summary>
public partial class GameForm
{
    private const int HighestToRaise = 59;

    /// <summary>Raises (0) or lowers (1) a cell by one level. Lowering leaves the neighbours alone.
    /// <paramref name="TSaiki"/> is 1 when the routine raises a neighbour itself. TTakaOK is 0 afterwards if the land
    /// changed as asked.</summary>
    public static void SimTakasa(int TX, int TY, int TMode, int TSaiki)
    {
        if (TSaiki != 0)
        {
            Raise(TX, TY);
            return;
        }

        for (var x = 0; x < TTakasa.Length; x++)
        {
            for (var y = 0; y < TTakasa[x].Length; y++)
                TTakasa[x][y] = MapTakasa[x][y];
        }

        TTakaOK = 0;
        if (TMode == 0)
            Raise(TX, TY);
        else if (TMode == 1)
            TTakasa[TX][TY] = TTakasa[TX][TY] >= LevelSize ? TTakasa[TX][TY] - LevelSize : 0;
        if (TTakaOK != 0)
            return;

        for (var x = 0; x < MapMaxX; x++)
        {
            for (var y = 0; y < MapMaxY; y++)
                MapTakasa[x][y] = (sbyte)TTakasa[x][y];
        }
    }

    /// <summary>9 when the cell and its eight neighbours are free ground and none of them lies lower.</summary>
    public static int TakasaSyuui(int TX, int TY)
    {
        var level = WorkLevel(TX, TY);
        var count = 0;
        for (var x = TX - 1; x <= TX + 1; x++)
        {
            for (var y = TY - 1; y <= TY + 1; y++)
            {
                if ((!IsStored(x, y) || MapIndex[x][y] == Ground.Free) && WorkLevel(x, y) >= level)
                    count++;
            }
        }
        return count;
    }

    /// <summary>How far up (below 0) the ground under a person lifts the figure, in pixels.</summary>
    public static int TakasaY(int THumanIndex)
    {
        int x = HumanX[THumanIndex], y = HumanY[THumanIndex];
        var height = MapTakasa[x / 600][y / 600];
        var ground = -15 * (height / LevelSize);
        return (height % LevelSize) switch
        {
            1 => ground - (600 - y % 600) / 40,
            2 => ground - (600 - x % 600) / 40,
            3 => ground - y % 600 / 40,
            4 => ground - x % 600 / 40,
            _ => ground,
        };
    }

    private static void Raise(int X, int Y)
    {
        if (TakasaSyuui(X, Y) < 9 || TTakasa[X][Y] > HighestToRaise)
        {
            TTakaOK++;
            return;
        }

        var level = WorkLevel(X, Y) + 1;
        TTakasa[X][Y] = level * LevelSize;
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
            if (IsStored(X + dx, Y + dy))
                TTakasa[X + dx][Y + dy] = WorkLevel(X + dx, Y + dy) * LevelSize + code;
        }
    }

    /// <summary>A single lower cell between this one and another as high rises.</summary>
    private static void CloseStraightGaps(int X, int Y, int level)
    {
        foreach (var (dx, dy) in StraightSteps)
        {
            if (WorkLevel(X + 2 * dx, Y + 2 * dy) >= level && WorkLevel(X + dx, Y + dy) < level)
                Raise(X + dx, Y + dy);
        }
    }

    /// <summary>So does one of the two cells on the way to a high cell at a knight's move.</summary>
    private static void CloseKnightGaps(int X, int Y, int level)
    {
        foreach (var (farX, farY) in KnightMoves)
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
        foreach (var (dx, dy) in DiagonalSteps)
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
    private static int WorkLevel(int x, int y) => IsStored(x, y) ? TTakasa[x][y] / LevelSize : 0;

    private static readonly (int X, int Y)[] StraightSteps = [(1, 0), (-1, 0), (0, 1), (0, -1)];
    private static readonly (int X, int Y)[] DiagonalSteps = [(1, -1), (-1, 1), (1, 1), (-1, -1)];

    private static readonly (int X, int Y)[] KnightMoves =
        [(-2, -1), (-1, -2), (-1, 2), (1, 2), (2, 1), (2, -1), (1, -2), (-2, 1)];
}
