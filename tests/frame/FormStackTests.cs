using System.Threading;
using Engine;
using Xunit;

namespace Tests.frame;

/// <summary>The order in which forms are started, updated, drawn and ended.</summary>
public class FormStackTests : StageTest
{
    [Fact]
    public void FormsLiveInOrder()
    {
        var a = (TraceForm)Forms.GetTopForm()!;
        var b = new TraceForm("B", this) { IsWindow = true, UnfinishedInits = 1, UnfinishedUpdates = 1 };
        var c = new TraceForm("C", this);
        Assert.Equal("A.Init A.Update A.Draw", Frame());
        Assert.Equal("A.Update A.Draw", Frame());

        // A form that is not done is asked again: Init in a later pass, Update in the same frame.
        Forms.Push(b);
        Assert.Equal("B.Init B.Init B.Update B.Update A.Draw B.Draw", Frame());
        Forms.Push(c);
        Assert.Equal("C.Init C.Update A.Draw B.Draw C.Draw", Frame());
        // Below the top, a small window is drawn only when asked for.
        Assert.Equal("C.Update A.Draw C.Draw", Frame());

        Forms.Push(a);
        Assert.Equal("A.Update B.Draw C.Draw A.Draw", Frame());
        Forms.Pop();
        Assert.Equal("A.Finish C.Update B.Draw C.Draw", Frame());

        // A form from below the top keeps its state; all others end.
        Forms.ChangeCurrentForm(b, false);
        Assert.Equal("C.Finish B.Update B.Draw", Frame());
        Forms.ChangeCurrentForm(b, false);
        Assert.Equal("B.Update B.Draw", Frame());

        Forms.RemoveAllForms();
        Forms.RemoveAllForms();
        Assert.Equal("B.Exit B.Finish", Frame());
        Assert.True(Host.IsQuitting);
    }

    [Fact]
    public void WorkersChangeFormsToo()
    {
        Frame();
        var b = new TraceForm("B", this);
        var c = new TraceForm("C", this);

        Assert.Contains("B.Init B.Update A.Draw B.Draw", RunWorker(() => Forms.Push(b)) + " " + Frame());
        Assert.Equal(2, Forms.GetFormsNum());
        RunWorker(() => Forms.ChangeCurrentForm(c, false));
        Frame();
        Assert.Same(c, Forms.GetTopForm());
        Assert.Equal(1, Forms.GetFormsNum());
    }

    /// <summary>A save that copies the game may still need the main thread, which waits for it.</summary>
    [Fact]
    public void AWorkerThatHoldsTheUpdatesIsServed()
    {
        Frame();
        bool isServed = false;
        RunWorker(() =>
        {
            Forms.LockUpdate();
            // By now the main thread waits.
            Thread.Sleep(50);
            App.RunOnUiThread(() => isServed = true, true);
            Forms.UnlockUpdate();
        });
        Assert.True(isServed);
    }

    [Fact]
    public void AsynchronousChangeShowsTheLoadingScreen()
    {
        Frame();
        bool hasDrawn = false;
        Forms.SetAsyncMethod((_, elapsed) =>
        {
            Write("Loading");
            hasDrawn |= elapsed > 0;
        });
        var slow = new SlowForm(() => hasDrawn);
        Forms.ChangeCurrentForm(slow, true);
        Assert.True(Forms.IsFormChanging());

        // The worker may start after the first picture of the loading screen.
        Assert.EndsWith("A.Finish Loading", FramesUntil(() => !Forms.IsFormChanging()));
        Frame();
        Assert.Equal("はい", Canvas.GetInstance().GetSoftLabelL());
        Assert.True(slow.IsAlive());
    }

    [Fact]
    public void BrokenSurfaceCostsOneFrame()
    {
        Frame();
        Surface.IsBroken = true;
        Assert.Throws<InvalidOperationException>(Forms.OnDraw);
        Surface.IsBroken = false;
        Forms.Execute();
        Forms.OnDraw();

        Assert.Equal("A.Update A.Draw", Frame()[..15]);
    }

    [Fact]
    public void LostSaveIsTriedAgain()
    {
        LoggedErrors.Expect("the disk is full");
        Frame();
        var client = new FailingClient { Failures = 4 };
        client.SetReserveSave(true);
        Frame();
        Assert.Equal((1, 2), (client.Failures, client.reserveSave));
        FramesUntil(() => client.reserveSave == 0);
        Assert.Equal(1, client.Saves);
        client.Remove();
    }

    [Fact]
    public void SteadyFramesAllocateNothing()
    {
        Forms.ChangeCurrentForm(new FormBase(0), false);
        Assert.Equal(0, Garbage.Of(Host.Frame));
    }

    [Fact]
    public void SoftwareRenderingKeepsSmallStepsOfDepthApart()
    {
        DepthProbe.Run();
        Assert.Equal((24, 24), (Graphics.DepthBits, Offscreen.DepthBits));
    }

    /// <summary>Runs a task on a worker while the frames go on.</summary>
    private string RunWorker(ThreadStart task)
    {
        var worker = new Thread(task) { IsBackground = true };
        worker.Start();
        return FramesUntil(() => !worker.IsAlive);
    }

    /// <summary>A form whose start takes until the loading screen was seen.</summary>
    private sealed class SlowForm(Func<bool> isSeen) : FormBase(0)
    {
        public override bool Init()
        {
            SetSoftLabel("はい", "", null, null);
            SpinWait.SpinUntil(isSeen, 5000);
            return true;
        }
    }

    private sealed class FailingClient : MorivBase
    {
        public FailingClient() => SetInstance(this);

        public int Failures { get; set; }

        public int Saves { get; private set; }

        public void Remove() => SetInstance(null!);

        public override void Save()
        {
        }

        public override void SaveAll()
        {
            if (Failures-- > 0)
                throw new System.IO.IOException("the disk is full");
            Saves++;
        }
    }
}
