using Tests.media;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.events;

public class ConversationTests
{
    /// <summary>Lines of 14 letters, pages of 4; the lines are shown joined by commas.</summary>
    [Theory]
    [InlineData("", "")]
    [InlineData("春|夏", "春,夏")]
    [InlineData("春/夏", "春,,,,夏")]
    [InlineData("春|夏|秋|冬/春", "春,夏,秋,冬,春")]
    [InlineData("春|/", "春,,,,")]
    [InlineData("一二三四五六七八九十一二三四五六七八九十", "一二三四五六七八九十一二三四,五六七八九十")]
    [InlineData("a一二三四五六七八九十一二三四五六七", "a一二三四五六七八九十一二三,四五六七")]
    [InlineData("a一二三四五六七八九十一二三ﾎﾟｽﾄ", "a一二三四五六七八九十一二三,ﾎﾟｽﾄ")]
    [InlineData("一二三四五六七八九十一二三四。五六", "一二三四五六七八九十一二三,四。五六")]
    [InlineData("一二三四五六七八九十一二三!!五六", "一二三四五六七八九十一二三!!,五六")]
    [InlineData("一二三四五六七八九十一二三四!!", "一二三四五六七八九十一二三,四!!")]
    [InlineData("一二三四五六七八九十一ですか!?", "一二三四五六七八九十一です,か!?")]
    [InlineData("一二三四五六七八九十一二きゃっ。", "一二三四五六七八九十一二,きゃっ。")]
    public void TextsBreakIntoLinesAndPages(string text, string lines)
    {
        AddKaiwa(text, 7, 0, 14, 4);
        Assert.Equal(lines, string.Join(',', KaiwaLine[..KaiwaMax]));
        Assert.Equal(["", "", "", ""], KaiwaLine[KaiwaMax..(KaiwaMax + 4)]);
    }

    [Fact]
    public void ForeignTextsKeepTheirWordsWhole()
    {
        using var _ = new Speaking(Language.ENGLISH);
        AddKaiwa("Last month the pupils of our school went to the seaside", 0, 0, 14, 4);
        Assert.Equal("Last month the pupils of our,school went to the seaside", string.Join(',', KaiwaLine[..KaiwaMax]));
    }

    /// <summary>Windows read whole pages, also beyond the last line.</summary>
    [Theory]
    [InlineData(3)]
    [InlineData(4)]
    [InlineData(6)]
    public void EndlessTextsAreCutOffBeforeTheLinesRunOut(int height)
    {
        AddKaiwa(string.Concat(System.Linq.Enumerable.Repeat("春|夏/", 90)), 0, 0, 14, height);
        Assert.True((KaiwaMax - 1) / height * height + height <= KaiwaLine.Length);
    }

    [Fact]
    public void TheDeputyHeadOpensTheWindow()
    {
        (ModeForm, KaiwaPage, KaiwaNextNews) = (3, 2, 1);
        AddKaiwa("はい", 3);
        Assert.Equal((14, 3, 0, -1), (ModeForm, KaiwaMoforiForm, KaiwaPage, KaiwaNextNews));
        Assert.Equal(("長谷部ふみ子 教頭", -2, -2), (KaiwaName, KaiwaFaceG, KaiwaBodyG));
        ModeForm = 0;
    }
}
