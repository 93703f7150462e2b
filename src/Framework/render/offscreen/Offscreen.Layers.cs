using System.Numerics;

namespace moriv.vanta.graphics;

/// <summary>The layers' places, and the static layer's drawing. Transforms move what is already in the batches: scrolling the
/// static layer draws nothing anew.</summary>
public partial class Offscreen
{
    /// <summary>Transforms of the static batch sets by mesh id; sets beyond the list take <see cref="staticTransformGen_"/>.
    /// </summary>
    private readonly List<Matrix4x4> staticTransform_ = [Matrix4x4.Identity];
    private Matrix4x4 staticTransformGen_ = Matrix4x4.Identity;

    /// <summary>Transform of the dynamic layer, y upwards.</summary>
    public Matrix4x4 dynamicTransform_ = Matrix4x4.Identity;

    /// <summary>Shows the whole static layer moved by (x, y) pixels, nearer by <paramref name="depth"/>, and scaled.</summary>
    public void SetStaticsTransform(int x, int y, int depth, float scaleX, float scaleY) =>
        SetStaticsTransform(GetTransform(x, y, depth, scaleX, scaleY));

    public void SetStaticsTransform(Matrix4x4 matrix)
    {
        staticTransformGen_ = matrix;
        for (int i = 0; i < staticTransform_.Count; i++)
            staticTransform_[i] = matrix;
    }

    /// <summary>The same for one batch set of the static layer.</summary>
    public void SetMultiStaticsTransform(int id, int x, int y, int depth, float scaleX, float scaleY) =>
        SetMultiStaticsTransform(id, GetTransform(x, y, depth, scaleX, scaleY));

    public void SetMultiStaticsTransform(int id, Matrix4x4 matrix)
    {
        while (staticTransform_.Count <= id)
            staticTransform_.Add(staticTransformGen_);
        staticTransform_[id] = matrix;
    }

    public void SetDynamicsTransform(int x, int y, int depth, float scaleX, float scaleY) =>
        SetDynamicsTransform(GetTransform(x, y, depth, scaleX, scaleY));

    public void SetDynamicsTransform(Matrix4x4 matrix) => dynamicTransform_ = matrix;

    /// <summary>Draws the static layer anew. Its callers do so when what it shows has changed.</summary>
    public void RenderStatics()
    {
        if (dispose_)
            return;
        if (StaticRedner is not null)
            PaintStatics(-1, g => StaticRedner(g, this));
        staticRenderd_ = true;
        isEmpty_ = true;
    }

    /// <summary>Draws one batch set of the static layer anew and leaves the others.</summary>
    public void RenderMultiStatics(int id, MultiRenderMethod method)
    {
        if (dispose_)
            return;
        PaintStatics(id, g => method(g, this, id));
        isEmpty_ = true;
    }

    /// <summary>Edits the static layer: what the method draws is added to it, and recorded draws marked for deletion
    /// go.</summary>
    public void RenderAlterStatics(RenderMethod? method)
    {
        if (dispose_)
            return;
        var canvas = Canvas.GetInstance();
        if (canvas.BeginAlterStaticRender(graStatics_, -1) is not { } g)
            return;
        try
        {
            method?.Invoke(g, this);
        }
        finally
        {
            canvas.EndAlterStaticRender(g, -1);
            isEmpty_ = false;
        }
    }

    private void PaintStatics(int id, Action<Graphics> draw)
    {
        var canvas = Canvas.GetInstance();
        if (canvas.BeginPaint(graStatics_, id) is not { } g)
            return;
        try
        {
            draw(g);
        }
        finally
        {
            canvas.EndPaint(g, id);
            isEmpty_ = false;
        }
    }

    /// <summary>From pixels with y downwards and depths towards the viewer to the batches' own space.</summary>
    private static Matrix4x4 GetTransform(int x, int y, int depth, float scaleX, float scaleY) =>
        Matrix4x4.CreateScale(scaleX, scaleY, 1) * Matrix4x4.CreateTranslation(x, -y, -depth);
}
