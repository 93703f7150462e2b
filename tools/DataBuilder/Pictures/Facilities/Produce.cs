/*
 * Draws fifteen small icons of crops, animals and animal products onto one sheet, laid out as a
 * grid of 16-pixel cells, fifteen to a row. Draw lists the icons, and each call of Icon turns a
 * letter pattern and its own colour key into a canvas and centres it in the cell that its number
 * selects. The patterns below hold only shapes, so a colour is changed in the key and an outline
 * in the pattern. No two calls share a number and no pattern exceeds 16 pixels either way, so the
 * order of the calls does not matter.
 */
using DataBuilder.Kit;

namespace DataBuilder.Pictures.Facilities;

/// <summary>What farm and huts give, as icons of 16x16 pixels that float over them and stand in the windows.</summary>
public static class Produce
{
    /// <summary>
    /// Cells in a row; it divides an icon's number into column and row, so a change moves the icons
    /// that follow the first row's end.
    /// </summary>
    private const int Columns = 15;
    /// <summary>
    /// Pixel row of the sheet where the first row of icons begins; the second begins at 37 + 16 =
    /// 53.
    /// </summary>
    private const int Top = 37;

    /// <summary>
    /// The numbers are positions in the grid, not a running count: 1, 3, 7, 10, 13, 15 to 17, 19,
    /// 21, 22 and 25 get no icon here, and closing the gaps would move the later icons to other
    /// cells.
    /// </summary>
    [Sheet("bill", 13)]
    internal static void Draw(Canvas sheet)
    {
        // A key holds for its own picture alone: g is a leaf green here, but a gold in the maize.
        Icon(sheet, 0, Mandarin, "o=wood0 b=wood4 L=gold2 d=wood3 g=leaf1 l=leaf2");
        Icon(sheet, 2, Peach, "o=wood0 b=pink1 L=pink3 m=pink2 d=red2 g=leaf1 l=leaf2");
        Icon(sheet, 4, Banana, "o=wood0 b=gold2 L=gold3 d=gold1 t=wood1");
        // Stalk (s) and dark leaf (g) share leaf1 but keep separate letters, so one can be
        // recoloured without the other.
        Icon(sheet, 5, Cherries, "o=wood0 b=red1 L=red3 d=red0 g=leaf1 l=leaf2 s=leaf1");
        // The blush (r) and the shaded rim (d) are both red2, so they run together in the finished
        // icon although the pattern tells them apart.
        Icon(sheet, 6, Mango, "o=wood0 b=wood4 L=gold2 d=red2 r=red2 g=leaf1");
        Icon(sheet, 8, Radish, "o=wood0 w=white s=stone3 g=leaf1 l=leaf2 L=leaf3");
        Icon(sheet, 9, Cabbage, "o=wood0 g=leaf1 l=leaf2 L=leaf3 w=leaf4");
        Icon(sheet, 11, Cucumber, "o=wood0 g=leaf1 l=leaf2 L=leaf4 d=leaf0");
        Icon(sheet, 12, Potato, "o=wood0 b=soil2 L=soil3 d=soil1");
        Icon(sheet, 14, Maize, "o=wood0 y=gold2 Y=gold3 g=gold1 l=leaf1 L=leaf2");
        Icon(sheet, 18, Duck, "o=wood0 y=gold2 Y=gold3 d=gold1 b=wood4 e=soot");
        Icon(sheet, 20, Rabbit, "o=wood0 w=pink3 p=pink1 s=pink2 e=soot r=red1");
        Icon(sheet, 23, Egg, "o=wood0 w=paper s=blush d=wood5");
        Icon(sheet, 24, Milk, "o=wood0 w=white s=stone3 b=blue2 B=blue1 g=water3");
        Icon(sheet, 26, Ham, "o=wood0 h=red2 H=red3 d=red1 w=cream b=white s=stone3");
    }

    /// <summary>
    /// The number gives the cell: 18 lies in column 18 % 15 = 3 and row 18 / 15 = 1, so at x = 48
    /// and y = 53.
    /// </summary>
    private static void Icon(Canvas sheet, int number, string rows, string key)
    {
        // Spare pixels are halved with the fraction dropped, so an odd one goes to the right or
        // the bottom.
        Canvas icon = Pattern.Draw(rows, key);
        // Beyond number 14 the second row begins.
        sheet.Part(number % Columns * 16, Top + number / Columns * 16, 16, 16)
            .Draw(icon, (16 - icon.Width) / 2, (16 - icon.Height) / 2);
    }

    private const string Mandarin = """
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

    /// <summary>
    /// The letter d does double duty: it shades the lower right edge and draws the seam down the
    /// middle.
    /// </summary>
    private const string Peach = """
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

    private const string Banana = """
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

    private const string Cherries = """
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

    private const string Mango = """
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

    private const string Radish = """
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

    private const string Cabbage = """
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

    private const string Cucumber = """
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

    /// <summary>
    /// Eleven rows leave five spare, so the icon sits two pixels below the top of its cell and
    /// three above the bottom.
    /// </summary>
    private const string Potato = """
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

    /// <summary>
    /// At 13 by 13 it gets a margin of one pixel at the left and top and two at the right and
    /// bottom.
    /// </summary>
    private const string Maize = """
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

    private const string Duck = """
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

    private const string Rabbit = """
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

    /// <summary>
    /// The widest pattern, 14 columns with the empty ones counted; they belong to the width that is
    /// centred, so trimming them would alter the offset.
    /// </summary>
    private const string Egg = """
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

    private const string Milk = """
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

    /// <summary>
    /// The bone's letters b and s appear twice, in the middle of the cut face and at the end that
    /// sticks out at the lower left.
    /// </summary>
    private const string Ham = """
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
