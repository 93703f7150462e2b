using System.Linq;

namespace DataBuilder.Kit;

/// <summary>Small pictures written as rows of letters: a key such as "o=wood0 s=skin2" says what each letter is.
/// A dot is transparent.</summary>
public static class Pattern
{
    /// <summary>Draws the rows. Blanks round a row and empty rows are ignored, so patterns can be indented.</summary>
    public static Canvas Draw(string rows, string key) => Draw(rows, Key(key));

    public static Canvas Draw(string rows, IReadOnlyDictionary<char, Colour> key)
    {
        string[] lines = rows.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        Canvas picture = Blank(lines.Max(line => line.Length), lines.Length);
        for (int y = 0; y < lines.Length; y++)
        {
            for (int x = 0; x < lines[y].Length; x++)
            {
                char letter = lines[y][x];
                if (letter == '.')
                    continue;
                if (!key.TryGetValue(letter, out Colour colour))
                    throw new ArgumentException($"no colour for '{letter}' in row {y} of a pattern: {lines[y]}");
                picture[x, y] = colour;
            }
        }

        return picture;
    }

    /// <summary>Reads a key. Later entries replace earlier ones, so a figure's key can be followed by changes.</summary>
    public static Dictionary<char, Colour> Key(string key)
    {
        var colours = new Dictionary<char, Colour>();
        foreach ((string letter, string colour) in Pairs(key))
            colours[letter[0]] = ByName(colour);
        return colours;
    }

    /// <summary>Reads an exchange of colours: "leaf2=snow1 leaf3=white".</summary>
    public static Dictionary<Colour, Colour> Exchange(string exchange) =>
        Pairs(exchange).ToDictionary(pair => ByName(pair.Left), pair => ByName(pair.Right));

    private static IEnumerable<(string Left, string Right)> Pairs(string text) =>
        from pair in text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
        let sign = pair.IndexOf('=', 1)
        select (pair[..sign], pair[(sign + 1)..]);

    private static Colour ByName(string name)
    {
        if (name == "none")
            return Colour.None;
        if (!Palette.ByName.TryGetValue(name, out Colour colour))
            throw new ArgumentException($"the palette has no colour {name}");
        return colour;
    }
}
