using System.Linq;
using System.Reflection;
using System.Text;
using Engine;
using Engine.Scenes;
using main;
using moriv.vanta.native.desktop;
using online;
using Xunit;
using static Tests.online.OnlineEdition;
using Platform = online.ThirdPartyPlatform;

namespace Tests.online;

/// <summary>What the game and the publisher's SDK tell each other.</summary>
public sealed class SdkTests : ShellTest
{
    private readonly OnlineEdition edition_ = new(OnlineMode.Off);

    public SdkTests() => Frames(2);

    public override void Dispose()
    {
        base.Dispose();
        edition_.Dispose();
        IGame.Current = null;
    }

    [Fact]
    public void SwitchedOffItAnswersOnceAndNeverLogsIn()
    {
        TalkingDataGA.Login();
        TalkingDataGA.Logout();
        Pass(100);
        Assert.Equal((true, false, false), (GameDefines.sdkHasTellUseMScript, GameDefines.ADMOB_ENABLE, Connection.IsValidate()));
    }

    [Theory]
    [InlineData("", true, "", null)]
    [InlineData("status=1|host=A|port=1|host=H", true, "", "H")]
    [InlineData("status=1|host=a=b", true, "", "")]
    [InlineData("host=H|desp=D|status=-1", false, "D", null)]
    [InlineData("status=0", false, "no open", null)]
    public void TheGatewayOpensOrRefuses(string text, bool allowed, string warning, string? list)
    {
        string before = GameDefines.ServerListURL;
        Tell("QX_SetServerListURLStr", text);
        Assert.Equal((true, allowed, warning, list ?? before, list is not null),
            (Platform.isSDKSetAdressOK, Platform.isQXAllowLogin, Platform.QXLoginWarningStr, GameDefines.ServerListURL,
                Sdk.Reports.Contains("_QX_Event gatewayok")));
    }

    [Theory]
    [InlineData("""{"state_code":600,"data":{"validateInfo":"t","channel_id":2,"verifyId":"v","platformname":"p"}}""", "t", true)]
    [InlineData("""{"state_code":"301","data":{"validateInfo":"t","channel_id":2,"verifyId":"v","platformname":"p"}}""",
        "", false)]
    [InlineData("""{"state_code":300,"data":{"validateInfo":"t"}}""", "old", false)]
    [InlineData("""{"state_code":300,"data":""", "old", false)]
    public void OnlyAWholeSuccessfulLoginConnects(string json, string session, bool connects)
    {
        (Platform.SessionId, Platform.LoginAdress, Platform.Port) = ("old", "127.0.0.1", 1);
        Tell("QX_Login", json);
        Assert.Equal((session, connects, connects ? "2" : "1"),
            (Platform.SessionId, Connection.IsValidate(), Platform.ChannelId));
    }

    [Fact]
    public void AShortTextEndsItsCallbackAndKeepsWhatCameBefore()
    {
        (string Callback, string Text, Func<object> Read, object Expected)[] cases =
        [
            ("QX_IfUseSDKLogin",     "true_true", () => (GameDefines.useMScript, GameDefines.ADMOB_ENABLE), (true, true)),
            ("QX_IfUseSDKLogin",     "True",      () => (GameDefines.useMScript, GameDefines.ADMOB_ENABLE), (false, true)),
            ("SetGameServersRange",  "3-7",       () => (Platform.GameServerStartID, Platform.GameServerEndID), (3, 7)),
            ("SetGameServersRange",  "4-x",       () => (Platform.GameServerStartID, Platform.GameServerEndID), (4, 7)),
            ("ShowWeiChatShare",     "1",         () => Platform.ShowWeiChatShare, true),
            ("ShowWeiChatShare",     "2",         () => Platform.ShowWeiChatShare, true),
            ("IOS_setGameSetting",   "A_b_2_1.5", () => (Scene.QualityLevel, Platform.SDKDelay), (1, 1.5f)),
            ("IOS_setGameSetting",   "a_b_1_x",   () => (Scene.QualityLevel, Platform.SDKDelay), (2, 1.5f)),
            ("QX_SaveScordCallBack", "1|5",       () => Connection.CountUnsent(PacketOpcode.C2GS_OSS_NOTIFY_End_REQ), 0),
            ("CheckGameHttpOptionsCall", "x",     () => (GameDefines.GAME_ID, Platform.ChannelId), (-1, "1")),
        ];
        foreach ((string callback, string text, Func<object> read, object expected) in cases)
        {
            Tell(callback, text);
            Assert.Equal(expected, read());
        }
    }

