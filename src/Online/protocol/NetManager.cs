using System.Collections;
using System.Net.Sockets;
using Engine.Scenes;

namespace online;

public enum ConnectionState { NotConnect, Connecting, Connected, ConnectFailed }

public delegate void NetDelegate(ConnectionState state);

public delegate void RevCallBack();

/// <summary>One TCP connection, worked on the main thread: frames go in and out at the fixed step, and a connection that was lost
/// or never came about is tried again until <see cref="Disconnect"/>.</summary>
public abstract partial class NetManager : Behaviour
{
    /// <summary>Seconds between a failure and the next attempt.</summary>
    public static readonly float RECONNECT_INTERVAL = 5;

    protected int reconnectCount;

    /// <summary>Ordered requests and their replies go through the bookkeeping of <see cref="PacketManager"/>.</summary>
    protected bool m_sequencePacket;

    protected PacketCrypt? packetCrypt;
    protected bool isEncryptProtol;

    private float reconnectInterval, m_connectingTime;
    private string serverHost = "";
    private int serverPort;
    private NetDelegate? m_connectDoneDelegate;

    /// <summary>Stays, closed, after a failure: having one is what asks for the next attempt. Each attempt has its own, and is
    /// void once this is another.</summary>
    private Socket? m_socket;

    public ConnectionState State { get; private set; }

    public bool Connected => State == ConnectionState.Connected;

    /// <summary>What the last login agreed on; the cipher's keys come from it.</summary>
    public byte[]? sessionKey { get; set; }

    internal static float StepSeconds => Engine.Host.FixedStep / 1000f;

    public bool IsValidate() => m_socket is not null;

    /// <summary>Starts an attempt unless there is a connection or has been an attempt already. The handler hears the end of every
    /// attempt until one succeeds.</summary>
    public void BeginConnect(string host, int port, NetDelegate? done)
    {
        (serverHost, serverPort, m_connectDoneDelegate) = (host, port, done);
        if (State == ConnectionState.NotConnect)
            StartRoutine(DoConnect(ConnectedDoneProc));
    }

    /// <summary>Holds the thread until it knows. The port is that of the last <see cref="BeginConnect"/>, if there was one.
    /// </summary>
    public bool Connect(string host, int port)
    {
        (serverHost, serverPort) = (host, serverPort == 0 ? port : serverPort);
        Socket socket = Open();
        try
        {
            socket.Connect(serverHost, serverPort);
        }
        catch (SocketException error)
        {
            Debug.LogWarning("m_socket.Connect Exception:" + error.Message);
        }

        EndAttempt(socket);
        return Connected;
    }

    /// <summary>Ends the connection for good. What waits to be sent is kept.</summary>
    public void Disconnect()
    {
        Close();
        (State, isEncryptProtol, packetCrypt) = (ConnectionState.NotConnect, false, null);
    }

    /// <summary>Gives the socket up and leaves the state as it is.</summary>
    public void Close()
    {
        using Socket? socket = m_socket;
        m_socket = null;
        try
        {
            if (socket is { Connected: true })
                socket.Shutdown(SocketShutdown.Both);
        }
        catch (SocketException error)
        {
            Debug.LogError("m_socket.Shutdown Exception:" + error.Message);
        }
    }

    public virtual void ReconnectServer()
    {
        Disconnect();
        Debug.Log($"[Reconnect:]Request reconnect the server: {serverHost} port: {serverPort}");
        StartRoutine(DoConnect(state =>
        {
            ReconnectDoneProc(state);
            ConnectedDoneProc(state);
        }));
    }

    public void OnAPPBePasued() => State = ConnectionState.ConnectFailed;

    /// <summary>Hears the end of each attempt of <see cref="ReconnectServer"/>.</summary>
    protected virtual void ReconnectDoneProc(ConnectionState state)
    {
    }

    protected override void OnFixedStep()
    {
        if (m_socket is null || State == ConnectionState.Connecting)
            return;
        if (Connected)
        {
            Exchange();
        }
        else if ((reconnectInterval += StepSeconds) >= RECONNECT_INTERVAL)
        {
            reconnectInterval = 0;
            ReconnectServer();
        }
    }

    protected override void OnDestroyed() => Disconnect();

    private IEnumerator DoConnect(NetDelegate done)
    {
        State = ConnectionState.Connecting;
        return StartConnect(serverHost, serverPort, done);
    }

    /// <summary>A refusal takes as long as silence does, which keeps the attempts apart.</summary>
    private IEnumerator StartConnect(string host, int port, NetDelegate done)
    {
        Socket socket = Open();
        try
        {
            socket.BeginConnect(host, port, OnEndConnect, socket);
        }
        catch (Exception error) when (error is SocketException or ArgumentException)
        {
            Debug.LogError("m_socket.BeginConnect Exception:" + error.Message);
        }

        m_connectingTime = 0;
        while (!socket.Connected && m_connectingTime < GameDefines.SOCKET_CONNECT_TIME_OUT)
        {
            yield return null;
            if (socket != m_socket)
                yield break;
            m_connectingTime += Scene.FrameSeconds;
        }

        EndAttempt(socket);
        Debug.Log(" m_socket Connected sucess and do del  " + host);
        done(State);
    }

    private Socket Open()
    {
        Close();
        return m_socket = new Socket(AddressFamily.InterNetwork, SocketType.Stream, ProtocolType.Tcp)
        {
            NoDelay = true,
            LingerState = new LingerOption(false, 0),
            SendTimeout = (int)Patience.TotalMilliseconds,
        };
    }

    /// <summary>On a worker, so it touches nothing but the socket of its own attempt.</summary>
    private static void OnEndConnect(IAsyncResult attempt)
    {
        try
        {
            ((Socket)attempt.AsyncState!).EndConnect(attempt);
        }
        catch (Exception error) when (error is SocketException or ObjectDisposedException)
        {
            // The socket stays unconnected, and the main thread reports that.
        }
    }

    private void EndAttempt(Socket socket)
    {
        State = socket.Connected ? ConnectionState.Connected : ConnectionState.ConnectFailed;
        if (!Connected)
        {
            Debug.Log(" m_socket Connected failed  " + serverHost);
            return;
        }

        StartSendIE();
        StartReceiveIE();
        Globals.Instance.MGSNetManager.HideNetWait(PacketOpcode.NETWORK_CHECK_CONNECT);
        Debug.LogWarning(" m_socket Connected sucess");
    }

    private void ConnectedDoneProc(ConnectionState state)
    {
        Debug.Log("do ConnectedDoneProc");
        if (m_connectDoneDelegate is not { } done)
            return;
        // Before the call, which may begin a connection with a handler of its own.
        if (state == ConnectionState.Connected)
            m_connectDoneDelegate = null;
        Debug.Log("do connect done delegate before", state);
        done(state);
        Debug.Log("do connect done delegate", state);
    }
}
