/*
 * Builds a duck from lettered parts and colours it by a key of its own. Draw gives a finished
 * picture for an ordinary pose, while Jump gives uncoloured letters on a wider ground, which the
 * caller still has to paint. Both start with the private Lay, which puts down the body and then
 * the feet, and add wings last so that these cover the body.
 */
using DataBuilder.Kit;

namespace DataBuilder.Pictures.People;

/// <summary>The swimming duck: small enough to be drawn whole, head included, in the place of a body.</summary>
internal static class Duck
{
    /// <summary>Wings have the letters of sleeves.</summary>
    public static readonly Dictionary<char, Colour> Key =
        Pattern.Key("w=white W=snow0 u=white v=snow0 e=ink0 c=pink2 b=gold2 B=wood4 g=navy G=water2 t=red2 T=red3 o=wood0");

    /// <summary>
    /// Each part has a line with its name and top row, then its rows, with the front view left and
    /// the view from behind right. The two jumps have a front only.
    /// </summary>
    private static readonly Dictionary<string, Part> Parts = Part.ReadAll("""
        body 1
        .....GwgGw...... .....wwwww......
        ....gGGgGGg..... ....wwwwwwG.....
        ...gwwwwwwww.... ...ggggggggg....
        ...wwwewwwew.... ...wwwwwwwwW....
        ...wwwewwwew.... ...wwwwwwwwWb...
        ...wwcwbbbbbbb.. ...wwwwwwwWWbb..
        ....WwwBBBBBB... ....wwwwwWWB....
        ....TTtttttt.... ....TTtttttt....
        .w.wttTwwwtTW... ...wwtttttwwW...
        .wwwwwtTwwtTwW.. ..wwwwwwwwwWwW..
        .wwWwwtwwwwwwW.. .wwwwWwwwwwWwW..
        ..wwWWwwwwwwWW.. .wwwWwwwwwWWWW..
        ...WwwwwwwWWW... ..WWWwwwWWWWW...
        stand 14
        .....bbb.BBB.... .....BB..BB.....
        step1 13
        ...bb........... ...........BB...
        .........bbb.... .....BBB........
        step2 13
        ...........BB... ...BB...........
        ......bbb....... ........BBB.....
        wings 8
        .uu..........uu. .uu..........uu.
        .uuuv......vuuu. .uuuv......vuuu.
        front-jump1 12
        .uu..................uu.
        .uuu................uuu.
        .vuuu..............uuuv.
        ..uuuu............uuuu..
        ..vvuuu..........uuuvv..
        ....vvuu........uuvv....
        ......vv........vv......
        front-jump2 16
        .uuuu..............uuuu.
        ..uuuuuu........uuuuuu..
        ...vvuuu........uuuvv...
        .....vvv........vvv.....
        """);

    /// <summary>
    /// Rows beyond the height are cut off by Letters. The feet reach down to row 14, so a height of
    /// 15 is the least that shows them whole.
    /// </summary>
    public static Canvas Draw(string pose, bool behind, int height)
    {
        Letters letters = Lay(new Letters(16, height), pose, behind, 0, 0);
        if (pose is "front-hold" or "back-reach")
            letters.Lay(Parts["wings"].View(behind), 0, Parts["wings"].Top);
        return letters.Paint(Key);
    }

    /// <summary>It flaps its wings, in a picture as wide as the jumps of people.</summary>
    public static Letters Jump(string pose) =>
        Lay(new Letters(24, 29), pose, behind: false, 4, 8).Lay(Parts[pose].Front, 0, Parts[pose].Top);

    /// <summary>
    /// The last character of the pose chooses the feet, so front-jump1 gets step1 and a pose
    /// without a final 1 or 2 stands; an empty pose throws. Steps begin at row 13, the last row of
    /// the body, and must be laid after it for the lifted foot to show.
    /// </summary>
    private static Letters Lay(Letters letters, string pose, bool behind, int left, int top)
    {
        Part feet = Parts[pose[^1] switch { '1' => "step1", '2' => "step2", _ => "stand" }], body = Parts["body"];
        return letters.Lay(body.View(behind), left, top + body.Top).Lay(feet.View(behind), left, top + feet.Top);
    }
}
