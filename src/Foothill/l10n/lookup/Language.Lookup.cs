namespace moriv.vanta.util;

/// <summary>Translates every displayed text by its Japanese source text, and knows which language the program speaks.</summary>
public static partial class Language
{
    public static bool TranslateEnable { get; set; } = true;

    [Pending("the text tables")]
    public static string TranslateText(string text, bool tabCheck) => text;

    public static string LT(string text) => TranslateText(text, true);

    [Pending("the placeholders")]
    public static string LT(string text, string? arg)
    {
        var fields = string.IsNullOrEmpty(arg) ? [] : arg.Split('\t');
        for (var i = 0; i < fields.Length; i++)
            text = text.Replace($"<{i}>", fields[i]);
        return text;
    }

    public static string LT(string text, long arg) => LT(text, arg.ToString());

    public static string LT(string text, Exception e) => LT(text, e.ToString());

    [Pending("the caption tables")]
    public static string? TranslateSoftLabel(string? softlabel) => softlabel;

    [Pending("the caption tables")]
    public static void SetSoftLabelTable(string[][]? softlabelTable) { }

    [Pending("the text tables")]
    public static void SetTextTable(string[][]? textTable) { }

    [Pending("the text tables")]
    public static void LoadTranslateTable() { }

    [Pending("the text tables")]
    public static void RegistTranslateTable(Action? method) { }
}
