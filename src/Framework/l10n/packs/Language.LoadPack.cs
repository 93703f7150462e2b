using System.IO;
using System.Linq;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>Reads a pack against its template and puts its texts in force.</content>
public static partial class Language
{
    private const string TemplateEnglish = "language_pack_template_en.txt";
    private const string TemplateJapanese = "language_pack_template_ja.txt";

    /// <summary>What a spreadsheet leaves that took a formula for one of its own: the translation is lost.</summary>
    private const string SpoiltFormula = "#NAME?";

    /// <summary>Several times the longest text of the game. Longer ones, or formulas that double each other, could stop it.</summary>
    internal const int LONGEST_TEXT = 2000;

    /// <summary>The template's records by number, with the pack's translations; none while a built-in language is set.</summary>
    private static LangPackRecord?[]? langPackRecords_;

    /// <summary>The records of each data file by line, in the order of their segments.</summary>
    private static Dictionary<string, List<RecordPosition>?[]>? langPackLines_;

    /// <summary>The data files that packs translate, by their name in lower case.</summary>
    private static Dictionary<string, LangPackFormat>? langPackFormats_;

    /// <summary>Applies a pack, or the built-in texts without one. After a failure everything is as before.</summary>
    /// <param name="data">The pack.</param>
    /// <param name="partialData">A second pack for the texts that the first one leaves out.</param>
    private static void LoadLanguagePack(byte[]? data, byte[]? partialData)
    {
        var before = new LanguageState();
        try
        {
            bool isJapanese = langPackFile_ == MORIV_JAPANESE;
            langPackCode_ = isJapanese ? CodeJapanese : CodeEnglish;
            langPackTitle_ = isJapanese ? TitleJapanese : TitleEnglish;
            langPackAuthor_ = Maker;
            langPackScale_ = AutoScale;
            langPackRecords_ = null;
            langPackFolders_ = null;
            if (data is null)
            {
                LoadTranslationArchive();
            }
            else
            {
                Dictionary<string, List<LangPackRecord>> template =
                    ReadTemplate(ReadPackaged(TemplateEnglish), out LangPackRecord?[] records);
                ReadPacks(partialData is null ? [data] : [partialData, data], records);
                ResolveFormulas(records);
                foreach (LangPackRecord record in records.OfType<LangPackRecord>())
                    FillGaps(record);
                NameLanguage();
                langPackLines_ = template.ToDictionary(file => file.Key, file => MapLines(file.Value));
                if (template.TryGetValue(LibraryFile, out List<LangPackRecord>? library))
                    TranslateBuiltIn(library);
                langPackRecords_ = records;
                LoadTranslationArchive();
                langPackScale_ = GetFontScale(template.GetValueOrDefault("text"));
            }

            ShowTexts();
        }
        catch
        {
            before.Restore();
            throw;
        }
    }

    private static byte[] ReadPackaged(string file) =>
        Storage.Read(Storage.MEDIA_RESOURCE, false, file) ?? throw new FileNotFoundException("");

    /// <summary>A later pack replaces what an earlier one says.</summary>
    private static void ReadPacks(byte[][] packs, LangPackRecord?[] records)
    {
        int? application = null;
        foreach (byte[] pack in packs)
        {
            var texts = new Dictionary<LangPackRecord, List<string>>();
            LangPackRecord? current = null;
            foreach (PackLine line in ReadPackLines(DecodePack(pack)))
            {
                if (line.Value.Length > LONGEST_TEXT)
                    throw new PackException("<0>行目: 文章が長すぎます。", line.Number);
                if (line.Key.StartsWith('#'))
                {
                    if (!int.TryParse(line.Key.AsSpan(1), out int id))
                        continue;
                    if (id < 0 || id >= records.Length)
                        throw new PackException("<0>行目: <1>番のテキストはありません。", line.Number, id);
                    // The game may have dropped this text, and others still refer to it.
                    current = records[id] ??= new LangPackRecord(id, null, null);
                    texts[current] = [];
                }
                else if (line.Key != "")
                {
                    ReadHeader(line.Key, line.Value, ref application);
                    continue;
                }
                // A tab would end the text in its data file.
                if (current is not null)
                    texts[current].Add(line.Value is "" or SpoiltFormula ? "" : WithSourceTags(line.Value.Replace('\t', ' '), current));
            }

            foreach ((LangPackRecord record, List<string> translation) in texts)
            {
                if (translation.Exists(static text => text != ""))
                    record.To = translation;
            }
        }

        if (application != Config.PID)
        {
            throw new PackException(application is null ? "言語パックではありません。「@appli」の行がありません。"
                : "別のアプリの言語パックです。");
        }
    }

    private static void ReadHeader(string key, string value, ref int? application)
    {
        switch (key)
        {
            case "@author":
                langPackAuthor_ = value;
                break;
            case "@language":
                langPackCode_ = NotLanguageCode().Replace(value, "");
                break;
            case "@title":
                langPackTitle_ = value;
                break;
            case "@scale":
                value = value.EndsWith('%') ? value[..^1] : value;
                langPackScale_ = value.Equals("auto", StringComparison.OrdinalIgnoreCase) ? AutoScale
                    : int.TryParse(value, out int scale) ? scale : FullScale;
                break;
            case "@appli" when Digits().Match(value) is { Success: true } number && int.TryParse(number.Value, out int id):
                application = id;
                break;
        }
    }

