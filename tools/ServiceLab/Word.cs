using ServiceLab.Words;

namespace ServiceLab;

/// <param name="Open">Runs on the main thread; what needs the network goes through <see cref="Lab.Work"/>.</param>
sealed record Word(string Name, string Meaning, Action Open)
{
    /// <summary>A new group of words gets a file in Words and a line here.</summary>
    public static readonly Word[] All =
    [
        .. ClientWords.All,
        .. FriendWords.All,
        .. MatchWords.All,
        .. OfferWords.All,
    ];

    public static Word? Find(string name) => Array.Find(All, word => word.Name == name);
}
