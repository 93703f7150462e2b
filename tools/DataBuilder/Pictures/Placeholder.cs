using System.Linq;
using DataBuilder.Kit;
using static DataBuilder.Kit.Palette;

namespace DataBuilder.Pictures;

/// <summary>Stands for a picture that is not drawn yet: a flat colour and an outline, as a diamond where the picture
/// covers cells of the campus.</summary>
public static class Placeholder
{
    private static readonly Colour[] Colours =
        [Leaf2, Soil2, Blue2, Honey, Pink1, Water2, Stone2, Violet2, Straw, Red3, Leaf4, Wood5];

    public static void Draw(Canvas place, string sheet)
    {
        // The sheet's name decides, so that the pictures of one sheet look alike.
        Colour colour = Colours[sheet.Sum(letter => letter) % Colours.Length];
        if (place.Width % 60 == 0 && place.Height >= place.Width / 2 - 1)
            DrawDiamond(place, colour);
        else
            place.Fill(colour).Frame(0, 0, place.Width, place.Height, Outline(colour));
    }

    private static void DrawDiamond(Canvas place, Colour colour)
    {
        int half = place.Width / 4;
        int top = place.Height - (2 * half - 1);
        for (int row = 0; row < 2 * half - 1; row++)
        {
            int indent = 2 * (row < half ? half - 1 - row : row - half + 1);
            place.Fill(indent, top + row, place.Width - 2 * indent, 1, colour);
            place.Fill(indent, top + row, 2, 1, Outline(colour)).Fill(place.Width - indent - 2, top + row, 2, 1, Outline(colour));
        }
    }
}
