/*
 * Saves, lists and fetches records through LarkinData and Cloud against the test server, and
 * checks the paths, text replacement and digests that belong to the same edition. LogIn or Begin
 * comes first where a test needs a connection or the game's files. Requests are then queued, and
 * Await, AwaitReply or Pass lets the game run until the answer is in. Answers and LoggedErrors
 * collect what came of it, so that a test can tell a refusal from a success.
 */
using System.IO;
using System.Linq;
using System.Threading.Tasks;
using online;
using OnlineServer;
using qvm;
using Xunit;
using static Tests.online.OnlineEdition;

namespace Tests.online;

public sealed class CloudTests : ServerTest
{
    [Fact]
    public void EachSaveGoesUpUnderItsOwnNameWhateverBecomesOfTheOthers()
    {
        LogIn();
        // The first request is lost with the connection, and the server refuses the name of the second.
        Server.Options.Faults[Opcode.Put] = Fault.HangUp;
        LarkinData.SaveData([1], 0, 10, "", "lost");
        // The connection has to be broken before the fault is cleared, or the first save would go
        // up as well.
        Await(() => !Connection.Connected);
        Server.Options.Faults.Clear();
        // This save and the next two are made while there is no connection. They wait and go out
        // after the reconnection.
        LarkinData.SaveDataToOss([2], "../up", 20, "", "refused");
        // The backslash is taken out of the name, which becomes third, and index 6 is listed as
        // slot 7.
        LarkinData.SaveData([3], 6, 30, "", @"th\bird");
        LarkinData.SaveData([4], 11, 40, "", "fourth");
        Pass(5);
        FramesUntil(() => Connection.Connected);
        // What waits follows the reconnection at the next step, so the server is given its second to answer.
        Connection.StartSend();
        FramesUntil(() =>
        {
            Connection.StartReceive();
            return Connection.HasEnterGS && Answers.Contains("Reconnect: 10000");
        });
        // The two good endings are those of third and fourth, since the refused name gets none.
        Await(() => Answers.Count(answer => answer == "PutEnded: 10000") == 2);

        Assert.Equal([("third", 7, 30L, (byte)3), ("fourth", 12, 40L, (byte)4)],
            ListSlots().Select(slot => (slot.name, slot.slotSite, slot.gold, Download(slot)!.Single())));
    }

    [Fact]
    public void AnUploadThatNeverEndedLendsTheNextOneNothing()
    {
        LogIn();
        AwaitReply<GS2C_OSS_Notify_End_Res>(() => LarkinData.SaveDataToOss([1], "slot", 10, "", "first"));
        // The number is kept to show that a later save to the same slot replaces the entry and
        // does not add one.
        int id = Assert.Single(ListSlots()).operatId;
        // Leave is given, but no content follows.
        AwaitReply<GS2C_OSS_Put_Bucket_Res>(() => NetSender.Instance.RequestSaveScord("abandoned", "slot", 20, ""));
        AwaitReply<GS2C_OSS_Notify_End_Res>(() => LarkinData.SaveDataToOss([3], "slot", 30, "", "third"));

        // The third save has to bring its own name, gold and digest, so neither "abandoned" nor 20
        // may turn up. CheckMD5 gives 0 here because the recorded digest fits the content.
        ScordStru slot = Assert.Single(ListSlots());
        Assert.Equal((id, "third", 30L, 0), (slot.operatId, slot.name, slot.gold, LarkinData.CheckMD5("slot", Download(slot))));
    }

