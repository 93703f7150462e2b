namespace DataBuilder.Pictures.People;

using DataBuilder.Kit;
using DataBuilder.Pictures.Scenes;

/// <summary>Pupils who watch a ceremony: seen from behind, they fill the lowest rows of the stage.</summary>
public static class Audience
{
    private const int _seat = 16;

    private static readonly int[] _girls = [35, 30, 28], _boys = [0, 1, 2];

    [Sheet("other", 5)]
    internal static void Draw(Canvas sheet)
    {
        DrawRow(sheet.Part(0, 0, 3 * _seat, _seat), _girls, 1);
        DrawRow(sheet.Part(0, _seat, 3 * _seat, _seat), _boys, 0);
    }

    private static void DrawRow(Canvas row, int[] heads, int body)
    {
        for (var seat = 0; seat < heads.Length; seat++)
        {
            var pupil = Figures.Standing(heads[seat], body, behind: true);
            row.Part(seat * _seat, 0, _seat, _seat).Draw(pupil, 0, -Figures.Above - 2);
        }
    }
}
