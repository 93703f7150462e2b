namespace moriv.vanta.util;

public static partial class Language
{
    /// <summary>The header of a pack as the language list shows it.</summary>
    public sealed class LanguagePackInfo
    {
        public string? Author;
        public string? Code;
        public string? Title;
        public string? Appli;
        public string? Version;
        public string? Scale;
    }

    [Pending("the language packs")]
    public static bool SetLanguagePack(string? file, byte[]? data, bool save) => false;

    [Pending("the language packs")]
    public static byte[] ConvertLanguagePack(string file, byte[] data) => data;

    [Pending("the language packs")]
    public static LanguagePackInfo GetLanguagePackInfo(byte[]? data) => new();

    [Pending("the pack maker")]
    public static void MakeLangPackTemplate(bool japanese, int version, out string file, out string data) =>
        throw new NotImplementedException();
}
