using System.Linq;
using System.Text.RegularExpressions;
using OnlineServer.Messages;
using static OnlineServer.Messages.GS2C_OSS_Get_Bucket_Key_Res.Types;
using static OnlineServer.Messages.GS2C_OSS_Get_Bucket_Res.Types;

namespace OnlineServer;

/// <content>Saves in the cloud. The server keeps their list and gives out keys; the bytes never pass through it.</content>
internal sealed partial class Session
{
    private const int ReadKey = 1, WriteKey = 2, BothKeys = -1;
    private const int MostSlots = 100, MostBegun = 100, LongestLabel = 100;

    private GS2C_OSS_Get_Bucket_Key_Res GiveKeys(Account owner, C2GS_OSS_Get_Bucket_Key_Req request)
    {
        var reply = new GS2C_OSS_Get_Bucket_Key_Res { ErrorCode = Success };
        foreach (int kind in new[] { ReadKey, WriteKey }.Where(kind => request.KeyType == kind || request.KeyType == BothKeys))
        {
            (string id, string secret, string token) =
                server.Storage.Grant(kind == ReadKey ? "read" : "write", $"{owner.RoleId}/");
            reply.UserBucketKeys.Add(
                new UserBucketKey { KeyType = kind, AccessKeyId = id, AccessKeySecret = secret, SecurityToken = token });
        }

        return reply;
    }

    /// <summary>Each upload has an id of its own: one that is never ended must not be taken for the next of its name.</summary>
    private GS2C_OSS_Put_Bucket_Res Put(C2GS_OSS_Put_Bucket_Req request)
    {
        if (player_ is null)
            return new() { ErrorCode = LoginFailed };
        string key = $"{player_.RoleId}/{request.ObjKey}";
        if (!ObjectName().IsMatch(request.ObjKey) || request.Fname.Length > LongestLabel || request.SaveTime.Length > LongestLabel
            || !HasRoomFor(player_, key))
        {
            return new() { ErrorCode = BadRequest };
        }

        if (player_.Begun.Count == MostBegun)
            player_.Begun.RemoveAt(0);
        var begun = new Slot(++player_.LastOperation, key, request.Fname, request.Gold, request.SaveTime, "");
        player_.Begun.Add(begun);
        return new() { ErrorCode = Success, OperateId = begun.Id, Bucket = Storage.Bucket, ObjKey = key };
    }

    private static bool HasRoomFor(Account owner, string key) =>
        owner.Slots.Concat(owner.Begun).Select(slot => slot.Key).Append(key).Distinct().Count() <= MostSlots;

    /// <summary>Lists the slot if something lies under its key. A failed upload leaves an earlier save as it was.</summary>
    private GS2C_OSS_Notify_End_Res EndPut(Account owner, C2GS_OSS_Notify_End_Req request)
    {
        Slot? begun = owner.Begun.Find(slot => slot.Id == request.OperateId);
        if (begun is null)
            return new() { ErrorCode = BadRequest, OperateId = request.OperateId };
        owner.Begun.Remove(begun);
        bool isStored = request.Result == 1 && server.Storage.Has(begun.Key);
        if (isStored)
        {
            // A slot keeps the id of its first upload, so that a client's list does not grow with each save into it.
            int id = owner.Slots.Find(slot => slot.Key == begun.Key)?.Id ?? begun.Id;
            owner.Slots.RemoveAll(slot => slot.Id == id);
            owner.Slots.Add(begun with { Id = id, Md5 = request.Md5 });
            server.Accounts.Save();
        }

        return new() { ErrorCode = isStored || request.Result != 1 ? Success : BadRequest, OperateId = begun.Id };
    }

    private static GS2C_OSS_Get_Bucket_Res List(Account owner) => new()
    {
        ErrorCode = Success,
        UserBuckets =
        {
            owner.Slots.OrderBy(slot => slot.Id).Select(slot => new UserBucket
            {
                OperateId = slot.Id, Bucket = Storage.Bucket, ObjKey = slot.Key,
                Fname = slot.Name, Gold = slot.Gold, SaveTime = slot.Time, Md5 = slot.Md5,
            }),
        },
    };

    private GS2C_OSS_Del_Bucket_Res Delete(Account owner, C2GS_OSS_Del_Bucket_Req request)
    {
        if (owner.Slots.Find(slot => slot.Id == request.OperateId) is not { } listed)
            return new() { ErrorCode = BadRequest };
        owner.Slots.Remove(listed);
        server.Accounts.Save();
        server.Storage.Delete(listed.Key);
        return new() { ErrorCode = Success, OperateId = listed.Id };
    }

    [GeneratedRegex(@"\A[A-Za-z0-9_-]{1,100}\z")]
    private static partial Regex ObjectName();
}
