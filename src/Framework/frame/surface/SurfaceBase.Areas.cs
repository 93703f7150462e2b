namespace moriv.vanta.surface;

/// <content>What one area makes of the latest motion: presses, drags, clicks and pinches.</content>
public abstract partial class SurfaceBase
{
    /// <summary>Square of the distance within which a release still counts as a click.</summary>
    private const float ClickDistanceSquare = 225;

    private void Move(TouchComponent c, int x, int y, bool isOn, int startIndex)
    {
        if (isOn)
        {
            if (startIndex < 0)
                Emit(TouchEvent.TYPE_MOVE, c);
            else
                Drag(c, x, y, startTouchList_.ElementAt(startIndex));
            return;
        }

        Emit(TouchEvent.TYPE_ENTER, c);
        if (!WentDownOn(c))
            return;

        if (startIndex >= 0)
            startTouchList_.RemoveElementAt(startIndex);
        Press(c, x, y);
        TouchEvent drag = Emit(TouchEvent.TYPE_DRAG, c);
        drag.dx = x - ToLocalX(start_.GetX());
        drag.dy = y - ToLocalY(start_.GetY());
    }

    private void Release(TouchComponent c, int x, int y, bool isOn, int startIndex)
    {
        if (!isOn)
        {
            ReleaseUnseen(c);
            return;
        }

        if (startIndex < 0)
        {
            Emit(TouchEvent.TYPE_UP, c);
            return;
        }

        TouchPoint point = startTouchList_.ElementAt(startIndex);
        float dx = point.x - x;
        float dy = point.y - y;
        if (dx * dx + dy * dy < ClickDistanceSquare)
            Emit(TouchEvent.TYPE_CLICK, c);
        else
            Drag(c, x, y, point);
        Emit(TouchEvent.TYPE_UP, c);
    }

    /// <summary>A release on an area that no dispatch saw the pointer on: a whole tap, or a slide onto it.</summary>
    private void ReleaseUnseen(TouchComponent c)
    {
        if (!WentDownOn(c))
        {
            Emit(TouchEvent.TYPE_ENTER, c);
            Emit(TouchEvent.TYPE_UP, c);
            Emit(TouchEvent.TYPE_LEAVE, c);
            return;
        }

        touchDownComponentId_ = c.id;
        Emit(TouchEvent.TYPE_DOWN, c);
        Emit(TouchEvent.TYPE_CLICK, c);
        Emit(TouchEvent.TYPE_UP, c);
        Emit(TouchEvent.TYPE_LEAVE, c);
        Emit(TouchEvent.TYPE_LOST, c);
    }

    private void Press(TouchComponent c, int x, int y)
    {
        touchDownComponentId_ = c.id;
        Emit(TouchEvent.TYPE_DOWN, c);
        startTouchList_.AddElement(CreateTouchPoint(c.GetKey(), x, y, c));
    }

    private void Drag(TouchComponent c, int x, int y, TouchPoint point)
    {
        TouchOption? option = c.option;
        int stepsX = option?.dragGridW > 0 ? (int)((x - point.dragBaseX) / option.dragGridW) : 0;
        int stepsY = option?.dragGridH > 0 ? (int)((y - point.dragBaseY) / option.dragGridH) : 0;
        if (stepsX != 0 || stepsY != 0)
        {
            TouchEvent gridDrag = Emit(TouchEvent.TYPE_GRID_DRAG, c);
            gridDrag.dx = stepsX;
            gridDrag.dy = stepsY;
            point.dragBaseX += stepsX * option!.dragGridW;
            point.dragBaseY += stepsY * option.dragGridH;
            return;
        }

        if (option?.dragCell is { } cell)
        {
            TouchEvent cellDrag = Emit(TouchEvent.TYPE_CELL_DRAG, c);
            cellDrag.dx = CellAt(x - cell[0], cell[2], cell[4], cell);
            cellDrag.dy = CellAt(y - cell[1], cell[3], cell[5], cell);
            return;
        }

        TouchEvent drag = Emit(TouchEvent.TYPE_DRAG, c);
        drag.dx = (int)(x - point.x);
        drag.dy = (int)(y - point.y);
    }

    /// <summary>The cell at an offset into a row of equal cells; a merged run counts as its first cell.</summary>
    private static int CellAt(int offset, int length, int count, int[] cell)
    {
        int index = count >= 2 ? (int)(offset / ((float)length / count)) : 0;
        if (cell.Length >= 8)
        {
            int runStart = cell[6];
            int runLength = cell[7];
            if (index >= runStart + runLength)
                index -= runLength - 1;
            else if (index > runStart)
                index = runStart;
        }

        return Math.Max(Math.Min(index, count - 1), 0);
    }

    /// <summary>Reports a change of the pinch distance once, to the first area on which both pointers began; it comes
    /// right after the leading events that say the pointer is on the area.</summary>
    private void ReportPinch(TouchComponent c, int first)
    {
        if (!multiTouchEnable_ || pinchDistance_ == 0 || !HoldsPinchStart(c))
            return;

        int index = first;
        while (index < taskBuffer_.Size() && taskBuffer_.ElementAt(index).IsPositive())
            index++;
        if (pinchStart_)
            taskBuffer_.InsertElementAt(CreatePinchEvent(TouchEvent.TYPE_PINCH_START, c), index++);

        TouchEvent pinch = CreatePinchEvent(TouchEvent.TYPE_PINCH, c);
        pinch.pinch = (int)(pinchDistance_ / (scaleRatio_ / 100.0));
        taskBuffer_.InsertElementAt(pinch, index);
        pinchDistance_ = 0;
        pinchStart_ = false;
    }

    private bool HoldsPinchStart(TouchComponent c)
    {
        foreach (int[] point in pinchStartPoint_)
        {
            if (!c.Contains(ToLocalX(point[0]), ToLocalY(point[1])))
                return false;
        }

        return true;
    }

    private TouchEvent CreatePinchEvent(int type, TouchComponent c)
    {
        TouchEvent evt = CreateTouchEvent(type, c);
        CopyPinchPoints(pinchStartPoint_, evt.pinchPointBegin_!);
        CopyPinchPoints(pinchPointer_, evt.pinchPointNow_!);
        return evt;
    }

    /// <summary>Whether the pointer went down on the area since the last dispatch.</summary>
    private bool WentDownOn(TouchComponent c) => start_.GetAction() == MotionEvent.ACTION_DOWN
        && c.IsHit(ToLocalX(start_.GetX()), ToLocalY(start_.GetY()), start_.IsMousePointer());

    private TouchEvent Emit(int type, TouchComponent c)
    {
        TouchEvent evt = CreateTouchEvent(type, c);
        taskBuffer_.AddElement(evt);
        return evt;
    }
}
