namespace moriv.vanta.surface;

/// <summary>One touch area that a form registers on a surface while it draws.
/// From one drawing to the next an area is known by its key (id and value), not by its object.</summary>
public sealed class TouchComponent
{
    /// <summary>Value of <see cref="paintX"/> and <see cref="paintY"/> while no picture was painted.</summary>
    public const int PAINT_NONE = int.MaxValue;

    public SurfaceBase? surface_;

    /// <summary>What kind of area it is; the surfaces of the game define the ids.</summary>
    public int id = -1;

    /// <summary>The rectangle in the surface's local units.</summary>
    public int x, y, width, height;

    /// <summary>The part of the rectangle that the mouse hits: the thing as it is drawn. What lies round it is for fingers, which
    /// are less exact. Null for the whole.</summary>
    public (int X, int Y, int Width, int Height)? aim;

    /// <summary>Which area of its kind: an index, a key, a row.</summary>
    public int value;

    public TouchOption? option;

    /// <summary>Where the area's picture was painted.</summary>
    public int paintX = PAINT_NONE, paintY = PAINT_NONE;

    public int paintFrame;

    /// <summary>In use: the surface's pool must not hand it out.</summary>
    public bool isLock;

    /// <summary>Holders that keep the area beyond the drawing cycle, such as pictures that carry touch areas.</summary>
    public int hasCount;

    public TouchComponent()
    {
    }

    /// <summary>A copy outside the pools, for an area that a picture carries to another place.</summary>
    public TouchComponent(TouchComponent copy)
    {
        paintX = copy.paintX;
        paintY = copy.paintY;
        surface_ = copy.surface_;
        id = copy.id;
        x = copy.x;
        y = copy.y;
        width = copy.width;
        height = copy.height;
        value = copy.value;
        paintFrame = copy.paintFrame;
        option = copy.option is null ? null : new TouchOption(copy.option);
        isLock = true;
    }

    public void Init()
    {
        surface_ = null;
        id = -1;
        x = y = width = height = value = 0;
        aim = null;
        option = null;
        paintX = paintY = PAINT_NONE;
        paintFrame = 0;
        isLock = false;
        hasCount = 0;
    }

    public void SetPaint(int x, int y)
    {
        paintX = x;
        paintY = y;
    }

    public void SetPaint(int x, int y, int frame)
    {
        SetPaint(x, y);
        paintFrame = frame;
    }

    public long GetKey() => GetKey(id, value);

    public static long GetKey(int id, int value) => BitUtil.Join(id, value);

    public static int GetId(long key) => (int)(key >> 32);

    public static int GetValue(long key) => (int)key;

    /// <summary>Whether the option has one of these flag bits.</summary>
    public bool Check(int bit) => option is not null && BitUtil.Check(option.flag, bit);

    /// <summary>Whether a local position lies in the rectangle.</summary>
    internal bool Contains(int px, int py) => x <= px && px < x + width && y <= py && py < y + height;

    /// <summary>Whether a pointer at a local position hits the area.</summary>
    internal bool IsHit(int px, int py, bool byMouse) => Contains(px, py) && (!byMouse || aim is not var (left, top, w, h)
        || (left <= px && px < left + w && top <= py && py < top + h));

    /// <summary>Areas of higher priority are offered a touch first.</summary>
    public int GetPriority()
    {
        if (Check(TouchOption.FLAG_TOP_PRIORITY))
            return 3;
        if (Check(TouchOption.FLAG_MAX_PRIORITY))
            return 2;
        if (Check(TouchOption.FLAG_MIN_PRIORITY))
            return 0;
        return hasCount < 1 ? 1 : -10;
    }

    /// <summary>Sorts the first areas of a list by priority, lowest first; equal priorities keep their order.</summary>
    internal static void SortByPriority(IList<TouchComponent> list, int count)
    {
        for (int i = 1; i < count; i++)
        {
            TouchComponent component = list[i];
            int priority = component.GetPriority();
            int at = i;
            for (; at > 0 && list[at - 1].GetPriority() > priority; at--)
                list[at] = list[at - 1];
            list[at] = component;
        }
    }
}
