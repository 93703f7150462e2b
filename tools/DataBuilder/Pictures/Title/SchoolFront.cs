namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The school from the front: two wings with tiled roofs and a clock and bell tower between them.</summary>
public static class SchoolFront
{
    public const int Width = 190;

    /// <summary>The row on which the building stands; it is as high as this.</summary>
    public const int Foot = 71;

    private const int _wallHeight = 36;
    private const int _towerX = 78;
    private const int _towerWidth = 34;
    private const int _middle = _towerX + _towerWidth / 2;

    public static Canvas Draw()
    {
        var picture = new Canvas(Width, Foot + 2);
        Wing(picture, 6, 178);
        Roof(picture, 2, 186, Foot - 51, 14, 12);
        Dormer(picture, 36, Foot - 52);
        Dormer(picture, 136, Foot - 52);
        Tower(picture);
        TowerRoof(picture);
        BellWindow(picture, _towerX + 10, Foot - 52);
        Clock(picture, _middle, Foot - 26);
        Porch(picture, _towerX, Foot - 17);
        return picture.Outlined(Wood1);
    }

    private static void Wing(Canvas picture, int x, int width)
    {
        const int top = Foot - _wallHeight;
        picture.Fill(x, top, width, _wallHeight, Cream).Fill(x, top, width, 2, Wood5).Fill(x, top + 17, width, 1, Wood3);
        for (var floor = 0; floor < 2; floor++)
        {
            for (var left = x + 4; left + 9 <= x + width - 2; left += 12)
                Window(picture, left, top + 4 + floor * 15);
        }

        picture.Fill(x, Foot - 4, width, 4, Stone2).Fill(x, Foot - 4, width, 1, Stone3);
        for (var joint = x + 5; joint < x + width; joint += 9)
            picture.Fill(joint, Foot - 3, 1, 3, Stone1);
    }

    private static void Window(Canvas picture, int x, int y) => picture
        .Fill(x, y, 9, 10, Wood2).Fill(x + 1, y + 1, 7, 8, Water2).Fill(x + 1, y + 1, 7, 3, Water3)
        .Fill(x + 4, y + 1, 1, 8, White).Fill(x + 1, y + 4, 7, 1, White)
        .Fill(x - 1, y + 10, 11, 1, Wood5).Fill(x - 1, y + 11, 11, 1, Blush);

    /// <summary>Rows of tiles four pixels high, slanted ends, a light ridge.</summary>
    private static void Roof(Canvas picture, int x, int width, int y, int height, int slope)
    {
        for (var row = 0; row < height; row++)
        {
            var indent = slope * (height - 1 - row) / height;
            for (var column = x + indent; column < x + width - indent; column++)
            {
                var isJoint = row % 4 == 3 || (column + row / 4 % 2 * 3) % 6 == 0;
                picture[column, y + row] = row == 0 ? Honey : isJoint ? Red1 : row % 4 == 0 && column % 6 < 4 ? Red3 : Red2;
            }
        }

        picture.Fill(x - 1, y + height, width + 2, 1, Red0).Fill(x, y + height + 1, width, 1, Wood3);
    }

    private static void Dormer(Canvas picture, int x, int y)
    {
        for (var row = 0; row < 9; row++)
            picture.Fill(x + 8 - row, y + row, 2 * row + 2, 1, row == 0 ? Honey : Red2);
        picture.Fill(x + 1, y + 8, 16, 1, Red0).Fill(x + 3, y + 9, 12, 6, Cream)
            .Fill(x + 6, y + 6, 6, 7, Wood2).Fill(x + 7, y + 7, 4, 5, Water3);
    }

    private static void Tower(Canvas picture) => picture
        .Fill(_towerX, Foot - 55, _towerWidth, 55, Paper).Fill(_towerX + _towerWidth - 5, Foot - 55, 5, 55, Cream)
        .Fill(_towerX, Foot - 55, 1, 55, Wood5).Fill(_towerX + _towerWidth - 1, Foot - 55, 1, 55, Wood3);

    /// <summary>A pointed roof, its left half in the light, with a golden ball.</summary>
    private static void TowerRoof(Canvas picture)
    {
        const int height = 12, top = Foot - 67;
        picture.Fill(_middle - 1, top - 3, 3, 3, Gold2).Fill(_middle + 1, top - 2, 1, 2, Gold1);
        for (var row = 0; row < height; row++)
        {
            var half = 2 + row * 16 / (height - 1);
            for (var across = -half; across <= half; across++)
            {
                var colour = across < 0 ? row % 4 == 3 ? Red1 : Red2 : row % 4 == 3 ? Red0 : Red1;
                picture[_middle + across, top + row] = across <= -half + 1 ? Red3 : colour;
            }
        }

        picture.Fill(_towerX - 2, Foot - 55, _towerWidth + 4, 1, Red0).Fill(_towerX - 1, Foot - 54, _towerWidth + 2, 1, Wood3);
    }

    private static void BellWindow(Canvas picture, int x, int y) => picture
        .Fill(x, y + 2, 14, 15, Wood1).Fill(x + 1, y, 12, 2, Wood1)
        .Fill(x + 1, y + 2, 12, 15, Navy).Fill(x + 2, y + 1, 10, 1, Navy)
        .Fill(x + 5, y + 4, 4, 1, Gold1).Fill(x + 4, y + 5, 6, 5, Gold2).Fill(x + 4, y + 5, 2, 4, Gold3)
        .Fill(x + 3, y + 10, 8, 2, Gold2).Fill(x + 2, y + 12, 10, 1, Gold1).Fill(x + 6, y + 13, 2, 2, Gold2)
        .Fill(x - 1, y + 17, 16, 1, Wood5).Fill(x - 1, y + 18, 16, 1, Wood3);

    private static void Clock(Canvas picture, int x, int y)
    {
        picture.Ellipse(x - 6, y - 6, 13, 13, Wood1).Ellipse(x - 5, y - 5, 11, 11, White);
        picture.Fill(x, y - 4, 1, 5, Soot).Fill(x, y, 4, 1, Soot);
        picture[x, y] = Red1;
    }

    private static void Porch(Canvas picture, int x, int y) => picture
        .Fill(x + 4, y, 26, 2, Red2).Fill(x + 3, y + 2, 28, 1, Red0)
        .Fill(x + 6, y + 3, 2, 14, Wood3).Fill(x + 26, y + 3, 2, 14, Wood2).Fill(x + 9, y + 4, 16, 13, Wood2)
        .Fill(x + 10, y + 5, 6, 10, Water2).Fill(x + 18, y + 5, 6, 10, Water2)
        .Fill(x + 10, y + 5, 6, 3, Water3).Fill(x + 18, y + 5, 6, 3, Water3).Fill(x + 4, y + 15, 26, 2, Stone3);
}
