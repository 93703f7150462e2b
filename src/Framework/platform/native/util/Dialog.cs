namespace moriv.vanta.native.util;

/// <summary>The device's dialogs in a development run, where no device stands behind the bridge. They are the same dialogs,
/// drawn in the same window.</summary>
public static class Dialog
{
    private const int AnyText = 2;

    /// <summary>The first argument names the kind: "dialog", "input", "ime" or "lang"; the rest is what the kind shows. Null
    /// outside a development run.</summary>
    public static string?[]? ShowVantaDialog(params object[] args) => MainThread.Ask(() =>
    {
        if (!Config.VANTA_EDITOR)
            return null;
        IDialogHost host = IDialogHost.Current;
        return args[0] switch
        {
            "dialog" => [host.Ask(new DialogQuestion((int)args[1], (string)args[2], (string)args[3],
                Captions(args.Length > 4 ? (string)args[4] : null))).ToString()],
            "input" => Answer(host.Ask(new TextQuestion((string)args[1], (string)args[2], AnyText,
                (string)args[3], (string)args[4], 0))),
            "ime" => [host.Ask(new TextQuestion("", (string)args[1], AnyText, Language.LT("了解"), "", 0)).Text],
            "lang" => host.Ask(new LanguageQuestion(((string)args[1]).Split(','), (int)args[2], (string)args[3], (int)args[4])),
            _ => throw new ArgumentException($"There is no dialog of the kind {args[0]}."),
        };
    });

    /// <summary>The captions that a dialog's buttons get in their order; none for the kind's own.</summary>
    internal static string[] Captions(string? buttons) => string.IsNullOrEmpty(buttons) ? [] : buttons.Split(',');

    /// <summary>The answer of a text entry as the device gives it: the first element is null when the player gave up.</summary>
    internal static string?[] Answer(TextAnswer answer) => [answer.Accepted ? answer.Text : null, answer.Text];
}
