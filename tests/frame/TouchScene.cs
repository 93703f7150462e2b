using System.Globalization;
using System.Linq;

namespace Tests.frame;

/// <summary>Two surfaces one above the other and the touch areas that a form would draw on them, played by pointer scripts.
/// A script is a list of dispatches separated by '|', each with the motions before it: "d10,20" puts the pointer down, "m"
/// moves it, "u" lifts it, "c" cancels; two places joined by '+' are two pointers, '!' leaves the areas undrawn.</summary>
internal sealed class TouchScene
{
    private readonly Manager manager_ = new();
    private readonly List<string> log_ = [];
    private readonly Action<Surface, Surface> draw_;

    public TouchScene(Action<Surface, Surface> draw)
    {
        draw_ = draw;
        manager_.GetSurfaceList().AddElement(Lower = new Surface(log_));
        manager_.GetSurfaceList().AddElement(Upper = new Surface(log_));
    }

    public Surface Lower { get; }

    public Surface Upper { get; }

    /// <summary>The events of every dispatch, in order, as a script of the same form.</summary>
    public string Play(string script) => string.Join(" | ", script.Split('|').Select(Dispatch));

    /// <summary>The bytes that steady frames with the same motion leave behind.</summary>
    public long MeasureFrames(MotionEvent motion)
    {
        Lower.IsSilent = true;
        return Garbage.Of(() =>
        {
            Register(true);
            Lower.OnReceiveTouchEvent(motion);
            manager_.DoEvents();
        });
    }

    private void Register(bool isDrawn)
    {
        manager_.ClearTouchComponent();
        manager_.BeginTouchRegist(null!);
        if (isDrawn)
            draw_(Lower, Upper);
        manager_.EndTouchRegist(null!);
    }

    private string Dispatch(string motions)
    {
        Register(!motions.Contains('!'));
        foreach (string motion in motions.Split([' ', '!'], StringSplitOptions.RemoveEmptyEntries))
            Send(motion);
        log_.Clear();
        manager_.DoEvents();
        return string.Join(" ", log_);
    }

    private void Send(string motion)
    {
        float[] places = motion[1..].Split(',', '+').Select(text => float.Parse(text, CultureInfo.InvariantCulture)).ToArray();
        bool isPair = places.Length > 2;
        int action = motion[0] switch
        {
            'd' => isPair ? MotionEvent.ACTION_POINTER_2_DOWN : MotionEvent.ACTION_DOWN,
            'u' => isPair ? MotionEvent.ACTION_POINTER_2_UP : MotionEvent.ACTION_UP,
            'c' => MotionEvent.ACTION_CANCEL,
            _   => MotionEvent.ACTION_MOVE,
        };
        var evt = new MotionEvent(action, isPair ? [0, 1] : [0], places, null, true);
        Lower.OnReceiveTouchEvent(evt);
        Upper.OnReceiveTouchEvent(evt);
    }

    private sealed class Manager : SurfaceManagerBase
    {
        public override void AdjustSurfaceLayout()
        {
        }
    }

    internal sealed class Surface(List<string> log) : SurfaceBase
    {
        /// <summary>Called for each event before it is written down.</summary>
        public Action<TouchEvent>? Handler { get; set; }

        public bool IsSilent { get; set; }

        public void Area(int id, int x, int y, int width, int height, TouchOption? option = null) =>
            AddTouchComponent(id, x, y, width, height, 0, option);

        public override void OnTouchEvent(TouchEvent evt)
        {
            if (IsSilent)
                return;

            string name = evt.type switch
            {
                TouchEvent.TYPE_PINCH_START => "PINCH_START",
                TouchEvent.TYPE_PINCH       => "PINCH",
                _                           => evt.ToString()["TouchEvent:TYPE_".Length..].Split(' ')[0],
            };
            bool isDrag = evt.type is TouchEvent.TYPE_DRAG or TouchEvent.TYPE_GRID_DRAG or TouchEvent.TYPE_CELL_DRAG;
            string detail = isDrag ? $":{evt.dx},{evt.dy}" : evt.type == TouchEvent.TYPE_PINCH ? $":{evt.pinch}" : "";
            log.Add(name + evt.component.id + detail);
            Handler?.Invoke(evt);
        }

        public override void Draw(Graphics g)
        {
        }

        public override bool IsGameSurface() => true;

        public override void RotateClear()
        {
        }
    }
}
