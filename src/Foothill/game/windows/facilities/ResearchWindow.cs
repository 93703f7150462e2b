using static form.GameForm;

namespace form;

[Pending("the list of what can be researched")]
internal sealed class ResearchWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
