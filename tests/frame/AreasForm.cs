namespace Tests.frame;

/// <summary>A form to look at: touch areas of every kind, one over the other, which light up while they are touched, and the
/// latest events below them.</summary>
internal sealed class AreasForm(string title, int color) : FormBase(0)
{
    private const int ShownEvents = 12;

    private static readonly (int Id, string Name, int X, int Y, Func<TouchOption?> Option)[] Areas =
    [
        (1, "drag",    10,  20, () => null),
        (2, "grid 20", 70,  45, () => TouchOption.Drag(20, 20)),
        (3, "cells",   130, 70, () => TouchOption.Drag(130, 70, 100, 50, 5, 2)),
        (4, "through", 40,  90, () => TouchOption.Create(TouchOption.FLAG_THROUGH | TouchOption.FLAG_MAX_PRIORITY)),
    ];

    private readonly List<string> events_ = [];

    /// <summary>The events since the last call, resting pointers aside.</summary>
    public string TakeEvents()
    {
        string text = string.Join(' ', events_);
        events_.Clear();
        return text;
    }

    public void OnTouchEvent(TouchEvent evt)
    {
        if (evt.type == TouchEvent.TYPE_ON)
            return;

        string name = evt.type == TouchEvent.TYPE_PINCH ? "PINCH" : evt.type == TouchEvent.TYPE_PINCH_START
            ? "PINCH_START" : evt.ToString().Split('_', 2)[1].Split(' ')[0];
        string way = evt.pinch != 0 ? $":{evt.pinch}" : evt.dx != 0 || evt.dy != 0 ? $":{evt.dx},{evt.dy}" : "";
        events_.Add(name + evt.component.id + way);
    }

    public override void Draw(Graphics g)
    {
        g.SetColor(color);
        g.FillRect(0, 0, 240, 280);
        g.SetColor(Graphics.WHITE);
        g.DrawString(title, 4, 4, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);

        SurfaceBase surface = SurfaceManagerBase.CurrentSurface!;
        foreach ((int id, string name, int x, int y, Func<TouchOption?> option) in Areas)
        {
            surface.AddTouchComponent(id, x, y, 100, 50, 0, option());
            g.SetColor(surface.CheckTouch(id) ? 255 : 90, surface.CheckFirstTouch(id) ? 200 : 110, 40 * id, 200);
            g.FillRect(x, y, 100, 50);
            g.SetColor(Graphics.WHITE);
            g.DrawRect(x, y, 100, 50);
            g.DrawString($"{id} {name}", x + 3, y + 3, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        }

        for (int i = 0; i < Math.Min(events_.Count, ShownEvents); i++)
            g.DrawString(events_[^(i + 1)], 8 + i / 6 * 110, 150 + i % 6 * 14, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
        g.DrawString(string.Join(" ", new[] { "キー", $"{Canvas.GetInstance().GetKeyState():X}" }), 8, 250,
            Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP);
    }
}
