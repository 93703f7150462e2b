using surface;
using static form.GameForm;
using static form.MyFormBase;

namespace form;

/// <summary>A menu that drops down beside a button of the menu bar, which stays open. <c>StatusY</c> is its row; it opens on
/// the row that was chosen last.</summary>
internal abstract class DropDownMenu(int button) : GameWindow
{
    public sealed override bool HandlesBack => true;

    /// <summary>Each row's caption, and what choosing it does.</summary>
    protected abstract ReadOnlySpan<Row> Rows { get; }

    public override void Update(SubForm host)
    {
        Cursor.Wrap(ref StatusY, Rows.Length);
        if (Cursor.Back() || Keys.CheckKeyRepeat(Canvas.KEY_LEFT))
        {
            ModeForm = WindowId.None;
        }
        else if (Cursor.Select() || Keys.CheckKeyRepeat(Canvas.KEY_RIGHT))
        {
            Row row = Rows[StatusY];
            MenuZenkaiY[button] = StatusY;
            if (!row.KeepsBar)
                ModeMenu = 0;
            row.Choose(host);
        }
    }

    /// <summary>A menu never scrolls, whatever a list before it has left in the host.</summary>
    public sealed override void FollowSelection(SubForm host) => (FormY, StatusY) = (0, host.select_);

    /// <summary>A menu that would leave the view moves up.</summary>
    public sealed override void Draw(SubForm host, Graphics g)
    {
        string[] captions = new string[Rows.Length];
        for (int i = 0; i < captions.Length; i++)
            captions[i] = LT(Rows[i].Caption);

        int lowest = GameView.GetInstance().GetGameHeight() - SubForm.RowHeight * captions.Length - 2;
        host.TSubMenuY = Math.Min(host.TSubMenuY, lowest);
        SubForm.DrawMenu(g, captions, host.TSubMenuX, host.TSubMenuY, StatusY);
    }

    /// <param name="KeepsBar">The row may lead back to this menu.</param>
    protected readonly record struct Row(string Caption, Action<SubForm> Choose, bool KeepsBar = false);
}
