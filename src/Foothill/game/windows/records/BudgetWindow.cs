using static form.GameForm;

namespace form;

[Pending("the budget")]
internal sealed class BudgetWindow : GameWindow
{
    public override void Update(SubForm host) => ModeForm = WindowId.None;

    public override void Draw(SubForm host, Graphics g)
    {
    }
}
