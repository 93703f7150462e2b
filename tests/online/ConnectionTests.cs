/*
 * Plays the server with a bare TcpListener and checks byte for byte what Connection sends and how
 * it takes what comes back. The constructor connects and sends a heartbeat request whose callback
 * counts in heartbeats_, so a test starts with a live connection and can see from the count when
 * its frames were handled. Scene.FixedStep sends and reads, Accept takes a new connection, and
 * StepAndRead returns what one step sent. A frame is a four-byte length that includes the six
 * header bytes, a two-byte opcode, both low byte first, and the body.
 */
using System.Linq;
using System.Net;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Threading.Tasks;
using Engine.Scenes;
using online;
using Org.BouncyCastle.Crypto.Engines;
using Org.BouncyCastle.Crypto.Parameters;
using qvm;
using Xunit;
using static online.PacketOpcode;
using static Tests.online.OnlineEdition;

namespace Tests.online;

/// <summary>Frames, order and reconnection, against a bare socket that the test writes to.</summary>
public sealed class ConnectionTests : ShellTest
{
    /// <summary>
    /// Field initialisers run before the base constructor, so the edition is in place when
    /// ShellTest's constructor runs.
    /// </summary>
    private readonly OnlineEdition edition_ = new(OnlineMode.Off);
    /// <summary>
    /// Port 0 lets the system choose a free port, which can be read after Start.
    /// </summary>
    private readonly TcpListener listener_ = new(IPAddress.Loopback, 0);
    private readonly int port_;
    private Socket peer_ = null!;
    private int heartbeats_;

    public ConnectionTests()
    {
        Frames();
        listener_.Start();
        port_ = ((IPEndPoint)listener_.LocalEndpoint).Port;
        Connection.BeginConnect("127.0.0.1", port_, null);
        Accept();
        // The callback stays in force after the first reply and counts later heartbeats too.
        Connection.Send(new Packet(C2GS_HEARTBEAT_REQ, new C2GS_Heartbeat_Req { roleId = 6 }), () => heartbeats_++);
        // This is length 8, opcode 0x1007 and the body 08 06 for role 6.
        Assert.Equal("0800000007100806", StepAndRead(8));
    }

    private static byte[] Heartbeat => Frame(GS2C_HEARTBEAT_RES, new GS2C_Heartbeat_Res { errorCode = 10000 });

    public override void Dispose()
    {
        base.Dispose();
        peer_.Dispose();
        listener_.Dispose();
        edition_.Dispose();
    }

    [Fact]
    public void AStepReadsSixFramesAndAnIdleOneLeavesNoGarbage()
    {
        peer_.Send([.. Enumerable.Repeat(Heartbeat, 7).SelectMany(frame => frame)]);
        Await(() => heartbeats_ > 0);
        // A step takes six frames at most, so the seventh waits for the next one.
        Assert.Equal(6, heartbeats_);
        Scene.FixedStep();
        Assert.Equal(7, heartbeats_);
        Assert.Equal(0, Garbage.Of(Scene.FixedStep));
    }

    [Fact]
    public async Task TheLongestBodyIsWaitedForAndAStrangeOpcodeIsPassedOver()
    {
        LoggedErrors.Expect("Unhandler Opcode:0x1000");
        byte[] longest = new FrameHeader(NETWORK_CHECK_CONNECT, 102400).MakeFrame();
        // The top bit of the length must not count: the body still has 102400 bytes.
        longest[3] |= 0x80;
        // The cut lies inside the body, so the frame has to be put together from several reads.
        // The heartbeat behind it shows that the body was skipped to its exact end.
        peer_.Send(longest[..10]);
        Task rest = Task.Delay(50).ContinueWith(_ => peer_.Send([.. longest[10..], .. Heartbeat]));
        Await(() => heartbeats_ == 1);
        await rest;
    }

