using System.Linq;
using System.Text.Json;

namespace moriv.common.cfg;

// What the maker's shared servers and the online edition need.
public sealed partial class Settings
{
    public required MakerServiceSettings MakerService { get; init; }
    public required OnlineSettings Online { get; init; }
}

/// <summary>Servers that the maker's games share.</summary>
public sealed class MakerServiceSettings
{
    public required string CommonUrl { get; init; }
    public required string CommonDevelopmentUrl { get; init; }

    /// <summary>Keeps backups, unless it names another server for a player.</summary>
    public required string BackupUrl { get; init; }

    /// <summary>A domain that players abroad may not reach.</summary>
    public required string SharedHostDomain { get; init; }

    /// <summary>Folder of the help pages.</summary>
    public required string HelpUrl { get; init; }

    /// <summary>The page that invites a friend to the game.</summary>
    public required string InvitationUrl { get; init; }

    /// <summary>Scrambles the queries; the service has the same.</summary>
    public required byte[] QueryKey { get; init; }

    /// <summary>Hides texts that stand in code.</summary>
    public required byte[] TextKey { get; init; }

    internal void Check()
    {
        foreach (string url in new[] { CommonUrl, CommonDevelopmentUrl, BackupUrl, HelpUrl, InvitationUrl })
            RequireEncrypted("makerService", url);
        if (QueryKey.Length != 3 || TextKey.Length != 4)
            throw new JsonException("makerService.queryKey takes 3 bytes in base64, makerService.textKey 4");
    }

    /// <summary>What goes to a server names the player, so only a server on this machine may be reached in the clear.</summary>
    internal static void RequireEncrypted(string section, string url)
    {
        if (!Uri.TryCreate(url, UriKind.Absolute, out Uri? address) || !url.EndsWith('/')
            || !(address.Scheme == Uri.UriSchemeHttps || (address.Scheme == Uri.UriSchemeHttp && address.IsLoopback)))
            throw new JsonException($"{section}: \"{url}\" must be an https address that ends in \"/\"");
    }
}

/// <summary>Servers, names and keys of the online edition.</summary>
public sealed class OnlineSettings
{
    private const int KeyLength = 16;

    /// <summary>Leaves the language button out of the title.</summary>
    public required bool HidesLanguageButton { get; init; }

    public required string SiteName { get; init; }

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

    /// <summary>16 characters, which encipher the kept password.</summary>
    public required string PasswordKey { get; init; }

    /// <summary>The 16 bytes with which the cipher begins.</summary>
    public required byte[] PasswordVector { get; init; }

    internal void Check()
    {
        if (PasswordKey.Length != KeyLength || PasswordVector.Length != KeyLength || !PasswordKey.All(char.IsAscii))
            throw new JsonException($"online.passwordKey takes {KeyLength} characters, "
                + $"online.passwordVector {KeyLength} bytes in base64");
    }
}
