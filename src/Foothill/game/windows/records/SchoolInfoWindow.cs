using static form.GameForm;

namespace form;

[Pending("the pages about the school")]
internal sealed class SchoolInfoWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
