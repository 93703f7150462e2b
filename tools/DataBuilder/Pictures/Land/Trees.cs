/*
 * Paints single trees and a small forest straight onto a picture it is given. Cherry, Small and
 * Curious begin with Stand, which lays the shade and returns the foot; fallen leaves, trunk and
 * crown follow, each over the last, and in winter BareTree replaces trunk and crown. The foot is
 * counted from the bottom of the picture, but the crowns of these three have fixed rows counted
 * from the top, so they fit together at one picture height only. Forest places its crowns from
 * each tree's foot instead.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Trees of one cell. The picture's last 29 rows are the cell, and the trunk stands in its middle; the game
/// lays the ground below.</summary>
public static class Trees
{
    public static void Cherry(Canvas picture, Season season)
    {
        (int x, int foot) = Stand(picture, season, 14);
        // Petals and leaves are strewn before the trunk is drawn, so the tree stands over them.
        if (season == Season.Spring)
            Fallen(picture, x, foot, 26, Pink2, Pink1);
        if (season == Season.Autumn)
            Fallen(picture, x, foot, 16, Red2, Red1);
        if (season == Season.Winter)
        {
            BareTree(picture, x, foot, height: 15, reach: 24, trunk: 4);
            return;
        }

        Leaves leaves = season switch { Season.Spring => Leaves.Cherry, Season.Summer => Leaves.Summer, _ => Leaves.Flame };
        CherryTree(picture, x, foot, leaves);
    }

    private static void CherryTree(Canvas picture, int x, int foot, Leaves leaves)
    {
        // One high dome in one light on a forked trunk, and two boughs that hang before it.
        Foliage.Trunk(picture, x - 2, foot - 9, foot, 4);
        Branch(picture, (x - 2, foot - 5), (x - 9, foot - 13));
        Branch(picture, (x, foot - 5), (x + 7, foot - 13));
        // The crown comes after trunk and branches and hides their upper ends. Each Crown call is
        // shaded as a group of its own, so moving an ellipse to another call changes how the
        // boughs stand out.
        Foliage.Crown(picture, leaves, 22,
            [new(29, 10, 11, 8.5), new(39, 14, 10, 8.5), new(19, 14, 10, 8.5), new(29, 20, 13, 9), new(14, 20, 8, 6.5)]);
        Foliage.Crown(picture, leaves, 24, [new(42, 22, 10, 7.5), new(36, 25, 7, 5)]);
        Foliage.Crown(picture, leaves, 25, [new(19, 24.5, 8.5, 6)]);
    }

    public static void Small(Canvas picture, Season season)
    {
        (int x, int foot) = Stand(picture, season, 6);
        if (season == Season.Autumn)
            Fallen(picture, x, foot, 10, Gold1, Wood4);
        if (season == Season.Winter)
        {
            BareTree(picture, x, foot, height: 11, reach: 16, trunk: 3);
            return;
        }

        Foliage.Trunk(picture, x - 1, foot - 11, foot, 3);
        Leaves leaves = season switch { Season.Spring => Leaves.Spring, Season.Summer => Leaves.Summer, _ => Leaves.Golden };
        // The side balls lie 6.5 to either side of the trunk's column, 30, so all four have to
        // move together with it.
        Foliage.Crown(picture, leaves, 39,
            [new(30, 11, 11, 10), new(23.5, 17, 9.5, 8.5), new(36.5, 17, 9.5, 8.5), new(30, 19, 11, 8)]);
    }

    /// <summary>Two leafy trees before a fir, which stays green.</summary>
    public static void Forest(Canvas picture, Season season)
    {
        int top = picture.Height - Grid.CellHeight;
        // The fir has the highest foot, so it is farthest back and must come first for the leafy
        // trees to overlap it.
        foreach ((int x, int foot, bool isFir) in new[] { (30, top + 12, true), (15, top + 16, false), (44, top + 17, false) })
        {
            Shade(picture, season, x, foot, 6);
            if (season == Season.Winter && !isFir)
            {
                BareTree(picture, x, foot, height: 9, reach: 12, trunk: 3);
                continue;
            }

            Foliage.Trunk(picture, x - 1, foot - 9, foot, 3);
            // The needles end seven rows above the foot and the trunk reaches nine, so two rows of
            // it run up behind them.
            if (isFir)
                Fir(picture, x, foot - 7, season == Season.Winter);
            else
                Foliage.Crown(picture, ForestLeaves(season, x), x,
                    [new(x, foot - 21, 9, 8), new(x - 4, foot - 15, 8, 8), new(x + 4, foot - 15, 8, 8)]);
        }
    }

    /// <summary>One huge flat crown with a swing on a branch.</summary>
    public static void Curious(Canvas picture, Season season)
    {
        (int x, int foot) = Stand(picture, season, 9);
        // Only the trunk, boughs and swing move left; the shade was already laid around column 30.
        x -= 2;
        if (season == Season.Winter)
        {
            BareTree(picture, x, foot, height: 13, reach: 25, trunk: 6);
        }
        else
        {
            Foliage.Trunk(picture, x - 3, foot - 14, foot, 6);
            Branch(picture, (x + 2, foot - 10), (x + 11, foot - 14));
            Branch(picture, (x - 3, foot - 9), (x - 9, foot - 14));
        }

        // The swing hangs there in winter too, so the return has to wait until after it. In the
        // other seasons the crown is drawn later and covers the tops of the ropes.
        Swing(picture, x + 15, foot - 15);
        if (season == Season.Winter)
            return;
        Leaves leaves = season switch { Season.Spring => Leaves.Spring, Season.Summer => Leaves.Summer, _ => Leaves.Golden };
        Foliage.Crown(picture, leaves, 27,
            [new(30, 12, 19, 8.5), new(16, 15, 13.5, 8), new(44, 15, 13, 8), new(30, 17, 18, 7.5)]);
    }

    /// <summary>Draws the shade below the crown, and gives the foot of the trunk.</summary>
    private static (int X, int Foot) Stand(Canvas picture, Season season, int radius)
    {
        int foot = picture.Height - Grid.CellHeight + 17;
        Shade(picture, season, 30, foot, radius);
        return (30, foot);
    }

    /// <summary>
    /// Winter never gets here, as Forest draws its leafy trees bare and the fir has needles of its
    /// own.
    /// </summary>
    private static Leaves ForestLeaves(Season season, int x) => season switch
    {
        Season.Spring => Leaves.Spring,
        Season.Summer => Leaves.Summer,
        _ => x < 30 ? Leaves.Amber : Leaves.Scarlet,
    };

    private static void Shade(Canvas picture, Season season, int x, int foot, int radius) =>
        picture.Ellipse(x - radius, foot - 3, 2 * radius + 1, 7, Town.Woods.Shade(season));

    /// <summary>
    /// The count is the number of tries and not of leaves, since those that land too far out are
    /// dropped. The scatter depends on the number alone, so the pattern is the same in each build.
    /// </summary>
    private static void Fallen(Canvas picture, int x, int foot, int count, Colour light, Colour dark)
    {
        for (int number = 0; number < count; number++)
        {
            int across = Scatter.At(number, 0, 3, 49) - 24;
            int down = Scatter.At(number, 1, 3, 20) - 8;
            // Keeps the leaves in a diamond twice as wide as it is high: 20 across and 3 down
            // gives 10 + 3 = 13 and stays, 20 across and 5 down gives 15 and goes.
            if (Math.Abs(across) / 2 + Math.Abs(down) > 13)
                continue;
            picture[x + across, foot + down] = light;
            picture[x + across + 1, foot + down] = (number & 1) == 0 ? dark : light;
        }
    }

    private static void Branch(Canvas picture, (int X, int Y) from, (int X, int Y) to) => picture
        .Line(from.X, from.Y, to.X, to.Y, Soil1)
        .Line(from.X + 1, from.Y, to.X + 1, to.Y, Soil0);

    /// <summary>
    /// The right rope starts a row lower and is a row shorter, so both end at the seat.
    /// </summary>
    private static void Swing(Canvas picture, int x, int y) => picture
        .Fill(x, y, 1, 13, Wood1).Fill(x + 6, y + 1, 1, 12, Wood1)
        .Fill(x - 1, y + 12, 9, 2, Red2).Fill(x - 1, y + 14, 9, 1, Red0);

    /// <summary>Three tiers of needles, the lowest the widest.</summary>
    private static void Fir(Canvas picture, int x, int foot, bool snowy)
    {
        // A canvas of its own lets the outline follow the fir alone and not what the picture
        // already holds.
        Canvas fir = Blank(picture.Width, picture.Height);
        for (int row = 0; row < 22; row++)
        {
            // The cap gives the last tier the 22nd row: rows 0 to 6, 7 to 13 and 14 to 21. The
            // half width falls back at each tier, from 7 in row 6 to 2 in row 7, and never passes
            // 9.
            int tier = Math.Min(row / 7, 2);
            int down = row - tier * 7;
            int half = Math.Min(1 + tier + down, 9);
            for (int across = -half; across <= half; across++)
            {
                bool isHem = down >= 5;
                Colour colour = isHem ? Leaf1 : across < -half / 3 ? Leaf2 : across > half / 2 ? Leaf0 : Leaf1;
                // Snow overrides the greens on the upper rows of a tier and leaves the hem green.
                if (snowy && down < (tier == 0 ? 4 : 3))
                    colour = across < half / 2 ? White : Snow1;
                fir[x + across, foot - 21 + row] = colour;
            }
        }

        picture.Draw(fir.Outlined(Leaf0), 0, 0);
    }

    /// <summary>A trunk with forked branches and snow on their upper sides.</summary>
    public static void BareTree(Canvas picture, int x, int foot, int height, int reach, int trunk)
    {
        Canvas tree = Blank(picture.Width, picture.Height);
        int top = foot - height;
        // The left half is the lighter one and takes the odd column: a trunk of 3 has two light
        // columns and one dark.
        tree.Fill(x - trunk / 2, top, trunk, height + 1, Soil0).Fill(x - trunk / 2, top, (trunk + 1) / 2, height + 1, Soil1);
        tree[x - trunk / 2 - 1, foot] = Soil1;
        tree[x - trunk / 2 + trunk, foot] = Soil0;
        // Each fork is at most 0.7 of the one before, so the longest chain of four is 0.42 * (1 +
        // 0.7 + 0.49 + 0.343), about 1.06 times reach.
        double length = reach * 0.42;
        // Angles are in radians: 1.57 points straight up, 2.5 to the upper left and 0.62 to the
        // upper right.
        Fork(tree, x, top + 2, 1.57, length, 0);
        Fork(tree, x - 1, top + 4, 2.5, length, 0);
        Fork(tree, x + 1, top + 4, 0.62, length, 0);

        // Only the trunk has an outline: twigs stay thin.
        Canvas outlined = tree.Outlined(Wood1);
        // Below the top of the trunk the outlined copy is used. Above it, an empty pixel with wood
        // right beneath turns white. The test reads the untouched tree, so new snow never counts
        // as wood.
        picture.Draw(tree.Copy().Each((column, row, old) => row > top + 3 ? outlined[column, row]
            : !old.IsNone ? old : tree[column, row + 1].IsNone ? old : White), 0, 0);
    }

    private static void Fork(Canvas tree, double x, double y, double angle, double length, int depth)
    {
        // Rows grow downwards, so the sine is subtracted; the factor 0.8 flattens the crown.
        double endX = x + Math.Cos(angle) * length;
        double endY = y - Math.Sin(angle) * length * 0.8;
        tree.Line((int)x, (int)y, (int)endX, (int)endY, depth < 2 ? Soil1 : Soil0);
        if (depth < 2)
            tree.Line((int)x + 1, (int)y, (int)endX + 1, (int)endY, Soil0);
        // Depths 0 to 3 each draw before this check, which makes 1 + 2 + 4 + 8 = 15 boughs for
        // each first call. One more level would double the twigs.
        if (depth == 3)
            return;
        // The two sides differ slightly in angle and length so that the tree is not symmetrical.
        Fork(tree, endX, endY, angle + 0.5, length * 0.66, depth + 1);
        Fork(tree, endX, endY, angle - 0.45, length * 0.7, depth + 1);
    }
}
