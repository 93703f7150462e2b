using System.IO;
using System.Threading;
using Engine;
using Xunit;

namespace Tests.frame;

/// <summary>A form played from the mouse to its events, with a picture of each step in "pictures" beside the tests.</summary>
public sealed class PlayedFormTests : StageTest
{
    private const int Scale = 2;

    private readonly AreasForm form_ = new("下のフォーム", unchecked((int)0xFF304050));

    public PlayedFormTests()
        : base(Scale)
    {
        Surface.Touched = evt => ((AreasForm)Forms.GetTopForm()!).OnTouchEvent(evt);
        Forms.ChangeCurrentForm(form_, false);
        Frame();
        Frame();
    }

    [Fact]
    public void MouseReachesTheAreaOnTop()
    {
        // Where areas 1 and 2 overlap, the later one has the touch.
        Mouse(90, 60, true);
        Mouse(90, 60, false);
        Assert.Equal("ENTER2 DOWN2 CLICK2 UP2 LEAVE2 LOST2", form_.TakeEvents());

        Mouse(150, 60, true);
        Mouse(125, 60, true);
        Picture("grid-drag.png");
        Mouse(20, 30, true);
        Mouse(20, 30, false);
        Assert.Equal("ENTER2 DOWN2 GRID_DRAG2:-1,0 ENTER1 LEAVE2 LOST2 UP1 LEAVE1", form_.TakeEvents());

        Mouse(60, 120, true);
        Picture("through.png");
        Mouse(60, 120, false);
        form_.TakeEvents();

        // The second pointer of the wheel's pinch starts a third of the window beside the mouse.
        Input.FeedMouse(43 * Scale, 120 * Scale);
        Host.FrameStarting += Wheel;
        Frame();
        Host.FrameStarting -= Wheel;
        Frame();
        Picture("wheel.png");
        Assert.Matches(@"^\S*START\S* PINCH4:\S+$", form_.TakeEvents());
    }

    [Fact]
    public void FormsChangeBehindTheLoadingScreen()
    {
        var window = new AreasForm("上のフォーム", unchecked((int)0xFF603040));
        var worker = new Thread(() => Forms.Push(window)) { IsBackground = true };
        worker.Start();
        FramesUntil(() => !worker.IsAlive);
        Frame();
        Assert.Same(window, Forms.GetTopForm());
        Picture("pushed.png");

        bool isSeen = false;
        Forms.ChangeCurrentForm(new WaitingForm(() => isSeen), true);
        Frame();
        Frame();
        Assert.True(Forms.IsFormChanging());
        Picture("loading.png");
        isSeen = true;
        FramesUntil(() => !Forms.IsFormChanging());
    }

    private static void Wheel() => Input.FeedWheel(1);

    /// <summary>Moves the mouse to a local place with the button held or not, until the surface has heard of it.</summary>
    private void Mouse(int x, int y, bool isHeld)
    {
        Input.FeedMouse(x * Scale, y * Scale);
        Input.FeedButton(0, isHeld);
        Frame();
        Frame();
    }

    private static void Picture(string name)
    {
        DirectoryInfo folder = Directory.CreateDirectory(Path.Combine(AppContext.BaseDirectory, "pictures"));
        File.WriteAllBytes(Path.Combine(folder.FullName, name), Host.Screenshot());
    }

    private sealed class WaitingForm(Func<bool> isSeen) : FormBase(0)
    {
        public override bool Init()
        {
            SpinWait.SpinUntil(isSeen, 5000);
            return true;
        }
    }
}
