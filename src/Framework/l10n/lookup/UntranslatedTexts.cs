using System.IO;

namespace moriv.vanta.util;

/// <summary>For translators: with the preference "LIST_UNTRANSLATED" set, every Japanese text that shows without a translation
/// goes into "untranslated.txt" in the user's data folder, once, written as in the text tables.</summary>
internal static class UntranslatedTexts
{
    private static readonly HashSet<string> Known = [];
    private static volatile string? path_;

    /// <summary>Reads the preference and starts a new list.</summary>
    public static void Start()
    {
        lock (Known)
            Known.Clear();
        path_ = null;
        if (!Engine.Device.Preferences.Has("LIST_UNTRANSLATED"))
            return;
        path_ = Path.Combine(Engine.Device.DataFolder, "untranslated.txt");
        File.Delete(path_);
    }

    public static void Note(string text)
    {
        if (path_ is not { } path || Language.Japanese || !HasJapanese(text))
            return;
        lock (Known)
        {
            if (Known.Add(text))
                File.AppendAllText(path, text.Replace("\r", "").Replace("\n", "\\n").Replace("\t", "\\t") + "\n");
        }
    }

    public static bool HasJapanese(string text)
    {
        foreach (char c in text)
        {
            if (IsJapanese(c))
                return true;
        }

        return false;
    }

    private static bool IsJapanese(char c) =>
        c is >= 'ぁ' and <= 'ヿ' or >= '\u4E00' and <= '\u9FFF' or >= 'ｦ' and <= 'ﾟ' or '々';
}
