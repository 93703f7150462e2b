/*
 * Takes a picture and a source rectangle in standard size, turns them into a texture and pixel
 * coordinates, and draws one quad per pass. _drawBitmap scales the source, swaps in the atlas page
 * or a grayscale copy, sets queue and matrix, and leaves the quad to DrawQuad. That draws at once
 * in GUI mode, by the short way or through DrawPasses, and otherwise adds to mesh builders,
 * reusing renderCache_ while picture, alpha type and queue stay the same. Recorded touches are
 * replayed before the quad, texts and balloons after it.
 */
using System.Numerics;
using Engine;

namespace moriv.vanta.ui;

/// <summary>One rectangle of one picture as one quad. Plain pictures on the screen take a short way without passes and materials; it
/// lands on the same pixels as the long one.</summary>
public partial class Graphics
{
    /// <summary>Keeps samples off the neighbouring texels: inset of the source at the near and at the far edge.</summary>
    private const float InsetNear = 0.005f, InsetFar = 0.01f;

    /// <summary>
    /// Both are untinted, which fits the white that the short way passes as colour.
    /// </summary>
    private static readonly State plainPicture_ = new(Blend.Alpha, untinted: true);
    private static readonly State solidPicture_ = new(Blend.Off, untinted: true);

    /// <summary>By how many pixels pictures are enlarged, half on each side, so that tiles leave no gap between them.</summary>
    private static float imageExpand_ = 0.2f;

    /// <summary>
    /// Scratch rectangle for immediate drawing, reused to spare an allocation per draw. Its content
    /// holds only until the next SetSourceRect on it; batched drawing uses the rectangle in the
    /// cache.
    /// </summary>
    private readonly RectangleF sourceRect_ = new();

    public static void SetImageExpand(float expand) => imageExpand_ = expand;

    private void _drawBitmap(Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth,
        float sheight)
    {
        // Comes first because the sizes, the atlas region and the texture are read below.
        image.CheckUse();
        if (image.standardWidth_ >= 1)
        {
            // The cast keeps the fraction. With width_ 512 and standardWidth_ 256 the scale is 2,
            // so sx 10 and swidth 30 become 20 and 60. A standard size below 1 means there is
            // none.
            float scale = (float)image.width_ / image.standardWidth_;
            sx *= scale;
            swidth *= scale;
        }
        if (image.standardHeight_ >= 1)
        {
            float scale = (float)image.height_ / image.standardHeight_;
            sy *= scale;
            sheight *= scale;
        }

        // The position within the picture itself, kept because UseAtlas moves sx and sy onto the
        // page and GetGrayscale takes both.
        float askedX = sx, askedY = sy;
        Image drawn = UseAtlas(image, ref sx, ref sy);
        if (blendMode_ == BLEND_GRAYSCALE && drawn.GetImage() is { } colored and not Target)
        {
            // The copy is read from its top left corner, hence the source position 0 afterwards;
            // the source size stays.
            drawn = GetGrayscale(image, drawn, colored, askedX, askedY, swidth, sheight, sx, sy);
            sx = 0;
            sy = 0;
        }
        // Leaves before anything is pushed, so there is nothing to undo.
        if (drawn.GetImage() is not { } texture)
            return;

        // The picture's queue is an offset to the current one. The same test guards the pop in the
        // finally block, so the picture's value must not change in between.
        if (image.renderQueue_ != 0)
            PushRenderQueue(renderQueue_ + image.renderQueue_);
        BeginRenderMatrix(ref dx, ref dy);
        try
        {
            // Stands before the quad, so touches are replayed even when DrawQuad finds nothing to
            // draw.
            if (isGUI_ && image.touchTasks_.Count > 0)
                ReplayTouches(image, dx - sx, dy - sy);
            // Skips texts, balloons and the count; the finally block still restores matrix and
            // queue.
            if (!DrawQuad(image, drawn, texture, dx, dy, width, height, sx, sy, swidth, sheight))
                return;
            if (isGUI_ && image.textRenderTasks_.Count + image.balloonRenderTasks_.Count > 0)
                ReplayTasks(image, dx, dy, width, height, sx, sy, swidth, sheight);
        }
        finally
        {
            EndRenderMatrix();
            if (image.renderQueue_ != 0)
                PopRenderQueue();
        }
        // Counts only source pixels inside the picture: sx -5 with swidth 20 gives 15 - 0 = 15.
        float usedWidth = Math.Min(sx + swidth, drawn.width_) - Math.Max(sx, 0);
        CountImage(image, (int)(usedWidth * (Math.Min(sy + sheight, drawn.height_) - Math.Max(sy, 0))));
    }

