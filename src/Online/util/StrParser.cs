using System.Globalization;
using System.Linq;
using System.Numerics;
using System.Text;
using Engine.Scenes;
using RectangleF = System.Drawing.RectangleF;

namespace online;

/// <summary>Reads the values of settings and data tables from their texts, the same in every culture. Where there is a fallback,
/// it stands for anything that does not read. Lists are split at "," and keep their empty parts.</summary>
public static class StrParser
{
    private const char splitter = ',';

    private static readonly CultureInfo _provider = CultureInfo.InvariantCulture;

    /// <summary>Stand-ins for the characters that XML keeps for itself.</summary>
    private static readonly (string Token, string Character)[] spcChars =
        [("#quot#", "\""), ("#lt#", "<"), ("#gt#", ">"), ("#amp#", "&"), ("#apos#", "'")];

    public static string ParseStr(string? text, string fallback) => text ?? fallback;

    /// <summary>Stand-ins are replaced from left to right, and each "#" serves one: "#amp#lt#" gives "&amp;lt#".</summary>
    public static string ParseStr(string? text, string fallback, bool replaceTokens)
    {
        if (text is null || !replaceTokens)
            return ParseStr(text, fallback);
        var plain = new StringBuilder();
        for (int at = 0; at < text.Length;)
        {
            (string? token, string character) = Array.Find(spcChars, special => text.AsSpan(at).StartsWith(special.Token));
            plain.Append(token is null ? text.AsSpan(at, 1) : character);
            at += token?.Length ?? 1;
        }

        return plain.ToString();
    }

    public static string Null2Empty(string? text) => text ?? "";

    public static bool ParseBool(string? text, bool fallback) => bool.TryParse(text, out bool value) ? value : fallback;

    public static int ParseDecInt(string? text, int fallback) => Number(text, NumberStyles.Integer, fallback);

    /// <summary>Up to eight digits as a bit pattern, without sign or prefix.</summary>
    public static int ParseHexInt(string? text, int fallback) => Number(text, NumberStyles.HexNumber, fallback);

    public static float ParseFloat(string? text, float fallback) => Number(text, NumberStyles.Float, fallback);

    public static double ParseDouble(string? text, double fallback) =>
        Number(text, NumberStyles.Float | NumberStyles.AllowThousands, fallback);

    // Values of several numbers. With too few there is a fixed answer; a part that is no number is a FormatException.

    /// <summary>Red, green, blue and alpha, where 255 is full.</summary>
    public static Rgba ParseColor(string? text) =>
        Floats(text, 4) is { } n ? new Rgba(n[0] / 255, n[1] / 255, n[2] / 255, n[3] / 255) : Defines.INVALID_COLOR;

    public static RectangleF ParseRect(string? text) => Floats(text, 4) is { } n ? new(new Vector4(n)) : RectangleF.Empty;

    public static Vector2 ParseVec2(string? text) => Floats(text, 2) is { } n ? new(n) : Vector2.Zero;

    public static Vector3 ParseVec3(string? text) => Floats(text, 3) is { } n ? new(n) : Vector3.Zero;

    public static List<float> ParseFloatList(string? text, float fallback) => Each(text, part => ParseFloat(part, fallback));

    public static List<int> ParseDecIntList(string? text, int fallback) => Each(text, part => ParseDecInt(part, fallback));

    public static List<int> ParseHexIntList(string? text, int fallback) => Each(text, part => ParseHexInt(part, fallback));

    public static List<int> ParseEnumList(string? text, int fallback, IList<string>? names) =>
        Each(text, part => ParseEnum(part, fallback, names));

    /// <summary>The place of exactly this text among the names.</summary>
    public static int ParseEnum(string? text, int fallback, IList<string>? names) =>
        text is not null && names?.IndexOf(text) is int place and >= 0 ? place : fallback;

    /// <summary>The name at a place; empty where there is none.</summary>
    public static string ParseEnumStr(int value, IList<string>? names) => names?.ElementAtOrDefault(value) ?? "";

    public static string ParseEnumFullStr(int value, IList<string>? names, string enumeration) =>
        enumeration + "." + ParseEnumStr(value, names);

    private static T Number<T>(string? text, NumberStyles style, T fallback) where T : struct, INumberBase<T> =>
        T.TryParse(text, style, _provider, out T value) ? value : fallback;

    private static List<T> Each<T>(string? text, Func<string, T> parse) => [.. (text?.Split(splitter) ?? []).Select(parse)];

    private static float[]? Floats(string? text, int count) => text?.Split(splitter) is { } parts && parts.Length >= count
        ? Array.ConvertAll(parts[..count], part => float.Parse(part, NumberStyles.Float, _provider))
        : null;
}
