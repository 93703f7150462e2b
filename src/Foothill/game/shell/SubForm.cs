/*
 * An overlay that closes itself: the first Update resets GameForm.ModeForm and pops the form. The
 * constructor and the MakeDialog overloads create it.
 */
namespace form;

/// <summary>The overlay form: message dialogs, the save-slot menu, and the host of the in-game windows.</summary>
[Pending("the overlay form")]
public partial class SubForm : MyFormBase
{
    public const int TYPE_DIALOG    = 1;
    public const int TYPE_DEFAULT   = 9;
    public const int TYPE_SAVE_MENU = 12;

    public int value1_;

    private readonly int type_;

    public SubForm(int type, int x = 0, int y = 0) : base(main.AppData.FORMID_SUB) => type_ = type;

    public static SubForm MakeDialog(string text) => MakeDialog(text, "");

    public static SubForm MakeDialog(string text, string buttons) => MakeDialog(text, buttons, 0);

    /// <summary>
    /// The shorter overloads end here with no buttons and selection 0; the result carries only the
    /// dialog type.
    /// </summary>
    public static SubForm MakeDialog(string text, string buttons, int defaultSelect) => new(TYPE_DIALOG);

    public bool IsMenu() => type_ == TYPE_SAVE_MENU;

    public override bool Init()
    {
        base.Init();
        return true;
    }

    public override bool Update()
    {
        // Cleared before the pop, so no window mode is left set when the overlay goes.
        GameForm.ModeForm = 0;
        return Pop();
    }

    public override bool Finish() => true;

    public override bool CheckMainWindow() => false;
}
