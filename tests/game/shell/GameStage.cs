using System.IO;
using System.Threading;
using Engine;
using form;
using main;
using Tests.Engine;
using Tests.game.sim;
using Xunit;

namespace Tests.game.shell;

/// <summary>Base of tests that play the real game: in an offscreen window on the hand-driven clock, with a data folder of their
/// own that outlives the game, so that it can be started again.</summary>
public abstract class GameStage : WindowTest
{
    private readonly string dataFolder_ = Device.DataFolder;
    private IApplication? game_;

    protected GameStage() : base(720, 986)
    {
        GameState.AtStart.Restore();
        // The language of the tests is a preference in the folder that is about to be replaced.
        JLocale.GetDefault();
        Device.DataFolder = Directory.CreateTempSubdirectory("foothill-game-").FullName;
    }

    protected static AppData Data => AppData.GetInstance();

    protected static FormBase? Top => FormManager.GetInstance().GetTopForm();

    protected static string RecordFolder => Path.Combine(Device.DataFolder, "files", "rs");

    protected static string RecordFile(int number) => Path.Combine(RecordFolder, $"{number:D4}");

    /// <summary>Starts the game anew and plays until the title shows, or the game has ended.</summary>
    protected void Start()
    {
        Run(static () => new main.Main());
        FramesUntil(static () => Host.IsQuitting || FormManager.GetInstance().GetDownForm() is TitleForm title && title.IsAlive());
    }

    /// <summary>Ends the last application and runs another one.</summary>
    protected void Run(Func<IApplication> start)
    {
        Leave();
        // Applications of other tests leave their list of languages, and a late worker of theirs its language.
        Language.Forget();
        game_ = start();
        Host.Add(game_);
    }

    /// <summary>Plays until the condition holds, however long workers take.</summary>
    protected static void Await(Func<bool> condition)
    {
        for (DateTime end = DateTime.UtcNow.AddSeconds(20); !condition(); Host.Frame())
        {
            Assert.True(DateTime.UtcNow < end, "still at " + Top);
            Thread.Sleep(1);
        }

        Frames(2);
    }

    /// <summary>From now on nothing can be written, as on a full disk.</summary>
    protected static void FillDisk() => FolderMedium.IsFull = true;

    /// <summary>Stores a school in a slot as the game does.</summary>
    protected static void SaveSchool(int slot, bool auto, string name, int day, long funds)
    {
        AppData.currentSaveSlot_ = slot;
        Data.NewGame(name);
        (GameForm.SchoolName, GameForm.TimeDay, GameForm.Shikin) = (name, day, funds);
        Data.SaveGame(auto);
    }

    public override void Dispose()
    {
        FolderMedium.IsFull = false;
        Leave();
        Directory.Delete(Device.DataFolder, true);
        Device.DataFolder = dataFolder_;
        base.Dispose();
    }

    private void Leave()
    {
        if (game_ is null)
            return;
        Host.Remove(game_);
        ProgramState.Forget();
        game_ = null;
    }
}
