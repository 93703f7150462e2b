using System.Linq;

namespace moriv.vanta.util;

/// <content>Which languages there are, and which one the player gets at start. An entry of a list is the title to show, the file
/// field that SetLanguagePack takes, and the language code.</content>
public static partial class Language
{
    private const string LanguageArchive = "language.dat";
    private const string FormatList = "language_pack_format.txt";

    private static LanguageConfig? langConfig_;
    private static string[][]? systemLangPackFiles_;
    private static string[][]? disableLangPackFiles_;
    private static LanguageConfig.Settings[]? systemLangPackSettings_;
    private static (LanguageConfig? Config, string? Code, bool Answer) isSwitch_;

    private static Engine.Preferences Preferences => Engine.Device.Preferences;

    /// <summary>Lists the languages and applies the player's choice, or what fits the device best.</summary>
    public static void Init()
    {
        UntranslatedTexts.Start();
        if (systemLangPackFiles_ is null)
            ListPacks();
        LanguageConfig config = langConfig_!;
        systemLangPackSettings_ = Array.ConvertAll(systemLangPackFiles_!, pack => config.GetLanguageSettings(pack[2]));
        config.switchable_ |= Array.Exists(systemLangPackSettings_, settings => settings.Check((int)LanguageConfig.Flag.Switch));
        config.creatable_ |= Array.Exists(systemLangPackSettings_, settings => settings.Check((int)LanguageConfig.Flag.Create));

        var locale = JLocale.GetDefault();
        ForgetOutdatedChoice(locale.ToString());
        Preferences.Set(PREF_LAST_LOCALE, locale.ToString());
        if (!Preferences.Has(PREF_LANG_PACK))
            ChooseFor(locale);

        if (Storage.Read(Storage.MEDIA_RESOURCE, false, FormatList) is not { } formats)
            return;
        langPackFormats_ = ReadFormats(formats);
        string? choice = Preferences.Has(PREF_LANG_PACK) ? Preferences.GetString(PREF_LANG_PACK) : null;
        if (!Apply(choice, null, false, out Exception? failure))
        {
            SetLanguagePack(null, null, true);
            TellFailure(choice, failure);
        }
    }

    /// <summary>As before the first start, for a program that starts the game anew.</summary>
    internal static void Forget()
    {
        language_ = priorityLanguage_ = -1;
        langPackCode_ = langPackFile_ = langPackTitle_ = langPackAuthor_ = null;
        langPackFolders_ = null;
        langPackRecords_ = null;
        langPackLines_ = null;
        langPackFormats_ = null;
        langPackScale_ = 0;
        (BUILTIN_TRANSLATE_TABLE, BUILTIN_SOFTLABEL_TABLE) = (BuiltInTables.Texts, BuiltInTables.Captions);
        builtInTextTable_ = null;
        ClearSoftLabelTable();
        ClearTextTable();
        translateTableMethod_ = null;
        langConfig_ = null;
        systemLangPackFiles_ = disableLangPackFiles_ = null;
        systemLangPackSettings_ = null;
        ShowTexts();
    }

    /// <summary>Where the player's own pack came from.</summary>
    public static string? GetCustomLanguagePackLocation() =>
        Preferences.Has(PREF_CUSTOM_LANG_LOCATION) ? Preferences.GetString(PREF_CUSTOM_LANG_LOCATION) : null;

    /// <summary>The languages that the player can choose from, in order.</summary>
    public static string[][] GetSystemLanguagePackFiles() => systemLangPackFiles_ ?? [];

    /// <summary>What the player may do while the current language is set.</summary>
    public static LanguageConfig.Settings GetSettings() => langConfig_!.GetLanguageSettings(GetLanguageCode());

    /// <summary>The title asks this in every frame, so the answer is kept for as long as the language stays.</summary>
    public static bool IsLanguageSwitch()
    {
        string code = GetLanguageCode();
        if (isSwitch_.Config != langConfig_ || isSwitch_.Code != code)
            isSwitch_ = (langConfig_, code, GetSettings().Check((int)LanguageConfig.Flag.Switch));
        return isSwitch_.Answer;
    }

    public static bool IsLanguageCreate() => GetSettings().Check((int)LanguageConfig.Flag.Create);

    public static bool IsUSA() => !Japanese && GetLanguageCode() == "en-US" && TranslateEnable;

