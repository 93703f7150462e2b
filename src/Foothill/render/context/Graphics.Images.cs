namespace moriv.vanta.ui;

/// <summary>Pictures: whole, cut, scaled and flipped. Source rectangles are given in the picture's standard size, which is its size
/// in pixels unless it has one.</summary>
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
            _drawImage(image, x, y, width, height, 0, 0, width, height);
            return;
        }
        int blockWidth = image.optimizeBlockWidth_, blockHeight = image.optimizeBlockHeight_;
        for (int row = 0; row < image.optimizeHeightNum_; row++)
        {
            for (int column = 0; column < image.optimizeWidthNum_; column++)
            {
                int sx = column * blockWidth, sy = row * blockHeight;
                _drawImage(image, x + sx, y + sy, blockWidth, blockHeight, sx, sy, blockWidth, blockHeight);
            }
        }
    }

    /// <summary>The part at (sx, sy) of the picture, unscaled.</summary>
    public void DrawImage(Image? image, float dx, float dy, int sx, int sy, int width, int height)
    {
        if (CheckImage(image))
            _drawImage(image, dx, dy, width, height, sx, sy, width, height);
    }

    /// <summary>A part of the picture, fitted into the rectangle at (dx, dy).</summary>
    public void DrawScaledImage(Image? image, float dx, float dy, float width, float height, int sx, int sy, int swidth,
        int sheight)
    {
        if (CheckImage(image))
            _drawImage(image, dx, dy, width, height, sx, sy, swidth, sheight);
    }

    /// <summary>Decodes the picture if it has to be.</summary>
    public void ImageCheckUse(Image? image) => image?.CheckUse();

    /// <summary>Cuts a rectangle out of every balloon that was drawn into the context's picture so far.</summary>
    public void MaskBalloon(int x, int y, int width, int height)
    {
        if (render_ == null)
            return;
        foreach (Image.BalloonRenderTask task in render_.balloonRenderTasks_)
            task.Balloon.AddMask(x, y, width, height);
    }

    public static bool CheckTransparentImageEnable() => true;

    /// <summary>Applies the picture clip and the flip, then draws the picture or the pieces it is made of.</summary>
    private void _drawImage(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth,
        float sheight)
    {
        image.CheckUse();
        if (!ClipImage(image, ref dx, ref dy, ref width, ref height, ref sx, ref sy, ref swidth, ref sheight))
            return;
        if (flipmode_ == FLIP_NONE)
        {
            DrawPieces(image, dx, dy, width, height, sx, sy, swidth, sheight);
            return;
        }
        PushMatrix(GetFlip(swidth / 2, sheight / 2));
        try
        {
            DrawPieces(image, dx, dy, width, height, sx, sy, swidth, sheight);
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
    private bool ClipImage(Image image, ref float dx, ref float dy, ref float width, ref float height, ref int sx, ref int sy,
        ref float swidth, ref float sheight)
    {
        bool clipsX = !float.IsNaN(imageClip_[0]) && !float.IsNaN(imageClip_[2]);
        bool clipsY = !float.IsNaN(imageClip_[1]) && !float.IsNaN(imageClip_[3]);
        if (!clipsX && !clipsY)
            return true;
        if (image.optimizePass_ != 0 && image.optimizeSeb_ != null)
        {
            if (Config.PRINT && !imageClipWarning_)
            {
                MorivPlugin.ShowToast("sebを使って最適化した画像に ImageClip は使えません。", 0);
                imageClipWarning_ = true;
            }
            return true;
        }
        return (!clipsX || ClipAxis(imageClip_[0], imageClip_[2], (flipmode_ & 1) != 0, ref dx, ref width, ref sx, ref swidth))
            && (!clipsY || ClipAxis(imageClip_[1], imageClip_[3], (flipmode_ & 2) != 0, ref dy, ref height, ref sy, ref sheight));
    }

    private static bool ClipAxis(float clipStart, float clipLength, bool flipped, ref float start, ref float length, ref int source,
        ref float sourceLength)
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

    private void DrawPieces(Image image, float dx, float dy, float width, float height, int sx, int sy, float swidth, float sheight)
    {
        if (image.optimizePass_ == 0)
        {
            _drawBitmap(image, dx, dy, width, height, sx, sy, swidth, sheight);
            return;
        }
        int column, row, originX, originY;
        if (image.optimizeSeb_ != null)
        {
            column = FindPart(image, sx, sy, swidth, sheight);
            row = 0;
            if (column < 0)
                return;
            originX = sx;
            originY = sy;
        }
        else
        {
            column = sx / image.optimizeBlockWidth_;
            row = sy / image.optimizeBlockHeight_;
            if (column < 0 || column >= image.optimizeWidthNum_ || row < 0 || row >= image.optimizeHeightNum_)
                return;
            originX = column * image.optimizeBlockWidth_;
            originY = row * image.optimizeBlockHeight_;
        }
        for (int pass = 0; pass < image.optimizePass_; pass++)
        {
            if (image.GetOptimize(column, row, pass) is { } record)
                DrawRecord(image, record, dx, dy, width, height, sx - originX, sy - originY, swidth, sheight);
        }
    }

    /// <summary>Number of the part that was cut out of the picture for this source rectangle, or -1.</summary>
    private static int FindPart(Image image, int sx, int sy, float swidth, float sheight)
    {
        int count = image.optimizeSeb_!.Length / Image.OPTSEB_END;
        for (int i = 0; i < count; i++)
        {
            int[] key = image.GetOptimizeSeb(i);
            if (key[Image.OPTSEB_U] == sx && key[Image.OPTSEB_V] == sy && key[Image.OPTSEB_W] == swidth
                && key[Image.OPTSEB_H] == sheight)
                return i;
        }
        return -1;
    }

    /// <summary>Draws what a piece holds of the source rectangle, whose top left lies at (x, y) from the region's.</summary>
    private void DrawRecord(Image image, int[] record, float dx, float dy, float width, float height, int x, int y, float swidth,
        float sheight)
    {
        int reference = record[Image.OPT_REF];
        int pieceX = record[Image.OPT_SRCX], pieceY = record[Image.OPT_SRCY];
        float left = 0, right = width, top = 0, bottom = height, sourceWidth = swidth, sourceHeight = sheight;
        CutToPiece(x - record[Image.OPT_X], record[Image.OPT_SRCW], width / swidth, ref pieceX, ref sourceWidth, ref left, ref right);
        CutToPiece(y - record[Image.OPT_Y], record[Image.OPT_SRCH], height / sheight, ref pieceY, ref sourceHeight, ref top,
            ref bottom);

        Image? packed = reference == -1 ? image : image.images_ != null && reference < image.images_.Length
            ? image.images_[reference] : null;
        if (packed == null)
            return;
        if (!CheckLocalMatrix())
        {
            _drawBitmap(packed, dx + left, dy + top, right - left, bottom - top, pieceX, pieceY, sourceWidth, sourceHeight);
            return;
        }
        // The local matrices act about the whole picture's position, so the piece moves inside them.
        PushMatrix(Matrix.TranslateTemporary(left, top));
        try
        {
            _drawBitmap(packed, dx, dy, right - left, bottom - top, pieceX, pieceY, sourceWidth, sourceHeight);
        }
        finally
        {
            PopMatrix();
        }
    }

    private static void CutToPiece(int offset, int pieceLength, float scale, ref int source, ref float sourceLength, ref float start,
        ref float end)
    {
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
        if (image != null)
            return true;
        if (Config.PRINT)
            Log.Info("[drawImage] image=null");
        return false;
    }
}
