/*
 * Draws small objects onto a house picture, nearly all as letter patterns with a key that maps
 * letters to palette colours. Each method returns a canvas, so calls can be chained, and a later
 * object covers an earlier one where they overlap. As y is the top row, an object that should
 * stand on a given row has to be placed higher by its own height.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Scenes.Homes;

/// <summary>What stands round a house and tells who lives in it. Each is placed by its upper left corner.</summary>
public static class Belongings
{
    /// <summary>
    /// The colour is the palette name of the frame, such as red2, and is spliced into the key.
    /// Tyres, saddle and basket keep their colours. It takes 16 columns and 9 rows.
    /// </summary>
    public static Canvas Bicycle(this Canvas home, int x, int y, string colour) =>
        home.Stamp(x, y, $"k=hair0 g=stone2 f={colour}", """
        ..........kk....
        ....kkk....fggg.
        .....f.....fggg.
        .....fffffff....
        .kkkff....ffkkk.
        k..fk.f..f.kf..k
        k.fffffff..k.f.k
        k...k..k...k...k
        .kkk........kkk.
        """);

    /// <summary>
    /// The line is 19 columns wide and the clothes 17, hung one row lower, so a column of line
    /// shows at each end.
    /// </summary>
    public static Canvas Washing(this Canvas home, int x, int y) => home.Fill(x, y, 19, 1, Stone0).Stamp(x + 1, y + 1,
        "w=white W=snow0 r=red2 R=red3 y=gold2 g=gold1", """
        wwwwwww.RRr.yyyyy
        WwwwwwW.Rrr.yyyyg
        .wwwwW..www.yy.yg
        .wwwwW..Rrr.yy.yg
        .wwwWW..rrr.yg.yg
        """);

    /// <summary>
    /// The flower's palette name colours just three dots among the leaves.
    /// </summary>
    public static Canvas Pot(this Canvas home, int x, int y, string flower) =>
        home.Thing(x, y, $"f={flower} l=leaf2 d=leaf1 p=skin1", ".fl. llfl fldd pppp .pp.");

    public static Canvas Cat(this Canvas home, int x, int y) =>
        home.Thing(x, y, "w=paper f=wood4 e=wood0", "f..w.... fwww.... ewew...f wwwwffwf .wwwffw.");

    /// <summary>A climber that thins out towards its top.</summary>
    public static Canvas Ivy(this Canvas home, int x, int y) => home.Stamp(x, y, "L=leaf3 l=leaf2 d=leaf1 p=pink1",
        "....Ll. ....ld. .Ll.d.. .ldd... ..dLlp. ...ldd. pLld... .ldd.Ll ..dLlld .Llldd. Lldpd.. ldLlldl .lldldd");

    /// <summary>
    /// Four columns by eight rows, the last two being the white pot.
    /// </summary>
    public static Canvas Topiary(this Canvas home, int x, int y) => home.Thing(x, y, "L=leaf3 l=leaf2 d=leaf1 t=soil0 w=white",
        ".Ll. Llld .ld. Llld lldd .tt. wwww .ww.");

    /// <summary>
    /// The mast is the lower three of six rows, so its foot is on row y + 5 in column x + 3.
    /// </summary>
    public static Canvas Aerial(this Canvas home, int x, int y) =>
        home.Stamp(x, y, "k=stone0", "k.k.k.k kkkkkkk k.kkk.k ...k... ...k... ...k...");

    /// <summary>
    /// The key must give colours for L, b and d, the light, middle and dark paint, since the
    /// pattern uses them and the fixed part does not define them. The shadow is laid first so that
    /// the car covers it; it reaches one column past the 26 of the car on each side and starts on
    /// the car's last row, y + 10.
    /// </summary>
    public static Canvas Car(this Canvas home, int x, int y, string key) => home.Shadow(x - 1, y + 10, 28, 4).Thing(x, y,
        $"{key} w=water3 W=water2 k=hair0 g=stone2 y=gold3 r=red1", """
        ........LLLLLLLLL.........
        ......LwwWWbwwWWWbb.......
        .....LwwWWWbwWWWWWbb......
        ....LwWWWWWbWWWWWWbbb.....
        .LLLLLLLLLLLLLLLLLLLLLLLb.
        yybbbbbbbbbdbgbbbbbbbbbbrr
        bbbbbbbbbbbdbbbbbbbbbbbbbb
        bbbbkkkbbbbdbbbbbbbkkkbbbb
        gddkkgkkddddddddddkkgkkddg
        ...kgggk..........kgggk...
        ....kkk............kkk....
        """);

    /// <summary>A garden pine, pruned into clouds.</summary>
    public static Canvas Pine(this Canvas home, int x, int y) => home.Thing(x, y, "L=leaf3 l=leaf2 d=leaf1 t=soil1 T=soil0", """
        .....LLLl.......
        ...LLLllldd.....
        ...lldddddd.....
        .......tT.......
        .......tT..LLl..
        .LLLl...tTLLlldd
        LLllldd.tTlddddd
        lldddddttT......
        .......tT.......
        ......tT..LLLl..
        ......tTtLLllldd
        ......tT..lddddd
        ......tT........
        .......tT.......
        .......tT.......
        .......tT.......
        ......ttTT......
        """);

    /// <summary>
    /// Unlike the others its size is free, because Scenery draws it into a part of the canvas cut
    /// to that width and height.
    /// </summary>
    public static Canvas Hedge(this Canvas home, int x, int y, int width, int height) =>
        home.Group(hedge => Scenery.Hedge(hedge.Part(x, y, width, height)), Leaf0);
}