    /// <summary>
    /// Lengths out of range ask for a restart: 6 leaves a body of 0 bytes, and 07 90 01 00 is
    /// 102407, a body of 102401. In the third row two of nine bytes are missing. In the last one 08
    /// FF begins a number that does not end, so the message cannot be read.
    /// </summary>
    [Theory]
    [InlineData("", true, false, "hung up")]
    [InlineData("090000", true, false, "hung up")]
    [InlineData("09000000071008", false, false, "inside a frame")]
    [InlineData("060000000710", false, true, "0 bytes")]
    [InlineData("079001000710", false, true, "102401 bytes")]
    [InlineData("080000000710" + "08FF", false, false, "No GS2C_Heartbeat_Res")]
    public void ABadPeerCostsTheConnectionAndTheNextOneBeginsWithTheReconnection(
        string sent, bool closes, bool restart, string why)
    {
        LoggedErrors.Expect(why);
        // An incomplete frame is given up after 50 ms. Where the peer hangs up the patience is
        // long, so that it is not what ends the connection.
        Connection.Patience = TimeSpan.FromMilliseconds(closes ? 5000 : 50);
        peer_.Send(Convert.FromHexString(sent));
        if (closes)
            peer_.Close();
        Await(() => !Connection.Connected);
        Assert.Contains(TakeLog(), line => line.Contains(why));
        Assert.Equal(restart, Globals.Instance.Is_NextFlagRestart);

        NetSender.Instance.RequestGetScordList();
        NetSender.Instance.RequestDelScord(3);
        // After four seconds there is still no new attempt; the step that follows makes it.
        Pass(4);
        Assert.Equal(ConnectionState.NotConnect, Connection.State);
        Scene.FixedStep();
        Accept();
        // The reconnection goes out alone. The two waiting requests follow in the next step, in
        // the order in which they were made.
        Assert.Equal("0800000006100800", StepAndRead(8));
        Assert.Equal("060000000220" + "0800000003200803", StepAndRead(14));
    }

    [Fact]
    public void ARefusalIsReportedAfterTenSecondsAndTriedAgainUntilDisconnect()
    {
        listener_.Stop();
        var heard = new List<ConnectionState>();
        Connection.Disconnect();
        Connection.BeginConnect("127.0.0.1", port_, heard.Add);
        Pass(9);
        Assert.Empty(heard);
        Pass(2);
        // The first report comes between 9 and 11 seconds. The second has come by 26 and also asks
        // for a restart, and after Disconnect forty seconds bring no third.
        Assert.Equal((ConnectionState.ConnectFailed, false), (Assert.Single(heard), Globals.Instance.Is_NextFlagRestart));
        Pass(15);
        Assert.Equal((2, true), (heard.Count, Globals.Instance.Is_NextFlagRestart));
        Connection.Disconnect();
        Pass(40);
        Assert.Equal((2, false), (heard.Count, Connection.IsValidate()));
    }

    [Fact]
    public void OfTwoLoginsAtOnceOnlyTheSecondSpeaks()
    {
        (ThirdPartyPlatform.LoginAdress, ThirdPartyPlatform.Port) = ("localhost", port_);
        ThirdPartyPlatform.OnLogin(true, "");
        ThirdPartyPlatform.OnLogin(true, "");
        // The system completes connections that wait in the listener's queue, so no Accept is
        // needed here.
        FramesUntil(() => Connection.Connected);
        Frames(5);
        Assert.Equal(1, Connection.CountUnsent(CHANNEL_AND_VERSION_REQ));
    }

