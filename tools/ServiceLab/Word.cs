using System.Linq;
using ServiceLab.Words;

namespace ServiceLab;

/// <param name="Open">Runs on the main thread; what needs the network goes through <see cref="Lab.Work"/>.</param>
internal sealed record Word(string Name, string Meaning, Action Open)
{
    /// <summary>A new group of words gets a file in Words and a line here.</summary>
    public static readonly Word[] OfService =
    [
        .. ClientWords.All,
        .. FriendWords.All,
        .. MatchWords.All,
        .. OfferWords.All,
    ];

    private static readonly Dictionary<string, Word> ByName = OfService.Concat(WindowWords.All).ToDictionary(word => word.Name);

    public static Word? Find(string name) => ByName.GetValueOrDefault(name);
}
