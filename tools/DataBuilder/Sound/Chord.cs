using System.Globalization;
using System.Linq;

namespace DataBuilder.Sound;

/// <summary>A chord by its usual sign (D, Bm, G7, Amaj7, F#m7, C/G). Its steps are counted as in a scale: 1 the root, 3, 5 and 7
/// its notes, 8 to 14 the same an octave higher, 0 the bass. x, y and z are three of its notes from f below middle c upwards,
/// X, Y and Z those an octave higher: from chord to chord they move as little as they can.</summary>
internal readonly record struct Chord(int Root, int Bass, bool IsMinor, int Seventh)
{
    public const int LowestClose = 53;

    private const int LowestRoot = 43;

    /// <summary>The chord that sounds at a place in a bar; several chords share it evenly.</summary>
    public static Chord At(string bar, double place)
    {
        string[] signs = bar.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        return Parse(signs[Math.Min(signs.Length - 1, (int)(place * signs.Length + 0.0001))]);
    }

    private static Chord Parse(string sign)
    {
        string[] parts = sign.Split('/');
        int root = Tone(parts[0], out string kind);
        int bass = parts.Length > 1 ? Tone(parts[1], out _) : root;
        bool isMinor = kind.StartsWith('m') && !kind.StartsWith("maj", StringComparison.Ordinal);
        return new Chord(root, bass, isMinor, kind.Contains("maj7") ? 11 : kind.Contains('7') ? 10 : 12);
    }

    /// <summary>Roots lie between g below the staff and f sharp.</summary>
    private static int Tone(string sign, out string kind)
    {
        int step = "C D EF G A B".IndexOf(sign[0]);
        if (step < 0)
            throw new FormatException($"\"{sign}\" is no chord");
        int at = 1;
        if (at < sign.Length && sign[at] is '#' or 'b')
            step += sign[at++] == '#' ? 1 : -1;
        kind = sign[at..];
        return LowestRoot + (step - LowestRoot % 12 + 24) % 12;
    }

    public bool Holds(int key) => ((int[])[Key(1), Key(3), Key(5), Key(7)]).Any(own => (key - own) % 12 == 0);

    public int Key(string step) =>
        "xyzXYZ".IndexOf(step[0]) is >= 0 and var close ? Close(close)
        : int.TryParse(step, CultureInfo.InvariantCulture, out int number) ? Key(number)
        : throw new FormatException($"\"{step}\" is no step of a chord");

    /// <summary>A seventh takes the place of the root, which the bass has.</summary>
    private int Close(int number) => number / 3 * 12
        + ((int[])[Key(3), Key(5), Key(7)]).Select(key => LowestClose + (key - LowestClose + 24) % 12).Order()
            .ElementAt(number % 3);

    private int Key(int number)
    {
        if (number == 0)
            return Bass;
        int octave = (number - 1) / 7;
        int above = ((number - 1) % 7 + 1) switch
        {
            1 => 0,
            2 => 2,
            3 => IsMinor ? 3 : 4,
            4 => 5,
            5 => 7,
            6 => 9,
            _ => Seventh,
        };
        return Root + 12 * octave + above;
    }
}
