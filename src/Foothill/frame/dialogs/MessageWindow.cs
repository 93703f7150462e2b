/*
 * Shows a question's message, wrapped once when the window is made, above the buttons that its
 * kind calls for; layout, input and the answer come from DialogWindow.
 */
namespace moriv.vanta.ui.dialogs;

/// <summary>A message with its kind's buttons.</summary>
internal sealed class MessageWindow : DialogWindow
{
    /// <summary>
    /// Equals the inner width in DialogWindow, 216 - 2 * (6 + 10); change them together.
    /// </summary>
    private const int TextWidth = 184;

    private readonly List<string> lines_;

    public MessageWindow(DialogQuestion question) : base(question.Title, Buttons(question)) =>
        lines_ = DialogPainter.Wrap(question.Message, TextWidth);

    /// <summary>
    /// Three lines give 3 * 15 + 4 = 49, and the box grows with them.
    /// </summary>
    protected override int ContentHeight => lines_.Count * LineStep + 4;

    protected override void DrawContent(DialogPainter painter, float left, float top, float width)
    {
        foreach (var line in lines_)
        {
            painter.Text(line, left, top, DialogPainter.TextColour);
            top += LineStep;
        }
    }

    /// <summary>
    /// Order matters: Escape and Cancel choose the last button.
    /// </summary>
    private static DialogButton[] Buttons(DialogQuestion question)
    {
        DialogButton ok = new("ok", "OK", Dialog.BUTTON_OK);
        DialogButton yes = new("yes", Language.LT("はい"), Dialog.BUTTON_YES);
        DialogButton no = new("no", Language.LT("いいえ"), Dialog.BUTTON_NO);
        DialogButton cancel = new("cancel", Language.LT("キャンセル"), Dialog.BUTTON_CANCEL);
        DialogButton[] buttons = question.Kind switch
        {
            Dialog.DIALOG_YESNO => [yes, no],
            Dialog.DIALOG_YESNOCANCEL => [yes, no, cancel],
            _ => [ok],
        };
        // Surplus captions are ignored. Names stay, so scripts can still answer "yes" to a renamed
        // button.
        for (var i = 0; i < buttons.Length && i < question.Captions.Length; i++)
            buttons[i] = buttons[i] with { Caption = question.Captions[i] };
        return buttons;
    }
}
