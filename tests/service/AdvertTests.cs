/*
 * Checks full-screen adverts through recorded device calls and banners through a stubbed server.
 * The switch for adverts is static, so Dispose turns it off again after each test; the tests that
 * need it turn it on before they load.
 */
using online;
using Tests.platform;
using Xunit;

namespace Tests.service;

public sealed class AdvertTests : IDisposable
{
    internal const string Picture =
        "iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==";

    private readonly GameFolder folder_ = new();

    public void Dispose()
    {
        GameDefines.ADMOBGOOLE_ENABLE = false;
        folder_.Dispose();
    }

    [Fact]
    public void WithoutAdvertsNobodyWaits()
    {
        var advert = new InterstitialAd();
        // A missing id is reported even while adverts are switched off; with an id, Load just
        // returns false.
        Assert.Contains("広告IDが未設定", Assert.Throws<ArgumentException>(() => advert.Load()).Message);
        advert.SetAdUnitId("id");
        Assert.False(advert.Load());
        // State -1 means that there is no advert, and Show must then return quietly.
        Assert.Equal((-1, false), (advert.GetState(), advert.IsLoaded()));
        advert.Show();
    }

    [Fact]
    public void AnAdvertIsShownOnceAndGivenBack()
    {
        GameDefines.ADMOBGOOLE_ENABLE = true;
        // The recorder answers getState itself, so the advert counts as loaded without any advert
        // network.
        var device = new DeviceRecorder { Answers = { ["getState"] = (int)InterstitialAd.State.Loaded } };
        using (device.Open())
        {
            var advert = new InterstitialAd();
            advert.SetAdUnitId("@ja one @en one");
            Assert.True(advert.Load());
            Assert.True(advert.IsLoaded());
            advert.Show();
            // The first Show gave the advert back, so this one must not reach the device.
            advert.Show();
            Assert.Equal(-1, advert.GetState());
        }

        Assert.Contains("Interstitial.startInterstitialAd(one)", device.Calls);
        Assert.Single(device.Calls, "Interstitial.show()");
    }

    /// <summary>
    /// A bare OK counts as loaded without a picture; an address needs a decodable picture behind
    /// the tab.
    /// </summary>
    [Theory]
    [InlineData("OK", true, false)]
    [InlineData("https://a.example/\t" + Picture, true, true)]
    [InlineData("NG", false, false)]
    [InlineData("https://a.example/\tno picture", false, false)]
    [InlineData(null, false, false)]
    public void ABannerIsAPictureAndALink(string? reply, bool loaded, bool shown)
    {
        using var service = new ServiceStub(_ => reply);
        var banner = new CmBanner();
        Assert.Equal((loaded, shown), (banner.load("https://ads.example/"), banner.GetImage() is not null));
    }
}
