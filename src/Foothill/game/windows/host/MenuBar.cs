using main;
using online;
using surface;
using static form.GameForm;
using static form.GameWindow;
using static form.MyFormBase;

namespace form;

/// <summary>The six buttons at the left edge of the view, shown while <see cref="GameForm.ModeMenu"/> is 1. It stays open beside
/// the menus that drop from it. <c>MenuSubY</c> is the button under the cursor.</summary>
internal static class MenuBar
{
    private const int Left = 5, Top = 27, Pitch = SubForm.RowHeight, LabelRoom = 44;

    private static readonly TextFormat LabelFormat = new("11,+12,,2");

    private static readonly (string Label, int Window)[] Buttons =
    [
        ("建築", WindowId.Build),
        ("運営", WindowId.ManageMenu),
        ("校内", WindowId.CampusMenu),
        ("一覧", WindowId.ListsMenu),
        ("ﾏｯﾌﾟ", WindowId.Map),
        ("ｼｽﾃﾑ", WindowId.SystemMenu),
    ];

    /// <summary>The input while no window is open.</summary>
    public static void Update()
    {
        Cursor.Wrap(ref MenuSubY, MenuButton.Count);
        if (AppData.GetInstance().IsPushSoftLabel(AppData.SOFT_SITE))
            OpenSite();

        if (Keys.CheckKeyPulse(Canvas.KEY_SOFT2))
            Close();
        else if (Keys.CheckKeyRepeat(Canvas.KEY_SELECT) || Keys.CheckKeyRepeat(Canvas.KEY_RIGHT))
            Press(MenuSubY);
    }

    /// <summary>Where the site key has no button, it does nothing either.</summary>
    public static void OpenSite()
    {
        if (GameDefines.isOpenSite)
            Canvas.OpenBrowser(GameDefines.URL_SITE);
    }

    private static void Close()
    {
        ModeMenu = 0;
        AppData.GetInstance().cmIcon_?.Shuffle();
    }

    private static void Press(int button)
    {
        MenuSubTime = 0;
        StatusY = MenuZenkaiY[button];
        MenuNew[button] = 0;
        ModeForm = Buttons[button].Window;
        if (button != MenuButton.Build)
            return;

        Close();
        BuildMenu.Open();
    }

    /// <summary>Draws at the corner of the view, and tells the host where a menu would drop down.</summary>
    public static void Draw(SubForm host, Graphics g)
    {
        host.TSubMenuX = 84;
        host.TSubMenuY = Top + Pitch * MenuSubY;

        g.PushOrigin(0, 0, false);
        using (Opening.Grow(g, Opening.Advance(ref MenuTime[0]), Left, Top))
        {
            DrawButtons(g);
            DrawLabels(g);
        }

        // Under any other window a click on a button would drop that window.
        if (ModeForm is WindowId.None or WindowId.SystemMenu or WindowId.ListsMenu or WindowId.CampusMenu or WindowId.ManageMenu)
            AddTouches(g);
        if (ModeForm == WindowId.None)
        {
            // Other languages fill the button to its edge.
            Cursor.DrawHand(g, Jp ? 73 : 81, 35 + Pitch * MenuSubY, 12, 2);
            MenuNotices.Draw(g);
        }

        g.PopOrigin();
    }

    private static void DrawButtons(Graphics g)
    {
        g.SetColor(83, 54, 13);
        g.DrawRect(Left - 1, Top - 1, 80, 158);
        g.SetColor(157, 101, 24);
        g.DrawRect(Left, Top, 78, 156);
        for (int i = 0; i < MenuButton.Count; i++)
        {
            int y = Top + Pitch * i;
            g.DrawScaledImage(imgMain, Left, y, 72, Pitch, 0, 10, 56, 20);
            g.DrawScaledImage(imgMain, 76, y, 7, Pitch, 67, 10, 6, 20);
        }

        g.DrawScaledImage(imgMain, Left, Top + Pitch * MenuSubY, 71, Pitch, 0, 30, 55, 20);
        g.DrawScaledImage(imgMain, 76, Top + Pitch * MenuSubY, 6, Pitch, 67, 30, 5, 20);
    }

    private static void DrawLabels(Graphics g)
    {
        for (int i = 0; i < MenuButton.Count; i++)
        {
            int y = Top + Pitch * i;
            g.DrawScaledImage(imgMain, 8, y + 3, 24, 20, 19 * i, 68, 19, 16);
            int colour = i == MenuSubY ? WindowColours.ChosenLabel : WindowColours.Label;
            g.Left(LabelFormat, LT(Buttons[i].Label), 45, y + 8, colour, LabelRoom);
            if (MenuNew[i] == 1)
                g.DrawImage(imgMain, 10, y + 13, 73, 157, 19, 10);
        }
    }

    /// <summary>A touch beside the buttons goes back.</summary>
    private static void AddTouches(Graphics g)
    {
        GameView.AddTouch(GameView.ID_KEYCLICK, Canvas.KEYID_SOFT2, TouchOption.Create(TouchOption.FLAG_MIN_PRIORITY));
        for (int i = 0; i < MenuButton.Count; i++)
            GameView.AddTouch(g, GameView.ID_MAINMENU, Left, Top + Pitch * i, 78, Pitch, GameView.VALUE_MAINMENU | i);
    }
}
