using System.Linq;
using Engine;

namespace moriv.vanta.ui;

/// <summary>Pictures: whole, cut, scaled and flipped. Source rectangles are given in the picture's standard size, which is its
/// size in pixels unless it has one.</summary>
public partial class Graphics
{
    /// <summary>The toast about the picture clip was shown.</summary>
    private static bool imageClipWarning_;

    /// <summary>The whole picture with its top left at (x, y).</summary>
    public void DrawImage(Image? image, float x, float y)
    {
        if (!CheckImage(image))
            return;
        image.CheckUse();
        if (image.optimizePass_ == 0)
        {
            int width = image.standardWidth_ >= 1 ? image.standardWidth_ : image.width_;
            int height = image.standardHeight_ >= 1 ? image.standardHeight_ : image.height_;
            _drawImage(image, new Area(x, y, width, height), new Area(0, 0, width, height));
            return;
        }

        int blockWidth = image.optimizeBlockWidth_, blockHeight = image.optimizeBlockHeight_;
        for (int row = 0; row < image.optimizeHeightNum_; row++)
        {
            for (int column = 0; column < image.optimizeWidthNum_; column++)
            {
                Area block = new(column * blockWidth, row * blockHeight, blockWidth, blockHeight);
                _drawImage(image, block with { X = x + block.X, Y = y + block.Y }, block);
            }
        }
    }

    /// <summary>The part at (sx, sy) of the picture, unscaled.</summary>
    public void DrawImage(Image? image, float dx, float dy, int sx, int sy, int width, int height)
    {
        if (CheckImage(image))
            _drawImage(image, new Area(dx, dy, width, height), new Area(sx, sy, width, height));
    }

    /// <summary>A part of the picture, fitted into the rectangle at (dx, dy).</summary>
    public void DrawScaledImage(Image? image, float dx, float dy, float width, float height, int sx, int sy, int swidth,
        int sheight)
    {
        if (CheckImage(image))
            _drawImage(image, new Area(dx, dy, width, height), new Area(sx, sy, swidth, sheight));
    }

    /// <summary>Decodes the picture if it has to be.</summary>
    public void ImageCheckUse(Image? image) => image?.CheckUse();

    /// <summary>Cuts a rectangle out of every balloon that was drawn into the context's picture so far.</summary>
    public void MaskBalloon(int x, int y, int width, int height)
    {
        if (render_ is null)
            return;
        foreach (Image.BalloonRenderTask task in render_.balloonRenderTasks_)
            task.Balloon.AddMask(x, y, width, height);
    }

    public static bool CheckTransparentImageEnable() => true;

    /// <summary>Applies the picture clip and the flip, then draws the picture or the pieces it is made of.</summary>
    private void _drawImage(Image image, Area target, Area source)
    {
        image.CheckUse();
        if (!ClipImage(image, ref target, ref source))
            return;
        if (flipmode_ == FLIP_NONE)
        {
            DrawPieces(image, target, source);
            return;
        }

        PushMatrix(GetFlip(source.Width / 2, source.Height / 2));
        try
        {
            DrawPieces(image, target, source);
        }
        finally
        {
            PopMatrix();
        }
    }

    private Matrix GetFlip(float px, float py)
    {
        if (flipmode_ is FLIP_ROTATE_LEFT or FLIP_ROTATE_RIGHT)
            return Matrix.RotateTemporary(-90, px, py);
        return Matrix.ScaleTemporary((flipmode_ & 1) != 0 ? -1 : 1, (flipmode_ & 2) != 0 ? -1 : 1, px, py);
    }

    /// <summary>False when the picture clip leaves nothing.</summary>
    private bool ClipImage(Image image, ref Area target, ref Area source)
    {
        bool clipsX = !float.IsNaN(imageClip_[0]) && !float.IsNaN(imageClip_[2]);
        bool clipsY = !float.IsNaN(imageClip_[1]) && !float.IsNaN(imageClip_[3]);
        if (!clipsX && !clipsY)
            return true;
        if (image.optimizePass_ != 0 && image.optimizeSeb_ is not null)
        {
            if (Config.PRINT && !imageClipWarning_)
            {
                MorivPlugin.ShowToast("sebを使って最適化した画像に ImageClip は使えません。", 0);
                imageClipWarning_ = true;
            }

            return true;
        }

        (float x, float y, float width, float height) = target;
        (float sx, float sy, float swidth, float sheight) = source;
        bool flipsX = (flipmode_ & 1) != 0, flipsY = (flipmode_ & 2) != 0;
        bool remains = (!clipsX || ClipAxis(imageClip_[0], imageClip_[2], flipsX, ref x, ref width, ref sx, ref swidth))
            && (!clipsY || ClipAxis(imageClip_[1], imageClip_[3], flipsY, ref y, ref height, ref sy, ref sheight));
        target = new Area(x, y, width, height);
        source = new Area(sx, sy, swidth, sheight);
        return remains;
    }

