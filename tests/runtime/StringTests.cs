/*
 * Checks the Java-like text and number types where their results differ from what .NET code would
 * suggest: Shift_JIS decoding, parsing and printing with a radix, equality of boxed numbers, maths
 * and URL escapes. The cases are independent and share no state. Many pin the exact exception
 * type, so callers that catch one kind keep working.
 */
using Xunit;

namespace Tests.runtime;

public class StringTests
{
    /// <summary>
    /// Bytes without a character become NUL, but the number consumed differs: 81 takes the invalid
    /// 20 with it, leaving A, while ED stands alone and 40 is read again as @.
    /// </summary>
    [Theory]
    [InlineData("41 42", "AB")]
    [InlineData("5C 7E", "\\~")]
    [InlineData("82 A0", "あ")]
    [InlineData("81 40", "\u3000")]
    [InlineData("B1 DF", "ｱﾟ")]
    [InlineData("88 9F EA A4", "亜熙")]
    [InlineData("87 40", "①")]
    [InlineData("81 FC", "◯")]
    [InlineData("ED 40", "\0@")]
    [InlineData("80", "\0")]
    [InlineData("81 20 41", "\0A")]
    public void DecodesShiftJisByItsOwnTable(string hex, string text)
    {
        byte[] bytes = Hex.Bytes(hex);
        Assert.Equal(text, JString.New(bytes, "shift_jis"));
        // The bytes around the range must not be read: a trailing 81 would otherwise start a new
        // character. The encoding name works in either case.
        Assert.Equal(text, JString.New([0xFF, .. bytes, 0x81], 1, bytes.Length, "Shift_JIS"));
    }

    [Fact]
    public void ACharacterCutInHalfIsARangeError() =>
        Assert.Throws<ArgumentOutOfRangeException>(() => JString.New([0x41, 0x81], "Shift_JIS"));

    /// <summary>
    /// Eight hex digits are taken as the bits of an int, so FFFFFFFF is -1. Radix 2 is read as
    /// decimal.
    /// </summary>
    [Theory]
    [InlineData(" +7 ", 10, 7)]
    [InlineData("ff", 16, 255)]
    [InlineData("FFFFFFFF", 16, -1)]
    [InlineData("101", 2, 101)]
    public void ParsesWholeNumbers(string text, int radix, int value) => Assert.Equal(value, JInteger.ParseInt(text, radix));

    [Fact]
    public void RefusesWhatIsNoWholeNumberOfTheType()
    {
        Assert.Throws<FormatException>(() => JInteger.ParseInt("4.0"));
        Assert.Throws<FormatException>(() => JInteger.ParseInt(""));
        // A sign is refused in hex, where negatives are written as full bits.
        Assert.Throws<FormatException>(() => JInteger.ParseInt("-1", 16));
        Assert.Throws<OverflowException>(() => JInteger.ParseInt("2147483648"));
        // Hex is read as an int first and then has to fit: 80 is 128 and too large, FFFFFF80 is
        // -128 and fits.
        Assert.Throws<OverflowException>(() => JByte.ParseByte("80", 16));
        Assert.Equal(-128, JByte.ParseByte("FFFFFF80", 16));
        Assert.Throws<OverflowException>(() => JShort.ParseShort("-32769"));
    }

    [Fact]
    public void WritesNumbersTheSameInEveryCountry()
    {
        // Giving a radix prints hex with a sign, even when it is 10.
        Assert.Equal("-ff", JInteger.ToString(-255, 10));
        Assert.Equal("-80000000", JInteger.ToString(int.MinValue, 16));
        Assert.Equal("37777777777", JInteger.ToOctalString(-1));
        Assert.Equal("101", JInteger.ToBinaryString(5));
        Assert.Equal("1", JDouble.ToString(1.0));
        Assert.Equal("0.1", JFloat.ToString(0.1f));
        // The boxed number prints 15 significant digits.
        Assert.Equal("0.333333333333333", new JDouble(1 / 3.0).ToString());
        Assert.Equal(1234.5, JDouble.ParseDouble(" 1,234.5 "));
        Assert.Equal("True", JString.ValueOf(true));
        Assert.Equal("null", JString.ValueOf((object?)null));
    }

    [Fact]
    public void ABoxEqualsOnlyItsOwnKind()
    {
        Assert.Equal(new JInteger(5), new JInteger(5));
        Assert.False(new JInteger(5).Equals(new JLong(5)));
        Assert.False(new JDouble(double.NaN).Equals(new JDouble(double.NaN)));
        // Zero and negative zero compare equal as doubles, so their hashes must agree.
        Assert.Equal(new JDouble(0.0).GetHashCode(), new JDouble(-0.0).GetHashCode());
    }

    [Fact]
    public void MathsKeepsTheRulesOfThePhone()
    {
        // The smallest int has no positive counterpart and comes back unchanged, where Math.Abs
        // would throw.
        Assert.Equal(int.MinValue, JMath.Abs(int.MinValue));
        // When either argument is NaN the second one is returned, so the order matters.
        Assert.Equal(1, JMath.Max(double.NaN, 1));
        Assert.True(double.IsNaN(JMath.Max(1, double.NaN)));
        Assert.Equal(JMath.PI, JMath.ToRadians(180));
    }

    /// <summary>
    /// Letters are escaped although URLs allow them; a space becomes a plus, while - _ . and *
    /// stay.
    /// </summary>
    [Theory]
    [InlineData("a b", "%61+%62")]
    [InlineData("x-y_z.*", "%78-%79_%7A.*")]
    [InlineData("あ+%", "%E3%81%82%2B%25")]
    public void AUrlEscapesLettersToo(string text, string encoded)
    {
        Assert.Equal(encoded, URLEncoder.Encode(text));
        Assert.Equal(text, URLDecoder.Decode(encoded));
    }

    [Fact]
    public void AUrlIsReadInBothFormsUnlessAnEscapeIsCut()
    {
        // An escape may hold a space in place of a digit: "% A" is read as A, a line feed.
        // Lower-case digits work too.
        Assert.Equal("a b\nあ", URLDecoder.Decode("a+b% A%e3%81%82"));
        Assert.ThrowsAny<ArgumentException>(() => URLDecoder.Decode("100%"));
        Assert.Throws<FormatException>(() => URLDecoder.Decode("%G1"));
    }
}
