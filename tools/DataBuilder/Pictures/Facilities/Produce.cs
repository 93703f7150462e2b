namespace DataBuilder.Pictures.Facilities;

using DataBuilder.Kit;

/// <summary>What farm and huts give, as icons of 16x16 pixels that float over them and stand in the windows.</summary>
public static class Produce
{
    private const int _columns = 15;
    private const int _top = 37;

    [Sheet("bill", 13)]
    internal static void Draw(Canvas sheet)
    {
        Icon(sheet, 0, _mandarin, "o=wood0 b=wood4 L=gold2 d=wood3 g=leaf1 l=leaf2");
        Icon(sheet, 2, _peach, "o=wood0 b=pink1 L=pink3 m=pink2 d=red2 g=leaf1 l=leaf2");
        Icon(sheet, 4, _banana, "o=wood0 b=gold2 L=gold3 d=gold1 t=wood1");
        Icon(sheet, 5, _cherries, "o=wood0 b=red1 L=red3 d=red0 g=leaf1 l=leaf2 s=leaf1");
        Icon(sheet, 6, _mango, "o=wood0 b=wood4 L=gold2 d=red2 r=red2 g=leaf1");
        Icon(sheet, 8, _radish, "o=wood0 w=white s=stone3 g=leaf1 l=leaf2 L=leaf3");
        Icon(sheet, 9, _cabbage, "o=wood0 g=leaf1 l=leaf2 L=leaf3 w=leaf4");
        Icon(sheet, 11, _cucumber, "o=wood0 g=leaf1 l=leaf2 L=leaf4 d=leaf0");
        Icon(sheet, 12, _potato, "o=wood0 b=soil2 L=soil3 d=soil1");
        Icon(sheet, 14, _maize, "o=wood0 y=gold2 Y=gold3 g=gold1 l=leaf1 L=leaf2");
        Icon(sheet, 18, _duck, "o=wood0 y=gold2 Y=gold3 d=gold1 b=wood4 e=soot");
        Icon(sheet, 20, _rabbit, "o=wood0 w=pink3 p=pink1 s=pink2 e=soot r=red1");
        Icon(sheet, 23, _egg, "o=wood0 w=paper s=blush d=wood5");
        Icon(sheet, 24, _milk, "o=wood0 w=white s=stone3 b=blue2 B=blue1 g=water3");
        Icon(sheet, 26, _ham, "o=wood0 h=red2 H=red3 d=red1 w=cream b=white s=stone3");
    }

    private static void Icon(Canvas sheet, int number, string rows, string key)
    {
        var icon = Pattern.Draw(rows, key);
        // Beyond number 14 the second row begins.
        sheet.Part(number % _columns * 16, _top + number / _columns * 16, 16, 16)
            .Draw(icon, (16 - icon.Width) / 2, (16 - icon.Height) / 2);
    }

    private const string _mandarin = """
        ......oo....
        ...oooglo...
        ..obbbgllo..
        .obLLbbbooo.
        obLLbbbbbbdo
        obLbbbbbbbdo
        obbbbbbbbbdo
        obbbbbbbbbdo
        .obbbbbbbdo.
        .oddbbbbddo.
        ..oddddddo..
        ...oooooo...
        """;

    private const string _peach = """
        ......oo....
        ....oogllo..
        ..oobbgglo..
        .obLLmbbboo.
        obLLmmbbbbdo
        obLmmmbdbbdo
        obmmmmbdbbdo
        obmmmbbdbbdo
        .obbbbbdbdo.
        ..obbbbbdo..
        ...obbddo...
        ....oooo....
        """;

    private const string _banana = """
        .........oo.
        ........otto
        ........obto
        .......obbo.
        ......oLbbo.
        ooo..oLbbbo.
        obboooLbbbdo
        obLLLLbbbddo
        .obbbbbbbdo.
        .oodbbbbdo..
        ...oddddo...
        ....oooo....
        """;

    private const string _cherries = """
        .......ooo..
        ......ogllo.
        .....osgglo.
        ....os.oso..
        ...os...os..
        ..os....os..
        .ooso..ooso.
        obLbbooLbbbo
        obbbbobbbbdo
        obbbdobbbbdo
        .oddo..oddo.
        ..oo....oo..
        """;

