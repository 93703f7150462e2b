namespace DataBuilder.Pictures.Service;

using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using DataBuilder.Pictures.Scenes;
using static DataBuilder.Kit.Palette;

/// <summary>The game's own banners: the school in four seasons, drawn at half size and doubled, like the title.</summary>
public static class Banners
{
    private const int _width = 240;
    private const int _height = 75;

    [Sheet("banner", "plaza_banner_00.png")]
    internal static void Spring(Canvas sheet) => Draw(sheet, Season.Spring);

    [Sheet("banner", "plaza_banner_01.png")]
    internal static void Summer(Canvas sheet) => Draw(sheet, Season.Summer);

    [Sheet("banner", "plaza_banner_02.png")]
    internal static void Autumn(Canvas sheet) => Draw(sheet, Season.Autumn);

    [Sheet("banner", "plaza_banner_03.png")]
    internal static void Winter(Canvas sheet) => Draw(sheet, Season.Winter);

    /// <summary>Everybody before the school, the mascot in the middle.</summary>
    [Sheet("banner", "plaza_banner_04.png")]
    internal static void Group(Canvas sheet)
    {
        var picture = Landscape(Season.Spring);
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
        var picture = Landscape(Season.Spring);
        picture.Draw(Busts.Draw(isGirl: false, Busts.Doing.Talking), 54, _height - Busts.Height)
            .Draw(Busts.Draw(isGirl: true, Busts.Doing.Waving).Mirrored(), 160, _height - Busts.Height);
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
            picture.Fill(78 + step * 7, 28 - step * (11 - step) * 3 / 4, 3, 2, White);
        picture.Draw(letter, 130, 3);
        var heart = Pattern.Draw("""
            .oo.oo.
            opporro
            oprrrro
            orrrrro
            .orrro.
            ..oro..
            ...o...
            """, "o=red0 r=red1 p=red3");
        picture.Draw(heart, 64, 21).Draw(heart, 172, 21);
        sheet.Draw(picture.Enlarged(2), 0, 0);
    }

    private static void Draw(Canvas sheet, Season season) => sheet.Draw(Landscape(season).Enlarged(2), 0, 0);

    private static Canvas Landscape(Season season)
    {
        var picture = new Canvas(_width, _height);
        var isWinter = season == Season.Winter;
        Distance(picture, season);
        if (isWinter)
            picture.Fill(0, 50, _width, 25, White).Fill(0, 50, _width, 2, Snow1);
        else
            Scenery.Meadow(picture, 50, (int)season);
        Scenery.School(picture, 56, isWinter ? DistantSchool.DrawInSnow() : DistantSchool.Draw());
        for (var x = 0; x < _width; x++)
        {
            var top = 64 + Scatter.At(x / 4, 0, 1, 2);
            picture.Fill(x, top, 1, 1, isWinter ? Snow0 : Soil2).Fill(x, top + 1, 1, 7, isWinter ? Snow1 : Soil3);
        }

        Grove(picture, season);
        if (isWinter)
            Scenery.Flurry(picture, 60, "w=white", "w", "ww ww");
        else if (season != Season.Summer)
            Scenery.Flurry(picture, 24, season == Season.Spring ? "p=pink3 d=pink1" : "p=gold2 d=red2", "pp .d", "ppd");
        return picture;
    }

    /// <summary>Sky, clouds, far hills and a wood.</summary>
    private static void Distance(Canvas picture, Season season)
    {
        var (high, low, wood) = season switch
        {
            Season.Autumn => (Water1, Butter, Wood3.With(Snow0, 25)),
            Season.Winter => (Blue3, Snow1, Snow0),
            _ => (Title.Sky.Top.With(Water3, season == Season.Summer ? 0 : 22), Water3, Scenery.MiddleHill),
        };
        Scenery.Fade(picture, 50, high, low);
        Scenery.Cloud(picture, 40, 17, 30);
        Scenery.Cloud(picture, 168, season == Season.Summer ? 34 : 22, season == Season.Summer ? 60 : 26);
        Scenery.Ridge(picture, season == Season.Winter ? White : Scenery.FarHill, 30, 20, 33, 26, 36, 24, 31);
        Scenery.Wood(picture, 0, _width, 50, wood);
    }

    private static void Grove(Canvas picture, Season season)
    {
        foreach (var (x, foot, radius) in new[] { (50, 57, 10), (196, 58, 11), (14, 62, 17), (228, 63, 16) })
        {
            var isNear = radius > 12;
            var leaves = season switch
            {
                Season.Spring => isNear ? Leaves.Cherry : Leaves.Spring,
                Season.Autumn => isNear ? Leaves.Scarlet : Leaves.Golden,
                _ => Leaves.Summer,
            };
            if (season == Season.Winter)
                Scenery.Fir(picture, x, foot, isNear ? 6 : 4);
            else
                Scenery.Tree(picture, x, foot, radius, leaves, x);
        }
    }
}
