namespace form;

/// <summary>Base of every form of the game: texts, windows, dialogs and soft keys.</summary>
[Pending("the form's life cycle, windows, dialogs and soft keys")]
public abstract class MyFormBase
{
    /// <summary>The Japanese text in the player's language; the text itself when it has no translation.</summary>
    public static string LT(string text) => Language.TranslateText(text, true);

    /// <summary>The same, with "&lt;0&gt;", "&lt;1&gt;" ... replaced by the translated, TAB-separated parts of <paramref name="arg"/>.</summary>
    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);
}
