using static form.GameForm;

namespace form;

[Pending("the lists of students, teachers and facilities")]
internal sealed class ListWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
