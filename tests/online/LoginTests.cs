/*
 * Drives the client's whole login against a test server, from the SDK's answer to the list of
 * slots, and then breaks it at chosen steps. Server.Options.Faults says how the server misbehaves
 * at a step, and Answers records each reply as "step: code" or "step: no answer". Tests advance
 * the clock with Pass or Clock.Advance and wait with Await or AwaitReply, since the replies arrive
 * on their own time. The last tests hand packets straight to Connection and count what it would
 * send.
 */
using System.IO;
using System.Linq;
using System.Numerics;
using online;
using OnlineServer;
using qvm;
using Xunit;
using static Tests.online.OnlineEdition;

namespace Tests.online;

public sealed class LoginTests : ServerTest
{
    /// <summary>
    /// The steps in the order in which a full login must get its replies; other tests use the
    /// length as the number of replies per login.
    /// </summary>
    private static readonly string[] Road = ["Version", "Verify", "Challenge", "Proof", "Confirm", "Enter", "Keys", "List"];

    [Theory]
    [InlineData("local-1.0", "guest", "opengame gatewayok sdkloginsucess checkversion checkversionsucess reqlogin reqloginsucess "
        + "loginsessionone loginsessionone_sucess loginsessiontwo loginsessiontwo_sucess")]
    [InlineData("", "device", "")]
    public void TheRoadLeadsFromTheSdkToTheSlotsAndLogsNoSecret(string sdkVersion, string account, string events)
    {
        Settings.Current.Online.SdkVersion = sdkVersion;
        LogIn();
        Assert.Equal(Road.Select(step => step + ": 10000"), Answers);
        // Both sides are sorted, so only the set of reports is checked and not their order. The
        // empty text has to split into no events at all.
        Assert.Equal(events.Split(' ', StringSplitOptions.RemoveEmptyEntries).Order(),
            Sdk.Reports.Select(report => report["_QX_Event ".Length..]).Order());
        Assert.Equal(5_000_001_001, LarkinPlayerData.Current.PlayerID);
        Assert.StartsWith(account, File.ReadAllLines(PathKit.RESROOT + "configure.set")[3]);
        Assert.Equal(ELoginState.PLAY_MOVIE, GameStatusManager.Instance.MLoginStatus.LoginState);
        // No title is there to show it, and the login has not waited for one.
        Assert.Equal("Welcome", Assert.Single(NoticeBoard.Instance.Waiting).title);

        string log = string.Join('\n', TakeLog());
        IEnumerable<string> storageKeys = GameDataManager.GetServerData<GS2C_OSS_Get_Bucket_Key_Res>()!.userBucketKeys
            .SelectMany(key => new[] { key.accessKeyId, key.accessKeySecret, key.securityToken });
        // Only the first five characters of the device id are looked for, so even a shortened id
        // in the log fails the test.
        Assert.All([Connection.M_udid[..5], ThirdPartyPlatform.SessionId, Connection.SrpSessionKey()!, .. storageKeys],
            secret => Assert.DoesNotContain(secret, log));
    }

    /// <summary>One exchange in 256 has a leading zero in each of its numbers, which both ends must drop alike.</summary>
    [Fact]
    public void ManyLoginsInARowAllSucceedAndNoHeartbeatMeetsTheLoginServer()
    {
        LogIn();
        for (int i = 0; i < 40; i++)
        {
            // This request is left open when the new login begins. The last assertion allows 41 *
            // 8 = 328 replies in all, so neither it nor a heartbeat may add one.
            NetSender.Instance.RequestDelScord(1);
            ThirdPartyPlatform.VovezazoLogin();
            Assert.False(Connection.HasEnterGS);
            Await(() => GameDefines.loginFinish);
        }

        Assert.Equal(41 * Road.Length, Answers.Count(answer => answer.EndsWith("10000")));
        Assert.Equal(41 * Road.Length, Answers.Length);
    }