    /// <summary>The atlas page that holds the picture, with the source position on it; else the picture itself.</summary>
    private static Image UseAtlas(Image image, ref float sx, ref float sy)
    {
        if (image.atlasRegion_ is not { } region || !region.IsValid())
            return image;
        Image page = region.Atlas!.GetImage()!;
        // The page takes over the picture's alpha type because UseCache and GetRenderPass are
        // given the page, not the picture.
        page.SetAlphaType(image.GetAlphaType());
        // A region at X 64 turns sx 10 into 74.
        sx += region.X;
        sy += region.Y;
        return page;
    }

    /// <summary>False when the source lies outside the picture.</summary>
    private bool DrawQuad(Image image, Image drawn, Texture texture, float dx, float dy, float width, float height, float sx,
        float sy, float swidth, float sheight)
    {
        // Only the target grows: a margin of 0.1 moves the corner by -0.1 and adds 0.2 to the
        // width, while the source rectangle stays.
        float margin = GetImageMargin();
        dx -= margin;
        dy -= margin;
        width += 2 * margin;
        height += 2 * margin;
        bool now = IsRenderGUIMode();
        if (now)
        {
            if (!SetSourceRect(sourceRect_, drawn, texture, sx, sy, swidth, sheight))
                return false;
            // The short way needs a state without forced material, local matrix or figure clip.
            // The "or" belongs to the pattern, so both blend modes are subject to all the other
            // conditions.
            if (renderIsReplace_ && blendMode_ is BLEND_NONE or BLEND_GRAYSCALE && renderForceMaterial_ == null
                && localMatrixIndex_ < 0 && !useFigureClip_ && !setFigureClip_)
            {
                UpdateGUIGroup();
                State state = image.GetAlphaType() == Image.ALPHATYPE_OPAQUE ? solidPicture_ : plainPicture_;
                Span<Vector3> corners = stackalloc Vector3[4];
                GetTransRectGL(dx, dy, width, height, corners);
                DrawQuadNow(state, texture, corners, sourceRect_, Colour.White, image);
                return true;
            }
        }
        else if (!UseCache(drawn, texture, sx, sy, swidth, sheight, out bool known))
        {
            return false;
        }
        else if (known)
        {
            // The target position is not part of the cache, so the corners are worked out anew,
            // while builders and colours are taken over without running the passes.
            Span<Vector3> corners = stackalloc Vector3[4];
            GetTransRectGL(dx, dy, width, height, corners);
            for (int i = 0; i < renderCache_.Count; i++)
                AddImageQuad(renderCache_.Meshes[i]!, corners, renderCache_.SourceRect, renderCache_.Colors[i]);
            return true;
        }
        DrawPasses(image, drawn, now, dx, dy, width, height);
        return true;
    }

