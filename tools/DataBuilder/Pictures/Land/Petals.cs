using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>The petals of one kind of meadow flower. They have no outline and only soft leaves below them, so that a meadow stays
/// quieter than what is built on it.</summary>
public sealed record Petals(Colour Light, Colour Base, Colour Shade, Colour Heart)
{
    private static readonly Petals
        Pale = new(White, Butter, Leaf4, Gold2), Yellow = new(Gold3, Gold2, Straw, Gold1),
        Pink = new(Pink2, Pink1, Pink1, Pink3), Violet = new(Violet2, Lilac, Lilac, Pink3),
        Orange = new(Honey, Straw, Wood4, Wood4);

    private static readonly string[] Clumps =
    [
        """
        ..1.....
        .1o2..1.
        ..3..1o2
        H.TG..3.
        .GTHGTG.
        ..TTTT..
        """,
        """
        ......11....
        ..11.1o22...
        .1o22G23.1..
        ..23TTGT1o2.
        .HGT11TGT3..
        HGG1o22GHGH.
        .GTG23TGGTGG
        ..TTGTTTTT..
        """,
        """
        ......11........
        .....1o22.11....
        ..11.G23T1o22...
        .1o22T11TG23T...
        .G23T1o22TGT11..
        HGTGHG23T1T1o22.
        .1GT11TG1o2G23G.
        1o2GT2GHG3TGHGTG
        .3TGGTTGTTGGTTT.
        ...TTT.TTTTT....
        """,
        """
        ........1.........
        ....11.1o2.11.....
        ...1o22G3G1o22....
        ..1G23T11TG23T.1..
        .1o2GT1o22TGTG1o2.
        .G3T11T23T11THG3..
        HGG1o22GT1o22GTGH.
        .GHG23TGHG23TG2GG.
        GGTGTTGGTGTTGTGTTG
        ..TTT.TTTT.TTTT...
        """,
    ];

    /// <summary>Rape, then sunflowers, then cosmos.</summary>
    public static Petals OfField(Season season) => season == Season.Autumn ? Pink : Yellow;

    /// <summary>Phlox, then lavender, then asters.</summary>
    public static Petals OfPark(Season season) => season == Season.Spring ? Pink : Violet;

    /// <summary>Daisies, then marigolds.</summary>
    public static Petals OfBorder(Season season) => season == Season.Autumn ? Orange : Pale;

    public static Petals OfWeeds(int number, Season season) => number % 3 == 0 && season != Season.Autumn ? Yellow : Pale;

    /// <summary>One of the clumps, from 0 for the smallest.</summary>
    public Canvas Clump(int size) => Pattern.Draw(Clumps[size], new Dictionary<char, Colour>
    {
        ['1'] = Light,
        ['2'] = Base,
        ['3'] = Shade,
        ['o'] = Heart,
        ['H'] = Grass2,
        ['G'] = Leaf2,
        ['T'] = Turf,
    });
}
