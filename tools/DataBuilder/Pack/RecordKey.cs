using System.IO;
using System.Linq;
using System.Text.Json;

namespace DataBuilder.Pack;

/// <summary>Scrambles packaged archives with the record key of the settings, as the game expects them.</summary>
public sealed class RecordKey
{
    /// <summary>Read before the game installs its key, so it lies plain.</summary>
    private const string PlainFile = "voruzeri.dat";

    private readonly byte[] key_;

    public RecordKey(string settingsPath)
    {
        using var settings = JsonDocument.Parse(File.ReadAllBytes(settingsPath));
        key_ = settings.RootElement.GetProperty("keys").GetProperty("record").EnumerateArray()
            .Select(word => word.GetInt32())
            .SelectMany(word => new[] { (byte)word, (byte)(word >> 8), (byte)(word >> 16), (byte)(word >> 24) })
            .ToArray();
    }

    public void Scramble(IReadOnlyDictionary<string, byte[]> files)
    {
        foreach ((string path, byte[] bytes) in files)
        {
            if (!IsScrambled(path))
                continue;
            for (int index = 0; index < bytes.Length; index++)
                bytes[index] ^= key_[index % key_.Length];
        }
    }

    /// <summary>The game asks for these archives by their plain name and may find them in a language's folder.</summary>
    private static bool IsScrambled(string path)
    {
        string[] folders = path.Split('/')[..^1];
        return path.EndsWith(".dat", StringComparison.Ordinal) && path != PlainFile
            && folders.All(folder => folder.EndsWith(".lproj", StringComparison.Ordinal));
    }
}
