using main;

namespace form;

/// <summary>The form on which the school is played. The whole running game is in its static fields, one file a family;
/// every rule and every window reads and writes them directly.</summary>
public partial class GameForm : MyFormBase
{
    [Pending("the game on the campus; until then the title says so")]
    public GameForm() : base(AppData.FORMID_GAME) => apdat_ = AppData.GetInstance();
}
