/*
 * Draws the common ground and rows of the developer's windows. Each row is also registered as a
 * touch area that carries its number, so the picture and the selection share one layout.
 */
using surface;
using static form.MyFormBase;

namespace form;

/// <summary>The plain look of the developer's windows: white rows on a dark ground that covers the view.</summary>
internal static class DebugPanel
{
    private const int FirstRow = 20, Pitch = 14, Width = 140;

    public static void DrawGround(Graphics g, string title)
    {
        var view = GameView.GetInstance();
        // Taking the origin back makes the fill start at the view's own corner, wherever drawing
        // has been moved to.
        g.Fill((30, 30, 30), -g.GetOriginX(), -g.GetOriginY(), view.GetGameWidth(), view.GetGameHeight());
        g.Left(title, 8, 2, Graphics.WHITE);
    }

    public static void DrawRow(Graphics g, int row, bool isChosen, string caption, object? value)
    {
        // Row 2, for example, lies at 20 + 14 * 2 = 48.
        int y = FirstRow + Pitch * row;
        if (isChosen)
            g.Fill((60, 100, 200), 4, y - 1, Width, Pitch);
        GameView.AddTouch(g, GameView.ID_DLGSEL, 4, y - 1, Width, Pitch, GameView.VALUE_SELECT | row,
            TouchOption.Create().Margin(0, 0, 0, 0));
        g.Left(LT(caption), 8, y, Graphics.WHITE);
        g.Right(value?.ToString() ?? "", Width, y, Graphics.WHITE, 46);
    }
}
