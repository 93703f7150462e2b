using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>One rectangle of one picture as one quad. Plain pictures on the screen take a short way without passes and materials;
/// it lands on the same pixels as the long one.</summary>
public partial class Graphics
{
    /// <summary>Keeps samples off the neighbouring texels: inset of the source at the near and at the far edge.</summary>
    private const float InsetNear = 0.005f, InsetFar = 0.01f;

    private static readonly State PlainPicture = new(Blend.Alpha, untinted: true);
    private static readonly State SolidPicture = new(Blend.Off, untinted: true);

    /// <summary>By how many pixels pictures are enlarged, half on each side, so that tiles leave no gap between them.</summary>
    private static float imageExpand_ = 0.2f;

    private readonly RectangleF sourceRect_ = new();

    public static void SetImageExpand(float expand) => imageExpand_ = expand;

    private void _drawBitmap(Image image, Area target, Area source)
    {
        image.CheckUse();
        source = ToPixels(image, source);
        Area asked = source;
        Image drawn = UseAtlas(image, ref source);
        if (blendMode_ == BLEND_GRAYSCALE && drawn.GetImage() is not (null or Target))
        {
            drawn = GetGrayscale(image, asked, drawn, source);
            source = source with { X = 0, Y = 0 };
        }

        if (drawn.GetImage() is not { } texture)
            return;

        if (image.renderQueue_ != 0)
            PushRenderQueue(renderQueue_ + image.renderQueue_);
        (float x, float y) = (target.X, target.Y);
        BeginRenderMatrix(ref x, ref y);
        try
        {
            target = target with { X = x, Y = y };
            if (isGUI_ && image.touchTasks_.Count > 0)
                ReplayTouches(image, x - source.X, y - source.Y);
            if (!DrawQuad(image, drawn, texture, target, source))
                return;
            if (isGUI_ && image.textRenderTasks_.Count + image.balloonRenderTasks_.Count > 0)
                ReplayTasks(image, target, source);
        }
        finally
        {
            EndRenderMatrix();
            if (image.renderQueue_ != 0)
                PopRenderQueue();
        }

        CountImage(image, drawn, source);
    }

    /// <summary>From the picture's standard size to its pixels.</summary>
    private static Area ToPixels(Image image, Area source)
    {
        float scaleX = image.standardWidth_ >= 1 ? (float)image.width_ / image.standardWidth_ : 1;
        float scaleY = image.standardHeight_ >= 1 ? (float)image.height_ / image.standardHeight_ : 1;
        return new Area(source.X * scaleX, source.Y * scaleY, source.Width * scaleX, source.Height * scaleY);
    }

    /// <summary>The atlas page that holds the picture, with the source rectangle on it; else the picture itself.</summary>
    private static Image UseAtlas(Image image, ref Area source)
    {
        if (image.atlasRegion_ is not { } region || !region.IsValid())
            return image;
        Image page = region.Atlas!.GetImage()!;
        page.SetAlphaType(image.GetAlphaType());
        source = source with { X = source.X + region.X, Y = source.Y + region.Y };
        return page;
    }

    /// <summary>False when the source lies outside the picture.</summary>
    private bool DrawQuad(Image image, Image drawn, Texture texture, Area target, Area source)
    {
        float margin = GetImageMargin();
        target = new Area(target.X - margin, target.Y - margin, target.Width + 2 * margin, target.Height + 2 * margin);
        bool now = IsRenderGUIMode();
        if (now)
        {
            if (!SetSourceRect(sourceRect_, drawn, texture, source))
                return false;
            if (renderIsReplace_ && blendMode_ is BLEND_NONE or BLEND_GRAYSCALE && renderForceMaterial_ is null
                && localMatrixIndex_ < 0 && !useFigureClip_ && !setFigureClip_)
            {
                UpdateGUIGroup();
                State state = image.GetAlphaType() == Image.ALPHATYPE_OPAQUE ? SolidPicture : PlainPicture;
                Span<Vector3> corners = stackalloc Vector3[4];
                GetTransRectGL(target.X, target.Y, target.Width, target.Height, corners);
                DrawQuadNow(state, texture, corners, sourceRect_, Colour.White, image);
                return true;
            }
        }
        else if (!UseCache(drawn, texture, source, out bool known))
        {
            return false;
        }
        else if (known)
        {
            Span<Vector3> corners = stackalloc Vector3[4];
            GetTransRectGL(target.X, target.Y, target.Width, target.Height, corners);
            for (int i = 0; i < renderCache_.Count; i++)
                AddImageQuad(renderCache_.Meshes[i]!, corners, renderCache_.SourceRect, renderCache_.Colors[i]);
            return true;
        }

        DrawPasses(image, drawn, now, target);
        return true;
    }

