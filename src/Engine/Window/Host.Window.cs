/*
 * Looks after the program's window and the events that SDL delivers for it. ReadEvents empties
 * SDL's queue through Read, which hands keys, text, pointer and touch to Input, turns closing into
 * a quit request and passes changes of focus and visibility to the mixer and the components. After
 * that, UpdateSize compares the window with Width and Height and tells Gpu of a new size. Sizes
 * and positions are kept in pixels, so they are divided by the pixel density on the way to SDL's
 * window units and multiplied by it on the way back.
 */
using System.Runtime.InteropServices;
using SDL;

namespace Engine;

public static unsafe partial class Host
{
    /// <summary>Asks for another window size; it holds once the window system has followed.</summary>
    public static void SetSize(int width, int height)
    {
        // At density 2, a wish for 1600 by 900 pixels becomes 800 by 450 window units.
        float density = SDL3.SDL_GetWindowPixelDensity(window_);
        SDL3.SDL_SetWindowSize(window_, (int)(width / density), (int)(height / density));
        // Takes over the new size if the window already has it; otherwise the check at the end of
        // ReadEvents finds it later.
        UpdateSize();
    }

    public static bool Fullscreen
    {
        get => window_ is not null && (SDL3.SDL_GetWindowFlags(window_) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL3.SDL_SetWindowFullscreen(window_, value);
    }

    public static void SetTitle(string title) => SDL3.SDL_SetWindowTitle(window_, title);

    /// <summary>The picture that stands for the window in title bar and task bar, from a PNG file.</summary>
    public static void SetIcon(byte[] png)
    {
        using var icon = Texture.Decode(png);
        fixed (byte* pixels = icon.Pixels)
        {
            // The surface borrows the decoded pixels instead of copying them, so they must stay
            // pinned until it is destroyed.
            SDL_Surface* surface = SDL3.SDL_CreateSurfaceFrom(
                icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888, (nint)pixels, icon.Width * 4);
            // Texture rows run upwards, but SDL expects the top row first. The flip happens in the
            // decoded array itself.
            SDL3.SDL_FlipSurface(surface, SDL_FlipMode.SDL_FLIP_VERTICAL);
            SDL3.SDL_SetWindowIcon(window_, surface);
            SDL3.SDL_DestroySurface(surface);
        }
    }

    /// <summary>The screen neither dims nor sleeps while the program runs.</summary>
    public static void KeepAwake() => SDL3.SDL_DisableScreenSaver();

    /// <summary>The window as it stands, as a PNG file.</summary>
    public static byte[] Screenshot()
    {
        byte[] pixels = Gpu.Window.ReadPixels();
        // The screen shows no alpha, so what drawing left of it must not show in the file either.
        for (int i = 3; i < pixels.Length; i += 4)
            pixels[i] = 255;
        return Texture.EncodePng(pixels, Width, Height);
    }

    /// <summary>Lets the system's input method write; its candidate window stays beside this area (from the top left).</summary>
    public static void StartTextInput(Area area)
    {
        float density = SDL3.SDL_GetWindowPixelDensity(window_);
        var rectangle = new SDL_Rect
        {
            x = (int)(area.X / density),
            y = (int)(area.Y / density),
            w = (int)(area.Width / density),
            h = (int)(area.Height / density),
        };
        SDL3.SDL_SetTextInputArea(window_, &rectangle, 0);
        SDL3.SDL_StartTextInput(window_);
    }

    public static void StopTextInput() => SDL3.SDL_StopTextInput(window_);

    private static void UpdateSize()
    {
        int width, height;
        SDL3.SDL_GetWindowSizeInPixels(window_, &width, &height);
        // A window that is put away may have no size.
        if (Gpu.HasWindow && (width <= 0 || height <= 0 || (width == Width && height == Height)))
            return;
        // A size of 0 gets this far only while Gpu has no window yet, and then counts as 1.
        Width = Math.Max(1, width);
        Height = Math.Max(1, height);
        Gpu.SetWindow(Width, Height);
    }

    private static void ReadEvents()
    {
        SDL_Event e;
        // Asked anew before each poll, because polling a dead Wayland display may never return.
        while (!IsWaylandGone && SDL3.SDL_PollEvent(&e))
            Read(ref e);
        if (IsWaylandGone)
        {
            EngineLog.Warning(DisplayGone);
            RequestQuit();
        }

        // Comes after the whole queue, so that a run of resize events costs one change at most.
        UpdateSize();
    }

    private static void Read(ref SDL_Event e)
    {
        float density = SDL3.SDL_GetWindowPixelDensity(window_);
        switch ((SDL_EventType)e.type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                // With a dialog open, closing requests the quit without asking MayClose, which can
                // otherwise refuse it.
                if (Modal is not null || MayClose())
                    RequestQuit();
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN:
            case SDL_EventType.SDL_EVENT_KEY_UP:
                Input.FeedKey(KeyCodes.Of(e.key.key), e.key.down, e.key.repeat);
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Input.FeedText(Marshal.PtrToStringUTF8((nint)e.text.text) ?? "");
                break;
            case SDL_EventType.SDL_EVENT_TEXT_EDITING:
                Input.FeedComposition(Marshal.PtrToStringUTF8((nint)e.edit.text) ?? "", e.edit.start);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Input.FeedMouse(e.motion.x * density, e.motion.y * density);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN:
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP:
                // The position goes first, so that the press counts at its own place even if no
                // motion came before it.
                Input.FeedMouse(e.button.x * density, e.button.y * density);
                // SDL numbers left, middle and right 1, 2 and 3; Input gets left as 0, right as 1,
                // middle as 2 and other buttons as -1.
                Input.FeedButton(e.button.button switch { 1 => 0, 3 => 1, 2 => 2, _ => -1 }, e.button.down);
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Input.FeedWheel(e.wheel.y);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_DOWN:
                Finger(e.tfinger, TouchPhase.Began);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_MOTION:
                Finger(e.tfinger, TouchPhase.Moved);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_UP:
                Finger(e.tfinger, TouchPhase.Ended);
                break;
            case SDL_EventType.SDL_EVENT_FINGER_CANCELED:
                Finger(e.tfinger, TouchPhase.Cancelled);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED:
            case SDL_EventType.SDL_EVENT_WINDOW_HIDDEN:
                SetHidden(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_SHOWN:
                SetHidden(false);
                break;
        }
    }

    private static void Finger(in SDL_TouchFingerEvent finger, TouchPhase phase)
    {
        // A pen comes as a mouse, too.
        if (finger.touchID == SDL3.SDL_PEN_TOUCHID)
            return;
        // SDL gives a finger's place as a share of the window, so 0.5 of a width of 1280 pixels is
        // 640, and the density plays no part.
        Input.FeedTouch((ulong)finger.fingerID, finger.x * Width, finger.y * Height, phase);
    }

    private static void SetFocus(bool next)
    {
        if (focused_ == next)
            return;
        focused_ = next;
        // Releases of held keys may go to another window from now on, so Input is told before the
        // components are.
        if (!next)
            Input.Interrupt();
        // A window that gains the focus while hidden keeps the mixer paused.
        Mixer.Paused = !next || hidden_;
        ForEach(next ? static c => c.HostFocused(true) : static c => c.HostFocused(false));
    }

    private static void SetHidden(bool next)
    {
        // Minimising may be reported as both minimised and hidden; the second report ends here, so
        // components hear of it once.
        if (hidden_ == next)
            return;
        hidden_ = next;
        Mixer.Paused = next;
        ForEach(next ? static c => c.HostPaused(true) : static c => c.HostPaused(false));
    }
}
