namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The school's emblem: a green hill under a small gold bell.</summary>
public static class Emblem
{
    private const int _hillRadius = 40;
    private const int _hillHeight = 22;
    private const int _foot = 52;
    private const int _middle = 45;

    /// <summary>The path row by row, from the top of the hill: its middle and its width.</summary>
    private static readonly (int X, int Width)[] _path =
    [
        (44, 2), (45, 2), (47, 2), (48, 3), (48, 3), (47, 3), (45, 4), (43, 4),
        (41, 5), (40, 5), (40, 6), (41, 6), (42, 7), (43, 7), (43, 8),
    ];

    /// <summary>The emblem, 90 by 54 pixels.</summary>
    public static Canvas Draw()
    {
        var picture = new Canvas(90, 54).Draw(Hill(), 0, 0);
        Tree(picture, 17, 49, Leaves.Spring, 51);
        Tree(picture, 26, 43, Leaves.Cherry, 22);
        Tree(picture, 32, 48, Leaves.Spring, 1);
        Tree(picture, 58, 48, Leaves.Cherry, 8);
        Tree(picture, 65, 43, Leaves.Spring, 51);
        Tree(picture, 74, 49, Leaves.Cherry, 24);
        return picture.Draw(Bell(), _middle - 10, 9).Draw(Ringing(), 0, 0);
    }

    public static Canvas Bell() => Pattern.Draw("""
        ..........ooo........
        .........oyyyo.......
        .........oyoyo.......
        ........oooyooo......
        ......ooYYyyygoo.....
        .....oYYwyyyyygo.....
        ....oYYwwyyyyyygo....
        ....oYYwyyyyyyygo....
        ....oYYwyyyyyyygo....
        ....oYYyyyyyyyygo....
        ....oYYyyyyyyyygo....
        ....oYYyyyyyyyygo....
        ...oYYYyyyyyyyyggo...
        ...oYYyyyyyyyyyggo...
        ..oYYYyyyyyyyyyyggo..
        .oYYYyyyyyyyyyyyyggo.
        oYYYyyyyyyyyyyyyyyggo
        ogggggggggggggggggggo
        .ooooooooYyyooooooooo
        ........oyyygo.......
        .........oooo........
        """, "o=wood0 y=gold2 Y=gold3 w=white g=gold1");

    /// <summary>A round hill, light where it looks up to the left, with a path that winds to the top.</summary>
    private static Canvas Hill()
    {
        var hill = new Canvas(90, 54);
        for (var x = 0; x < hill.Width; x++)
        {
            var across = (x + 0.5 - _middle) / _hillRadius;
            var height = (int)Math.Round(_hillHeight * (1 - Math.Pow(Math.Abs(across), 2.4)));
            for (var up = 0; up < height; up++)
            {
                var light = -across * 0.7 - (1 - (double)up / _hillHeight) * 0.8;
                var isCrest = height - up <= 2 && across < 0.5;
                hill[x, _foot - up] = isCrest ? Leaf4 : light > 0.05 ? Leaf3 : light > -0.75 ? Leaf2 : Leaf1;
            }
        }

        for (var row = 0; row < _path.Length; row++)
        {
            var (x, width) = _path[row];
            hill.Fill(x - width / 2, _foot - 14 + row, width, 1, Soil3);
            hill[x - width / 2 + width, _foot - 14 + row] = Soil2;
        }

        return hill.Outlined(Wood0);
    }

    private static void Tree(Canvas picture, int x, int foot, Leaves leaves, int seed)
    {
        var tree = new Canvas(22, 20).Fill(10, 13, 2, 5, Soil0);
        Foliage.Crown(tree, leaves, seed, [new Clump(11, 8, 7, 6.5)], stepX: 5, stepY: 3);
        picture.Draw(tree, x - 11, foot - 17);
    }

    private static Canvas Ringing()
    {
        var marks = new Canvas(90, 54);
        foreach (var side in new[] { -1, 1 })
        {
            var x = _middle + side * 15;
            marks.Fill(x, 17, 1, 4, Gold3).Fill(x + side, 14, 1, 3, Gold3).Fill(x + side, 21, 1, 3, Gold3);
            x += side * 4;
            marks.Fill(x, 15, 1, 8, Gold2).Fill(x + side, 12, 1, 3, Gold2).Fill(x + side, 23, 1, 3, Gold2);
        }

        return marks;
    }
}
