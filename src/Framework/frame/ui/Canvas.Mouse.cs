using Engine;
using Vector2 = System.Numerics.Vector2;

namespace moriv.vanta.ui;

/// <content>The mouse as a pointer: the left button is a finger, the wheel scrolls a list or is a pinch of two that press nothing,
/// the right button goes back.</content>
public sealed partial class Canvas
{
    /// <summary>How far a step of the wheel spreads the two pinching pointers, in pixels.</summary>
    public const int WHEEL_STEP = 50;

    /// <summary>A pinch ends when the wheel has rested for so many ms.</summary>
    private const int WheelRest = 500;

    /// <summary>The second press of a double click comes within so many pixels.</summary>
    private const int DoubleClickReach = 8;

    // One event for each number of pointers, used again and again: every surface copies what it receives.
    private readonly MotionEvent mouseEvent_ = new(0, [0], new float[2], null, true);
    private readonly MotionEvent pinchEvent_ = new(0, [0, 1], new float[4], null, true) { isWheel = true };

    private bool onMouseButton_;
    private Vector2 onMousePosition_;
    private bool onMouseRight_;
    private bool onMousePinch_;
    private long onMousePinchTime_;

    /// <summary>The left button is held and means nothing, unless the mouse drags away.</summary>
    private bool isSpentPress_;

    private void PollMouse()
    {
        // Held Shift keys belong to the developer's measuring tool.
        if (Config.DEBUG && (Input.IsKeyHeld(KeyCodes.LeftShift) || Input.IsKeyHeld(KeyCodes.RightShift)))
            return;

        PollLeftButton();
        PollRightButton();
        if (!onMouseRight_ && !onMouseButton_)
            PollWheel();
    }

    private void PollLeftButton()
    {
        Vector2 mouse = Input.Mouse;
        isSpentPress_ &= Input.IsButtonHeld(0) && IsAtLastPress(mouse, UnsteadyReach);
        if (isSpentPress_)
            return;

        if (!Input.IsButtonHeld(0))
        {
            if (!onMouseButton_)
                return;

            onMouseButton_ = false;
            SendMouse(IsOvertaken() ? MotionEvent.ACTION_CANCEL : MotionEvent.ACTION_UP, mouse);
            return;
        }

        onMousePinch_ = false;
        if (!onMouseButton_)
        {
            isSpentPress_ = IsSpent(mouse, DoubleClickReach);
            if (isSpentPress_)
                return;
            onMouseButton_ = true;
            SendMouse(MotionEvent.ACTION_DOWN, mouse);
        }
        else if ((int)(mouse.X - onMousePosition_.X) != 0 || (int)(mouse.Y - onMousePosition_.Y) != 0)
        {
            SendMouse(MotionEvent.ACTION_MOVE, mouse);
        }
    }

    private void PollRightButton()
    {
        bool isHeld = Input.IsButtonHeld(1);
        if (isHeld && !onMouseRight_)
        {
            lastPress_ = default;
            GoBack(mayQuit: false);
        }

        onMouseRight_ = isHeld;
    }

    private void PollWheel()
    {
        if (Input.Wheel != 0 && ScrollByWheel())
            return;
        if (Input.Wheel == 0 || IApplication.GetCurrentApp().GetFormManager()?.GetTopForm() is { TakesWheel: false })
        {
            if (onMousePinch_ && JSystem.CurrentTimeMillis() - onMousePinchTime_ >= WheelRest)
                EndPinch();
            return;
        }

        if (!onMousePinch_)
            BeginPinch();

        float[] pointers = pinchEvent_.pointerPos;
        float step = Input.Wheel * WHEEL_STEP;
        int side = Math.Sign(pointers[2] - pointers[0]);
        if ((pointers[2] - pointers[0]) * side + step <= 0)
        {
            // The pointers would cross, which reads as spreading: take hold again, and close no further than they can.
            EndPinch();
            BeginPinch();
            side = Math.Sign(pointers[2] - pointers[0]);
            step = Math.Max(step, 1 - (pointers[2] - pointers[0]) * side);
        }

        pointers[2] += side * step;
        SendPinch(MotionEvent.ACTION_MOVE);
        onMousePinchTime_ = JSystem.CurrentTimeMillis();
    }

    private bool ScrollByWheel()
    {
        Vector<SurfaceBase>? surfaces = surfaceManager_?.GetSurfaceList();
        for (int i = (surfaces?.Size() ?? 0) - 1; i >= 0; i--)
        {
            if (surfaces!.ElementAt(i).OnReceiveWheel(Input.Mouse.X, Host.Height - Input.Mouse.Y, Input.Wheel))
                return true;
        }

        return false;
    }

    /// <summary>Puts both pointers down: one under the mouse, the other beside it, a third of the window towards the middle,
    /// so that both begin on the area that the player points at.</summary>
    private void BeginPinch()
    {
        Vector2 mouse = Input.Mouse;
        float y = Host.Height - mouse.Y;
        int distance = Host.Width / 3;
        onMousePinch_ = true;
        pinchEvent_.pointerPos[0] = mouse.X;
        pinchEvent_.pointerPos[1] = pinchEvent_.pointerPos[3] = y;
        pinchEvent_.pointerPos[2] = mouse.X + (mouse.X < Host.Width / 2f ? distance : -distance);
        SendPinch(MotionEvent.ACTION_POINTER_2_DOWN);
    }

    private void EndPinch()
    {
        onMousePinch_ = false;
        SendPinch(MotionEvent.ACTION_POINTER_2_UP);
    }

    private void SendMouse(int action, Vector2 mouse)
    {
        onMousePosition_ = mouse;
        mouseEvent_.action = action;
        mouseEvent_.pointerPos[0] = mouse.X;
        mouseEvent_.pointerPos[1] = Host.Height - mouse.Y;
        OnTouchEvent(mouseEvent_);
    }

    private void SendPinch(int action)
    {
        pinchEvent_.action = action;
        OnTouchEvent(pinchEvent_);
    }
}
