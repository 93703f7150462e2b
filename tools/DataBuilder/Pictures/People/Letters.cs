using System.Linq;
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People;

/// <summary>A picture of letters that have no colours yet, so that parts are laid over each other by what they are: a tie
/// covers the shirt, but not the arm before it.</summary>
internal sealed class Letters(int width, int height)
{
    private const char Empty = '.';

    private readonly char[] letters_ = [.. Enumerable.Repeat(Empty, width * height)];

    /// <summary>Lays rows of letters over the picture, their first row at <paramref name="top"/>; dots leave what lies below.
    /// <paramref name="covers"/> tells by the letter below whether it may be covered.</summary>
    public Letters Lay(string[] rows, int left, int top, Predicate<char>? covers = null)
    {
        for (int row = Math.Max(0, -top); row < rows.Length && top + row < height; row++)
        {
            for (int column = 0; column < rows[row].Length; column++)
            {
                int x = left + column;
                char letter = rows[row][column];
                if (letter == Empty || x < 0 || x >= width)
                    continue;
                ref char below = ref letters_[(top + row) * width + x];
                if (covers is null || covers(below))
                    below = letter;
            }
        }

        return this;
    }

    /// <summary>Turns a letter into its shade wherever it lies right below one of some others, as skin does below hair.</summary>
    public Letters Shade(char lit, char shade, string below)
    {
        for (int place = width; place < letters_.Length; place++)
        {
            if (letters_[place] == lit && below.Contains(letters_[place - width]))
                letters_[place] = shade;
        }

        return this;
    }

    /// <summary>A copy with some of the letters only.</summary>
    public Letters Only(Func<char, bool> keeps)
    {
        var copy = new Letters(width, height);
        for (int place = 0; place < letters_.Length; place++)
            copy.letters_[place] = keeps(letters_[place]) ? letters_[place] : Empty;
        return copy;
    }

    /// <summary>The picture in the colours of a key, with the dark line that people have round them.</summary>
    public Canvas Paint(IReadOnlyDictionary<char, Colour> key, Colour line = default)
    {
        IEnumerable<string> rows = letters_.Chunk(width).Select(row => new string(row));
        return Pattern.Draw(string.Join('\n', rows), key).Outlined(line.IsNone ? Palette.Wood0 : line);
    }
}
