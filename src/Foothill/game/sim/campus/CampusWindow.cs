using static form.GameForm;

namespace form;

/// <summary>What lies in a block of four by four cells: finished facilities by type, and the ground that combinations ask
/// for.</summary>
internal sealed class CampusWindow
{
    private readonly int[] types_ = new int[96];
    private int slopes_, lawns_, waters_, plants_;

    /// <summary>Cells with finished facilities, plants included.</summary>
    public int FinishedCells { get; private set; }

    public void Look(int anchorX, int anchorY)
    {
        Array.Clear(types_);
        slopes_ = lawns_ = waters_ = plants_ = FinishedCells = 0;
        for (int x = anchorX - 2; x <= anchorX + 1; x++)
        {
            for (int y = anchorY - 2; y <= anchorY + 1; y++)
            {
                if (Cells.IsPlayable(x, y))
                    Add(x, y);
            }
        }
    }

    /// <summary>Whether a part of a combination is there. Any plant will do for a plant.</summary>
    public bool Has(int part) => part != 0 && KentikuMode[KentikuPointIndex[part]] switch
    {
        FacilityMode.Ordinary or FacilityMode.Pool => types_[part] >= 1,
        FacilityMode.Plant => plants_ >= 1,
        _ => part switch
        {
            FacilityId.Pond => waters_ >= 1,
            FacilityId.RaiseLand => slopes_ >= 1,
            FacilityId.Lawn => lawns_ >= 1,
            _ => false,
        },
    };

    private void Add(int x, int y)
    {
        if (Cells.SlopeCode(x, y) != 0)
            slopes_++;
        if (Surfaces.Joins(x, y, Ground.Walkable, TileFamily.Lawn))
            lawns_++;
        if (MapIndex[x][y] == Ground.Water)
            waters_++;
        if (MapIndex[x][y] != Ground.Facility || BillKouzi[MapData[x][y]] != 0)
            return;

        types_[Cells.TypeAt(x, y)]++;
        FinishedCells++;
        if (Facilities.ModeOf(MapData[x][y]) == FacilityMode.Plant)
            plants_++;
    }
}
