using static form.GameForm;

namespace form;

[Pending("the developer's commands")]
internal sealed class DebugWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
