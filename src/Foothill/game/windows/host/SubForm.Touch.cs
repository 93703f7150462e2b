using surface;

namespace form;

/// <content>Touches: they set the cursor values of the open window, and click keys.</content>
public partial class SubForm
{
    /// <summary>The touch began on the frame of the view in the small map; it has moved since.</summary>
    internal bool touchBuildDrag_, isDragging_;

    /// <summary>Where that touch began, and the campus pointer then.</summary>
    internal (int X, int Y) touchStart_, pointerStart_;

    public override int GetTouchValue(int type, int index) => KindOf(type) switch
    {
        GameView.VALUE_KEY => 0,
        GameView.VALUE_SELECT => select_,
        GameView.VALUE_SCROLL => scrollValue_,
        GameView.VALUE_BUILDCATEGORY => GameForm.FormX,
        GameView.VALUE_MAINMENU => GameForm.MenuSubY,
        GameView.VALUE_YESNOX => GameForm.YesNoX,
        GameView.VALUE_EVENTYESNO => GameForm.EventYesNo,
        GameView.VALUE_STATUSX => GameForm.StatusX,
        GameView.VALUE_CM1 => cm_ ? 1 : 0,
        GameView.VALUE_CM2 => cm2_ ? 1 : 0,
        _ => base.GetTouchValue(type, index),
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

    public override bool OnTouchEvent(TouchEvent e) =>
        type_ != TYPE_DEFAULT || WindowTable.Current is not { } window || window.OnTouch(this, e);

    public void OnTouchCamera(int type, int v, TouchEvent e) => MapWindow.Touch(this, type, e);

    private void ShowSelection()
    {
        if (WindowTable.Current is { } window)
            window.FollowSelection(this);
        else
            ScrollList.Follow(this);
    }
}
