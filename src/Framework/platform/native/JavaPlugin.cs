using System.Globalization;
using System.IO;

namespace java.native;

/// <summary>What only the device knows: locale, time zone and memory. Every question is answered on the main thread while the
/// caller waits; where no device stands behind the bridge, fixed values and a table of zone offsets answer.</summary>
public static class JavaPlugin
{
    /// <summary>Standard offsets in milliseconds by zone, as they were in 2015; read on first need, on the main thread.</summary>
    private static readonly Dictionary<string, int> utcOffsetTable_ = [];

    private static IDeviceObject? Locale;
    private static IDeviceObject? TimeZone;
    private static IDeviceObject? Runtime;

    /// <summary>Opens the device's classes; called at start-up, and by the first question if that comes earlier.</summary>
    public static void Init()
    {
        if (!Config.UsesDevice)
            return;
        Locale = IDeviceBridge.Current.OpenClass("java.util.Locale");
        TimeZone = IDeviceBridge.Current.OpenClass("java.util.TimeZone");
        Runtime = IDeviceBridge.Current.OpenClass("java.lang.Runtime");
    }

    /// <summary>Language and country codes.</summary>
    public static string[] GetDefaultLocale() => Ask(ReadDefaultLocale);

    public static string GetDefaultTimeZone() => Ask(ReadDefaultTimeZone);

    /// <summary>The zone's standard offset in milliseconds, never with daylight saving; 0 for an unknown zone.</summary>
    public static int GetUtcOffset(string timezone) => Ask(() => ReadUtcOffset(timezone));

    public static long FreeMemory() => Ask(() => ReadMemory("freeMemory"));

    public static long TotalMemory() => Ask(() => ReadMemory("totalMemory"));

    internal static void CreateUtcOffsetTable()
    {
        using Stream file = typeof(JavaPlugin).Assembly.GetManifestResourceStream("utc-offsets.txt")!;
        using var reader = new StreamReader(file);
        while (reader.ReadLine() is { } line)
        {
            // "+09:00 Asia/Tokyo"
            int minutes = int.Parse(line.AsSpan(1, 2), CultureInfo.InvariantCulture) * 60
                + int.Parse(line.AsSpan(4, 2), CultureInfo.InvariantCulture);
            utcOffsetTable_.Add(line[7..], (line[0] == '-' ? -minutes : minutes) * 60_000);
        }
    }

    private static T Ask<T>(Func<T> question)
    {
        if (Locale is null)
            Init();
        return MainThread.Ask(question);
    }

    private static string[] ReadDefaultLocale()
    {
        if (!Config.UsesDevice)
            return ["ja", "JP"];
        using IDeviceObject locale = Locale!.Call<IDeviceObject>("getDefault");
        return [locale.Call<string>("getLanguage"), locale.Call<string>("getCountry")];
    }

    private static string ReadDefaultTimeZone()
    {
        if (!Config.UsesDevice)
            return "Asia/Tokyo";
        using IDeviceObject zone = TimeZone!.Call<IDeviceObject>("getDefault");
        return zone.Call<string>("getID");
    }

    private static int ReadUtcOffset(string timezone)
    {
        if (Config.UsesDevice)
        {
            using IDeviceObject zone = TimeZone!.Call<IDeviceObject>("getTimeZone", timezone);
            return zone.Call<int>("getRawOffset");
        }

        if (utcOffsetTable_.Count == 0)
            CreateUtcOffsetTable();
        return utcOffsetTable_.GetValueOrDefault(timezone);
    }

    private static long ReadMemory(string methodName)
    {
        if (Config.UsesDevice)
        {
            using IDeviceObject runtime = Runtime!.Call<IDeviceObject>("getRuntime");
            return runtime.Call<long>(methodName);
        }

        long heap = GC.GetGCMemoryInfo().TotalCommittedBytes;
        return methodName == "totalMemory" ? heap : Math.Max(0, heap - GC.GetTotalMemory(false));
    }
}
