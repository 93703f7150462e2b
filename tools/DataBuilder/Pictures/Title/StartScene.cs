namespace DataBuilder.Pictures.Title;

using System;
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>What lies behind the start logo: the title's country, in which a boy on a stepladder underlines the makers'
/// name on the blackboard, while the mascot already rings the bell. The sky stays the game's flat blue.</summary>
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
        foreach (var (foot, colour) in new[] { (168, Leaf2), (175, Turf), (183, Leaf1) })
            Scenery.Wood(scene, 0, _width + 6, foot, colour);
        scene.Fill(0, 183, _width, 2, Grass0);
        foreach (var (x, foot, seed) in new[] { (36, 192, 2), (118, 194, 4), (368, 193, 5), (440, 191, 7) })
            Forecourt.Tree(scene, x, foot, seed is 2 or 7 ? Leaves.Spring : Leaves.Cherry, seed);
        Forecourt.Lane(scene, 209, 224);
        YearPlate(scene);
        Forecourt.Tulips(scene, x => (int)(242 + 3 * Math.Cos(x / 38.2)));
        BellRinger(scene);
        Easel(scene);
        Painters(scene);
    }

    /// <summary>A sign on two stakes in the tulip bed. The game writes the year on it.</summary>
    private static void YearPlate(Canvas scene)
    {
        var sign = new Canvas(52, 30);
        foreach (var x in new[] { 7, 41 })
            sign.Fill(x, 0, 4, 30, Wood2).Fill(x, 0, 1, 30, Wood5).Fill(x, 17, 4, 2, Wood1);
        sign.RoundBox(0, 2, 52, 15, 2, Wood3).RoundBox(0, 2, 52, 14, 2, Honey).Fill(2, 2, 48, 1, Butter)
            .Fill(2, 8, 2, 2, Wood2).Fill(48, 8, 2, 2, Wood2);
        scene.Draw(sign.Lined(), _middle - 27, 217);
    }

    /// <summary>The bell hangs on an arm of the blackboard, and its rope runs down through the mascot's hoof.</summary>
    private static void BellRinger(Canvas scene)
    {
        const int rope = 312, foot = _foot + 7;
        var arm = new Canvas(24, 4).Fill(Wood3).Fill(0, 0, 24, 1, Wood5).Fill(0, 3, 24, 1, Wood2);
        var bell = Emblem.Bell();
        var mascot = RintaStatue.WithoutPennant().Mirrored().Lined();
        var cord = new Canvas(20, 72);
        new Brush(cord, 1, Red2).Draw("6,1 7,16 12,38 14,52 12,60", 0, 0, 1);
        cord.Each((x, y, old) => !old.IsNone && (x + y) / 3 % 2 == 0 ? Paper : old)
            .Draw(Icon.Plain(".yg.\nRRrr\nRrRr\nRrRr"), 10, 59);
        scene.Ellipse(rope + 10, foot - 4, 22, 6, Turf).Draw(cord.Outlined(Red0), rope - 6, 135).Draw(arm.Lined(), 296, 113)
            .Draw(bell, rope - bell.Width / 2, 118).Draw(mascot, rope + 5, foot - mascot.Height);
        var ringing = new Canvas(_width, _height);
        new Brush(ringing, 0.8, White).Draw("0,3 2,7 2,11; 4,0 7,6 7,12", rope + 11, 121, 1);
        scene.Draw(ringing, 0, 0);
    }

    /// <summary>The boy reaches up with his chalk, and the girl steadies the ladder.</summary>
    private static void Painters(Canvas scene)
    {
        const int left = 156, top = 172, foot = _foot + 5;
        var ladder = new Canvas(30, foot - top);
        for (var y = 8; y < ladder.Height - 3; y += 8)
            ladder.Fill(7 - y / 6, y, 16 + y / 6 * 2, 2, Red1).Fill(7 - y / 6, y, 16 + y / 6 * 2, 1, Red2);
        new Brush(ladder, 1.4, Red2).Draw("8,1 3,28; 22,1 27,28", 0, 0, 1);
        ladder.Fill(4, 0, 22, 3, Red1).Fill(4, 0, 22, 1, Red3);
        var (boy, girl) = (SchoolCrowd.Cheering(Pupils.Boy)[1], SchoolCrowd.Cheering(Pupils.Girl)[1]);
        scene.Ellipse(left - 14, foot - 3, 50, 7, Turf).Draw(ladder.Lined(), left, top - 1)
            .Draw(boy, left + 7, top - boy.Height + 1).Draw(girl, left - 12, foot + 3 - girl.Height);
        var line = new Canvas(96, 8);
        new Brush(line, 0.8, Pink2).Draw("1,3 8,5 16,3 24,5 32,3 40,5 48,3 56,5 64,3 72,5 80,3 88,5 94,3", 0, 0, 1);
        scene.Draw(line, left + 28, top - 24).Draw(Icon.Plain(".www\nwww."), left + 24, top - 23);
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
        scene.Draw(country, -104, 176 - Forecourt.Top);
    }

    private static void Easel(Canvas scene)
    {
        const int width = 124, left = _middle - width / 2, top = 107, height = 54;
        scene.Ellipse(left + 4, _foot - 6, width - 4, 9, Grass0);
        var stand = new Canvas(_width, _height).Fill(left + 22, _foot - 17, width - 44, 4, Wood3)
            .Fill(left + 22, _foot - 17, width - 44, 1, Wood5);
        foreach (var x in new[] { left + 20, left + width - 27 })
        {
            stand.Fill(x, top + 4, 7, _foot - top - 7, Wood3).Fill(x, top + 4, 2, _foot - top - 7, Wood5)
                .Fill(x + 6, top + 4, 1, _foot - top - 7, Wood2).Fill(x, top + height, 7, 4, Wood2)
                .Fill(x - 4, _foot - 5, 15, 4, Wood3).Fill(x - 4, _foot - 5, 15, 1, Wood5).Fill(x + 3, _foot - 16, 2, 2, Wood1);
        }

        scene.Draw(stand.Outlined(Wood0), 0, 0).RoundBox(left, top, width, height, 3, Wood0)
            .RoundBox(left + 1, top + 1, width - 2, height - 2, 2, Wood3).Fill(left + 2, top + 1, width - 4, 1, Wood5)
            .Fill(left + 3, top + 3, width - 6, height - 6, Wood1).Fill(left + 4, top + 4, width - 8, height - 8, Leaf0);
        var ledge = new Canvas(width + 2, 3).Fill(Wood5).Fill(0, 0, width + 2, 1, Honey).Fill(0, 2, width + 2, 1, Wood2);
        scene.Draw(ledge.Lined(), left - 2, top + height - 4)
            .Draw(Icon.Plain("wwwwww..IIII"), left + width - 22, top + height - 4);
    }
}
