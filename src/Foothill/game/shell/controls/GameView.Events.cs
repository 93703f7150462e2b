using form;

namespace surface;

/// <content>Dispatch: what a touch on an area does. Areas hold a touch value for the top form, or the number of a key.</content>
public partial class GameView
{
    /// <summary>Speed at which a touched arrow drifts off.</summary>
    private const int ArrowSpeed = 10;

    // Touch values.

    /// <summary>The top form, which holds the values.</summary>
    public TouchValueAccessor GetTouchValueAccessor() => formMan_.GetTopForm()!;

    public int Get(int type) => Get(GetTouchValueAccessor(), type);

    public int Get(TouchValueAccessor va, int type) => va.GetTouchValue(type & ~0xffff, 0);

    public void Set(int type, int value, TouchComponent c) => Set(GetTouchValueAccessor(), type, value, c);

    /// <summary>Sets a value, then those that the area sets with it. A type without a kind sets only the latter.</summary>
    public void Set(TouchValueAccessor va, int type, int value, TouchComponent c)
    {
        if ((uint)type > 0xffff)
            va.SetTouchValue(type & ~0xffff, value);
        if (c.option?.extendValues is not { } extended)
            return;
        foreach (int combined in extended)
            va.SetTouchValue(combined & ~0xffff, (short)combined);
    }

    /// <summary>Sets kind and value from one number.</summary>
    public void Set(int value, TouchComponent c) => Set(GetTouchValueAccessor(), value, c);

    public void Set(TouchValueAccessor va, int value, TouchComponent c) => Set(va, value, (short)value, c);

    /// <summary>A kind, given as its constant or as its number alone, and a value in one number.</summary>
    public static int Join(int type, int v) =>
        (type is < short.MinValue or > short.MaxValue ? type >> 16 : type) << 16 | (v & 0xffff);

    /// <summary>The key that the area stands for, when it names one of its own.</summary>
    public static int GetKey(TouchComponent c, int defaultKey) =>
        c.option?.keys is { Length: > 0 } keys ? keys[0] : defaultKey;

    /// <summary>Starts an effect at a place of this surface, with one of its pictures or, with -1, without.</summary>
    public TouchEffect AddEffect(int id, int x, int y, int imgId, TouchComponent? c)
    {
        if (imgId == -1)
            return effMan_.AddEffect(this, id, x, y, c);
        int[] part = TEXTURES[imgId];
        return effMan_.AddEffect(this, id, x + part[PartSheets.T_X] * PartScale, y + part[PartSheets.T_Y] * PartScale, c,
            Sheets.GetButtonPicture(imgId));
    }

    // Events.

    public override void OnTouchEvent(TouchEvent e)
    {
        // A list that is dragged has the whole touch; what was held before still hears its end.
        if (isRowDrag_ && e.type is not (TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL))
            return;
        if (formMan_.GetTopForm() is not { } top || (top is MyFormBase form && !form.OnTouchEvent(e)))
            return;

        TouchComponent c = e.component;
        switch (c.id)
        {
            case ID_TITLEMENU:
                OnTitleMenu(e.type, c);
                break;
            case ID_DLGPAGE or ID_ARROW:
                OnPageArrow(e.type, c);
                break;
            case ID_DLGCMD or ID_SUBMENU:
                OnRow(e.type, c);
                break;
            case ID_DLGSEL:
                OnMarkableRow(e.type, c);
                break;
            case ID_LIST or ID_SLIST:
                OnListRow(e.type, c);
                break;
            case ID_KEYCLICK or ID_PLUS or ID_MINUS or ID_KEYPRESS or ID_KEYDOWN or ID_KEYUP:
                OnKeyArea(e.type, c);
                break;
            case ID_MAINMENU:
                OnMainMenu(e.type, c);
                break;
            case ID_VSCROLLBAR or ID_VSCROLLBAR2 or ID_VSCROLLBAR3:
                OnScrollBar(e, c);
                break;
            case ID_VSCROLLBTN:
                OnTrack(e.type, c);
                break;
            case ID_UNMARKER:
                OnUnmarker(e.type);
                break;
            case ID_TRACKBAR:
                OnSlider(e, c);
                break;
            case ID_OVER when e.type == TouchEvent.TYPE_ON:
            case ID_NO when e.type == TouchEvent.TYPE_ENTER:
                Set(c.value, c);
                break;
            case ID_ARROWPRESS or ID_ARROWPRESS_L or ID_ARROWPRESS_R:
                OnHeldArrow(e.type, c);
                break;
            case ID_NEXT or ID_PREV:
                OnNextOrPrevious(e.type, c);
                break;
        }
    }

    private static bool HasKind(int value) => (value & ~0xffff) != 0;

