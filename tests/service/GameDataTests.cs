/*
 * Logs one client in to an in-process simulator and checks what the gamedata.php calls send, store
 * and return. The first tests stay inside the client: column types, value encoding and the
 * record's own bookkeeping. The middle ones make real requests and compare both the simulator's
 * recorded request and the rows that come back. The last ones spoil replies, URLs or batching to
 * see that faults surface as exceptions.
 */
using System.IO;
using System.Linq;
using System.Text;
using ServiceSimulator;
using Xunit;

namespace Tests.service;

/// <summary>The shared table and the request scheme, against the simulator.</summary>
public sealed class GameDataTests : IDisposable
{
    private const string Table = "t_gamedata", Script = "gamedata.php";

    private readonly TestClient client_ = new();
    private readonly Simulated simulated_ = new();

    /// <summary>
    /// The simulator field is initialised before this body runs, so the login already has a service
    /// to answer it. It also makes this client the first player, which is why a later "Bo" gets the
    /// id 1000002.
    /// </summary>
    public GameDataTests() => client_.Prepared().ConnectLogin(true, false);

    /// <summary>
    /// Reads the newest request at the time of the call, so it has to follow the call under test;
    /// with no request yet the index throws.
    /// </summary>
    private Request LastRequest => simulated_.Service.RequestsFor(Script)[^1];

    public void Dispose()
    {
        simulated_.Dispose();
        client_.Dispose();
    }

    /// <summary>
    /// The first letter alone does not decide: "s0" is text (1) and "d0" binary (2), but "size" and
    /// "date" are numbers (0). Spaces around a name are ignored, and the trailing comma in the
    /// third case adds an empty name, which counts as a number. A column that the table lacks, or a
    /// null table, gives -1.
    /// </summary>
    [Theory]
    [InlineData(Table, "s1_x,s, str ,s-3,country,upload", 1)]
    [InlineData(Table, "d,dat_a,d0", 2)]
    [InlineData(Table, "v0,size,date,friendid,is_alive,", 0)]
    [InlineData("t_user", "name", 1)]
    [InlineData("t_user", "s0", -1)]
    [InlineData(null, "s0", -1)]
    public void AColumnsNameTellsItsType(string? table, string columns, int type) =>
        Assert.All(columns.Split(','), column => Assert.Equal(type, MorivBase.GetColumnType(table, column)));

    /// <summary>
    /// Text is quoted with inner quotes doubled, except for the timestamp call, which must stay
    /// bare to be evaluated. Number columns pass as they are, so "v1+1" can work as an expression.
    /// Binary gets a zero byte in front, so even an empty value is one byte long.
    /// </summary>
    [Theory]
    [InlineData("s3", "it's ", "'it''s'")]
    [InlineData("s0", " CURRENT_TIMESTAMP() ", " CURRENT_TIMESTAMP() ")]
    [InlineData("v1", "v1+1", "v1+1")]
    [InlineData("d7", "", "\0")]
    [InlineData("d0", "abc", "\0abc")]
    public void AValueTravelsByItsColumn(string column, string value, string sent) =>
        Assert.Equal(Encoding.UTF8.GetBytes(sent), MorivBase.ToDBValue(Table, column, Encoding.UTF8.GetBytes(value)));

