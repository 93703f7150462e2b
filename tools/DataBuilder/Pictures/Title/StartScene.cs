namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>What lies behind the start logo: a meadow before far hills, on which two pupils and the mascot have set up a
/// blackboard for caption and bar. The sky stays the game's flat blue, and both ends join.</summary>
public static class StartScene
{
    private const int _width = 480, _height = 240;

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
        Easel(scene);
        (Canvas Figure, int X, int Foot)[] company =
        [
            (Figures.Standing(0, 0), 166, _foot + 2), (Figures.Standing(65, 47), 229, _foot + 8),
            (Figures.Standing(35, 1).Mirrored(), 293, _foot + 2),
        ];
        foreach (var (figure, x, foot) in company)
            scene.Ellipse(x, foot - 3, 17, 5, Leaf2).Draw(figure, x, foot - figure.Height);
        Bank(scene);
    }

    private static void Distance(Canvas scene)
    {
        foreach (var (x, foot, width) in new[] { (20, 60, 54), (128, 40, 40), (160, 84, 26), (286, 30, 24), (312, 72, 46), (410, 44, 36) })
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

    /// <summary>A dark bank in front, under the white line with the year. Its last row is plain: a tall view repeats it.</summary>
    private static void Bank(Canvas scene)
    {
        for (var x = 0; x < _width; x++)
        {
            var top = 211 + (int)(7 * Scatter.Soft(x, 0, 2, 40, _width)) - Scatter.At(x, 0, 4, 3);
            scene.Fill(x, top - 4, 1, _height, Leaf2).Fill(x, top + 2 - Scatter.At(x, 1, 4, 4), 1, _height, Leaf1);
        }

        (int X, int Y, int Radius)[] bushes =
            [(24, 216, 9), (38, 220, 7), (96, 219, 7), (132, 216, 11), (150, 222, 8), (326, 222, 7), (343, 216, 11), (400, 220, 8), (450, 217, 9)];
        for (var bush = 0; bush < bushes.Length; bush++)
        {
            var (x, y, radius) = bushes[bush];
            Scenery.Bush(scene, x, y, radius, bush % 3 == 1 ? "p=white d=stone3 y=gold2" : "p=pink2 d=pink1 y=gold2");
        }
    }
}