    private void DrawPasses(Image image, Image drawn, bool now, Area target)
    {
        UpdateGLClip();
        Span<Vector3> corners = stackalloc Vector3[4];
        GetTransRectGL(target.X, target.Y, target.Width, target.Height, corners);
        Span<RenderPass> passes = GetRenderPass(drawn, White);
        for (int i = 0; i < passes.Length; i++)
        {
            Color color = passes[i].Begin()[0];
            try
            {
                Material material = GetMaterial(passes[i], drawn, default, color.a);
                if (now)
                {
                    if (material.SetPass(0))
                        DrawQuadNow(StateNow(material), material.Texture!, corners, sourceRect_, color.ToRgba(), image);
                    continue;
                }

                MeshBuilder builder = GetMeshManager()!.GetMeshBuilder(material);
                renderCache_.Meshes[i] = builder;
                renderCache_.Colors[i] = color;
                AddImageQuad(builder, corners, renderCache_.SourceRect, color);
            }
            finally
            {
                passes[i].End();
            }
        }

        if (now)
            return;
        renderCache_.Count = passes.Length;
        renderCache_.Empty = false;
    }

    /// <summary>Looks whether the last draw's results serve and brings the source rectangle up to date; false when there is
    /// nothing to draw.</summary>
    private bool UseCache(Image drawn, Texture texture, Area source, out bool known)
    {
        RenderCache cache = renderCache_;
        int alphaType = drawn.GetAlphaType();
        known = !cache.Empty && cache.Image == drawn && cache.AlphaType == alphaType && cache.RenderQueue == renderQueue_;
        if (known && cache.Source == source)
            return cache.Valid;
        cache.Empty = !known;
        cache.Image = drawn;
        cache.AlphaType = alphaType;
        cache.RenderQueue = renderQueue_;
        cache.Source = source;
        return cache.Valid = SetSourceRect(cache.SourceRect, drawn, texture, source);
    }

    /// <summary>Texture coordinates, v upwards, of a source rectangle held within the picture; false when nothing of it lies
    /// there. </summary>
    private static bool SetSourceRect(RectangleF rect, Image drawn, Texture texture, Area source)
    {
        Area held = HoldWithin(drawn, source);
        if (!(held.Width > 0 && held.Height > 0))
            return false;
        float w = texture.Width, h = texture.Height;
        rect.Set((held.X + InsetNear) / w, (h - (held.Y + InsetNear)) / h,
            (held.X + held.Width - InsetFar) / w, (h - (held.Y + held.Height - InsetFar)) / h);
        return true;
    }

    private static Area HoldWithin(Image drawn, Area source)
    {
        float left = Math.Max(source.X, 0), top = Math.Max(source.Y, 0);
        return new Area(left, top, Math.Min(source.X + source.Width, drawn.width_) - left,
            Math.Min(source.Y + source.Height, drawn.height_) - top);
    }

    /// <summary>Half the enlargement. At large scales it stays below half a pixel of the target, else every picture would grow by
    /// a pixel on each side.</summary>
    private float GetImageMargin()
    {
        const float MostTargetPixels = 0.4f;
        return Math.Min(imageExpand_ / 2, MostTargetPixels * 100 / scale_);
    }

    private static void DrawQuadNow(State state, Texture texture, ReadOnlySpan<Vector3> corners, RectangleF source, uint rgba,
        Image image)
    {
        Span<Vertex> vertices = Gpu.Quads(state, texture, 1);
        vertices[0] = new Vertex(corners[0].X, corners[0].Y, 0, source.left, source.top, rgba);
        vertices[1] = new Vertex(corners[1].X, corners[1].Y, 0, source.right, source.top, rgba);
        vertices[2] = new Vertex(corners[2].X, corners[2].Y, 0, source.right, source.bottom, rgba);
        vertices[3] = new Vertex(corners[3].X, corners[3].Y, 0, source.left, source.bottom, rgba);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(image, 1);
    }

    private static void AddImageQuad(MeshBuilder builder, ReadOnlySpan<Vector3> corners, RectangleF source, Color color) =>
        builder.AddQuad(corners, source.left, source.bottom, source.right - source.left, source.top - source.bottom, color);

    /// <summary>Notes that the picture was used in this frame, which keeps it from expiring.</summary>
    private static void CountImage(Image image, Image drawn, Area source)
    {
        Area held = HoldWithin(drawn, source);
        CountImage(image, (int)(held.Width * held.Height));
    }

    private static void CountImage(Image image, int area)
    {
        if (Config.COUNT_ENABLE)
        {
            Config.drawImageCount_++;
            Config.drawImageArea_ += area;
            if (image.checkCount_ != Config.checkCount_)
                Config.drawSourceImageArea_ += image.width_ * image.height_;
        }

        image.checkCount_ = Config.checkCount_;
    }
}
