using System.IO;
using SkiaSharp;

namespace Engine;

/// <summary>The formats that the game tells apart; all but the last are kept as four bytes a pixel.</summary>
public enum PixelFormat
{
    Argb4444 = 2,
    Rgb24 = 3,
    Argb32 = 5,
    Rgb565 = 7,

    /// <summary>White with this alpha, one byte a pixel: glyphs.</summary>
    Alpha8 = 1,
}

/// <summary>A picture on the graphics card with a copy of its pixels (RGBA, rows from the bottom up, as render targets are).
/// Pixels may be prepared on any thread; the card gets them on the main thread, with the first draw after <see cref="Apply"/>.
/// </summary>
public class Texture : IDisposable
{
    private bool smooth_, evenPixels_, repeat_;
    private bool changed_ = true;

    public Texture(int width, int height, PixelFormat format = PixelFormat.Argb32, bool smooth = false)
        : this(width, height, format, smooth, new byte[width * height * (format == PixelFormat.Alpha8 ? 1 : 4)])
    {
    }

    internal Texture(int width, int height, PixelFormat format, bool smooth, byte[]? pixels)
    {
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(width);
        ArgumentOutOfRangeException.ThrowIfNegativeOrZero(height);
        Width = width;
        Height = height;
        Format = format;
        smooth_ = smooth;
        Pixels = pixels;
    }

    public int Width { get; }
    public int Height { get; }
    public PixelFormat Format { get; }
    public bool IsDisposed { get; private set; }

    /// <summary>The copy to read and write; null for render targets. Changes show after <see cref="Apply"/>.</summary>
    public byte[]? Pixels { get; }

    /// <summary>Linear filtering in place of the nearest pixel.</summary>
    public bool Smooth
    {
        get => smooth_;
        set
        {
            if (smooth_ == value)
                return;
            smooth_ = value;
            SetParameters();
        }
    }

    /// <summary>Shows all pixels equally wide at a scale that is not whole: they stay sharp, and are mixed only where two meet.
    /// That needs no <see cref="Smooth"/>.</summary>
    public bool EvenPixels
    {
        get => evenPixels_;
        set
        {
            if (evenPixels_ == value)
                return;
            evenPixels_ = value;
            SetParameters();
        }
    }

    /// <summary>Repeats the picture outside 0 to 1 in place of its edge.</summary>
    public bool Repeat
    {
        get => repeat_;
        set
        {
            if (repeat_ == value)
                return;
            repeat_ = value;
            SetParameters();
        }
    }

    internal CardName Name { get; set; }

    /// <summary>Brings changed pixels to the card with the next draw.</summary>
    public void Apply()
    {
        Gpu.FlushIfUsed(this);
        changed_ = true;
    }

    /// <summary>Brings a part to the card at once that nothing drawn so far shows.</summary>
    internal void ApplyUnseen(int x, int y, int width, int height)
    {
        if (!changed_ && Name != 0)
            Gpu.Upload(this, x, y, width, height);
    }

    /// <summary>Makes sure that the card has the newest pixels.</summary>
    internal void Ready()
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        if (!changed_ && Name != 0)
            return;
        changed_ = false;
        Gpu.Upload(this);
    }

    /// <summary>Reads a PNG, JPEG or GIF. Throws <see cref="InvalidDataException"/> for bytes it cannot read.</summary>
    public static Texture Decode(ReadOnlySpan<byte> file, bool smooth = false, PixelFormat format = PixelFormat.Argb32)
    {
        using var data = SKData.CreateCopy(file);
        using SKCodec codec = SKCodec.Create(data) ?? throw new InvalidDataException("not a picture that can be read");
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
        var texture = new Texture(info.Width, info.Height, format, smooth);
        byte[] rows = new byte[info.BytesSize];
        unsafe
        {
            fixed (byte* target = rows)
            {
                SKCodecResult result = codec.GetPixels(info, (nint)target);
                if (result is not (SKCodecResult.Success or SKCodecResult.IncompleteInput))
                    throw new InvalidDataException("damaged picture: " + result);
            }
        }

        Flip(rows, texture.Pixels!, info.RowBytes);
        return texture;
    }

    /// <summary>The pixels as a PNG file.</summary>
    public byte[] EncodePng()
    {
        byte[] pixels = Pixels ?? throw new InvalidOperationException("a render target is read by ReadPixels");
        return EncodePng(pixels, Width, Height);
    }

    /// <summary>RGBA pixels, rows from the bottom up, as a PNG file.</summary>
    public static unsafe byte[] EncodePng(byte[] pixels, int width, int height)
    {
        byte[] rows = new byte[pixels.Length];
        Flip(pixels, rows, width * 4);
        fixed (byte* source = rows)
        {
            var format = new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Unpremul);
            using var pixmap = new SKPixmap(format, (nint)source);
            using SKData png = pixmap.Encode(SKEncodedImageFormat.Png, 100)
                ?? throw new InvalidOperationException("no PNG could be made");
            return png.ToArray();
        }
    }

    /// <summary>May be called from any thread; the card's memory is freed on the main thread.</summary>
    public virtual void Dispose()
    {
        if (IsDisposed)
            return;
        IsDisposed = true;
        Gpu.Forget(this);
        GC.SuppressFinalize(this);
    }

    /// <summary>What was drawn before the change keeps its look.</summary>
    private void SetParameters()
    {
        if (Name == 0)
            return;
        Gpu.FlushIfUsed(this);
        Gpu.SetParameters(this);
    }

    private static void Flip(byte[] source, byte[] target, int rowBytes)
    {
        for (int from = 0, to = target.Length - rowBytes; to >= 0; from += rowBytes, to -= rowBytes)
            Buffer.BlockCopy(source, from, target, to, rowBytes);
    }
}
