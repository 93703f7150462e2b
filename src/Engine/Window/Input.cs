using System.Numerics;

namespace Engine;

/// <summary>Where a finger is in its touch.</summary>
public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
    Cancelled,
}

/// <summary>A finger on the window this frame, by the lowest number that was free when it came down. Places count from the bottom
/// left, y upwards, in window pixels.</summary>
public readonly record struct Touch(int Finger, Vector2 Position, Vector2 Delta, float DeltaTime, TouchPhase Phase)
{
    /// <summary>What the window system calls the finger: any number, and a new one for each touch.</summary>
    internal ulong Name { get; init; }
}

/// <summary>A key that went down in this frame, repeats of a held key included.</summary>
public readonly record struct KeyPress(int Key, bool Shift, bool Control, bool Repeat);

/// <summary>What the player does, as it stands in this frame. A press shorter than a frame still shows as held in one frame. A
/// mouse is no finger: it has its own members. Scripts feed the same entries as the window system does.</summary>
public static class Input
{
    private static readonly bool[] Keys = new bool[KeyCodes.Count], KeysInFrame = new bool[KeyCodes.Count];
    private static readonly bool[] Buttons = new bool[3], ButtonsInFrame = new bool[3];
    private static readonly List<KeyPress> PressesInFrame = [];
    private static readonly List<Touch> Fingers = [];
    private static readonly List<(ulong Finger, TouchPhase Phase)> LateEnds = [];
    private static readonly List<GuiEvent> PointerEventsInFrame = [];
    private static Vector2 mouse_, lastMouse_;
    private static Vector2? clickPlace_;

    /// <summary>The fingers on the window; those that were lifted in this frame included.</summary>
    public static IReadOnlyList<Touch> Touches => Fingers;

    /// <summary>The mouse in window pixels from the bottom left, y upwards. A frame that shows its left button go down or up has the
    /// place of that: by the end of a frame, a quick hand is elsewhere.</summary>
    public static Vector2 Mouse => clickPlace_ ?? mouse_;

    /// <summary>How far the mouse went in the last frame, clicks or not.</summary>
    public static Vector2 LastStep { get; private set; }

    /// <summary>Steps of the wheel in this frame, away from the player positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Keys that went down in this frame, in order.</summary>
    public static IReadOnlyList<KeyPress> Presses => PressesInFrame;

    /// <summary>Text that was entered in this frame.</summary>
    public static string Typed { get; private set; } = "";

    /// <summary>Text that an input method has not yet settled, and the caret in it.</summary>
    public static string Composition { get; private set; } = "";
    public static int CompositionCaret { get; private set; }

    /// <summary>Held now, or pressed and released within this frame.</summary>
    public static bool IsKeyHeld(int key) => (uint)key < KeyCodes.Count && (Keys[key] || KeysInFrame[key]);

    /// <summary>Went down in this frame (repeats do not count).</summary>
    public static bool IsKeyPressed(int key)
    {
        foreach (KeyPress press in PressesInFrame)
        {
            if (press.Key == key && !press.Repeat)
                return true;
        }

        return false;
    }

    /// <summary>0 left, 1 right, 2 middle.</summary>
    public static bool IsButtonHeld(int button) => Buttons[button] || ButtonsInFrame[button];

    /// <summary>Grows whenever everything that was held is let go at once, by a dialog or since the window lost the focus. What
    /// was pressed before it ends without effect.</summary>
    public static int Interruptions { get; private set; }

    /// <summary>Whether the left button or a finger did this in this frame.</summary>
    public static bool HasPointerEvent(GuiEvent kind) => PointerEventsInFrame.Contains(kind);

    /// <summary>Pointer presses, drags and releases of this frame, for the GUI calls.</summary>
    internal static IReadOnlyList<GuiEvent> PointerEvents => PointerEventsInFrame;

    /// <summary>Starts a frame: what was momentary is over.</summary>
    internal static void Begin()
    {
        // What was let go in the frame of its press shows as let go in this one.
        if (Buttons[0] || !ButtonsInFrame[0])
            clickPlace_ = null;
        (LastStep, lastMouse_) = (mouse_ - lastMouse_, mouse_);
        Array.Clear(KeysInFrame);
        Array.Clear(ButtonsInFrame);
        PressesInFrame.Clear();
        PointerEventsInFrame.Clear();
        Typed = "";
        Wheel = 0;
        for (int i = Fingers.Count - 1; i >= 0; i--)
        {
            if (Fingers[i].Phase >= TouchPhase.Ended)
                Fingers.RemoveAt(i);
            else
                Fingers[i] = Fingers[i] with { Phase = TouchPhase.Stationary, Delta = default };
        }

        foreach ((ulong finger, TouchPhase phase) in LateEnds)
            EndTouch(finger, phase);
        LateEnds.Clear();
    }

