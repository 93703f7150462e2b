namespace moriv.vanta.native;

/// <summary>What the game asks of the machine it runs on, below any device: its screen, its player's language, its battery.
/// The window stands behind it; a test can name other values.</summary>
public interface IMachine
{
    static IMachine Current { get; set; } = new WindowMachine();

    int ScreenWidth { get; }
    int ScreenHeight { get; }
    bool Fullscreen { get; set; }

    /// <summary>Language and country, such as "ja" and "JP"; the country can be empty.</summary>
    (string Language, string Country) Locale { get; }

    /// <summary>Charge in percent; null without a battery.</summary>
    (int Percent, bool Charging)? Battery { get; }

    /// <summary>Where the player keeps pictures.</summary>
    string PicturesFolder { get; }

    /// <summary>Hands an address to the system's own program for it; false when the system has none or refuses it.</summary>
    bool OpenLink(string address);

    /// <summary>Shows a folder in the system's file manager; false where there is none.</summary>
    bool OpenFolder(string path) => false;
}

/// <summary>The machine as the window's engine sees it.</summary>
public sealed class WindowMachine : IMachine
{
    public int ScreenWidth => Engine.Host.Width;
    public int ScreenHeight => Engine.Host.Height;

    public bool Fullscreen
    {
        get => Engine.Host.Fullscreen;
        set => Engine.Host.Fullscreen = value;
    }

    /// <summary>A system that names no language gets English.</summary>
    public (string Language, string Country) Locale =>
        Engine.Device.PreferredLocales() is [{ Language: not ("C" or "POSIX") } best, ..] ? best : ("en", "US");

    public (int Percent, bool Charging)? Battery => Engine.Device.Battery();

    public string PicturesFolder => Engine.Device.PicturesFolder;

    public bool OpenLink(string address) => PackagedPages.Find(address) is { } page
        ? Engine.Device.OpenFile(page)
        : Engine.Device.OpenLink(address);

    public bool OpenFolder(string path) => Engine.Device.OpenFile(path);
}
