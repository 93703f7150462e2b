/*
 * Builds the hall on one layer and draws it onto the sheet in a single pass. Ground and walls come
 * first, then the roof, and then the porch, bushes and sign that stand before them. The walls are
 * flat pictures that the box sets up as its faces. The arch is no box: Roof works out its pixels
 * itself, so its formulas must agree with the layer's origin and with the shared measures.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>A high hall under a barrel roof, with a row of high windows, a porch and a ball for a sign.</summary>
public static class Gymnasium
{
    private const int From = 4, Length = 52, Depth = 46, WallHeight = 21, Arch = 12;

    [Sheet("bill", 25)]
    internal static void Draw(Canvas sheet)
    {
        var hall = new Layer(30, 23);
        hall.Grid.Cells(2, 2, Surface.Of((a, b) =>
            a > 58 || b > 58 ? Stone1 : a is > 19 and < 41 && b > 48 ? Soil3 : a % 10 == 9 || b % 10 == 9 ? Stone2 : Stone3));
        Canvas doors = Blank(16, 12).Fill(Paper).Fill(2, 2, 12, 10, Navy).Fill(3, 3, 4, 9, Water2).Fill(9, 3, 4, 9, Water2)
            .Fill(3, 3, 4, 2, Water3).Fill(9, 3, 4, 2, Water3).Fill(6, 7, 1, 2, White).Fill(9, 7, 1, 2, White);
        Canvas bush = Prop.Of("..hhhh..\n.hHHGGh.\nhHHGGggh\nhGGGgggh\n.hhhhhh.");
        // The porch starts at b = 50, where the hall ends (4 + 46), and is centred on its length:
        // 22 + 8 equals 4 + 26. The doors are painted 16 by 12 to fit its front exactly.
        hall.Solid(Wood0, grid => grid.Box(From, From, Length, Depth, 0, WallHeight, Wood5, LongWall(), EndWall()))
            .Put(Roof().Outlined(Red0), 0, 0).Stand(bush, 9, 55).Stand(bush, 16, 55)
            .Solid(Wood0, grid => grid.Box(22, 50, 16, 6, 0, 12, Cream, doors, Wood5)
                .Box(21, 50, 18, 8, 11, 13, Red2, Red1, Red0))
            .Stand(bush, 45, 55).Stand(bush, 52, 55)
            .Stand(Blank(15, 15).Ellipse(0, 0, 15, 15, White).Draw(Prop.Basketball, 2, 2), 56, 27, 16)
            .DrawOn(sheet);
    }

    /// <summary>Goes over the arch in fine steps, from the back to the front; the gable hangs from its near end.</summary>
    private static Canvas Roof()
    {
        Canvas roof = Blank(120, 82);
        // The roof juts out one unit beyond both eaves. A step of 0.25 adds up without rounding,
        // so the last pass lands exactly on Depth + 1 and part runs from 0 to 1.
        for (double across = -1.0; across <= Depth + 1; across += 0.25)
        {
            double part = (across + 1) / (Depth + 2);
            double rise = Arch * Math.Sin(Math.PI * part);
            for (int along = -1; along <= Length; along++)
            {
                // These lines repeat the grid's projection. 60 and 23 come from the layer's
                // origin, and From drops out of x because it shifts both directions alike.
                int x = (int)Math.Floor(60 + along - across);
                int y = (int)Math.Floor(23 + From + (along + across) / 2 - WallHeight - rise);
                roof.Fill(x, y, 1, 2, RoofAt(along, part));
                // Along the near end each column is filled from the roof down to the top of the
                // wall, so its height is the rise itself. The darker band is at most 4 high and
                // shrinks towards the eaves, where the gable is lower.
                if (along == Length)
                    roof.Fill(x, y + 1, 1, (int)rise + 1, Wood5).Fill(x, y + 1, 1, Math.Min(4, (int)rise + 1), Soil2)
                        .Fill(x, y, 1, 2, Paper);
            }
        }

        return roof;
    }

    private static Colour RoofAt(int along, double part)
    {
        // Adding 1 makes the overhang at -1 the first seam and keeps the remainder from going
        // negative.
        int bay = (along + 1) % 9;
        // The limits on along leave out the bays at both ends, so four skylights remain, starting
        // at 9, 18, 27 and 36.
        if (part is > 0.56 and < 0.7 && along is > 7 and < 44 && bay is > 1 and < 8)
            return part < 0.58 || bay == 2 ? White : part < 0.64 ? Water3 : Water2;
        Colour sheet = part switch { > 0.97 => Red0, > 0.82 => Red1, > 0.3 and < 0.45 => Red3, _ => Red2 };
        return bay == 0 ? Step(sheet, -1) : sheet;
    }

    private static Canvas LongWall() => Wall(Length, Cream, Paper, Water2, Stone2);

    private static Canvas EndWall() => Wall(Depth, Wood5, Soil3, Water1, Stone1)
        .Fill(17, 11, 12, 11, Wood1).Fill(18, 12, 10, 10, Blue1).Fill(23, 12, 1, 10, Navy);

    /// <summary>Bays between pillars, each with a high window and an air grille.</summary>
    private static Canvas Wall(int length, Colour plaster, Colour pillar, Colour glass, Colour plinth)
    {
        Canvas wall = Blank(length, WallHeight).Fill(plaster).Fill(0, WallHeight - 3, length, 3, plinth);
        // Half of what is left over after whole bays of 10 goes before the first. A length of 52
        // starts at 1 and gets five bays, one of 46 starts at 3 and gets four.
        for (int x = length % 10 / 2; x + 9 < length; x += 10)
        {
            wall.Fill(x - 1, 0, 2, WallHeight - 3, pillar).Fill(x + 2, 3, 7, 8, Navy).Fill(x + 3, 4, 5, 6, glass)
                .Fill(x + 3, 4, 5, 2, Step(glass, 1)).Fill(x + 5, 4, 1, 6, White).Fill(x + 3, 15, 5, 2, Step(plinth, -1));
        }

        return wall;
    }
}
