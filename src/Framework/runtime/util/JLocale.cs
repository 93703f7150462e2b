/*
 * Holds a language code and a country code as an unchanging pair, and decides which pair the
 * process runs under. GetDefault calls FindDefault the first time and keeps the answer in a static
 * field, so a preference changed later takes effect only after Forget has cleared that field.
 * Equality and both operators compare the two codes exactly as they were passed in, case included,
 * because the constructors store them unaltered.
 */
using System.Runtime.CompilerServices;

namespace java.util;

/// <summary>A language and a country, written "ja-JP".</summary>
public class JLocale
{
    public static readonly JLocale CANADA = new("en", "CA");
    public static readonly JLocale CANADA_FRENCH = new("fr", "CA");
    public static readonly JLocale CHINA = new("zh", "CN");
    public static readonly JLocale CHINESE = new("zh");
    public static readonly JLocale ENGLISH = new("en");
    public static readonly JLocale FRANCE = new("fr", "FR");
    public static readonly JLocale FRENCH = new("fr");
    public static readonly JLocale GERMAN = new("de");
    public static readonly JLocale GERMANY = new("de", "DE");
    public static readonly JLocale ITALIAN = new("it");
    public static readonly JLocale ITALY = new("it", "IT");
    public static readonly JLocale JAPAN = new("ja", "JP");
    public static readonly JLocale JAPANESE = new("ja");
    public static readonly JLocale KOREA = new("ko", "KR");
    public static readonly JLocale KOREAN = new("ko");
    /// <summary>
    /// A separate object from CHINA yet equal to it, since == compares the codes and not the
    /// references.
    /// </summary>
    public static readonly JLocale PRC = new("zh", "CN");
    public static readonly JLocale ROOT = new("");
    public static readonly JLocale SIMPLIFIED_CHINESE = new("zh", "CN");
    public static readonly JLocale TAIWAN = new("zh", "TW");
    public static readonly JLocale TRADITIONAL_CHINESE = new("zh", "TW");
    public static readonly JLocale UK = new("en", "GB");
    public static readonly JLocale US = new("en", "US");

    private static JLocale? defaultLocale;

    private readonly string language_;
    private readonly string country_;

    public JLocale(string language)
        : this(language, "")
    {
    }

    public JLocale(string language, string country)
    {
        language_ = language;
        country_ = country;
    }

    /// <summary>The process's locale, decided once: the preference "LANGUAGE_EMULATION" if there is one, else the device's.
    /// </summary>
    public static JLocale GetDefault() => defaultLocale ??= FindDefault();

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => defaultLocale = null;

    public string GetLanguage() => language_;

    public string GetCountry() => country_;

    public override string ToString() => string.IsNullOrEmpty(country_) ? language_ : language_ + "-" + country_;

    public override bool Equals(object? obj) =>
        obj is JLocale other && other.language_ == language_ && other.country_ == country_;

    public override int GetHashCode() => RuntimeHelpers.GetHashCode(this);

    /// <summary>
    /// With null on the left, the call yields null and the result rests on b alone, so two nulls
    /// are equal. The "is null" pattern does not come back to this operator.
    /// </summary>
    public static bool operator ==(JLocale? a, JLocale? b) => a?.Equals(b) ?? b is null;

    public static bool operator !=(JLocale? a, JLocale? b) => !(a == b);

    private static JLocale FindDefault()
    {
        string emulation = Engine.Device.Preferences.GetString("LANGUAGE_EMULATION");
        // A preference replaces the device's answer as a whole: "fr-CA" becomes "fr" and "CA", and
        // the device is not asked.
        string[] codes = emulation != "" ? emulation.Split('-') : JavaPlugin.GetDefaultLocale();
        // The country is optional: "en" splits into one code, so the country stays empty and
        // ToString gives "en" without a hyphen.
        return new JLocale(codes[0], codes.Length > 1 ? codes[1] : "");
    }
}
