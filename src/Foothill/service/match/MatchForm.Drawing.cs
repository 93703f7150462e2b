/*
 * Draws the form's window in a layout 240 units wide that is centred in the view, so the
 * coordinates below are relative to the shifted origin. Draw opens the window and hands its box to
 * DrawSchools or DrawRanking, depending on the form's type. Both take their rows from fields that
 * a worker task fills, and threadState_ decides whether touch areas, buttons and finger are
 * offered. Texts that came from other players go through ForeignText.Plain on their way to the
 * screen.
 */
using System.Linq;
using main;
using surface;

namespace form;

/// <content>The window with its three schools, or with the ranking.</content>
public partial class MatchForm
{
    private const int LayoutSize = 240, Height = 220, BelowStatusBar = 13;
    private const int RowHeight = 51, PictureSize = 50, RankHeight = 18;

    private static readonly int Ink = Graphics.GetColorOfRGB(51, 25, 18), SchoolInk = Graphics.GetColorOfRGB(60, 100, 200),
        CountryInk = Graphics.GetColorOfRGB(60, 200, 100);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        // The flag falls in the first Update, so a form that was just pushed shows nothing until
        // it has been updated once.
        if (untilActiveHide_ || !Active())
            return;

        // Over the game the window moves down by up to 13 units. With a view 240 high, (240 - 220)
        // / 2 allows only 10; from 246 upwards the full 13 are used.
        bool isOverGame = formMan_.GetDownForm()?.GetId() == AppData.FORMID_GAME;
        // A wide view is too low for all of the shift.
        int shift = isOverGame ? Math.Min(BelowStatusBar, (view_.GetGameHeight() - Height) / 2) : 0;
        g.SetOrigin((view_.GetGameWidth() - LayoutSize) / 2, (view_.GetGameHeight() - LayoutSize) / 2 + shift);
        // The origin is shared by whatever is drawn next, so it goes back to 0, 0 even when
        // drawing throws.
        try
        {
            string title = LT(type_ == TYPE_MATCHING ? "全国の学校" : "訪問者ランキング");
            int[] window = DrawWindow(g, 226, Height, title, 8, 24, 21, WNDFLAG_BOX);
            if (type_ == TYPE_MATCHING)
                DrawSchools(g, window);
            else
                DrawRanking(g, window);
            // Comes last so that the sign of a running request lies on top of the rows.
            if (threadState_ == THSTATE_RUN)
                ConnectForm.DrawConnect(g);
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    private void DrawSchools(Graphics g, int[] window)
    {
        int left = window[WNDRET_BOX_LEFT], top = window[WNDRET_BOX_TOP], width = window[WNDRET_BOX_WIDTH] - 1;
        int height = window[WNDRET_BOX_HEIGHT] - 1;
        g.Centre(LT("訪問中はセーブできません"), LayoutSize / 2, top - 18, Ink, width);
        // Three fills, each one unit further in, leave two thin frames round the innermost colour.
        g.Fill((51, 25, 18), left, top, width, height);
        g.Fill((108, 57, 46), left + 1, top + 1, width - 2, height - 2);
        g.Fill((168, 95, 80), left + 2, top + 2, width - 4, height - 4);

        // One copy of the reference serves the whole drawing, so rows, touch areas and the hint
        // agree on the same list.
        UserRecord[] schools = userList_;
        bool isIdle = threadState_ != THSTATE_RUN;
        // Runs over all three places, not over the list; a place without a school gets null and is
        // drawn as an empty card.
        for (int row = 0; row < USER_MAX; row++)
        {
            int rowTop = top + 2 + RowHeight * row;
            DrawSchool(g, schools.ElementAtOrDefault(row), left + 3, rowTop + 1, width - 6);
            // Only a filled row can be touched, and only while no task runs. The row number is
            // joined to VALUE_SELECT, so a touch sets select_ to it. The area is 54 high on a step
            // of 51 and thus reaches 3 units into the next row.
            if (isIdle && row < schools.Length)
            {
                GameView.AddTouch(g, GameView.ID_LIST, left, rowTop, width, RowHeight + 3, GameView.VALUE_SELECT | row,
                    TouchOption.Create(TouchOption.FLAG_MARKER).Margin(0, 0, 0, 0));
            }
        }

        // While a task runs, Update takes no input, so hint, buttons and finger are left out.
        if (!isIdle)
            return;
        // Centred in the part to the right of the pictures, at the height of the middle row: 51 *
        // 3 / 2 gives 76, less 4 for the text.
        if (schools.Length == 0)
        {
            g.Centre(LT("下のボタンで学校を探そう"), left + (width + RowHeight) / 2, top + RowHeight * 3 / 2 - 4, Ink,
                width - RowHeight - 12);
        }

        DrawCommand(g, window[WNDRET_BOX_BOTTOM] + 2);
        // Row 3 is the buttons, which show the cursor themselves. For row 1 the finger stands at
        // top + 2 + 51 + 25.
        if (select_ < CommandRow)
            ServiceParts.DrawFinger(g, window[WNDRET_RIGHT] - 12, top + 2 + RowHeight * select_ + RowHeight / 2);
    }

    private static void DrawSchool(Graphics g, UserRecord? school, int left, int top, int width)
    {
        g.Fill((131, 68, 55), left, top, PictureSize, PictureSize);
        g.Fill((238, 206, 149), left + 1, top + 1, PictureSize - 2, PictureSize - 2);
        // A schoolhouse holds the place of the picture.
        g.DrawImage(GameForm.imgMain, left + (PictureSize - 19) / 2, top + (PictureSize - 16) / 2, 38, 68, 19, 16);
        g.Fill((254, 242, 222), left + RowHeight, top, width - RowHeight, PictureSize);
        if (school is null)
            return;

        // The picture is scaled to 48 by 48 whatever its own size, and covers the schoolhouse;
        // without a picture the schoolhouse stays visible.
        if (school.image_ is { } picture)
        {
            g.DrawScaledImage(picture, left + 1, top + 1, PictureSize - 2, PictureSize - 2,
                0, 0, picture.GetWidth(), picture.GetHeight());
        }

        int textLeft = left + RowHeight + 3, textRight = left + width - 6;
        g.PushFont(10);
        g.Left(ForeignText.Plain(school.schoolName_), textLeft, top + 2, SchoolInk, textRight - textLeft);
        g.Right(ForeignText.Plain(school.name_), textRight - 20, top + 14, Ink, 120);
        // A country longer than three characters, or none at all, is drawn as an empty text, since
        // only 18 units are free for it.
        g.Right(ForeignText.Plain(school.country_ is { Length: <= 3 } code ? code : ""), textRight, top + 14, CountryInk, 18);
        // The tab separates the two values that fill <0> and <1>.
        g.Left(LT("<0>年<1>月", $"{Format(school.year_, 2)}\t{Format(school.month_, 2)}"), textLeft, top + 26, Ink, 64);
        g.Right(YEN(school.money_), textRight, top + 26, Ink, 76);
        g.Left(LT("訪問者"), textLeft, top + 38, Ink);
        g.Right(LT("<0> 人", school.visitor_), textRight, top + 38, Ink);
        g.PopFont();
    }

    private void DrawCommand(Graphics g, int top)
    {
        DrawButton("学校を探す", LayoutSize / 2 - 54, RefreshCommand);
        DrawButton("ランキング", LayoutSize / 2 + 50, RankingCommand);

        // A button is lit only when the cursor is on the button row and command_ names it. It gets
        // two touch values, one for command_ and one that brings select_ to the button row.
        void DrawButton(string caption, int centre, int command) => ServiceParts.DrawButton(g, caption, centre, top, 88,
            ValueCommand | command, select_ == CommandRow && command_ == command, GameView.VALUE_SELECT | CommandRow);
    }

    /// <summary>The best schools, and set off below them the player's own.</summary>
    private void DrawRanking(Graphics g, int[] window)
    {
        int left = window[WNDRET_BOX_LEFT] + 4, right = window[WNDRET_BOX_RIGHT] - 4, top = window[WNDRET_BOX_TOP] + 5;
        // The worker replaces the outer array as a whole, so one copy keeps both lists from the
        // same answer. Index 0 and 1 must exist, as they do in the field's initial value.
        UserRecord[][] lists = rankList_;
        g.Left(LT("学校名"), left + 22, top - 22, Ink);
        g.Right(LT("訪問者"), right - 2, top - 22, Ink);
        // The cap keeps a longer answer out of the player's own row, which starts at 7 * 18 + 4 =
        // 130 below the first.
        for (int row = 0; row < Math.Min(lists[0].Length, TOPRANK_MAX); row++)
            DrawRank(lists[0][row], top + RankHeight * row);
        // An empty second list leaves the own row out, background included.
        if (lists[1] is [var own, ..])
        {
            g.Fill((254, 242, 222), left, top + RankHeight * TOPRANK_MAX + 4, right - left, RankHeight);
            DrawRank(own, top + RankHeight * TOPRANK_MAX + 4);
        }

        void DrawRank(UserRecord school, int y)
        {
            // A row that came without a rank shows 0, the value ReadNames falls back to.
            g.Right(school.rank_.ToString(), left + 18, y + 3, Ink, 18);
            g.Left(ForeignText.Plain(school.schoolName_), left + 22, y + 3, SchoolInk, 90);
            g.Left(ForeignText.Plain(school.name_), left + 116, y + 3, Ink, 48);
            g.Right(LT("<0> 人", school.visitor_), right - 2, y + 3, Ink, 34);
        }
    }
}
