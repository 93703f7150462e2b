using surface;
using static form.MyFormBase;

namespace form;

/// <summary>The two buttons of a question, yes and no.</summary>
internal static class Answers
{
    private const int Gap = 20;

    /// <summary>Draws and registers them; a click on one sets the touch value of <paramref name="valueKind"/> and selects.
    /// </summary>
    public static void Draw(Graphics g, int valueKind, int chosen, (int X, int Y) corner, int width)
    {
        for (int answer = 0; answer < 2; answer++)
        {
            int x = corner.X + (width + Gap) * answer;
            if (answer == chosen)
                Cursor.DrawBar(g, x, corner.Y, width);
            GameView.AddTouch(g, GameView.ID_DLGSEL, x, corner.Y, width, 14, valueKind | answer);
            g.Centre(LT(answer == 0 ? "はい" : "いいえ"), x + width / 2, corner.Y + 1, WindowColours.Dark, width - 2);
        }
    }
}
