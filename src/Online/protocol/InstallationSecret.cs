using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>Texts that are drawn once for an installation and let it log in. They say nothing about the machine, and lie in files
/// that only the player can read.</summary>
internal static class InstallationSecret
{
    private const int Digits = 32;

    public static string DeviceId => Keep("device.id");

    /// <summary>Stands for the account that the publisher would keep.</summary>
    public static string GuestToken => Keep("guest.token");

    private static string Keep(string name)
    {
        string path = Path.Combine(Engine.Device.DataFolder, name);
        if (File.Exists(path) && File.ReadAllText(path) is { Length: Digits } kept && kept.All(char.IsAsciiHexDigit))
            return kept;
        string drawn = RandomNumberGenerator.GetHexString(Digits, lowercase: true);
        Engine.AtomicFile.Write(path, Encoding.ASCII.GetBytes(drawn), ownerOnly: true);
        return drawn;
    }
}
