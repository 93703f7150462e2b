using System.Threading;
using Engine;

namespace moriv.vanta.ui;

/// <content>The state of the keys, latched once a frame before the top form's update: what is held, what went down, and
/// a history from which repeats and double presses are read. On-screen keys are injected and look the same.</content>
public sealed partial class Canvas
{
    private const int KEYBUFFER_SIZE = 60;

    /// <summary>These two soft keys count as held for one frame a press, so that no form takes one press for two.</summary>
    private const int OneFrameKeys = KEY_SOFT1 | KEY_SOFT2;

    /// <summary>Per row of <see cref="VALID_KEYS"/>, whether it is down.</summary>
    private readonly bool[] onValidKeys_ = new bool[VALID_KEYS.Length];

    /// <summary>The latched states of the last frames, as a ring.</summary>
    private readonly int[] keyBuffer_ = new int[KEYBUFFER_SIZE];
    private int keyBufIndex_;

    private int disableKeyBits_;

    /// <summary>Held now, before latching.</summary>
    private int keyStateWork_;

    /// <summary>Held in this frame; went down in it and not yet asked for.</summary>
    private int keyState_, keyPulse_;

    /// <summary>Keys that must not pulse at the next latch.</summary>
    private int keyPulseInvalid_;

    /// <summary>Injected since the last latch: held for one frame at least.</summary>
    private int keyEventState_;

    private int defaultKeyRepeatInterval_ = 10;
    private int defaultKeyDoubleInterval_ = 4;

    private ThreadStart? latchKeys_, resetInput_;

    // What forms ask.

    public int GetKeyState() => keyState_;

    /// <summary>The keys held now, not those of the frame.</summary>
    public int GetKeypadState() => keyStateWork_;

    public bool CheckKeyState(int key) => (keyState_ & key) != 0;

    /// <summary>Whether a key went down in this frame; only the first to ask is told.</summary>
    public bool CheckKeyPulse(int key)
    {
        bool pulse = (keyPulse_ & key) != 0;
        keyPulse_ &= ~key;
        return pulse;
    }

    public bool CheckKeyRepeat(int key) => CheckKeyRepeat(key, defaultKeyRepeatInterval_);

    /// <summary>True in the frame of a press, and in every frame once the key was held alone for the interval.</summary>
    public bool CheckKeyRepeat(int key, int interval)
    {
        if ((GetHistory(1) & key) == 0)
            return false;
        if ((GetHistory(2) & key) == 0 || interval <= 1)
            return true;

        for (int i = 3; i <= interval + 1; i++)
        {
            int state = GetHistory(i);
            if ((state & key) == 0 || (state & ~key) != 0)
                return false;
        }

        return true;
    }

    public bool CheckKeyDouble(int key) => CheckKeyDouble(key, defaultKeyDoubleInterval_);

    /// <summary>True in the frame of a press that follows another press of the same key within the interval.</summary>
    public bool CheckKeyDouble(int key, int interval)
    {
        if ((GetHistory(1) & key) == 0 || (GetHistory(2) & key) != 0 || interval < 1)
            return false;

        for (int i = 3; i <= interval + 2; i++)
        {
            int state = GetHistory(i);
            if (state != 0)
                return (state & ~key) == 0;
        }

        return false;
    }

    public void SetKeyRepeatInterval(int frame) => defaultKeyRepeatInterval_ = frame;

    public int GetKeyRepeatInterval() => defaultKeyRepeatInterval_;

    public void SetKeyDoubleInterval(int frame) => defaultKeyDoubleInterval_ = frame;

    public int GetKeyDoubleInterval() => defaultKeyDoubleInterval_;

    /// <summary>Machine keys that are ignored; injected keys still count.</summary>
    public void SetDisableKeyBits(int keyBits) => disableKeyBits_ = keyBits;

    // The latch.

    /// <summary>Reads the machine's keys and latches the frame's state.</summary>
    public void DecideKeyState() => IApplication.GetCurrentApp().RunOnUiThread(latchKeys_ ??= LatchKeys, true);

    /// <summary>Forgets all keys, and all touches until every finger has left the screen.</summary>
    public void ClearKeyBuffer() => IApplication.GetCurrentApp().RunOnUiThread(resetInput_ ??= ResetInput, true);

    private void LatchKeys()
    {
        if (Input.Touches.Count == 0)
            invalidTouch_ = false;
        EndInterrupted();
        PollKeys();
        PollMouse();

        int held = keyStateWork_ | keyEventState_;
        keyEventState_ = 0;
        keyPulse_ = held & ~keyState_ & ~keyPulseInvalid_;
        keyState_ = held;
        keyPulseInvalid_ = 0;
        keyStateWork_ &= ~OneFrameKeys;
        keyBuffer_[keyBufIndex_] = held;
        keyBufIndex_ = (keyBufIndex_ + 1) % KEYBUFFER_SIZE;
    }

