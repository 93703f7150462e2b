/*
 * Declares web requests for the whole program, with one retry switch that its callers share. The
 * short form of Connect goes through the long one; that and the calls for errors and interruption
 * throw NotImplementedException.
 */
namespace moriv.vanta.io;

[Pending("the requests")]
public static class Http
{
    public const int HTTP_OK = 0;
    public const int HTTP_NG = -98;

    public static bool IsRetryEnable { get; set; }

    /// <summary>
    /// Asks for an unsplit reply and takes its first block, so the long form has to return at least
    /// one array, or the index fails.
    /// </summary>
    public static byte[] Connect(string url, byte[]? send, bool check) => Connect(url, send, check, false)[0];
    public static byte[][] Connect(string url, byte[]? send, bool check, bool split) => throw new NotImplementedException();
    public static int GetErrorCode() => throw new NotImplementedException();
    public static string GetErrorText() => throw new NotImplementedException();
    public static string? GetErrorText2() => throw new NotImplementedException();
    public static string? GetErrorUrl() => throw new NotImplementedException();
    public static int PopErrorCode() => throw new NotImplementedException();
    public static string PopErrorText() => throw new NotImplementedException();
    public static string? PopErrorUrl() => throw new NotImplementedException();
    public static void Interrupt() => throw new NotImplementedException();
}
