using System.Linq;
using System.Threading;
using Engine;
using Tests.Engine;
using Xunit;

namespace Tests.frame;

/// <summary>The application object on a real window without a display.</summary>
public sealed class ApplicationTests : WindowTest, IDialogHost
{
    private readonly IDialogHost dialogsBefore_ = IDialogHost.Current;
    private readonly List<string> calls_ = [];
    private readonly TracedApplication app_;

    public ApplicationTests()
        : base(720, 986)
    {
        Config.Create(typeof(cfg.MyConfig));
        MorivPlugin.Forget();
        IDialogHost.Current = this;
        app_ = new TracedApplication(calls_);
        Host.Add(app_);
    }

    public override void Dispose()
    {
        IApplication.Forget();
        IDialogHost.Current = dialogsBefore_;
        Host.Remove(app_);
        base.Dispose();
    }

    [Fact]
    public void CallsComeInOrder()
    {
        Host.Frame();
        Host.Quit();
        Assert.Equal("create start update draw destroy", string.Join(' ', calls_));
    }

    [Fact]
    public void AWorkerGetsTheResultOrTheFailureOfItsTask()
    {
        bool onMain = false;
        Assert.Equal(7, RunWorker(() => app_.RunOnUiThread(() =>
        {
            onMain = app_.CheckUiThread();
            return 7;
        }, true)));
        Assert.True(onMain);

        object? failure = RunWorker(() => app_.RunOnUiThread(new ThreadStart(() => throw new FormatException("x")), true));
        Assert.Equal("x", Assert.IsType<FormatException>(failure).Message);
    }

    [Fact]
    public void AWaitingMainThreadServesWorkers()
    {
        bool served = false;
        new JThread(() => app_.RunOnUiThread(() => served = true, true)).Start();
        Assert.True(app_.Wait(() => served, 1, 0));
        Assert.False(app_.Wait(() => false, 10, 100));
        Assert.False(app_.IsWaiting());
    }

    [Fact]
    public void UpdateTasksRunWithinAnUpdate()
    {
        app_.Updating = () => Assert.True(app_.RunOnUpdate(() => calls_.Add("at once")));
        Assert.False(app_.RunOnUpdate(() => calls_.Add("later")));
        Host.Frame();
        Assert.Equal("create start later at once update draw", string.Join(' ', calls_));
    }

    [Fact]
    public void AFailingUpdateTaskLeavesTheOthersForTheNextFrame()
    {
        LoggedErrors.Expect("broken task");
        app_.RunOnUpdate(() => throw new FormatException("broken task"));
        app_.RunOnUpdate(() => calls_.Add("next"));
        Host.Frame();
        Assert.Contains(calls_, call => call.StartsWith("ｴﾗｰ") && call.Contains("broken task"));
        Assert.DoesNotContain("next", calls_);
        Assert.True(app_.IsTermination());
        Host.Frame();
        Assert.Contains("next", calls_);
    }

    [Fact]
    public void AGameThatKeepsFailingTellsThePlayerOnce()
    {
        LoggedErrors.Expect("again");
        app_.Updating = () => throw new FormatException("again");
        Host.Frame();
        Assert.False(Host.IsQuitting);
        Host.Frame();
        Assert.True(Host.IsQuitting);
        Assert.Single(calls_, call => call.Contains("again"));
    }

