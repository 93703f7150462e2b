using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Signs that something rises, falls or stays. As in the game's numbers, blue is a gain and red a loss.</summary>
public static class Trends
{
    private const string ToRed = "navy=red0 blue1=red1 blue2=red2 blue3=red3";

    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        // These stand before numbers and over icons; the dark one means plus.
        sheet.Draw(SmallRise, 223, 66).Draw(SmallRise.Recoloured(ToRed).Upended(), 223, 76)
            .Draw(SmallRise.Recoloured("navy=soot blue1=stone0 blue2=stone1 blue3=stone2"), 223, 124);

        sheet.Draw(Face(Water2, Navy, "x...x\n.xxx."), 213, 113).Draw(Face(Red2, Wine0, ".xxx.\nx...x"), 222, 113)
            .Draw(Face(Violet2, Violet0, ".....\n.xxx."), 231, 113);

        sheet.Draw(RankRise, 59, 213).Draw(RankRise.Recoloured(ToRed).Upended(), 69, 213)
            .Draw(Icon.Lined("WWWWWs\nsssssS", Stone0), 80, 216);
        sheet.Draw(Chevron, 0, 130).Draw(Chevron, 0, 138).Draw(LevelUp, 0, 172).Draw(Sinking, 15, 172).Draw(Sweat, 34, 172);
    }

    /// <summary>A verdict: a disc in full colour, with eyes and mouth in the colour of its line.</summary>
    private static Canvas Face(Colour skin, Colour line, string mouth)
    {
        string key = $"s={Name(skin)} x={Name(line)} w=white";
        return Pattern.Draw("""
            .wssss.
            wsxsxss
            ssxsxss
            sssssss
            sssssss
            sssssss
            .sssss.
            """, key).Draw(Pattern.Draw(mouth, key), 1, 4).Lined(line);
    }

    private static readonly Canvas
        SmallRise = Icon.Plain("""
            ...nn...
            ..nwCn..
            .nwCCBn.
            nwCCCBBn
            nnnCBnnn
            ..nCBn..
            ..nCBn..
            ..nnnn..
            """),
        RankRise = Icon.Plain("""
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
        Chevron = Icon.Plain("""
            .......n.......
            ......nCn......
            .....nCwCn.....
            ....nCwBBBn....
            ...nCwBnBBbn...
            ..nCCBn.nBbbn..
            ..nCBn...nbbn..
            ..nnn.....nnn..
            """),
        LevelUp = Icon.Plain("""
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
        Sinking = Icon.Lined("""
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
        Sweat = Icon.Lined("..e..\n..e..\n.eAA.\newAAa\neAAAa\n.Aaa.", Water0);
}
