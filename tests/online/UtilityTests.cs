/*
 * Pins down the small helpers: formats of amounts and times, geometry, ids, parsing, paths,
 * complex numbers and reference counts. Nearly all tests are direct calls without a frame,
 * comparing results with fixed values. The parsers differ in how they fail, by a fallback, a
 * special value or an exception, and callers may rely on which one it is.
 */
using System.Linq;
using System.Numerics;
using Engine.Scenes;
using online;
using Xunit;

namespace Tests.online;

public sealed class UtilityTests : ShellTest
{
    /// <summary>
    /// From six digits on the amount is divided by 10000 and loses decimals as it grows: 12.3456
    /// becomes 12.35, 123.4567 becomes 123.5 and 1234.5678 becomes 1235. The negative amount is
    /// shortened although it has only five digits.
    /// </summary>
    [Theory]
    [InlineData(99999, "99999")]
    [InlineData(123456, "12.35万")]
    [InlineData(1234567, "123.5万")]
    [InlineData(12345678, "1235万")]
    [InlineData(int.MaxValue, "214748万")]
    [InlineData(-12345, "-1.23万")]
    public void LargeAmountsCountInTenThousands(int amount, string text) =>
        Assert.Equal(text, HelpUtil.GetMoneyFormattedText(amount));

    /// <summary>
    /// 90061 seconds are one day, one hour, one minute and one second. The digit forms carry the
    /// day into the hours, giving 25; the words split it off, and they leave out leading units that
    /// are zero.
    /// </summary>
    [Theory]
    [InlineData(90061, "25:01:01", "25:01:01", "1日1時間1分1秒")]
    [InlineData(3600, "01:00:00", "1:00:00", "1時間0分0秒")]
    [InlineData(60, "00:01:00", "0:01:00", "1分0秒")]
    [InlineData(5, "00:00:05", "0:00:05", "5秒")]
    [InlineData(0, "00:00:00", "0:00:00", "0")]
    public void DurationsHaveThreeForms(int seconds, string digits, string clock, string words) => Assert.Equal(
        (digits, clock, words),
        (HelpUtil.GetTimeFormat(seconds), HelpUtil.GetIntlTimeFormat(seconds), HelpUtil.GetTimeFormatChinese(seconds)));

    [Fact]
    public void TimesAreLocalAndDumpsStayOnOneLine()
    {
        // The timestamp is computed from a local time, so the expected text holds in whatever time
        // zone the test runs.
        var time = new DateTime(2031, 2, 3, 16, 5, 6, DateTimeKind.Local);
        Assert.Equal("2031-02-03 16:05:06", HelpUtil.TimeStampFormat((int)new DateTimeOffset(time).ToUnixTimeSeconds()));
        Assert.Equal(("02/03 16:05", int.MinValue), (HelpUtil.GetTimeFormatMail(time), HelpUtil.GetTimeSpan(time)));
        // The bytes run from F0 to FF and the seventeenth wraps to 00. After sixteen bytes comes a
        // backslash and an n as two characters, not a real line break.
        Assert.EndsWith(@"FE FF \n00 ", HelpUtil.ParseHexString([.. Enumerable.Range(240, 17).Select(i => (byte)i)]));
        Assert.StartsWith("Void " + nameof(TimesAreLocalAndDumpsStayOnOneLine), HelpUtil.GetCallStack());
    }

    /// <summary>
    /// The centre is (10, 5). Towards (30, 10) the way reaches the right edge x = 20 halfway, at y
    /// = 7.5. An end that lies exactly on the border, such as (15, 10), is no crossing and leaves
    /// the point at zero.
    /// </summary>
    [Theory]
    [InlineData(15, 10, false, 0, 0)]
    [InlineData(10, 30, true, 10, 10)]
    [InlineData(-5, 5, true, 0, 5)]
    [InlineData(30, 10, true, 20, 7.5f)]
    [InlineData(15, 15, true, 12.5f, 10)]
    [InlineData(15, -5, true, 12.5f, 0)]
    [InlineData(5, 15, true, 7.5f, 10)]
    public void AWayFromTheCentreCrossesTheBorder(float toX, float toY, bool crosses, float x, float y)
    {
        bool found = HelpUtil.Intersect(new(0, 0, 20, 10), new(10, 5, 0), new(toX, toY, 0), out Vector3 cross);
        Assert.Equal((crosses, new Vector3(x, y, 0)), (found, cross));
    }

    [Fact]
    public void IdsBeginAgainWithThoseThatAreFree()
    {
        var ids = new IDAllocator { End = 5 };
        // Numbering starts at 2, stops before End and wraps round to 1; 0 is not given out. With
        // all four taken it throws until one is released.
        Assert.Equal([2, 3, 4, 1], Enumerable.Range(0, 4).Select(_ => ids.NewID()));
        Assert.Throws<InvalidOperationException>(() => ids.NewID());
        ids.ReleaseID(3);
        Assert.Equal(3, ids.NewID());
    }

