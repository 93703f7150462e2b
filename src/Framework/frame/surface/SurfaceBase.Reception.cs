namespace moriv.vanta.surface;

/// <content>Reception of pointer motions and tracking of the two pinch pointers. Motions may come from another thread;
/// those that arrive while a dispatch runs wait for the next one.</content>
public abstract partial class SurfaceBase
{
    private readonly MotionEventRecord onReceiveTouchEvent_tmp = new();
    private static readonly int[] screenTouchToLocal_result = new int[2];
    private static readonly int[] localTouchToScreen_result = new int[2];

    private readonly object OnReceiveTouchEvent_lock1 = new();
    private readonly object OnReceiveTouchEvent_lock2 = new();
    private readonly object OnReceiveTrackballEvent_lock = new();

    /// <summary>The first and the latest motion since the last dispatch, and the latest one of an earlier dispatch.</summary>
    private readonly MotionEventRecord start_ = new(), last_ = new(), last2_ = new();

    /// <summary>Motions received while a dispatch runs.</summary>
    private MotionEventRecord[] delay_ = [];
    private int delayNum_;

    /// <summary>A dispatch is running.</summary>
    private volatile bool lock_;

    private readonly bool multiTouchEnable_ = true;

    /// <summary>x, y and id of the two pointers of a pinch; id -1 marks an empty slot.</summary>
    private readonly int[][] pinchPointer_ = [[0, 0, NoId], [0, 0, NoId]];
    private readonly int[][] pinchStartPoint_ = [new int[2], new int[2]];

    /// <summary>Change of the pinch pointers' distance that was not reported yet, in screen pixels.</summary>
    private int pinchDistance_;
    private bool pinchStart_;

    /// <summary>Receives a motion from the canvas.</summary>
    public virtual void OnReceiveTouchEvent(MotionEvent evt)
    {
        lock (OnReceiveTouchEvent_lock1)
        {
            onReceiveTouchEvent_tmp.Copy(this, evt);
            OnReceiveTouchEvent(onReceiveTouchEvent_tmp);
        }
    }

    public void OnReceiveTouchEvent(MotionEventRecord evt)
    {
        lock (OnReceiveTouchEvent_lock2)
        {
            if (lock_)
            {
                Delay(evt);
                return;
            }

            if (multiTouchEnable_)
                TrackPinch(evt);
            if (evt.IsWheel())
                return;

            if (start_.IsEmpty())
                start_.Copy(this, evt);
            last_.Copy(this, evt);
        }
    }

    /// <summary>Receives a turn of the wheel at a screen position.</summary>
    internal bool OnReceiveWheel(float x, float y, float steps) => OnWheel(ToLocalX(x), ToLocalY(y), steps);

    /// <summary>There is no trackball to react to.</summary>
    public void OnReceiveTrackballEvent(MotionEvent evt)
    {
        lock (OnReceiveTrackballEvent_lock)
        {
        }
    }

    public bool IsMultiTouchEnable() => multiTouchEnable_;

    /// <summary>The pixels added to a finger's y, so that the area aimed at is hit rather than the one below.</summary>
    public int GetTouchOffset()
    {
        float resolution = IApplication.GetCurrentApp()?.GetResolutionScaleRatio() ?? 100;
        int offset = (int)((float)touchOffset_ * DisplayMetrics.DensityDPI / 320 * resolution / 100);
        Canvas canvas = Canvas.GetInstance()!;
        return canvas.IsFullscreen() || canvas.GetStatusBarPosition() != 0
            ? offset
            : offset - canvas.GetStatusBarHeight();
    }

    /// <summary>A finger's screen position in local units; the result array is shared.</summary>
    public int[] ScreenTouchToLocal(int x, int y)
    {
        screenTouchToLocal_result[0] = ToLocalX(x);
        screenTouchToLocal_result[1] = ToLocalY(y + GetTouchOffset());
        return screenTouchToLocal_result;
    }

