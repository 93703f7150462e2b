using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>The cipher of the frames' lengths: one RC4 stream for each direction, keyed from the session's secret. It hides
/// nothing of a message; it only keeps those out who were not there at the login.</summary>
public class PacketCrypt(byte[] sessionKey)
{
    /// <summary>The first bytes of an RC4 stream give its key away.</summary>
    public const int DropN = 1024;

    private static readonly byte[] ServerDecryptionKey = Convert.FromHexString(Keys.ServerDecryptionKey);
    private static readonly byte[] ServerEncryptionKey = Convert.FromHexString(Keys.ServerEncryptionKey);

    private readonly ARC4 encryptClientData = OpenStream(ServerDecryptionKey, sessionKey);
    private readonly ARC4 decryptServerData = OpenStream(ServerEncryptionKey, sessionKey);

    private static ProtocolSettings Keys => Settings.Current.Online.Protocol;

    public static string ArrayToString(byte[] bytes) => HashUtilities.ArrayToString(bytes);

    public static byte[] ConvertASCIIArray(byte[] bytes) => Encoding.ASCII.GetBytes(ArrayToString(bytes));

    /// <summary>HMAC-SHA1 over the fronts of two buffers; fills the first 20 bytes of the output.</summary>
    public static void HmacSha1(byte[] key, int keyLength, byte[] data, int dataLength, byte[] output) =>
        HMACSHA1.HashData(key.AsSpan(0, keyLength), data.AsSpan(0, dataLength), output);

    public void Encrypt(byte[] data, int start, int count) => encryptClientData.Process(data, start, count);

    public void Decrypt(byte[] data, int start, int count) => decryptServerData.Process(data, start, count);

    /// <summary>The server prints the secret as a number, so without a leading zero.</summary>
    private static ARC4 OpenStream(byte[] directionKey, byte[] sessionKey)
    {
        byte[] digits = [.. ConvertASCIIArray(sessionKey).AsSpan().TrimStart((byte)'0')];
        byte[] streamKey = new byte[HMACSHA1.HashSizeInBytes];
        HmacSha1(directionKey, directionKey.Length, digits, digits.Length, streamKey);
        var stream = new ARC4(streamKey);
        stream.Process(new byte[DropN], 0, DropN);
        return stream;
    }
}

/// <summary>The RC4 stream cipher.</summary>
public class ARC4
{
    private readonly byte[] state = new byte[256];
    private byte x, y;

    public ARC4(byte[] key) => KeySetup(key);

    public void KeySetup(byte[] key)
    {
        for (int i = 0; i < state.Length; i++)
            state[i] = (byte)i;
        for (int i = 0, j = 0; i < state.Length; i++)
        {
            j = (byte)(j + state[i] + key[i % key.Length]);
            (state[i], state[j]) = (state[j], state[i]);
        }

        x = y = 0;
    }

    /// <summary>Input and output may be the same array.</summary>
    public int InternalTransformBlock(byte[] input, int inputOffset, int count, byte[] output, int outputOffset)
    {
        for (int i = 0; i < count; i++)
        {
            y += state[++x];
            (state[x], state[y]) = (state[y], state[x]);
            output[outputOffset + i] = (byte)(input[inputOffset + i] ^ state[(byte)(state[x] + state[y])]);
        }

        return count;
    }

    public void Process(byte[] buffer, int start, int count) => InternalTransformBlock(buffer, start, count, buffer, start);
}
