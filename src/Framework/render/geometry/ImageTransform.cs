/*
 * Setters only store the inputs; nothing is computed until GetTransform, which writes the six
 * values row by row, with the translation at indexes 2 and 5. GetPoint runs the translation part
 * of that and converts it back to whole pixels. The sine and cosine of the last angle are shared
 * by all instances, so a run of equal angles computes them once.
 */
namespace moriv.vanta.ui;

/// <summary>Turns a position, a scale, a rotation and two offsets into a 2 x 3 transform in 20.12 fixed point (4096 = 1),
/// for callers that place pictures by integers.</summary>
public class ImageTransform
{
    private const float One = 4096;

    /// <summary>
    /// NaN equals nothing, so the first GetTransform is sure to compute the sine and cosine.
    /// </summary>
    private static float cacheRotate = float.NaN;
    private static float cacheSin;
    private static float cacheCos;
    private static readonly int[] getPoint_result = new int[2];
    private static readonly ImageTransform getPoint_transform = new();

    public int x;
    public int y;
    public float scaleX;
    public float scaleY;
    public float rotate;
    public int localX;
    public int localY;
    protected int imageTransX_;
    protected int imageTransY_;
    protected float imageScaleX_;
    protected float imageScaleY_;
    /// <summary>
    /// Handed out by GetTransform without copying, so a result a caller keeps changes with the next
    /// call on this instance.
    /// </summary>
    protected int[] transform = new int[6];

    public ImageTransform() => Init();

    public void Init() => Set(0, 0, 1, 1, 0);

    /// <summary>
    /// Copies the inputs but not the computed array, which stays as it was until GetTransform runs.
    /// </summary>
    public void Copy(ImageTransform from) => Set(from.x, from.y, from.scaleX, from.scaleY, from.rotate, from.localX, from.localY,
        from.imageTransX_, from.imageTransY_, from.imageScaleX_, from.imageScaleY_);

    /// <summary>
    /// Puts the image offset back to 0 and the image scale to 1, so nothing of an earlier longer
    /// Set remains.
    /// </summary>
    public void Set(int x, int y, float scaleX, float scaleY, float rotate, int localX = 0, int localY = 0) =>
        Set(x, y, scaleX, scaleY, rotate, localX, localY, 0, 0, 1, 1);

    public void Set(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY,
        int imageTransX, int imageTransY, float imageScaleX, float imageScaleY)
    {
        SetPosition(x, y);
        SetScale(scaleX, scaleY);
        SetRotate(rotate);
        SetLocalOffset(localX, localY);
        imageTransX_ = imageTransX;
        imageTransY_ = imageTransY;
        imageScaleX_ = imageScaleX;
        imageScaleY_ = imageScaleY;
    }

    public void SetPosition(int x, int y)
    {
        this.x = x;
        this.y = y;
    }

    public void SetScale(float scale) => SetScale(scale, scale);

    public void SetScale(float scaleX, float scaleY)
    {
        this.scaleX = scaleX;
        this.scaleY = scaleY;
    }

    public void SetRotate(float rotate) => this.rotate = rotate;

    public void SetLocalOffset(int localX, int localY)
    {
        this.localX = localX;
        this.localY = localY;
    }

    public int[] GetTransform() => GetTransform(false);

    /// <summary>Fills this instance's transform and returns it. With <paramref name="translate"/> only the translation is
    /// renewed and the linear part keeps what it held.</summary>
    public int[] GetTransform(bool translate)
    {
        if (rotate != cacheRotate)
        {
            cacheRotate = rotate;
            cacheSin = FastMath.Sin(rotate);
            cacheCos = FastMath.Cos(rotate);
        }

        if (!translate)
        {
            transform[0] = (int)(cacheCos * scaleX * imageScaleX_ * One);
            transform[1] = (int)(cacheSin * scaleY * imageScaleY_ * -One);
            transform[3] = (int)(cacheSin * scaleX * imageScaleX_ * One);
            transform[4] = (int)(cacheCos * scaleY * imageScaleY_ * One);
        }

        // The image scale is left out here: it sizes the linear part but does not stretch the
        // offsets. With sine 0, cosine 1, x = 10, scaleX = 2 and localX = 3, the entry is (10 + 6)
        // * 4096 = 65536. Results must stay within about 524287 pixels either way to fit an int.
        float a = cacheCos * scaleX, b = cacheSin * scaleY, c = cacheSin * scaleX, d = cacheCos * scaleY;
        transform[2] = (int)((x + (a * imageTransX_ - imageTransY_ * b + a * localX - localY * b)) * One);
        transform[5] = (int)((y + (c * imageTransX_ + d * imageTransY_ + c * localX + d * localY)) * One);
        return transform;
    }

    /// <summary>The transformed origin in pixels, in an array shared by all instances.</summary>
    public int[] GetPoint()
    {
        GetTransform(true);
        // Integer division drops the fraction towards zero: -6144 (-1.5 pixels) gives -1.
        getPoint_result[0] = transform[2] / (int)One;
        getPoint_result[1] = transform[5] / (int)One;
        return getPoint_result;
    }

    public static int[] GetPoint(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY)
    {
        getPoint_transform.Set(x, y, scaleX, scaleY, rotate, localX, localY);
        // The next GetPoint on any instance overwrites this result, so read both values first.
        return getPoint_transform.GetPoint();
    }
}
