/*
 * Paints the landscape of the start screen on the "load" sheet from back to front, so that later
 * steps cover what they overlap. Draw fixes that order: clouds and hills, lawn, woods, trees and
 * lane, then the sign, tulips, bell, blackboard and children. The helpers paint in the scene's own
 * coordinates and keep no state between calls. The blackboard has to come after the bell's arm and
 * before the children, whose chalk line lies on it.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Facilities;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Title;

/// <summary>What lies behind the start logo: the title's country, in which a boy on a stepladder underlines the makers'
/// name on the blackboard, while the mascot already rings the bell. The sky stays the game's flat blue.</summary>
public static class StartScene
{
    private const int SceneWidth = 480, SceneHeight = 272;

    /// <summary>The column of the middle of the progress bar, and the row on which the blackboard stands.</summary>
    private const int Middle = 237, Floor = 196;

    [Sheet("load", 0)]
    internal static void Draw(Canvas sheet)
    {
        // The logo's year line ends at row 101 of the same sheet, so the scene starts clear of it.
        // Painting into the part paints the sheet itself.
        Canvas scene = sheet.Part(0, 104, SceneWidth, SceneHeight);
        Distance(scene);
        Forecourt.Lawn(scene.Part(0, 176, SceneWidth, SceneHeight - 176));
        foreach ((int foot, Colour colour) in new[] { (168, Leaf2), (175, Turf), (183, Leaf1) })
            Scenery.Wood(scene, 0, SceneWidth + 6, foot, colour);
        scene.Fill(0, 183, SceneWidth, 2, Grass0);
        // The seed does two jobs: it goes to Tree, and it picks the leaves, spring for 2 and 7 and
        // cherry for the others. A new seed can thus change the kind of tree.
        foreach ((int x, int foot, int seed) in new[] { (36, 192, 2), (118, 194, 4), (368, 193, 5), (440, 191, 7) })
            Forecourt.Tree(scene, x, foot, seed is 2 or 7 ? Leaves.Spring : Leaves.Cherry, seed);
        Forecourt.Lane(scene, 209, 224);
        YearPlate(scene);
        // The curve swings between 239 and 245. One wave is 2π × 38.2, about 240 columns, so two
        // span the scene. The sign reaches down into these rows and is painted earlier, so the
        // tulips stand before its stakes.
        Forecourt.Tulips(scene, x => (int)(242 + 3 * Math.Cos(x / 38.2)));
        BellRinger(scene);
        Easel(scene);
        Painters(scene);
    }

    /// <summary>A sign on two stakes in the tulip bed. The game writes the year on it.</summary>
    private static void YearPlate(Canvas scene)
    {
        Canvas sign = Blank(52, 30);
        foreach (int x in new[] { 7, 41 })
            sign.Fill(x, 0, 4, 30, Wood2).Fill(x, 0, 1, 30, Wood5).Fill(x, 17, 4, 2, Wood1);
        sign.RoundBox(0, 2, 52, 15, 2, Wood3).RoundBox(0, 2, 52, 14, 2, Honey).Fill(2, 2, 48, 1, Butter)
            .Fill(2, 8, 2, 2, Wood2).Fill(48, 8, 2, 2, Wood2);
        scene.Draw(sign.Lined(), Middle - 27, 217);
    }

    /// <summary>The bell hangs on an arm of the blackboard, and its rope runs down through the mascot's hoof.</summary>
    private static void BellRinger(Canvas scene)
    {
        const int Rope = 312, Foot = Floor + 7;
        Canvas arm = Blank(24, 4).Fill(Wood3).Fill(0, 0, 24, 1, Wood5).Fill(0, 3, 24, 1, Wood2);
        Canvas bell = Emblem.Bell();
        Canvas mascot = RintaStatue.WithoutPennant().Mirrored().Lined();
        Canvas cord = Blank(20, 72);
        new Brush(cord, 1, Red2).Draw("6,1 7,16 12,38 14,52 12,60", 0, 0, 1);
        // Only pixels that the brush has painted are striped. Sums of x and y from 6 to 8 give 2,
        // which is even, so Paper; 9 to 11 give 3 and stay red. The tassel comes afterwards and
        // keeps its own colours.
        cord.Each((x, y, old) => !old.IsNone && (x + y) / 3 % 2 == 0 ? Paper : old)
            .Draw(Icon.Plain(".yg.\nRRrr\nRrRr\nRrRr"), 10, 59);
        // The arm starts at column 296, and Easel later paints the board as far as column 298, so
        // the arm seems fixed behind it.
        scene.Ellipse(Rope + 10, Foot - 4, 22, 6, Turf).Draw(cord.Outlined(Red0), Rope - 6, 135).Draw(arm.Lined(), 296, 113)
            .Draw(bell, Rope - bell.Width / 2, 118).Draw(mascot, Rope + 5, Foot - mascot.Height);
        Canvas ringing = Blank(SceneWidth, SceneHeight);
        new Brush(ringing, 0.8, White).Draw("0,3 2,7 2,11; 4,0 7,6 7,12", Rope + 11, 121, 1);
        scene.Draw(ringing, 0, 0);
    }

    /// <summary>The boy reaches up with his chalk, and the girl steadies the ladder.</summary>
    private static void Painters(Canvas scene)
    {
        const int Left = 156, Top = 172, Foot = Floor + 5;
        Canvas ladder = Blank(30, Foot - Top);
        // The rungs at rows 8, 16 and 24 are 18, 20 and 24 wide and start at columns 6, 5 and 3,
        // so they widen downwards about column 15. The rails then cover their ends.
        for (int y = 8; y < ladder.Height - 3; y += 8)
            ladder.Fill(7 - y / 6, y, 16 + y / 6 * 2, 2, Red1).Fill(7 - y / 6, y, 16 + y / 6 * 2, 1, Red2);
        new Brush(ladder, 1.4, Red2).Draw("8,1 3,28; 22,1 27,28", 0, 0, 1);
        ladder.Fill(4, 0, 22, 3, Red1).Fill(4, 0, 22, 1, Red3);
        Canvas boy = SchoolCrowd.Cheering(Pupils.Boy)[1], girl = SchoolCrowd.Cheering(Pupils.Girl)[1];
        // Both children are placed by their lowest row, Top for the boy and Foot + 2 for the girl,
        // so pictures of another height keep their footing.
        scene.Ellipse(Left - 14, Foot - 3, 50, 7, Turf).Draw(ladder.Lined(), Left, Top - 1)
            .Draw(boy, Left + 7, Top - boy.Height + 1).Draw(girl, Left - 12, Foot + 3 - girl.Height);
        // The line runs from about column 185 to 278 in rows 151 to 153. It has to stay within the
        // writing surface that Easel paints, columns 179 to 294 and rows 111 to 156.
        Canvas line = Blank(96, 8);
        new Brush(line, 0.8, Pink2).Draw("1,3 8,5 16,3 24,5 32,3 40,5 48,3 56,5 64,3 72,5 80,3 88,5 94,3", 0, 0, 1);
        scene.Draw(line, Left + 28, Top - 24).Draw(Icon.Plain(".www\nwww."), Left + 24, Top - 23);
    }

    private static void Distance(Canvas scene)
    {
        (int X, int Foot, int Width)[] clouds =
            [(20, 50, 54), (128, 34, 40), (160, 70, 26), (286, 24, 24), (306, 60, 46), (410, 40, 36)];
        foreach ((int x, int foot, int width) in clouds)
            Scenery.Cloud(scene, x, foot, width);
        // The canvas is Forecourt.Top rows high and is drawn with its lower edge where the lawn
        // begins, at row 176. Its first 104 columns fall outside the scene.
        Canvas country = Blank(3 * Background.Size, Forecourt.Top);
        Hillside.Mountains(country);
        Hillside.Draw(country, Forecourt.Top);
        scene.Draw(country, -104, 176 - Forecourt.Top);
    }

    private static void Easel(Canvas scene)
    {
        const int Width = 124, Left = Middle - Width / 2, Top = 107, Height = 54;
        scene.Ellipse(Left + 4, Floor - 6, Width - 4, 9, Grass0);
        // A canvas as large as the scene lets the stand use the same coordinates. It is outlined
        // as a whole, so no line parts the crossbar from the legs.
        Canvas stand = Blank(SceneWidth, SceneHeight).Fill(Left + 22, Floor - 17, Width - 44, 4, Wood3)
            .Fill(Left + 22, Floor - 17, Width - 44, 1, Wood5);
        foreach (int x in new[] { Left + 20, Left + Width - 27 })
        {
            stand.Fill(x, Top + 4, 7, Floor - Top - 7, Wood3).Fill(x, Top + 4, 2, Floor - Top - 7, Wood5)
                .Fill(x + 6, Top + 4, 1, Floor - Top - 7, Wood2).Fill(x, Top + Height, 7, 4, Wood2)
                .Fill(x - 4, Floor - 5, 15, 4, Wood3).Fill(x - 4, Floor - 5, 15, 1, Wood5).Fill(x + 3, Floor - 16, 2, 2, Wood1);
        }

        scene.Draw(stand.Outlined(Wood0), 0, 0).RoundBox(Left, Top, Width, Height, 3, Wood0)
            .RoundBox(Left + 1, Top + 1, Width - 2, Height - 2, 2, Wood3).Fill(Left + 2, Top + 1, Width - 4, 1, Wood5)
            .Fill(Left + 3, Top + 3, Width - 6, Height - 6, Wood1).Fill(Left + 4, Top + 4, Width - 8, Height - 8, Leaf0);
        Canvas ledge = Blank(Width + 2, 3).Fill(Wood5).Fill(0, 0, Width + 2, 1, Honey).Fill(0, 2, Width + 2, 1, Wood2);
        scene.Draw(ledge.Lined(), Left - 2, Top + Height - 4)
            .Draw(Icon.Plain("wwwwww..IIII"), Left + Width - 22, Top + Height - 4);
    }
}
