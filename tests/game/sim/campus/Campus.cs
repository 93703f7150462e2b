using Tests.game.sim.tables;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.campus;

/// <summary>A flat, empty campus with fresh tables; funds and time as at the start of a game.</summary>
public abstract class Campus : IDisposable
{
    protected Campus()
    {
        GameState.AtStart.Restore();
        FreshTables.Build();
        (MapMaxX, MapMaxY) = (28, 26);
        for (int x = 0; x < MapMaxX; x++)
            Array.Fill(MapData[x], (short)1, 0, MapMaxY);
    }

    public virtual void Dispose() => GameState.AtStart.Restore();

    /// <summary>Places a facility at once and answers its slot.</summary>
    protected static int Place(int type, int x, int y)
    {
        Assert.Equal(0, SimKentiku(type, x, y, 0, 1));
        return BillIndex;
    }

    /// <summary>Lays the surface that the tool of a type lays on a row of cells.</summary>
    protected static void Pave(int kind, int fromX, int toX, int y)
    {
        for (int x = fromX; x <= toX; x++)
            SimMyRoad(x, y, kind, 0);
    }

    protected static string Notice => MessageText[0];

    /// <summary>The tiles of a row of cells.</summary>
    protected static int[] Row(int fromX, int toX, int y)
    {
        int[] row = new int[toX - fromX + 1];
        for (int i = 0; i < row.Length; i++)
            row[i] = MapData[fromX + i][y];
        return row;
    }
}
