namespace moriv.vanta.surface;

/// <summary>One change of pointer state on its way from the canvas to the touch surfaces.
/// Positions are screen pixels, y counted from the top. The arrays are held, not copied.</summary>
public sealed class MotionEvent(int action, int[] pointerIds, float[] pointerPos, float[]? pointerDelta,
    bool isMousePointer)
{
    public const int ACTION_DOWN           = 0;
    public const int ACTION_UP             = 1;
    public const int ACTION_MOVE           = 2;
    public const int ACTION_CANCEL         = 3;
    public const int ACTION_OUTSIDE        = 4;
    public const int ACTION_POINTER_DOWN   = 5;
    public const int ACTION_POINTER_UP     = 6;
    public const int ACTION_POINTER_1_DOWN = 5;
    public const int ACTION_POINTER_2_DOWN = 261;
    public const int ACTION_POINTER_3_DOWN = 517;
    public const int ACTION_POINTER_1_UP   = 6;
    public const int ACTION_POINTER_2_UP   = 262;
    public const int ACTION_POINTER_3_UP   = 518;

    public int action = action;

    /// <summary>The pointers' ids, by pointer index.</summary>
    public int[] pointerIds = pointerIds;

    /// <summary>x and y of each pointer.</summary>
    public float[] pointerPos = pointerPos;

    /// <summary>dx, dy in pixels and dt in seconds since each pointer's previous report.</summary>
    public float[]? pointerDelta = pointerDelta;

    public bool isMousePointer = isMousePointer;

    /// <summary>The pointers stand for the mouse's wheel: they pinch, and touch nothing.</summary>
    public bool isWheel;

    public int GetAction() => action;

    public bool IsMousePointer() => isMousePointer;

    public int GetPointerCount() => pointerIds.Length;

    public int GetPointerId(int index) => pointerIds[index];

    public float GetX() => GetX(0);

    public float GetY() => GetY(0);

    public float GetX(int index) => pointerPos[2 * index];

    public float GetY(int index) => pointerPos[2 * index + 1];

    public float GetDeltaX() => GetDeltaX(0);

    public float GetDeltaY() => GetDeltaY(0);

    public float GetDeltaTime() => GetDeltaTime(0);

    public float GetDeltaX(int index) => pointerDelta?[3 * index] ?? 0;

    public float GetDeltaY(int index) => pointerDelta?[3 * index + 1] ?? 0;

    public float GetDeltaTime(int index) => pointerDelta?[3 * index + 2] ?? 0;
}
