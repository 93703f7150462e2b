/*
 * Edits one line of text inside a dialog and returns it with the chosen button. DrawContent lays
 * out box_, and UpdateContent uses that rectangle for the input method and for mouse hits, so
 * input works on the layout of the last draw. Typing, pasting, cutting and deleting meet in
 * Replace, which swaps the range between anchor_ and caret_ for new text and leaves both behind
 * it. Both places have to stay within 0 and the length of text_, because the slices rely on it.
 */
using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>A line of text to edit, with the system's input method, selection and clipboard.</summary>
internal sealed class TextWindow : DialogWindow
{
    private const int Accept = 1, GiveUp = 0, BoxHeight = 20, Numbers = 0, Letters = 1;
    private const int BlinkMilliseconds = 500;

    private readonly int mode_;
    private string text_;

    /// <summary>Where typing goes on, and where the selection began.</summary>
    private int caret_, anchor_;

    /// <summary>
    /// Set by each draw and read by the next update; until the first draw it is an empty area.
    /// </summary>
    private Area box_;

    public TextWindow(TextQuestion question)
        : base(question.Title, question.Negative.Length == 0
            ? [new DialogButton("ok", question.Positive, Accept)]
            : [new DialogButton("ok", question.Positive, Accept), new DialogButton("cancel", question.Negative, GiveUp)])
    {
        mode_ = question.Mode;
        text_ = question.Text;
        // Only the caret goes to the end; anchor_ stays 0, so the whole given text starts out
        // selected and the first typed character replaces it.
        caret_ = text_.Length;
    }

    /// <summary>
    /// The text comes back even when the dialog was given up, so callers have to look at the first
    /// value before using it.
    /// </summary>
    public TextAnswer Result => new(Code == Accept, text_);

    protected override int ContentHeight => BoxHeight + 8;

    private (int From, int To) Selection => (Math.Min(caret_, anchor_), Math.Max(caret_, anchor_));

    /// <summary>
    /// Takes the given answer as the whole text and presses a nameless button carrying Accept, the
    /// code that Result compares with.
    /// </summary>
    protected override bool AnswerContent(string answer)
    {
        text_ = answer;
        Press(new DialogButton("", "", Accept));
        return true;
    }

