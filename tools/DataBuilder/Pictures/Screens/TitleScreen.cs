/*
 * Composes two still pictures, the title with its petals and the start view, by laying parts of
 * sheets over a filled ground. The two methods work independently, and in both a later draw covers
 * an earlier one.
 */
using DataBuilder.Kit;
using DataBuilder.Pictures.Title;

namespace DataBuilder.Pictures.Screens;

/// <summary>The title as it stands after the logo has settled, on a view 280 high.</summary>
public static class TitleScreen
{
    [Screen("title")]
    internal static Canvas Draw(SheetBook sheets)
    {
        Canvas screen = Blank(240, 280).Fill(Sky.Top).Draw(sheets["title", 0], 0, 40);
        Canvas parts = sheets["title", 1];
        screen.Draw(sheets["title", 2].Reduced(2), 0, 40 - 6);
        screen.Draw(parts.Part(0, 118, 92, 24), 74, 198).Draw(parts.Part(92, 118, 92, 24), 74, 225);
        for (int number = 0; number < 22; number++)
        {
            // The petals form a block of two by two that repeats after four numbers: number 3
            // takes column 1 and row 1, at 228, 127.
            Canvas petal = parts.Part(220 + number % 2 * 8, 118 + number / 2 % 2 * 9, 8, 8);
            screen.Draw(petal, Scatter.At(number, 1, 1, 232), Scatter.At(number, 2, 1, 190));
        }

        return screen;
    }

    [Screen("start")]
    internal static Canvas DrawStart(SheetBook sheets)
    {
        Canvas logo = sheets["load", 0];
        Canvas screen = Blank(240, 240).Fill(Colour.Rgb(34, 185, 255)).Draw(logo.Part(120, 104, 240, 240), 0, 0);
        return screen.Draw(logo.Part(0, 0, 151, 93), 44, 53).Draw(logo.Part(0, 93, 50, 9), 97, 223)
            .Fill(76, 130, 50, 5, Colour.Rgb(235, 82, 80));
    }
}
