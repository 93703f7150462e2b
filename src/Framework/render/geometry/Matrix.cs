namespace moriv.vanta.ui;

/// <summary>A 3 x 3 affine matrix for row vectors: a point maps to (x·m0 + y·m3 + m6, x·m1 + y·m4 + m7). The Post forms
/// apply the new factor after the transform held so far, the Pre forms before it. Changing a matrix never allocates.</summary>
public class Matrix
{
    private static readonly float[] identityMatrix_ = [1, 0, 0, 0, 1, 0, 0, 0, 1];
    private static readonly Matrix RotateTempMatrix_ = new();
    private static readonly Matrix ScaleTemporaryMatrix_ = new();
    private static readonly Matrix TranslateTempMatrix_ = new();

    private readonly float[] mtx_ = new float[9];
    private readonly float[] mul_ = new float[9];
    private readonly float[] set_ = new float[9];

    /// <summary>The identity.</summary>
    public Matrix() => Reset();

    /// <summary>A copy of another matrix.</summary>
    public Matrix(Matrix transform) => Set(transform);

    public Matrix Reset()
    {
        identityMatrix_.AsSpan().CopyTo(mtx_);
        return this;
    }

    public Matrix Set(Matrix transform)
    {
        transform.mtx_.AsSpan().CopyTo(mtx_);
        return this;
    }

    /// <summary>Loads as many values as the array holds, at most nine; the rest stay.</summary>
    public Matrix SetValues(float[] matrix)
    {
        matrix.AsSpan().CopyTo(mtx_);
        return this;
    }

    /// <summary>Copies the first values, as many as the array holds, at most nine.</summary>
    public void GetValues(float[] matrix)
    {
        if (matrix.Length > 9)
            throw new ArgumentException("A matrix has nine values.", nameof(matrix));
        mtx_.AsSpan(0, matrix.Length).CopyTo(matrix);
    }

    public bool IsIdentity() => mtx_.AsSpan().SequenceEqual(identityMatrix_);

    public Matrix PostConcat(float[] transform)
    {
        Multiply(mtx_, transform);
        return this;
    }

    public Matrix PostConcat(Matrix transform) => PostConcat(transform.mtx_);

    public Matrix PreConcat(float[] transform)
    {
        Multiply(transform, mtx_);
        return this;
    }

    public Matrix PreConcat(Matrix transform) => PreConcat(transform.mtx_);

    public Matrix SetConcat(float[] a, float[] b)
    {
        Multiply(a, b);
        return this;
    }

    public Matrix SetConcat(Matrix a, Matrix b) => SetConcat(a.mtx_, b.mtx_);

    public Matrix PostRotate(float angle, float px = 0, float py = 0)
    {
        RequireNumber(angle, px, py);
        bool pivot = px != 0 || py != 0;
        if (pivot)
            PostTranslate(-px, -py);
        PostConcat(Rotation(angle));
        return pivot ? PostTranslate(px, py) : this;
    }

    public Matrix PreRotate(float angle, float px = 0, float py = 0)
    {
        RequireNumber(angle, px, py);
        bool pivot = px != 0 || py != 0;
        if (pivot)
            PreTranslate(px, py);
        PreConcat(Rotation(angle));
        return pivot ? PreTranslate(-px, -py) : this;
    }

    public Matrix SetRotate(float angle, float px = 0, float py = 0) => Reset().PostRotate(angle, px, py);

    public Matrix PostScale(float x, float y, float px = 0, float py = 0)
    {
        RequireNumber(x, y, px, py);
        bool pivot = px != 0 || py != 0;
        if (pivot)
            PostTranslate(-px, -py);
        for (int row = 0; row < 9; row += 3)
        {
            mtx_[row] *= x;
            mtx_[row + 1] *= y;
        }

        return pivot ? PostTranslate(px, py) : this;
    }

    public Matrix PreScale(float x, float y, float px = 0, float py = 0)
    {
        RequireNumber(x, y, px, py);
        bool pivot = px != 0 || py != 0;
        if (pivot)
            PreTranslate(px, py);
        for (int column = 0; column < 3; column++)
        {
            mtx_[column] *= x;
            mtx_[column + 3] *= y;
        }

        return pivot ? PreTranslate(-px, -py) : this;
    }

