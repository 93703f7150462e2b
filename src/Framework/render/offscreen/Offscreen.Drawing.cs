using System.Numerics;
using Engine;

namespace moriv.vanta.graphics;

/// <summary>The drawing of a target, once its camera has cleared the depth: static layer when it is stale, dynamic layer, then
/// the batches of both, merged.</summary>
public partial class Offscreen
{
    /// <summary>The dynamic batch set, then the static ones by mesh id.</summary>
    private Source[] sources_ = new Source[2];

    /// <summary>What the last picture was drawn with, in drawing order.</summary>
    private readonly List<Material> lastRenderMaterials_ = [];

    /// <summary>Lists that take turns with the picture's own.</summary>
    private List<Image.TextRenderTask> spareTexts_ = [];
    private List<Image.BalloonRenderTask> spareBalloons_ = [];
    private List<Image.TouchTask> spareTouches_ = [];

    /// <summary>Balloons of pictures that are gone.</summary>
    private readonly Stack<Balloon> freeBalloons_ = [];

    /// <summary>A copy that lives as long as the picture which is being drawn.</summary>
    internal Balloon CopyBalloon(Balloon balloon)
    {
        if (!freeBalloons_.TryPop(out Balloon? copy))
            return new Balloon(balloon);
        copy.Init(balloon);
        return copy;
    }

    /// <summary>Draws what the dynamic layer has collected so far: its clip is about to change.</summary>
    internal void Flush()
    {
        if (dispose_ || graDynamics_?.GetMeshManager() is not { } meshMan)
            return;
        meshMan.EndMesh();
        meshMan.RenderMesh(dynamicTransform_);
        meshMan.BeginMesh();
    }

