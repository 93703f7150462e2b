using static form.GameForm;

namespace form;

[Pending("the level-up of a facility")]
internal sealed class LevelUpWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
