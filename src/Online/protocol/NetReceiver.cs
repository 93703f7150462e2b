/*
 * Turns the servers' parsed messages into changes of the client's state. The attribute on a
 * handler ties it to an opcode and a reply type, and the packets reach it through PacketManager.
 * Replies of the login stages are mostly passed on to GSNetManager, which keeps the connection.
 * Once the game server lets the player in, the handlers drive the rest themselves: the role is
 * stored, storage keys are requested, their arrival asks for the list of saves, and that list's
 * reply sets GameDefines.loginFinish.
 */
using qvm;
using static online.PacketOpcode;

namespace online;

/// <summary>Every reply and push of the servers, one handler for each.</summary>
public class NetReceiver : Singleton<NetReceiver>
{
    private readonly NetReceiverPublisher mPublisher = new();

    /// <summary>
    /// Looked up at each use, so a handler acts on the manager that Globals holds at that moment.
    /// </summary>
    private static GSNetManager Connection => Globals.Instance.MGSNetManager;

    private static OssManager Cloud => Globals.Instance.MOssManager;

    [PacketHandler(CHANNEL_AND_VERSION_RES, typeof(LS2C_Channel_And_Version_Res))]
    public void ReceiveCheckChannelAndVersion(Packet packet)
    {
        TalkingDataGA.QX_Event("checkversionsucess");
        Connection.ReceiveCheckChannelAndVersion(packet);
    }

    [PacketHandler(VERIFY_SESSION_RES, typeof(LS2C_Verify_Session_Res))]
    public void ReceiveTh3PlatformVerifySession(Packet packet)
    {
        if (Succeeded(packet))
            TalkingDataGA.QX_Event("reqloginsucess");
        // Passed on after a failure too; only the statistics event depends on the code.
        Connection.ReceiveTh3PlatformVerifySession(packet);
    }

    [PacketHandler(LOGIN_CHALLENGE_RES, typeof(LS2C_Login_Challenge_Res))]
    public void ReceiveLoginChallenge(Packet packet)
    {
        TalkingDataGA.QX_Event("loginsessionone_sucess");
        Connection.ReceiveLoginChallenge(packet);
    }

    [PacketHandler(LOGIN_PROOF_RES, typeof(LS2C_Login_Proof_Res))]
    public void ReceiveLoginProof(Packet packet)
    {
        TalkingDataGA.QX_Event("loginsessiontwo_sucess");
        Connection.ReceiveLoginProof(packet);
    }

    /// <summary>A server whose proof was wrong neither speaks to the player nor moves the login on.</summary>
    [PacketHandler(ALL_GAME_BULLETIN_BOARD, typeof(LS2C_Login_Game_Notify_Res))]
    public void ReceiveLoginAnnouncement(Packet packet)
    {
        Debug.Log("NoticeInfo____" + packet.As<IReply>().errorCode);
        if (!Connection.IsUserVerify)
            return;
        if (packet.As<LS2C_Login_Game_Notify_Res>() is { Succeeded: true } board)
        {
            NoticeBoard.Instance.Post(
                board.bulletins.ConvertAll(one => new NoticeInfo(one.title, one.content, one.linkUrl, one.linkModelId)));
            ThirdPartyPlatform.NoticeContralLoginServer = true;
        }

        // Reached after a failed reply as well, so a board that could not be fetched does not hold
        // up the login.
        Connection.RequestEnterLoginServer();
    }

    [PacketHandler(CONFORM_SERVER_RES, typeof(LS2C_Confirm_Server_Res))]
    public void ReceiveLoginConfirmGameServer(Packet packet) => Connection.ReceiveLoginConfirmGameServer(packet);

    [PacketHandler(USER_BINDING_RES, typeof(LS2C_Account_Bind_Res))]
    public void ReceiveUserBinding(Packet packet)
    {
        // A refused binding clears the stored name and password; an accepted one leaves them for
        // later use.
        if (!Succeeded(packet))
            GameDefines.Setting_LoginName = GameDefines.Setting_LoginPass = "";
    }

    [PacketHandler(USER_UNBINDING_RES, typeof(LS2C_Account_Unbind_Res))]
    public void ReceiveUserUnbinding(Packet packet)
    {
        // The reverse of binding: here success clears the stored login, and a refusal keeps it.
        if (Succeeded(packet))
            GameDefines.Setting_LoginName = GameDefines.Setting_LoginPass = "";
    }

