/*
 * Pins down the helpers of Lib that need no screen: text, numbers, random draws, and arrays in
 * binary and in tab-separated form. The binary tests write through Lib, compare the exact bytes
 * and read them back, or start from hand-written hex through Stream. Where a test replaces the
 * static Config.LANGUAGE or Lib.random, it does so just before the call that depends on it.
 */
using System.Linq;
using ext.util;
using Tests.runtime;
using Xunit;

namespace Tests.legacy;

public sealed class LibTests
{
    /// <summary>
    /// Hours and minutes are left out while they lead with zero, but zeros after a larger unit
    /// stay. A negative time counts as zero.
    /// </summary>
    [Theory]
    [InlineData(3725, "1時間02分05秒")]
    [InlineData(3600, "1時間00分00秒")]
    [InlineData(65, "01分05秒")]
    [InlineData(-5, "00秒")]
    public void DurationsLeaveOutLeadingZeroUnits(long seconds, string text) => Assert.Equal(text, Lib.GetTimeStr(seconds));

    /// <summary>
    /// The second argument replaces the numbered tag. A stray &gt; is dropped, and a &lt; that is
    /// never closed takes the rest of the text with it.
    /// </summary>
    [Theory]
    [InlineData("a<co=ff0000>b<0>", "abX")]
    [InlineData("a>b<c", "ab")]
    public void TagsAreErased(string text, string plain) => Assert.Equal(plain, Lib.GetEraseTagStr(text, "X"));

    [Theory]
    [InlineData(Language.JAPANESE, "***と***と花")]
    [InlineData(Language.ENGLISH, "うんことウンコと花")]
    public void OnlyTheJapaneseBuildMasksWords(int language, string masked)
    {
        int before = Config.LANGUAGE;
        Config.LANGUAGE = language;
        string text = Lib.ConvBlockWord("うんことウンコと花");
        // Put back before the assertion, so that a failure cannot leave the other language set.
        Config.LANGUAGE = before;
        Assert.Equal(masked, text);
    }

    [Fact]
    public void TheSineFoldsEveryAngle()
    {
        // The range goes past two full turns on both sides of zero.
        for (int angle = -730; angle <= 730; angle++)
            Assert.Equal(Math.Sin(angle * Math.PI / 180), Lib.Sin(angle), 0.00006);
        Assert.Equal(1, Lib.Cos(0));
    }

    [Fact]
    public void NumbersKeepToTheirLimits()
    {
        // A ratio is a percentage held at 100, and a total of 0 gives 0. The value of 1 << 40 does
        // not fit an int and must still be held at the limit.
        Assert.Equal([25, 100, 0, 100],
            new[] { (50L, 200L), (300, 200), (5, 0), (1L << 40, 1) }.Select(p => Lib.GetRatio(p.Item1, p.Item2)));
        // The third argument replaces 100 as the full value: 6 of 10 on a scale of 150 is 90.
        Assert.Equal([90, 120, 5, 300], new[] { (6L, 10L, 150), (8, 10, 150), (1, 10, 50), (1L << 40, 1, 300) }
            .Select(p => Lib.GetRatio(p.Item1, p.Item2, p.Item3)));
        // A share smaller than one is raised to 1 or -1: 5 percent of 10 is 0.5 and gives 1. Zero
        // stays zero.
        Assert.Equal((1, -1, 500, 0), (Share(10, 5), Share(-3, 10), Share(1000, 50), Share(0, 50)));
        Assert.Equal((1, 5, 1), (Lib.GetNumWidth(0), Lib.GetNumWidth(-12345), Lib.GetNumWidth(long.MinValue)));
        // A begun page counts as a page, and a page size of 0 gives one page.
        Assert.Equal((2, 1, 1), (Lib.GetPageMax(11, 10), Lib.GetPageMax(10, 10), Lib.GetPageMax(5, 0)));
        // Pow takes the exponent first, so Pow(3, 2) is 2 to the third, 8. The remainder keeps the
        // sign of the dividend.
        Assert.Equal((5, 8, -1), (Lib.Pow(0, 5), Lib.Pow(3, 2), Lib.Col(Lib.COL_MOD, -7, 3)));
        // Time runs to 4096. Halfway the middle point counts half, so 4096 becomes 2048, and a
        // time beyond the end gives the last point.
        Assert.Equal((2048, 100), (Lib.Bezier(0, 4096, 0, 2048), Lib.Bezier(0, 0, 100, 5000)));
        Assert.Equal([0, 50, 100, 50, 0], Enumerable.Range(0, 5).Select(frame => Lib.Easing2(0, 100, 4, frame, 0)));

        static int Share(int value, int percent) => Lib.GetRatioValue(value, percent, percent);
    }

