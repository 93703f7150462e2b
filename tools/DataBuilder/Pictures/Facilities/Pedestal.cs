namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>What the statues stand on: a block with a brass plate on a paved cell, between two tubs of flowers.</summary>
internal static class Pedestal
{
    private const int _from = 13, _length = 12;

    private static Canvas Flowers => Prop.Of("""
        ..hh.hh...
        .hPphWYh..
        hGpphGWPh.
        hHGGYGgpph
        hGPpGGgggh
        .tggggggt.
        .twwwSSst.
        ..twSSst..
        ...tttt...
        """);

    /// <summary>Stands a figure on the block; <paramref name="middle"/> is the column between its feet.</summary>
    public static void Draw(Canvas sheet, int cellY, int height, Canvas figure, int middle)
    {
        Prop.Paving(sheet, cellY);
        var plate = Surface.Of((across, down) =>
            across is < 2 or > _length - 3 || down < 1 || down > 3 ? Stone2
            : down == 2 && across is > 2 and < _length - 3 && across != 6 ? Gold0 : down == 1 ? Gold2 : Gold1);
        var layer = new Layer(0, cellY).Stand(Flowers, 7, 27).Stand(Flowers.Mirrored(), 27, 7).Solid(Stone0, grid => grid
            .Box(_from - 2, _from - 2, _length + 4, _length + 4, 0, 1, Stone3, Stone1, Stone0)
            .Box(_from, _from, _length, _length, 1, height, White, plate, Stone1));
        layer.DrawOn(sheet);
        var (x, y) = new Grid(sheet, 0, cellY).At(_from + _length / 2, _from + _length / 2, height);
        sheet.Draw(figure, x - middle, y + 3 - figure.Height);
    }
}
