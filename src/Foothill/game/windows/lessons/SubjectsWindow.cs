using static form.GameForm;

namespace form;

[Pending("the courses and their tasks")]
internal sealed class SubjectsWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
