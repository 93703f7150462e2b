namespace moriv.vanta.util;

/// <summary>Which languages this build offers, in which order, and what the player may do with them: the settings file
/// "config.inf" of the language archive, completed by defaults for the build's own language.</summary>
public partial class LanguageConfig
{
    /// <summary>The archive with the settings and packs ships with this build.</summary>
    public bool enable_;

    /// <summary>At least one offered pack lets the player switch languages.</summary>
    public bool switchable_;

    /// <summary>At least one offered pack lets the player make packs.</summary>
    public bool creatable_;

    private const int NotSet = -1;

    private int version_;
    private int flag_ = (int)Flag.Empty;
    private readonly List<Settings> settings_ = [];

    [Flags]
    public enum Flag
    {
        /// <summary>The player may switch to another language.</summary>
        Switch = 1,

        /// <summary>The player may make a language pack.</summary>
        Create = 2,

        /// <summary>The language is not offered.</summary>
        Disable = 4,

        /// <summary>Not set: the defaults decide.</summary>
        Empty = 255,
    }

    /// <summary>What holds for one language.</summary>
    public class Settings
    {
        public string code_;
        public int priority_;
        public int flag_;

        public Settings(string code, int priority, int flag)
        {
            code_ = code.Trim().ToLowerInvariant();
            priority_ = priority;
            flag_ = flag;
        }

        public Settings(Settings source)
        {
            code_ = source.code_;
            priority_ = source.priority_;
            flag_ = source.flag_;
        }

        /// <summary>Whether any of these bits is set.</summary>
        public bool Check(int flag) => (flag_ & flag) != 0;
    }

    /// <summary>What holds for a language: its own entry or that of the language without its country, and defaults for what that
    /// leaves open. The caller may change the answer.</summary>
    public Settings GetLanguageSettings(string code)
    {
        code = code.Trim().ToLowerInvariant();
        string language = code.Split('-')[0];
        Settings? entry = settings_.FindLast(entry => entry.code_ == code)
            ?? settings_.FindLast(entry => entry.code_ == language);
        Settings result = entry is not null ? new Settings(entry) : new Settings(code, NotSet, (int)Flag.Empty);
        if (result.flag_ == (int)Flag.Empty)
            result.flag_ = flag_;

        (int priority, Flag flag) = GetBuildDefault(language);
        if (result.priority_ == NotSet)
            result.priority_ = priority;
        if (result.flag_ == (int)Flag.Empty)
            result.flag_ = flag == Flag.Empty ? 0 : (int)flag;
        return result;
    }

    /// <summary>A build of one language offers only that one by itself. The current language comes first in a build of many.
    /// </summary>
    private (int Priority, Flag Flag) GetBuildDefault(string language)
    {
        const Flag All = Flag.Switch | Flag.Create;
        bool isCurrent = language switch { "ja" => Language.Japanese, "en" => Language.English, _ => false };
        return (Config.LANGUAGE, enable_, language) switch
        {
            (0, true, "ja") => (200, Flag.Empty),
            (0, false, "ja") => (0, 0),
            (0, _, _) => (0, Flag.Disable),
            (1, true, "ja") => (100, Flag.Disable),
            (1, true, "en") => (200, All),
            (1, true, _) => (0, All),
            (1, false, "en") => (0, 0),
            (1, false, _) => (0, Flag.Disable),
            (-1, true, "ja" or "en") => (isCurrent ? 200 : 100, All),
            (-1, true, _) => (0, All),
            (-1, false, _) when isCurrent => (200, 0),
            (-1, false, _) => (0, Flag.Disable),
            _ => (0, 0),
        };
    }
}
