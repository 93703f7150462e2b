namespace moriv.vanta.system;

/// <summary>Translates the texts of the service's screens. What the game's own tables lack can stand in a table here.</summary>
public static class MorivText
{
    /// <summary>Rows of a Japanese text and its translation.</summary>
    public static string[][] TRANSLATE_TABLE = [];

    private static bool convertTranslateTable_;

    public static string LT(string text)
    {
        string translated = Language.TranslateText(text, true);
        if (translated != text || Language.Japanese)
            return translated;

        if (!convertTranslateTable_)
        {
            TRANSLATE_TABLE = Array.ConvertAll(TRANSLATE_TABLE, static row => Array.ConvertAll(row, WithBreaks));
            convertTranslateTable_ = true;
        }

        string wanted = WithBreaks(text);
        return Array.Find(TRANSLATE_TABLE, row => row.Length >= 2 && row[0] == wanted)?[1] ?? text;
    }

    /// <summary>The same, with "&lt;0&gt;", "&lt;1&gt;" ... replaced by TAB-separated parts.</summary>
    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);

    public static string LT(string text, long number) => LT(text, number.ToString());

    private static string WithBreaks(string text) => text.Replace("\n", "<br>");
}
