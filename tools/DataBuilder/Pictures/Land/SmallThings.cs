/*
 * Turns blocks of letters into small pictures and sets them out in rows on a season sheet. Draw
 * first builds the colour key for the season, then picks a block for each of eight rows and hands
 * both to Row. Row cuts the block into its things and passes each to Put, which finds its place
 * through DressingSheet. The same place holds a thing in each season, so a block may be swapped
 * for another, but it must still have one thing for each place in the row.
 */
using System.Linq;
using DataBuilder.Kit;
using form;

namespace DataBuilder.Pictures.Land;

/// <summary>What the game strews over meadow, lawn, paths and water: eight things a row, side by side in letters.</summary>
/// <remarks>g G D grass, from soft to dark; l its light; f F petals, e E petals of a second kind, y their hearts; w s t o stone,
/// from light to outline; b B n wood; v V ripples; r the heads of reeds.</remarks>
public static class SmallThings
{
    /// <summary>
    /// Colours that hold unless a season says otherwise. The petals f, F, e and E are missing here
    /// on purpose of the split: Draw adds them for each season, so a block with petals can't be
    /// drawn from this key alone. A dot has no entry either.
    /// </summary>
    private const string Key = "g=grass0 G=leaf2 D=leaf1 l=leaf4 L=leaf3 y=gold2 w=stone3 s=stone2 t=stone1 o=stone0 "
        + "b=soil2 B=soil1 n=soil0 c=cream m=red2 M=red1 v=water3 V=water2 u=water0 r=soil0 R=leaf2 Q=leaf1";

    /// <summary>
    /// The third thing is the third group of each line: "......", "......", "l..l..", ".l.l.g" and
    /// "....g.", a picture of six by five. Things may differ in width, but a group must keep its
    /// width from line to line. The block uses only g, G and l, the three letters that Draw
    /// recolours for autumn.
    /// </summary>
    private const string Blades = """
        ..... ....... ...... ......... .... ........ ....g.. ..........
        ..... ...g... ...... ......g.. .... ........ .l..g.. ..........
        g...g .g.g..g l..l.. g.g..gg.g .... ..l..... .g.gg.l ........g.
        .g.g. ..ggg.g .l.l.g .gg...gg. ll.. g.l.g... ..gGg.g ll....g.g.
        .gg.. ..gGgg. ....g. ......... ..ll .ggg..ll ..GGGg. ...ll..g..
        """;

    /// <summary>
    /// Serves spring and summer. The shapes stay and only the key changes: petals f are white in
    /// spring and gold in summer, when the hearts y turn from gold to wood so that they still stand
    /// out.
    /// </summary>
    private const string Flowers = """
        .......... ............ ...e..... .......... ....l..... ............. ........ ...........
        ......f... ............ ..eye.... .......... .l..G..l.. ..f.......... ........ ....e......
        .f...fyf.. ..ee........ ...E..e.. ...ff..... .G..G..G.. .fyf...f..... ........ ...eye..e..
        fyf...F... ..EE..ee.... .e.G.eye. ..fFFf.... ..G.GG.G.l ..F...fyf..f. ..GG.GG. ....E..eye.
        .F..f.G... ...G..EE.ee. eyeG..E.. ...ff..ff. l.GGDG.G.G ..G.f..F..fyf .GlGGGlG .f..G...E..
        .G.fyfG.g. .g.G..G..EE. .E.GG.G.. .G.G..fFFf .GGDGDGGG. .g.fyf.G...F. .GGDGGGD fyf.GG..G..
        gGg.F.Gg.. ..gGg.Gg.G.. .GGDGGG.. ..GGG..ff. ..GDDDGDG. ....F.gGg..G. ..DGlGD. .F.gGDg.Gg.
        .g..Gg.... ...g.gg.gGg. ..gggg... ..gDg.gGg. .ggDDDDgg. ...gGg....gg. ...GGD.. .Gg.gg.gg..
        """;

    /// <summary>
    /// Takes the place of Flowers in autumn. Here the petal letters colour what lies on the ground,
    /// f and F in wood tones and e and E in reds, while c, b, m and M keep their colours from Key.
    /// </summary>
    private const string FallenLeaves = """
        .......... ..c....c... .......... ......... ....c..... ............ ......... ...........
        .......... .cb...cb... .......... ......... .c.cb..c.. ............ ......... ...........
        .......... .b..c.b.... .......... ..mmm.... cb.b..cb.. ..f......... ......... ...........
        .ff....... .G.cb.G.... ....e..... .mcmmm... b..G..b..c .fff....ee.. ......... .....yy....
        fffF...ee. .G.b..G.... ..eeeE.... .MMMMM... .G.G.G..cb ..FF...eeeE. ..nn..... ....yyyF...
        .FF...eeeE ..GG.G..... ...EE..ff. ...c..mm. .G.GGG..G. .....yy.EE.. .nBBn.nn. .ee..FF....
        ....yy.EE. ..GGGG..... .......FFf ..gcg.MM. ..GGDG.G.. ....yyF..... ..bb..bB. eeeE....ff.
        ...yyF.... .ggDDgg.... .......... ...g..cg. .ggDDDGg.. ............ ..gg..gg. .EE....fFF.
        """;

