using static qvm.C2GS_Enter_Game_Req;

namespace qvm;

/// <content>The fields of the messages about the game server, by rising number.</content>
public partial class MySerialize1
{
    private static void Walk(C2GS_Create_Player_Req m, Fields fields)
    {
        m.roleName = fields.Required(1, m.roleName);
        m.roleAvatar = fields.Required(2, m.roleAvatar);
        m.roleSex = fields.Required(3, m.roleSex);
        m.deviceToken = fields.Required(4, m.deviceToken);
        m.gameId = fields.Optional(5, m.gameId);
    }

    private static void Walk(C2GS_Enter_Game_Req m, Fields fields)
    {
        m.roleId = fields.Required(1, m.roleId);
        m.deviceModel = fields.Required(2, m.deviceModel);
        fields.Repeated(3, m.nodeList, Walk);
        m.deviceToken = fields.Required(4, m.deviceToken);
        m.gameId = fields.Required(5, m.gameId);
    }

    private static void Walk(node m, Fields fields)
    {
        m.nodeId = fields.Optional(1, m.nodeId);
        m.version = fields.Optional(2, m.version);
    }

    private static void Walk(C2GS_Reconnection_Req m, Fields fields) => m.roleId = fields.Required(1, m.roleId);

    private static void Walk(C2GS_Heartbeat_Req m, Fields fields) => m.roleId = fields.Required(1, m.roleId);

    private static void Walk(C2GS_Check_Player_Name_Req m, Fields fields) => m.roleName = fields.Required(1, m.roleName);

    private static void Walk(C2GS_Manager_Kick_Out_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(GS2C_Create_Player_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.playerRole = fields.Message(2, m.playerRole, Walk);
    }

    private static void Walk(GS2C_Enter_Game_Res m, Fields fields)
    {
        m.errorCode = fields.Required(1, m.errorCode);
        m.isFirst = fields.Optional(2, m.isFirst);
        m.playerRole = fields.Message(3, m.playerRole, Walk);
    }

    private static void Walk(GS2C_Multiple_Login_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(GS2C_Manager_Kick_Out_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(GS2C_Reconnection_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(GS2C_Heartbeat_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(GS2C_Check_Player_Name_Res m, Fields fields) => m.errorCode = fields.Required(1, m.errorCode);

    private static void Walk(Send_Player_Role m, Fields fields)
    {
        m.reasonCode = fields.Required(1, m.reasonCode);
        m.playerRole = fields.Message(2, m.playerRole, Walk);
    }

    private static void Walk(Send_Player_Wealth m, Fields fields)
    {
        m.reasonCode = fields.Required(1, m.reasonCode);
        m.roleWealth = fields.Message(2, m.roleWealth, Walk);
    }

    private static void Walk(Player_Role m, Fields fields)
    {
        m.roleId = fields.Required(1, m.roleId);
        m.roleName = fields.Required(2, m.roleName);
        m.roleAvatar = fields.Required(3, m.roleAvatar);
        m.roleGender = fields.Required(4, m.roleGender);
        m.currTime = fields.Required(5, m.currTime);
    }

    private static void Walk(Role_Wealth m, Fields fields)
    {
        m.gold = fields.Optional(1, m.gold);
        m.money = fields.Optional(2, m.money);
    }
}
