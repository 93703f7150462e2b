using System.Linq;
using Engine;
using Vector2 = System.Numerics.Vector2;

namespace moriv.vanta.ui;

/// <content>Turns the machine's fingers into motion events for the touch surfaces. The finger that came down last is the pointer;
/// the others only count for a pinch. The machine counts y from the bottom, motions count it from the top.</content>
public sealed partial class Canvas
{
    /// <summary>Touches of the first frames belong to whatever was on the screen before the game.</summary>
    private const int FirstTouchFrame = 11;

    /// <summary>Height of the status bar in pixels at density 1.</summary>
    private const int StatusBarHeight = 25;

    /// <summary>The second half of a double tap comes within so many pixels: a finger is less exact than the mouse.</summary>
    private const int DoubleTapReach = 32;

    private const int NoFinger = -1;

    private readonly Dictionary<int, FingerTrack> onTouchPointer_ = [];

    /// <summary>The fingers that are down.</summary>
    private readonly List<Finger> fingers_ = [];
    private Finger pointer_ = new(NoFinger, 0, 0, default, 0);

    /// <summary>This finger's press means nothing, unless it drags away.</summary>
    private int spentFinger_ = NoFinger;

    /// <summary>Touches are ignored until every finger has left the screen.</summary>
    private bool invalidTouch_;

    private int interruptions_;

    private readonly record struct Finger(int Id, int X, int Y, Vector2 Delta, float Time);

    private readonly record struct FingerTrack(Vector2 Position, Vector2 Delta);

    /// <summary>Whether a finger or the left mouse button is down.</summary>
    public static bool IsPointerDown() => Input.Touches.Count > 0 || Input.IsButtonHeld(0);

    /// <summary>Reads the fingers and sends what changed.</summary>
    public void OnInputUpdate()
    {
        EndInterrupted();
        IReadOnlyList<Touch> touches = Input.Touches;
        if (invalidTouch_ || touches.Count == 0 || IApplication.GetCurrentApp().GetTotalFrames() < FirstTouchFrame)
            return;

        fingers_.Clear();
        int began = NoFinger;
        bool hasMoved = false;
        for (int i = 0; i < touches.Count; i++)
        {
            Finger finger = Locate(touches[i]);
            if (finger.Id == pointer_.Id)
                pointer_ = finger;
            switch (touches[i].Phase)
            {
                case TouchPhase.Ended or TouchPhase.Cancelled:
                    onTouchPointer_.Remove(finger.Id);
                    if (finger.Id == pointer_.Id)
                        EndPointer(touches[i].Phase == TouchPhase.Ended ? MotionEvent.ACTION_UP : MotionEvent.ACTION_CANCEL);
                    continue;
                case TouchPhase.Began:
                    began = finger.Id;
                    break;
                case TouchPhase.Moved:
                    hasMoved = true;
                    if (finger.Id == spentFinger_ && !IsAtLastPress(onTouchPointer_[finger.Id].Position, DoubleTapReach))
                        began = finger.Id;
                    break;
            }

            fingers_.Add(finger);
        }

        // Each pointer event of a frame reads the fingers again; the first time decides.
        if (began != NoFinger && began != pointer_.Id && IsSpent(onTouchPointer_[began].Position, DoubleTapReach))
        {
            spentFinger_ = began;
        }
        else if (began != NoFinger)
        {
            spentFinger_ = NoFinger;
            pointer_ = fingers_.Find(finger => finger.Id == began);
            Send(MotionEvent.ACTION_DOWN, fingers_);
        }
        else if (hasMoved && pointer_.Id != NoFinger)
        {
            Send(MotionEvent.ACTION_MOVE, fingers_);
        }
    }

    /// <summary>Gives a motion to every surface, the topmost first.</summary>
    public bool OnTouchEvent(MotionEvent evt)
    {
        Vector<SurfaceBase>? surfaces = surfaceManager_?.GetSurfaceList();
        for (int i = (surfaces?.Size() ?? 0) - 1; i >= 0; i--)
            surfaces!.ElementAt(i).OnReceiveTouchEvent(evt);
        return true;
    }

    public bool OnTrackballEvent(MotionEvent evt)
    {
        Vector<SurfaceBase>? surfaces = surfaceManager_?.GetSurfaceList();
        for (int i = (surfaces?.Size() ?? 0) - 1; i >= 0; i--)
            surfaces!.ElementAt(i).OnReceiveTrackballEvent(evt);
        return true;
    }

    private Finger Locate(Touch touch)
    {
        Vector2 position = touch.Position;
        if (!IsFullscreen() && GetStatusBarPosition() == 0)
            position.Y -= StatusBarHeight * DisplayMetrics.Density;

        Vector2 delta = Follow(touch, position);
        return new Finger(touch.Finger, (int)position.X, (int)(Host.Height - position.Y), delta, touch.DeltaTime);
    }

    /// <summary>The finger's movement: the machine's own from a pixel on, else the change of position over time.</summary>
    private Vector2 Follow(Touch touch, Vector2 position)
    {
        if (touch.Phase == TouchPhase.Began)
            onTouchPointer_[touch.Finger] = new FingerTrack(position, default);
        if (!onTouchPointer_.TryGetValue(touch.Finger, out FingerTrack track))
            return touch.Delta;

        Vector2 delta = touch.Delta.LengthSquared() >= 1 ? touch.Delta : (position - track.Position) * touch.DeltaTime;
        onTouchPointer_[touch.Finger] = new FingerTrack(position, delta);
        return delta;
    }

    /// <summary>Sends one event for the pointer, followed by the others of these fingers.</summary>
    private void Send(int action, List<Finger> fingers)
    {
        Finger[] pointers = [pointer_, .. fingers.Where(finger => finger.Id != pointer_.Id)];
        OnTouchEvent(new MotionEvent(action, [.. pointers.Select(finger => finger.Id)],
            [.. pointers.SelectMany(finger => new float[] { finger.X, finger.Y })],
            [.. pointers.SelectMany(finger => new[] { finger.Delta.X, finger.Delta.Y, finger.Time })], false));
    }

    private void EndPointer(int action)
    {
        Send(action, []);
        pointer_ = pointer_ with { Id = NoFinger };
    }

    /// <summary>What was held when a dialog opened, or the window lost the focus, ends without effect.</summary>
    private void EndInterrupted()
    {
        if (interruptions_ == Input.Interruptions)
            return;

        interruptions_ = Input.Interruptions;
        onTouchPointer_.Clear();
        spentFinger_ = NoFinger;
        if (pointer_.Id != NoFinger)
            EndPointer(MotionEvent.ACTION_CANCEL);
        if (!onMouseButton_)
            return;
        onMouseButton_ = false;
        SendMouse(MotionEvent.ACTION_CANCEL, onMousePosition_);
    }

    /// <summary>Ignores all touches until the screen is free.</summary>
    private void InvalidateTouches()
    {
        invalidTouch_ = true;
        if (pointer_.Id != NoFinger)
            EndPointer(MotionEvent.ACTION_CANCEL);
    }
}
