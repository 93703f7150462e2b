using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

namespace DataBuilder.Pictures.People;

/// <summary>The teacher who never leaves the heated table: it walks along, quilt, teacup and all.</summary>
internal static class TableQuilt
{
    private static readonly Actor Figure =
        new("B=red2 b=red1 d=red0 T=wood5 u=wood2 A=blue3 a=blue2 q=blue1 y=gold2 g=leaf2");

    /// <summary>From the front and from behind.</summary>
    private const string Table = """
        ....bwwwbb.... ....bbbbbb....
        ..BBbbwbbbdd.. ..BBbbbbbbdd..
        .BBobwggWbodd. .BBobbyybbodd.
        .BbsswwwWssbd. TBboBbyybdobdT
        TTTssTWWTssTTT uuoBbbbbbbdouu
        uuuuuuuuuuuuuu .AoBbbbbbddoq.
        ..AwAaAwAaqa.. .AAooooooooaq.
        .AwAaAwAaAaqq. AwAaAwAaAwAaqq
        AwAaAwAaAwAaqq wAaAwAaAwAaqqq
        """;

    public static Canvas Draw(string pose, bool behind)
    {
        // Socks peep out from under the quilt, one at a time as it walks.
        (int left, int right) = pose[^1] switch { '1' => (13, 12), '2' => (12, 13), _ => (13, 13) };
        return Blank(16, 16).Draw(Figure.Draw("www"), 3, left).Draw(Figure.Draw("wwW"), 8, right)
            .Draw(Figure.Draw(Table, behind ? 1 : 0), 0, 3);
    }
}
