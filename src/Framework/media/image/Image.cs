using Engine;

namespace moriv.vanta.ui;

/// <summary>A picture: a handle over one engine texture that need not exist yet. Pictures made from bytes, files or archive
/// entries are decoded at their first use and may give the texture back; all others are disposed when they expire.
/// Textures are touched on the main thread only; operations that need one post their work there and wait.</summary>
public partial class Image
{
    /// <summary>Positions in an optimisation record, and its length.</summary>
    public const int OPT_REF = 0, OPT_X = 1, OPT_Y = 2, OPT_SRCX = 3, OPT_SRCY = 4, OPT_SRCW = 5, OPT_SRCH = 6, OPT_END = 7;

    /// <summary>Positions in the key of an optimised animation part, and its length.</summary>
    public const int OPTSEB_U = 0, OPTSEB_V = 1, OPTSEB_W = 2, OPTSEB_H = 3, OPTSEB_END = 4;

    /// <summary>No transparent pixel.</summary>
    public const int ALPHATYPE_OPAQUE = 0;

    /// <summary>Every pixel is either fully transparent or fully opaque.</summary>
    public const int ALPHATYPE_ALPHATEST = 1;

    /// <summary>Half-transparent pixels and no opaque ones.</summary>
    public const int ALPHATYPE_TRANSPARENT = 2;

    /// <summary>Half-transparent and opaque pixels.</summary>
    public const int ALPHATYPE_OPATRANS = 3;

    /// <summary>Texture formats, by the engine's codes.</summary>
    public enum Format { Default = -1, ARGB4444 = 2, RGB24 = 3, ARGB32 = 5, RGB565 = 7 }

    /// <summary>Texture filters, by the engine's codes.</summary>
    public enum Filter { Default = -1, Point = 0, Bilinear = 1, Trilinear = 2 }

    /// <summary>Outcome of moving a picture into an atlas; <c>Over</c> means that there was no room.</summary>
    public enum Result { Success = 0, Failure = 1, Over = 2 }

    /// <summary>Makes the picture that an asynchronous creation waits for.</summary>
    public delegate Image CreateAsyncMethod();

    private const int SizeBeforeDecoding = 240;

    public const Format DEFAULT_FORMAT = Format.ARGB32;
    public const Filter DEFAULT_FILTER = Filter.Point;

    /// <summary>The texture; null while not decoded, after release and after disposal.</summary>
    public Texture? image_;
    public string name_ = "";

    /// <summary>Size in pixels; files and archive entries count as 240 x 240 until they are decoded.</summary>
    public int width_, height_;
    public Format format_;
    public Filter filter_;

    /// <summary>What the constructor was asked for; a late decode uses the defaults.</summary>
    public Format requestFormat_ = Format.Default;
    public Filter requestFilter_ = Filter.Point;

    /// <summary>Encoded bytes of a picture held in memory.</summary>
    public byte[]? src_;

    /// <summary>Bytes of the optimisation file, attached in advance by a resource set.</summary>
    public byte[]? optSrc_;
    public string? file_;
    public string? paletteFile_;

    /// <summary>Record store and record of the archive that holds <see cref="file_"/>; -1 is the packaged data.</summary>
    public int rsId_ = -1, rcId_ = -1;

    /// <summary>The resource set keeps encoded bytes for this picture instead of decoding it.</summary>
    public bool useBin_;

    public bool lockExpiration_;

    /// <summary>Draw passes without use before this picture expires; -1 takes the common value.</summary>
    public int localSourceImageValidateFrames_ = -1;

    /// <summary>Size the picture stands for on screen and in source rectangles; below 1 it is the real size.</summary>
    public int standardWidth_, standardHeight_;

    /// <summary>Draw pass of the last use.</summary>
    public int checkCount_;
    public int transparentColor_;
    public bool isDisposed_;

    /// <summary>Made blank at run time: it cannot be decoded again.</summary>
    public bool isCreateImage_;

