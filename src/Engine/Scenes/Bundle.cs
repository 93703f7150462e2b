using System.IO;
using System.IO.Compression;
using System.Linq;

namespace Engine.Scenes;

/// <summary>Resources that travel together: a zip archive of <see cref="ResourceFile"/>s, whose first is the main one. It is read
/// as a whole and in memory, so a bundle that opened cannot fail later and its names never reach the disk.</summary>
public sealed class Bundle
{
    /// <summary>What a bundle may unpack to; a few bytes of a hostile one could otherwise fill the memory.</summary>
    public const int MostBytes = 64 << 20;

    private readonly OrderedDictionary<string, EngineObject> objects_ = [];

    /// <summary>Fails with <see cref="InvalidDataException"/> for anything but a sound bundle.</summary>
    public Bundle(byte[] archive)
    {
        try
        {
            using var zip = new ZipArchive(new MemoryStream(archive, writable: false));
            long room = MostBytes;
            foreach (ZipArchiveEntry entry in zip.Entries.Where(entry => entry.Name != ""))
            {
                if (entry.Length < 0 || (room -= entry.Length) < 0)
                    throw new InvalidDataException("the bundle is too large");
                objects_.TryAdd(entry.FullName, ResourceFile.Read(entry.FullName, Unpack(entry)));
            }
        }
        catch (Exception error) when (error is IOException or NotSupportedException or ArgumentException)
        {
            throw new InvalidDataException(error.Message, error);
        }
    }

    public bool IsUnloaded { get; private set; }

    public EngineObject? Main => objects_.Values.FirstOrDefault();

    /// <summary>The object of a file name, with or without its extension.</summary>
    public EngineObject? Load(string name) => objects_.GetValueOrDefault(name)
        ?? objects_.FirstOrDefault(entry => Path.ChangeExtension(entry.Key, null) == name).Value;

    /// <summary>Empties the bundle. What was taken out of it stays usable, unless it is destroyed as well.</summary>
    public void Unload(bool destroyObjects)
    {
        if (destroyObjects)
        {
            foreach (EngineObject loaded in objects_.Values)
                loaded.DestroyNow();
        }

        objects_.Clear();
        IsUnloaded = true;
    }

    /// <summary>The length that the archive states is a limit, never a reason to take memory.</summary>
    private static byte[] Unpack(ZipArchiveEntry entry)
    {
        using Stream packed = entry.Open();
        var bytes = new MemoryStream();
        Span<byte> block = stackalloc byte[4096];
        for (int count; bytes.Length <= entry.Length && (count = packed.Read(block)) > 0;)
            bytes.Write(block[..count]);
        if (bytes.Length != entry.Length)
            throw new InvalidDataException($"{entry.FullName} is damaged");
        return bytes.ToArray();
    }
}
