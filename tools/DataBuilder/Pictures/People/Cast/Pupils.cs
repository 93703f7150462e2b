namespace DataBuilder.Pictures.People.Cast;

/// <summary>The boy and the girl of all fixed scenes, in joy and in sorrow. Their heads are a pixel narrower than on the campus,
/// which leaves room for raised arms.</summary>
internal static class Pupils
{
    public static readonly Pupil Boy = new(new("h=nut0 H=hair3 J=wood5 g=wood1 B=blue1 b=raven d=navy y=gold2"),
        Heads: """
        ......hHH.. ...H..hH.H. ...........
        ...hhhHhg.. ..hHhhHhhH. ......hH...
        .hhHHhhhhh. .hhHJHhhhhh ...hhhHh...
        hHJJHhHHhhg hHJJHhHHhhg .hhHHhhhhh.
        hHhhhhhhhhg hHhhgzhhzhg hHJJHhHHhhg
        hhhgzhhgzgg hhgzssggszg hHhhhhhhhhg
        hhgsszzzszg hhgsssssssg hhhhhhhhhgg
        ghgesssses. ghgesssses. hhhgzhhgzgg
        szesesseses szesesseses ghgzszzzszg
        zccsssssscc zZccssssscc szseessseez
        .zssmmmmsss .zssmmmmsss zZstsssssts
        .zssmrrmss. .zssmrrmss. .zstssmmst.
        ...zsmmsz.. ...zmrrmz.. ...zssssz..
        """,
        Joy: """
        ................. ................. ss.............ss
        ................. ................. sss...........sss
        .ss.............. ................. ss.............ss
        sss.............. ................. ww.............ww
        sss.............. ................. Bb.............Bb
        ww............... ................. Bb.............Bb
        Bb............... ................. Bb.............Bb
        Bb............... ................. Bb.............Bb
        Bb............... ................. Bbb...........Bbb
        Bb............... ................. .Bb...........Bb.
        Bbb.............. ................. .Bbb.........Bbb.
        .Bb.............. ................. ..Bbb.......Bbb..
        .Bbb............. ................. ...BBbbbwwbbbb...
        ..Bbb............ ................. .....Bbbybbd.....
        ...Bbb.........ss ................. .....Bbbbbbd.....
        ....BBbbwwbbb.wss ................. .....Bbbybbd.....
        .....BbbybbbBBbb. ................. ....BBbbbbbdd....
        .....Bbbbbbdbbb.. .ss...........ss. ....ddddodddd....
        .....Bbbybbd..... .ssw.BbbwwbbBwss. ..BBbbb...BBbbb..
        .....Bbbbbbd..... ..BBBBbbybbbBbb.. ..Bbbd.....bbBb..
        .....Bbbybbd..... ...bboBbbbbdob... ...Bbd......Bbdk.
        .....ddddddd..... .....Bbbybbd..... ..kkbd.......kkk.
        .....Bbbobbbb.... ...BBbdddddBBb... ..kkk............
        .....Bbd..BBbb... ...Bbbd...bbbd... .................
        .....Bbd...bbkk.. ....Bbd...Bbd.... .................
        .....Bbd....kkk.. ...kkkk...kkkk... .................
        ....kkkk......... ................. .................
        """,
        Sorrow: """
        ..Bbbbbbb....
        .BBbbbbbbb...
        .Bbbbbbbbbb..
        .BboBbybbobd.
        .BboBbbbdobd.
        .BboBbybdobd.
        .wwoddddoowW.
        .ssoBbobdoss.
        ....Bbobd....
        ...Bbd.Bbd...
        ...Bbd.Bbd...
        ....kkokk....
        """);

    public static readonly Pupil Girl = new(new("h=nut1 H=nut2 J=honey g=nut0 a=red1 A=red2 B=blue1 b=raven v=frost0"),
        Heads: """
        ........... ........... ...........
        ...hhhhh... ...hhhhh... ...........
        .hAAAAaaah. .hAAAAaaah. ...hhhhh...
        aAJJHhHHhaa aAJJHhHHhaa .hHJHhhHhh.
        aHhhhhhhhhg aHhhgzhhzhg hAAAAaaaahg
        hhhgzhhgzgg hhgzssggszg aAJJHhHHhaa
        hhgsszzzszg hhgsssssssg aHhhhhhhhhg
        hHgesssses. hHgesssses. hhhgzhhgzgg
        hgesesseses hgesesseses hHgzszzzszg
        hccsssssscc hgccssssscc hgseessseez
        hhgsmmmmssg gggsmmmmsss hgstsssssts
        hhgsmrrmsgg ..zsmrrmss. hhgtssmmstg
        ghggzmmzggg ...zmrrmz.. ghggzsszggg
        """,
        Joy: """
        ................. ................. ss.............ss
        ................. ................. sss...........sss
        .ss.............. ................. ss.............ss
        sss.............. ................. bB.............bB
        sss.............. ................. wv.............wv
        bB............... ................. wv.............wv
        wv............... ................. wv.............wv
        wv............... ................. wv.............wv
        wv............... ................. wwv...........wwv
        wv............... ................. .wv...........wv.
        wwv.............. ................. howv.........wvoh
        .wv.............. ................. Hhowv.......wvohh
        .wwv............. ................. hhgowbbssbbwvoghg
        ..wwv............ ................. .hg..wbbbbwv..gg.
        ...wwv.........ss ................. .....wwaawwv.....
        ....wbbbssbbw.bss ................. .....wwaAAwv.....
        .....wbbbbwwwwwb. ................. .....wwwwwvv.....
        .....wwaawwvvvv.. .ss...........ss. ...BBbBbbBbbbb...
        .....wwaAwwv..... .ssb.bbbssbbwbss. .BBbBBbbBbbBbbbb.
        .....wwwAwwv..... ..wwwwwbaabwwwv.. ..wwwwvwwvwwvvv..
        .....vvvvvvv..... ...vvowwaAwvov... ....sss...sss....
        ....BBbBbbBbb.... ....BBbBbbBbb.... ...kws.....swk...
        ...BBbBbbBbbbbb.. ..BBbBBbbBbbBbb.. ...kk.......kk...
        ..BBbBBbbBbbBbb.. ....sss...ssz.... .................
        ......ss...sswk.. .....ww...ww..... .................
        ......ww.....kk.. ....kkk...kkk.... .................
        .....kkk......... ................. .................
        """,
        Sorrow: """
        .hhbbbbbbhh..
        .hgwbbbbwgh..
        .gwwwaawwwg..
        .wvowaAwowv..
        .wvowwAwowv..
        .bbovvvvobb..
        .ssoBbbBoss..
        ..BBbBbbBbb..
        .BBbBBbbBbbb.
        ....ss.sz....
        ....ww.wW....
        ....kkokk....
        """);

    /// <param name="Heads">Laughing, shouting with flying hair, and hanging.</param>
    /// <param name="Joy">Bodies: waving, crouching for the jump, in the air.</param>
    /// <param name="Sorrow">The body under the hanging head.</param>
    internal sealed record Pupil(Actor Actor, string Heads, string Joy, string Sorrow);
}
