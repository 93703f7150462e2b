using System.Threading;
using Xunit;
using BridgeText = moriv.vanta.native.util.StringUtil;

namespace Tests.platform;

public sealed class DeviceTests : IDisposable
{
    private readonly GameFolder folder_ = new();
    private readonly IMachine before_ = IMachine.Current;
    private readonly Machine machine_ = new();

    public DeviceTests() => IMachine.Current = machine_;

    public void Dispose()
    {
        IMachine.Current = before_;
        folder_.Dispose();
    }

    private static void AssertList(string?[] expected, string?[]? actual) => Assert.Equal((object)expected, actual);

    private sealed class Machine : IMachine
    {
        public int ScreenWidth { get; set; } = 720;
        public int ScreenHeight { get; set; } = 986;
        public bool Fullscreen { get; set; }
        public (string Language, string Country) Locale => ("fr", "FR");
        public (int Percent, bool Charging)? Battery { get; set; }
        public string PicturesFolder { get; set; } = "";
        public string Opened { get; private set; } = "";

        public bool OpenLink(string address)
        {
            Opened = address;
            return true;
        }
    }

    [Fact]
    public void ADesktopAnswersLikeAPhoneThatSuitsTheGame()
    {
        Assert.Equal(("7.0", "Desktop", 560, 16),
            (MorivPlugin.GetReleaseNumber(), MorivPlugin.GetModel(), MorivPlugin.GetVantaVarsion(), MorivPlugin.GetSDK()));
        Assert.Equal((0, 1, 0, false), (MorivPlugin.GetStatusBarHeight(), MorivPlugin.GetStatusBarPosition(),
            MorivPlugin.GetSystemBarHeight(), MorivPlugin.IsTablet()));
        Assert.Equal([2, 100], MorivPlugin.GetBatteryInfo());
        machine_.Battery = (40, false);
        Assert.Equal([0, 40], MorivPlugin.GetBatteryInfo());
        Assert.False(MorivPlugin.SetClockTime(1, 1));
        Assert.True(MorivPlugin.SupportsDepth24());
        Assert.True(MorivPlugin.IsOwner());
        Assert.Equal(Settings.Current.Application.PackageName, MorivPlugin.GetPackageName());
        Assert.Equal(["fr", "FR"], java.native.JavaPlugin.GetDefaultLocale());
        AssertList(["-2", "", null], MorivPlugin.LaunchBonusFlow("", 0));
    }

    [Fact]
    public void SizesAreKeptUntilTheResolutionIsReset()
    {
        Assert.Equal((720, 986, 300f), Sizes());
        (machine_.ScreenWidth, machine_.ScreenHeight) = (1000, 600);
        Assert.Equal((720, 300f), (MorivPlugin.GetAppWidth(), MorivPlugin.GetScaleRatio(240, 240)));
        MorivPlugin.UpdateAppSize();
        Assert.Equal((986, 720), (MorivPlugin.GetAppWidth(), MorivPlugin.GetAppHeight()));
        MorivPlugin.ResetResolution();
        Assert.Equal((1000, 600, 200f), Sizes());
        (machine_.ScreenWidth, machine_.ScreenHeight) = (200, 200);
        MorivPlugin.ResetResolution();
        Assert.Equal((200, 200, 100f), Sizes());

        static (int, int, float) Sizes() =>
            (MorivPlugin.GetAppWidth(), MorivPlugin.GetAppHeight(), MorivPlugin.GetScaleRatio(240, 240));
    }

    [Theory]
    [InlineData("4.4W", "4.4")]
    [InlineData("12L", "12")]
    [InlineData("8.1.0", "8.1.0")]
    [InlineData("", "7.0")]
    public void AReleaseIsReducedToItsNumber(string release, string number)
    {
        var device = new DeviceRecorder { Answers = { ["RELEASE"] = release } };
        using (device.Open())
            Assert.Equal(number, MorivPlugin.GetReleaseNumber());
    }

    [Theory]
    [InlineData("5.3.4f1", 534)]
    [InlineData("5.6.0", 560)]
    public void AnEngineVersionIsANumber(string version, int number) =>
        Assert.Equal(number, MorivPlugin.VersionNumber(version));

    [Fact]
    public void QuestionsGoToThePlayerAndTheirAnswersComeBackUnchanged()
    {
        using var player = new DialogScript(4, new TextAnswer(true, "a,b\"&@\\"), new TextAnswer(false, "c"),
            new string?[] { "-1", "https://a?b=1&c=2,3" });
        Assert.Equal(4, MorivPlugin.ShowDialog(3, "title", "message", "Retry,Stop"));
        AssertList(["a,b\"&@\\", "a,b\"&@\\"], MorivPlugin.ShowFepPanel("name", "", 2, "OK", "Cancel", 8));
        MorivPlugin.StartFepPanel("name", "c", 2, "OK", "Cancel", 8);
        Assert.True(MorivPlugin.IsFepPanelFinish());
        AssertList([null, "c"], MorivPlugin.GetFepPanelResult());
        MorivPlugin.StartLanguagePanel(["日本語", "English"], 0, null, 1);
        Assert.True(MorivPlugin.IsLanguagePanelFinish());
        AssertList(["-1", "https://a?b=1&c=2,3"], MorivPlugin.GetLanguagePanelResult());
        Assert.Equal(["Retry", "Stop"], Assert.IsType<DialogQuestion>(player.Asked[0]).Captions);
    }

