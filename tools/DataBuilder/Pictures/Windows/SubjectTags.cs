using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Windows;

/// <summary>The labels of the five subjects: Japanese, maths, English, science, social studies.</summary>
public static class SubjectTags
{
    private const int Width = 23, Height = 12;

    [Sheet("other", 0)]
    internal static void Draw(Canvas sheet)
    {
        Canvas sum = Blank(17, 7).Draw(Lettering.Bold("1", White), 0, 0).Fill(5, 3, 6, 2, White).Fill(7, 1, 2, 6, White)
            .Draw(Lettering.Bold("2", White), 12, 0);
        (Colour Face, Colour Rim, Canvas Sign)[] subjects =
        [
            (Red2, Red0, Kana.Shadowed(Red1)),
            (Blue2, Navy, sum.Shadowed(Blue1)),
            (Leaf2, Leaf0, Lettering.Bold("ABC", White).Shadowed(Leaf1)),
            (Violet1, Violet0, Glassware),
            (Straw, Wood1, Globe),
        ];
        // Most windows leave out the row above, so the tags are whole without it.
        for (int subject = 0; subject < subjects.Length; subject++)
        {
            (Colour face, Colour rim, Canvas sign) = subjects[subject];
            sheet.Draw(Icon.Tag(Width, Height, face, rim).Centre(sign), subject * Width, 33);
        }
    }

    private static readonly Canvas
        Kana = Icon.Plain("""
            ....ww.......
            .wwwwwwwwww..
            ....ww.......
            ....ww..ww...
            ..wwwwwwwww..
            .ww.ww.ww..ww
            ww..wwww...ww
            ww..www....ww
            .wwwww...www.
            """),
        Glassware = Icon.Plain("""
            ...wwwww.........
            ....wew.....w..w.
            ....wew.....weew.
            ...weeew....weew.
            ...weeew....wppw.
            ..wNNNNNw...wppw.
            .wMMwMMMMw..wppw.
            wMMMMMwMLLw.wiiw.
            wwwwwwwwwww..ww..
            xxxxxxxxxxx..xx..
            """),
        Globe = Icon.Plain("""
            ...nnnnnn...
            ..nNMaAaMn..
            .nNMMMaaMMn.
            nAMMMaaaaMLn
            nAaMaaaaMMLn
            naaaMMaaMLLn
            naaaMMLaaLzn
            .naaMLaazzn.
            ..nzaLzzzn..
            ...nnnnnn...
            """);
}
