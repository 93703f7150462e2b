namespace moriv.vanta.native;

/// <summary>The one door to the device below the game: classes opened by name, their methods called by name. Used on the main
/// thread only. The desktop stands behind it with classes of its own; a test can put a recorder there.</summary>
public interface IDeviceBridge
{
    /// <summary>The bridge that every device question goes through; the desktop's unless somebody puts another
    /// one there before the application object is created.</summary>
    static IDeviceBridge Current { get; set; } = new desktop.DesktopDevice();

    /// <summary>Opens a class by its full name, such as "java.util.Locale"; fails for a name that the device doesn't know.
    /// </summary>
    IDeviceObject OpenClass(string className);

    /// <summary>Makes an object of a class; fails like <see cref="OpenClass"/>.</summary>
    IDeviceObject Create(string className, params object?[] args);
}

/// <summary>A class or an object of the device. On a class, the calls and fields are its static ones. An unknown name, wrong
/// arguments and a failure inside the device all reach the caller as exceptions.</summary>
public interface IDeviceObject : IDisposable
{
    void Call(string methodName, params object?[] args);

    /// <summary>Calls and gives the result as <typeparamref name="T"/>: int, bool, long, float, string, an array of these or
    /// <see cref="IDeviceObject"/>.</summary>
    T Call<T>(string methodName, params object?[] args);

    T Get<T>(string fieldName);
}