    [Fact]
    public void ACaptureLandsAmongThePicturesUnderTheMomentsName()
    {
        LoggedErrors.Expect("a.png");
        machine_.PicturesFolder = folder_.Path + "/pictures";
        Assert.True(MorivPlugin.SaveToSd("png", [1, 2], out string? name));
        Assert.Matches(@"^\d{8}-\d{6}\.png$", name);
        Assert.Equal([1, 2], MorivPlugin.ReadFile($"{machine_.PicturesFolder}/{name}"));
        Assert.True(MorivPlugin.SaveToSd("../{date}a/b.save", [3], out name));
        Assert.Matches(@"^\.\.\d{8}-\d{6}ab\.save$", name);
        System.IO.File.WriteAllBytes(folder_.Path + "/file", []);
        machine_.PicturesFolder = folder_.Path + "/file";
        Assert.False(MorivPlugin.SaveToSd("a.png", [1], out name));
        Assert.Null(name);
    }

    [Fact]
    public void ALetterOpensInTheMailProgram()
    {
        AppPlugin.LaunchMailer("a&b", "c d?\n");
        Assert.Equal("mailto:?subject=a%26b&body=c%20d%3F%0A", machine_.Opened);
    }

    [Fact]
    public void TheDeviceIsCalledOnlyWhenThereIsSomethingToDo()
    {
        var device = new DeviceRecorder();
        using (device.Open())
        {
            MorivPlugin.CancelNotifications(false, false);
            MorivPlugin.RequestPermission("");
            Assert.Null(AdMobPlugin.LoadInterstitialAd("id"));
            Assert.Empty(device.Calls);
            MorivPlugin.CancelNotifications(true, false);
            MorivPlugin.ShowToast("text", 0);
            Assert.Equal(["Utility.cancelNotifications(True, False)", "Utility.showToast(text, 0)"], device.Calls);
        }
    }

    [Fact]
    public void TheCompanionStartsWithItsDataWhenItIsInstalled()
    {
        var device = new DeviceRecorder { Answers = { ["isEmpty"] = false, ["ACTION_MAIN"] = "main" } };
        using (device.Open())
        {
            MorivPlugin.LaunchLobi("packed", 0, 0);
            MorivPlugin.LaunchLobi("packed", -1, 0);
        }

        string prefix = Settings.Current.Application.MakerPackagePrefix;
        Assert.Contains($"new android.content.Intent({prefix}.LOBI_CHAT)", device.Calls);
        Assert.Contains("new android.content.Intent(main)", device.Calls);
        Assert.Contains($"Intent.putExtra({prefix}.LobiData, packed)", device.Calls);
        Assert.Contains(device.Calls, call => call.Contains("startActivity"));
    }

    [Theory]
    [InlineData("b", "2 ")]
    [InlineData("c", "3=4")]
    [InlineData("d", null)]
    [InlineData(null, "a=1& b =2 &c=3=4")]
    public void AReferrerIsAListOfNamedValues(string? key, string? value)
    {
        var device = new DeviceRecorder { Answers = { ["getInstallReferrer"] = "a=1& b =2 &c=3=4" } };
        using (device.Open())
            Assert.Equal(value, MorivPlugin.GetInstallReferrer(key));
    }

    [Fact]
    public void AJobIsAskedUntilItHasFinished()
    {
        var device = new DeviceRecorder { Answers = { ["isRunning"] = true } };
        using (device.Open())
        {
            string?[]? flow = null;
            var worker = new Thread(() => flow = MorivPlugin.LaunchBonusFlow("data", 1));
            worker.Start();
            Thread.Sleep(20);
            Assert.Null(flow);
            device.Answers["getResult"] = "\"1\",\"x\\,y\"";
            device.Answers["isRunning"] = false;
            worker.Join();
            AssertList(["1", "x,y"], flow);
        }
    }

    [Theory]
    [InlineData(null, null)]
    [InlineData("", new string?[] { null })]
    [InlineData("\"\",,\"a\"", new string?[] { "", null, "a" })]
    [InlineData("\"a&b\"", new string?[] { "ab" })]
    public void ListsOfTextsCrossTheBridge(string? text, string?[]? list) => Assert.Equal(list, BridgeText.GetStrArray(text));

    [Fact]
    public void NestedListsComeBackAsTheyWere()
    {
        string?[][] two = [["a,b", "c&d"], ["e"], [null, "\"f@"]];
        Assert.Equal(two, BridgeText.GetStrArray2(BridgeText.GetString(two)));
        string?[][][] three = [two, [["g\\"]]];
        Assert.Equal(three, BridgeText.GetStrArray3(BridgeText.GetString(three)));
    }

    [Theory]
    [InlineData(15, 150, 22)]
    [InlineData(-10, 150, -14)]
    [InlineData(101, 150, 151)]
    [InlineData(-3, 100, -2)]
    public void TheWebViewsRectangleIsInScreenPixels(int length, float scale, int pixels) =>
        Assert.Equal(pixels, main.WebBox.ToScreen(length, scale));
}
