namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Tables and chairs that several rooms share.</summary>
public static class Furniture
{
    /// <summary>Height of a table.</summary>
    public const int TableHeight = 9;

    /// <summary>A table of the special rooms, 25x22, seen from behind right. What stands on it is drawn on the returned grid at
    /// <see cref="TableHeight"/>, on 10 by 13 half-units.</summary>
    public static Grid Table(Canvas picture, Surface top, Colour apron, Colour legs)
    {
        var grid = new Grid(picture, -16, 10);
        foreach (var (a, b) in new[] { (1, 12), (9, 12), (9, 1) })
        {
            var (x, y) = grid.At(a, b);
            picture.Fill(x, y - 6, 2, 6, legs);
        }

        return grid.Box(0, 0, 10, 13, TableHeight - 3, TableHeight, top, apron, Step(apron, -1));
    }

    /// <summary>Outlines what is drawn so far, leaving out what the picture has no room for.</summary>
    public static void Outline(Canvas picture, Colour colour = default)
    {
        var outlined = picture.Outlined(colour);
        picture.Each((x, y, _) => outlined[x, y]);
    }

    /// <summary>A chair from behind, 13x18: one slat at the waist and two legs, so that the sitter stays visible.</summary>
    public static void Chair(Canvas picture, Colour colour)
    {
        var (dark, light) = (Palette.Outline(colour), Step(colour, 1));
        var back = new Canvas(11, 11).Fill(0, 0, 11, 5, dark).Fill(1, 1, 9, 3, colour).Fill(1, 1, 9, 1, light)
            .Fill(0, 5, 2, 6, dark).Fill(1, 5, 1, 5, colour).Fill(9, 5, 2, 6, dark).Fill(9, 5, 1, 5, Step(colour, -1));
        picture.DrawWall(back, 1, 16, Slant.Rising);
    }
}
