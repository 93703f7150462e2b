using Engine;
using Component = Engine.Component;

namespace moriv.vanta.graphics;

/// <summary>A picture that is drawn anew every frame: a static layer, whose batches stay until they are declared stale, below or
/// between what a dynamic layer draws each time. Both are put together by material queue and depth.
/// <para>The picture is replaced when its size or format changes, so holders take <see cref="Image"/> again for each draw.
/// Creation, one-shot renders and disposal may be asked for on any thread; all else belongs to the main thread.</para></summary>
public partial class Offscreen : Component
{
    /// <summary>Smallest side of a target; sides are powers of two.</summary>
    private const int MinSize = 32;

    /// <summary>Cameras of targets render before all others.</summary>
    private const int CameraOrder = -100;

    private static readonly List<Offscreen> offscreenList_ = [];
    private static bool rendering_;

    /// <summary>Depth-buffer bits of targets, 16 or 24, probed by the canvas at start-up.</summary>
    public static int DepthBits;

    /// <summary>Factor of depths on a shallow depth buffer.</summary>
    internal static float LowDepthScaling { get; private set; } = 1;

    private readonly Camera camera_;
    private readonly RenderMethod? DynamicRender;
    private readonly RenderMethod? StaticRedner;
    private readonly GetLayoutMethod? GetLayout;

    private Image? image_;
    private Graphics? graDynamics_;
    private readonly Graphics graStatics_;
    private bool isEmpty_ = true;
    private bool clear_ = true;
    private bool dispose_;
    private bool staticRenderd_;

    /// <summary>Draws a layer. The dynamic one answers false when nothing changed: the last picture then stays.</summary>
    public delegate bool RenderMethod(Graphics g, Offscreen offscreen);

    /// <summary>Draws one batch set of the static layer.</summary>
    public delegate bool MultiRenderMethod(Graphics g, Offscreen offscreen, int id);

    /// <summary>Says how large the picture is to be; asked every frame.</summary>
    public delegate void GetLayoutMethod(out int width, out int height, out Image.Format format, out Image.Filter filterMode);

    private Offscreen(RenderMethod? dynamicRender, RenderMethod? staticRender, GetLayoutMethod? layout, int order,
        bool everyFrame)
    {
        DynamicRender = dynamicRender;
        StaticRedner = staticRender;
        GetLayout = layout;
        camera_ = new Camera(CameraOrder + order, OnPostRender, everyFrame);
        image_ = new Image(new Target(1, 1));
        graStatics_ = new Graphics(this, false);
    }

    /// <summary>The picture; null once disposed.</summary>
    public Image? Image => image_;

    /// <summary>The picture holds no finished frame.</summary>
    public bool IsEmpty => isEmpty_;

    /// <summary>True while a target draws.</summary>
    public static bool IsRendering() => rendering_;

    public static int GetDepthBits() => DepthBits;

    public static void SetLowDepthScaling(float scale) => LowDepthScaling = scale;

    public int GetWidth() => image_?.GetWidth() ?? 0;

    public int GetHeight() => image_?.GetHeight() ?? 0;

    /// <summary>A target that is drawn every frame, in ascending order, until it is disposed.</summary>
    public static Offscreen CreateOffscreen(RenderMethod? dynamicRender, RenderMethod? staticRender, GetLayoutMethod layout,
        int order) => MainThread.Ask(() =>
    {
        Offscreen offscreen = new(dynamicRender, staticRender, layout, order, true);
        offscreenList_.Add(offscreen);
        offscreen.FitLayout(true);
        Host.Add(offscreen);
        return offscreen;
    });

