using System.IO;
using System.Runtime.InteropServices;
using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>Enciphers the password that the player's settings keep. Key and vector are drawn for each installation and lie in a
/// file that only the player can read, outside the folder of the settings.</summary>
public static class CryptHelper
{
    private const int Length = 16;
    private const string KeyLetters = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/";

    /// <summary>On Linux the runtime ends the whole program when it misses the system's crypto library, which the game does not
    /// need otherwise.</summary>
    private static readonly bool HasCiphers = !OperatingSystem.IsLinux()
        || NativeLibrary.TryLoad("libssl.so.3", out _) || NativeLibrary.TryLoad("libssl.so.1.1", out _);

    /// <summary>16 characters.</summary>
    public static string Key => Encoding.ASCII.GetString(ReadSecret(), 0, Length);

    internal static string SecretFile => Path.Combine(Engine.Device.DataFolder, "password.key");

    /// <summary>The enciphered text in base64.</summary>
    public static string AESEncrypt(string plainText)
    {
        using Aes cipher = Create();
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(plainText), cipher.IV));
    }

    /// <summary>The text again, without NUL characters; fails for anything that was not enciphered with the same key.</summary>
    public static string AESDecrypt(string cipherText)
    {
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
        if (!HasCiphers)
            throw new PlatformNotSupportedException("This system has no libssl.");
        if (File.Exists(SecretFile) && File.ReadAllBytes(SecretFile) is { Length: 2 * Length } kept)
            return kept;
        string key = RandomNumberGenerator.GetString(KeyLetters, Length);
        byte[] secret = [.. Encoding.ASCII.GetBytes(key), .. RandomNumberGenerator.GetBytes(Length)];
        Engine.AtomicFile.Write(SecretFile, secret, ownerOnly: true);
        return secret;
    }
}
