using static form.GameForm;

namespace form;

[Pending("the question before a research and its result")]
internal sealed class ResearchConfirmWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
