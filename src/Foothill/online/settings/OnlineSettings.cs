namespace moriv.common.cfg;

public sealed partial class Settings
{
    public required OnlineSettings Online { get; init; }
}

/// <summary>Servers and names of the online edition.</summary>
public sealed class OnlineSettings
{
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
}

/// <summary>What the developers' upload and mail tools need.</summary>
public sealed class DeveloperSettings
{
    /// <summary>Without it, account and password travel in the clear.</summary>
    public required bool FtpUsesTls { get; init; }

    /// <summary>The first suffix that a sender's address contains names its server.</summary>
    public required MailServer[] MailServers { get; init; }

    // The trial mail. A developer fills the password in on their own machine.
    public required string TestSender { get; init; }
    public required string TestPassword { get; init; }
    public required string FeedbackAddress { get; init; }

    public sealed record MailServer(string Suffix, string Server);
}
