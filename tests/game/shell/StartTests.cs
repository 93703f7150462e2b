using System.IO;
using System.Linq;
using form;
using main;
using Xunit;

namespace Tests.game.shell;

/// <summary>The way to the title, whatever the last run left behind.</summary>
public class StartTests : GameStage
{
    [Fact]
    public void TheFirstStartMakesTheRecordsAndLaterOnesCount()
    {
        Start();
        Assert.Equal(["0000", "0001", "0002", "0003", "0004"], RecordNames());
        Assert.Equal([1, 1, AppData.APPLI_VERSION, 0], Counters());
        Assert.All([6, 7, 8, 9], place => Assert.Equal(-1, Data.sysSave_.ints[place]));

        Data.sysSave_.ints[AppData.SYSSAVEI_ZENKAI_VER] = 100;
        Data.sysSave_.ints[AppData.SYSSAVEI_CM_CLICK] = 1;
        Data.SaveSystem();
        Start();
        Assert.Equal([1, 2, AppData.APPLI_VERSION, 1], Counters());
        Assert.Equal(0, Data.sysSave_.ints[AppData.SYSSAVEI_CM_CLICK]);
        Assert.Null(Data.startNotice_);
    }

    /// <summary>One in neither list would play at full volume, whatever the player has set.</summary>
    [Fact]
    public void EverySoundIsMusicOrAnEffect()
    {
        Start();
        IEnumerable<int> unlisted = Enumerable.Range(0, Data.resSound_!.sound.Length).Except([.. AppData.BGM, .. AppData.SE]);
        Assert.True(!unlisted.Any(), "Neither in AppData.BGM nor in AppData.SE: " + string.Join(", ", unlisted));
    }

    /// <summary>A first start that was killed leaves some records, or an empty system record. Neither may stop the next one.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(3)]
    [InlineData(5)]
    public void ACutOffFirstStartIsMadeGood(int records)
    {
        LoggedErrors.Expect("LoadSystem");
        Directory.CreateDirectory(RecordFolder);
        for (int i = 0; i < records; i++)
            File.WriteAllBytes(RecordFile(i), []);
        Start();
        Assert.Equal(["0000", "0001", "0002", "0003", "0004"], RecordNames());
        Assert.Equal([1, 1, AppData.APPLI_VERSION, 0], Counters());
        Assert.Null(Data.startNotice_);
    }

    /// <summary>The settings are lost then, but neither the schools nor what outlives them: the last save knows that, too.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ADamagedSystemRecordIsReplacedAndTheSlotsComeBack(bool isTorn)
    {
        LoggedErrors.Expect("IllegalFile");
        Start();
        SaveSchool(1, false, "山の学校", 100, 777);
        (GameForm.KentikuLevel[3], GameForm.MapFieldClear[0]) = (4, 900);
        SaveSchool(0, true, "海の学校", 0, 5);
        byte[] record = File.ReadAllBytes(RecordFile(0));
        if (isTorn)
            record = record[..^9];
        else
            record[40] ^= 1;
        File.WriteAllBytes(RecordFile(0), record);
        File.WriteAllBytes(RecordFolder + "/damaged-0000", [1]);

        Start();
        Assert.Equal(["0000", "0001", "0002", "0003", "0004", "damaged-0000", "damaged-0000-2"], RecordNames());
        Assert.Equal([1], File.ReadAllBytes(RecordFolder + "/damaged-0000"));
        Assert.Equal([-1, 30201, 10101, -1], Data.sysSave_.ints[6..10]);
        Assert.Equal("山の学校", Data.sysSave_.strs[AppData.SYSSAVES_SAVE2_NAME]);
        Assert.Equal("777", Data.sysSave_.strs[AppData.SYSSAVES_SAVE2_MONEY]);
        Assert.Equal("海の学校", Data.sysSave_.strs[AppData.SYSSAVES_AUTO1_NAME]);
        Assert.Equal("5", Data.sysSave_.strs[AppData.SYSSAVES_AUTO1_MONEY]);
        Assert.Equal((4, 1), (GameForm.KentikuLevel[3], Data.sysSave_.ints[AppData.SYSSAVEI_OPEN_HIGHSPEED]));
    }

