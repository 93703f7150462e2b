using surface;
using static form.GameForm;

namespace form;

/// <summary>The cursor from tick to tick: it glides to a goal or walks with a followed person, and knows the cell, the person and
/// the facility that it points at.</summary>
internal static class CursorTracking
{
    /// <summary>Ticks for which a placed cursor shows and looks what lies under it.</summary>
    public const int ShowTime = 40;

    private const int GlideTime = 10;

    /// <summary>Ticks for which a person stays chosen while the cursor leaves over open ground.</summary>
    private const int HoldTime = 8;

    /// <summary>Takes the view a tenth of the way to the goal of a glide, which moves with a followed person. The cursor goes
    /// along; the one for building rests on the chosen site. A press holds the view: it means what the player saw there.</summary>
    public static void Glide(GameView view)
    {
        if (HosokuTime < 1 || IsPressed(view))
            return;
        if (PointerMode == CursorMode.Following && PointerHuman >= 0)
            (HosokuGX, HosokuGY) = MiddleOf(PointerHuman);
        int left = GlideTime - HosokuTime;
        int x = HosokuGX + left * (HosokuSX - HosokuGX) / GlideTime, y = HosokuGY + left * (HosokuSY - HosokuGY) / GlideTime;
        HosokuTime = left > 0 ? HosokuTime + 1 : 0;
        CentreView(x, y);
        if (PointerMode != CursorMode.Building)
            (PointerX, PointerY) = (x, y);
    }

    /// <summary>A cursor that rests keeps its cell, whatever the picture at its place becomes.</summary>
    public static void Track()
    {
        (int X, int Y) cell = (PointX, PointY);
        if ((PointerX, PointerY) != (PointerZenkaiX, PointerZenkaiY))
            (PointX, PointY) = Projection.CellAt(PointerX, PointerY);
        // The bar speaks of the new site, and not a notice of the last one.
        if (PointerMode == CursorMode.Building && cell != (PointX, PointY))
            Array.Clear(MessageTime);
        if (PointerMode == CursorMode.Free)
            Hover();
        else if (PointerMode == CursorMode.Following)
            Follow();
        (PointerZenkaiX, PointerZenkaiY) = (PointerX, PointerY);
    }

    /// <summary>Puts the free cursor on a map pixel and chooses what is there at once: a quick click selects before the next tick
    /// has looked.</summary>
    /// <param name="cell">The cell that is meant.</param>
    public static void PointAt(int x, int y, (int X, int Y) cell)
    {
        Place(x, y);
        PointerTime = ShowTime;
        RestOn(cell);
        PointerHuman = PersonAtCursor();
        PointerBill = PointerHuman < 0 ? FacilityAtCursor() : -1;
    }

    /// <summary>Puts the cursor on a map pixel, or as near to it as the map reaches.</summary>
    public static void Place(int x, int y) => (PointerX, PointerY) = OnMap(x, y);

    /// <summary>Puts the cursor on the middle of a cell.</summary>
    public static void PlaceOn((int X, int Y) cell)
    {
        (PointerX, PointerY) = Projection.Middle(cell.X, cell.Y);
        RestOn(cell);
    }

    /// <summary>The middle of the view stays where the cursor could be.</summary>
    public static void KeepCameraOnMap()
    {
        (int x, int y) = OnMap(CameraX + GameWidth / 2, CameraY + GameHeight / 2);
        CentreView(x, y);
    }

    /// <summary>Lets the view glide from where it is to a map pixel, or as near to it as the map reaches.</summary>
    public static void GlideTo(int x, int y)
    {
        SetCursorCamera();
        (HosokuTime, HosokuSX, HosokuSY) = (1, PointerX, PointerY);
        (HosokuGX, HosokuGY) = OnMap(x, y);
    }

    private static void RestOn((int X, int Y) cell)
    {
        (PointX, PointY) = cell;
        (PointerZenkaiX, PointerZenkaiY) = (PointerX, PointerY);
    }

    /// <summary>The nearest place within a cell of the playable ground, so that some of it shows in every view around that place.
    /// </summary>
    private static (int X, int Y) OnMap(int x, int y)
    {
        // A hill at the back stands out.
        if (Projection.CellAt(x, y) is var cell && Cells.IsPlayable(cell.X, cell.Y))
            return (x, y);

        // Twice the distance along each axis of the map, in pixels down the screen.
        int across = x / 2 - Cells.StepDown, down = y - Cells.StepDown;
        int column = Within(down + across, MapMaxX), row = Within(down - across, MapMaxY);
        return (column == down + across && row == down - across)
            ? (x, y)
            : (column - row + Cells.StepAcross, (column + row) / 2 + Cells.StepDown);

        static int Within(int place, int cells) => Math.Clamp(place, Cells.StepAcross, Cells.StepAcross * Math.Max(cells - 2, 1));
    }

    private static void Hover()
    {
        if (PointerTime >= 1)
            ChooseUnderCursor();
        // A cursor that moves unseen marks nothing, so the select key must open nothing.
        else if ((PointerX, PointerY) != (PointerZenkaiX, PointerZenkaiY))
            PointerBill = -1;
        if (PointerHuman >= 0 && HumanEnabled[PointerHuman] == 0)
            PointerHuman = -1;
    }

    private static void ChooseUnderCursor()
    {
        bool glides = HosokuTime != 0;
        if (!glides && PersonAtCursor() is >= 0 and var person)
        {
            (PointerTimeHuman, PointerHuman, PointerBill) = (0, person, -1);
            return;
        }

        int facility = FacilityAtCursor();
        PointerTimeHuman++;
        bool hasMoved = PointerX != PointerZenkaiX || PointerY != PointerZenkaiY;
        if (hasMoved && (facility >= 0 || PointerTimeHuman >= HoldTime))
            PointerHuman = -1;
        if (PointerHuman < 0)
            PointerBill = glides ? -1 : facility;
    }

    private static void Follow()
    {
        if (PointerHuman < 0)
        {
            PointerMode = CursorMode.Free;
        }
        else if (HosokuTime == 0 && HumanEnabled[PointerHuman] == 0)
        {
            PointerHuman = -1;
        }
        else if (HosokuTime == 0)
        {
            (PointerX, PointerY) = MiddleOf(PointerHuman);
            (PointX, PointY) = Projection.CellAt(PointerX, PointerY);
            CameraControl();
        }
    }

    private static (int X, int Y) MiddleOf(int person)
    {
        int slot = HumanObjec[person];
        return (ObjecX[slot] + ObjecWX[slot] / 2, ObjecY[slot] + ObjecWY[slot] / 2);
    }

    /// <summary>Of several, the one in the highest slot; -1 for nobody.</summary>
    private static int PersonAtCursor()
    {
        for (int person = HumanMax - 1; person >= 0; person--)
        {
            int slot = HumanObjec[person];
            if (HumanEnabled[person] > 0 && ObjecVisible[slot] == 1
                && PointerX - ObjecX[slot] is >= 0 and <= 16 && PointerY - ObjecY[slot] is >= 0 and <= 29)
                return person;
        }

        return -1;
    }

    private static int FacilityAtCursor() => Cells.FacilityAt(PointX, PointY);
}
