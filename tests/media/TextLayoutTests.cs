/*
 * Lays out short texts and checks line breaks, tags, shrinking, typing and the cache of layouts.
 * LaidOut sets size, anchor and hanging mode before the text, and Lines turns the height into a
 * number of lines. Breaking depends on the language, so most tests switch it with Speaking for
 * their own duration. Expected widths rest on 12 pixels for a full-width character and 6 for a
 * half-width one at the normal size.
 */
using Xunit;

namespace Tests.media;

public class TextLayoutTests
{
    /// <summary>
    /// A width or height of -1 sets no bound on that side.
    /// </summary>
    private static TextLayout LaidOut(string text, float width, float height, bool autoScale = false, int anchor = 17,
        bool hanging = false)
    {
        var layout = new TextLayout(autoScale);
        layout.SetSize(width, height);
        layout.SetAnchor(anchor);
        layout.SetTextFormat(hanging);
        layout.SetText(text);
        return layout;
    }

    /// <summary>Lines of 12 pixels.</summary>
    private static int Lines(TextLayout layout) => layout.GetHeight() / 12;

    /// <summary>
    /// Five characters of 12 fill a line of 60. In the third row the space adds 6, so the longest
    /// line is 12 + 6 + 12 = 30. A line break at the very end opens no further line.
    /// </summary>
    [Theory]
    [InlineData("あいうえおか", 60, 2, 60)]
    [InlineData("あいうえお。", 60, 2, 60)]
    [InlineData("あ い<br>う", 60, 2, 30)]
    [InlineData("あい\nう\n", 60, 2, 24)]
    [InlineData("ｱｲｳABC", 18, 2, 18)]
    public void BreaksJapaneseBetweenAnyTwoCharacters(string text, float width, int lines, float textWidth)
    {
        using var _ = new Speaking(Language.JAPANESE);
        TextLayout layout = LaidOut(text, width, -1);
        Assert.Equal((lines, textWidth), (Lines(layout), layout.GetTextWidthF()));
    }

    [Fact]
    public void LetsAFullStopHangPastTheLine()
    {
        using var _ = new Speaking(Language.JAPANESE);
        // Six characters need 72, but the full stop may stand outside the 60.
        Assert.Equal(1, Lines(LaidOut("あいうえお。", 60, -1, hanging: true)));
    }

    [Fact]
    public void BreaksEnglishBetweenWords()
    {
        using var _ = new Speaking(Language.ENGLISH);
        // Widths are given as multiples of a measured word, so the test does not depend on the
        // font's metrics.
        float word = new Font().StringWidthF("pupils");
        // Two words and a space do not fit into 1.9 words; the tags take no room.
        Assert.Equal(2, Lines(LaidOut("pupils <co=FF0000>pupils</co>", word * 1.9f, -1)));
        Assert.Equal(3, Lines(LaidOut("pupils pupils pupils", word * 1.5f, -1)));
        // The text breaks after the a, and the width is that of the longest line, which is the
        // word alone.
        Assert.Equal(word, LaidOut("a pupils", word, -1).GetTextWidthF(), 3);
        // Not even the first word fits: words are broken.
        Assert.Equal(4, Lines(LaidOut("pupils pupils", word * 0.6f, -1)));
    }

    /// <summary>
    /// A size of 1 stands for 24 pixels, so A is 12 wide and B 6; 14 is taken as pixels. Tags with
    /// empty or bad values take no room and change nothing. An unclosed bracket, a closing po that
    /// was never opened and an overlong tag are shown as text, at 6 pixels a character.
    /// </summary>
    [Theory]
    [InlineData("<co=0070FF>A</co>B", 12, 12)]
    [InlineData("<co=1,x,2>AB", 12, 12)]
    [InlineData("<si=1>A</si>B", 18, 24)]
    [InlineData("<si=14>A", 7, 14)]
    [InlineData("<si=>AB<st=9><bl=x><bo=z>", 12, 12)]
    [InlineData("A<B", 18, 12)]
    [InlineData("</po>", 30, 12)]
    [InlineData("<aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaa>", 37 * 6, 12)]
    [InlineData("<pic=nobody,x,y,z>A", 6, 12)]
    public void ReadsTagsAndNeverFails(string text, float width, int height)
    {
        using var _ = new Speaking(Language.JAPANESE);
        TextLayout layout = LaidOut(text, -1, -1);
        Assert.Equal((width, height), (layout.GetTextWidthF(), layout.GetHeight()));
    }

