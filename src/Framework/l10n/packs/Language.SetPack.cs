using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>Switches the program to another language: a built-in one, a shipped pack or the player's own.</content>
public static partial class Language
{
    private const string TitleJapanese = "日本語";
    private const string TitleEnglish = "English";
    private const string CodeJapanese = "ja-JP";
    private const string CodeEnglish = "en-US";

    private static string? langPackAuthor_;
    private static string? langPackTitle_;

    /// <summary>Switches to a language or pack and tells whether that worked. A choice to be saved that fails changes nothing.
    /// </summary>
    /// <param name="file">File field of the language list, or where the player's own pack comes from.</param>
    /// <param name="data">The player's own pack when it has just arrived; otherwise the one that was kept is read.</param>
    /// <param name="save">The player chose it: it holds for the next start too.</param>
    public static bool SetLanguagePack(string? file, byte[]? data, bool save)
    {
        bool isApplied = Apply(file, data, save, out Exception? failure);
        TellFailure(file, failure);
        return isApplied;
    }

    private static bool Apply(string? file, byte[]? data, bool save, out Exception? failure)
    {
        Log.Info($"SetLanguagePack[{file ?? "null"}]");
        failure = null;
        var before = new LanguageState();
        bool isApplied = false;
        try
        {
            if (file is not null)
                OverrideLanguage(file);
            isApplied = file is MORIV_JAPANESE or MORIV_ENGLISH ? ApplyBuiltIn(file, save) : ApplyPack(file, data, save);
        }
        catch (Exception e) when (file is not (MORIV_JAPANESE or MORIV_ENGLISH))
        {
            Log.Info(e);
            failure = e;
        }
        finally
        {
            // At start the second try goes on from where the first one stopped.
            if (!isApplied && save)
                before.Restore();
        }

        return isApplied;
    }

    /// <summary>Tells players what is wrong with a pack of their own, once there is a language to say it in.</summary>
    private static void TellFailure(string? file, Exception? failure)
    {
        if (failure is null || !IsOwnPack(file))
            return;
        // A dialog takes what stands behind a tab for an address to open.
        string message = failure.Message.Replace('\t', ' ').Trim();
        Dialog.Ask(Dialog.DIALOG_INFO, "Error", message.Length > 0 ? Verbatim(message) : "An error has occurred.");
    }

    private static bool IsOwnPack(string? file) => !string.IsNullOrEmpty(file) && !ShippedPack().IsMatch(file);

    /// <summary>Every pack stands on the English texts, so that what it leaves out is not Japanese.</summary>
    private static void OverrideLanguage(string file)
    {
        priorityLanguage_ = -1;
        bool isJapanese = file is MORIV_JAPANESE || (Japanese && file == "");
        if (isJapanese)
        {
            if (!Japanese)
                priorityLanguage_ = JAPANESE;
            ClearSoftLabelTable();
            ClearTextTable();
        }
        else if (Japanese)
        {
            priorityLanguage_ = ENGLISH;
            if (file == MORIV_ENGLISH)
                LoadTranslateTable();
        }
    }

    private static bool ApplyBuiltIn(string file, bool save)
    {
        bool isJapanese = file == MORIV_JAPANESE;
        langPackFile_ = file;
        langPackCode_ = isJapanese ? CodeJapanese : CodeEnglish;
        langPackTitle_ = isJapanese ? TitleJapanese : TitleEnglish;
        langPackAuthor_ = Maker;
        langPackScale_ = AutoScale;
        LoadLanguagePack(null, null);
        if (save)
            SaveChoice(file);
        CountPageView(save, "MultiType", file);
        return true;
    }

    private static bool ApplyPack(string? file, byte[]? data, bool save)
    {
        bool isCustom = IsOwnPack(file);
        byte[]? partialData = null;
        if (data is null && isCustom)
        {
            data = Storage.Read(Storage.MEDIA_DATAFOLDER, true, CUSTOM_LANG_FILE);
            if (data is null)
                return false;
        }
        else if (data is null && !string.IsNullOrEmpty(file))
        {
            (data, partialData) = ReadShippedPack(file);
        }

        LoadLanguagePack(data, partialData);
        if (!isCustom)
        {
            langPackTitle_ = GetTitle(langPackCode_!) ?? langPackTitle_;
            langPackAuthor_ = Maker;
        }

        if (save && isCustom)
            KeepCustomPack(file!, data!);
        if (save)
            SaveChoice(file);

        bool isShared = isCustom && Preferences.GetInt(PREF_CUSTOM_LANG_SEND) == 1;
        CountPageView(save, "", isShared ? [langPackCode_!, langPackAuthor_!, URLEncoder.Encode(file!)] : [langPackCode_!]);
        langPackFile_ = file;
        return true;
    }

