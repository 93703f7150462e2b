/*
 * Sends files by FTP and mails by SMTP to a LineServer, which keeps the commands and the content
 * it gets. Upload and Send start the work, which goes on in the background while FramesUntil runs
 * the game until a result can be seen. The tests look at the commands to make sure that no
 * password goes to a server it is not meant for or over a line that should be enciphered. The mail
 * settings are static, so Dispose makes SendMailHelper forget them.
 */
using System.IO;
using System.Linq;
using System.Net.Mail;
using online;
using Xunit;

namespace Tests.online;

public sealed class DeveloperToolTests : ShellTest
{
    private const string Sender = "me@foothill.example";

    private readonly List<long> progress_ = [];

    /// <summary>The first frame warns that there are no settings yet.</summary>
    public DeveloperToolTests()
    {
        Frames();
        TakeLog();
    }

    public override void Dispose()
    {
        SendMailHelper.Forget();
        base.Dispose();
    }

    /// <summary>
    /// Progress comes in blocks of 2048 bytes, and the total is reported once more at the end, so
    /// 5000 stands there twice. An empty file reports a single 0.
    /// </summary>
    [Theory]
    [InlineData(true, 5000, new long[] { 2048, 4096, 5000, 5000 })]
    [InlineData(false, 0, new long[] { 0 })]
    public void AFileGoesUpInBlocks(bool tls, int length, long[] steps)
    {
        using var server = new LineServer(tls);
        FtpState state = Upload(new AsynchronousFtpUpLoader { UsesTls = tls }, server, MakeFile("a#1.txt", length));
        Assert.Null(state.OperationException);
        Assert.StartsWith("226", state.StatusDescription);
        Assert.Equal(steps, progress_);
        Assert.Equal(length, server.Received!.Length);
        // In an address # begins a fragment, so it has to be escaped to reach the server as part
        // of the name.
        Assert.Contains(server.Commands, command => command.Contains("STOR") && command.EndsWith("in/a#1.txt"));
        // The server puts an exclamation mark before a command that came unenciphered.
        Assert.Contains(tls ? "PASS secret" : "!PASS secret", server.Commands);
    }

    [Fact]
    public void ALargeFileArrivesWholeAtASlowServer()
    {
        using var server = new LineServer(offersTls: true);
        Upload(new AsynchronousFtpUpLoader(), server, MakeFile("a", 1 << 20));
        Assert.Equal(1 << 20, server.Received?.Length);
    }

    /// <summary>Neither may the password go out in the clear, nor a missing file empty the server's.</summary>
    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void AnUploadThatCannotBeDoneNeverLogsIn(bool serverHasTls, bool fileExists)
    {
        using var server = new LineServer(serverHasTls);
        FtpState state = Upload(new AsynchronousFtpUpLoader(), server, fileExists ? MakeFile("a", 1) : Folder + "/none");
        Assert.NotNull(state.OperationException);
        // The search inside the command finds the password in either form, with or without the
        // exclamation mark.
        Assert.DoesNotContain(server.Commands, command => command.Contains("PASS"));
    }

    [Fact]
    public void EachMailGoesEncipheredToItsOwnServerWithoutItsWrongAddresses()
    {
        using var server = new LineServer(offersTls: true);
        string file = MakeFile("save.dat", 3);
        // The spaces around the file name have to be trimmed. The address without a domain is left
        // out with a warning and does not stop the mail for the others.
        Send(server, ["a@x.example", "nobody", "b@x.example"], [$" {file} "]);
        // The attachment is let go when the mail is out.
        FramesUntil(() => Record.Exception(() => File.Create(file).Dispose()) is null);
        Assert.Equal(["RCPT TO:<a@x.example>", "RCPT TO:<b@x.example>", "RCPT TO:<copy@x.example>"],
            server.Commands.Where(command => command.Contains("RCPT")));
        Assert.Contains(Convert.ToBase64String("secret"u8), server.Commands);
        Assert.All(["text/html; charset=utf-8", "application/octet-stream; name=save.dat"],
            header => Assert.Contains(header, server.Received));
        Assert.EndsWith("Have a wrong mailbox address! nobody", Assert.Single(TakeLog()));

        using var another = new LineServer(offersTls: true);
        // A server set after the first mail has to get the second one, with no connection kept
        // from before.
        Send(another, ["a@x.example"], null);
        FramesUntil(() => another.Commands.Contains("QUIT"));
        Assert.NotNull(another.Received);
    }

    [Fact]
    public void AMailServerThatCannotEncipherGetsNothingAndIsReportedOnce()
    {
        LoggedErrors.Expect("secure connections");
        using var server = new LineServer(offersTls: false);
        // The sender is set here and again in Send, which must not make the failure appear twice.
        SendMailHelper.SetMailSender(Sender, "earlier", "");
        Send(server, ["a@x.example"], null);
        FramesUntil(() => LoggedErrors.SoFar.Length > 0);
        Assert.Single(LoggedErrors.SoFar);
        Assert.DoesNotContain(server.Commands, command => command.Contains("AUTH") || command.Contains("MAIL"));
    }

    [Fact]
    public void AnUnknownSenderDoesNotGetTheLastOnesServer()
    {
        using var server = new LineServer(offersTls: true);
        // The server is set before the sender here, the reverse of Send. A change to a sender
        // whose server is unknown has to drop it, or the password would go to the server of the
        // sender before.
        SendMailHelper.SetSmtpClient("127.0.0.1", server.Port);
        SendMailHelper.SetMailSender("me@elsewhere.example", "secret", "");
        SendMailHelper.SendMail("", "", Sender, [Sender], null, null);
        Assert.StartsWith("Warning", Assert.Single(TakeLog()));
        Assert.Empty(server.Commands);
    }

    /// <summary>
    /// The files of 10 and 1 mebibytes make 11534336 bytes together. One byte less lets both
    /// through, while at the limit neither is attached.
    /// </summary>
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(0, 0)]
    public void AttachmentsPassBelowElevenMebibytes(int over, int attached)
    {
        string[] files = [MakeFile("a", 10 << 20), MakeFile("b", (1 << 20) + over)];
        using MailMessage message = SendMailHelper.ComposeMailMsg("", "", Sender, [Sender], null, files);
        Assert.Equal(attached, message.Attachments.Count);
    }

    private static void Send(LineServer server, string[] to, string[]? files)
    {
        // The sender comes first, because setting it can change the server, and SetSmtpClient then
        // has the last word.
        SendMailHelper.SetMailSender(Sender, "secret", "");
        SendMailHelper.SetSmtpClient("127.0.0.1", server.Port);
        SendMailHelper.SendMail("学園", "<b>本文</b>", Sender, to, ["copy@x.example"], files);
    }

    private FtpState Upload(AsynchronousFtpUpLoader uploader, LineServer server, string file)
    {
        FtpState state = uploader.Upload(file, $"ftp://127.0.0.1:{server.Port}/in", "me", "secret", progress_.Add);
        // An upload ends with either a status or an exception, so waiting for one alone could go
        // on without end.
        FramesUntil(() => state.StatusDescription is not null || state.OperationException is not null);
        return state;
    }

    private string MakeFile(string name, int length)
    {
        using FileStream file = File.Create(Path.Combine(Folder, name));
        // The length is set without writing any content. The file is closed on return, so that the
        // code under test can open it.
        file.SetLength(length);
        return file.Name;
    }
}
