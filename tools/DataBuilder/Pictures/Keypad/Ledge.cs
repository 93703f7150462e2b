namespace DataBuilder.Pictures.Keypad;

using DataBuilder.Kit;
using DataBuilder.Pictures.Windows;
using static DataBuilder.Kit.Palette;

/// <summary>The band below the view, in the game's own pixels: a blackboard from edge to edge, on whose ledge the soft keys
/// stand, and a calm dark strip for version and makers' mark. Most windows show its first 49 rows.</summary>
internal static class Ledge
{
    public const int Width = 240, Height = 68;

    private const int _slateTop = 4, _ledgeY = 31, _stripY = 35, _stripEnd = 50;

    public static Canvas Draw()
    {
        var band = new Canvas(Width, Height).Grain(1);
        band.Fill(0, 0, Width, _ledgeY, Wood3).Fill(0, 0, Width, 1, Wood0).Fill(0, 1, Width, 1, Wood5)
            .Fill(0, 1, 1, _ledgeY, Wood5)
            .Fill(Width - 1, 2, 1, _ledgeY, Wood2).Fill(2, _slateTop - 1, Width - 4, _ledgeY, Wood1);
        Slate(band.Part(3, _slateTop, Width - 6, _ledgeY - _slateTop));

        band.Fill(0, _ledgeY, Width, 1, Honey).Fill(0, _ledgeY + 1, Width, 1, Wood5).Fill(0, _ledgeY + 2, Width, 1, Wood3)
            .Fill(0, _ledgeY + 3, Width, 1, Wood0).Fill(0, _stripY, Width, _stripEnd - _stripY, Wood1)
            .Fill(0, _stripEnd, Width, 1, Wood0).Fill(0, _stripEnd + 1, Width, 1, Wood3);
        band.Draw(_chalks, 64, _ledgeY - 1).Draw(_eraser, 161, _ledgeY - 4);

        band.Draw(_relief, (Width - _relief.Width) / 2, _stripY + 2);
        foreach (var x in new[] { 80, 130 })
            band.Fill(x, _stripY + 6, 30, 1, Wood0).Fill(x, _stripY + 7, 30, 1, Wood2);
        return band;
    }

    /// <summary>What the class has drawn over what was wiped away. The cat and the flower for good work show where a key is
    /// missing.</summary>
    private static void Slate(Canvas slate)
    {
        slate.Fill(Leaf0);
        new Brush(slate, 4, Leaf1.WithAlpha(44).Over(Leaf0))
            .Draw("12,19 28,9 48,10; 62,20 76,9 92,7; 70,22 88,17; 140,9 156,6 172,13; 184,19 204,9 222,15", 0, 0, 1);
        var shadow = Soot.WithAlpha(110).Over(Leaf0);
        slate.Fill(0, 0, slate.Width, 1, shadow).Fill(0, 0, 1, slate.Height, shadow);

        var chalk = new Canvas(slate.Width, slate.Height)
            .Draw(_cat, 9, 5).Draw(_notes, 34, 7)
            .Draw(_sum, 62, 6).Draw(Lettering.Small("A B C", Gold3), 63, 15)
            .Draw(_school, 91, 2).Draw(_sun, 147, 3).Draw(_tulips, 158, 12)
            .Draw(Lettering.Bold("100", White), 185, 8).Fill(185, 17, 17, 1, Red3).Fill(187, 19, 14, 1, Red3)
            .Draw(_flower, 208, 6);
        // Chalk never covers evenly.
        slate.Draw(chalk.Each((x, y, old) => old.IsNone ? old : old.WithAlpha(165 + 30 * Scatter.At(x, y, 3, 3))), 0, 0);
    }

    private static readonly Canvas
        _school = Icon.Plain("""
            ..........................w..........................
            ..........................wPPP.......................
            ..........................wPP........................
            ..........................w..........................
            .........................PPP.........................
            ........................P.P.P........................
            .......................P.P.P.P.......................
            ......................PPPPPPPPP......................
            .......................w.....w.......................
            ................PPPPPPPw..Y..wPPPPPPP................
            ..www..........P.P.P.P.w.YYY.w.P.P.P.P.........www...
            .w...w........PPPPPPPPPw.YYY.wPPPPPPPPP......Iw...wI.
            .w...w.........w.......w.....w.......w.......Iw...wI.
            .w...w.w.......w.AA.AA.w.....w.AA.AA.w......w.w...w..
            ..www.w........w.AA.AA.w.www.w.AA.AA.w.......w.www...
            ..CCCw.........w.......w.w.w.w.......w........w.I....
            .wCCC..........w.......w.w.w.w.......w.........IIIw..
            w.CCC.........MMMMMMMMMMMMMMMMMMMMMMMMM.......IIIII..
            ..w.w....MMMMM.........................MMMMM...w.w...
            ..w.w.MMM.......M..........h.......M........MMMw.w...
            ...MMM.....M...M.M........h.......M.M...M......MMM...
            .MM.......M.M..............hh..........M.M........MM.
            """),
        _sum = Icon.Plain("""
            .w......ww......ww.
            ww...w....w.www...w
            .w..www..w.......w.
            .w...w..w...www...w
            www.....www.....ww.
            """),
        _sun = Icon.Plain("""
            .....Y.....
            .Y.......Y.
            ....YYY....
            ...Y...Y...
            ..Y.Y.Y.Y..
            Y.Y.....Y.Y
            ..Y.YYY.Y..
            ...Y...Y...
            ....YYY....
            .Y.......Y.
            .....Y.....
            """),
        _tulips = Icon.Plain("""
            ........I.I.I
            ........IIIII
            P.P.P...IIIII
            PPPPP....III.
            PPPPP.....M..
            .PPP....M.M.M
            ..M......MMM.
            M.M.M.....M..
            .MMM......M..
            """),
        _cat = Icon.Plain("""
            ....w...........w....
            ....ww.........ww....
            ....wIw.......wIw....
            ....wIIwwwwwwwIIw....
            ....w....h.h....w....
            ...w.............w...
            ...w...w.....w...w...
            ...w...w.....w...w...
            ww.w......I......w.ww
            ...w....w.w.w....w...
            .ww.w....w.w....w.ww.
            .....ww.......ww.....
            .......PPPPPPP.......
            .........YYY.........
            .........YYY.........
            """),
        _notes = Icon.Plain("""
            ..........AAAAAA
            ..........A....A
            ..........A....A
            ...II.....A....A
            ...I.I..AAA..AAA
            ...I.I..AAA..AAA
            ...I............
            .III............
            .III............
            """),
        _flower = Icon.Plain("""
            .....PP.PP.....
            ....P..P..P....
            ..PPP.....PPP..
            .P...PPPPP...P.
            .P..P.....P..P.
            ..P.P.PPP..PP..
            .P..P.P..P.P.P.
            P...P.P.P..P..P
            .P..P..P..P..P.
            ..P..P...P..P..
            .P....PPP....P.
            .P..P.....P..P.
            ..PPP..P..PPP..
            .....PP.PP.....
            """),
        _chalks = Icon.Plain("wwwwwww..IIIII..YYY\nsssssss..ppppp..yyy"),
        _eraser = Icon.Plain("""
            .YYYYKKKYYYY.
            yyyyykkkyyyyy
            gggggkkkggggg
            bbbbbbbbbbbbb
            nCwnnnnCCwnnn
            """),
        _relief = Icon.Plain("""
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
