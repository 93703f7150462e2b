using System.IO;
using System.Runtime.InteropServices;

namespace online;

/// <summary>The kinds of machine that the online edition tells apart.</summary>
public enum OnlinePlatform { Android, IPhone, Windows, WindowsWeb, MacOS, MacOSWeb, Editor }

/// <summary>The folders and the machine as the online edition sees them.</summary>
public static class GameSystemInfo
{
    /// <summary>The publisher's SDK and servers know phones only, so a desktop passes for one.</summary>
    public static OnlinePlatform Platform { get; internal set; } = OnlinePlatform.Android;

    public static bool IsAndroindPlatform => Platform == OnlinePlatform.Android;

    public static bool IsIPhonePlatform => Platform == OnlinePlatform.IPhone;

    public static bool IsWindowsWebPlatform => Platform == OnlinePlatform.WindowsWeb;

    public static bool IsWindowsPlatform => Platform == OnlinePlatform.Windows;

    public static bool IsOSPlatform => Platform == OnlinePlatform.MacOS;

    public static bool IsOSWebPlatform => Platform == OnlinePlatform.MacOSWeb;

    /// <summary>A developer's workbench: no device stands behind it.</summary>
    public static bool IsEditor => Platform == OnlinePlatform.Editor;

    /// <summary>Where the player's files are kept.</summary>
    public static string PersistentDataPath => GameDefines.persistentDataPath;

    /// <summary>What ships with the program.</summary>
    public static string DataPath => Path.Combine(AppContext.BaseDirectory, "Data");

    /// <summary>What can be fetched again.</summary>
    public static string CacheDataPath => Path.Combine(Engine.Device.DataFolder, "cache");

    /// <summary>Shipped files that are read as they lie there.</summary>
    public static string StreamingAssetsPath { get; internal set; } = DataPath;

    /// <summary>Frames go on while another window has the focus.</summary>
    public static bool RunInBackground => true;

    public static string DeviceName => Environment.MachineName;

    public static string DeviceCpuModel => "Desktop";

    public static string DeciveLanguage => IMachine.Current.Locale.Language;

    public static int TargetFrameRate
    {
        get => Engine.Host.FrameRate;
        set => Engine.Host.FrameRate = value;
    }

    /// <summary>Reports the machine's properties as plain messages.</summary>
    public static void CollectSystemInfo()
    {
        const string Unknown = "unknown";
        (string Name, object Value)[] properties =
        [
            ("deviceName",              DeviceName),
            ("deviceModel",             DeviceCpuModel),
            ("deviceType",              Platform),
            ("deviceIdentifier",        Shortened(Globals.Instance.MGSNetManager?.M_udid ?? "")),
            ("graphicsDeviceId",        Unknown),
            ("graphicsDeviceName",      Unknown),
            ("graphicsDeviceVendor",    Unknown),
            ("graphicsVendorId",        Unknown),
            ("graphicsDeviceVersion",   "OpenGL 3.3"),
            ("graphicsMemory",          Unknown),
            ("graphicsFillRate",        Unknown),
            ("shaderLevel",             330),
            ("renderTargets",           1),
            ("hasAccelerometer",        false),
            ("hasGyroscope",            false),
            ("hasImageEffects",         true),
            ("hasLocationService",      false),
            ("rendersToARGB32",         true),
            ("rendersToARGB1555",       false),
            ("hasRenderTextures",       true),
            ("hasShadows",              false),
            ("hasVertexPrograms",       true),
            ("hasVibration",            false),
            ("operatingSystem",         Environment.OSVersion),
            ("processorCount",          Environment.ProcessorCount),
            ("processorType",           RuntimeInformation.ProcessArchitecture),
            ("systemMemory",            GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20),
        ];
        foreach ((string name, object value) in properties)
            Debug.Log(name, ": ", value);
    }

    /// <summary>The whole id would log anybody in as this player.</summary>
    private static string Shortened(string deviceId) => deviceId[..Math.Min(4, deviceId.Length)];
}
