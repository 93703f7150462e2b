namespace moriv.vanta.io;

/// <summary>The fixed-size store of one kind of keypad phone. This platform has none: it is empty and forgets what is
/// written.</summary>
public static class ScratchPad
{
    public static DataInputStream? OpenDataInputStream(int spid, int pos, int length) => null;

    public static DataOutputStream? OpenDataOutputStream(int spid, int pos, int length) => null;

    public static object? Open(int spid, int pos, int length, int mode) => null;

    public static byte[]? ReadByteArray(int spid, int pos, int length) => null;

    public static void WriteByteArray(int spid, int pos, byte[] data)
    {
    }

    public static int ReadInt(int spid, int pos) => 0;

    public static void WriteInt(int spid, int pos, int data)
    {
    }

    public static long ReadLong(int spid, int pos) => 0;

    public static void WriteLong(int spid, int pos, long data)
    {
    }

    public static int GetSPSize(int spid) => 0;
}
