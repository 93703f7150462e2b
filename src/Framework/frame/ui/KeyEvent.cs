namespace moriv.vanta.ui;

/// <summary>A key of the machine that went down or up.</summary>
public sealed class KeyEvent(int action, int keyCode)
{
    public const int ACTION_DOWN = 0;
    public const int ACTION_UP   = 1;

    public const int KEYCODE_BACK  = 27;
    public const int KEYCODE_HOME  = 278;
    public const int KEYCODE_FOCUS = 311;

    private readonly int action_ = action;
    private readonly int keyCode_ = keyCode;

    public int GetAction() => action_;

    public int GetKeyCode() => keyCode_;

    /// <summary>A held key sends one event only.</summary>
    public int GetRepeatCount() => 0;
}
