using System.Linq;
using Engine;
using form;
using main;
using surface;
using Tests.game.sim;
using Tests.game.windows;
using static form.GameForm;

namespace Tests.game.view.input;

/// <summary>Base of tests that steer on the campus: a new school without students, played by mouse and keys.</summary>
public abstract class CampusStage : SchoolStage
{
    protected CampusStage()
    {
        NewSchool();
        SkipCeremony();
        Frames(1);
    }

    protected static (int X, int Y) Camera => (CameraX, CameraY);

    /// <summary>A cell with free, flat ground before and behind it in its row and the row above.</summary>
    protected static (int X, int Y) FreeCell()
    {
        IEnumerable<(int x, int y)> cells =
            from y in Enumerable.Range(6, MapMaxY - 12) from x in Enumerable.Range(6, MapMaxX - 12) select (x, y);
        return cells.First(cell => Enumerable.Range(0, 12).All(i =>
            MapIndex[cell.x - 1 + i / 2][cell.y - i % 2] == Ground.Free && MapTakasa[cell.x - 1 + i / 2][cell.y - i % 2] == 0));
    }

    /// <summary>Puts cursor and view on the middle of a cell.</summary>
    protected static void LookAt(int x, int y)
    {
        (PointerX, PointerY) = MiddleOf(x, y);
        CameraControl();
        Frames(1);
    }

    protected static (int X, int Y) MiddleOf(int x, int y) => (Cells.PixelX(x, y) + 30, Cells.PixelY(x, y) + 15);

    protected static void TakeTool(int facilityId) =>
        (PointerMode, PointerIndex, KentikuStep) = (CursorMode.Building, facilityId, 0);

    /// <summary>Moves the mouse to a pixel of the view for one frame.</summary>
    protected static void Mouse(int x, int y, bool isHeld)
    {
        Point(x, y);
        Input.FeedButton(0, isHeld);
        Frames(1);
    }

    protected static void Point(int x, int y)
    {
        float scale = SurfaceManager.view_.GetScaleRatio() / 100;
        Input.FeedMouse(SurfaceManager.view_.GetX() + x * scale, SurfaceManager.view_.GetY() + y * scale);
    }

    /// <summary>The same to a pixel of the map.</summary>
    protected static void MouseOn((int X, int Y) map, bool isHeld) =>
        Mouse((map.X - CameraX) * scale_ / 100, (map.Y - CameraY) * scale_ / 100, isHeld);

    protected static void ClickOn((int X, int Y) map)
    {
        MouseOn(map, true);
        MouseOn(map, false);
        Frames(1);
    }

    /// <summary>Clicks a pixel of the view.</summary>
    protected static void Click(int x, int y)
    {
        Mouse(x, y, true);
        Mouse(x, y, false);
        Frames(1);
    }

    /// <summary>Drags the view to the right and lets go while it moves, so that it flies on for some frames.</summary>
    protected static void FlingView()
    {
        foreach (int x in new[] { 40, 60, 80 })
            Mouse(x, 60, true);
        Mouse(80, 60, false);
    }

    /// <summary>Puts the whole keypad below the view.</summary>
    protected static void ShowKeypad()
    {
        Host.SetSize(480, 900);
        Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = GamePad.MODE_FULL;
        Frames(2);
    }

    /// <summary>Holds the mouse on a key of the keypad.</summary>
    protected static void HoldKey(int id)
    {
        TouchComponent key = SurfaceManager.gpad_.GetComponentId(id)!;
        Stagehand.Hold(SurfaceManager.gpad_, key.x + key.width / 2, key.y + key.height / 2);
    }

    protected static void Wheel(int steps)
    {
        Host.FrameStarting += Turn;
        Frames(1);
        Host.FrameStarting -= Turn;
        Frames(1);

        void Turn() => Input.FeedWheel(steps);
    }
}
