/*
 * Draws the menu icons in one row of equal cells. Each icon is a canvas made once from letters and
 * given a dark outline by Icon.Lined; Draw goes through them in the order of its array and centres
 * each in its cell.
 */
using DataBuilder.Kit;

namespace DataBuilder.Pictures.Windows;

/// <summary>Icons of the menu bar: build, manage, school, lists, map, settings. They lie on honey and on blue.</summary>
public static class MenuIcons
{
    /// <summary>
    /// The outline adds 2 pixels each way, so an icon may have at most 17 by 14 letters. The row
    /// then fills y 68 to 83, and Digits draws from y 84 on.
    /// </summary>
    private const int Width = 19, Height = 16;

    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        // The position here decides the cell: Gear, number 5, starts at x 95.
        Canvas[] icons = [Hammer, Chart, Schoolhouse, Clipboard, Map, Gear];
        // Part gives a window onto the sheet, so what Centre draws lands there and its result can
        // be dropped. Clipboard and Gear are 16 wide when lined: (19 - 16) / 2 = 1 leaves one free
        // column on the left and two on the right.
        for (int number = 0; number < icons.Length; number++)
            sheet.Part(number * Width, 68, Width, Height).Centre(icons[number]);
    }

    /// <summary>
    /// One shared canvas, open to other classes. Draw and Fill change the canvas they are called
    /// on, so use it as a source only, or take a Copy first.
    /// </summary>
    public static readonly Canvas Schoolhouse = Icon.Lined("""
        ........P........
        .......PRr.......
        ......PRRrr......
        .....PRRRrrr.....
        ......cwwwu......
        .PPPPowwkwwoRRRr.
        PRRRRowwkkwoRRRrr
        rrrrrocwwwuorrrrq
        uuuuuocccccouuuuu
        cAacAacccccAacAau
        caacaacOOOcaacaau
        cccccccOtOccccccu
        cAacAacOtOcAacAau
        uuuuuuuOtOuuuuuuT
        """);

    /// <summary>
    /// Lined gets no colour here and falls back to wood0, which is also the letter o, so inner
    /// lines match the outline.
    /// </summary>
    private static readonly Canvas
        Hammer = Icon.Lined("""
            ....wwwww........
            ..wwWWWWWww......
            .WsSS.sWWWWw.....
            .S.....sWWWWw....
            .......osWWWWw...
            ......hUosWWWSww.
            .....hUUUtsWSwWWw
            ....hUUUt..SwWWWs
            ...hUUUt...sWWWsS
            ..PRUUt.....sWsS.
            .PRRRr.......SS..
            PRRRr............
            RRRr.............
            .rr..............
            """),
        Chart = Icon.Lined("""
            uuuuuuuuuuuuuuT..
            uwwwwwwwwwwwwwT..
            uwwwwwwwwwRRrwT..
            uwwwwwwwwwRRrwT..
            uwwwwwMMLwRRrwT..
            uwwwwwMMLwRRrwT..
            uwCBbwMMLwRRooo..
            uwCBbwMMLwRoYYyo.
            uwCBbwMMLwoYyGyyg
            uKKKKKKKKKoYyGyyg
            uwwwwwwwwwoyyGyyg
            TTTTTTTTTTtoyyyg.
            ..Tt.....Tt.ggg..
            .Tt.......Tt.....
            """),
        Clipboard = Icon.Lined("""
            .....wWWs.....
            .uUUoWKKsoUUT.
            .uwwoSSSSowwT.
            .uwwwwwwwwwwT.
            .uwwwLwwwwwwT.
            .uwLLwwKKKKwT.
            .uwwwwwwwwwwT.
            .uwwwLwwwwwwT.
            .uwLLwwKKKKwT.
            .uwwwwwwwwwwT.
            .uwRRwwKKKwwT.
            .uwRRwwwwwwWT.
            .uWWWWWWWWWWT.
            .TTTTTTTTTTTt.
            """),
        Map = Icon.Lined("""
            ..........PRR....
            .........PRRRr...
            ...NNM...RRwRr..N
            NNNNNMMMoRRRrroNN
            NNNNNMMMMoRRroNNN
            NlLNNMMMMMoroNNNN
            NllNNMMMMMMoNNNNN
            NNNNNMMMwwMNNNlLN
            NNNwwMwwMMMNNNllN
            NwwNNMMMMMMNNNNNN
            NNNNNMMMMaaAAANNN
            AAANNMMaaaaAAAAA.
            AAA..aaaaaaAAA...
            ........aaa......
            """),
        Gear = Icon.Lined("""
            .....wwwW.....
            .ww..wWWs..ws.
            .wWwwWWWWwwWs.
            ..wWWWWWWWWs..
            ..wWWSSSSWWs..
            wwWWS....wWsss
            wWWWS....wWssS
            wWWWS....wsssS
            sssWS....wsSSS
            ..wWWwwwwssS..
            ..wWWWsssssS..
            .wWsSsssssSsS.
            .sS..sssS..SS.
            .....SSSS.....
            """);
}
