using System.Runtime.InteropServices;

namespace Engine;

/// <summary>On Linux the runtime takes its hashes, ciphers and TLS from the system's libssl, and ends the whole program when it
/// misses that. Playing needs none of them, so whatever a player can reach asks here first.</summary>
public static class CryptoLibrary
{
    private static readonly Lazy<bool> Present = new(() => !OperatingSystem.IsLinux()
        || NativeLibrary.TryLoad("libssl.so.3", out _) || NativeLibrary.TryLoad("libssl.so.1.1", out _));

    /// <summary>Fails with <see cref="PlatformNotSupportedException"/> on a machine without the library.</summary>
    public static void Require()
    {
        if (!Present.Value)
            throw new PlatformNotSupportedException("This system has no libssl.");
    }
}
