using static form.GameForm;

namespace form;

[Pending("the developer's view of figures")]
internal sealed class FigureViewerWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