    [Fact]
    public void AKeyOpensOnlyWhatItWasGivenFor()
    {
        LoggedErrors.Expect("oss save service Exception");
        LogIn();
        AwaitReply<GS2C_OSS_Notify_End_Res>(() => LarkinData.SaveData([1], 0, 10, "", "first"));
        ScordStru slot = Assert.Single(ListSlots());

        GS2C_OSS_Get_Bucket_Key_Res.UserBucketKey readKey = GameDataManager.GetServerData<GS2C_OSS_Get_Bucket_Key_Res>()!
            .userBucketKeys.Single(key => key.keyType == 1);
        // The reading key is put where uploads take theirs from, so the second save is refused.
        // Its end is still answered, but the slot keeps the first name and content.
        Cloud.UpdateUpLoadOssStru(readKey.accessKeyId, readKey.accessKeySecret, readKey.securityToken);
        AwaitReply<GS2C_OSS_Notify_End_Res>(() => LarkinData.SaveData([2], 0, 20, "", "second"));
        Assert.Equal("first", Assert.Single(ListSlots()).name);
        Assert.Equal([1], Download(slot));

        // This file lies in the folder of player 1. The second key begins with the player's own
        // folder and climbs out of it, so a check of the beginning alone would let it through.
        global::Engine.AtomicFile.Write(Path.Combine(ServerFolder, "cloud", "saves", "1", "theirs"), [9]);
        foreach (string key in new[] { "1/theirs", LarkinPlayerData.Current.PlayerID + "/../1/theirs" })
        {
            // The refused upload has been logged already, so a new error is told by the count.
            int errors = LoggedErrors.SoFar.Length;
            Cloud.UpdateScordDic(9, key, "saves", 0, "", "", "");
            Cloud.DownLoadFromOss(9);
            Await(() => LoggedErrors.SoFar.Length > errors);
        }

        Assert.Null(LarkinData.LoadDataFromLocal("theirs"));
    }

    /// <summary>
    /// On Windows neither case nor a trailing dot makes another file, a backslash separates
    /// folders, and nul is a device even with an extension. The last row has no name behind the
    /// slash.
    /// </summary>
    [Theory]
    [InlineData("a/configure.set")]
    [InlineData("a/CONFIGURE.SET.")]
    [InlineData(@"a/..\device.id")]
    [InlineData("a/..")]
    [InlineData("a/rs")]
    [InlineData("a/nul.txt")]
    [InlineData("a/")]
    public void ANameFromTheServerTouchesNoFileOfTheGame(string key)
    {
        Begin();
        string name = PathKit.getFileName(key);
        // Deletion takes its name from the key as well, so it is tried before saving and loading.
        Cloud.UpdateScordDic(1, key, "saves", 0, "", "", "");
        Cloud.DelOneScore(1);
        Assert.Throws<IOException>(() => LarkinData.SaveDataToLocal([1], name));
        Assert.Null(LarkinData.LoadDataFromLocal(name));
        // Fifteen lines mean that the settings file was neither deleted nor overwritten.
        Assert.Equal(15, File.ReadAllLines(PathKit.RESROOT + "configure.set").Length);
    }

    [Fact]
    public void KeysAreAskedForAfterTwentyMinutesButDoNotPileUp()
    {
        Settings.Current.Online.Mode = OnlineMode.Off;
        // Twenty minutes are 1200 seconds: there is nothing at 1199 and one request at 1249.
        // Without a connection it stays unsent, and the seconds past the limit must not add
        // another.
        Pass(1199);
        Assert.Equal(0, Connection.CountUnsent(PacketOpcode.C2GS_OSS_GET_BUCKET_KEY_REQ));
        Pass(50);
        Assert.Equal((1, false), (Connection.CountUnsent(PacketOpcode.C2GS_OSS_GET_BUCKET_KEY_REQ), Connection.IsValidate()));
        // While the request waits, a further second and the back button may not allocate a byte.
        Assert.Equal(0, Garbage.Of(() =>
        {
            Pass(1);
            TalkingDataGA.QX_OnBackButton();
        }));
    }

