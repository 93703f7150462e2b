using static qvm.GS2C_OSS_Get_Bucket_Key_Res;
using static qvm.GS2C_OSS_Get_Bucket_Res;

namespace qvm;

/// <content>The fields of the messages about saves in the cloud, by rising number.</content>
public partial class MySerialize1
{
    private static void Walk(C2GS_OSS_Put_Bucket_Req m, Fields fields)
    {
        m.objKey = fields.Optional(1, m.objKey);
        m.gold = fields.Optional(2, m.gold);
        m.saveTime = fields.Optional(3, m.saveTime);
        m.fname = fields.Optional(4, m.fname);
    }

    private static void Walk(C2GS_OSS_Get_Bucket_Req m, Fields fields)
    {
        // It has no fields.
    }

    private static void Walk(C2GS_OSS_Del_Bucket_Req m, Fields fields) => m.operateId = fields.Required(1, m.operateId);

    private static void Walk(C2GS_OSS_Get_Bucket_Key_Req m, Fields fields) => m.keyType = fields.Optional(1, m.keyType);

    private static void Walk(C2GS_OSS_Notify_End_Req m, Fields fields)
    {
        m.operateId = fields.Required(1, m.operateId);
        m.result = fields.Optional(2, m.result);
        m.md5 = fields.Optional(3, m.md5);
    }

    private static void Walk(GS2C_OSS_Put_Bucket_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.operateId = fields.Optional(2, m.operateId);
        m.bucket = fields.Optional(3, m.bucket);
        m.objKey = fields.Optional(4, m.objKey);
    }

    private static void Walk(GS2C_OSS_Get_Bucket_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        fields.Repeated(2, m.userBuckets, Walk);
    }

    private static void Walk(UserBucket m, Fields fields)
    {
        m.operateId = fields.Required(1, m.operateId);
        m.gameId = fields.Optional(2, m.gameId);
        m.bucket = fields.Optional(3, m.bucket);
        m.objKey = fields.Optional(4, m.objKey);
        m.gold = fields.Optional(5, m.gold);
        m.saveTime = fields.Optional(6, m.saveTime);
        m.md5 = fields.Optional(7, m.md5);
        m.fname = fields.Optional(8, m.fname);
    }

    private static void Walk(GS2C_OSS_Del_Bucket_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.operateId = fields.Optional(2, m.operateId);
    }

    private static void Walk(GS2C_OSS_Get_Bucket_Key_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        fields.Repeated(2, m.userBucketKeys, Walk);
    }

    private static void Walk(UserBucketKey m, Fields fields)
    {
        m.keyType = fields.Optional(1, m.keyType);
        m.endpoint = fields.Optional(2, m.endpoint);
        m.accessKeyId = fields.Optional(3, m.accessKeyId);
        m.accessKeySecret = fields.Optional(4, m.accessKeySecret);
        m.securityToken = fields.Optional(5, m.securityToken);
        m.expiration = fields.Optional(6, m.expiration);
    }

    private static void Walk(GS2C_OSS_Notify_End_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.operateId = fields.Required(2, m.operateId);
    }
}
