using System.Text;

namespace moriv.vanta.system;

/// <content>Requests, and what goes with each of them: the login before the first, the open business after each. They block, so
/// they are for workers.</content>
public abstract partial class MorivBase
{
    private const int ClockPrecision = 10;

    /// <summary>The fields of a login's answer that there must be.</summary>
    private const int LoginFields = 5;

    private const int ArgumentsField = 6;

    /// <summary>Request objects that belong to a thread.</summary>
    private readonly List<ConnectObject> connects_ = [];
    private readonly object connectsLock_ = new();

    /// <summary>Asks the registered client's service; null without a script.</summary>
    public static byte[]? Connect(string? cgi) => Connect(cgi, null);

    /// <inheritdoc cref="Connect(string)"/>
    public static byte[]? Connect(string? cgi, byte[]? send) => Connect(cgi, send, false, true)?[0];

    /// <inheritdoc cref="Connect(string, byte[], bool, bool)"/>
    public static byte[][]? Connect(string? cgi, bool split) => Connect(cgi, null, split, true);

    /// <summary>All parts of the reply.</summary>
    /// <param name="cgi">None only does what follows a request.</param>
    /// <param name="split">The reply is made of parts behind their lengths.</param>
    /// <param name="autoLogin">Logs in first if need be, and completes open business afterwards.</param>
    public static byte[][]? Connect(string? cgi, byte[]? send, bool split, bool autoLogin)
    {
        MorivBase client = GetInstance();
        byte[][]? reply = null;
        if (cgi is not null)
        {
            if (autoLogin && !client.login_)
                client.ConnectLogin(false, false);
            reply = client.HttpConnect(client.MakeUrl(cgi, send), send, true, split);
        }

        if (autoLogin)
            client.Connected(cgi, send, split);
        return reply;
    }

    public byte[] HttpConnect(string url, byte[]? send, bool check) => HttpConnect(url, send, check, false)[0];

    /// <summary>Sends a request as it is. A thread that has a request object of its own uses that.</summary>
    public byte[][] HttpConnect(string url, byte[]? send, bool check, bool split) =>
        RegistConnectBatching(url, send, check, split)
            ?? FindConnection()?.Connect(url, send, check, split)
            ?? Http.Connect(url, send, check, split);

    /// <summary>Binds a request object to the calling thread until it is disposed. It never asks the player about a failure.
    /// </summary>
    public ConnectObject ReadyConnection()
    {
        var connection = new ConnectObject(this);
        lock (connectsLock_)
            connects_.Add(connection);
        return connection;
    }

    /// <summary>Logs in: the service names the player and the time. False when that failed and the game can do without.</summary>
    /// <param name="enforce">A failure reaches the caller in any case.</param>
    /// <param name="retry">Asks the player about a failed network.</param>
    public virtual bool ConnectLogin(bool enforce, bool retry)
    {
        string[] reply;
        bool retryBefore = Http.IsRetryEnable;
        try
        {
            Http.IsRetryEnable |= retry;
            reply = CgiLogin(userId_, JLocale.GetDefault().GetCountry(), MorivPlugin.GetPackageName(), "0");
        }
        catch (Exception error) when (!enforce && CanDoWithoutLogin())
        {
            Log.Info("login.php", error);
            return false;
        }
        finally
        {
            Http.IsRetryEnable = retryBefore;
        }

        SetSystemStartProgress(25);
        TakeLogin(reply);
        if (accountType_ == AccountNotSet)
            accountType_ = Config.DEBUG ? AccountDevelopment : AccountPublic;
        Save();
        login_ = true;
        Connect(null);
        SetSystemStartProgress(50);
        return true;
    }

    /// <summary>The lines of the answer.</summary>
    public string[] CgiLogin(string userid, string c, string pkg, string r) =>
        GetText("login.php" + MakeQuery("userid", userid) + MakeQuery("c", c) + MakeQuery("pkg", pkg) + MakeQuery("r", r))
            .Split('\n');

    public string CgiTime() => GetText("time.php");

    public string CgiVersion() => GetText("version.php");

    /// <summary>Asks the service for its time and hands it to <see cref="ClockTime"/>.</summary>
    public void ConnectTime() => ClockTime.SetTime(long.Parse(CgiTime()), ClockPrecision);

    public void ConnectVersion() => latestVersion_ = int.Parse(CgiVersion());

    /// <summary>Follows each request: what is still open goes out too. Its failures are nobody's concern but the log's.</summary>
    protected virtual void Connected(string? cgi, byte[]? send, bool split)
    {
        Try(RegisterForPush);
        Try(ConnectAccessCounter);
        Try(ExecuteConnectTask);

        static void Try(Action step)
        {
            try
            {
                step();
            }
            catch (Exception error)
            {
                Log.Info(error);
            }
        }
    }

    /// <summary>The reply of a script, without a login.</summary>
    private string GetText(string cgi) => Encoding.UTF8.GetString(HttpConnect(MakeUrl(cgi), null, true));

    private bool CanDoWithoutLogin() => networkLevel_ == NETLEVEL_LOW || (networkLevel_ == NETLEVEL_MIDDLE && CheckNetwork());

    private void TakeLogin(string[] reply)
    {
        if (reply.Length < LoginFields)
            throw new System.IO.InvalidDataException($"The login answered {reply.Length} lines.");
        int version = int.Parse(reply[0]);
        long time = long.Parse(reply[1]);
        int package = int.Parse(reply[4]);
        (latestVersion_, userId_, friendId_, pkgId_) = (version, reply[2], reply[3], package);
        if (reply.Length > ArgumentsField)
        {
            arguments_ = reply[ArgumentsField].Split(',');
            argumentsInt_ = Array.ConvertAll(arguments_, ToNumber);
        }

        ClockTime.SetTime(time, ClockPrecision);
    }

    /// <summary>A decimal number, or a hexadecimal one behind "0x"; 0 for anything else.</summary>
    private static int ToNumber(string text)
    {
        if (int.TryParse(text, out int number))
            return number;
        return text.StartsWith("0x", StringComparison.Ordinal)
            && int.TryParse(text.AsSpan(2), System.Globalization.NumberStyles.HexNumber, null, out number) ? number : 0;
    }

    private ConnectObject? FindConnection()
    {
        lock (connectsLock_)
            return connects_.Find(static connection => JThread.IsCurrentThread(connection.Thread));
    }

    /// <summary>The code of the calling thread's last failure.</summary>
    private int GetLastError() => FindConnection()?.GetErrorCode() ?? Http.GetErrorCode();

    /// <summary>A request object of one thread.</summary>
    public sealed class ConnectObject : HttpObject, IDisposable
    {
        private readonly MorivBase base_;

        internal ConnectObject(MorivBase client) : base(false) => base_ = client;

        internal JThread Thread { get; } = JThread.CurrentThread();

        public void Dispose()
        {
            lock (base_.connectsLock_)
                base_.connects_.Remove(this);
        }
    }
}
