namespace moriv.vanta.surface;

/// <content>Dispatch: the surface manager begins it on every surface, offers the areas of all surfaces from the highest
/// priority down until one takes the touch, and ends it, which delivers the events.</content>
public abstract partial class SurfaceBase
{
    /// <summary>Square of the distance within which a release still counts as a click.</summary>
    private const float ClickDistanceSquare = 225;

    /// <summary>Areas on which the pointer went down.</summary>
    private readonly Vector<TouchPoint> startTouchList_ = new();

    /// <summary>Areas that the pointer is on after the last dispatch.</summary>
    private readonly Vector<TouchPoint> lastTouchList_ = new();
    private readonly Vector<TouchPoint> touchListBuffer_ = new();

    /// <summary>The events of the running dispatch that are still to be delivered.</summary>
    private readonly Vector<TouchEvent> touchEvents_ = new();

    /// <summary>What the areas' offers produced, before leave and lost events are added.</summary>
    private readonly Vector<TouchEvent> taskBuffer_ = new();

    /// <summary>Event pools: 1 for pinches, which carry points, 0 for the rest; and how many of each are handed out.</summary>
    private readonly Vector<TouchEvent>[] touchEventBuffer_ = [new(), new()];
    private readonly int[] touchEventBufferNum_ = new int[2];

    /// <summary>Id of the area on which the pointer last went down.</summary>
    private int touchDownComponentId_ = NoId;
    private bool delayEraseTouchDownComponentId_;

    private bool touch_;

    /// <summary>Local position of the latest motion.</summary>
    public int lastTouchX, lastTouchY;

    /// <summary>Whether the pointer is down on the surface.</summary>
    public bool IsTouch() => touch_;

    /// <summary>Starts a dispatch: areas that vanished under a touch get their cancel events.</summary>
    public virtual void DoBegin()
    {
        lock_ = true;
        touchEvents_.RemoveAllElements();
        touchEventBufferNum_[0] = touchEventBufferNum_[1] = 0;
        CancelVanished(startTouchList_);
        CancelVanished(lastTouchList_);
        TouchComponent.SortByPriority((IList<TouchComponent>)components_.List, components_.Size());
        if (!last_.IsEmpty())
        {
            lastTouchX = ToLocalX(last_.GetX());
            lastTouchY = ToLocalY(last_.GetY());
        }

        taskBuffer_.RemoveAllElements();
    }

    /// <summary>Offers the touch to an area; true when the area takes it, so that none below it is asked.</summary>
    public virtual bool DoEvent(TouchComponent c)
    {
        if (last_.IsEmpty())
        {
            // The wheel pinches without a pointer.
            ReportPinch(c, taskBuffer_.Size());
            return false;
        }

        int x = ToLocalX(last_.GetX());
        int y = ToLocalY(last_.GetY());
        if (!c.IsHit(x, y, last_.IsMousePointer()))
            return false;

        int action = last_.GetAction();
        if (c.Check(TouchOption.FLAG_SAME_ID) && action != MotionEvent.ACTION_DOWN
            && touchDownComponentId_ != NoId && touchDownComponentId_ != c.id)
            return false;

        int first = taskBuffer_.Size();
        long key = c.GetKey();
        bool isOn = CheckTouchKey(lastTouchList_, key);
        int startIndex = SearchTouchKey(startTouchList_, key);
        switch (action)
        {
            case MotionEvent.ACTION_MOVE:
                Move(c, x, y, isOn, startIndex);
                break;
            case MotionEvent.ACTION_UP:
                Release(c, x, y, isOn, startIndex);
                break;
            case MotionEvent.ACTION_DOWN when !isOn:
                Emit(TouchEvent.TYPE_ENTER, c);
                if (startIndex < 0)
                    Press(c, x, y);
                break;
        }

        ReportPinch(c, first);
        return !c.Check(TouchOption.FLAG_THROUGH);
    }

    /// <summary>Ends the dispatch: adds leave, lost and on events, delivers everything in order, and takes up the
    /// motions that arrived meanwhile.</summary>
    public virtual void DoEnd()
    {
        int firstEvent = touchEvents_.Size();
        if (!last_.IsEmpty())
            FollowPointer();
        for (int i = 0; i < taskBuffer_.Size(); i++)
            touchEvents_.AddElement(taskBuffer_.ElementAt(i));
        AddOnEvents(firstEvent);
        PlaceEvents();
        while (!touchEvents_.IsEmpty())
        {
            TouchEvent evt = touchEvents_.ElementAt(0);
            touchEvents_.RemoveElementAt(0);
            OnTouchEvent(evt);
        }

        ReplayDelayed();
        ForgetTouchDownComponent();
    }

    /// <summary>Takes a point from the pool; the caller puts it on a list.</summary>
    public TouchPoint CreateTouchPoint(long key, float x, float y, TouchComponent component)
    {
        TouchPoint? point = null;
        for (int i = 0; i < touchListBuffer_.Size() && point is null; i++)
        {
            TouchPoint free = touchListBuffer_.ElementAt(i);
            if (!startTouchList_.Contains(free) && !lastTouchList_.Contains(free))
                point = free;
        }

        if (point is null)
        {
            point = new TouchPoint();
            touchListBuffer_.AddElement(point);
        }

        point.Init(key, x, y, component);
        return point;
    }

