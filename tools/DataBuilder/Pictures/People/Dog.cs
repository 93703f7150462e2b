namespace DataBuilder.Pictures.People;

using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

/// <summary>The stray dog that runs across the campus: a pup with a curled tail and one bent ear.</summary>
public static class Dog
{
    private const int _width = 15, _height = 17;

    private static readonly Actor _actor = new("h=nut2 H=honey g=nut1 w=paper W=soil3 p=pink1");

    /// <summary>Standing, stretched out, and with the legs gathered.</summary>
    private const string _steps = """
        ....H........ ............. ....H........
        ....Hh....... ....H........ ....Hh....gg.
        ....Hph..hgg. ....Hh....... ....Hph..hggg
        ....HHHhhhggg ....Hph..hgg. ....HHHhhhhg.
        ...HHhhhhhhgg ....HHHhhhggg ...HHhhhhhhh.
        ...Hhhehhheh. ...HHhhhhhhgg ...Hhhehhheh.
        wH.hhhehwhew. ...Hhhehhheh. .wHhhhehwhew.
        Hh.hwwwweewww w..hhhehwhew. .Hogwwwweewww
        hg.gwwwwwwwW. Hh.hwwwweewww .hogwwwwwwwW.
        .hHhgWwwppW.. hg.gwwwwwwwW. .hHhgWwwppW..
        .Hhhhhoopo... .hHhgWwwppW.. .Hhhhhoopo...
        .hhhhhwwwW... .Hhhhhoopo... .hhhhhwwwW...
        .hhgghhwWg... .hhhhhwwwWg.. ..hhgghwWg...
        .hg.g.hh.g... hhg.g..hh.gg. ...hg.hhg....
        .ww.W.ww.W... ww......ww.W. ...ww.ww.....
        """;

    [Sheet("animal", 0)]
    internal static void Draw(Canvas sheet)
    {
        for (var step = 0; step < 3; step++)
        {
            var dog = _actor.Draw(_steps, step);
            sheet.Draw(dog, step * _width, _height).Draw(dog.Mirrored(), step * _width, 2 * _height);
        }
    }
}
