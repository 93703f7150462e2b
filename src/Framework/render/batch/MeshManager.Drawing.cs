using System.Numerics;
using Engine;

namespace moriv.vanta.graphics;

/// <summary>The draw entries of a batch set: one for each material and depth layer that holds triangles, in drawing
/// order.</summary>
public partial class MeshManager
{
    /// <summary>Keeps the layers apart in the order of drawing.</summary>
    private const int QueuesPerLayer = 100000;

    /// <summary>Depths run from 0 to this power of two, so that the card keeps every step of a float apart.</summary>
    private const float FarPlane = 1 << 21;

    /// <summary>The entries, and behind them some that wait for reuse.</summary>
    internal readonly List<LayerMesh> layerMeshes_ = [];
    internal int layerMeshesNum_;

    /// <summary>Pixels of the current target, y upwards, and depths that grow away from the viewer.</summary>
    internal static Matrix4x4 DepthProjection(Target target) => new(
        2f / target.Width, 0, 0, 0,
        0, 2f / target.Height, 0, 0,
        0, 0, 2 / FarPlane, 0,
        -1, -1, -1, 1);

    /// <summary>Rebuilds the entries after a frame.</summary>
    public void UpdateLayerMeshes() => UpdateLayerMeshes(false);

    /// <summary>Ends an edit of kept batches: deletes what was marked and brings the changed groups to the card.</summary>
    public void EndAlterRender()
    {
        AlterStaticMesh = false;
        UpdateLayerMeshes(true);
    }

    /// <summary>Draws the entries. Those of an offscreen target are moved by the matrix; the screen's lie in its
    /// pixels.</summary>
    public void RenderMesh(Matrix4x4 matrix)
    {
        Matrix4x4 projection = DepthProjection(Gpu.CurrentTarget);
        if (offscreen_ is not null)
            projection = matrix * projection;
        int? lastLayer = null;
        for (int i = 0; i < layerMeshesNum_; i++)
        {
            LayerMesh entry = layerMeshes_[i];
            if (lastLayer is { } last && last != entry.Layer.layer)
                graphics_.GLClear(true, false, false, -1);
            lastLayer = entry.Layer.layer;
            entry.Draw(projection, offscreen_ is not null);
        }

        Gpu.ResetMatrix();
    }

    private void UpdateLayerMeshes(bool altered)
    {
        layerMeshesNum_ = 0;
        foreach ((Material material, MeshBuilder builder) in sortedMeshList_)
        {
            foreach (MeshBuilder.Layer layer in builder.layers.Values)
            {
                foreach (MeshBuilder.Group group in layer.groups)
                {
                    if (altered && group.change)
                        group.UpdateRemoveMesh();
                    // The screen's triangles are drawn once and need no place on the card.
                    if (offscreen_ is not null && group.indexCount > 0 && (!altered || group.change))
                        group.ConvertMesh();
                }

                if (layer.GetIndexCount() > 0)
                    AddEntry(material, layer);
            }
        }

        SortEntries();
    }

    private void AddEntry(Material material, MeshBuilder.Layer layer)
    {
        if (layerMeshesNum_ == layerMeshes_.Count)
            layerMeshes_.Add(new LayerMesh());
        LayerMesh entry = layerMeshes_[layerMeshesNum_++];
        entry.Material = material;
        entry.Layer = layer;
        entry.Queue = material.RenderQueue + layer.layer * QueuesPerLayer;
    }

    /// <summary>Ascending by queue; equal entries keep their order. They are nearly sorted as they come.</summary>
    private void SortEntries()
    {
        for (int i = 1; i < layerMeshesNum_; i++)
        {
            LayerMesh entry = layerMeshes_[i];
            int place = i;
            for (; place > 0 && layerMeshes_[place - 1].Queue > entry.Queue; place--)
                layerMeshes_[place] = layerMeshes_[place - 1];
            layerMeshes_[place] = entry;
        }
    }

    /// <summary>One draw entry.</summary>
    internal sealed class LayerMesh
    {
        public Material Material = null!;
        public MeshBuilder.Layer Layer = null!;
        public int Queue;

        /// <summary>Draws the layer's groups, from the card or straight from their arrays.</summary>
        public void Draw(in Matrix4x4 projection, bool uploaded)
        {
            Material.NotAccessFrame = 0;
            if (!Material.SetPass(0))
                return;
            foreach (MeshBuilder.Group group in Layer.groups)
            {
                if (group.indexCount == 0)
                    continue;
                if (uploaded)
                {
                    Gpu.Draw(Material.State, Material.Texture, group.mesh!, projection);
                }
                else
                {
                    Gpu.SetMatrix(projection);
                    Gpu.Draw(Material.State, Material.Texture, group.Vertices, group.Indices);
                }

                if (Log.IsLoggingDrawCall)
                    Log.AddLogDrawCall(Material, 1);
            }
        }
    }
}
