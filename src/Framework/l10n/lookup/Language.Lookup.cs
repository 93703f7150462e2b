using System.Text.RegularExpressions;

namespace moriv.vanta.util;

/// <summary>Translates every displayed text by its Japanese source text, and knows which language the program speaks. A text
/// that no table holds is shown as it is.</summary>
public static partial class Language
{
    /// <summary>Ends a text that must not be translated, such as a name that a player typed; it never shows.</summary>
    internal const char NAME_MARK = '\b';

    private const string TabMark = "¥t";
    private const string PositionStart = "<po=";

    /// <summary>Captions of soft keys and buttons; none until a table is installed.</summary>
    private static string[][]? softlabelTable_;

    /// <summary>The installed texts in the form of <see cref="MakeTextTable"/>.</summary>
    private static string[][]?[]? textTable_;

    private static readonly RecentTexts WithYenSign = new(static text => text.Replace('\\', '¥'));
    private static readonly RecentTexts WithMark = new(static text => text + NAME_MARK);
    private static readonly RecentTexts WithoutMark = new(static text => text.Replace(NAME_MARK.ToString(), ""));

    private static bool translateEnable_ = true;
    private static Action? translateTableMethod_;

    /// <summary>Switched off, texts stay Japanese.</summary>
    public static bool TranslateEnable
    {
        get => translateEnable_;
        set
        {
            if (translateEnable_ != value)
                TextLayout.ClearCache();
            translateEnable_ = value;
        }
    }

    /// <summary>The text in the current language. The backslash always becomes the yen sign.</summary>
    /// <param name="text">Japanese source text, possibly several in TAB-separated fields.</param>
    /// <param name="tabCheck">Translates field by field what is not known as a whole.</param>
    public static string TranslateText(string text, bool tabCheck)
    {
        if (text.Contains('\\'))
            text = WithYenSign.Of(text);
        if (text.Contains(NAME_MARK))
            return WithoutMark.Of(text);
        if (!TranslateEnable)
            return text;
        if (text.Contains('<'))
            text = UpperCaseColour().Replace(text, static tag => tag.Value.ToLowerInvariant());
        return text.Contains('\t') ? TranslateFields(text, tabCheck) : TranslateLines(text);
    }

    /// <summary>Marks a piece of a text that is translated already, so that drawing and measuring do not look it up again: it
    /// may be a typed name that reads like a text of the game's.</summary>
    internal static string Verbatim(string text) => WithMark.Of(text);

    public static string LT(string text) => TranslateText(text, true);

    /// <summary>Translates the text and fills "&lt;0&gt;", "&lt;1&gt;" ... with the translated TAB-separated fields.</summary>
    public static string LT(string text, string? arg) => StringUtil.Replace(TranslateText(text, true), arg);

    public static string LT(string text, long arg) => LT(text, arg.ToString());

    public static string LT(string text, Exception e) => LT(text, e.ToString());

    /// <summary>The caption of a soft key or button in the current language.</summary>
    public static string? TranslateSoftLabel(string? softlabel)
    {
        if (string.IsNullOrEmpty(softlabel) || !TranslateEnable)
            return softlabel;
        if (FindCaption(softlabel) is { } caption)
            return caption;
        UntranslatedTexts.Note(softlabel);
        return softlabel;
    }

    /// <summary>Installs rows of a Japanese caption and its translation.</summary>
    public static void SetSoftLabelTable(string[][]? softlabelTable)
    {
        softlabelTable_ = null;
        if (softlabelTable is not null)
            softlabelTable_ = Array.ConvertAll(softlabelTable, static row => WithYenSigns(row));
    }

    /// <summary>Installs rows of a Japanese text and its translation. One row without a translation spoils the whole table.
    /// </summary>
    public static void SetTextTable(string[][]? textTable)
    {
        textTable_ = null;
        if (textTable is not null)
            textTable_ = MakeTextTable(textTable);
    }

    public static void ClearSoftLabelTable() => softlabelTable_ = null;

    public static void ClearTextTable() => textTable_ = null;

