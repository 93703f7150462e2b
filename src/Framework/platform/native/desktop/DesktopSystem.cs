namespace moriv.vanta.native.desktop;

/// <summary>The phone system's own classes: version, locale, time zones, memory, graphics, other applications.</summary>
internal static class DesktopSystem
{
    public const string Constructor = "<init>";

    /// <summary>The first level without several users; the release is one that the game knows well.</summary>
    private const int Sdk = 16;
    private const string Release = "7.0";

    private const int GlExtensions = 0x1F03;

    public static (string, DeviceClass)[] Create() =>
    [
        Class("android.os.Build$VERSION", fields: new()
        {
            ["SDK_INT"] = () => Sdk,
            ["RELEASE"] = () => Release,
        }),
        Class("android.os.Build", fields: new()
        {
            ["MODEL"] = () => JSystem.GetProperty("Platform"),
        }),
        Class("java.util.Locale", new()
        {
            ["getDefault"] = _ => Locale(IMachine.Current.Locale),
        }),
        Class("java.util.TimeZone", new()
        {
            ["getDefault"] = _ => Zone(TimeZoneInfo.Local),
            ["getTimeZone"] = args => Zone(FindZone((string)args[0]!)),
        }),
        Class("java.lang.Runtime", new()
        {
            ["getRuntime"] = _ => Memory(),
        }),
        Class("android.opengl.GLES20", new()
        {
            ["glGetString"] = args => (int)args[0]! == GlExtensions ? "GL_OES_depth24" : null,
        }, new()
        {
            ["GL_EXTENSIONS"] = () => GlExtensions,
        }),
        Class("android.content.Intent", new()
        {
            [Constructor] = _ => Intent(),
        }, new()
        {
            ["ACTION_MAIN"] = () => "android.intent.action.MAIN",
            ["FLAG_ACTIVITY_NEW_TASK"] = () => 0x10000000,
        }),
        Class("android.support.v4.content.IntentCompat", fields: new()
        {
            ["FLAG_ACTIVITY_CLEAR_TASK"] = () => 0x8000,
        }),
        Class("vanta.player.Player", fields: new()
        {
            ["currentActivity"] = () => Activity,
        }),
    ];

    private static (string, DeviceClass) Class(string name, Dictionary<string, Func<object?[], object?>>? operations = null,
        Dictionary<string, Func<object?>>? fields = null) =>
        (name, new DeviceClass(name) { Operations = operations ?? [], Fields = fields ?? [] });

    private static DeviceClass Locale((string Language, string Country) locale) => new("Locale")
    {
        Operations =
        {
            ["getLanguage"] = _ => locale.Language,
            ["getCountry"] = _ => locale.Country,
        },
    };

    private static DeviceClass Zone(TimeZoneInfo zone) => new("TimeZone")
    {
        Operations =
        {
            ["getID"] = _ => ZoneId(zone),
            ["getRawOffset"] = _ => (int)zone.BaseUtcOffset.TotalMilliseconds,
        },
    };

    /// <summary>The machine's own zone is not looked up: on Windows no name of the tz database is found.</summary>
    private static TimeZoneInfo FindZone(string id) =>
        id == ZoneId(TimeZoneInfo.Local) ? TimeZoneInfo.Local
            : TimeZoneInfo.TryFindSystemTimeZoneById(id, out TimeZoneInfo? zone) ? zone : TimeZoneInfo.Utc;

    /// <summary>The zone's name in the tz database; one that only names the offset where the system knows no other.</summary>
    private static string ZoneId(TimeZoneInfo zone)
    {
        if (zone.HasIanaId)
            return zone.Id;
        if (TimeZoneInfo.TryConvertWindowsIdToIanaId(zone.Id, out string? id))
            return id;
        int hours = (int)Math.Round(zone.BaseUtcOffset.TotalHours);
        return hours == 0 ? "Etc/GMT" : $"Etc/GMT{-hours:+0;-0}";
    }

    private static DeviceClass Memory() => new("Runtime")
    {
        Operations =
        {
            // The committed bytes are those of the last collection; the heap may have grown since.
            ["freeMemory"] = _ => Math.Max(0, GC.GetGCMemoryInfo().TotalCommittedBytes - GC.GetTotalMemory(false)),
            ["totalMemory"] = _ => GC.GetGCMemoryInfo().TotalCommittedBytes,
        },
    };

    private static DeviceClass Intent() => new("Intent")
    {
        Operations =
        {
            ["setClassName"] = _ => null,
            ["setFlags"] = _ => null,
            ["putExtra"] = _ => null,
        },
    };

    /// <summary>No other application answers an intent, so the game opens the web page instead. The stand-in for the
    /// publisher's SDK adds its methods here.</summary>
    public static DeviceClass Activity { get; } = new("Activity")
    {
        Operations =
        {
            ["getPackageManager"] = _ => new DeviceClass("PackageManager")
            {
                Operations =
                {
                    ["queryIntentActivities"] = _ => new DeviceClass("List") { Operations = { ["isEmpty"] = _ => true } },
                },
            },
        },
    };
}
