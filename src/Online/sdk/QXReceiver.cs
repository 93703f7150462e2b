using System.Collections;
using Engine.Scenes;
using Platform = online.ThirdPartyPlatform;

namespace online;

/// <summary>Receives the callbacks of the publisher's SDK: each by its name, on the main thread, with one text. Texts are
/// compared exactly. One with too few fields ends its callback there, and what was stored until then stays.</summary>
public class QXReceiver : Behaviour
{
    private static readonly TimeSpan RestAfterOptions = TimeSpan.FromSeconds(0.2);

    private static bool is_Event_open_game;

    private bool isStartGetGameOptions;
    private bool BSDKApplicationQuit;

    // The SDK's start.

    public void QX_InitFinished(string _)
    {
        Platform.initSDKOK = true;
        Debug.LogWarning("QX_InitFinished");
    }

    /// <summary>Without a version the device logs in by its id.</summary>
    public void SetSDKVerison(string? version)
    {
        Platform.useSDKLogin = !string.IsNullOrEmpty(version);
        if (!Platform.useSDKLogin)
            return;
        Platform.SDKVersion = version!;
        Debug.LogError("SDK_Version  = " + version);
    }

    /// <summary>"true_false": the SDK's own script, and the banner advert.</summary>
    public void QX_IfUseSDKLogin(string text)
    {
        string[] fields = text.Split('_');
        GameDefines.SetUseMScript(fields[0] == "true");
        GameDefines.sdkHasTellUseMScript = true;
        if (fields.Length > 1)
            GameDefines.ADMOB_ENABLE = fields[1] == "true";
    }

    public void QX_SetServerListChannelID(string id)
    {
        Debug.LogWarning("QX_SetServerListChannelID_" + id);
        Platform.ServerListChannelID = Platform.ChannelId = id;
    }

    /// <summary>The gateway's answer, "host=H|status=1". Status 1 lets players in, -1 refuses them with the text "desp"; without
    /// any answer they are let in.</summary>
    public void QX_SetServerListURLStr(string text)
    {
        var values = new Dictionary<string, string> { ["host"] = "", ["desp"] = "", ["status"] = "" };
        foreach (string piece in text.Split('|'))
        {
            if (piece.Split('=') is [var key, var value])
                values[key] = value;
        }

        Platform.isQXAllowLogin = values["status"] == "1" || text.Length == 0;
        Platform.isSDKSetAdressOK = true;
        if (values["status"] == "1")
        {
            GameDefines.ServerListURL = values["host"];
            TalkingDataGA.QX_Event("gatewayok");
        }
        else if (!Platform.isQXAllowLogin)
        {
            Platform.QXLoginWarningStr = values["status"] == "-1" ? values["desp"] : "no open";
        }
    }

    /// <summary>"3-7"</summary>
    public void SetGameServersRange(string text)
    {
        if (text.Split('-') is not [var start, var end, ..] || !int.TryParse(start, out int first))
            return;
        Platform.GameServerStartID = first;
        if (int.TryParse(end, out int last))
            Platform.GameServerEndID = last;
    }

    /// <summary>"kind_model_quality_delay"</summary>
    public void IOS_setGameSetting(string text)
    {
        Debug.LogWarning("IOS_setGameSetting   start" + text);
        string[] fields = text.ToLowerInvariant().Split('_');
        if (fields is [_, _, "1" or "2" or "3", ..])
        {
            (Engine.Host.FrameRate, Platform.GameQuality quality) = fields[2] switch
            {
                "1" => (20, Platform.GameQuality.LOW),
                "2" => (25, Platform.GameQuality.NORMAL),
                _ => (30, Platform.GameQuality.PERFECT),
            };
            Platform.SetGameQuality(quality);
        }

        if (fields is [_, _, _, var delay, ..])
            Platform.SDKDelay = StrParser.ParseFloat(delay, Platform.SDKDelay);
    }

    public void SetPlatformName(string name) => Platform.PlatformName = name;

    public void SetChannelIDLong(string id) => Platform.ChannelID_Long = id;

    public void SetDeviceToken(string token) => Platform.DeviceToken = token;

    public void QX_SDKNoPlayerMovie(string _) => Platform.isSDKNeedPlayedMoving = false;

    // Buttons that the publisher allows.

    public void ShowWeiChatShare(string text) =>
        Platform.ShowWeiChatShare = text == "1" || (text != "0" && Platform.ShowWeiChatShare);

    public void ShowUrlLink(string _) => Platform.UseLink = true;

    public void ShowPlayerCenter(string _) => Platform.ShowPlayerCenter = true;

    public void ShowCustomerService(string _) => Platform.ShowCustomerService = true;

    public void ShowForun(string url)
    {
        if (url.Length > 0)
            (Platform.ShowForum, Platform.ForumUrl) = (true, url);
    }

