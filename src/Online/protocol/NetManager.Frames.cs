using System.IO;
using System.Net.Sockets;
using qvm;
using Stopwatch = System.Diagnostics.Stopwatch;

namespace online;

/// <content>Frames in and out. A step in which nothing has come neither waits nor allocates.</content>
public abstract partial class NetManager
{
    /// <summary>The longest body that is accepted.</summary>
    public static readonly int MAX_PACKET_SIZE = 102400;

    private const int FramesInAStep = 6;
    private const int MostReceiveCalls = 1024;

    protected readonly List<Packet> m_pendingSendQueue = [];

    private readonly Dictionary<PacketOpcode, RevCallBack> revCallBackDic = [];
    private byte[] header_ = [];
    private MemoryStream body_ = new();

    /// <summary>When the running step began to read, by the machine's own clock.</summary>
    private long readingSince_;

    /// <summary>How long one step waits, all told, for the rest of frames that have begun. The game stands still meanwhile.
    /// </summary>
    internal TimeSpan Patience { get; set; } = TimeSpan.FromSeconds(5);

    /// <param name="callback">Hears every reply with this opcode from now on, after its handler.</param>
    public void Send(Packet packet, RevCallBack? callback = null)
    {
        SendPacket(packet);
        if (m_sequencePacket)
            PacketManager.Instance.RequestPacket(packet);
        if (callback is not null)
            revCallBackDic[packet.m_packetType] = callback;
    }

    /// <summary>Lists a packet for the next step; a reconnection goes before all others.</summary>
    public void SendPacket(Packet packet)
    {
        if (PacketManager.ShowHideRadarOpcode.Contains(packet.m_packetType))
            Globals.Instance.MGSNetManager.ShowNetWait(packet.m_packetType);
        if (packet.m_packetType == PacketOpcode.C2GS_RECONNECT_REQ)
        {
            m_pendingSendQueue.Insert(0, packet);
            return;
        }

        Debug.Log("sendmsg add " + m_pendingSendQueue.Count);
        m_pendingSendQueue.Add(packet);
    }

    /// <summary>How many requests of a kind wait to be sent.</summary>
    public int CountUnsent(PacketOpcode opcode)
    {
        int count = 0;
        foreach (Packet packet in m_pendingSendQueue)
            count += packet.m_packetType == opcode ? 1 : 0;
        return count;
    }

    public void StartReceiveIE() => header_ = new byte[FrameHeader.Size];

    public void StartSendIE() => body_ = new MemoryStream();

    /// <summary>Reads one frame, if one has begun.</summary>
    public void StartReceive() => Guarded(static net => net.Receive(1));

    /// <summary>Sends one waiting packet.</summary>
    public void StartSend() => Guarded(static net => net.SendNext());

    protected abstract void OnEncrypt(byte[] frame);

    protected abstract void OnDecrypt(byte[] header);

    /// <summary>False leaves the next frame in the socket.</summary>
    protected abstract bool BeCanGetNextMessage();

    protected virtual void OnPacket(Packet packet)
    {
        Debug.Log("Receive Packet: " + packet.m_packetType);
        if (m_sequencePacket)
            PacketManager.Instance.ReceivePacket(packet);
        else
            PacketManager.Instance.HandlePacket(packet);
    }

    private bool IsOpen => Connected && m_socket is not null;

    private void Exchange() => Guarded(static net =>
    {
        net.Receive(FramesInAStep);
        while (net.SendNext())
        {
        }

        if (net.m_sequencePacket)
            PacketManager.Instance.Update();
    });

    /// <summary>Whatever goes wrong ends the connection; the timer then makes a new one.</summary>
    private void Guarded(Action<NetManager> work)
    {
        try
        {
            work(this);
        }
        catch (Exception error)
        {
            State = ConnectionState.NotConnect;
            m_socket?.Close();
            Globals.Instance.MGSNetManager.ShowNetWait(PacketOpcode.NETWORK_CHECK_CONNECT);
            if (error is SocketException or EndOfStreamException)
                XJDebug.LogWarning("The connection is lost: " + error.Message);
            else
                XJDebug.LogError(error.ToString());
            Debug.Log("ConnectionState.NotConnect", State);
        }
    }

    private void Receive(int mostFrames)
    {
        readingSince_ = Stopwatch.GetTimestamp();
        for (int i = 0; i < mostFrames && IsOpen && m_socket!.Poll(1, SelectMode.SelectRead) && BeCanGetNextMessage(); i++)
            ReceiveFrame();
    }

    private void ReceiveFrame()
    {
        ForceReadByte(header_);
        OnDecrypt(header_);
        var header = FrameHeader.Read(header_);
        if (!header.IsBelievable)
        {
            // Nobody knows where the next frame begins, and the cipher may be out of step.
            Globals.Instance.Is_NextFlagRestart = true;
            throw new InvalidDataException($"A frame with a body of {header.BodyLength} bytes");
        }

        byte[] body = new byte[header.BodyLength];
        ForceReadByte(body);
        if (Packet.Parse(header.Opcode, new MemoryStream(body)) is not { } packet)
        {
            Debug.LogError($"Unhandler Opcode:0x{(int)header.Opcode:X4}");
            return;
        }

        OnPacket(packet);
        revCallBackDic.GetValueOrDefault(header.Opcode)?.Invoke();
    }

    /// <summary>Fills the buffer or fails. A socket whose peer has hung up is readable, and gives nothing.</summary>
    private void ForceReadByte(byte[] buffer)
    {
        for (int offset = 0, calls = 0; offset < buffer.Length; calls++)
        {
            if (calls == MostReceiveCalls)
            {
                throw new EndOfStreamException(
                    $"ForceReadByte 1024 Close this socket! Current Length need read<{buffer.Length}> has been read<{offset}>");
            }

            TimeSpan left = Patience - Stopwatch.GetElapsedTime(readingSince_);
            if (!m_socket!.Poll(left > TimeSpan.Zero ? left : TimeSpan.Zero, SelectMode.SelectRead))
                throw new EndOfStreamException("The server stopped inside a frame.");
            int count = m_socket.Receive(buffer.AsSpan(offset));
            offset += count > 0 ? count : throw new EndOfStreamException("The server has hung up.");
        }
    }

    /// <summary>False when no more is to go in this step. What follows a reconnection has to wait for the new cipher.</summary>
    private bool SendNext()
    {
        if (!IsOpen || m_pendingSendQueue.Count == 0)
            return false;
        Packet packet = m_pendingSendQueue[0];
        m_pendingSendQueue.RemoveAt(0);
        if (PacketManager.Instance.GetSerializerType(packet.m_object) is null)
        {
            Debug.Log("The Protobuf serializer is error!");
            return false;
        }

        body_.SetLength(0);
        new MySerialize1().Encode(packet.m_object!, body_);
        byte[] frame = new FrameHeader(packet.m_packetType, (int)body_.Length).MakeFrame();
        OnEncrypt(frame);
        if (packet.m_packetType == PacketOpcode.C2GS_LOGIN_GAME_SERVER_REQ)
            Debug.Log("[NetManager]: Prepare send the login packet 3");
        body_.GetBuffer().AsSpan(0, (int)body_.Length).CopyTo(frame.AsSpan(FrameHeader.Size));
        if (m_socket!.Send(frame) < frame.Length)
            throw new EndOfStreamException("The server takes no more.");
        if (packet.m_packetType == PacketOpcode.C2GS_RECONNECT_REQ)
            return false;
        Debug.Log("sending...");
        return true;
    }
}
