using System.Linq;
using form;

namespace SchoolPrint;

/// <summary>The layers of the campus map as text, a row a line.</summary>
internal static class MapLayers
{
    public static readonly string[] Names = ["ground", "tiles", "heights", "layout"];

    public static IEnumerable<string> Read(string layer) => layer switch
    {
        "ground" => Rows((x, y) => " .=~#"[GameForm.MapIndex[x][y] + 1].ToString(), 0),
        "tiles" => Rows((x, y) => GameForm.MapData[x][y].ToString(), 4),
        "heights" => Rows((x, y) => GameForm.MapTakasa[x][y].ToString(), 3),
        "layout" => [Section(GameForm.MapIndex) + Section(GameForm.MapData) + Section(GameForm.MapTakasa)],
        _ => throw new ArgumentException($"no layer is called {layer}"),
    };

    private static IEnumerable<string> Rows(Func<int, int, string> cell, int width) =>
        Enumerable.Range(0, GameForm.MapMaxY).Select(y => string.Concat(
            Enumerable.Range(0, GameForm.MapMaxX).Select(x => cell(x, y).PadLeft(width))));

    /// <summary>A layer in the form of the packaged layouts: the size, then runs of a value and a count.</summary>
    private static string Section<T>(T[][] layer)
    {
        var numbers = new List<string> { $"{GameForm.MapMaxX}", $"{GameForm.MapMaxY}" };
        var cells = Enumerable.Range(0, GameForm.MapMaxX * GameForm.MapMaxY)
            .Select(cell => layer[cell % GameForm.MapMaxX][cell / GameForm.MapMaxX]).ToList();
        for (int start = 0, end; start < cells.Count; start = end)
        {
            for (end = start; end < cells.Count && Equals(cells[end], cells[start]);)
                end++;
            numbers.Add($"{cells[start]},{end - start}");
        }

        return string.Join(',', numbers) + "_";
    }
}