    /// <summary>
    /// Spaces around a number are allowed, but an empty part, a stray letter or an overflow gives
    /// the fallback 7. Hexadecimal takes neither a sign nor 0x, and FFFFFFFF reads as -1. An empty
    /// text counts as one unreadable part, null as none.
    /// </summary>
    [Theory]
    [InlineData(" 42 ,+5,4x,,2147483648", new[] { 42, 5, 7, 7, 7 }, new[] { 0x42, 7, 7, 7, 7 })]
    [InlineData("ff,0xff,FFFFFFFF,-1", new[] { 7, 7, 7, -1 }, new[] { 255, 7, -1, 7 })]
    [InlineData("", new[] { 7 }, new[] { 7 })]
    [InlineData(null, new int[0], new int[0])]
    public void NumbersThatDoNotReadGiveTheFallback(string? text, int[] decimals, int[] hexadecimals)
    {
        Assert.Equal(decimals, StrParser.ParseDecIntList(text, 7));
        Assert.Equal(hexadecimals, StrParser.ParseHexIntList(text, 7));
    }

    [Fact]
    public void ValuesOfSeveralPartsNeedAllOfThem()
    {
        // Parts are divided by 255 without a limit, so 510 gives 2, and a fifth part is ignored.
        // Too few parts give the invalid colour, but an empty one throws.
        Assert.Equal(new Rgba(2, 0, 0, 1), StrParser.ParseColor("510,0,0,255,more"));
        Assert.Equal(Defines.INVALID_COLOR, StrParser.ParseColor("255,0,0"));
        Assert.Throws<FormatException>(() => StrParser.ParseColor("255,0,,255"));
        Assert.Equal(new(1, 2, 3, 40), StrParser.ParseRect("1, 2,3,4e1"));
        Assert.Equal((new Vector2(1, 2), Vector3.Zero), (StrParser.ParseVec2("1,2"), StrParser.ParseVec3("1,2")));
        Assert.Equal(new Vector3(1, float.MinValue, 3), HelpUtil.GetSplitVector3("1,x,3"));
        // Case and spaces count, so "b" and " B" give the fallback 9; of the two equal names the
        // first index, 1, is used.
        Assert.Equal([1, 9, 9], StrParser.ParseEnumList("B,b, B", 9, ["A", "B", "B"]));
        Assert.Equal("Kind.", StrParser.ParseEnumFullStr(-1, ["A"], "Kind"));
        // Tokens do not share their hash signs: after #lt# and #amp# only "lt#" is left, which is
        // no token.
        Assert.Equal("<&lt#", StrParser.ParseStr("#lt##amp#lt#", "", replaceTokens: true));
    }

    /// <summary>
    /// The root matches regardless of case, slash direction and a leading slash, and the result is
    /// in lower case. A path outside the root stays whole, and the dot in the folder v1.2 does not
    /// begin an extension.
    /// </summary>
    [Theory]
    [InlineData(@"\Assets\Res/UI/Main.png", "Assets/Res/", false, "ui/main")]
    [InlineData("Assets/Res/UI/Main.png", "assets", true, "res/ui/main.png")]
    [InlineData("Other/v1.2/Main", "Assets", false, "other/v1.2/main")]
    public void PathsAreCutAtTheirRoot(string path, string root, bool keepExtension, string expected) =>
        Assert.Equal(expected, PathUtil.GetPathInFolder(path, root, keepExtension));

    [Fact]
    public void ComplexNumbersReckon()
    {
        ComplexF a = new(1, 2), b = new(3, 4);
        // The quotient is (11 + 2i) / 25, hence 0.44 and 0.08.
        Assert.Equal([new(-5, 10), new(0.44f, 0.08f), new(0, -2)], new[] { a * b, a / b, 1 - a });
        Assert.True(ComplexF.IsEqual(b, ComplexF.FromModulusArgument(b.GetModulus(), b.GetArgument()), 1e-5f));
        // A difference as large as the tolerance no longer counts as equal.
        Assert.False(ComplexF.IsEqual(a, a + 0.5f, 0.5f));
        // Order goes by modulus, which is 5 for b: equal to 5, above 4, null and a, below 6.
        Assert.Equal([0, 1, 1, -1, 1], new object?[] { 5f, 4.0, null, new Complex(6, 0), a }.Select(b.CompareTo));
        // This changes b itself into 0.6 + 0.8i, so it has to follow the comparisons above.
        b.Normalize();
        Assert.Equal("( 0.6, -0.8i )", b.GetConjugate().ToString());
        Assert.Throws<DivideByZeroException>(() => a / ComplexF.Zero);
        Assert.Throws<DivideByZeroException>(() => ComplexF.Zero.Normalize());
        Assert.Throws<ArgumentException>(() => a.CompareTo("5"));
    }

    /// <summary>Failing there would end the program.</summary>
    [Fact]
    public void AnObjectThatIsDroppedWhileReferencedIsOnlyLogged()
    {
        LoggedErrors.Expect("Deleting referenced object");
        Assert.Throws<AssertExpeption>(new RefCountObject().ReleaseRef);
        // Created on a thread that ends, so that no stack still refers to the object when the
        // collection runs and its finalizer is sure to be due.
        var owner = new System.Threading.Thread(() => new RefCountObject().AddRef());
        owner.Start();
        owner.Join();
        GC.Collect();
        GC.WaitForPendingFinalizers();
        Assert.EndsWith("Deleting referenced object", Assert.Single(TakeLog()));
    }
}
