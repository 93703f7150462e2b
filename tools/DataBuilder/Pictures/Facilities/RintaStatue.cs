/*
 * Draws one statue in two materials, each on a sheet of its own. Stone and Gold pass different
 * colour keys for the same letter pattern to Draw, which also exchanges the outline colour and
 * hands the figure to Statue. Statue then paints from the ground up: paving, pedestal, figure.
 */
namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using static DataBuilder.Kit.Palette;

/// <summary>The mascot on a pedestal, in white stone and in gold: on all fours, with the muzzle, ears and bell of its
/// costume.</summary>
public static class RintaStatue
{
    /// <summary>
    /// Paving and pedestal must use the same row, or the pedestal leaves its slab.
    /// </summary>
    private const int _cellY = 16;

    /// <summary>
    /// Both materials share this shape, so each letter used here needs an entry in both keys.
    /// </summary>
    private const string _goat = """
        ..........hH....Hh....
        ...........hH..Hh.....
        ...........SSSwwwW....
        ........wwSSSwwwwwww..
        .......wbbWSwwwwwwWbw.
        ......wbbw.wewwwew.bbw
        ......ww...wewwwew..ww
        ...S.......wwSSSSSS...
        ...SS......WSSSnnSS...
        ....Sw.....aWSSSSSW...
        ....SSSSSwaaaannaa....
        ....SSwwwwwanYyyn.....
        ....SwwwwwwwnYygn.....
        ....wwwwwwwwnYygn.....
        ....wwwWwwwnYyyggn....
        ....wwWWWWwwnnnnn.....
        ....wwWdd.wwW.dd......
        ....ww.dd.ww..dd......
        ....ww.hh.ww..hh......
        ....hh....hh..........
        """;

    /// <summary>
    /// Neither key names wood0, so exchanging it changes the outline and leaves the keyed colours
    /// alone. The collar (a) stays red1 in both versions.
    /// </summary>
    [Sheet("bill", 46)]
    internal static void Stone(Canvas sheet) => Draw(sheet,
        "S=white w=stone3 W=stone2 d=stone1 b=stone1 h=stone1 H=stone2 e=stone0 n=stone0 a=red1 Y=gold3 y=gold2 g=gold1",
            "wood0=stone0");

    [Sheet("bill", 47)]
    internal static void Gold(Canvas sheet) => Draw(sheet,
        "S=gold3 w=gold2 W=gold1 d=wood2 b=gold1 h=wood2 H=gold1 e=wood1 n=gold0 a=red1 Y=white y=gold3 g=gold2", "wood0=gold0");

    private static void Draw(Canvas sheet, string key, string outline) =>
        Statue(sheet, new Actor(key).Draw(_goat).Recoloured(outline));

    /// <summary>The pedestal stands in the middle of a paved cell.</summary>
    private static void Statue(Canvas sheet, Canvas figure)
    {
        // The pedestal gets a canvas of its own so that Outlined traces it alone and not the
        // paving. The point (15, 15, 8) is the middle of its top, since the upper block covers 10
        // to 20 both ways and ends at height 8. The figure's lowest row lands one pixel below that
        // point.
        Prop.Paving(sheet, _cellY);
        var pedestal = new Canvas(sheet.Width, sheet.Height);
        var grid = new Grid(pedestal, 0, _cellY);
        grid.Box(8, 8, 14, 14, 0, 2, Stone3, Stone2, Stone1);
        var plate = Surface.Of((across, down) => across is > 2 and < 8 && down is > 1 and < 4 ? Gold1 : Stone2);
        grid.Box(10, 10, 10, 10, 2, 8, Stone3, plate, Stone1);
        sheet.Draw(pedestal.Outlined(Stone0), 0, 0);
        var (x, y) = grid.At(15, 15, 8);
        sheet.Draw(figure, x - figure.Width / 2 + 1, y - figure.Height + 2);
    }
}
