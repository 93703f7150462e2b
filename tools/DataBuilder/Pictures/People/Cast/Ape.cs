/*
 * Adds an ape in two poses and a bunch of bananas to the sheet that SchoolCrowd draws, at fixed
 * places. Actor.Draw turns the letters into outlined pictures, two pixels wider and higher than
 * the text.
 */
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures.People.Cast;

/// <summary>The zoo's director in his green jacket, and the bananas that he never reaches.</summary>
internal static class Ape
{
    /// <summary>
    /// Letters missing here, such as those for eyes and mouth, come from the common colours of
    /// Actor.
    /// </summary>
    private static readonly Actor Figure =
        new("h=nut0 H=nut1 J=nut2 f=soil3 F=cream B=leaf2 b=leaf1 d=leaf0 y=gold2 Y=gold3 g=gold1 n=wood2");

    public static void Draw(Canvas sheet)
    {
        // With its border the leap is 16 by 20 and ends at column 136, just before the bananas at
        // 137.
        sheet.Draw(Figure.Draw("""
            ....JH......ff
            ..hHHhhh...fff
            .hHJHhhhh...Hh
            .hffhhffh...Hh
            fffeffeffh..Hh
            fffeffeffh.JHh
            .hfFFFFfh..Hh.
            .hFmmmmFh.BBb.
            ..FmrrmF..Bb..
            ...FFFF..BBb..
            ...oooooBBb...
            .BBbbwwbbb....
            HhoBbybbd.....
            ff.Bbybbd.....
            ...ddddddHHh..
            ..JHhhh.hhhh..
            fHhh.....fhh..
            ff.......fff..
            """), 121, 92);
        sheet.Draw(Figure.Draw("""
            .....JH....
            ...hHHhh...
            ..hHJHhhh..
            .hHffhffhh.
            fhffefeffhf
            fhffefeffhf
            .hcFFFFFch.
            .hFmFFFmFh.
            ..FFmmmFF..
            ...fFFFf...
            .BBoooooBd.
            ffBbwywbdff
            ffoBbybboff
            ...Bbybb...
            .JHHdddHHh.
            JHhhhhhhHhh
            Hhh.....Hhh
            .Hhh...Hhh.
            ffff...ffff
            """), 123, 114);
        // The pole is drawn first, so the bananas' picture, which starts in the pole's last row,
        // 106, lies over its end.
        sheet.Fill(144, 91, 1, 16, Wood5).Fill(145, 91, 1, 16, Wood1).Draw(Figure.Draw("""
            ......nnn...
            ......gnng..
            n...YYyoYyg.
            yYYYYygoYoyg
            .yyyggoYyoyg
            .....YYygoyg
            n..YYYygoYyg
            yYYYyyg.oYyg
            .yyggg..YYyg
            .......YYyg.
            ...n.YYYyyg.
            ...yYYyygg..
            ....yggg....
            """), 137, 106);
    }
}