    [Fact]
    public void WhatWasReadGoesBeforeWhatIsToBeWritten()
    {
        // A bare name asks for a column and "name=value" writes one. Until something is read,
        // GetInteger falls back on the value to be written, hence 5, and an unknown column gives
        // int.MinValue.
        var record = new GameDataRecord(5, 2, "v0, s0 = a, v0, v0=5, t_user.name=x", false);
        Assert.Equal((5, int.MinValue), (record.GetInteger("v0"), record.GetInteger("v9")));
        record.Acquire("v0", "7"u8.ToArray());
        // The record never asked for v9, so this value is dropped, while the 7 for v0 takes
        // precedence over the 5 to be written.
        record.Acquire("v9", "7"u8.ToArray());
        Assert.Equal((7, false), (record.GetInteger("v0"), record.Contains("v9")));
        Assert.Equal(["s0", "v0"], record.Copy(true).GetNames());

        // The round trip must keep the read 7 apart from the pending 5. The repeated "v0" is asked
        // for once, and the space after "=" stays part of the value " a".
        using var kept = new ByteArrayOutputStream();
        record.Serialize(kept);
        var read = new GameDataRecord();
        read.Deserialize(new ByteArrayInputStream(kept.ToByteArray()));
        Assert.Equal("userId [-1] friendId [5] number [2]\nget:v0:7\nset:s0: a\nset:v0:5\nset:t_user.name:x", read.ToString());
        Assert.Equal(7, read.GetValue("v0"));
    }

    [Fact]
    public void RowsAreMadeChangedAndReadInOneRequest()
    {
        Player other = simulated_.Service.Players.Add("Bo");
        // The start value for "v1=v1+1": reading 41 afterwards proves that the update ran before
        // the read within the same request.
        simulated_.Service.GameData.RowOf(other)["v1"] = "40"u8.ToArray();
        var mine = new GameDataRecord(0, "s2=it's, s2, d3, v1", true);
        mine.Add("d3", new byte[500]);

        GameDataRecord[] rows = client_.ConnectGameData(
        [
            new(other.FriendId, 0, "v1=v1+1, v1, t_user.name", false), new(other.FriendId, 9, "v1", false),
            new(3, "v0=1", true), mine,
        ]);
        Assert.Equal("set,upd,get", Assert.Single(simulated_.Service.RequestsFor(Script))["mode"]);
        // Row 3 is written although its Exist() is false, because it asks for no column and so
        // nothing is read back. The number list further down, [0, 3], shows that it was stored.
        Assert.Equal([true, false, false, true], rows.Select(row => row.Exist()));
        // Both rows have the number 0 and no user id.
        Assert.Equal((41, "Bo", 0), (rows[0].GetInteger("v1"), rows[0].GetString("t_user.name"), rows[3].GetInteger("v1")));
        Assert.Equal(("it's", 500), (rows[3].GetString("s2"), rows[3].GetData("d3")!.Length));
        // The d3 value alone has 500 bytes, so a body of at most 400 shows that the data is
        // packed.
        Assert.InRange(LastRequest.Body.Length, 1, 400);
        var body = new Reader(LastRequest.Body);
        Assert.Equal([2, -1, client_.GetFriendIdInt(), 0], [body.Number(), body.Number(), body.Number(), body.Number()]);
        Assert.Equal([0, 3], client_.ConnectGameDataNumbers(null));

        // Setting a t_user column is not something this call can write, and nothing is asked for,
        // so the caller gets its own array back.
        GameDataRecord[] idle = [new(0, "t_user.name=x", true)];
        Assert.Same(idle, client_.ConnectGameData(idle));
    }

    [Theory]
    [InlineData(2, "v0,15", "2", "14 10 21")]
    [InlineData(-1, "v0", "0", "10 14")]
    public void ASearchLooksAroundTheMiddleOfItsRange(int logic, string value, string sentLogic, string found)
    {
        // Each row uses its value as its row number too; the quote in s0 checks the escaping in
        // the condition below.
        client_.ConnectGameData([.. new[] { 3, 10, 14, 21 }.Select(v => new GameDataRecord(v, $"v0={v}, s0=a'b", true))]);
        // With long.MinValue as the value, the client works out the middle itself: (10 + 21) / 2 =
        // 15. For logic 2 the rows come by distance from 15, so 14 (1), 10 (5), 21 (6), three rows
        // despite a count of 2. For logic -1 no middle is sent, and two rows come in ascending
        // order. Row 3 meets "v0>=3" but lies below the low bound.
        GameDataRecord[] rows =
            client_.ConnectGameDataSearch(" v0 , s0", "s0 = a'b, v0>=3", null, "v0", long.MinValue, 10, 21, "2", logic);
        Assert.Equal(
            [("mode", "search"), ("get", "v0,s0"), ("where", "s0 ='a''b',v0>=3"), ("value", value), ("low", "10"), ("high", "21"),
                ("count", "2"), ("logic", sentLogic)],
            LastRequest.Query[..8]);
        Assert.Equal(found, string.Join(' ', rows.Select(row => row.GetInteger("v0"))));
    }

