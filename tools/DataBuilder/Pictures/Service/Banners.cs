/*
 * Paints wide banners for the sheets, one method for each picture. A method builds its scene on a
 * canvas of 240 by 75, mostly starting from Country for sky, hills and meadow, then adds
 * buildings, trees, people and falling petals or snow from back to front. Stand and Person place
 * things by their feet and return the picture, so that calls can be chained. Show comes last in
 * each method, doubles the picture and puts it on the sheet.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;
using static DataBuilder.Pictures.Service.BannerProps;

namespace DataBuilder.Pictures.Service;

/// <summary>The game's own banners: what the pupils do in each season. Drawn at half size and doubled, like the title.</summary>
public static class Banners
{
    /// <summary>
    /// The size before doubling, so a sheet has to hold 480 by 150. Horizon is the row where the
    /// sky ends and the ground begins.
    /// </summary>
    private const int Width = 240, Height = 75, Horizon = 46;

    /// <summary>
    /// The crowd is asked for again at each read. The banners pick single figures from it by index.
    /// </summary>
    private static Canvas[] Boy => SchoolCrowd.Cheering(Pupils.Boy);

    private static Canvas[] Girl => SchoolCrowd.Cheering(Pupils.Girl);

    /// <summary>A picnic under the cherry trees.</summary>
    [Sheet("banner", "plaza_banner_00.png")]
    internal static void Spring(Canvas sheet)
    {
        // The seed moves the clouds and hills of Country a little, and each banner that uses it
        // passes another one.
        Canvas picture = Country(Sky.Top.With(Water3, 30), Water3, 1);
        picture.Stand(SchoolFront.Draw(), 112, 58);
        Scenery.Tree(picture, 116, 60, 17, Leaves.Cherry, 4);
        Scenery.Tree(picture, 20, 62, 28, Leaves.Cherry, 1);
        Scenery.Bush(picture, 232, 68, 12, "p=pink2 d=pink1 y=gold2");
        // The cloth is a checked pattern cut to a trapezium. The term x + y slants the checks to
        // suit the view. It has to lie down before the picnickers and the lunch, who are placed on
        // it.
        picture.Shape(Surface.Of((x, y) => ((x + y) / 6 + y / 4) % 2 == 0 ? Red3 : Pink3), 44, 56, 116, 56, 130, 75, 28, 75)
            .Stand(Picnicker(22, isGirl: true), 58, 63).Stand(Picnicker(13, isGirl: false).Mirrored(), 86, 62)
            .Stand(Picnicker(1, isGirl: false), 40, 72).Stand(Picnicker(37, isGirl: true).Mirrored(), 100, 72)
            .Stand(Lunch, 66, 73).Person(Boy[0].Mirrored(), 150, 74).Person(Figures.Jumping(65, 47).Mirrored(), 170, 74);
        Scenery.Flurry(picture, 30, "p=pink3 d=pink1", "pp .d", "ppd");
        Show(sheet, picture);
    }

    /// <summary>After butterflies with a net, along the sunflowers.</summary>
    [Sheet("banner", "plaza_banner_01.png")]
    internal static void Summer(Canvas sheet)
    {
        // The wide cloud starts further left and lower than the usual one: 96 gives 190 - 64 = 126
        // and 14 + 24 = 38, where 34 gives 168 and 22.
        Canvas picture = Country(Sky.Top, Water3, 2, cloudWidth: 96);
        picture.Stand(DistantSchool.OnHorizon(), 62, 49).Shape(Scenery.Sand, 82, 48, 88, 48, 130, 61, 240, 66, 240, 75, 96, 75)
            .Person(Runner(29, "blue1=red1"), 90, 69).Stand(Net, 134, 50).Person(Boy[1], 118, 73)
            .Draw(Butterfly, 152, 22).Draw(Butterfly.Recoloured("gold2=white gold3=water3"), 162, 36)
            .Stand(Busts.Draw(isGirl: true, Busts.Doing.Waving), 24, Height).Draw(StrawHat, 21, 28);
        // The flowers come last and stand in front of all else. Each one draws its stem and leaves
        // before its head, which hides the top of the stem. Stems of 40 may run past the lower
        // edge, where they are cut off.
        foreach ((int x, int top) in new[] { (176, 40), (206, 30), (224, 42), (192, 50), (4, 34), (52, 60), (10, 57) })
            picture.Fill(x + 7, top + 12, 2, 40, Leaf1).Draw(Leaf, x - 1, top + 17).Draw(Leaf.Mirrored(), x + 8, top + 20)
                .Draw(Sunflower, x, top);
        Show(sheet, picture);
    }

    /// <summary>The last yards of a race on sports day.</summary>
    [Sheet("banner", "plaza_banner_02.png")]
    internal static void Autumn(Canvas sheet)
    {
        Canvas picture = Country(Red3.With(Blue3, 35), Gold3, 3);
        // The tint lies over the sky's lower edge and the land, but not over the school and trees,
        // which are drawn after it.
        picture.Tint(0, Horizon - 8, Width, Height, Wood4, 22).Stand(DistantSchool.Draw(3, 1, 10), 62, 49);
        Scenery.Tree(picture, 46, 52, 13, Leaves.Golden, 2);
        Scenery.Tree(picture, 10, 56, 19, Leaves.Scarlet, 7);
        Scenery.Tree(picture, 226, 55, 20, Leaves.Scarlet, 3);
        // The track covers rows 57 to 74, down to the lower edge. The lane lines, the finish and
        // the runners all need it beneath them.
        picture.Fill(0, 57, Width, 18, Red2.With(Soil2, 55));
        foreach (int y in new[] { 57, 63, 70 })
            picture.Fill(0, y, Width, 1, Cream);
        picture.Shape(White, 168, 57, 171, 57, 179, 75, 175, 75);
        foreach ((int x, int y) in new[] { (16, 54), (68, 60), (94, 66), (66, 64), (142, 56), (139, 60), (143, 64) })
            picture.Fill(x, y, 8, 1, Butter);
        // The two ropes meet at 120, 0. Their outer ends lie beyond the picture's sides, so that
        // no loose end shows.
        Bunting(picture, -2, 2, 120, 0);
        Bunting(picture, 120, 0, 242, 3);
        picture.Person(Runner(2, "blue1=leaf1"), 26, 64).Person(Runner(22, "blue1=red1"), 78, 69)
            .Person(Runner(13, "blue1=navy"), 104, 75)
            .Person(Figures.Standing(77, 2).Mirrored(), 180, 59).Person(Girl[3], 152, 72)
            .Stand(Busts.Draw(isGirl: false, Busts.Doing.Clapping).Mirrored(), 204, Height + 2);
        Scenery.Flurry(picture, 16, "p=gold2 d=red2", "pp .d", "ddp");
        Show(sheet, picture);
    }

    /// <summary>Snowballs at dusk, past a snowman.</summary>
    [Sheet("banner", "plaza_banner_03.png")]
    internal static void Winter(Canvas sheet)
    {
        // This banner does without Country, since snow needs other hills and another ground, and
        // repeats its order by hand: sky, ridge, ground, then things.
        Canvas picture = Blank(Width, Height);
        Scenery.Fade(picture, Horizon, Navy.With(Blue1, 60), Pink2.With(Blue3, 40));
        Scenery.Ridge(picture, Snow0, 34, 22, 33, 28, 38, 26, 33);
        picture.Fill(0, Horizon, Width, Height, Snow1).Ellipse(-30, 52, 190, 50, White).Ellipse(130, 60, 150, 40, White)
            .Stand(DistantSchool.DrawInSnow(), 112, 50);
        // The firs are listed by their feet, from 48 down to 64, so that a nearer tree covers a
        // farther one.
        foreach ((int x, int foot, int tiers) in new[] { (72, 48, 3), (30, 50, 4), (10, 60, 7), (232, 64, 6) })
            Scenery.Fir(picture, x, foot, tiers);
        // Footprints that come down the slope in pairs: steps 0 and 1 both stand at x 168, steps 2
        // and 3 at 162, and each step lies two rows lower.
        for (int step = 0; step < 9; step++)
            picture.Fill(168 - step * 3 + step % 2 * 3, 51 + step * 2, 2, 1, Snow0);
        picture.Person(Girl[0], 38, 72).Stand(Snowman, 82, 70).Person(Figures.Low(65, 47).Mirrored(), 128, 73)
            .Stand(Busts.Draw(isGirl: false, Busts.Doing.Talking).Mirrored(), 196, Height).Draw(Scarf, 202, 55)
            .Draw(Snowball, 66, 32).Fill(56, 39, 3, 1, White)
            .Fill(61, 37, 3, 1, White)
            .Draw(Snowball, 116, 66).Draw(Snowball, 121, 67);
        Scenery.Flurry(picture, 50, "w=white", "w", "ww ww");
        Show(sheet, picture);
    }

    /// <summary>Everybody before the school, the mascot in the middle.</summary>
    [Sheet("banner", "plaza_banner_04.png")]
    internal static void Group(Canvas sheet)
    {
        Canvas picture = Country(Sky.Top.With(Water3, 22), Water3, 4);
        picture.Stand(SchoolFront.Draw(), (Width - SchoolFront.Width) / 2, 58);
        Scenery.Tree(picture, 16, 56, 22, Leaves.Cherry, 6);
        Scenery.Tree(picture, 224, 56, 22, Leaves.Cherry, 9);
        picture.Shape(Scenery.Sand, 34, 58, 206, 58, 230, 75, 10, 75);
        // Both lists are read by the same place number. Place 0 stands outermost and place 4
        // nearest the middle.
        Canvas[] left =
            [Boy[0], Figures.Jumping(22, 1), Figures.Standing(1, 0), Figures.Standing(37, 1), Figures.Standing(77, 2)];
        Canvas[] right =
            [Girl[0], Figures.Jumping(13, 0), Figures.Standing(29, 1), Figures.Standing(2, 0), Figures.Standing(61, 36)];
        // The back row stands first.
        foreach (int place in new[] { 1, 3, 0, 2, 4 })
        {
            // Odd places form the back row with their feet at 67, even ones the front row at 75.
            // Place 3 stands at x 86, and its partner is set so that it ends 86 before the right
            // edge.
            int x = 44 + 14 * place, foot = 75 - place % 2 * 8;
            picture.Person(left[place], x, foot).Person(right[place].Mirrored(), Width - x - right[place].Width, foot);
        }

        Show(sheet, picture.Person(Figures.Jumping(65, 47), 112, 75));
    }

    /// <summary>Two friends and a letter on its way between them.</summary>
    [Sheet("banner", "friend_banner_00.png")]
    internal static void Friends(Canvas sheet)
    {
        Canvas picture = Country(Sky.Top.With(Water3, 30), Water3, 5);
        Canvas school = DistantSchool.OnHorizon();
        picture.Shape(Scenery.Sand, 117, 48, 123, 48, 150, 75, 90, 75).Stand(school, (Width - school.Width) / 2, 50);
        Scenery.Tree(picture, 10, 62, 22, Leaves.Cherry, 2);
        Scenery.Tree(picture, 232, 62, 22, Leaves.Cherry, 5);
        // The letter flies in a bow from one friend to the other.
        for (int step = 0; step < 13; step++)
            picture.Fill(74 + step * 7, 36 - step * (12 - step) * 2 / 3, 4, 2, White);
        // The bow starts and ends at row 36 and is highest at step 6, where 6 * 6 * 2 / 3 = 24
        // lifts it to row 12. The letter covers it there, so it comes afterwards.
        picture.Draw(Letter, 102, 3).Draw(FriendSheet.Heart, 46, 14).Draw(FriendSheet.Heart, 178, 14)
            .Stand(Busts.Draw(isGirl: false, Busts.Doing.Talking), 42, Height)
            .Stand(Busts.Draw(isGirl: true, Busts.Doing.Waving).Mirrored(), 170, Height);
        Show(sheet, picture);
    }

    /// <summary>
    /// Anything a banner adds to its picture after this call no longer reaches the sheet.
    /// </summary>
    private static void Show(Canvas sheet, Canvas picture) => sheet.Draw(picture.Enlarged(2), 0, 0);

    /// <summary>
    /// The foot is the first row below the thing: with a foot of 75 a bust of 44 starts at 31 and
    /// ends on the picture's last row.
    /// </summary>
    private static Canvas Stand(this Canvas picture, Canvas thing, int x, int foot) =>
        picture.Draw(thing, x, foot - thing.Height);

    /// <summary>
    /// The shadow has to come first, so that the figure's feet stand on it.
    /// </summary>
    private static Canvas Person(this Canvas picture, Canvas figure, int x, int foot) =>
        picture.Shadow(x + 1, foot - 3, figure.Width - 1, 5).Stand(figure, x, foot);

    /// <summary>Sky, clouds, far hills, a wood and a meadow.</summary>
    private static Canvas Country(Colour high, Colour low, int seed, int cloudWidth = 34)
    {
        // Drawn from far to near, each layer over the lower edge of the one behind it. Callers may
        // go on drawing on the canvas they get back.
        Canvas picture = Blank(Width, Height);
        Scenery.Fade(picture, Horizon, high, low);
        Scenery.Cloud(picture, 44 + 5 * seed, 16, 26);
        Scenery.Cloud(picture, 190 - cloudWidth * 2 / 3, 14 + cloudWidth / 4, cloudWidth);
        Scenery.Ridge(picture, Scenery.FarHill, 30, 20 + seed, 33, 28 - seed, 36, 34 - seed, 31);
        Scenery.Wood(picture, 0, Width, Horizon, Scenery.MiddleHill);
        Scenery.Meadow(picture, Horizon, seed);
        return picture;
    }

    private static void Bunting(Canvas picture, int x0, int y0, int x1, int y1)
    {
        // Hang calls back for points along the rope, and each call colours one of them.
        Strokes.Hang(x0, y0, x1, y1, 6, (x, y) =>
        {
            picture[x, y] = Wood1;
            // Pennants hang where x is a multiple of nine, counted from the picture's edge and not
            // the rope's, so two ropes share one rhythm. At x 18 the index is 2, which gives the
            // letter b; at 45 the five colours start again.
            if (x % 9 == 0)
                picture.Draw(Icon.Plain("#####\n#####\n.###.\n.###.\n..#..".Replace('#', "RwbyL"[x / 9 % 5])), x - 2, y + 1);
        });
    }
}
