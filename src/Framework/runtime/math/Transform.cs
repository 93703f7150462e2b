namespace moriv.vanta.m3d4.util3d;

/// <summary>A 4x4 matrix, stored row by row for column vectors; the translation sits at 3, 7 and 11. Each change is applied to a
/// vector before what the matrix already does. Angles are in degrees.</summary>
public class Transform
{
    private static readonly float[] identityMatrix_ = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];

    private readonly float[] mtx_ = new float[16];

    public Transform() => SetIdentity();

    public Transform(Transform transform) => Set(transform);

    public void SetIdentity() => identityMatrix_.CopyTo(mtx_, 0);

    public void Set(Transform transform) => transform.mtx_.CopyTo(mtx_, 0);

    /// <summary>Replaces as many values as the array holds, from the start.</summary>
    public void Set(float[] matrix)
    {
        for (int i = 0; i < matrix.Length; i++)
            mtx_[i] = matrix[i];
    }

    public void Set(int index, float value) => mtx_[index] = value;

    /// <summary>Reads as many values as the array holds, from the start.</summary>
    public void Get(float[] matrix)
    {
        for (int i = 0; i < matrix.Length; i++)
            matrix[i] = mtx_[i];
    }

    public float Get(int index) => mtx_[index];

    /// <summary>Becomes this × transform.</summary>
    public void Multiply(Transform transform) => Multiply(transform.mtx_);

    public void Translate(float x, float y, float z)
    {
        CheckFinite(x, y, z);
        Multiply([1, 0, 0, x, 0, 1, 0, y, 0, 0, 1, z, 0, 0, 0, 1]);
    }

    public void Translate(Vector3D v) => Translate(v.GetX(), v.GetY(), v.GetZ());

    public void Scale(float x, float y, float z)
    {
        CheckFinite(x, y, z);
        Multiply([x, 0, 0, 0, 0, y, 0, 0, 0, 0, z, 0, 0, 0, 0, 1]);
    }

    public void Scale(Vector3D v) => Scale(v.GetX(), v.GetY(), v.GetZ());

    /// <summary>Turns about an axis of any length; a positive angle about +z turns +x toward +y.</summary>
    public void Rotate(float x, float y, float z, float angle)
    {
        CheckFinite(x, y, z);
        if (float.IsInfinity(angle) || (x == 0 && y == 0 && z == 0 && angle != 0))
            throw new ArgumentException(null, nameof(angle));
        var axis = new Vector3D(x, y, z);
        axis.Normalize();
        (x, y, z) = (axis.GetX(), axis.GetY(), axis.GetZ());
        float s = FastMath.Sin(angle);
        float c = FastMath.Cos(angle);
        float d = 1 - c;
        Multiply([
            c + x * x * d, x * y * d - s * z, s * y + x * z * d, 0,
            s * z + x * y * d, c + y * y * d, y * z * d - s * x, 0,
            x * z * d - s * y, s * x + y * z * d, c + z * z * d, 0,
            0, 0, 0, 1,
        ]);
    }

    public void Rotate(Vector3D v, float angle) => Rotate(v.GetX(), v.GetY(), v.GetZ(), angle);

    public void Transpose()
    {
        for (int row = 0; row < 4; row++)
        {
            for (int column = row + 1; column < 4; column++)
                (mtx_[4 * row + column], mtx_[4 * column + row]) = (mtx_[4 * column + row], mtx_[4 * row + column]);
        }
    }

    /// <summary>Becomes a camera that maps the look direction to +z and up to -y. Normalises the caller's
    /// <paramref name="up"/>.</summary>
    public void LookAt(Vector3D position, Vector3D look, Vector3D up)
    {
        Vector3D f = look - position;
        f.Normalize();
        up.Normalize();
        var s = new Vector3D();
        s.Cross(f, up);
        var u = new Vector3D();
        u.Cross(s, f);
        ReadOnlySpan<float> rows =
        [
            s.GetX(), s.GetY(), s.GetZ(), 0,
            -u.GetX(), -u.GetY(), -u.GetZ(), 0,
            f.GetX(), f.GetY(), f.GetZ(), 0,
            0, 0, 0, 1,
        ];
        rows.CopyTo(mtx_);
        Translate(-position.GetX(), -position.GetY(), -position.GetZ());
    }

    /// <summary>Stores the transformed vector in <paramref name="result"/>.</summary>
    public void TransVector(Vector3D v, Vector3D result)
    {
        (float x, float y, float z) = (v.GetX(), v.GetY(), v.GetZ());
        TransVector(ref x, ref y, ref z);
        result.Set(x, y, z);
    }

    public void TransVector(ref float x, ref float y, ref float z) => (x, y, z) = (
        mtx_[0] * x + mtx_[1] * y + mtx_[2] * z + mtx_[3],
        mtx_[4] * x + mtx_[5] * y + mtx_[6] * z + mtx_[7],
        mtx_[8] * x + mtx_[9] * y + mtx_[10] * z + mtx_[11]);

    /// <summary>Transforms a point with z = 0, without its new z.</summary>
    public void TransVectorXY(ref float x, ref float y) =>
        (x, y) = (mtx_[0] * x + mtx_[1] * y + mtx_[3], mtx_[4] * x + mtx_[5] * y + mtx_[7]);

    /// <summary>Transforms a point on the ground, without its new height.</summary>
    public void TransVectorXZ(ref float x, ref float z) =>
        (x, z) = (mtx_[0] * x + mtx_[2] * z + mtx_[3], mtx_[8] * x + mtx_[10] * z + mtx_[11]);

    /// <summary>Leaves the matrix as it is, like the two quaternion rotations: the framework never had a body for them.</summary>
    public void Invert()
    {
    }

    /// <inheritdoc cref="Invert"/>
    public void RotateQuat(float x, float y, float z, float w)
    {
    }

    /// <inheritdoc cref="Invert"/>
    public void RotateQuat(Vector3D v, float w)
    {
    }

    private void Multiply(ReadOnlySpan<float> other)
    {
        Span<float> product = stackalloc float[16];
        for (int i = 0; i < 16; i++)
        {
            int row = i & ~3;
            int column = i & 3;
            for (int k = 0; k < 4; k++)
                product[i] += mtx_[row + k] * other[4 * k + column];
        }

        product.CopyTo(mtx_);
    }

    private static void CheckFinite(float x, float y, float z)
    {
        if (float.IsInfinity(x) || float.IsInfinity(y) || float.IsInfinity(z))
            throw new ArgumentException();
    }
}
