using form;
using Tests.game.shell;
using Xunit;
using static form.GameForm;

namespace Tests.game.sim;

/// <summary>Base of tests that play a school in the real game.</summary>
public abstract class SchoolStage : GameStage
{
    protected static GameForm Game => Data.frmGame_;

    /// <summary>Starts the game and founds a school: <see cref="Found"/>.</summary>
    protected void NewSchool(int map = 0, int seed = 1)
    {
        Start();
        Found(map, seed);
    }

    /// <summary>Lets the school run until the condition holds, and answers every window on the way by keys.</summary>
    protected static void PlayUntil(Func<bool> condition, int mostSteps = 200000)
    {
        for (int step = 0; !condition(); step++)
        {
            Assert.True(step < mostSteps, $"still in week {TimeDay} at {GakuenDayTimeNow}, window {ModeForm}");
            if (IsWindowOpen || Top is not GameForm)
                Press("Return");
            else
                Ticks(1);
        }
    }
}
