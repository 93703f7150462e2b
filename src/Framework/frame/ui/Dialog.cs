namespace moriv.vanta.ui;

/// <summary>A modal question or message; <see cref="Show"/> answers with the code of the chosen button. It is made, filled
/// and shown once, from any thread.</summary>
public class Dialog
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

    private Font font_ = new();
    private readonly string title_;
    private string msg_ = "";
    private string[]? cmds_;
    private int background_ = unchecked((int)0xFF000000);
    private readonly int type_;
    private string? url_;

    public Dialog(int type, string title)
    {
        type_ = type;
        title_ = Language.TranslateText(title, true);
    }

    /// <summary>Shows a message or a question with the usual buttons of its kind.</summary>
    public static int Ask(int type, string title, string msg)
    {
        var dialog = new Dialog(type, title);
        dialog.SetText(msg);
        return dialog.Show();
    }

    /// <summary>The message; "&lt;br&gt;" starts a line. After a TAB it may name an address that opens when the player
    /// confirms.</summary>
    public void SetText(string msg)
    {
        string[] parts = StringUtil.Split(msg, "\t");
        msg_ = Language.TranslateText(parts[0], true).Replace("<br>", "\n");
        url_ = parts.Length >= 2 ? parts[1] : null;
    }

    /// <summary>Own captions for the kind's buttons, in their order; the codes stay the kind's.</summary>
    public void SetButtons(string[]? buttons) => cmds_ = buttons;

    /// <summary>Kept for callers that dress their dialogs; the device's dialog has its own look.</summary>
    public void SetFont(Font f) => font_ = f;

    /// <inheritdoc cref="SetFont"/>
    public void SetBackground(int c) => background_ = c;

    /// <summary>A dialog has no soft keys.</summary>
    public void SetSoftLabel(int key, string label)
    {
    }

    public int Show()
    {
        int result = MorivPlugin.ShowDialog(type_, title_, msg_, cmds_ is null ? null : string.Join(",", cmds_));
        if (url_ is not null && result is (BUTTON_OK or BUTTON_YES))
            Canvas.OpenBrowser(url_);
        return result;
    }
}
