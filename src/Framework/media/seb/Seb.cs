namespace moriv.vanta.ui;

/// <summary>A layered animation: buttons, window frames, digits, figures and effects. Each layer shows at each frame a part
/// of one of its set's pictures, a shape, or nothing. One thread at a time uses an animation.</summary>
/// <remarks>Sprite records are arrays of <see cref="SP_END"/> values. Those that a query returns, and rectangles, are
/// overwritten by the next query.</remarks>
public partial class Seb
{
    /// <summary>Texture numbers below 0: nothing, shapes, and marks for depth sorting.</summary>
    public const int TEXID_NONE = -1, TEXID_FRECT = -2, TEXID_RECT = -3, TEXID_LINE = -4,
        TEXID_HIDELINE = -8, TEXID_HIDERECT = -9;

    /// <summary>Positions in a sprite record: frame, texture, source corner, size, place, mirrored or not, blend and
    /// colour.</summary>
    public const int SP_FRAME_NO = 0, SP_TEX_ID = 1, SP_U = 2, SP_V = 3, SP_W = 4, SP_H = 5, SP_TRANS_X = 6, SP_TRANS_Y = 7,
        SP_REVERS_U = 8, SP_REVERS_V = 9, SP_BLEND = 10, SP_COLOR = 11, SP_END = 12;

    internal const int FlipVertical = 1, FlipHorizontal = 2;

    [ThreadStatic]
    private static SpriteBuffers? threadBuffers_;

    private SebData? data_;
    private string name_ = "";
    private int currentFrame_;
    private int flip_;
    private float offsetX_, offsetY_;
    private SpriteBuffers? ownBuffers_;
    private SpriteCache? cache_;

    /// <summary>The set that owns the animation and whose pictures it shows.</summary>
    internal ResourceManager? manager_;

    public Seb(byte[] data) : this(new ByteArrayInputStream(data))
    {
    }

    /// <summary>Reads the stream and closes it.</summary>
    public Seb(InputStream stream)
    {
        try
        {
            data_ = SebData.Read(stream);
        }
        finally
        {
            stream.Close();
        }
    }

    /// <summary>The same animation with a frame, mirroring and cache of its own.</summary>
    public Seb(Seb seb)
    {
        data_ = seb.data_;
        name_ = seb.name_;
        manager_ = seb.manager_;
    }

    public int GetMaxFrame() => data_?.Frames ?? 0;

    public int GetLayersNum() => data_?.Layers ?? 0;

    public int GetCurFrame() => currentFrame_;

    public void SetCurFrame(int frame) => currentFrame_ = frame;

    /// <summary>Goes on by one frame, and back to the first after the last.</summary>
    public void Frame() => currentFrame_ = currentFrame_ + 1 < GetMaxFrame() ? currentFrame_ + 1 : 0;

    /// <summary>Mirrors the whole animation horizontally (u) and vertically (v), or not.</summary>
    public void Reverse(bool u, bool v)
    {
        flip_ = (u ? FlipHorizontal : 0) | (v ? FlipVertical : 0);
        cache_?.Clear();
    }

    public bool IsFlipHorizontal() => (flip_ & FlipHorizontal) != 0;

    public bool IsFlipVertical() => (flip_ & FlipVertical) != 0;

    /// <summary>Keeps the records of that many recent frames.</summary>
    public void SetCacheSize(int size) => cache_ = new SpriteCache(size, GetLayersNum());

    /// <summary>Moves everything drawn from now on.</summary>
    public void SetOffset(float x, float y)
    {
        offsetX_ = x;
        offsetY_ = y;
    }

    public void ClearOffset() => SetOffset(0, 0);

    public string GetName() => name_;

    public void SetName(string name) => name_ = name;

    public ResourceManager? GetManager() => manager_;

    public override string ToString() => "[" + name_ + "] " + base.ToString();

    /// <summary>Animations are never clipped by themselves.</summary>
    public void SetClip(int x, int y, int w, int h)
    {
    }

    public int[]? GetClip() => null;

    public void ClearClip()
    {
    }

    /// <summary>Drops the animation; copies keep theirs.</summary>
    public void Dispose()
    {
        currentFrame_ = 0;
        cache_ = null;
        data_ = null;
    }

    /// <summary>What a layer shows at a frame, or null.</summary>
    public int[]? GetSprite(int frameNo, int lineNo) => Resolve(OwnBuffers, frameNo, lineNo);

    public int[]?[] GetSprites(int frameNo) => Resolve(OwnBuffers, frameNo);

    /// <summary>As <see cref="GetSprite"/>, in buffers that all animations of a thread share.</summary>
    public int[]? GetSpriteLocal(int frameNo, int lineNo) => Resolve(ThreadBuffers, frameNo, lineNo);

    public int[]?[] GetSpritesLocal(int frameNo) => Resolve(ThreadBuffers, frameNo);

    /// <summary>Writes key record number <paramref name="index"/>, counted over all layers.</summary>
    public void ConvBufferToSprite(int index, int[] sprite) => data_!.Copy(index, flip_, sprite);

    /// <summary>Left, top, width and height of what a frame shows.</summary>
    public short[] GetBoundingRect(int frame)
    {
        short[] result = ThreadBuffers.FrameRect;
        ReadOnlySpan<int> rect = data_!.FrameBounds(frame);
        for (int i = 0; i < result.Length; i++)
            result[i] = (short)rect[i];
        if (IsFlipHorizontal())
            result[0] = (short)Mirror(result[0], result[2]);
        if (IsFlipVertical())
            result[1] = (short)Mirror(result[1], result[3]);
        return result;
    }

    /// <summary>Left, top, width and height around all frames.</summary>
    public int[] GetBoundingRect()
    {
        int[] result = ThreadBuffers.WholeRect;
        data_!.WholeBounds.CopyTo(result);
        if (IsFlipHorizontal())
            result[0] = Mirror(result[0], result[2]);
        if (IsFlipVertical())
            result[1] = Mirror(result[1], result[3]);
        return result;
    }

    /// <summary>Where something lies once mirrored about the origin. Odd sizes lie one pixel further left or up.</summary>
    internal static int Mirror(int position, int size) => -position - 2 * (size / 2);

    private static SpriteBuffers ThreadBuffers => threadBuffers_ ??= new SpriteBuffers();

    private SpriteBuffers OwnBuffers => ownBuffers_ ??= new SpriteBuffers();

    private int[]?[] Resolve(SpriteBuffers buffers, int frame)
    {
        int[]?[] result = buffers.Result(GetLayersNum());
        for (int layer = 0; layer < result.Length; layer++)
            result[layer] = Resolve(buffers, frame, layer);
        return result;
    }

    private int[]? Resolve(SpriteBuffers buffers, int frame, int layer)
    {
        if (cache_ is not null)
        {
            if (cache_.Find(frame, layer) is { } cached)
                return cached;
            return data_!.Find(frame, layer) < 0 ? null : Fill(cache_.Take(layer));
        }

        return Fill(buffers.Work(layer));

        int[]? Fill(int[] sprite) => data_!.Resolve(frame, layer, flip_, sprite) ? sprite : null;
    }
}
