using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>Shows the device's questions in the game's own window.</summary>
public sealed class WindowDialogs : IDialogHost
{
    private const int ToastMilliseconds = 2000;

    private string toast_ = "";
    private long toastEnd_;

    public WindowDialogs() => Host.FrameDrawn += DrawToast;

    public int Ask(DialogQuestion question)
    {
        var window = new MessageWindow(question);
        Host.RunModal(window);
        return window.Code;
    }

    public TextAnswer Ask(TextQuestion question)
    {
        var window = new TextWindow(question);
        try
        {
            Host.RunModal(window);
        }
        finally
        {
            Host.StopTextInput();
        }

        return window.Result;
    }

    public string?[] Ask(LanguageQuestion question)
    {
        var window = new LanguageWindow(question);
        Host.RunModal(window);
        return window.Result(this);
    }

    public void ShowToast(string text)
    {
        toast_ = text;
        toastEnd_ = Host.Clock.Now + ToastMilliseconds;
    }

    private void DrawToast()
    {
        if (toast_.Length == 0)
            return;
        if (Host.Clock.Now >= toastEnd_)
        {
            toast_ = "";
            return;
        }

        var painter = new DialogPainter();
        (float width, float height) = DialogPainter.Size;
        List<string> lines = DialogPainter.Wrap(toast_, width - 32);
        float top = height - 24 - lines.Count * 15;
        painter.Fill(new Area(8, top - 4, width - 16, lines.Count * 15 + 6), 0x1E1E1E, 208);
        foreach (string line in lines)
        {
            painter.Text(line, width / 2, top, 0xFFFFFF, centred: true);
            top += 15;
        }
    }
}
