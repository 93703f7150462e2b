using Cell = (int X, int Y);

namespace Playtest;

/// <summary>Where a facility is to stand, and the cells to pave so that people get there.</summary>
internal sealed record Site(int FacilityId, Cell Anchor, Cell[] Path);

/// <summary>The player's pencil copy of the campus, on which facilities and their paths are tried out.</summary>
internal sealed class Sketch
{
    private const int Side = 32, Unreached = 10_000;

    /// <summary>A step over ground that has to be paved first counts as so many on a path.</summary>
    private const int PavingSteps = 3;

    /// <summary>A facility may cut off so many cells beyond its own. More would wall the school in.</summary>
    private const int MostCellsLost = 3;

    private static readonly Cell[] Sides = [(1, 0), (-1, 0), (0, 1), (0, -1)];

    private readonly Use[,] uses_ = new Use[Side, Side];
    private readonly Cell[] doors_;
    private Reach reach_;

    public Sketch()
    {
        foreach ((int x, int y) in AllCells)
        {
            bool isFree = MapIndex[x][y] == Ground.Free && Cells.SlopeCode(x, y) <= Cells.LastRamp && Builder.CanAimAt((x, y));
            uses_[x, y] = Cells.IsWalkable(x, y) ? Use.Way : isFree ? Use.Free : Use.Taken;
        }

        int home = KaishaPListMax[FacilityId.FirstYearRoom] > 0 ? KaishaPList[FacilityId.FirstYearRoom][0] : GakuenBillKoumon;
        doors_ =
        [
            .. Beside(Covered(Facilities.IdOf(home), (BillPointX[home], BillPointY[home])))
                .Where(cell => Cells.IsWalkable(cell.X, cell.Y) && RoadSearch.ReachesMainGate(cell.X, cell.Y)),
        ];
        reach_ = Flood();
    }

    private enum Use : byte { Taken, Free, Way }

    public static IEnumerable<Cell> AllCells =>
        Enumerable.Range(0, Side * Side).Select(i => (X: i / Side, Y: i % Side)).Where(cell => Cells.IsPlayable(cell.X, cell.Y));

    public static Cell[] Shape(int facilityId) => Cells.Footprints[KentikuKatati[KentikuPointIndex[facilityId]]];

    /// <summary>How far the nearest cell around this one is from the first classroom.</summary>
    public int DistanceBeside(int x, int y) => Beside([(x, y)]).Min(reach_.To);

    /// <summary>Draws a facility in, as near to the first classroom as it fits; given a block, with a cell in that. Null when
    /// there is no room.</summary>
    public Site? Place(int facilityId, Block? block) => AllCells.Select(anchor => Covered(facilityId, anchor))
        .Where(cells => (block is not { } near || cells.Any(near.Holds)) && IsLevelAndFree(cells))
        .OrderBy(cells => Beside(cells).Min(reach_.To))
        .Select(cells => TryAt(facilityId, cells)).FirstOrDefault(site => site is not null);

    private static Cell[] Covered(int facilityId, Cell anchor) =>
        Array.ConvertAll(Shape(facilityId), cell => (anchor.X + cell.X, anchor.Y + cell.Y));

    private static IEnumerable<Cell> Beside(Cell[] cells) =>
        cells.SelectMany(cell => Sides.Select(side => (cell.X + side.X, cell.Y + side.Y))).Except(cells);

    private bool IsLevelAndFree(Cell[] cells) => cells.All(cell => uses_[cell.X, cell.Y] == Use.Free
        && Placement.CheckCell(cell.X, cell.Y, MapTakasa[cells[0].X][cells[0].Y]) == 0);

    private Site? TryAt(int facilityId, Cell[] cells)
    {
        Mark(cells, Use.Taken);
        Reach reach = Flood();
        Cell door = Beside(cells).MinBy(reach.To);
        if (reach.To(door) == Unreached || reach.Count < reach_.Count - cells.Length - MostCellsLost)
        {
            Mark(cells, Use.Free);
            return null;
        }

        Cell[] path = [.. reach.WayTo(door).Where(cell => uses_[cell.X, cell.Y] == Use.Free)];
        Mark(path, Use.Way);
        reach_ = Flood();
        return new Site(facilityId, cells[0], path);
    }

    private void Mark(Cell[] cells, Use use)
    {
        foreach ((int x, int y) in cells)
            uses_[x, y] = use;
    }

    private Reach Flood()
    {
        var reach = new Reach();
        var edge = new PriorityQueue<(Cell Cell, Cell From), int>(doors_.Select(door => ((door, door), 0)));
        while (edge.TryDequeue(out ((int X, int Y) Cell, (int X, int Y) From) step, out int distance))
        {
            if (!reach.Add(step.Cell, step.From, distance))
                continue;
            foreach (Cell side in Sides)
            {
                Cell next = (step.Cell.X + side.X, step.Cell.Y + side.Y);
                if (uses_[next.X, next.Y] is var use and not Use.Taken && reach.To(next) == Unreached)
                    edge.Enqueue((next, step.Cell), distance + (use == Use.Way ? 1 : PavingSteps));
            }
        }

        return reach;
    }

    /// <summary>The cells that paths lead to or could lead to, each with its best way.</summary>
    private sealed class Reach
    {
        private readonly (Cell From, int Distance)?[,] ways_ = new (Cell, int)?[Side, Side];

        public int Count { get; private set; }

        public int To(Cell cell) => ways_[cell.X, cell.Y]?.Distance ?? Unreached;

        public bool Add(Cell cell, Cell from, int distance)
        {
            if (ways_[cell.X, cell.Y] is not null)
                return false;
            ways_[cell.X, cell.Y] = (from, distance);
            Count++;
            return true;
        }

        public IEnumerable<Cell> WayTo(Cell cell)
        {
            for (; To(cell) > 0; cell = ways_[cell.X, cell.Y]!.Value.From)
                yield return cell;
        }
    }
}
