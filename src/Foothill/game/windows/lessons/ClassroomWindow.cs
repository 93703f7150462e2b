using static form.GameForm;

namespace form;

[Pending("the pages of a class")]
internal sealed class ClassroomWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
