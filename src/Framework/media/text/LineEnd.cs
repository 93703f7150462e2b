namespace moriv.vanta.ui;

/// <summary>Where a line that is broken between letters may end.</summary>
public static class LineEnd
{
    /// <summary>Marks and small letters that belong to the letter before them, in both widths: no line begins with one.</summary>
    private const string Closing = "、。，．・：；）」』】〉》！？!?…‥ー々ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ" + "､｡･｣ﾞﾟｰｧｨｩｪｫｯｬｭｮ";

    /// <summary>The last place for a break at or before <paramref name="end"/>, after the first letter at the earliest.</summary>
    public static int AtMost(ReadOnlySpan<char> text, int end)
    {
        while (end > 1 && end < text.Length && (Closing.Contains(text[end]) || char.IsLowSurrogate(text[end])))
            end--;
        return end;
    }
}
