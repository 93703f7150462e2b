/*
 * Feeds hand-written lists to LineupManager.ReadList and checks which entries survive, which
 * faults reject the whole list, and how links are built. Read packs the text through Block, as the
 * service would deliver it, and offers the products 7, 8 and this game's own. The remaining tests
 * cover the weighted draw and the stored show counts.
 */
using System.Linq;
using System.Text;
using moriv.vanta.system.appli;
using moriv.vanta.system.lineup.ui;
using Xunit;

namespace Tests.service;

/// <summary>How the lineup reads its list and draws from it. "ME" stands for this game's product id.</summary>
public class LineupListTests
{
    /// <summary>
    /// Language 1 falls back on the first language for the list as a whole: "ja8" is left out while
    /// "en" has weight, but "ja" returns once the English entry weighs 0. A weight given for ME
    /// overrides the one for 0. Product 9 is not offered, so its empty weights are not even looked
    /// at, whereas the same gap in an offered entry is a fault.
    /// </summary>
    [Theory]
    [InlineData("7\tja@p@@0@0,5\ten@p@@0@0,5\n8\tja8@p@@0@0,5", 0, "ja ja8")]
    [InlineData("7\tja@p@@0@0,5\ten@p@@0@0,5\n8\tja8@p@@0@0,5", 1, "en")]
    [InlineData("7\tja@p@@0@0,5\ten@p@@0@0,0", 1, "ja")]
    [InlineData("7\ta@p@@0@0,5&ME,0", 0, "")]
    [InlineData("7\ta@p@@0@0,0&99,0&ME,-1&ME,2,9@more", 0, "a")]
    [InlineData("7\ta@p@@0@0,-5&ME,-1", 0, "")]
    [InlineData("9\tnot offered@p@@0@\nME\tthis game@p@@0@0,5\n7\t@p@@0@0,5\n8\tno link@@@0@0,5", 0, "")]
    [InlineData("", 1, "")]
    public void EntriesThatWeighSomethingAreKept(string list, int language, string texts) =>
        Assert.Equal(texts, string.Join(' ', Read(list, language).Select(entry => entry.GetExplain())));

    [Theory]
    [InlineData("7\ta@p@@0@0,5\n\n8\tb@p@@0@0,5")]
    [InlineData("seven\ta@p@@0@0,5")]
    [InlineData("7\ta@p@@0")]
    [InlineData("7\ta@p@@first@0,5")]
    [InlineData("7\ta@p@@0@5")]
    [InlineData("7\ta@p@@0@")]
    [InlineData("7\ta@p@/../../rs/0001@0@0,5")]
    [InlineData("7\ta@p@c:x@0@0,5")]
    [InlineData("7\ta@p@\\x@0@0,5")]
    [InlineData("-1\ta@p@@0@0,5")]
    [InlineData("32767\ta@p@@0@0,5")]
    public void OneFaultRefusesTheList(string list) => Assert.Throws<FormatException>(() => Read(list, 0));

    /// <summary>
    /// Just the plain http prefix marks a finished address; anything else, https included, replaces
    /// the &lt;0&gt; of the store pattern.
    /// </summary>
    [Fact]
    public void WhatIsNoHttpAddressIsAPackage() => Assert.Equal(["http://a.example/", "store/com.b", "store/https://c.example/"],
        Read("7\ta@http://a.example/@@0@0,1\n8\tb@com.b@@0@0,1\n7\tc@https://c.example/@@0@0,1", 0)
            .Select(entry => entry.GetURL()));

    /// <summary>
    /// Weights of 1 to 3 should give index 3 about 750 times in 1000, and the fixed seed makes the
    /// result repeatable. The large unit sums to 8,000,000,000, which would overflow a 32-bit
    /// total. With all weights at zero nothing can be drawn, hence null.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2_000_000_000)]
    public void LotsFallByWeight(long unit)
    {
        var random = new JRandom(5);
        int?[] lots = [.. Enumerable.Range(0, 1000).Select(_ => LineupManager.DrawLot([0, unit, 0, 3 * unit], random))];
        Assert.Equal([1, 3], lots.Distinct().Order());
        Assert.InRange(lots.Count(lot => lot == 3), 700, 800);
        Assert.Null(LineupManager.DrawLot([0, 0], random));
    }

    [Fact]
    public void ShowCountsAreOneByteEach()
    {
        var manager = new LineupManager();
        // 200 does not fit a signed byte, so it would come back changed or fail if the counts were
        // read as signed.
        manager.Load([0, 3, 1, 200, 0]);
        Assert.Equal([0, 3, 1, 200, 0], manager.Write());
    }

    /// <summary>
    /// Replaces "ME" wherever it occurs, so no text in a list may contain those two letters by
    /// chance. LineupTests packs its offers with this as well.
    /// </summary>
    internal static byte[] Block(string list) =>
        Compressor.Compress(Encoding.UTF8.GetBytes(list.Replace("ME", $"{Config.PID}")))!;

    private static LineupData[] Read(string list, int language) => LineupManager.ReadList(Block(list), "store/<0>",
        [new GameAppli { Pid = 7 }, new GameAppli { Pid = 8 }, new GameAppli { Pid = Config.PID }], language);
}
