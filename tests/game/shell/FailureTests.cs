using System.IO;
using Engine;
using form;
using main;
using Tests.platform;
using Xunit;

namespace Tests.game.shell;

/// <summary>A failure ends the game with a message, never with a lost save.</summary>
public class FailureTests : GameStage
{
    [Fact]
    public void AFormThatFailsIsShownAndKeptInTheErrorLog()
    {
        LoggedErrors.Expect("broken");
        Start();
        SaveSchool(0, false, "山の学校", 0, 1);
        byte[] game = File.ReadAllBytes(RecordFile(1));
        Data.sysSave_.strs[AppData.SYSSAVES_ERROR] = new string('x', 1020);
        using var dialogs = new DialogScript(moriv.vanta.ui.Dialog.BUTTON_OK);
        FormManager.GetInstance().Push(new FailingForm());
        FramesUntil(static () => Host.IsQuitting);

        Assert.Contains("エラーが発生しました。", Assert.Single(dialogs.Asked).ToString());
        var stored = new Property();
        stored.Load(RecordStore.ReadRecord(0, 0));
        string log = stored.strs[AppData.SYSSAVES_ERROR];
        Assert.Equal(1024, log.Length);
        Assert.EndsWith("TitleForm:0\nFailingForm\n", log);
        Assert.Equal(game, File.ReadAllBytes(RecordFile(1)));
    }

    /// <summary>The player reads how far the start has come.</summary>
    [Fact]
    public void AMissingArchiveEndsTheStart() => WithArchives(["voruzeri.dat", "system.dat", "load.dat"], () =>
    {
        using var dialogs = new DialogScript(moriv.vanta.ui.Dialog.BUTTON_OK);
        Start();
        Assert.True(Host.IsQuitting);
        Assert.Contains("読み込みに失敗しました。6000", Assert.Single(dialogs.Asked).ToString());
    });

    [Fact]
    public void WhoClosesTheMessageOfAFailedStartWithPoundHeldGetsTheSupportForm() =>
        WithArchives(["voruzeri.dat", "system.dat", "load.dat", "com.dat"], () =>
        {
            Run(static () => new main.Main());
            FramesUntil(static () => Top is SubForm);
            Frames(20);
            Input.FeedKey('#', true);
            Frames(1);
            Press("Return");
            FramesUntil(static () => Top is SpForm);
            Input.FeedKey('#', false);
        });

    /// <summary>Plays a game that lacks all other archives.</summary>
    private static void WithArchives(string[] archives, Action play)
    {
        LoggedErrors.Expect();
        PackagedFiles before = AssetReader.Files;
        string folder = Directory.CreateTempSubdirectory("foothill-data-").FullName;
        try
        {
            foreach (string file in archives)
                File.Copy(Path.Combine(AppContext.BaseDirectory, "Data", file), Path.Combine(folder, file));
            AssetReader.Files = new PackagedFiles(folder);
            play();
        }
        finally
        {
            AssetReader.Files = before;
            Directory.Delete(folder, true);
        }
    }

    private sealed class FailingForm() : MyFormBase(AppData.FORMID_DEBUG)
    {
        public override bool Init() => true;

        public override bool Update() => throw new InvalidOperationException("broken");

        public override bool Finish() => true;

        public override string ToString() => "FailingForm";
    }
}