    /// <summary>Disposed, not merely given back, when it expires.</summary>
    public bool isForceExpiration_;
    public int alpha_ = 255;

    /// <summary>One of the alpha types, -1 while undetermined.</summary>
    public int alphaType_ = -1;
    public int renderQueue_;

    public int imageAtlasId_ = -1;
    public ImageAtlas.AtlasRegion? atlasRegion_;

    /// <summary>Texts, balloons and touch areas recorded while drawing into this picture, replayed when it is drawn.</summary>
    public List<TextRenderTask> textRenderTasks_ = [];
    public List<BalloonRenderTask> balloonRenderTasks_ = [];
    public List<TouchTask> touchTasks_ = [];

    public static ImageAtlasManager? atlasMan_;

    /// <summary>A picture without content, size 0.</summary>
    public Image() => atlasMan_ ??= ImageAtlasManager.GetInstance();

    /// <summary>Over a texture, which it owns from now on.</summary>
    public Image(Texture image) : this()
    {
        image_ = image;
        width_ = image.Width;
        height_ = image.Height;
        if (Config.COUNT_ENABLE)
            Config.createImageArea_ += width_ * height_;
    }

    /// <summary>A blank picture filled with opaque colours.</summary>
    public Image(int[] rgb, int width, int height, Format format = Format.Default, Filter filterMode = Filter.Default) : this()
    {
        requestFormat_ = format;
        requestFilter_ = filterMode;
        MainThread.Run(() => BecomeBlank(width, height, format, filterMode));
        SetRGBPixels(0, 0, width, height, rgb, 0);
    }

    /// <summary>Encoded bytes, decoded at the first use.</summary>
    public Image(byte[] src, Format format = Format.Default, Filter filterMode = Filter.Default) : this()
    {
        requestFormat_ = format;
        requestFilter_ = filterMode;
        src_ = src;
        int[] size = GetAreaSize(src);
        width_ = size[0];
        height_ = size[1];
    }

    /// <summary>A packaged file, read and decoded at the first use.</summary>
    public Image(string file, Format format = Format.Default, Filter filterMode = Filter.Default)
        : this(-1, -1, file, null, format, filterMode)
    {
    }

    /// <summary>A packaged file whose colours are replaced by a palette file.</summary>
    public Image(string file, string? paletteFile, Format format = Format.Default, Filter filterMode = Filter.Default)
        : this(-1, -1, file, paletteFile, format, filterMode)
    {
    }

    /// <summary>An entry of the archive kept in a record.</summary>
    public Image(int rsId, int rcId, string file, string? paletteFile, Format format = Format.Default,
        Filter filterMode = Filter.Default) : this()
    {
        requestFormat_ = format;
        requestFilter_ = filterMode;
        rsId_ = rsId;
        rcId_ = rcId;
        file_ = file;
        paletteFile_ = paletteFile;
        width_ = SizeBeforeDecoding;
        height_ = SizeBeforeDecoding;
    }

    public bool IsDisposed => isDisposed_;

    public Texture? GetImage() => image_;

    /// <summary>The texture, whose pixels can be read and written; null while there is none. A render target is
    /// refused.</summary>
    public Texture? GetTexture2D() => image_ is Target
        ? throw new ArgumentException("GetTexture2D was called for something other than a 2D texture")
        : image_;

    /// <summary>A drawing context that draws into this picture; null without a texture.</summary>
    public Graphics? GetGraphics() => MainThread.Ask(() => image_ is null ? null : new Graphics(this));

    public int GetWidth() => width_;

    public int GetHeight() => height_;

    public int GetAlpha() => alpha_;

    public void SetAlphaType(int alphaType) => alphaType_ = alphaType;

    public void SetStandardResolution(int width, int height)
    {
        standardWidth_ = width;
        standardHeight_ = height;
    }

    public void SetName(string name) => name_ = name;

    public string GetName() => name_;

    public override string ToString() => "[" + name_ + "] " + base.ToString();
}
