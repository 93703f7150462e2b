using System.IO;
using System.Linq;
using System.Text;

namespace DataBuilder.Pack;

/// <summary>Writes a resource archive: a table of named entries, then their bytes. All numbers are big-endian.</summary>
public static class ArchiveWriter
{
    private const int Version = 1;

    public static byte[] Write(IReadOnlyCollection<KeyValuePair<string, byte[]>> entries)
    {
        using var file = new MemoryStream();
        Int(file, Version);
        Int(file, entries.Sum(entry => 4 + entry.Value.Length));
        Int(file, entries.Count);
        foreach ((string name, _) in entries)
            Block(file, Encoding.UTF8.GetBytes(name));

        int offset = 0;
        foreach ((_, byte[] bytes) in entries)
        {
            Int(file, offset);
            offset += 4 + bytes.Length;
        }

        foreach ((_, byte[] bytes) in entries)
            Int(file, bytes.Length);
        file.Write(new byte[entries.Count]);
        foreach ((_, byte[] bytes) in entries)
            Block(file, bytes);
        return file.ToArray();
    }

    private static void Block(Stream file, byte[] bytes)
    {
        Int(file, bytes.Length);
        file.Write(bytes);
    }

    private static void Int(Stream file, int value) =>
        file.Write([(byte)(value >> 24), (byte)(value >> 16), (byte)(value >> 8), (byte)value]);
}
