/*
 * Shows the friends, pages through them and opens the screen that fits the chosen row. Init calls
 * OpenList, which has a worker send the play time if it changed and then fetch the lists of
 * friends and requests. After that UpdateList and DrawRow both ask PlayerIn who stands in a row,
 * so that what is drawn is also what a choice opens. The cursor is select_, a row of the page or
 * BelowRows; on the buttons select2_ tells which.
 */
using form;
using surface;

namespace system.form;

/// <content>The list: a row for each place that a friend can take, five a page, and two buttons below them.</content>
public partial class FriendForm
{
    /// <summary>Rows on a page.</summary>
    public const int FRIEND_LIST_MAX = 5;

    /// <summary>The cursor's place on the buttons.</summary>
    private const int BelowRows = FRIEND_LIST_MAX;

    /// <summary>
    /// MoveInList flips between them with 1 - select2_, so they must stay 0 and 1.
    /// </summary>
    private const int AboutButton = 0, InviteButton = 1;
    private const int RowWidth = 196, RowHeight = 32;

    /// <summary>
    /// Counts from 0 and stays below Pages.
    /// </summary>
    private int page_;

    /// <summary>
    /// Rounds up: 12 places give (12 + 4) / 5 = 3 pages, the last with 2 rows, while 10 places give
    /// 14 / 5 = 2 full ones.
    /// </summary>
    private int Pages => (friendData_.FRIEND_MAX + FRIEND_LIST_MAX - 1) / FRIEND_LIST_MAX;

    /// <summary>The last page may have fewer.</summary>
    private int RowsOnPage => Math.Min(FRIEND_LIST_MAX, friendData_.FRIEND_MAX - page_ * FRIEND_LIST_MAX);

    /// <summary>
    /// Called from Init. The explanation opens by itself the first time, and the lists are fetched
    /// in either case.
    /// </summary>
    private void OpenList()
    {
        if (!Check(Numbers[FriendData.FRISAVEI_FLAG], FriendData.FRISAVE_FLAG_ABOUT_FRIEND))
        {
            // Marked before the explanation opens; the save at the start of FetchList then keeps
            // the mark.
            Numbers[FriendData.FRISAVEI_FLAG] |= FriendData.FRISAVE_FLAG_ABOUT_FRIEND;
            Open(TYPE_ABOUT_FRIEND);
        }

        Work(FetchList, isExplained: false, closesOnFailure: true);
    }

    /// <summary>
    /// Runs on the worker. If a request throws, Work closes the whole screen, since there is no
    /// list to show.
    /// </summary>
    private void FetchList()
    {
        MorivBase.GetInstance().Save();
        int minutes = Numbers[FriendData.FRISAVEI_MINUTE_MY];
        // Minutes that were already sent are not sent again. They are noted after the request, so
        // a failed one is repeated the next time the list is opened.
        if (minutes != friendData_.previousUpdateMinute_)
        {
            friendData_.CgiRegistFriend(null, minutes);
            friendData_.previousUpdateMinute_ = minutes;
        }

        friendData_.RefreshFriendList();
    }

    /// <summary>Who stands in a row of this page: a friend, the first who has asked, or nobody. While there is room for them,
    /// requests take the last row of a single page, or the first of several.</summary>
    private Friend? PlayerIn(int row)
    {
        IReadOnlyList<Friend> friends = friendData_.friendList_, requests = friendData_.applyList_;
        // The place counts through all pages: row 2 of page 1 is place 7.
        int place = page_ * FRIEND_LIST_MAX + row;
        // A request needs a free place, so the friends it moves along still fit: with 9 friends of
        // 10, the last one goes from place 8 to 9. When the list is full, requests are not shown.
        if (requests.Count > 0 && friends.Count < friendData_.FRIEND_MAX)
        {
            // With 5 places and 3 friends, the friends have places 0 to 2, place 3 is empty and
            // the request is at 4. With 10 places it is at 0, and place 3 shows friends[2].
            int requestPlace = Pages > 1 ? 0 : friendData_.FRIEND_MAX - 1;
            if (place == requestPlace)
                return requests[0];
            // Happens with several pages alone, because on a single page nothing comes after the
            // request.
            if (place > requestPlace)
                place--;
        }

        return place < friends.Count ? friends[place] : null;
    }

    private void UpdateList()
    {
        // The cursor moves first, so a choice in the same update applies to its new row.
        MoveInList();
        if (!Pulse(Canvas.KEY_SELECT))
            CloseOnBack();
        else if (select_ == BelowRows && select2_ == AboutButton)
            Open(TYPE_ABOUT_FRIEND);
        else if (select_ == BelowRows)
            MailInvitation();
        else if (PlayerIn(select_) is { } player)
            Open(player.state_ == Friend.STATE_FRIEND ? TYPE_REFUSE : TYPE_APPROVE, player);
        else
            Open(TYPE_SEARCH);
    }