    /// <summary>
    /// Expects the source rectangle to be set already: sourceRect_ when drawing now, the one in
    /// renderCache_ otherwise.
    /// </summary>
    private void DrawPasses(Image image, Image drawn, bool now, float dx, float dy, float width, float height)
    {
        UpdateGLClip();
        Span<Vector3> corners = stackalloc Vector3[4];
        GetTransRectGL(dx, dy, width, height, corners);
        Span<RenderPass> passes = GetRenderPass(drawn);
        for (int i = 0; i < passes.Length; i++)
        {
            // The first colour of the pass serves all four corners.
            Color color = passes[i].Begin()[0];
            try
            {
                Material material = GetMaterial(passes[i], drawn, default, color.a);
                if (now)
                {
                    if (material.SetPass(0))
                        DrawQuadNow(StateNow(material), material.Texture!, corners, sourceRect_, color.ToRgba(), image);
                    // Still runs End through the finally block, and keeps immediate drawing from
                    // writing to the cache.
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
        // Marked as filled only after the last pass, so an exception in a pass leaves the cache
        // empty and the next draw starts over.
        renderCache_.Count = passes.Length;
        renderCache_.Empty = false;
    }

    /// <summary>Looks whether the last draw's results serve and brings the source rectangle up to date; false when there is nothing
    /// to draw.</summary>
    private bool UseCache(Image drawn, Texture texture, float sx, float sy, float swidth, float sheight, out bool known)
    {
        RenderCache cache = renderCache_;
        int alphaType = drawn.GetAlphaType();
        // Other state that passes or materials depend on is not compared here, so a change to it
        // has to empty the cache.
        known = !cache.Empty && cache.Image == drawn && cache.AlphaType == alphaType && cache.RenderQueue == renderQueue_;
        float[] source = cache.Source;
        // Repeats the stored answer, including false for a source outside the picture.
        if (known && source[0] == sx && source[1] == sy && source[2] == swidth && source[3] == sheight)
            return cache.Valid;
        // A new source rectangle alone keeps the builders and colours valid; only a new picture,
        // alpha type or queue discards them.
        cache.Empty = !known;
        cache.Image = drawn;
        cache.AlphaType = alphaType;
        cache.RenderQueue = renderQueue_;
        source[0] = sx;
        source[1] = sy;
        source[2] = swidth;
        source[3] = sheight;
        return cache.Valid = SetSourceRect(cache.SourceRect, drawn, texture, sx, sy, swidth, sheight);
    }

    /// <summary>Texture coordinates, v upwards, of a source rectangle held within the picture; false when nothing of it lies there.
    /// </summary>
    private static bool SetSourceRect(RectangleF rect, Image drawn, Texture texture, float sx, float sy, float swidth, float sheight)
    {
        // The far edges are taken before sx and sy are raised to 0. For sx -4 and swidth 20 in a
        // wide picture, right is 16; the other way round it would be 20.
        float right = Math.Min(sx + swidth, drawn.width_), bottom = Math.Min(sy + sheight, drawn.height_);
        sx = Math.Max(sx, 0);
        sy = Math.Max(sy, 0);
        // Written as a negation so that NaN is refused as well as an empty rectangle.
        if (!(right > sx && bottom > sy))
            return false;
        float w = texture.Width, h = texture.Height;
        // On a 100 by 100 texture, the source (0, 0, 50, 50) gives left 0.00005, top 0.99995,
        // right 0.4999 and bottom 0.5001.
        rect.Set((sx + InsetNear) / w, (h - (sy + InsetNear)) / h, (right - InsetFar) / w, (h - (bottom - InsetFar)) / h);
        return true;
    }

    /// <summary>Half the enlargement. At large scales it stays below half a pixel of the target, else every picture would grow by a
    /// pixel on each side.</summary>
    private float GetImageMargin()
    {
        const float MostTargetPixels = 0.4f;
        // With the default enlargement, scale_ 100 gives min(0.1, 0.4) = 0.1, and scale_ 800 gives
        // min(0.1, 0.05) = 0.05, which is 0.4 pixels of the target.
        return Math.Min(imageExpand_ / 2, MostTargetPixels * 100 / scale_);
    }

    private static void DrawQuadNow(State state, Texture texture, ReadOnlySpan<Vector3> corners, RectangleF source, uint rgba,
        Image image)
    {
        Span<Vertex> vertices = Gpu.Quads(state, texture, 1);
        // Corners run top left, top right, bottom right, bottom left in the source; the texture
        // coordinates depend on GetTransRectGL keeping that order.
        vertices[0] = new Vertex(corners[0].X, corners[0].Y, 0, source.left, source.top, rgba);
        vertices[1] = new Vertex(corners[1].X, corners[1].Y, 0, source.right, source.top, rgba);
        vertices[2] = new Vertex(corners[2].X, corners[2].Y, 0, source.right, source.bottom, rgba);
        vertices[3] = new Vertex(corners[3].X, corners[3].Y, 0, source.left, source.bottom, rgba);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(image, 1);
    }

    /// <summary>
    /// AddQuad gets the bottom edge and a height. As v points upwards, top less bottom is positive.
    /// </summary>
    private static void AddImageQuad(MeshBuilder builder, ReadOnlySpan<Vector3> corners, RectangleF source, Color color) =>
        builder.AddQuad(corners, source.left, source.bottom, source.right - source.left, source.top - source.bottom, color);

    /// <summary>Notes that the picture was used in this frame, which keeps it from expiring.</summary>
    private static void CountImage(Image image, int area)
    {
        if (Config.COUNT_ENABLE)
        {
            Config.drawImageCount_++;
            Config.drawImageArea_ += area;
            // The mark still holds an older count at the first use in a frame, so the source area
            // is added once: a 100 by 50 picture drawn three times adds 5000, not 15000. The mark
            // must therefore be set after this test.
            if (image.checkCount_ != Config.checkCount_)
                Config.drawSourceImageArea_ += image.width_ * image.height_;
        }
        image.checkCount_ = Config.checkCount_;
    }
}
