namespace Engine;

/// <summary>Half-width katakana write a voicing mark as a character of its own, which leaves a hole in the word; a full-width
/// kana in place of the two stands out among its narrow neighbours. So a word with such marks is set in full-width kana, all
/// narrowed alike, in exactly the room of its characters.</summary>
internal static class HalfWidthKana
{
    private const char First = 'ｦ', Last = 'ﾝ';

    /// <summary>From <see cref="First"/> to <see cref="Last"/>.</summary>
    private const string Plain = "ヲァィゥェォャュョッーアイウエオカキクケコサシスセソタチツテトナニヌネノハヒフヘホマミムメモヤユヨラリルレロワン";
    private const string Voiceable = "ｳｶｷｸｹｺｻｼｽｾｿﾀﾁﾂﾃﾄﾊﾋﾌﾍﾎ", Voiced = "ヴガギグゲゴザジズゼゾダヂヅデドバビブベボ";
    private const string HalfVoiceable = "ﾊﾋﾌﾍﾎ", HalfVoiced = "パピプペポ";

    /// <summary>The word of half-width kana with which a text begins: its characters, and the letters that they make.</summary>
    public static (int Length, int Letters) WordAt(ReadOnlySpan<char> text)
    {
        int length = 0, letters = 0;
        for (; length < text.Length && text[length] is >= First and <= Last; letters++)
            Read(text, ref length);
        return (length, letters);
    }

    /// <summary>The full-width form of a word's letter; moves behind it and its mark.</summary>
    public static char Read(ReadOnlySpan<char> word, ref int at)
    {
        char kana = word[at++];
        char? marked = word[at..] switch
        {
            ['ﾞ', ..] => Find(kana, Voiceable, Voiced),
            ['ﾟ', ..] => Find(kana, HalfVoiceable, HalfVoiced),
            _ => null,
        };
        if (marked is not null)
            at++;
        return marked ?? Plain[kana - First];
    }

    private static char? Find(char kana, string plain, string marked) =>
        plain.IndexOf(kana) is >= 0 and var place ? marked[place] : null;
}
