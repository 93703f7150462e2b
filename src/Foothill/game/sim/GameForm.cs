namespace form;

/// <summary>The form on which the school is played. The whole running game is in its static fields, one file a family;
/// every rule and every window reads and writes them directly.</summary>
public partial class GameForm : MyFormBase
{
}
