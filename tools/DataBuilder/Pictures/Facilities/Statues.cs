/*
 * Draws the mascot's statue in stone or gold. Both entry methods colour the same letter pattern
 * and pass it to Statue, which paints paving, pedestal and figure in that order.
 */
namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>A teacher with a book and the mascot Rinta, on stone pedestals, and both in gold.</summary>
public static class Statues
{
    /// <summary>
    /// Both palettes must name the same four letters, as the pattern uses them all; y and Y are
    /// added by the callers.
    /// </summary>
    private const string _stone = "o=stone0 d=stone1 b=stone2 l=stone3";
    private const string _gold = "o=gold0 d=gold1 b=gold2 l=gold3";

    [Sheet("bill", 46)]
    internal static void Rinta(Canvas sheet) => Statue(sheet, 16, Pattern.Draw(_rinta, _stone + " y=gold2 Y=gold1"));

    [Sheet("bill", 47)]
    internal static void GoldenRinta(Canvas sheet) => Statue(sheet, 16, Pattern.Draw(_rinta, _gold + " y=gold3 Y=gold1"));

    private const string _rinta = """
        ....oo....oo....
        ....odo..odo....
        ....oddoodddo...
        ...ooooooooooo..
        .ooollllbbbbdoo.
        obbolllbbbbbdobo
        obbollbbbbbbdobo
        oddolbobbbobdodo
        oddobbobbbobdodo
        .oo.obbbbbbbdoo.
        ....oblllbbddo..
        .....obbbbddo...
        .....oyyyyyyo...
        ....oblyYybbdo..
        ...oblbbYbbbbdo.
        ...oboobbbbooddo
        ...oooobbbboooo.
        .....obbbbbddo..
        .....obbooobdo..
        .....obbo.obdo..
        """;

    /// <summary>The pedestal stands in the middle of a paved cell.</summary>
    private static void Statue(Canvas sheet, int cellY, Canvas figure)
    {
        Prop.Paving(sheet, cellY);
        // The pedestal gets a canvas of its own so that the outline follows its edge and not the
        // paving.
        var pedestal = new Canvas(sheet.Width, sheet.Height);
        var grid = new Grid(pedestal, 0, cellY);
        grid.Box(8, 8, 14, 14, 0, 2, Stone3, Stone2, Stone1);
        var plate = Surface.Of((across, down) => across is > 2 and < 8 && down is > 1 and < 4 ? Gold1 : Stone2);
        grid.Box(10, 10, 10, 10, 2, 8, Stone3, plate, Stone1);
        sheet.Draw(pedestal.Outlined(Stone0), 0, 0);
        // The centre of the pedestal's top, at level 8. The figure is centred on it, and its last
        // row falls one row below that point.
        var (x, y) = grid.At(15, 15, 8);
        sheet.Draw(figure, x - figure.Width / 2 + 1, y - figure.Height + 2);
    }
}
