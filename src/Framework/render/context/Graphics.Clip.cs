namespace moriv.vanta.ui;

/// <summary>What limits drawing: a clip rectangle in target pixels, the switch that puts clipping in force, shapes drawn as a
/// clip (Graphics.FigureClip.cs), and the picture clip, a rectangle in drawing coordinates that cuts pictures only.</summary>
public partial class Graphics
{
    /// <summary>Clip operations made while clipping was off; the first one is logged.</summary>
    private static int clipWarning_;
    private static readonly RectangleF SetClip_tmp = new();
    private static readonly RectangleF ClipRect_tmp = new();

    /// <summary>x, y, width, height in target pixels.</summary>
    private readonly float[] clipRect_ = new float[4];
    private readonly Stack<(float X, float Y, float Width, float Height)> clipStack_ = new();
    private readonly int[] getClip_tmp = new int[4];

    /// <summary>The clip rectangle as whole edges, which is what cuts.</summary>
    internal readonly Rectangle clipRegion_ = new();

    /// <summary>Shapes and pictures are limited to the clip. On the screen from the start, elsewhere on demand.</summary>
    public bool clipEnable_;
    private readonly Stack<bool> clipEnableStack_ = new();

    /// <summary>x, y, width, height in drawing coordinates; NaN stands for no limit.</summary>
    private readonly float[] imageClip_ = [float.NaN, float.NaN, float.NaN, float.NaN];
    private readonly Stack<(float X, float Y, float Width, float Height)> imageClipStack_ = new();

    public void SetClip(float x, float y, float w, float h)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            RectangleF rect = GetTransRect(x, y, w, h, SetClip_tmp);
            _setClip(rect.left, rect.top, rect.Width, rect.Height);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    /// <summary>Narrows the clip to what it has in common with the rectangle; with <paramref name="push"/>
    /// <see cref="PopClip"/> brings the old one back.</summary>
    public void ClipRect(float x, float y, float width, float height, bool push = true)
    {
        if (push)
            PushClip();
        BeginRenderMatrix(ref x, ref y);
        try
        {
            RectangleF rect = GetTransRect(x, y, width, height, ClipRect_tmp);
            float left = Math.Max(rect.left, clipRect_[0]), top = Math.Max(rect.top, clipRect_[1]);
            float right = Math.Min(rect.right, clipRect_[0] + clipRect_[2]);
            float bottom = Math.Min(rect.bottom, clipRect_[1] + clipRect_[3]);
            _setClip(left, top, Math.Max(0, right - left), Math.Max(0, bottom - top));
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    public void PushClip() => clipStack_.Push((clipRect_[0], clipRect_[1], clipRect_[2], clipRect_[3]));

    public void PushClip(float x, float y, float w, float h)
    {
        PushClip();
        SetClip(x, y, w, h);
    }

    public void PopClip()
    {
        if (clipStack_.TryPop(out (float X, float Y, float Width, float Height) clip))
            _setClip(clip.X, clip.Y, clip.Width, clip.Height);
    }

    /// <summary>Clips to the render rectangle.</summary>
    public void ClearClip() => StoreClip(renderRect_[0], renderRect_[1], renderRect_[2], renderRect_[3]);

    /// <summary>The clip in whole target pixels, in an array that the next call overwrites.</summary>
    public int[] GetClip()
    {
        for (int i = 0; i < 4; i++)
            getClip_tmp[i] = (int)clipRect_[i];
        return getClip_tmp;
    }

    /// <summary>False, with nothing changed, when clipping is asked for on a target that has no stencil.</summary>
    public bool SetClipEnable(bool enable)
    {
        if (enable && !IsStencil())
            return false;
        clipEnable_ = enable;
        isClipRegionGL = false;
        renderCache_.Reset();
        return true;
    }

    public void PushClipEnable() => clipEnableStack_.Push(clipEnable_);

    public bool PushClipEnable(bool enable)
    {
        PushClipEnable();
        return SetClipEnable(enable);
    }

    public void PopClipEnable()
    {
        if (clipEnableStack_.TryPop(out bool enable))
            SetClipEnable(enable);
    }

    public bool IsClipEnable() => clipEnable_;

    /// <summary>Every target here has a stencil buffer.</summary>
    public bool IsStencil() => true;

    public void SetImageClip(float x, float y, float width, float height)
    {
        imageClip_[0] = x;
        imageClip_[1] = y;
        imageClip_[2] = width;
        imageClip_[3] = height;
    }

    public void ClearImageClip() => SetImageClip(float.NaN, float.NaN, float.NaN, float.NaN);

    /// <summary>The context's own array, or null while x has no limit.</summary>
    public float[]? GetImageClip() => float.IsNaN(imageClip_[0]) ? null : imageClip_;

    public void PushImageClip() => imageClipStack_.Push((imageClip_[0], imageClip_[1], imageClip_[2], imageClip_[3]));

    public void PushImageClip(float x, float y, float width, float height)
    {
        PushImageClip();
        SetImageClip(x, y, width, height);
    }

    public void PopImageClip()
    {
        if (imageClipStack_.TryPop(out (float X, float Y, float Width, float Height) clip))
            SetImageClip(clip.X, clip.Y, clip.Width, clip.Height);
    }

    /// <summary>Sets the clip in target pixels, also while clipping is off: it then limits texts only.</summary>
    private void _setClip(float x, float y, float w, float h)
    {
        CheckClip();
        StoreClip(x, y, w, h);
    }

    private void StoreClip(float x, float y, float w, float h)
    {
        // A clip that rounding left just below a pixel's edge counts as on it.
        const float Rounding = 0.01f;
        clipRect_[0] = x;
        clipRect_[1] = y;
        clipRect_[2] = w;
        clipRect_[3] = h;
        clipRegion_.Set((int)(x + Rounding), (int)(y + Rounding), (int)(x + w + Rounding), (int)(y + h + Rounding));
        renderCache_.Reset();
    }

    private bool CheckClip()
    {
        if (clipEnable_)
            return true;
        if (clipWarning_++ == 0 && Config.PRINT)
            Log.Info("クリップが無効です");
        return false;
    }
}
