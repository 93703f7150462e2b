namespace DataBuilder.Pictures.Service;

using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

/// <summary>The game's own banners: the school in four seasons, drawn at half size and doubled, like the title.</summary>
public static class Banners
{
    private const int _width = 240;
    private const int _height = 75;

    [Sheet("banner", "plaza_banner_00.png")]
    internal static void Spring(Canvas sheet) => Draw(sheet, Season.Spring, [Blue2, Blue3, Water3]);

    [Sheet("banner", "plaza_banner_01.png")]
    internal static void Summer(Canvas sheet) => Draw(sheet, Season.Summer, [Blue1, Blue2, Water2]);

    [Sheet("banner", "plaza_banner_02.png")]
    internal static void Autumn(Canvas sheet) => Draw(sheet, Season.Autumn, [Blue3, Honey, Butter]);

    [Sheet("banner", "plaza_banner_03.png")]
    internal static void Winter(Canvas sheet) => Draw(sheet, Season.Winter, [Blue3, Snow1, White]);

    /// <summary>Everybody before the school, the mascot in the middle.</summary>
    [Sheet("banner", "plaza_banner_04.png")]
    internal static void Group(Canvas sheet)
    {
        var picture = Landscape(Season.Spring, [Blue2, Blue3, Water3]);
        (int Head, int Body)[] people =
            [(0, 0), (35, 1), (1, 0), (22, 1), (77, 2), (65, 47), (61, 36), (13, 0), (37, 1), (2, 0), (29, 1)];
        for (var place = 0; place < people.Length; place++)
        {
            var figure = Figures.Standing(people[place].Head, people[place].Body);
            picture.Draw(place > people.Length / 2 ? figure.Mirrored() : figure, 22 + place * 18, 38 + place % 2 * 3);
        }

        sheet.Draw(picture.Enlarged(2), 0, 0);
    }

    /// <summary>Two friends and a letter on its way between them.</summary>
    [Sheet("banner", "friend_banner_00.png")]
    internal static void Friends(Canvas sheet)
    {
        var picture = Landscape(Season.Spring, [Blue2, Blue3, Water3]);
        picture.Draw(Figures.Jumping(0, 0, 0).Enlarged(2).Part(0, 0, 32, 64), 26, 11)
            .Draw(Figures.Jumping(35, 1, 0).Mirrored().Enlarged(2).Part(0, 0, 32, 64), 182, 11);
        var letter = Pattern.Draw("""
            oooooooooooooooooooooo
            owwwwwwwwwwwwwwwwwwwwo
            owowwwwwwwwwwwwwwwwowo
            owwoowwwwwwwwwwwwoowwo
            owwwwoowwwwwwwwoowwwwo
            owwwwwwoowrrwoowwwwwwo
            owwwwwwwwrrrrwwwwwwwwo
            owwwwwwoowrrwoowwwwwwo
            owwwwoowwwwwwwwoowwwwo
            owwoowwwwwwwwwwwwoowwo
            owowwwwwwwwwwwwwwwwowo
            osssssssssssssssssssso
            oooooooooooooooooooooo
            """, "o=wood0 w=white s=stone3 r=red1");
        // The letter flies in a bow from one friend to the other.
        for (var step = 0; step < 12; step++)
            picture.Fill(66 + step * 10, 30 - step * (11 - step) * 2 / 3, 4, 2, White);
        picture.Draw(letter.Enlarged(2), 98, 4);
        var heart = Pattern.Draw("""
            .oo.oo.
            opporro
            oprrrro
            orrrrro
            .orrro.
            ..oro..
            ...o...
            """, "o=red0 r=red1 p=red3");
        picture.Draw(heart, 80, 4).Draw(heart, 152, 4);
        sheet.Draw(picture.Enlarged(2), 0, 0);
    }

    private static void Draw(Canvas sheet, Season season, Colour[] sky) =>
        sheet.Draw(Landscape(season, sky).Enlarged(2), 0, 0);

    private static Canvas Landscape(Season season, Colour[] sky)
    {
        var picture = new Canvas(_width, _height);
        var land = Land.Of(season);
        Scenery.Sky(picture, 46, sky);
        Sky.Cloud(picture, 22, 16, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(picture, 22, 5, 0.8, 56, land.Dark, land.Ground);
        Scenery.School(picture, 56, season == Season.Winter ? DistantSchool.DrawInSnow() : DistantSchool.Draw());
        picture.Fill(0, 55, _width, 20, land.Ground).Fill(0, 55, _width, 1, land.Dark).Fill(0, 63, _width, 9, Soil3)
            .Fill(0, 63, _width, 1, Soil2).Fill(0, 71, _width, 1, Soil2);
        foreach (var (x, y) in new[] { (-14, 24), (22, 30), (160, 30), (196, 24) })
            picture.Draw(Tree(season, x is 22 or 160), x, y);
        return picture;
    }

    /// <summary>A tree of the campus without the ground of its cell.</summary>
    private static Canvas Tree(Season season, bool isCherry)
    {
        var tree = new Canvas(60, 48);
        if (isCherry)
            Trees.Cherry(tree, season);
        else
            Trees.Small(tree.Part(0, 2, 60, 46), season);
        var ground = Land.Of(season).Ground;
        return tree.Each((x, y, old) => y > 19 && old == ground ? Colour.None : old);
    }
}
