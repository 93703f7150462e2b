/*
 * Checks how the list of applications is read and which of two stored lists wins. A list is a date
 * followed by text, whose first line gives a code for each column and whose further lines describe
 * one application each. GetAppList chooses between the packaged list and an encoded one kept in
 * storage.
 */
using moriv.vanta.system.appli;
using Tests.platform;
using Xunit;

namespace Tests.service;

public sealed class AppListTests : IDisposable
{
    private readonly GameFolder folder_ = new();

    public void Dispose() => folder_.Dispose();

    [Fact]
    public void AColumnStandsWhereTheFirstLineSaysIt()
    {
        // The 7 stands under code 0 and becomes the Pid, "JA " under 1 is trimmed and put in lower
        // case, and a.b under 10 becomes the package.
        GameAppli app = Assert.Single(MorivBase.LoadAppList(List(5, "0,1,12,10\n7,JA ,-5,a.b"), out int date));
        Assert.Equal((5, 7, "ja", 0, "a.b", false), (date, app.Pid, app.Language, app.AndDate, app.AndPkg, app.IsReleaseIOS));
    }

    /// <summary>
    /// The faults are an empty last line, a column code of 50 and a row shorter than the header.
    /// </summary>
    [Theory]
    [InlineData("0\n7\n")]
    [InlineData("50\n7")]
    [InlineData("0,12\n7")]
    public void AListWithAFaultIsRefused(string text) =>
        Assert.ThrowsAny<Exception>(() => MorivBase.LoadAppList(List(5, text), out _));

    /// <summary>
    /// The packaged list has date 20, so an equal date keeps it and only 21 replaces it.
    /// </summary>
    [Theory]
    [InlineData(20, 1)]
    [InlineData(21, 2)]
    public void TheKeptListCountsOnlyWhenItIsNewer(int date, int pid)
    {
        System.IO.File.WriteAllBytes(folder_.Path + "/applist.txt", List(20, "0,12\n1,1\n9,-1"));
        AssetReader.Files = new PackagedFiles(folder_.Path);
        byte[] kept = List(date, "0,12\n2,1");
        // Encode changes the array in place, so what is written below is already encoded.
        Encrypter.Encode(kept);
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, "app/list.bin", kept);
        using var client = new TestClient();
        Storage.Write(Storage.MEDIA_DATAFOLDER, true, "app/list.bin", kept);
        Assert.Equal(pid, Assert.Single(client.GetAppList(true, true)).Pid);
    }

    private static byte[] List(int date, string text)
    {
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, date);
        StreamUtil.WriteString(stream, text);
        return stream.ToByteArray();
    }
}
