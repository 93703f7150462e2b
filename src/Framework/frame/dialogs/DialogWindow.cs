using System.Linq;
using System.Numerics;
using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>A button of a dialog: what scripts call it, what stands on it, and the code that it answers.</summary>
internal sealed record DialogButton(string Name, string Caption, int Code);

/// <summary>What all dialogs share: a framed box in the middle of the darkened window, a title, and buttons for mouse and
/// keys. Everything is drawn from plain rectangles and text, so that it works before any picture is loaded.</summary>
internal abstract class DialogWindow : IModal
{
    protected const int Margin = 10, LineStep = 15;
    private const int Width = 216, ButtonWidth = 64, ButtonHeight = 18, ButtonGap = 6, TitleHeight = 20, Border = 6;
    private const int CaptionMargin = 2, SmallestEqualCaption = 9;

    /// <summary>Room between the panel's edge and the content, and between the panel and the buttons.</summary>
    private const int PanelPadding = 8, PanelGap = 4;

    private const int None = -1;

    private readonly string title_;
    private readonly DialogButton[] buttons_;
    private readonly Area[] buttonAreas_;
    private float captionSize_;
    private int pressed_ = None;

    /// <summary>A button held since before the dialog opened answers nothing.</summary>
    private bool wasHeld_ = ReadPointer().Held;

    private int interruptions_ = Input.Interruptions;

    private bool wasRightHeld_ = Input.IsButtonHeld(1);

    /// <summary>Where the keys stand.</summary>
    private int selected_;

    /// <param name="title">Stands above the content.</param>
    /// <param name="buttons">From left to right; the last one changes least.</param>
    /// <param name="selected">The button on which the keys start.</param>
    protected DialogWindow(string title, DialogButton[] buttons, int selected = 0)
    {
        title_ = title;
        buttons_ = buttons;
        selected_ = selected;
        buttonAreas_ = new Area[buttons.Length];
    }

    public bool Finished { get; private set; }

    /// <summary>The code of the pressed button.</summary>
    public int Code { get; private set; }

    /// <summary>The code for a player who turns away: the last button's, which changes least.</summary>
    private DialogButton Turning => buttons_[^1];

    protected abstract int ContentHeight { get; }

    /// <summary>The height that the window leaves for the content.</summary>
    protected static int RoomForContent => (int)DialogPainter.Size.Height - Height(0);

    /// <summary>The mouse, or a finger: its place, whether it is down, and whether it went down in this frame.</summary>
    protected (float X, float Y) Pointer { get; private set; }
    protected bool PointerHeld { get; private set; }
    protected bool PointerPressed { get; private set; }

    protected abstract void DrawContent(DialogPainter painter, float left, float top, float width);

    /// <summary>Keys and mouse for the content; true when it has used Enter or the arrows.</summary>
    protected virtual bool UpdateContent() => false;

    /// <summary>Whether the key presses the button on which the keys stand.</summary>
    protected virtual bool Confirms(int key) => key is KeyCodes.Return or KeyCodes.KeypadEnter or KeyCodes.Space;

    /// <summary>An answer by words other than a button's name.</summary>
    protected virtual bool AnswerContent(string answer) => false;

    public void Update()
    {
        Layout();
        UpdatePointer();
        if (!UpdateContent())
            UpdateKeys();
    }

    private static (Vector2 Place, bool Held) ReadPointer() => Input.Touches.Count > 0
        ? (Input.Touches[0].Position, Input.Touches[0].Phase < TouchPhase.Ended)
        : (Input.Mouse, Input.IsButtonHeld(0));

