using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>Where drawing goes. A batching frame on the screen collects shapes and pictures per material and texts apart, and
/// draws them together: the meshes first, then all texts in the order in which they were drawn. The GUI group cuts what is drawn
/// at once to the clip rectangle.</summary>
public partial class Graphics
{
    /// <summary>The clip rectangle that labels and plain pictures are cut by.</summary>
    private static readonly Rectangle guiGroupRect_ = new();
    internal static readonly MaterialManager mateMan_ = MaterialManager.GetInstance();

    private readonly ObjectStack<GLText> glTextList_ = new();
    private readonly Rectangle flushClip_ = new();
    private int glRenderCount_;
    private Matrix4x4 glMatrix_ = Matrix4x4.Identity;

    /// <summary>Index of the current batch set.</summary>
    internal int meshId_;

    /// <summary>Batch sets by id; slots may be empty.</summary>
    public MeshManager?[] meshManList_;

    /// <summary>Opens or nests a batching frame on the screen. A nested one first draws what the outer one collected, so that
    /// drawing keeps the order of the brackets.</summary>
    public void BeginGLRender(bool clipEnable)
    {
        if (offscreen_ is not null || !isGUI_)
            return;
        if (glRender_)
        {
            FlushGLRender(false);
        }
        else
        {
            BeginMeshes();
            glTextList_.Clear();
            glRender_ = true;
        }

        glRenderCount_++;
        glMatrix_ = Matrix4x4.Identity;
        renderCache_.Reset();
        PushClipEnable(clipEnable);
    }

    /// <summary>Closes one level; the outermost, or any with <paramref name="force"/>, draws what was collected and ends the
    /// frame.</summary>
    public void EndGLRender(bool force)
    {
        if (offscreen_ is not null || !isGUI_ || !glRender_)
            return;
        PopClipEnable();
        glRenderCount_--;
        if (glRenderCount_ < 1 || force)
        {
            FlushGLRender(false);
            glRenderCount_ = 0;
            glRender_ = false;
        }

        renderCache_.Reset();
    }

    /// <summary>Draws what the open batching frame collected and begins anew. With <paramref name="meshOnly"/> the texts wait for
    /// a later flush.</summary>
    public void FlushGLRender(bool meshOnly)
    {
        if (offscreen_ is not null || !isGUI_ || !glRender_)
            return;
        Gpu.ClearScissor();
        foreach (MeshManager? meshMan in meshManList_)
        {
            meshMan?.EndMesh();
            meshMan?.RenderMesh(glMatrix_);
        }

        if (!meshOnly && glTextList_.Count > 0)
            DrawDeferredTexts();
        GLClear(true, false, false, -1);
        BeginMeshes();
    }

    /// <summary>Clears the whole target, whatever the clip says. Colour -1 is opaque black.</summary>
    public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color)
    {
        Gpu.Clear(clearColor ? color == -1 ? BLACK : color : null, clearDepth, clearStencil);
        if (!Log.IsLoggingDrawCall)
            return;
        if (isGUI_)
            Log.AddLogDrawCall("* GLClear", 1);
        else
            Log.AddLogDrawCall(mateMan_.GetMaterial(this, clearDepth, clearColor, clearStencil), 1);
    }

    /// <summary>Handed to the batch sets until the next frame begins; those of the screen lie in its pixels and do not move.
    /// </summary>
    public void SetGLMatrix(Matrix4x4 matrix) => glMatrix_ = matrix;

    public MeshManager? GetMeshManager() => meshManList_[meshId_];

    public MeshManager? GetMeshManager(int id) => meshManList_[id];

    /// <summary>Draws into another batch set from now on, made like set 0 at its first use.</summary>
    public void SetCurrentMeshManager(int id)
    {
        meshId_ = id;
        if (id >= meshManList_.Length)
            Array.Resize(ref meshManList_, id + 1);
        if (meshManList_[id] is not null)
            return;
        meshManList_[id] = new MeshManager(meshManList_[0]!);
        meshManList_[id]!.BeginMesh();
    }

    /// <summary>Notes what is drawn from now on, so that it can be deleted from a kept layer.</summary>
    public void BeginMeshRecord() => GetMeshManager()!.BeginMeshRecord();

    public MeshRecord? EndMeshRecord() => GetMeshManager()!.EndMeshRecord();

    /// <summary>Cuts the labels and pictures that follow by the clip rectangle, from whose top left they are placed. While
    /// figures serve as the clip the last rectangle stays.</summary>
    public void UpdateGUIGroup()
    {
        if (!setFigureClip_ && !useFigureClip_)
            guiGroupRect_.Set(clipRegion_);
        Gpu.Group(guiGroupRect_.ToRect());
    }

    /// <summary>To be called when the drawing of the window begins.</summary>
    public static void InitGUIGroup() => Gpu.Group(null);

    /// <summary>To be called when the drawing of the window has ended or failed.</summary>
    public static void EndGUIGroup() => Gpu.Group(null);

    private void BeginMeshes()
    {
        foreach (MeshManager? meshMan in meshManList_)
            meshMan?.BeginMesh();
    }

    private void DrawDeferredTexts()
    {
        flushClip_.Set(clipRegion_);
        for (int i = 0; i < glTextList_.Count; i++)
        {
            GLText text = glTextList_[i];
            clipRegion_.Set(text.Clip);
            UpdateGUIGroup();
            DrawLabel(text);
        }

        glTextList_.Clear();
        clipRegion_.Set(flushClip_);
        UpdateGUIGroup();
    }
}
