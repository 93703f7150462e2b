using System;
using System.Collections.Generic;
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

/// <summary>
/// What the player does, as it stands in this frame. A press shorter than a frame still shows as held in one frame. A mouse
/// is no finger: it has its own members. Scripts feed the same entries as the window system does.
/// </summary>
public static class Input
{
    static readonly bool[] keys = new bool[KeyCodes.Count], keysInFrame = new bool[KeyCodes.Count];
    static readonly bool[] buttons = new bool[3], buttonsInFrame = new bool[3];
    static readonly List<KeyPress> presses = [];
    static readonly List<Touch> touches = [];
    static readonly List<(ulong Finger, TouchPhase Phase)> lateEnds = [];
    static readonly List<GuiEvent> pointerEvents = [];
    static string typed = "";

    /// <summary>The fingers on the window; those that were lifted in this frame included.</summary>
    public static IReadOnlyList<Touch> Touches => touches;

    /// <summary>The mouse in window pixels from the bottom left, y upwards.</summary>
    public static Vector2 Mouse { get; private set; }

    /// <summary>Steps of the wheel in this frame, away from the player positive.</summary>
    public static float Wheel { get; private set; }

    /// <summary>Keys that went down in this frame, in order.</summary>
    public static IReadOnlyList<KeyPress> Presses => presses;

    /// <summary>Text that was entered in this frame.</summary>
    public static string Typed => typed;

    /// <summary>Text that an input method has not yet settled, and the caret in it.</summary>
    public static string Composition { get; private set; } = "";
    public static int CompositionCaret { get; private set; }

    /// <summary>Held now, or pressed and released within this frame.</summary>
    public static bool IsKeyHeld(int key) => (uint)key < KeyCodes.Count && (keys[key] || keysInFrame[key]);

    /// <summary>Went down in this frame (repeats do not count).</summary>
    public static bool IsKeyPressed(int key)
    {
        foreach (var press in presses)
            if (press.Key == key && !press.Repeat) return true;
        return false;
    }

    /// <summary>0 left, 1 right, 2 middle.</summary>
    public static bool IsButtonHeld(int button) => buttons[button] || buttonsInFrame[button];

    /// <summary>Grows whenever everything that was held is let go at once, by a dialog or since the window lost the focus. What
    /// was pressed before it ends without effect.</summary>
    public static int Interruptions { get; private set; }

    /// <summary>Whether the left button or a finger did this in this frame.</summary>
    public static bool HasPointerEvent(GuiEvent kind) => pointerEvents.Contains(kind);

    /// <summary>Pointer presses, drags and releases of this frame, for the GUI calls.</summary>
    internal static IReadOnlyList<GuiEvent> PointerEvents => pointerEvents;

    /// <summary>Starts a frame: what was momentary is over.</summary>
    internal static void Begin()
    {
        Array.Clear(keysInFrame);
        Array.Clear(buttonsInFrame);
        presses.Clear();
        pointerEvents.Clear();
        typed = "";
        Wheel = 0;
        for (var i = touches.Count - 1; i >= 0; i--)
        {
            if (touches[i].Phase >= TouchPhase.Ended) touches.RemoveAt(i);
            else touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };
        }
        foreach (var (finger, phase) in lateEnds) EndTouch(finger, phase);
        lateEnds.Clear();
    }

    static void EndTouch(ulong finger, TouchPhase phase)
    {
        var at = touches.FindIndex(touch => touch.Name == finger);
        if (at < 0) return;
        touches[at] = touches[at] with { Phase = phase };
        pointerEvents.Add(GuiEvent.PointerUp);
    }

    /// <summary>Interrupts the player: nothing that is held or was done in this frame means anything, until it is pressed again.
    /// </summary>
    internal static void Interrupt()
    {
        Interruptions++;
        Array.Clear(keys);
        Array.Clear(keysInFrame);
        Array.Clear(buttons);
        Array.Clear(buttonsInFrame);
        presses.Clear();
        touches.Clear();
        lateEnds.Clear();
        pointerEvents.Clear();
        typed = Composition = "";
        Wheel = 0;
    }

    /// <summary>A key goes down or up. A repeat is a press for text, but changes nothing about what is held.</summary>
    public static void FeedKey(int key, bool down, bool repeat = false)
    {
        if (key <= 0 || key >= KeyCodes.Count) return;
        if (!repeat) keys[key] = down;
        if (!down) return;
        if (!repeat) keysInFrame[key] = true;
        presses.Add(new KeyPress(key, keys[KeyCodes.LeftShift] || keys[KeyCodes.RightShift],
            keys[KeyCodes.LeftControl] || keys[KeyCodes.RightControl], repeat));
    }

    /// <summary>The mouse moves to a place in window pixels from the top left.</summary>
    public static void FeedMouse(float x, float y)
    {
        Mouse = new Vector2(x, Host.Height - y);
        if (buttons[0]) pointerEvents.Add(GuiEvent.PointerDrag);
    }

    /// <summary>A mouse button goes down or up.</summary>
    public static void FeedButton(int button, bool down)
    {
        if (button < 0 || button >= buttons.Length || buttons[button] == down) return;
        buttons[button] = down;
        if (down) buttonsInFrame[button] = true;
        if (button == 0) pointerEvents.Add(down ? GuiEvent.PointerDown : GuiEvent.PointerUp);
    }

    public static void FeedWheel(float steps) => Wheel += steps;

    public static void FeedText(string text)
    {
        typed += text;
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
        var at = touches.FindIndex(touch => touch.Name == finger && touch.Phase < TouchPhase.Ended);
        if (phase == TouchPhase.Began && at < 0)
        {
            pointerEvents.Add(GuiEvent.PointerDown);
            touches.Add(new Touch(FreeFinger(), place, default, Host.FrameSeconds, phase) { Name = finger });
            return;
        }
        // It came down before an interruption.
        if (at < 0) return;
        var old = touches[at];
        if (phase >= TouchPhase.Ended && old.Phase == TouchPhase.Began)
        {
            // A tap within one frame: the finger is seen going down now and leaving in the next frame.
            lateEnds.Add((finger, phase));
            return;
        }
        pointerEvents.Add(phase >= TouchPhase.Ended ? GuiEvent.PointerUp : GuiEvent.PointerDrag);
        // A touch that began in this frame stays "began" while it moves.
        if (old.Phase == TouchPhase.Began && phase == TouchPhase.Moved) phase = TouchPhase.Began;
        touches[at] = old with
        {
            Position = place,
            Delta = old.Delta + place - old.Position,
            DeltaTime = Host.FrameSeconds,
            Phase = phase,
        };
    }

    static int FreeFinger()
    {
        var number = 0;
        while (touches.Exists(touch => touch.Finger == number)) number++;
        return number;
    }
}
