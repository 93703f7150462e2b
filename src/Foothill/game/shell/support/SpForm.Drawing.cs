/*
 * Draws the support form in a 240 by 240 area centred in the game's view. The state picks what
 * fills the window: the list of entries, or the progress of a transfer. The list also registers
 * the touch areas, whose values come back through SetTouchValue as the selected row. Pictures may
 * be missing after a failed start, so they are drawn only when the common resources exist, while
 * the texts do not depend on them.
 */
using main;
using surface;

namespace form;

/// <content>The list of what can be sent, and the progress.</content>
public partial class SpForm
{
    private const int BoxLeft = 16, BoxTop = 29, BoxRight = 224, BoxBottom = 212, Centre = 120;
    private const int TextColor = unchecked((int)0xff1e1e1e), GrayColor = unchecked((int)0xff808080);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        // A view 320 wide shifts the drawing by 40. The finally block puts the origin back even
        // when drawing throws, so that later drawing is not shifted.
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        try
        {
            if (Active())
                _draw(g);
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    private void _draw(Graphics g)
    {
        // The row heights must match the steps in DrawList: 16 + 19 = 35 for a slot, 19 for
        // others. Four slots and one other entry give 48 + 140 + 19 = 207.
        int height = 48;
        foreach (Command command in commands_)
            height += command.IsSlot ? 35 : 19;
        // The list begins at one place, however long it is.
        GameForm.DrawWindow(g, 220, height, height / 2 - 113, LT("セーブデータの送信"));
        GameForm.DrawBox(g, BoxLeft, BoxTop, BoxRight, height - 11);
        if (state_ == STATE_MAIN)
            DrawList(g);
        else
            DrawProgress(g);
    }

    private void DrawList(Graphics g)
    {
        int y = BoxTop + 6;
        for (int i = 0; i < commands_.Count; i++)
        {
            Command command = commands_[i];
            DrawCommand(g, command, i, y);
            // A slot has two lines of text, so its separator and the next row are measured from
            // the second one.
            int line = command.IsSlot ? y + 16 : y;
            if (i < commands_.Count - 1)
            {
                g.SetColor(206, 187, 153);
                g.DrawLine(BoxLeft + 2, line + 15, BoxRight - 3, line + 15);
            }

            y = line + 19;
        }

        g.SetColor(60, 100, 200);
        g.DrawString(LT("送る内容を選んでください"), Centre, y + 5, Graphics.ANCHOR_CENTER);
    }

    private void DrawCommand(Graphics g, Command command, int index, int y)
    {
        const int Width = BoxRight - BoxLeft - 8;
        int height = command.IsSlot ? 32 : 16;
        if (index == select_)
        {
            g.SetColor(200, 200, 255);
            g.FillRect(BoxLeft + 4, y - 2, Width, height);
        }

        // The touch area has the same rectangle as the highlight, and the row index travels in its
        // value.
        GameView.AddTouch(g, GameView.ID_DLGSEL, BoxLeft + 4, y - 2, Width, height, GameView.VALUE_SELECT + index,
            TouchOption.Create().Margin(0, 0, 10, 10));
        g.SetColor(command.IsEmpty ? GrayColor : TextColor);
        // An empty slot has only its caption, set 10 lower to stand between the two lines.
        g.DrawString(command.Caption, BoxLeft + (command.IsSlot ? 30 : 10), command.IsEmpty ? y + 10 : y);
        g.DrawString(command.Size, BoxRight - 10, y, Graphics.ANCHOR_RIGHT);
        // The name gets 164 less the width of the money. Money 50 wide leaves 114, so the name
        // stops at 160 and the money starts at 164.
        if (command.IsSlot)
        {
            // A long name ends before the money.
            g.PushClip(BoxLeft + 30, y + 14, BoxRight - BoxLeft - 44 - g.StringWidth(command.Money), 18);
            g.DrawString(command.School, BoxLeft + 30, y + 16);
            g.PopClip();
            // The division picks the picture: ids 0 and 1 give 0, ids 10 and 11 give 1.
            apdat_.resCom_?.DrawSeb(g, BoxLeft + 9, y + 8, AppData.RESCOM_SEB_SAVELOAD, command.Id / FirstAutosave);
            g.SetColor(TextColor);
            g.DrawString(command.Money, BoxRight - 10, y + 16, Graphics.ANCHOR_RIGHT);
        }

        // What follows is the finger, drawn last so that it lies over the row's texts.
        if (index != select_ || apdat_.resCom_ is not { } common)
            return;
        common.DrawSeb(g, BoxLeft + 2, y + (command.IsSlot ? 15 : 7), AppData.RESCOM_SEB_FINGER_R);
        common.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
    }

    private void DrawProgress(Graphics g)
    {
        const int Middle = BoxTop + (BoxBottom - 28 - BoxTop) / 2;
        string caption = LT(state_ == STATE_SEND ? "データの送信中" : "データの受信中");
        int width = g.StringWidth(caption);
        g.SetColor(TextColor);
        g.DrawString(caption, 105 - width / 2, Middle);
        // Runs through 0, 0, 1, up to 14 and starts again. The x is the caption's exact right end,
        // also when its width is odd.
        g.DrawString(Dots(Math.Max(0, frame_ % 16 - 1)), 105 + width - width / 2, Middle);
        g.DrawString(GetPercentage() + "%", 105 + width / 2 + 19, Middle);
        g.DrawString(LT("電源キーを押さないでください。"), Centre, Middle + 16, Graphics.ANCHOR_CENTER);
    }
}
