/*
 * Measures Font by its height and by the width of texts. Scale and localize settings are static in
 * Font and are put back by the tests, while Speaking sets the language for the length of a using
 * block.
 */
using Xunit;

namespace Tests.media;

public class FontTests
{
    /// <summary>
    /// Size 1 is a preset or a single pixel, depending on the flag. Size 12 gives 12 pixels even
    /// with the flag on, halved to 6 by scale 50.
    /// </summary>
    [Theory]
    [InlineData(0, true, 100, 12)]
    [InlineData(1, true, 120, 28)]
    [InlineData(1, false, 100, 1)]
    [InlineData(12, true, 50, 6)]
    public void SizesByPresetOrPixelAndScale(int size, bool preset, int scale, int height)
    {
        Font.SetScale(scale);
        try
        {
            var font = new Font();
            font.SetSize(size, preset);
            Assert.Equal(height, font.GetHeight());
        }
        finally
        {
            Font.SetScale(100);
        }
    }

    /// <summary>
    /// At height 12 a full-width character takes 12 and a half-width one 6, so "ABC 123" is 7 * 6 =
    /// 42. Of several lines the widest counts.
    /// </summary>
    [Theory]
    [InlineData("運動場", 36)]
    [InlineData("ABC 123", 42)]
    [InlineData("ｱﾟ", 12)]
    [InlineData("♪※○→〜∞％…“", 108)]
    [InlineData("学園\n学", 24)]
    [InlineData(null, 0)]
    public void WidthsFitTheGridInJapanese(string? text, int width)
    {
        using var _ = new Speaking(Language.JAPANESE);
        Assert.Equal(width, new Font().StringWidthF(text), 3);
        Assert.Equal(width, new Font().StringWidth(text));
    }

    [Fact]
    public void ShrinksOtherLanguagesWhereThatIsSwitchedOn()
    {
        var font = new Font();
        using (new Speaking(Language.ENGLISH))
        {
            float width = font.StringWidthF("school");
            Assert.False(font.IsNeedLocalizeScale());
            Font.PushLocalizeSetting(true);
            // The switch narrows the text to 10/12 but leaves the height at 12; a text format with
            // its own size keeps the full width.
            Assert.Equal(width * 10 / 12, font.StringWidthF("school"), 3);
            Assert.Equal(width, font.StringWidthF(new TextFormat("12"), "school"), 3);
            Assert.Equal(12, font.GetHeight());
            // The lock suspends the pushed setting without removing it.
            Font.LockLocalizeSetting();
            Assert.False(font.IsNeedLocalizeScale());
            Font.UnlockLocalizeSetting();
        }

        using (new Speaking(Language.JAPANESE))
            Assert.False(font.IsNeedLocalizeScale());
        Font.ClearLocalizeSettings();
    }
}
