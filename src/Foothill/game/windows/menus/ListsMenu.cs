using static form.GameForm;

namespace form;

[Pending("the menu of lists")]
internal sealed class ListsMenu : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
