/*
 * Turns calls from the game into request messages and hands them to the connection. A request
 * method fills a message object from its arguments, the platform and the settings, then passes it
 * with its opcode to the private Send, which wraps both in a Packet. Nothing is returned: answers
 * come in later through PacketManager, which finds their handler by opcode. PacketManager also
 * reads the PacketSequence attributes here by reflection to learn which opcodes are ordered, so
 * the opcode in an attribute must match the one the method sends. The class holds no state between
 * calls.
 */
using qvm;
using static online.GameDefines;
using static online.PacketOpcode;
using Platform = online.ThirdPartyPlatform;

namespace online;

/// <summary>Every request to the servers, one method for each. They go out at the connection's next step.</summary>
public class NetSender
{
    /// <summary>The game server does not look at it.</summary>
    private const int HeartBeatRole = 6;

    /// <summary>
    /// PacketManager's constructor scans the public methods of this instance for attributes, so a
    /// request method made private would lose its ordering without any error.
    /// </summary>
    public static NetSender Instance { get; } = new();

    /// <summary>
    /// Looked up at each use rather than stored, so PacketManager can bind to the sender before a
    /// connection exists.
    /// </summary>
    private static GSNetManager Connection => Globals.Instance.MGSNetManager;

    /// <summary>
    /// PacketManager records an opcode as ordered only when the last argument is true. With false,
    /// as here, the reply is handled as soon as it is received, and an unanswered request is not
    /// kept for sending again.
    /// </summary>
    [PacketSequence(CHANNEL_AND_VERSION_REQ, true, false)]
    public void RequestCheckChannelAndVersion(string channelId, string version, string sdkVersion)
    {
        Debug.Log("send check channelandversion ");
        Send(CHANNEL_AND_VERSION_REQ, new C2LS_Channel_And_Version_Req
        {
            deviceUniqueID = Connection.GetUserMacDevice(),
            channelId = channelId,
            versionNum = version,
            sdkVersion = sdkVersion,
            system = Platform.System,
        }, "checkversion");
    }

    /// <summary>
    /// The flag travels as a number, 1 to bind and 0 otherwise. The server id is parsed from the
    /// current player data with 0 as the fallback argument.
    /// </summary>
    [PacketSequence(VERIFY_SESSION_REQ, true, false)]
    public void RequestTh3PlatformVerifySession(string sessionId, string channel, string sdkVersion, bool binds) =>
        Send(VERIFY_SESSION_REQ, new C2LS_Verify_Session_Req
        {
            deviceUniqueID = Connection.GetUserMacDevice(),
            sessionId = sessionId,
            channelId = channel,
            gameId = GAME_ID,
            pmtChannelId = Platform.ChannelID_Long,
            sdkVersion = sdkVersion,
            system = Platform.System,
            serverId = StrParser.ParseDecInt(LarkinPlayerData.Current.PresentServerID, 0),
            verifyId = Platform.verifyId,
            bindFlag = binds ? 1 : 0,
        }, "reqlogin");

    [PacketSequence(LOGIN_CHALLENGE_REQ, true, false)]
    public void RequestLoginChallenge(string account, string deviceId, string cooperation) =>
        Send(LOGIN_CHALLENGE_REQ, new C2LS_Login_Challenge_Req
        {
            accountName = account,
            deviceUniqueID = deviceId,
            cooperateID = cooperation,
            pmtChannelId = Platform.ChannelID_Long,
        }, "loginsessionone");

    /// <summary>
    /// The server id setting must hold a whole number: int.Parse throws on anything else while the
    /// message is being built, so neither the request nor its analytics event goes out.
    /// </summary>
    [PacketSequence(LOGIN_PROOF_REQ, true, false)]
    public void RequestLoginProof(byte[] a, byte[] m1, string sdkVersion, int gameId) =>
        Send(LOGIN_PROOF_REQ, new C2LS_Login_Proof_Req
        {
            a = a,
            m1 = m1,
            sdkVersion = sdkVersion,
            serverId = int.Parse(Setting_GameServerID),
            gameId = gameId,
        }, "loginsessiontwo");

    [PacketSequence(CONFORM_SERVER_REQ, true, false)]
    public void RequestLoginConfirmGameServer(long accountId, int serverId)
    {
        Debug.Log("[NetSenders]: call  ReceiveLoginConfirmGameServer");
        Send(CONFORM_SERVER_REQ, new C2LS_Confirm_Server_Req
        {
            accountID = accountId,
            serverID = serverId,
            gameId = GAME_ID,
            distributeChannelID = Platform.ChannelId,
        });
    }

    /// <summary>The player's settings keep both until the server refuses them.</summary>
    [PacketSequence(USER_BINDING_REQ, true, false)]
    public void RequestUserBinding(string account, string password)
    {
        (Setting_LoginName, Setting_LoginPass) = (account, password);
        // The configured text is appended after the password before hashing, so changing that text
        // or the order changes every hash sent.
        Send(USER_BINDING_REQ, new C2LS_Account_Bind_Req
        {
            accountName = account,
            password = HashUtilities.CalculateMD5Hash(password + Settings.Current.Online.Protocol.BindingText),
            deviceUniqueID = Connection.M_udid,
            cooperateID = PlatformQX,
        });
    }

    [PacketSequence(USER_UNBINDING_REQ, true, false)]
    public void RequestUserUnbinding(string account)
    {
        // Read once, so that both fields carry the same value when an empty account name is
        // replaced by the device id. A null account throws here instead of falling back.
        string device = Connection.GetUserMacDevice();
        Send(USER_UNBINDING_REQ, new C2LS_Account_Unbind_Req
        {
            accountName = account.Length > 0 ? account : device,
            deviceUniqueID = device,
            cooperateID = PlatformQX,
        });
    }