    [Fact]
    public void RemovesTags()
    {
        // Known tags go and the unknown x stays. The two narrower removers touch only their own
        // kind.
        Assert.Equal("ABC<x>", TextLayout.RemoveTag("<co=FF00,1>A</co><br>B<pic=a+b-1>C<x>"));
        Assert.Equal("<co=F>A", TextLayout.RemovePositionTag("<po=c><co=F>A"));
        Assert.Equal("<si=1>A", TextLayout.RemoveColorTag("<si=1><co=1,2,3>A</co>"));
    }

    [Theory]
    [InlineData(100)]
    [InlineData(120)]
    [InlineData(250)]
    public void ShrinksUntilTheTextFitsWhateverTheLanguagePackScales(int fontScale)
    {
        using var _ = new Speaking(Language.JAPANESE);
        // The scale is static, so the finally block has to set it back for other tests.
        Font.SetScale(fontScale);
        try
        {
            var layout = new TextLayout(true);
            layout.SetFontSize(12);
            layout.SetSize(60, 24);
            layout.SetText("あいうえおかきくけこさしすせそたちつてと");
            Assert.InRange(layout.GetHeight(), 1, 25);
            // Twenty characters in 60 x 24: size 9 puts 6 on a line and needs 4 lines, 36 high;
            // size 8 puts 7 on a line and needs 3, which is 24. So 8 is the largest that fits.
            Assert.InRange(layout.GetRenderingFontSize(), 1, 8);
        }
        finally
        {
            Font.SetScale(100);
        }
    }

    [Fact]
    public void TypesLetterByLetter()
    {
        using var _ = new Speaking(Language.ENGLISH);
        TextLayout layout = LaidOut("pupils", -1, -1);
        Assert.False(layout.IsEnd());
        // Nothing is typed before the first Frame, so there is no height yet.
        Assert.Equal(0, layout.GetNextHeight());
        layout.Frame();
        Assert.Equal(12, layout.GetNextHeight());
        Assert.False(layout.IsEnd());
        // Flush shows its effect with the next Frame, which then finishes the text.
        layout.Flush();
        layout.Frame();
        Assert.True(layout.IsEnd());
        layout.SetSpeed(1000);
        Assert.Equal(1500, layout.GetSpeed());
    }

    [Fact]
    public void RemembersTheLastLayouts()
    {
        using var _ = new Speaking(Language.JAPANESE);
        var font = new Font();
        Assert.Equal(24, TextLayout.StringWidthF(font, "<co=FF0000>学園</co>"));
        // The key is the text with its tags, so the bare text is not found.
        TextLayout? known = Search("<co=FF0000>学園</co>");
        Assert.NotNull(known);
        Assert.Null(Search("学園"));
        // Together with the first layout these fill the cache exactly.
        for (int i = 0; i < TextLayout.DEFAULT_CACHE_SIZE - 1; i++)
            TextLayout.StringWidthF(font, "<co=0>" + i);
        Assert.Same(known, Search("<co=FF0000>学園</co>"));
        // One more drops the first layout although it was just looked up: a search does not make
        // an entry younger.
        TextLayout.StringWidthF(font, "<co=0>last");
        Assert.Null(Search("<co=FF0000>学園</co>"));

        // These values must equal those that StringWidthF stores under, or nothing is found.
        TextLayout? Search(string text) => TextLayout.SearchCache(text, 1000, 12, Graphics.BLACK, 0, 17, 0);
    }
}
