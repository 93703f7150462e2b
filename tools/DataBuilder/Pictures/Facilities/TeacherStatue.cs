/*
 * Draws the founder's statue for two sheet numbers from one letter pattern; the number picks the
 * palette, and paving, plinth and figure follow from back to front.
 */
namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The founder in cap and long coat, reading from an open book: in bronze and in gold.</summary>
public static class TeacherStatue
{
    /// <summary>
    /// The plinth's height above its one-level base. Its upper level and the figure's feet both use
    /// _plinth + 1, so they move together.
    /// </summary>
    private const int _cellY = 12, _plinth = 3;

    [Sheet("bill", 27, 45)]
    internal static void Draw(Canvas sheet, int number)
    {
        // Number 27 gives bronze, any other number gold. Both palettes must cover o, d, b, l and
        // h.
        var figure = Pattern.Draw("""
            ...........oooooo......
            ........ooollllbbooo...
            .......ollllbbbbbbddo..
            ........ooodddddddoob..
            ..........ohhhllbo..b..
            ..........ohohlobo..o..
            ..........ohhhllbo.....
            ..........olhhlbbo.....
            .oooo.oooo.ollbbo......
            ohhhhohhhhooohhoooo....
            ohbbhlhbbholbohobbdo...
            ohhhhlhhhhollboobbddo..
            ohbbhlhbbholbbobbdbdo..
            ohhhhlhhhholbbobbdbdo..
            .odddodddollbbobbdbdo..
            ..ooohhoolllbbobbdddo..
            .....oollllobbobbohho..
            .......oooolbbobbdoo...
            .........ollbbobbddo...
            .........ollbbobbddo...
            ........ollbbbobbdddo..
            ........olbblbobdbddo..
            .......ollbblbobdbdddo.
            .......ooooooooooooooo.
            .........olbbo.obddo...
            .........ooooo.ooooo...
            """, number == 27 ? "o=wood0 d=soil0 b=skin0 l=hair3 h=wood5" : "o=gold0 d=wood3 b=gold1 l=gold2 h=gold3");
        Prop.Paving(sheet, _cellY);
        // On a face 13 wide and 3 high, the plate fills columns 3 to 9, three from either side,
        // and the lower two rows.
        var plate = Surface.Of((across, down) => across is > 2 and < 10 && down is 1 or 2 ? Gold1 : Stone2);
        new Layer(0, _cellY).Solid(Stone0, grid => grid.Box(8, 9, 17, 17, 0, 1, Stone2, Stone1, Stone0)
                .Box(10, 11, 13, 13, 1, _plinth + 1, Stone3, plate, Stone1))
            .Stand(figure, 16, 19, _plinth + 1).DrawOn(sheet);
    }
}
