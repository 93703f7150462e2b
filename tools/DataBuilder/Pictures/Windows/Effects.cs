using System.Linq;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>What happens on the campus for a moment: dust of a demolished facility, and the aura of an eager pupil.</summary>
public static class Effects
{
    /// <summary>A burst, a cloud over the whole place, and clumps that drift apart, with bits of plank.</summary>
    [Sheet("other", 1)]
    internal static void Dust(Canvas sheet)
    {
        Canvas first = sheet.Part(0, 0, 55, 38);
        Cloud(first, "23,13,9 33,14,8 28,9,6; 13,24,9 21,27,8 7,29,5; 41,23,9 33,27,8 48,29,5");
        Planks(first, "5,10,1 43,6,-1 24,1,1");
        Canvas second = sheet.Part(55, 0, 69, 43);
        Cloud(second, "27,14,11 40,12,10 33,8,6; 12,22,9 19,18,7 7,28,5; 55,20,10 48,16,6 63,26,5; 33,23,9 26,22,6; 21,31,10 30,34,7 12,35,6; "
            + "47,32,9 38,34,7 56,35,5");
        Planks(second, "4,7,-1 58,3,1 0,16,1 62,11,-1 30,0,1 31,24,-1");
        Canvas last = sheet.Part(124, 0, 88, 48);
        Cloud(last, "12,30,7 19,34,5 6,35,4; 18,12,6 26,10,4; 46,7,4 51,5,3; 69,13,7 77,16,4 62,11,4; 76,33,6 69,37,4; 42,40,6 50,42,4 35,42,3");
        Planks(last, "3,20,-1 78,24,1 56,41,1 33,17,-1");
    }

    /// <summary>Four strengths, each with two pictures that take turns.</summary>
    [Sheet("other", 2)]
    internal static void Aura(Canvas sheet)
    {
        (Colour Outer, Colour Inner, Colour Heart)[] strengths =
        [
            (Honey, Butter, White), (Gold2, Gold3, Gold3), (Wood4, Gold2, Gold3), (Red2, Wood4, Gold2),
        ];
        for (int row = 0; row < strengths.Length; row++)
        {
            for (int column = 0; column < 2; column++)
                Flames(sheet.Part(column * 19, row * 29, 19, 26), strengths[row], column);
        }

        // A column of the grade graph, cut to its height from the top.
        sheet.Fill(40, 0, 7, 80, Leaf1).Fill(40, 0, 2, 80, Leaf2).Fill(40, 0, 7, 2, Leaf3).Fill(46, 1, 1, 79, Leaf0);
    }

    /// <summary>Clumps of dust, the farthest first. Each is lit as one mass from the upper left, in three flat tones.</summary>
    /// <param name="clumps">The middle and the radius of each ball of which they consist.</param>
    private static void Cloud(Canvas picture, string clumps)
    {
        Canvas cloud = Blank(picture.Width, picture.Height);
        foreach (string balls in clumps.Split("; "))
        {
            Canvas mass = Blank(picture.Width, picture.Height);
            foreach ((int x, int y, int radius) in Triples(balls))
                mass.Ellipse(x - radius, y - radius, 2 * radius, 2 * radius, White);
            double depth = Triples(balls).Max(ball => ball.Size) / 3.0;
            bool IsDeep(int x, int y, double by) => !mass[x + (int)Math.Round(by * depth), y + (int)Math.Round(1.3 * by * depth)].IsNone;
            cloud.Each((x, y, old) => mass[x, y].IsNone ? old : IsDeep(x, y, 2) ? White : IsDeep(x, y, 0.8) ? Cream : Soil3);
        }

        picture.Draw(cloud.Outlined(Loam1), 0, 0);
    }

    /// <param name="places">The corner of each, and 1 where it rises to the right or -1 where it falls.</param>
    private static void Planks(Canvas picture, string places)
    {
        Canvas plank = Icon.Plain("""
            ......uu
            ....uuuT
            ..uuuTT.
            uuuTT...
            .TT.....
            """).Outlined(Wood1);
        foreach ((int x, int y, int slope) in Triples(places))
            picture.Draw(slope > 0 ? plank : plank.Mirrored(), x, y);
    }

    private static IEnumerable<(int X, int Y, int Size)> Triples(string text) =>
        text.Split(' ').Select(triple => Array.ConvertAll(triple.Split(','), int.Parse)).Select(one => (one[0], one[1], one[2]));

    /// <summary>Tongues at both sides and above; the person stands in the middle. In the second picture the flames of the sides
    /// have risen.</summary>
    private static void Flames(Canvas picture, (Colour Outer, Colour Inner, Colour Heart) colours, int turn)
    {
        var key = new Dictionary<char, Colour> { ['a'] = colours.Outer, ['b'] = colours.Inner, ['c'] = colours.Heart };
        Canvas sides = Pattern.Draw(Sides, key);
        picture.Draw(Pattern.Draw(turn == 0 ? Top : RisenTop, key), 0, 0);
        for (int row = 0; row < sides.Height; row++)
            picture.Draw(sides.Part(0, (row + 4 * turn) % sides.Height, sides.Width, 1), 0, 8 + row);
    }

    private const string Top = """
        .........a.........
        ....a....a....a....
        ...aa...aba...aa...
        ...aba..aba..aba...
        .a.aba.abbba.aba.a.
        .a.abbaabcbaabba.a.
        aa.abbbbcccbbbba.aa
        abaabbccccccbbbaaba
        """;

    private const string RisenTop = """
        ......a.....a......
        ......a.....a......
        ..a..aba...aba..a..
        ..a..aba.a.aba..a..
        .aba.abbabaabba.aba
        .abaabbbbbbbbbaaba.
        aabbabbcccccbbabbaa
        abbbbbccccccccbbbba
        """;

    private const string Sides = """
        abbabcc.....ccbabba
        abbbbc.......cbbbba
        .abbbc.......cbbba.
        aabbcc.......ccbbaa
        abbbc.........cbbba
        abbcc.........ccbba
        .abbc.........cbba.
        aabbc.........cbbaa
        abbc...........cbba
        abbc...........cbba
        .abbc.........cbba.
        ..abc.........cba..
        .aabc.........cbaa.
        .abbc.........cbba.
        .abbc.........cbba.
        ..abc.........cba..
        """;
}
