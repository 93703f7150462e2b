using main;
using surface;

namespace form;

/// <summary>What the screens of friends and schools have in common: the pointing finger and the buttons.</summary>
internal static class ServiceParts
{
    private const int ButtonHeight = 16;

    public static void MoveFingers()
    {
        Seb[] animations = AppData.GetInstance().resCom_!.seb;
        animations[AppData.RESCOM_SEB_FINGER_L].Frame();
        animations[AppData.RESCOM_SEB_FINGER_R].Frame();
    }

    /// <summary>The finger points left, at this place.</summary>
    public static void DrawFinger(Graphics g, int x, int y) =>
        AppData.GetInstance().resCom_!.DrawSeb(g, x, y, AppData.RESCOM_SEB_FINGER_L);

    /// <summary>A button around <paramref name="centre"/>. A click sets its touch value and selects.</summary>
    /// <param name="alsoSets">A second touch value, or 0.</param>
    public static void DrawButton(Graphics g, string japanese, int centre, int top, int width, int value, bool hasCursor,
        int alsoSets = 0)
    {
        int left = centre - width / 2;
        Woodwork.DrawKey(g, hasCursor ? 0xFFE048 : 0xF8EADA, left, top, width, ButtonHeight);
        g.Centre(MorivText.LT(japanese), centre, top + 2, Graphics.GetColorOfRGB(30, 30, 30), width - 8);
        TouchOption option = TouchOption.Create().Margin(4, 4, 2, 4);
        GameView.AddTouch(g, GameView.ID_DLGSEL, left, top, width, ButtonHeight, value,
            alsoSets == 0 ? option : option.ExtendValues(alsoSets));
        if (hasCursor)
            DrawFinger(g, left + width - 2, top + ButtonHeight / 2);
    }
}
