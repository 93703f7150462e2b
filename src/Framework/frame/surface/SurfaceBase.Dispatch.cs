namespace moriv.vanta.surface;

/// <content>Dispatch: the surface manager begins it on every surface, offers the areas of all surfaces from the highest
/// priority down until one takes the touch, and ends it, which delivers the events.</content>
public abstract partial class SurfaceBase
{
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