    [Fact]
    public void NothingWaitsForAProgramThatHasEnded()
    {
        object? outcome = null;
        using var waits = new ManualResetEventSlim();
        var worker = new Thread(() =>
        {
            waits.Set();
            outcome = Outcome(() => app_.RunOnUiThread(() => 1, true));
        });
        worker.Start();
        waits.Wait();
        Host.Quit();
        Assert.True(worker.Join(5000));
        Assert.IsType<OperationCanceledException>(outcome);
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 4)]
    public void TheProgramEndsWithItsLastForm(bool browserOpened, int frames)
    {
        Host.Frame();
        app_.Forms = new FormManagerBase();
        Canvas.lastOpenBrowserFrame_ = browserOpened ? app_.GetTotalFrames() : -1;
        int count = 0;
        for (; !Host.IsQuitting && count < 10; count++)
            Host.Frame();
        Assert.Equal(frames, count);
        Assert.Equal(1, calls_.Count(call => call == "update"));
    }

    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        Assert.Equal(0, Garbage.Of(Host.Frame));
    }

    [Fact]
    public void TheViewFollowsTheWindow()
    {
        Host.Frame();
        Assert.Equal((720, 986), (app_.GetWidth(), app_.GetHeight()));
        Assert.Equal(66.666f, app_.GetHalfResolutionScaleRatio(), 0.001f);
        Host.SetSize(960, 720);
        Host.Frame();
        Assert.Equal((960, 720), (app_.GetWidth(), app_.GetHeight()));
        Assert.Equal((960, 720), (DisplayMetrics.WidthPixels, DisplayMetrics.HeightPixels));
        Assert.True(app_.IsSide());
    }

    [Fact]
    public void ANewResolutionHoldsOnceTheWindowHasSettled()
    {
        Host.Frame();
        app_.SetResolutionScaleRatio(50);
        Assert.Equal((360, 493), (Host.Width, Host.Height));
        Assert.Equal(50, app_.GetResolutionScaleRatio());
        Assert.Equal(720, app_.GetWidth2());
        calls_.Clear();
        for (int i = 0; i < 11; i++)
            Host.Frame();
        Assert.Equal(1, calls_.Count(call => call == "draw"));
    }

    [Fact]
    public void DrawCallsAreReportedByName() => Assert.Equal(
        "========== DrawCallLog ==========\ncalls [15]\n[ 3] * FillRect\n[12] tree.png",
        IApplication.DescribeDrawCalls(new Dictionary<string, int> { ["tree.png"] = 12, ["* FillRect"] = 3 }));

    [Fact]
    public void PostedTasksRunWhenTheyAreDue()
    {
        app_.GetHandler().PostDelayed(() => calls_.Add("posted"), 100);
        Host.Frame();
        Assert.DoesNotContain("posted", calls_);
        Assert.True(app_.Wait(() => calls_.Contains("posted"), 10, 0));
    }

    int IDialogHost.Ask(DialogQuestion question)
    {
        calls_.Add(question.Title + question.Message);
        return Dialog.BUTTON_OK;
    }

    TextAnswer IDialogHost.Ask(TextQuestion question) => throw new NotSupportedException();

    string?[] IDialogHost.Ask(LanguageQuestion question) => throw new NotSupportedException();

    void IDialogHost.ShowToast(string text)
    {
    }

    /// <summary>Runs frames until a worker is done; its result or its failure.</summary>
    private static object? RunWorker(Func<object?> body)
    {
        object? outcome = null;
        var worker = new Thread(() => outcome = Outcome(body));
        worker.Start();
        while (!worker.Join(0))
            Host.Frame();
        return outcome;
    }

    private static object? RunWorker(Action body) => RunWorker(() =>
    {
        body();
        return null;
    });

    private static object? Outcome(Func<object?> body)
    {
        try
        {
            return body();
        }
        catch (Exception e)
        {
            return e;
        }
    }

    private sealed class TracedApplication : IApplication
    {
        private readonly List<string> calls_;

        public TracedApplication(List<string> calls)
        {
            calls_ = calls;
            Init(this);
        }

        public FormManagerBase Forms { get; set; } = new();

        public Action? Updating { get; set; }

        public override FormManagerBase GetFormManager() => Forms;

        protected override void OnCreate()
        {
            calls_.Add("create");
            Forms.Push(new FormBase(0));
        }

        protected override void OnStart() => calls_.Add("start");

        protected override void OnUpdate()
        {
            Updating?.Invoke();
            calls_.Add("update");
        }

        protected override void OnDraw() => calls_.Add("draw");

        protected override void OnDestroy() => calls_.Add("destroy");
    }
}
