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

    private static void Draw(Canvas sheet, Season season, Colour[] sky)
    {
        var picture = new Canvas(_width, _height);
        var land = Land.Of(season);
        Scenery.Sky(picture, 46, sky);
        Sky.Cloud(picture, 22, 16, (0, 0, 5), (9, -1, 7), (18, 0, 5));
        Scenery.Hill(picture, 22, 5, 0.8, 56, land.Dark, land.Ground);
        Scenery.School(picture, 56, season == Season.Winter ? Scenery.Snowed(DistantSchool.Draw()) : DistantSchool.Draw());
        picture.Fill(0, 55, _width, 20, land.Ground).Fill(0, 55, _width, 1, land.Dark).Fill(0, 63, _width, 9, Soil3)
            .Fill(0, 63, _width, 1, Soil2).Fill(0, 71, _width, 1, Soil2);
        foreach (var (x, y) in new[] { (-14, 24), (22, 30), (160, 30), (196, 24) })
            picture.Draw(Tree(season, x is 22 or 160), x, y);
        sheet.Draw(picture.Enlarged(2), 0, 0);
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
