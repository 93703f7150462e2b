/*
 * Pins how StringUtil splits, replaces, joins, pads and decodes text, mostly through tables of
 * input and expected result. The cases concentrate on empty pieces, escapes, replacements that
 * contain their own search text, and bytes of unknown encoding, where a small change in scanning
 * order gives another result.
 */
using Xunit;

namespace Tests.runtime;

public class StringUtilTests
{
    /// <summary>
    /// Expected pieces are written with | between them. Trimming removes tabs and line ends but
    /// keeps the wide space. With escapes on, a backslash protects the separator, \t becomes a tab,
    /// and the unknown \q and a lone backslash at the end vanish.
    /// </summary>
    [Theory]
    [InlineData("a,,b,", false, false, false, "a||b|")]
    [InlineData("a,,b,", true, true, false, "a|b")]
    [InlineData(" a ,\tb\r\n,\u3000", true, false, false, "a|b|\u3000")]
    [InlineData(" a , b", false, false, false, " a | b")]
    [InlineData(@"a\,b,c", false, false, true, "a,b|c")]
    [InlineData(@"a\\,b", false, false, true, @"a\|b")]
    [InlineData(@"x\ty\q\", false, false, true, "x\ty")]
    [InlineData(@"a\,b", false, false, false, @"a\|b")]
    public void SplitsListsAndTables(string text, bool trim, bool excludeZeroLength, bool escape, string pieces) =>
        Assert.Equal(pieces.Split('|'), StringUtil.Split(text, ",", trim, excludeZeroLength, escape));

    [Fact]
    public void NoTextHasNoPieces()
    {
        Assert.Empty(StringUtil.Split("", ","));
        Assert.Empty(StringUtil.Split(null, ","));
        // The blank piece between the commas is skipped, not read as 0.
        Assert.Equal([3, -4], StringUtil.SplitIntegers(" 3, ,-4", ","));
        Assert.Equal(["a,b"], StringUtil.Split("a,b", ""));
    }

    /// <summary>
    /// The result is searched again: aab becomes ab and then b. A replacement that contains the
    /// search text, as in the third row, is still put in only once.
    /// </summary>
    [Theory]
    [InlineData("aab", "ab", "b", "b")]
    [InlineData("a<0>b<0>", "<0>", null, "ab")]
    [InlineData("<0> と <0>", "<0>", "「<0>」", "「<0>」 と 「<0>」")]
    [InlineData("abc", "", "x", "abc")]
    public void ReplacesUntilNothingIsLeft(string text, string old, string? by, string result) =>
        Assert.Equal(result, StringUtil.Replace(text, old, by));

    /// <summary>
    /// The first step gives "&lt;0&gt;0&gt;&lt;&lt;", which holds &lt;0&gt; again, and so does each
    /// later result. The call must stop by itself, and only the beginning of the text is checked.
    /// </summary>
    [Fact]
    public void AReplacementThatBreedsItselfEnds() =>
        Assert.StartsWith("0>0>", StringUtil.Replace("<<0>", "<0>", "0>0><<"));

    /// <summary>
    /// Arguments are separated by tabs and filled in by number, so an inserted &lt;1&gt; is itself
    /// replaced by the next one. A placeholder without an argument stays.
    /// </summary>
    [Theory]
    [InlineData("<0>は<1>です", "彼\t先生", "彼は先生です")]
    [InlineData("<0>は<1>です", "彼", "彼は<1>です")]
    [InlineData("<0>", "<1>!\tA\tB", "A!")]
    [InlineData("<0>", null, "<0>")]
    public void FillsPlaceholdersInOrder(string text, string? args, string result) =>
        Assert.Equal(result, StringUtil.Replace(text, args));

    [Fact]
    public void JoinsNestedArraysWithoutALeadingSeparator()
    {
        // An empty first piece adds no separator, but the null in the middle leaves an empty
        // place.
        Assert.Equal("a,1,2,,b", StringUtil.Join(",", "", "a", new[] { 1, 2 }, null, "b"));
    }

    /// <summary>
    /// Width is counted in bytes: 学園 is two characters but already 6 bytes in UTF-8, so a width of
    /// 5 adds nothing. The flag puts the text on the left and the filling after it.
    /// </summary>
    [Theory]
    [InlineData("ab", 5, ' ', false, "   ab")]
    [InlineData("ab", 5, '　', false, "　ab")]
    [InlineData("ab", 6, '　', true, "ab　　")]
    [InlineData("学園", 5, '0', false, "学園")]
    public void FillsToAWidthInBytes(string text, int length, char padding, bool left, string result) =>
        Assert.Equal(result, StringUtil.FormatString(text, length, padding, left));

    [Fact]
    public void WidensAsciiButNotTheSpace() => Assert.Equal("Ａ１ ｂ～学", StringUtil.ToWideString("A1 b~学"));

    /// <summary>
    /// A replacement character stored in valid UTF-8 does not count as an error. Bytes that fit
    /// neither encoding, like a half character at the end, are read as UTF-8 with replacements.
    /// </summary>
    [Theory]
    [InlineData("", "UTF-8", "")]
    [InlineData("E5 AD A6", "UTF-8", "学")]
    [InlineData("E5 AD A6 EF BF BD", "UTF-8", "学\uFFFD")]
    [InlineData("8A 77", "Shift_JIS", "学")]
    [InlineData("8A 77 8A", "UTF-8", "\uFFFDw\uFFFD")]
    public void RecognisesTheEncoding(string hex, string code, string text)
    {
        Assert.Equal(code, StringUtil.GetCode(Hex.Bytes(hex)));
        Assert.Equal(text, StringUtil.GetString(Hex.Bytes(hex)));
    }

    [Fact]
    public void LinesKeepTheirCarriageReturn()
    {
        // Lines end at the line feed alone, so the carriage return stays; the flag drops empty
        // lines.
        Assert.Equal(["a\r", "", "b"], StringUtil.LoadStringArray(new ByteArrayInputStream("a\r\n\nb"u8.ToArray())));
        Assert.Equal(["a\r", "b"], StringUtil.LoadStringArray(new ByteArrayInputStream("a\r\n\nb"u8.ToArray()), true));
    }
}
