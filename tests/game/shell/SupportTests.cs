using System.Linq;
using System.Text;
using form;
using main;
using Tests.platform;
using Xunit;

namespace Tests.game.shell;

/// <summary>Saves on their way to the makers, and back in the developer's builds.</summary>
public class SupportTests : FormStage
{
    private readonly string? url_ = Config.URL_SP;

    public override void Dispose()
    {
        Config.URL_SP = url_;
        Config.DEBUG = false;
        base.Dispose();
    }

    [Theory]
    [InlineData(0, "info 0 0")]
    [InlineData(51200, "info 0 0|save 0 51200")]
    [InlineData(51201, "info 0 0|save 0 51200|save 1 1")]
    public void DataGoesInPieces(int size, string steps) => Assert.Equal(steps,
        string.Join('|',
            SupportUpload.MakeSteps("", new byte[size]).Select(step => $"{step.Name} {step.Index} {step.Data.Length}")));

    /// <summary>The second request fails once. The player tries again, and nothing is sent twice.</summary>
    [Fact]
    public void AFailedUploadGoesOnWhereItStopped()
    {
        var asked = new List<string>();
        using var server = new LocalServer(address =>
        {
            int from = address.IndexOf("&file", StringComparison.Ordinal);
            int to = address.IndexOf("&date", StringComparison.Ordinal);
            asked.Add(address[from..to]);
            return asked.Count == 2 ? null : "OK\n"u8.ToArray();
        });
        using var dialogs = new DialogScript(Dialog.BUTTON_YES, Dialog.BUTTON_YES, Dialog.BUTTON_OK);
        Prepare(server);
        SaveSchool(0, false, "山の学校", 100, 777);
        Data.sysSave_.strs[AppData.SYSSAVES_ERROR] = "an old error";

        SpForm form = Open();
        // The lower line of the save by hand.
        Tap(120, 110);
        FramesUntil(() => !form.IsAlive());
        Assert.Equal(["&file=info&index=0", "&file=save&index=0", "&file=save&index=0"], asked);
        Assert.Equal("", Data.sysSave_.strs[AppData.SYSSAVES_ERROR]);

        string info = Encoding.UTF8.GetString(server.Requests[0].Body);
        Assert.Contains($"\nver{AppData.APPLI_VERSION}\nerr=an old error\nsave1", info);
        byte[] record = RecordStore.ReadRecord(0, 1);
        byte[] sent = server.Requests[2].Body;
        Assert.Equal("save0\u0002\0"u8.ToArray(), sent[..7]);
        Assert.Equal(record, sent[11..(11 + record.Length)]);
    }

    /// <summary>Damaged data must not take the place of a school.</summary>
    [Theory]
    [InlineData(false, "海の学校")]
    [InlineData(true, "山の学校")]
    public void ReceivedSavesAreReadBeforeTheyReplaceAnything(bool isDamaged, string school)
    {
        byte[] blob = [];
        using var server = new LocalServer(address => address.Contains("size=1")
            ? Encoding.UTF8.GetBytes(blob.Length.ToString())
            : blob);
        using var dialogs = new DialogScript(Dialog.BUTTON_YES, Dialog.BUTTON_OK);
        Prepare(server);
        SaveSchool(0, false, "海の学校", 100, 777);
        byte[] record = RecordStore.ReadRecord(0, 1);
        blob = [.. "save0\u0002\0"u8, 0, 0, (byte)(record.Length >> 8), (byte)record.Length, .. record];
        if (isDamaged)
            blob = blob[..^9];
        SaveSchool(0, false, "山の学校", 100, 777);

        Config.DEBUG = true;
        SpForm form = Open();
        Press("Up");
        Press("Return");
        FramesUntil(() => dialogs.Asked.OfType<DialogQuestion>().Count() == 2);
        Frames(3);
        Assert.Equal(isDamaged, form.IsAlive());
        Data.LoadGame(0);
        Assert.Equal(school, Data.save_!.strs[AppData.SAVES_NAME]);
        Assert.Equal(school, Data.sysSave_.strs[AppData.SYSSAVES_SAVE1_NAME]);
    }

    private void Prepare(LocalServer server)
    {
        Show();
        for (int i = 0; i < 5; i++)
            RecordStore.OpenRecordStore(0).AddRecord(0);
        Config.URL_SP = server.Url + "save.php?";
    }

    private static SpForm Open()
    {
        var form = new SpForm();
        FormManager.GetInstance().Push(form);
        Frames(3);
        return form;
    }
}
