namespace qvm;

/// <summary>Makes the account's role.</summary>
public class C2GS_Create_Player_Req
{
    public string? roleName { get; set; }
    public string? roleAvatar { get; set; }
    public int roleSex { get; set; }
    public string? deviceToken { get; set; }
    public int gameId { get; set; }
}

/// <summary>Enters the game server, on the connection of the login.</summary>
public class C2GS_Enter_Game_Req
{
    public long roleId { get; set; }
    public int deviceModel { get; set; }
    public List<node> nodeList { get; } = [];
    public string? deviceToken { get; set; }
    public int gameId { get; set; }

    /// <summary>The version of one part of the client.</summary>
#pragma warning disable CS8981 // The name is the protocol's.
    public class node
#pragma warning restore CS8981
    {
        public int nodeId { get; set; }
        public string version { get; set; } = "";
    }
}

/// <summary>Takes the session up on a new connection.</summary>
public class C2GS_Reconnection_Req
{
    public long roleId { get; set; }
}

/// <summary>Asks whether the server is still there.</summary>
public class C2GS_Heartbeat_Req
{
    public int roleId { get; set; }
}

/// <summary>Asks whether a name is taken.</summary>
public class C2GS_Check_Player_Name_Req
{
    public string? roleName { get; set; }
}

/// <summary>Has no opcode.</summary>
public class C2GS_Manager_Kick_Out_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>The new role.</summary>
public class GS2C_Create_Player_Res : IReply
{
    public int errorCode { get; set; }
    public Player_Role? playerRole { get; set; }
}

/// <summary>The role, or that there is none yet. The last frame with a plain length.</summary>
public class GS2C_Enter_Game_Res : IReply
{
    public int errorCode { get; set; }
    public bool isFirst { get; set; }
    public Player_Role? playerRole { get; set; }
}

/// <summary>The account has logged in elsewhere.</summary>
public class GS2C_Multiple_Login_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>The operators have ended the session.</summary>
public class GS2C_Manager_Kick_Out_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>Whether the session goes on.</summary>
public class GS2C_Reconnection_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>The server is still there.</summary>
public class GS2C_Heartbeat_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>Whether the name is free.</summary>
public class GS2C_Check_Player_Name_Res : IReply
{
    public int errorCode { get; set; }
}

/// <summary>The role has changed.</summary>
public class Send_Player_Role
{
    public int reasonCode { get; set; }
    public Player_Role? playerRole { get; set; }
}

/// <summary>The role's wealth has changed.</summary>
public class Send_Player_Wealth
{
    public int reasonCode { get; set; }
    public Role_Wealth? roleWealth { get; set; }
}

/// <summary>A player in the game server; currTime is the server's, in seconds since 1970.</summary>
public class Player_Role
{
    public long roleId { get; set; }
    public string? roleName { get; set; }
    public string? roleAvatar { get; set; }
    public int roleGender { get; set; }
    public long currTime { get; set; }
}

/// <summary>What a role owns.</summary>
public class Role_Wealth
{
    public double gold { get; set; }
    public double money { get; set; }
}
