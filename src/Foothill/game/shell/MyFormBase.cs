namespace form;

/// <summary>Base of every form of the game: texts, windows, dialogs and soft keys.</summary>
[Pending("the form's life cycle, windows, dialogs and soft keys")]
public abstract class MyFormBase
{
    /// <summary>The Japanese text in the player's language; the text itself when it has no translation.</summary>
    [Pending("the lookup")]
    public static string LT(string text) => text;

    /// <summary>The same, with "&lt;0&gt;", "&lt;1&gt;" ... replaced by the TAB-separated parts of <paramref name="arg"/>.</summary>
    [Pending("the lookup")]
    public static string LT(string text, string arg)
    {
        var parts = arg.Split('\t');
        text = LT(text);
        for (var i = 0; i < parts.Length; i++)
            text = text.Replace($"<{i}>", LT(parts[i]));
        return text;
    }
}
