using form;
using main;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim.clock;

/// <summary>What a frame of the game form does around its ticks.</summary>
public class FrameTests : SchoolStage
{
    public FrameTests()
    {
        NewSchool();
        SkipCeremony();
    }

    private static bool HasAutosave => Data.sysSave_.ints[AppData.SYSSAVEI_AUTO1_DATE] != -1;

    [Fact]
    public void TheFastSpeedRunsTwoTicksAFrameButOneAfterALongDrag()
    {
        Assert.Equal(1, TicksOfAFrame());
        Data.save_!.ints[AppData.SAVEI_GAME_SPEED] = 1;
        Assert.Equal(2, TicksOfAFrame());
        Game.touchSkip_ = true;
        Assert.Equal((1, 2), (TicksOfAFrame(), TicksOfAFrame()));
    }

    [Fact]
    public void TheAutosaveWaitsForTheEndOfWindowsAndBuilding()
    {
        Game.autoSave_ = true;
        PointerMode = 1;
        Game.Update();
        PointerMode = 0;
        ModeMenu = 1;
        Game.Update();
        Assert.False(HasAutosave);

        ModeMenu = 0;
        FramesUntil(() => HasAutosave);
        Assert.False(Game.autoSave_);
    }

    private static int TicksOfAFrame()
    {
        int before = Game.frame_;
        Frames(1);
        return Game.frame_ - before;
    }
}
