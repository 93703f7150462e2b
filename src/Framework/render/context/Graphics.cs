namespace moriv.vanta.ui;

/// <summary>The 2D drawing context of every screen, window, offscreen layer and picture. Callers draw in pixels from the top
/// left of the target, y downwards; colours are 0xAARRGGBB.
/// <para>The screen context draws at once, in call order, outside <see cref="BeginGLRender"/> (the immediate path). Every
/// other context, and the screen inside that bracket, collects triangles per material and depth (the batched path).</para>
/// <para>All state is reset at the start of each paint. Drawing belongs to the main thread and allocates nothing once the
/// stacks have grown.</para></summary>
public partial class Graphics
{
    /// <summary>Flip modes for pictures. Both quarter turns go the same way.</summary>
    public const int FLIP_NONE = 0, FLIP_HORIZONTAL = 1, FLIP_VERTICAL = 2, FLIP_ROTATE = 3, FLIP_ROTATE_LEFT = 4,
        FLIP_ROTATE_RIGHT = 5;

    /// <summary>Depth-buffer bits of the screen, 16 or 24, probed by the canvas at start-up.</summary>
    public static int DepthBits;

    /// <summary>The context most recently opened for painting.</summary>
    public static Graphics? current_;

    private static bool renderCacheEnable_ = true;

    private readonly List<StackState> stackState_ = [];
    private readonly Stack<int> renderQueueStack_ = new();
    internal readonly RenderCache renderCache_ = new();
    private readonly int[] getSharpnessInfo_result = new int[4];

    /// <summary>Target picture; null on the screen.</summary>
    public Image? render_;

    /// <summary>The offscreen target whose moving layer this context draws; null on every other context.</summary>
    public Offscreen? offscreen_;

    /// <summary>Draws to the screen.</summary>
    public bool isGUI_;

    /// <summary>A batching frame is open on the screen.</summary>
    public bool glRender_;

    internal int width_, height_;
    internal int flipmode_;
    internal int cameraDepth_;
    private int renderQueue_;
    private int stackStateCount_;
    private bool linearFilter_;

    /// <summary>A context for the screen.</summary>
    public Graphics()
    {
        isGUI_ = true;
        meshManList_ = [new MeshManager(this, null, true)];
        Init(null);
    }

    /// <summary>A context that collects drawing for a picture, or for a camera's target.</summary>
    public Graphics(Image? img, Engine.Camera? camera = null)
    {
        meshManList_ = [new MeshManager(this, null, true)];
        Init(img, camera);
    }

    /// <summary>A context for one layer of an offscreen target.</summary>
    public Graphics(Offscreen offscreen, bool dynamic)
    {
        render_ = offscreen.Image;
        offscreen_ = dynamic ? offscreen : null;
        meshManList_ = [new MeshManager(this, offscreen, dynamic)];
        Init(offscreen.Image);
    }

    public static Graphics? GetCurrent() => current_;

    /// <summary>The same as <see cref="ResetRender"/>.</summary>
    public void Init() => ResetRender();

    /// <summary>Binds the context to a picture, else to a camera's target, else to the screen.</summary>
    public void Init(Image? img, Engine.Camera? camera = null)
    {
        render_ = img;
        width_ = img?.GetWidth() ?? camera?.Target?.Width ?? Engine.Host.Width;
        height_ = img?.GetHeight() ?? camera?.Target?.Height ?? Engine.Host.Height;
        SetBox(renderRect_, 0, 0, width_, height_);
        font_.Init();
        SetFont(font_);
        linearFilter_ = true;
        scale_ = 100;
        localMatrixIndex_ = -1;
        UpdateWorldMatrix();
        SetRenderMode();
    }

    /// <summary>Puts the context back to the state in which every paint starts. An open batching frame, the batches and a
    /// forced material stay.</summary>
    public void ResetRender()
    {
        Font.UnlockLocalizeSetting();
        Font.ClearLocalizeSettings();
        EmptyStacks();

        fontScaleOffsetEnable_ = true;
        ClearImageClip();
        clipEnable_ = isGUI_;
        isClipRegionGL = false;
        setFigureClip_ = false;
        useFigureClip_ = false;

        if (isGUI_)
        {
            // The window may have changed its size since the last paint.
            width_ = Engine.Host.Width;
            height_ = Engine.Host.Height;
        }

        scale_ = 100;
        cameraDepth_ = 0;
        localMatrixIndex_ = -1;
        localCoordinateMatrix_.Reset();
        localCoordinateCount_ = 0;
        ClearRenderRect();

        SetRenderMode();
        SetBlendMode(BLEND_NONE, 0);
        flipmode_ = FLIP_NONE;
        SetColor(BLACK);
        renderQueue_ = 0;
        meshId_ = 0;
        TextLayout.SetPictographVisible(true);
        font_.Init();
        renderCache_.Reset();
    }

