namespace moriv.vanta.surface;

/// <summary>Owner of the screen's touch surfaces. It draws them in order and dispatches a touch over the areas of all
/// of them together: the highest priority first, then the surface drawn later, then the area registered later.</summary>
public abstract partial class SurfaceManagerBase
{
    private static bool autoGLRender_;
    private static bool autoGLRenderClipEnable_;
    private static SurfaceBase? currentSurface_;

    /// <summary>In drawing order: the first is the lowest.</summary>
    private readonly Vector<SurfaceBase> surfaceList_ = new();

    private readonly int[] getBoundingRect_tmp = new int[4];

    /// <summary>The areas of all surfaces during a dispatch; grows to the largest number seen.</summary>
    private TouchComponent[] components_ = [];

    /// <summary>The surface being drawn; null between drawings.</summary>
    public static SurfaceBase? CurrentSurface => currentSurface_;

    /// <summary>Places and sizes the surfaces for the screen as it is now; called before each drawing.</summary>
    public abstract void AdjustSurfaceLayout();

    public Vector<SurfaceBase> GetSurfaceList() => surfaceList_;

    /// <summary>Whether each surface is drawn as one batch.</summary>
    public static void SetAutoGLRender(bool use, bool clipEnable)
    {
        autoGLRender_ = use;
        autoGLRenderClipEnable_ = clipEnable;
    }

    public static bool IsAutoGLRender() => autoGLRender_;

    // Drawing.

    public void ClearTouchComponent()
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).ClearTouchComponent();
    }

    public void BeginTouchRegist(Graphics g)
    {
        TouchOption.UnlockAll();
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).BeginTouchRegist(g);
    }

    public void EndTouchRegist(Graphics g)
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).EndTouchRegist(g);
    }

    public virtual void Draw(Graphics g)
    {
        for (int i = 0; i < surfaceList_.Size(); i++)
            DrawSurface(g, surfaceList_.ElementAt(i));
        DrawPaintRects(g);
    }

    /// <summary>Shows the developer where the touch areas are.</summary>
    public virtual void DrawComponents(Graphics g)
    {
        // A surface leaves its own scale behind; the areas are shown in screen pixels.
        g.ResetRender();
        for (int i = 0; i < surfaceList_.Size(); i++)
        {
            SurfaceBase surface = surfaceList_.ElementAt(i);
            for (int j = surface.GetComponentLength() - 1; j >= 0; j--)
                DrawComponent(g, surface, surface.GetComponent(j));
        }
    }

    // Dispatch.

    /// <summary>Dispatches what the surfaces received since the last call over the areas of the last drawing.</summary>
    public void DoEvents()
    {
        for (int i = 0; i < surfaceList_.Size(); i++)
            surfaceList_.ElementAt(i).DoBegin();

        int count = CollectComponents();
        for (int i = count - 1; i >= 0; i--)
        {
            if (components_[i].surface_!.DoEvent(components_[i]))
                break;
        }

        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).DoEnd();

        EditPaintRects();
    }

    // Keys.

    public void OnKeyDown(int key)
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).OnKeyDown(key);
    }

    public void OnKeyUp(int key)
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).OnKeyUp(key);
    }

    public void OnKeyDown(int keyCode, KeyEvent evt)
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).OnKeyDown(keyCode, evt);
    }

    public void OnKeyUp(int keyCode, KeyEvent evt)
    {
        for (int i = surfaceList_.Size() - 1; i >= 0; i--)
            surfaceList_.ElementAt(i).OnKeyUp(keyCode, evt);
    }

    // Screen.

    /// <summary>Left, top, width and height of all surfaces together; the result array is shared.</summary>
    public int[] GetBoundingRect()
    {
        Array.Clear(getBoundingRect_tmp);
        if (surfaceList_.IsEmpty())
            return getBoundingRect_tmp;

        int left = int.MaxValue, top = int.MaxValue, right = int.MinValue, bottom = int.MinValue;
        for (int i = 0; i < surfaceList_.Size(); i++)
        {
            SurfaceBase surface = surfaceList_.ElementAt(i);
            left = Math.Min(left, surface.GetX());
            top = Math.Min(top, surface.GetY());
            right = Math.Max(right, surface.GetX() + surface.GetWidth());
            bottom = Math.Max(bottom, surface.GetY() + surface.GetHeight());
        }

        getBoundingRect_tmp[0] = left;
        getBoundingRect_tmp[1] = top;
        getBoundingRect_tmp[2] = right - left;
        getBoundingRect_tmp[3] = bottom - top;
        return getBoundingRect_tmp;
    }

    // The window system turns the screen by itself, so the calls around a rotation have nothing to do.

    public void CheckScreenRotation()
    {
    }

    public void CheckScreenRotation(bool skip)
    {
    }

    public void DisposeRotatingBuffer()
    {
    }

    public bool CheckRotatingBuffer() => false;

    public bool IsRotating() => false;

    public bool CheckNativeRotation() => true;

    private static void DrawSurface(Graphics g, SurfaceBase surface)
    {
        g.ResetRender();
        bool batched = autoGLRender_;
        if (batched)
            g.BeginGLRender(autoGLRenderClipEnable_);
        currentSurface_ = surface;
        try
        {
            surface.OnDraw(g);
        }
        finally
        {
            currentSurface_ = null;
            if (batched)
                g.EndGLRender(false);
        }
    }

    private static void DrawComponent(Graphics g, SurfaceBase surface, TouchComponent component)
    {
        double scale = surface.GetScaleRatio() / 100.0;
        int x = surface.GetX() + (int)(scale * component.x);
        int y = surface.GetY() + (int)(scale * component.y);
        int width = (int)(scale * component.width);
        int height = (int)(scale * component.height);
        g.SetColor(0, 255, 255);
        g.SetRenderMode(1, 32, 223);
        g.FillRect(x, y, width, height);
        g.SetRenderMode(0, 255, 0);
        g.SetColor(255, 0, 0);
        g.DrawRect(x, y, width - 1, height - 1);
    }

    private int CollectComponents()
    {
        int count = 0;
        for (int i = 0; i < surfaceList_.Size(); i++)
            count += surfaceList_.ElementAt(i).GetComponentLength();
        if (components_.Length < count)
            components_ = new TouchComponent[count];

        int at = 0;
        for (int i = 0; i < surfaceList_.Size(); i++)
        {
            SurfaceBase surface = surfaceList_.ElementAt(i);
            for (int j = 0; j < surface.GetComponentLength(); j++)
                components_[at++] = surface.GetComponent(j);
        }

        TouchComponent.SortByPriority(components_, count);
        return count;
    }
}
