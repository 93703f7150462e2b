/*
 * Derives the cheering boy and girl from Pupils.Boy and Pupils.Girl, and holds letter pictures for
 * joy and grief. Both pupils go through Dress, which copies a pupil, extends the colour key of its
 * actor and gives it the shared Joy pictures. Because the pictures hold letters instead of
 * colours, one drawing serves both, and the key alone makes the shorts blue or red. Sorrow and
 * Wiping are not put into a pupil here but offered to other code as plain text.
 */
namespace DataBuilder.Pictures.People.Cast;

/// <summary>The clothes in which the pupils cheer and grieve at a player's school, whose uniform that player has chosen: white
/// shirts, with collar and shorts blue for boys and red for girls.</summary>
internal static class SportsClothes
{
    public static Pupils.Pupil Boy { get; } = Dress(Pupils.Boy, "a=blue1 B=blue2 b=blue1 d=navy");

    /// <summary>
    /// Unlike the boy's colours these set no a, so that letter in the pictures depends on the key
    /// that Pupils.Girl brings along.
    /// </summary>
    public static Pupils.Pupil Girl { get; } = Dress(Pupils.Girl, "B=red2 b=red1 d=red0");

    /// <summary>The body under the hanging head.</summary>
    public const string Sorrow = """
        .....wwwwW...
        ....wwwaaWW..
        ...wwwowaWW..
        ...wwWowwWW..
        ...sszowwWW..
        ...ssoWWWW...
        .....BBbobd..
        .....BBbobd..
        ww...sssosz..
        wWsssssssosz.
        wW.zzzzzzozz.
        """;

    /// <summary>The forearm that wipes an eye.</summary>
    public const string Wiping = """
        ss
        ss
        ss
        sz
        wW
        """;

    /// <summary>
    /// Three pictures side by side, each 17 letters wide and 27 rows high, parted by one space. The
    /// dotted rows keep their heights in relation: the last picture ends five rows above the first,
    /// so trimming them would shift the figure.
    /// </summary>
    private const string Joy = """
        ................. ................. .................
        ................. ................. .................
        ................. ................. ...............ss
        ................. ................. ..............sss
        ................. ................. ...............ss
        ................. ................. ...............ss
        ss............... ................. ...............sz
        sss.............. ................. ...............sz
        ss............... ................. ...............sz
        ss............... ................. ..............ssz
        sz............... ................. .............wwsz
        sz............... ................. ...........wwwWW.
        wsz.............. ................. ...wwwaawwwwwW...
        wwwW............. ................. ..wwwwwawwW......
        .wwwWW........... ................. sssw.wwwwwW......
        ...wwwwwwwaawww.. ................. ss...wwwwwW......
        .......wwwwawwwWW ....wwwwaawww.... .....wwWWWWBb....
        .......wwwwwwowWW ..wwwowwawwowWW.. .....BbbbbBbbb...
        .......wwwwwWoszs .sss..wwwwwW.sss. ....Bbbd...ssz...
        .......wwwwwWoss. .ss...wwwwWW..ss. ..sssz.....sz....
        .......wwWWWW.... ....BBbdddddBb... wWssz.....wwWW...
        ......Bbbobbbb... ...BBbbd.bBBbbd.. wWW..............
        ......Bbd..Bbss.. ...ssz.....sssz.. .................
        .....ssz....sswW. ....ssz....ssz... .................
        .....ssz.....wWW. ....ssz....ssz... .................
        .....ssz......... ...wwWW....wwWW.. .................
        ....wwWW......... ................. .................
        """;

    /// <summary>
    /// The with expression makes a copy, so the pupil passed in keeps its own clothes. The new
    /// colours follow the old key after a space, as entries of a key are parted by spaces.
    /// </summary>
    private static Pupils.Pupil Dress(Pupils.Pupil pupil, string colours) =>
        pupil with { Actor = new Actor($"{pupil.Actor.Key} {colours}"), Joy = Joy };
}
