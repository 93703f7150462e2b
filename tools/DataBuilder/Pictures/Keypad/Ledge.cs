using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.Keypad;

/// <summary>The band below the view, in the game's own pixels: a blackboard from edge to edge, on whose ledge the soft keys
/// stand, and a calm dark strip for version and makers' mark. Most windows show its first 49 rows.</summary>
internal static class Ledge
{
    public const int Width = 240, Height = 68;

    private const int SlateTop = 4, LedgeY = 30, StripY = 34, StripEnd = 50;

    public static Canvas Draw()
    {
        Canvas band = Blank(Width, Height).Grain(1);
        band.Fill(0, 0, Width, LedgeY, Wood3).Fill(0, 0, Width, 1, Wood0).Fill(0, 1, Width, 1, Wood5)
            .Fill(0, 1, 1, LedgeY, Wood5)
            .Fill(Width - 1, 2, 1, LedgeY, Wood2).Fill(2, SlateTop - 1, Width - 4, LedgeY, Wood1);
        Slate(band.Part(3, SlateTop, Width - 6, LedgeY - SlateTop));

        band.Fill(0, LedgeY, Width, 1, Honey).Fill(0, LedgeY + 1, Width, 1, Wood5).Fill(0, LedgeY + 2, Width, 1, Wood3)
            .Fill(0, LedgeY + 3, Width, 1, Wood0).Fill(0, StripEnd, Width, 1, Wood0).Fill(0, StripEnd + 1, Width, 1, Wood3);
        // Stained dark, so that white letters read on it.
        band.Part(0, StripY, Width, StripEnd - StripY).Each((_, y, grain) => y == 0 ? Wood0
            : grain == Joinery.DarkGrain ? Wood1.With(Wood0, 60) : grain == Joinery.LightGrain ? Wood1.With(Wood2, 28) : Wood1);
        band.Draw(Chalks, 66, LedgeY - 3).Draw(Eraser, 158, LedgeY - 5);

        band.Draw(Relief, (Width - Relief.Width) / 2, StripY + 3);
        foreach (int x in new[] { 80, 130 })
            band.Fill(x, StripY + 7, 30, 1, Wood0).Fill(x, StripY + 8, 30, 1, Wood2);
        return band;
    }

    /// <summary>What the class has drawn. The cat and the sun show where a key is missing.</summary>
    private static void Slate(Canvas slate)
    {
        slate.Fill(Leaf0);
        Colour shadow = Soot.WithAlpha(110).Over(Leaf0);
        slate.Fill(0, 0, slate.Width, 1, shadow).Fill(0, 0, 1, slate.Height, shadow);

        Canvas chalk = Blank(slate.Width, slate.Height);
        foreach ((int x, Colour colour, string strokes) in Drawings)
            new Brush(chalk, 1, colour).Draw(strokes, x, 0, 1);
        // Chalk takes unevenly.
        slate.Draw(chalk.Each((x, y, old) => old.IsNone ? old : old.WithAlpha(Scatter.At(x, y, 5, 5) == 0 ? 165 : 220)), 0, 0);
    }

    /// <summary>Strokes of one thickness, each from the left edge of its drawing: cat, tulip, school, star, sun.</summary>
    private static readonly (int X, Colour Chalk, string Strokes)[] Drawings =
    [
        (14, Paper, "- 5,12 5,4 10,8 18,8 23,4 23,12; 5,12 5,17 9,21 14,22 19,21 23,17 23,12; 10,13 10,14; 18,13 18,14"),
        (14, Honey, "0,14 2,15; 0,19 2,18; 28,14 26,15; 28,19 26,18"),
        (14, Pink1, "13,17 15,17; 14,17 14,18"),
        (72, Leaf3, "6,13 6,20; 6,20 1,16; 6,20 11,16"),
        (72, Pink2, "- 2,5 2,10 4,12 8,12 10,10 10,5 8,8 6,5 4,8 2,5; 4,10 8,10; 6,7 6,9"),
        (93, Paper, "- 3,14 3,23 45,23 45,14; 17,9 17,23; 31,9 31,23; - 22,23 22,19 26,19 26,23"),
        (93, Red3, "- 15,13 1,13 4,9 13,9; 3,11 15,11; - 33,13 47,13 44,9 35,9; 33,11 45,11; - 16,8 24,3 32,8 16,8; 21,6 27,6"),
        (93, Water2, "8,17 8,19; 12,17 12,19; 36,17 36,19; 40,17 40,19"),
        (93, Gold2, "24,12 23,14; 24,12 25,14; 22,15 26,15"),
        (146, Gold2, "10,3 12,8 17,8; - 17,8 13,12 15,17 10,14 5,17 7,12 3,8 8,8 10,3"),
        (193, Gold2, "13,9 16,10 17,13 16,16 13,17 10,16 9,13 10,10 13,9; 12,12 14,12 14,14 12,14; 13,4 13,5; 13,21 13,22"),
        (193, Gold2, "3,13 5,13; 21,13 23,13; 6,6 7,7; 20,6 19,7; 6,20 7,19; 20,20 19,19"),
    ];

    private static readonly Canvas
        Chalks = Icon.Lined("wwwwwwww..IIIIII\nssssssss..pppppp"),
        Eraser = Icon.Lined("""
            huuuuuuuuuuT
            uTTTTTTTTTTt
            tttttttttttt
            sWWsWWWsWsss
            """),
        Relief = Icon.Plain("""
            .....uT.....
            ...uuuTTt...
            ..uhuTTTTt..
            ..uhTTTTTt..
            ..uuTTTTTt..
            .uuuTTTTTtt.
            uuuTTTTTTTtt
            tttttttttttt
            .oooouToooo.
            .....Tto....
            """);
}
