using static form.GameForm;

namespace form;

[Pending("the pages of a student or teacher")]
internal sealed class PersonWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
