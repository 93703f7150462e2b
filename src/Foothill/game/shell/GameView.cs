/*
 * Draws the game's forms into the view's own rectangle, at the view's scale. Draw sets up the
 * clipping and scale, hands over to FormManager and then resets both. Touches are ignored here.
 */
using form;

namespace surface;

/// <summary>The surface on which the forms draw.</summary>
[Pending("touch areas")]
public class GameView : SurfaceBase
{
    public const int ID_TITLEMENU = 0, ID_DLGPAGE = 1, ID_DLGSEL = 3, ID_KEYCLICK = 4;
    /// <summary>
    /// The low 16 bits of each of these values are clear.
    /// </summary>
    public const int VALUE_KEY = 0x10000, VALUE_SELECT = 0x20000, VALUE_SELMENU = 0x30000, VALUE_QUALITY = 0x60000,
        VALUE_GAMESPEED = 0x70000, VALUE_BGM_VOLUME = 0x80000, VALUE_SE_VOLUME = 0x90000, VALUE_CURRENCY = 0xa0000,
        VALUE_ORIENTATION = 0xb0000, VALUE_NO = 0x100000, VALUE_CM1 = 0x180000;

    /// <summary>
    /// Both overloads return null, so callers have to cope without a touch component.
    /// </summary>
    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, int w, int h, int value) => null;

    public static TouchComponent? AddTouch(Graphics g, int id, int x, int y, Seb seb, int frame, int value) => null;

    public override void Draw(Graphics g)
    {
        g.SetRenderRect(GetX(), GetY(), GetWidth(), GetHeight());
        g.Scale(GetScaleRatio());
        FormManager.GetInstance().Draw(g);
        // Back to 100 percent, so that whatever is drawn next with the same Graphics is not scaled
        // by this view's ratio.
        g.Scale(100);
        g.ClearRenderRect();
    }

    public override bool IsGameSurface() => true;

    public override void OnTouchEvent(TouchEvent evt)
    {
    }

    public override void RotateClear()
    {
    }
}
