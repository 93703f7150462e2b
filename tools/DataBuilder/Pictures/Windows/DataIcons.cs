namespace DataBuilder.Pictures.Windows;

using System;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>Small icons of the school's values: personality, balls, research, subjects.</summary>
public static class DataIcons
{
    [Sheet("other", 0)]
    internal static void Draw(Canvas sheet)
    {
        sheet.Draw(Sport, 0, 0).Draw(Talent, 16, 0).Draw(Sociability, 32, 0).Draw(Manners, 48, 0);
        sheet.Draw(Arts, 0, 16).Draw(Science, 16, 16).Draw(Whistle, 32, 16).Draw(CardBox, 48, 16);
        sheet.Draw(Basketball(), 65, 1).Draw(Football, 82, 2).Draw(Baseball, 67, 19)
            .Draw(TennisBall, 84, 21);
        var sum = new Canvas(16, 7).Draw(Lettering.Bold("1", White), 0, 0)
            .Draw(Pattern.Draw("..w..\n..w..\nwwwww\n..w..\n..w..", "w=white"), 5, 1).Draw(Lettering.Bold("2", White), 11, 0);
        (Colour Face, Colour Rim, Canvas Sign)[] subjects =
        [
            (Red2, Red0, _kana), (Blue2, Navy, sum), (Leaf2, Leaf0, Lettering.Bold("ABC", White)), (Violet1, Violet0, _flask),
            (Wood4, Wood1, _globe),
        ];
        for (var subject = 0; subject < subjects.Length; subject++)
        {
            var (face, rim, sign) = subjects[subject];
            // The first row may be cut off, so it holds nothing but the outline's upper edge.
            var tag = sheet.Part(subject * 23, 32, 23, 13);
            tag.Fill(2, 0, 19, 13, rim).Fill(1, 1, 21, 11, rim).Fill(0, 2, 23, 9, rim)
                .Fill(2, 1, 19, 11, face).Fill(1, 2, 21, 9, face).Fill(2, 1, 19, 1, Step(face, 1));
            var (x, y) = ((24 - sign.Width) / 2, (13 - sign.Height) / 2);
            tag.Draw(sign.Copy().Each((_, _, old) => old == White ? Step(face, -1) : Colour.None), x, y + 1).Draw(sign, x, y);
        }
    }

    private static Canvas TennisBall => Pattern.Draw("""
        ..ooo..
        .oyygo.
        owyggwo
        ogwgwgo
        owgggwo
        .ogggo.
        ..ooo..
        """, "o=leaf0 g=leaf4 y=gold3 w=white");

    /// <summary>Two curved seams and two straight ones.</summary>
    private static Canvas Basketball()
    {
        var ball = new Canvas(13, 13).Ellipse(1, 1, 11, 11, Wood4).Ellipse(3, 2, 4, 3, Honey)
            .Fill(6, 1, 1, 11, Wood1).Fill(1, 6, 11, 1, Wood1);
        ball.Each((x, y, old) =>
        {
            var fromSide = Math.Sqrt(Math.Pow(Math.Min(x, 12 - x) + 2, 2) + Math.Pow(y - 6, 2));
            return !old.IsNone && fromSide is > 4.6 and < 5.7 ? Wood1 : old;
        });
        return ball.Outlined(Wood0);
    }

    private static readonly Canvas
        _kana = Pattern.Draw("""
            ....ww.......
            .wwwwwwwwww..
            ....ww.......
            ....ww..ww...
            ..wwwwwwwww..
            .ww.ww.ww..ww
            ww..wwww...ww
            ww..www....ww
            .wwwww...www.
            """, "w=white"),
        _flask = Pattern.Draw("""
            ...wwwww....g.
            ....wvw....gGg
            ....wvw.....g.
            ...wvvvw......
            ...wvvvw...G..
            ..wGGGGGw.....
            .wggwggggw....
            wggggggwggw...
            .wwwwwwwww....
            """, "w=white v=violet2 g=leaf3 G=leaf4"),
        _globe = Pattern.Draw("""
            ...ooooo...
            .ooggbbboo.
            .ogggwbggo.
            oggggbbbggo
            obgggbbgggo
            obbggbbbggo
            .obbggbbgo.
            .oobgbbboo.
            ...ooooo...
            """, "o=navy b=water1 w=water3 g=leaf4");

    private static readonly Canvas
        Football = Pattern.Draw("""
            ....oooo....
            ..oowwwwoo..
            .owwwoowwWo.
            .owwooooWWo.
            owoooooooowo
            oowwoooowwoo
            oowwwoowwWoo
            .owwoWWoWWo.
            .owooWWooso.
            ..ooWWWWoo..
            ....oooo....
            """, "o=soot w=white W=stone3 s=stone2"),
        Baseball = Pattern.Draw("""
            ...oooo...
            ..owwwwo..
            .orwwwwro.
            owwrwwrwWo
            owwrwwrwWo
            owwrwwrWWo
            .orwwWWro.
            ..oWWWWo..
            ...oooo...
            """, "o=wood0 w=white W=stone3 r=red1");