    public Matrix SetScale(float x, float y, float px = 0, float py = 0) => Reset().PostScale(x, y, px, py);

    public Matrix PostTranslate(float x, float y)
    {
        RequireNumber(x, y);
        for (int row = 0; row < 9; row += 3)
        {
            mtx_[row] += mtx_[row + 2] * x;
            mtx_[row + 1] += mtx_[row + 2] * y;
        }

        return this;
    }

    public Matrix PreTranslate(float x, float y)
    {
        RequireNumber(x, y);
        for (int column = 0; column < 3; column++)
            mtx_[column + 6] += mtx_[column] * x + mtx_[column + 3] * y;
        return this;
    }

    public Matrix SetTranslate(float x, float y) => Reset().PostTranslate(x, y);

    public static Matrix Rotate(float angle, float px = 0, float py = 0) => new Matrix().PostRotate(angle, px, py);

    public static Matrix Scale(float x, float y, float px = 0, float py = 0) => new Matrix().PostScale(x, y, px, py);

    public static Matrix Translate(float x, float y) => new Matrix().PostTranslate(x, y);

    /// <summary>The shared rotation, valid until the next call of this operation: use it at once.</summary>
    public static Matrix RotateTemporary(float angle, float px = 0, float py = 0) =>
        RotateTempMatrix_.SetRotate(angle, px, py);

    /// <summary>The shared scale, valid until the next call of this operation: use it at once.</summary>
    public static Matrix ScaleTemporary(float x, float y, float px = 0, float py = 0) =>
        ScaleTemporaryMatrix_.SetScale(x, y, px, py);

    /// <summary>The shared translation, valid until the next call of this operation: use it at once.</summary>
    public static Matrix TranslateTemporary(float x, float y) => TranslateTempMatrix_.SetTranslate(x, y);

    public void MapPoints(ref float x, ref float y)
    {
        float sourceX = x, sourceY = y;
        x = sourceX * mtx_[0] + sourceY * mtx_[3] + mtx_[6];
        y = sourceX * mtx_[1] + sourceY * mtx_[4] + mtx_[7];
    }

    public void MapPoints(float[] pts) => MapPoints(pts, pts);

    /// <summary>Maps the (x, y) pairs of one array into the same places of the other; both may be the same array.</summary>
    public void MapPoints(float[] src, float[] dst)
    {
        for (int i = 0; i < src.Length; i += 2)
        {
            float x = src[i], y = src[i + 1];
            MapPoints(ref x, ref y);
            dst[i] = x;
            dst[i + 1] = y;
        }
    }

    /// <summary>Equal when all nine values are; a matrix that holds a NaN equals nothing.</summary>
    public override bool Equals(object? obj)
    {
        if (obj is not Matrix other)
            return false;
        for (int i = 0; i < 9; i++)
        {
            if (mtx_[i] != other.mtx_[i])
                return false;
        }

        return true;
    }

    /// <summary>The identity's hash: a matrix changes, so its values cannot serve.</summary>
    public override int GetHashCode() => System.Runtime.CompilerServices.RuntimeHelpers.GetHashCode(this);

    /// <summary>Writes a x b into this matrix; a and b may be its own values.</summary>
    private void Multiply(float[] a, float[] b)
    {
        for (int row = 0; row < 9; row += 3)
        {
            for (int column = 0; column < 3; column++)
                mul_[row + column] = a[row] * b[column] + a[row + 1] * b[column + 3] + a[row + 2] * b[column + 6];
        }

        mul_.AsSpan().CopyTo(mtx_);
    }

    private float[] Rotation(float angle)
    {
        float sin = FastMath.Sin(angle), cos = FastMath.Cos(angle);
        identityMatrix_.AsSpan().CopyTo(set_);
        set_[0] = cos;
        set_[1] = sin;
        set_[3] = -sin;
        set_[4] = cos;
        return set_;
    }

    /// <summary>Refuses a NaN before anything changes; infinite values pass.</summary>
    private static void RequireNumber(float a, float b, float c = 0, float d = 0)
    {
        if (float.IsNaN(a) || float.IsNaN(b) || float.IsNaN(c) || float.IsNaN(d))
            throw new ArgumentException("A transform needs numbers.");
    }
}
