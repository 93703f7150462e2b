using static form.GameForm;

namespace form;

[Pending("notices and questions")]
internal sealed class CaptionWindow : GameWindow
{
    public override bool HandlesBack => true;

    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
