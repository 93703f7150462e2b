namespace DataBuilder.Pictures.People;

using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

/// <summary>The teacher who never leaves the heated table: it walks along, quilt, teacup and all.</summary>
internal static class TableQuilt
{
    private static readonly Actor _actor =
        new("B=leaf2 b=leaf1 d=leaf0 T=honey t=wood3 u=wood2 A=red2 a=red1 q=red0 y=cream g=leaf3");

    /// <summary>From the front and from behind.</summary>
    private const string _table = """
        ....bwwwbb.... ....bbbbbb....
        ..BBbbwbbbdd.. ..BBbbbbbbdd..
        ..BbbbbbbwgW.. .TBbbbyybbddT.
        .TTssTTssWWWT. .tBbbbyybbddt.
        .tTTTTTTTTTTt. .uBbbbbbbbddu.
        .uuuuuuuuuuuu. .AobbbbbbddoA.
        .AAAyAAAyAaaq. .AAooooooooaq.
        AAyAAAyAAayaaq AAyAAAyAAayaaq
        AAAAaAAAaaaaqq AAAAaAAAaaaaqq
        yyyWyyyyWyyyWW yyyWyyyyWyyyWW
        """;

    public static Canvas Draw(string pose, bool behind)
    {
        // Socks peep out from under the quilt, and it bobs as they walk.
        var (left, right, top) = pose[^1] switch { '1' => (2, 9, 3), '2' => (5, 11, 3), _ => (0, 0, 4) };
        var picture = new Canvas(16, 16).Draw(_actor.Draw(_table, behind ? 1 : 0), 0, top);
        return left == 0 ? picture : picture.Draw(_actor.Draw("ww"), left - 1, 13).Draw(_actor.Draw("WW"), right - 1, 13);
    }
}
