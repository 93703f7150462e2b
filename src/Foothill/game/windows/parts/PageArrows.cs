using main;
using surface;
using static form.GameForm;

namespace form;

/// <summary>Pairs of arrows that sway outwards, and stand for the left and the right key.</summary>
internal static class PageArrows
{
    /// <summary>Frames of the common animation of arrows.</summary>
    public const int LeftFrame = 3, RightFrame = 1;

    private static int Sway => KeyAnimeT / 4 % 3;

    /// <summary>A title with the page, which counts from 0 here and from 1 for the player.</summary>
    public static string Title(string title, int page, int pages) => $"{title} {page + 1}/{pages}";

    /// <summary>What the arrows leave of the title bar.</summary>
    public static int TitleRoom(int left = 30, int right = 206) => right - left - 24;

    /// <summary>Draws and registers the buttons that turn pages; by default in the title bar of the standard window. The right one
    /// presses another key where it leads on from the last page.</summary>
    public static void Add(Graphics g, int y = 53, int left = 30, int right = 206, int next = Canvas.KEYID_RIGHT)
    {
        Seb arrows = AppData.GetInstance().resCom_!.seb[AppData.RESCOM_SEB_BARW];
        GameView.AddTouch(g, GameView.ID_DLGPAGE, left - Sway, y, arrows, LeftFrame, Canvas.KEYID_LEFT);
        GameView.AddTouch(g, GameView.ID_DLGPAGE, right + Sway, y, arrows, RightFrame, next);
    }

    /// <summary>Draws the small pair, which can't be touched.</summary>
    public static void DrawSmall(Graphics g, int y = 50, int left = 30, int right = 206)
    {
        g.DrawImage(imgMain, left - Sway, y, 20, 0, 4, 8);
        g.DrawImage(imgMain, right + Sway, y, 16, 0, 4, 8);
    }

    /// <summary>Draws and registers the buttons beside a value: a click moves the cursor to <paramref name="row"/> and steps the
    /// value.</summary>
    public static void AddSteppers(Graphics g, int y, int left, int right, int row, int flags = 0)
    {
        GameView.AddTouch(g, GameView.ID_PREV, left - Sway, y, 0, 8, GameView.VALUE_SELECT | row,
            TouchOption.Create(flags).ExtendValues(GameView.VALUE_KEY | Canvas.KEYID_LEFT).Margin(35, 25, 15, 15));
        GameView.AddTouch(g, GameView.ID_NEXT, right + Sway, y, 0, 8, GameView.VALUE_SELECT | row,
            TouchOption.Create(flags).ExtendValues(GameView.VALUE_KEY | Canvas.KEYID_RIGHT).Margin(25, 35, 15, 15));
    }
}
