namespace moriv.vanta.util;

public static partial class Language
{
    [Pending("the language start-up")]
    public static void Init() { }

    [Pending("the language start-up")]
    public static string? GetCustomLanguagePackLocation() => null;

    [Pending("the language start-up")]
    public static string[][] GetSystemLanguagePackFiles() =>
        [["日本語", MORIV_JAPANESE, "ja-JP"], ["English", MORIV_ENGLISH, "en-US"]];

    [Pending("the language start-up")]
    public static bool IsLanguageSwitch() => false;

    [Pending("the language start-up")]
    public static bool IsLanguageCreate() => false;
}
