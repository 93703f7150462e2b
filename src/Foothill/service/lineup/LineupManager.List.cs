using System.Text;

namespace moriv.vanta.system.lineup.ui;

/// <content>The list: from the service, else as it was kept, else as it came with the game. Only what has been read to its end is
/// kept, and its stamp after it, so the stamp never claims a list that we do not have.</content>
public partial class LineupManager
{
    internal const string Archive = "lineup.dat";

    private const string Folder = "lineup/", ListFile = "list.bin", StampFile = "update.txt";

    /// <summary>The store's page of the package "&lt;0&gt;"; it tells the store which game the player comes from.</summary>
    private static string AppliLinkUrl =>
        "market://details?id=<0>&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3D"
        + MorivPlugin.GetPackageName().Split('.')[^1] + "_title%26utm_campaign%3Dbanner";

    /// <summary>Takes a compressed list; false for an unusable one, which changes nothing.</summary>
    public bool LoadLineupList(byte[] data) => Attempt(() =>
        lineupList_ = ReadList(data, AppliLinkUrl, MorivBase.GetInstance().GetAppList(true, true), Language.Get()));

    // Files that outlast the program.

    public static void PutPreferences(string key, byte[]? data) =>
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, Folder + key, data ?? []);

    public static byte[]? GetPreferences(string key) => Storage.Read(Storage.MEDIA_DATAFOLDER, true, Folder + key);

    public static bool ExistPreferences(string key) => Storage.Exists(Storage.MEDIA_DATAFOLDER, Folder + key);

    /// <summary>The entries that weigh something, in the language or else the nearest one before it that has any. A line is a
    /// product id and an entry for each language, separated by TAB.</summary>
    internal static LineupData[] ReadList(byte[] block, string storeLink, appli.GameAppli[] offered, int language)
    {
        var kept = new List<(int Language, LineupData Entry)>();
        foreach (string line in StringUtil.Split(Encoding.UTF8.GetString(Compressor.Expand(block)!), "\n"))
        {
            string[] fields = StringUtil.Split(line, "\t");
            int gameId = int.Parse(fields is [var first, ..] ? first : "");
            for (int k = 1; k < fields.Length; k++)
            {
                var entry = new LineupData();
                entry.Load(gameId, fields[k]);
                entry.CompleteLink(storeLink);
                if (entry.GetRatio(offered) >= 1)
                    kept.Add((k - 1, entry));
            }
        }

        while (language > 0 && !kept.Exists(one => one.Language == language))
            language--;
        return [.. kept.FindAll(one => one.Language == language).ConvertAll(one => one.Entry)];
    }

    /// <summary>Lends the packaged archive to a step; a game without one has no lineup.</summary>
    internal static void WithArchive(Action<JarInflater> step) => Attempt(() =>
    {
        if (Storage.Read(Storage.MEDIA_RESOURCE, false, Archive) is not { } data)
            return;
        var archive = new JarInflater(data);
        try
        {
            step(archive);
        }
        finally
        {
            archive.Close();
        }
    });

    /// <summary>False when the step failed, as it may with any request and anything that a server sent.</summary>
    internal static bool Attempt(Action step)
    {
        try
        {
            step();
            return true;
        }
        catch (Exception error)
        {
            Log.Info("lineup", error);
            return false;
        }
    }

    private bool LoadKeptList() => LoadFrom(static () => GetPreferences(ListFile));

    private bool LoadPackagedList(JarInflater archive) => LoadFrom(() => archive.GetData(ListFile));

    private bool LoadFrom(Func<byte[]?> read)
    {
        byte[]? data = null;
        return Attempt(() => data = read()) && data is not null && LoadLineupList(data);
    }

    /// <summary>True when the service had a newer list, and it is in use now.</summary>
    private bool RefreshList(bool hasKeptList)
    {
        string stamp = "";
        if (hasKeptList)
            Attempt(() => stamp = Encoding.UTF8.GetString(GetPreferences(StampFile) ?? []));

        byte[][]? reply = null;
        Attempt(() => reply = MorivBase.GetInstance().ConnectLineupList(stamp));
        if (reply is not [{ } list, { } newStamp, ..] || !LoadLineupList(list))
            return false;
        Attempt(() =>
        {
            PutPreferences(ListFile, list);
            PutPreferences(StampFile, newStamp);
        });
        return true;
    }
}
