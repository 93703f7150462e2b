using System.Numerics;

namespace moriv.vanta.ui;

/// <content>Presses that come too soon for what they would meet: the player aimed at what was there before.</content>
public sealed partial class Canvas
{
    /// <summary>The second half of a double press follows within so many ms: of a click or tap, and of the select key.</summary>
    private const int DoublePressTime = 500, DoubleKeyTime = 300;

    /// <summary>So many ms after the press that ended a talk, the player has seen what lies behind it.</summary>
    public const int ReadingTime = 1500;

    /// <summary>So many pixels the mouse wanders while it clicks on through a talk without being aimed anew. Rows of a list lie further
    /// apart, also at twice the size of the view.</summary>
    private const int UnsteadyReach = 24;

    /// <summary>The select key presses far from every pointer.</summary>
    private static readonly Vector2 SelectKeyPlace = new(float.MinValue);

    /// <summary>Where the mouse, a finger or the select key pressed last, when, and over which screen.</summary>
    private (Vector2 Place, long Time, object? Screen) lastPress_;

    /// <summary>The key that was pressed last on the screen said "back".</summary>
    private bool wasBack_;

    /// <summary>The last press was the second half of a double press; the first half said "back".</summary>
    private bool isSecondHalf_, followsBack_;

    /// <summary>The second half of a double press means the screen at which the first half was aimed. Where that has opened or
    /// closed one, it means nothing, unless both press "back": so one leaves several windows. Where a press acts at once, whoever
    /// comes out of a talk has the time to read first. Another key or place is heard at any time.</summary>
    private bool IsSpent(Vector2 place, int reach)
    {
        FormBase? form = IApplication.GetCurrentApp().GetFormManager()?.GetTopForm();
        object? screen = form?.Screen;
        long now = JSystem.CurrentTimeMillis();
        bool isKey = place == SelectKeyPlace, isBehindTalk = lastPress_.Screen == FormBase.Talk;
        bool actsAtOnce = form is { ActsAtOnce: true };
        int rest = isKey ? DoubleKeyTime : DoublePressTime;
        if (isBehindTalk && actsAtOnce)
            (rest, reach) = (ReadingTime, Math.Max(reach, UnsteadyReach));
        // Through menus the select key leads as fast as it is pressed.
        else if (isKey && !isBehindTalk && !actsAtOnce)
            rest = 0;
        (isSecondHalf_, followsBack_) = (now - lastPress_.Time < rest && IsAtLastPress(place, reach), wasBack_);
        if (IsOvertaken())
            return true;
        lastPress_ = (place, now, screen);
        wasBack_ = false;
        return false;
    }

    /// <summary>Whether the first half of a double press has opened or closed a screen. Of a quick double click, the second half is
    /// heard just before that, and let go after it; a second tap always comes after it, since fingers are read later in the frame. A
    /// key or the right button beside it makes it a press of its own.</summary>
    private bool IsOvertaken() => isSecondHalf_ && lastPress_ != default && !(followsBack_ && FindBackKey() != 0)
        && !Equals(IApplication.GetCurrentApp().GetFormManager()?.GetTopForm()?.Screen, lastPress_.Screen);

    private bool IsAtLastPress(Vector2 place, int reach) => Vector2.Distance(place, lastPress_.Place) <= reach;
}
