using System.Linq;
using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <content>Leaves a translator less to write: what repeats an earlier text refers to it, and what a shipped pack for the
/// device's language already says is filled in.</content>
public static partial class Language
{
    /// <summary>A text and the number behind it: "Class 2" and "Class 3" differ only there.</summary>
    private sealed class NameElement
    {
        public readonly string Id;
        public readonly string Text;
        public readonly string Footer;

        public NameElement(string id, string src)
        {
            int end = src.Length;
            while (end > 0 && !IsLocalize(src[end - 1]))
                end--;
            Id = id;
            Text = src[..end];
            Footer = src[end..];
        }

        /// <summary>Signs, digits and Roman numerals read alike in every language.</summary>
        private static bool IsLocalize(char c) => c is not ('+' or '-' or (>= '0' and <= '9') or (>= 'Ⅰ' and <= 'Ⅹ'));

        public override string ToString() => Text + Footer;
    }

    /// <summary>Shrinks a pack that was just made from a template.</summary>
    /// <param name="data">The pack: header lines, then records that all are in the template.</param>
    /// <param name="templateSource">The template.</param>
    /// <param name="fileFooter">Language suffix of the shipped pack that was used, or null. Holds after a failure, too.</param>
    /// <param name="originalText">The pack.</param>
    /// <param name="copyText">With <paramref name="separate"/>, a pack of the texts that the shipped one has.</param>
    /// <param name="separate">Writes these texts apart.</param>
    public static void OptimizeLanguagePack(string data, string templateSource, out string? fileFooter, out string originalText,
        out string copyText, bool separate)
    {
        fileFooter = null;
        int headerEnd = data.IndexOf("\n\"#", StringComparison.Ordinal);
        if (headerEnd < 0)
            throw new FormatException("The pack has no records.");
        string header = data[..headerEnd];

        LangPackRecord?[] records = ReadLangPackRecords(data);
        ReadTemplate(templateSource, out LangPackRecord?[] template);
        for (int id = 0; id < records.Length && id < template.Length; id++)
        {
            if (records[id] is { } record && template[id] is { } source)
                (record.File, record.From) = (source.File, source.From);
        }

        int total = records.Sum(CountCharacters);
        int rest = total - ReferToEarlier(records);
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, LanguageArchive) is { } archive)
            rest -= new ShippedTranslations(archive).Apply(records, ref header, ref fileFooter);

        (originalText, copyText) = WritePacks(header, records, separate);
        int percent = total == 0 ? 0 : (int)((total - rest) * 100L / total);
        Log.Info($"言語パックの最適化:{total} => {rest} 文字 (-{percent}%)");
    }

    private static int CountCharacters(LangPackRecord? record) => record?.To.Sum(static text => text.Length) ?? 0;

    /// <summary>Replaces repeated texts by formulas and counts the characters that this saves. The first of equal texts keeps its
    /// words. One without a number can't lend them to one with a number, since nothing cuts text of an unknown length.</summary>
    private static int ReferToEarlier(LangPackRecord?[] records)
    {
        int saved = 0;
        var known = new Dictionary<string, NameElement>();
        foreach (LangPackRecord? record in records)
        {
            if (record is not { From.Count: 1, To.Count: 1 })
                continue;
            var name = new NameElement(record.Id.ToString(), record.From[0]);
            if (name.Text == "" || known.TryAdd(name.Text, name))
                continue;
            NameElement earlier = known[name.Text];
            if (earlier.Footer == "" && name.Footer != "")
                continue;
            string reference = "#" + PadId(earlier.Id);
            saved += record.To[0].Length;
            record.To = [earlier.Footer == "" ? $"={reference}"
                : $"=MID({reference},1,-{earlier.Footer.Length})&'{name.Footer}'"];
            record.RefRecord = records[int.Parse(earlier.Id)];
        }

        return saved;
    }

    private static (string Original, string Copy) WritePacks(string header, LangPackRecord?[] records, bool separate)
    {
        var original = new StringBuilder(header);
        var copy = new StringBuilder();
        foreach (LangPackRecord? record in records)
        {
            if (record is null)
                continue;
            StringBuilder pack = separate && (record.RefRecord ?? record).RefOther ? copy : original;
            if (pack.Length > 0)
                pack.Append('\n');
            pack.Append($"\"#{PadId(record.Id.ToString())}\",")
                .AppendJoin("\n,", record.To.Select(static text => Quote(text)));
        }

        return (original.ToString(), copy.Length == 0 ? "" : $"{header}\n{copy}");
    }

    /// <summary>The packs that ship in folders of the language archive, each with the template of its own numbers.</summary>
    private sealed partial class ShippedTranslations(byte[] data)
    {
        private readonly JarInflater archive_ = new(data);

        /// <summary>Fills in what the packs for the device's language say, and counts the characters that this saves.</summary>
        public int Apply(LangPackRecord?[] records, ref string header, ref string? fileFooter)
        {
            int saved = 0;
            try
            {
                foreach (IGrouping<string, string> folder in
                    archive_.GetFiles()!.Where(name => name.Contains('/')).GroupBy(FolderOf))
                {
                    if (ChoosePack([.. folder]) is not { } name)
                        continue;
                    string pack = ReadText(name).Replace("\r", "");
                    ReadTemplate(archive_.GetData(folder.Key + TemplateJapanese)!, out LangPackRecord?[] template);
                    foreach (string key in new[] { "@title", "@language", "@author" })
                        header = WithValue(header, key, HeaderValue(key).Match(pack).Groups[1].Value);
                    if (Suffix().Match(name) is { Success: true } suffix)
                        fileFooter = suffix.Groups[1].Value;
                    saved += Fill(records, ReadLangPackRecords(pack), template);
                }
            }
            finally
            {
                archive_.Close();
            }

            return saved;
        }

        private static string FolderOf(string name) => name[..(name.LastIndexOf('/') + 1)];

        /// <summary>The pack for the device's language and country, else one for its language in any country.</summary>
        private string? ChoosePack(string[] names)
        {
            string device = JLocale.GetDefault().ToString().ToLowerInvariant();
            string? chosen = null;
            foreach (string name in names)
            {
                if (!name.EndsWith(".csv", StringComparison.Ordinal))
                    continue;
                string code = ReadCode(ReadText(name));
                if (code == device)
                    return name;
                if (code != "" && code == device.Split('-')[0])
                    chosen ??= name;
            }

            return chosen;
        }

        private static string ReadCode(string pack) =>
            HeaderValue("@language").Match(pack).Groups[1].Value.Trim().ToLowerInvariant();

        private string ReadText(string name) => Encoding.UTF8.GetString(archive_.GetData(name)!).TrimStart('\uFEFF');

        private static string WithValue(string header, string key, string value) =>
            HeaderValue(key).Match(header).Groups[1] is { Success: true } old
                ? header[..old.Index] + value + header[(old.Index + old.Length)..] : header;

        private static int Fill(LangPackRecord?[] records, LangPackRecord?[] pack, LangPackRecord?[] template)
        {
            for (int id = 0; id < pack.Length && id < template.Length; id++)
            {
                if (pack[id] is { } translated && template[id] is { } source)
                    source.To = translated.To;
            }

            // Without a translation there is nothing to take over.
            ILookup<string?, LangPackRecord?> files =
                template.Where(source => source?.To.Exists(text => text != "") == true).ToLookup(source => source!.File);
            int saved = 0;
            foreach (LangPackRecord? record in records)
            {
                if (record is not { RefRecord: null }
                    || files[record.File].FirstOrDefault(source => source!.From.SequenceEqual(record.From)) is not { } found)
                    continue;
                saved += CountCharacters(record);
                record.To = found.To;
                record.RefOther = true;
            }

            return saved;
        }

        private static Regex HeaderValue(string key) => new($"\"?{key}\"?,\"?([^\"\r\n]+)\"?");

        [GeneratedRegex(@"_([a-zA-Z]+)\.csv$")]
        private static partial Regex Suffix();
    }
}
