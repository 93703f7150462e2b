namespace DataBuilder.Pictures.People;

using System.Collections.Generic;
using DataBuilder.Kit;

/// <summary>The swimming duck: small enough to be drawn whole, head included, in the place of a body.</summary>
internal static class Duck
{
    private const string _key = "w=white W=snow0 e=wood0 b=gold2 B=gold1 g=navy G=water2 t=red2 T=white o=wood0";

    private static readonly Dictionary<string, Part> _parts = Part.ReadAll("""
        body 1
        ......wwwww..... .....wwwww......
        .....wwwwwww.... ....wwwwwww.....
        ....ggggggggg... ....gggggggg....
        ....gGGggGGgw... ....wwwwwwww....
        ....wwwwwwwww... ....wwwwwwwW....
        ....wwwewwwew... ....wwwwwwwW....
        ....wwwewwwew... ....wwwwwwwWb...
        ....wwwwbbbbbb.. .....wwwwwWbb...
        .....ttTtBBBB... ....tttTttTt....
        ..w.tttTttTtw... .www.tTttTtw....
        .wwwwwwwwttwwww. .wwwwwwwwwwwWww.
        .wwWwwwwwtTwWWw. .wwwwWwwWwwwWWw.
        ..wwWWWwwttWWW.. ..wwwWWwwwWWWW..
        stand 14
        .....bb..bb..... .....BB..BB.....
        step1 13
        ...bb........... ...........BB...
        .........bbb.... .....BBB........
        step2 13
        ...........BB... ...BB...........
        ......bbb....... ........BBB.....
        wings 8
        .ww..........ww. .ww..........ww.
        .wwww......wwww. .wwww......wwww.
        """);

    public static Canvas Draw(string pose, bool behind, int height)
    {
        var isJumping = pose.Contains("jump");
        var feet = pose[^1] switch { '1' => "step1", '2' => "step2", _ => "stand" };
        var top = isJumping ? 2 : height - 16;
        var letters = new Letters(16, height).Lay(_parts[feet].View(behind), 0, top + _parts[feet].Top)
            .Lay(_parts["body"].View(behind), 0, top + _parts["body"].Top);
        if (isJumping || pose is "front-hold" or "back-reach")
            letters.Lay(_parts["wings"].View(behind), 0, top + _parts["wings"].Top);
        return letters.Paint(Pattern.Key(_key));
    }
}
