using static form.GameForm;

namespace form;

[Pending("the allocation of a teacher's points")]
internal sealed class TeacherPointsWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
