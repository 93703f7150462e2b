using surface;

namespace form;

/// <content>Touches: the values of the open window, the tabs of the build menu, and the small map, which places the pointer on
/// the campus.</content>
public partial class SubForm
{
    private const int BuildTabs = 3;

    /// <summary>The small map shows the campus at a seventh of its size.</summary>
    private const int MapScale = 7;

    /// <summary>Pixels in a step from which on a touch is a drag.</summary>
    private const int DragStart = 2;

    /// <summary>The touch began on the part of the map that is in view.</summary>
    private bool touchBuildDrag_;

    private bool isDragging_;

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_KEY           => 0,
        GameView.VALUE_SELECT        => select_,
        GameView.VALUE_SCROLL        => scrollValue_,
        GameView.VALUE_BUILDCATEGORY => GameForm.FormX,
        GameView.VALUE_MAINMENU      => GameForm.MenuSubY,
        GameView.VALUE_YESNOX        => GameForm.YesNoX,
        GameView.VALUE_EVENTYESNO    => GameForm.EventYesNo,
        GameView.VALUE_STATUSX       => GameForm.StatusX,
        GameView.VALUE_CM1           => cm_ ? 1 : 0,
        GameView.VALUE_CM2           => cm2_ ? 1 : 0,
        _                            => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (KindOf(type))
        {
            case GameView.VALUE_KEY:
                canvas_.KeyClick(1 << (value & 31));
                break;
            case GameView.VALUE_SELECT:
                select_ = value;
                if (type_ != TYPE_DIALOG)
                    ShowSelection();
                break;
            case GameView.VALUE_SCROLL:
                scrollValue_ = value;
                ShowSelection();
                break;
            case GameView.VALUE_BUILDCATEGORY:
                GameForm.FormX = value;
                break;
            case GameView.VALUE_MAINMENU:
                GameForm.MenuSubY = value;
                GameForm.MenuSubTime = 0;
                GameForm.ModeForm = 0;
                break;
            case GameView.VALUE_YESNOX:
                GameForm.YesNoX = value;
                break;
            case GameView.VALUE_EVENTYESNO:
                GameForm.EventYesNo = value;
                break;
            case GameView.VALUE_STATUSX:
                GameForm.StatusX = value;
                break;
            case GameView.VALUE_CM1:
                cm_ = value != 0;
                break;
            case GameView.VALUE_CM2:
                cm2_ = value != 0;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        TouchComponent c = e.component;
        if (c.id == GameView.ID_CAMERA)
        {
            OnTouchCamera(e.type, 0, e);
            return false;
        }

        if (GameForm.ModeForm != WindowId.Build)
            return true;
        if (c.id == GameView.ID_ARROW && e.type == TouchEvent.TYPE_CLICK)
        {
            bool isLeft = c.value == Canvas.KEYID_LEFT;
            view_.AddEffect(TouchEffect.ID_BUTTON, c.paintX, c.paintY,
                isLeft ? GameView.TEX_LEFT_ARW_L : GameView.TEX_RIGHT_ARW_L, c).vx_ = isLeft ? -10 : 10;
            MoveTab(isLeft ? -1 : 1);
            return false;
        }

        if (c.id != GameView.ID_DLGSEL || KindOf(c.value) != GameView.VALUE_BUILDCATEGORY)
            return true;
        int step = (c.value & 0xffff) - GameForm.FormX;
        if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER && step != 0)
            MoveTab(step);
        return false;
    }

    /// <summary>A touch on the small map moves the pointer there; a click on the part in view builds.</summary>
    public void OnTouchCamera(int type, int v, TouchEvent e)
    {
        int width = view_.GetGameWidth(), height = view_.GetGameHeight();
        int left = width / 2 + 2 * GameForm.MapMaxY - 2 * GameForm.MapMaxX - 2 + GameForm.CameraX / MapScale;
        int top = GameForm.CameraY / MapScale + height / 2 - 60;
        bool isInView = MorivMath.CheckHitPointRect(e.x, e.y, left, top, width / MapScale, height / MapScale);
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                isDragging_ = false;
                touchBuildDrag_ = isInView;
                break;
            case TouchEvent.TYPE_UP:
                touchBuildDrag_ = isDragging_ = false;
                break;
            case TouchEvent.TYPE_CLICK when !isDragging_:
                if (isInView)
                    canvas_.KeyClick(Canvas.KEY_SELECT);
                else
                    MovePointer(e, width, height);
                break;
            case TouchEvent.TYPE_GRID_DRAG when touchBuildDrag_:
                isDragging_ |= Math.Abs(e.dx) >= DragStart || Math.Abs(e.dy) >= DragStart;
                if (isDragging_ && (e.dx != 0 || e.dy != 0))
                    MovePointer(e, width, height);
                break;
        }
    }

    private static void MovePointer(TouchEvent e, int width, int height)
    {
        GameForm.PointerX = (e.x - width / 2 + 2 * GameForm.MapMaxX - 2 * GameForm.MapMaxY) * MapScale + 14;
        GameForm.PointerY = (e.y - height / 2) * MapScale + 420;
    }

    /// <summary>Windows keep their cursor as a row on the page; the build menu has two columns.</summary>
    private void ShowSelection()
    {
        if (GameForm.ModeForm == WindowId.Build)
        {
            int place = select_ - 2 * scrollValue_;
            GameForm.FormY = 1;
            GameForm.StatusX = place % 2;
            GameForm.StatusY = place / 2;
            GameForm.FormPageNow = scrollValue_;
        }
        else
        {
            GameForm.StatusY = select_ - scrollValue_;
            GameForm.FormY = scrollValue_;
        }
    }

    private void MoveTab(int step)
    {
        GameForm.FormX = (GameForm.FormX + step + BuildTabs) % BuildTabs;
        GameForm.StatusX = GameForm.StatusY = GameForm.FormPageNow = scrollValue_ = select_ = 0;
        if (view_.GetComponent(GameView.ID_DLGSEL, GameView.VALUE_BUILDCATEGORY | GameForm.FormX) is { } tab)
            view_.AddEffect(TouchEffect.ID_BUILDTAB, tab.paintX, tab.paintY, -1, tab);
    }
}
