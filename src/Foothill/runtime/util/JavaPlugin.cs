namespace java.native;

/// <summary>What only the device knows: locale, time zone and memory. Every question is answered on the main thread while the
/// caller waits.</summary>
public static partial class JavaPlugin
{
    [Pending("device values")]
    public static void Init() => throw new NotImplementedException();

    [Pending("device values")]
    public static string[] GetDefaultLocale() => ["ja", "JP"];

    [Pending("device values")]
    public static string GetDefaultTimeZone() => "Asia/Tokyo";

    [Pending("device values")]
    public static int GetUtcOffset(string timezone) => 32400000;

    [Pending("device values")]
    public static long FreeMemory() => 0;

    [Pending("device values")]
    public static long TotalMemory() => 0;
}
