namespace moriv.vanta.util;

/// <summary>Scrambles bytes in place with a repeating key; the same call undoes itself. What was written under one key can be
/// read only under the same.</summary>
public static class Encrypter
{
    /// <summary>The key of records and packaged files. One zero byte, which changes nothing, until the game installs its
    /// own.</summary>
    private static volatile byte[] key_ = [0];

    /// <summary>The array itself becomes the key: later changes to it count.</summary>
    public static void SetEncryptionKey(byte[] key)
    {
        if (key.Length == 0)
            throw new ArgumentException("A key needs at least one byte", nameof(key));
        key_ = key;
    }

    public static void SetEncryptionKey(sbyte[] key) => SetEncryptionKey(Copy(key));

    public static void Encode(byte[] src) => Encode(src, key_);

    public static void Encode(byte[] src, byte[] key)
    {
        for (int i = 0, k = 0; i < src.Length; i++)
        {
            src[i] ^= key[k];
            if (++k == key.Length)
                k = 0;
        }
    }

    public static void Encode(byte[] src, sbyte[] key) => Encode(src, Copy(key));

    public static void Decode(byte[] src) => Encode(src);

    public static void Decode(byte[] src, byte[] key) => Encode(src, key);

    public static void Decode(byte[] src, sbyte[] key) => Encode(src, key);

    private static byte[] Copy(sbyte[] key) => Array.ConvertAll(key, b => (byte)b);
}
