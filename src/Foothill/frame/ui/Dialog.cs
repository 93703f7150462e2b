/*
 * Gathers a message and optional button labels, then passes them with the type and title to
 * MorivPlugin.ShowDialog, whose result Show returns.
 */
namespace moriv.vanta.ui;

/// <summary>A modal question or message; <see cref="Show"/> answers with the code of the chosen button.</summary>
[Pending("the dialog")]
public class Dialog(int type, string title)
{
    public const int DIALOG_INFO        = 0;
    public const int DIALOG_WARNING     = 1;
    public const int DIALOG_ERROR       = 2;
    public const int DIALOG_YESNO       = 3;
    public const int DIALOG_YESNOCANCEL = 4;

    public const int BUTTON_OK     = 1;
    public const int BUTTON_CANCEL = 2;
    public const int BUTTON_YES    = 4;
    public const int BUTTON_NO     = 8;

    private string msg_ = "";
    /// <summary>
    /// Null means that no labels were set and is passed on as null; an empty array would become an
    /// empty string.
    /// </summary>
    private string[]? cmds_;

    public void SetText(string msg) => msg_ = msg;
    public void SetButtons(string[]? buttons) => cmds_ = buttons;
    public void SetFont(Font f) { }
    public void SetBackground(int c) { }
    public void SetSoftLabel(int key, string label) { }

    /// <summary>
    /// The labels travel as one string, "A" and "B" as "A,B", so a comma inside a label could not
    /// be told from a separator.
    /// </summary>
    public int Show() => MorivPlugin.ShowDialog(type, title, msg_, cmds_ is null ? null : string.Join(",", cmds_));
}
