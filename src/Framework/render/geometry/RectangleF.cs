using Engine;

namespace moriv.vanta.graphics;

/// <summary>A rectangle in fractions of pixels, held as edges. Nothing keeps the edges in order.</summary>
public class RectangleF
{
    public float bottom;
    public float left;
    public float right;
    public float top;

    public RectangleF()
    {
    }

    public RectangleF(float left, float top, float right, float bottom) => Set(left, top, right, bottom);

    public RectangleF(RectangleF rect) => Set(rect);

    public RectangleF(Rectangle rect) => Set(rect);

    public float Width => right - left;

    public float Height => bottom - top;

    public void Set(float left, float top, float right, float bottom)
    {
        this.left = left;
        this.top = top;
        this.right = right;
        this.bottom = bottom;
    }

    public void Set(RectangleF rect) => Set(rect.left, rect.top, rect.right, rect.bottom);

    public void Set(Rectangle rect) => Set(rect.left, rect.top, rect.right, rect.bottom);

    /// <summary>The same rectangle as position and size.</summary>
    public Area ToRect() => new(left, top, right - left, bottom - top);

    public override bool Equals(object? obj) => obj is RectangleF other
        && other.left == left && other.top == top && other.right == right && other.bottom == bottom;

    /// <summary>The identity's hash: a rectangle changes, so its values cannot serve.</summary>
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
