using System.IO;
using System.Text;
using System.Text.RegularExpressions;

namespace moriv.vanta.io;

/// <summary>The service's reply convention. A checked reply starts with "OK" and a line feed; any other two letters announce
/// an error: a line with its number and a line for the player. The rest is one part, or parts behind their lengths.</summary>
internal static partial class HttpReply
{
    /// <summary>The parts of a reply; fails with <see cref="ServiceError"/> for an error reply and with an I/O failure for one
    /// that cannot be read.</summary>
    public static byte[][] Read(byte[] body, bool check, bool split)
    {
        int start = 0;
        if (check)
        {
            if (body.Length < 2)
                throw new IOException($"response {body.Length} bytes");
            start = Math.Min(body.Length, 3);
            if (body[0] != 'O' || body[1] != 'K')
                throw ReadError(body, start);
        }

        return split ? Split(body, start) : [body[start..]];
    }

    /// <summary>A log shows neither who the player is nor the way into the player's save; "_1" is a scrambled query.</summary>
    public static string MaskSecrets(string text) => Secrets().Replace(text, "$1***");

    private static byte[][] Split(byte[] body, int start)
    {
        var parts = new List<byte[]>();
        using var stream = new ByteArrayInputStream(body, start, body.Length - start);
        while (stream.Available() > 0)
        {
            int count = StreamUtil.ReadInt(stream);
            if (count < 0)
                throw new IOException($"A part of {count} bytes");
            parts.Add(StreamUtil.Read(stream, count)!);
        }

        return parts.ToArray();
    }

    private static ServiceError ReadError(byte[] body, int start)
    {
        // A server's error page may quote the request.
        string text = MaskSecrets(Encoding.UTF8.GetString(body, start, body.Length - start));
        string[] lines = StringUtil.Split(text, "\n");
        int code = 0;
        string? message = null;
        if (lines.Length > 0)
        {
            if (int.TryParse(lines[0], out code))
                message = lines.Length > 1 ? lines[1].Replace('|', '\n') : null;
            else
                (code, message) = (Http.HTTP_NG, text.Replace('<', '(').Replace('>', ')').Replace('\n', ' '));
        }

        return new ServiceError(code, message, Encoding.UTF8.GetString(body));
    }

    [GeneratedRegex(@"((?:[?&]|&amp;)(?:pw|userid|gcmid|_1)=)[^&\n]*")]
    private static partial Regex Secrets();
}

/// <summary>The service refused a request.</summary>
internal sealed class ServiceError(int code, string? text, string reply) : IOException
{
    /// <summary>The service's own number for the error; 0 when it gave none.</summary>
    public int Code { get; } = code;

    /// <summary>What to tell the player.</summary>
    public string? Text { get; } = text;

    public string Reply { get; } = reply;
}
