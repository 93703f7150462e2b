/*
 * Turns the rows of HeadTable into pictures and sets them out on two sheets, heads 0 to 41 on the
 * first and those from 42 on the second. The tables and parts are read once into dictionaries,
 * from which the public Draw composes a single head. The sheet method calls it three times per
 * head, for the back, the front and the laugh, and gets the other views by mirroring. Numbers
 * missing from the table leave their places empty.
 */
using System.Linq;
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People;

/// <summary>The sheets of heads: for each one the view from behind and from the front, and their mirrors. Below them lie
/// the front views once more, laughing.</summary>
public static class Heads
{
    /// <summary>How far below a head its laugh lies.</summary>
    public const int LaughsY = 224;

    private const int Cell = 16;
    private const int OnFirstSheet = 42;
    private const string Common =
        "o=wood0 s=fair S=paper z=tan d=skin1 c=red3 e=ink0 m=lip r=red2 w=white W=snow0 F=frost1 y=gold2";
    private const string CastsShadow = "hHJgq";

    private static readonly string[] Laughs = ["laugh", "beam", "laugh", "twinkle", "beam"];

    private static readonly Dictionary<string, Part> Parts = Part.ReadAll(
        string.Join('\n', Faces.Text, HairParts.Text, BoysHair.Text, GirlsHair.Text, HeadParts.Text, GuestHeads.Text));

    private static readonly Dictionary<string, string> Hair = Lines(HeadTable.Hair)
        .ToDictionary(line => line[..line.IndexOf(' ')], line => line[line.IndexOf(' ')..]);

    /// <summary>
    /// Splitting keeps empty columns, as Draw reads five of them after the number. A row without
    /// extra colours therefore still needs its last bar.
    /// </summary>
    private static readonly Dictionary<int, string[]> Rows = Lines(HeadTable.Rows)
        .Select(line => line.Split('|', StringSplitOptions.TrimEntries))
        .ToDictionary(columns => int.Parse(columns[0]), columns => columns[1..]);

    [Sheet("face", 0, 2)]
    internal static void Draw(Canvas sheet, int number)
    {
        int first = number == 0 ? 0 : OnFirstSheet;
        foreach (int head in Rows.Keys.Where(head => head >= first && head < first + OnFirstSheet))
        {
            (int x, int y) = Place(head - first, number == 0 ? 7 : 14);
            Canvas behind = Draw(head, true), front = Draw(head, false);
            sheet.Draw(behind, x, y).Draw(front, x + Cell, y);
            sheet.Draw(front.Mirrored(), x + 2 * Cell, y).Draw(behind.Mirrored(), x + 3 * Cell, y);
            Canvas laugh = Draw(head, false, laughing: true);
            sheet.Draw(laugh, x + Cell, y + LaughsY).Draw(laugh.Mirrored(), x + 2 * Cell, y + LaughsY);
        }
    }

    /// <summary>A head facing to the lower right, or from behind to the upper right.</summary>
    public static Canvas Draw(int head, bool behind, bool laughing = false)
    {
        if (!Rows.TryGetValue(head, out string[]? row))
            throw new ArgumentException($"there is no head {head}");
        string hair = row[0], jaw = row[1], look = row[2], worn = row[3], colours = row[4];
        // A laugh replaces the whole look, chosen by number: head 8 gets entry 3, twinkle. Masks
        // and animals have no look, so their laughing picture equals the ordinary front.
        string face = look == "" ? "" : $"skull {jaw} {(laughing ? Laughs[head % Laughs.Length] : look)}";
        var letters = new Letters(Cell, Cell);
        // Parts are laid in the order of their names, later ones covering earlier ones, so what is
        // worn comes after the face.
        foreach (Part part in $"{face} {worn}".Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(name => Parts[name]))
            letters.Lay(part.View(behind), 0, part.Top);
        // Colours of the row come last because they may repeat a letter: head 8 sets s=skin1 after
        // the common s=fair.
        Dictionary<char, Colour> key = Pattern.Key($"{Common} {Hair[hair]} {colours}");
        // Skin right below hair is darkened while the picture still has letters. The outline is
        // ink only for hair whose q is ink0, and wood for all other hair, grey included.
        return letters.Shade('s', 'z', below: CastsShadow).Paint(key, key['q'] == Palette.Ink0 ? Palette.Ink0 : Palette.Wood0);
    }

    /// <summary>The pupils lie in two blocks of seven rows, the others in columns of fourteen.</summary>
    private static (int X, int Y) Place(int head, int rows)
    {
        // Only the sheet with seven rows has blocks, of 21 heads in three columns. Head 30 is
        // number 9 in block 1 and so lies at x 64, y 144.
        int block = head / 21 * (rows == 7 ? 1 : 0);
        int inBlock = head - block * 21;
        return (inBlock / rows * 4 * Cell, (block * rows + inBlock % rows) * Cell);
    }

    private static string[] Lines(string table) =>
        table.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
}
