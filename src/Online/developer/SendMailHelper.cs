using System.ComponentModel;
using System.IO;
using System.Linq;
using System.Net;
using System.Net.Mail;
using System.Net.Mime;
using System.Text;

namespace online;

/// <summary>A developer's tool: sends mail in the background, only ever over an enciphered connection. The log
/// tells what went wrong.</summary>
public static class SendMailHelper
{
    /// <summary>Milliseconds.</summary>
    public const int SmtpClientTimeout = 5000;

    /// <summary>Whole mebibytes that the attachments may have together; what is begun of the next does not count.</summary>
    public const int EnclosureMBLimit = 10;

    private const int Port = 25;

    private static (string Name, int Port)? server_;
    private static NetworkCredential? credentials_;

    private static DeveloperSettings Accounts => Settings.Current.Online.Developer;

    /// <summary>Chooses the server by the sender's address. Without one, sending fails.</summary>
    public static void SetMailSender(string address, string password, string displayName)
    {
        SetSmtpClient(Array.Find(Accounts.MailServers, known => address.Contains(known.Suffix))?.Server ?? "", Port);
        credentials_ = new NetworkCredential(address, password);
    }

    public static void SetSmtpClient(string server, int port) => server_ = (server, port);

    /// <summary>Fails as <see cref="ComposeMailMsg"/> does; whatever goes wrong after that is logged.</summary>
    public static void SendMail(string subject, string body, string sender, IList<string> to, IList<string>? copies,
        IList<string>? attachments)
    {
        if (server_ is not { } server)
        {
            Debug.LogWarning();
            return;
        }

        MailMessage message = ComposeMailMsg(subject, body, sender, to, copies, attachments);
        SmtpClient client = CreateClient(server.Name, server.Port);
        try
        {
            client.SendAsync(message, message);
        }
        catch (Exception error) when (error is InvalidOperationException or SmtpException)
        {
            Debug.LogWarning(error.Message);
            client.Dispose();
            message.Dispose();
        }
    }

    /// <summary>An HTML mail. The sender and the first recipient must be well-formed; other addresses without "@" are dropped
    /// with a warning. Attachments that are too large together are all left out.</summary>
    public static MailMessage ComposeMailMsg(string subject, string body, string sender, IList<string> to, IList<string>? copies,
        IList<string>? attachments)
    {
        var message = new MailMessage(sender, to[0], subject, body)
        {
            SubjectEncoding = Encoding.UTF8,
            BodyEncoding = Encoding.UTF8,
            IsBodyHtml = true,
            Priority = MailPriority.Normal,
        };
        Fill(message.To, to);
        Fill(message.CC, copies ?? []);
        foreach (string file in CheckMailAttachments(attachments) ? attachments! : [])
            message.Attachments.Add(new Attachment(file.Trim(), MediaTypeNames.Application.Octet));
        return message;
    }

    /// <summary>Whether there is a list, and its files are small enough; fails when one is missing.</summary>
    public static bool CheckMailAttachments(IList<string>? files) =>
        files is not null && files.Sum(file => new FileInfo(file.Trim()).Length) >> 20 <= EnclosureMBLimit;

    /// <summary>Runs on a worker.</summary>
    public static void SendCompletedCallback(object? sender, AsyncCompletedEventArgs report)
    {
        using var message = report.UserState as MailMessage;
        using var client = sender as SmtpClient;
        if (report.Cancelled)
            Debug.LogWarning("The mail send operation is cancelled!");
        else if (report.Error is not null)
            Debug.LogError(report.Error.Message);
        else
            Debug.Log("Send mail success, " + message?.From?.Address);
    }

    /// <summary>Sends a trial mail with the accounts of the settings.</summary>
    public static void TestCode()
    {
        SetMailSender(Accounts.TestSender, Accounts.TestPassword, "");
        SendMail("TestMailSubject", "TestMailContent", Accounts.TestSender, [Accounts.FeedbackAddress], null, null);
    }

    internal static void Forget() => (server_, credentials_) = (null, null);

    /// <summary>Each mail has a client of its own. One that is used again keeps its connection, and with it the last sender's
    /// server and login, whatever it is told.</summary>
    private static SmtpClient CreateClient(string server, int port)
    {
        var client = new SmtpClient(server, port)
        {
            Credentials = credentials_,
            EnableSsl = true,
            Timeout = SmtpClientTimeout,
            DeliveryMethod = SmtpDeliveryMethod.Network,
        };
        client.SendCompleted += SendCompletedCallback;
        return client;
    }

    private static void Fill(MailAddressCollection list, IList<string> addresses)
    {
        list.Clear();
        foreach (string address in addresses)
        {
            if (address.Contains('@'))
                list.Add(address);
            else
                Debug.LogWarning("Have a wrong mailbox address! " + address);
        }
    }
}
