using static form.GameForm;

namespace form;

[Pending("the results of an exam")]
internal sealed class TestResultsWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
