using static form.GameForm;

namespace form;

[Pending("conversations")]
internal sealed class ConversationWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
