using static form.GameForm;

namespace form;

[Pending("the campus menu")]
internal sealed class CampusMenu : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
