namespace online;

/// <summary>What is known of the publisher's platform and of the player's account there.</summary>
[Pending("the account, the SDK's switches and the start of a login")]
public static class ThirdPartyPlatform
{
    public static string System = "Win";
    public static bool isSDKSetAdressOK;
    public static string LoginAdress = "";
    public static string GameServerAdress = "";
    public static string CurServerID = "";
    public static string CurServerName = "";
    public static int Port;
    public static bool useSDKLogin;
    public static bool initGameOK;
    public static bool hasInitSdk;

    public static void CloseSDK() => hasInitSdk = false;
}
