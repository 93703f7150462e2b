namespace qvm;

/// <summary>Opens the exchange of proofs.</summary>
public class C2LS_Login_Challenge_Req
{
    public string? accountName { get; set; }
    public string? deviceUniqueID { get; set; }
    public string? cooperateID { get; set; }
    public string pmtChannelId { get; set; } = "";
}

/// <summary>The client's public number and its proof.</summary>
public class C2LS_Login_Proof_Req
{
    public byte[]? a { get; set; }
    public byte[]? m1 { get; set; }
    public string sdkVersion { get; set; } = "";
    public int serverId { get; set; }
    public int gameId { get; set; }
}

/// <summary>Asks for the chosen game server.</summary>
public class C2LS_Confirm_Server_Req
{
    public long accountID { get; set; }
    public int serverID { get; set; }
    public string? distributeChannelID { get; set; }
    public int gameId { get; set; }
}

/// <summary>Ties an account to this device. The password travels as a hash.</summary>
public class C2LS_Account_Bind_Req
{
    public string? accountName { get; set; }
    public string? password { get; set; }
    public string? deviceUniqueID { get; set; }
    public string? cooperateID { get; set; }
}

/// <summary>Frees an account from this device.</summary>
public class C2LS_Account_Unbind_Req
{
    public string? accountName { get; set; }
    public string? deviceUniqueID { get; set; }
    public string? cooperateID { get; set; }
}

/// <summary>The first request of a login.</summary>
public class C2LS_Channel_And_Version_Req
{
    public string? channelId { get; set; }
    public string? versionNum { get; set; }
    public string? deviceUniqueID { get; set; }
    public string sdkVersion { get; set; } = "";
    public string system { get; set; } = "";
}

/// <summary>Hands over the session of the publisher's SDK.</summary>
public class C2LS_Verify_Session_Req
{
    public string? channelId { get; set; }
    public string? sessionId { get; set; }
    public string? deviceUniqueID { get; set; }
    public string sdkVersion { get; set; } = "";
    public string system { get; set; } = "";
    public string pmtChannelId { get; set; } = "";
    public int bindFlag { get; set; }
    public int serverId { get; set; }
    public string verifyId { get; set; } = "";
    public int gameId { get; set; }
}

/// <summary>Has no opcode: the bulletin board comes unasked.</summary>
public class C2LS_Login_Game_Notify_Req;

/// <summary>Has no opcode.</summary>
public class C2LS_Create_Account_Req
{
    public string? accountName { get; set; }
    public string? password { get; set; }
    public string? signature { get; set; }
    public string? imei { get; set; }
}

/// <summary>The salt and the server's public number.</summary>
public class LS2C_Login_Challenge_Res : IReply
{
    public int errorCode { get; set; }
    public byte[]? salt { get; set; }
    public byte[]? b { get; set; }
}

/// <summary>The server's proof, and the account.</summary>
public class LS2C_Login_Proof_Res : IReply
{
    public int errorCode { get; set; }
    public byte[]? m2 { get; set; }
    public long accountID { get; set; }
    public List<LoginGameServer> allGameList { get; } = [];
    public string playerName { get; set; } = "";
    public int playerDegree { get; set; }
    public string playerAvatar { get; set; } = "";

    /// <summary>One game server.</summary>
    public class LoginGameServer
    {
        public int id { get; set; }
        public string? name { get; set; }
        public string? ip { get; set; }
        public int port { get; set; }
        public int loginState { get; set; }
        public int recommendState { get; set; }
    }
}

/// <summary>Lets the client enter the game server.</summary>
public class LS2C_Confirm_Server_Res : IReply
{
    public int errorCode { get; set; }
    public int serverID { get; set; }
    public string? versionNum { get; set; }
}

/// <summary>Whether the account was tied.</summary>
public class LS2C_Account_Bind_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>Whether the account was freed.</summary>
public class LS2C_Account_Unbind_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>Whether this version may log in, and where a newer one is.</summary>
public class LS2C_Channel_And_Version_Res : IReply
{
    public int errorCode { get; set; }
    public bool isEnforceUpgrade { get; set; }
    public string versionDownload { get; set; } = "";
}

/// <summary>The account of the SDK's session (f...) and that of the device (d...).</summary>
public class LS2C_Verify_Session_Res : IReply
{
    public int errorCode { get; set; }
    public string? sessionId { get; set; }
    public string cuid { get; set; } = "";
    public string fPlayerId { get; set; } = "";
    public string fDeviceId { get; set; } = "";
    public string fTypeId { get; set; } = "";
    public string dTypeId { get; set; } = "";
    public string dPlayerId { get; set; } = "";
    public int bindFlag { get; set; }
}

/// <summary>The bulletin board; follows the proof unasked.</summary>
public class LS2C_Login_Game_Notify_Res : IReply
{
    public int errorCode { get; set; }
    public List<BulletinBoardInfo> bulletins { get; } = [];

    /// <summary>One bulletin.</summary>
    public class BulletinBoardInfo
    {
        public string title { get; set; } = "";
        public string content { get; set; } = "";
        public int linkModelId { get; set; }
        public int type { get; set; }
        public string linkUrl { get; set; } = "";
    }
}

/// <summary>Has no opcode.</summary>
public class LS2C_Create_Account_Res : IReply
{
    public int errorCode { get; set; }
}
