using static form.GameForm;

namespace form;

[Pending("the school newspaper")]
internal sealed class NewspaperWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
