namespace DataBuilder.Pictures.Windows;

using DataBuilder.Kit;
using DataBuilder.Pictures.People.Cast;
using static DataBuilder.Kit.Palette;

/// <summary>The vice-principal at her desk: she speaks to the player in messages and conversations.</summary>
public static class VicePrincipal
{
    [Sheet("com", 88)]
    internal static void Draw(Canvas sheet)
    {
        var (actor, faces) = (HeadsOfSchool.VicePrincipal.Actor, HeadsOfSchool.VicePrincipal.Faces);
        sheet.Part(78, 191, 31, 21).Draw(actor.Draw("""
            .s.s....................
            ssss....................
            ssss....................
            .sss....................
            .aaa....................
            .Bbb....................
            .BBbb...................
            ..BBbb..................
            ...BBbbbBbaaabbbb.......
            .....BBBbdaaadYbbb...wwW
            .......BBbdadYYYobb..wwW
            .......BBbbdbbbossb..wwW
            """), 2, 7).Draw(actor.Draw(faces).Mirrored(), 9, 0)
            .Fill(0, 19, 31, 1, Wood0).Fill(0, 20, 31, 1, Wood3).Fill(26, 10, 1, 2, Stone2).Fill(25, 12, 1, 2, Stone2);
    }
}
