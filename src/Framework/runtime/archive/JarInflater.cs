using System.Buffers.Binary;

namespace moriv.vanta.util;

/// <summary>Reads a resource archive: a table of named entries and one block with their bytes. Over a directory name it serves
/// the loose packaged files there first, and the directory's own archive for the rest. Names are found whatever their letter
/// case, and in the variants of the current language.</summary>
public class JarInflater
{
    /// <summary>The entry flag of a compressed entry.</summary>
    public const sbyte FLAG_DEFLATE = 1;

    private const string ArchiveExtension = ".dat";
    private const string PackedExtension = ".bytes";

    private OrderedDictionary<string, FileInfo>? files_;
    private byte[]? data_;
    private string? directory_;

    /// <summary>One entry as the table states it. <see cref="Size"/> answers questions only: the bytes carry their own
    /// length.</summary>
    public sealed record FileInfo(string Name, int Offset, int Size, sbyte Flag);

    public JarInflater(byte[] data)
    {
        if (data is null)
            throw new NullReferenceException("An archive without data");
        using var stream = new ByteArrayInputStream(data);
        _load(stream);
    }

    /// <summary>The stream stays open.</summary>
    public JarInflater(InputStream stream)
    {
        if (stream is null)
            throw new NullReferenceException("An archive without data");
        _load(stream);
    }

    public JarInflater(string directory)
    {
        directory_ = directory.EndsWith('/') ? directory : directory + "/";
        string archive = directory_[..^1] + ArchiveExtension;
        foreach (string candidate in new[] { archive, directory_ + archive })
        {
            using InputStream? stream = OpenLoose(candidate);
            if (stream is null)
                continue;
            _load(stream);
            return;
        }
    }

    public string? GetDirectory() => directory_;

    /// <summary>The entries' names in lower case, in table order; null over a directory.</summary>
    public string[]? GetFiles() => directory_ is not null ? null : files_ is null ? [] : [.. files_.Keys];

    /// <summary>Whether there is such an entry; over a directory only loose files count.</summary>
    public bool Exist(string? name)
    {
        name = ConvertExtension(name);
        return directory_ is not null ? FindLoose(directory_ + name) is not null : _search(name) is not null;
    }

    /// <summary>The entry's size as the table states it, or -1.</summary>
    public long GetSize(string? name)
    {
        name = ConvertExtension(name);
        return ReadLoose(name)?.Length ?? _search(name)?.Size ?? -1;
    }

    /// <summary>A copy of the entry's bytes; null when there is no such entry.</summary>
    public byte[]? GetData(string? name)
    {
        name = ConvertExtension(name);
        byte[]? data = ReadLoose(name) ?? ReadEntry(name);
        if (data is null)
            Log.Print($"JarInflater.getData: [{name}]が見つかりません");
        return data;
    }

    /// <summary>Opens an entry; null when there is no such entry.</summary>
    public InputStream? GetInputStream(string? name)
    {
        name = ConvertExtension(name);
        if (directory_ is not null && OpenLoose(directory_ + name) is { } loose)
            return loose;
        return ReadEntry(name) is { } data ? new ByteArrayInputStream(data) : null;
    }

    /// <summary>The name under which a file is packed. Loose list files have the extension ".txt".</summary>
    public string? ConvertExtension(string? file)
    {
        if (file is null)
            return null;
        file = Config.ConvertExtension(file);
        if (directory_ is null)
            return file;
        string extension = System.IO.Path.GetExtension(file);
        return extension.ToLowerInvariant() is ".inf" or ".ini" ? file[..^extension.Length] + ".txt" : file;
    }

    public void Close()
    {
        files_ = null;
        data_ = null;
        directory_ = null;
    }

    private void _load(InputStream stream)
    {
        StreamUtil.ReadInt(stream);
        int dataSize = StreamUtil.ReadInt(stream);
        int count = StreamUtil.ReadInt(stream);
        if (count < 0)
            throw new OverflowException($"An archive of {count} entries");

        List<string> names = ReadColumn(stream, count, s => JString.New(StreamUtil.Read(s, true)!));
        List<int> offsets = ReadColumn(stream, count, StreamUtil.ReadInt);
        List<int> sizes = ReadColumn(stream, count, StreamUtil.ReadInt);
        List<sbyte> flags = ReadColumn(stream, count, StreamUtil.ReadByte);
        data_ = StreamUtil.Read(stream, dataSize);

        files_ = new OrderedDictionary<string, FileInfo>(count);
        for (int i = 0; i < count; i++)
            files_[names[i].ToLowerInvariant()] = new FileInfo(names[i], offsets[i], sizes[i], flags[i]);
    }

    private static List<T> ReadColumn<T>(InputStream stream, int count, Func<InputStream, T> read)
    {
        var column = new List<T>();
        while (column.Count < count)
            column.Add(read(stream));
        return column;
    }

    private FileInfo? _search(string? name)
    {
        if (name is null || files_ is null)
            return null;
        foreach (string candidate in AssetReader.GetAccessFilesList(ConvertExtension(name.Trim())!.ToLowerInvariant()))
        {
            if (files_.TryGetValue(candidate.ToLowerInvariant(), out FileInfo? file))
                return file;
        }

        return null;
    }

    /// <summary>A copy of an archived entry, with the replacements of a loaded language pack.</summary>
    private byte[]? ReadEntry(string? name)
    {
        if (name is null || _search(name) is not { } file)
            return null;
        int length = BinaryPrimitives.ReadInt32BigEndian(data_.AsSpan(file.Offset, sizeof(int)));
        byte[] content = data_.AsSpan(file.Offset + sizeof(int), length).ToArray();
        if ((file.Flag & FLAG_DEFLATE) != 0 && file.Size > 0)
            throw new NotSupportedException("JarInflater.getInputStream() 圧縮には対応していません");
        return Language.ConvertLanguagePack(name, content);
    }

    private byte[]? ReadLoose(string? name) =>
        directory_ is null ? null : Storage.Read(Storage.MEDIA_RESOURCE, false, directory_ + name);

    private static InputStream? OpenLoose(string path)
    {
        try
        {
            return FindLoose(path) is { } found && AssetReader.GetData(found) is { } data ? new ByteArrayInputStream(data) : null;
        }
        catch (Exception)
        {
            // A packaged file that cannot be asked for is as good as absent: the archive may still have it.
            return null;
        }
    }

    /// <summary>The path under which a loose packaged file lies, or null.</summary>
    private static string? FindLoose(string path)
    {
        try
        {
            return AssetReader.Exist(path) ? path : AssetReader.Exist(path + PackedExtension) ? path + PackedExtension : null;
        }
        catch (Exception)
        {
            return null;
        }
    }
}
