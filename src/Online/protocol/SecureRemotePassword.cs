using System.Numerics;
using System.Security.Cryptography;

namespace online;

/// <summary>The client's side of one SRP-6 exchange: both ends prove that they know the credentials, and arrive at the same
/// secret number S. Salt and B must be set before anything that depends on them is read, since x and S are computed once.
/// </summary>
public class SecureRemotePassword(SRPParameters parameters)
{
    private readonly BigInteger m_secretEphemeralValueA = RandomNumber();
    private BigInteger? m_credentialsHash, m_sessionKey, m_publicEphemeralValueA;

    public SecureRemotePassword() : this(SRPParameters.Defaults)
    {
    }

    public SecureRemotePassword(string username, string credentials) : this(username, credentials, SRPParameters.Defaults)
    {
    }

    public SecureRemotePassword(string username, string credentials, SRPParameters parameters) : this(parameters) =>
        (Username, Credentials) = (parameters.CaseSensitive ? username : username.ToUpperInvariant(), credentials);

    public SRPParameters Parameters { get; set; } = parameters;

    /// <summary>Enters no hash.</summary>
    public string Username { get; set; } = "";

    public string Credentials { get; set; } = "";

    // What the server sends.
    public BigInteger Salt { get; set; }
    public BigInteger PublicEphemeralValueB { get; set; }
    public BigInteger ServerProof { get; set; }

    /// <summary>N</summary>
    public BigInteger Modulus => SRPParameters.Modulus;

    /// <summary>g</summary>
    public BigInteger Generator => SRPParameters.Generator;

    /// <summary>k</summary>
    public BigInteger Multiplier => Parameters.AlgorithmVersion == SRPVersion.SRP6 ? 3 : Hash(Modulus, Generator);

    /// <summary>A = g^a</summary>
    public BigInteger PublicEphemeralValueA =>
        m_publicEphemeralValueA ??= BigInteger.ModPow(Generator, m_secretEphemeralValueA, Modulus);

    /// <summary>x</summary>
    public BigInteger CredentialsHash => m_credentialsHash ??= Hash(Salt, Credentials);

    /// <summary>u</summary>
    public BigInteger ScramblingParameter => Hash(PublicEphemeralValueA, PublicEphemeralValueB);

    /// <summary>S = (B - k g^x)^(a + u x)</summary>
    public BigInteger SessionKeyRaw => m_sessionKey ??= NotNegative(BigInteger.ModPow(
        PublicEphemeralValueB - Multiplier * BigInteger.ModPow(Generator, CredentialsHash, Modulus),
        m_secretEphemeralValueA + ScramblingParameter * CredentialsHash, Modulus));

    /// <summary>The hash of S. The servers key their cipher with S itself.</summary>
    public BigInteger SessionKey => Hash(SessionKeyRaw);

    /// <summary>M1</summary>
    public BigInteger ClientSessionKeyProof_M => Hash(PublicEphemeralValueA, PublicEphemeralValueB, SessionKeyRaw);

    /// <summary>The M2 that an honest server sends.</summary>
    public BigInteger ServerSessionKeyProof_H => Hash(PublicEphemeralValueA, ClientSessionKeyProof_M, SessionKeyRaw);

    public bool ServerProofValid => ServerProof == ServerSessionKeyProof_H;

    /// <summary>A secret number that fills all of its bytes.</summary>
    public static BigInteger RandomNumber(int size = SRPParameters.KeyLength)
    {
        byte[] bytes = new byte[size];
        SRPParameters.RandomGenerator.GetBytes(bytes);
        bytes[0] = Math.Max(bytes[0], (byte)1);
        return HashUtilities.ToNumber(bytes);
    }

    public static BigInteger Hash(params HashDataBroker[] parts) => HashUtilities.HashToBigInteger(SRPParameters.Hash, parts);

    /// <summary>The power of a negative base can be negative.</summary>
    private BigInteger NotNegative(BigInteger residue) => residue.Sign < 0 ? residue + Modulus : residue;
}

public enum SRPVersion { SRP6, SRP6a }

/// <summary>The group and the hash that the login server uses too.</summary>
public class SRPParameters
{
    public const int KeyLength = 32;

    public static readonly RandomNumberGenerator RandomGenerator = RandomNumberGenerator.Create();
    public static readonly HashAlgorithm Hash = SHA256.Create();
    public static readonly BigInteger Generator = 7;

    public static readonly BigInteger Modulus =
        HashUtilities.ToNumber(Convert.FromHexString(Settings.Current.Online.Protocol.Modulus));

    public static SRPParameters Defaults => new();

    public SRPVersion AlgorithmVersion { get; set; }

    public bool CaseSensitive { get; set; }
}
