using static form.GameForm;

namespace form;

/// <summary>One flooding of the roads, on the caller's stack. Scouts spread from the start and mark each cell with the
/// <see cref="Heading"/> that led into it; the first to find itself beside the goal ends the search. A scout looks round before
/// it moves, so a dead end before the goal is noticed only in the next pass, and a longer way may win.</summary>
internal ref struct RoadFlood(Span<sbyte> marks)
{
    /// <summary>The size of the cleared span to flood in: the largest map, and a rim for looking over its edge.</summary>
    public const int Marks = Side * Side;

    private const int Side = 32 + 2;
    private const sbyte Unseen = 0, StartMark = 5, GoalMark = 6;

    /// <summary>Each cell is entered once, which adds at most three scouts; a start has at most four cells of four sides.
    /// </summary>
    private const int MostScouts = 32 * 32 * 3 + 4 * 4;

    private static readonly Way North = new(0, -1, Heading.North), South = new(0, 1, Heading.South);
    private static readonly Way West = new(-1, 0, Heading.West), East = new(1, 0, Heading.East);

    // Which of several ways of one length is found depends on these orders.
    private static readonly Way[] LookOrder = [East, West, South, North];
    private static readonly Way[] MoveOrder = [North, South, West, East];

    private readonly Span<sbyte> marks_ = marks;
    private int scouts_;

    /// <summary>The cell by which the goal was entered.</summary>
    public (int X, int Y) Goal { get; private set; }

    public readonly sbyte HeadingInto((int X, int Y) cell) => Mark(cell.X, cell.Y);

    public readonly bool IsStart((int X, int Y) cell) => Mark(cell.X, cell.Y) == StartMark;

    /// <summary>The cell from which a cell of the way was entered.</summary>
    public readonly (int X, int Y) Before((int X, int Y) cell) => HeadingInto(cell) switch
    {
        Heading.South => (cell.X, cell.Y - 1),
        Heading.West => (cell.X + 1, cell.Y),
        Heading.North => (cell.X, cell.Y + 1),
        _ => (cell.X - 1, cell.Y),
    };

    /// <summary>Whether the goal was reached. A facility is entered only from a walkable cell.</summary>
    public bool Run(int fromX, int fromY, int toX, int toY)
    {
        Span<Scout> scouts = stackalloc Scout[MostScouts];
        MarkEnds(scouts, fromX, fromY, toX, toY);
        bool needsRoad = Cells.FacilityAt(toX, toY) >= 0;

        DebugCode = 757;
        for (bool isSpreading = true; isSpreading;)
        {
            isSpreading = false;

            // Scouts that are added during a pass have their turn in it.
            for (int i = 0; i < scouts_; i++)
            {
                ref Scout scout = ref scouts[i];
                if (scout.IsDone)
                    continue;
                isSpreading = true;
                if (scout.IsLate)
                    scout.IsLate = false;
                else if ((!needsRoad || Cells.IsWalkable(scout.X, scout.Y)) && FindsGoal(scout.X, scout.Y))
                    return true;
                else
                    scout.IsDone = !Advance(ref scout, scouts);
            }
        }

        return false;
    }

    private readonly ref sbyte Mark(int x, int y) => ref marks_[(x + 1) * Side + y + 1];

    private readonly bool IsOpen(int x, int y) => Cells.IsWalkable(x, y) && Mark(x, y) == Unseen;

    /// <summary>The other cells of a facility at the start send their scouts a pass later, so that people prefer to leave by the
    /// side on which they stand.</summary>
    private void MarkEnds(scoped Span<Scout> scouts, int fromX, int fromY, int toX, int toY)
    {
        Start(scouts, fromX, fromY, isLate: false);
        Mark(toX, toY) = GoalMark;

        if (Cells.FacilityAt(fromX, fromY) is var start and >= 0)
        {
            foreach ((int X, int Y) cell in Cells.Footprints[KentikuKatati[BillKentiku[start]]])
            {
                int x = BillPointX[start] + cell.X, y = BillPointY[start] + cell.Y;
                if (Mark(x, y) == Unseen)
                    Start(scouts, x, y, isLate: true);
            }
        }

        if (Cells.FacilityAt(toX, toY) is var goal and >= 0)
        {
            foreach ((int X, int Y) cell in Cells.Footprints[KentikuKatati[BillKentiku[goal]]])
            {
                if (Mark(toX + cell.X, toY + cell.Y) == Unseen)
                    Mark(toX + cell.X, toY + cell.Y) = GoalMark;
            }
        }
    }

    private void Start(scoped Span<Scout> scouts, int x, int y, bool isLate)
    {
        Mark(x, y) = StartMark;
        foreach (Way way in MoveOrder)
        {
            if (Cells.IsWalkable(x + way.X, y + way.Y))
                scouts[scouts_++] = new Scout { X = (sbyte)x, Y = (sbyte)y, IsLate = isLate };
        }
    }

    private bool FindsGoal(int x, int y)
    {
        foreach (Way way in LookOrder)
        {
            if (Mark(x + way.X, y + way.Y) != GoalMark)
                continue;
            Goal = (x + way.X, y + way.Y);
            Mark(Goal.X, Goal.Y) = way.Heading;
            return true;
        }

        return false;
    }

    /// <summary>Moves the scout into the first open neighbour, and adds a scout there for each way that leads on.</summary>
    private bool Advance(scoped ref Scout scout, scoped Span<Scout> scouts)
    {
        foreach (Way way in MoveOrder)
        {
            int x = scout.X + way.X, y = scout.Y + way.Y;
            if (!IsOpen(x, y))
                continue;

            Mark(x, y) = way.Heading;
            (scout.X, scout.Y) = ((sbyte)x, (sbyte)y);
            foreach (Way onward in LookOrder)
            {
                if (IsOpen(x + onward.X, y + onward.Y))
                    scouts[scouts_++] = scout;
            }

            return true;
        }

        return false;
    }

    private readonly record struct Way(int X, int Y, sbyte Heading);

    private struct Scout
    {
        public sbyte X, Y;
        public bool IsLate, IsDone;
    }
}
