using static form.GameForm;

namespace form;

/// <summary>What a mouse points at: a building covers the ground behind it, and there the building is meant.</summary>
internal static class DrawnFacility
{
    /// <summary>The cell that is meant by a map pixel: one of the facility whose picture shows there, or the cell of the ground.
    /// </summary>
    public static (int X, int Y) CellAt(int mapX, int mapY)
    {
        (int X, int Y) ground = Projection.CellAt(mapX, mapY);
        int facility = SlotAt(mapX, mapY);
        return facility < 0 || Cells.FacilityAt(ground.X, ground.Y) == facility
            ? ground
            : (BillPointX[facility], BillPointY[facility]);
    }

    private static int SlotAt(int mapX, int mapY)
    {
        Span<short> order = ObjectLayer.Order;
        for (int i = order.Length - 1; i >= 0; i--)
        {
            int slot = order[i];
            if (ObjecEnabled[slot] == 1 && ObjecVisible[slot] == 1
                && ObjecSyurui[slot] is ObjectKind.Facility or ObjectKind.BuildingSite
                && ObjectLayer.PictureOf(slot).Covers(mapX, mapY))
                return ObjecBill[slot];
        }

        return -1;
    }
}
