namespace moriv.vanta.graphics;

/// <summary>A point in whole pixels.</summary>
public class Point
{
    public int x;
    public int y;

    public Point()
    {
    }

    public Point(int x, int y) => Set(x, y);

    public Point(Point point) => Set(point);

    public void Set(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public void Set(Point point) => Set(point.x, point.y);

    public override bool Equals(object? obj) => obj is Point other && other.x == x && other.y == y;

    /// <summary>The identity's hash: a point changes, so its values cannot serve.</summary>
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);
}
