using System.Diagnostics;
using System.IO;
using System.Linq;
using Engine;
using form;
using main;
using online;
using qvm;
using Tests.game.sim;
using Xunit;
using static Tests.online.OnlineEdition;

namespace Tests.online;

/// <summary>The real game with real saves, and the server as a process of its own.</summary>
public sealed class OnlineGameTests : SchoolStage
{
    private readonly OnlineEdition edition_ = new(OnlineMode.Off);
    private Process? server_;
    private int port_;

    public override void Dispose()
    {
        KillServer();
        base.Dispose();
        GameSystemInfo.StreamingAssetsPath = GameSystemInfo.DataPath;
        edition_.Dispose();
    }

    [Fact]
    public void TheLoginWaitsBehindTheNoticesOnTheTitle()
    {
        StartServer("--notice", "一|" + new string('あ', 60), "--notice", "二|<co=ff0000>赤|javascript:x");
        Start();
        LogIn();
        Await(() => GameDataManager.GetServerData<LS2C_Confirm_Server_Res>() is not null);
        foreach (string heading in new[] { "一", "一", "二" })
        {
            Frames(3);
            Assert.Equal((heading, false), (Assert.IsType<SubForm>(Top).heading_, Connection.HasEnterGS));
            Press("Return");
        }

        FramesUntil(() => !ThirdPartyPlatform.NoticeContralLoginServer);
        Await(() => GameDefines.loginFinish);
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    [Trait("Category", "Long")]
    public void ASchoolGoesUpOutlivesTheServerComesDownAndIsDeleted()
    {
        StartServer();
        NewSchool();
        SkipCeremony();
        AddStudent();
        Ticks(200);
        GameForm.SchoolName = "雲の学園";
        Data.SaveGame(false);
        byte[] school = RecordStore.ReadRecord(0, 1);

        LogIn();
        Await(() => GameDefines.loginFinish);
        Assert.IsType<GameForm>(Top);
        AwaitReply<GS2C_Heartbeat_Res>(() => Pass(11));
        AwaitReply<GS2C_OSS_Notify_End_Res>(() => LarkinData.SavePlayerNetData(0, GameForm.Shikin, "1-4-1", GameForm.SchoolName));

        KillServer();
        Await(() => !Connection.Connected);
        StartServer();
        Assert.Equal(10002, AwaitReply<GS2C_Reconnection_Res>(() => Pass(5)).errorCode);
        AwaitReply<GS2C_OSS_Get_Bucket_Res>(() => ((HandClock)Host.Clock).Advance(60_000));

        ScordStru slot = Assert.Single(Cloud.GetScordList().Values);
        Assert.Equal(("雲の学園", GameForm.Shikin, "25_5000001001_slotNum1"), (slot.name, slot.gold, slot.scordFileName));
        byte[] blob = Download(slot)!;
        Assert.Equal((0, slot.operatId),
            (LarkinData.CheckMD5(slot.scordFileName, blob), LarkinData.CheckMD5(slot.scordFileName, [])));
        RecordStore.WriteRecord(0, 1, []);
        Assert.True(LarkinForZuzezo.ChangeStreamDownloadToStorge(blob));
        Assert.Equal(school, RecordStore.ReadRecord(0, 1));

        AwaitReply<GS2C_OSS_Del_Bucket_Res>(() => NetSender.Instance.RequestDelScord(slot.operatId));
        Assert.Empty(ListSlots());
        Assert.Null(LarkinData.LoadDataFromLocal(slot.scordFileName));
        Assert.Empty(Directory.GetFiles(Path.Combine(edition_.ServerFolder, "cloud"), "*", SearchOption.AllDirectories));
    }

    [Fact]
    public void ShippedSavesAreImportedOnceOnACleanProfile()
    {
        Start();
        SaveSchool(1, false, "海の学校", 100, 777);
        GameSystemInfo.StreamingAssetsPath = edition_.ServerFolder;
        File.WriteAllBytes(Path.Combine(edition_.ServerFolder, "HighLevelPlayer"), LarkinData.GetPlayerNetData());
        Directory.Delete(RecordFolder, true);

        LarkinForZuzezo.USEZUZEZO = true;
        Assert.Equal("- 海の学校 - -", SlotsAfterStart());
        SaveSchool(1, false, "山の学校", 100, 777);
        Assert.Equal("- 山の学校 - -", SlotsAfterStart());
    }

    [Fact]
    public void AnImportTakesWhatIsSoundAndCostsNoSave()
    {
        Start();
        SaveSchool(0, false, "新", 100, 777);
        byte[] game = RecordStore.ReadRecord(0, 1), whole = SaveBlob.Pack(-1, [], game, [], game[..^20], game, [1]);
        (byte[] Blob, bool? TookAll, string Slots)[] cases =
        [
            (whole,                                     false, "新 - 旧 新"),
            (whole[..^30],                              null,  "旧 旧 旧 旧"),
            ([.. "SAVE"u8, .. whole[4..]],              null,  "旧 旧 旧 旧"),
            ([.. SaveBlob.Pack(0), 255, 255, 255, 255], null,  "旧 旧 旧 旧"),
            (SaveBlob.Pack(3, game),                    true,  "新 旧 旧 旧"),
            (SaveBlob.Pack(0, new byte[64]),            false, "旧 旧 旧 旧"),
            (SaveBlob.Pack(-2, game, game),             true,  "旧 旧 旧 旧"),
            (SaveBlob.Pack(-5),                         true,  "旧 旧 旧 旧"),
        ];
        foreach ((byte[] blob, bool? tookAll, string slots) in cases)
        {
            for (int i = 0; i < 4; i++)
                SaveSchool(i % 2, i >= 2, "旧", 100, 777);
            if (tookAll is null)
                Assert.Throws<InvalidDataException>(() => SaveBlob.Install(blob));
            else
                Assert.Equal(tookAll, SaveBlob.Install(blob));
            Assert.Equal(slots, Slots());
        }
    }

    /// <summary>The schools that the title offers, as the disk has them; each must be the one in its record.</summary>
    private static string Slots()
    {
        const int ByHand = AppData.SYSSAVES_SAVE1_NAME, Automatic = AppData.SYSSAVES_AUTO1_NAME;
        Data.LoadSystem();
        int[] names = [ByHand, ByHand + 1, Automatic, Automatic + 1];
        return string.Join(' ', names.Select((name, i) =>
        {
            if (Data.sysSave_.ints[AppData.SYSSAVEI_SAVE1_DATE + i] == -1)
                return "-";
            Property game = AppData.MakeGameRecord();
            game.Load(RecordStore.ReadRecord(0, 1 + i));
            Assert.Equal(game.strs[AppData.SAVES_NAME], Data.sysSave_.strs[name]);
            return game.strs[AppData.SAVES_NAME];
        }));
    }

    private string SlotsAfterStart()
    {
        Start();
        Frames(2);
        return Slots();
    }

    private void LogIn()
    {
        (Settings.Current.Online.Mode, ThirdPartyPlatform.LoginAdress, ThirdPartyPlatform.Port) =
            (OnlineMode.Local, "127.0.0.1", port_);
        TalkingDataGA.AskIfUseSDKLogin();
    }

    private void StartServer(params string[] words)
    {
        server_ = Process.Start(new ProcessStartInfo(Environment.GetEnvironmentVariable("DOTNET_HOST_PATH") ?? "dotnet",
            [typeof(OnlineServer.Server).Assembly.Location, "--port", $"{port_}", "--folder", edition_.ServerFolder, .. words])
        { RedirectStandardOutput = true })!;
        port_ = int.Parse(server_.StandardOutput.ReadLine()!.Split(':')[^1]);
    }

    private void KillServer()
    {
        using Process? server = server_;
        server_ = null;
        server?.Kill();
        server?.WaitForExit();
    }
}