    private void MoveInList()
    {
        // From the buttons, up goes to the last row there is: with 2 rows, Math.Min(5, 2) - 1 = 1.
        if (Pulse(Canvas.KEY_UP))
            select_ = select_ == 0 ? BelowRows : Math.Min(select_, RowsOnPage) - 1;
        // Down from the last row skips the missing ones: with 2 rows it goes from 1 straight to
        // BelowRows.
        if (Pulse(Canvas.KEY_DOWN))
            select_ = select_ == BelowRows ? 0 : select_ + 1 < RowsOnPage ? select_ + 1 : BelowRows;

        int step = Pulse(Canvas.KEY_LEFT) ? -1 : Pulse(Canvas.KEY_RIGHT) ? 1 : 0;
        if (step != 0 && select_ == BelowRows)
        {
            select2_ = 1 - select2_;
        }
        else if (step != 0)
        {
            // Adding Pages keeps the remainder from going negative: from page 0 of 3, left gives
            // (0 - 1 + 3) % 3 = 2. A single page stays at 0.
            page_ = (page_ + step + Pages) % Pages;
            // The new page may be shorter, and the cursor must not stand on a row that it lacks.
            select_ = Math.Min(select_, RowsOnPage - 1);
        }
    }

    private void DrawList(Graphics g)
    {
        int minutes = Numbers[FriendData.FRISAVEI_MINUTE_MY];
        // The time is kept in minutes: 125 is shown as 2 hours and 5 minutes.
        string title = ForeignText.Into("<0>  <1>時間 <2>分", friendData_.GetFriendName(), minutes / 60, minutes % 60);
        var box = new Box(DrawWindow(g, 224, 224, title, 11, 2, 21, WNDFLAG_BOX, page_, Pages > 1 ? Pages : -1));
        if (Pages > 1)
            AddPageArrows(g);

        Small(g, MorivText.LT("前回起動時"), box.Left + 6, box.Top + 5, COLOR_BLACK, Graphics.ANCHOR_LEFT);
        Small(g, MorivText.LT("累計"), box.Left + 91, box.Top + 5, COLOR_BLUE, Graphics.ANCHOR_LEFT);
        Small(g, Hours("<0>時間<1>分", Numbers[FriendData.FRISAVEI_MINUTE_PREVIOUS]), box.Right - 5, box.Top + 5, COLOR_BLUE,
            Graphics.ANCHOR_RIGHT, 78);
        for (int row = 0; row < RowsOnPage; row++)
            DrawRow(g, box, row);

        DrawBelow("ﾌﾚﾝﾄﾞ説明", Middle - 54, AboutButton);
        DrawBelow("メールで招待", Middle + 50, InviteButton);

        // The sum binds before the "|", so the buttons send 5 and 6. SetTouchValue splits these
        // again: 6 becomes BelowRows and InviteButton.
        void DrawBelow(string caption, int centre, int button) => ServiceParts.DrawButton(g, caption, centre, box.Bottom + 2, 88,
            GameView.VALUE_SELECT | BelowRows + button, HasCursor(BelowRows) && select2_ == button);
    }

    /// <summary>The arrows press left and right, which turn the page only from a row, so they put the cursor there.</summary>
    private void AddPageArrows(Graphics g)
    {
        Add(8, Canvas.KEY_LEFT, 0);
        Add(202, Canvas.KEY_RIGHT, 1);

        void Add(int left, int key, int number) => GameView.AddTouch(g, GameView.ID_DLGSEL, left, 6, 30, TITLE_HEIGHT + 2, number,
            TouchOption.Create().Margin(0, 0, 0, 0).Keys(key).ExtendValues(GameView.VALUE_SELECT));
    }

    private void DrawRow(Graphics g, Box box, int row)
    {
        const int NameRoom = 104, TimeRoom = 76;
        int top = box.Top + 20 + RowHeight * row, left = box.Left + 10, right = box.Right - 10;
        Friend? player = PlayerIn(row);
        FillRect2(g, box.Left + 3, top, RowWidth, RowHeight, Rgb(31, 80, 75), player is null ? Rgb(89, 167, 153) : COLOR_WHITE);
        // The row itself is the touch value, which SetTouchValue puts into select_.
        GameView.AddTouch(g, GameView.ID_DLGSEL, box.Left + 3, top, RowWidth, RowHeight, GameView.VALUE_SELECT | row,
            TouchOption.Create().Margin(5, 5, 0, 0));

        if (player is null)
        {
            Small(g, MorivText.LT("フレンドを探す"), Middle, top + 10, COLOR_WHITE, Graphics.ANCHOR_CENTER);
        }
        else if (player.state_ == Friend.STATE_FRIEND)
        {
            // A friend needs one line, halfway down the row; a request below needs two and starts
            // higher.
            DrawPlayer(player, top + 10, COLOR_RED);
        }
        else
        {
            DrawPlayer(player, top + 2, COLOR_BLACK);
            Small(g, MorivText.LT("から申請があります。"), left, top + 18, COLOR_BLACK, Graphics.ANCHOR_LEFT);
            // One row stands for all requests: with 3 of them it names the first and counts 2
            // others, and with one the count is left out.
            if (friendData_.applyList_.Count - 1 is > 0 and var others)
                Small(g, MorivText.LT("他<0>件", others), right, top + 18, COLOR_BLACK, Graphics.ANCHOR_RIGHT);
        }

        if (HasCursor(row))
            ServiceParts.DrawFinger(g, box.Left + 199, top + 14);

        void DrawPlayer(Friend shown, int y, int timeColour)
        {
            Small(g, NameOf(shown), left, y, COLOR_BLACK, Graphics.ANCHOR_LEFT, NameRoom);
            Small(g, Hours("<0>時間<1>分", shown.minute_), right, y, timeColour, Graphics.ANCHOR_RIGHT, TimeRoom);
        }
    }
}
