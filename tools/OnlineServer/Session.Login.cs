using System.Numerics;
using System.Security.Cryptography;
using System.Text;
using Google.Protobuf;
using OnlineServer.Messages;

namespace OnlineServer;

/// <content>The login server.</content>
internal sealed partial class Session
{
    /// <summary>The channel of those who log in by their device, not by the SDK's account.</summary>
    private const string DeviceChannel = "vorpel_in";

    private const int ServerId = 1, ShortestDeviceId = 4;

    private bool hasVersion_;
    private (string Name, string Device, bool ByDevice)? verified_;
    private Exchange? exchange_;

    private LS2C_Channel_And_Version_Res CheckVersion(C2LS_Channel_And_Version_Req request)
    {
        hasVersion_ = Version.TryParse(request.VersionNum, out _);
        return new() { ErrorCode = hasVersion_ ? Success : BadRequest };
    }

    /// <summary>A guest's name is made from its token, so only who has the token can claim the name.</summary>
    private LS2C_Verify_Session_Res Verify(C2LS_Verify_Session_Req request)
    {
        verified_ = null;
        if (!hasVersion_ || request.DeviceUniqueID.Length < ShortestDeviceId
            || request.VerifyId != NameOf("guest", request.SessionId))
        {
            return new() { ErrorCode = UnknownAccount, SessionId = "" };
        }

        bool byDevice = request.ChannelId == DeviceChannel;
        string name = byDevice ? NameOf("device", request.DeviceUniqueID) : request.VerifyId;
        verified_ = (name, request.DeviceUniqueID, byDevice);
        return new() { ErrorCode = Success, SessionId = RandomNumberGenerator.GetHexString(32), Cuid = name, BindFlag = 1 };
    }

    private LS2C_Login_Challenge_Res Challenge(C2LS_Login_Challenge_Req request)
    {
        if (verified_ is not var (name, device, byDevice) || request.DeviceUniqueID != device
            || (byDevice ? request.CooperateID != DeviceChannel : request.AccountName != name))
        {
            return new() { ErrorCode = UnknownAccount };
        }

        exchange_ = new Exchange(device);
        return new() { ErrorCode = Success, Salt = ByteString.CopyFrom(exchange_.Salt), B = ByteString.CopyFrom(exchange_.B) };
    }

    /// <summary>A challenge allows one try.</summary>
    private LS2C_Login_Proof_Res Prove(C2LS_Login_Proof_Req request, bool lies)
    {
        (BigInteger Secret, byte[] Proof)? result = exchange_?.Check(request.A.Span, request.M1.Span);
        exchange_ = null;
        if (result is not var (secret, proof) || verified_ is not var (name, _, _))
            return new() { ErrorCode = LoginFailed };
        if (lies)
            proof[^1] ^= 1;
        Account account = server.Accounts.Open(name);
        proved_ = (account, secret);
        return new()
        {
            ErrorCode = Success,
            M2 = ByteString.CopyFrom(proof),
            AccountID = account.Id,
            PlayerName = name,
            PlayerDegree = 1,
        };
    }

    private LS2C_Confirm_Server_Res Confirm(C2LS_Confirm_Server_Req request)
    {
        isConfirmed_ = proved_?.Account.Id == request.AccountID && request.ServerID == ServerId;
        return new() { ErrorCode = isConfirmed_ ? Success : UnknownAccount, ServerID = ServerId, VersionNum = "" };
    }

    private static string NameOf(string kind, string secret) =>
        kind + Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(secret)))[..20];
}
