using System.Text;

namespace form;

/// <summary>Names that the player types end up in talks, where some characters are marks.</summary>
internal static class TypedName
{
    private const string Marks = @"|/<>\", FullWidth = "｜／＜＞＼";

    /// <summary>The name without anything that a talk would act on, marked as not to be translated; null if nothing is left.
    /// </summary>
    public static string? Clean(string typed)
    {
        var name = new StringBuilder();
        foreach (Rune letter in typed.EnumerateRunes())
        {
            if (letter.IsAscii && Marks.IndexOf((char)letter.Value) is var mark and >= 0)
                name.Append(FullWidth[mark]);
            else if (!Rune.IsControl(letter))
                name.Append(letter.ToString());
        }

        // A name that was cut at its greatest length may end in a blank, which would show twice inside a sentence.
        string trimmed = name.ToString().Trim();
        return trimmed.Length == 0 ? null : trimmed + Language.NAME_MARK;
    }
}
