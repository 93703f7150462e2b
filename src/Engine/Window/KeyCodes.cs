using SDL;

namespace Engine;

/// <summary>The numbers by which the game knows keys: printing keys by their character, the others from 256 on.</summary>
public static class KeyCodes
{
    public const int Backspace = 8, Tab = 9, Return = 13, Escape = 27, Space = 32, Delete = 127;
    public const int Keypad0 = 256, KeypadPeriod = 266, KeypadDivide = 267, KeypadMultiply = 268, KeypadMinus = 269,
        KeypadPlus = 270, KeypadEnter = 271, KeypadEquals = 272;
    public const int Up = 273, Down = 274, Right = 275, Left = 276;
    public const int Insert = 277, Home = 278, End = 279, PageUp = 280, PageDown = 281;
    public const int F1 = 282;
    public const int RightShift = 303, LeftShift = 304, RightControl = 305, LeftControl = 306, RightAlt = 307, LeftAlt = 308;

    /// <summary>One more than the highest number.</summary>
    public const int Count = 320;

    /// <summary>The number of a key of the window system, or 0.</summary>
    internal static int Of(SDL_Keycode key)
    {
        uint code = (uint)key;
        if (code is > 0 and < 128)
            return (int)code;
        return key switch
        {
            SDL_Keycode.SDLK_KP_0 => Keypad0,
            >= SDL_Keycode.SDLK_KP_1 and <= SDL_Keycode.SDLK_KP_9 => (int)(key - SDL_Keycode.SDLK_KP_1) + Keypad0 + 1,
            SDL_Keycode.SDLK_KP_PERIOD => KeypadPeriod,
            SDL_Keycode.SDLK_KP_DIVIDE => KeypadDivide,
            SDL_Keycode.SDLK_KP_MULTIPLY => KeypadMultiply,
            SDL_Keycode.SDLK_KP_MINUS => KeypadMinus,
            SDL_Keycode.SDLK_KP_PLUS => KeypadPlus,
            SDL_Keycode.SDLK_KP_ENTER => KeypadEnter,
            SDL_Keycode.SDLK_KP_EQUALS => KeypadEquals,
            SDL_Keycode.SDLK_UP => Up,
            SDL_Keycode.SDLK_DOWN => Down,
            SDL_Keycode.SDLK_RIGHT => Right,
            SDL_Keycode.SDLK_LEFT => Left,
            SDL_Keycode.SDLK_INSERT => Insert,
            SDL_Keycode.SDLK_HOME => Home,
            SDL_Keycode.SDLK_END => End,
            SDL_Keycode.SDLK_PAGEUP => PageUp,
            SDL_Keycode.SDLK_PAGEDOWN => PageDown,
            >= SDL_Keycode.SDLK_F1 and <= SDL_Keycode.SDLK_F12 => (int)(key - SDL_Keycode.SDLK_F1) + F1,
            SDL_Keycode.SDLK_RSHIFT => RightShift,
            SDL_Keycode.SDLK_LSHIFT => LeftShift,
            SDL_Keycode.SDLK_RCTRL => RightControl,
            SDL_Keycode.SDLK_LCTRL => LeftControl,
            // The Mac's Command key copies and pastes.
            SDL_Keycode.SDLK_LGUI or SDL_Keycode.SDLK_RGUI when OperatingSystem.IsMacOS() => LeftControl,
            SDL_Keycode.SDLK_RALT => RightAlt,
            SDL_Keycode.SDLK_LALT => LeftAlt,
            _ => 0,
        };
    }

    /// <summary>The number of a key by its name ("Escape", "Left", "A"), or 0.</summary>
    public static int ByName(string name) => Of(SDL3.SDL_GetKeyFromName(name));
}
