namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Signs that something rises, falls or stays. As in the game's numbers, blue is a gain and red a loss.</summary>
public static class Trends
{
    private const string _toRed = "navy=red0 blue1=red1 blue2=red2 blue3=red3";

    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        // These stand before numbers and over icons; the dark one means plus.
        sheet.Draw(_smallRise, 223, 66).Draw(_smallRise.Recoloured(_toRed).Upended(), 223, 76)
            .Draw(_smallRise.Recoloured("navy=soot blue1=stone0 blue2=stone1 blue3=stone2"), 223, 124);

        sheet.Draw(Face(_disc, "nwwwn\n.nnn."), 213, 113).Draw(Face(_disc.Recoloured(_toRed), ".qqq.\nq...q"), 222, 113)
            .Draw(Face(_disc.Recoloured("navy=stone0 blue2=stone2 blue3=stone3"), ".....\nKKKKK"), 231, 113);

        sheet.Draw(_rankRise, 59, 213).Draw(_rankRise.Recoloured(_toRed).Upended(), 69, 213)
            .Draw(Icon.Lined("WWWWWs\nsssssS", Stone0), 80, 216);
        sheet.Draw(_chevron, 0, 130).Draw(_chevron, 0, 138).Draw(_levelUp, 0, 172).Draw(_sinking, 15, 172).Draw(_sweat, 34, 172);
    }

    /// <summary>A verdict: two eyes in the colour of the disc's line, over a mouth.</summary>
    private static Canvas Face(Canvas disc, string mouth) =>
        disc.Copy().Fill(3, 2, 1, 2, disc[4, 0]).Fill(5, 2, 1, 2, disc[4, 0]).Draw(Icon.Plain(mouth), 2, 5);

    private static readonly Canvas
        _smallRise = Icon.Plain("""
            ...nn...
            ..nwCn..
            .nwCCBn.
            nwCCCBBn
            nnnCBnnn
            ..nCBn..
            ..nCBn..
            ..nnnn..
            """),
        _disc = Icon.Lined("""
            .wwwwC.
            wwwwwCC
            wwwwwwC
            wwwwwwC
            CwwwwCC
            CCwwCCB
            .CCCBB.
            """, Navy),
        _rankRise = Icon.Plain("""
            ....nn....
            ...nCBn...
            ..nCwBBn..
            .nCwBBBbn.
            nCCBBBBbbn
            nnnCBBbnnn
            ..nCBBbn..
            ..nCBBbn..
            ..nBbbbn..
            ..nnnnnn..
            """),
        _chevron = Icon.Plain("""
            .......n.......
            ......nCn......
            .....nCwCn.....
            ....nCwBBBn....
            ...nCwBnBBbn...
            ..nCCBn.nBbbn..
            ..nCBn...nbbn..
            ..nnn.....nnn..
            """),
        _levelUp = Icon.Plain("""
            .......o.......
            ......oYo......
            .....oYwyo.....
            ....oYwyyyo....
            ...oYYyyyygo...
            ...oooYygooo...
            .....oYygo.....
            .qqqqqqqqqqqqq.
            qRRRRRRRRRRRRRq
            qrwwrwwrwwwwrrq
            qrwwrwwrwwrwwrq
            qrwwrwwrwwwwrrq
            qrwwrwwrwwrrrrq
            qrrwwwrrwwrrrrq
            qrrrrrrrrrrrrrq
            .qqqqqqqqqqqqq.
            """),
        _sinking = Icon.Lined("""
            CC.....................
            CCC....................
            BCCC.....CC............
            .BCCC...CCCC...........
            ..BCCC.CCBCCC..........
            ...BCCCCB.BCCC.........
            ....BCCB...BCCC........
            .....BB.....BCCC...C...
            .............BCCC.CC...
            ..............BCCCCB...
            ...............BCCCB...
            ..............CCCCCB...
            .............BBBBBBB...
            """, Navy),
        _sweat = Icon.Lined("..e..\n..e..\n.eAA.\newAAa\neAAAa\n.Aaa.", Water0);
}
