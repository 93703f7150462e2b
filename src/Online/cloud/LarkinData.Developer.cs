using System.IO;
using System.Linq;
using System.Threading.Tasks;

namespace online;

/// <content>What developers use to get saves and tables out of a device and into it.</content>
public partial class LarkinData
{
    private const int PieceSize = 20 << 20;

    private static readonly string[] FixedTables =
    [
        "manual.txt", "talk.txt", "news.txt", "strtbl.txt", "events.txt", "request.txt", "ranking.txt", "stage.txt", "maker.txt",
        "job.txt", "coordinate.txt", "trophy.txt", "shop_event.txt", "floor.txt", "item.txt", "talent.txt", "character.txt",
        "clothes.txt", "combination.txt", "chips.txt", "evtmsgs.txt",
    ];

    /// <summary>Ends in "?"; empty when the settings name no host.</summary>
    public static string SendGaojiZhangHaoUrl = Settings.Current.Online.Developer.SaveHost is { Length: > 0 } host
        ? $"http://{host}/brantwell/developer/saveGaojiZhangHao/api/upload.php?"
        : "";

    /// <summary>What <see cref="DownloadPlayerNetData"/> read last.</summary>
    public static byte[]? TestDownloadNetPlayerData;

    /// <summary>Empty without one.</summary>
    internal static string ShareFolder { get; set; } = Settings.Current.Online.Developer.ShareFolder;

    /// <summary>"2026.03.05_14"</summary>
    public static string getDate() => string.Join('.', main.SupportUpload.GetDate().Split('.')[..3]);

    /// <param name="content">Plays no part: all records go.</param>
    public static void SaveDataToAndroidExternDir(byte[] content) => SaveBinByteToLocalServer();

    /// <summary>Stores the content where a developer can fetch it: among the device's own files, or on the share.</summary>
    public static void SaveDataToAndroidExternDir_2(byte[] content)
    {
        string name = PathKit.RESROOT.Split('/')[^2].Replace('.', '_');
        if (GameSystemInfo.IsAndroindPlatform)
            MorivPlugin.SaveToSd(name + ".save", content);
        else if (PathKit.IsWindows && ShareFolder.Length > 0)
            Engine.AtomicFile.Write(Path.Combine(ShareFolder, name), content);
    }

    /// <summary>Posts all records to the developers' server, piece by piece and on a worker; a failure costs only the export.
    /// </summary>
    public static Task SaveBinByteToLocalServer()
    {
        if (SendGaojiZhangHaoUrl.Length == 0)
            return Task.CompletedTask;
        byte[] blob = GetPlayerNetData();
        string date = getDate(), application = PathKit.RESROOT.Split('/')[GameSystemInfo.IsAndroindPlatform ? ^3 : ^2];
        string address = $"{SendGaojiZhangHaoUrl}file={Uri.EscapeDataString($"{application}_{date}".Replace('.', '_'))}";
        return Task.Run(() =>
        {
            try
            {
                foreach ((int index, byte[] piece) in blob.Chunk(PieceSize).Index())
                    Http.Connect($"{address}&index={index}&date=({date})", piece, true);
            }
            catch (Exception error)
            {
                Debug.LogWarning("The export of the saves failed: " + error.Message);
            }
        });
    }

    /// <summary>Reads a save from the share as if it had come from the cloud.</summary>
    public static void DownloadPlayerNetData(string fileName)
    {
        if (ShareFolder.Length > 0 && PathKit.ReadIfThere(Path.Combine(ShareFolder, fileName)) is { } save)
            TestDownloadNetPlayerData = save;
        Globals.Instance.MOssManager.isDownLoadDataPrepared = true;
    }

    /// <summary>Writes out the text tables that the archive lists, up to the first that cannot be read.</summary>
    public static void SaveListedXLS() => SaveTables(jar => StringUtil.LoadStringArray(jar, "scr.inf", true) ?? []);

    /// <summary>As <see cref="SaveListedXLS"/>, by the names that the makers' games commonly use.</summary>
    public static void SaveFixedXLS() => SaveTables(_ => FixedTables);

    /// <param name="stream">Plays no part: the entry is opened here.</param>
    public static void SaveSingleTxt(InputStream? stream, JarInflater jar, string name)
    {
        using InputStream entry = jar.GetInputStream(name) ?? throw new FileNotFoundException("The archive has no " + name);
        SaveDataLocalByName(StreamUtil.Read(entry), name);
    }

    private static void SaveTables(Func<JarInflater, string[]> names)
    {
        var jar = new JarInflater(RecordStore.ReadRecord(RecordStore.ResourceStore, 0));
        try
        {
            foreach (string name in names(jar))
                SaveSingleTxt(null, jar, name);
        }
        catch (IOException error)
        {
            Debug.LogWarning("Not all tables were written: " + error.Message);
        }
        finally
        {
            jar.Close();
        }
    }
}
