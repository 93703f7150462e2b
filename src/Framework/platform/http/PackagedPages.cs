using System.IO;

namespace moriv.vanta.io;

/// <summary>Web pages of the maker that come with the game, so that a player can read them without any server.</summary>
internal static class PackagedPages
{
    /// <summary>The packaged file for an address, in the player's language; null when the page is only on the web.</summary>
    public static string? Find(string address)
    {
        Settings settings = Settings.Current;
        if (settings.Services.Online)
            return null;
        string? name = address.StartsWith($"{settings.Services.CloudUrl}gm{Config.PID}/howto/", StringComparison.Ordinal) ? ""
            : address.StartsWith(settings.MakerService.HelpUrl + "language_pack_", StringComparison.Ordinal) ? "language-packs-"
            : null;
        if (name is null)
            return null;
        string? page = AssetReader.Files.Find($"howto/{name}{(Language.Japanese ? "ja" : "en")}.html");
        return page is null ? null : Path.GetFullPath(page);
    }
}