    private void UpdatePointer()
    {
        (Vector2 place, bool held) = ReadPointer();
        Pointer = DialogPainter.ToGame(place);
        PointerHeld = held;
        PointerPressed = held && !wasHeld_;
        wasHeld_ = held;
        // Another window took the focus: the button was not let go by the player.
        if (interruptions_ != Input.Interruptions)
            (pressed_, interruptions_) = (None, Input.Interruptions);

        int under = Array.FindIndex(buttonAreas_, area => DialogPainter.Contains(area, Pointer));
        if (PointerPressed && under != None)
            (pressed_, selected_) = (under, under);
        else if (!held && pressed_ != None)
        {
            if (under == pressed_)
                Press(buttons_[pressed_]);
            pressed_ = None;
        }

        if (Input.IsButtonHeld(1) && !wasRightHeld_)
            Press(Turning);
        wasRightHeld_ = Input.IsButtonHeld(1);
    }

    private void UpdateKeys()
    {
        foreach (KeyPress press in Input.Presses)
        {
            switch (press.Key)
            {
                case KeyCodes.Left or KeyCodes.Up:
                    selected_ = (selected_ + buttons_.Length - 1) % buttons_.Length;
                    break;
                case KeyCodes.Right or KeyCodes.Down or KeyCodes.Tab:
                    selected_ = (selected_ + 1) % buttons_.Length;
                    break;
                case var key when Confirms(key) && !press.Repeat:
                    Press(buttons_[selected_]);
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
        DialogButton? button = Array.Find(buttons_, button => button.Name.Equals(answer, StringComparison.OrdinalIgnoreCase)
            || button.Caption.Equals(answer, StringComparison.OrdinalIgnoreCase));
        if (button is null)
            return AnswerContent(answer);
        Press(button);
        return true;
    }

    public void Cancel() => Press(Turning);

    private static int Height(int content) => TitleHeight + content + PanelPadding * 2 + PanelGap + ButtonHeight + Border * 2;

    private (float Left, float Top) Layout()
    {
        (float screenWidth, float screenHeight) = DialogPainter.Size;
        int height = Height(ContentHeight);
        float left = MathF.Floor((screenWidth - Width) / 2), top = MathF.Max(0, MathF.Floor((screenHeight - height) / 2));
        LayOutButtons(left, top + height - Border - ButtonHeight);
        return (left, top);
    }

    /// <summary>All are equally wide, and their captions equally large. Where that would make the captions too small, each button is
    /// as wide as its own.</summary>
    private void LayOutButtons(float left, float top)
    {
        int count = buttons_.Length;
        int room = Width - 2 * (Border + Margin) + ButtonGap;
        float equal = Math.Min(ButtonWidth, room / count - ButtonGap);
        captionSize_ = buttons_.Min(button => DialogPainter.FittingSize(button.Caption, equal - 2 * CaptionMargin));
        bool isEqual = captionSize_ >= SmallestEqualCaption;
        if (!isEqual)
        {
            string captions = string.Concat(buttons_.Select(static button => button.Caption));
            captionSize_ = DialogPainter.FittingSize(captions, room - count * (ButtonGap + 2 * CaptionMargin));
        }

        float x = left + (Width + ButtonGap - buttons_.Sum(button => WidthOf(button) + ButtonGap)) / 2;
        for (int i = 0; i < count; i++)
        {
            buttonAreas_[i] = new Area(MathF.Floor(x), top, WidthOf(buttons_[i]), ButtonHeight);
            x += WidthOf(buttons_[i]) + ButtonGap;
        }

        float WidthOf(DialogButton button) =>
            isEqual ? equal : DialogPainter.Measure(button.Caption, captionSize_) + 2 * CaptionMargin;
    }

    public void Draw()
    {
        (float left, float top) = Layout();
        var painter = new DialogPainter();
        painter.Darken();
        painter.Window(new Area(left, top, Width, Height(ContentHeight)), title_);
        var panel = new Area(left + Margin - 1, top + Border + TitleHeight, Width - 2 * Margin + 1,
            ContentHeight + 2 * PanelPadding);
        painter.Panel(panel);
        DrawContent(painter, left + Border + Margin, panel.Y + PanelPadding, Width - 2 * (Border + Margin));
        for (int i = 0; i < buttons_.Length; i++)
            painter.Button(buttonAreas_[i], buttons_[i].Caption, captionSize_, i == selected_, i == pressed_);
    }
}