    /// <summary>Drops the batches unless they are to be kept; the context is not drawn with afterwards.</summary>
    public void Dispose(bool keep)
    {
        if (keep)
            return;
        for (int i = meshManList_.Length - 1; i >= 0; i--)
            meshManList_[i]?.Clear();
        meshManList_ = new MeshManager?[1];
    }

    /// <summary>There is no context behind this one.</summary>
    public Graphics? GetGraphics() => null;

    public bool IsGUI() => isGUI_;

    /// <summary>True on the immediate path.</summary>
    public bool IsRenderGUIMode() => isGUI_ && !glRender_;

    public bool IsGLRender() => glRender_;

    public int GetDepthBits() => render_ is not null ? Offscreen.GetDepthBits() : DepthBits;

    public void SetFlipMode(int flipmode) => flipmode_ = flipmode;

    /// <summary>Moves the whole target by a depth: the moving layer of an offscreen target lies that much farther.</summary>
    public void SetCameraDepth(int depth) => cameraDepth_ = depth;

    /// <summary>Offset added to the render queue of everything drawn from now on.</summary>
    public void SetRenderQueue(int queue) => renderQueue_ = queue;

    public int GetRenderQueue() => renderQueue_;

    public void PushRenderQueue() => renderQueueStack_.Push(renderQueue_);

    public void PushRenderQueue(int queue)
    {
        PushRenderQueue();
        renderQueue_ = queue;
    }

    public void PopRenderQueue()
    {
        if (renderQueueStack_.TryPop(out int queue))
            renderQueue_ = queue;
    }

    /// <summary>Remembers how deep every stack is; <see cref="EndState"/> pops them back to there. Nests.</summary>
    public void BeginState()
    {
        if (stackStateCount_ == stackState_.Count)
            stackState_.Add(default);
        stackState_[stackStateCount_++] = new StackState(clipStack_.Count, fontStack_.Count, renderModeStack_.Count,
            localMatrixIndex_, blendModeStack_.Count, clipEnableStack_.Count, originStack_.Count, renderQueueStack_.Count,
            imageClipStack_.Count);
    }

    /// <summary>Undoes the pushes since the matching <see cref="BeginState"/>. What was set without a push stays.</summary>
    public void EndState()
    {
        if (stackStateCount_ == 0)
            return;
        StackState state = stackState_[--stackStateCount_];
        while (clipStack_.Count > state.Clip)
            PopClip();
        while (fontStack_.Count > state.Font)
            PopFont();
        while (renderModeStack_.Count > state.RenderMode)
            PopRenderMode();
        while (localMatrixIndex_ > state.Matrix)
            PopMatrix();
        while (blendModeStack_.Count > state.BlendMode)
            PopBlendMode();
        while (clipEnableStack_.Count > state.ClipEnable)
            PopClipEnable();
        while (originStack_.Count > state.Origin)
            PopOrigin();
        while (renderQueueStack_.Count > state.RenderQueue)
            PopRenderQueue();
        while (imageClipStack_.Count > state.ImageClip)
            PopImageClip();
    }

    /// <summary>Stored for its callers only: drawing does not ask.</summary>
    public static void SetRenderCache(bool enable) => renderCacheEnable_ = enable;

    public static bool IsRenderCache() => renderCacheEnable_;

    /// <summary>Stored for its callers only: pictures are sampled with the filter of their texture.</summary>
    public void LinearFilter(bool enable) => linearFilter_ = enable;

    public bool IsLinearFilter() => linearFilter_;

    /// <summary>The operations of the phone's context that have nothing to do here.</summary>
    public void Lock()
    {
    }

    public void Unlock(bool forced)
    {
    }

    public void CopyArea(int x, int y, int width, int height, int dx, int dy)
    {
    }

    public void SetSharpnessEnable(bool enable)
    {
    }

    public void SetSharpnessEnable(bool enable, int quality, int limitedWidth, int limitedHeight)
    {
    }

    public static void disposeSharpnessBuffer()
    {
    }

    public int[] GetSharpnessInfo() => getSharpnessInfo_result;

    private void EmptyStacks()
    {
        renderModeStack_.Clear();
        blendModeStack_.Clear();
        originStack_.Clear();
        fontStack_.Clear();
        clipStack_.Clear();
        clipEnableStack_.Clear();
        renderQueueStack_.Clear();
        imageClipStack_.Clear();
        stackStateCount_ = 0;
        ClearAutoTextLayout();
    }

    /// <summary>Depths of the stacks at <see cref="BeginState"/>.</summary>
    private readonly record struct StackState(int Clip, int Font, int RenderMode, int Matrix, int BlendMode, int ClipEnable,
        int Origin, int RenderQueue, int ImageClip);
}
