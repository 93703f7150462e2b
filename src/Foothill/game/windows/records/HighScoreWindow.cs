using static form.GameForm;

namespace form;

[Pending("the high score")]
internal sealed class HighScoreWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