    /// <summary>
    /// Used in all four seasons. In winter b and c both become white, so the top of the eighth
    /// thing, drawn in "bcbcb", turns plain white while its sides in n and B stay brown.
    /// </summary>
    private const string Stones = """
        ............. ........ ........... ....... ...... ............. ....DDDD.... ............
        ....oooo..... ........ ........... ....... ...... ............. ..DDLLLGDD.. ............
        ..oowwwso.... ........ ........... ....... ...... ............. .DLLlLLGGGD. ...nnnnn....
        .owwwwssso... ........ ........... ....... ...... ............. .DLfLGGGeGD. ..nbcbcbn...
        .owwsssstto.. ...ttt.. ........... ...l... ...... ............. DGLLGGfGGDDD ..nbbcbbn...
        .owssssttto.. ..twwst. ...ttttt... .G.G..l ...... ........tt... DGGGeGGGDGDD ..nBbbbnn...
        .osssttttoG.G .twssstt .ttwwwwstt. ..GG.G. ..ww.. .tt....twst.. .DGGGDGDDDD. ..nBBnBnn.G.
        GGoottGooGGG. .tsssttG twwsssssttG .GGDGG. .wsst. twst.ws.ttg.. ..DDDDDDDD.. .nBBnBBnnnG.
        .gGGGGGGGgg.. .gGttGGg .gtttttGGg. .ggDgg. .gttg. .ttg.gg...... .gggGGGGggg. gGGnGGnGGGg.
        """;

    /// <summary>
    /// Takes the place of Flowers in winter. It has eleven lines where Flowers has eight, which is
    /// allowed because things are placed by their lower edge. The letters m, M, o, B and n are not
    /// changed by the winter key and stay dark or red against the snow.
    /// </summary>
    private const string Tracks = """
        ............. ......... ........... ........... .......... ......... .............. ...mmm...
        ............. ......... ........... ........... .......... ......... .............. ..GmMMG..
        ............. ......... ........... ........... .......... ......... .............. .GlllllG.
        ............. ......... ........... ........... .......... ......... .............. .GlololG.
        ............. ......... ........... ........... ....B..... ......... .............. .GllmllG.
        ............. B....B... ........... ........... .B..B..B.. ...ll.... .............. ..mmmmM..
        ...........GG .B..B..B. ........... ........... .B.B..B... ..llll... .............. .GllllMG.
        ........GG... .B.BB.B.. ....lll.... G.G........ ..BB..B... .DlmlDD.. .............. GllollgGG
        ....GG.....GG ..BBBB... ..lllllll.. .G...G.G... ...B.B.... .DDDmDDD. ......nn...... GlllllggG
        .GG.......... ..gBBgg.. .lllllgggg. ......G..G. ...BB..... ..DmDDD.. .nnnnnl.nnn... .GllgggG.
        ....GG....... .gggggg.. ..ggggggg.. .........G. ..gggg.... .ggggggg. ..ggggggggg... ..GGGGG..
        """;

    /// <summary>
    /// Serves spring to autumn; OnIce takes over this row in winter. The empty lines above a low
    /// thing are needed, because each line must hold a group for each of the eight things.
    /// </summary>
    private const string Ripples = """
        ......... ...... ............ ....... ........... ..... ........... ..........
        ......... ...... ............ ...v... ........... ..... ...VVVVV... ..........
        ..vvv.... ...... .VVV........ ..vvv.. ........... ..... .VV.....VV. ..uuuu..u.
        VV...VV.. ...... ......vvvV.. ...v... .vv...vv... ..... .V..vvv..V. .uuuuuuuu.
        .......VV .VVVV. ...VV....... ....... V..VVV..VV. VV.VV ..VV...VV.. ..uuuu..u.
        """;

    /// <summary>Cracks, glints and the loops of a skater.</summary>
    private const string OnIce = """
        ............. ....... .......... ....... ............ ..... ......... ...vvvv.......
        ........v.... ....v.v .......... ...v... ............ ..... ....V...V ..v....v..vvv.
        vv.....v..... ...v.v. ....VV.... ..vvv.. ........VVV. ..... ...V...V. ..v....vvv...v
        ..vvv.vvv.... ..v.v.. VVVV..V... ...v... .VVVV....... ...V. ..V...V.. ...vvvv...v..v
        .....v...vvvv .v..... .......VVV ....... ....VVVV.... ..V.. ......... vvv........vv.
        """;

