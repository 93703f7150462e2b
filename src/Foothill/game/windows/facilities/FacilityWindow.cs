using static form.GameForm;

namespace form;

[Pending("the pages of a placed facility")]
internal sealed class FacilityWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
