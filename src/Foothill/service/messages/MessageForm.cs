using Engine.Scenes;
using form;
using main;
using surface;

namespace message;

/// <summary>Puts the message scene on the screen for as long as it is open: it draws the active panel in the game's windows, and
/// turns keys and touches into presses of the scene's buttons.</summary>
public class MessageForm() : MyFormBase(FORMID_MESSAGES)
{
    public const int FORMID_MESSAGES = 911;

    private const int RowsShown = 5, RowHeight = 28;
    private const int WindowWidth = 216;

    /// <summary>In half-width characters; more would be too small to read.</summary>
    private const int LongestTitle = 40;

    private MessageScene scene_ = null!;
    private int select_, scroll_;

    /// <summary>The scene's objects, from <see cref="Init"/> on.</summary>
    public MessageScene Scene => scene_;

    private int Count => scene_.Entries.Children.Count;

    public override string ToString() => "MessageForm";

    public override bool CheckMainWindow() => false;

    public override bool Init()
    {
        base.Init();
        scene_ = new MessageScene();
        SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_MODORU);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (scene_.List.Active)
            MoveCursor();
        if (Cursor.Select())
        {
            Press();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
        {
            if (scene_.Launcher.Active)
                return Pop();
            scene_.Controller.CloseView();
        }

        formMan_.DrawAllForms();
        return true;
    }

    public override bool Finish()
    {
        scene_?.Root.DestroyNow();
        return true;
    }

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_SELECT => select_,
        GameView.VALUE_SCROLL => scroll_,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (KindOf(type))
        {
            case GameView.VALUE_SELECT: select_ = value; break;
            case GameView.VALUE_SCROLL: scroll_ = value; break;
            default: base.SetTouchValue(type, value); break;
        }
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        if (scene_.List.Active)
            DrawList(g);
        else if (scene_.Detail.Active)
            DrawDetail(g);
        else
            DrawLauncher(g);
        g.SetOrigin(0, 0);
    }

    private void MoveCursor()
    {
        Cursor.Wrap(ref select_, Count);
        select_ = Math.Clamp(select_, 0, Math.Max(Count - 1, 0));
        scroll_ = Math.Min(Math.Clamp(scroll_, select_ - RowsShown + 1, select_), Math.Max(Count - RowsShown, 0));
    }

    private void Press()
    {
        if (scene_.Launcher.Active)
            scene_.OpenButton.Click();
        else if (scene_.Detail.Active)
            scene_.Controller.CloseView();
        else if (select_ < Count)
            ButtonOf(select_).Get<ButtonControl>()!.Click();
    }

    private SceneObject ButtonOf(int row) => scene_.Entries.Children[row].Find("Button")!;

    /// <summary>The inner box of a window.</summary>
    private (int Left, int Top, int Width) DrawPanel(Graphics g, int height)
    {
        int[] window = DrawWindow(g, WindowWidth, height, MorivText.LT("お知らせ一覧"), 5, 4, 7, WNDFLAG_BOX);
        return (window[WNDRET_BOX_LEFT], window[WNDRET_BOX_TOP], window[WNDRET_BOX_WIDTH]);
    }

    private void DrawLauncher(Graphics g)
    {
        (int left, int top, int width) = DrawPanel(g, 66);
        Cursor.DrawBar(g, left + 4, top + 9, width - 8, 20);
        g.Centre(scene_.OpenCaption.Text + Language.NAME_MARK, 120, top + 13, WindowColours.Dark, width - 14);
        GameView.AddTouch(g, GameView.ID_DLGCMD, left + 4, top + 9, width - 8, 20);
    }

    private void DrawList(Graphics g)
    {
        (int left, int top, int width) = DrawPanel(g, RowsShown * RowHeight + 34);
        if (Count == 0)
            g.Centre("お知らせはありません", 120, top + 66, WindowColours.Vacant, width - 8);
        for (int row = scroll_; row < Math.Min(scroll_ + RowsShown, Count); row++)
            DrawEntry(g, row, left + 3, top + 4 + (row - scroll_) * RowHeight, width - 15);
        if (Count > RowsShown)
        {
            GameView.AddTouch(g, GameView.ID_VSCROLLBAR, left + width - 9, top + 4, 4, RowsShown * RowHeight,
                GameView.VALUE_SCROLL, TouchOption.Create([Count, RowsShown, GameView.VALUE_SELECT]));
        }
    }

    private void DrawEntry(Graphics g, int row, int x, int y, int width)
    {
        SceneObject button = ButtonOf(row);
        if (row == select_)
            Cursor.DrawBar(g, x, y, width, RowHeight - 1);
        g.Left(Foreign(button.Find("Title")!.Get<TextControl>()!.Text), x + 3, y + 2, WindowColours.Dark, width - 6);
        g.PushFont(9);
        g.Left(button.Find("Date")!.Get<TextControl>()!.Text, x + 3, y + 16, WindowColours.Vacant);
        if (button.Find("Read")!.Active)
            g.Right("未読", x + width - 3, y + 16, WindowColours.Red);
        g.PopFont();
        GameView.AddTouch(g, GameView.ID_SLIST, x, y, width, RowHeight, Tv(GameView.VALUE_SELECT, row));
    }

    private void DrawDetail(Graphics g)
    {
        (_, int top, int width) = DrawPanel(g, 86);
        g.Centre(Foreign(scene_.Controller.CurrentMessage?.Title), 120, top + 12, WindowColours.Dark, width - 8);
        if (scene_.Page.IsOpen)
            g.Centre("ブラウザで開きました", 120, top + 34, WindowColours.Blue, width - 8);
        else
            g.Centre("このページは開けません", 120, top + 34, WindowColours.Red, width - 8);
        Cursor.AddAnywhere();
    }

    private static string Foreign(string? title) => ForeignText.Plain(title, LongestTitle);
}