    /// <summary>
    /// Used in all seasons. Stems and leaves in R and Q go from green through straw and gold to
    /// brown by the key, while the heads r stay the same. V draws the water at the foot and becomes
    /// snow-coloured in winter.
    /// </summary>
    private const string Reeds = """
        ...r...... ......... ........... ....... .......... ........ ......r.... .........
        ...r...r.. ......... ........... ....... .......... ........ ..r...r.... .........
        .r.r...r.. ......... ........... ....... .......... ........ ..r...r..l. .........
        .r.Q...r.. ......... ........... ...l... .......... ........ ..r.l.Q..R. .........
        .r.Q.l.Q.. ......... ........... l..R..l .......... ........ l.Q.R.Q.R.. .........
        .Q.Q.R.Q.l ...ee.... ........... R..R..R .......... ........ .RQ.R.Q.R.. .........
        lQ.QR..Q.R .GGeEGG.. ........... .R.Q.R. ...ooo.... ........ .RQR..QR... .........
        .RQQR.QQR. GLLLLGGG. .GGG....... .R.QR.. ..owwso... ........ ..QR.RQR... ..GGG....
        .RQQRRQR.. GLLG.GGD. GLLGD..GG.. ..RQR.. .owssstoV. ..GG.... ..QQ.RQQ... .GLL.D...
        VVQQQQQQVV .DDDDDD.. .DDD..GL.D. .VQQQV. VvttttovV. .GL.D... .VQQVQQVV.. .GLGGD.G.
        ..VVVVVV.. ..VVVV... .......DD.. ..VVV.. ..VVVVV... ..DD.... ..VV.VV.... ..DDD.GLD
        """;

    /// <summary>
    /// One block for all seasons: the winter key makes b white, which whitens part of the wood,
    /// while n and B keep it brown.
    /// </summary>
    private const string Flotsam = """
        ..... ....... .............. ....... ...... ......... ....... ....m.....
        ..... ....... .............. ....... ...... ......... ....... ....Bmm...
        ..... ....... ..........nn.. ....... ...... ..G...G.. ....... ....B.....
        .eee. .....bb .nnnnnnnnnbn.. ....... ...... G.G..G... ....... .b..b..b..
        efefE ..bb... nbcbbbcbbbBnn. ..ww... ...... .GG.GG.G. .ff.... .bbbbbbB..
        .eEE. ....bb. nBBBBBBBBBnBBn .wsst.w ww..ww ..GGDGG.. fffs..e bbbbnbbBB.
        ..b.. bb..... .nnnnnnnnn.nn. .bttb.t tb..st ..bDDDb.. .ss...E bbbbnbBBBB
        """;

    /// <summary>
    /// Only four lines high, so these things stay low on the lawn. Winter replaces the block with
    /// OnSnowyLawn.
    /// </summary>
    private const string OnLawn = """
        ... ....... .. ..... ...... .... .... .....
        .f. .f..... .. ..... ....e. .... .... .....
        fyf fyf..f. ff e...e .f.eye l..l ee.. g...g
        .F. .F..fFf g. g...g .g..E. .ll. ..ff .g.g.
        """;

    /// <summary>
    /// The winter counterpart of OnLawn, in the same eight places. R is brown here, since the
    /// winter key changes it from leaf to soil.
    /// </summary>
    private const string OnSnowyLawn = """
        ....... ........... ......... ........ ....... .......... ...... ....mm....
        ....... ........... ......... ........ ....... .......... ...... ...GllG...
        ....... ........... ......... ...GGG.. ....... .......... ...... ..GlolmG..
        ....... ........GG. ......... ..GlllG. ....... .......... ...... B..GllG..B
        R...R.. .....GG.... .G.G..... .GllllgG ..D.D.. .......GG. ...... .BGmmmmGB.
        .D.D..R ..GG.....GG ..G...G.G .GlllggG D.DD..D ...GGGG... .GG... .GlllllgG.
        .gDg.gD GG...GG.... .......G. ..GGGGG. .gDDggD GGG....... ...GG. ..GGGGGG..
        """;

    /// <summary>
    /// Spring and autumn show e and f in the petal or leaf colours of the season; in summer Draw
    /// turns them into green and stone for this row.
    /// </summary>
    private const string OnPath = """
        ....... ..... ........ .... ......... ...... ........ ...tttttt...
        ....... ..... ........ .... ......... ...... ........ .ttswswsstt.
        .ee.... ..... ....ff.. .... .s....... ...... ..G.G... tswststswsst
        ..E..ee ff... .....F.. ee.. ..ss..ss. .e.... ...GG.G. .ttsswswstt.
        .....E. .F.ee ee...... .E.. ....ss... .EE..f ..sGGs.. ...tttttt...
        """;

