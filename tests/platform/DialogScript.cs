namespace Tests.platform;

/// <summary>Answers dialogs in the order given and notes what was asked; a question too many is a failure.</summary>
public sealed class DialogScript : IDialogHost, IDisposable
{
    private readonly IDialogHost before_ = IDialogHost.Current;
    private readonly Queue<object> answers_;

    public DialogScript(params object[] answers)
    {
        answers_ = new Queue<object>(answers);
        IDialogHost.Current = this;
    }

    public List<object> Asked { get; } = [];

    public int Ask(DialogQuestion question) => Answer<int>(question);

    public TextAnswer Ask(TextQuestion question) => Answer<TextAnswer>(question);

    public string?[] Ask(LanguageQuestion question) => Answer<string?[]>(question);

    public void ShowToast(string text) => Asked.Add(text);

    public void Dispose() => IDialogHost.Current = before_;

    private T Answer<T>(object question)
    {
        Asked.Add(question);
        return (T)answers_.Dequeue();
    }
}
