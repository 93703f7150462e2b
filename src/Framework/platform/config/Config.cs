using System.Reflection;

namespace moriv.common.cfg;

/// <summary>The framework's build configuration. The defaults below hold until <see cref="Create"/> lays the game's own
/// values (<c>cfg.MyConfig</c>) over them, before anything else runs; afterwards everybody only reads.</summary>
public partial class Config
{
    public const int APPLITYPE_DOCOMO = 0;
    public const int APPLITYPE_SOFTBANK = 1;
    public const int APPLITYPE_ANDROID = 2;
    public const int APPLITYPE_IPHONE = 3;

    public const int BUILDTYPE_NORMAL = 0;
    public const int BUILDTYPE_AMAZON = 1;
    public const int BUILDTYPE_AU = 2;
    public const int BUILDTYPE_SUGO = 3;

    /// <summary>Target platform; the only switch that the game's class never overrides.</summary>
    public static int APPLI_TYPE = APPLITYPE_ANDROID;
    public static int BUILD_TYPE = BUILDTYPE_NORMAL;

    /// <summary>Master debug switch. The switches computed from it keep what this default gives them unless the game's
    /// class declares them too.</summary>
    public static bool DEBUG = true;
    public static bool PTW = false;
    public static bool POST_MARK = true;
    public static bool USE_HEAP_STORAGE = true;
    public static bool COUNT_ENABLE = DEBUG;
    public static bool PRINT = DEBUG;
    public static bool USE_UNUSE_CHECK = DEBUG && !PTW;

    /// <summary>Build language: -1 follows the device, 0 Japanese, 1 English.</summary>
    public static int LANGUAGE = -1;
    public static bool VANTA_EDITOR = true;
    public static string AD_UNIT_ID = "";
    public static int AD_SIZE = 0;
    public static bool FULLSCREEN = false;
    public static bool ICLOUD = false;
    public static bool LOCALIZE_FONT_SCALE = false;
    public static bool LOWDEPTH_TEST = false;
    public static bool LANDSCAPE_GAME = false;
    public static bool MULTI_USER_ENABLE = false;
    public static bool TRACE_URL = true;
    public static bool DEBUG_CMD = DEBUG;
    public static bool SHOW_FPS = DEBUG && !PTW;
    public static bool MUTE_SE = DEBUG && !PTW;
    public static bool FPS_UNLIMITED = false;
    public static bool DEBUG_SLOW = DEBUG && !PTW;
    public static bool DEBUG_FAST = DEBUG;

    /// <summary>Product number under which the maker's services know the game.</summary>
    public static int PID = 25;
    private static readonly string CGI_COMMON_QUERY = "";
    public static string APPLI_NAME = "sample_android_ja";
    public static string OUTPUT_CSV_NAME = "output";

    private static bool[]? checkVRAM_result;
    private static string? platform_;

    // Drawing statistics. checkCount_ counts every drawn frame; the others only while COUNT_ENABLE.
    public static int checkCount_;
    public static int drawShapeCount_;
    public static int createImageArea_;
    public static int drawImageCount_;
    public static int drawStringCount_;
    public static int drawImageArea_;
    public static int drawSourceImageArea_;

    /// <summary>Whether device operations go through the device bridge; otherwise they give their fixed answers.</summary>
    public static bool UsesDevice => APPLI_TYPE == APPLITYPE_ANDROID && !VANTA_EDITOR;

    /// <summary>Lays every static field that <paramref name="configClass"/> itself declares over the public field of the
    /// same name here.</summary>
    public static void Create(Type? configClass)
    {
        if (configClass is null)
            return;

        const BindingFlags Declared =
            BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;
        foreach (FieldInfo own in configClass.GetFields(Declared))
        {
            if (own.Name == nameof(APPLI_TYPE))
                continue;
            FieldInfo? shared = typeof(Config).GetField(own.Name, BindingFlags.Static | BindingFlags.Public);
            if (shared is { IsLiteral: false })
                shared.SetValue(null, own.GetValue(null));
        }

        EmulateBuildLanguage();
    }

    /// <summary>The device's model name, asked once.</summary>
    public static string? GetPlatform() => platform_ ??= IApplication.GetProperty("microedition.platform");

    /// <summary>The name under which this platform stores a file that the game's data names for a keypad phone.</summary>
    public static string ConvertExtension(string file) => APPLI_TYPE switch
    {
        APPLITYPE_SOFTBANK => file.Replace(".gif", ".png").Replace(".mld", ".spf"),
        APPLITYPE_ANDROID or APPLITYPE_IPHONE => file.Replace(".gif", ".png").Replace(".mld", ".ogg"),
        _ => file,
    };

    /// <summary>Whether the device is one of a maker whose phones need care with picture memory.</summary>
    public static bool CheckVRAM() => (checkVRAM_result ??=
        [APPLI_TYPE != APPLITYPE_DOCOMO && JSystem.GetProperty("Platform")?.IndexOf("SH", StringComparison.Ordinal) > 0])[0];

    /// <summary>In a development run the build language can be tried out through a preference.</summary>
    private static void EmulateBuildLanguage()
    {
        if (!VANTA_EDITOR)
            return;
        LANGUAGE = Engine.Device.Preferences.GetString("BUILD_EMULATION") switch
        {
            "mu" => -1,
            "ja" => 0,
            "en" => 1,
            _ => LANGUAGE,
        };
    }
}
