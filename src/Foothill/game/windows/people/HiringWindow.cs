using static form.GameForm;

namespace form;

[Pending("the hiring of a teacher")]
internal sealed class HiringWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
