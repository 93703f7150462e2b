using System.Linq;
using System.Net.NetworkInformation;

namespace online;

/// <summary>What is known of the publisher's platform and of the player's account there, and the start of a login. The SDK's
/// callbacks write it and the requests read it, all on the main thread.</summary>
public static class ThirdPartyPlatform
{
    public const int IPHONE4_MANUAL_HEIGHT = 960, IPAD_MANUAL_HEIGHT = 768, ANDROID1080P_MANUAL_HEIGHT = 640;

    // The account.
    public static string CacheUserUniqId = "", UserUniqId = "", NickName = "", verifyId = "";

    /// <summary>A secret: never log or show it.</summary>
    public static string SessionId = "";

    // Who this client is.
    public static string ChannelId = "1", ServerListChannelID = "1", ChannelID_Long = "";
    public static string PlatformName = GameDefines.PlatformZVRT, SDKVersion = "v1.0", System = "Win", DeviceToken = "";

    // How far the SDK has come.
    public static float SDKDelay, WaitSDKInitTime = 1;
    public static bool CanAskConnect, initSDKOK, initGameOK, hasInitSdk, isNdCheckintVer;

    /// <summary>Otherwise the device logs in by its id, and no event is reported.</summary>
    public static bool useSDKLogin;

    // The gateway: whether it has answered, whether it lets players in, and why not.
    public static bool isSDKSetAdressOK, isQXAllowLogin = true;
    public static string QXLoginWarningStr = "";

    // The servers.
    public static string LoginAdress = "", GameServerAdress = "", CurServerID = "", CurServerName = "";
    public static int Port, GameServerStartID = -1, GameServerEndID = -1;

    // The opening film.
    public static bool isPlayMoving, hasPlayedMoving, isSDKNeedPlayedMoving = true;

    // Buttons that the publisher allows.
    public static bool ShowWeiChatShare, UseLink, ShowPlayerCenter, ShowCustomerService, ShowForum;
    public static string ForumUrl = "";

    /// <summary>The build is one for a review.</summary>
    public static bool use_tishen;

    /// <summary>The login waits until the notices have been read.</summary>
    public static bool NoticeContralLoginServer;

    public enum GameQuality { PERFECT, NORMAL, LOW }

    public enum GameResolution { IPHONE = 960, IPAD = 768, ANDROID1080P = 640 }

    public enum NdAppUpdateResult
    {
        ND_APP_UPDATE_NO_NEW_VERSION               = 0,
        ND_APP_UPDATE_FORCE_UPDATE_CANCEL_BY_USER  = 2,
        ND_APP_UPDATE_NORMAL_UPDATE_CANCEL_BY_USER = 3,
        ND_APP_UPDATE_NEW_VERSION_DOWNLOAD_FAIL    = 4,
        ND_APP_UPDATE_CHECK_NEW_VERSION_FAIL       = 7,
    }

    public static void OnLogin(bool isSuccess, string failedMsg)
    {
        if (isSuccess)
            VovezazoLogin();
        else
            Debug.LogWarning("[ThirdPartyPlatform]: OnLogin failed...");
    }

    /// <summary>Ends whatever session there is, and begins a login.</summary>
    public static void VovezazoLogin()
    {
        GSNetManager connection = Globals.Instance.MGSNetManager;
        connection.Disconnect();
        connection.ForgetSession();
        Debug.LogWarning($"begin login {LoginAdress}:{Port}");
        connection.BeginConnect(LoginAdress, Port, OnConnectDone);
    }

    public static void CloseSDK() => hasInitSdk = false;

    public static void SetGameQuality(GameQuality quality) => Engine.Scenes.Scene.QualityLevel = (int)quality;

    public static bool IsLogined() => !string.IsNullOrEmpty(GameDefines.Setting_LoginName);

    public static bool IsGuestLogined() => GameDefines.Setting_IsGuest;

    // What other publishers' platforms offer, and this one does not.
    public static string GetUserUniId() => "";
    public static string GetUserNickName() => "";
    public static void ShowChooseServerPanel() { }
    public static void OnCloseSDK() { }
    public static void SwitchAccount() { }
    public static void Guest2Official() { }
    public static void ModifyUserInfo() { }
    public static void OnModifyUserInfo() { }
    public static void OnLogout() { }
    public static void EnterGameCenter() { }
    public static void OnLeavePlatform() { }
    public static void NdCheckAppVersion() { }
    public static void OnNdCheckAppVersion() { }

    private static void OnConnectDone(ConnectionState state)
    {
        if (state == ConnectionState.Connected)
        {
            Debug.LogWarning("[ThirdPartyPlatform]: send RequestCheckChannelAndVersion");
            Globals.Instance.MGSNetManager.RequestCheckChannelAndVersion(ChannelId, GameDefines.GameVersion, SDKVersion);
            return;
        }

        Debug.LogWarning("[ThirdPartyPlatform]: Cann't Connect the login server In "
            + (IsOnCarrierNetwork() ? "ReachableViaCarrierDataNetwork" : "VovezazoLogin"));
        Debug.LogWarning("[ThirdPartyPlatform]: no Cann't Connect the login server");
    }

    /// <summary>Whether a mobile network is the machine's only way out.</summary>
    private static bool IsOnCarrierNetwork() => NetworkInterface.GetAllNetworkInterfaces()
        .Where(way => way.OperationalStatus == OperationalStatus.Up && way.NetworkInterfaceType != NetworkInterfaceType.Loopback)
        .Select(way => way.NetworkInterfaceType is NetworkInterfaceType.Wwanpp or NetworkInterfaceType.Wwanpp2)
        .DefaultIfEmpty(false)
        .All(isMobile => isMobile);
}
