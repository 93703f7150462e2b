namespace moriv.vanta.util;

/// <content>Numbers and money, as a language writes them.</content>
public static partial class Language
{
    /// <summary>Decimal digits, with <paramref name="cs"/> 1 in groups of three.</summary>
    public static string Unit(long value, int cs) => value.ToString(cs == 1 ? "#,0" : "0");

    public static string YEN(long value) => YEN("円", value, 1);

    /// <summary>Money with its unit. Outside Japanese the units have signs of their own; the number is not converted.</summary>
    public static string YEN(string text, long value, int comma)
    {
        string unit = Japanese ? text : text switch
        {
            "万円" or "万" => "KG",
            "円" => "G",
            _ => text,
        };
        return Unit(value, comma) + unit;
    }
}
