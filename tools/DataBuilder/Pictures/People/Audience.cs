using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;

namespace DataBuilder.Pictures.People;

/// <summary>Pupils who watch a ceremony: seen from behind, they fill the lowest rows of the stage.</summary>
public static class Audience
{
    private const int Seat = 16;

    private static readonly int[] Girls = [35, 30, 28], Boys = [0, 1, 2];

    [Sheet("other", 5)]
    internal static void Draw(Canvas sheet)
    {
        DrawRow(sheet.Part(0, 0, 3 * Seat, Seat), Girls, 1);
        DrawRow(sheet.Part(0, Seat, 3 * Seat, Seat), Boys, 0);
    }

    private static void DrawRow(Canvas row, int[] heads, int body)
    {
        for (int seat = 0; seat < heads.Length; seat++)
        {
            Canvas pupil = Figures.Standing(heads[seat], body, behind: true);
            row.Part(seat * Seat, 0, Seat, Seat).Draw(pupil, 0, -Figures.Above - 2);
        }
    }
}
