namespace DataBuilder.Pictures.People;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The teacher who never leaves the heated table: it walks along, quilt and all.</summary>
internal static class TableQuilt
{
    private const int _top = 8;

    private const string _person = """
        .....bbbbbb.....
        ....BBbbbbdd....
        ...BBbbbbbbdd...
        ...BBbbbbbbdd...
        """;

    public static Canvas Draw(string pose, bool behind)
    {
        var picture = new Canvas(16, 16).Draw(Pattern.Draw(_person, "b=leaf1 B=leaf2 d=leaf0"), 0, 4);
        for (var row = _top; row < 15; row++)
        {
            var inset = row < _top + 2 ? 2 : 1;
            for (var x = inset; x < 16 - inset; x++)
                picture[x, row] = row < _top + 1 ? Wood4 : Check(x, row - _top);
        }

        if (!behind)
            picture.Fill(4, _top - 1, 2, 2, Skin2).Fill(10, _top - 1, 2, 2, Skin2);
        // The hem swings as the table walks.
        var swing = pose[^1] switch { '1' => 2, '2' => 4, _ => 3 };
        for (var x = 1 + swing; x < 15; x += 4)
            picture[x, 14] = Colour.None;
        return picture.Outlined(Wood0);
    }

    private static Colour Check(int x, int y) => (x / 3 + (y + 2) / 3) % 2 == 0 ? Red1 : Cream;
}
