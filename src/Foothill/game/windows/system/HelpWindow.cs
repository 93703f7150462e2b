using static form.GameForm;

namespace form;

[Pending("the help window")]
internal sealed class HelpWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
