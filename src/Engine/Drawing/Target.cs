namespace Engine;

/// <summary>A texture that can be drawn into, with a 24-bit depth and an 8-bit stencil buffer. Main thread only.</summary>
public sealed class Target : Texture
{
    public Target(int width, int height, PixelFormat format = PixelFormat.Argb32, bool smooth = false)
        : base(width, height, format, smooth, null)
    {
        Gpu.CreateTarget(this);
        Ready();
    }

    /// <summary>Bits of the depth buffer as the card reports them.</summary>
    public int DepthBits { get; internal set; }

    /// <summary>So much of the picture, from its top left, is looked at; null for all of it. Draws and clears may leave the rest
    /// as it is, which spares a card that draws in software much of its work.</summary>
    public (int Width, int Height)? Shown
    {
        get;
        set
        {
            if (value != field)
                Gpu.Flush();
            field = value;
        }
    }

    internal CardName Framebuffer { get; set; }
    internal CardName DepthStencil { get; set; }

    /// <summary>RGBA, rows from the bottom up; (x, y) counts from the bottom left.</summary>
    public byte[] ReadPixels(int x, int y, int width, int height) => Gpu.Read(this, x, y, width, height);

    public byte[] ReadPixels() => ReadPixels(0, 0, Width, Height);
}
