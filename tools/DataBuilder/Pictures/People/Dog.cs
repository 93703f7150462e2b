/*
 * Draws the three running steps of the dog onto the animal sheet, once as written and once
 * mirrored. Draw takes one step after another out of the Steps text, coloured by Figure, and
 * places each in a column of its own.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;

namespace DataBuilder.Pictures.People;

/// <summary>The stray dog that runs across the campus: a pup with a curled tail and one bent ear.</summary>
public static class Dog
{
    /// <summary>
    /// The cell is two larger each way than a step in the text, which has 13 by 15 letters.
    /// </summary>
    private const int Width = 15, Height = 17;

    private static readonly Actor Figure = new("h=nut2 H=honey g=nut1 w=paper W=soil3 p=pink1");

    /// <summary>Standing, stretched out, and with the legs gathered.</summary>
    private const string Steps = """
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
        for (int step = 0; step < 3; step++)
        {
            Canvas dog = Figure.Draw(Steps, step);
            // The dogs as drawn start at y 17 and their mirrors at y 34, so step 2 lies at x 30 in
            // both rows. The first 17 pixel rows of the sheet are left alone.
            sheet.Draw(dog, step * Width, Height).Draw(dog.Mirrored(), step * Width, 2 * Height);
        }
    }
}
