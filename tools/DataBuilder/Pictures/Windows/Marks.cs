/*
 * Sets small ready-made pictures at fixed places on a sheet that other classes of this folder draw
 * on too. The pictures are canvases built once from letters; Draw puts them down, with YearBadges
 * and Discovery composing the ones that have several parts. DrawJapanesePass clears the blossom
 * and the tick and sets blossom and ring there instead, so it has to follow Draw.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>Badges and stamps beside names and numbers.</summary>
public static class Marks
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(Bell, 186, 0);
        YearBadges(sheet);
        // The word is 15 by 5, and 6 high with its shadow, so an offset of 2 leaves 2 pixels on
        // each side of the 19 by 10 tag. The tag ends at y 166, right above the next badge.
        sheet.Draw(Icon.Tag(19, 10, Red1, Red0).Draw(New.Shadowed(Red0), 2, 2), 73, 157);
        sheet.Draw(Newcomer, 73, 167).Draw(Discovery(), 19, 213);

        // The cross is drawn 6 pixels further left than the tick, and shall lie below it.
        sheet.Draw(Blossom, 73, 179).Draw(Tick, 83, 180).Draw(Rain, 101, 179).Draw(Cross, 113, 180);
    }

    /// <summary>A Japanese teacher rings what is right; a tick means wrong.</summary>
    [Sheet("com", 88, Language = "Japanese")]
    internal static void DrawJapanesePass(Canvas sheet) =>
        sheet.Fill(73, 179, 21, 11, Colour.None).Draw(Blossom, 73, 179).Draw(Ring, 85, 180);

    /// <summary>Year 1, 2 and 3: a digit on its colour, and a mortarboard.</summary>
    private static void YearBadges(Canvas sheet)
    {
        foreach ((int year, Colour colour, Colour rim) in new[] { (1, Leaf2, Leaf0), (2, Blue2, Navy), (3, Red2, Red0) })
        {
            // The step is the height of a tag, so the badges touch: they start at y 157, 168 and
            // 179.
            int y = 157 + (year - 1) * 11;
            // Shadowed recolours pure white only, so the digit must be White to cast a whole
            // shadow.
            Canvas digit = Lettering.Bold(year.ToString(), White).Shadowed(Step(colour, -1));
            // 19 rather than the tag's 18 puts a spare pixel on the left: a digit 5 wide goes to
            // (19 - 5) / 2 = 7, with 6 free on its right.
            sheet.Draw(Icon.Tag(18, 11, colour, rim).Draw(digit, (19 - digit.Width) / 2, 2), 43, y).Draw(Mortarboard, 61, y + 1);
        }
    }

    /// <summary>A light bulb with rays between two sparkles.</summary>
    private static Canvas Discovery()
    {
        Canvas sparkle = Icon.Lined("...Y...\n...Y...\n..YwY..\nYYwwyyy\n..Yyg..\n...y...\n...g...", Gold0);
        Canvas rays = Icon.Plain(".yy..\n..Ug.\n.....\n.....\nyyy..\nUUg..");
        // The sparkle is not mirrored, so both are lit from the left. The bulb comes last, to lie
        // over the inner ends of the rays.
        return Blank(40, 15).Draw(sparkle, 0, 5).Draw(sparkle, 30, 5).Draw(rays, 9, 0).Draw(rays.Mirrored(), 25, 0)
            .Draw(DataIcons.Bulb, 13, 0);
    }

    /// <summary>
    /// Sizes are tied to the places above. Tick, 9 by 7 in letters, is 11 by 9 once lined and ends
    /// at x 93, the last column that DrawJapanesePass clears; a wider one would leave a strip
    /// beside the ring.
    /// </summary>
    private static readonly Canvas
        Bell = Icon.Plain("""
            .......ooo.......
            ......oRRro......
            .T...ooooooo...T.
            T...oYYyyyygo...T
            T..oYwYyyyyygo..T
            T..oYwyyyyyygo..T
            .T.oYYyyyyyygo.T.
            ...oYYyyyyyggo...
            ..oYYyyyyyyyggo..
            .oYYYYYyyyyyyggo.
            .oggggggggggGGGo.
            ..oooooYygooooo..
            ......oyggo......
            .......ooo.......
            """),
        Mortarboard = Icon.Plain("""
            .....n.....
            ...nnCnn...
            .nnCCCCBnn.
            nCCCCCBBBBn
            .nnCBBBBnnr
            ..nnnBnnn.r
            ..nbbnbbn.r
            ..nbbbbbn.R
            ...nnnnn..R
            """),
        New = Icon.Plain("""
            w..w.wwww.w...w
            ww.w.w....w.w.w
            wwww.www..w.w.w
            w.ww.w....w.w.w
            w..w.wwww..w.w.
            """),
        Newcomer = Icon.Plain("""
            ....ooo....
            ..ooyyyoo..
            .oyYYYYYyo.
            .oYqYYYqYo.
            oyYqqYYqYyo
            oyYqYqYqYyo
            oyYqYYqqYyo
            .oYqYYYqYo.
            .oyYYYYYgo.
            ..oogggoo..
            ..oRoooro..
            ..ooo.ooo..
            """),
        Blossom = Icon.Plain("""
            ...ii.ii...
            ..iIIiIIi..
            .iiIwIIIii.
            iIIIIpIIIIi
            iIwIpypIIpi
            .iIIIpIIpi.
            ..iIIIIIi..
            .iIwIiIIpi.
            .iIIpiIppi.
            ..iii.iii..
            """),
        Rain = Icon.Plain("""
            ...KKK.....
            ..KWWsKKK..
            .KWWWssWsK.
            KWWssssssSK
            KsssssSSSSK
            .KKKKKKKKK.
            ...........
            ..a..a..a..
            .a..a..a...
            """),
        Tick = Icon.Lined("""
            .......MM
            ......MLL
            MM...MLL.
            MLL.MLL..
            .LLLLL...
            ..LLl....
            ...l.....
            """, Leaf0),
        Ring = Icon.Plain("""
            ..rrrrr..
            .rrrrrrr.
            rrr...rrr
            rr.....rr
            rr.....rr
            rr.....rr
            rrr...rrr
            .rrrrrrr.
            ..rrrrr..
            """),
        Cross = Icon.Lined("""
            BB...BB
            BBb.Bbb
            .bbbbb.
            ..bbb..
            .Bbbbb.
            Bbb.bbb
            bb...bb
            """, Navy);
}
