using surface;

namespace form;

/// <content>What the overlay form shows: the message dialog, the save-slot menu, or the in-game windows.</content>
public partial class SubForm
{
    /// <summary>Size of a menu row.</summary>
    internal const int RowHeight = 26;

    /// <summary>A question takes no touch in its first half second: the second half of a double click on what opened it would
    /// answer it unread.</summary>
    private const int DoubleClick = 10;

    private static readonly TextFormat MenuFormat = new("11,-3,+1");

    private void _draw(Graphics g)
    {
        if (untilActiveHide_ || wait_ > 0 || IsCovered())
            return;

        switch (type_)
        {
            case TYPE_DIALOG:
                DrawDialog(g);
                break;
            case TYPE_SAVE_MENU:
                DrawSaveMenu(g);
                break;
            case TYPE_DEFAULT:
                DrawWindows(g);
                break;
        }
    }

    /// <summary>Under another form it shows only if that is a menu, or of its own type, or shows nothing itself.</summary>
    private bool IsCovered() => !IsMenu() && !Active() && formMan_.GetTopForm() is not KeyboardForm
        && !(formMan_.GetTopForm() is SubForm top && (top.IsMenu() || top.type_ == type_));

    private void DrawDialog(Graphics g)
    {
        const int Centre = 120, Row = 186, ShortStep = 65, BarMargin = 10;
        GameForm.DrawWindow(g, 200, 110, 0, heading_ ?? LT("メッセージ"));
        GameForm.DrawBox(g, 26, 90, 213, 148);
        // A notice comes in pages of three lines, which are not to shrink.
        (int top, int height) = heading_ is null ? (105, 32) : (93, 52);
        TextLayout.Draw(g, text_, 26, top, 187, height, Graphics.GetColorOfRGB(6, 6, 6), 6,
            Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);

        // Two long answers share the row.
        int count = selectButtons_.Length, room = Row / count - 2 * BarMargin;
        float widest = 0;
        foreach (string caption in selectButtons_)
            widest = Math.Max(widest, g.StringWidthF(caption));
        float textWidth = Math.Min(widest, room);
        int width = (int)textWidth + 2 * BarMargin, step = Math.Max(ShortStep, width);
        for (int i = 0; i < count; i++)
        {
            int x = Centre + step * i - (step * count - step) / 2;
            int left = (int)(x - textWidth / 2) - BarMargin;
            if (i == select_)
                g.Highlight(Graphics.GetColorOfRGB(254, 255, 71), left, 153, width, 16);

            g.Centre(selectButtons_[i], x, 155, Graphics.GetColorOfRGB(7, 7, 7), room, (int)widest);
            if (count == 1)
                GameView.AddTouch(GameView.ID_DLGCMD);
            else if (loopCounter_ > DoubleClick)
                GameView.AddTouch(g, GameView.ID_DLGCMD, left, 153, width, 16, GameView.VALUE_SELECT | i);
        }
    }

    /// <summary>The menu lies over the slots, which stand in the middle of the view. A touch beside it goes back.</summary>
    private void DrawSaveMenu(Graphics g)
    {
        GameView.AddTouch(g, GameView.ID_KEYCLICK, -1000, -1000, 2000, 2000, Canvas.KEYID_SOFT2);
        int left = (view_.GetGameWidth() - 240) / 2, top = (view_.GetGameHeight() - 240) / 2;
        // The wider rows leave the hand beside them less room.
        DrawMenu(g, menuTexts_, left + (Jp ? 150 : 147), top + 140, GameForm.StatusY);
    }

    /// <summary>Draws a sub-menu at a place of the view.</summary>
    internal static void DrawMenu(Graphics g, string[] T_Menu, int tx, int ty, int TStatusY)
    {
        int count = T_Menu.Length, width = Jp ? 73 : 80;
        g.PushOrigin(0, 0, false);
        using Opening.Growing menu = Opening.Grow(g, Opening.Advance(ref GameForm.MenuSubTime), tx, ty);
        g.SetColor(83, 54, 13);
        g.DrawRect(tx - 1, ty - 1, width + 2, RowHeight * count + 2);
        g.SetColor(157, 101, 24);
        g.DrawRect(tx, ty, width, RowHeight * count);
        for (int i = 0; i < count; i++)
        {
            int y = ty + RowHeight * i;
            g.DrawScaledImage(GameForm.imgMain, tx, y, width, RowHeight, 0, i == TStatusY ? 30 : 10, 73, 20);
            GameView.AddTouch(g, GameView.ID_SUBMENU, tx, y, width, RowHeight, GameView.VALUE_SELECT | i);
            int colour = i == TStatusY ? WindowColours.ChosenLabel : WindowColours.Label;
            g.Left(MenuFormat, T_Menu[i], tx + 10, y + 8, colour, width - 12);
        }

        Cursor.DrawHand(g, tx + width - 4, ty + RowHeight * TStatusY + 5, 6, 2);
        g.PopOrigin();
    }
}
