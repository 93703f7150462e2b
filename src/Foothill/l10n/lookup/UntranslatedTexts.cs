using System.IO;
using System.Linq;

namespace moriv.vanta.util;

/// <summary>For translators: with the preference "LIST_UNTRANSLATED" set, every Japanese text that is shown without a translation
/// goes into the file "untranslated.txt" of the user's data folder, once, written as the text tables write it.</summary>
internal static class UntranslatedTexts
{
    private const string PREFERENCE = "LIST_UNTRANSLATED";

    private static readonly string? path_ =
        Engine.Device.Preferences.Has(PREFERENCE) ? Path.Combine(Engine.Device.DataFolder, "untranslated.txt") : null;

    private static readonly HashSet<string> known_ = [];

    public static void Note(string text)
    {
        if (path_ == null || Language.Japanese || !text.Any(IsJapanese))
            return;
        lock (known_)
        {
            if (known_.Add(text))
                File.AppendAllText(path_, text.Replace("\r", "").Replace("\n", "\\n").Replace("\t", "\\t") + "\n");
        }
    }

    private static bool IsJapanese(char c) =>
        c is >= 'ぁ' and <= 'ヿ' or >= '\u4E00' and <= '\u9FFF' or >= 'ｦ' and <= 'ﾟ' or '々';
}
