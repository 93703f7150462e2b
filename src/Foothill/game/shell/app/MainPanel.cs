namespace panel;

/// <summary>Asks the player for any text, by default as long as a school's name.</summary>
public class MainPanel : qnv.panel.MainPanel
{
    private const int NameLength = 14, AnyText = 2;

    public MainPanel()
    {
    }

    public MainPanel(string label, string defaultText) : this(label, defaultText, NameLength)
    {
    }

    /// <param name="maxLength">In half-width characters.</param>
    public MainPanel(string label, string defaultText, int maxLength) : base(label, defaultText, maxLength, AnyText, null)
    {
    }
}
