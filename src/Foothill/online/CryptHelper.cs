using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>Enciphers the password that the player's settings keep.</summary>
public static class CryptHelper
{
    public static string Key => Settings.Current.Online.PasswordKey;

    private static byte[] _key1 => Settings.Current.Online.PasswordVector;

    /// <summary>The enciphered text in base64.</summary>
    public static string AESEncrypt(string plainText)
    {
        using Aes cipher = Create();
        return Convert.ToBase64String(cipher.EncryptCbc(Encoding.UTF8.GetBytes(plainText), _key1));
    }

    /// <summary>The text again, without NUL characters; fails for anything that was not enciphered with the same key.</summary>
    public static string AESDecrypt(string cipherText)
    {
        using Aes cipher = Create();
        return Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(cipherText), _key1)).Replace("\0", "");
    }

    private static Aes Create()
    {
        var cipher = Aes.Create();
        cipher.Key = Encoding.UTF8.GetBytes(Key);
        return cipher;
    }
}
