using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Threading;
using SDL;

namespace Engine;

/// <content>Linux's display can go away before the game does, as when the player logs off. The school is saved all the same.</content>
public static unsafe partial class Host
{
    private const string DisplayGone = "the display is gone";

    /// <summary>The thread that runs the frames.</summary>
    private static Thread? thread_;

    /// <summary>Wayland's display, or 0 on any other.</summary>
    private static nint wayland_;

    /// <summary>Wayland leaves it to the program to end with its display. Whoever asks for one more event then may wait for ever.
    /// </summary>
    private static bool IsWaylandGone => wayland_ != 0 && wl_display_get_error(wayland_) != 0;

    private static void WatchDisplay(string driver)
    {
        thread_ = Thread.CurrentThread;
        if (driver == "x11")
            XSetIOErrorHandler(&LoseX);
        wayland_ = SDL3.SDL_GetPointerProperty(
            SDL3.SDL_GetWindowProperties(window_), SDL3.SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER, 0);
    }

    /// <summary>X's library ends the program as soon as this returns.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static int LoseX(nint display)
    {
        EngineLog.Warning(DisplayGone);
        // Between two updates nothing is half done. A thread of the card's driver may learn of it in the middle of one.
        if (Thread.CurrentThread == thread_)
            TellQuitting();
        return 0;
    }

    [DllImport("libX11.so.6")]
    private static extern nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [DllImport("libwayland-client.so.0")]
    private static extern int wl_display_get_error(nint display);
}
