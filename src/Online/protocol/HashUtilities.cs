using System.Linq;
using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using MD5 = System.Security.Cryptography.MD5;

namespace online;

/// <summary>Hashes and numbers as the login server takes them: without sign, highest byte first, and without leading zeros.
/// </summary>
public static class HashUtilities
{
    public static readonly Encoding DefaultEncoding = Encoding.UTF8;

    /// <summary>The digest of the parts, one right after the other.</summary>
    public static byte[] FinalizeHash(HashAlgorithm algorithm, params HashDataBroker[] parts) =>
        algorithm.ComputeHash([.. parts.SelectMany(part => part.RawData)]);

    public static BigInteger HashToBigInteger(HashAlgorithm algorithm, params HashDataBroker[] parts) =>
        ToNumber(FinalizeHash(algorithm, parts));

    public static string CalculateMD5Hash(string text) => ArrayToString(CalculateMD5HashArray(text));

    public static byte[] CalculateMD5HashArray(string text) => MD5.HashData(Encoding.ASCII.GetBytes(text));

    public static string ArrayToString(byte[] bytes) => Convert.ToHexStringLower(bytes);

    /// <summary>Keeps a high first byte from reading as a sign.</summary>
    public static byte[] AddZeroFirst(byte[] bytes) => [0, .. bytes];

    public static BigInteger ToNumber(byte[] bytes) => new(AddZeroFirst(bytes), isBigEndian: true);

    public static byte[] ToBytes(BigInteger number) => number.ToByteArray(isUnsigned: true, isBigEndian: true);
}

/// <summary>One part of what is hashed.</summary>
public readonly struct HashDataBroker(byte[] bytes)
{
    public byte[] RawData => bytes;

    public int Length => bytes.Length;

    public static implicit operator HashDataBroker(byte[] bytes) => new(bytes);

    public static implicit operator HashDataBroker(string text) => new(HashUtilities.DefaultEncoding.GetBytes(text));

    public static implicit operator HashDataBroker(BigInteger number) => new(HashUtilities.ToBytes(number));

    public static implicit operator HashDataBroker(uint number) => new BigInteger(number);
}
