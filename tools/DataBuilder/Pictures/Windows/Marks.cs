namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Badges, stamps and signs beside names and numbers.</summary>
public static class Marks
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(SchoolBell, 187, 0);
        sheet.Draw(Disc(Blue1, Navy, Blue2, _up), 213, 113).Draw(Disc(Red1, Red0, Red2, _up.Upended()), 222, 113)
            .Draw(Disc(Wood4, Wood1, Straw, _side), 231, 113);
        sheet.Draw(Chevron(), 0, 130).Draw(Chevron(), 0, 138);
        Badges(sheet);
        Tag(sheet.Part(73, 157, 19, 10), Red1, Wood0).Draw(Lettering.Small("NEW", White), 2, 3);

        sheet.Part(73, 167, 11, 12).Draw(SmallStar(), 0, 0);
        RankingArrows(sheet);
        Stamps(sheet);

        sheet.Draw(Pattern.Draw("""
            .......o.......
            ......oyo......
            .....oYyyo.....
            ....oYyyygo....
            ...oYyyyyygo...
            ..oooYyyygooo..
            ....oYyyygo....
            ....oYyyygo....
            ....ooooooo....
            """, "o=wood0 y=gold2 Y=gold3 g=gold1"), 0, 172).Draw(Lettering.Small("UP", Gold2).Edged(Wood0), 3, 181);

        // A score that drops, with a drop of sweat.
        sheet.Draw(Pattern.Draw("""
            .oo........................
            obbo......oo...............
            obbbo....obbo........www...
            .obbbo..obbbbo......wbbw...
            ..obbbooobbbbbo....wbbbw...
            ...obbbbboobbbbo...wbbw....
            ....obbbo..obbbbo...ww.....
            .....ooo....obbbbo.........
            .............obbbbo..oo....
            ..............obbbboobbo...
            ...............obbbbbbbo...
            ................obbbbbbo...
            ...............obbbbbbbo...
            ...............oooooooo....
            """, "o=navy b=blue2 w=water1"), 15, 173);

        sheet.Draw(Discovery(), 19, 213);
    }

    /// <summary>The bell at the left end of a message.</summary>
    public static readonly Canvas SchoolBell = Pattern.Draw("""
        ......ooo......
        .....oyyyo.....
        ....ooYyyoo....
        ...oYYYyyyyo...
        ..oYYYyyyyygo..
        ..oYYyyyyyygo..
        ..oYYyyyyyygo..
        .oYYYyyyyyyggo.
        oYYYyyyyyyyyggo
        oggggggggggggoo
        .ooooYyyyooooo.
        .....oyygo.....
        ......ooo......
        """, "o=wood0 y=gold2 Y=gold3 g=gold1");

    private static readonly Canvas
        _up = Pattern.Draw(".....\n..w..\n.www.\nwwwww\n.....", "w=white"),
        _side = Pattern.Draw(".w...\n.ww..\n.www.\n.ww..\n.w...", "w=white");

    private static Canvas Disc(Colour colour, Colour rim, Colour light, Canvas sign) => new Canvas(9, 9)
        .Ellipse(0, 0, 9, 9, rim).Ellipse(1, 1, 7, 7, colour).Fill(3, 1, 3, 1, light).Draw(sign, 2, 2);

    private static Canvas Chevron()
    {
        var chevron = new Canvas(15, 8);
        for (var fromMiddle = 0; fromMiddle < 7; fromMiddle++)
        {
            foreach (var x in new[] { 7 - fromMiddle, 7 + fromMiddle })
                chevron.Fill(x, 1 + fromMiddle / 2, 1, 3, Red2).Fill(x, 1 + fromMiddle / 2, 1, 1, Honey);
        }

        return chevron.Outlined(Red0);
    }

    /// <summary>Year 1, 2 and 3: a digit on its colour, and a mortarboard.</summary>
    private static void Badges(Canvas sheet)
    {
        var cap = Pattern.Draw("""
            ....ooo....
            ..ooBBBoo..
            ooBBBBBBBoo
            oBBBByyyyyo
            .ooBBBBBoyo
            ..oooBoooyo
            ..obbobboyo
            ..obbbbboyo
            ...ooooo.o.
            """, "o=navy b=blue1 B=blue3 y=gold2");
        foreach (var (year, colour, rim) in new[] { (1, Leaf2, Leaf0), (2, Blue2, Navy), (3, Red2, Red0) })
        {
            var y = 157 + (year - 1) * 11;
            Tag(sheet.Part(43, y, 18, 11), colour, rim).Draw(Lettering.Bold(year.ToString(), White), 6, 2);
            sheet.Draw(cap, 61, y + 1);
        }
    }

    private static Canvas Tag(Canvas tag, Colour face, Colour rim)
    {
        tag.Fill(1, 0, tag.Width - 2, tag.Height, rim).Fill(0, 1, tag.Width, tag.Height - 2, rim);
        return tag.Fill(1, 1, tag.Width - 2, tag.Height - 2, face).Fill(1, 1, tag.Width - 2, 1, Step(face, 1));
    }

    private static Canvas SmallStar() => Pattern.Draw("""
        ....ooo....
        ....oYo....
        ...oYyyo...
        oooYyyyyooo
        oYYnyynyygo
        .oYnnynygo.
        ..onynnyo..
        ..onyynyo..
        .oyyyggggo.
        .oggoooggo.
        ..oo...oo..
        """, "o=gold0 y=gold2 Y=gold3 g=gold1 n=red1");

    private static void RankingArrows(Canvas sheet)
    {
        var up = Pattern.Draw("""
            ....oo....
            ...obbo...
            ..oBbbbo..
            .oBbbbbbo.
            ooooBbbooo
            ...oBbo...
            ...oBbo...
            ...oBbo...
            ...oooo...
            """, "o=navy b=blue2 B=blue3");
        sheet.Draw(up, 59, 213).Draw(up.Recoloured("navy=red0 blue2=red1 blue3=red3").Upended(), 69, 214)
            .Fill(80, 216, 8, 4, Stone0).Fill(81, 217, 6, 2, Stone1);
    }

    /// <summary>In Japan a red tick marks a wrong answer; what is right gets a ring.</summary>
    [Sheet("com", 88, Language = "Japanese")]
    internal static void DrawJapaneseStamp(Canvas sheet) =>
        PassedStamp(sheet, Red0, Red1).Draw(Pattern.Draw("..xxx..\n.xxxxx.\nxx...xx\nxx...xx\nxx...xx\n.xxxxx.\n..xxx..",
            "x=white"), 7, 2);

    private static Canvas PassedStamp(Canvas sheet, Colour rim, Colour face) =>
        sheet.Part(73, 179, 21, 11).RoundBox(0, 0, 21, 11, 5, rim).RoundBox(1, 1, 19, 9, 4, face);

    private static void Stamps(Canvas sheet)
    {
        var passed = PassedStamp(sheet, Leaf0, Leaf1);
        passed.Draw(Pattern.Draw("........xx\n.......xxx\nxx....xxx.\nxxx..xxx..\n.xxxxxx...\n..xxxx....\n...xx.....",
            "x=white"), 6, 2);

        // Its cross lies below the tick of the other stamp, which is drawn 6 pixels further right.
        var failed = sheet.Part(95, 179, 31, 11).RoundBox(6, 0, 21, 11, 5, Navy).RoundBox(7, 1, 19, 9, 4, Blue1);
        failed.Draw(Pattern.Draw("xx...xx\nxxx.xxx\n.xxxxx.\n..xxx..\n.xxxxx.\nxxx.xxx\nxx...xx", "x=white"), 13, 2);
    }

    /// <summary>A light bulb with rays between two stars.</summary>
    private static Canvas Discovery()
    {
        var mark = new Canvas(40, 15);
        mark.Draw(SmallStar().Recoloured("red1=gold2"), 0, 3).Draw(SmallStar().Recoloured("red1=gold2"), 29, 3);
        mark.Draw(Pattern.Draw("""
            ..y...oooo...y..
            ...y.oYYyyo.y...
            ....oYwYyyyo....
            .yy.oYwyyyyo.yy.
            ....oYyyyygo....
            ...yoyyyyygoy...
            ..y..oyyygo..y..
            .....oyyygo.....
            .....osSSso.....
            .....oSssSo.....
            .....osSSso.....
            ......oooo......
            """, "o=wood0 y=gold2 Y=gold3 w=white g=gold1 s=stone1 S=stone3"), 12, 1);
        return mark;
    }
}
