using Engine.Scenes;

namespace message;

/// <summary>Shows a web page. On a desktop the system's browser does that, once the view has an address and is visible.</summary>
public sealed class WebView : Attachment
{
    private Action<string>? report_;

    /// <summary>What the page leaves free of its panel, in pixels of the screen. A browser has a window of its own.</summary>
    public (int Left, int Top, int Right, int Bottom) Margins { get; set; }

    public string? Url { get; private set; }

    public bool IsVisible { get; private set; }

    /// <summary>The browser has taken the address; it gets none but web pages.</summary>
    public bool IsOpen { get; private set; }

    /// <param name="report">Hears what the view has to say about its page.</param>
    public void Init(Action<string> report) => (report_, Url, IsVisible, IsOpen) = (report, null, false, false);

    public void LoadUrl(string url)
    {
        Url = url;
        Open();
    }

    public void SetVisible(bool visible)
    {
        (IsVisible, IsOpen) = (visible, false);
        Open();
    }

    private void Open()
    {
        if (!IsVisible || Url is null)
            return;
        IsOpen = Canvas.OpenBrowser(Url);
        report_?.Invoke(IsOpen ? "WebView: opened in the browser" : "WebView: the address was not opened");
    }
}
