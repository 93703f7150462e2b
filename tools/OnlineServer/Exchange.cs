using System.Numerics;
using System.Security.Cryptography;
using System.Text;

namespace OnlineServer;

/// <summary>The server's side of one SRP-6 exchange (k = 3, g = 7, SHA-256). Numbers travel and are hashed without sign, highest
/// byte first, and without leading zeros.</summary>
internal sealed class Exchange
{
    private const int G = 7, K = 3;

    private static readonly BigInteger N = Number(Convert.FromHexString(Options.Protocol("modulus")));

    private readonly BigInteger verifier_, b_ = Number(RandomNumberGenerator.GetBytes(32));

    /// <summary>A device's password follows from its id, so no verifier has to be kept.</summary>
    public Exchange(string deviceId)
    {
        byte[] password = MD5.HashData(
            Encoding.ASCII.GetBytes(deviceId + Options.Protocol("credentialText") + deviceId.Substring(1, 3)));
        BigInteger x = Number(SHA256.HashData([.. Salt, .. Encoding.ASCII.GetBytes(Convert.ToHexStringLower(password))]));
        verifier_ = BigInteger.ModPow(G, x, N);
        B = Bytes((K * verifier_ + BigInteger.ModPow(G, b_, N)) % N);
    }

    public byte[] Salt { get; } = Bytes(Number(RandomNumberGenerator.GetBytes(32)));

    public byte[] B { get; }

    /// <summary>The shared secret and the server's proof; null when the client's proof is wrong.</summary>
    public (BigInteger Secret, byte[] Proof)? Check(ReadOnlySpan<byte> clientNumber, ReadOnlySpan<byte> clientProof)
    {
        BigInteger number = Number(clientNumber);
        if (number % N == 0)
            return null;
        byte[] a = Bytes(number);
        var secret = BigInteger.ModPow(number * BigInteger.ModPow(verifier_, Number(Hash([.. a, .. B])), N), b_, N);
        byte[] expected = Hash([.. a, .. B, .. Bytes(secret)]);
        return CryptographicOperations.FixedTimeEquals(expected, clientProof)
            ? (secret, Hash([.. a, .. expected, .. Bytes(secret)]))
            : null;
    }

    private static byte[] Hash(byte[] data) => Bytes(Number(SHA256.HashData(data)));

    private static BigInteger Number(ReadOnlySpan<byte> bytes) => new(bytes, true, true);

    private static byte[] Bytes(BigInteger number) => number.ToByteArray(true, true);
}
