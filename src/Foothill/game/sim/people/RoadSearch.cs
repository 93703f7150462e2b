using static form.GameForm;

namespace form;

/// <summary>Ways over the walkable cells. The way found is the first that the <see cref="RoadFlood"/> comes upon, not always
/// the shortest; the pace of the school rests on its lengths.</summary>
internal static class RoadSearch
{
    /// <summary>A path has room for 64, and a walk writes one more behind its end.</summary>
    private const int MostWaypoints = 63;

    public static bool CanReach(int person, int x, int y) => Connects(People.CellX(person), People.CellY(person), x, y);

    public static bool ReachesMainGate(int x, int y) =>
        Connects(x, y, BillPointX[GakuenBillKoumon], BillPointY[GakuenBillKoumon]);

    public static bool Connects(int fromX, int fromY, int toX, int toY)
    {
        if (fromX == toX && fromY == toY)
            return true;
        return IsInBounds(fromX, fromY, toX, toY) && new RoadFlood(stackalloc sbyte[RoadFlood.Marks]).Run(fromX, fromY, toX, toY);
    }

    /// <summary>Writes the person's waypoints and answers the steps of the way, or writes nothing and answers -1. There are at
    /// least two waypoints: the cell before the goal, and the goal.</summary>
    public static int Route(int person, int fromX, int fromY, int toX, int toY)
    {
        if (!IsInBounds(fromX, fromY, toX, toY) || fromX == toX && fromY == toY)
            return -1;

        var flood = new RoadFlood(stackalloc sbyte[RoadFlood.Marks]);
        if (flood.Run(fromX, fromY, toX, toY))
            return WriteWaypoints(person, flood);
        if (Config.PRINT && HumanRoadCancel[person] == 0)
            Print($"キャンセル {fromX} {fromY} {toX} {toY}");
        return -1;
    }

    private static bool IsInBounds(int fromX, int fromY, int toX, int toY)
    {
        DebugCode = 750;
        if (fromX >= 2 && fromY >= 2 && toX <= MapMaxX - 3 && toY <= MapMaxY - 3
            && Cells.IsStored(fromX, fromY) && Cells.IsStored(toX, toY))
            return true;
        Print("目的地にたどり着けない");
        return false;
    }

    /// <summary>Reads the way back from the goal, and keeps the goal, the cell before it, the corners and the first cell.
    /// </summary>
    private static int WriteWaypoints(int person, in RoadFlood flood)
    {
        DebugCode = 760;
        Span<(int X, int Y)> backwards = stackalloc (int, int)[MostWaypoints];
        (int X, int Y) cell = flood.Goal;
        sbyte heading = flood.HeadingInto(cell);
        backwards[0] = cell;
        backwards[1] = cell = flood.Before(cell);
        int count = 2, length = 1;
        for (; !flood.IsStart(cell); cell = flood.Before(cell), length++)
        {
            bool isCorner = flood.HeadingInto(cell) != heading;
            heading = flood.HeadingInto(cell);
            if (length == 1 || !isCorner && !flood.IsStart(flood.Before(cell)))
                continue;
            if (count == MostWaypoints)
            {
                Print("SerchRoadｴﾗｰ SerchPMax=64");
                return -1;
            }

            backwards[count++] = cell;
        }

        for (int i = 0; i < count; i++)
        {
            HumanPX[person][i] = Cells.Centre(backwards[count - 1 - i].X);
            HumanPY[person][i] = Cells.Centre(backwards[count - 1 - i].Y);
        }

        HumanPMax[person] = (sbyte)count;
        HumanPNow[person] = 0;
        HumanNarabuDirec[person] = flood.HeadingInto(flood.Goal);
        return length;
    }
}
