using Xunit;

namespace Tests.frame;

/// <summary>What the touch areas of the screen hear of a pointer.</summary>
public class SurfaceTests
{
    /// <summary>Areas by the name of a layout. Area 1 is 100 wide; area 2 lies beside it or over it.</summary>
    private static readonly Dictionary<string, Action<TouchScene.Surface, TouchScene.Surface>> Layouts = new()
    {
        ["beside"]   = (lower, _) => { lower.Area(1, 0, 0, 100, 100); lower.Area(2, 100, 0, 100, 100); },
        ["over"]     = (lower, _) => { lower.Area(1, 0, 0, 100, 100); lower.Area(2, 0, 0, 100, 100); },
        ["surfaces"] = (lower, upper) => { upper.Area(2, 0, 0, 100, 100); lower.Area(1, 0, 0, 100, 100); },
        ["top"]      = (lower, upper) =>
        {
            upper.Area(2, 0, 0, 100, 100, TouchOption.Create(TouchOption.FLAG_MAX_PRIORITY));
            lower.Area(1, 0, 0, 100, 100, TouchOption.Create(TouchOption.FLAG_TOP_PRIORITY));
        },
        ["through"]  = (lower, upper) =>
        {
            upper.Area(2, 0, 0, 100, 100, TouchOption.Create(TouchOption.FLAG_THROUGH));
            lower.Area(1, 0, 0, 100, 100);
        },
        ["same id"]  = (lower, _) =>
        {
            lower.Area(1, 0, 0, 100, 100);
            lower.Area(2, 100, 0, 100, 100, TouchOption.Create(TouchOption.FLAG_SAME_ID));
        },
        ["grid"]     = (lower, _) => lower.Area(1, 0, 0, 100, 100, TouchOption.Drag(10, 0)),
        ["cells"]    = (lower, _) => lower.Area(1, -20, 0, 200, 20, TouchOption.Drag(0, 0, 100, 20, 5, 1)),
        ["merged"]   = (lower, _) =>
        {
            var option = TouchOption.Drag(0, 0, 100, 20, 5, 1);
            option.dragCell = [.. option.dragCell!, 1, 3];
            lower.Area(1, 0, 0, 100, 20, option);
        },
    };