    /// <summary>Earlier versions' saves, which may have been copied here, don't hold them.</summary>
    [Fact]
    public void TheRecordsComeBackFromTheLastSaveThatHasThem()
    {
        LoggedErrors.Expect("LoadSystem");
        Start();
        GameForm.KentikuLevel[3] = 4;
        SaveSchool(0, true, "海の学校", 0, 5);
        SaveSchool(1, true, "山の学校", 100, 777);
        Data.save_!.bins[AppData.SAVEB_RECORDS] = [];
        RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.RSSYS_AUTO2, Data.save_.ToByteArray());
        File.Delete(RecordFile(0));

        Start();
        Assert.Equal(4, GameForm.KentikuLevel[3]);
    }

    /// <summary>Without the system record of their machine. Of what was reached there and here the better stays.</summary>
    [Fact]
    public void SavesCopiedHereBringTheirRecords()
    {
        Start();
        (GameForm.KentikuLevel[3], GameForm.KentikuRaikyaku[5]) = (2, 7);
        Data.SaveSystem();
        byte[] system = File.ReadAllBytes(RecordFile(0));
        (GameForm.KentikuLevel[3], GameForm.KentikuRaikyaku[5]) = (4, 0);
        SaveSchool(0, true, "海の学校", 0, 5);
        SaveSchool(1, true, "山の学校", 100, 777);
        File.WriteAllBytes(RecordFile(0), system);

        Start();
        Assert.Equal((4, 7), (GameForm.KentikuLevel[3], GameForm.KentikuRaikyaku[5]));
        Assert.Equal(1, SlotHistory.LastSlot);
    }

    /// <summary>They have other numbers in the same places.</summary>
    [Theory]
    [InlineData(2, 0)]
    [InlineData(0, 1)]
    public void ASaveAndTheSystemRecordDoNotPassForEachOther(int copied, int replaced)
    {
        LoggedErrors.Expect("LoadSystem");
        Start();
        SaveSchool(1, false, "山の学校", 100, 777);
        File.Copy(RecordFile(copied), RecordFile(replaced), true);

        Start();
        Assert.Equal([-1, 30201, -1, -1], Data.sysSave_.ints[6..10]);
        Assert.Equal(0, GameForm.KirokuSuzi[0]);
        Assert.Contains($"damaged-000{replaced}", RecordNames());
    }

    /// <summary>Here another program holds it. It may also be another user's.</summary>
    [Fact]
    public void ACopiedSaveThatCannotBeReadIsNeitherHiddenNorReplaced()
    {
        Start();
        byte[] system = File.ReadAllBytes(RecordFile(0));
        SaveSchool(0, true, "山の学校", 100, 777);
        byte[] school = File.ReadAllBytes(RecordFile(3));
        File.WriteAllBytes(RecordFile(0), system);

        StartWithoutAutosave();
        Frames(2);
        Assert.StartsWith("読めないセーブデータ", ((SubForm)Top!).text_);
        SaveSchool(0, true, "海の学校", 0, 5);
        Assert.Equal(school, File.ReadAllBytes(RecordFolder + "/damaged-0003"));
        Assert.Equal("海の学校", Data.sysSave_.strs[AppData.SYSSAVES_AUTO1_NAME]);
    }

    /// <summary>No later start says it again, and many press on while the game loads.</summary>
    [Fact]
    public void ANoticeOnTheTitleClosesOnceItWasSeen()
    {
        Start();
        Data.startNotice_ = "設定を保存できませんでした。";
        Frames(2);
        Press("Return");
        Assert.IsType<SubForm>(Top);
        Frames(SubForm.ReadingTime);
        Press("Return");
        Frames(2);
        Assert.IsType<TitleForm>(Top);
    }

    [Fact]
    public void ASaveThatWasOnlyHeldAtTheStartIsPlayedOn()
    {
        Start();
        SaveSchool(0, true, "山の学校", 100, 777);
        StartWithoutAutosave();
        Data.LoadGame(0, auto: true);
        Data.SaveGame(auto: true);
        Assert.DoesNotContain("damaged-0003", RecordNames());
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void ASystemRecordThatIsEmptyOrGoneBesideASchoolCountsAsLost(bool isGone)
    {
        LoggedErrors.Expect("LoadSystem");
        Start();
        SaveSchool(1, false, "山の学校", 100, 777);
        if (isGone)
            File.Delete(RecordFile(0));
        else
            File.WriteAllBytes(RecordFile(0), []);

        Assert.False(Data.LoadSystem());
        Assert.EndsWith("セーブデータは無事です。", Data.startNotice_);
    }

    /// <summary>A player has copied records from another machine over those of a machine that has played already.</summary>
    [Fact]
    public void TheSlotsShowWhatTheirRecordsHold()
    {
        Start();
        SaveSchool(0, true, "山の学校", 100, 777);
        SaveSchool(1, false, "海の学校", 0, 5);
        File.Copy(RecordFile(3), RecordFile(2), true);
        File.WriteAllBytes(RecordFile(3), []);

        Start();
        Assert.Equal([-1, 30201, -1, -1], Data.sysSave_.ints[6..10]);
        Assert.Equal("山の学校", Data.sysSave_.strs[AppData.SYSSAVES_SAVE2_NAME]);
        Assert.Equal("777", Data.sysSave_.strs[AppData.SYSSAVES_SAVE2_MONEY]);
    }

    /// <summary>The records across all schools come back from any save that can be read.</summary>
    [Theory]
    [InlineData(1, 1, "設定を初期化しました。\nセーブデータは無事です。")]
    [InlineData(2, 1, "設定と記録を初期化しました。\n一部のセーブデータは読めません。")]
    [InlineData(2, 2, "設定を初期化しました。\n一部のセーブデータは読めません。")]
    public void TheNoticeOfALostSystemRecordSaysWhatElseIsLost(int damagedRecords, int saves, string notice)
    {
        LoggedErrors.Expect("IllegalFile");
        Start();
        for (int slot = 0; slot < saves; slot++)
            SaveSchool(slot, false, "山の学校", 100, 777);
        for (int number = 0; number < damagedRecords; number++)
            File.WriteAllBytes(RecordFile(number), File.ReadAllBytes(RecordFile(number))[..^9]);

        Assert.False(Data.LoadSystem());
        Data.FollowSaves();
        Assert.Equal(notice, Data.startNotice_);
        // Where a slot looks empty, the next school would replace what lies there.
        Assert.Equal(damagedRecords, RecordNames().Count(static name => name.StartsWith("damaged-")));
    }

    /// <summary>Also with a damaged system record, which cannot be made anew.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void AFullDiskDoesNotKeepTheGameFromStarting(bool isDamaged)
    {
        LoggedErrors.Expect();
        Directory.CreateDirectory(RecordFolder);
        if (isDamaged)
            File.WriteAllBytes(RecordFile(0), new byte[300]);
        FillDisk();
        Start();
        Assert.IsType<TitleForm>(FormManager.GetInstance().GetForm(0));
        Assert.Equal(3, Data.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]);
        Assert.False(Data.TrySaveSystem());
    }

    [Fact]
    public void RecordsOfTheFirstVersionsAreTakenOver()
    {
        LoggedErrors.Expect("IllegalFile");
        Start();
        SaveSchool(0, false, "古い学校", 7, 42);
        Data.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL] = 5;
        byte[] game = RecordStore.ReadRecord(0, 1);
        MyConfig.OldKey();
        Data.SaveSystem();
        RecordStore.WriteRecord(0, 1, game);
        MyConfig.ResetKey();

        Start();
        Assert.Equal(5, Data.sysSave_.ints[AppData.SYSSAVEI_BGM_LEVEL]);
        Data.LoadGame(0);
        Assert.Equal("古い学校", Data.save_!.strs[AppData.SAVES_NAME]);
        Data.SaveGame();
        Assert.Equal(Data.save_.ToByteArray(), RecordStore.ReadRecord(0, 1));
        Assert.Equal(Data.sysSave_.ToByteArray(), RecordStore.ReadRecord(0, 0));
    }

    private void StartWithoutAutosave()
    {
        using (File.Open(RecordFile(3), FileMode.Open, FileAccess.ReadWrite, FileShare.None))
            Start();
    }

    private static string[] RecordNames() => [.. Directory.GetFiles(RecordFolder).Select(Path.GetFileName).Order()!];

    /// <summary>First start done, number of starts, version, advert shown.</summary>
    private static int[] Counters() => Data.sysSave_.ints[AppData.SYSSAVEI_FIRST_BOOT..];
}
