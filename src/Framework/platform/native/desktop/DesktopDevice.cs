namespace moriv.vanta.native.desktop;

/// <summary>The device that a desktop is: it answers every class the game knows a phone by, and nothing more. What a desktop
/// lacks (adverts, notifications, vibration) is accepted and does nothing.</summary>
public sealed class DesktopDevice : IDeviceBridge
{
    private readonly Dictionary<string, DeviceClass> classes_ = [];

    public DesktopDevice()
    {
        Add(DesktopUtility.Create());
        foreach ((string, DeviceClass) system in DesktopSystem.Create())
            Add(system);
        foreach ((string, DeviceClass) plugin in DesktopPlugins.Create())
            Add(plugin);

        void Add((string Name, DeviceClass Class) entry) => classes_.Add(entry.Name, entry.Class);
    }

    public IDeviceObject OpenClass(string className) => classes_.TryGetValue(className, out DeviceClass? known)
        ? known
        : throw new TypeLoadException($"The device has no class {className}.");

    /// <summary>Objects are only made to be handed back to the device, so each class makes its own.</summary>
    public IDeviceObject Create(string className, params object?[] args) =>
        OpenClass(className).Call<IDeviceObject>(DesktopSystem.Constructor, args);
}
