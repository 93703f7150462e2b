using System.Linq;
using Engine;
using form;
using main;
using surface;

namespace Tests.game.shell;

/// <summary>Base of tests that show single forms in the game's own window, without the game's pictures and sounds.</summary>
public abstract class FormStage : GameStage
{
    private readonly List<string> log_ = [];

    protected static GameView View => SurfaceManager.view_;

    protected static GamePad Pad => SurfaceManager.gpad_;

    /// <summary>Shows a form that draws as told, until it is ready for input.</summary>
    protected TestForm Show(Action<Graphics>? draw = null)
    {
        var form = new TestForm(this, draw);
        Run(() => new StageApp(form));
        // The first frames take no input.
        Frames(12);
        log_.Clear();
        return form;
    }

    /// <summary>A frame in which the mouse moves to a place of the window; null lifts the button.</summary>
    protected static void Touch(int x, int y)
    {
        Input.FeedMouse(x, y);
        Input.FeedButton(0, true);
        Host.Frame();
    }

    protected static void Release()
    {
        Input.FeedButton(0, false);
        Frames(3);
    }

    /// <summary>Clicks on a place of the view, in game pixels.</summary>
    protected static void Tap(int x, int y)
    {
        Touch(View.GetX() + x * 3 + 1, View.GetY() + y * 3 + 1);
        Host.Frame();
        Release();
    }

    /// <summary>The keys and values that reached the form since the last time.</summary>
    protected string TakeLog()
    {
        string log = string.Join(' ', log_);
        log_.Clear();
        return log;
    }

    /// <summary>A form that writes down what the player does to it.</summary>
    protected sealed class TestForm(FormStage stage, Action<Graphics>? draw) : MyFormBase(AppData.FORMID_GAME)
    {
        private static readonly (int Key, string Name)[] Keys =
        [
            (Canvas.KEY_UP, "up"), (Canvas.KEY_DOWN, "down"), (Canvas.KEY_LEFT, "left"), (Canvas.KEY_RIGHT, "right"),
            (Canvas.KEY_SELECT, "select"), (Canvas.KEY_SOFT1, "soft1"), (Canvas.KEY_SOFT2, "soft2"),
        ];

        public Dictionary<int, int> Values { get; } = [];

        public override bool Init() => !base.Init();

        public override bool Update()
        {
            base.Update();
            stage.log_.AddRange(Keys.Where(key => canvas_.CheckKeyPulse(key.Key)).Select(key => key.Name));
            return true;
        }

        public override void Draw(Graphics g) => draw?.Invoke(g);

        public override bool Finish() => true;

        public override int GetTouchValue(int type, int index) => Values.GetValueOrDefault(KindOf(type));

        public override void SetTouchValue(int type, int value)
        {
            Values[KindOf(type)] = value;
            stage.log_.Add($"{type >> 16}={value}");
        }
    }

    private sealed class StageApp : IApplication
    {
        private readonly FormBase form_;

        public StageApp(FormBase form)
        {
            form_ = form;
            Init(this);
        }

        public override FormManagerBase GetFormManager() => FormManager.GetInstance();

        protected override void OnCreate()
        {
            SetViewport(240, 280);
            AppData.GetInstance().InitSystemSaveData();
            FormManager.GetInstance().Push(form_);
        }

        protected override void OnUpdate() => FormManager.GetInstance().Execute();

        protected override void OnDraw() => FormManager.GetInstance().OnDraw();
    }
}
