using System.IO;
using System.Linq;
using Xunit;

namespace Tests.platform;

public sealed class RecordStoreTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public void Dispose() => folder_.Dispose();

    private string FileOf(string record) => $"{folder_.Path}/rs/{record}";

    [Fact]
    public void ARecordIsStoredWithItsCheckValueAndScrambled()
    {
        RecordStore.WriteRecord(0, 2, [1, 2, 3]);

        byte[] key = KeySettings.ToBytes(Settings.Current.Keys.Record);
        byte[] stored = File.ReadAllBytes(FileOf("0002"));
        for (int i = 0; i < stored.Length; i++)
            stored[i] ^= key[i];
        long check = CRC64.GetValue([1, 2, 3]);
        byte[] expected = [0, 0, 0, 0, (byte)(check >> 24), (byte)(check >> 16), (byte)(check >> 8), (byte)check, 1, 2, 3];
        Assert.Equal(expected, stored);
        Assert.Equal([1, 2, 3], RecordStore.ReadRecord(0, 2));
        Assert.Equal(11, RecordStore.OpenRecordStore(0).GetRecordSize(2));
    }

    [Fact]
    public void ADamagedRecordFailsAndAnEmptyOneHasNoData()
    {
        RecordStore.WriteRecord(0, 1, [1, 2, 3]);
        byte[] stored = File.ReadAllBytes(FileOf("0001"));
        stored[9] ^= 1;
        File.WriteAllBytes(FileOf("0001"), stored);
        Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
        File.WriteAllBytes(FileOf("0001"), stored[..5]);
        Assert.Throws<IllegalFileException>(() => RecordStore.ReadRecord(0, 1));
        File.WriteAllBytes(FileOf("0001"), []);
        Assert.Empty(RecordStore.ReadRecord(0, 1));
        Assert.Empty(RecordStore.ReadRecord(0, 4));
    }

    [Fact]
    public void CountingGoesByTheHighestNumberAndSkipsForeignFiles()
    {
        var saves = RecordStore.OpenRecordStore(0);
        Assert.Equal(0, saves.AddRecord(2048));
        Assert.Equal(1, saves.AddRecord([5]));
        foreach (string name in new[] { "0003", "1005", "0007 - Copy" })
            File.WriteAllBytes(FileOf(name), []);

        Assert.Equal(4, saves.GetNumRecords());
        Assert.Equal(6, RecordStore.OpenRecordStore(1).GetNumRecords());
        saves.RemoveLastRecord();
        Assert.Equal(2, saves.GetNumRecords());
        saves.RemoveAllRecord();
        Assert.Equal(["0007 - Copy", "1005"],
            Directory.GetFiles(folder_.Path + "/rs").Select(Path.GetFileName).Order(StringComparer.Ordinal));
    }

    [Fact]
    public void ARecordBeyondThreeDigitsCountsModuloAThousand()
    {
        RecordStore.WriteRecord(0, 1234, [1]);
        Assert.True(File.Exists(FileOf("01234")));
        Assert.Equal(235, RecordStore.OpenRecordStore(0).GetNumRecords());
    }

    [Fact]
    public void RegisteredArchivesServeStoreOne()
    {
        RecordStore.SetResourceFiles(["xls"]);
        var resources = RecordStore.OpenRecordStore(1);
        Assert.True(resources.ExistRecord(99));
        Assert.Equal(-1, resources.AddRecord([1]));
        Assert.Equal(0, resources.GetNumRecords());
        Assert.Throws<IndexOutOfRangeException>(() => resources.ReadRecord(1));
        resources.WriteRecord(0, new byte[] { 1 });
        Assert.Empty(Storage.Open(Storage.MEDIA_RECORDSTORE, true)!.GetFiles()!);
    }

    /// <summary>An empty record is what the first start leaves behind, so it must not win over a save.</summary>
    [Fact]
    public void SavesInThePreferencesBecomeFilesOnce()
    {
        var device = new DeviceRecorder();
        device.Preferences["0000"] = [1];
        device.Preferences["0001"] = [2];
        device.Preferences["0003"] = [3];
        device.Preferences["lang"] = [4];
        using (device.Open())
        {
            Storage.Write(Storage.MEDIA_RECORDSTORE, true, "0000", [9]);
            Storage.Write(Storage.MEDIA_RECORDSTORE, true, "0001", []);
            RecordStore.PreferencesToFile();
        }

        Assert.Equal([9], File.ReadAllBytes(FileOf("0000")));
        Assert.Equal([2], File.ReadAllBytes(FileOf("0001")));
        Assert.Equal([3], File.ReadAllBytes(FileOf("0003")));
        Assert.Equal(["lang"], device.Preferences.Keys);
    }

    /// <summary>A few rounds of what <c>tools/SaveTorture</c> does a thousand times.</summary>
    [Fact]
    public void AGameKilledWhileSavingKeepsTheOldSaveOrTheNewOne() => Assert.Equal(0, SaveTorture.Program.Main(["8"]));

    /// <summary>An unfinished file stays for a while, in case somebody is still writing it.</summary>
    [Fact]
    public void WhatAKilledGameLeftBehindIsTidiedAway()
    {
        Directory.CreateDirectory(folder_.Path + "/rs");
        foreach ((string name, int age) in new[] { (".0001.a.new", 2), (".0001.b.new", 0) })
        {
            File.WriteAllBytes(FileOf(name), [1]);
            File.SetLastWriteTimeUtc(FileOf(name), DateTime.UtcNow.AddHours(-age));
        }

        RecordStore.WriteRecord(0, 1, [1]);
        Assert.Equal((false, true), (File.Exists(FileOf(".0001.a.new")), File.Exists(FileOf(".0001.b.new"))));
        Assert.Equal(["0001"], Storage.Open(Storage.MEDIA_RECORDSTORE, false)!.GetFiles()!);
    }
}
