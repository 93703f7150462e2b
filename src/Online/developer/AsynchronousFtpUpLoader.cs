using System.IO;
using System.Net;
using System.Threading.Tasks;

namespace online;

/// <summary>Called on a worker with the bytes sent so far.</summary>
public delegate void UploadStepDelegate(long bytesSent);

/// <summary>An upload, as a worker fills it in. It has ended when it has either a status or an exception.</summary>
public class FtpState
{
    private volatile Exception? operationException;
    private volatile string? status;

    public required FtpWebRequest Request { get; set; }

    /// <summary>The local file.</summary>
    public required string FileName { get; set; }

    public UploadStepDelegate? StepProgressDelegate { get; set; }

    public Exception? OperationException
    {
        get => operationException;
        set => operationException = value;
    }

    /// <summary>The server's last word.</summary>
    public string? StatusDescription
    {
        get => status;
        set => status = value;
    }
}

/// <summary>A developer's tool: sends a file to an FTP folder in the background.</summary>
public class AsynchronousFtpUpLoader
{
    private const int BlockSize = 2048;

    /// <summary>With it, a server that cannot encipher never hears the password.</summary>
    public bool UsesTls { get; init; } = Settings.Current.Online.Developer.FtpUsesTls;

    /// <summary>The latest upload.</summary>
    public FtpState? State { get; private set; }

    /// <summary>Returns at once. The progress is told after each block, and once more at the end of the file.</summary>
    public FtpState Upload(string fileName, string folderUrl, string account, string password, UploadStepDelegate? progress)
    {
        var target = new Uri(folderUrl + "/" + Uri.EscapeDataString(Path.GetFileName(fileName)));
#pragma warning disable SYSLIB0014 // The library has no newer FTP client.
        // Under TLS 1.3 the server sends tickets that this client never reads. Closing on them resets the connection and drops
        // the end of the file, and the server still reports success.
        ServicePointManager.SecurityProtocol = SecurityProtocolType.Tls12;
        var request = (FtpWebRequest)WebRequest.Create(target);
#pragma warning restore SYSLIB0014
        request.Method = WebRequestMethods.Ftp.UploadFile;
        request.Credentials = new NetworkCredential(account, password);
        request.EnableSsl = UsesTls;
        request.KeepAlive = false;
        FtpState state = State = new FtpState { Request = request, FileName = fileName, StepProgressDelegate = progress };
        _ = Task.Run(() => Send(state));
        return state;
    }

    /// <summary>The latest upload ends with an exception.</summary>
    public void Stop() => State?.Request.Abort();

    private static async Task Send(FtpState state)
    {
        try
        {
            // The file first: asking for the server's stream empties what the server has under this name.
            using (FileStream file = File.OpenRead(state.FileName))
            using (Stream server = await state.Request.GetRequestStreamAsync())
                Copy(file, server, state.StepProgressDelegate);
            using var response = (FtpWebResponse)await state.Request.GetResponseAsync();
            state.StatusDescription = response.StatusDescription ?? "";
        }
        catch (Exception error)
        {
            state.OperationException = error;
        }
    }

    private static void Copy(Stream file, Stream server, UploadStepDelegate? progress)
    {
        byte[] block = new byte[BlockSize];
        long sent = 0;
        int count;
        do
        {
            count = file.Read(block);
            server.Write(block, 0, count);
            sent += count;
            progress?.Invoke(sent);
        }
        while (count > 0);
    }
}
