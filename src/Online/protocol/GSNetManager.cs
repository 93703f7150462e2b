using qvm;

namespace online;

/// <summary>The one connection, first to the login server and then to the game server. Inside the game server the lengths of
/// frames are enciphered, and a heartbeat finds out when the server has gone silent.</summary>
public partial class GSNetManager : NetManager
{
    public static readonly int RECONNECT_FAIL_LIMIT = 2;

    /// <summary>In place of this heartbeat without an answer, the connection is made anew.</summary>
    public static readonly int HB_SEND_FAIL_LIMIT = 3;

    public static readonly float HB_SEND_INTERVAL = 10;

    private float hbIntervalTimer;
    private int hbSendCount;
    private bool canGetNextMessage = true;

    public GSNetManager() => m_sequencePacket = true;

    public enum GSLoginState { LatestLogin = 1, OnceLogin, NeverLogin }

    public enum GSRecommendState { Recommend = 1, NotRecommend }

    /// <summary>The game server has been entered, on this connection or on one that <see cref="NetManager.Disconnect"/> ended.
    /// </summary>
    public bool HasEnterGS { get; set; }

    public LS2C_Login_Proof_Res.LoginGameServer? CurrGameServer { get; set; }

    public List<LS2C_Login_Proof_Res.LoginGameServer>? AllGameServers { get; set; }

    /// <summary>Names this device to the servers; empty until somebody has asked for it. It works as a password.</summary>
    public string M_udid { get; private set; } = "";

    public void SetUserMacDerivce(string deviceId) => M_udid = deviceId;

    public string GetUserMacDevice() => M_udid.Length > 0 ? M_udid : M_udid = InstallationSecret.DeviceId;

    /// <summary>The game server has taken the client in.</summary>
    public void StartCrypt()
    {
        SwitchCipherOn();
        HasEnterGS = canGetNextMessage = true;
    }

    public void RequestHeartBeat()
    {
        hbSendCount += (int)(hbIntervalTimer / HB_SEND_INTERVAL);
        if (hbSendCount >= HB_SEND_FAIL_LIMIT)
        {
            ReconnectServer();
            Debug.Log("[HeartBeat:]The net connect is lost. will try reconnect the net.");
        }
        else if (State != ConnectionState.ConnectFailed)
        {
            NetSender.Instance.RequestHeartBeat();
        }
    }

    public void ReceiveHeartBeat() => hbSendCount = 0;

    /// <summary>The game never waits for the servers, so no wait is shown.</summary>
    public void ShowNetWait(PacketOpcode code)
    {
    }

    /// <inheritdoc cref="ShowNetWait"/>
    public void HideNetWait(PacketOpcode code)
    {
    }

    public override void ReconnectServer()
    {
        (hbSendCount, HasEnterGS) = (0, false);
        base.ReconnectServer();
    }

    protected override void ReconnectDoneProc(ConnectionState state)
    {
        if (state == ConnectionState.Connected)
        {
            reconnectCount = 0;
            NetSender.Instance.RequestReConnectGameServer(Player.PlayerID);
            Debug.Log("[Reconnect:]Try reconnect game server is successful.");
        }
        else if (state != ConnectionState.Connecting)
        {
            if (++reconnectCount % RECONNECT_FAIL_LIMIT == 0)
                Debug.Log("[Reconnect:]The connect time is too long. please quit game.");
            Globals.Instance.Is_NextFlagRestart = true;
            Debug.Log("[Reconnect:]The connect request is failed.");
        }

        Debug.Log("[Reconnect:]Try reconnect game server count is " + reconnectCount);
    }

    protected override void OnFixedStep()
    {
        if (m_hasLogined && IsValidate() && Connected && HasEnterGS)
            CountToHeartBeat();
        base.OnFixedStep();
    }

    protected override void OnEncrypt(byte[] frame)
    {
        if (isEncryptProtol)
            packetCrypt!.Encrypt(frame, 0, FrameHeader.LengthSize);
    }

    protected override void OnDecrypt(byte[] header)
    {
        if (isEncryptProtol)
            packetCrypt!.Decrypt(header, 0, FrameHeader.LengthSize);
    }

    protected override bool BeCanGetNextMessage() => canGetNextMessage;

    protected override void OnPacket(Packet packet)
    {
        // This reply is handled at the end of the step, but the very next frame is enciphered.
        if (packet.m_object is GS2C_Enter_Game_Res { Succeeded: true })
            SwitchCipherOn();
        base.OnPacket(packet);
    }

    private void CountToHeartBeat()
    {
        if (hbIntervalTimer < HB_SEND_INTERVAL)
        {
            hbIntervalTimer += StepSeconds;
            return;
        }

        RequestHeartBeat();
        hbIntervalTimer = 0;
    }

    private void SwitchCipherOn()
    {
        if (isEncryptProtol)
            return;
        packetCrypt ??= new PacketCrypt(
            sessionKey ?? throw new System.IO.InvalidDataException("The server takes up a session that was never proved."));
        isEncryptProtol = true;
        // Requests that went out before now will not be answered any more.
        LarkinData.KeepNewestUploads(CountUnsent(PacketOpcode.C2GS_OSS_PUT_BUCKET_REQ));
    }
}
