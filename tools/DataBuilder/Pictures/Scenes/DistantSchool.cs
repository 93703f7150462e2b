namespace DataBuilder.Pictures.Scenes;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The school seen from further away, half as large as on the title.</summary>
public static class DistantSchool
{
    public const int Width = 98;

    /// <summary>The row on which it stands; it is as high as this.</summary>
    public const int Foot = 41;

    private const int _tower = 40;
    private const int _towerWidth = 18;

    private static readonly Canvas _shrub = Pattern.Draw("""
        ..ooooo..
        .olLLllo.
        oLLlllggo
        olllgggoo
        oggggggoo
        """, "o=leaf0 g=leaf1 l=leaf2 L=leaf3");

    public static Canvas Draw()
    {
        var picture = new Canvas(Width, Foot + 2);
        picture.Fill(4, Foot - 20, 90, 20, Cream).Fill(4, Foot - 20, 90, 1, Wood5).Fill(4, Foot - 11, 90, 1, Wood5)
            .Fill(4, Foot - 2, 90, 2, Stone2);
        for (var floor = 0; floor < 2; floor++)
        {
            for (var x = 8; x < 90; x += 7)
            {
                var y = Foot - 17 + 9 * floor;
                picture.Fill(x, y, 5, 5, Water2).Fill(x, y, 5, 2, Water3).Fill(x + 2, y, 1, 5, White).Fill(x, y + 5, 5, 1, Wood5);
            }
        }

        Roof(picture);
        Tower(picture);
        picture = picture.Outlined(Wood1);
        // Shrubs along the wall, with the entrance free.
        for (var x = 5; x < Width - 10; x += 8)
        {
            if (x is < _tower - 8 or > _tower + _towerWidth - 1)
                picture.Draw(_shrub, x, Foot - 5);
        }

        return picture;
    }

    /// <summary>Snow lies on the roofs and on the shrubs.</summary>
    public static Canvas DrawInSnow() => Scenery.Snowed(Draw().Recoloured("leaf3=white leaf2=white"));

    private static void Roof(Canvas picture)
    {
        for (var row = 0; row < 8; row++)
        {
            var indent = 1 + (7 - row);
            picture.Fill(indent, Foot - 28 + row, Width - 2 * indent, 1, row == 0 ? Red3 : row % 3 == 2 ? Red1 : Red2);
        }

        picture.Fill(1, Foot - 20, Width - 2, 1, Red0);
    }

    private static void Tower(Canvas picture)
    {
        const int middle = _tower + _towerWidth / 2;
        picture.Fill(_tower, Foot - 32, _towerWidth, 32, Paper).Fill(_tower + _towerWidth - 3, Foot - 32, 3, 32, Cream);
        for (var row = 0; row < 8; row++)
        {
            picture.Fill(middle - 2 - row, Foot - 39 + row, 2 + row, 1, row % 3 == 2 ? Red1 : Red2)
                .Fill(middle, Foot - 39 + row, 2 + row, 1, Red1);
        }

        picture.Fill(_tower - 1, Foot - 31, _towerWidth + 2, 1, Red0)
            .Fill(middle - 4, Foot - 29, 8, 8, Navy).Fill(middle - 2, Foot - 27, 4, 3, Gold2)
            .Fill(middle - 3, Foot - 24, 6, 1, Gold1)
            .Ellipse(middle - 4, Foot - 19, 8, 8, Wood1).Ellipse(middle - 3, Foot - 18, 6, 6, White)
            .Fill(middle, Foot - 17, 1, 3, Soot)
            .Fill(middle - 5, Foot - 9, 10, 9, Wood2).Fill(middle - 4, Foot - 8, 3, 8, Water2)
            .Fill(middle + 1, Foot - 8, 3, 8, Water2);
    }
}