    /// <summary>The position tags around a source text belong to its place. Translators don't see them, so they are put back.
    /// </summary>
    private static string WithSourceTags(string text, LangPackRecord record)
    {
        if (record.From is not [var source, ..])
            return text;
        string prefix = PositionAtStart().Match(source).Value;
        if (prefix != "")
        {
            if (!text.StartsWith(prefix, StringComparison.Ordinal))
                text = prefix + text;
            while (text.StartsWith(prefix + prefix, StringComparison.Ordinal))
                text = text[prefix.Length..];
        }

        const string Suffix = "</po>";
        return source.EndsWith(Suffix, StringComparison.Ordinal) && !text.EndsWith(Suffix, StringComparison.Ordinal)
            ? text + Suffix : text;
    }

    /// <summary>In the order of their numbers: a text that refers to a later one gets that one's words as they are written.
    /// </summary>
    private static void ResolveFormulas(LangPackRecord?[] records)
    {
        foreach (LangPackRecord? record in records)
        {
            for (int i = 0; i < record?.To.Count; i++)
            {
                if (!PackFormula.IsFormula(record.To[i]))
                    continue;
                if (PackFormula.IsReference(record.To[i], out int id))
                {
                    record.To = id < records.Length && records[id] is { } source ? source.To : [];
                    break;
                }

                record.To[i] = PackFormula.UsesUntranslated(record.To[i], records) ? ""
                    : PackFormula.Evaluate(record.To[i], records)
                        ?? throw new PackException("<0>番の数式を計算できません。", record.Id);
            }
        }
    }

    /// <summary>An empty cell isn't translated. It keeps the source text, or the cells behind it would move up.</summary>
    private static void FillGaps(LangPackRecord record)
    {
        // Spreadsheets may add empty rows behind the last cell.
        int filled = record.To.FindLastIndex(static text => text != "") + 1;
        int count = filled == 0 ? 0 : Math.Max(filled, Math.Min(record.From.Count, record.To.Count));
        record.To.RemoveRange(count, record.To.Count - count);
        for (int i = 0; i < count && i < record.From.Count; i++)
        {
            if (record.To[i] == "")
                record.To[i] = record.From[i];
        }
    }

    /// <summary>Puts the code into its usual form, and names the folders with pictures for the language or one that is read there
    /// as well.</summary>
    private static void NameLanguage()
    {
        string code = langPackCode_!;
        string[] parts = code.Split('-');
        if (parts.Length == 2)
            code = $"{parts[0].ToLowerInvariant()}-{parts[1].ToUpperInvariant()}";
        langPackCode_ = code;
        if (string.IsNullOrEmpty(langPackTitle_))
            langPackTitle_ = code;

        if (code == "")
            return;
        string[] related = code switch { "zh-SG" => ["zh-CN"], "zh-HK" or "zh-MO" => ["zh-TW"], _ => [] };
        langPackFolders_ = [code, .. related, .. parts.Length > 1 ? [code.Split('-')[0]] : Array.Empty<string>()];
    }

    private static List<RecordPosition>?[] MapLines(List<LangPackRecord> records)
    {
        var places = records.SelectMany(record =>
            record.Positions.Select(place => new RecordPosition(place.Line, place.Segment, record))).ToList();
        var lines = new List<RecordPosition>?[places.Max(place => place.Line) + 1];
        foreach (RecordPosition place in places.OrderBy(place => place.Segment))
            (lines[place.Line] ??= []).Add(place);
        return lines;
    }

    /// <summary>Gives the built-in rows a third cell with the pack's words. The Japanese template tells which number a row has;
    /// rows that it does not know are found by their English text. What the pack leaves out stays English.</summary>
    private static void TranslateBuiltIn(List<LangPackRecord> library)
    {
        var numbers = new Dictionary<string, List<int>>();
        foreach (string[] line in ReadTemplateLines(StringUtil.GetString(ReadPackaged(TemplateJapanese)).Replace("\r", "")))
        {
            if (line[1].ToLowerInvariant() != LibraryFile || line[0].Trim() == "")
                continue;
            if (!numbers.TryGetValue(line[3], out List<int>? same))
                numbers[line[3]] = same = [];
            same.Add(int.Parse(line[0]));
        }

        BUILTIN_TRANSLATE_TABLE = Array.ConvertAll(BuiltInTables.Texts, Translate);
        BUILTIN_SOFTLABEL_TABLE = Array.ConvertAll(BuiltInTables.Captions, Translate);
        builtInTextTable_ = MakeBuiltInTextTable(BUILTIN_TRANSLATE_TABLE);

        string[] Translate(string[] row)
        {
            string english = WithLineTags(row[1]);
            LangPackRecord? record = numbers.TryGetValue(WithLineTags(row[0]), out List<int>? same)
                ? same.Select(id => library.Find(record => record.Id == id)).FirstOrDefault(found => found is not null)
                : library.FindLast(record => record.From[0] == english && record.To.Count > 0);
            if (record is null)
                return row;
            // The next row with the same text takes the next record.
            record.Positions.RemoveAt(0);
            if (record.Positions.Count == 0)
                library.Remove(record);
            return [row[0], row[1], record.To.FirstOrDefault(row[1])];
        }
    }

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Digits();

    [GeneratedRegex("^<po=[^>]+>")]
    private static partial Regex PositionAtStart();
}
