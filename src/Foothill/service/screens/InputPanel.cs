namespace system.panel;

/// <summary>A text entry whose every setting is the caller's.</summary>
public class InputPanel : qnv.panel.MainPanel
{
    public InputPanel()
    {
    }

    /// <inheritdoc/>
    public InputPanel(string label, string defaultText, int maxLength, int inputMode, string? itemName)
        : base(label, defaultText, maxLength, inputMode, itemName)
    {
    }

    /// <inheritdoc/>
    public override string? Show(Canvas canvas) => base.Show(canvas);

    /// <inheritdoc/>
    public override void Show(Canvas canvas, OnFinishMethod? onFinishMethod) => base.Show(canvas, onFinishMethod);
}