    [Theory]
    [InlineData("beside", "d50,50 | | m60,52 | u60,52", "ENTER1 ON1 DOWN1 | ON1 | DRAG1:10,2 ON1 | CLICK1 UP1 LEAVE1 LOST1")]
    [InlineData("beside", "d50,50 | u64,50", "ENTER1 ON1 DOWN1 | CLICK1 UP1 LEAVE1 LOST1")]
    [InlineData("beside", "d50,50 | u65,50", "ENTER1 ON1 DOWN1 | DRAG1:15,0 UP1 LEAVE1 LOST1")]
    [InlineData("beside", "d50,50 u90,50 | ", "DOWN1 CLICK1 UP1 LEAVE1 LOST1 | ")]
    [InlineData("beside", "d50,50 m70,50 | m80,50", "ENTER1 ON1 DOWN1 DRAG1:20,0 | DRAG1:10,0 ON1")]
    [InlineData("beside", "d50,50 | m50,150 | m50,50", "ENTER1 ON1 DOWN1 | LEAVE1 LOST1 | ENTER1 ON1")]
    [InlineData("beside", "d50,50 | m150,50 | m160,50 | u160,50",
        "ENTER1 ON1 DOWN1 | ENTER2 ON2 LEAVE1 LOST1 | MOVE2 ON2 | UP2 LEAVE2")]
    [InlineData("beside", "d50,50 | c50,50 | m50,50", "ENTER1 ON1 DOWN1 | LEAVE1 LOST1 | ENTER1 ON1")]
    [InlineData("beside", "d50,50 | ! | u50,50", "ENTER1 ON1 DOWN1 | CANCEL1 CANCEL1 | ENTER1 UP1 LEAVE1")]
    [InlineData("over", "d50,50 u50,50", "DOWN2 CLICK2 UP2 LEAVE2 LOST2")]
    [InlineData("surfaces", "d50,50 u50,50", "DOWN2 CLICK2 UP2 LEAVE2 LOST2")]
    [InlineData("top", "d50,50 u50,50", "DOWN1 CLICK1 UP1 LEAVE1 LOST1")]
    [InlineData("through", "d50,50 | u50,50",
        "ENTER2 ON2 DOWN2 ENTER1 ON1 DOWN1 | CLICK2 UP2 LEAVE2 LOST2 CLICK1 UP1 LEAVE1 LOST1")]
    // No finger is on the machine here, so the pressed area is forgotten one dispatch later.
    [InlineData("same id", "d50,50 | m150,50 | m150,50", "ENTER1 ON1 DOWN1 | LEAVE1 LOST1 | ENTER2 ON2")]
    [InlineData("grid", "d50,50 | m75,50 | m79,50 | m80,50",
        "ENTER1 ON1 DOWN1 | GRID_DRAG1:2,0 ON1 | DRAG1:29,0 ON1 | GRID_DRAG1:1,0 ON1")]
    [InlineData("cells", "d57,5 | m58,5 | m130,5 | m-3,5",
        "ENTER1 ON1 DOWN1 | CELL_DRAG1:2,0 ON1 | CELL_DRAG1:4,0 ON1 | CELL_DRAG1:0,0 ON1")]
    [InlineData("merged", "d5,5 | m45,5 | m75,5 | m85,5",
        "ENTER1 ON1 DOWN1 | CELL_DRAG1:1,0 ON1 | CELL_DRAG1:1,0 ON1 | CELL_DRAG1:2,0 ON1")]
    [InlineData("beside", "d20,50 d20,50+60,50 m20,50+90,50 | m20,50+80,50 | u20,50+80,50",
        "ENTER1 ON1 DOWN1 DRAG1:0,0 PINCH_START1 PINCH1:30 | DRAG1:0,0 ON1 PINCH1:-10 | LEAVE1 LOST1")]
    public void PointerBecomesEvents(string layout, string script, string events) =>
        Assert.Equal(events, new TouchScene(Layouts[layout]).Play(script));

    [Fact]
    public void MotionDuringADispatchWaitsForTheNext()
    {
        var scene = new TouchScene(Layouts["beside"]);
        scene.Lower.Handler = evt =>
        {
            if (evt.type == TouchEvent.TYPE_DOWN)
                scene.Lower.OnReceiveTouchEvent(new MotionEvent(MotionEvent.ACTION_UP, [0], [50, 50], null, true));
        };

        Assert.Equal("ENTER1 ON1 DOWN1 | CLICK1 UP1 LEAVE1 LOST1", scene.Play("d50,50 | "));
    }

    [Fact]
    public void HandlersLookAheadAtWhatFollows()
    {
        var scene = new TouchScene(Layouts["beside"]);
        var ahead = new List<bool>();
        scene.Lower.Handler = _ => ahead.Add(scene.Lower.GetTouchEventId(1, TouchEvent.TYPE_CLICK) is not null);
        scene.Play("d50,50 u50,50");

        Assert.Equal([true, false, false, false, false], ahead);
    }

    [Fact]
    public void ScaledSurfaceCountsInItsOwnUnits()
    {
        var scene = new TouchScene((lower, _) => lower.Area(1, 0, 0, 50, 50));
        scene.Lower.SetLocation(100, 100);
        scene.Lower.SetSize(480, 480);
        scene.Lower.SetScaleRatio(200);

        Assert.Equal("ENTER1 ON1 DOWN1 | DRAG1:10,0 ON1", scene.Play("d150,150 | m170,150"));
        Assert.Equal(240, scene.Lower.GetGameWidth());
        Assert.Equal((35, 25), (scene.Lower.lastTouchX, scene.Lower.lastTouchY));
    }

    [Fact]
    public void SteadyTouchesAllocateNothing()
    {
        var scene = new TouchScene((lower, _) => lower.Area(1, 0, 0, 100, 100, TouchOption.Create(0)));
        scene.Play("d50,50 | m60,50 | u60,50 | d50,50 | m60,50 | u60,50");

        Assert.Equal(0, scene.MeasureFrames(new MotionEvent(MotionEvent.ACTION_MOVE, [0], [50, 50], null, true)));
    }
}
