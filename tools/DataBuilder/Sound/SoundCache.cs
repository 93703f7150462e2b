namespace DataBuilder.Sound;

using System;
using System.IO;
using System.Linq;
using System.Security.Cryptography;

/// <summary>Keeps the encoded sounds beside the program, because they take longer than everything else together. They are
/// made anew when the code, scores or table they come from change.</summary>
public sealed class SoundCache
{
    private readonly string _folder;

    public SoundCache(string dataFolder)
    {
        var root = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "sounds"));
        var current = root.CreateSubdirectory(Key(dataFolder));
        _folder = current.FullName;
        foreach (var outdated in root.GetDirectories().Where(folder => folder.Name != current.Name))
        {
            try
            {
                outdated.Delete(recursive: true);
            }
            catch (IOException)
            {
                // Another build clears it at the same time.
            }
        }
    }

    public byte[] Get(string name, Func<byte[]> make)
    {
        var path = Path.Combine(_folder, name);
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        var bytes = make();
        // Another build may write the same file at this moment.
        var unfinished = $"{path}.{Environment.ProcessId}";
        File.WriteAllBytes(unfinished, bytes);
        File.Move(unfinished, path, overwrite: true);
        return bytes;
    }

    /// <summary>Names the state of everything that sounds are made from.</summary>
    private static string Key(string dataFolder)
    {
        var code = Path.Combine(dataFolder, "..", "tools", "DataBuilder", "Sound");
        var sources = new[] { code, Path.Combine(dataFolder, "scores") }.SelectMany(Directory.EnumerateFiles)
            .Append(Path.Combine(dataFolder, "art", "sound.tsv")).Order(StringComparer.Ordinal);
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (var source in sources)
            hash.AppendData(File.ReadAllBytes(source));
        return Convert.ToHexString(hash.GetHashAndReset())[..16];
    }
}
