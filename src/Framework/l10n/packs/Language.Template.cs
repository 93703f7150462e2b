using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>Makes the file that a translator fills in.</content>
public static partial class Language
{
    private const int LibraryRows = 1000;

    /// <summary>Makes a pack whose translations still are the Japanese or the English source texts.</summary>
    /// <param name="japanese">Japanese source texts.</param>
    /// <param name="version">The game's version: 105 stands for 1.05.</param>
    /// <param name="file">Name under which the pack is to be published.</param>
    /// <param name="data">The pack.</param>
    public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string data) =>
        MakeLangPackTemplate(japanese, version, out file, out data, out _, false);

    /// <inheritdoc cref="MakeLangPackTemplate(bool, int, out string, out string)"/>
    /// <param name="orgData">The pack.</param>
    /// <param name="copyData">With <paramref name="separate"/>, the texts that a shipped pack has translated already; else null.
    /// </param>
    public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string orgData,
        out string? copyData, bool separate)
    {
        // While developing, a loaded pack is written again instead.
        LangPackRecord?[]? loaded = langPackRecords_ is { Length: > 0 } ? langPackRecords_ : null;
        LangPackRecord?[]? exported = Config.DEBUG ? loaded : null;
        List<string[]> library = exported is null && !japanese && IHttpTransport.ReachesService ? ReadLibrary() : [];

        string name = japanese ? TemplateJapanese : TemplateEnglish;
        string template = StringUtil.GetString(ReadPackaged(name)).Replace("\r\n", "\n");
        var pack = new StringBuilder();
        AppendHeader(pack, exported is not null, japanese, version);
        bool isExported = AppendRecords(pack, template, exported, library);

        orgData = pack.ToString();
        copyData = null;
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, "text.txt", orgData.GetBytes());

        string? suffix = null;
        try
        {
            OptimizeLanguagePack(orgData, template, out suffix, out string original, out string copy,
                separate && japanese && loaded is null);
            orgData = original;
            copyData = copy.Length > 0 ? copy : null;
        }
        catch (Exception e) when (!Config.DEBUG)
        {
            // The translator gets more to write, but gets it.
            Log.Info(e);
        }

        file = NamePack(suffix ?? (japanese ? "_ja" : null), isExported ? langPackCode_ : null);
        Log.Info($"OUTPUT_NAME    file[{file}]");
    }

    private static string NamePack(string? suffix, string? exportedCode)
    {
        if (suffix is null && exportedCode is not null && !exportedCode.Equals(CodeEnglish, StringComparison.OrdinalIgnoreCase))
            suffix = exportedCode.Replace('-', '_');
        if (!string.IsNullOrEmpty(suffix) && suffix[0] != '_')
            suffix = "_" + suffix;
        return NotFileName().Replace(Config.OUTPUT_CSV_NAME + suffix, "") + ".csv";
    }

    private static void AppendHeader(StringBuilder pack, bool isExported, bool japanese, int version)
    {
        const string Keep = " - Do not change";
        string title = japanese ? TitleJapanese : TitleEnglish;
        string code = japanese ? CodeJapanese : CodeEnglish;
        string minor = StringUtil.FormatString((version % 100).ToString(CultureInfo.InvariantCulture), 2, '0');
        Append(pack, "@title", (isExported ? langPackTitle_ : title) ?? "");
        Append(pack, "@language", (isExported ? langPackCode_ : code) ?? "");
        Append(pack, "@scale", "auto");
        Append(pack, "@appli", Config.PID + Keep);
        Append(pack, "@version", $"{version / 100}.{minor}{Keep}");
        Append(pack, "@author", "Your Name");
    }

    /// <summary>Tells whether texts of the loaded pack were written.</summary>
    private static bool AppendRecords(StringBuilder pack, string template, LangPackRecord?[]? exported, List<string[]> library)
    {
        bool isExported = false;
        bool isSkipping = false;
        foreach (string[] line in ReadTemplateLines(template))
        {
            string id = line[0];
            if (id == "" && isSkipping)
                continue;
            if (id != "" && exported is not null && ReadNumber(id) is var number && number < exported.Length
                && exported[number] is { To.Count: > 0 } record)
            {
                for (int i = 0; i < record.To.Count; i++)
                    Append(pack, i == 0 ? "#" + PadId(id) : "", record.To[i]);
                isExported = isSkipping = true;
                continue;
            }

            isSkipping = false;
            string text = line[3];
            if (line[1] == LibraryFile && !Config.DEBUG && library.Find(pair => pair[0] == text) is { } pair)
            {
                text = pair[1];
                library.Remove(pair);
            }

            while (PositionTag().Replace(text, "") is var bare && bare.Length < text.Length)
                text = bare;
            if (text.Length > 0)
                Append(pack, id == "" ? "" : "#" + PadId(id), text);
        }

        return isExported;
    }

    /// <summary>One line of a pack, behind a line feed unless it is the first. A key of nothing is written without quotes.
    /// </summary>
    private static void Append(StringBuilder pack, string key, string value)
    {
        if (pack.Length > 0)
            pack.Append('\n');
        if (key != "")
            pack.Append('"').Append(key).Append('"');
        pack.Append(',').Append(Quote(value));
    }

    private static string Quote(string value) => $"\"{value.Replace("\"", "\"\"")}\"";

    private static string PadId(string id) => id.PadLeft(5, '0');

    /// <summary>Better words for the framework's own texts, as the maker's service has them: the text of the template, and what
    /// replaces it.</summary>
    private static List<string[]> ReadLibrary()
    {
        string?[,] rows = new string?[LibraryRows, 2];
        List<byte[]> blocks = MorivBase.GetInstance().ConnectLangPackLib();
        for (int block = 0; block < blocks.Count; block++)
        {
            foreach (string line in Encoding.UTF8.GetString(blocks[block]).TrimStart().Split('\n'))
            {
                int comma = line.IndexOf(',');
                rows[int.Parse(line[..comma]), block] = line[(comma + 1)..].Replace("\r", "").Trim('"');
            }
        }

        var pairs = new List<string[]>();
        for (int row = 0; row < LibraryRows; row++)
        {
            if (rows[row, 0] is { } text && rows[row, 1] is { } better)
                pairs.Add([text, better]);
        }

        return pairs;
    }

    [GeneratedRegex("^<po=[^>]+>|</po>$")]
    private static partial Regex PositionTag();

    [GeneratedRegex("[^a-zA-Z0-9_]")]
    private static partial Regex NotFileName();
}