    /// <summary>
    /// Winter counterpart of OnPath: l is white, g and G are the frost and snow tones of its lower
    /// edge.
    /// </summary>
    private const string SnowOnPath = """
        .............. ......... ............ ...... .............. ........ ........... .....
        ....llll...... ......... ............ ...... ......lll..... ........ ........... .....
        .llllllllll... ..llll... ...lll...... ...... ..lllllllll... ........ GG..GG..... .....
        llllllllllllg. lllllllg. .lllllll.ll. .lll.. lllllllgggllg. ..lll... ..GG..GG... .ll..
        .gglllllgggg.. .gglllggg llllllggllgg llllgg .ggllgg...gg.. llllllg. ........GG. lllg.
        ...ggggg...... ...ggg... .ggggg..gg.. .ggg.. ...gg......... .ggggg.. ........... .gg..
        """;

    /// <summary>
    /// Draws eight rows, each independent of the others, so their order doesn't matter. A change
    /// for one row alone is added to the key in its own call and doesn't reach the next.
    /// </summary>
    public static void Draw(Canvas sheet, Season season)
    {
        // Additions rely on the later entry for a letter winning: summer's y=wood3 must beat
        // y=gold2 from Key. Each begins with a space, which parts it from the last entry before
        // it. The last case is winter and redefines the greens, petals and water as well.
        string key = Key + season switch
        {
            Season.Spring => " f=white F=pink3 e=pink2 E=pink1",
            Season.Summer => " f=gold2 F=gold1 y=wood3 e=blue3 E=blue1",
            Season.Autumn => " f=wood4 F=wood3 e=red2 E=red1 R=straw Q=gold0",
            _ => " g=frost0 G=snow0 D=leaf1 l=white L=white w=white f=white F=frost0 e=frost0 E=snow0 y=frost1 c=white b=white "
                + "v=white V=snow1 u=snow0 R=soil2 Q=soil1",
        };
        // Autumn and winter bring blocks of their own; spring and summer fall through to Flowers
        // and differ by key.
        string flowers = season switch { Season.Autumn => FallenLeaves, Season.Winter => Tracks, _ => Flowers };
        // Grass turns to straw only in this row; the greens in the other autumn rows stay as they
        // are.
        Row(sheet, DressingSheet.Blades, Blades, season == Season.Autumn ? key + " g=straw G=gold1 l=honey" : key);
        Row(sheet, DressingSheet.Flowers, flowers, key);
        Row(sheet, DressingSheet.Stones, Stones, key);
        Row(sheet, DressingSheet.Ripples, season == Season.Winter ? OnIce : Ripples, key);
        // Under ice, the lilies are heaps of snow.
        Row(sheet, DressingSheet.Reeds, Reeds, season == Season.Winter ? key + " G=white D=snow0" : key);
        Row(sheet, DressingSheet.Flotsam, Flotsam, key);
        Row(sheet, DressingSheet.OnLawn, season == Season.Winter ? OnSnowyLawn : OnLawn, key);
        // In summer nothing has fallen on the path, so e and E become leaf green and f and F
        // stone, for this row only.
        Row(sheet, DressingSheet.OnPath, season == Season.Winter ? SnowOnPath : OnPath,
            season == Season.Summer ? key + " e=leaf3 E=leaf2 f=stone2 F=stone1" : key);
    }

    /// <summary>
    /// Reads a block by columns: for each number it gathers that group from all lines, joins them
    /// to a picture again and has Pattern colour it. A line with fewer groups than ThingsInRow
    /// throws an index error, and surplus groups are ignored.
    /// </summary>
    private static void Row(Canvas sheet, int row, string things, string key)
    {
        // Trimming removes a carriage return left by Windows line ends. The split at single spaces
        // keeps empty groups, so two spaces in a row would shift the rest of that line by one
        // thing.
        string[][] lines = things.Split('\n', StringSplitOptions.TrimEntries).Select(line => line.Split(' ')).ToArray();
        for (int number = 0; number < DressingSheet.ThingsInRow; number++)
            Put(sheet, row, number, Pattern.Draw(string.Join('\n', lines.Select(line => line[number])), key));
    }

    /// <summary>Stands a thing on the middle of the lower edge of its place.</summary>
    public static void Put(Canvas sheet, int row, int number, Canvas thing)
    {
        (int x, int y) = DressingSheet.Thing(row, number);
        // An odd remainder goes to the right, as the division rounds down: a thing 7 wide in a
        // place of 20 would start at 6. The last line of the picture lands on the last row of the
        // place, so empty lines at its foot would make it float.
        sheet.Draw(thing, x + (DressingSheet.ThingWidth - thing.Width) / 2, y + DressingSheet.ThingHeight - thing.Height);
    }
}
