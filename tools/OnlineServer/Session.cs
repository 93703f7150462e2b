using System.IO;
using System.Numerics;
using Google.Protobuf;
using OnlineServer.Messages;

namespace OnlineServer;

/// <summary>One client's requests. Each is answered only if the steps before it have succeeded on this connection.</summary>
internal sealed partial class Session(Server server, Line line)
{
    private const int Success = 10000, BadRequest = 10002, LoginFailed = 10003, UnknownAccount = 10004;

    /// <summary>Known once the client has proved itself, or has taken a session up.</summary>
    private (Account Account, BigInteger Secret)? proved_;

    private bool isConfirmed_;

    /// <summary>Known once the game server has been entered.</summary>
    private Account? player_;

    public void Run()
    {
        while (true)
        {
            (Opcode opcode, byte[] body) = line.Read();
            Fault fault = server.Options.Faults.TryGetValue(opcode, out Fault wanted) ? wanted : Fault.None;
            if (fault == Fault.HangUp)
                throw new EndOfStreamException($"hung up at {opcode}");
            if (fault == Fault.Silence || Answer(opcode, body, fault) is not { } reply)
            {
                server.Log($"{opcode}: no answer");
                continue;
            }

            int code = (int)reply.Descriptor.Fields[1].Accessor.GetValue(reply);
            server.Log($"{opcode}: {code}");
            line.Write(opcode, reply.ToByteArray(), fault);
            if (code == Success)
                Follow(opcode);
        }
    }

    private IMessage? Answer(Opcode opcode, byte[] body, Fault fault)
    {
        // Every reply begins with its code, so the shortest one stands for all.
        if (fault is Fault.Refuse or Fault.Bare)
            return new GS2C_Heartbeat_Res { ErrorCode = fault == Fault.Bare ? Success : LoginFailed };
        lock (server.Accounts)
        {
            return opcode switch
            {
                Opcode.Version => CheckVersion(Parse<C2LS_Channel_And_Version_Req>(body)),
                Opcode.Verify => Verify(Parse<C2LS_Verify_Session_Req>(body)),
                Opcode.Challenge => Challenge(Parse<C2LS_Login_Challenge_Req>(body)),
                Opcode.Proof => Prove(Parse<C2LS_Login_Proof_Req>(body), fault == Fault.WrongProof),
                Opcode.Confirm => Confirm(Parse<C2LS_Confirm_Server_Req>(body)),
                Opcode.Enter => Enter(Parse<C2GS_Enter_Game_Req>(body)),
                Opcode.Reconnect => Reconnect(Parse<C2GS_Reconnection_Req>(body)),
                // A client pairs each of these with the oldest save that it holds, so none may go unanswered.
                Opcode.Put => Put(Parse<C2GS_OSS_Put_Bucket_Req>(body)),
                _ when player_ is null => null,
                Opcode.Heartbeat => new GS2C_Heartbeat_Res { ErrorCode = Success },
                Opcode.Keys => GiveKeys(player_, Parse<C2GS_OSS_Get_Bucket_Key_Req>(body)),
                Opcode.PutEnded => EndPut(player_, Parse<C2GS_OSS_Notify_End_Req>(body)),
                Opcode.List => List(player_),
                Opcode.Delete => Delete(player_, Parse<C2GS_OSS_Del_Bucket_Req>(body)),
                _ => null,
            };
        }
    }

    /// <summary>What comes behind a reply that says yes.</summary>
    private void Follow(Opcode opcode)
    {
        if (opcode == Opcode.Proof)
        {
            var board = new LS2C_Login_Game_Notify_Res { ErrorCode = Success, Bulletins = { server.Options.Notices } };
            line.Write(Opcode.Bulletins, board.ToByteArray(), Fault.None);
        }

        if (opcode is Opcode.Enter or Opcode.Reconnect && proved_ is var (account, secret))
        {
            line.Encipher(secret);
            player_ = account;
            server.Entered[account.RoleId] = (account, secret);
        }
    }

    private static T Parse<T>(byte[] body) where T : IMessage, new()
    {
        var request = new T();
        request.MergeFrom(body);
        return request.IsInitialized() ? request : throw new InvalidDataException($"{typeof(T).Name} lacks a required field");
    }

    private GS2C_Enter_Game_Res Enter(C2GS_Enter_Game_Req request) =>
        isConfirmed_ && proved_ is var (account, _) && request.RoleId == account.Id
            ? new()
            {
                ErrorCode = Success,
                PlayerRole = new()
                {
                    RoleId = account.RoleId,
                    RoleName = account.Name,
                    RoleAvatar = "",
                    RoleGender = 0,
                    CurrTime = DateTimeOffset.UtcNow.ToUnixTimeSeconds(),
                },
            }
            : new() { ErrorCode = LoginFailed };

    /// <summary>The id alone opens nothing: whoever lacks the secret cannot write the length of another frame.</summary>
    private GS2C_Reconnection_Res Reconnect(C2GS_Reconnection_Req request)
    {
        if (!server.Entered.TryGetValue(request.RoleId, out (Account Account, BigInteger Secret) known))
            return new() { ErrorCode = BadRequest };
        proved_ = known;
        return new() { ErrorCode = Success };
    }
}