    [PacketHandler(GS2C_RECONNECT_RES, typeof(GS2C_Reconnection_Res))]
    public void ReceiveReConnectGameServer(Packet packet)
    {
        if (Succeeded(packet))
        {
            // ReconnectServer dropped the old cipher through Disconnect, so this builds a new one
            // from the session key and throws if there is none. It comes before the cached
            // requests because their frame lengths have to be enciphered.
            Connection.StartCrypt();
            PacketManager.Instance.SendCacheRequestQueue();
            Debug.Log("Reconnect the game server successful.");
        }
        else if (packet.As<IReply>().Code == PacketErrorCode.INVALID_CLIENT_PARAMETER)
        {
            // Only this code asks for a restart; other failures change nothing here.
            Globals.Instance.Is_NextFlagRestart = true;
        }
    }

    [PacketHandler(GS2C_CREATE_ROLE_RES, typeof(GS2C_Create_Player_Res))]
    public void ReceiverCreatePlayer(Packet packet)
    {
        if (!Succeeded(packet))
        {
            Debug.LogError("reguest error");
        }
        else if (packet.As<GS2C_Create_Player_Res>().playerRole is { } role)
        {
            LarkinPlayerData player = LarkinPlayerData.Current;
            // Has to precede the event, which reports the PlayerID set here. Name and level come
            // from BasicData, which this call does not touch.
            player.UpdateFromServerData(role);
            TalkingDataGA.TalkingDataCreatRole($"{player.PlayerID}", player.BasicData.Name, $"{player.BasicData.LevelRole}");
        }
    }

    [PacketHandler(GS2C_LOGIN_GAME_SERVER_RES, typeof(GS2C_Enter_Game_Res))]
    public void ReceiveEnterGameServer(Packet packet)
    {
        if (packet.As<GS2C_Enter_Game_Res>() is not { Succeeded: true } reply)
            return;
        // GSNetManager.OnPacket already switched the cipher on when this frame was read, so the
        // switch inside returns at once. What this call adds is HasEnterGS, without which no
        // heartbeat is counted.
        Connection.StartCrypt();
        Debug.Log("[NetReceiver]: Success In ReceiveEnterGameServer");
        if (reply.isFirst)
        {
            GameStatusManager.Instance.SetGameState(GameState.GAME_STATE_ROLE_CREATE);
        }
        else if (reply.playerRole is { } role)
        {
            // Also sets the clock offset. If currTime is 1000 when the program has run for 40
            // seconds, Fixedtime becomes 960; at 50 seconds, GetTime(1100) then gives 1100 - 50 -
            // 960 = 90 seconds to go.
            LarkinPlayerData.Current.UpdateFromServerData(role);
            NetSender.Instance.RequestOssKey(OssManager.BothKeys);
            Debug.Log("[NetReceiver]:  Request this player necessary data 0.1");
        }
    }

    [PacketHandler(GS2C_HEARTBEAT_RES, typeof(GS2C_Heartbeat_Res))]
    public void ReceiveHeartBeat(Packet packet)
    {
        // A failed answer does not reset the count, so it weighs as much as silence. After two
        // beats without a reset, the third one due reconnects instead of sending.
        if (!Succeeded(packet))
            return;
        Debug.Log("Receive the heart beat successful.");
        Connection.ReceiveHeartBeat();
    }

    /// <summary>
    /// The flag is only ever raised here: a reply without success leaves a restart that was already
    /// asked for in place.
    /// </summary>
    [PacketHandler(GS2C_MANAGER_KICK_OUT, typeof(GS2C_Manager_Kick_Out_Res))]
    public void ReceiverManagerKickout(Packet packet) => Globals.Instance.Is_NextFlagRestart |= Succeeded(packet);

    [PacketHandler(GS2C_MULTIPLE_LOGIN, typeof(GS2C_Multiple_Login_Res))]
    public void OnMultiplePlayerLogin(Packet packet) => GameDefines.isMultiPlayerLogin |= Succeeded(packet);