    private const string _mango = """
        ......oo....
        .....ogo....
        ...ooooboo..
        ..oLLbbbbbo.
        .oLLbbbbrrro
        .oLbbbbrrrdo
        oLLbbbrrrddo
        oLbbbbrrrddo
        obbbbbrrrdo.
        obbbbrrrddo.
        .obbrrrddo..
        ..oooooooo..
        """;

    private const string _radish = """
        ..oo.oo.oo..
        .oLlolLogLo.
        .oglLoglglo.
        ..ogglgglo..
        ...oogloo...
        ...owwwso...
        ..owwwwwso..
        ..owwwwwso..
        ..owwwwwso..
        ...owwwso...
        ....owso....
        .....oo.....
        """;

    private const string _cabbage = """
        ....oooo....
        ..oolLLloo..
        .olLLwLLLlo.
        olLwwLLwLLlo
        olLwLLwwLLlo
        oLLLLwwLLwlo
        olLLwwLLwwLo
        oglLLLLwwLlo
        .oglLLLLLlo.
        .oogglllggo.
        ...oogggoo..
        .....ooo....
        """;

    private const string _cucumber = """
        .........oo.
        ........ollo
        .......olLgo
        ......olLlgo
        .....olLgdo.
        ....olLlgo..
        ...olLggdo..
        ..olLlggo...
        .olLggdo....
        .olllgo.....
        .oggdo......
        ..ooo.......
        """;

    private const string _potato = """
        ....ooooo...
        ..oobLLbboo.
        .obLLLLbbbbo
        obLLLbbbdbbo
        obLdbbbbbbbo
        obbbbbbbbbdo
        obbbbbdbbbdo
        .obbbbbbbddo
        .oddbbbbddo.
        ..ooddddoo..
        ....oooo....
        """;

    private const string _maize = """
        ......ooo....
        .....oYyyo...
        ....oYyyyyo..
        ....oyYyygo..
        ...oyyYyyyoo.
        .ooyyYyyygolo
        oLloYyyYygolo
        oLlooyyyyolLo
        oLLlooyyoolLo
        .oLLlooolLLo.
        ..oLLlllLLo..
        ...ooolloo...
        .....oooo....
        """;

    private const string _duck = """
        ....oooo....
        ...oYYyyo...
        ..oYyyyeyo..
        oobyyyyyyo..
        obbbyyyyyo..
        .ooobyyydo..
        ...oyyyyoooo
        ..oYyyyyyydo
        .oYYyyddyydo
        .oyyyyyddydo
        ..oddyyyddo.
        ...ooooooo..
        """;

    private const string _rabbit = """
        ..oo....oo..
        .owpo..opwo.
        .owpo..opwo.
        .owpooooowo.
        ..owwwwwwo..
        .owwwwwwwso.
        .oewwwwewso.
        .oowwpwwooo.
        ..owwwwwso..
        .orrrrrrrro.
        .owwwwwwsso.
        .owwoooowwo.
        ..oo....oo..
        """;

    private const string _egg = """
        .....oooo.....
        ....owwwwo....
        ...owwwwwwo...
        ..owwwwwwwso..
        ..owwwwwwwso..
        .owwwwwwwwsso.
        .owwwwwwwwsso.
        .owwwwwwwssso.
        .owswwwwsssdo.
        ..osssssssdo..
        ...osssssdo...
        ....oooooo....
        """;

    private const string _milk = """
        ...oooooo...
        ...obbbBo...
        ...oooooo...
        ...owwwso...
        ...owwwso...
        ..owwwwwso..
        .owwwwwwsso.
        .obbbbbbBBo.
        .obwwwwwsBo.
        .obbbbbbBBo.
        .owwwwwwsso.
        .owwwwwwsso.
        ..oooooooo..
        """;

    private const string _ham = """
        ....ooooo...
        ..oohhhhdoo.
        .ohHHhhhhhdo
        .ohHwwwhhhdo
        ohHwwbwwhhdo
        ohhwbbswhhdo
        ohhwwsswhhdo
        .ohhwwwhhddo
        .oohhhhhddo.
        obsoodddoo..
        obboooo.....
        .oo.........
        """;
}
