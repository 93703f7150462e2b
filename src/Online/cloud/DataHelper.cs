using System.Security.Cryptography;
using System.Text;
using MD5 = System.Security.Cryptography.MD5;

namespace online;

/// <summary>Digests and a cipher in the forms that the publisher's services print them.</summary>
public static class DataHelper
{
    /// <summary>In base64, as the list of slots has it. Without bytes, or without MD5 on this system, the empty text.</summary>
    public static string GetMD5HashFromByteArry(byte[]? bytes)
    {
        try
        {
            return bytes is null ? "" : Convert.ToBase64String(MD5.HashData(bytes));
        }
        catch (CryptographicException error)
        {
            Debug.LogWarning(error.Message);
            return "";
        }
    }

    /// <summary>In upper-case digits.</summary>
    public static string GetMD5HashFromString(string text) => HexStringFromByteArray(MD5.HashData(Encoding.UTF8.GetBytes(text)));

    /// <summary>In lower-case digits.</summary>
    public static string GetMD5Hash(byte[] bytes)
    {
        try
        {
            return Convert.ToHexStringLower(MD5.HashData(bytes));
        }
        catch (Exception error) when (error is ArgumentNullException or CryptographicException)
        {
            throw new InvalidOperationException("GetMD5Hash() fail,error:" + error.Message, error);
        }
    }

    /// <summary>DES in CBC mode; the key's eight characters are the vector too.</summary>
    public static string Encrypt(string plainText, string key)
    {
        using var cipher = DES.Create();
        cipher.Key = Encoding.ASCII.GetBytes(key);
        return HexStringFromByteArray(cipher.EncryptCbc(Encoding.UTF8.GetBytes(plainText), cipher.Key));
    }

    public static string HexStringFromByteArray(byte[] bytes) => Convert.ToHexString(bytes);
}
