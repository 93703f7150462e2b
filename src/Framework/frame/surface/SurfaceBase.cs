namespace moriv.vanta.surface;

/// <summary>A rectangle of the screen on which forms draw and register touch areas, and which turns the pointer's
/// motions into touch events for those areas.
/// A frame has three phases: motions are received at any time; areas are registered while the forms draw; the next
/// update dispatches. An area that is not drawn again while a touch is on it gets a cancel event.
/// Steady frames allocate nothing: areas, points, events and motions come from pools that never shrink.</summary>
public abstract partial class SurfaceBase
{
    private const int NoId = -1;

    private readonly Vector<TouchComponent> componentBuffer_ = new();

    /// <summary>The areas of the current drawing in order of registration; sorted by priority at each dispatch.</summary>
    private readonly Vector<TouchComponent> components_ = new();

    private readonly List<float> windowsScaleBackup_ = [];
    private readonly List<Graphics> windowsScaleGraphics_ = [];

    private Graphics? graphics_;
    private bool registTouch_;

    private int x_, y_;
    private int width_, height_;
    private float scaleRatio_ = 100;

    /// <summary>By how many pixels a finger's touch moves down at 320 dpi: fingers hit below what they aim at.</summary>
    private readonly int touchOffset_ = -18;

    // What a surface does.

    /// <summary>Handles one touch event of an area of this surface.</summary>
    public abstract void OnTouchEvent(TouchEvent evt);

    /// <summary>Draws the surface and registers its touch areas.</summary>
    public abstract void Draw(Graphics g);

    /// <summary>Whether the forms of the game are drawn here; their touch areas go when a form starts or ends.</summary>
    public abstract bool IsGameSurface();

    /// <summary>Forgets what was laid out for the old orientation.</summary>
    public abstract void RotateClear();

    public virtual void OnKeyDown(int key)
    {
    }

    public virtual void OnKeyDown(int keyCode, KeyEvent evt)
    {
    }

    public virtual void OnKeyUp(int keyCode, KeyEvent evt)
    {
    }

    /// <summary>The wheel turned over a local position, away from the player positive. True when that scrolled something, or
    /// the thing stands at its end; otherwise the wheel zooms.</summary>
    public virtual bool OnWheel(int x, int y, float steps) => false;

    /// <summary>Releases are read from the latched key state, so no surface hears of them.</summary>
    public void OnKeyUp(int key)
    {
    }

    /// <summary>Draws the surface; a window bracket left open by it is dropped.</summary>
    public void OnDraw(Graphics g)
    {
        graphics_ = g;
        ClearWindows();
        try
        {
            Draw(g);
        }
        finally
        {
            graphics_ = null;
            ClearWindows();
        }
    }

    // Registration of touch areas.

    /// <summary>Whether areas can be registered now: while the forms draw, and always while drawing into a picture.</summary>
    public bool registTouch
    {
        get => registTouch_ || Graphics.GetCurrent() is { isGUI_: false };
        set => registTouch_ = value;
    }

    /// <summary>Opens the registration. Areas and options that a touch still refers to are kept from reuse, since the
    /// next dispatch may have to report their end.</summary>
    public virtual void BeginTouchRegist(Graphics g)
    {
        for (int i = 0; i < componentBuffer_.Size(); i++)
        {
            TouchComponent component = componentBuffer_.ElementAt(i);
            if (component.hasCount < 1)
                component.isLock = false;
        }

        for (int i = 0; i < components_.Size(); i++)
            Keep(components_.ElementAt(i));
        KeepTouched(startTouchList_);
        KeepTouched(lastTouchList_);
        registTouch_ = true;
    }

    public virtual void EndTouchRegist(Graphics g) => registTouch_ = false;

    public virtual void SetTouchRegistEnable(bool enable) => registTouch_ = enable;

    /// <summary>Registers an area; null while registration is closed.</summary>
    public TouchComponent? AddTouchComponent(int id, int x, int y, int width, int height, int value,
        TouchOption? option)
    {
        if (!registTouch)
            return null;

        TouchComponent component = TakeComponent();
        component.surface_ = this;
        component.id = id;
        component.x = x;
        component.y = y;
        component.width = width;
        component.height = height;
        component.value = value;
        component.option = option;
        component.isLock = true;
        AddTouchComponent(component);
        return component;
    }

    /// <summary>Registers an area made elsewhere, such as a copy that belongs to a picture.</summary>
    public TouchComponent? AddTouchComponent(TouchComponent component)
    {
        if (!registTouch)
            return null;

        if (CanRegistComponent())
            components_.AddElement(component);
        return component;
    }

