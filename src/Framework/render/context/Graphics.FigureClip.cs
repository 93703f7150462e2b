using Engine;

namespace moriv.vanta.ui;

/// <summary>Brings the clip to shapes and pictures. What is drawn at once is cut by the card to the clip rectangle. Batches, and
/// everything while figures serve as the clip, are limited by the stencil: it holds 1 where drawing shows.</summary>
public partial class Graphics
{
    /// <summary>The edges last written to the stencil, valid while <see cref="isClipRegionGL"/>.</summary>
    private readonly Rectangle clipRegionGL_ = new();
    private bool isClipRegionGL;

    /// <summary>Figures are being written: every primitive goes to the stencil instead of the picture.</summary>
    internal bool setFigureClip_;

    /// <summary>The stencil holds figures.</summary>
    internal bool useFigureClip_;

    /// <summary>Figures cut holes.</summary>
    internal bool isFigureClipMask_;

    /// <summary>From now on shapes and pictures are no longer drawn but define where later ones show: nowhere at first with
    /// <paramref name="clear"/>, else in the clip rectangle.</summary>
    public void SetFigureClipBegin(bool clear)
    {
        if (!CheckClip())
            return;
        FlushBatches();
        // Labels know no figures: until these are dropped, the clip rectangle of this moment cuts them.
        if (isGUI_)
            guiGroupRect_.Set(clipRegion_);
        setFigureClip_ = true;
        isFigureClipMask_ = false;
        GLClear(true, false, true, -1);
        if (!clear)
            WriteClipRegion(clipRegion_, "* SetFigureClipBegin");
        renderCache_.Reset();
    }

    /// <summary>Whether the figures that follow add visible area or cut holes.</summary>
    public void SetFigureClipMode(bool clip) => isFigureClipMask_ = !clip;

    public void SetFigureClipEnd()
    {
        if (!CheckClip())
            return;
        FlushBatches();
        setFigureClip_ = false;
        useFigureClip_ = true;
        isFigureClipMask_ = false;
        renderCache_.Reset();
    }

    /// <summary>Back to the clip rectangle.</summary>
    public void ClearFigureClip()
    {
        if (!CheckClip())
            return;
        useFigureClip_ = false;
        isClipRegionGL = false;
        renderCache_.Reset();
    }

    /// <summary>Called before every primitive that the clip limits.</summary>
    internal void UpdateGLClip()
    {
        bool figures = setFigureClip_ || useFigureClip_;
        if (IsRenderGUIMode())
        {
            if (clipEnable_ && !figures)
                UpdateGUIGroup();
            else
                Gpu.ClearScissor();
            return;
        }

        if (figures || (isClipRegionGL && clipRegionGL_.Equals(clipRegion_)))
            return;
        clipRegionGL_.Set(clipRegion_);
        isClipRegionGL = true;
        // A kept layer and a picture are never cut: their batches are drawn as a whole.
        if (!clipEnable_ || (offscreen_ is null && !glRender_))
            return;
        FlushBatches();
        GLClear(true, false, true, -1);
        setFigureClip_ = true;
        isFigureClipMask_ = false;
        FillClipRect(clipRegionGL_.left, clipRegionGL_.top, clipRegionGL_.Width, clipRegionGL_.Height);
        setFigureClip_ = false;
        FlushBatches();
    }

    /// <summary>Draws what was collected so far, under the old clip.</summary>
    private void FlushBatches()
    {
        if (offscreen_ is not null)
            offscreen_.Flush();
        else if (glRender_)
            FlushGLRender(true);
    }

    /// <summary>Sets the stencil to 1 within a rectangle, at once on every path.</summary>
    private void WriteClipRegion(Rectangle region, string name)
    {
        Material material = mateMan_.GetMaterial(this, null, 1, true);
        material.SetPass(0);
        float top = Gpu.CurrentTarget.Height - region.top, bottom = Gpu.CurrentTarget.Height - region.bottom;
        Gpu.ClearScissor();
        Span<Vertex> corners = Gpu.Quads(material.State, null, 1);
        corners[0] = new Vertex(region.left, top, 0, 0, 0, Colour.White);
        corners[1] = new Vertex(region.right, top, 0, 0, 0, Colour.White);
        corners[2] = new Vertex(region.right, bottom, 0, 0, 0, Colour.White);
        corners[3] = new Vertex(region.left, bottom, 0, 0, 0, Colour.White);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(name, 1);
    }
}
