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

        var up = Icon.Plain(".....\n..w..\n.www.\nwwwww\n.....");
        var level = Icon.Plain(".....\nwwwww\n.....\nwwwww\n.....");
        sheet.Draw(_disc, 213, 113).Draw(up, 215, 115).Draw(_disc.Recoloured(_toRed), 222, 113).Draw(up.Upended(), 224, 115)
            .Draw(_disc.Recoloured("navy=stone0 blue1=stone1 blue2=stone2"), 231, 113).Draw(level, 233, 115);

        sheet.Draw(_rankRise, 59, 213).Draw(_rankRise.Recoloured(_toRed).Upended(), 69, 213)
            .Draw(Icon.Lined("WWWWWs\nsssssS", Stone0), 80, 216);
        sheet.Draw(_chevron, 0, 130).Draw(_chevron, 0, 138).Draw(_levelUp, 0, 172).Draw(_sinking, 15, 172).Draw(_sweat, 34, 172);
    }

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
            .BBBBb.
            BBbbbbb
            Bbbbbbb
            Bbbbbbb
            Bbbbbbb
            bbbbbbb
            .bbbbb.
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
            .......q.......
            ......qPq......
            .....qPwPq.....
            ....qPwRRRq....
            ...qPwRqRRrq...
            ..qPPRq.qRrrq..
            ..qPRq...qrrq..
            ..qqq.....qqq..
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
