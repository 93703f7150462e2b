using Engine.Scenes;

namespace online;

#pragma warning disable CS8981 // The names are the publisher's.
public enum ossType { download = 1, upload }
#pragma warning restore CS8981

/// <summary>The player's saves in the cloud, and the keys to them. The game server gives both; the bytes travel through the SDK.
/// </summary>
public class OssManager : Behaviour
{
    public const int BothKeys = -1;

    /// <summary>Seconds after which new keys are asked for.</summary>
    public readonly float keyFreshTime = 1200;

    public float fromLastGetKeyTime;

    private readonly Dictionary<ossType, OssStru> ossObjDic = [];
    private readonly OrderedDictionary<int, ScordStru> scordDic = [];

    public ScordStru? currentScord { get; private set; }

    /// <summary>A download has arrived in the player's folder. Whoever takes it clears this.</summary>
    public bool isDownLoadDataPrepared { get; set; }

    public void UpdateUpLoadOssStru(string accessKeyId, string accessKeySecret, string token) =>
        ossObjDic[ossType.upload] = new OssStru(ossType.upload, accessKeyId, accessKeySecret, token);

    public void UpdateDownLoadOssStru(string accessKeyId, string accessKeySecret, string token) =>
        ossObjDic[ossType.download] = new OssStru(ossType.download, accessKeyId, accessKeySecret, token);

    /// <summary>A slot that is known keeps its record and its place.</summary>
    public void UpdateScordDic(int operateId, string bucketKey, string bucketName, long gold, string name,
        string gameTime, string md5)
    {
        if (!scordDic.TryGetValue(operateId, out ScordStru? slot))
            scordDic[operateId] = slot = new ScordStru { operatId = operateId };
        (slot.bucketKey, slot.bucketName) = (bucketKey, bucketName);
        (slot.gold, slot.name, slot.gameTime, slot.md5) = (gold, name, gameTime, md5);
    }

    /// <summary>Forgets a slot and deletes its downloaded copy.</summary>
    public void DelOneScore(int operateId)
    {
        if (scordDic.Remove(operateId, out ScordStru? slot))
            LarkinData.DelScordFromLocal(slot.scordFileName);
    }

    /// <summary>A list of the caller's own, of the manager's records.</summary>
    public OrderedDictionary<int, ScordStru> GetScordList() => new(scordDic);

    public bool SetCurrentScord(int operateId) => (currentScord = scordDic.GetValueOrDefault(operateId)) is not null;

    public void clearCurrentScord() => currentScord = null;

    public void ResetTimer() => fromLastGetKeyTime = 0;

    /// <summary>Does nothing without a key.</summary>
    public void UpLoadToOss(int operateId, string bucketName, string bucketKey, byte[] contentByte)
    {
        if (ossObjDic.TryGetValue(ossType.upload, out OssStru? key))
        {
            TalkingDataGA.UpLoadScord(
                key.accessKeyId, key.accessKeySecret, key.token, bucketName, bucketKey, operateId.ToString(), contentByte);
        }
    }

    /// <summary>Does nothing without a key, or for a slot whose name would do harm in the player's folder.</summary>
    public void DownLoadFromOss(int operatId)
    {
        if (scordDic.TryGetValue(operatId, out ScordStru? slot) && ossObjDic.TryGetValue(ossType.download, out OssStru? key)
            && PathKit.FileOf(slot.scordFileName) is not null)
        {
            TalkingDataGA.DownLoadScord(
                key.accessKeyId, key.accessKeySecret, key.token, slot.bucketName, slot.bucketKey, PathKit.RESROOT);
        }
    }

    /// <summary>Only the SDK's word counts for <see cref="isDownLoadDataPrepared"/>.</summary>
    public void SetDownLoadStatus(bool isPrepared)
    {
    }

    /// <summary>Asks at every step until keys come, but never twice without a connection in between.</summary>
    protected override void OnFixedStep()
    {
        fromLastGetKeyTime += NetManager.StepSeconds;
        if (fromLastGetKeyTime >= keyFreshTime
            && Globals.Instance.MGSNetManager.CountUnsent(PacketOpcode.C2GS_OSS_GET_BUCKET_KEY_REQ) == 0)
            NetSender.Instance.RequestOssKey(BothKeys);
    }
}

/// <summary>A key to the storage. Its texts are secrets: they go to the SDK, never to a log or a file.</summary>
public sealed class OssStru(ossType kind, string id, string secret, string securityToken)
{
    public readonly ossType type = kind;
    public readonly string accessKeyId = id, accessKeySecret = secret, token = securityToken;
}

/// <summary>One save in the cloud, as the server lists it.</summary>
public sealed class ScordStru
{
    public int operatId;
    public string bucketName = "", bucketKey = "";
    public long gold;
    public string name = "", gameTime = "", md5 = "";

    /// <summary>The name of its downloaded copy.</summary>
    public string scordFileName => PathKit.getFileName(bucketKey);

    /// <summary>The number of one or two digits in which that name ends; 0 without one.</summary>
    public int slotSite => Ending(2) ?? Ending(1) ?? 0;

    private int? Ending(int length) =>
        scordFileName.Length >= length && int.TryParse(scordFileName[^length..], out int number) ? number : null;
}
