using Engine;

namespace moriv.vanta.ui;

/// <content>The keys of the game and the keys of the machine that stand for them. Several game keys can be asked for at
/// once by or-ing their bits.</content>
public sealed partial class Canvas
{
    public const int KEYID_0 = 0;
    public const int KEYID_1 = 1;
    public const int KEYID_2 = 2;
    public const int KEYID_3 = 3;
    public const int KEYID_4 = 4;
    public const int KEYID_5 = 5;
    public const int KEYID_6 = 6;
    public const int KEYID_7 = 7;
    public const int KEYID_8 = 8;
    public const int KEYID_9 = 9;
    public const int KEYID_ASTERISK = 10;
    public const int KEYID_POUND    = 11;
    public const int KEYID_LEFT     = 16;
    public const int KEYID_UP       = 17;
    public const int KEYID_RIGHT    = 18;
    public const int KEYID_DOWN     = 19;
    public const int KEYID_SELECT   = 20;
    public const int KEYID_SOFT1    = 21;
    public const int KEYID_SOFT2    = 22;
    public const int KEYID_SOFT3    = 23;
    public const int KEYID_SOFT4    = 24;
    public const int KEYID_USER1    = 25;
    public const int KEYID_USER2    = 26;
    public const int KEYID_USER3    = 27;
    public const int KEYID_USER4    = 28;
    public const int KEYID_USER5    = 29;
    public const int KEYID_USER6    = 30;

    public const int KEY_0 = 1 << KEYID_0;
    public const int KEY_1 = 1 << KEYID_1;
    public const int KEY_2 = 1 << KEYID_2;
    public const int KEY_3 = 1 << KEYID_3;
    public const int KEY_4 = 1 << KEYID_4;
    public const int KEY_5 = 1 << KEYID_5;
    public const int KEY_6 = 1 << KEYID_6;
    public const int KEY_7 = 1 << KEYID_7;
    public const int KEY_8 = 1 << KEYID_8;
    public const int KEY_9 = 1 << KEYID_9;
    public const int KEY_ASTERISK = 1 << KEYID_ASTERISK;
    public const int KEY_POUND    = 1 << KEYID_POUND;
    public const int KEY_LEFT     = 1 << KEYID_LEFT;
    public const int KEY_UP       = 1 << KEYID_UP;
    public const int KEY_RIGHT    = 1 << KEYID_RIGHT;
    public const int KEY_DOWN     = 1 << KEYID_DOWN;
    public const int KEY_SELECT   = 1 << KEYID_SELECT;
    public const int KEY_SOFT1    = 1 << KEYID_SOFT1;
    public const int KEY_SOFT2    = 1 << KEYID_SOFT2;
    public const int KEY_SOFT3    = 1 << KEYID_SOFT3;
    public const int KEY_SOFT4    = 1 << KEYID_SOFT4;
    public const int KEY_USER1    = 1 << KEYID_USER1;
    public const int KEY_USER2    = 1 << KEYID_USER2;
    public const int KEY_USER3    = 1 << KEYID_USER3;
    public const int KEY_USER4    = 1 << KEYID_USER4;
    public const int KEY_USER5    = 1 << KEYID_USER5;
    public const int KEY_USER6    = 1 << KEYID_USER6;

    private const int NoKey = -1;
    private const int Keypad4 = KeyCodes.Keypad0 + 4;

    /// <summary>Rows of machine keys that act as one key: the first stands for the row.</summary>
    private static readonly int[][] VALID_KEYS =
    [
        [KeyCodes.Keypad0],
        [KeyCodes.Keypad0 + 1],
        [KeyCodes.Keypad0 + 2],
        [KeyCodes.Keypad0 + 3],
        Config.DEBUG ? [Keypad4, KeyCodes.LeftControl, KeyCodes.RightControl] : [Keypad4],
        [KeyCodes.Keypad0 + 5],
        Config.DEBUG ? [KeyCodes.Keypad0 + 6, KeyCodes.LeftShift, KeyCodes.RightShift] : [KeyCodes.Keypad0 + 6],
        [KeyCodes.Keypad0 + 7],
        [KeyCodes.Keypad0 + 8],
        [KeyCodes.Keypad0 + 9],
        ['*'],
        ['#'],
        [KeyCodes.KeypadMultiply],
        [KeyCodes.KeypadDivide],
        [KeyCodes.Up],
        [KeyCodes.Right],
        [KeyCodes.Down],
        [KeyCodes.Left],
        [KeyCodes.KeypadEnter, KeyCodes.Space, 'z', KeyCodes.Return],
        Config.DEBUG ? ['a'] : ['a', KeyCodes.LeftShift],
        Config.DEBUG ? ['s', 'x'] : ['s', 'x', KeyCodes.RightShift],
        [KeyCodes.Escape],
        [KeyCodes.Home],
    ];

    /// <summary>The game key that a machine key stands for, -1 for none.</summary>
    private static int GetKeyID(int keyCode) => keyCode switch
    {
        >= KeyCodes.Keypad0 and <= KeyCodes.Keypad0 + 9 => keyCode - KeyCodes.Keypad0,
        KeyCodes.KeypadMultiply or '*' => KEYID_ASTERISK,
        KeyCodes.KeypadDivide or '#' => KEYID_POUND,
        KeyCodes.Up => KEYID_UP,
        KeyCodes.Right => KEYID_RIGHT,
        KeyCodes.Down => KEYID_DOWN,
        KeyCodes.Left => KEYID_LEFT,
        KeyCodes.KeypadEnter or KeyCodes.Return or KeyCodes.Space or 'z' => KEYID_SELECT,
        'a' => KEYID_SOFT1,
        's' or 'x' => KEYID_SOFT2,
        KeyCodes.LeftShift => Config.DEBUG ? KEYID_6 : KEYID_SOFT1,
        KeyCodes.RightShift => Config.DEBUG ? KEYID_6 : KEYID_SOFT2,
        KeyCodes.LeftControl or KeyCodes.RightControl => Config.DEBUG ? KEYID_4 : NoKey,
        _ => NoKey,
    };
}
