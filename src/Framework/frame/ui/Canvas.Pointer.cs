using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <content>Turns the machine's fingers into motion events for the touch surfaces, and follows each finger for its
/// movement. The machine counts y from the bottom, motions count it from the top.</content>
public sealed partial class Canvas
{
    /// <summary>Touches of the first frames belong to whatever was on the screen before the game.</summary>
    private const int FIRST_TOUCH_FRAME = 11;

    /// <summary>Height of the status bar in pixels at density 1.</summary>
    private const int STATUS_BAR_HEIGHT = 25;

    private readonly Dictionary<int, FingerTrack> onTouchPointer_ = [];
    private readonly List<Finger> began_ = [], moved_ = [], cancelled_ = [], ended_ = [];

    /// <summary>Touches are ignored until every finger has left the screen.</summary>
    private bool invalidTouch_;

    private readonly record struct Finger(int Id, int X, int Y, Vector2 Delta, float Time);

    private readonly record struct FingerTrack(Vector2 Position, Vector2 Delta);

    /// <summary>Whether a finger or the left mouse button is down.</summary>
    internal static bool IsPointerDown() => Input.Touches.Count > 0 || Input.IsButtonHeld(0);

    /// <summary>Reads the fingers and sends what changed.</summary>
    public void OnInputUpdate()
    {
        var touches = Input.Touches;
        if (invalidTouch_ || touches.Count == 0 || IApplication.GetCurrentApp().GetTotalFrames() < FIRST_TOUCH_FRAME)
            return;

        began_.Clear();
        moved_.Clear();
        cancelled_.Clear();
        ended_.Clear();
        for (var i = 0; i < touches.Count; i++)
            Sort(touches[i]);

        var isMoving = moved_.Count > 0;
        if (isMoving)
        {
            Send(MotionEvent.ACTION_POINTER_DOWN, began_, 0, began_.Count);
        }
        else
        {
            Send(MotionEvent.ACTION_DOWN, began_, 0, 1);
            Send(MotionEvent.ACTION_POINTER_DOWN, began_, 1, began_.Count);
        }

        Send(MotionEvent.ACTION_MOVE, moved_, 0, moved_.Count);
        Send(MotionEvent.ACTION_CANCEL, cancelled_, 0, cancelled_.Count);
        if (isMoving)
        {
            Send(MotionEvent.ACTION_POINTER_UP, ended_, 0, ended_.Count);
        }
        else
        {
            Send(MotionEvent.ACTION_POINTER_UP, ended_, 1, ended_.Count);
            Send(MotionEvent.ACTION_UP, ended_, 0, 1);
        }
    }

    /// <summary>Gives a motion to every surface, the topmost first.</summary>
    public bool OnTouchEvent(MotionEvent evt)
    {
        var surfaces = surfaceManager_?.GetSurfaceList();
        for (var i = (surfaces?.Size() ?? 0) - 1; i >= 0; i--)
            surfaces!.ElementAt(i).OnReceiveTouchEvent(evt);
        return true;
    }

    public bool OnTrackballEvent(MotionEvent evt)
    {
        var surfaces = surfaceManager_?.GetSurfaceList();
        for (var i = (surfaces?.Size() ?? 0) - 1; i >= 0; i--)
            surfaces!.ElementAt(i).OnReceiveTrackballEvent(evt);
        return true;
    }

    /// <summary>Puts a finger into the list of its phase. A finger that rests is in none.</summary>
    private void Sort(Touch touch)
    {
        var position = touch.Position;
        if (!IsFullscreen() && GetStatusBarPosition() == 0)
            position.Y -= STATUS_BAR_HEIGHT * DisplayMetrics.Density;

        var delta = Follow(touch, position);
        var finger = new Finger(touch.Finger, (int)position.X, (int)(Host.Height - position.Y), delta, touch.DeltaTime);
        switch (touch.Phase)
        {
            case TouchPhase.Began:
                began_.Add(finger);
                break;
            case TouchPhase.Moved:
                moved_.Add(finger);
                break;
            case TouchPhase.Ended:
                ended_.Add(finger);
                onTouchPointer_.Remove(touch.Finger);
                break;
            case TouchPhase.Cancelled:
                cancelled_.Add(finger);
                onTouchPointer_.Remove(touch.Finger);
                break;
        }
    }

    /// <summary>The finger's movement: the machine's own from a pixel on, else the change of position over time.</summary>
    private Vector2 Follow(Touch touch, Vector2 position)
    {
        if (touch.Phase == TouchPhase.Began)
            onTouchPointer_[touch.Finger] = new FingerTrack(position, default);
        if (!onTouchPointer_.TryGetValue(touch.Finger, out var track))
            return touch.Delta;

        var delta = touch.Delta.LengthSquared() >= 1 ? touch.Delta : (position - track.Position) * touch.DeltaTime;
        onTouchPointer_[touch.Finger] = new FingerTrack(position, delta);
        return delta;
    }

    /// <summary>Sends one event for a range of fingers, if there are any. Actions of further pointers name them by one bit
    /// for each.</summary>
    private void Send(int action, List<Finger> fingers, int from, int to)
    {
        var count = Math.Min(to, fingers.Count) - from;
        if (count <= 0)
            return;

        var ids = new int[count];
        var positions = new float[2 * count];
        var deltas = new float[3 * count];
        var namesPointers = action is MotionEvent.ACTION_POINTER_DOWN or MotionEvent.ACTION_POINTER_UP;
        for (var i = 0; i < count; i++)
        {
            var finger = fingers[from + i];
            ids[i] = finger.Id;
            positions[2 * i] = finger.X;
            positions[2 * i + 1] = finger.Y;
            deltas[3 * i] = finger.Delta.X;
            deltas[3 * i + 1] = finger.Delta.Y;
            deltas[3 * i + 2] = finger.Time;
            if (namesPointers)
                action |= 256 << finger.Id;
        }

        OnTouchEvent(new MotionEvent(action, ids, positions, deltas, false));
    }

    /// <summary>Ignores all touches until the screen is free, and reports those that the system took away.</summary>
    private void InvalidateTouches()
    {
        invalidTouch_ = true;
        cancelled_.Clear();
        for (var i = 0; i < Input.Touches.Count; i++)
        {
            var touch = Input.Touches[i];
            if (touch.Phase != TouchPhase.Cancelled)
                continue;

            var position = touch.Position;
            cancelled_.Add(new Finger(touch.Finger, (int)position.X, (int)(Host.Height - position.Y), default, 0));
            onTouchPointer_.Remove(touch.Finger);
        }

        Send(MotionEvent.ACTION_CANCEL, cancelled_, 0, cancelled_.Count);
    }
}
