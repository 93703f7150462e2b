namespace Engine;

/// <summary>Half-width katakana write a voicing mark as a character of its own, which leaves a hole in the word. The full-width
/// kana that has the mark is exactly as wide as the two.</summary>
static class VoicedKana
{
    const string Voiceable = "ｳｶｷｸｹｺｻｼｽｾｿﾀﾁﾂﾃﾄﾊﾋﾌﾍﾎ", Voiced = "ヴガギグゲゴザジズゼゾダヂヅデドバビブベボ";
    const string HalfVoiceable = "ﾊﾋﾌﾍﾎ", HalfVoiced = "パピプペポ";

    /// <summary>The kana that a character makes with the next one, or null when they stay two.</summary>
    public static char? Join(int character, char next) => next switch
    {
        'ﾞ' => Find(character, Voiceable, Voiced),
        'ﾟ' => Find(character, HalfVoiceable, HalfVoiced),
        _ => null,
    };

    static char? Find(int character, string plain, string marked) =>
        character <= char.MaxValue && plain.IndexOf((char)character) is >= 0 and var place ? marked[place] : null;
}