    [Theory]
    [InlineData(Opcode.Version, Fault.Refuse)]
    [InlineData(Opcode.Verify, Fault.Refuse)]
    [InlineData(Opcode.Challenge, Fault.Refuse)]
    [InlineData(Opcode.Challenge, Fault.Bare)]
    [InlineData(Opcode.Proof, Fault.Refuse)]
    [InlineData(Opcode.Proof, Fault.Bare)]
    [InlineData(Opcode.Proof, Fault.WrongProof)]
    [InlineData(Opcode.Confirm, Fault.Refuse)]
    [InlineData(Opcode.Enter, Fault.Refuse)]
    public void ARefusalOrALieEndsTheRoadThere(Opcode step, Fault fault)
    {
        Server.Options.Faults[step] = fault;
        Begin();
        // Set only after the login has begun, so that the check below shows whether the refusal
        // cleared it. Only a failed Challenge or Proof casts doubt on the password.
        GameDefines.Setting_LoginPass = "kept";
        Await(() => Answers.Any(answer => answer.StartsWith(step.ToString())));
        // Two turns: whatever the client would send next has been answered by then.
        for (int i = 0; i < 2; i++)
            AwaitReply<GS2C_OSS_Put_Bucket_Res>(() => NetSender.Instance.RequestSaveScord("", "", 0, ""));

        Assert.StartsWith(step.ToString(), Answers.Last(answer => !answer.StartsWith("Put")));
        Assert.Equal(step is Opcode.Challenge or Opcode.Proof ? "" : "kept", GameDefines.Setting_LoginPass);
        // The user counts as verified once Proof has passed, hence only the refusals at Confirm
        // and Enter leave this true.
        Assert.Equal(step is Opcode.Confirm or Opcode.Enter, Connection.IsUserVerify);
        Assert.Equal(Connection.IsUserVerify, NoticeBoard.Instance.Waiting.Count > 0);
    }

    [Theory]
    [InlineData(Opcode.Challenge, Fault.HangUp)]
    [InlineData(Opcode.Proof, Fault.HalfFrame)]
    [InlineData(Opcode.Confirm, Fault.Garbage)]
    [InlineData(Opcode.Keys, Fault.HugeLength)]
    public void ALoginThatBreaksOffIsBegunAnewWithinAMinute(Opcode step, Fault fault)
    {
        LoggedErrors.Expect("InvalidDataException");
        Server.Options.Faults[step] = fault;
        Connection.Patience = TimeSpan.FromMilliseconds(200);
        Begin();
        Await(() => Answers.Length > 0 && !Connection.Connected);
        // Without this the second attempt would run into the same fault.
        Server.Options.Faults.Clear();
        AwaitReply<GS2C_Reconnection_Res>(() => Pass(5));
        Assert.Equal((true, false), (Globals.Instance.Is_NextFlagRestart, GameDefines.loginFinish));

        // Together with the 5 passed above this makes up the minute; until then the login must
        // stay unfinished.
        Clock.Advance(55_000);
        Await(() => GameDefines.loginFinish);
        Assert.Equal(2, Answers.Count(answer => answer.StartsWith("Version")));
    }

    [Fact]
    public void TheServerTakesNeitherAStolenNameNorAWrongProof()
    {
        LogIn();
        string name = ThirdPartyPlatform.verifyId;
        // The raw string starts with three dollar signs, so only triple braces insert a value and
        // the closing double braces of the JSON stay as they are.
        Assert.Equal(10004, AwaitReply<LS2C_Verify_Session_Res>(() => Tell("QX_Login",
            $$$"""
            {"state_code":"600","data":{"validateInfo":"guess","channel_id":1,"verifyId":"{{{name}}}","platformname":""}}
            """)).errorCode);

        AwaitReply<LS2C_Verify_Session_Res>(TalkingDataGA.Login);
        // With A = 0 the server's secret would be 0, whatever the password.
        LS2C_Login_Challenge_Res challenge =
            AwaitReply<LS2C_Login_Challenge_Res>(() => Server.Options.Faults[Opcode.Proof] = Fault.Silence);
        Await(() => Answers[^1] == "Proof: no answer");
        Server.Options.Faults.Clear();
        // The proof hashes A, the server's b and the shared secret; with A = 0 the first and last
        // are both zero and need no password. The server has to refuse such an A with 10003.
        byte[] forged = HashUtilities.ToBytes(SecureRemotePassword.Hash(BigInteger.Zero, challenge.b!, BigInteger.Zero));
        Assert.Equal(10003, AwaitReply<LS2C_Login_Proof_Res>(
            () => NetSender.Instance.RequestLoginProof([0], forged, "", 25)).errorCode);
    }

