using System.IO;
using System.Linq;
using System.Text;

namespace moriv.vanta.util;

/// <summary>Language packs of the player's own: where they are made, and how one is had from a file or a web address. What a pack
/// or a server says decides on no path and no further address.</summary>
public static class OwnPacks
{
    private const string FolderName = "language-packs", Extension = ".csv";

    /// <summary>Many times the longest pack, in bytes.</summary>
    private const int LongestPack = 8 << 20;

    private const int PollMillis = 10;

    /// <summary>Milliseconds that a web server may take for a pack.</summary>
    internal static int Patience { get; set; } = 30_000;

    /// <summary>Among the player's data. It exists once a template has been made.</summary>
    public static string Folder => Path.Combine(Engine.Device.DataFolder, FolderName);

    /// <summary>Writes a template for translators and gives its path. A file that somebody has worked on stays as it is: the new
    /// one gets a number.</summary>
    /// <param name="japanese">Japanese source texts, else English ones.</param>
    /// <param name="version">The game's version: 105 stands for 1.05.</param>
    public static string MakeTemplate(bool japanese, int version)
    {
        Language.MakeLangPackTemplate(japanese, version, out string file, out string pack);
        string name = Path.GetFileNameWithoutExtension(file);
        if (name == Config.OUTPUT_CSV_NAME)
            name += "_en";
        name += $"_{version / 100}.{version % 100:D2}";
        // Spreadsheets take a file without this mark for one in the country's old encoding.
        byte[] data = [.. Encoding.UTF8.GetPreamble(), .. Encoding.UTF8.GetBytes(pack)];

        Directory.CreateDirectory(Folder);
        for (int copy = 1; ; copy++)
        {
            string path = Path.Combine(Folder, name + (copy == 1 ? "" : $"_{copy}") + Extension);
            if (!File.Exists(path))
                Engine.AtomicFile.Write(path, data);
            else if (!Load(path).AsSpan().SequenceEqual(data))
                continue;
            return path;
        }
    }

    /// <summary>The pack in the folder that was worked on last, or null.</summary>
    public static string? FindNewest() => !Directory.Exists(Folder) ? null
        : new DirectoryInfo(Folder).GetFiles("*" + Extension).MaxBy(static file => file.LastWriteTimeUtc)?.FullName;

    public static bool IsAddress(string location) => location.Contains("://");

    /// <summary>A web address as it is, and the full path for anything else that a player may type or paste: a path within quotes,
    /// below the home folder, or below that of the packs.</summary>
    public static string Locate(string typed)
    {
        typed = typed.Trim().Trim('"', '\'');
        if (typed == "" || IsAddress(typed))
            return typed;
        if (typed.StartsWith("~/", StringComparison.Ordinal))
            typed = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), typed[2..]);
        return Path.GetFullPath(typed, Folder);
    }

    /// <summary>Reads the file, or fetches it from the web, which blocks. A failure carries a text for the player.</summary>
    /// <param name="location">As <see cref="Locate"/> gives it.</param>
    public static byte[] Read(string location) => IsAddress(location) ? Download(location) : ReadFile(location);

    private static byte[] ReadFile(string path)
    {
        try
        {
            byte[] data = Load(path);
            return data.Length > LongestPack ? throw new PackException("ファイルが大きすぎます。") : data;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or ArgumentException or NotSupportedException)
        {
            Log.Info(e);
            throw new PackException(e is FileNotFoundException or DirectoryNotFoundException or ArgumentException
                ? "ファイルが見つかりません。" : "ファイルを開けませんでした。");
        }
    }

    /// <summary>What the file holds, cut off beyond the longest pack.</summary>
    private static byte[] Load(string path)
    {
        // On Windows a spreadsheet keeps the pack that it shows from whoever would not let it write.
        using var file = new FileStream(path, FileMode.Open, FileAccess.Read, FileShare.ReadWrite);
        byte[] data = new byte[LongestPack + 1];
        int length = file.ReadAtLeast(data, data.Length, throwOnEndOfStream: false);
        return data[..length];
    }

    /// <summary>The player's own act, so it goes over the network even though the maker's service is off.</summary>
    private static byte[] Download(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out Uri? uri) || uri.Scheme is not ("http" or "https"))
            throw new PackException("http か https のアドレスを入力してください。");
        using IHttpRequest request = new NetworkTransport(LongestPack).Start(uri.AbsoluteUri, null);
        long end = JSystem.CurrentTimeMillis() + Patience;
        while (!request.IsDone)
        {
            if (JSystem.CurrentTimeMillis() >= end)
                throw new PackException("サーバーから返事がありません。");
            JThread.Sleep(PollMillis);
        }

        return request.Error == "" ? request.Body
            : throw new PackException("ダウンロードできませんでした。<br><0>", request.Error.Replace('\t', ' '));
    }
}
