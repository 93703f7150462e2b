namespace DataBuilder.Pictures.Windows;

using System;
using System.Collections.Generic;
using System.Linq;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What happens on the campus for a moment: dust of a demolished facility, and the aura of an eager pupil.</summary>
public static class Effects
{
    /// <summary>A cloud of dust with bits of plank, full, then thin with sparkles.</summary>
    [Sheet("other", 1)]
    internal static void Dust(Canvas sheet)
    {
        Cloud(sheet.Part(0, 0, 55, 38), 9, planks: 4, hole: 0);
        Cloud(sheet.Part(55, 0, 69, 43), 12, planks: 7, hole: 0);
        Cloud(sheet.Part(124, 0, 88, 48), 8, planks: 3, hole: 0.62);
    }

    /// <summary>Four strengths, each with two pictures that take turns.</summary>
    [Sheet("other", 2)]
    internal static void Aura(Canvas sheet)
    {
        (Colour Outer, Colour Inner, Colour Heart)[] strengths =
        [
            (Honey, Butter, White), (Gold2, Gold3, Gold3), (Wood4, Gold2, Gold3), (Red2, Wood4, Gold2),
        ];
        for (var row = 0; row < strengths.Length; row++)
        {
            for (var column = 0; column < 2; column++)
                Flames(sheet.Part(column * 19, row * 29, 19, 26), strengths[row], column);
        }

        // A column of the grade graph, cut to its height from the top.
        sheet.Fill(40, 0, 7, 80, Leaf1).Fill(40, 0, 2, 80, Leaf2).Fill(40, 0, 7, 2, Leaf3).Fill(46, 1, 1, 79, Leaf0);
    }

    private static void Cloud(Canvas picture, int radius, int planks, double hole)
    {
        var cloud = new Canvas(picture.Width, picture.Height);
        var (middleX, middleY) = (picture.Width / 2.0, picture.Height / 2.0);
        var balls = Enumerable.Range(0, hole > 0 ? 11 : 13).Select(ball =>
        {
            var angle = 2 * Math.PI * ball / (hole > 0 ? 11 : ball < 10 ? 10 : 3);
            var reach = hole > 0 || ball < 10 ? 1 : 0.35;
            return (X: middleX + Math.Cos(angle) * (middleX - radius - 1) * reach,
                Y: middleY + Math.Sin(angle) * (middleY - radius - 1) * reach, Size: radius - Scatter.At(ball, radius, 3, 4));
        });
        foreach (var (x, y, size) in balls.OrderBy(ball => ball.Y))
        {
            // Each ball is lit from the upper left.
            cloud.Ellipse(x - size, y - size, 2 * size, 2 * size, Soil3)
                .Ellipse(x - size + 0.5, y - size + 1, 2 * size - 2, 2 * size - 4, Cream)
                .Ellipse(x - size + 1.5, y - size + 1.5, 1.3 * size, 1.1 * size, White);
        }

        picture.Draw(cloud.Outlined(Soil2), 0, 0);
        var wood = new Canvas(picture.Width, picture.Height);
        for (var plank = 0; plank < planks; plank++)
        {
            var turn = 2 * Math.PI * (plank + 0.6) / planks;
            var (x, y) =
                ((int)(middleX - 4 + (middleX - 7) * Math.Cos(turn)), (int)(middleY - 4 + (middleY - 7) * Math.Sin(turn)));
            var slope = plank % 2 == 0 ? 1 : -1;
            wood.Line(x, y + 3, x + 7, y + 3 - slope * 3, Wood5).Line(x, y + 4, x + 7, y + 4 - slope * 3, Wood3);
        }

        picture.Draw(wood.Outlined(Wood1), 0, 0);

        for (var sparkle = 0; hole > 0 && sparkle < 6; sparkle++)
        {
            picture.Draw(Icon.Plain("..y..\n..Y..\nyYwYy\n..Y..\n..y.."), 8 + Scatter.At(sparkle, 3, 7, 70),
                6 + Scatter.At(sparkle, 4, 7, 34));
        }
    }

    /// <summary>Tongues at both sides and above; the person stands in the middle. In the second picture the flames of the sides
    /// have risen.</summary>
    private static void Flames(Canvas picture, (Colour Outer, Colour Inner, Colour Heart) colours, int turn)
    {
        var key = new Dictionary<char, Colour> { ['a'] = colours.Outer, ['b'] = colours.Inner, ['c'] = colours.Heart };
        var sides = Pattern.Draw(_sides, key);
        picture.Draw(Pattern.Draw(turn == 0 ? _top : _risenTop, key), 0, 0);
        for (var row = 0; row < sides.Height; row++)
            picture.Draw(sides.Part(0, (row + 4 * turn) % sides.Height, sides.Width, 1), 0, 8 + row);
    }

    private const string _top = """
        .........a.........
        ....a....a....a....
        ...aa...aba...aa...
        ...aba..aba..aba...
        .a.aba.abbba.aba.a.
        .a.abbaabcbaabba.a.
        aa.abbbbcccbbbba.aa
        abaabbccccccbbbaaba
        """;

    private const string _risenTop = """
        ......a.....a......
        ......a.....a......
        ..a..aba...aba..a..
        ..a..aba.a.aba..a..
        .aba.abbabaabba.aba
        .abaabbbbbbbbbaaba.
        aabbabbcccccbbabbaa
        abbbbbccccccccbbbba
        """;

    private const string _sides = """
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
