namespace moriv.vanta.io;

/// <summary>A connection that broke, with its status. Callers test for it; the client itself never raises it.</summary>
public class ConnectionException : Exception
{
    public int GetStatus() => -1;
}
