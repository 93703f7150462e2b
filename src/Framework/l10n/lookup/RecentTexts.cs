using System.Collections.Concurrent;

namespace moriv.vanta.util;

/// <summary>Windows ask for the same texts in every frame, so what is made of them is kept for a while and leaves no garbage.
/// For any thread.</summary>
internal sealed class RecentTexts(Func<string, string> make)
{
    private const int MostTexts = 256;

    private readonly ConcurrentDictionary<string, string> made_ = new();

    public string Of(string text)
    {
        if (made_.TryGetValue(text, out string? made))
            return made;
        if (made_.Count >= MostTexts)
            made_.Clear();
        return made_[text] = make(text);
    }
}
