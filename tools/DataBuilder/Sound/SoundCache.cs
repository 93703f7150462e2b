using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace DataBuilder.Sound;

/// <summary>Keeps the encoded sounds beside the program, because they take longer than everything else together. All are made
/// anew when the code that makes them changes, and each one when what it is made from does.</summary>
public sealed class SoundCache
{
    private readonly string folder_;

    public SoundCache(string codeFolder)
    {
        DirectoryInfo root = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "sounds"));
        DirectoryInfo current = root.CreateSubdirectory(Key(codeFolder));
        folder_ = current.FullName;
        foreach (DirectoryInfo outdated in root.GetDirectories().Where(folder => folder.Name != current.Name))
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

    public byte[] Get(string name, string source, Func<byte[]> make)
    {
        string path = Path.Combine(folder_, $"{name}-{Short(SHA256.HashData(Encoding.UTF8.GetBytes(source)))}");
        if (File.Exists(path))
            return File.ReadAllBytes(path);
        byte[] bytes = make();
        // Another build may write the same file at this moment.
        string unfinished = $"{path}.{Environment.ProcessId}";
        File.WriteAllBytes(unfinished, bytes);
        File.Move(unfinished, path, overwrite: true);
        return bytes;
    }

    private static string Key(string codeFolder)
    {
        using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
        foreach (string source in Directory.EnumerateFiles(codeFolder).Order(StringComparer.Ordinal))
            hash.AppendData(File.ReadAllBytes(source));
        return Short(hash.GetHashAndReset());
    }

    private static string Short(byte[] hash) => Convert.ToHexString(hash)[..16];
}
