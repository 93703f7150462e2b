namespace Engine.Scenes;

/// <summary>A text that whoever draws the scene shows at its object.</summary>
public sealed class TextControl : Attachment
{
    public string Text { get; set; } = "";
}

/// <summary>Something to press; whoever draws the scene passes the presses on.</summary>
public sealed class ButtonControl : Attachment
{
    /// <summary>A copy begins without handlers.</summary>
    public event Action? Clicked;

    /// <summary>A button that is hidden or disabled does nothing.</summary>
    public void Click()
    {
        if (IsWorking)
            Clicked?.Invoke();
    }

    protected override void OnCopied() => Clicked = null;
}
