using System.Linq;
using qvm;
using static online.GameDefines;

namespace online;

/// <content>The steps of the login: version, session, challenge, proof, bulletins, confirmation, entry. Each reply sends the next
/// request, and one that sends none ends the login.</content>
public partial class GSNetManager
{
    private const string OtherDevicePlatform = "vorpel";
    private const string AccountWithoutDigits = "188888";
    private const int AccountDigits = 9;

    /// <summary>The credentials take the id's second to fourth characters, and the log may show no more of it.</summary>
    private const int DeviceIdHead = 4;

    private static readonly string[] NodeVersions = ["1.0.0.10", "1.0.0.1", "0"];

    /// <summary>Codes with which a game server turns players away although nothing is wrong.</summary>
    private static readonly int[] PlainRefusals = [10040, 10041, 10050];

    /// <summary>The confirmation that waits for the player to read the notices.</summary>
    private Packet? G_confirmLoginGameServer;

    private bool m_hasLogined;
    private SecureRemotePassword? srpProtocol;

    /// <summary>The server has proved that it knows the credentials too.</summary>
    public bool IsUserVerify { get; set; }

    /// <summary>The next check of the SDK's session asks to tie its account to this device.</summary>
    public bool m_needBind { get; set; }

    private static string sandHashKey => Settings.Current.Online.Protocol.CredentialText;

    private static LarkinPlayerData Player => LarkinPlayerData.Current;

    /// <summary>The account of a login without the SDK: the first digits of the device's id.</summary>
    public static string ParseNumberString(string deviceId) =>
        string.Concat(deviceId.Where(char.IsAsciiDigit).Take(AccountDigits)) is { Length: > 0 } digits
            ? digits
            : AccountWithoutDigits;

    /// <summary>Before a new login: nothing of the last session may reach the login server, not even a reconnection.</summary>
    public void ForgetSession()
    {
        HasEnterGS = IsUserVerify = loginFinish = ThirdPartyPlatform.NoticeContralLoginServer = false;
        (G_confirmLoginGameServer, srpProtocol, sessionKey, hbSendCount, Player.PlayerID) = (null, null, null, 0, 0);
        m_pendingSendQueue.Clear();
        PacketManager.Instance.ForgetOrderedPackets();
        LarkinData.KeepNewestUploads(0);
    }

    public string? SrpSessionKey() =>
        srpProtocol is null ? null : HashUtilities.ArrayToString(HashUtilities.ToBytes(srpProtocol.SessionKeyRaw));

    public void RequestCheckChannelAndVersion(string channelId, string version, string sdkVersion) =>
        NetSender.Instance.RequestCheckChannelAndVersion(channelId, version, sdkVersion);

    public void ReceiveCheckChannelAndVersion(Packet packet)
    {
        LS2C_Channel_And_Version_Res reply = packet.As<LS2C_Channel_And_Version_Res>();
        if (reply is { Code: PacketErrorCode.VERSION_NEED_UPDATE, isEnforceUpgrade: true })
            DownloadSkipToUrl = reply.versionDownload;
        if (!reply.Succeeded)
            return;

        Debug.LogWarning("ReceiveCheckChannelAndVersion---" + reply.errorCode);
        bool bySdk = ThirdPartyPlatform.useSDKLogin, binds = bySdk && m_needBind;
        m_needBind &= !binds;
        NetSender.Instance.RequestTh3PlatformVerifySession(ThirdPartyPlatform.SessionId,
            bySdk ? ThirdPartyPlatform.ChannelId : PlatMoriv, ThirdPartyPlatform.SDKVersion, binds);
    }

    public void ReceiveTh3PlatformVerifySession(Packet packet)
    {
        LS2C_Verify_Session_Res reply = packet.As<LS2C_Verify_Session_Res>();
        if (!reply.Succeeded)
            return;
        // It becomes a line of the player's settings and of the log.
        string account = string.Concat(reply.cuid.TakeWhile(letter => !char.IsControl(letter)));
        ThirdPartyPlatform.UserUniqId = Setting_LoginName = account;
        Debug.LogWarning("SendUserID+" + account);
        if (!IsDeviceTaken(reply))
            RequestLoginChallenge(account, "");
    }

    /// <param name="password">Plays no part: the credentials come from the device's id.</param>
    public void RequestLoginChallenge(string account, string password)
    {
        string device = GetUserMacDevice();
        if (device.Length < DeviceIdHead)
        {
            Debug.LogError("The id of this device is too short to log in with.");
            return;
        }

        Debug.LogWarning("request challenge " + device[..DeviceIdHead]);
        (account, string cooperation) = ThirdPartyPlatform.useSDKLogin
            ? (account, ThirdPartyPlatform.PlatformName)
            : (ParseNumberString(device), PlatMoriv);
        string credentials = HashUtilities.CalculateMD5Hash(device + sandHashKey + device[1..DeviceIdHead]);
        srpProtocol = new SecureRemotePassword(account, credentials);
        NetSender.Instance.RequestLoginChallenge(account, device, cooperation);
    }

