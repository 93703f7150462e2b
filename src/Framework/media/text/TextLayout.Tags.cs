using System.Globalization;
using System.Text.RegularExpressions;

namespace moriv.vanta.ui;

/// <summary>Tags in texts: colour, size, style, blinking, position, inline picture and outline. Texts also come from players and
/// their language packs, so no tag can make a layout fail: a number that is none counts as 0.</summary>
public partial class TextLayout
{
    /// <summary>Farthest place of a tag's end from its beginning.</summary>
    private const int LongestTag = 32;
    private const int NoTag = -1;

    private static readonly string[] TAG =
    [
        "<co=>", "</co>", "<si=>", "</si>", "<st=>", "</st>", "<bl=>", "</bl>", "<po=>", "<pic=>", "<bo=>", "</bo>",
    ];

    private const int TagColor = 0, TagColorEnd = 1, TagSize = 2, TagSizeEnd = 3, TagStyle = 4, TagStyleEnd = 5, TagBlink = 6,
        TagBlinkEnd = 7, TagPosition = 8, TagPicture = 9, TagBorder = 10, TagBorderEnd = 11;

    /// <summary>Parts of a picture tag: &lt;pic=key,frame,wait,x,y&gt;.</summary>
    private const int PicKey = 0, PicFrame = 1, PicWait = 2, PicX = 3, PicY = 4;
    private const int Animated = -1;

    /// <summary>The text without any tag.</summary>
    public static string RemoveTag(string text) => AnyTag().Replace(text, "");

    public static string RemovePositionTag(string text) => PositionTag().Replace(text, "");

    public static string RemoveColorTag(string text) => ColorTag().Replace(text, "");

    /// <summary>The number of a tag, its brackets included, and its value.</summary>
    private static int FindTag(ReadOnlySpan<char> tag, out string value)
    {
        value = "";
        int equals = tag.IndexOf('=');
        for (int i = 0; i < TAG.Length; i++)
        {
            if (equals < 0 ? !tag.SequenceEqual(TAG[i]) : !tag[..(equals + 1)].SequenceEqual(TAG[i].AsSpan(0, TAG[i].Length - 1)))
                continue;
            if (equals >= 0)
                value = tag[(equals + 1)..^1].ToString();
            return i;
        }

        return NoTag;
    }

    private static int ReadNumber(string text) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign | NumberStyles.AllowLeadingWhite | NumberStyles.AllowTrailingWhite,
            CultureInfo.InvariantCulture, out int number) ? number : 0;

    /// <summary>"RRGGBB" in hexadecimal, or "r,g,b" in decimal numbers; always opaque.</summary>
    private static int ReadColor(string text)
    {
        int.TryParse(text, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out int rgb);
        if (rgb == 0 && text.Contains(','))
        {
            string[] parts = text.Split(',');
            return Graphics.GetColorOfRGB(ReadNumber(parts[0]), ReadNumber(Parameter(parts, 1)), ReadNumber(Parameter(parts, 2)));
        }

        return rgb | Graphics.BLACK;
    }

    private static string Parameter(string[] parts, int index) => index < parts.Length ? parts[index] : "";

    /// <summary>A part of a picture tag, or what the picture itself says when the part is left out.</summary>
    private static int ReadNumber(string[] parts, int index, int otherwise) =>
        Parameter(parts, index) is { Length: > 0 } text ? ReadNumber(text) : otherwise;

    private static int FrameOf(string[] parts, Pictograph picture) =>
        Parameter(parts, PicFrame) == "∞" ? Animated : ReadNumber(parts, PicFrame, picture.Frame);

    [GeneratedRegex(@"</?(co|si|st|bl|po|pic|bo|br)(=[a-zA-Z0-9\-\+,]+)?>")]
    private static partial Regex AnyTag();

    [GeneratedRegex("<(po=[a-zA-Z0-9]+|/po)>")]
    private static partial Regex PositionTag();

    [GeneratedRegex("<(co=[a-zA-Z0-9,]+|/co)>")]
    private static partial Regex ColorTag();
}
