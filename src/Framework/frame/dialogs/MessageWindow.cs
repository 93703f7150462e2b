namespace moriv.vanta.ui.dialogs;

/// <summary>A message with its kind's buttons. A message too long for the window, such as a failure's, is cut: the buttons must
/// stay in sight.</summary>
internal sealed class MessageWindow : DialogWindow
{
    private const int TextWidth = 184;

    /// <summary>A message of fewer lines stands in the middle of their room, as in the game's own questions.</summary>
    private const int FewLines = 3;

    private readonly List<string> lines_;

    public MessageWindow(DialogQuestion question) : this(question, Buttons(question))
    {
    }

    private MessageWindow(DialogQuestion question, DialogButton[] buttons) : base(question.Title, buttons, buttons.Length - 1) =>
        lines_ = DialogPainter.Wrap(question.Message, TextWidth);

    private int ShownLines => Math.Clamp(RoomForContent / LineStep, 1, lines_.Count);

    protected override int ContentHeight => Math.Max(ShownLines, FewLines) * LineStep;

    protected override void DrawContent(DialogPainter painter, float left, float top, float width)
    {
        int shown = ShownLines;
        bool isShort = shown < FewLines;
        float x = isShort ? left + width / 2 : left;
        float y = top + (ContentHeight - shown * LineStep) / 2 + 1;
        for (int i = 0; i < shown; i++)
        {
            bool isCut = i == shown - 1 && shown < lines_.Count;
            painter.Text(isCut ? "…" : lines_[i], x, y + i * LineStep, DialogPainter.TextColour, centred: isShort);
        }
    }

    private static DialogButton[] Buttons(DialogQuestion question)
    {
        DialogButton ok = new("ok", Language.LT("了解"), Dialog.BUTTON_OK);
        DialogButton yes = new("yes", Language.LT("はい"), Dialog.BUTTON_YES);
        DialogButton no = new("no", Language.LT("いいえ"), Dialog.BUTTON_NO);
        DialogButton cancel = new("cancel", Language.LT("キャンセル"), Dialog.BUTTON_CANCEL);
        DialogButton[] buttons = question.Kind switch
        {
            Dialog.DIALOG_YESNO => [yes, no],
            Dialog.DIALOG_YESNOCANCEL => [yes, no, cancel],
            _ => [ok],
        };
        for (int i = 0; i < buttons.Length && i < question.Captions.Length; i++)
            buttons[i] = buttons[i] with { Caption = question.Captions[i] };
        return buttons;
    }
}
