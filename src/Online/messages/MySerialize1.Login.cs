using static qvm.LS2C_Login_Game_Notify_Res;
using static qvm.LS2C_Login_Proof_Res;

namespace qvm;

/// <content>The fields of the messages about the login server, by rising number.</content>
public partial class MySerialize1
{
    private static void Walk(C2LS_Login_Challenge_Req m, Fields fields)
    {
        m.accountName = fields.Required(1, m.accountName);
        m.deviceUniqueID = fields.Required(2, m.deviceUniqueID);
        m.cooperateID = fields.Required(3, m.cooperateID);
        m.pmtChannelId = fields.Optional(6, m.pmtChannelId);
    }

    private static void Walk(C2LS_Login_Proof_Req m, Fields fields)
    {
        m.a = fields.Bytes(1, m.a);
        m.m1 = fields.Bytes(2, m.m1);
        m.sdkVersion = fields.Optional(3, m.sdkVersion);
        m.serverId = fields.Optional(4, m.serverId);
        m.gameId = fields.Optional(5, m.gameId);
    }

    private static void Walk(C2LS_Confirm_Server_Req m, Fields fields)
    {
        m.accountID = fields.Required(1, m.accountID);
        m.serverID = fields.Required(2, m.serverID);
        m.distributeChannelID = fields.Required(3, m.distributeChannelID);
        m.gameId = fields.Required(4, m.gameId);
    }

    private static void Walk(C2LS_Account_Bind_Req m, Fields fields)
    {
        m.accountName = fields.Required(1, m.accountName);
        m.password = fields.Required(2, m.password);
        m.deviceUniqueID = fields.Required(3, m.deviceUniqueID);
        m.cooperateID = fields.Required(4, m.cooperateID);
    }

    private static void Walk(C2LS_Account_Unbind_Req m, Fields fields)
    {
        m.accountName = fields.Required(1, m.accountName);
        m.deviceUniqueID = fields.Required(2, m.deviceUniqueID);
        m.cooperateID = fields.Required(3, m.cooperateID);
    }

    private static void Walk(C2LS_Channel_And_Version_Req m, Fields fields)
    {
        m.channelId = fields.Required(1, m.channelId);
        m.versionNum = fields.Required(2, m.versionNum);
        m.deviceUniqueID = fields.Required(3, m.deviceUniqueID);
        m.sdkVersion = fields.Optional(4, m.sdkVersion);
        m.system = fields.Optional(5, m.system);
    }

    private static void Walk(C2LS_Verify_Session_Req m, Fields fields)
    {
        m.channelId = fields.Required(1, m.channelId);
        m.sessionId = fields.Required(2, m.sessionId);
        m.deviceUniqueID = fields.Required(3, m.deviceUniqueID);
        m.sdkVersion = fields.Optional(4, m.sdkVersion);
        m.system = fields.Optional(5, m.system);
        m.pmtChannelId = fields.Optional(6, m.pmtChannelId);
        m.bindFlag = fields.Optional(7, m.bindFlag);
        m.serverId = fields.Optional(8, m.serverId);
        m.verifyId = fields.Optional(9, m.verifyId);
        m.gameId = fields.Optional(10, m.gameId);
    }

    private static void Walk(C2LS_Login_Game_Notify_Req m, Fields fields)
    {
        // It has no fields.
    }

    private static void Walk(C2LS_Create_Account_Req m, Fields fields)
    {
        m.accountName = fields.Required(1, m.accountName);
        m.password = fields.Required(2, m.password);
        m.signature = fields.Required(3, m.signature);
        m.imei = fields.Required(4, m.imei);
    }

    private static void Walk(LS2C_Login_Challenge_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.salt = fields.Bytes(3, m.salt);
        m.b = fields.Bytes(4, m.b);
    }

    private static void Walk(LS2C_Login_Proof_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.m2 = fields.Bytes(2, m.m2);
        m.accountID = fields.Optional(3, m.accountID);
        fields.Repeated(4, m.allGameList, Walk);
        m.playerName = fields.Optional(5, m.playerName);
        m.playerDegree = fields.Optional(6, m.playerDegree);
        m.playerAvatar = fields.Optional(7, m.playerAvatar);
    }

    private static void Walk(LoginGameServer m, Fields fields)
    {
        m.id = fields.Required(1, m.id);
        m.name = fields.Required(2, m.name);
        m.ip = fields.Required(3, m.ip);
        m.port = fields.Optional(4, m.port);
        m.loginState = fields.Required(5, m.loginState);
        m.recommendState = fields.Required(6, m.recommendState);
    }

    private static void Walk(LS2C_Confirm_Server_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.serverID = fields.Required(2, m.serverID);
        m.versionNum = fields.Required(3, m.versionNum);
    }

    private static void Walk(LS2C_Account_Bind_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(LS2C_Account_Unbind_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(LS2C_Channel_And_Version_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.isEnforceUpgrade = fields.Optional(2, m.isEnforceUpgrade);
        m.versionDownload = fields.Optional(3, m.versionDownload);
    }

    private static void Walk(LS2C_Verify_Session_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.sessionId = fields.Required(2, m.sessionId);
        m.cuid = fields.Optional(3, m.cuid);
        m.fPlayerId = fields.Optional(4, m.fPlayerId);
        m.fDeviceId = fields.Optional(5, m.fDeviceId);
        m.fTypeId = fields.Optional(6, m.fTypeId);
        m.dTypeId = fields.Optional(7, m.dTypeId);
        m.dPlayerId = fields.Optional(8, m.dPlayerId);
        m.bindFlag = fields.Optional(9, m.bindFlag);
    }

    private static void Walk(LS2C_Login_Game_Notify_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        fields.Repeated(2, m.bulletins, Walk);
    }

    private static void Walk(BulletinBoardInfo m, Fields fields)
    {
        m.title = fields.Optional(1, m.title);
        m.content = fields.Optional(2, m.content);
        m.linkModelId = fields.Optional(4, m.linkModelId);
        m.type = fields.Optional(5, m.type);
        m.linkUrl = fields.Optional(6, m.linkUrl);
    }

    private static void Walk(LS2C_Create_Account_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);
}