    /// <summary>
    /// Unordered on purpose of the queue's rule: PacketManager.Update looks only for the reply to
    /// the oldest ordered request, so an ordered reconnection would wait behind the very requests
    /// that are to be sent again after it.
    /// </summary>
    [PacketSequence(C2GS_RECONNECT_REQ, true, false)]
    public void RequestReConnectGameServer(long roleId) =>
        Send(C2GS_RECONNECT_REQ, new C2GS_Reconnection_Req { roleId = roleId });

    [PacketSequence(Check_Player_Name_Req, true, false)]
    public void RequestCheckRandomNameRepeat(string name) =>
        Send(Check_Player_Name_Req, new C2GS_Check_Player_Name_Req { roleName = name });

    /// <param name="countryId">Is not sent.</param>
    [PacketSequence(C2GS_CREATE_ROLE_REQ, true, true)]
    public void RequestCreatePlayer(string name, int gender, int countryId, string avatar) =>
        Send(C2GS_CREATE_ROLE_REQ, new C2GS_Create_Player_Req
        {
            deviceToken = Platform.DeviceToken,
            roleName = name,
            roleAvatar = avatar,
            roleSex = gender,
        });

    /// <param name="sessionKey">Is not sent: the cipher shows that the client has it.</param>
    [PacketSequence(C2GS_LOGIN_GAME_SERVER_REQ, true, true)]
    public void RequestEnterGameServer(long roleId, string sessionKey, IEnumerable<string> nodeVersions)
    {
        Debug.Log("[NetSender]: RequestEnterGameServer Begin send");
        var request = new C2GS_Enter_Game_Req { roleId = roleId, gameId = GAME_ID, deviceToken = Platform.DeviceToken };
        // The id is the list's size before the addition, so the order of the versions matters:
        // from an empty list, "a" and "b" become nodes 0 and 1.
        foreach (string version in nodeVersions)
            request.nodeList.Add(new() { nodeId = request.nodeList.Count, version = version });
        Debug.Log("[NetSender]: RequestEnterGameServer req.deviceModel is " + request.deviceModel);
        // This opcode is ordered, so PacketManager.RequestPacket queues the Packet object itself
        // until its reply is handled. Fill the request completely before this call, since a
        // reconnection sends that same object again.
        Send(C2GS_LOGIN_GAME_SERVER_REQ, request);
        Debug.Log("[NetSender]: RequestEnterGameServer End send");
    }

    /// <summary>
    /// Without an attribute the opcode is missing from PacketManager's ordered table, which counts
    /// as unordered, so a lost heartbeat never holds up other replies.
    /// </summary>
    public void RequestHeartBeat() => Send(C2GS_HEARTBEAT_REQ, new C2GS_Heartbeat_Req { roleId = HeartBeatRole });

    [PacketSequence(C2GS_OSS_GET_BUCKET_KEY_REQ, true, false)]
    public void RequestOssKey(int keyType) =>
        Send(C2GS_OSS_GET_BUCKET_KEY_REQ, new C2GS_OSS_Get_Bucket_Key_Req { keyType = keyType });

    [PacketSequence(C2GS_OSS_GET_BUCKET_REQ, true, false)]
    public void RequestGetScordList() => Send(C2GS_OSS_GET_BUCKET_REQ, new C2GS_OSS_Get_Bucket_Req());

    /// <summary>
    /// Carries only the name, key, gold and time of a save, not its contents.
    /// </summary>
    [PacketSequence(C2GS_OSS_PUT_BUCKET_REQ, true, false)]
    public void RequestSaveScord(string fileName, string objectKey, long gold, string saveTime) => Send(C2GS_OSS_PUT_BUCKET_REQ,
        new C2GS_OSS_Put_Bucket_Req { fname = fileName, objKey = objectKey, gold = gold, saveTime = saveTime });

    [PacketSequence(C2GS_OSS_NOTIFY_End_REQ, true, false)]
    public void RequestCheckSaveResult(int operateId, int result, string md5) =>
        Send(C2GS_OSS_NOTIFY_End_REQ, new C2GS_OSS_Notify_End_Req { operateId = operateId, result = result, md5 = md5 });

    [PacketSequence(C2GS_OSS_DEL_BUCKET_REQ, true, false)]
    public void RequestDelScord(int operateId) =>
        Send(C2GS_OSS_DEL_BUCKET_REQ, new C2GS_OSS_Del_Bucket_Req { operateId = operateId });

    // This game has no expeditions, and its server no opcodes for them.
    public void Explore_Start_Req() { }
    public void Explore_Manual_Req() { }
    public void Explore_Auto_Req(int startId, int endId) { }
    public void Explore_Skip_Req() { }
    public void Explore_Skip_Cost_Req() { }
    public void Explore_Refresh_Req() { }

    /// <summary>
    /// The event is reported after the connection has taken the packet, so an exception there
    /// leaves it unreported; null means no event. Requests repeated by
    /// PacketManager.SendCacheRequestQueue go straight to the connection and are not reported a
    /// second time.
    /// </summary>
    private static void Send(PacketOpcode opcode, object message, string? analyticsEvent = null)
    {
        Connection.Send(new Packet(opcode, message));
        if (analyticsEvent is not null)
            TalkingDataGA.QX_Event(analyticsEvent);
    }
}