    /// <summary>
    /// Returning true keeps this update's keys from the dialog's buttons; false lets them have the
    /// keys too.
    /// </summary>
    protected override bool UpdateContent()
    {
        Host.StartTextInput(DialogPainter.ToWindow(box_));
        // While the input method composes, the keys are its own.
        if (Input.Composition.Length > 0)
            return true;
        // Caret and anchor move together while the button is held, so a drag moves the caret and
        // selects nothing. The 4 is the left margin that DrawContent puts before the text.
        if (Input.IsButtonHeld(0) && DialogPainter.Contains(box_, DialogPainter.Mouse))
            caret_ = anchor_ = Nearest(DialogPainter.Mouse.X - box_.X - 4);
        // Typed text goes in before the key presses of the same update are carried out. When
        // nothing was typed, Replace returns early and the selection survives.
        Replace(Input.Typed);
        foreach (var press in Input.Presses)
            Edit(press);
        // A second pass, so that every press has been edited in before an arrow ends the method.
        foreach (var press in Input.Presses)
        {
            // The arrows belong to the text; Enter, Escape and Tab to the buttons.
            if (press.Key is KeyCodes.Left or KeyCodes.Right or KeyCodes.Up or KeyCodes.Down)
                return true;
        }
        return false;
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
            // The caret ends behind the text and the anchor at its start, so a following Shift and
            // arrow shrinks the selection from the right.
            case 'a' when press.Control:
                (anchor_, caret_) = (0, text_.Length);
                break;
            case 'c' or 'x' when press.Control:
                var (from, to) = Selection;
                Device.Clipboard = text_[from..to];
                if (press.Key == 'x')
                    Replace("", always: true);
                break;
            case 'v' when press.Control:
                // Pasted text passes IsAllowed like typed text, so line breaks and tabs drop out
                // and the text stays one line.
                Replace(Device.Clipboard);
                break;
        }
    }

    /// <summary>
    /// With select the anchor stays where it was and the selection spans from there to the new
    /// caret; without it the selection collapses.
    /// </summary>
    private void Move(int to, bool select)
    {
        caret_ = to;
        if (!select)
            anchor_ = to;
    }

    /// <summary>The place of the next character; one of two units is stepped over whole.</summary>
    private int Step(int direction)
    {
        // With one surrogate pair after "a" the length is 3: from 1 a step right lands on 2, the
        // low half, and goes on to 3; from 3 a step left goes over 2 to 1. At either end the clamp
        // returns the same place.
        var to = Math.Clamp(caret_ + direction, 0, text_.Length);
        return to > 0 && to < text_.Length && char.IsLowSurrogate(text_[to]) ? to + direction : to;
    }

    /// <summary>
    /// Without a selection the neighbouring character is selected first, so both cases remove a
    /// range. At the edge of the text Step does not move, the range is empty and nothing changes.
    /// </summary>
    private void Delete(int direction)
    {
        if (anchor_ == caret_)
            anchor_ = Step(direction);
        Replace("", always: true);
    }

    /// <summary>Puts a text in the selection's place.</summary>
    private void Replace(string text, bool always = false)
    {
        // An empty text normally means that nothing was typed; a deletion has to pass always to
        // get past this.
        if (text.Length == 0 && !always)
            return;
        var (from, to) = Selection;
        var allowed = string.Concat(Array.FindAll(text.ToCharArray(), IsAllowed));
        text_ = text_[..from] + allowed + text_[to..];
        // With "abcd", a selection from 1 to 3 and the text "X", the result is "aXd" and the caret
        // stands at 2.
        caret_ = anchor_ = from + allowed.Length;
    }

    /// <summary>
    /// Control characters are refused in every mode; the mode only narrows what is left.
    /// </summary>
    private bool IsAllowed(char c) => !char.IsControl(c) && mode_ switch
    {
        Numbers => char.IsAsciiDigit(c) || c is '-' or '.',
        Letters => char.IsAscii(c),
        _ => true,
    };

    private int Nearest(float x)
    {
        // Passes each character whose right edge, less 3 pixels, is at or left of x. With
        // characters 8 wide, x = 4 gives place 0 and x = 5 gives place 1; an x beyond the text
        // gives its length.
        var place = 0;
        while (place < text_.Length && DialogPainter.Measure(text_.AsSpan(0, place + 1)) - 3 <= x)
            place++;
        return place;
    }

    protected override void DrawContent(DialogPainter painter, float left, float top, float width)
    {
        box_ = new Area(left, top + 2, width, BoxHeight);
        painter.Well(box_);
        float x = left + 4, y = top + 5;
        var composition = Input.Composition;
        // The unfinished composition is spliced in at the caret for display only; text_ stays
        // unchanged.
        var shown = text_[..caret_] + composition + text_[caret_..];
        var (from, to) = Selection;
        // The selection counts places in text_, which match those in shown only while nothing is
        // being composed.
        if (composition.Length == 0 && from < to)
        {
            var start = DialogPainter.Measure(shown.AsSpan(0, from));
            painter.Fill(new Area(x + start, y - 1, DialogPainter.Measure(shown.AsSpan(from, to - from)), 15), DialogPainter.Marked);
        }
        painter.Text(shown, x, y, DialogPainter.TextColour);
        var before = DialogPainter.Measure(shown.AsSpan(0, caret_));
        if (composition.Length > 0)
            painter.Fill(new Area(x + before, y + 13, DialogPainter.Measure(composition), 1), DialogPainter.TitleColour);
        // Visible in even half seconds: at 1200 the quotient is 2 and the caret shows, at 700 it
        // is 1 and the caret is hidden.
        if (Host.Clock.Now / BlinkMilliseconds % 2 == 0)
        {
            // The input method's own caret is limited to the composition's length, so the slice
            // cannot run past the spliced text.
            var caret = DialogPainter.Measure(shown.AsSpan(0, caret_ + Math.Min(Input.CompositionCaret, composition.Length)));
            painter.Fill(new Area(x + caret, y - 1, 1, 15), DialogPainter.TextColour);
        }
    }
}
