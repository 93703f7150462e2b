/*
 * Fills the "other" sheet with two rows of six small icons, each centred in a square of its own.
 * Simple icons are drawn from letter patterns when the class is initialised and kept in fields;
 * the two composed ones, Chat and BookAndQuill, are built when Draw asks for them. For English,
 * DrawEnglishArts empties the first square of the second row, where the book and quill otherwise
 * stand, and paints another icon there.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Small icons of the school's values: personality, research, balls. Lists set them 16 pixels apart, so none is larger
/// than 15, and each has a colour of its own.</summary>
public static class DataIcons
{
    /// <summary>
    /// Side of a square on the sheet. The patterns are at most 13 by 13 and the line round them
    /// adds a pixel on each side, so the largest icon is 15 and neighbours do not touch.
    /// </summary>
    private const int Cell = 16;

    /// <summary>
    /// Replaces Leaf4 in the tennis ball. It has to stay above the icon fields: static fields are
    /// set in the order they are written, and TennisBall reads this one while it is being made, so
    /// from further down it would still have its default value.
    /// </summary>
    private static readonly Colour Felt = Colour.Rgb(212, 228, 52);

    [Sheet("other", 0)]
    internal static void Draw(Canvas sheet)
    {
        // An entry's place in the table is its place on the sheet: Baseball, in row 1 and column
        // 4, goes to the square at 64, 16. The first entry of the second row is tied to
        // DrawEnglishArts, which replaces that square by position and not by name.
        Canvas[][] rows =
        [
            [Shoe, Bulb, Chat(), BowTie, Basketball, Football],
            [BookAndQuill(), Flask, Dumbbell, CardBox, Baseball, TennisBall],
        ];
        for (int row = 0; row < rows.Length; row++)
        {
            // The row's own length is the limit, so a seventh entry would be painted at column 96
            // without any other change.
            for (int column = 0; column < rows[row].Length; column++)
                sheet.Part(column * Cell, row * Cell, Cell, Cell).Centre(rows[row][column]);
        }
    }

    /// <summary>The English name of these points is "Arts", and a book is taken for study of any kind.</summary>
    [Sheet("other", 0, Language = "English")]
    internal static void DrawEnglishArts(Canvas sheet) => sheet.Part(0, Cell, Cell, Cell).Fill(Colour.None)
        .Draw(Icon.Lined("""
            ....hhhhh....
            ..hhhRRhhhu..
            .hhhhrrhhhhu.
            .hBBhhhhhhhhu
            hhbbhhhhhhhhu
            hhhhhhhhhhhuT
            hLLhhhhhhuTT.
            hllhhhhhT....
            hhhhvvhhT....
            .uhhvvhuT....
            ..TTTTTT.....
            """), 0, 1)
        .Draw(Icon.Lined("""
            .....RR
            ....RRr
            ....Rr.
            ...wW..
            ..Bb...
            .Bb....
            Bb.....
            """), 7, 6);

    /// <summary>One says something, the other answers with a heart.</summary>
    private static Canvas Chat() => Blank(15, 15)
        .Draw(Icon.Lined("""
            .NNNNNNNM.
            NNMMMMMMML
            NMjjjjjjML
            NMMMMMMMML
            MMjjjjMMML
            .MMLLLLLL.
            .ML.......
            .L........
            """), 0, 0)
        .Draw(Icon.Lined("""
            .wwwwwww.
            wwRRwRrww
            wwRRRRrwW
            wwwRRrwwW
            .WWWrWWW.
            ......WW.
            .......W.
            """), 4, 6);

    /// <summary>A quill lies across the pages.</summary>
    private static Canvas BookAndQuill() => Blank(15, 15).Draw(Book, 0, 1).Draw(Icon.Lined("""
        ...YYy
        ..YYyg
        .YYyg.
        .Yyg..
        .yg...
        k.....
        """), 7, 0);

    /// <summary>
    /// The one icon open to other classes. They share this canvas with Draw, and methods such as
    /// Fill and Each paint in place, so a change made through the field would show on the sheet
    /// too.
    /// </summary>
    public static readonly Canvas Bulb = Icon.Lined("""
        ...yyyyy...
        ..yYYYyyy..
        .yYwwYyyyy.
        .yYwYyyyyg.
        .yYYyyyyyg.
        .yyyTyTyyg.
        ..yyTTTyg..
        ...yyTyg...
        ...yyTgg...
        ...KKKKK...
        ...wWWsS...
        ...WssSS...
        ....KKK....
        """);

    /// <summary>
    /// Football and TennisBall hand Lined a colour of their own; the others go without. TennisBall
    /// is then gone through pixel by pixel, and only those equal to Leaf4 turn into Felt, so its
    /// other shades stay. Draw does not place Book itself: BookAndQuill lays the quill over it on a
    /// new canvas, which leaves this one unchanged.
    /// </summary>
    private static readonly Canvas
        Shoe = Icon.Lined("""
            .PP..Pw......
            PRqqqRRw.....
            PRRRRRwww....
            PRRRRRRRww...
            RRRRRRRwwRP..
            RRRwRwRRRRRPP
            rrwrwrrrrrRRR
            rrrrrrrrrrrrr
            wwwwwwwwwwwww
            sssssssssssss
            """),
        BowTie = Icon.Lined("""
            VV.........VV
            VwVV.....VVVv
            VVVVVoooVVVVv
            VVVvoVwVovVVv
            VvvvoVVvovvvv
            VVVvovvvovVVv
            VVVVvoooVVVVv
            VVvv.....vvVv
            vv.........vv
            """),
        Book = Icon.Lined("""
            ..www...www..
            .wwwwwsWwwww.
            PwSSSwsWSSSwR
            RwwwwwsWwwwwr
            RwSSSwsWSSSwr
            RwwwwwsWwwwwr
            RwSSwwsWSSSwr
            RwwwwwsWwwwwr
            RWWWWwsWWWWWr
            RRRRRRyrrrrrr
            .rrrrrygqqqq.
            ......yg.....
            """),
        Flask = Icon.Lined("""
            ....wwwwW....
            .....wes.....
            .....wes.....
            .....wes.....
            ....weees....
            ....weees....
            ...CCCCCCB...
            ...CwBBBBb...
            ..CwBBBwBBb..
            ..CBBBBBBBb..
            .CwBBwBBBBbb.
            .CBBBBBBBbbb.
            ..bbbbbbbbb..
            """),
        Dumbbell = Icon.Lined("""
            .PRr.....PRr.
            .PRr.....PRr.
            .RRr.....RRr.
            WRRrwwwwwRRrW
            SRRrsssssRRrS
            SRRrSSSSSRRrS
            .RRr.....RRr.
            .Rrq.....Rrq.
            .rrq.....rrq.
            """),
        CardBox = Icon.Lined("""
            ...RR...BB...
            ..wwwwwwwww..
            ..wSSSSSwwW..
            .LLooooooooo.
            .wwwwwwwwwwW.
            .wSSSSSSSwwW.
            ooooooooooooo
            hhhhhhhhhhhhu
            huuutttttuuuT
            huuutwwwtuuuT
            huuutttttuuuT
            uTTTTTTTTTTTT
            """),
        Basketball = Icon.Lined("""
            ....UOUU....
            ..hhUOUUUU..
            .OhUUOUUUUO.
            .hOUUOUUUOT.
            UUUOUOUUOUUT
            OOOOOOOOOOOO
            UUUOUOUUOUTT
            UUUOUOUUOTTT
            .UOUUOUUTOT.
            .OUUUOTTTTO.
            ..TTTOTTTT..
            ....TOTT....
            """),
        Football = Icon.Lined("""
            ...wkkkw...
            ..wwwswwW..
            .wwwwswwwW.
            kwwwwkwwwWk
            kkskkkkkskk
            kwwkkkkkwWk
            wwwwkkkwwWW
            wwwswwwsWWs
            .wkkwwWkks.
            ..kkkWkkk..
            ...kWssk...
            """, Soot),
        Baseball = Icon.Lined("""
            ...wwwww...
            .wwwwwwwwW.
            .RwwwwwwwR.
            wwRwwwwwRWW
            wwwRwwwRwWW
            wwRRwwwRRWW
            wwwRwwwRWWs
            wwRwwwWWrWs
            .RwwWWWWsr.
            .WWWWWWsss.
            ...Wssss...
            """),
        TennisBall = Icon.Lined("""
            ...NNNN...
            .NwYYNNNN.
            .YYwYNNNN.
            NYYwNNNNwM
            NNNwNNNwMM
            NNwNNNwMMM
            wwNNNNwMML
            .NNNNMwML.
            .MMMMMMwL.
            ...MMLL...
            """, Leaf0).Each((_, _, old) => old == Leaf4 ? Felt : old);
}