    /// <summary>The pack, and behind the comma the one that fills its gaps.</summary>
    private static (byte[]? Data, byte[]? PartialData) ReadShippedPack(string file)
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, LanguageArchive) is not { } packed)
            return (null, null);
        var archive = new JarInflater(packed);
        try
        {
            string[] names = file.Split(',');
            return (Read(names[0]), names.Length > 1 ? Read(names[1]) : null);
        }
        finally
        {
            archive.Close();
        }

        byte[]? Read(string name) => archive.Exist(name) ? archive.GetData(name) : null;
    }

    /// <summary>Keeps the pack for the next start. A new one may be shared, if there is a service and the player agrees.</summary>
    private static void KeepCustomPack(string file, byte[] data)
    {
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, CUSTOM_LANG_FILE, data);
        if (Preferences.GetString(PREF_CUSTOM_LANG_LOCATION) != file)
        {
            bool isShared = IHttpTransport.ReachesService && Dialog.Ask(Dialog.DIALOG_YESNO, "Message", "Data downloaded.\n"
                + "Upload language pack and creator's name to Brantwell for sharing?\nNo personal data will be sent.")
                == Dialog.BUTTON_YES;
            Preferences.Set(PREF_CUSTOM_LANG_SEND, isShared ? 1 : 0);
        }

        Preferences.Set(PREF_CUSTOM_LANG_LOCATION, file);
    }

    /// <summary>What a player chose is no guess, so that the next start keeps it on any device. No choice at all, when a pack
    /// could not be loaded at start, is guessed again.</summary>
    private static void SaveChoice(string? file)
    {
        Preferences.Set(PREF_LANG_PACK, file ?? "");
        Preferences.Set(PREF_LANG_MATCH, string.IsNullOrEmpty(file) ? 0 : 1);
    }

    private static void CountPageView(bool dispatch, string kind, params string[] path)
    {
        AnalyticsTracker.TrackPageView(true, Settings.Current.Statistics.LanguagePacks, path);
        if (!dispatch)
            return;
        Log.Info("DispatchPageView[SetLanguagePack" + (kind == "" ? "]" : $"    {kind}]"));
        AnalyticsTracker.DispatchPageView();
    }

    [GeneratedRegex(@"^[a-zA-Z0-9_\-\(\)]+\.csv(,[a-zA-Z0-9_\-\(\)]+\.csv)?$")]
    private static partial Regex ShippedPack();

    /// <summary>Everything that applying a language changes, as it was when this was made.</summary>
    private sealed class LanguageState
    {
        private readonly int priority_ = priorityLanguage_;
        private readonly string? code_ = langPackCode_;
        private readonly string? title_ = langPackTitle_;
        private readonly string? author_ = langPackAuthor_;
        private readonly string? file_ = langPackFile_;
        private readonly int scale_ = langPackScale_;
        private readonly string[]? folders_ = langPackFolders_;
        private readonly LangPackRecord?[]? records_ = langPackRecords_;
        private readonly Dictionary<string, List<RecordPosition>?[]>? lines_ = langPackLines_;
        private readonly string[][]? captions_ = softlabelTable_;
        private readonly string[][]?[]? texts_ = textTable_;
        private readonly string[][] builtInTexts_ = BUILTIN_TRANSLATE_TABLE;
        private readonly string[][] builtInCaptions_ = BUILTIN_SOFTLABEL_TABLE;
        private readonly string[][]?[]? builtInTable_ = builtInTextTable_;

        public void Restore()
        {
            priorityLanguage_ = priority_;
            langPackCode_ = code_;
            langPackTitle_ = title_;
            langPackAuthor_ = author_;
            langPackFile_ = file_;
            langPackScale_ = scale_;
            langPackFolders_ = folders_;
            langPackRecords_ = records_;
            langPackLines_ = lines_;
            softlabelTable_ = captions_;
            textTable_ = texts_;
            BUILTIN_TRANSLATE_TABLE = builtInTexts_;
            BUILTIN_SOFTLABEL_TABLE = builtInCaptions_;
            builtInTextTable_ = builtInTable_;
            ShowTexts();
        }
    }
}
