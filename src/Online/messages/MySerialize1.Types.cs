using static qvm.C2GS_Enter_Game_Req;
using static qvm.GS2C_OSS_Get_Bucket_Key_Res;
using static qvm.GS2C_OSS_Get_Bucket_Res;
using static qvm.LS2C_Login_Game_Notify_Res;
using static qvm.LS2C_Login_Proof_Res;

namespace qvm;

/// <content>The message types by their keys, each with its writer and its reader.</content>
public partial class MySerialize1
{
    private static readonly Entry[] Entries =
    [
        Entry.Of<Player_Role>(WritePlayer_Role, ReadPlayer_Role),
        Entry.Of<Role_Wealth>(WriteRole_Wealth, ReadRole_Wealth),
        Entry.Of<C2GS_Check_Player_Name_Req>(WriteC2GS_Check_Player_Name_Req, ReadC2GS_Check_Player_Name_Req),
        Entry.Of<C2GS_Create_Player_Req>(WriteC2GS_Create_Player_Req, ReadC2GS_Create_Player_Req),
        Entry.Of<node>(Writenode, Readnode),
        Entry.Of<C2GS_Enter_Game_Req>(WriteC2GS_Enter_Game_Req, ReadC2GS_Enter_Game_Req),
        Entry.Of<C2GS_Heartbeat_Req>(WriteC2GS_Heartbeat_Req, ReadC2GS_Heartbeat_Req),
        Entry.Of<C2GS_Manager_Kick_Out_Res>(WriteC2GS_Manager_Kick_Out_Res, ReadC2GS_Manager_Kick_Out_Res),
        Entry.Of<C2GS_OSS_Del_Bucket_Req>(WriteC2GS_OSS_Del_Bucket_Req, ReadC2GS_OSS_Del_Bucket_Req),
        Entry.Of<C2GS_OSS_Get_Bucket_Key_Req>(WriteC2GS_OSS_Get_Bucket_Key_Req, ReadC2GS_OSS_Get_Bucket_Key_Req),
        Entry.Of<C2GS_OSS_Get_Bucket_Req>(WriteC2GS_OSS_Get_Bucket_Req, ReadC2GS_OSS_Get_Bucket_Req),
        Entry.Of<C2GS_OSS_Notify_End_Req>(WriteC2GS_OSS_Notify_End_Req, ReadC2GS_OSS_Notify_End_Req),
        Entry.Of<C2GS_OSS_Put_Bucket_Req>(WriteC2GS_OSS_Put_Bucket_Req, ReadC2GS_OSS_Put_Bucket_Req),
        Entry.Of<C2GS_Reconnection_Req>(WriteC2GS_Reconnection_Req, ReadC2GS_Reconnection_Req),
        Entry.Of<C2LS_Account_Bind_Req>(WriteC2LS_Account_Bind_Req, ReadC2LS_Account_Bind_Req),
        Entry.Of<C2LS_Account_Unbind_Req>(WriteC2LS_Account_Unbind_Req, ReadC2LS_Account_Unbind_Req),
        Entry.Of<C2LS_Channel_And_Version_Req>(WriteC2LS_Channel_And_Version_Req, ReadC2LS_Channel_And_Version_Req),
        Entry.Of<C2LS_Confirm_Server_Req>(WriteC2LS_Confirm_Server_Req, ReadC2LS_Confirm_Server_Req),
        Entry.Of<C2LS_Create_Account_Req>(WriteC2LS_Create_Account_Req, ReadC2LS_Create_Account_Req),
        Entry.Of<C2LS_Login_Challenge_Req>(WriteC2LS_Login_Challenge_Req, ReadC2LS_Login_Challenge_Req),
        Entry.Of<C2LS_Login_Game_Notify_Req>(WriteC2LS_Login_Game_Notify_Req, ReadC2LS_Login_Game_Notify_Req),
        Entry.Of<C2LS_Login_Proof_Req>(WriteC2LS_Login_Proof_Req, ReadC2LS_Login_Proof_Req),
        Entry.Of<C2LS_Verify_Session_Req>(WriteC2LS_Verify_Session_Req, ReadC2LS_Verify_Session_Req),
        Entry.Of<GS2C_Check_Player_Name_Res>(WriteGS2C_Check_Player_Name_Res, ReadGS2C_Check_Player_Name_Res),
        Entry.Of<GS2C_Create_Player_Res>(WriteGS2C_Create_Player_Res, ReadGS2C_Create_Player_Res),
        Entry.Of<GS2C_Enter_Game_Res>(WriteGS2C_Enter_Game_Res, ReadGS2C_Enter_Game_Res),
        Entry.Of<GS2C_Heartbeat_Res>(WriteGS2C_Heartbeat_Res, ReadGS2C_Heartbeat_Res),
        Entry.Of<GS2C_Manager_Kick_Out_Res>(WriteGS2C_Manager_Kick_Out_Res, ReadGS2C_Manager_Kick_Out_Res),
        Entry.Of<GS2C_Multiple_Login_Res>(WriteGS2C_Multiple_Login_Res, ReadGS2C_Multiple_Login_Res),
        Entry.Of<GS2C_OSS_Del_Bucket_Res>(WriteGS2C_OSS_Del_Bucket_Res, ReadGS2C_OSS_Del_Bucket_Res),
        Entry.Of<UserBucketKey>(WriteUserBucketKey, ReadUserBucketKey),
        Entry.Of<GS2C_OSS_Get_Bucket_Key_Res>(WriteGS2C_OSS_Get_Bucket_Key_Res, ReadGS2C_OSS_Get_Bucket_Key_Res),
        Entry.Of<UserBucket>(WriteUserBucket, ReadUserBucket),
        Entry.Of<GS2C_OSS_Get_Bucket_Res>(WriteGS2C_OSS_Get_Bucket_Res, ReadGS2C_OSS_Get_Bucket_Res),
        Entry.Of<GS2C_OSS_Notify_End_Res>(WriteGS2C_OSS_Notify_End_Res, ReadGS2C_OSS_Notify_End_Res),
        Entry.Of<GS2C_OSS_Put_Bucket_Res>(WriteGS2C_OSS_Put_Bucket_Res, ReadGS2C_OSS_Put_Bucket_Res),
        Entry.Of<GS2C_Reconnection_Res>(WriteGS2C_Reconnection_Res, ReadGS2C_Reconnection_Res),
        Entry.Of<LS2C_Account_Bind_Res>(WriteLS2C_Account_Bind_Res, ReadLS2C_Account_Bind_Res),
        Entry.Of<LS2C_Account_Unbind_Res>(WriteLS2C_Account_Unbind_Res, ReadLS2C_Account_Unbind_Res),
        Entry.Of<LS2C_Channel_And_Version_Res>(WriteLS2C_Channel_And_Version_Res, ReadLS2C_Channel_And_Version_Res),
        Entry.Of<LS2C_Confirm_Server_Res>(WriteLS2C_Confirm_Server_Res, ReadLS2C_Confirm_Server_Res),
        Entry.Of<LS2C_Create_Account_Res>(WriteLS2C_Create_Account_Res, ReadLS2C_Create_Account_Res),
        Entry.Of<LS2C_Login_Challenge_Res>(WriteLS2C_Login_Challenge_Res, ReadLS2C_Login_Challenge_Res),
        Entry.Of<BulletinBoardInfo>(WriteBulletinBoardInfo, ReadBulletinBoardInfo),
        Entry.Of<LS2C_Login_Game_Notify_Res>(WriteLS2C_Login_Game_Notify_Res, ReadLS2C_Login_Game_Notify_Res),
        Entry.Of<LoginGameServer>(WriteLoginGameServer, ReadLoginGameServer),
        Entry.Of<LS2C_Login_Proof_Res>(WriteLS2C_Login_Proof_Res, ReadLS2C_Login_Proof_Res),
        Entry.Of<LS2C_Verify_Session_Res>(WriteLS2C_Verify_Session_Res, ReadLS2C_Verify_Session_Res),
        Entry.Of<Send_Player_Role>(WriteSend_Player_Role, ReadSend_Player_Role),
        Entry.Of<Send_Player_Wealth>(WriteSend_Player_Wealth, ReadSend_Player_Wealth),
    ];

