namespace form;

/// <summary>Land is raised and lowered by levels, and lifts those who walk on it.</summary>
public partial class GameForm
{
    /// <summary>Raises (0) or lowers (1) a cell by one level. Lowering leaves the neighbours alone.
    /// <paramref name="TSaiki"/> is 1 when the routine raises a neighbour itself. TTakaOK is 0 afterwards if the land
    /// changed as asked.</summary>
    public static void SimTakasa(int TX, int TY, int TMode, int TSaiki)
    {
        if (TSaiki != 0)
        {
            Terrain.Raise(TX, TY);
            return;
        }

        Terrain.BeginWork();
        if (TMode == 0)
            Terrain.Raise(TX, TY);
        else if (TMode == 1)
            TTakasa[TX][TY] = TTakasa[TX][TY] >= Cells.LevelSize ? TTakasa[TX][TY] - Cells.LevelSize : 0;
        if (TTakaOK != 0)
            return;

        for (int x = 0; x < MapMaxX; x++)
        {
            for (int y = 0; y < MapMaxY; y++)
                MapTakasa[x][y] = (sbyte)TTakasa[x][y];
        }
    }

    /// <summary>9 when the cell and its eight neighbours are free ground and none of them lies lower.</summary>
    public static int TakasaSyuui(int TX, int TY)
    {
        int level = Terrain.WorkLevel(TX, TY);
        int count = 0;
        for (int x = TX - 1; x <= TX + 1; x++)
        {
            for (int y = TY - 1; y <= TY + 1; y++)
            {
                if ((!Cells.IsStored(x, y) || MapIndex[x][y] == Ground.Free) && Terrain.WorkLevel(x, y) >= level)
                    count++;
            }
        }

        return count;
    }

    /// <summary>How far up (below 0) the ground under a person lifts the figure, in pixels.</summary>
    public static int TakasaY(int THumanIndex)
    {
        int x = HumanX[THumanIndex], y = HumanY[THumanIndex];
        sbyte height = MapTakasa[x / Cells.Units][y / Cells.Units];
        int ground = -Cells.LevelHeight * (height / Cells.LevelSize);
        return (height % Cells.LevelSize) switch
        {
            1 => ground - (Cells.Units - y % Cells.Units) / 40,
            2 => ground - (Cells.Units - x % Cells.Units) / 40,
            3 => ground - y % Cells.Units / 40,
            4 => ground - x % Cells.Units / 40,
            _ => ground,
        };
    }
}
