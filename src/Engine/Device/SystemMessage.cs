using System.Runtime.InteropServices;
using SDL;

namespace Engine;

/// <summary>For what keeps a program from starting: needs no window of its own, and no data.</summary>
public static unsafe class SystemMessage
{
    /// <summary>The native library that is missing or cannot be loaded, by its file name; null when all are there.</summary>
    public static string? MissingLibrary() =>
        !CanLoad("SDL3", typeof(SDL3)) ? FileName("SDL3", OperatingSystem.IsWindows() ? "" : "lib")
        : !CanLoad("libSkiaSharp", typeof(SkiaSharp.SKData)) ? FileName("libSkiaSharp", "")
        : null;

    /// <summary>What the system says to a library that cannot be loaded; empty when it can.</summary>
    public static string LoadError(string path)
    {
        try
        {
            NativeLibrary.Load(path);
            return "";
        }
        catch (Exception error) when (error is DllNotFoundException or BadImageFormatException)
        {
            // Above the system's own line stands a long one with general advice.
            return error.Message.Split('\n', 2)[^1].Trim();
        }
    }

    /// <summary>Shows a message box of the window system and waits for it; does nothing where there is none.</summary>
    public static void Show(string title, string text)
    {
        const uint ErrorIcon = 0x10;
        if (OperatingSystem.IsWindows())
            MessageBoxW(0, text, title, ErrorIcon);
        // Without this library SDL's box would end in a crash; the message stands on the terminal and in the log as well.
        else if (CanLoad("SDL3", typeof(SDL3)) && (!OperatingSystem.IsLinux() || NativeLibrary.TryLoad("libXrandr.so.2", out _)))
            SDL3.SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_ERROR, title, text, null);
    }

    private static bool CanLoad(string library, Type user) => NativeLibrary.TryLoad(library, user.Assembly, null, out _);

    private static string FileName(string library, string prefix) =>
        prefix + library + (OperatingSystem.IsWindows() ? ".dll" : OperatingSystem.IsMacOS() ? ".dylib" : ".so");

    [DllImport("user32", CharSet = CharSet.Unicode)]
    private static extern int MessageBoxW(nint owner, string text, string title, uint kind);
}