    /// <summary>
    /// Both limits can be drawn and may come in either order. With -2 and 1 the draws are 0 and 1.
    /// The table instead holds the numbers from 0 up to the difference, shuffled: 5 and 2 give 0, 1
    /// and 2.
    /// </summary>
    [Theory]
    [InlineData(5, 2, "2 3 4 5")]
    [InlineData(-2, 1, "0 1")]
    [InlineData(-5, -2, "-5 -4 -3 -2")]
    public void DrawsFillTheirRange(int one, int other, string drawn)
    {
        Lib.random = new JRandom(1);
        Assert.Equal(drawn, string.Join(' ', Enumerable.Range(0, 200).Select(_ => Lib.GetRand(one, other)).Distinct().Order()));
        Assert.Equal(Enumerable.Range(0, Math.Abs(one - other)), Lib.GetRandTable(one, other).Order());
    }

    [Fact]
    public void ArraysKeepTheirBytesAndTheirGaps()
    {
        var bytes = new ByteArrayOutputStream();
        Lib.WriteIntDoubleArray(bytes, [[1, -1], null]);
        Lib.WriteByteArray(bytes, [200]);
        // A leading 00 means that an array follows with a count of four bytes, highest first; 01
        // stands for null and has nothing after it.
        Assert.Equal(Hex.Bytes("00 00000002  00 00000002 00000001 FFFFFFFF  01  00 00000001 C8"), bytes.ToByteArray());

        var stream = new ByteArrayInputStream(bytes.ToByteArray());
        Assert.Equal([[1, -1], null], Lib.ReadIntDoubleArray(stream)!);
        // Bytes come back signed, so 200 is read as 200 - 256 = -56.
        Assert.Equal([-56], Lib.ReadByteArray(stream)!);
        // A count that the stream cannot fill ends in EOFException, while a negative count is
        // refused as invalid data.
        Assert.Throws<EOFException>(() => Lib.ReadLongArray(Stream("00 7FFFFFFF")));
        Assert.Throws<System.IO.InvalidDataException>(() => Lib.ReadShortArray(Stream("00 FFFFFFFF")));
    }

    [Fact]
    public void ADefaultFillsWhatWasNotStored()
    {
        // One number is stored, so the other two come from the default.
        Assert.Equal([5, 2, 3], Lib.ReadIntArrayLength(Stream("00 00000001 00000005"), [1, 2, 3])!);
        Assert.Null(Lib.ReadIntArrayLength(Stream("02"), [1]));

        InputStream longer = Stream("00 00000002 00000005 00000006");
        // The default also sets the length: the second stored number stays in the stream, where
        // the next read gets it.
        Assert.Equal([5], Lib.ReadIntArrayLength(longer, [1])!);
        Assert.Equal(6, StreamUtil.ReadInt(longer));
    }

    [Fact]
    public void TokensAreReadInTurn()
    {
        // Arrays start with their count, and -1 stands for null. In the nested array 300 comes out
        // as 300 - 256 = 44. The inner stream splits "1,2" at the comma and reads one string, "2".
        var tokens = new StringArrayStream(" 12 \t\t-1\t2\t2\t1\t300\t1\t9\t1,2\t40000");
        Assert.Equal((12, ""), (tokens.GetInt(), tokens.GetString()));
        Assert.Null(tokens.GetIntArray());
        Assert.Equal([[1, 44], [9]], tokens.GetIntDoubleArray()!);
        Assert.Equal(["2"], tokens.GetStringArrayStream(",").GetStringArray()!);
        Assert.Throws<OverflowException>(() => tokens.GetShort());
        // The failed GetShort has used up its token, so nothing is left to read.
        Assert.False(tokens.IsRead());
        Assert.Throws<IndexOutOfRangeException>(tokens.GetString);
        Assert.False(new StringArrayStream("").IsRead());
    }

    private static ByteArrayInputStream Stream(string hex) => new(Hex.Bytes(hex));
}
