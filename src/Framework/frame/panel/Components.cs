namespace moriv.vanta.panel;

/// <summary>A part of a text-entry panel. The device lays the panel out, so places and sizes are only nominal.</summary>
public class Component
{
    public void SetLocation(int x, int y)
    {
    }
}

public class Button(string text) : Component
{
    public readonly string label_ = Language.TranslateSoftLabel(Language.TranslateText(text, true)) ?? "";

    public int GetWidth() => 60;
    public int GetHeight() => 12;

    public void SetEnabled(bool enable)
    {
    }
}

public class Label : Component
{
    public readonly string text_ = "";

    public Label()
    {
    }

    public Label(string text) => text_ = Language.TranslateText(text, true);

    public int GetWidth() => 240;
    public int GetHeight() => 12;

    public void SetText(string text)
    {
    }
}

/// <summary>The text to edit. It never holds the mark that ends a name.</summary>
public class TextBox : Component
{
    public const int DISPLAY_ANY      = 0;
    public const int DISPLAY_PASSWORD = 0;
    public const int NUMBER           = 0;
    public const int ALPHA            = 1;
    public const int KANA             = 2;

    public string text_;
    public readonly int columns_;
    public int mode_ = KANA;
    public int maxLength_;

    /// <summary>The device decides on rows; the mode is set by <see cref="SetInputMode"/>.</summary>
    public TextBox(string text, int columns, int rows, int mode)
    {
        text_ = text.Replace($"{Language.NAME_MARK}", "");
        columns_ = columns;
    }

    public string GetText() => text_;
    public int GetWidth() => 240;
    public int GetHeight() => 12;
    public void SetInputMode(int mode) => mode_ = mode;
    public void SetMaxLength(int length) => maxLength_ = length;
}
