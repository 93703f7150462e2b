using static DataBuilder.Kit.Palette;

namespace DataBuilder.Kit;

/// <summary>The colours of a tiled roof.</summary>
public sealed record Roofing(Colour Outline, Colour Shade, Colour Base, Colour Light)
{
    /// <summary>Courses of tiles along the eaves, for <see cref="Grid.Face"/>.</summary>
    public Surface Facing(Facing facing, bool isSnowy = false) => Surface.Of((x, y) =>
    {
        bool isLit = facing == Kit.Facing.Left;
        int row = y + (isLit ? -x / 2 : x / 2) + 120;
        if (isSnowy)
            return !isLit ? Snow0 : row % 4 == 0 && Scatter.At(x / 4, row, 1, 3) == 0 ? Frost0 : White;
        if (row % 3 == 0)
            return isLit ? Shade : Outline.WithAlpha(110).Over(Shade);
        return !isLit ? Shade : row % 3 == 1 && (x + row / 3 * 2) % 4 < 2 && Scatter.At(x / 4, row, 2, 3) > 0 ? Light : Base;
    });
}
