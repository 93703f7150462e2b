namespace form;

/// <summary>Keys and touches on the campus.</summary>
public partial class GameForm
{
    /// <summary>What a pinch has added up to.</summary>
    public int pinchScaleValue_;

    /// <summary>The camera was dragged far: the next frame runs one tick only.</summary>
    public bool touchSkip_;

    [Pending("the keys of the campus and the build mode")]
    public void RunKey()
    {
    }

    [Pending("taps, drags and pinches on the campus")]
    public override bool OnTouchEvent(TouchEvent e) => true;
}
