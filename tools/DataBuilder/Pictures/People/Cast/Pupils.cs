/*
 * Holds the boy and the girl as text, a letter for a pixel, each bundled in a Pupil with the Actor
 * that knows the colours. SchoolCrowd shows how a Pupil is used: Cheering draws a head and a body
 * of Joy into one cell, and Grieving hangs the third head over a bowed body. Actor.Paint splits
 * each row at its spaces and takes the piece with the picture's number. So pictures side by side
 * need exactly one space between them in every row, and a second space would shift the numbers.
 */
namespace DataBuilder.Pictures.People.Cast;

/// <summary>The boy and the girl of all fixed scenes, in joy and in sorrow. Their heads are a pixel narrower than on the campus,
/// which leaves room for raised arms.</summary>
internal static class Pupils
{
    /// <summary>
    /// Heads are 11 by 13 and bodies of joy 17 by 27; the border of Actor.Draw makes them 13 by 15
    /// and 19 by 29, and 19 is the full width of a cheering cell. The body of sorrow is 13 wide and
    /// becomes 15, the width of a grieving cell. Rows of dots are padding that keeps the pictures
    /// side by side level, so a row added to one needs a row in all three. The laughing and the
    /// shouting head share the rows of the eyes and cheeks, so a change to the face belongs in
    /// both.
    /// </summary>
    public static readonly Pupil Boy = new(new("h=nut0 H=hair3 J=wood5 g=wood1 B=blue1 b=raven d=navy y=gold2"),
        Heads: """
        ......hHH.. ...H..hH.H. ...........
        ...hhhHhg.. ..hHhhHhhH. ......hH...
        .hhHHhhhhh. .hhHJHhhhhh ...hhhHhh..
        hHJJHhHHhhg hHJJHhHHhhg .hhHHhghhh.
        hHhhhhhhhhg hHhhgzhhzhg .hHJHgghHhg
        hhhgzhhgzgg hhgzssggszg hHJHhhhhHhg
        hhgsszzzszg hhgsssssssg hHhhHhhhhhg
        ghgesssses. ghgesssses. hhhhhhhhhgg
        szesesseses szesesseses ghhgzhhgzgg
        zccsssssscc zccsssssscc szgzszzzszg
        .zsssmmmsss .zssmwwmsss zzseessseez
        .zsssmrmss. .zssmrrmss. .zstsssssss
        ...zssssz.. ...zsmmsz.. ...zssmmsz.
        """,
        Joy: """
        ................. ................. .................
        ................. ................. .................
        ................. ................. ...............ss
        ................. ................. ..............sss
        ................. ................. ...............ss
        ................. ................. ...............ww
        ss............... ................. ...............Bb
        sss.............. ................. ...............Bb
        ss............... ................. ...............Bb
        ww............... ................. ..............BBb
        Bb............... ................. .............BBbb
        Bb............... ................. ...........BBBbb.
        BBb.............. ................. ...BBbwwbbbbbb...
        BBbb............. ................. ..BBBbbybbd......
        .bBBbb........... ................. swBb.Bbbbbd......
        ...bbbBbbbwwbbb.. ................. ss...Bbybbd......
        .......Bbbybbbbb. ....BBbbwwbbb.... .....bbddddBb....
        .......Bbbbbdobbd ..BBBoBbybbobbb.. .....BbbbbBbbb...
        .......Bbbybdosbd .sww..Bbbbbd.wws. ....Bbbd...bbd...
        .......Bbbbbdoss. .ss...Bbybdd..ss. ..BBbd.....bd....
        .......bbdddd.... ....BBbdddddBb... kkBbd.....kkkk...
        ......Bbbobbbb... ...BBbbd.bBBbbd.. kkk..............
        ......Bbd..Bbbb.. ...Bbd.....Bbbd.. .................
        .....Bbd....bbkk. ....Bbd....Bbd... .................
        .....Bbd.....kkk. ....Bbd....Bbd... .................
        .....Bbd......... ...kkkk....kkkk.. .................
        ....kkkk......... ................. .................
        """,
        Sorrow: """
        .....Bbbbb...
        ....BBbwwbb..
        ...BBbobybb..
        ...BBbobbbd..
        ...wwbobybd..
        ...ssodddd...
        .....BBbobd..
        .....BBbobd..
        kk...BBbobbd.
        kkkBBBBbobbd.
        kk.bbbbbodd..
        """,
        Wiping: """
        ss
        ss
        ww
        Bb
        bd
        """);

