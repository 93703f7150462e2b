using main;
using surface;

namespace form;

/// <summary>Touches on the campus. A press points at something or grabs the build cursor, a drag moves the view or that cursor, a
/// tap clicks the select key, a pinch or the wheel zooms.</summary>
public partial class GameForm
{
    /// <summary>So many view pixels a press may wander before it is a drag.</summary>
    private const int DeadZone = 3;

    /// <summary>A step of a drag that is longer, in map pixels, is a far one.</summary>
    private const int LongStep = 25;

    /// <summary>A press that made more steps is no tap, even if it ends where it began.</summary>
    private const int MostStepsOfTap = 4;

    /// <summary>Milliseconds without a step after which a dragged view has come to rest.</summary>
    private const int RestTime = 200;

    /// <summary>Milliseconds within which a second click belongs to a double click.</summary>
    internal const int DoubleClickTime = 500;

    /// <summary>The x and the y of the corners within which the build cursor was last looked for: left, top, right,
    /// bottom.</summary>
    private readonly int[][] TDownPo = [new int[4], new int[4]];

    private int TDownX, TDownY;         // where the press began, in the view
    private bool isMouse_;              // no finger made it
    private bool buildLock_;            // it has not left the dead zone yet
    private bool touchDragCamera_;      // it drags the view
    private bool touchBuildDrag_;       // it drags the build cursor
    private (int X, int Y) grip_;       // which lies so far from the press
    private int touchBuildDragFrame_;   // frames for which it has done so
    private bool TDragStart;            // it has become a drag of the view
    private bool TRoadSkip;             // it has set the first point of a range
    private int dragSteps_;             // steps that it has made
    private (int X, int Y) lastStep_;   // the latest of them, in map pixels
    private long lastStepTime_;         // and when it came: a mouse that rests reports nothing

    /// <summary>The map pixel that a mouse clicked last while building, and the cell that was chosen by it.</summary>
    private (int X, int Y, int PointX, int PointY) lastClick_;

    /// <summary>The place in the view where a tap let it glide to the chosen site, the zoom, and until when a press there belongs to
    /// that tap. Forgotten with the tool.</summary>
    private (int X, int Y, int Scale, long End) glideTap_;
    private bool repeatsGlideTap_;      // the view has moved away under a hand that rests

    private int select_ = -1;

    /// <summary>What a pinch has added up to.</summary>
    public int pinchScaleValue_;

    private int wheelTravel_;           // since the wheel's last stop

    /// <summary>The zoom that pinch or wheel asked for last. A window that has changed its size since may show another.</summary>
    private int ChosenZoom
    {
        get
        {
            const int Natural = 100;
            return pinchScaleValue_ > Natural ? Math.Max(pinchScaleValue_ - PINCH_SACLE_PADDING, Natural) : pinchScaleValue_;
        }
    }

    /// <summary>The camera was dragged far: the next frame runs one tick only.</summary>
    public bool touchSkip_;

    /// <summary>Whether the campus is pressed, and so has to rest. In the frame of a press nobody knows yet what it meets.</summary>
    internal static bool IsPressed(GameView view) =>
        view.IsTouch() ? view.CheckFirstTouch(GameView.ID_CAMERA) : Canvas.IsPointerDown();

    /// <summary>Whether a press may be going to drag the build cursor. A mouse often only clicks there.</summary>
    private bool IsHoldingBuildCursor => PointerMode == CursorMode.Building && touchBuildDrag_ && !(isMouse_ && buildLock_)
        && view_.CheckFirstTouch(GameView.ID_CAMERA);

    /// <summary>A site near an edge can be clicked or tapped without dragging it there.</summary>
    private bool IsDraggingBuildCursor => IsHoldingBuildCursor && !buildLock_;

    private bool IsOnClickedSite => (PointX, PointY) == (lastClick_.PointX, lastClick_.PointY);

