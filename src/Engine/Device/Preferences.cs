using System.Globalization;
using System.IO;
using System.Text;
using System.Threading;

namespace Engine;

/// <summary>Small settings by key, in one file: a line "key=value" each, escaped. Every change is written to a new file that then
/// takes the old one's place, so a crash leaves the old or the new settings, never half of them. What a full disk refuses holds
/// until the program ends, and the next change writes it again.</summary>
public sealed class Preferences
{
    private readonly string path_;
    private readonly SortedDictionary<string, string> values_ = new(StringComparer.Ordinal);
    private readonly Lock access_ = new();

    public Preferences(string path)
    {
        path_ = path;
        foreach (string line in ReadLines(path))
        {
            int at = line.IndexOf('=');
            if (at > 0)
                values_[Unescape(line[..at])] = Unescape(line[(at + 1)..]);
        }
    }

    public bool Has(string key)
    {
        lock (access_)
            return values_.ContainsKey(key);
    }

    public string GetString(string key, string fallback = "")
    {
        lock (access_)
            return values_.GetValueOrDefault(key, fallback);
    }

    public int GetInt(string key, int fallback = 0) =>
        int.TryParse(GetString(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out int value) ? value : fallback;

    public void Set(string key, string value)
    {
        lock (access_)
        {
            if (values_.TryGetValue(key, out string? old) && old == value)
                return;
            values_[key] = value;
            Save();
        }
    }

    public void Set(string key, int value) => Set(key, value.ToString(CultureInfo.InvariantCulture));

    public void Set(string key, float value) => Set(key, value.ToString("R", CultureInfo.InvariantCulture));

    public void Delete(string key)
    {
        lock (access_)
        {
            if (values_.Remove(key))
                Save();
        }
    }

    private static string[] ReadLines(string path)
    {
        try
        {
            return File.Exists(path) ? File.ReadAllLines(path) : [];
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"the preferences could not be read and begin anew: {error.Message}");
            return [];
        }
    }

    private void Save()
    {
        var text = new StringBuilder();
        foreach ((string key, string value) in values_)
            text.Append(Escape(key)).Append('=').Append(Escape(value)).Append('\n');
        try
        {
            AtomicFile.Write(path_, Encoding.UTF8.GetBytes(text.ToString()));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            EngineLog.Error($"the preferences could not be written: {error.Message}");
        }
    }

    private static string Escape(string text) =>
        text.Replace("\\", "\\\\").Replace("\n", "\\n").Replace("\r", "\\r").Replace("=", "\\e");

    private static string Unescape(string text)
    {
        var result = new StringBuilder(text.Length);
        for (int i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\' || i + 1 == text.Length)
                result.Append(text[i]);
            else
                result.Append(text[++i] switch { 'n' => '\n', 'r' => '\r', 'e' => '=', var other => other });
        }

        return result.ToString();
    }
}
