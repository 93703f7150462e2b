using main;

namespace form;

/// <summary>Asks the player for a line of text.</summary>
[Pending("the text entry")]
public class KeyboardForm() : MyFormBase(FORMID_KEYBOARD)
{
    public static readonly int FORMID_KEYBOARD = 910;
}
