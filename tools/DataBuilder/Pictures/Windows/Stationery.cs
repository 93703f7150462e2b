using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Title;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>What windows are papered with, and the grounds on which they show a facility.</summary>
public static class Stationery
{
    [Sheet("other", 6)]
    internal static void Draw(Canvas sheet)
    {
        // The dialogs weave the same gingham themselves.
        Colour thread = Wood5.WithAlpha(26);
        sheet.Part(0, 192, 240, 48).Each((x, y, _) =>
            (x % 8 < 4 ? thread : Colour.None).Over((y % 8 < 4 ? thread : Colour.None).Over(Cream)));
        Celebration(sheet.Part(0, 240, 196, 84));
        Showcase(sheet.Part(0, 324, 64, 48));
        Ground(sheet.Part(0, 372, 196, 64));
        sheet.Draw(Emblem.Spray().Each((_, _, old) => old.IsNone ? old : old.With(Paper, 55)), 64, 324);
        sheet.Draw(Fitting, 100, 324).Draw(Fitting.Mirrored(), 108, 324);
    }

    /// <summary>Rays over a lawn, for a facility that is new or has risen a level.</summary>
    private static void Celebration(Canvas picture)
    {
        Canvas view = Blank(picture.Width, picture.Height).Rays(97, 52, Honey.With(Butter, 35), Butter);
        Scenery.Flurry(view.Part(0, 0, view.Width, 40), 26, "p=pink1 b=water2 y=gold2", "pp pp", "b b b", "yyy", "y. .y");
        view.Ellipse(-40, 47, 276, 70, Leaf2).Ellipse(-40, 48, 276, 70, Leaf4).Ellipse(-40, 50, 276, 70, Grass2)
            .Ellipse(-6, 62, 208, 50, Leaf3);
        foreach ((int x, int y) in new[] { (8, 76), (34, 79), (52, 73), (146, 75), (166, 79), (184, 75) })
            view.Stamp(x, y, "w=white y=gold2 g=leaf2", x % 4 == 0 ? "g..g .gg." : ".w. wyw .w.");
        picture.Draw(Rounded(view), 0, 0);
    }

    /// <summary>A cell of the build menu: pale sky over pale grass, on which paving shows as well as trees.</summary>
    private static void Showcase(Canvas cell) => cell
        .Each((_, y, _) => PaleSky(y))
        .Ellipse(-26, 21, 116, 50, Leaf3).Ellipse(-26, 23, 116, 50, Leaf4);

    /// <summary>The same for a card, with far hills. Narrower ones are put together from its beginning and its last columns.
    /// </summary>
    private static void Ground(Canvas picture)
    {
        Canvas view = Blank(picture.Width, picture.Height).Each((_, y, _) => PaleSky(y / 2));
        Scenery.Cloud(view, 6, 14, 22);
        Scenery.Cloud(view, 116, 12, 28);
        for (int x = 0; x < view.Width; x++)
        {
            int crest = 26 - (int)(7 * Math.Abs(Math.Sin(x / 17.0)));
            view.Fill(x, crest, 1, 20, Leaf3.With(Water3, 70));
        }

        Scenery.Wood(view, 0, view.Width, 33, Leaf3.With(Water3, 25));
        view.Fill(0, 33, view.Width, 31, Leaf4).Fill(0, 33, view.Width, 1, Leaf3).Fill(0, 58, view.Width, 6, Grass3);
        picture.Draw(Rounded(view), 0, 0);
    }

    private static Colour PaleSky(int row) => Water2.With(Water3, Math.Min(100, 45 + row / 4 * 14));

    private static Canvas Rounded(Canvas view) => Blank(view.Width, view.Height)
        .RoundBox(0, 0, view.Width, view.Height, 3, White).Each((x, y, old) => old.IsNone ? old : view[x, y]);

    /// <summary>Fills a picture with rays that run out from a point.</summary>
    public static Canvas Rays(this Canvas view, int middleX, int middleY, Colour dark, Colour light) => view.Each((x, y, _) =>
        (int)((Math.Atan2(y + 0.5 - middleY, x + 0.5 - middleX) / Math.PI + 1) * 10 + 0.5) % 2 == 0 ? dark : light);

    /// <summary>The brass on a window's lower left corner.</summary>
    private static readonly Canvas Fitting = Icon.Plain("""
        oooo....
        oYyo....
        oYygo...
        oYyygo..
        oYwGygoo
        oYGGyyyo
        .oggggGo
        ..oooooo
        """);
}
