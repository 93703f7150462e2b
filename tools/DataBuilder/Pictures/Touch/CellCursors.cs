/*
 * Paints the cell marks of the "comtouch" sheet: two cursors, the range marks for flat and sloped
 * cells, and three steps of a mallet. Draw hands each painter a part of the sheet, and a colour
 * function decides the pixels from their place a, b in the cell. Slopes that face the other way
 * are mirrored copies, so their originals have to be painted first.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Land;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Touch;

/// <summary>Marks on cells while the player builds: cursors, the range of a facility, and the mallet that demolishes.</summary>
public static class CellCursors
{
    private const int InsideAlpha = 110;
    private const int RimAlpha = 230;
    private const int Middle = 15, Bracket = 10;

    [Sheet("comtouch", 61)]
    internal static void Draw(Canvas sheet)
    {
        Demolish(sheet.Part(0, 0, 60, 30));
        Build(sheet.Part(60, 0, 60, 30));
        Range(sheet.Part(180, 29, 60, 29), 0, new SlopedCell(false, false, false, false));
        Range(sheet.Part(120, 58, 60, 14), 1, Slopes.Ramp3);
        sheet.Draw(sheet.Part(120, 58, 60, 14).Mirrored(), 180, 58);
        Range(sheet.Part(0, 60, 60, 40), 12, Slopes.Ramp1);
        sheet.Draw(sheet.Part(0, 60, 60, 40).Mirrored(), 60, 60);

        // The pictures are 18 wide and stand edge to edge, with the last step leftmost.
        sheet.Draw(Raised, 158, 74).Draw(HalfWay, 140, 74).Draw(Striking, 122, 74);
    }

    /// <summary>The cell's diamond, its lowest row repeated more faintly.</summary>
    private static void Demolish(Canvas picture)
    {
        // The diamond ends at row 28, and row 29 is filled from it, so the cell has to be painted
        // first.
        new Grid(picture, 0, 0).Cells(1, 1, Surface.Of((a, b) => Cursor(Red1, Red0, a, b)));
        picture.Part(0, 29, 60, 1).Each((x, _, _) => Fainter(picture[x, 28]));
    }

    /// <summary>Lies one row higher, so the faint row is the first one.</summary>
    private static void Build(Canvas picture)
    {
        new Grid(picture, 0, 1).Cells(1, 1, Surface.Of((a, b) => Cursor(Blue2, Blue1, a, b)));
        picture.Part(0, 0, 60, 1).Each((x, _, _) => Fainter(picture[x, 1]));
    }

    /// <summary>
    /// The third value from SlopedCell.Draw is ignored, so the tint depends only on the place
    /// within the cell.
    /// </summary>
    private static void Range(Canvas picture, int cellY, SlopedCell cell) =>
        cell.Draw(picture, cellY, (a, b, _) => RangeTile(a, b));

    private static Colour RangeTile(int a, int b) =>
        Tiles.Distance(Joins.None, a, b) <= 1 ? Gold2.WithAlpha(RimAlpha) : Butter.WithAlpha(InsideAlpha);

    /// <summary>A tinted pane in a rim, with a white bracket in each corner.</summary>
    private static Colour Cursor(Colour inside, Colour rim, int a, int b)
    {
        int depth = Tiles.Distance(Joins.None, a, b);
        // With Middle in place of one coordinate, the distance depends on the other alone, so the
        // larger of the two is below Bracket only near two edges at once. Distances 3 and 5 give
        // depth 3 and a white pixel; 3 and 12 give the pane. The rim is tested first, so the
        // bracket does not break it.
        bool isCorner = Math.Max(Tiles.Distance(Joins.None, a, Middle), Tiles.Distance(Joins.None, Middle, b)) < Bracket;
        return depth <= 1 ? rim.WithAlpha(RimAlpha) : depth <= 3 && isCorner ? White : inside.WithAlpha(InsideAlpha);
    }

    /// <summary>
    /// Halves in whole numbers: a rim of 230 becomes 115, a pane of 110 becomes 55. Empty pixels
    /// stay empty, which keeps the copied row as wide as the diamond's.
    /// </summary>
    private static Colour Fainter(Colour colour) => colour.IsNone ? colour : colour.WithAlpha(colour.Alpha / 2);

    /// <summary>
    /// The three pictures share this key, so a change recolours the mallet alike in each step. Both
    /// w and H are soil2, but w is used in the head and H in the handle, so they can be altered
    /// apart.
    /// </summary>
    private const string Key = "o=wood0 L=wood5 w=soil2 d=wood2 h=soil1 H=soil2 s=honey";

    /// <summary>The mallet as it is lifted and strikes.</summary>
    public static readonly Canvas
        Raised = Pattern.Draw("""
            .......oooo.......
            .....ooLLLLoooo...
            ....oLLLwwwwwwwo..
            ....owwwwwwwwwddo.
            ....owwwwwwwwwddo.
            ....owwwwwwwwdddo.
            ....odddddddddddo.
            .....ooooohHoooo..
            .........ohHo.....
            .........ohHo.....
            ........ohHo......
            ........ohHo......
            ........ohHo......
            .......ohHo.......
            .......ohHo.......
            .......ohHo.......
            ........oo........
            """, Key),
        HalfWay = Pattern.Draw("""
            ......oo..........
            .....oLLoo........
            ....oLLwwwo.......
            ...oLLwwwwdo......
            ..oLLwwwwddo......
            .oLLwwwwddo.......
            oLLwwwwddhHo......
            oLwwwwddoohHo.....
            .owwwddo..ohHo....
            .owwddo....ohHo...
            ..oddo......ohHo..
            ...oo........ohHo.
            ..............ohHo
            ...............oo.
            """, Key),
        Striking = Pattern.Draw("""
            ..................
            ..................
            ..................
            ..ooooo...........
            .oLLwwdo..........
            .oLwwwdo..........
            .oLwwwdoooooooo...
            .oLwwwdHHHHHHHHoo.
            .oLwwwdhhhhhhhhHHo
            .oLwwwdoooooohhhho
            .oLwwwdo.....oooo.
            .oLwwwdo..........
            ..ooooo...........
            .......ss.........
            .ss....ss..ss.....
            .ss........ss.....
            """, Key);
}
