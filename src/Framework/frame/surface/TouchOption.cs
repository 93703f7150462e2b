namespace moriv.vanta.surface;

/// <summary>What a touch area needs beyond its rectangle: flags, drag grid, arguments, margins, keys.
/// Options come from one shared pool and live until the next drawing begins, or for as long as a touch is on their
/// area; nobody frees them.</summary>
public sealed class TouchOption
{
    /// <summary>The area gets its events but lets the touch through to the area below.</summary>
    public const int FLAG_THROUGH               = 1;
    public const int FLAG_MIN_PRIORITY          = 2;
    public const int FLAG_MAX_PRIORITY          = 4;
    public const int FLAG_TOP_PRIORITY          = 8;

    /// <summary>The selection marker is drawn over the area.</summary>
    public const int FLAG_MARKER                = 16;

    /// <summary>The area is not clipped to the screen.</summary>
    public const int FLAG_CANCEL_SCREEN_LIMIT   = 32;

    /// <summary>Nothing is registered for the area.</summary>
    public const int FLAG_CANCEL_COMPONENT      = 64;

    /// <summary>A blinking frame is drawn around the area.</summary>
    public const int FLAG_TOUCH_RECT            = 128;

    /// <summary>A pulsing fill is drawn over the area.</summary>
    public const int FLAG_TOUCH_F_RECT          = 256;
    public const int FLAG_SCROLL_BAR_ADD_MARGIN = 512;

    /// <summary>A move or release does not reach the area when the touch went down on an area of another id.</summary>
    public const int FLAG_SAME_ID               = 1024;

    /// <summary>The area lights up while it is touched.</summary>
    public const int FLAG_TOUCH_LIGHT           = 2048;

    /// <summary>Every option ever created by <see cref="Create()"/>.</summary>
    internal static readonly FastVector<TouchOption> buffer = new();

    public int flag;

    /// <summary>Grid step in local pixels; above 0, drags along that axis become grid drags.</summary>
    public float dragGridW, dragGridH;

    /// <summary>x, y, width, height, columns, rows; optionally the first cell and the length of a merged run.</summary>
    public int[]? dragCell;

    /// <summary>Free arguments for the area's handler.</summary>
    public int[]? args;

    /// <summary>Hit margins left, right, top, bottom.</summary>
    public int[]? margin;

    /// <summary>Ids of areas that count as overlapping this one, one bit each.</summary>
    public int collisionBits;

    /// <summary>Touch values set together with the area's own.</summary>
    public int[]? extendValues;

    /// <summary>Key codes that the area stands for.</summary>
    public int[]? keys;

    /// <summary>In use: the pool must not hand it out.</summary>
    public bool Lock;

    /// <summary>Holders that keep the option beyond the drawing cycle.</summary>
    public int hasCount;

    // What an area of every frame sets lies in arrays that the option keeps.
    private readonly int[] keysBuf_ = new int[1], extendBuf_ = new int[1], marginBuf_ = new int[4];

    public TouchOption()
    {
    }

    /// <summary>A copy outside the pool, with arrays of its own.</summary>
    public TouchOption(TouchOption copy)
    {
        flag = copy.flag;
        dragGridW = copy.dragGridW;
        dragGridH = copy.dragGridH;
        collisionBits = copy.collisionBits;
        dragCell = (int[]?)copy.dragCell?.Clone();
        args = (int[]?)copy.args?.Clone();
        margin = (int[]?)copy.margin?.Clone();
        extendValues = (int[]?)copy.extendValues?.Clone();
        keys = (int[]?)copy.keys?.Clone();
        Lock = true;
    }

    public void Init()
    {
        Lock = false;
        hasCount = 0;
        flag = 0;
        dragGridW = dragGridH = 0;
        dragCell = args = margin = extendValues = keys = null;
        collisionBits = 0;
    }

    /// <summary>Takes a free option from the pool, or adds one to it.</summary>
    public static TouchOption Create()
    {
        TouchOption? option = FindFree();
        if (option is null)
        {
            option = new TouchOption();
            buffer.AddElement(option);
        }
        else
        {
            option.Init();
        }

        option.Lock = true;
        return option;
    }

    public static TouchOption Create(int[]? args) => Create().Arg(args);

    public static TouchOption Create(int[]? args, int flag) => Create().Arg(args).Flag(flag);

    public static TouchOption Create(int flag) => Create().Flag(flag);

    public static TouchOption Drag(int gridX, int gridY) => Drag(gridX, gridY, 0);

    public static TouchOption Drag(int gridX, int gridY, int flag)
    {
        TouchOption option = Create(flag);
        option.dragGridW = gridX;
        option.dragGridH = gridY;
        return option;
    }

    public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells) =>
        Drag(x, y, w, h, xcells, ycells, 0);

    public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells, int flag)
    {
        TouchOption option = Create(flag);
        option.dragCell = [x, y, w, h, xcells, ycells];
        return option;
    }

    public TouchOption Arg(int[]? args)
    {
        this.args = args;
        return this;
    }

    /// <summary>Replaces all flag bits.</summary>
    public TouchOption Flag(int flag)
    {
        this.flag = flag;
        return this;
    }

    public TouchOption Margin(int left, int right, int top, int bottom)
    {
        (marginBuf_[0], marginBuf_[1], marginBuf_[2], marginBuf_[3]) = (left, right, top, bottom);
        margin = marginBuf_;
        return this;
    }

    /// <summary>Adds to the collision bits.</summary>
    public TouchOption Collision(int bits)
    {
        collisionBits |= bits;
        return this;
    }

    public TouchOption ExtendValues(int[]? values)
    {
        extendValues = values;
        return this;
    }

    public TouchOption ExtendValues(int value)
    {
        extendBuf_[0] = value;
        return ExtendValues(extendBuf_);
    }

    public TouchOption Keys(int[]? keys)
    {
        this.keys = keys;
        return this;
    }

    public TouchOption Keys(int key)
    {
        keysBuf_[0] = key;
        return Keys(keysBuf_);
    }

    /// <summary>Drops the arrays; the option itself stays in the pool.</summary>
    public void Dispose() => dragCell = args = margin = null;

    /// <summary>Frees every pooled option that nobody holds, at the start of a drawing cycle.</summary>
    internal static void UnlockAll()
    {
        for (int i = 0; i < buffer.Size(); i++)
        {
            TouchOption option = buffer.ElementAt(i);
            if (option.hasCount < 1)
                option.Lock = false;
        }
    }

    private static TouchOption? FindFree()
    {
        for (int i = 0; i < buffer.Size(); i++)
        {
            TouchOption option = buffer.ElementAt(i);
            if (!option.Lock)
                return option;
        }

        return null;
    }
}