    private static void EndTouch(ulong finger, TouchPhase phase)
    {
        int at = Fingers.FindIndex(touch => touch.Name == finger);
        if (at < 0)
            return;
        Fingers[at] = Fingers[at] with { Phase = phase };
        PointerEventsInFrame.Add(GuiEvent.PointerUp);
    }

    /// <summary>Interrupts the player: nothing that is held or was done in this frame means anything, until it is pressed again.
    /// </summary>
    internal static void Interrupt()
    {
        Interruptions++;
        Array.Clear(Keys);
        Array.Clear(KeysInFrame);
        Array.Clear(Buttons);
        Array.Clear(ButtonsInFrame);
        PressesInFrame.Clear();
        Fingers.Clear();
        LateEnds.Clear();
        PointerEventsInFrame.Clear();
        Typed = Composition = "";
        Wheel = 0;
    }

    /// <summary>A key goes down or up. A repeat is a press for text, but changes nothing about what is held.</summary>
    public static void FeedKey(int key, bool down, bool repeat = false)
    {
        if (key <= 0 || key >= KeyCodes.Count)
            return;
        if (!repeat)
            Keys[key] = down;
        if (!down)
            return;
        if (!repeat)
            KeysInFrame[key] = true;
        PressesInFrame.Add(new KeyPress(key, Keys[KeyCodes.LeftShift] || Keys[KeyCodes.RightShift],
            Keys[KeyCodes.LeftControl] || Keys[KeyCodes.RightControl], repeat));
    }

    /// <summary>The mouse moves to a place in window pixels from the top left.</summary>
    public static void FeedMouse(float x, float y)
    {
        mouse_ = new Vector2(x, Host.Height - y);
        if (Buttons[0])
            PointerEventsInFrame.Add(GuiEvent.PointerDrag);
    }

    /// <summary>A mouse button goes down or up.</summary>
    public static void FeedButton(int button, bool down)
    {
        if (button < 0 || button >= Buttons.Length || Buttons[button] == down)
            return;
        Buttons[button] = down;
        if (down)
            ButtonsInFrame[button] = true;
        if (button != 0)
            return;
        // Who lets go within the frame of the press means the place of the press.
        if (down || !ButtonsInFrame[0])
            clickPlace_ = mouse_;
        PointerEventsInFrame.Add(down ? GuiEvent.PointerDown : GuiEvent.PointerUp);
    }

    public static void FeedWheel(float steps) => Wheel += steps;

    public static void FeedText(string text)
    {
        Typed += text;
        Composition = "";
    }

    public static void FeedComposition(string text, int caret)
    {
        Composition = text;
        CompositionCaret = Math.Clamp(caret, 0, text.Length);
    }

    /// <summary>A finger, by any number that is its own while it is down, in window pixels from the top left.</summary>
    public static void FeedTouch(ulong finger, float x, float y, TouchPhase phase)
    {
        var place = new Vector2(x, Host.Height - y);
        int at = Fingers.FindIndex(touch => touch.Name == finger && touch.Phase < TouchPhase.Ended);
        if (phase == TouchPhase.Began && at < 0)
        {
            PointerEventsInFrame.Add(GuiEvent.PointerDown);
            Fingers.Add(new Touch(FreeFinger(), place, default, Host.FrameSeconds, phase) { Name = finger });
            return;
        }
        // It came down before an interruption.
        if (at < 0)
            return;
        Touch old = Fingers[at];
        if (phase >= TouchPhase.Ended && old.Phase == TouchPhase.Began)
        {
            // A tap within one frame: the finger is seen going down now and leaving in the next frame.
            LateEnds.Add((finger, phase));
            return;
        }

        PointerEventsInFrame.Add(phase >= TouchPhase.Ended ? GuiEvent.PointerUp : GuiEvent.PointerDrag);
        // A touch that began in this frame stays "began" while it moves.
        if (old.Phase == TouchPhase.Began && phase == TouchPhase.Moved)
            phase = TouchPhase.Began;
        Fingers[at] = old with
        {
            Position = place,
            Delta = old.Delta + place - old.Position,
            DeltaTime = Host.FrameSeconds,
            Phase = phase,
        };
    }

    private static int FreeFinger()
    {
        int number = 0;
        while (Fingers.Exists(touch => touch.Finger == number))
            number++;
        return number;
    }
}
