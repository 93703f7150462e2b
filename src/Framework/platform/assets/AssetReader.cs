namespace moriv.vanta.io;

/// <summary>Reads the data files that ship with the game. A file can lie there in variants for a screen density and for a
/// language; the most specific one that exists counts. Archives at the root are stored scrambled.</summary>
public static class AssetReader
{
    // Density buckets.
    public const int DPI_LDPI = 0;
    public const int DPI_MDPI = 1;
    public const int DPI_HDPI = 2;
    public const int DPI_XHDPI = 3;

    private static readonly string[] DPI_FOLDERS = ["drawable-ldpi", "drawable-mdpi", "drawable-hdpi", "drawable-xhdpi"];

    // Handed over at start together with the switch; nothing needs it.
    private static long[]? crcTable_;
    private static bool encrypt_;

    /// <summary>Names of the packaged files without extension, from the optional file list; read at the first question.
    /// </summary>
    private static HashSet<string>? filelist_;

    /// <summary>The packaged files. Changing them forgets the file list.</summary>
    internal static PackagedFiles Files
    {
        get;
        set
        {
            field = value;
            filelist_ = null;
        }
    } = PackagedFiles.BesideProgram();

    /// <summary>The key of root archives. Without one it is the installed key, which may be that of an old save at this moment.
    /// </summary>
    internal static byte[]? ArchiveKey { get; set; }

    /// <summary>From now on, root archives are unscrambled when read.</summary>
    public static void SetSecurity(long[]? crcTable, bool encrypt)
    {
        crcTable_ = crcTable;
        encrypt_ = encrypt;
    }

    /// <summary>The first variant of the file that exists, none when there is none.</summary>
    public static byte[]? GetData(string file)
    {
        foreach (string path in GetAccessFilesList(file))
        {
            if (Files.Load(path) is not { } data)
                continue;
            if (encrypt_ && IsScrambled(file))
                Unscramble(data);
            return data;
        }

        return null;
    }

    /// <summary>Whether the plain name is a packaged file; variants don't count.</summary>
    public static bool Exist(string file)
    {
        string name = Config.ConvertExtension(file).Trim();
        HashSet<string> list = filelist_ ??= ReadFileList();
        if (list.Count == 0)
            return Files.Has(name);
        return list.Contains(name) || list.Contains(WithoutExtension(name));
    }

    public static InputStream? GetInputStream(string file) =>
        Exist(file) && GetData(file) is { } data ? new ByteArrayInputStream(data) : null;

    /// <summary>Where the file may lie, in the order in which the places are tried: the device's density and the higher
    /// ones, then the lower ones, then no density; in each place the language pack's folders, the language's, and none.
    /// </summary>
    public static string[] GetAccessFilesList(string file) =>
        Variants(Config.ConvertExtension(file), DensityBucket(DisplayMetrics.Density));

    internal static string[] Variants(string file, int bucket)
    {
        string[] pieces = Array.ConvertAll(file.Split('/'), piece => piece.Trim());
        string folder = string.Concat(Array.ConvertAll(pieces[..^1], piece => piece + "/"));
        string[] languages = [.. Language.GetLanguagePackFolders() ?? [], Language.GetFolder()];

        var paths = new List<string>();
        for (int density = bucket; density <= DPI_XHDPI; density++)
            Add(DPI_FOLDERS[density] + "/");
        for (int density = bucket - 1; density >= DPI_LDPI; density--)
            Add(DPI_FOLDERS[density] + "/");
        Add("");
        return paths.ToArray();

        void Add(string density)
        {
            foreach (string language in languages)
                paths.Add($"{folder}{density}{language}/{pieces[^1]}");
            paths.Add(folder + density + pieces[^1]);
        }
    }

    internal static int DensityBucket(float density) => (int)(density * 160 + 0.5f) switch
    {
        < 140 => DPI_LDPI,
        < 180 => DPI_MDPI,
        < 250 => DPI_HDPI,
        _ => DPI_XHDPI,
    };

    /// <summary>Goes by the name asked for, so that a language variant of an archive is scrambled like the archive. The
    /// framework's own is read before there is a key.</summary>
    private static bool IsScrambled(string file) =>
        file != "voruzeri.dat" && !file.Contains('/') && (file.EndsWith(".dat") || file.EndsWith(".bytes")) && !(Config.DEBUG && file == "save.bytes");

    private static void Unscramble(byte[] data)
    {
        if (ArchiveKey is null)
            Encrypter.Decode(data);
        else
            Encrypter.Encode(data, ArchiveKey);
    }

    private static HashSet<string> ReadFileList()
    {
        var names = new HashSet<string>();
        if (Files.Load("filelist") is not { } data)
            return names;
        foreach (string line in System.Text.Encoding.UTF8.GetString(data).Split('\n'))
        {
            if (line.Trim() is { Length: > 0 } name)
                names.Add(WithoutExtension(name));
        }

        return names;
    }

    private static string WithoutExtension(string name)
    {
        int dot = name.LastIndexOf('.');
        return dot < 0 ? name : name[..dot];
    }
}