    [Fact]
    public void TwoUnansweredHeartbeatsLeadToAReconnectionWithFreshStreams()
    {
        LogIn();
        // Four answered heartbeats come first, so the silence below meets a session that is
        // already well under way.
        for (int i = 0; i < 4; i++)
            AwaitReply<GS2C_Heartbeat_Res>(() => Pass(11));
        Server.Options.Faults[Opcode.Heartbeat] = Fault.Silence;
        // Long enough for two heartbeats at one in 11. Both going unanswered does not yet end the
        // session; the reconnection comes with the next Pass.
        Pass(22);
        Await(() => Answers.Count(answer => answer == "Heartbeat: no answer") == 2);
        Assert.True(Connection.HasEnterGS);

        Server.Options.Faults.Clear();
        Assert.Equal(10000, AwaitReply<GS2C_Reconnection_Res>(() => Pass(11)).errorCode);
        // A heartbeat that is answered after the reconnection shows that both ends read each
        // other's new streams.
        AwaitReply<GS2C_Heartbeat_Res>(() => Pass(11));
        Assert.Equal(["Heartbeat: no answer", "Reconnect: 10000", "Heartbeat: 10000"], Answers[^3..]);
    }

    /// <summary>
    /// Row four stops: the player is unbound, has no player of their own, and the device has
    /// another. Rows one to three each change one of these points, bound, other or type, and go on.
    /// Rows five and six differ only in own, which lets the login go on although the type is not
    /// "vorpel".
    /// </summary>
    [Theory]
    [InlineData(1, "", "", "d", "other", true)]
    [InlineData(0, "", "", "", "other", true)]
    [InlineData(0, "", "", "d", "vorpel", true)]
    [InlineData(0, "", "", "d", "other", false)]
    [InlineData(0, "s", "", "d", "vorpel_in", false)]
    [InlineData(0, "s", "f", "d", "vorpel_in", true)]
    public void ADeviceThatHasAnotherPlayerIsNotChallenged(
        int bound, string session, string own, string other, string type, bool goesOn)
    {
        Connection.ReceiveTh3PlatformVerifySession(new Packet(PacketOpcode.VERIFY_SESSION_RES, new LS2C_Verify_Session_Res
        {
            errorCode = 10000,
            cuid = "name\n0",
            bindFlag = bound,
            sessionId = session,
            fPlayerId = own,
            dPlayerId = other,
            dTypeId = type,
        }));
        Assert.Equal((goesOn, "name"),
            (Connection.CountUnsent(PacketOpcode.LOGIN_CHALLENGE_REQ) == 1, GameDefines.Setting_LoginName));
    }

    [Fact]
    public void AMultipleOfTheModulusIsNoChallenge()
    {
        Connection.RequestLoginChallenge("name", "");
        Connection.ReceiveLoginChallenge(new Packet(PacketOpcode.LOGIN_CHALLENGE_RES,
            new LS2C_Login_Challenge_Res
            {
                errorCode = 10000,
                salt = [1],
                b = HashUtilities.ToBytes(SRPParameters.Modulus * 2)
            }));
        Assert.Equal(0, Connection.CountUnsent(PacketOpcode.LOGIN_PROOF_REQ));
    }

    [Fact]
    public void AClosedGatewayLetsNobodyLogIn()
    {
        // A negative status closes the gateway, and the text after "desp=" must reach the log.
        Sdk.Gateway = "status=-1|desp=Back at noon";
        Begin();
        Pass(2);
        Assert.False(Connection.IsValidate());
        Assert.Contains(TakeLog(), line => line.Contains("Back at noon"));
    }
}