    public virtual bool CanRegistComponent() => true;

    public bool ExistTouchComponent(TouchComponent component) => FindComponent(component.GetKey()) is not null;

    public void ClearTouchComponent() => components_.RemoveAllElements();

    public int GetComponentLength() => components_.Size();

    public TouchComponent GetComponent(int index) => components_.ElementAt(index);

    public TouchComponent? GetComponent(int id, int value) => FindComponent(TouchComponent.GetKey(id, value));

    public TouchComponent? GetComponentId(int id)
    {
        for (int i = 0; i < components_.Size(); i++)
        {
            TouchComponent component = components_.ElementAt(i);
            if (component.id == id)
                return component;
        }

        return null;
    }

    // Place and scale.

    public void SetX(int x) => x_ = x;

    public int GetX() => x_;

    public void SetY(int y) => y_ = y;

    public int GetY() => y_;

    public void SetWidth(int width) => width_ = width;

    public int GetWidth() => width_;

    public void SetHeight(int height) => height_ = height;

    public int GetHeight() => height_;

    public void SetLocation(int x, int y)
    {
        x_ = x;
        y_ = y;
    }

    public void SetSize(int width, int height)
    {
        width_ = width;
        height_ = height;
    }

    /// <summary>Percent: 100 makes a local unit one screen pixel.</summary>
    public void SetScaleRatio(float scale) => scaleRatio_ = scale;

    public float GetScaleRatio() => scaleRatio_;

    /// <summary>The width in local units, or in the drawing context's units while it draws at another scale.</summary>
    public int GetGameWidth() => ToGameSize(width_);

    /// <summary>The height, in the units of <see cref="GetGameWidth"/>.</summary>
    public int GetGameHeight() => ToGameSize(height_);

    /// <summary>Whether a point lies in a rectangle, its right and bottom edges excluded.</summary>
    public bool CheckHitPointRect(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        rcx <= x && x < rcx + rcw && rcy <= y && y < rcy + rch;

    // Windows that are laid out for the whole viewport.

    /// <summary>Shrinks the drawing so that a window laid out for the viewport fits a smaller surface.</summary>
    public void BeginWindow(Graphics g)
    {
        int[] viewport = IApplication.GetCurrentApp()!.GetViewport();
        int ratio = Math.Min(100, Math.Min(GetGameWidth() * 100 / viewport[0], GetGameHeight() * 100 / viewport[1]));
        if (ratio == 100)
            return;

        windowsScaleGraphics_.Add(g);
        windowsScaleBackup_.Add(g.scale_);
        g.scale_ = ratio * scaleRatio_ / 100;
        g.UpdateWorldMatrix();
    }

    /// <summary>Undoes the latest <see cref="BeginWindow"/> that changed a scale.</summary>
    public void EndWindow()
    {
        if (!IsWindowMode())
            return;

        int last = windowsScaleGraphics_.Count - 1;
        Graphics g = windowsScaleGraphics_[last];
        g.scale_ = windowsScaleBackup_[last];
        g.UpdateWorldMatrix();
        windowsScaleGraphics_.RemoveAt(last);
        windowsScaleBackup_.RemoveAt(last);
    }

    public bool IsWindowMode() => windowsScaleBackup_.Count > 0;

    private void ClearWindows()
    {
        windowsScaleGraphics_.Clear();
        windowsScaleBackup_.Clear();
    }

    private int ToGameSize(int pixels)
    {
        int size = (int)(pixels * 100 / scaleRatio_ + 0.01f);
        if (graphics_ is null || graphics_.scale_ == scaleRatio_)
            return size;

        return (int)(size * 100 / (graphics_.scale_ * 100 / scaleRatio_));
    }

    private TouchComponent? FindComponent(long key)
    {
        for (int i = 0; i < components_.Size(); i++)
        {
            TouchComponent component = components_.ElementAt(i);
            if (component.GetKey() == key)
                return component;
        }

        return null;
    }

    private TouchComponent TakeComponent()
    {
        for (int i = 0; i < componentBuffer_.Size(); i++)
        {
            TouchComponent free = componentBuffer_.ElementAt(i);
            if (free.isLock)
                continue;

            free.Init();
            return free;
        }

        var component = new TouchComponent();
        componentBuffer_.AddElement(component);
        return component;
    }

    private static void KeepTouched(Vector<TouchPoint> points)
    {
        for (int i = 0; i < points.Size(); i++)
            Keep(points.ElementAt(i).component);
    }

    private static void Keep(TouchComponent component)
    {
        component.isLock = true;
        if (component.option is not null)
            component.option.Lock = true;
    }
}
