namespace moriv.vanta.graphics;

/// <summary>One batch set of a drawing context: a <see cref="MeshBuilder"/> per material, the depth at which the next primitive
/// lies, and the draw entries made of both at the end of each batching frame. Smaller depths are nearer to the viewer.
/// <para>A batching frame runs from <see cref="BeginMesh"/> to <see cref="EndMesh"/>; its content stays until the next one
/// begins, so a layer that does not change is drawn again without being built again.</para></summary>
public partial class MeshManager
{
    /// <summary>The depth range of ordinary drawing.</summary>
    private const int DEPTH_MAX = 1500000;
    private const int DepthMiddle = DEPTH_MAX / 2;

    /// <summary>A builder that stayed empty for so many frames of the main window is dropped.</summary>
    private const int MaxEmptyFrames = 100;

    private readonly Graphics graphics_;
    private readonly bool dynamic_;
    private readonly Offscreen? offscreen_;
    private readonly bool isLowDepth_;

    /// <summary>The builders in ascending render queue; among equals the newest comes first.</summary>
    private readonly List<(Material Material, MeshBuilder Builder)> sortedMeshList_ = [];
    private readonly List<MeshRecord> meshRecordList_ = [];

    /// <summary>The nearest depth that <see cref="SetDepth"/> moved away from in this frame.</summary>
    private float frontDepth_;

    /// <summary>The record that the builders write to, or null.</summary>
    internal MeshRecord? meshRecord_;

    public readonly Dictionary<Material, MeshBuilder> meshList_ = [];

    /// <summary>Depth of the most recent primitive.</summary>
    public float CurrentDepth = MeshBuilder.Layer.DEPTH_MAX;

    /// <summary>The layer that new primitives go to. A higher layer always covers a lower one.</summary>
    public int CurrentDepthLayer;

    /// <summary>Deletions wait for the alter pass.</summary>
    public bool AlterStaticMesh;

    /// <param name="dynamic">False for the kept layer of an offscreen target.</param>
    public MeshManager(Graphics g, Offscreen? offscreen, bool dynamic)
    {
        graphics_ = g;
        offscreen_ = offscreen;
        dynamic_ = dynamic;
        isLowDepth_ = (offscreen is not null ? Offscreen.GetDepthBits() : Graphics.DepthBits) is > 0 and < 17;
    }

    /// <summary>Another set of the same context.</summary>
    public MeshManager(MeshManager meshMan)
    {
        graphics_ = meshMan.graphics_;
        offscreen_ = meshMan.offscreen_;
        dynamic_ = meshMan.dynamic_;
        isLowDepth_ = meshMan.isLowDepth_;
    }

    public bool IsDynamic() => dynamic_;

    public Graphics GetGraphics() => graphics_;

    internal Offscreen? GetOffscreen() => offscreen_;

    internal bool IsLowDepth => isLowDepth_;

    /// <summary>Starts a frame: everything collected goes, and the depth begins at the back.</summary>
    public void BeginMesh()
    {
        RemoveInvalidMeshes();
        foreach (MeshBuilder builder in meshList_.Values)
            builder.Reset();
        foreach (MeshRecord record in meshRecordList_)
            record.Dispose();
        meshRecordList_.Clear();
        frontDepth_ = CurrentDepth = MeshBuilder.Layer.DEPTH_MAX;
        CurrentDepthLayer = 0;
    }

    /// <summary>Ends a frame: its content is ready to be drawn.</summary>
    public void EndMesh()
    {
        AlterStaticMesh = false;
        if (IApplication.GetCurrentApp()?.GetFormManager()?.GetTopForm()?.CheckMainWindow() == true)
            RemoveEmptyMeshes();
        UpdateLayerMeshes();
    }

    /// <summary>The material's builder, made at its first use.</summary>
    public MeshBuilder GetMeshBuilder(Material material)
    {
        if (meshList_.TryGetValue(material, out MeshBuilder? builder))
            return builder;
        builder = new MeshBuilder(this, !material.UntiColor);
        meshList_.Add(material, builder);
        int place = 0;
        while (place < sortedMeshList_.Count && sortedMeshList_[place].Material.RenderQueue < material.RenderQueue)
            place++;
        sortedMeshList_.Insert(place, (material, builder));
        return builder;
    }

    /// <summary>Places what is drawn next: depth 0 lies in the middle, larger depths nearer, with <paramref name="back"/> counted
    /// from the very back.</summary>
    public void SetDepth(int depth, bool back)
    {
        if (back)
            depth += GetDepthBack();
        if (isLowDepth_)
            depth = (int)(depth * Offscreen.LowDepthScaling);
        frontDepth_ = Math.Min(frontDepth_, CurrentDepth);
        CurrentDepth = DepthMiddle - depth;
    }

    public int GetDepthBack() => isLowDepth_ ? (int)(-DepthMiddle / Offscreen.LowDepthScaling) : -DepthMiddle;

    /// <summary>Back to the nearest depth that <see cref="SetDepth"/> moved away from.</summary>
    public void SetDepthFront() => CurrentDepth = Math.Min(CurrentDepth, frontDepth_);

    public int GetDepthMin() => 1 - DepthMiddle;

    public int GetDepthMax() => DepthMiddle;

    public void SetDepthLayer(int layer) => CurrentDepthLayer = layer;

    public int GetDepthLayer() => CurrentDepthLayer;

    internal void BeginMeshRecord()
    {
        meshRecord_ = new MeshRecord();
        meshRecordList_.Add(meshRecord_);
    }

    internal MeshRecord? EndMeshRecord()
    {
        MeshRecord? record = meshRecord_;
        meshRecord_ = null;
        return record;
    }

    /// <summary>A material of this set, or its picture, was disposed.</summary>
    public bool CheckBrokenMesh()
    {
        foreach ((Material material, _) in sortedMeshList_)
        {
            if (IsInvalid(material))
                return true;
        }

        return false;
    }

    public void RemoveInvalidMeshes()
    {
        for (int i = sortedMeshList_.Count - 1; i >= 0; i--)
        {
            if (IsInvalid(sortedMeshList_[i].Material))
                RemoveMesh(i);
        }
    }

    /// <summary>Forgets every builder.</summary>
    public void Clear()
    {
        foreach (MeshBuilder builder in meshList_.Values)
            builder.Dispose();
        meshList_.Clear();
        sortedMeshList_.Clear();
        layerMeshesNum_ = 0;
    }

    private static bool IsInvalid(Material material) => material.IsDisposed || material.GetImage() is { IsDisposed: true };

    private void RemoveEmptyMeshes()
    {
        for (int i = sortedMeshList_.Count - 1; i >= 0; i--)
        {
            MeshBuilder builder = sortedMeshList_[i].Builder;
            builder.emptyFrames = builder.GetTriangleCount() == 0 ? builder.emptyFrames + 1 : 0;
            if (builder.emptyFrames == MaxEmptyFrames)
                RemoveMesh(i);
        }
    }

    private void RemoveMesh(int index)
    {
        (Material material, MeshBuilder builder) = sortedMeshList_[index];
        builder.Dispose();
        meshList_.Remove(material);
        sortedMeshList_.RemoveAt(index);
        for (int i = layerMeshesNum_ - 1; i >= 0; i--)
        {
            if (layerMeshes_[i].Material != material)
                continue;
            layerMeshes_.RemoveAt(i);
            layerMeshesNum_--;
        }
    }
}
