using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Facilities;

/// <summary>What the statues stand on: a block with a brass plate on a paved cell, between two tubs of flowers.</summary>
internal static class Pedestal
{
    private const int From = 13, Length = 12;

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
            across is < 2 or > Length - 3 || down < 1 || down > 3 ? Stone2
            : down == 2 && across is > 2 and < Length - 3 && across != 6 ? Gold0 : down == 1 ? Gold2 : Gold1);
        new Layer(0, cellY).Stand(Flowers, 7, 27).Stand(Flowers.Mirrored(), 27, 7)
            .Solid(Stone0, grid => grid.Box(From - 2, From - 2, Length + 4, Length + 4, 0, 1, Stone3, Stone1, Stone0)
                .Box(From, From, Length, Length, 1, height, White, plate, Stone1))
            .DrawOn(sheet);
        (int x, int y) = new Grid(sheet, 0, cellY).At(From + Length / 2, From + Length / 2, height);
        sheet.Draw(figure, x - middle, y + 3 - figure.Height);
    }
}
