/*
 * Declares web requests made through an object, so that each instance holds its own retry switch
 * where the static Http shares one. The short Connect rests on the long one, which throws
 * NotImplementedException like the remaining methods.
 */
namespace moriv.vanta.io;

[Pending("the requests")]
public class HttpObject(bool retryEnable)
{
    /// <summary>
    /// Starts with the constructor's value and can be changed later without touching other
    /// instances.
    /// </summary>
    public bool IsRetryEnable { get; set; } = retryEnable;

    /// <summary>
    /// Needs a reply of at least one block, since it returns block 0.
    /// </summary>
    public byte[] Connect(string url, byte[]? send, bool check) => Connect(url, send, check, false)[0];
    public byte[][] Connect(string url, byte[]? send, bool check, bool split) => throw new NotImplementedException();
    public void Interrupt() => throw new NotImplementedException();
    public bool IsConnect() => throw new NotImplementedException();
    public int GetErrorCode() => throw new NotImplementedException();
    public string GetErrorText() => throw new NotImplementedException();
    public string? GetErrorText2() => throw new NotImplementedException();
    public string? GetErrorUrl() => throw new NotImplementedException();
    public int PopErrorCode() => throw new NotImplementedException();
    public string PopErrorText() => throw new NotImplementedException();
    public string? PopErrorUrl() => throw new NotImplementedException();
}
