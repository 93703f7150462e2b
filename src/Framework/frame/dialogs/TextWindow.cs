using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>A line of text to edit, with the system's input method, selection and clipboard.</summary>
internal sealed class TextWindow : DialogWindow
{
    private const int Accept = 1, GiveUp = 0, Numbers = 0, Letters = 1;
    private const int BoxHeight = 20, Inset = 4;
    private const int BlinkMilliseconds = 500;

    private readonly int mode_, maxLength_;
    private string text_;

    /// <summary>Where typing goes on, and where the selection began. At first all is selected: typing replaces it.</summary>
    private int caret_, anchor_;

    /// <summary>The first character in sight of a text too long for its box.</summary>
    private int first_;
    private bool isSelecting_;

    private Area box_;

    public TextWindow(TextQuestion question)
        : base(question.Title, question.Negative.Length == 0
            ? [new DialogButton("ok", question.Positive, Accept)]
            : [new DialogButton("ok", question.Positive, Accept), new DialogButton("cancel", question.Negative, GiveUp)])
    {
        mode_ = question.Mode;
        maxLength_ = question.MaxLength > 0 ? question.MaxLength : int.MaxValue;
        text_ = question.Text;
        caret_ = text_.Length;
    }

    public TextAnswer Result => new(Code == Accept, text_);

    protected override int ContentHeight => BoxHeight + 4;

    private (int From, int To) Selection => (Math.Min(caret_, anchor_), Math.Max(caret_, anchor_));

    /// <summary>A blank belongs to the text.</summary>
    protected override bool Confirms(int key) => key != KeyCodes.Space && base.Confirms(key);

    protected override bool AnswerContent(string answer)
    {
        text_ = answer;
        Move(answer.Length, false);
        Press(new DialogButton("", "", Accept));
        return true;
    }

    protected override bool UpdateContent()
    {
        Host.StartTextInput(DialogPainter.ToWindow(box_));
        // Whoever types on settles one word and begins the next in the same moment.
        Replace(Input.Typed);
        // While the input method composes, the keys are its own. A click on a button takes the text as the box shows it.
        if (Input.Composition.Length > 0)
        {
            if (Finished)
                Replace(Input.Composition);
            return true;
        }

        Select();
        foreach (KeyPress press in Input.Presses)
            Edit(press);
        foreach (KeyPress press in Input.Presses)
        {
            // The arrows belong to the text; Enter, Escape and Tab to the buttons.
            if (press.Key is KeyCodes.Left or KeyCodes.Right or KeyCodes.Up or KeyCodes.Down)
                return true;
        }

        return false;
    }

    /// <summary>A press puts the caret, dragging selects.</summary>
    private void Select()
    {
        isSelecting_ = PointerHeld && (isSelecting_ || PointerPressed && DialogPainter.Contains(box_, Pointer));
        if (isSelecting_)
            Move(Nearest(Pointer.X - box_.X - Inset), !PointerPressed);
    }

    private void Edit(KeyPress press)
    {
        switch (press.Key)
        {
            case KeyCodes.Left:
                Move(Step(-1), press.Shift);
                break;
            case KeyCodes.Right:
                Move(Step(1), press.Shift);
                break;
            case KeyCodes.Home or KeyCodes.Up:
                Move(0, press.Shift);
                break;
            case KeyCodes.End or KeyCodes.Down:
                Move(text_.Length, press.Shift);
                break;
            case KeyCodes.Backspace:
                Delete(-1);
                break;
            case KeyCodes.Delete:
                Delete(1);
                break;
            case 'a' when press.Control:
                (anchor_, caret_) = (0, text_.Length);
                break;
            case 'c' or 'x' when press.Control:
                (int from, int to) = Selection;
                Device.Clipboard = text_[from..to];
                if (press.Key == 'x')
                    Replace("", always: true);
                break;
            case 'v' when press.Control:
                Replace(Device.Clipboard);
                break;
        }
    }

