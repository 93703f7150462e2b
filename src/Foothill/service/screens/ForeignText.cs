using System.Text;

namespace form;

/// <summary>Names that other players typed, made fit to show. Only what is shown changes; stored and sent names stay.</summary>
internal static class ForeignText
{
    /// <summary>In half-width characters: twice what the game lets anybody type.</summary>
    private const int Longest = 28;

    /// <summary>The name without tags, places and control characters, and marked so that it is not translated.</summary>
    public static string Plain(string? name, int longest = Longest)
    {
        var shown = new StringBuilder();
        int length = 0;
        foreach (Rune letter in (name ?? "").EnumerateRunes())
        {
            if (Rune.IsControl(letter))
                continue;
            length += letter.IsAscii ? 1 : 2;
            if (length > longest)
            {
                shown.Append('…');
                break;
            }

            shown.Append(letter.Value switch { '<' => "＜", '>' => "＞", _ => letter.ToString() });
        }

        return shown.Append(Language.NAME_MARK).ToString();
    }

    /// <summary>A text in the player's language with the name at "&lt;0&gt;" and the numbers at the further places.</summary>
    public static string Into(string japanese, string? name, params long[] numbers) =>
        MorivText.LT(japanese, string.Join('\t', [Plain(name), .. Array.ConvertAll(numbers, static number => number.ToString())]))
            + Language.NAME_MARK;
}
