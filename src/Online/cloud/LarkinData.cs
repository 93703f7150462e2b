using System.IO;
using System.Linq;

namespace online;

/// <summary>Sends the player's saves to the cloud, and keeps copies from there in the player's folder.</summary>
public partial class LarkinData
{
    private static readonly Lazy<LarkinData> Shared = new();

    /// <summary>One for each request that the server has not answered, which it does in their order.</summary>
    private static readonly Queue<byte[]> Uploads = [];

    /// <summary>There as long as an upload waits.</summary>
    private static ISubscriber? serverAllowSaveToOss;

    public static LarkinData GetInstance() => Shared.Value;

    public static byte[] GetPlayerNetData() => SaveBlob.OfAllRecords();

    /// <summary>Sends all records as one slot of the cloud. The other values are for the list of slots.</summary>
    public static void SavePlayerNetData(int slotNum, long gold, string gameDate, string fileName) =>
        SaveData(GetPlayerNetData(), slotNum, gold, gameDate, fileName);

    public static void SaveData(byte[] bytes, int slotNum, long gold, string gameDate, string fileName) =>
        SaveDataToOss(bytes, $"{GameDefines.GAME_ID}_{LarkinPlayerData.Current.PlayerID}_slotNum{slotNum + 1}",
            gold, gameDate, fileName.Replace(@"\b", ""));

    /// <summary>Asks the server for leave; the content goes once that has come.</summary>
    public static void SaveDataToOss(byte[] content, string scordWholeName, long gold, string gameDate, string fileName)
    {
        Uploads.Enqueue(content);
        serverAllowSaveToOss ??=
            EventManager.Subscribe(EventManager.Key(NetReceiverPublisher.NAME, NetReceiverPublisher.SERVER_ALLOW_PUT_TO_OSS));
        serverAllowSaveToOss.Handler = values =>
            Globals.Instance.MOssManager.UpLoadToOss((int)values[0]!, (string)values[1]!,
                (string)values[2]!, TakeOldestUpload()!);
        NetSender.Instance.RequestSaveScord(fileName, scordWholeName, gold, gameDate);
    }

    /// <summary>0 when the data is what the cloud holds under this name, the slot's id when it is not, -1 without such a slot.
    /// </summary>
    public static int CheckMD5(string fileName, byte[]? data)
    {
        if (Globals.Instance.MOssManager.GetScordList().Values.FirstOrDefault(slot => slot.scordFileName == fileName)
            is not { } listed)
            return -1;
        return listed.md5.Length > 0 && listed.md5 == DataHelper.GetMD5HashFromByteArry(data) ? 0 : listed.operatId;
    }

    public static void SaveDataToLocal(byte[] content, string saveFileName) => SaveDataLocalByName(content, saveFileName);

    /// <summary>Fails for a name that is not free (<see cref="PathKit.IsFreeName"/>).</summary>
    public static void SaveDataLocalByName(byte[] bytes, string name) =>
        Engine.AtomicFile.Write(PathKit.FileOf(name) ?? throw new IOException("No file may have this name."), bytes);

    /// <summary>Null when it is missing or cannot be read.</summary>
    public static byte[]? LoadDataFromLocal(string fileName) => PathKit.ReadIfThere(PathKit.FileOf(fileName));

    public static void DelScordFromLocal(string fileName)
    {
        try
        {
            if (PathKit.FileOf(fileName) is { } path && File.Exists(path))
                File.Delete(path);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Debug.LogWarning("The copy of a deleted save stays: " + error.Message);
        }
    }

    /// <summary>The content that the server's next answer is about; null when none waits.</summary>
    internal static byte[]? TakeOldestUpload()
    {
        Uploads.TryDequeue(out byte[]? content);
        if (Uploads.Count == 0)
        {
            serverAllowSaveToOss?.Unsubscribe();
            serverAllowSaveToOss = null;
        }

        return content;
    }

    /// <summary>Drops those whose requests were lost with a connection, or each would go up under the next one's name.</summary>
    internal static void KeepNewestUploads(int count)
    {
        while (Uploads.Count > count)
        {
            TakeOldestUpload();
            Debug.LogWarning("A save did not reach the cloud: its request was lost with the connection.");
        }
    }

    internal static void Forget()
    {
        Uploads.Clear();
        serverAllowSaveToOss = null;
    }
}
