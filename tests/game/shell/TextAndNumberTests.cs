using System.Linq;
using System.Reflection;
using data;
using form;
using main;
using Tests.media;
using Xunit;

namespace Tests.game.shell;

/// <summary>Texts and numbers as all screens show them.</summary>
public class TextAndNumberTests
{
    [Theory]
    [InlineData(0, "0", "0")]
    [InlineData(999, "999", "999")]
    [InlineData(1000, "1000", "1,000")]
    [InlineData(-1234567, "-1234567", "-1,234,567")]
    [InlineData(long.MinValue, "-9223372036854775808", "-9,223,372,036,854,775,808")]
    public void NumbersAreGroupedInThrees(long value, string plain, string grouped)
    {
        Assert.Equal(plain, MyFormBase.Unit(value, 0));
        Assert.Equal(grouped, MyFormBase.Comma(value));
    }

    [Theory]
    [InlineData("円", 1500, 1, "1,500円", "1,500G")]
    [InlineData("万円", 3, 0, "3万円", "3KG")]
    [InlineData("人", 1234, 1, "1,234人", "1,234人")]
    public void MoneyHasAnotherUnitOutsideJapanese(string unit, long value, int comma, string japanese, string english)
    {
        using (new Speaking(Language.JAPANESE))
            Assert.Equal(japanese, MyFormBase.YEN(unit, value, comma));
        using (new Speaking(Language.ENGLISH))
            Assert.Equal(english, MyFormBase.YEN(unit, value, comma));
    }

    [Theory]
    [InlineData(5_000, "0万", "5KG")]
    [InlineData(138_000, "13万", "138KG")]
    [InlineData(12_345_678, "1,234万", "12,345KG")]
    public void TablesCutMoneyToTheUnitOfTheLanguage(long yen, string japanese, string english)
    {
        using (new Speaking(Language.JAPANESE))
            Assert.Equal(japanese, MyFormBase.ShortYen("万", yen));
        using (new Speaking(Language.ENGLISH))
            Assert.Equal(english, MyFormBase.ShortYen("万", yen));
    }

    [Fact]
    public void FillingCountsBytes()
    {
        Assert.Equal("  7", MyFormBase.Format(7, 3));
        Assert.Equal("1234", MyFormBase.Format(1234L, 3));
        Assert.Equal("０7", MyFormBase.Format("7", 4, '０'));
        Assert.Equal(0x20005, MyFormBase.Tv(0x20000, 0x10005));
    }

    /// <summary>LF gives one object for all: a form that kept it would draw its text in the format that somebody asked for last.
    /// </summary>
    [Fact]
    public void KeptFormatsAreObjectsOfTheirOwn()
    {
        TextFormat shared = MyFormBase.LF("");
        IEnumerable<string> kept = typeof(MyFormBase).Assembly.GetTypes()
            .SelectMany(static type => type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic))
            .Where(field => field.FieldType == typeof(TextFormat) && field.IsInitOnly && field.GetValue(null) == shared)
            .Select(static field => $"{field.DeclaringType!.Name}.{field.Name}");
        Assert.Empty(kept);
    }

    [Fact]
    public void TheLowerLimitWinsAndARowDividesEvenly()
    {
        Assert.Equal((10, 0, 5), (AppData.Clamp(5, 10, 3), AppData.Clamp(-1, 0, 9), AppData.ClampMax(7, 5)));
        Assert.Equal([84, 154], new AppData().GetEvenlyDivisionArea(10, 230, 4, 1, 3));
    }

    /// <summary>Of its border, a polygon owns the right and the lower side.</summary>
    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(15, 5, false)]
    [InlineData(10, 5, true)]
    [InlineData(5, 10, true)]
    [InlineData(0, 5, false)]
    [InlineData(5, 0, false)]
    public void APolygonOwnsTwoOfItsSides(int x, int y, bool isInside) =>
        Assert.Equal(isInside, new AppData().CheckPointInPolygon(x, y, [[0, 0], [10, 0], [10, 10], [0, 10]]));

    [Fact]
    public void BannedWordsAreFoundAndMaskedOnceTheyAreRead()
    {
        var words = new StreamingData();
        Assert.False(words.CheckIfHaveBanWord("山と川"));
        words.banWords = "山、、 、川\n、森".Split('、');
        Assert.True(words.CheckIfHaveBanWord("高い山"));
        Assert.False(words.CheckIfHaveBanWord("川 と 谷"));

        words.ReplaceBanWord("山の森の山", out string masked);
        Assert.Equal("*の*の*", masked);
        words.ReplaceBanWord("谷", out masked);
        Assert.Empty(masked);
    }
}
