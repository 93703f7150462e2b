using System.Collections;
using System.Text;
using System.Threading.Tasks;
using online;

namespace data;

/// <summary>The words that names entered by the player may not contain. Until the list is read, everything is allowed.
/// </summary>
public class StreamingData
{
    private const char Separator = '、';

    private static StreamingData? instance;

    /// <summary>As they stand in the file: a blank one bans nothing.</summary>
    public string[]? banWords;

    public static StreamingData GetInstance() => instance ??= new StreamingData();

    /// <summary>Reads the list, one step a frame. A list that cannot be read bans nothing.</summary>
    public IEnumerator LoadBanWordData()
    {
        string file = GameDefines.ISForShenHe ? "banwordstishen.txt" : "banwords.txt";
        Task<byte[]?> reading = Task.Run(() => AssetReader.GetData(file));
        while (!reading.IsCompleted)
            yield return null;
        byte[] words = reading.IsCompletedSuccessfully && reading.Result is { } data ? data : [];
        banWords = Encoding.UTF8.GetString(words).Split(Separator);
    }

    public bool CheckIfHaveBanWord(string text) => banWords is not null && Array.Exists(banWords, word => Occurs(word, text));

    /// <summary>Puts stars in place of the listed words. The result is empty when the text has none.</summary>
    public void ReplaceBanWord(string text, out string result)
    {
        result = "";
        foreach (string word in banWords ?? [])
        {
            if (!Occurs(word, text))
                continue;
            string masked = result.Length == 0 ? text : result;
            result = masked.Replace(word, new string('*', word.Length), StringComparison.Ordinal);
        }
    }

    private static bool Occurs(string word, string text) =>
        !string.IsNullOrWhiteSpace(word) && text.Contains(word, StringComparison.Ordinal);
}
