namespace moriv.vanta.ui;

/// <summary>The one root of the display: it opens and closes the drawing of a frame, holds the soft-key captions, the
/// latched keys and the pointer, and passes a few requests on to the device. Lives as long as the program.</summary>
public sealed partial class Canvas
{
    public const int OP_REPL = 0;
    public const int OP_ADD  = 1;
    public const int OP_SUB  = 2;

    public const int TIMER_EXPIRED_EVENT = 0;
    public const int RESUME_VM_EVENT     = 1;
    public const int KEY_RELEASED_EVENT  = 2;
    public const int KEY_PRESSED_EVENT   = 3;

    /// <summary>Stands for every batch of a drawing context.</summary>
    private const int AllMeshes = -1;

    private static Canvas? instance_;
    private static Graphics? graphicsBuffer_;

    /// <summary>Kept so that the display's measures are known from the canvas's first use on.</summary>
    private static readonly DisplayMetrics displayMetrics_ = new();

    /// <summary>0xAARRGGBB; cleared rectangles are filled with it.</summary>
    public int background_;

    private readonly Font defaultFont_ = new();

    /// <summary>The screen's context while it is being painted.</summary>
    private Graphics? graphics_;
    private SurfaceManagerBase? surfaceManager_;

    private Canvas()
    {
    }

    public static Canvas GetInstance() => GetInstance(true)!;

    public static Canvas? GetInstance(bool make)
    {
        if (instance_ is not null || !make)
            return instance_;

        instance_ = new Canvas();
        instance_.UpdateAdMobView();
        IApplication.GetCurrentApp()?.RunOnUpdate(DepthProbe.Run);
        return instance_;
    }

    public void SetSurfaceManager(SurfaceManagerBase? surfaceManager)
    {
        surfaceManager_ = surfaceManager;
        lastPress_ = default;
    }

    public SurfaceManagerBase? GetSurfaceManager() => surfaceManager_;

    public void SetBackground(int c) => background_ = c;

    public void SetBackColor(int c) => background_ = c;

    public int GetBackColor() => background_;

    // Painting.

    public Graphics? GetGraphicsInstance() => graphics_;

    /// <summary>Opens the screen for a frame; null while it is open already.</summary>
    public Graphics? BeginPaint() => BeginPaint(null, AllMeshes);

    /// <summary>Opens a context, or the screen when none is given. <paramref name="meshId"/> begins one batch alone.</summary>
    public Graphics? BeginPaint(Graphics? g, int meshId)
    {
        if (g is null)
        {
            if (graphics_ is not null)
                return null;

            graphicsBuffer_ ??= new Graphics();
            g = graphics_ = graphicsBuffer_;
            g.Init(null);
        }

        if (!g.IsRenderGUIMode())
        {
            foreach (MeshManager? manager in GetMeshes(g, meshId))
                manager?.BeginMesh();
        }

        return Prepare(g, meshId);
    }

    /// <summary>As <see cref="BeginPaint(Graphics, int)"/>, but goes on with the batches as they are.</summary>
    public Graphics? BeginAlterStaticRender(Graphics g, int meshId) => Prepare(g, meshId);

    public void EndPaint() => EndPaint(graphics_!, AllMeshes);

    public void EndPaint(Graphics g, int meshId)
    {
        if (!g.IsRenderGUIMode())
        {
            foreach (MeshManager? manager in GetMeshes(g, meshId))
                manager?.EndMesh();
            ClearChanges(g);
        }

        Close(g);
    }

    public void EndAlterStaticRender(Graphics g, int meshId)
    {
        if (!g.IsRenderGUIMode())
        {
            foreach (MeshManager? manager in GetMeshes(g, meshId))
                manager?.EndAlterRender();
            ClearChanges(g);
        }

        Close(g);
    }

    // What a keypad phone's display could do and a window need not.

    public void SetDisplayCurrent(IApplication app)
    {
    }

    public void Paint(object? obj)
    {
    }

    public void LockAndUnlock()
    {
    }

    public void RemoveView()
    {
    }

    private Graphics Prepare(Graphics g, int meshId)
    {
        g.ResetRender();
        g.SetFont(defaultFont_);
        if (meshId != AllMeshes && !g.IsRenderGUIMode())
            g.SetCurrentMeshManager(meshId);
        Graphics.current_ = g;
        return g;
    }

    private void Close(Graphics g)
    {
        g.EndGLRender(true);
        if (g == graphics_)
            graphics_ = null;
    }

    private static ReadOnlySpan<MeshManager?> GetMeshes(Graphics g, int meshId) =>
        meshId == AllMeshes ? g.meshManList_ : g.meshManList_.AsSpan(meshId, 1);

    private static void ClearChanges(Graphics g)
    {
        foreach (MeshManager? manager in g.meshManList_)
        {
            if (manager is null)
                continue;

            foreach (MeshBuilder builder in manager.meshList_.Values)
            {
                foreach (MeshBuilder.Layer layer in builder.layers.Values)
                {
                    foreach (MeshBuilder.Group group in layer.groups)
                        group.change = false;
                }
            }
        }
    }
}