    /// <summary>Draws once into an existing picture. Not possible while the application draws: then the picture stays as it is.
    /// </summary>
    public static void Render(Image image, RenderMethod render) => MainThread.Run(() =>
    {
        if (rendering_ || IApplication.GetCurrentApp()?.IsRendering() == true)
        {
            Log.Info("Offscreen#Render:アプリケーションがレンダリング中の為、この関数は実行出来ません。");
            return;
        }

        if (image.GetTexture2D() is not { } texture)
            return;
        Offscreen offscreen = new(render, null, null, 0, false);
        try
        {
            offscreen.Resize(image.GetWidth(), image.GetHeight(), (Image.Format)texture.Format,
                texture.Smooth ? Image.Filter.Bilinear : Image.Filter.Point, true);
            offscreen.image_!.SetAlphaType(image.GetAlphaType());
            offscreen.camera_.Render();
            Target target = offscreen.camera_.Target!;
            // Drawing begins at the top of the target, whose rows count from the bottom.
            target.ReadPixels(0, target.Height - texture.Height, texture.Width, texture.Height).CopyTo(texture.Pixels!, 0);
            texture.Apply();
        }
        finally
        {
            offscreen.Dispose();
        }
    });

    /// <summary>Closes the target and its picture; a second call does nothing.</summary>
    public virtual void Dispose() => MainThread.Run(() =>
    {
        if (dispose_)
            return;
        dispose_ = true;
        offscreenList_.Remove(this);
        Host.Remove(this);
        camera_.Dispose();
        image_?.Dispose();
        image_ = null;
        graDynamics_?.Dispose(false);
        graDynamics_ = null;
        graStatics_.Dispose(false);
        isEmpty_ = true;
    });

    public static void DisposeAll()
    {
        for (int i = offscreenList_.Count - 1; i >= 0; i--)
            offscreenList_[i].Dispose();
    }

    /// <summary>Only so much of the present picture, from its top left, has to be drawn; null for all of it.</summary>
    public void SetShownSize((int Width, int Height)? size) => camera_.Target?.Shown = size;

    /// <summary>Fills the picture with a colour. Formats without alpha stay opaque.</summary>
    public void Clear(int r, int g, int b, int a) => Clear(Graphics.GetColorOfRGB(r, g, b, a));

    public void Clear(int color)
    {
        if (image_?.GetImage() is not { } texture || dispose_)
            return;
        isEmpty_ = true;
        Gpu.Clear(Image.IsAlphaFormat((Image.Format)texture.Format) ? color : color | Graphics.BLACK);
    }

    protected override void HostLateUpdate() => FitLayout(false);

    protected override void HostQuitting() => Dispose();

    private void FitLayout(bool force)
    {
        if (image_ is null || dispose_ || GetLayout is null)
            return;
        GetLayout(out int width, out int height, out Image.Format format, out Image.Filter filterMode);
        Resize(width, height, format, filterMode, force);
    }

    /// <summary>Makes a new picture when size or format differ; true when it did.</summary>
    private bool Resize(int width, int height, Image.Format format, Image.Filter filterMode, bool force)
    {
        if (format == Image.Format.Default)
            format = Image.Format.ARGB32;
        if (filterMode == Image.Filter.Default)
            filterMode = Image.DEFAULT_FILTER;
        width = Math.Max(MinSize, Image.GetPowerOf2Value(width));
        height = Math.Max(MinSize, Image.GetPowerOf2Value(height));
        bool smooth = filterMode != Image.Filter.Point;
        Texture texture = image_!.GetImage()!;
        bool keep = !force && width == texture.Width && height == texture.Height && texture.Format == (PixelFormat)format;
        if (keep)
        {
            texture.Smooth = smooth;
        }
        else
        {
            image_.Dispose();
            Target target = new(width, height, (PixelFormat)format, smooth);
            image_ = new Image(target);
            camera_.Target = target;
            graDynamics_?.Dispose(false);
            graDynamics_ = new Graphics(this, true);
            graStatics_.Init(image_);
            isEmpty_ = true;
            clear_ = true;
        }

        image_.SetAlphaType(Image.IsAlphaFormat(format) ? Image.ALPHATYPE_ALPHATEST : Image.ALPHATYPE_OPAQUE);
        return !keep;
    }
}
