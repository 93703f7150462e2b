/*
 * Follows a backup from its reservation through sending to reading it back, and a game that moves
 * to another device by password. Some tests use Started, a stub whose answer to savedata.php is
 * the field answer_, so that a test can switch between failure and success; others use the
 * simulated service, which keeps what it is sent. Reservation, interval and last time live in the
 * device's preferences, outside the client, so Dispose deletes them after disposing of the client.
 */
using System.Linq;
using System.Text;
using main;
using ServiceSimulator;
using Xunit;
using Device = Engine.Device;
using EngineLog = Engine.EngineLog;

namespace Tests.service;

/// <summary>Backups and moved games, against a service of the test.</summary>
public sealed class BackupTests : IDisposable
{
    private static readonly string[] Keys =
        ["BACKUP_RESERVE", "BACKUP_LASTTIME", "BACKUP_INTERVAL", "BACKUP_LASTDATE", "BACKUP_AUTO"];

    private readonly TestClient client_ = new();
    /// <summary>
    /// 700 bytes of repeated text, which is sure to get shorter when compressed.
    /// </summary>
    private readonly byte[] save_ = Encoding.UTF8.GetBytes(string.Concat(Enumerable.Repeat("school ", 100)));
    /// <summary>
    /// Read anew at each request; null makes the request fail.
    /// </summary>
    private string? answer_ = "OK\n";

    public void Dispose()
    {
        client_.Dispose();
        foreach (string key in Keys)
            Device.Preferences.Delete(key);
    }

    private ServiceStub Started()
    {
        // The login reply and the host named by server.php come first; saving is then expected to
        // go to that host.
        var service = new ServiceStub(url => url.Contains("login.php") ? "OK\n118\n1700000000000\n42\n77\n5"
            : url.Contains("savedata.php") ? answer_ : url.Contains("server.php") ? "OK\nshelf.example" : "OK\n");
        client_.Prepared().Start();
        return service;
    }

    /// <summary>
    /// The interval is 100,000 ms. No stored time, one a second in the future and exactly 100
    /// seconds do not reserve; 102 seconds do.
    /// </summary>
    [Theory]
    [InlineData(null, false)]
    [InlineData(-1, false)]
    [InlineData(100, false)]
    [InlineData(102, true)]
    public void ABackupIsReservedWhenItsIntervalHasPassed(int? secondsSinceTheLast, bool reserved)
    {
        using ServiceStub service = Started();
        int now = (int)(ClockTime.GetTime() / 1000);
        client_.SetBackupMethod(() => null, 100_000);
        if (secondsSinceTheLast is { } passed)
            Device.Preferences.Set("BACKUP_LASTTIME", now - passed);
        client_.UpdateBackupReserve();
        // A reservation uses its interval up; the worker may already have taken the reservation itself.
        Assert.Equal(reserved, !Device.Preferences.Has("BACKUP_INTERVAL"));
        // In the last case the stored time was now - 102, below this range, so the reservation
        // must have renewed it; where none was stored, one must have been written.
        Assert.InRange(Device.Preferences.GetInt("BACKUP_LASTTIME"), now - 100, now + 5);
    }

    [Fact]
    public void ABackupGoesToThePlayersServerAndWaitsLongerAfterEachFailure()
    {
        using ServiceStub service = Started();
        byte[]? data = null;
        client_.SetBackupMethod(() => data, 0);
        // The result is the wait in milliseconds until the next try. SendReserved stands first in
        // the tuple because the preference must be read after it: without data the reservation
        // stays.
        Assert.Equal((30_000, 1), (client_.SendReserved(), Device.Preferences.GetInt("BACKUP_RESERVE")));

        data = save_;
        answer_ = null;
        // In minutes: the wait grows with each failure in a row and stays at 60 from the fourth
        // on.
        Assert.Equal([5, 10, 30, 60, 60], Enumerable.Range(0, 5).Select(_ => client_.SendReserved() / 60_000));
        Assert.Equal((1, 0L), (Device.Preferences.GetInt("BACKUP_RESERVE"), client_.GetLastBackupTime()));

        answer_ = "OK\n";
        // Success ends the growing waits and gives three minutes; the reservation is gone and the
        // time of the backup is set.
        Assert.Equal(180_000, client_.SendReserved());
        (string? url, byte[]? body) = service.Requests.Last(request => request.Url.Contains("savedata.php"));
        Assert.StartsWith("https://shelf.example/cgi/savedata.php?mode=set&", url);
        Assert.Equal(save_, MorivBase.Expand(body));
        Assert.True(body!.Length < save_.Length);
        Assert.Equal((false, true), (Device.Preferences.Has("BACKUP_RESERVE"), client_.GetLastBackupTime() > 0));
    }

