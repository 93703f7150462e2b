using System.IO;
using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>Enciphers the password that the player's settings keep. Key and vector are drawn for each installation and lie in a
/// file that only the player can read, outside the folder of the settings.</summary>
public static class CryptHelper
{
    private const int Length = 16;
    private const string KeyLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

    /// <summary>A block of zeros stands for the empty text, which hides nothing. So a player without a password, as in every game
    /// that is not online, needs neither a key nor the system's crypto library.</summary>
    private static readonly string EmptyText = Convert.ToBase64String(new byte[Length]);

    /// <summary>16 characters.</summary>
    public static string Key => Encoding.ASCII.GetString(ReadSecret(), 0, Length);

    internal static string SecretFile => Path.Combine(Engine.Device.DataFolder, "password.key");

    /// <summary>The enciphered text in base64.</summary>
    public static string AESEncrypt(string plainText)
    {
        if (plainText == "")
            return EmptyText;
        using Aes cipher = Create();
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(plainText), cipher.IV));
    }

    /// <summary>The text again, without NUL characters; fails for anything that was not enciphered with the same key.</summary>
    public static string AESDecrypt(string cipherText)
    {
        if (cipherText == EmptyText)
            return "";
        using Aes cipher = Create();
        return Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(cipherText), cipher.IV)).Replace("\0", "");
    }

    private static Aes Create()
    {
        byte[] secret = ReadSecret();
        var cipher = Aes.Create();
        (cipher.Key, cipher.IV) = (secret[..Length], secret[Length..]);
        return cipher;
    }

    /// <summary>The key, then the vector. A missing or cut-off file is made anew, which costs the kept password.</summary>
    private static byte[] ReadSecret()
    {
        Engine.CryptoLibrary.Require();
        if (File.Exists(SecretFile) && File.ReadAllBytes(SecretFile) is { Length: 2 * Length } kept)
            return kept;
        string key = RandomNumberGenerator.GetString(KeyLetters, Length);
        byte[] secret = [.. Encoding.ASCII.GetBytes(key), .. RandomNumberGenerator.GetBytes(Length)];
        Engine.AtomicFile.Write(SecretFile, secret, ownerOnly: true);
        return secret;
    }
}
