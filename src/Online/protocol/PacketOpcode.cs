/*
 * Names the numbers that client and server exchange: the opcode in each frame's head and the
 * result code in a reply. FrameHeader writes an opcode as two bytes and reads it back unsigned, so
 * values must stay within 0 to 0xFFFF. PacketManager uses the opcode as the key for message types,
 * handlers and ordering, while Replies turns a reply's raw code into a success test.
 */
namespace online;

/// <summary>What a frame carries. A request and its reply share a value.</summary>
public enum PacketOpcode
{
    /// <summary>
    /// PacketManager.Update pairs a reply with its request by comparing these values, so both names
    /// must change together. Logs may print either name for the same number.
    /// </summary>
    LOGIN_CHALLENGE_REQ         = 0x6001, LOGIN_CHALLENGE_RES         = 0x6001,
    LOGIN_PROOF_REQ             = 0x6002, LOGIN_PROOF_RES             = 0x6002,
    CONFORM_SERVER_REQ          = 0x6003, CONFORM_SERVER_RES          = 0x6003,
    USER_BINDING_REQ            = 0x6004, USER_BINDING_RES            = 0x6004,
    USER_UNBINDING_REQ          = 0x6005, USER_UNBINDING_RES          = 0x6005,
    CHANNEL_AND_VERSION_REQ     = 0x6006, CHANNEL_AND_VERSION_RES     = 0x6006,
    VERIFY_SESSION_REQ          = 0x6007, VERIFY_SESSION_RES          = 0x6007,
    OPEN_GAME_REQ               = 0x0008, OPEN_GAME_RES               = 0x0008,
    ALL_GAME_BULLETIN_BOARD     = 0x6008,
    C2GS_HEARTBEAT_REQ          = 0x1007, GS2C_HEARTBEAT_RES          = 0x1007,

    /// <summary>No message: stands for the connection itself where the player is shown a wait.</summary>
    NETWORK_CHECK_CONNECT       = 0x1000,
    C2GS_LOGIN_GAME_SERVER_REQ  = 0x1002, GS2C_LOGIN_GAME_SERVER_RES  = 0x1002,
    C2GS_RECONNECT_REQ          = 0x1006, GS2C_RECONNECT_RES          = 0x1006,
    Check_Player_Name_Res       = 0x1008, Check_Player_Name_Req       = 0x1008,
    C2GS_CREATE_ROLE_REQ        = 0x1001, GS2C_CREATE_ROLE_RES        = 0x1001,
    C2GS_OSS_GET_BUCKET_KEY_REQ = 0x2004, GS2C_OSS_GET_BUCKET_KEY_RES = 0x2004,
    C2GS_OSS_GET_BUCKET_REQ     = 0x2002, GS2C_OSS_GET_BUCKET_RES     = 0x2002,
    C2GS_OSS_PUT_BUCKET_REQ     = 0x2001, GS2C_OSS_PUT_BUCKET_RES     = 0x2001,
    C2GS_OSS_DEL_BUCKET_REQ     = 0x2003, GS2C_OSS_DEL_BUCKET_RES     = 0x2003,
    C2GS_OSS_NOTIFY_End_REQ     = 0x2005, GS2C_OSS_NOTIFY_End_RES     = 0x2005,
    /// <summary>
    /// No sender method declares this opcode as ordered, so PacketManager handles such a packet on
    /// receipt.
    /// </summary>
    GS2C_MANAGER_KICK_OUT       = 0x1004,
    GS2C_MULTIPLE_LOGIN         = 0x1003,
    GS2C_PLAYER_ROLE            = 0x2501,
    GS2C_PLAYER_WEALTH          = 0x2502,
}

/// <summary>The result codes of replies. Their texts are in the table of error codes.</summary>
public enum PacketErrorCode
{
    /// <summary>
    /// Success is not zero, so a reply whose code is 0 counts as failed.
    /// </summary>
    SUCCESS                  = 10000,
    UNKNOW                   = 10001,
    INVALID_CLIENT_PARAMETER = 10002,
    LOGIN_FAILED             = 10003,
    INVALID_ACCOUNT          = 10004,
    PLAYERLEVEL_LOWER        = 20003,
    VERSION_NEED_UPDATE      = 10037,
    PLAYER_IS_FORBIDDEN      = 10015,
    ERROR_IS_BINDING_YET     = 10053,
}

public static class Replies
{
    extension(qvm.IReply reply)
    {
        // The cast does not check for a name: 12345 stays 12345 and simply equals none of the
        // codes above.
        public PacketErrorCode Code => (PacketErrorCode)reply.errorCode;

        // A false result makes PacketManager log a warning, yet the packet still reaches its
        // handler, which has to check for itself.
        public bool Succeeded => reply.Code == PacketErrorCode.SUCCESS;
    }
}
