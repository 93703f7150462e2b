using System.IO;

namespace moriv.vanta.io;

/// <summary>Web pages of the maker that come with the game, so that a player can read them without any server.</summary>
internal static class PackagedPages
{
    /// <summary>The packaged file for an address, in the player's language; null when the page is only on the web.</summary>
    public static string? Find(string address)
    {
        var services = Settings.Current.Services;
        if (services.Online || !address.StartsWith($"{services.CloudUrl}gm{Config.PID}/howto/", StringComparison.Ordinal))
            return null;
        var page = AssetReader.Files.Find(Language.Japanese ? "howto/ja.html" : "howto/en.html");
        return page is null ? null : Path.GetFullPath(page);
    }
}