    [PacketHandler(GS2C_OSS_GET_BUCKET_KEY_RES, typeof(GS2C_OSS_Get_Bucket_Key_Res))]
    public void ReceiveBucketKey(Packet packet)
    {
        if (packet.As<GS2C_OSS_Get_Bucket_Key_Res>() is not { Succeeded: true } reply)
            return;
        Cloud.ResetTimer();
        foreach (GS2C_OSS_Get_Bucket_Key_Res.UserBucketKey key in reply.userBucketKeys)
        {
            // Upload and download keys are kept apart, and a key of another type is passed over.
            if (key.keyType == (int)ossType.upload)
                Cloud.UpdateUpLoadOssStru(key.accessKeyId, key.accessKeySecret, key.securityToken);
            else if (key.keyType == (int)ossType.download)
                Cloud.UpdateDownLoadOssStru(key.accessKeyId, key.accessKeySecret, key.securityToken);
        }

        // Asked once, after the loop, even if the reply held no key of either type.
        NetSender.Instance.RequestGetScordList();
    }

    /// <summary>The end of the login, whatever the code.</summary>
    [PacketHandler(GS2C_OSS_GET_BUCKET_RES, typeof(GS2C_OSS_Get_Bucket_Res))]
    public void ReceiveGetScord(Packet packet)
    {
        // A failed reply counts as an empty list, so nothing is added and the flag below is still
        // set.
        foreach (GS2C_OSS_Get_Bucket_Res.UserBucket slot in
            Succeeded(packet) ? packet.As<GS2C_OSS_Get_Bucket_Res>().userBuckets : [])
        {
            TalkingDataGA.QX_Event($"ossgetbucket_{slot.fname}_{slot.gold}");
            Cloud.UpdateScordDic(slot.operateId, slot.objKey, slot.bucket, slot.gold, slot.fname, slot.saveTime, slot.md5);
        }

        GameDefines.loginFinish = true;
    }

    [PacketHandler(GS2C_OSS_PUT_BUCKET_RES, typeof(GS2C_OSS_Put_Bucket_Res))]
    public void ReceivePutBucket(Packet packet)
    {
        // A refusal is taken to concern the oldest waiting upload, so uploads must stay in the
        // order of their requests. That is why GSNetManager, when it switches the cipher on, trims
        // them to the requests still unsent: the earlier ones get no answer, and a leftover would
        // be removed in place of the refused one.
        if (packet.As<GS2C_OSS_Put_Bucket_Res>() is { Succeeded: true } reply)
            mPublisher.Notify(NetReceiverPublisher.SERVER_ALLOW_PUT_TO_OSS, reply.operateId, reply.bucket, reply.objKey);
        else
            LarkinData.TakeOldestUpload();
    }

    [PacketHandler(GS2C_OSS_DEL_BUCKET_RES, typeof(GS2C_OSS_Del_Bucket_Res))]
    public void ReceiveDelScordResult(Packet packet)
    {
        // The score goes only once the server confirms; after a refusal it stays listed.
        if (packet.As<GS2C_OSS_Del_Bucket_Res>() is { Succeeded: true } reply)
            Cloud.DelOneScore(reply.operateId);
    }

    // Known, so that they are no error, and kept by the GameDataManager; nothing follows from them.

    [PacketHandler(Check_Player_Name_Res, typeof(GS2C_Check_Player_Name_Res))]
    public void ReceiveCheckPlayerName(Packet packet) { }

    [PacketHandler(GS2C_OSS_NOTIFY_End_RES, typeof(GS2C_OSS_Notify_End_Res))]
    public void ReceiveSaveCheckResult(Packet packet) { }

    [PacketHandler(GS2C_PLAYER_ROLE, typeof(Send_Player_Role))]
    public void Receiveplayerrole(Packet packet) { }

    [PacketHandler(GS2C_PLAYER_WEALTH, typeof(Send_Player_Wealth))]
    public void Receiveplayerwealth(Packet packet) { }

    /// <summary>
    /// Reads the code through IReply, so it serves replies of different types; the packet's body
    /// has to be one.
    /// </summary>
    private static bool Succeeded(Packet packet) => packet.As<IReply>().Succeeded;
}

/// <summary>
/// Lets ReceivePutBucket announce a granted upload without knowing who carries it out. Subscribers
/// depend on the order of the arguments.
/// </summary>
public class NetReceiverPublisher : EventManager.Publisher
{
    public const string NAME = "NetReceiver";

    /// <summary>With the operation's id, the bucket and the object's key.</summary>
    public const string SERVER_ALLOW_PUT_TO_OSS = "ServerAllowPutToOss";

    public override string Name => NAME;
}

public class NetRewardPackagePublisher : EventManager.Publisher
{
    public override string Name => "NetRewardPackage";
}
