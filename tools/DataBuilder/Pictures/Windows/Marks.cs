namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Badges and stamps beside names and numbers.</summary>
public static class Marks
{
    private const int _stampWidth = 21, _stampHeight = 11;

    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(_bell, 186, 0);
        YearBadges(sheet);
        sheet.Draw(Icon.Tag(19, 10, Red1, Red0).Draw(_new.Shadowed(Red0), 2, 2), 73, 157);
        sheet.Draw(_newcomer, 73, 167).Draw(Discovery(), 19, 213);

        // The cross is drawn 6 pixels further left than the tick, and shall lie below it.
        sheet.Draw(Stamp(Leaf2, Leaf0, _tick), 73, 179).Draw(Stamp(Stone1, Stone0, _cross), 101, 179);
    }

    /// <summary>A Japanese teacher rings what is right; a tick means wrong.</summary>
    [Sheet("com", 88, Language = "Japanese")]
    internal static void DrawJapanesePass(Canvas sheet) => sheet.Draw(Stamp(Red2, Red0, _ring), 73, 179);

    private static Canvas Stamp(Colour face, Colour rim, Canvas sign) => new Canvas(_stampWidth, _stampHeight)
        .RoundBox(0, 0, 21, 11, 5, rim).RoundBox(1, 1, 19, 9, 4, rim.WithAlpha(80).Over(face)).RoundBox(1, 1, 19, 8, 4, face)
        .Fill(4, 1, 13, 1, Step(face, 1)).Fill(2, 2, 2, 1, Step(face, 1))
        .Draw(sign.Shadowed(rim.WithAlpha(150).Over(face)), (_stampWidth - sign.Width + 1) / 2, 2);

    /// <summary>Year 1, 2 and 3: a digit on its colour, and a mortarboard.</summary>
    private static void YearBadges(Canvas sheet)
    {
        foreach (var (year, colour, rim) in new[] { (1, Leaf2, Leaf0), (2, Blue2, Navy), (3, Red2, Red0) })
        {
            var y = 157 + (year - 1) * 11;
            var digit = Lettering.Bold(year.ToString(), White).Shadowed(Step(colour, -1));
            sheet.Draw(Icon.Tag(18, 11, colour, rim).Draw(digit, (19 - digit.Width) / 2, 2), 43, y).Draw(_mortarboard, 61, y + 1);
        }
    }

    /// <summary>A light bulb with rays between two sparkles.</summary>
    private static Canvas Discovery()
    {
        var sparkle = Icon.Lined("...Y...\n...Y...\n..YwY..\nYYwwyyy\n..Yyg..\n...y...\n...g...", Gold0);
        var rays = Icon.Plain(".yy..\n..Ug.\n.....\n.....\nyyy..\nUUg..");
        return new Canvas(40, 15).Draw(sparkle, 0, 5).Draw(sparkle, 30, 5).Draw(rays, 9, 0).Draw(rays.Mirrored(), 25, 0)
            .Draw(DataIcons.Bulb, 13, 0);
    }

    private static readonly Canvas
        _bell = Icon.Plain("""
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
        _mortarboard = Icon.Plain("""
            ....nnn....
            ..nnCCCnn..
            nnCCCCCBBnn
            nCCCCyyyyyn
            .nnBBBBBnyn
            ..nnnBnnnyn
            ..nBbnbbnyn
            ..nBbbbbnYn
            ...nnnnn.n.
            """),
        _new = Icon.Plain("""
            w..w.wwww.w...w
            ww.w.w....w.w.w
            wwww.www..w.w.w
            w.ww.w....w.w.w
            w..w.wwww..w.w.
            """),
        _newcomer = Icon.Plain("""
            ....ooo....
            ..ooYYyoo..
            .oYYyyyygo.
            .oYryyyrgo.
            oYyrryyrygo
            oYyryryrygo
            oyyryyrrygo
            .oyryyyrgo.
            .oyyyyyggo.
            ..oogggoo..
            ..oRoooro..
            ..ooo.ooo..
            """),
        _tick = Icon.Plain("""
            ........ww
            .......www
            ww....www.
            www..www..
            .wwwwww...
            ..wwww....
            ...ww.....
            """),
        _ring = Icon.Plain("""
            ..wwwww..
            .www.www.
            ww.....ww
            ww.....ww
            ww.....ww
            .www.www.
            ..wwwww..
            """),
        _cross = Icon.Plain("""
            ww...ww
            www.www
            .wwwww.
            ..www..
            .wwwww.
            www.www
            ww...ww
            """);
}
