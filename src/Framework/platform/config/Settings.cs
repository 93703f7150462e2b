using System.IO;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace moriv.common.cfg;

/// <summary>The deployment's settings: keys, service addresses and account ids, read once from <c>settings.json</c> beside
/// the program, so that none of them is a literal in code. The packing tool reads the same file. The sections of
/// the online edition and of the service stand beside it, since a class cannot have parts in two assemblies.</summary>
public sealed partial class Settings
{
    public const string FileName = "settings.json";

    private static readonly JsonSerializerOptions Options = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.CamelCase,
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectNullableAnnotations = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
    };

    private static readonly Lazy<Settings> Shared = new(() => Load(Path.Combine(AppContext.BaseDirectory, FileName)));

    public static Settings Current => Shared.Value;

    public required KeySettings Keys { get; init; }
    public required ApplicationSettings Application { get; init; }
    public required ServiceSettings Services { get; init; }
    public required AdvertSettings Adverts { get; init; }
    public required StatisticsSettings Statistics { get; init; }

    /// <summary>Reads a settings file; one that is missing or wrong fails with a message that names the file and the
    /// place.</summary>
    public static Settings Load(string path)
    {
        try
        {
            Settings settings = JsonSerializer.Deserialize<Settings>(File.ReadAllBytes(path), Options)
                ?? throw new JsonException("the file holds no settings");
            settings.Check();
            return settings;
        }
        catch (Exception e) when (e is JsonException or System.IO.IOException)
        {
            throw new InvalidDataException($"Cannot use the settings file {path}: {e.Message}", e);
        }
    }

    private void Check()
    {
        if (Keys.Record.Length != KeySettings.RecordWords || Keys.PackagedData.Length != KeySettings.PackagedDataWords)
            throw new JsonException($"keys.record takes {KeySettings.RecordWords} numbers, "
                + $"keys.packagedData {KeySettings.PackagedDataWords}");
        if (Keys.IntentSend.Length != KeySettings.IntentWords || Keys.IntentReceive.Length != KeySettings.IntentWords)
            throw new JsonException($"keys.intentSend and keys.intentReceive take {KeySettings.IntentWords} numbers");
        if (!Services.CloudUrl.EndsWith('/'))
            throw new JsonException("services.cloudUrl must end in \"/\"");
        if (Services.PortalUrl.EndsWith('/') || !Uri.IsWellFormedUriString(Services.PortalUrl, UriKind.Absolute))
            throw new JsonException("services.portalUrl must be a scheme and a host, without \"/\" at the end");
        MakerService.Check();
        Online.Protocol.Check();
    }
}

/// <summary>Keys shared by everybody who reads or writes the same saves and packaged data.</summary>
public sealed class KeySettings
{
    public const int RecordWords = 11;
    public const int PackagedDataWords = 32;
    public const int IntentWords = 11;

    /// <summary>Scrambles the save records and the packaged archives.</summary>
    public required int[] Record { get; init; }

    /// <summary>The record key of saves written by the first versions.</summary>
    public required int[] OldRecord { get; init; }

    /// <summary>Scrambles what goes to other applications; they read with it.</summary>
    public required int[] IntentSend { get; init; }

    /// <summary>Reads what other applications send; they write with it.</summary>
    public required int[] IntentReceive { get; init; }

    /// <summary>Handed to the packaged-data reader, which keeps it without using it.</summary>
    public required long[] PackagedData { get; init; }

    /// <summary>Ends every request body, so that the service recognises a complete one.</summary>
    public required int PostEndMark { get; init; }

    /// <summary>Key bytes of a table of words: four for each, the least significant first.</summary>
    public static byte[] ToBytes(int[] words)
    {
        byte[] bytes = new byte[words.Length * 4];
        for (int i = 0; i < bytes.Length; i++)
            bytes[i] = (byte)(words[i / 4] >> (8 * (i % 4)));
        return bytes;
    }
}

public sealed class ApplicationSettings
{
    /// <summary>Names the game to the services, and its folder among the user's data.</summary>
    public required string PackageName { get; init; }

    /// <summary>Front of the action and extra names that the maker's applications understand.</summary>
    public required string MakerPackagePrefix { get; init; }

    public required string ClubPackageName { get; init; }
}

public sealed class ServiceSettings
{
    /// <summary>Scheme and host of the maker's portal.</summary>
    public required string PortalUrl { get; init; }

    /// <summary>First folder of the portal's package addresses; it opens them, so it never goes into a log.</summary>
    public required string PortalToken { get; init; }

    /// <summary>The game's own service server, ending in "/".</summary>
    public required string CloudUrl { get; init; }

    /// <summary>Scheme and host of the site with the terms of use.</summary>
    public required string PolicyUrl { get; init; }

    /// <summary>Whether there are servers at these addresses. Otherwise no request leaves the machine.</summary>
    public required bool Online { get; init; }

    /// <summary>The store's page of an application, up to its package name.</summary>
    public required string StoreUrl { get; init; }
}

/// <summary>Unit ids of the advertising account, for a Japanese display and for any other.</summary>
public sealed class AdvertSettings
{
    public required string BannerJapanese { get; init; }
    public required string BannerOther { get; init; }
    public required string InterstitialJapanese { get; init; }
    public required string InterstitialOther { get; init; }
    public required string ExamInterstitialJapanese { get; init; }
    public required string ExamInterstitialOther { get; init; }

    /// <summary>Names the game to the service for videos and offers; it never goes into a log.</summary>
    public required string OfferKey { get; init; }
}

/// <summary>Accounts of the page-view statistics.</summary>
public sealed class StatisticsSettings
{
    /// <summary>Takes the page views; none are counted when it is empty.</summary>
    public required string CollectUrl { get; init; }

    /// <summary>Counts where players found the game.</summary>
    public required string Installs { get; init; }

    /// <summary>Counts which languages are played.</summary>
    public required string LanguagePacks { get; init; }
}
