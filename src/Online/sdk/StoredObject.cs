using System.IO;
using System.Linq;
using System.Security.Cryptography;
using System.Text;

namespace online;

/// <summary>An object in the folder that stands in for the publisher's storage, with the key that the game server gave for it.
/// For each key the server leaves a grant in "grants/", named by the hash of its three texts: a line with "read" or "write", one
/// with the front of the paths that it opens, and one with its end in seconds since 1970. Used on a worker.</summary>
internal sealed class StoredObject(string folder, string keyId, string secret, string token, string bucket, string key)
{
    private const string ServiceFailure = "1", LocalFailure = "2";
    private const long Largest = 64 << 20;

    private string Place => $"{bucket}/{key}";

    /// <summary>The callback that reports the end, and its text.</summary>
    public (string, string) Upload(string operation, byte[] content)
    {
        bool stored = Try(() => Engine.AtomicFile.Write(Open("write"), content));
        return ("QX_SaveScordCallBack",
            stored ? $"1|{operation}|{DataHelper.GetMD5HashFromByteArry(content)}" : $"0|{operation}|");
    }

    /// <inheritdoc cref="Upload"/>
    public (string, string) Download(string localFolder)
    {
        byte[] content = [];
        string name = PathKit.getFileName(key);
        if (!Try(() => content = Read(Open("read"))))
            return ("QX_GetScordCallBack", ServiceFailure);
        return PathKit.IsFreeName(name) && Try(() => Engine.AtomicFile.Write(localFolder + name, content))
            ? ("QX_GetScordSuccess", localFolder + name)
            : ("QX_GetScordCallBack", LocalFailure);
    }

    private static byte[] Read(string path) =>
        new FileInfo(path).Length <= Largest ? File.ReadAllBytes(path)
            : throw new IOException("The object is too large for a save.");

    private static bool Try(Action work)
    {
        try
        {
            work();
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning("The transfer of a save failed: " + error.Message);
            return false;
        }
    }

    /// <summary>The object's file, if the key gives this right to it.</summary>
    private string Open(string right)
    {
        string grant = Path.Combine(folder, "grants",
            Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes($"{keyId}\n{secret}\n{token}"))));
        bool isAllowed = Place.Split('/').All(PathKit.IsPlainName)
            && File.Exists(grant) && File.ReadAllLines(grant) is [var granted, var front, var end]
            && granted == right && Place.StartsWith(front, StringComparison.Ordinal)
            && long.TryParse(end, out long seconds) && DateTimeOffset.UtcNow.ToUnixTimeSeconds() < seconds;
        return isAllowed ? Path.Combine(folder, "cloud", Place) : throw new UnauthorizedAccessException("The key does not fit.");
    }
}
