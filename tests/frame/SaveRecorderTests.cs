/*
 * Checks the lock, the reserved saves and the background save of SaveRecorder. Recorder notes each
 * save that the base class asks for and can be made to fail, and it opens SaveGame with a tree to
 * the tests. The lock belongs to a thread, so FreeForOthers tries it from a second one. The
 * automatic save needs frames that go on, which RunningGame provides from the test's own thread.
 */
using System.Threading;
using Tests.platform;
using Xunit;

namespace Tests.frame;

public sealed class SaveRecorderTests : IDisposable
{
    private readonly GameFolder folder_ = new();
    private readonly Recorder recorder_ = new();

    public void Dispose() => folder_.Dispose();

    private sealed class Recorder() : SaveRecorder(true)
    {
        public List<string> Saves { get; } = [];
        public Exception? Failure { get; set; }

        protected override void OnSaveGame(bool auto)
        {
            // The save is noted before it fails, so that a failed one is counted too.
            Saves.Add(auto ? "auto" : "manual");
            if (Failure is not null)
                throw Failure;
        }

        protected override void OnSaveSystem() => Saves.Add("system");

        public void Save(bool auto, Property tree, PackMethod pack, PostSaveMethod done) =>
            SaveGame(auto, tree, pack, null, done, null, null, false);
    }

    /// <summary>
    /// The owner could take the lock again at any time, so another thread has to try. If it still
    /// waits after 200 ms, the lock is held; it then takes its turn and gives it back as soon as
    /// the lock is free.
    /// </summary>
    private static bool FreeForOthers(SaveRecorder recorder)
    {
        var other = new Thread(() =>
        {
            recorder.Lock();
            recorder.Unlock();
        });
        other.Start();
        return other.Join(200);
    }

    [Fact]
    public void TheLockCountsItsOwnersTurns()
    {
        recorder_.Lock();
        recorder_.Lock();
        recorder_.Unlock();
        Assert.False(FreeForOthers(recorder_));
        recorder_.Unlock();
        Assert.True(FreeForOthers(recorder_));
        recorder_.Lock();
        recorder_.Lock();
        // With true, a single call gives back both turns at once.
        recorder_.Unlock(true);
        Assert.True(FreeForOthers(recorder_));
    }

    [Fact]
    public void AReservedSaveRunsOnceWhenTheFrameLetsGoAndNeverBreaksIt()
    {
        LoggedErrors.Expect("disk full");
        recorder_.SaveGame(true, false);
        recorder_.SaveGame(false, false);
        Assert.Empty(recorder_.Saves);
        recorder_.Failure = new InvalidOperationException("disk full");
        recorder_.Lock();
        // Both reserved saves fail, yet neither call throws. After the two calls each save has run
        // once, the manual one first, so a failed save is not reserved again.
        recorder_.Unlock(true);
        recorder_.Unlock(true);
        Assert.Equal(["manual", "auto"], recorder_.Saves);
        // A save that is asked for directly does pass its failure on to the caller, and the lock
        // is free afterwards.
        Assert.Throws<InvalidOperationException>(() => recorder_.SaveGame());
        Assert.True(FreeForOthers(recorder_));
    }

    /// <summary>The background thread waits for the ends of updates, so the frames have to go on meanwhile.</summary>
    [Fact]
    public void AnAutomaticSaveWorksBesideTheFramesAndOneByHandStopsIt()
    {
        using var game = new RunningGame();
        var tree = new Property([], [5], null, null, new byte[]?[2]);
        byte[]? saved = null;
        recorder_.Save(true, tree, id => [(byte)id], bytes => saved = bytes);
        // The save ends on its own thread, so frames run until the bytes are there, 2000 at most.
        for (int frame = 0; frame < 2000 && saved is null; frame++)
            game.Frame();
        var copy = new Property();
        copy.Load(saved!);
        Assert.Equal((5, 1), (copy.ints[0], copy.bins[1]![0]));
        // The packed blocks go into a copy, and the blocks of the source stay empty.
        Assert.Null(tree.bins[1]);

        int packs = 0;
        // This save can't finish, as its pack always throws. If its end were reached, packs would
        // become -1 and the count below would be wrong.
        recorder_.Save(true, tree, id => throw new InvalidOperationException("still changing"), _ => packs = -1);
        recorder_.Save(false, tree, id => [(byte)packs++], bytes => saved = bytes);
        // No frame ran since the call, so a save by hand is done when it returns. It packed each
        // of the two blocks once.
        Assert.Equal(2, packs);
        Assert.False(recorder_.IsAutoSaving());
        Assert.Null(tree.bins[1]);
    }

    /// <summary>An application with one form, whose frames the test runs by hand.</summary>
    private sealed class RunningGame : IApplication, IDisposable
    {
        private readonly FormManagerBase manager_ = new();

        public RunningGame()
        {
            Init(this);
            HostFocused(true);
            manager_.Push(new FormBase(1));
            Frame();
            Frame();
        }

        public override FormManagerBase? GetFormManager() => manager_;

        public void Frame()
        {
            manager_.Execute();
            // The pause leaves the saving thread time between two frames.
            Thread.Sleep(1);
        }

        public void Dispose() => Init(null!);

        protected override void OnUpdate()
        {
        }

        protected override void OnDraw()
        {
        }
    }
}
