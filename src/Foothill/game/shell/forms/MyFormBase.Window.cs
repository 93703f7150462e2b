using main;

namespace form;

/// <content>The standard window, and where things lie in it.</content>
public abstract partial class MyFormBase
{
    /// <summary>Height of the title bar.</summary>
    public const int TITLE_HEIGHT = 16;

    // What to draw besides the frame.
    public const int WNDFLAG_LEFT_ARW  = 1;
    public const int WNDFLAG_RIGHT_ARW = 2;
    public const int WNDFLAG_BOX       = 4;

    // Places in the metrics. Widths and heights count both edges.
    public const int WNDRET_TOP        = 0;  // first line below the title bar
    public const int WNDRET_RIGHT      = 1;
    public const int WNDRET_BOTTOM     = 2;
    public const int WNDRET_LEFT       = 3;
    public const int WNDRET_WIDTH      = 4;
    public const int WNDRET_HEIGHT     = 5;
    public const int WNDRET_BOX_TOP    = 6;  // the inner box
    public const int WNDRET_BOX_RIGHT  = 7;
    public const int WNDRET_BOX_BOTTOM = 8;
    public const int WNDRET_BOX_LEFT   = 9;
    public const int WNDRET_BOX_WIDTH  = 10;
    public const int WNDRET_BOX_HEIGHT = 11;
    public const int WNDRET_BOX_END    = 12;

    private const int LayoutSize = 240;

    private int[]? drawWindow_tmp;

    public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace,
        int flag) => DrawWindow(g, width, height, title, sideSpace, topSpace, bottomSpace, flag, 0, -1);

    /// <summary>Draws a window in the middle of the layout and returns its metrics, in an array that the form's next window
    /// overwrites. With pages, their number stands in the title, and from two on the arrows beside it.</summary>
    public int[] DrawWindow(Graphics g, int width, int height, string title, int sideSpace, int topSpace, int bottomSpace,
        int flag, int page, int pageMax)
    {
        if (pageMax >= 1)
            title = $"{title} {page + 1}/{pageMax}";
        if (pageMax >= 2)
            flag |= WNDFLAG_LEFT_ARW | WNDFLAG_RIGHT_ARW;

        apdat_.DrawWindow(g, width + 2, height, 0, title);
        if (Active())
            DrawPageArrows(g, width, height, flag);

        int[] m = Measure(width, height, sideSpace, topSpace, bottomSpace);
        if (Check(flag, WNDFLAG_BOX))
            apdat_.DrawBox(g, m[WNDRET_BOX_LEFT], m[WNDRET_BOX_TOP], m[WNDRET_BOX_RIGHT], m[WNDRET_BOX_BOTTOM]);
        return m;
    }

    public static bool Check(int flag, int bit) => (flag & bit) != 0;

    /// <summary>The arrows step outward three times and jump back.</summary>
    private void DrawPageArrows(Graphics g, int width, int height, int flag)
    {
        int y = 8 + (LayoutSize - height) / 2;
        int step = draw_ % 20 / 5;
        if (Check(flag, WNDFLAG_LEFT_ARW))
            apdat_.resCom_!.DrawSeb(g, 135 - width / 2 - step, y, AppData.RESCOM_SEB_BARW, 3);
        if (Check(flag, WNDFLAG_RIGHT_ARW))
            apdat_.resCom_!.DrawSeb(g, 100 + width / 2 + step, y, AppData.RESCOM_SEB_BARW, 1);
    }

    private int[] Measure(int width, int height, int sideSpace, int topSpace, int bottomSpace)
    {
        int[] m = drawWindow_tmp ??= new int[WNDRET_BOX_END];
        m[WNDRET_TOP] = TITLE_HEIGHT - height / 2 + LayoutSize / 2;
        m[WNDRET_LEFT] = LayoutSize / 2 - width / 2;
        m[WNDRET_RIGHT] = m[WNDRET_LEFT] + width;
        m[WNDRET_BOTTOM] = m[WNDRET_TOP] + height - TITLE_HEIGHT;
        m[WNDRET_WIDTH] = m[WNDRET_RIGHT] - m[WNDRET_LEFT] + 1;
        m[WNDRET_HEIGHT] = m[WNDRET_BOTTOM] - m[WNDRET_TOP] + 1;
        m[WNDRET_BOX_TOP] = m[WNDRET_TOP] + topSpace;
        m[WNDRET_BOX_RIGHT] = m[WNDRET_RIGHT] - sideSpace;
        m[WNDRET_BOX_BOTTOM] = m[WNDRET_BOTTOM] - bottomSpace;
        m[WNDRET_BOX_LEFT] = m[WNDRET_LEFT] + sideSpace;
        m[WNDRET_BOX_WIDTH] = m[WNDRET_BOX_RIGHT] - m[WNDRET_BOX_LEFT] + 1;
        m[WNDRET_BOX_HEIGHT] = m[WNDRET_BOX_BOTTOM] - m[WNDRET_BOX_TOP] + 1;
        return m;
    }
}
