using System.Numerics;

namespace moriv.vanta.ui;

/// <content>Double clicks of the mouse and double taps of a finger.</content>
public sealed partial class Canvas
{
    /// <summary>The second half follows within so many ms.</summary>
    private const int DoublePressTime = 500;

    /// <summary>Where the mouse or a finger pressed last, when, and over which screen.</summary>
    private (Vector2 Place, long Time, object? Screen) lastPress_;

    /// <summary>The key that was pressed last on the screen said "back".</summary>
    private bool wasBack_;

    /// <summary>The second half of a double press means the screen at which the first half was aimed. Where that has opened or
    /// closed one, it means nothing, unless both press "back": so one leaves several windows.</summary>
    private bool IsSpent(Vector2 place, int reach)
    {
        var screen = IApplication.GetCurrentApp().GetFormManager()?.GetTopForm()?.Screen;
        var now = JSystem.CurrentTimeMillis();
        if (now - lastPress_.Time < DoublePressTime && Vector2.Distance(place, lastPress_.Place) <= reach
            && !Equals(screen, lastPress_.Screen) && !(wasBack_ && FindBackKey() != 0))
            return true;
        lastPress_ = (place, now, screen);
        return false;
    }
}