    /// <summary>Reads the settings and the headers of all shipped packs. A fault in them leaves what was found up to there, so
    /// that the game can start.</summary>
    private static void ListPacks()
    {
        var offered = new List<string[]>();
        var disabled = new List<string[]>();
        JarInflater? archive = null;
        langConfig_ = new LanguageConfig();
        try
        {
            if (Storage.Read(Storage.MEDIA_RESOURCE, false, LanguageArchive) is { } data)
                archive = new JarInflater(data);
            if (archive is not null && archive.Exist("config.inf"))
                langConfig_.Load(archive.GetData("config.inf"));
            langConfig_.enable_ = archive is not null;

            offered.Add(["日本語", MORIV_JAPANESE, "ja-JP"]);
            offered.Add(["English", MORIV_ENGLISH, "en-US"]);
            if (archive is not null)
                AddShippedPacks(archive, offered);
            SortAndFilter(offered, disabled);
        }
        catch (Exception e)
        {
            Log.Error(e);
            if (Config.PRINT)
            {
                Dialog.Ask(Dialog.DIALOG_ERROR, "error", e.Message);
                JThread.Sleep(1000);
            }
        }
        finally
        {
            archive?.Close();
        }

        systemLangPackFiles_ = [.. offered];
        disableLangPackFiles_ = [.. disabled];
    }

    /// <summary>A pack may come in two files with the same header: the second, "(cpy)", only fills gaps of the first.</summary>
    private static void AddShippedPacks(JarInflater archive, List<string[]> offered)
    {
        var known = new Dictionary<string, string[]>();
        foreach (string file in archive.GetFiles()!)
        {
            if (file.Contains('/') || !file.EndsWith(".csv", StringComparison.OrdinalIgnoreCase))
                continue;
            LanguagePackInfo info = GetLanguagePackInfo(archive.GetData(file));
            string key = $"{info.Title}.{info.Code}.{info.Author}";
            if (known.TryGetValue(key, out string[]? pack))
                pack[1] = file.Contains("(cpy)") ? $"{pack[1]},{file}" : $"{file},{pack[1]}";
            else
                offered.Add(known[key] = [info.Title ?? "", file, info.Code ?? ""]);
        }
    }

    private static void SortAndFilter(List<string[]> offered, List<string[]> disabled)
    {
        string[][] ranked = [.. offered.OrderByDescending(pack => langConfig_!.GetLanguageSettings(pack[2]).priority_)];
        offered.Clear();
        foreach (string[] pack in ranked)
        {
            if (langConfig_!.GetLanguageSettings(pack[2]).Check((int)LanguageConfig.Flag.Disable))
                disabled.Insert(0, pack);
            else
                offered.Add(pack);
        }
    }

    /// <summary>A choice holds as long as languages can be switched, the device keeps its language, and the pack is offered. A
    /// built-in language that was only the best guess is guessed again.</summary>
    private static void ForgetOutdatedChoice(string locale)
    {
        if (!Preferences.Has(PREF_LANG_PACK))
            return;
        string choice = Preferences.GetString(PREF_LANG_PACK);
        bool isGuess = Preferences.GetInt(PREF_LANG_MATCH) == 0 && (choice == "" || choice[0] == '*');
        if (langConfig_!.switchable_ && !isGuess && Preferences.GetString(PREF_LAST_LOCALE) == locale
            && !Array.Exists(disableLangPackFiles_!, pack => pack[1] == choice))
            return;
        Preferences.Delete(PREF_LANG_PACK);
        Log.Info($"{PREF_LANG_PACK} deleted[{choice}]");
    }

    /// <summary>The pack for the device's language and country, else for its language, else the first one.</summary>
    private static void ChooseFor(JLocale locale)
    {
        string language = locale.GetLanguage().ToLowerInvariant();
        string country = locale.GetCountry().ToLowerInvariant();
        if (language == "zh")
            country = country switch { "sg" => "cn", "hk" or "mo" => "tw", _ => country };

        string[][] packs = systemLangPackFiles_!;
        string[]? chosen = Array.FindLast(packs, pack => pack[2].ToLowerInvariant() == $"{language}-{country}")
            ?? Array.FindLast(packs, pack => pack[2].ToLowerInvariant().Split('-')[0] == language);
        Preferences.Set(PREF_LANG_MATCH, chosen is not null ? 1 : 0);
        if ((chosen ?? packs.FirstOrDefault()) is { } pack)
            Preferences.Set(PREF_LANG_PACK, pack[1]);
    }

    /// <summary>The data files that packs translate: name, and the codes of the characters between lines and between segments.
    /// </summary>
    private static Dictionary<string, LangPackFormat> ReadFormats(byte[] data)
    {
        var formats = new Dictionary<string, LangPackFormat>();
        foreach (string line in StringUtil.GetString(data).Replace("\r", "").Split('\n'))
        {
            string[] fields = line.Split(',');
            if (fields.Length < 3)
                throw new FormatException($"{FormatList}: expected a file and two character codes: \"{line}\"");
            formats[fields[0].ToLowerInvariant()] =
                new LangPackFormat(fields[0], (char)JInteger.ParseInt(fields[1]), (char)JInteger.ParseInt(fields[2]));
        }

        return formats;
    }
}
