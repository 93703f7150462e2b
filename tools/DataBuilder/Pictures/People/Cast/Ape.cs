namespace DataBuilder.Pictures.People.Cast;

using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

/// <summary>The zoo's director in his green jacket, and the bananas that he never reaches.</summary>
internal static class Ape
{
    private static readonly Actor _actor = new("h=soil0 H=soil1 f=soil3 F=cream B=leaf2 b=leaf1 y=gold2 Y=gold3 g=gold1 n=wood2");

    public static void Draw(Canvas sheet)
    {
        sheet.Draw(_actor.Draw("""
            ff..........ff
            ff..........ff
            Hh...hhhh...Hh
            Hh..hHHhhh..Hh
            Hh.hffhhffh.Hh
            Hh.ffeffeff.Hh
            Bb.ffeffeff.Bb
            Bb.hFFFFFFh.Bb
            Bb.hFmmmmFh.Bb
            Bbb.FFmrFF.Bbb
            .Bbb.FFFF.Bbb.
            ..BbboooobbB..
            ...BBbwwbbb...
            ....Bbbybb....
            ....Bbbbbb....
            ..HHhhhhhhHh..
            ..Hhh....hhh..
            .fff......fff.
            """), 121, 92);
        sheet.Draw(_actor.Draw("""
            ...hhhhh...
            ..hHHHhhh..
            .hHffhffhh.
            fhfefffefhf
            fhfefffefhf
            .hFFFFFFFh.
            .hFFFFFFFh.
            ..FFmmmFF..
            ..oFFFFFo..
            .BbooooobB.
            BbbBwwwbbbb
            BboBbybboBb
            HhoBbbbboHh
            HhoHhhhhoHh
            HhoHhohhoHh
            ffoffoffoff
            """), 123, 117);
        sheet.Fill(144, 91, 1, 16, Wood5).Fill(145, 91, 1, 16, Wood1).Draw(_actor.Draw("""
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