    /// <summary>The campus takes its own touches, and a pinch on whatever lies over it.</summary>
    public override bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != GameView.ID_CAMERA && e.type != TouchEvent.TYPE_PINCH)
            return true;
        OnTouchCamera(e.type, e);
        return false;
    }

    public override int GetTouchValue(int type, int index) =>
        (type & ~0xffff) == GameView.VALUE_SELECT ? select_ : base.GetTouchValue(type & ~0xffff, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xffff) == GameView.VALUE_SELECT)
            select_ = value;
        else
            base.SetTouchValue(type & ~0xffff, value);
    }

    public void OnTouchCamera(int type, TouchEvent e)
    {
        int x = e.x * 100 / scale_ + CameraX, y = e.y * 100 / scale_ + CameraY;
        (int X, int Y) step = (e.dx * 100 / scale_, e.dy * 100 / scale_);
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                BeginGesture(e);
                if (ModeForm == WindowId.None)
                    PressCampus(x, y);
                // What is meant stays under the hand. Open ground means nothing without a tool, so the view goes on to its goal.
                if (PointerMode == CursorMode.Building ? !repeatsGlideTap_ : PointerHuman >= 0 || PointerBill >= 0)
                    HosokuTime = 0;
                break;
            case TouchEvent.TYPE_GRID_DRAG when Engine.Input.Touches.Count <= 1 && LeavesDeadZone(e):
                DragCampus(x, y, step);
                break;
            case TouchEvent.TYPE_CLICK when dragSteps_ <= MostStepsOfTap && !TDragStart:
                TapCampus(x, y);
                break;
            case TouchEvent.TYPE_UP:
                EndGesture(step);
                break;
            case TouchEvent.TYPE_PINCH:
                PinchCampus(e.pinch);
                break;
        }
    }

    /// <summary>Whether a map pixel lies on a cell, which is taken as somewhat larger so that a fingertip can grab the cursor.
    /// </summary>
    public bool CheckTouchCell(int xi, int yi, int tx, int ty)
    {
        if (!Cells.IsPlayable(xi, yi))
            return false;

        int typeSlot = PointerIndex >= 0 ? KentikuPointIndex[PointerIndex] : -1;
        int wider = typeSlot >= 0 && KentikuKatati[typeSlot] == Footprint.Square ? 3 : 0;
        (int left, int top) = Projection.InView(xi, yi);
        Vector3D[] corners =
        [
            new(Zoomed(left) - 2 * wider - 16,      0, Zoomed(top + 15) - wider - 3),
            new(Zoomed(left + 30),                  0, Zoomed(top) - 2 * wider - 11),
            new(Zoomed(left + 60) + 2 * wider + 16, 0, Zoomed(top + 15) - wider - 3),
            new(Zoomed(left + 30),                  0, Zoomed(top + 30) + 5),
        ];
        for (int i = 0; i < corners.Length; i++)
            (TDownPo[0][i], TDownPo[1][i]) = ((int)corners[i].GetX(), (int)corners[i].GetZ());
        return MorivMath.IsContainPoint(corners, Zoomed(tx - CameraX), Zoomed(ty - CameraY));

        static int Zoomed(int mapPixels) => mapPixels * scale_ / 100;
    }

    private void BeginGesture(TouchEvent e)
    {
        (TDownX, TDownY) = (e.x, e.y);
        isMouse_ = Engine.Input.Touches.Count == 0;
        repeatsGlideTap_ = PointerMode == CursorMode.Building && IsOnClickedSite && scale_ == glideTap_.Scale
            && IsNear(e.x, e.y, glideTap_.X, glideTap_.Y) && JSystem.CurrentTimeMillis() < glideTap_.End;
        buildLock_ = touchDragCamera_ = true;
        touchBuildDrag_ = TDragStart = false;
        dragSteps_ = touchBuildDragFrame_ = 0;
        touchCameraSpeed_.Set(0, 0, 0);
    }

    private void PressCampus(int x, int y)
    {
        if (PointerMode != CursorMode.Building)
        {
            PointerMode = CursorMode.Free;
            CursorTracking.PointAt(x, y, CellAt(x, y));
            if (PointerHuman < 0)
                return;
            int slot = HumanObjec[PointerHuman];
            view_.AddEffect(TouchEffect.ID_HUMAN, ObjecX[slot], ObjecY[slot], -1, null).arg_ = new[] { 0, 0, PointerHuman };
        }
        else if (isMouse_ ? IsOnSite(x, y) : !repeatsGlideTap_ && HosokuTime == 0 && CheckTouchCell(PointX, PointY, x, y))
        {
            (touchDragCamera_, touchBuildDrag_) = (false, true);
            grip_ = isMouse_ && BuildMode.PlacesFacility ? (PointerX - x, PointerY - y) : default;
            // The range begins at once, so that the same press can drag out its other end.
            TRoadSkip = BuildRange.IsSurface(PointerIndex) && KentikuStep == 0;
            if (TRoadSkip)
                canvas_.KeyClick(Canvas.KEY_SELECT);
        }
    }

    private static bool IsNear(int x, int y, int otherX, int otherY) =>
        Math.Abs(x - otherX) <= DeadZone && Math.Abs(y - otherY) <= DeadZone;

    private (int X, int Y) CellAt(int x, int y) => isMouse_ ? DrawnFacility.CellAt(x, y) : Projection.CellAt(x, y);

    /// <summary>Whether a mouse points at what the tool would work on. A second click at the same place means the same site, also
    /// where the land has risen in between.</summary>
    private bool IsOnSite(int x, int y)
    {
        if (!Cells.IsPlayable(PointX, PointY))
            return false;
        if (IsOnClickedSite && IsNear(x, y, lastClick_.X, lastClick_.Y))
            return true;
        return PointerIndex == FacilityId.Demolish && KentikuStep == 0
            ? Demolition.IsOneThing(CellAt(x, y), (PointX, PointY))
            : BuildMode.Covers(Projection.CellAt(x, y));
    }

    private bool LeavesDeadZone(TouchEvent e)
    {
        buildLock_ &= IsNear(e.x, e.y, TDownX, TDownY);
        return !buildLock_;
    }

    private void DragCampus(int x, int y, (int X, int Y) step)
    {
        HosokuTime = 0;
        dragSteps_++;
        (lastStep_, lastStepTime_) = (step, JSystem.CurrentTimeMillis());
        if (touchBuildDrag_)
            (PointerX, PointerY) = (x + grip_.X, y + grip_.Y);
        if (!touchDragCamera_)
            return;

        touchSkip_ |= step.X * step.X + step.Y * step.Y > LongStep * LongStep;
        TDragStart = true;
        if (IsWindowOpen || step == default)
            return;
        MoveView(-step.X, -step.Y);
        PointerTime = 0;
    }

    private void TapCampus(int x, int y)
    {
        // A mouse that rests means the site that it clicked. A finger is less exact: the player looks first.
        if (touchBuildDrag_ || PointerMode == CursorMode.Free || (repeatsGlideTap_ && isMouse_))
        {
            // What comes too soon changes nothing, not even what the place means.
            if (TRoadSkip || Demolition.IsHasty)
                return;
            // Who clicks once too often means it still; later the place means what has come there.
            glideTap_.End = JSystem.CurrentTimeMillis() + DoubleClickTime;
            canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (PointerMode == CursorMode.Building)
        {
            // Nobody points at what the bar with the price hides.
            if (!repeatsGlideTap_ && !(isMouse_ && TDownY >= VIEW_H - Foot.BandHeight))
                ChooseSite(x, y);
        }
        else
        {
            CursorTracking.Place(x, y);
            PointerTime = CursorTracking.ShowTime;
        }
    }

    /// <summary>A mouse stays where it is, and so does the view, so that the next click meets the same site.</summary>
    private void ChooseSite(int x, int y)
    {
        bool demolishes = PointerIndex == FacilityId.Demolish && KentikuStep == 0;
        (int X, int Y) cell = demolishes ? CellAt(x, y) : Projection.CellAt(x, y);
        if (isMouse_ && !Cells.IsPlayable(cell.X, cell.Y))
        {
            BuildMode.Refuse("建築範囲外です");
            return;
        }

        if (demolishes)
            Demolition.Mark(cell);
        // The bar speaks of the new site, and not a notice of the last one.
        Array.Clear(MessageTime);

        bool isGround = cell == Projection.CellAt(x, y);
        glideTap_ = default;
        if (!isMouse_ || !IsWellInSight(x, y))
        {
            (int X, int Y) goal = isGround ? (X: x, Y: y) : Projection.Middle(cell.X, cell.Y);
            CursorTracking.GlideTo(goal.X, goal.Y);
            long end = isMouse_ ? long.MaxValue : JSystem.CurrentTimeMillis() + DoubleClickTime;
            glideTap_ = (TDownX, TDownY, scale_, end);
        }

        if (isGround)
            CursorTracking.Place(x, y);
        else
            CursorTracking.PlaceOn(cell);
        lastClick_ = (x, y, cell.X, cell.Y);
    }

    /// <summary>A view that is let go while it moves flies on.</summary>
    private void EndGesture((int X, int Y) step)
    {
        if (touchDragCamera_ && TDragStart && JSystem.CurrentTimeMillis() - lastStepTime_ < RestTime)
        {
            // The last step ended where the button came up, but the hand went on.
            float zoom = view_.GetScaleRatio() * scale_ / 10000;
            if (isMouse_ && Engine.Input.LastStep is var whole && whole != default)
                lastStep_ = ((int)(whole.X / zoom), (int)(-whole.Y / zoom));
            touchCameraSpeed_.Set(step.X - lastStep_.X, 0, step.Y - lastStep_.Y);
            touchCameraDecimal_.Set(0, 0, 0);
        }

        TDragStart = TRoadSkip = false;
    }

    private void PinchCampus(int spread)
    {
        touchBuildDrag_ = touchDragCamera_ = false;
        if (Engine.Input.Touches.Count == 0)
        {
            TurnWheel(spread);
            return;
        }

        pinchScaleValue_ = AppData.Clamp(pinchScaleValue_ + spread, GetScaleMin(), GetScaleMax() + PINCH_SACLE_PADDING);
        SetScale(ChosenZoom);
    }

    /// <summary>Each notch leads to the next stop. Fine wheels report parts of a notch.</summary>
    private void TurnWheel(int spread)
    {
        int notch = (int)(Canvas.WHEEL_STEP * 100 / view_.GetScaleRatio());
        wheelTravel_ = spread + (spread > 0 == wheelTravel_ > 0 ? wheelTravel_ : 0);
        int notches = Math.Abs(wheelTravel_) / notch;
        if (notches == 0)
            return;
        wheelTravel_ = 0;
        for (int i = 0; i < notches; i++)
            SetScale(Stops.Next(scale_, spread > 0, GetScaleMin(), GetScaleMax()));
        // A pinch goes on from here.
        pinchScaleValue_ = scale_ > 100 ? scale_ + PINCH_SACLE_PADDING : scale_;
    }
}
