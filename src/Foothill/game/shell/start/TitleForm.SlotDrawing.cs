using main;
using surface;

namespace form;

/// <content>Drawing the save slots: one slot at a time, its automatic save above its save by hand.</content>
public partial class TitleForm
{
    private const int RowLeft = 29, RowRight = 210, RowsTop = 75, RowStep = 54;

    /// <summary>How far a row's label stands above its panel's line.</summary>
    private const int LabelRise = 8;
    private const int TextCentre = 126, TextRoom = 182, HeadingRoom = 145;
    private const int Highlight = unchecked((int)0xffc8c8ff), SlotText = unchecked((int)0xff1e1e1e);
    private const int Label = unchecked((int)0xff3c64c8), Hint = unchecked((int)0xff7d9e74);

    private readonly RowTexts[] rowTexts_ = [new(), new()];

    /// <summary>The window's title, made anew only for another slot.</summary>
    private (int Slot, string Text) heading_ = (-1, "");

    /// <summary>Texts of a row, made anew only when it shows another save.</summary>
    private sealed class RowTexts
    {
        private int date_ = -1;
        private string money_ = "";

        public string Date { get; private set; } = "";
        public string Funds { get; private set; } = "";

        public void Show(int date, string money)
        {
            if (date == date_ && money == money_)
                return;
            (date_, money_) = (date, money);
            Date = LT("<0>年<1>月<2>週", $"{Format(date / 10000, 2)}\t{Format(date / 100 % 100, 2)}\t{date % 100}");
            Funds = YEN(long.TryParse(money, out long funds) ? funds : 0);
        }
    }

    private void DrawSlots(Graphics g)
    {
        g.PushOrigin((view_.GetGameWidth() - PictureSize) / 2, (view_.GetGameHeight() - PictureSize) / 2, false);
        GameForm.DrawWindow(g, 198, 146, 0, GetHeading(), HeadingRoom);
        if (Active())
        {
            Seb arrows = apdat_.resCom_!.seb[AppData.RESCOM_SEB_BARW];
            GameView.AddTouch(g, GameView.ID_DLGPAGE, 34, 54, arrows, 3, Canvas.KEYID_LEFT);
            GameView.AddTouch(g, GameView.ID_DLGPAGE, 203, 54, arrows, 1, Canvas.KEYID_RIGHT);
        }

        DrawRow(g, Autosave);
        DrawRow(g, ManualSave);
        g.Centre(LT("データを選択してください"), 120, 177, Hint, TextRoom);
        g.PopOrigin();
    }

    private string GetHeading()
    {
        if (heading_.Slot != selectSave_)
            heading_ = (selectSave_, $"{LT("セーブスロット")}{(Jp ? " " : "  ")}{selectSave_ + 1}/2");
        return heading_.Text;
    }

    private void DrawRow(Graphics g, int row)
    {
        int y = RowsTop + RowStep * row;
        g.Centre(LT(row == ManualSave ? "セーブデータを読込" : "中断データから再開"), 120, y - LabelRise, Label, TextRoom);
        GameForm.DrawBox(g, RowLeft, y + 5, RowRight, y + 46);
        if (GetDate(row) != -1)
            DrawSave(g, row, y);
        else if (row == ManualSave)
            DrawEmptySlot(g, y);
        else
            DrawNoAutosave(g, y);
    }

    private void DrawNoAutosave(Graphics g, int y)
    {
        DrawIcon(g, Autosave, y + 20);
        g.Centre(LT("中断データなし"), TextCentre, y + 20, SlotText, 118);
        g.SetColor(0, 0, 0);
        g.SetRenderMode(Graphics.OP_ADD, 128);
        g.FillRect(RowLeft, y + 5, RowRight - RowLeft, 41);
        g.SetRenderMode();
    }

    private void DrawEmptySlot(Graphics g, int y)
    {
        bool selected = selectSaveType_ == ManualSave;
        if (selected)
            FillHighlight(g, 85, y + 19, 82);
        AddRowTouch(g, ManualSave, y);
        DrawIcon(g, ManualSave, y + 20);
        g.Centre(LT("空きスロット"), TextCentre, y + 20, SlotText, 78);
        if (selected)
            DrawFinger(g, 177, y + 26);
    }

    private void DrawSave(Graphics g, int row, int y)
    {
        bool selected = selectSaveType_ == row;
        if (selected)
            FillHighlight(g, Jp ? 73 : 67, y + 11, Jp ? 106 : 124);
        AddRowTouch(g, row, y);
        DrawIcon(g, row, y + 11);

        string[] strs = apdat_.sysSave_.strs;
        bool auto = row == Autosave;
        g.Centre(strs[(auto ? AppData.SYSSAVES_AUTO1_NAME : AppData.SYSSAVES_SAVE1_NAME) + selectSave_],
            TextCentre, y + 12, SlotText, 124);

        RowTexts texts = rowTexts_[row];
        texts.Show(GetDate(row), strs[(auto ? AppData.SYSSAVES_AUTO1_MONEY : AppData.SYSSAVES_SAVE1_MONEY) + selectSave_]);
        g.PushFont(12);
        g.Left(texts.Date, 34, y + 29, SlotText, 163 - g.StringWidth(texts.Funds));
        g.Right(texts.Funds, 201, y + 29, SlotText);
        g.PopFont();
        if (selected)
            DrawFinger(g, Jp ? 187 : 199, y + 17);
    }

    private static void FillHighlight(Graphics g, int x, int y, int width) => g.Highlight(Highlight, x, y, width, 14);

    /// <summary>From the label down to the panel's foot. Fingers reach the row from the edge of the picture.</summary>
    private static void AddRowTouch(Graphics g, int row, int y) =>
        GameView.AddTouch(g, GameView.ID_DLGSEL, RowLeft, y - LabelRise, RowRight - RowLeft, RowStep, GameView.VALUE_SELECT + row,
            TouchOption.Create().Margin(RowLeft, PictureSize - RowRight, 0, 0));

    private void DrawIcon(Graphics g, int row, int y) =>
        apdat_.resCom_!.DrawSeb(g, 39, y, AppData.RESCOM_SEB_SAVELOAD, row == Autosave ? 1 : 0);

    private void DrawFinger(Graphics g, int x, int y)
    {
        if (Active())
            apdat_.resCom_!.DrawSeb(g, x, y, AppData.RESCOM_SEB_FINGER_L);
    }
}
