using System.Text.Json;

namespace moriv.common.cfg;

/// <content>What the maker's shared servers need.</content>
public sealed partial class Settings
{
    public required MakerServiceSettings MakerService { get; init; }
}

/// <summary>Servers that the maker's games share.</summary>
public sealed class MakerServiceSettings
{
    /// <summary>The game's own host: login, friends, schools.</summary>
    public required string HostUrl { get; init; }
    public required string HostDevelopmentUrl { get; init; }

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
        string[] urls = [HostUrl, HostDevelopmentUrl, CommonUrl, CommonDevelopmentUrl, BackupUrl, HelpUrl, InvitationUrl];
        foreach (string url in urls)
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