    [Fact]
    public void OrderedRepliesWaitForTheirTurnAndTheCipherBeginsRightBehindTheEntry()
    {
        Connection.sessionKey = [0x0A, 0xBC];
        NetSender.Instance.RequestEnterGameServer(1, "", []);
        NetSender.Instance.RequestCreatePlayer("name", 0, 0, "");
        // The role's reply overtakes that of the entry and has to wait. Heartbeats have no place
        // in the order and are handled at once.
        peer_.Send([.. Frame(GS2C_CREATE_ROLE_RES,
            new GS2C_Create_Player_Res { errorCode = 10000, playerRole = new() { roleId = 7 } }),
            .. Heartbeat]);
        Await(() => heartbeats_ == 1);
        Assert.Equal(0, LarkinPlayerData.Current.PlayerID);

        // The key is an HMAC over the session key as hexadecimal text without its leading zero, so
        // 0A BC gives abc. The first 1024 bytes of the key stream are thrown away.
        var cipher = new RC4Engine();
        cipher.Init(true, new KeyParameter(
            HMACSHA1.HashData(Convert.FromHexString(Settings.Current.Online.Protocol.ServerEncryptionKey), "abc"u8)));
        cipher.ProcessBytes(new byte[1024], new byte[1024]);
        byte[] enciphered = Heartbeat;
        // Four bytes of the frame, its length, are enciphered. They travel in one piece with the
        // plain reply, so they make sense only if deciphering starts with the first byte behind
        // it.
        cipher.ProcessBytes(enciphered, 0, 4, enciphered, 0);
        peer_.Send([.. Frame(GS2C_LOGIN_GAME_SERVER_RES,
            new GS2C_Enter_Game_Res { errorCode = 10000, isFirst = true }), .. enciphered]);
        Await(() => heartbeats_ == 2);
        Assert.Equal((true, true, 0),
            (Connection.HasEnterGS, GameStatusManager.Instance.IsPaused, LarkinPlayerData.Current.PlayerID));
        // The reply that waited is handled in the step after the one that released it.
        Scene.FixedStep();
        Assert.Equal(7, LarkinPlayerData.Current.PlayerID);
        Assert.Contains("_creatRole_Talkingdata 7__0", Sdk.Reports);
    }

    [Fact]
    public void AnAcceptedReconnectionSendsTheUnansweredOrderedRequestsAgain()
    {
        Connection.sessionKey = [1];
        NetSender.Instance.RequestCreatePlayer("name", 0, 0, "");
        NetSender.Instance.RequestDelScord(1);
        // Both requests leave the queue here, so a later count of 1 means that one is to be sent
        // again. Creating a player is an ordered request, deleting a record is not.
        Scene.FixedStep();
        PacketManager.Instance.HandlePacket(new Packet(GS2C_RECONNECT_RES, new GS2C_Reconnection_Res { errorCode = 10000 }));
        Assert.Equal((1, 0), (Connection.CountUnsent(C2GS_CREATE_ROLE_REQ), Connection.CountUnsent(C2GS_OSS_DEL_BUCKET_REQ)));
    }

    [Fact]
    public void ASecondBindingOfAnOpcodeIsRefusedByName()
    {
        // The handlers are bound already, so binding the same object again fails and names the
        // method.
        Assert.StartsWith("Unable to register PacketHandler online.NetReceiver.ReceiveCheckChannelAndVersion.\n",
            Assert.Throws<InvalidOperationException>(() => PacketManager.Instance.BindHandlers(NetReceiver.Instance)).Message);
        Assert.StartsWith("Unable to register sequence packet online.NetSender.RequestCreatePlayer.\n",
            Assert.Throws<InvalidOperationException>(() => PacketManager.Instance.BindSequences(NetSender.Instance)).Message);
    }

    private static byte[] Frame(PacketOpcode opcode, object message)
    {
        byte[] body = MessageTests.Encode(message);
        // The length is put into a single byte, so a body may have at most 249 bytes.
        return [(byte)(body.Length + 6), 0, 0, 0, (byte)opcode, (byte)((int)opcode >> 8), .. body];
    }

    private void Accept()
    {
        peer_?.Dispose();
        peer_ = listener_.AcceptSocket();
        (peer_.ReceiveTimeout, peer_.NoDelay) = (20_000, true);
        // The client learns of its connection in Scene.Update, so accepting the socket is not
        // enough.
        Assert.True(System.Threading.SpinWait.SpinUntil(() =>
        {
            Scene.Update();
            return Connection.Connected;
        }, 20_000));
    }

    /// <summary>What one step sends, which is to be so many bytes.</summary>
    private string StepAndRead(int count)
    {
        Scene.FixedStep();
        byte[] bytes = new byte[count];
        new NetworkStream(peer_).ReadExactly(bytes);
        // Reading waits until the count is reached, and nothing may be left behind it. The stream
        // does not own the socket, which stays open for the next call.
        Assert.Equal(0, peer_.Available);
        return Convert.ToHexString(bytes);
    }
}
