using System.IO;
using System.Linq;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace moriv.common.cfg;

public sealed partial class Settings
{
    public required OnlineSettings Online { get; init; }
}

/// <summary>Whom the online edition logs in with: nobody, a server on this machine, or the one at the settings' host. The
/// protocol carries tokens and keys in the clear, so the last is only for a server of the player's own.</summary>
[JsonConverter(typeof(JsonStringEnumConverter<OnlineMode>))]
public enum OnlineMode { Off, Local, Remote }

/// <summary>Servers and names of the online edition.</summary>
public sealed class OnlineSettings
{
    public required OnlineMode Mode { get; set; }

    /// <summary>What the stand-in for the publisher's SDK calls itself. Empty lets the device log in by its id.</summary>
    public required string SdkVersion { get; set; }

    /// <summary>Where the server keeps accounts and saves, which the game has to reach too. A relative path begins in the folder
    /// of the user's data.</summary>
    public required string ServerFolder { get; set; }

    /// <summary>Account of the edition's page views.</summary>
    public required string TrackingId { get; init; }

    public required ProtocolSettings Protocol { get; init; }

    /// <summary>Leaves the language button out of the title.</summary>
    public required bool HidesLanguageButton { get; init; }

    public required string SiteName { get; init; }

    /// <summary>The login server, which is the game server too.</summary>
    public required string ServerHost { get; init; }

    // Host names; ports and paths are the edition's own.
    public required string OptionsHost { get; init; }
    public required string SiteHost { get; init; }
    public required string ServerListHost { get; init; }
    public required string NoticeHost { get; init; }
    public required string UpgradeHost { get; init; }
    public required string DownloadHost { get; init; }
    public required string ChatHost { get; init; }

    /// <summary>Where a version that is too old sends its player.</summary>
    public required string UpgradePage { get; init; }

    /// <summary>Folder of asset bundles on this machine.</summary>
    public required string LocalBundles { get; init; }

    public required DeveloperSettings Developer { get; init; }

    internal string LoginHost => Mode == OnlineMode.Local ? "127.0.0.1" : ServerHost;

    internal string StorageFolder => Path.Combine(Engine.Device.UserDataFolder, ServerFolder);
}

/// <summary>What the client and the servers have to agree on.</summary>
public sealed class ProtocolSettings
{
    /// <summary>N of the login's exchange: a safe prime for which 7 is a generator.</summary>
    public required string Modulus { get; init; }

    /// <summary>Mixed into the credentials of a device.</summary>
    public required string CredentialText { get; init; }

    /// <summary>Mixed into the password that ties an account to a device.</summary>
    public required string BindingText { get; init; }

    // The keys of the cipher's two directions are made with these, named as the server sees them.
    public required string ServerDecryptionKey { get; init; }
    public required string ServerEncryptionKey { get; init; }

    internal void Check()
    {
        if (!IsHex(Modulus, 64) || !IsHex(ServerDecryptionKey, 32) || !IsHex(ServerEncryptionKey, 32))
            throw new JsonException("online.protocol takes 64 hexadecimal digits for its modulus and 32 for each key");
        if (CredentialText.Length != 22 || BindingText.Length != 23)
            throw new JsonException("online.protocol takes a credentialText of 22 characters and a bindingText of 23");
    }

    private static bool IsHex(string text, int digits) => text.Length == digits && text.All(char.IsAsciiHexDigit);
}

/// <summary>What the developers' upload and mail tools need.</summary>
public sealed class DeveloperSettings
{
    /// <summary>Without it, account and password travel in the clear.</summary>
    public required bool FtpUsesTls { get; init; }

    /// <summary>The first suffix that a sender's address contains names its server.</summary>
    public required MailServer[] MailServers { get; init; }

    // Where exported saves go; empty for nowhere.
    public required string SaveHost { get; init; }
    public required string ShareFolder { get; init; }

    // The trial mail. A developer fills the password in on their own machine.
    public required string TestSender { get; init; }
    public required string TestPassword { get; init; }
    public required string FeedbackAddress { get; init; }

    public sealed record MailServer(string Suffix, string Server);
}
