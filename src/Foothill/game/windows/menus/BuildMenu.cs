using static form.GameForm;

namespace form;

[Pending("the build menu")]
internal sealed class BuildMenu : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
