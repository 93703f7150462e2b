using System.IO;
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Threading.Tasks;

namespace Tests.online;

/// <summary>Serves one client on this machine with as much of FTP and of SMTP as sending takes; their commands do not clash. Its
/// certificate is the only one that clients trust meanwhile.</summary>
public sealed class LineServer : IDisposable
{
    private readonly TcpListener control_ = new(IPAddress.Loopback, 0), data_ = new(IPAddress.Loopback, 0);
    private readonly X509Certificate2 certificate_ = MakeCertificate();
    private readonly bool offersTls_;
    private Stream line_ = Stream.Null;

    public LineServer(bool offersTls)
    {
        offersTls_ = offersTls;
        control_.Start();
        data_.Start();
        Trust((_, shown, _, _) => certificate_.Equals(shown));
        Task.Factory.StartNew(Serve, TaskCreationOptions.LongRunning).ContinueWith(_ => line_.Dispose());
    }

    public int Port => ((IPEndPoint)control_.LocalEndpoint).Port;

    /// <summary>Every command; those that came in the clear begin with "!".</summary>
    public System.Collections.Concurrent.ConcurrentQueue<string> Commands { get; } = [];

    /// <summary>The file or the mail, once all of it has come.</summary>
    public string? Received { get; private set; }

    public void Dispose()
    {
        Trust(null);
        control_.Dispose();
        data_.Dispose();
        line_.Dispose();
    }

#pragma warning disable SYSLIB0014 // The FTP and mail clients ask nobody else.
    private static void Trust(RemoteCertificateValidationCallback? check) =>
        ServicePointManager.ServerCertificateValidationCallback = check;
#pragma warning restore SYSLIB0014

    private static X509Certificate2 MakeCertificate()
    {
        using X509Certificate2 made = new CertificateRequest("CN=localhost", ECDsa.Create(ECCurve.NamedCurves.nistP256),
            HashAlgorithmName.SHA256).CreateSelfSigned(DateTimeOffset.Now.AddDays(-1), DateTimeOffset.Now.AddDays(1));
        // Windows serves only with a key that was loaded.
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pkcs12), null);
    }

    private void Serve()
    {
        line_ = control_.AcceptTcpClient().GetStream();
        Say("220 ready");
        while (ReadLine() is { } command)
        {
            Commands.Enqueue((line_ is SslStream ? "" : "!") + command);
            Answer(command.Split(' ') is ["AUTH", string kind, ..] ? kind : command.Split(' ')[0]);
        }
    }

    private void Answer(string verb)
    {
        int dataPort = ((IPEndPoint)data_.LocalEndpoint).Port;
        Say(verb switch
        {
            "TLS" => offersTls_ ? "234 go on" : "502 not here",
            "USER" => "331 password",
            "PASS" => "230 welcome",
            "PWD" => "257 \"/\"",
            "PASV" => $"227 passive (127,0,0,1,{dataPort >> 8},{dataPort & 255})",
            "STOR" => "150 send it",
            "EHLO" => "250-hello\r\n" + (offersTls_ ? "250-STARTTLS\r\n" : "") + "250 AUTH LOGIN",
            "STARTTLS" => "220 go on",
            "login" => "334 UGFzc3dvcmQ6",
            "DATA" => "354 send it",
            "MAIL" or "RCPT" => "250 fine",
            "QUIT" => "221 bye",
            _ => "200 fine",
        });
        if (verb is "TLS" or "STARTTLS" && offersTls_)
            line_ = Encipher(line_);
        else if (verb == "login")
        {
            Commands.Enqueue(ReadLine()!);
            Say("235 welcome");
        }
        else if (verb is "STOR" or "DATA")
        {
            Received = verb == "STOR" ? ReadFile() : ReadMail();
            Say(verb == "STOR" ? "226 stored" : "250 taken");
        }
    }

    private string ReadFile()
    {
        Stream data = data_.AcceptTcpClient().GetStream();
        using var reader = new StreamReader(line_ is SslStream ? Encipher(data) : data);
        // Slower than the client, which has to close with its last bytes still on their way.
        System.Threading.Thread.Sleep(100);
        return reader.ReadToEnd();
    }

    private string ReadMail() => ReadLine() is { } line and not "." ? line + "\n" + ReadMail() : "";

    private SslStream Encipher(Stream plain)
    {
        var secure = new SslStream(plain);
        // With a context it hands out session tickets, as real servers do.
        secure.AuthenticateAsServer(new SslServerAuthenticationOptions
        {
            ServerCertificateContext = SslStreamCertificateContext.Create(certificate_, null, offline: true),
        });
        return secure;
    }

    private void Say(string reply) => line_.Write(System.Text.Encoding.ASCII.GetBytes(reply + "\r\n"));

    /// <summary>Byte by byte, so that nothing of a handshake is read ahead.</summary>
    private string? ReadLine()
    {
        string line = "";
        for (int next; (next = line_.ReadByte()) != '\n'; line += (char)next)
        {
            if (next < 0)
                return null;
        }

        return line.TrimEnd('\r');
    }
}
