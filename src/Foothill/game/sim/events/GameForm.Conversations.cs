namespace form;

/// <summary>Conversations: a text is laid out in lines and pages for the conversation window.</summary>
public partial class GameForm
{
    /// <summary>The vice-principal says something; then window <paramref name="TModori"/> opens.</summary>
    [Pending("the layout of conversations")]
    public static void AddKaiwa(string TK, int TModori) => KaiwaMoforiForm = TModori;
}
