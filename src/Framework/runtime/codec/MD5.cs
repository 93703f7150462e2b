namespace moriv.vanta.util;

/// <summary>The digest that the maker's service expects with each request.</summary>
public static class MD5
{
    /// <summary>32 lower-case hexadecimal digits.</summary>
    public static string GetValue(byte[] buf)
    {
        Engine.CryptoLibrary.Require();
        return Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(buf));
    }
}
