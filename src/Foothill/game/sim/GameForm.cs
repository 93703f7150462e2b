using main;

namespace form;

/// <summary>The form on which the school is played. The whole running game is in its static fields, one file a family;
/// every rule and every window reads and writes them directly.</summary>
public partial class GameForm : MyFormBase
{
    public GameForm() : base(AppData.FORMID_GAME) => apdat_ = AppData.GetInstance();

    public override bool Init()
    {
        base.Init();
        return true;
    }

    [Pending("the game on the campus; until then the title says so")]
    public override bool Update()
    {
        apdat_.startNotice_ = "この画面は準備中です。";
        formMan_.ChangeCurrentForm(apdat_.frmTitle_, false);
        return true;
    }

    public override bool Finish() => true;
}
