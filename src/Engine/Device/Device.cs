using System.IO;
using System.Runtime.InteropServices;
using SDL;

namespace Engine;

/// <summary>What the machine says of itself, and the few things that are asked of it.</summary>
public static unsafe class Device
{
    private static string? dataFolder_;
    private static Preferences? preferences_;

    /// <summary>Language and country codes ("ja", "JP") that the player prefers, best first; the country may be empty.</summary>
    public static (string Language, string Country)[] PreferredLocales()
    {
        int count;
        SDL_Locale** list = SDL3.SDL_GetPreferredLocales(&count);
        if (list is null)
            return [];
        var result = new (string, string)[count];
        for (int i = 0; i < count; i++)
        {
            result[i] = (Marshal.PtrToStringUTF8((nint)list[i]->language) ?? "",
                Marshal.PtrToStringUTF8((nint)list[i]->country) ?? "");
        }

        SDL3.SDL_free((nint)list);
        return result;
    }

    /// <summary>Charge in percent and whether it is being charged; null where there is no battery or no reading.</summary>
    public static (int Percent, bool Charging)? Battery()
    {
        int seconds, percent;
        SDL_PowerState state = SDL3.SDL_GetPowerInfo(&seconds, &percent);
        if (percent < 0 || state is SDL_PowerState.SDL_POWERSTATE_UNKNOWN or SDL_PowerState.SDL_POWERSTATE_ERROR
            or SDL_PowerState.SDL_POWERSTATE_NO_BATTERY)
            return null;
        return (percent, state != SDL_PowerState.SDL_POWERSTATE_ON_BATTERY);
    }

    /// <summary>Opens an address in the system's own program for it: web pages and mail only, anything else is refused.</summary>
    public static bool OpenLink(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri))
            return false;
        return uri.Scheme is "http" or "https" or "mailto" && SDL3.SDL_OpenURL(uri.AbsoluteUri);
    }

    /// <summary>Opens a file or folder of the program itself, such as a page to read, in the system's own program for it.</summary>
    // Windows finds no file by an address in which letters beyond ASCII are escaped, but takes the path itself.
    public static bool OpenFile(string path) => SDL3.SDL_OpenURL(OperatingSystem.IsWindows() ? path : new Uri(path).AbsoluteUri);

    /// <summary>Tells the C library to keep what is freed. Software drawing frees and takes megabytes in every frame; given back
    /// to the system each time, they would cost more than the drawing itself.</summary>
    internal static void KeepFreedMemory()
    {
        const int TrimThreshold = -1;
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            mallopt(TrimThreshold, 256 << 20);
        }
        catch (Exception error) when (error is DllNotFoundException or EntryPointNotFoundException)
        {
            // Another C library: only speed is lost.
        }
    }

    [DllImport("libc")]
    private static extern int mallopt(int parameter, int value);

    public static string Clipboard
    {
        get => SDL3.SDL_GetClipboardText() ?? "";
        set => SDL3.SDL_SetClipboardText(value);
    }

    /// <summary>This program's own folder among the player's data; the program names it before anything else.</summary>
    public static string DataFolder
    {
        get => dataFolder_ ?? throw new InvalidOperationException("the program has not named its data folder");
        set
        {
            dataFolder_ = value;
            preferences_ = null;
        }
    }

    /// <summary>The program's small settings, in a file of their own in <see cref="DataFolder"/>.</summary>
    public static Preferences Preferences => preferences_ ??= new Preferences(Path.Combine(DataFolder, "preferences"));

    /// <summary>The folder in which programs keep what belongs to the player. It may not exist yet.</summary>
    public static string UserDataFolder =>
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify)
            is { Length: > 0 } folder ? folder : Path.Combine(AppContext.BaseDirectory, "user");

    public static string PicturesFolder =>
        Environment.GetFolderPath(Environment.SpecialFolder.MyPictures) is { Length: > 0 } folder ? folder : UserDataFolder;
}
