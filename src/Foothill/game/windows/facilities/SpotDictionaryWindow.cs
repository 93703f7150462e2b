using static form.GameForm;

namespace form;

[Pending("the dictionary of popular spots")]
internal sealed class SpotDictionaryWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