    /// <summary>Takes an event from the pool; it is valid until the next dispatch.</summary>
    public TouchEvent CreateTouchEvent(int type, TouchComponent? component)
    {
        bool isPinch = type is TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH;
        int kind = isPinch ? 1 : 0;
        Vector<TouchEvent> pool = touchEventBuffer_[kind];
        int index = touchEventBufferNum_[kind]++;
        if (index == pool.Size())
            pool.AddElement(new TouchEvent());

        TouchEvent evt = pool.ElementAt(index);
        if (isPinch)
        {
            evt.pinchPointBegin_ ??= [new int[2], new int[2]];
            evt.pinchPointNow_ ??= [new int[2], new int[2]];
        }

        evt.Init();
        evt.type = type;
        evt.component = component!;
        return evt;
    }

    public TouchEvent CreateTouchEvent(int type) => CreateTouchEvent(type, null);

    // What one area makes of the latest motion.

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

    // What the whole surface makes of it.

    private void CancelVanished(Vector<TouchPoint> points)
    {
        for (int i = points.Size() - 1; i >= 0; i--)
        {
            TouchPoint point = points.ElementAt(i);
            if (FindComponent(point.key) is not null)
                continue;

            touchEvents_.AddElement(CreateTouchEvent(TouchEvent.TYPE_CANCEL, point.component));
            points.RemoveElementAt(i);
        }
    }

    private void FollowPointer()
    {
        for (int i = lastTouchList_.Size() - 1; i >= 0; i--)
            LeaveIfGone(lastTouchList_.ElementAt(i).key);

        RememberTouchedComponents();
        for (int i = startTouchList_.Size() - 1; i >= 0; i--)
        {
            if (!CheckTouchKey(lastTouchList_, startTouchList_.ElementAt(i).key))
                startTouchList_.RemoveElementAt(i);
        }

        pinchStart_ = false;
        touch_ = last_.GetAction() is MotionEvent.ACTION_DOWN or MotionEvent.ACTION_MOVE;
        if (touch_)
            return;

        lastTouchList_.RemoveAllElements();
        startTouchList_.RemoveAllElements();
    }

    /// <summary>Adds a leave, and a lost where the pointer went down, to an area that the pointer was on and is no
    /// longer: the area's last event decides, pinches aside, which do not say where the pointer is.</summary>
    private void LeaveIfGone(long key)
    {
        int index = taskBuffer_.Size();
        for (int i = taskBuffer_.Size() - 1; i >= 0; i--)
        {
            TouchEvent evt = taskBuffer_.ElementAt(i);
            if (evt.component.GetKey() != key || evt.type is TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH)
                continue;
            if (evt.IsPositive())
                return;

            index = i + 1;
            break;
        }

        TouchComponent? component = FindComponent(key);
        if (component is null)
            return;

        taskBuffer_.InsertElementAt(CreateTouchEvent(TouchEvent.TYPE_LEAVE, component), index);
        if (CheckTouchKey(startTouchList_, key))
            taskBuffer_.InsertElementAt(CreateTouchEvent(TouchEvent.TYPE_LOST, component), index + 1);
    }

    private void RememberTouchedComponents()
    {
        lastTouchList_.RemoveAllElements();
        int x = ToLocalX(last_.GetX());
        int y = ToLocalY(last_.GetY());
        for (int i = 0; i < components_.Size(); i++)
        {
            TouchComponent component = components_.ElementAt(i);
            if (HasPositiveEvent(component))
                lastTouchList_.AddElement(CreateTouchPoint(component.GetKey(), x, y, component));
        }
    }

    private bool HasPositiveEvent(TouchComponent component)
    {
        for (int i = 0; i < taskBuffer_.Size(); i++)
        {
            TouchEvent evt = taskBuffer_.ElementAt(i);
            if (evt.component == component && evt.IsPositive())
                return true;
        }

        return false;
    }

    /// <summary>Every area that the pointer is on hears so at every dispatch, also while the pointer rests.</summary>
    private void AddOnEvents(int firstEvent)
    {
        for (int i = 0; i < lastTouchList_.Size(); i++)
        {
            int index = firstEvent;
            while (index < touchEvents_.Size() && !touchEvents_.ElementAt(index).IsPositive())
                index++;
            index = Math.Min(index + 1, touchEvents_.Size());
            TouchEvent evt = CreateTouchEvent(TouchEvent.TYPE_ON, lastTouchList_.ElementAt(i).component);
            touchEvents_.InsertElementAt(evt, index);
        }
    }

    private void PlaceEvents()
    {
        MotionEventRecord motion = last_.IsEmpty() ? last2_ : last_;
        if (motion.IsEmpty())
            return;

        float time = motion.GetDeltaTime();
        float speedX = time > 0 ? motion.GetDeltaX() / time : 0;
        float speedY = time > 0 ? motion.GetDeltaY() / time : 0;
        int x = ToLocalX(motion.GetX());
        int y = ToLocalY(motion.GetY());
        for (int i = 0; i < touchEvents_.Size(); i++)
        {
            TouchEvent evt = touchEvents_.ElementAt(i);
            if (evt.type == TouchEvent.TYPE_CANCEL)
                continue;

            evt.x = x;
            evt.y = y;
            evt.speedX = speedX;
            evt.speedY = speedY;
        }
    }

    /// <summary>The id of the area that was pressed outlives the release by one dispatch.</summary>
    private void ForgetTouchDownComponent()
    {
        if (delayEraseTouchDownComponentId_)
        {
            touchDownComponentId_ = NoId;
            delayEraseTouchDownComponentId_ = false;
        }
        else if (touchDownComponentId_ != NoId && !Canvas.IsPointerDown())
        {
            delayEraseTouchDownComponentId_ = true;
        }
    }
}
