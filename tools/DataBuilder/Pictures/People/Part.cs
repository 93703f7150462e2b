namespace DataBuilder.Pictures.People;

/// <summary>A part of a figure in letters, such as a fringe or a collar: seen from the front and from behind.</summary>
/// <param name="Top">The row of the figure on which the part begins.</param>
internal sealed record Part(int Top, string[] Front, string[] Back)
{
    public string[] View(bool behind) => behind ? Back : Front;

    /// <summary>Reads parts by name. Each begins with a line "name row"; its rows follow, the view from behind to the right of
    /// the front view. A part without a second view is seen from the front only.</summary>
    public static Dictionary<string, Part> ReadAll(string text)
    {
        var parts = new Dictionary<string, Part>();
        string[] lines = text.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        for (int line = 0; line < lines.Length;)
        {
            string[] title = lines[line++].Split(' ');
            List<string> front = [], back = [];
            for (; line < lines.Length && !char.IsAsciiDigit(lines[line][^1]); line++)
            {
                string[] views = lines[line].Split(' ');
                front.Add(views[0]);
                if (views.Length > 1)
                    back.Add(views[1]);
            }

            parts.Add(title[0], new Part(int.Parse(title[1]), [.. front], [.. back]));
        }

        return parts;
    }
}
