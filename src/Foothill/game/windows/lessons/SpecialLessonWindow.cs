using static form.GameForm;

namespace form;

[Pending("the choice of a special lesson")]
internal sealed class SpecialLessonWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