    [Fact]
    public void TheDevelopersGetAllRecordsAndTheTextTables()
    {
        RecordStore.OpenRecordStore(0).AddRecord([7, 8]);
        RecordStore.OpenRecordStore(0).AddRecord(0);
        using var web = new Tests.platform.LocalServer(_ => "OK"u8.ToArray());
        LarkinData.SendGaojiZhangHaoUrl = web.Url + "upload.php?";
        Task export = LarkinData.SaveBinByteToLocalServer();
        Await(() => export.IsCompleted);
        (string Method, string Address, byte[] Body) request = Assert.Single(web.Requests);
        Assert.Matches(@"^/upload.php\?file=foothill-\w+_\d{4}_\d\d_\d\d_\d\d&index=0&date=\(\d{4}\.\d\d\.\d\d_\d\d\)",
            request.Address);
        // The last four bytes of the body are left out of the comparison.
        Assert.Equal([.. "save0"u8, 2, 0xFF, 0, 0, 0, 2, 7, 8, 0, 0, 0, 0], request.Body[..^4]);

        string data = Path.Combine(Folder, "Data");
        // In the list an empty line and a missing file stand before b.txt, and b.txt is not saved.
        // The list does not name manual.txt, which comes from SaveFixedXLS.
        global::Engine.AtomicFile.Write(Path.Combine(data, "xls.dat"), DataBuilder.Pack.ArchiveWriter.Write(
            [new("scr.inf", "a.txt\n\nmissing.txt\nb.txt"u8.ToArray()), new("a.txt", [1]), new("b.txt", [2]),
                new("manual.txt", [3])]));
        AssetReader.Files = new PackagedFiles(data);
        RecordStore.SetResourceFiles(["xls"]);
        LarkinData.SaveListedXLS();
        LarkinData.SaveFixedXLS();
        RecordStore.SetResourceFiles(null);
        Assert.Equal([[1], null, [3]], new[] { "a.txt", "b.txt", "manual.txt" }.Select(LarkinData.LoadDataFromLocal));
    }

    /// <summary>
    /// A whole text matches whatever spaces surround it and gives the new text as written, with no
    /// further step. Otherwise the trimmed words are replaced row by row, so 山 becomes 海 and that
    /// becomes 湖. The row with a blank "from" does nothing.
    /// </summary>
    [Theory]
    [InlineData(" 山 ", " 海 ")]
    [InlineData("山の川", "湖の川")]
    public void AWholeTextOrItsWordsAreReplaced(string text, string replaced)
    {
        Package("Config/changegaoji.xml", """<Rows><R from="山 " to=" 海 "/><R from="海" to="湖"/><R from=" " to="x"/></Rows>""");
        // The table has to be in place before the restart, which makes the game read it.
        Restart();
        Assert.Equal(replaced, LarkinGaojiChange.GetChangeToStr(text));
    }

    [Theory]
    [InlineData(OnlinePlatform.Android, "{shipped}/a.vanta3d", "file://{own}a.vanta3d")]
    [InlineData(OnlinePlatform.Windows, "file://{shipped}/a.vanta3d", "file://{shipped}/cache/a.vanta3d")]
    [InlineData(OnlinePlatform.MacOS, "", "file://.vanta3d")]
    public void PathsFollowTheMachine(OnlinePlatform platform, string shipped, string own)
    {
        GameSystemInfo.Platform = platform;
        Assert.Equal(new[] { shipped, own }.Select(path =>
            path.Replace("{shipped}", GameSystemInfo.DataPath).Replace("{own}", PathKit.RESROOT)),
            [PathKit.GetStreamingAssetsPath("a"), PathKit.GetURLPath("a", true, true)]);
    }

    /// <summary>The cipher's answer is that of OpenSSL.</summary>
    [Fact]
    public void DigestsAndTheCipherHaveThePublishersForms() => Assert.Equal(
        ["1B2M2Y8AsgTpgAmY7PhCfg==", "", "D41D8CD98F00B204E9800998ECF8427E",
            "d41d8cd98f00b204e9800998ecf8427e", "F3D77BCD046A5779"],
        [DataHelper.GetMD5HashFromByteArry([]), DataHelper.GetMD5HashFromByteArry(null), DataHelper.GetMD5HashFromString(""),
            DataHelper.GetMD5Hash([]), DataHelper.Encrypt("school", "abcdefgh")]);
}
