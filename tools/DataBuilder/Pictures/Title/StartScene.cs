namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>What lies behind the start logo: a meadow before far hills, on which two pupils and the mascot have set up a
/// blackboard for caption and bar. The sky stays the game's flat blue, and both ends join.</summary>
public static class StartScene
{
    private const int _width = 480, _height = 272;

    /// <summary>The column of the middle of the progress bar, and the row on which everybody stands.</summary>
    private const int _middle = 237, _foot = 186;

    private static readonly Colour _sky = Colour.Rgb(34, 185, 255);

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        var scene = sheet.Part(0, 104, _width, _height);
        Distance(scene);
        Scenery.Meadow(scene, 166, 5);
        Scenery.Tree(scene, 128, 180, 22, Leaves.Cherry, 3);
        Scenery.Tree(scene, 352, 178, 20, Leaves.Cherry, 8);
        Scenery.Tree(scene, 62, 173, 14, Leaves.Spring, 1);
        Scenery.Tree(scene, 418, 175, 16, Leaves.Spring, 6);
        Scenery.Flurry(scene.Part(0, 60, _width, 150), 40, "p=pink3 d=pink1", "pp .d", "ppd");
        Easel(scene);
        (Canvas Figure, int X, int Foot)[] company =
        [
            (SchoolCrowd.Cheering(Pupils.Boy)[0], 162, _foot + 4), (Figures.Jumping(65, 47), 229, _foot + 10),
            (SchoolCrowd.Cheering(Pupils.Girl)[0].Mirrored(), 293, _foot + 4),
        ];
        foreach (var (figure, x, foot) in company)
            scene.Ellipse(x, foot - 3, 17, 5, Leaf2).Draw(figure, x, foot - figure.Height);
        Bank(scene);
    }

    private static void Distance(Canvas scene)
    {
        (int X, int Foot, int Width)[] clouds =
            [(20, 60, 54), (128, 40, 40), (160, 84, 26), (286, 30, 24), (306, 72, 46), (410, 44, 36)];
        foreach (var (x, foot, width) in clouds)
            Scenery.Cloud(scene, x, foot, width);
        Scenery.Ridge(scene, Water3.WithAlpha(110).Over(_sky), 140, 122, 136, 116, 134, 128, 138, 114, 132, 124, 140);
        Scenery.Ridge(scene, Scenery.MiddleHill.WithAlpha(150).Over(Water2), 150, 142, 152, 140, 148, 152, 141, 150);
        Scenery.Wood(scene, 0, _width, 166, Scenery.MiddleHill);
    }

    private static void Easel(Canvas scene)
    {
        const int width = 110, left = _middle - width / 2, top = 107, height = 47;
        scene.Ellipse(left + 4, _foot - 6, width - 4, 9, Grass0);
        var stand = new Canvas(_width, _height).Fill(left + 14, 170, width - 28, 2, Wood2);
        foreach (var x in new[] { left + 11, left + width - 15 })
        {
            stand.Fill(x, top + 4, 4, _foot - top - 7, Wood3).Fill(x, top + 4, 1, _foot - top - 7, Wood5)
                .Fill(x, top + height, 4, 4, Wood2).Fill(x - 4, _foot - 4, 12, 3, Wood3).Fill(x - 4, _foot - 4, 12, 1, Wood5);
        }

        scene.Draw(stand.Outlined(Wood0), 0, 0).RoundBox(left, top, width, height, 3, Wood0)
            .RoundBox(left + 1, top + 1, width - 2, height - 2, 2, Wood3).Fill(left + 2, top + 1, width - 4, 1, Wood5)
            .Fill(left + 3, top + 3, width - 6, height - 6, Wood1);
        var slate = scene.Part(left + 4, top + 4, width - 8, height - 8).Fill(Leaf0);
        new Brush(slate, 4, Leaf1.WithAlpha(50).Over(Leaf0)).Draw("58,12 76,6 94,9; 8,30 24,24 40,31; 72,16 92,17", 0, 0, 1);
        var ledge = new Canvas(width + 2, 3).Fill(Wood5).Fill(0, 0, width + 2, 1, Honey).Fill(0, 2, width + 2, 1, Wood2);
        scene.Draw(ledge.Lined(), left - 2, top + height - 4).Draw(Icon.Plain("wwwwww..IIII"), left + 8, top + height - 4);
    }

    /// <summary>A dark bank in front, under the line with the year. Its last row is plain: a tall view repeats it.</summary>
    private static void Bank(Canvas scene)
    {
        for (var x = 0; x < _width; x++)
        {
            var top = 211 + (int)(7 * Scatter.Soft(x, 0, 2, 40, _width)) - Scatter.At(x, 0, 4, 3);
            scene.Fill(x, top - 4, 1, _height, Leaf2).Fill(x, top + 2 - Scatter.At(x, 1, 4, 4), 1, _height, Leaf1);
        }

        // Tulips grow in drifts of one colour, and leave the middle to the year.
        string[] petals = ["a=red2 b=red1", "a=gold2 b=gold1", "a=pink2 b=pink1", "a=white b=stone3"];
        for (var row = 0; row < 8; row++)
        {
            for (var x = 2 + row % 2 * 4; x < _width - 6; x += 7 + Scatter.At(x, row, 1, 5))
            {
                var y = 208 + 7 * row + Scatter.At(x, row, 2, 3);
                var isFree = row > 3 || Math.Abs(x - _middle + 2) > 62 - 10 * row;
                if (isFree && Scatter.At(x / 20, row, 3, 5) > 0)
                    scene.Stamp(x, y, petals[(x + 9 * row) / 34 % 4] + " l=leaf3 d=leaf0",
                        "a.a.b aaaab aaabb .abb. l.l.l .lll. .ddd.");
                else if (row < 2 || isFree)
                    scene.Stamp(x, y + 3, "l=leaf2", "l..l .ll.");
            }
        }
    }
}