    /// <summary>The screen position at which a finger touches a local point; the result array is shared.</summary>
    public int[] LocalTouchToScreen(int x, int y)
    {
        double scale = scaleRatio_ / 100.0;
        localTouchToScreen_result[0] = (int)(x * scale + x_);
        localTouchToScreen_result[1] = (int)(y * scale + y_ - GetTouchOffset());
        return localTouchToScreen_result;
    }

    private int ToLocalX(float screenX) => (int)((screenX - x_) / (scaleRatio_ / 100.0));

    private int ToLocalY(float screenY) => (int)((screenY - y_) / (scaleRatio_ / 100.0));

    private void Delay(MotionEventRecord evt)
    {
        if (delayNum_ == delay_.Length)
        {
            Array.Resize(ref delay_, delayNum_ + 1);
            delay_[delayNum_] = new MotionEventRecord();
        }

        delay_[delayNum_++].Copy(this, evt);
    }

    /// <summary>Ends a dispatch: the motions that waited for it become those of the next one.</summary>
    private void ReplayDelayed()
    {
        lock (OnReceiveTouchEvent_lock2)
        {
            if (!last_.IsEmpty())
                last2_.Copy(this, last_);
            start_.Clear();
            last_.Clear();
            lock_ = false;
            for (int i = 0; i < delayNum_; i++)
                OnReceiveTouchEvent(delay_[i]);
            delayNum_ = 0;
        }
    }

    private void TrackPinch(MotionEventRecord evt)
    {
        int action = evt.GetAction();
        if (action is MotionEvent.ACTION_CANCEL or MotionEvent.ACTION_OUTSIDE)
        {
            ClearPinchPointers();
            pinchDistance_ = 0;
            return;
        }

        bool wasPinching = IsPinching();
        int previous = wasPinching ? PinchDistance() : 0;
        ReadPinchPointers(evt, action);
        if (!IsPinching())
        {
            pinchDistance_ = 0;
            return;
        }

        if (wasPinching)
        {
            pinchDistance_ += PinchDistance() - previous;
            return;
        }

        CopyPinchPoints(pinchPointer_, pinchStartPoint_);
        pinchStart_ = true;
        pinchDistance_ = 0;
    }

    /// <summary>The first two pointers of a motion fill the slots of their index; one that was just lifted does not.</summary>
    private void ReadPinchPointers(MotionEventRecord evt, int action)
    {
        ClearPinchPointers();
        int offset = evt.IsMousePointer() ? 0 : GetTouchOffset();
        int count = Math.Min(evt.GetPointerCount(), pinchPointer_.Length);
        for (int i = 0; i < count; i++)
        {
            int id = evt.GetPointerId(i);
            bool lifted = (id == 0 && (action & MotionEvent.ACTION_POINTER_1_UP) == MotionEvent.ACTION_POINTER_1_UP)
                || (id == 1 && (action & MotionEvent.ACTION_POINTER_2_UP) == MotionEvent.ACTION_POINTER_2_UP);
            if (id > 1 || lifted)
                continue;

            pinchPointer_[i][0] = (int)evt.GetX(i);
            pinchPointer_[i][1] = (int)evt.GetY(i) + offset;
            pinchPointer_[i][2] = id;
        }
    }

    private void ClearPinchPointers() => pinchPointer_[0][2] = pinchPointer_[1][2] = NoId;

    private bool IsPinching() => pinchPointer_[0][2] != NoId && pinchPointer_[1][2] != NoId;

    private int PinchDistance()
    {
        int dx = pinchPointer_[1][0] - pinchPointer_[0][0];
        int dy = pinchPointer_[1][1] - pinchPointer_[0][1];
        return (int)Math.Sqrt(dx * dx + dy * dy);
    }

    private static void CopyPinchPoints(int[][] from, int[][] to)
    {
        for (int i = 0; i < to.Length; i++)
        {
            to[i][0] = from[i][0];
            to[i][1] = from[i][1];
        }
    }
}
