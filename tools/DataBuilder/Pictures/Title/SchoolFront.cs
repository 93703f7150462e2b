namespace DataBuilder.Pictures.Title;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The school from the front: two wings with tiled roofs and a clock and bell tower between them.</summary>
public static class SchoolFront
{
    public const int Width = 190;

    /// <summary>The row on which the building stands.</summary>
    public const int Foot = 90;

    private const int _towerX = 78;
    private const int _towerWidth = 34;

    public static Canvas Draw()
    {
        var picture = new Canvas(Width, Foot + 2);
        Wing(picture, 6, 178, 54);
        Roof(picture, 2, 186, 39, 14, 12);
        Dormer(picture, 34);
        Dormer(picture, 138);
        Tower(picture);
        Porch(picture);
        return picture.Outlined(Wood1);
    }

    private static void Wing(Canvas picture, int x, int width, int top)
    {
        picture.Fill(x, top, width, Foot - top, Cream).Fill(x, top, width, 2, Wood5).Fill(x, top + 17, width, 1, Wood3);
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

    private static void Dormer(Canvas picture, int x)
    {
        for (var row = 0; row < 9; row++)
            picture.Fill(x + 8 - row, 38 + row, 2 * row + 2, 1, row == 0 ? Honey : Red2);
        picture.Fill(x + 1, 46, 16, 1, Red0).Fill(x + 3, 47, 12, 6, Cream)
            .Fill(x + 6, 44, 6, 7, Wood2).Fill(x + 7, 45, 4, 5, Water3);
    }

    private static void Tower(Canvas picture)
    {
        const int x = _towerX, width = _towerWidth, middle = x + width / 2;
        picture.Fill(x, 28, width, Foot - 28, Paper).Fill(x + width - 5, 28, 5, Foot - 28, Cream)
            .Fill(x - 1, 26, width + 2, 2, Wood3).Fill(x, 28, 1, Foot - 28, Wood5).Fill(x + width - 1, 28, 1, Foot - 28, Wood3)
            .Fill(x, 52, width, 1, Wood5).Fill(x, 53, width, 1, Wood3);

        // A pointed roof, its left half in the light.
        for (var row = 0; row < 17; row++)
        {
            var half = 1 + row;
            for (var across = -half; across <= half; across++)
            {
                var colour = across < 0 ? row % 4 == 3 ? Red1 : Red2 : row % 4 == 3 ? Red0 : Red1;
                picture[middle + across, 9 + row] = across <= -half + 1 ? Red3 : colour;
            }
        }

        picture.Fill(x - 2, 26, width + 4, 1, Red0)
            .Fill(middle, 2, 1, 8, Gold1).Fill(middle + 1, 3, 7, 4, Leaf2).Fill(middle + 1, 3, 7, 1, Leaf3);
        picture[middle, 2] = Gold3;
        BellWindow(picture, x + 10);
        Clock(picture, middle, 62);
    }

    private static void BellWindow(Canvas picture, int x) => picture
        .Fill(x, 32, 14, 17, Wood1).Fill(x + 1, 30, 12, 2, Wood1).Fill(x + 1, 32, 12, 16, Navy).Fill(x + 2, 31, 10, 1, Navy)
        .Fill(x + 5, 34, 4, 1, Gold1).Fill(x + 4, 35, 6, 5, Gold2).Fill(x + 4, 35, 2, 4, Gold3)
        .Fill(x + 3, 40, 8, 2, Gold2).Fill(x + 2, 42, 10, 1, Gold1).Fill(x + 6, 43, 2, 2, Gold2)
        .Fill(x - 1, 49, 16, 1, Wood5).Fill(x - 1, 50, 16, 1, Wood3);

    private static void Clock(Canvas picture, int x, int y)
    {
        picture.Ellipse(x - 6, y - 6, 13, 13, Wood1).Ellipse(x - 5, y - 5, 11, 11, White);
        picture.Fill(x, y - 4, 1, 5, Soot).Fill(x, y, 4, 1, Soot);
        picture[x, y] = Red1;
    }

    private static void Porch(Canvas picture)
    {
        const int x = _towerX;
        picture.Fill(x + 4, 73, 26, 2, Red2).Fill(x + 3, 75, 28, 1, Red0)
            .Fill(x + 6, 76, 2, 14, Wood3).Fill(x + 26, 76, 2, 14, Wood2).Fill(x + 9, 77, 16, 13, Wood2)
            .Fill(x + 10, 78, 6, 10, Water2).Fill(x + 18, 78, 6, 10, Water2)
            .Fill(x + 10, 78, 6, 3, Water3).Fill(x + 18, 78, 6, 3, Water3).Fill(x + 4, 88, 26, 2, Stone3);
    }
}
