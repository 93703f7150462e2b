using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>A button of a dialog: what scripts call it, what stands on it, and the code that it answers.</summary>
internal sealed record DialogButton(string Name, string Caption, int Code);

/// <summary>What all dialogs share: a framed box in the middle of the darkened window, a title, and buttons for mouse and
/// keys. Everything is drawn from plain rectangles and text, so that it works before any picture is loaded.</summary>
internal abstract class DialogWindow : IModal
{
    protected const int Margin = 10, LineStep = 15;
    private const int Width = 216, ButtonHeight = 20, ButtonGap = 6, TitleHeight = 22, Border = 6;

    private const int None = -1;

    private readonly string title_;
    private readonly DialogButton[] buttons_;
    private readonly Area[] buttonAreas_;
    private int pressed_ = None;

    /// <summary>Where the keys stand.</summary>
    protected int Selected { get; set; }

    protected DialogWindow(string title, DialogButton[] buttons)
    {
        title_ = title;
        buttons_ = buttons;
        buttonAreas_ = new Area[buttons.Length];
    }

    public bool Finished { get; private set; }

    /// <summary>The code of the pressed button.</summary>
    public int Code { get; private set; }

    /// <summary>The code for a player who turns away: the last button's, which changes least.</summary>
    private DialogButton Turning => buttons_[^1];

    protected abstract int ContentHeight { get; }

    protected abstract void DrawContent(DialogPainter painter, float left, float top, float width);

    /// <summary>Keys and mouse for the content; true when it has used Enter or the arrows.</summary>
    protected virtual bool UpdateContent() => false;

    /// <summary>An answer by words other than a button's name.</summary>
    protected virtual bool AnswerContent(string answer) => false;

    public void Update()
    {
        Layout();
        UpdateMouse();
        if (!UpdateContent())
            UpdateKeys();
    }

    private void UpdateMouse()
    {
        var under = Under(DialogPainter.Mouse);
        var held = Input.IsButtonHeld(0);
        if (held && pressed_ == None && under != None)
            (pressed_, Selected) = (under, under);
        else if (!held && pressed_ != None)
        {
            if (under == pressed_)
                Press(buttons_[pressed_]);
            pressed_ = None;
        }
    }

    private int Under((float X, float Y) mouse) => Array.FindIndex(buttonAreas_, area => DialogPainter.Contains(area, mouse));

    private void UpdateKeys()
    {
        foreach (var press in Input.Presses)
        {
            switch (press.Key)
            {
                case KeyCodes.Left or KeyCodes.Up:
                    Selected = (Selected + buttons_.Length - 1) % buttons_.Length;
                    break;
                case KeyCodes.Right or KeyCodes.Down or KeyCodes.Tab:
                    Selected = (Selected + 1) % buttons_.Length;
                    break;
                case KeyCodes.Return or KeyCodes.KeypadEnter when !press.Repeat:
                    Press(buttons_[Selected]);
                    return;
                case KeyCodes.Escape when !press.Repeat:
                    Press(Turning);
                    return;
            }
        }
    }

    protected void Press(DialogButton button)
    {
        Code = button.Code;
        Finished = true;
    }

    public bool Answer(string answer)
    {
        var button = Array.Find(buttons_, button => button.Name.Equals(answer, StringComparison.OrdinalIgnoreCase)
            || button.Caption.Equals(answer, StringComparison.OrdinalIgnoreCase));
        if (button is null)
            return AnswerContent(answer);
        Press(button);
        return true;
    }

    public void Cancel() => Press(Turning);

    private int Height => TitleHeight + ContentHeight + ButtonHeight + Margin * 2 + Border * 2;

    private (float Left, float Top) Layout()
    {
        var (screenWidth, screenHeight) = DialogPainter.Size;
        float left = MathF.Floor((screenWidth - Width) / 2), top = MathF.Max(0, MathF.Floor((screenHeight - Height) / 2));
        var room = Width - 2 * (Border + Margin) + ButtonGap;
        var width = Math.Min(90, room / buttons_.Length - ButtonGap);
        var x = left + (Width - (width + ButtonGap) * buttons_.Length + ButtonGap) / 2f;
        for (var i = 0; i < buttons_.Length; i++, x += width + ButtonGap)
            buttonAreas_[i] = new Area(MathF.Floor(x), top + Height - Border - Margin / 2 - ButtonHeight, width, ButtonHeight);
        return (left, top);
    }

    public void Draw()
    {
        var (left, top) = Layout();
        var painter = new DialogPainter();
        painter.Darken();
        painter.Frame(new Area(left, top, Width, Height));
        float inner = left + Border + Margin, innerWidth = Width - 2 * (Border + Margin);
        painter.Text(title_, left + Width / 2f, top + Border + 5, DialogPainter.TitleColour, centred: true);
        painter.Fill(new Area(left + Border, top + Border + TitleHeight - 1, Width - 2 * Border, 1), DialogPainter.Divider);
        DrawContent(painter, inner, top + Border + TitleHeight + Margin / 2, innerWidth);
        for (var i = 0; i < buttons_.Length; i++)
            painter.Button(buttonAreas_[i], buttons_[i].Caption, i == Selected, i == pressed_);
    }
}