    private void Move(int to, bool select)
    {
        caret_ = to;
        if (!select)
            anchor_ = to;
    }

    /// <summary>The place of the next character; one of two units is stepped over whole.</summary>
    private int Step(int direction)
    {
        int to = Math.Clamp(caret_ + direction, 0, text_.Length);
        return IsInsidePair(to) ? to + direction : to;
    }

    private void Delete(int direction)
    {
        if (anchor_ == caret_)
            anchor_ = Step(direction);
        Replace("", always: true);
    }

    /// <summary>Puts a text in the selection's place.</summary>
    private void Replace(string text, bool always = false)
    {
        if (text.Length == 0 && !always)
            return;
        (int from, int to) = Selection;
        string allowed = string.Concat(Array.FindAll(text.ToCharArray(), IsAllowed));
        int room = Math.Max(0, maxLength_ - (text_.Length - (to - from)));
        if (allowed.Length > room)
            allowed = allowed[..(room > 0 && char.IsHighSurrogate(allowed[room - 1]) ? room - 1 : room)];
        text_ = text_[..from] + allowed + text_[to..];
        caret_ = anchor_ = from + allowed.Length;
    }

    private bool IsAllowed(char c) => !char.IsControl(c) && mode_ switch
    {
        Numbers => char.IsAsciiDigit(c) || c is '-' or '.',
        Letters => char.IsAscii(c),
        _ => true,
    };

    private int Nearest(float x)
    {
        int place = Math.Min(first_, text_.Length);
        while (place < text_.Length && DialogPainter.Measure(text_.AsSpan(first_, place + 1 - first_)) - 3 <= x)
            place++;
        return IsInsidePair(place) ? place + 1 : place;
    }

    /// <summary>Whether a place lies between the two units of one character.</summary>
    private bool IsInsidePair(int place) => place > 0 && place < text_.Length && char.IsLowSurrogate(text_[place]);

    protected override void DrawContent(DialogPainter painter, float left, float top, float width)
    {
        box_ = new Area(left, top + 2, width, BoxHeight);
        painter.Well(box_);
        string composition = Input.Composition;
        bool composes = composition.Length > 0;
        (int from, int to) = Selection;
        // What is being written will take the selection's place.
        string shown = composes ? text_[..from] + composition + text_[to..] : text_;
        int caret = composes ? from + Math.Min(Input.CompositionCaret, composition.Length) : caret_;
        int last = Scroll(shown, caret, width - 2 * Inset);
        float y = top + 5;
        if (!composes)
            Underlay(from, to, y - 1, 15, DialogPainter.Marked);
        painter.Text(shown.AsSpan(first_, last - first_), left + Inset, y, DialogPainter.TextColour);
        Underlay(from, from + composition.Length, y + 13, 1, DialogPainter.TitleColour);
        if (Host.Clock.Now / BlinkMilliseconds % 2 == 0)
            painter.Fill(new Area(PlaceOf(caret), y - 1, 1, 15), DialogPainter.TextColour);

        float PlaceOf(int character) =>
            left + Inset + DialogPainter.Measure(shown.AsSpan(first_, Math.Clamp(character, first_, last) - first_));

        void Underlay(int start, int end, float at, int height, int rgb) =>
            painter.Fill(new Area(PlaceOf(start), at, PlaceOf(end) - PlaceOf(start), height), rgb);
    }

    /// <summary>Brings the caret into sight, with as much of the text as the box can hold; gives the end of that part.</summary>
    private int Scroll(string text, int caret, float width)
    {
        first_ = Math.Min(first_, caret);
        while (DialogPainter.Measure(text.AsSpan(first_, caret - first_)) > width)
            first_++;
        while (first_ > 0 && DialogPainter.Measure(text.AsSpan(first_ - 1)) <= width)
            first_--;
        int last = caret;
        while (last < text.Length && DialogPainter.Measure(text.AsSpan(first_, last + 1 - first_)) <= width)
            last++;
        return last;
    }
}
