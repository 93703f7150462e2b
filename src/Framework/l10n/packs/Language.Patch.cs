using System.IO;
using System.Text;

namespace moriv.vanta.util;

/// <content>Data texts come out of the archives in the pack's language.</content>
public static partial class Language
{
    /// <summary>Replaces the texts of a data file by those of the loaded pack. Any other file comes back itself.</summary>
    public static byte[] ConvertLanguagePack(string file, byte[] data)
    {
        file = file.Replace("\r", "");
        if (langPackRecords_ is null || !file.EndsWith(".txt", StringComparison.Ordinal))
            return data;
        string name = Path.GetFileNameWithoutExtension(file).ToLowerInvariant();
        if (langPackLines_?.GetValueOrDefault(name) is not { } places
            || langPackFormats_?.GetValueOrDefault(name) is not { } format)
            return data;

        string[] lines = StringUtil.GetString(data).Split(format.LineCode);
        for (int i = 0; i < lines.Length && i < places.Length; i++)
        {
            if (places[i] is { } records)
                lines[i] = TranslateSegments(lines[i], records, format.SegCode);
        }

        return Encoding.UTF8.GetBytes(string.Join(format.LineCode, lines));
    }

    /// <summary>From the last place to the first: a translation may have more or fewer segments than its source.</summary>
    private static string TranslateSegments(string line, List<RecordPosition> places, char segCode)
    {
        List<string> segments = [.. line.Split(segCode)];
        for (int i = places.Count - 1; i >= 0; i--)
        {
            LangPackRecord record = places[i].Record;
            if (record.To.Count == 0)
                continue;
            segments.RemoveRange(places[i].Segment, record.From.Count);
            segments.InsertRange(places[i].Segment, record.To);
        }

        return string.Join(segCode, segments);
    }
}