    private static int KeyOf(TouchComponent c, int value) => GetKey(c, 1 << (value & 31));

    /// <summary>A key area without a value means the select key.</summary>
    private static int ValueOrSelect(TouchComponent c) => c.value == 0 ? Canvas.KEYID_SELECT : c.value;

    private void OnTitleMenu(int type, TouchComponent c)
    {
        if (type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(GetKey(c, Canvas.KEY_SELECT));
        else if (type == TouchEvent.TYPE_ENTER)
            Set(VALUE_SELMENU, c.value, c);
    }

    private void OnPageArrow(int type, TouchComponent c)
    {
        if (type == TouchEvent.TYPE_DOWN)
        {
            canvas_.KeyDown(KeyOf(c, c.value), true);
            AddArrowEffect(c, c.paintFrame == 3, c.value == Canvas.KEYID_LEFT);
        }
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL)
        {
            canvas_.KeyUp(KeyOf(c, c.value));
        }
    }

    private void AddArrowEffect(TouchComponent c, bool isLeftPicture, bool toLeft) =>
        AddEffect(TouchEffect.ID_BUTTON, c.paintX, c.paintY, isLeftPicture ? TEX_LEFT_ARW_L : TEX_RIGHT_ARW_L, c).vx_ =
            toLeft ? -ArrowSpeed : ArrowSpeed;

    private void OnRow(int type, TouchComponent c)
    {
        if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return;
        Set(c.value, c);
        if (type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(GetKey(c, Canvas.KEY_SELECT));
    }

    /// <summary>With a marker, the first tap marks the row and the second one chooses it.</summary>
    private void OnMarkableRow(int type, TouchComponent c)
    {
        if (type == TouchEvent.TYPE_UP && c.Check(TouchOption.FLAG_MARKER) && !CheckMarker(c.GetKey()))
        {
            Set(c.value, c);
            markComponentKey_ = c.GetKey();
        }
        else
        {
            OnRow(type, c);
        }
    }

    private void OnKeyArea(int type, TouchComponent c)
    {
        int value = ValueOrSelect(c);
        int trigger = c.id switch
        {
            ID_KEYPRESS or ID_KEYDOWN => TouchEvent.TYPE_DOWN,
            ID_KEYUP                  => TouchEvent.TYPE_UP,
            _                         => TouchEvent.TYPE_CLICK,
        };
        if (type == trigger)
        {
            if (HasKind(value))
                Set(value, c);
            else if (trigger == TouchEvent.TYPE_CLICK)
                canvas_.KeyClick(KeyOf(c, value));
            else
                canvas_.KeyDown(KeyOf(c, value), c.id != ID_KEYPRESS);
        }
        else if (c.id == ID_KEYPRESS && type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL && !HasKind(value))
        {
            canvas_.KeyUp(KeyOf(c, value));
        }
    }

    /// <summary>While a sub-menu is open, another button first closes it.</summary>
    private void OnMainMenu(int type, TouchComponent c)
    {
        if (type is not (TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER))
            return;

        if (GetComponentId(ID_SUBMENU) is null)
        {
            Set(c.value, c);
            if (type == TouchEvent.TYPE_UP)
                canvas_.KeyClick(Canvas.KEY_SELECT);
        }
        else if (Get(c.value) != (c.value & 0xffff))
        {
            canvas_.KeyClick(Canvas.KEY_LEFT);
            Set(c.value, c);
        }
    }

    private void OnHeldArrow(int type, TouchComponent c)
    {
        int value = ValueOrSelect(c);
        int key = !HasKind(value) ? KeyOf(c, value) : c.id switch
        {
            ID_ARROWPRESS_L => GetKey(c, Canvas.KEY_LEFT),
            ID_ARROWPRESS_R => GetKey(c, Canvas.KEY_RIGHT),
            _               => 0,
        };
        switch (type)
        {
            case TouchEvent.TYPE_DOWN:
                if (HasKind(value))
                    Set(value, c);
                if (key != 0)
                    canvas_.KeyDown(key, true);
                break;
            case TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL:
                if (key != 0)
                    canvas_.KeyUp(key);
                break;
            case TouchEvent.TYPE_CLICK:
                AddArrowEffect(c, c.paintFrame is 0 or 3, value == Canvas.KEYID_LEFT || c.id == ID_ARROWPRESS_L);
                break;
        }
    }

    private void OnNextOrPrevious(int type, TouchComponent c)
    {
        int value = ValueOrSelect(c);
        if (type == TouchEvent.TYPE_ON)
        {
            if (HasKind(value))
                Set(value, c);
            else
                canvas_.KeyDown(1 << (value & 31), true);
        }
        else if (type is TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL && !HasKind(value))
        {
            canvas_.KeyUp(1 << (value & 31));
        }
    }
}
