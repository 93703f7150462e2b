using static form.GameForm;

namespace form;

[Pending("the founding of a school")]
internal sealed class NewSchoolWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
