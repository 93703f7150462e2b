using static Playtest.Hands;
using Cell = (int X, int Y);

namespace Playtest;

/// <summary>Builds through the build menu and the build command. Only the way of the cursor to its cell is cut short.</summary>
internal static class Builder
{
    private const int Columns = 2;

    /// <summary>Ticks for which a player looks at the campus behind a talk.</summary>
    private const int LookAround = 10;

    public static int Price(int facilityId) => KentikuHiyou[KentikuPointIndex[facilityId]];

    /// <summary>Whether the type is researched, and not at its limit.</summary>
    public static bool IsOffered(int facilityId) => KentikuPointIndex[facilityId] is var slot
        && KentikuEnabled[slot] >= ResearchState.Buildable
        && (KentikuBillMax[slot] < 0 || KaishaPListMax[facilityId] < KentikuBillMax[slot]);

    public static bool CanAimAt(Cell cell) => PixelOf(cell) is not null;

    /// <summary>Does without the facility when something kept its path from being laid.</summary>
    public static void Build(Site site)
    {
        if (site.Path.Length > 0 && TakeTool(FacilityId.Footpath))
        {
            foreach (Cell cell in site.Path)
            {
                UseAt(cell);
                UseAt(cell);
            }
        }

        if (site.Path.All(static cell => Cells.IsWalkable(cell.X, cell.Y)) && TakeTool(site.FacilityId))
            UseAt(site.Anchor);
    }

    /// <summary>False when the build menu doesn't offer it.</summary>
    public static bool TakeTool(int facilityId)
    {
        int slot = KentikuPointIndex[facilityId];
        Menus.Open(MenuButton.Build);
        Steer(Right, () => FormX == KentikuFormX[slot] && StatusX == 0);
        Session.Frame();
        int place = Array.IndexOf(List, slot, 0, ListMax);
        if (place < 0)
            return false;
        Steer(Down, () => StatusY + FormPageNow == place / Columns);
        Steer(Right, () => StatusX == place % Columns);
        Press(Select);
        return Answers.ReadOnTo(WindowId.None) && PointerMode == CursorMode.Building;
    }

    /// <summary>Puts the build cursor on a cell and presses select.</summary>
    public static void UseAt(Cell cell)
    {
        if (!Answers.ReadOnTo(WindowId.None) || PointerMode != CursorMode.Building || PixelOf(cell) is not { } pixel)
            return;
        (PointerX, PointerY) = pixel;
        CameraControl();
        // Select is heard at once from who has steered to the cell. This key does nothing here, and so stands for the arrows.
        Hold(LeftSoft, 1);
        Session.WaitFor(static () => IsWindowOpen || FormTime > LookAround, "the campus behind a talk");
        if (!IsWindowOpen)
            Press(Select);
    }

    /// <summary>A map pixel at which the cursor stands on the cell; there is none for ground that a hill hides.</summary>
    private static Cell? PixelOf(Cell cell)
    {
        (int left, int top) = Projection.Corner(cell.X, cell.Y);
        foreach (int down in (ReadOnlySpan<int>)[14, 7, 21, 2, 27])
        {
            if (Projection.CellAt(left + Cells.StepAcross, top + down) == cell)
                return (left + Cells.StepAcross, top + down);
        }

        return null;
    }
}
