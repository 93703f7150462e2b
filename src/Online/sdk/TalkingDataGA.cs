using Engine;
using Engine.Scenes;
using Rectangle = System.Drawing.Rectangle;

namespace online;

/// <summary>The calls into the publisher's SDK, by the names of its methods on the device's activity. None waits for an answer:
/// those come to <see cref="QXReceiver"/>. A failure of the call reaches the caller. Joined texts are not escaped.</summary>
public static class TalkingDataGA
{
    private static LarkinPlayerData Player => LarkinPlayerData.Current;

    public static void AskIfUseSDKLogin() => Call("_QX_UseSDKLogin");

    public static void Login() => OpenLogin("_QX_Login");

    public static void ReLogin() => OpenLogin("_QX_ReLogin");

    public static void Logout() => Call("_QX_Logout");

    /// <summary>Reports how far the player has come, if they log in through the SDK.</summary>
    public static void QX_Event(string event_id)
    {
        if (ThirdPartyPlatform.useSDKLogin)
            Call("_QX_Event", event_id);
    }

    public static void OpenUserCenter()
    {
        Debug.LogError("open user center");
        Call("_QX_OpenUserCenter");
    }

    public static void OpenCSUI() => Call("_OpenCS");

    /// <param name="NextTime">Seconds from now.</param>
    public static void SendLocalNotification(long NextTime, string title, string mess) =>
        Call("_LocalPush", $"{NextTime}@{title}@{mess}");

    public static void TalkingDataCreatRole(string userid, string userName, string userLevel) =>
        Report("_creatRole_Talkingdata", userid, userName, userLevel);

    public static void SetPlayerUpLevel() =>
        Report("_OnPlayerUpLevel", Player.PlayerID, Player.BasicData.Name, Player.BasicData.LevelRole);

    public static void OnPlayerLogin(string serverID, string serverName) => Report("_OnPlayerLogin", serverID, serverName);

    public static void OnPlayerLoginGameServerSucessed(string serverID, string serverName, string roleID, string roleName) =>
        Report("_OnPlayerLoginGameServerSucessed",
            roleID, roleName, Player.SociatyID, serverName, serverID, Player.Gold, Player.VipData.Level);

    public static void OnDebugLogError(string logerror) => Call("_QX_LogError", logerror);

    public static void AndroidShowLog(string str) => Call("_QX_ShowLog", str);

    public static void GetMacAddress() => Call("_getAndroidMAC_Address");

    public static void QX_SetWeiXinScene(int iScene) => Call("_QX_SetWeiXinScene", iScene.ToString());

    public static void QX_ShareOnWeChat(string imgPath) => Call("_QX_ShareOnWechat", imgPath);

    public static void QX_SendPhoneCode(string phoneCode) => Call("_QX_SendPhoneCode", phoneCode);

    /// <summary>Called in every frame while the back key is held.</summary>
    public static void QX_OnBackButton() => Call("_OnBackButton");

    public static void DownLoadScord(
        string accessKeyId, string accessKeySecret, string token, string bucketName, string bucketKey, string path) =>
        Call("DownLoadScord", accessKeyId, accessKeySecret, token, bucketName, bucketKey, path);

    public static void UpLoadScord(string accessKeyId, string accessKeySecret, string token, string bucketName, string bucketKey,
        string operateId, byte[] content) =>
        Call("UploadScord", accessKeyId, accessKeySecret, token, bucketName, bucketKey, operateId, content);

    public static void DoSDKCallQuit() => Call("_Do_SDKCallQuit");

    public static void DoCallAD(string adchannel) => Call("_DoCallAD", adchannel);

    /// <summary>A picture to share. The camera's view is as large as the rectangle, which is then cut out of it from the bottom
    /// left; what lies outside the view stays clear.</summary>
    public static Texture CaptureCamera(SceneCamera camera, Rectangle rect)
    {
        const int PixelSize = 4;
        using var view = new Texture(rect.Width, rect.Height);
        Texture? own = camera.Target;
        camera.Target = view;
        try
        {
            camera.Render();
        }
        finally
        {
            camera.Target = own;
        }

        var picture = new Texture(rect.Width, rect.Height);
        var seen = Rectangle.Intersect(rect, rect with { X = 0, Y = 0 });
        for (int y = seen.Top; y < seen.Bottom; y++)
        {
            Array.Copy(view.Pixels!, (y * rect.Width + seen.X) * PixelSize,
                picture.Pixels!, ((y - rect.Y) * rect.Width + seen.X - rect.X) * PixelSize, seen.Width * PixelSize);
        }

        return picture;
    }

    private static void OpenLogin(string method)
    {
        Call(method);
        QX_Event("opensdklogin");
    }

    private static void Report(string method, params object[] values) => Call(method, string.Join('_', values));

    private static void Call(string method, params object?[] args)
    {
        using IDeviceObject player = IDeviceBridge.Current.OpenClass("vanta.player.Player");
        using IDeviceObject activity = player.Get<IDeviceObject>("currentActivity");
        activity.Call(method, args);
    }
}
