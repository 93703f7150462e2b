namespace moriv.vanta.ui;

/// <summary>How one text is drawn in languages other than Japanese, written as "font size,x rule,y rule,anchor". A rule is an
/// absolute value or changes the caller's one when it starts with +, -, * or /; parts left empty change nothing.</summary>
public class TextFormat
{
    private const int Absolute = 0, Add = 1, Subtract = 2, Multiply = 3, Divide = 4;
    private const int HorizontalAnchors = 7, VerticalAnchors = 0x70;

    private static TextFormat? textFormat_;

    private int font_ = -1;

    /// <summary>Operation and value in tenths, or null.</summary>
    private int[]? x_, y_;
    private int anchor_ = -1;

    public TextFormat() { }

    public TextFormat(string? format) => Init(format);

    /// <summary>The one shared format, read anew: use it before the next call.</summary>
    public static TextFormat Create(string? format)
    {
        textFormat_ ??= new TextFormat();
        textFormat_.Init(format);
        return textFormat_;
    }

    public void Init(string? format)
    {
        font_ = -1;
        x_ = null;
        y_ = null;
        anchor_ = -1;
        if (format is null)
            return;

        string[] parts = format.Split(',');
        for (int i = 0; i < parts.Length; i++)
        {
            string part = parts[i].Trim();
            if (part.Length == 0)
                continue;
            if (i == 0)
                font_ = int.Parse(part);
            else if (i == 1)
                x_ = ParseRule(part);
            else if (i == 2)
                y_ = ParseRule(part);
            else if (i == 3)
                anchor_ = int.Parse(part);
        }
    }

    /// <summary>The font size, -1 for none.</summary>
    public int GetFont() => font_;

    public float GetX(float x) => GetXY(x, x_);

    public float GetY(float y) => GetXY(y, y_);

    public float GetXY(float basis, int[]? elem)
    {
        if (elem is null)
            return basis;
        float value = elem[1] / 10f;
        return elem[0] switch
        {
            Absolute => value,
            Add => basis + value,
            Subtract => basis - value,
            Multiply => value * basis,
            _ => basis / value,
        };
    }

    /// <summary>The caller's anchor with this format's horizontal and vertical bits in place of its own.</summary>
    public int GetAnchor(int anchor)
    {
        if (anchor_ == -1)
            return anchor;
        if ((anchor_ & HorizontalAnchors) != 0)
            anchor &= ~HorizontalAnchors;
        if ((anchor_ & VerticalAnchors) != 0)
            anchor &= ~VerticalAnchors;
        return anchor | anchor_;
    }

    private static int[] ParseRule(string text)
    {
        int operation = text[0] switch { '*' => Multiply, '+' => Add, '-' => Subtract, '/' => Divide, _ => Absolute };
        float value = float.Parse(operation == Absolute ? text : text[1..]);
        return [operation, (int)(value * 10)];
    }
}
