namespace qvm;

/// <summary>Asks for leave to upload one save.</summary>
public class C2GS_OSS_Put_Bucket_Req
{
    public string objKey { get; set; } = "";
    public long gold { get; set; }
    public string saveTime { get; set; } = "";
    public string fname { get; set; } = "";
}

/// <summary>Asks for the list of slots.</summary>
public class C2GS_OSS_Get_Bucket_Req;

/// <summary>Deletes a slot.</summary>
public class C2GS_OSS_Del_Bucket_Req
{
    public int operateId { get; set; }
}

/// <summary>Asks for keys to the storage; type -1 for both kinds.</summary>
public class C2GS_OSS_Get_Bucket_Key_Req
{
    public int keyType { get; set; }
}

/// <summary>Reports the end of an upload; result 1 when it is stored.</summary>
public class C2GS_OSS_Notify_End_Req
{
    public int operateId { get; set; }
    public int result { get; set; }
    public string md5 { get; set; } = "";
}

/// <summary>Where the save may go.</summary>
public class GS2C_OSS_Put_Bucket_Res : IReply
{
    public int errorCode { get; set; }
    public int operateId { get; set; }
    public string bucket { get; set; } = "";
    public string objKey { get; set; } = "";
}

/// <summary>The list of slots.</summary>
public class GS2C_OSS_Get_Bucket_Res : IReply
{
    public int errorCode { get; set; }
    public List<UserBucket> userBuckets { get; } = [];

    /// <summary>One stored save.</summary>
    public class UserBucket
    {
        public int operateId { get; set; }
        public int gameId { get; set; }
        public string bucket { get; set; } = "";
        public string objKey { get; set; } = "";
        public long gold { get; set; }
        public string saveTime { get; set; } = "";
        public string md5 { get; set; } = "";
        public string fname { get; set; } = "";
    }
}

/// <summary>The slot is gone.</summary>
public class GS2C_OSS_Del_Bucket_Res : IReply
{
    public int errorCode { get; set; }
    public int operateId { get; set; }
}

/// <summary>Keys to the storage, which hold for a while.</summary>
public class GS2C_OSS_Get_Bucket_Key_Res : IReply
{
    public int errorCode { get; set; }
    public List<UserBucketKey> userBucketKeys { get; } = [];

    /// <summary>One key. Its texts are secrets: never log or store them.</summary>
    public class UserBucketKey
    {
        public int keyType { get; set; }
        public string endpoint { get; set; } = "";
        public string accessKeyId { get; set; } = "";
        public string accessKeySecret { get; set; } = "";
        public string securityToken { get; set; } = "";
        public string expiration { get; set; } = "";
    }
}

/// <summary>The end of the upload was noted.</summary>
public class GS2C_OSS_Notify_End_Res : IReply
{
    public int errorCode { get; set; }
    public int operateId { get; set; }
}
