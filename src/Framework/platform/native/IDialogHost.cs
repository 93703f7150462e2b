namespace moriv.vanta.native;

/// <summary>Shows what the device asks the player. Dialogs, text entry and the list of languages are drawn in the game's own
/// window and must work before any picture is loaded. Called on the main thread.</summary>
public interface IDialogHost
{
    static IDialogHost Current { get; set; } = new NoDialogHost();

    /// <summary>Holds the main thread until a button is pressed and gives its code: OK 1, Cancel 2, Yes 4, No 8.</summary>
    int Ask(DialogQuestion question);

    /// <summary>Holds the main thread until the player has entered a text or given up.</summary>
    TextAnswer Ask(TextQuestion question);

    /// <summary>Holds the main thread until the list of languages has closed. The answer is the chosen row as a number, or a
    /// command: "-1" and the address of a pack to load, "-2" and "ja" or another language to make a template for, "-3" for the
    /// help page. A first element of null means that nothing was chosen.</summary>
    string?[] Ask(LanguageQuestion question);

    /// <summary>Shows a line at the foot of the window for two seconds.</summary>
    void ShowToast(string text);
}

/// <summary>Kinds: information 0, warning 1, error 2, yes or no 3, yes, no or cancel 4. Captions, where given, relabel the
/// kind's buttons in their order.</summary>
public sealed record DialogQuestion(int Kind, string Title, string Message, string[] Captions);

/// <summary>Modes: numbers 0, letters 1, any text 2. A length of 0 or less sets no limit, an empty caption leaves its button
/// out.</summary>
public sealed record TextQuestion(string Title, string Text, int Mode, string Positive, string Negative, int MaxLength);

/// <summary>The text as it stood at the end, also when the player gave up.</summary>
public sealed record TextAnswer(bool Accepted, string Text);

public sealed record LanguageQuestion(string[] Languages, int Selected, string CustomPackLocation, int Mode);

/// <summary>Stands in until the window can show dialogs: a question that nobody can answer is a failure that carries its
/// text.</summary>
internal sealed class NoDialogHost : IDialogHost
{
    public int Ask(DialogQuestion question) => throw Unanswered($"{question.Title}: {question.Message}");

    public TextAnswer Ask(TextQuestion question) => throw Unanswered(question.Title);

    public string?[] Ask(LanguageQuestion question) => throw Unanswered("the list of languages");

    public void ShowToast(string text)
    {
    }

    private static InvalidOperationException Unanswered(string text) => new($"No window can ask the player: {text}");
}
