namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>A saved game: a closed exercise book with a golden bell; an automatic one has a running arrow in its place.</summary>
public static class SaveIcons
{
    [Sheet("com", 0)]
    internal static void Draw(Canvas sheet)
    {
        var book = new Canvas(20, 17);
        book.Fill(3, 3, 15, 13, White).Fill(3, 14, 15, 1, Stone2).Fill(1, 1, 15, 13, Leaf1).Fill(1, 1, 2, 13, Leaf2)
            .Fill(5, 3, 8, 3, White).Fill(6, 4, 6, 1, Stone2);
        book = book.Outlined(Leaf0);
        sheet.Draw(book, 0, 26).Draw(_clasp, 8, 33).Draw(book, 20, 26).Draw(_runningArrow, 27, 30);
    }

    private static readonly Canvas
        _clasp = Pattern.Draw("""
            ...oo...
            ..oYyo..
            .oYyygo.
            .oYyygo.
            oYyyyygo
            ogggggo.
            .ooyoo..
            """, "o=wood0 y=gold2 Y=gold3 g=gold1"),
        _runningArrow = Pattern.Draw("""
            ....ooooo....
            ..oobbbbboo..
            .obbwwwwbbwo.
            .obwwwwwwwwo.
            obwwbbbbwwwbo
            obwwbbbwwwwbo
            obwwbbbbbbbbo
            obwwbbbbbbbbo
            obwwbbbbbwwbo
            .obwwwwwwwbo.
            .obbwwwwwbbo.
            ..oobbbbboo..
            ....ooooo....
            """, "o=navy b=blue1 w=white");
}
