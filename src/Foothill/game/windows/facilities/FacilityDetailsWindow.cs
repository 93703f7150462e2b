using static form.GameForm;

namespace form;

[Pending("the details of a facility type")]
internal sealed class FacilityDetailsWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