    public static readonly Canvas
        Sport = Pattern.Draw("""
            ................
            ................
            ..ooooo.........
            .orRRwro........
            .orRRrwroo......
            .orRRRrwrwo.....
            .orRRRRrwrwoo...
            .orRRRRRrwrrroo.
            .orRRRRRRRRrrrro
            .orrRRwwwRRRrrro
            .orrrrrrwwwrrrro
            .owwwwwwwwwwwwwo
            .oWWWWWWWWWWWWWo
            ..ooooooooooooo.
            ................
            """, "o=wood0 r=red1 R=red2 w=white W=stone2"),
        Talent = Pattern.Draw("""
            .....oooooo.....
            ....oyyyyyyo....
            ...oyYYYyyyyo...
            ..oyYYwYyyyyyo..
            ..oyYwYyyyyyyo..
            ..oyYYyyyyyyyo..
            ..oyyyooyooyyo..
            ...oyyyoyoyyo...
            ...ogyyoyoygo...
            ....ogyoyogo....
            .....oooooo.....
            .....oWWsso.....
            .....ossWWo.....
            .....oWWsso.....
            ......osso......
            .......oo.......
            """, "o=wood0 y=gold2 Y=gold3 g=gold1 w=white W=stone3 s=stone2"),
        Sociability = Pattern.Draw("""
            ..oooooooo......
            .oLLLLLLGGo.....
            oLLGoGGoGGgo....
            oLGGoGGoGGgo....
            oGGGGGGGGGgo....
            oGGoGGGGoGgoooo.
            oGGGooooGggowwwo
            .oggggggggowwwwo
            ..oggoooooowwwwo
            ..ogoowwrrwrrwwo
            ..oo.owwrrrrrwwo
            .....owwwrrrwwwo
            .....oWwwwrwwwWo
            ......ooooooWWo.
            ............oWo.
            .............oo.
            """, "o=wood0 L=leaf4 G=leaf3 g=leaf2 w=white W=stone3 r=red2"),
        Manners = Pattern.Draw("""
            ...oooooooooo...
            ..owwoWWWWowwo..
            .oowwwoWWowwwoo.
            oBowwwwoowwwwobo
            oBBowwoRrowwobbo
            oBBBooorrooobbbo
            oBBBowwoowwobbdo
            oBbBowoRrowobbdo
            oBbbBooRroobbbdo
            oBbbBoRRrrobyydo
            oBbbbBoRrobbyydo
            oBbbbBoRrobbbbdo
            oBbbbbBoobbbbbdo
            obbbbbbyybbbbddo
            oddddddddddddddo
            .oooooooooooooo.
            """, "o=wood0 b=blue2 B=blue3 d=blue1 w=white W=stone2 r=red1 R=red2 y=gold2"),
        Arts = Pattern.Draw("""
            .............oo.
            ...........ooPRo
            ..........oPPRro
            .........oPPRro.
            .oooo...oPRRroo.
            owwwwoo.oRRrowwo
            owwwwwwooRrowwwo
            owssswwwokowwwwo
            owwwwwwWkwwwwwwo
            owssswwWowsssswo
            owwwwwwWowwwwwwo
            oWWWwwwWowwwWWWo
            oRRRWWWWoWWWRRro
            oRRRRRRRRRRRRRro
            .oooorrrrrroooo.
            .....oooooo.....
            """, "o=wood0 r=red1 R=red2 P=red3 w=white W=stone3 s=red3 k=soot"),
        Science = Pattern.Draw("""
            ................
            .....oooooo.....
            .....owwwWo.....
            ......owWo......
            ......owWo......
            ......owWo......
            .....owwWWo.....
            .....obBBbo.....
            ....obBBbbbo....
            ....obBbbbbo....
            ...obBBbbwbbo...
            ...obBbbbbbbo...
            ..obBBbwbbbbdo..
            ..obbbbbbbbddo..
            ..obddddddddo...
            ...oooooooooo...
            """, "o=wood0 b=blue2 B=blue3 d=blue1 w=white W=stone3"),
        Whistle = Pattern.Draw("""
            .....y..y..y....
            ......y.y.y.....
            ................
            .ooooooooooooo..
            .owwwwwkkkwwwSo.
            .oSSSSSkkkSSSSso
            .ossssSSSSSSSSso
            .oooooosSwwSSSso
            ......osSwSSSSso
            ......osSSSSSsdo
            ...ggg.osSSSsdo.
            ..gGGGggoosddo..
            .gGg.gGGggooo...
            .gGg.gGgg.......
            ..gGGGg.........
            ...ggg..........
            """, "o=wood0 w=white S=stone3 s=stone2 d=stone1 k=soot g=leaf0 G=leaf3 y=wood3"),
        CardBox = Pattern.Draw("""
            ................
            ....oooooooo....
            ...owwwwwwwwo...
            ..oowbbbwwwwoo..
            ..owwwwwwwwwwo..
            .oowbbbbbwwwwoo.
            .owwwwwwwwwwwwo.
            oooooooooooooooo
            oYyyyyyyyyyyyygo
            oyyyoooooooyyygo
            oyyyowwwwwoyyygo
            oyyyoooooooyyygo
            oyyyyyyyyyyyyygo
            oggggggggggggggo
            .oooooooooooooo.
            """, "o=wood0 y=straw Y=honey g=gold1 w=white b=stone1");
}