    /// <summary>
    /// The blocks have the same sizes as the boy's, because Cheering places heads and bodies with
    /// one set of offsets for any pupil. The hands keep their places too: the waving one is in rows
    /// 7 to 9 of its body, the fist of the leap in rows 3 to 5. She is written facing right like
    /// him, and SchoolCrowd mirrors its girl when it places her. The letters differ in meaning: a
    /// and A are colours of her own, v takes the part of a shade beside white, and g is another
    /// colour than in his key, so rows cannot be copied between the two unchecked.
    /// </summary>
    public static readonly Pupil Girl = new(new("h=nut1 H=nut2 J=honey g=nut0 a=red1 A=red2 B=blue1 b=raven v=frost0"),
        Heads: """
        ........... ........... ...........
        ...hhhhh... ...hhhhh... ...........
        .hAAAAaaah. .hAAAAaaah. ...hhhhh...
        aAJJHhHHhaa aAJJHhHHhaa .hhHJHhHhh.
        aHhhhhhhhhg aHhhgzhhzhg .hAAAAaaahg
        hhhgzhhgzgg hhgzssggszg aAhhhhhhhaa
        hhgsszzzszg hhgsssssssg aHJHHhHHhhg
        hHgesssses. hHgesssses. hHhhhhhhhhg
        hgesesseses hgesesseses hHhgzhhgzgg
        hccsssssscc hccsssssscc hhgzszzzszg
        hhgssmmmssg .ggssmmmsss hhgeessseez
        ghgssmrmsgg ..zssmrmss. hhgtsssssss
        .gggzsszgg. ...zssssz.. .gggzsmmsz.
        """,
        Joy: """
        ................. ................. .................
        ................. ................. .................
        ................. ................. ...............ss
        ................. ................. ..............sss
        ................. ................. ...............ss
        ................. ................. ...............bB
        ss............... ................. ...............wv
        sss.............. ................. ...............wv
        ss............... ................. ...............wv
        bB............... ................. ..............wwv
        wv............... ................. .............wwwv
        wv............... ................. ...........wwwvv.
        wwv.............. ................. ...wbbssbbwwvv...
        wwwv............. ................. ..wwwbbbbwv......
        .vwwwv........... ................. sbwv.waawwv......
        ...vvwwbbbssbbw.. ................. ss...waAwwv......
        .......wbbbbwwwv. ....wbbbssbbw.... .....wwvvvv......
        .......wwaawvowwv ..wwwowbaabowwv.. ..B.BBbBbbBbb....
        .......wwaAwvosbv .sbb..wwaAwv.bbs. ..BBBbBbbBbbBbb..
        .......wwwAwvoss. .ss..BBbBbbBb.ss. ...BbBBbbbb.ssz..
        .......wwvvvv.... ....BBbBBbbBbb... ...sss......ww...
        ......BBbBbbBb... ...sssBbbBbbsss.. .kkws......kkkk..
        .....BBbBbbBbbbb. ...ssz......ssz.. .kk..............
        ....BBbBBbbBbbb.. ....ww.....ww.... .................
        .......ss..sswk.. ....ww.....ww.... .................
        .......ww....kk.. ...kkk.....kkk... .................
        ......kkk........ ................. .................
        """,
        Sorrow: """
        .....bbbbw...
        ....wbbbbwv..
        ...wwvoaawv..
        ...wwvoaAwv..
        ...bbBowwvv..
        ...ssoBbbBb..
        .....BBbBbbb.
        ....BBbBBbbbb
        kk....sssozz.
        kkkwwssssozz.
        kk.vvzzzzozz.
        """,
        Wiping: """
        ss
        ss
        bB
        wv
        vv
        """);

    /// <param name="Heads">Laughing, shouting with flying hair, and hanging.</param>
    /// <param name="Joy">Bodies: waving, crouching for the jump, in the air with one fist up.</param>
    /// <param name="Sorrow">The body under the hanging head.</param>
    /// <param name="Wiping">The forearm that wipes an eye.</param>
    internal sealed record Pupil(Actor Actor, string Heads, string Joy, string Sorrow, string Wiping);
}
