using static form.GameForm;

namespace form;

/// <summary>The straight line of cells from the first point of a range towards the cursor. Highlight, price and command all ask
/// here, so that what is shown is what is built.</summary>
internal readonly record struct BuildRange(int X, int Y, int StepX, int StepY, int Count)
{
    /// <summary>The tool for roads, which no facility type offers, and the last id kept for paved surfaces.</summary>
    public const int RoadTool = 1;
    private const int LastSurface = 60;

    /// <summary>Whether a tool lays a surface, which is done from one point to another.</summary>
    public static bool IsSurface(int facilityId) => facilityId is RoadTool or >= FacilityId.OutdoorPath and <= LastSurface;

    /// <summary>The range as the cursor stands now; its far end is kept in KentikuX2 and KentikuY2. It is empty when the cursor's
    /// cell lies behind the first point.</summary>
    public static BuildRange Aim()
    {
        (int stepX, int stepY) = Direction();
        (KentikuX2, KentikuY2) = stepX != 0 ? (PointX, KentikuY) : (KentikuX, PointY);
        return new(KentikuX, KentikuY, stepX, stepY, (KentikuX2 - KentikuX) * stepX + (KentikuY2 - KentikuY) * stepY + 1);
    }

    /// <summary>Lays the chosen road or paved surface on a cell, or with <see cref="Work.Test"/> says whether it could.</summary>
    public static int Pave(int x, int y, int work) =>
        PointerIndex == RoadTool ? SimRoad(x, y, work) : SimMyRoad(x, y, PointerIndex - FacilityId.OutdoorPath, work);

    /// <summary>A demolition takes only the surface that it began on.</summary>
    public static bool IsOfFamily(int x, int y, int family) =>
        Cells.IsPlayable(x, y) && Cells.IsWalkable(x, y) && Cells.Family(x, y) == family;

    public int FirstFamily => Cells.Family(X, Y);

    public long PriceOfLaying()
    {
        long price = 0;
        foreach ((int x, int y) in this)
            price += Pave(x, y, Work.Test) == Work.Laid ? BuildMode.Price : 0;
        return price;
    }

    public long PriceOfRemoving()
    {
        long price = 0;
        foreach ((int x, int y) in this)
            price += IsOfFamily(x, y, FirstFamily) ? HakaiCost(x, y) : 0;
        return price;
    }

    public Enumerator GetEnumerator() => new(this);

    /// <summary>A cursor in the first point's row or column decides by its cell, which allows for the height of the ground. Any
    /// other decides by the quarter of the screen around the first point in which it lies.</summary>
    private static (int X, int Y) Direction()
    {
        if ((PointX == KentikuX) != (PointY == KentikuY))
            return (Math.Sign(PointX - KentikuX), Math.Sign(PointY - KentikuY));

        int right = PointerX - Cells.PixelX(KentikuX, KentikuY) - Cells.StepAcross;
        int down = PointerY - Cells.FlatPixelY(KentikuX, KentikuY) - Cells.StepDown;
        if (right >= 0)
            return down <= 0 ? (0, -1) : (1, 0);
        return down >= 0 ? (0, 1) : (-1, 0);
    }

    public struct Enumerator(BuildRange range)
    {
        private int index_ = -1;

        public readonly (int X, int Y) Current => (range.X + range.StepX * index_, range.Y + range.StepY * index_);

        public bool MoveNext() => ++index_ < range.Count;
    }
}