    /// <summary>
    /// Two texts begin with ZIP and must not be taken for packed data on their way back; the last
    /// one has a long run that packs well.
    /// </summary>
    [Theory]
    [InlineData("ZIP code 4711")]
    [InlineData("ZIP")]
    [InlineData("aaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaaab")]
    public void ABackupComesBackAsItWent(string text)
    {
        using var simulated = new Simulated();
        byte[] data = Encoding.UTF8.GetBytes(text);
        client_.Prepared().Start();
        client_.ConnectSaveSet(data);
        // A plain get returns the data as it was sent, so the caller expands it, whereas
        // ConnectMigrationRead below expands by itself.
        Assert.Equal(data, MorivBase.Expand(MorivBase.Connect("savedata.php?mode=get")));

        string password = client_.ConnectMigrationStart(MorivBase.Compress(data, true)!);
        Assert.Equal(data, client_.ConnectMigrationRead(password));
        // The list is evaluated in order: the state is asked before the move is completed, and a
        // password that nobody was given yields NONE.
        Assert.Equal([MorivBase.MIGRATION_START, MorivBase.MIGRATION_COMPLETE, MorivBase.MIGRATION_NONE],
            [client_.ConnectMigrationState(password), client_.ConnectMigrationComplete(password),
                client_.ConnectMigrationState("0")]);
    }

    /// <summary>The report of a failure names the script of the last request, whose query may hold a password.</summary>
    [Fact]
    public void AFailedRequestIsReportedWithoutItsQuery()
    {
        // Login succeeds and the rest fails, so the reported script is migration and not login.
        using var service = new ServiceStub(url => url.Contains("login.php") ? "OK\n118\n1700000000000\n42\n77\n5" : null);
        Exception error = Assert.ThrowsAny<Exception>(() => client_.Prepared().ConnectMigrationRead("secret"));
        Assert.StartsWith("migration,-98\n", SupportUpload.Describe(error));
    }

    /// <summary>With every line that a developer's build writes, and with servers that fail in every way.</summary>
    [Fact]
    public void TheLogShowsNeitherPasswordNorPlayerNorQuery()
    {
        using var simulated = new Simulated();
        var log = new StringBuilder();
        string password = "";
        (bool before, Config.PRINT) = (Config.PRINT, true);
        // The event and the print switch are static; the finally block takes both back, or later
        // tests would go on writing into this log.
        EngineLog.Written += Note;
        try
        {
            // The second start sends the first one's requests as a batch.
            for (int start = 0; start < 3; start++)
                client_.Prepared(start == 0 ? null : client_.Write()).Start();
            client_.StartConnectBatching([@"migration\.php"]);
            password = client_.ConnectMigrationStart(save_);
            client_.ConnectSaveSet(save_);
            client_.ConnectNotificationRegist("device-4711");
            // Silence is left out, because a server that never answers would hold the call until
            // its time limit.
            foreach (Trouble trouble in Enum.GetValues<Trouble>().Except([Trouble.Silence]))
                Fail(reply => reply.Spoilt(trouble));
            // The server itself repeats the password and the player here, so masking must cover
            // the text of replies and not just addresses.
            Fail(_ => Reply.Bare($"<b>Fatal error in migration.php?mode=state&pw={password}&userid={client_.GetUserId()}"));
            client_.EndConnectBatching();
        }
        finally
        {
            EngineLog.Written -= Note;
            Config.PRINT = before;
        }

        // Proves that the lines in question were written at all; without this the search for
        // secrets would also pass on an empty log.
        Assert.All(["migration.php", "pw=***", "gcmid=***", "Fatal error"], shown => Assert.Contains(shown, log.ToString()));
        // _1 is the query item that carries the scrambled query.
        Assert.All([password, client_.GetUserId(), "device-4711", "_1="],
            secret => Assert.DoesNotContain(secret, log.ToString()));

        void Note(string line, string kind) => log.AppendLine(line);

        // Spoils the reply first, then makes the request and adds the failure's support text to
        // the log, so that this text is searched for secrets too.
        void Fail(Func<Reply, Reply> spoil)
        {
            simulated.Service.Spoil("migration.php", spoil);
            log.AppendLine(SupportUpload.Describe(Assert.ThrowsAny<Exception>(() => client_.ConnectMigrationState(password))));
        }
    }

    [Fact]
    public void WhatDoesNotGetShorterTravelsAsItIs()
    {
        // Packing five differing bytes gains nothing, so the same array comes back; likewise a tag
        // with nothing behind it is returned as it is.
        byte[] noise = [1, 2, 3, 4, 5];
        Assert.Same(noise, MorivBase.Compress(noise, true));
        byte[] tagAlone = [0x5A, 0x49, 0x50];
        Assert.Same(tagAlone, MorivBase.Expand(tagAlone));
    }
}
