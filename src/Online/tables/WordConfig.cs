using System.Linq;
using Engine.Scenes;

namespace online;

/// <summary>Rows of the word table that the code asks for.</summary>
public static class WordId
{
    public const int NotificationTitle = 400902, TenThousand = 20300014;

    // Durations, with a place for each unit.
    public const int FromDays = 50000050, FromHours = 50000051, FromMinutes = 50000052, Seconds = 50000053, Clock = 50000054;
}

/// <summary>Texts by number in four languages, and the list of words that a name must not contain.</summary>
public class WordConfig : ConfigBase
{
    private const char Mask = '*';

    private static string[]? smForbiddenWords;

    private readonly Dictionary<int, WordStruct> _wordDictionary = [];

    /// <summary>The first word of the list that the text contains; null when there is none, or no list.</summary>
    public static string? HasForbiddenWords(string words) => ForbiddenWords().FirstOrDefault(words.Contains);

    /// <summary>The text with a "*" for every character of a forbidden word; earlier words of the list go first.</summary>
    public static string ProcessForbiddenWords(string words)
    {
        // A word of nothing but stars would be found again in its own mask.
        foreach (string word in ForbiddenWords().Where(word => word.Any(letter => letter != Mask)))
        {
            for (int at; (at = words.IndexOf(word, StringComparison.Ordinal)) >= 0;)
                words = words[..at] + new string(Mask, word.Length) + words[(at + word.Length)..];
        }

        return words;
    }

    /// <summary>Of two rows with the same number the first holds.</summary>
    public override bool Load(DataElement root)
    {
        if (!root.IsTable("Items"))
            return false;
        foreach (DataElement row in root.Children)
        {
            var word = new WordStruct(row.Number("ID"), row.Text("CN"), row.Text("EN"), row.Text("JP"), row.Text("Other"));
            if (!_wordDictionary.TryAdd(word._wordID, word))
                Debug.LogError("----------------------chong fu chong fu wordID = " + word._wordID);
        }

        return true;
    }

    /// <summary>Empty for a number or a language that there is not.</summary>
    public string GetWordByID(int id, int language) => (_wordDictionary.GetValueOrDefault(id), (GameLanguage)language) switch
    {
        ({ } word, GameLanguage.LANGUAGE_CN) => word._wordTextCN,
        ({ } word, GameLanguage.LANGUAGE_EN) => word._wordTextEN,
        ({ } word, GameLanguage.LANGUAGE_JP) => word._wordTextJP,
        ({ } word, GameLanguage.LANGUAGE_OTHER) => word._wordTextOther,
        _ => "",
    };

    /// <summary>Whether the first column holds exactly this text.</summary>
    public bool HasThisWord(string word) => _wordDictionary.Values.Any(row => row._wordTextCN == word);

    internal static void Forget() => smForbiddenWords = null;

    /// <summary>A word a line. While the list cannot be had, every check asks for it again.</summary>
    private static string[] ForbiddenWords()
    {
        if (smForbiddenWords is null)
        {
            Globals.Instance.MResourceManager.Load(GameDefines.ConfigPath + "/fobiddenWords",
                (list, _) => smForbiddenWords = (list as TextResource)?.Text.Split('\n', StringSplitOptions.RemoveEmptyEntries));
        }

        return smForbiddenWords ?? [];
    }

    public sealed record WordStruct(
        int _wordID, string _wordTextCN, string _wordTextEN, string _wordTextJP, string _wordTextOther);
}
