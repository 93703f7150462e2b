namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>What lies behind the start logo: the title's country, in which two pupils and the mascot have set up a blackboard
/// for caption and bar. The sky stays the game's flat blue.</summary>
public static class StartScene
{
    private const int _width = 480, _height = 272;

    /// <summary>The column of the middle of the progress bar, and the row on which the blackboard stands.</summary>
    private const int _middle = 237, _foot = 196;

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        var scene = sheet.Part(0, 104, _width, _height);
        Distance(scene);
        Forecourt.Lawn(scene.Part(0, 176, _width, _height - 176));
        Forecourt.Hedge(scene, -3, _width + 6, 170);
        foreach (var (x, foot, seed) in new[] { (36, 192, 2), (126, 194, 4), (352, 193, 5), (440, 191, 7) })
            Forecourt.Tree(scene, x, foot, seed is 2 or 7 ? Leaves.Spring : Leaves.Cherry, seed);
        // The year is written on the lane.
        Forecourt.Lane(scene, 219, 235);
        Forecourt.Tulips(scene, x => (int)(242 + 3 * Math.Cos(x / 38.2)));
        Easel(scene);
        (Canvas Figure, int X, int Foot)[] company =
        [
            (SchoolCrowd.Cheering(Pupils.Boy)[0], 160, _foot + 12), (Figures.Standing(65, 47).Mirrored(), 314, _foot + 17),
            (SchoolCrowd.Cheering(Pupils.Girl)[0].Mirrored(), 292, _foot + 12),
        ];
        foreach (var (figure, x, foot) in company)
            scene.Ellipse(x + 1, foot - 4, 17, 6, Turf).Draw(figure, x, foot - figure.Height);
    }

    private static void Distance(Canvas scene)
    {
        (int X, int Foot, int Width)[] clouds =
            [(20, 50, 54), (128, 34, 40), (160, 70, 26), (286, 24, 24), (306, 60, 46), (410, 40, 36)];
        foreach (var (x, foot, width) in clouds)
            Scenery.Cloud(scene, x, foot, width);
        var country = new Canvas(3 * Background.Size, Forecourt.Top);
        Hillside.Mountains(country);
        Hillside.Draw(country, Forecourt.Top);
        scene.Draw(country, -123, 176 - Forecourt.Top);
    }

    private static void Easel(Canvas scene)
    {
        const int width = 110, left = _middle - width / 2, top = 107, height = 50;
        scene.Ellipse(left + 4, _foot - 6, width - 4, 9, Grass0);
        var stand = new Canvas(_width, _height).Fill(left + 14, _foot - 15, width - 28, 2, Wood3);
        foreach (var x in new[] { left + 11, left + width - 15 })
        {
            stand.Fill(x, top + 4, 4, _foot - top - 7, Wood3).Fill(x, top + 4, 1, _foot - top - 7, Wood5)
                .Fill(x, top + height, 4, 4, Wood2).Fill(x - 4, _foot - 4, 12, 3, Wood3).Fill(x - 4, _foot - 4, 12, 1, Wood5);
        }

        scene.Draw(stand.Outlined(Wood0), 0, 0).RoundBox(left, top, width, height, 3, Wood0)
            .RoundBox(left + 1, top + 1, width - 2, height - 2, 2, Wood3).Fill(left + 2, top + 1, width - 4, 1, Wood5)
            .Fill(left + 3, top + 3, width - 6, height - 6, Wood1).Fill(left + 4, top + 4, width - 8, height - 8, Leaf0);
        var ledge = new Canvas(width + 2, 3).Fill(Wood5).Fill(0, 0, width + 2, 1, Honey).Fill(0, 2, width + 2, 1, Wood2);
        scene.Draw(ledge.Lined(), left - 2, top + height - 4).Draw(Icon.Plain("wwwwww..IIII"), left + 8, top + height - 4);
    }
}
