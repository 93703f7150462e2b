using System.IO;
using System.Security.Cryptography;
using System.Text;

namespace OnlineServer;

/// <summary>The folder that stands in for the object storage. Objects lie in "cloud/". The game reads and writes them itself, if
/// it finds a grant for its key in "grants/": named by the hash of the key's texts, with the right, the front of the paths that
/// it opens, and its end.</summary>
internal sealed class Storage(string folder)
{
    public const string Bucket = "saves";

    /// <summary>Clients ask for new keys every twenty minutes.</summary>
    private static readonly TimeSpan Life = TimeSpan.FromHours(1);

    public (string Id, string Secret, string Token) Grant(string right, string front)
    {
        DirectoryInfo grants = Directory.CreateDirectory(Path.Combine(folder, "grants"));
        foreach (FileInfo old in grants.GetFiles())
        {
            if (DateTime.UtcNow - old.LastWriteTimeUtc > Life)
                old.Delete();
        }

        string id = Draw(), secret = Draw(), token = Draw();
        string name = Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', id, secret, token))));
        File.WriteAllLines(Path.Combine(grants.FullName, name),
            [right, $"{Bucket}/{front}", $"{(DateTimeOffset.UtcNow + Life).ToUnixTimeSeconds()}"]);
        return (id, secret, token);

        static string Draw() => RandomNumberGenerator.GetHexString(32);
    }

    public bool Has(string key) => File.Exists(PathOf(key));

    public void Delete(string key)
    {
        if (Has(key))
            File.Delete(PathOf(key));
    }

    private string PathOf(string key) => Path.Combine(folder, "cloud", Bucket, key);
}
