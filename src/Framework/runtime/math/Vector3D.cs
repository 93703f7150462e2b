/*
 * Holds three float components that the setters, Add, Cross and Normalize overwrite in the
 * instance, while the operators leave their operands alone and return a new vector. Two holders of
 * one instance therefore see each other's changes; the copy constructor gives an independent one.
 * Serialize and Deserialize must keep the same component order.
 */
namespace moriv.vanta.m3d4.util3d;

/// <summary>A vector that is changed in place. Geometry on the ground reads x and z and ignores y.</summary>
public class Vector3D : ISerializable
{
    private float x_;
    private float y_;
    private float z_;

    public Vector3D()
    {
    }

    public Vector3D(float x, float y, float z) => Set(x, y, z);

    public Vector3D(Vector3D v) => Set(v);

    public float GetX() => x_;

    public float GetY() => y_;

    public float GetZ() => z_;

    public void SetX(float x) => x_ = x;

    public void SetY(float y) => y_ = y;

    public void SetZ(float z) => z_ = z;

    /// <summary>
    /// The arguments are computed before a field changes, so Cross can take this vector as an
    /// operand and still read its old components.
    /// </summary>
    public void Set(float x, float y, float z) => (x_, y_, z_) = (x, y, z);

    public void Set(Vector3D v) => Set(v.x_, v.y_, v.z_);

    public void Add(float x, float y, float z) => Set(x_ + x, y_ + y, z_ + z);

    public void Add(Vector3D v) => Add(v.x_, v.y_, v.z_);

    /// <summary>Becomes u × v.</summary>
    public void Cross(Vector3D u, Vector3D v) =>
        Set(u.y_ * v.z_ - u.z_ * v.y_, u.z_ * v.x_ - u.x_ * v.z_, u.x_ * v.y_ - u.y_ * v.x_);

    /// <summary>Becomes this × v.</summary>
    public void Cross(Vector3D v) => Cross(this, v);

    public float Dot(Vector3D v) => Dot(this, v);

    public static float Dot(Vector3D u, Vector3D v) => u.x_ * v.x_ + u.y_ * v.y_ + u.z_ * v.z_;

    /// <summary>Brings the length to 1; the zero vector has no direction and fails.</summary>
    public void Normalize()
    {
        if (x_ == 0 && y_ == 0 && z_ == 0)
            throw new ArithmeticException();
        float length = MathF.Sqrt(Dot(this));
        // Squares of tiny components can underflow: (1e-30, 0, 0) passes the zero test, yet its
        // length comes out 0. Such a vector stays as it is, since dividing would give infinity or
        // NaN.
        if (length != 0)
            Set(x_ / length, y_ / length, z_ / length);
    }

    /// <summary>12 bytes: x, y and z.</summary>
    public virtual void Serialize(OutputStream stream)
    {
        StreamUtil.WriteFloat(stream, x_);
        StreamUtil.WriteFloat(stream, y_);
        StreamUtil.WriteFloat(stream, z_);
    }

    /// <summary>
    /// Overwrites in place; if a read throws, components already read keep their new values.
    /// </summary>
    public virtual void Deserialize(InputStream stream)
    {
        x_ = StreamUtil.ReadFloat(stream);
        y_ = StreamUtil.ReadFloat(stream);
        z_ = StreamUtil.ReadFloat(stream);
    }

    public static Vector3D operator +(Vector3D v, Vector3D w) => new(v.x_ + w.x_, v.y_ + w.y_, v.z_ + w.z_);

    public static Vector3D operator -(Vector3D v, Vector3D w) => new(v.x_ - w.x_, v.y_ - w.y_, v.z_ - w.z_);

    public static Vector3D operator *(Vector3D v, float f) => new(v.x_ * f, v.y_ * f, v.z_ * f);

    /// <summary>
    /// A zero f throws nothing: components become infinite, or NaN for 0 / 0.
    /// </summary>
    public static Vector3D operator /(Vector3D v, float f) => new(v.x_ / f, v.y_ / f, v.z_ / f);
}
