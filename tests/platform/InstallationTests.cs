using System.IO;
using System.Text;
using DataBuilder.Pack;
using Engine;
using Xunit;

namespace Tests.platform;

/// <summary>What is looked at before the game starts: its own files, and the folder of its saves.</summary>
public sealed class InstallationTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public InstallationTests()
    {
        var files = new Dictionary<string, byte[]> { ["map.dat"] = [1, 2, 3, 4], ["sound/bgm00.ogg"] = [5, 6, 7, 8] };
        Contents.Add(files);
        Directory.CreateDirectory(PathOf("sound"));
        foreach ((string name, byte[] bytes) in files)
            File.WriteAllBytes(PathOf(name), bytes);
        AssetReader.Files = new PackagedFiles(folder_.Path);
    }

    public void Dispose() => folder_.Dispose();

    [Theory]
    [InlineData("map.dat", true)]
    [InlineData("contents.txt", true)]
    [InlineData("sound/bgm00.ogg", false)]
    public void ADamagedFileStopsTheStartOrIsDoneWithout(string name, bool stops)
    {
        Assert.Null(Installation.Check());
        byte[] whole = File.ReadAllBytes(PathOf(name));
        foreach (byte[]? damaged in new[] { whole[..(whole.Length / 2)], Encoding.ASCII.GetBytes("junk"), null })
        {
            if (damaged is null)
                File.Delete(PathOf(name));
            else
                File.WriteAllBytes(PathOf(name), damaged);
            Assert.Equal(stops ? PathOf(name) : null, Installation.Check());
            Assert.True(stops || AssetReader.GetData(name) is null);
        }
    }

    [Fact]
    public void OneGameAtATimeHasTheSaves()
    {
        using (FolderClaim.Take(PathOf("saves")))
            Assert.Throws<FolderInUseException>(() => FolderClaim.Take(PathOf("saves")));
        FolderClaim.Take(PathOf("saves"))!.Dispose();

        Assert.Throws<UnauthorizedAccessException>(() => FolderClaim.Take(PathOf("map.dat/saves")));
    }

    /// <summary>A whole folder of saves that was copied from a read-only place, with its last claim.</summary>
    [Fact]
    public void WhatWasCopiedMayBeReadOnly()
    {
        FolderClaim.Take(PathOf("saves"))!.Dispose();
        Directory.CreateDirectory(PathOf("saves/files"));
        string[] copied = [PathOf("saves/lock"), PathOf("saves/files"), PathOf("saves")];
        foreach (string path in copied)
            File.SetAttributes(path, File.GetAttributes(path) | FileAttributes.ReadOnly);
        FolderClaim.Take(PathOf("saves"))!.Dispose();
        // An administrator could have written there all the same.
        Assert.All(copied, path => Assert.False(File.GetAttributes(path).HasFlag(FileAttributes.ReadOnly)));
    }

    private string PathOf(string name) => Path.GetFullPath(Path.Combine(folder_.Path, name));
}
