using moriv.vanta.system.appli;

namespace moriv.vanta.system;

/// <content>The maker's other applications. The list ships with the game; the service may have a newer one, which is kept.
/// </content>
public abstract partial class MorivBase
{
    private const string APPLIST_RESOURCE = "applist.txt";
    private const string APPLIST_FILE = "app/list.bin";

    /// <summary>Always replaced as a whole, so that any thread can read it.</summary>
    private volatile GameAppli[] appList_ = [];

    private int appListDate_;

    /// <summary>Takes the newer one of the packaged and the kept list. One that cannot be read does not count.</summary>
    public void LoadAppList()
    {
        Take(APPLIST_RESOURCE, static () => Storage.Read(Storage.MEDIA_RESOURCE, true, APPLIST_RESOURCE));
        Take(APPLIST_FILE, static () =>
        {
            byte[]? kept = Storage.Read(Storage.MEDIA_DATAFOLDER, true, APPLIST_FILE);
            if (kept is not null)
                Encrypter.Decode(kept);
            return kept;
        });

        void Take(string name, Func<byte[]?> read)
        {
            try
            {
                if (read() is not { } data)
                    return;
                GameAppli[] list = LoadAppList(data, out int date);
                if (date > appListDate_)
                    (appList_, appListDate_) = (list, date);
            }
            catch (Exception error)
            {
                Log.Info(name, error);
            }
        }
    }

    /// <summary>Reads a list and its date. A list with any fault is refused as a whole.</summary>
    public static GameAppli[] LoadAppList(byte[] data, out int date)
    {
        date = -1;
        if (data.Length == 0)
            return [];
        using var stream = new ByteArrayInputStream(data);
        int found = StreamUtil.ReadInt(stream);
        string text = StreamUtil.ReadString(stream) ?? throw new FormatException("The list of applications has no text.");
        GameAppli[] list = GameAppli.ReadTable(text);
        date = found;
        return list;
    }

    /// <summary>A list that is newer than the date; null when there is none.</summary>
    public byte[]? ConnectAppList(int localFileDate) =>
        Connect($"{GetCommonServer()}com/cgi/appli.php?mode=update&date={localFileDate}") is { Length: > 0 } reply ? reply : null;

    /// <summary>The applications, each a copy.</summary>
    /// <param name="languageOnly">Only those for the player's language.</param>
    /// <param name="releaseOnly">Only those that can be had on this platform.</param>
    public GameAppli[] GetAppList(bool languageOnly, bool releaseOnly)
    {
        if (appList_.Length == 0)
            LoadAppList();
        return Array.FindAll(appList_, app => (!languageOnly || app.IsForLanguage) && (!releaseOnly || app.IsReleased));
    }

    private void RefreshAppList()
    {
        try
        {
            if (ConnectAppList(appListDate_) is not { } reply)
                return;
            GameAppli[] list = LoadAppList(reply, out int date);
            (appList_, appListDate_) = (list, date);
            Encrypter.Encode(reply);
            Storage.Write(Storage.MEDIA_DATAFOLDER, true, APPLIST_FILE, reply);
        }
        catch (Exception error)
        {
            Log.Info("appli.php", error);
        }
    }
}
