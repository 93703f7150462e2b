using Engine;

namespace moriv.vanta.graphics;

/// <summary>A rectangle in whole pixels, held as edges. Nothing keeps the edges in order.</summary>
public class Rectangle
{
    public int bottom;
    public int left;
    public int right;
    public int top;

    public Rectangle()
    {
    }

    public Rectangle(int left, int top, int right, int bottom) => Set(left, top, right, bottom);

    public Rectangle(Rectangle rect) => Set(rect);

    public int Width => right - left;

    public int Height => bottom - top;

    public void Set(int left, int top, int right, int bottom)
    {
        this.left = left;
        this.top = top;
        this.right = right;
        this.bottom = bottom;
    }

    public void Set(Rectangle rect) => Set(rect.left, rect.top, rect.right, rect.bottom);

    /// <summary>The same rectangle as position and size.</summary>
    public Area ToRect() => new(left, top, right - left, bottom - top);

    public override bool Equals(object? obj) => obj is Rectangle other
        && other.left == left && other.top == top && other.right == right && other.bottom == bottom;

    /// <summary>The identity's hash: a rectangle changes, so its values cannot serve.</summary>
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