    [Fact]
    public void ARankingHasTheBestAndIfAskedTheOwn()
    {
        // Number and score are equal here, so GetNumber() below tells which score took which rank.
        client_.ConnectGameData([.. new[] { 5, 9, 7 }.Select(v => new GameDataRecord(v, $"v0={v}, is_alive=1", true))]);
        GameDataRecord[]?[] lists = client_.ConnectGameDataRanking(client_.GetFriendId(), null, null, "v0", "2", false, null);
        Assert.Equal([(1L, 9), (2L, 7)], lists[0]!.Select(row => (row.GetValue("_rank"), row.GetNumber())));
        Assert.Null(lists[1]);
        Assert.Equal("1,30"u8.ToArray(), client_.ConnectRegistScore("cup", "30", null, null));
        Assert.Equal(client_.GetFriendId() + ",30", Encoding.UTF8.GetString(client_.ConnectRanking("cup", null, "0")!));
    }

    [Fact]
    public void AReplyThatDoesNotFitFailsAsAWhole()
    {
        // A whole block about a row that was not asked for; its first six bytes then serve as a
        // block that breaks off.
        byte[] stranger = new Writer().Number(-1).Number(8).Number(0).Number(0).ToArray();
        Assert.All([Reply.Parts(stranger), Reply.Parts(stranger[..6]), Reply.Ok().Spoilt(Trouble.GarbageBehindOk)], reply =>
        {
            simulated_.Service.Spoil(Script, _ => reply);
            Assert.ThrowsAny<Exception>(() => client_.ConnectGameData(new GameDataRecord(0, "v0", false)));
        });
        simulated_.Service.Spoil(Script, _ => Reply.Parts(new byte[4], new byte[4], new byte[4]));
        Assert.Throws<InvalidDataException>(() => client_.ConnectGameDataRanking(null, null, null, "v0", null, true, null));
    }

    /// <summary>
    /// The first three cases put characters in front of a check value, and the last renames _3 so
    /// that it is missing. The untouched URL is sent first, to show that the change alone causes
    /// the refusal.
    /// </summary>
    [Theory]
    [InlineData("_1=", "_1=AAAA")]
    [InlineData("&_2=", "&_2=0")]
    [InlineData("&_3=", "&_3=0")]
    [InlineData("&_3=", "&_4=")]
    public void TheSimulatorRefusesADamagedRequest(string sound, string damaged)
    {
        byte[] body = [1, 2, 3];
        string url = client_.MakeUrl("savedata.php?mode=set", body);
        client_.HttpConnect(url, body, true);
        Assert.ThrowsAny<IOException>(() => client_.HttpConnect(url.Replace(sound, damaged), body, true));
        Assert.Equal(ErrorCode.ERROR_CHECK_SUM, Http.GetErrorCode());
    }

    [Fact]
    public void TheSimulatorAnswersABatch()
    {
        simulated_.Service.Friends.Wish(simulated_.Service.Players.Add("Bo"), simulated_.Service.Players.All[0]);
        // The answer has to be the same in both rounds, though the two together make just one
        // batch.php request.
        for (int start = 0; start < 2; start++)
        {
            client_.StartConnectBatching(null);
            Assert.Equal("1000002|Bo|1|0|0"u8.ToArray(), MorivBase.Connect("friend/friend_get.php"));
            client_.EndConnectBatching();
        }

        Assert.Equal((1, 2),
            (simulated_.Service.RequestsFor("batch.php").Length, simulated_.Service.RequestsFor("friend_get.php").Length));
    }
}