    private static void WritePlayer_Role(Player_Role m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteRole_Wealth(Role_Wealth m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Check_Player_Name_Req(C2GS_Check_Player_Name_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Create_Player_Req(C2GS_Create_Player_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void Writenode(node m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Enter_Game_Req(C2GS_Enter_Game_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Heartbeat_Req(C2GS_Heartbeat_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Manager_Kick_Out_Res(C2GS_Manager_Kick_Out_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_OSS_Del_Bucket_Req(C2GS_OSS_Del_Bucket_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_OSS_Get_Bucket_Key_Req(C2GS_OSS_Get_Bucket_Key_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_OSS_Get_Bucket_Req(C2GS_OSS_Get_Bucket_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_OSS_Notify_End_Req(C2GS_OSS_Notify_End_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_OSS_Put_Bucket_Req(C2GS_OSS_Put_Bucket_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2GS_Reconnection_Req(C2GS_Reconnection_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Account_Bind_Req(C2LS_Account_Bind_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Account_Unbind_Req(C2LS_Account_Unbind_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Channel_And_Version_Req(C2LS_Channel_And_Version_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Confirm_Server_Req(C2LS_Confirm_Server_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Create_Account_Req(C2LS_Create_Account_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Login_Challenge_Req(C2LS_Login_Challenge_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Login_Game_Notify_Req(C2LS_Login_Game_Notify_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Login_Proof_Req(C2LS_Login_Proof_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteC2LS_Verify_Session_Req(C2LS_Verify_Session_Req m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Check_Player_Name_Res(GS2C_Check_Player_Name_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Create_Player_Res(GS2C_Create_Player_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Enter_Game_Res(GS2C_Enter_Game_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Heartbeat_Res(GS2C_Heartbeat_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Manager_Kick_Out_Res(GS2C_Manager_Kick_Out_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Multiple_Login_Res(GS2C_Multiple_Login_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_OSS_Del_Bucket_Res(GS2C_OSS_Del_Bucket_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteUserBucketKey(UserBucketKey m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_OSS_Get_Bucket_Key_Res(GS2C_OSS_Get_Bucket_Key_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteUserBucket(UserBucket m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_OSS_Get_Bucket_Res(GS2C_OSS_Get_Bucket_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_OSS_Notify_End_Res(GS2C_OSS_Notify_End_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_OSS_Put_Bucket_Res(GS2C_OSS_Put_Bucket_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteGS2C_Reconnection_Res(GS2C_Reconnection_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Account_Bind_Res(LS2C_Account_Bind_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Account_Unbind_Res(LS2C_Account_Unbind_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Channel_And_Version_Res(LS2C_Channel_And_Version_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Confirm_Server_Res(LS2C_Confirm_Server_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Create_Account_Res(LS2C_Create_Account_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Login_Challenge_Res(LS2C_Login_Challenge_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteBulletinBoardInfo(BulletinBoardInfo m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Login_Game_Notify_Res(LS2C_Login_Game_Notify_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLoginGameServer(LoginGameServer m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Login_Proof_Res(LS2C_Login_Proof_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteLS2C_Verify_Session_Res(LS2C_Verify_Session_Res m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteSend_Player_Role(Send_Player_Role m, FieldWriter to) => to.Write(m, Walk);
    private static void WriteSend_Player_Wealth(Send_Player_Wealth m, FieldWriter to) => to.Write(m, Walk);

    private static Player_Role ReadPlayer_Role(Player_Role? m, FieldReader from) => from.Read(m, Walk);
    private static Role_Wealth ReadRole_Wealth(Role_Wealth? m, FieldReader from) => from.Read(m, Walk);
    private static C2GS_Check_Player_Name_Req ReadC2GS_Check_Player_Name_Req(C2GS_Check_Player_Name_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_Create_Player_Req ReadC2GS_Create_Player_Req(C2GS_Create_Player_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static node Readnode(node? m, FieldReader from) => from.Read(m, Walk);
    private static C2GS_Enter_Game_Req ReadC2GS_Enter_Game_Req(C2GS_Enter_Game_Req? m, FieldReader from) => from.Read(m, Walk);
    private static C2GS_Heartbeat_Req ReadC2GS_Heartbeat_Req(C2GS_Heartbeat_Req? m, FieldReader from) => from.Read(m, Walk);
    private static C2GS_Manager_Kick_Out_Res ReadC2GS_Manager_Kick_Out_Res(C2GS_Manager_Kick_Out_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_OSS_Del_Bucket_Req ReadC2GS_OSS_Del_Bucket_Req(C2GS_OSS_Del_Bucket_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_OSS_Get_Bucket_Key_Req ReadC2GS_OSS_Get_Bucket_Key_Req(
        C2GS_OSS_Get_Bucket_Key_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_OSS_Get_Bucket_Req ReadC2GS_OSS_Get_Bucket_Req(C2GS_OSS_Get_Bucket_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_OSS_Notify_End_Req ReadC2GS_OSS_Notify_End_Req(C2GS_OSS_Notify_End_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_OSS_Put_Bucket_Req ReadC2GS_OSS_Put_Bucket_Req(C2GS_OSS_Put_Bucket_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2GS_Reconnection_Req ReadC2GS_Reconnection_Req(C2GS_Reconnection_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Account_Bind_Req ReadC2LS_Account_Bind_Req(C2LS_Account_Bind_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Account_Unbind_Req ReadC2LS_Account_Unbind_Req(C2LS_Account_Unbind_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Channel_And_Version_Req ReadC2LS_Channel_And_Version_Req(
        C2LS_Channel_And_Version_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Confirm_Server_Req ReadC2LS_Confirm_Server_Req(C2LS_Confirm_Server_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Create_Account_Req ReadC2LS_Create_Account_Req(C2LS_Create_Account_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Login_Challenge_Req ReadC2LS_Login_Challenge_Req(C2LS_Login_Challenge_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Login_Game_Notify_Req ReadC2LS_Login_Game_Notify_Req(C2LS_Login_Game_Notify_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static C2LS_Login_Proof_Req ReadC2LS_Login_Proof_Req(C2LS_Login_Proof_Req? m, FieldReader from) => from.Read(m, Walk);
    private static C2LS_Verify_Session_Req ReadC2LS_Verify_Session_Req(C2LS_Verify_Session_Req? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_Check_Player_Name_Res ReadGS2C_Check_Player_Name_Res(GS2C_Check_Player_Name_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_Create_Player_Res ReadGS2C_Create_Player_Res(GS2C_Create_Player_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_Enter_Game_Res ReadGS2C_Enter_Game_Res(GS2C_Enter_Game_Res? m, FieldReader from) => from.Read(m, Walk);
    private static GS2C_Heartbeat_Res ReadGS2C_Heartbeat_Res(GS2C_Heartbeat_Res? m, FieldReader from) => from.Read(m, Walk);
    private static GS2C_Manager_Kick_Out_Res ReadGS2C_Manager_Kick_Out_Res(GS2C_Manager_Kick_Out_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_Multiple_Login_Res ReadGS2C_Multiple_Login_Res(GS2C_Multiple_Login_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_OSS_Del_Bucket_Res ReadGS2C_OSS_Del_Bucket_Res(GS2C_OSS_Del_Bucket_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static UserBucketKey ReadUserBucketKey(UserBucketKey? m, FieldReader from) => from.Read(m, Walk);
    private static GS2C_OSS_Get_Bucket_Key_Res ReadGS2C_OSS_Get_Bucket_Key_Res(
        GS2C_OSS_Get_Bucket_Key_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static UserBucket ReadUserBucket(UserBucket? m, FieldReader from) => from.Read(m, Walk);
    private static GS2C_OSS_Get_Bucket_Res ReadGS2C_OSS_Get_Bucket_Res(GS2C_OSS_Get_Bucket_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_OSS_Notify_End_Res ReadGS2C_OSS_Notify_End_Res(GS2C_OSS_Notify_End_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_OSS_Put_Bucket_Res ReadGS2C_OSS_Put_Bucket_Res(GS2C_OSS_Put_Bucket_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static GS2C_Reconnection_Res ReadGS2C_Reconnection_Res(GS2C_Reconnection_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Account_Bind_Res ReadLS2C_Account_Bind_Res(LS2C_Account_Bind_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Account_Unbind_Res ReadLS2C_Account_Unbind_Res(LS2C_Account_Unbind_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Channel_And_Version_Res ReadLS2C_Channel_And_Version_Res(
        LS2C_Channel_And_Version_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Confirm_Server_Res ReadLS2C_Confirm_Server_Res(LS2C_Confirm_Server_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Create_Account_Res ReadLS2C_Create_Account_Res(LS2C_Create_Account_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LS2C_Login_Challenge_Res ReadLS2C_Login_Challenge_Res(LS2C_Login_Challenge_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static BulletinBoardInfo ReadBulletinBoardInfo(BulletinBoardInfo? m, FieldReader from) => from.Read(m, Walk);
    private static LS2C_Login_Game_Notify_Res ReadLS2C_Login_Game_Notify_Res(LS2C_Login_Game_Notify_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static LoginGameServer ReadLoginGameServer(LoginGameServer? m, FieldReader from) => from.Read(m, Walk);
    private static LS2C_Login_Proof_Res ReadLS2C_Login_Proof_Res(LS2C_Login_Proof_Res? m, FieldReader from) => from.Read(m, Walk);
    private static LS2C_Verify_Session_Res ReadLS2C_Verify_Session_Res(LS2C_Verify_Session_Res? m, FieldReader from) =>
        from.Read(m, Walk);
    private static Send_Player_Role ReadSend_Player_Role(Send_Player_Role? m, FieldReader from) => from.Read(m, Walk);
    private static Send_Player_Wealth ReadSend_Player_Wealth(Send_Player_Wealth? m, FieldReader from) => from.Read(m, Walk);
}