    /// <summary>Installs the tables of the packaged translation archive, or runs the loader that replaces this.</summary>
    public static void LoadTranslateTable()
    {
        try
        {
            if (translateTableMethod_ is not null)
                translateTableMethod_();
            else
                LoadTranslationArchive();
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }

    public static void RegistTranslateTable(Action? method) => translateTableMethod_ = method;

    private static void LoadTranslationArchive()
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, "xls.dat") is not { } data)
            return;
        var archive = new JarInflater(data);
        try
        {
            if (archive.Exist("softkey.txt") && StringUtil.LoadStringArray(archive, "softkey.txt") is { } captions)
                SetSoftLabelTable(Array.ConvertAll(captions, SplitRow));
            if (archive.Exist("text.txt") && StringUtil.LoadStringArray(archive, "text.txt") is { } texts)
                SetTextTable(Array.ConvertAll(texts, static line => SplitRow(StringUtil.Replace(line, "\\n", "\n"))));
        }
        finally
        {
            archive.Close();
        }

        static string[] SplitRow(string line) => StringUtil.Split(line, "\t", false, false, false);
    }

    /// <summary>Tables hold the whole text with its tabs and line breaks spelled out, or its fields one by one.</summary>
    private static string TranslateFields(string text, bool tabCheck)
    {
        string marked = text.Replace("\t", TabMark);
        string found = _translateText(marked);
        if (found == marked)
        {
            marked = marked.Replace("\n", "<br>");
            found = _translateText(marked);
        }

        if (found != marked)
            return found.Replace(TabMark, "\t");
        if (!tabCheck)
            return text;
        string[] fields = StringUtil.Split(text, "\t", true, false, false);
        return string.Join('\t', Array.ConvertAll(fields, TranslateField));
    }

    private static string TranslateField(string field)
    {
        string found = _translateText(field);
        if (found == field)
            UntranslatedTexts.Note(field);
        return found;
    }

    private static string TranslateLines(string text)
    {
        string found = _translateText(text);
        if (found != text)
            return found;
        if (text.Contains('\n'))
        {
            string marked = text.Replace("\r\n", "<br>").Replace("\n", "<br>");
            found = _translateText(marked);
            if (found != marked)
                return found;
        }

        UntranslatedTexts.Note(text);
        return text;
    }

    /// <summary>Looks the text up, then without its closing tags one after another: they are put back behind the translation.
    /// </summary>
    private static string _translateText(string text)
    {
        string found = _translateText2(text);
        if (found != text)
            return found;
        string rest = text;
        string tail = "";
        while (rest.Length > 0 && rest[^1] is '>' or '\n' && ClosingTagAtEnd().Match(rest) is { Success: true } tag)
        {
            tail = tag.Value + tail;
            rest = rest[..tag.Index];
            found = _translateText2(rest);
            if (found != rest)
                return found + tail;
        }

        return text;
    }

    /// <summary>Asks all tables in order. A position tag at the front belongs to the place, not to the text.</summary>
    private static string _translateText2(string text)
    {
        int start = text.StartsWith(PositionStart, StringComparison.Ordinal) ? text.IndexOf('>') + 1 : 0;
        string rest = text[start..];
        string? found = FindRow(textTable_, rest) is { } row ? WithoutPosition(row[1]) : null;
        if (found is null && !Japanese)
            found = FindBuiltInText(rest);
        found ??= FindCaption(rest);
        if (found is null)
            return text;
        return start == 0 ? found : text[..start] + found;
    }

    private static string? FindBuiltInText(string text)
    {
        try
        {
            return FindRow(GetBuiltInTextTable(), text) is { } row ? row[BuiltInColumn(row)] : null;
        }
        catch (Exception)
        {
            // The captions may still know it.
            return null;
        }
    }

    private static string? FindCaption(string caption)
    {
        if (caption.Length == 0)
            return null;
        if (FindCaption(softlabelTable_, caption) is { } installed)
            return installed[1];
        if (Japanese)
            return null;
        return FindCaption(BUILTIN_SOFTLABEL_TABLE, caption) is { } row ? row[BuiltInColumn(row)] : null;
    }

    private static string[]? FindCaption(string[][]? table, string caption)
    {
        if (table is null)
            return null;
        foreach (string[] row in table)
        {
            if (row[0] == caption)
                return row;
        }

        return null;
    }

    private static string[]? FindRow(string[][]?[]? table, string text) =>
        table is not null && text.Length < table.Length ? FindCaption(table[text.Length], text) : null;

    /// <summary>Built-in rows have a third cell with the words of the language pack that was applied last.</summary>
    private static int BuiltInColumn(string[] row) => langPackRecords_ is not null && row.Length > 2 ? 2 : 1;

    [GeneratedRegex("<co=[0-9A-Z]+>")]
    private static partial Regex UpperCaseColour();

    [GeneratedRegex("</[a-z]+>$")]
    private static partial Regex ClosingTagAtEnd();
}
