/*
 * Checks how SaveSnapshot copies a tree and packs its blocks while a game may go on changing them.
 * Everything runs on one thread: Game stands in for the frame, and the pack callbacks start its
 * updates themselves, so the same changes come at the same moments in each run. An update raises
 * UpdateStartTime unless the frame is held, and that is the only trace it leaves in the gate.
 */
using System.Linq;
using Xunit;

namespace Tests.frame;

public sealed class SaveSnapshotTests
{
    /// <summary>A game whose updates start whenever the test says so, but never while the frame is held.</summary>
    private sealed class Game : IFrameGate
    {
        private bool held_;

        public bool IsBreak { get; set; }
        public long UpdateStartTime { get; private set; }
        public int Holds { get; private set; }

        public bool Update()
        {
            if (!held_)
                UpdateStartTime++;
            return !held_;
        }

        public bool WaitForUpdate() => true;

        public void Hold() => held_ = true;

        public long Release()
        {
            held_ = false;
            Holds++;
            // A fixed time, which the report shows as the 3 ms of the lock.
            return 3;
        }
    }

    private static Property Tree() => new([], [7], null, ["name"], new byte[]?[3]);

    [Fact]
    public void AQuietGameIsCopiedInOnePass()
    {
        int packs = 0;
        var snapshot = new SaveSnapshot(Tree(), id =>
        {
            packs++;
            return [(byte)id];
        }, null, null, new Game());
        Property tree = snapshot.Take()!;
        Assert.Equal([0, 1, 2], tree.bins.Select(block => (int)block![0]));
        Assert.Equal((7, "name", 1, 3), (tree.ints[0], tree.strs[0], snapshot.TryCount, packs));
    }

    [Fact]
    public void ABlockThatKeepsChangingIsPackedWhileTheFrameIsHeld()
    {
        var game = new Game();
        Property source = Tree();
        byte restless = 0;
        var snapshot = new SaveSnapshot(source, id =>
        {
            // Update comes first in the condition, so an update starts during the packing of each
            // block, but only block 1 changes with it. Once the frame is held, Update returns
            // false and the block rests.
            if (game.Update() && id == 1)
            {
                restless++;
                source.ints[0] = restless;
            }

            return [id == 1 ? restless : (byte)id];
        }, null, null, game);

        Property tree = snapshot.Take()!;
        Assert.Equal((2, 1), (snapshot.TryCount, game.Holds));
        Assert.Equal([1], snapshot.MissedBlocks);
        // The number and block 1 change together, so equal values show that both were copied from
        // the same moment.
        Assert.Equal(tree.ints[0], tree.bins[1]![0]);
        Assert.Equal("try : 2\npack : 5 ms\ntotal : 9 ms\nmiss : 1\nlock : 3 / 3 ms", snapshot.Report(5, 9));
    }

    [Fact]
    public void ABlockThatCannotBePackedFailsTheSnapshotAndABreakGivesItUp()
    {
        var game = new Game();
        Assert.Equal("serialize failure (full syncro)", Assert.Throws<InvalidOperationException>(() =>
            new SaveSnapshot(Tree(), id =>
            {
                game.Update();
                // A null from the callback means that the block could not be packed. For block 2
                // it is null even with the frame held, so Take throws.
                return id == 2 ? null : [];
            }, null, null, game).Take()).Message);
        // A break is no failure: Take returns null instead of throwing.
        Assert.Null(new SaveSnapshot(Tree(), _ =>
        {
            game.IsBreak = true;
            return [];
        }, null, null, game).Take());
    }
}
