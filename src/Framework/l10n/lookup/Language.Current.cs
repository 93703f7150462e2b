using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>Which language the program speaks at this moment.</content>
public static partial class Language
{
    public const int JAPANESE = 0;
    public const int ENGLISH = 1;

    /// <summary>File fields of the two built-in languages.</summary>
    public const string MORIV_JAPANESE = "*Japanese";
    public const string MORIV_ENGLISH = "*English";

    // Keys of the player's preferences, and the name of the player's own pack among the application files.
    public const string PREF_LANG_PACK = "_language_pack";
    public const string PREF_LANG_MATCH = "_language_pack_match";
    public const string PREF_LAST_LOCALE = "_language_pack_locale";
    public const string PREF_CUSTOM_LANG_LOCATION = "_language_pack_location";
    public const string PREF_CUSTOM_LANG_SEND = "_language_pack_send";
    public const string CUSTOM_LANG_FILE = "_custom_lang_pack.csv";

    private static readonly string[] FOLDERS = ["Japanese.lproj", "English.lproj"];

    /// <summary>Display titles by language code, the first match counting.</summary>
    private static readonly (Regex Code, string Title)[] Titles =
    [
        (new("^ja"),                 "日本語"),
        (new("^en(-us)?$"),          "English"),
        (new("^zh(-cn|-sg)"),        "中文(简体)"),
        (new("^zh(-tw|-hk|-mo)?"), "中文(繁體)"),
        (new("^ko"),                 "한국어"),
    ];

    private static readonly Regex JapaneseStyleLayout = new("^(ja|zh|th|ar)", RegexOptions.IgnoreCase);
    private static readonly Regex JapaneseStyleCalendar = new("^(ja|zh|ko)", RegexOptions.IgnoreCase);

    /// <summary>The language found by the first <see cref="Get()"/>, for the life of the process; -1 until then.</summary>
    private static int language_ = -1;

    /// <summary>The applied pack's override of the language; -1 when there is none.</summary>
    private static int priorityLanguage_ = -1;
    private static string? langPackCode_ = null;
    private static string[]? langPackFolders_ = null;
    private static string? langPackFile_ = null;

    public static bool Japanese => Get() == JAPANESE;
    public static bool English => Get() == ENGLISH;

    /// <summary>The current language. It follows the build, and in a build of many languages the device; a language pack
    /// overrides it.</summary>
    public static int Get()
    {
        if (priorityLanguage_ != -1)
            return priorityLanguage_;
        if (language_ == -1)
            language_ = Config.LANGUAGE != -1 ? Config.LANGUAGE : Get(JLocale.GetDefault());
        return language_;
    }

    /// <summary>The language for a device's locale: Japanese for Japan and for Japanese without a country, else English.
    /// </summary>
    public static int Get(JLocale locale)
    {
        if (priorityLanguage_ != -1)
            return priorityLanguage_;
        return locale.Equals(JLocale.JAPAN) || locale.Equals(JLocale.JAPANESE) ? JAPANESE : ENGLISH;
    }

    /// <summary>Code of the applied pack's language, such as "zh-TW".</summary>
    public static string GetLanguageCode() =>
        !string.IsNullOrEmpty(langPackCode_) ? langPackCode_ : Japanese ? "ja-JP" : "en-US";

    /// <summary>Whether lines may break between any two characters, so that the layout does not wrap at spaces.</summary>
    public static bool IsJapaneseStyleTextLayout() => JapaneseStyleLayout.IsMatch(GetLanguageCode());

    public static bool IsJapaneseStyleCalendar() => JapaneseStyleCalendar.IsMatch(GetLanguageCode());

    public static string GetFolder() => GetFolder(Get());

    public static string GetFolder(int language) => FOLDERS[language];

    /// <summary>Resource folders of the applied pack's language, the most specific first; none for a built-in one.</summary>
    public static string[]? GetLanguagePackFolders() => langPackFolders_;

    public static string? GetLanguagePackFile() => langPackFile_;

    /// <summary>Display title of a language code, or none for a language without one.</summary>
    public static string? GetTitle(string code)
    {
        string lower = code.ToLowerInvariant();
        foreach ((Regex pattern, string title) in Titles)
        {
            if (pattern.IsMatch(lower))
                return title;
        }

        return null;
    }
}