    private void OnPostRender()
    {
        if (image_ is null || graDynamics_ is null || dispose_
            || IApplication.GetCurrentApp()?.GetFormManager()?.IsFormChanging() == true)
            return;
        rendering_ = true;
        try
        {
            UpdateStatics();
            Paint(image_, graDynamics_);
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
        finally
        {
            rendering_ = false;
        }
    }

    /// <summary>Draws the static layer anew when one of its materials or pictures died, and applies pending deletions.</summary>
    private void UpdateStatics()
    {
        if (clear_)
        {
            Clear(0);
            clear_ = false;
        }

        isEmpty_ |= graDynamics_!.GetMeshManager()!.CheckBrokenMesh();
        foreach (MeshManager? meshMan in graStatics_.meshManList_)
        {
            if (meshMan?.CheckBrokenMesh() != true)
                continue;
            staticRenderd_ = false;
            isEmpty_ = true;
            break;
        }

        if (!staticRenderd_)
            RenderStatics();
        foreach (MeshManager? meshMan in graStatics_.meshManList_)
        {
            if (meshMan?.AlterStaticMesh != true)
                continue;
            RenderAlterStatics(null);
            break;
        }
    }

    private void Paint(Image image, Graphics dynamics)
    {
        var canvas = Canvas.GetInstance();
        if (canvas.BeginPaint(dynamics, -1) is not { } g)
            return;
        // A layer that failed left the lists of the frame before it.
        ClearSpareTasks();
        SwapTasks(image);
        bool changed = true;
        try
        {
            changed = DynamicRender?.Invoke(g, this) ?? true;
        }
        finally
        {
            canvas.EndPaint(g, -1);
            isEmpty_ = false;
        }

        if (!changed)
        {
            SwapTasks(image);
            KeepLastMaterials();
            return;
        }

        foreach (Image.TouchTask task in spareTouches_)
            task.Component.hasCount--;
        DrawSources(CollectSources(dynamics));
        MoveTasks(image);
    }

    /// <summary>Lists the batch sets with their transforms and answers their number.</summary>
    private int CollectSources(Graphics dynamics)
    {
        int depth = dynamics.cameraDepth_;
        if (DepthBits is > 0 and <= 16)
            depth = (int)(depth * LowDepthScaling);
        Matrix4x4 projection = MeshManager.DepthProjection(Gpu.CurrentTarget), back = Matrix4x4.CreateTranslation(0, 0, depth);

        int count = 1 + graStatics_.meshManList_.Length;
        if (sources_.Length < count)
            sources_ = new Source[count];
        sources_[0] = new Source(dynamics.GetMeshManager(), back * dynamicTransform_ * projection);
        // The static layer counts upwards from 0; its top belongs at the picture's.
        var top = Matrix4x4.CreateTranslation(0, GetHeight(), 0);
        for (int i = 1; i < count; i++)
        {
            Matrix4x4 transform = i <= staticTransform_.Count ? staticTransform_[i - 1] : staticTransformGen_;
            sources_[i] = new Source(graStatics_.meshManList_[i - 1], back * top * transform * projection);
        }

        return count;
    }

    /// <summary>Draws the entries of all sources in ascending queue; of equal ones the first source's come first.</summary>
    private void DrawSources(int count)
    {
        lastRenderMaterials_.Clear();
        int? lastLayer = null;
        while (true)
        {
            int next = -1;
            for (int i = 0; i < count; i++)
            {
                if (sources_[i].Queue is { } queue && (next < 0 || queue < sources_[next].Queue))
                    next = i;
            }

            if (next < 0)
                return;
            MeshManager.LayerMesh entry = sources_[next].Take();
            if (entry.Layer.GetIndexCount() == 0)
                continue;
            if (lastLayer is { } last && last != entry.Layer.layer)
                Gpu.Clear(null, depth: true);
            lastLayer = entry.Layer.layer;
            entry.Draw(sources_[next].Transform, true);
            lastRenderMaterials_.Add(entry.Material);
            MarkUsed(entry.Material);
        }
    }

    /// <summary>The picture stays as it is, so nothing that it was drawn with may expire.</summary>
    private void KeepLastMaterials()
    {
        foreach (Material material in lastRenderMaterials_)
        {
            material.NotAccessFrame = 0;
            MarkUsed(material);
        }
    }

    private static void MarkUsed(Material material)
    {
        if (material.GetImage() is { } image)
            image.checkCount_ = Config.checkCount_;
    }

    private void SwapTasks(Image image)
    {
        (image.textRenderTasks_, spareTexts_) = (spareTexts_, image.textRenderTasks_);
        (image.balloonRenderTasks_, spareBalloons_) = (spareBalloons_, image.balloonRenderTasks_);
        (image.touchTasks_, spareTouches_) = (spareTouches_, image.touchTasks_);
    }

    private void ClearSpareTasks()
    {
        spareTexts_.Clear();
        foreach (Image.BalloonRenderTask task in spareBalloons_)
            freeBalloons_.Push(task.Balloon);
        spareBalloons_.Clear();
        spareTouches_.Clear();
    }

    /// <summary>Carries the texts and balloons drawn just now along with the dynamic layer's transform.</summary>
    private void MoveTasks(Image image)
    {
        for (int i = 0; i < image.textRenderTasks_.Count; i++)
        {
            Image.TextRenderTask task = image.textRenderTasks_[i];
            (task.X, task.Y) = Move(task.X, task.Y);
            image.textRenderTasks_[i] = task;
        }

        for (int i = 0; i < image.balloonRenderTasks_.Count; i++)
        {
            Image.BalloonRenderTask task = image.balloonRenderTasks_[i];
            (task.X, task.Y) = Move(task.X, task.Y);
            image.balloonRenderTasks_[i] = task;
        }
    }

    private (float X, float Y) Move(float x, float y)
    {
        var moved = Vector4.Transform(new Vector4(x, -y, 0, 1), dynamicTransform_);
        return (moved.X / moved.W, -moved.Y / moved.W);
    }

    /// <summary>A batch set that takes part in the merge, and how far it has been drawn.</summary>
    private struct Source(MeshManager? meshMan, Matrix4x4 transform)
    {
        public readonly Matrix4x4 Transform = transform;
        private int next_;

        /// <summary>Queue of the next entry; null when none is left.</summary>
        public readonly int? Queue =>
            meshMan is not null && next_ < meshMan.layerMeshesNum_ ? meshMan.layerMeshes_[next_].Queue : null;

        public MeshManager.LayerMesh Take() => meshMan!.layerMeshes_[next_++];
    }
}