    private void PollKeys()
    {
        for (int row = 0; row < VALID_KEYS.Length; row++)
        {
            bool isDown = IsRowHeld(VALID_KEYS[row]);
            if (isDown == onValidKeys_[row])
                continue;

            onValidKeys_[row] = isDown;
            int keyCode = VALID_KEYS[row][0];
            if (isDown)
                OnKeyDown(keyCode, new KeyEvent(KeyEvent.ACTION_DOWN, keyCode));
            else
                OnKeyUp(keyCode, new KeyEvent(KeyEvent.ACTION_UP, keyCode));
        }
    }

    private static bool IsRowHeld(int[] keyCodes)
    {
        foreach (int keyCode in keyCodes)
        {
            if (Input.IsKeyHeld(keyCode))
                return true;
        }

        return false;
    }

    private void ResetInput()
    {
        Array.Clear(keyBuffer_);
        keyBufIndex_ = 0;
        keyEventState_ = keyState_ = keyPulse_ = keyStateWork_ = 0;
        InvalidateTouches();
    }

    /// <summary>The state latched so many frames ago, 1 being the latest.</summary>
    private int GetHistory(int frames) =>
        keyBuffer_[(keyBufIndex_ - frames + KEYBUFFER_SIZE) % KEYBUFFER_SIZE];

    // Keys of the machine.

    public bool OnKeyDown(int keyCode, KeyEvent evt)
    {
        int id = GetKeyID(keyCode);
        // Presses with another key between them are no double press, and whoever holds one steers already.
        if (id != KEYID_SELECT || (keyStateWork_ & ~KEY_SELECT) != 0)
            lastPress_ = default;
        if (id == KEYID_SELECT && IsSpent(SelectKeyPlace, 0))
            return true;

        surfaceManager_?.OnKeyDown(keyCode, evt);
        if (id != NoKey && (disableKeyBits_ & 1 << id) == 0)
        {
            keyStateWork_ |= 1 << id;
            surfaceManager_?.OnKeyDown(id);
        }

        if (keyCode == KeyEvent.KEYCODE_BACK)
            GoBack(mayQuit: true);
        // The right soft key leads back nearly everywhere, so players press it also where it has no caption.
        else if (id == KEYID_SOFT2 && string.IsNullOrWhiteSpace(GetSoftLabelR()))
            GoBack(mayQuit: false);
        return true;
    }

    public bool OnKeyUp(int keyCode, KeyEvent evt)
    {
        int id = GetKeyID(keyCode);
        if (id == NoKey || (disableKeyBits_ & 1 << id) != 0)
            return true;

        keyStateWork_ &= ~(1 << id);
        surfaceManager_?.OnKeyUp(id);
        return true;
    }

    /// <summary>Back presses the soft key that says so; without one the forms decide. Where none of them is open over the game,
    /// it may ask whether to quit.</summary>
    private void GoBack(bool mayQuit)
    {
        var app = IApplication.GetCurrentApp();
        if (app.IsTermination())
            return;

        int key = FindBackKey();
        if (key != 0)
            KeyDown(key, true);
        else if (app.GetFormManager() is { } forms && !forms.ProcessBackKey() && mayQuit)
            forms.ShowTerminationDialog();
    }

    // Keys on the screen; a key of -1 stands for none.

    /// <summary>Presses keys until <see cref="KeyUp"/>; without a pulse they only look held.</summary>
    public void KeyDown(int key, bool pulse)
    {
        if (key == NoKey)
            return;

        wasBack_ = key == FindBackKey();
        keyEventState_ |= key;
        keyStateWork_ |= key;
        if (pulse)
            keyPulseInvalid_ &= ~key;
        else
            keyPulseInvalid_ |= key;
        surfaceManager_?.OnKeyDown(key);
    }

    public void KeyUp(int key)
    {
        if (key == NoKey)
            return;

        keyStateWork_ &= ~key;
        surfaceManager_?.OnKeyUp(key);
    }

    /// <summary>Presses keys for exactly one frame.</summary>
    public void KeyClick(int key)
    {
        if (key == NoKey)
            return;

        wasBack_ = key == FindBackKey();
        keyEventState_ |= key;
        surfaceManager_?.OnKeyDown(key);
        surfaceManager_?.OnKeyUp(key);
    }
}
