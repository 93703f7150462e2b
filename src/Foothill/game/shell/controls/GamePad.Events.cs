using form;
using main;

namespace surface;

/// <content>What the keys do.</content>
public partial class GamePad
{
    /// <summary>How long, in milliseconds, a key is held for its hidden meaning.</summary>
    private const int SupportTime = 5000, DeveloperTime = 1000;

    /// <summary>When the key went down; 0 while it is not pressed.</summary>
    private long webTouchBegin_, padTouchBegin_;

    public override void OnTouchEvent(TouchEvent evt)
    {
        TouchComponent c = evt.component;
        switch (c.id)
        {
            case ID_UP or ID_DOWN or ID_LEFT or ID_RIGHT or ID_SKIP or ID_DIALOG or ID_SLOW:
                HoldKey(evt.type, c);
                break;
            case ID_WEB:
                WatchSupportPress(evt.type, c);
                break;
            case ID_PAD_ON or ID_PAD_OFF:
                WatchDeveloperPress(evt.type, c);
                break;
            case ID_PAUSE when evt.type == TouchEvent.TYPE_DOWN:
                FormManager.GetInstance().SetPause(!FormManager.GetInstance().IsPause());
                effMan_.Clear();
                break;
        }

        if (evt.type != TouchEvent.TYPE_CLICK)
            return;
        Click(c);
        AddPressEffect(c);
    }

    private void HoldKey(int type, TouchComponent c)
    {
        bool isDeveloperKey = c.id is ID_SKIP or ID_DIALOG or ID_SLOW;
        if (type == TouchEvent.TYPE_DOWN
            || (type == TouchEvent.TYPE_ON && isDeveloperKey && !canvas_.CheckKeyState(c.value) && CheckFirstTouch(c.id)))
            canvas_.KeyDown(c.value, true);
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
            canvas_.KeyUp(c.value);
    }

    private void Click(TouchComponent c)
    {
        switch (c.id)
        {
            case ID_UP or ID_DOWN or ID_LEFT or ID_RIGHT or ID_SKIP or ID_DIALOG or ID_SLOW or ID_PAUSE:
                break;
            case ID_HITTEST:
                visibleTouchRange_ = !visibleTouchRange_;
                break;
            case ID_HIDE:
                hide_ = !hide_;
                break;
            case ID_OPTION:
                optionPage_ = (optionPage_ + 1) % optionPageMax_;
                break;
            case ID_LAYOUT:
                layoutMode_ = (layoutMode_ + 1) % 2;
                SetLayoutMode(layoutMode_);
                break;
            case ID_CAPTCHA:
                FormManager.GetInstance().Capture(GameView.GetInstance());
                break;
            case ID_PAD_ON or ID_PAD_OFF:
                ChoosePad(c.id == ID_PAD_ON ? MODE_FULL : MODE_PLAIN);
                break;
            default:
                canvas_.KeyClick(c.value);
                break;
        }
    }

    /// <summary>The choice is kept for the next start, if it can be.</summary>
    private void ChoosePad(int mode)
    {
        mode_ = mode;
        var data = AppData.GetInstance();
        data.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = mode;
        data.TrySaveSystem();
    }

    /// <summary>On the title screen, a long press on the way to the makers' site opens the support form.</summary>
    private void WatchSupportPress(int type, TouchComponent c)
    {
        long now = JSystem.CurrentTimeMillis();
        if (type == TouchEvent.TYPE_DOWN)
            webTouchBegin_ = now;
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
            webTouchBegin_ = 0;
        else if (type == TouchEvent.TYPE_ON && webTouchBegin_ != 0 && now - webTouchBegin_ > SupportTime
            && CheckFirstTouch(c.id) && FormManager.GetInstance().GetTopForm()?.GetId() == AppData.FORMID_TITLE)
        {
            webTouchBegin_ = 0;
            FormManager.GetInstance().Push(new SpForm());
        }
    }

    /// <summary>A long press shows or hides the developer's keys.</summary>
    private void WatchDeveloperPress(int type, TouchComponent c)
    {
        if (!Config.DEBUG || Config.PTW)
            return;

        long now = JSystem.CurrentTimeMillis();
        if (type == TouchEvent.TYPE_DOWN)
            padTouchBegin_ = now;
        else if (type == TouchEvent.TYPE_LOST)
            padTouchBegin_ = 0;
        else if (type == TouchEvent.TYPE_ON && padTouchBegin_ != 0 && now - padTouchBegin_ > DeveloperTime
            && CheckFirstTouch(c.id))
        {
            padTouchBegin_ = 0;
            hideDebugButton_ = !hideDebugButton_;
            ClearTouchComponent();
        }
    }

    private void AddPressEffect(TouchComponent c)
    {
        int lit = COMPONENTS[c.id][C_TEX_ON];
        if (c.paintX == TouchComponent.PAINT_NONE || c.id is ID_PAD_ON or ID_PAD_OFF
            || Sheets.GetButtonPicture(lit) is not { } picture)
            return;
        effMan_.AddEffect(this, TouchEffect.ID_BUTTON, c.paintX + TEXTURES[lit][PartSheets.T_X],
            c.paintY + TEXTURES[lit][PartSheets.T_Y], c, picture);
    }
}
