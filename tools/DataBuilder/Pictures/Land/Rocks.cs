/*
 * Draws one rock as three flat shapes: a left and a right side painted through Strata, and a top
 * laid over both, with the outline added last. The seed moves the corners, the cracks and the
 * ledges; the season only changes the colour of the top. Rocks higher than 14 get clefts and,
 * outside winter, a grass top.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Land;

/// <summary>Blocks of grey rock, from a stone to a crag: a lid, a side in the light and one in the shade.</summary>
public static class Rocks
{
    public static Canvas Boulder(int width, int height, int seed, Season season)
    {
        // The range is held at one or more, since a width of 3 already makes width / 4 zero.
        int Some(int purpose, int of) => Scatter.At(seed, purpose, 3, Math.Max(1, of));
        int lid = Math.Min(height * 2 / 5, 2 + width / 5), edge = width / 2 + Some(0, width / 4);
        int left = 1 + Some(1, 2) + height / 9, right = width - Some(2, 2) - height / 8;
        int peak = 2 + width / 4 + Some(3, width / 4);
        Colour top = season == Season.Winter ? White : height > 14 ? Grass1 : Stone3;
        Canvas rock = Blank(width + 2, height + 2)
            .Shape(Strata(Crag3, Crag2, 1), (left, lid), (edge, lid), (edge - 1, height + 1), (1, height - 1),
                (1, height * 2 / 3))
            .Shape(Strata(Crag1, Crag0, -1), (edge, lid), (right, lid - 1), (width + 1, height * 2 / 3), (width + 1, height - 1),
                (edge - 1, height + 1))
            .Shape(top, (left, lid), (peak - 1, 1), (peak + width / 4, 1), (right, lid - 1), (edge, lid + 1 + width / 8));
        return rock.Outlined(Stone0);

        // Upright clefts with a lit edge, and short ledges between them.
        Surface Strata(Colour stone, Colour crack, int lean) => Surface.Of((x, y) =>
        {
            int column = x + (int)Math.Round(2 * Scatter.Soft(0, y, seed, 6, 60)) + seed + 8;
            // Equal rows follow y = lean * x / 2, so ledges fall to the right on the left side and
            // climb to the right on the other.
            int rib = column / 6, row = y - lean * x / 2 + 40;
            bool isCleft = height > 14 && Scatter.At(rib, (y + 5 * rib) / 13, seed, 3) > 0;
            if (isCleft && column % 6 == 0 || Scatter.At(rib, row, seed, 13) == 0)
                return crack;
            return isCleft && column % 6 == 1 || Scatter.At(rib, row - 1, seed, 13) == 0 ? White.WithAlpha(60)
                .Over(stone) : stone;
        });
    }
}
