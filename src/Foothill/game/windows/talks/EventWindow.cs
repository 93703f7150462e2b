using static form.GameForm;

namespace form;

[Pending("a text under an event picture")]
internal sealed class EventWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