    private static bool ClipAxis(float clipStart, float clipLength, bool flipped, ref float start, ref float length,
        ref float source, ref float sourceLength)
    {
        float left = Math.Max(start, clipStart), right = Math.Min(start + length, clipStart + clipLength);
        float sourceLeft = source + (left - start) / length * sourceLength;
        float sourceRight = source + (right - start) / length * sourceLength;
        float kept = sourceRight - sourceLeft;
        // Also refuses what a length of 0 makes of the ratios.
        if (!(right - left > 0 && kept > 0))
            return false;
        // A flipped picture shows its other end there.
        source = flipped ? (int)(source + (source + sourceLength) - ((int)sourceLeft + kept)) : (int)sourceLeft;
        start = left;
        length = right - left;
        sourceLength = kept;
        return true;
    }

    private void DrawPieces(Image image, Area target, Area source)
    {
        if (image.optimizePass_ == 0)
        {
            _drawBitmap(image, target, source);
            return;
        }

        int sx = (int)source.X, sy = (int)source.Y, column, row = 0;
        if (image.optimizeSeb_ is not null)
        {
            column = FindPart(image, source);
            if (column < 0)
                return;
            sx = 0;
            sy = 0;
        }
        else
        {
            column = sx / image.optimizeBlockWidth_;
            row = sy / image.optimizeBlockHeight_;
            if (column < 0 || column >= image.optimizeWidthNum_ || row < 0 || row >= image.optimizeHeightNum_)
                return;
            sx -= column * image.optimizeBlockWidth_;
            sy -= row * image.optimizeBlockHeight_;
        }

        Area region = source with { X = sx, Y = sy };
        for (int pass = 0; pass < image.optimizePass_; pass++)
        {
            if (image.GetOptimize(column, row, pass) is { } record)
                DrawRecord(image, record, target, region);
        }
    }

    /// <summary>Number of the part that was cut out of the picture for this source rectangle, or -1.</summary>
    private static int FindPart(Image image, Area source)
    {
        int count = image.optimizeSeb_!.Length / Image.OPTSEB_END;
        for (int i = 0; i < count; i++)
        {
            int[] key = image.GetOptimizeSeb(i);
            if (source == new Area(key[Image.OPTSEB_U], key[Image.OPTSEB_V], key[Image.OPTSEB_W], key[Image.OPTSEB_H]))
                return i;
        }

        return -1;
    }

    /// <summary>Draws what a piece holds of the source rectangle, which counts from the top left of the piece's block or part.
    /// </summary>
    private void DrawRecord(Image image, int[] record, Area target, Area source)
    {
        int reference = record[Image.OPT_REF];
        float left = 0, right = target.Width, top = 0, bottom = target.Height;
        float pieceX = record[Image.OPT_SRCX], pieceY = record[Image.OPT_SRCY], width = source.Width, height = source.Height;
        CutToPiece(source.X - record[Image.OPT_X], record[Image.OPT_SRCW], ref pieceX, ref width, ref left, ref right);
        CutToPiece(source.Y - record[Image.OPT_Y], record[Image.OPT_SRCH], ref pieceY, ref height, ref top, ref bottom);

        Image? packed = reference == -1 ? image : image.images_?.ElementAtOrDefault(reference);
        if (packed is null)
            return;
        Area piece = new(pieceX, pieceY, width, height);
        if (!CheckLocalMatrix())
        {
            _drawBitmap(packed, new Area(target.X + left, target.Y + top, right - left, bottom - top), piece);
            return;
        }
        // The local matrices act about the whole picture's position, so the piece moves inside them.
        PushMatrix(Matrix.TranslateTemporary(left, top));
        try
        {
            _drawBitmap(packed, target with { Width = right - left, Height = bottom - top }, piece);
        }
        finally
        {
            PopMatrix();
        }
    }

    /// <summary>Narrows one axis of source and target to what the piece holds.</summary>
    private static void CutToPiece(float offset, int pieceLength, ref float source, ref float sourceLength, ref float start,
        ref float end)
    {
        float scale = (end - start) / sourceLength;
        if (offset < 0)
        {
            start -= offset * scale;
            sourceLength += offset;
            offset = 0;
        }

        source += offset;
        float excess = offset + sourceLength - pieceLength;
        if (excess <= 0)
            return;
        end -= excess * scale;
        sourceLength -= excess;
    }

    private static bool CheckImage([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] Image? image)
    {
        if (image is not null)
            return true;
        if (Config.PRINT)
            Log.Info("[drawImage] image=null");
        return false;
    }
}