    /// <summary>"game|channel": the next frame asks the publisher for its options.</summary>
    public void CheckGameHttpOptionsCall(string text)
    {
        string[] fields = text.Split('|');
        GameDefines.GAME_ID = StrParser.ParseDecInt(fields[0], -1);
        if (fields.Length > 1)
            (Platform.ChannelId, isStartGetGameOptions) = (fields[1], true);
    }

    // Logins. Their texts hold the session's token, so they never go into the log.

    public void QX_Login(string json)
    {
        Debug.LogWarning("loginnnnnnnnnnnnnn");
        AndroidLogin(json);
    }

    public static void AndroidLogin(string json)
    {
        TalkingDataGA.QX_Event("sdkloginsucess");
        if (JsonTexts.Read(json, "state_code", "data/validateInfo", "data/channel_id", "data/verifyId", "data/platformname")
            is not [{ } state, { } token, { } channel, { } verifyId, { } platform])
        {
            Debug.LogWarning("The SDK's login cannot be read.");
            return;
        }

        Debug.LogWarning("MiSdk: " + state);
        bool succeeded = state is "300" or "600";
        Platform.SessionId = succeeded ? token : "";
        if (succeeded)
            (Platform.ChannelId, Platform.verifyId, Platform.PlatformName) = (channel, verifyId, platform);
        Platform.OnLogin(succeeded, "");
    }

    public void IOSLogin(string json)
    {
        TalkingDataGA.QX_Event("sdkloginsucess");
        if (JsonTexts.Read(json, "data/validateInfo", "channelid") is not [{ } token, { } channel])
            return;
        (Platform.SessionId, Platform.ChannelId) = (token, channel);
        Platform.OnLogin(true, "");
    }

    public void QX_Logout(string _) => Globals.Instance.Is_NextFlagRestart = true;

    // Saves in the cloud.

    /// <summary>"result|operation|md5": an upload has ended.</summary>
    public void QX_SaveScordCallBack(string text)
    {
        if (text.Split('|') is [var result, var operation, var md5, ..])
            NetSender.Instance.RequestCheckSaveResult(StrParser.ParseDecInt(operation, 0), result == "1" ? 1 : 0, md5);
    }

    public void QX_GetScordCallBack(string code) =>
        Debug.LogError(code == "2" ? "oss save faild as 本地异常，请检查网络" : "oss save service Exception");

    public void QX_GetScordSuccess(string _) => Globals.Instance.MOssManager.isDownLoadDataPrepared = true;

    // Leaving.

    public void AppEnterBackground(string _) => Globals.Instance.MGSNetManager.Disconnect();

    public void DoApplicationQuit(string _) => BSDKApplicationQuit = true;

    /// <summary>From now on the SDK asks whether to quit, not the game.</summary>
    public void NeedCallSDKQuit(string _) => GameDefines.B_NeedCallSDKQuit = true;

    public void DoSDKCallQuit(string _) => IApplication.GetCurrentApp().Terminate();

    // The SDK makes these calls for other games too.
    public void QX_StartUmeng(string _) { }
    public void QXErrorLog(string _) { }
    public void BackButtonBack(string _) { }

    /// <summary>Asks the publisher whether there is a site to go to.</summary>
    public IEnumerator CheckGameHttpOptions(string gameId, string channelId)
    {
        using var fetch = new WebFetch(
            $"{GameDefines.URL_GetGameOptions}?chid={Uri.EscapeDataString(channelId)}&gid={Uri.EscapeDataString(gameId)}");
        while (!fetch.IsDone)
            yield return null;
        if (fetch.Error is null)
            TakeOptions(fetch.Text);
        yield return RestAfterOptions;
    }

    internal static void Forget() => is_Event_open_game = Platform.initSDKOK = Platform.isSDKSetAdressOK = false;

    protected override void OnUpdate()
    {
        if (BSDKApplicationQuit)
            Engine.Host.RequestQuit();
        if (!is_Event_open_game && Platform.initSDKOK)
        {
            is_Event_open_game = true;
            TalkingDataGA.QX_Event("opengame");
        }

        if (isStartGetGameOptions)
        {
            isStartGetGameOptions = false;
            StartRoutine(CheckGameHttpOptions(GameDefines.GAME_ID.ToString(), Platform.ChannelId));
        }
    }

    private static void TakeOptions(string json)
    {
        if (JsonTexts.Read(json, "name", "gid", "chid", "success", "weburl", "gdchannel")
            is not [{ } name, not null, not null, { } success, { } page, var advertChannel])
            return;
        bool isPage = PathKit.IsWebPage(page);
        GameDefines.isOpenSite = success == "1" && isPage;
        if (isPage)
            GameDefines.URL_SITE = page;
        if (!string.IsNullOrWhiteSpace(name) && IGame.Current?.NameSite(name) == true)
            GameDefines.webName = name;
        if (advertChannel is not null)
            TalkingDataGA.DoCallAD(advertChannel);
    }
}