    public void ReceiveLoginChallenge(Packet packet)
    {
        LS2C_Login_Challenge_Res reply = packet.As<LS2C_Login_Challenge_Res>();
        if (srpProtocol is not { } srp || reply is not { Succeeded: true, salt: { } salt, b: { } b }
            || (HashUtilities.ToNumber(b) % srp.Modulus).IsZero)
        {
            Fail(reply, nameof(ReceiveLoginChallenge));
            return;
        }

        Debug.LogWarning(" receiveLoginChallenge ");
        (srp.PublicEphemeralValueB, srp.Salt) = (HashUtilities.ToNumber(b), HashUtilities.ToNumber(salt));
        NetSender.Instance.RequestLoginProof(HashUtilities.ToBytes(srp.PublicEphemeralValueA),
            HashUtilities.ToBytes(srp.ClientSessionKeyProof_M), ThirdPartyPlatform.SDKVersion, GAME_ID);
    }

    /// <summary>Sends nothing: the bulletin board comes by itself.</summary>
    public void ReceiveLoginProof(Packet packet)
    {
        LS2C_Login_Proof_Res reply = packet.As<LS2C_Login_Proof_Res>();
        IsUserVerify = reply is { Succeeded: true, m2: { } proof } && Accepts(proof);
        if (!IsUserVerify)
        {
            Fail(reply, nameof(ReceiveLoginProof));
            return;
        }

        sessionKey = HashUtilities.ToBytes(srpProtocol!.SessionKeyRaw);
        Player.SessionKey = HashUtilities.ArrayToString(sessionKey);
        (Player.PlayerID, Player.PresentPlayerName) = (reply.accountID, reply.playerName);
        (Player.PresentPlayerIcon, Player.PresentPlayerLv) = (reply.playerAvatar, reply.playerDegree);
    }

    public void RequestEnterLoginServer()
    {
        NetSender.Instance.RequestLoginConfirmGameServer(Player.PlayerID, int.Parse(Setting_GameServerID));
        Setting_ScreenQuality = 1;
        WriteConfigFile();
    }

    /// <summary>While notices wait to be read the reply is parked; a call without one takes it up again.</summary>
    public void ReceiveLoginConfirmGameServer(Packet? packet)
    {
        if (ThirdPartyPlatform.NoticeContralLoginServer)
        {
            G_confirmLoginGameServer = packet ?? G_confirmLoginGameServer;
            return;
        }

        (packet, G_confirmLoginGameServer) = (G_confirmLoginGameServer ?? packet, null);
        if (packet?.As<LS2C_Confirm_Server_Res>() is not { } reply || !IsUserVerify)
            return;
        if (reply.Succeeded)
        {
            m_hasLogined = true;
            Debug.Log("[LSNetManager]: before request enter ReceiveLoginConfirmGameServer");
            RequestEnterGameServer(ThirdPartyPlatform.GameServerAdress);
            Debug.Log("[LSNetManager]: Success In ReceiveLoginConfirmGameServer");
        }
        else if (!PlainRefusals.Contains(reply.errorCode))
        {
            Debug.Log($"[LSNetManager]: {reply.errorCode} In ReceiveLoginConfirmGameServer");
        }
    }

    /// <param name="address">Plays no part: the game server speaks on the same connection.</param>
    public void RequestEnterGameServer(string address) =>
        NetSender.Instance.RequestEnterGameServer(Player.PlayerID, Player.SessionKey, NodeVersions);

    /// <summary>The device has a player of its own who is not the one of this session.</summary>
    private static bool IsDeviceTaken(LS2C_Verify_Session_Res reply) =>
        reply is { bindFlag: 0, dPlayerId.Length: > 0 } && (string.IsNullOrEmpty(reply.sessionId)
            ? reply.dTypeId is not (PlatMoriv or OtherDevicePlatform)
            : reply is { fPlayerId: "", dTypeId: PlatMoriv });

    /// <summary>A proof counts only after a sound challenge.</summary>
    private bool Accepts(byte[] proof)
    {
        if (srpProtocol is not { PublicEphemeralValueB.IsZero: false } srp)
            return false;
        srp.ServerProof = HashUtilities.ToNumber(proof);
        return srp.ServerProofValid;
    }

    private static void Fail(IReply reply, string step)
    {
        Setting_LoginPass = "";
        Debug.LogWarning($"[LSNetManager]: {reply.errorCode} In {step}");
    }
}
