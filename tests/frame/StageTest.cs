using System.Linq;
using Engine;
using Tests.Engine;

namespace Tests.frame;

/// <summary>Base of tests that run forms for real: an application in an offscreen window, one surface that draws the forms,
/// and forms that write down what is called.</summary>
public abstract class StageTest : WindowTest
{
    private readonly List<string> calls_ = [];
    private readonly StageApp app_;

    protected StageTest()
        : this(1)
    {
    }

    /// <param name="scale">Screen pixels to a local unit of the surface, which is always 240 by 280.</param>
    protected StageTest(int scale)
        : base(240 * scale, 280 * scale)
    {
        Config.Create(typeof(MyConfig));
        MorivPlugin.Forget();
        Host.FrameRate = 20;
        Forms = new FormManagerBase();
        app_ = new StageApp(Forms, new TraceForm("A", this));
        Host.Add(App);
        var surfaces = new StageSurfaces();
        surfaces.GetSurfaceList().AddElement(Surface = new StageSurface(Forms));
        Surface.SetScaleRatio(100 * scale);
        Canvas.GetInstance().SetSurfaceManager(surfaces);
    }

    public FormManagerBase Forms { get; }

    protected StageSurface Surface { get; }

    protected IApplication App => app_;

    public override void Dispose()
    {
        Canvas.GetInstance().SetSurfaceManager(null);
        Host.Remove(App);
        IApplication.Forget();
        base.Dispose();
    }

    internal void Write(string call)
    {
        lock (calls_)
            calls_.Add(call);
    }

    /// <summary>Runs a frame; the calls since the last one, in order.</summary>
    public string Frame()
    {
        Host.Frame();
        return TakeCalls();
    }

    /// <summary>Runs frames until a condition holds; the calls, each run of the same call as one.</summary>
    protected string FramesUntil(Func<bool> condition)
    {
        for (int i = 0; i < 2000 && !condition(); i++)
            Host.Frame();
        string[] calls = TakeCalls().Split(' ');
        return string.Join(' ', calls.Where((call, i) => i == 0 || call != calls[i - 1]));
    }

    /// <summary>What the forms wrote down since the last time.</summary>
    public string TakeCalls()
    {
        lock (calls_)
        {
            string text = string.Join(' ', calls_);
            calls_.Clear();
            return text;
        }
    }

    private sealed class StageApp : IApplication
    {
        private readonly FormManagerBase forms_;
        private readonly FormBase first_;

        public StageApp(FormManagerBase forms, FormBase first)
        {
            forms_ = forms;
            first_ = first;
            Init(this);
        }

        public override FormManagerBase GetFormManager() => forms_;

        protected override void OnCreate() => forms_.Push(first_);

        protected override void OnUpdate() => forms_.Execute();

        protected override void OnDraw() => forms_.OnDraw();
    }

    private sealed class StageSurfaces : SurfaceManagerBase
    {
        public override void AdjustSurfaceLayout()
        {
            SurfaceBase surface = GetSurfaceList().ElementAt(0);
            surface.SetSize(Host.Width, Host.Height);
        }
    }

    /// <summary>The surface that the forms are drawn on.</summary>
    protected sealed class StageSurface(FormManagerBase forms) : SurfaceBase
    {
        public Action<TouchEvent>? Touched { get; set; }

        /// <summary>0xRRGGBB, drawn under the forms; none leaves the window as it was cleared.</summary>
        public int? Painted { get; set; }

        /// <summary>Fails the next drawing.</summary>
        public bool IsBroken { get; set; }

        public override void OnTouchEvent(TouchEvent evt) => Touched?.Invoke(evt);

        public override void Draw(Graphics g)
        {
            if (IsBroken)
                throw new InvalidOperationException("the surface is broken");

            g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
            g.scale_ = GetScaleRatio();
            g.UpdateWorldMatrix();
            if (Painted is { } rgb)
            {
                g.SetColor(rgb >> 16, rgb >> 8 & 255, rgb & 255);
                g.FillRect(0, 0, GetGameWidth(), GetGameHeight());
            }

            forms.Draw(g);
        }

        public override bool IsGameSurface() => true;

        public override void RotateClear()
        {
        }
    }

    /// <summary>A form that writes down its calls.</summary>
    public sealed class TraceForm(string name, StageTest stage) : FormBase(0)
    {
        /// <summary>How often each operation says that it is not done yet.</summary>
        public int UnfinishedInits { get; set; }

        public int UnfinishedUpdates { get; set; }

        public bool IsWindow { get; init; }

        public Action? Updating { get; set; }

        public override bool Init() => Done("Init", UnfinishedInits-- <= 0);

        public override bool Update()
        {
            Updating?.Invoke();
            return Done("Update", UnfinishedUpdates-- <= 0);
        }

        public override void Draw(Graphics g) => stage.Write(name + ".Draw");

        public override bool Finish() => Done("Finish", true);

        public override bool CheckMainWindow() => !IsWindow;

        public override bool ProcessEvent(AppEvent evt) => !Done(evt.Type.ToString(), true);

        public override bool ProcessBackKey() => Done("BackKey", true);

        private bool Done(string operation, bool isDone)
        {
            stage.Write(name + "." + operation);
            return isDone;
        }
    }
}
