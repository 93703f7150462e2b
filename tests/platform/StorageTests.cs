using System.IO;
using Xunit;

namespace Tests.platform;

public sealed class StorageTests : IDisposable
{
    private const int Files = Storage.MEDIA_DATAFOLDER;
    private const int Records = Storage.MEDIA_RECORDSTORE;

    private readonly GameFolder folder_ = new();

    public void Dispose() => folder_.Dispose();

    [Fact]
    public void AFileLivesBelowItsMediumUntilItIsDeleted()
    {
        Storage.Write(Files, true, "lineup/banner.gif", [1, 2, 3]);

        Assert.Equal([1, 2, 3], File.ReadAllBytes(folder_.Path + "/files/lineup/banner.png"));
        Assert.Equal([1, 2, 3], Storage.Read(Files, true, "lineup/banner.gif"));
        Assert.Equal(["lineup/banner.png"], Storage.Open(Files, true)!.GetFiles()!);
        Assert.Equal(3, Storage.Open(Files, true)!.GetSize("lineup/banner.gif"));
        Assert.False(Storage.Exists(Records, "lineup/banner.gif"));

        Storage.Delete(Files, "lineup/banner.gif");
        Assert.Null(Storage.Read(Files, true, "lineup/banner.gif"));
        Assert.True(Storage.Exists(Files, "lineup/"));
        Storage.Delete(Files, "lineup/");
        Assert.False(Storage.Exists(Files, "lineup/"));
    }

    [Fact]
    public void WhatIsMissingIsNoFailure()
    {
        Storage records = Storage.Open(Records, true)!;
        Assert.Empty(records.GetFiles()!);
        Assert.Null(records.Read("0000"));
        Assert.Equal(-1, records.GetSize("0000"));
        records.Delete("0000");
        records.Delete("old/");
    }

    /// <summary>The empty name stands for the medium's whole folder, and some names carry texts from a server.</summary>
    [Theory]
    [InlineData("")]
    [InlineData("../other")]
    [InlineData("a/../../other")]
    [InlineData("../")]
    [InlineData("a/../")]
    public void NoNameReachesOutOfItsMedium(string name)
    {
        File.WriteAllText(folder_.Path + "/other", "");
        Storage.Write(Records, true, "0000", [1]);

        Assert.False(Storage.Exists(Records, name));
        Assert.Null(Storage.Read(Records, true, name));
        Storage.Delete(Records, name);
        if (name.Length == 0)
            Storage.Write(Records, true, name, [2]);
        else
            Assert.Throws<IOException>(() => Storage.Write(Records, true, name, [2]));

        Assert.Equal("", File.ReadAllText(folder_.Path + "/other"));
        Assert.Equal([1], Storage.Read(Records, true, "0000"));
    }

    [Fact]
    public void ANameWithAColonIsACompletePath()
    {
        // On Windows every complete path has one.
        string path = folder_.Path + (OperatingSystem.IsWindows() ? "/elsewhere/a.bin" : "/c:elsewhere/a.bin");
        Storage.Write(Files, true, path, [7]);
        Assert.Equal([7], File.ReadAllBytes(path));
        Assert.Equal(1, Storage.Open(Files, true)!.GetSize(path));
        Storage.Delete(Files, path);
        Assert.False(File.Exists(path));
    }

    [Fact]
    public void TheHeapKeepsTheOrderOfTheFirstWrites()
    {
        Storage heap = Storage.Open(Storage.MEDIA_HEAP, false)!;
        heap.Write("a", [1]);
        heap.Write("b", null);
        heap.Write("a", [2, 3]);
        Assert.Equal(["a", "b"], heap.GetFiles()!);
        Assert.Equal(2, heap.GetSize("a"));
        Assert.Equal(-1, heap.GetSize("b"));
        heap.Delete("a");
        Assert.Equal(["b"], heap.GetFiles()!);
        heap.Delete("b");
    }

    [Fact]
    public void OnlyTheFourMediaOpen()
    {
        Assert.Null(Storage.Open(Storage.MEDIA_MEMORY, false));
        Assert.Null(Storage.Open(5, false));
        Assert.Throws<IOException>(() => Storage.Read(5, false, "a"));
        moriv.common.cfg.Config.USE_HEAP_STORAGE = false;
        try
        {
            Assert.Equal("media not found", Assert.Throws<IOException>(() => Storage.Open(Storage.MEDIA_HEAP, false)).Message);
        }
        finally
        {
            moriv.common.cfg.Config.USE_HEAP_STORAGE = true;
        }
    }

    [Theory]
    [InlineData("/storage/emulated/0/Android/data/appid/files", true, "data/data/appid/")]
    [InlineData("/home/player/school", false, "/home/player/school/")]
    [InlineData("/home/player/school/", false, "/home/player/school/")]
    public void TheFoldersLieInThePhonesPrivateFolderOrInTheDataPath(string dataPath, bool phone, string expected) =>
        Assert.Equal(expected, MediaFolders.Base(dataPath, phone));

    [Theory]
    [InlineData("SAVE0001.DAT", true)]
    [InlineData("A", true)]
    [InlineData("A.", true)]
    [InlineData("", false)]
    [InlineData("ABCDEFGHI", false)]
    [InlineData(".DAT", false)]
    [InlineData("SAVE.DATA", false)]
    public void ANameHasUpToEightLettersAndThreeAfterADot(string name, bool accepted) => Assert.Equal(accepted, Storage._filenameCheck(name));
}
