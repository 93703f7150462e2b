using static form.GameForm;

namespace form;

[Pending("the wait for an advert")]
internal sealed class AdvertWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