    [Theory]
    [InlineData(""" "name":"Web","gid":1,"weburl":"https://a.example/" """, true, "Web")]
    [InlineData(""" "name":"",   "gid":1,"weburl":"https://a.example/" """, true, "ｻｲﾄ")]
    [InlineData(""" "name":"戻る","gid":1,"weburl":"https://a.example/" """, true, "ｻｲﾄ")]
    [InlineData(""" "name":"Web","gid":1,"weburl":"file:///etc/passwd" """, false, "Web")]
    [InlineData(""" "name":"Web",        "weburl":"https://a.example/" """, false, "ｻｲﾄ")]
    public void TheOptionsOpenASiteOnlyOnTheWeb(string members, bool isOpen, string caption)
    {
        IGame.Current = new OnlineGame();
        using var web = new HeldTransport();
        Tell("CheckGameHttpOptionsCall", "25|a&b");
        Frames(2);
        Assert.EndsWith("/game/getOption?chid=a%26b&gid=25", Assert.Single(web.Requests).Url);
        web.Requests[0].Answer(Encoding.UTF8.GetBytes($$"""{ {{members}}, "chid": "a", "success": 1, "gdchannel": 7 }"""));
        Frames();
        Assert.Equal((isOpen, isOpen, caption),
            (GameDefines.isOpenSite, GameDefines.URL_SITE == "https://a.example/", AppData.softLabels_[AppData.SOFT_SITE]));
    }

    [Fact]
    public void EveryCallFindsItsMethod()
    {
        LoggedErrors.Expect("open user center");
        foreach (MethodInfo call in typeof(TalkingDataGA).GetMethods()
            .Where(method => method.IsStatic && method.ReturnType == typeof(void)))
        {
            call.Invoke(null, [.. call.GetParameters().Select(taken => Type.GetTypeCode(taken.ParameterType) switch
            {
                TypeCode.String => taken.Name,
                TypeCode.Object => (object)new byte[1],
                _               => 1,
            })]);
        }

        Assert.Contains("_OnPlayerLoginGameServerSucessed roleID_roleName_0_serverName_serverID_0_-1", Sdk.Reports);
        Starter.Forget();
        Assert.Throws<MissingMethodException>(TalkingDataGA.OpenCSUI);
    }

    [Fact]
    public void ANotificationCountsWholeSecondsFromNow()
    {
        var sent = new List<object?>();
        DesktopSystem.Activity.Operations["_LocalPush"] = args =>
        {
            sent.Add(args[0]);
            return null;
        };
        NotificationSDK.NotificationMessage("a@b", HelpUtil.Now.AddSeconds(-5400.9), true);
        Assert.Throws<ArgumentOutOfRangeException>(() => NotificationSDK.NotificationMessage("", 24, false));
        Assert.Equal($"-5400@{Tables.GetWordText(WordId.NotificationTitle)}@a@b", Assert.Single(sent));
    }

    [Fact]
    public void ACaptureShowsWhatTheCameraSees()
    {
        SceneCamera camera = new SceneObject("camera").Add(new SceneCamera { FlatHalfHeight = 2 });
        new SceneObject("box") { LocalPosition = new(0.5f, 0.5f, 5) }.Add<MeshRenderer>();
        using Texture picture = TalkingDataGA.CaptureCamera(camera, new(1, 0, 4, 4));
        Assert.Equal([2 * 4 + 1], Enumerable.Range(0, 16).Where(pixel => picture.Pixels![4 * pixel + 3] != 0));
        Assert.Null(camera.Target);
    }

    [Fact]
    public void ThePlayersRecordKeepsTheServersClock()
    {
        Clock.Advance(250_600);
        LarkinPlayerData.Current.UpdateFromServerData(new qvm.Player_Role { currTime = 1000 });
        Clock.Advance(9_500);
        Assert.Equal((750, 90), (LarkinPlayerData.Current.Fixedtime, LarkinPlayerData.Current.GetTime(1100)));
        Assert.Equal(("123456789", "188888"),
            (GSNetManager.ParseNumberString("a1234b567890"), GSNetManager.ParseNumberString("abc")));
    }
}
