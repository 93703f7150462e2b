using static form.GameForm;

namespace form;

[Pending("the results of the career exams")]
internal sealed class CareerExamWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
