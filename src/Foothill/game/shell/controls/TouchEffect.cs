using form;

namespace surface;

/// <summary>The short answer to a touch: something grows and fades for 400 ms above the surface it belongs to.</summary>
public class TouchEffect
{
    public const int ID_BUTTON   = 0;  // argument: the button's picture
    public const int ID_BUILDTAB = 1;  // a tab of the build menu
    public const int ID_HUMAN    = 2;  // argument: int[3], the last the person
    public const int ID_MAPCHIP  = 3;  // argument: int[3], the last the facility type

    private const int Duration = 400, StepTime = 50;

    /// <summary>By kind: strength at the start, and what each step takes from it.</summary>
    private static readonly (int Start, int Step)[] Fading = [(160, 18), (180, 20), (170, 20), (180, 20)];

    /// <summary>In the surface's pixels, as are the speed and its change a second; people and facilities in the map's, so that they
    /// stay in their place while the view moves.</summary>
    public float x_, y_, vx_, vy_, ax_, ay_;

    public SurfaceBase surface_ = null!;

    /// <summary>Key of the touched area, 0 for none.</summary>
    public long key_;

    public int id_;
    public object? arg_;

    private readonly Matrix matrix_ = new(), matrixBefore_ = new();

    private long time_, lastFrameTime_;

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent? component) =>
        Init(surface, id, x, y, component, null);

    public void Init(SurfaceBase surface, int id, float x, float y, TouchComponent? component, object? arg)
    {
        (surface_, id_, x_, y_, arg_) = (surface, id, x, y, arg);
        key_ = component?.GetKey() ?? 0;
        vx_ = vy_ = ax_ = ay_ = 0;
        time_ = lastFrameTime_ = JSystem.CurrentTimeMillis();
    }

    /// <summary>Moves on; true when the effect is over.</summary>
    public bool Frame()
    {
        long now = JSystem.CurrentTimeMillis();
        if (now - time_ >= Duration)
            return true;

        float seconds = (now - lastFrameTime_) / 1000f;
        x_ += seconds * vx_;
        y_ += seconds * vy_;
        vx_ = Accelerate(vx_, seconds * ax_);
        vy_ = Accelerate(vy_, seconds * ay_);
        lastFrameTime_ = now;
        return false;
    }

    public void Draw(Graphics g)
    {
        if (id_ < 0 || id_ >= Fading.Length)
            return;

        int step = (int)((JSystem.CurrentTimeMillis() - time_) / StepTime);
        int strength = Fading[id_].Start - Fading[id_].Step * step;
        if (strength < 1)
            return;

        g.SetRenderMode(Graphics.OP_ADD, strength, 255 - strength);
        try
        {
            if (id_ == ID_BUTTON)
                DrawButton(g, step);
            else
                DrawGrowing(g, step);
        }
        finally
        {
            g.SetRenderMode();
        }
    }

    /// <summary>What would turn round stops instead.</summary>
    private static float Accelerate(float speed, float change) => speed + change < 0 == speed < 0 ? speed + change : 0;

    private void DrawButton(Graphics g, int step)
    {
        if (arg_ is not ButtonPicture p)
            return;

        float ratio = surface_.GetScaleRatio() / 100;
        float growth = 2.5f * step * ratio;
        g.DrawScaledImage(p.Image, surface_.GetX() + ratio * x_ - growth / 2, surface_.GetY() + ratio * y_ - growth / 2,
            growth + ratio * p.Width, growth + ratio * p.Height, p.SourceX, p.SourceY, p.SourceWidth, p.SourceHeight);
    }

    private void DrawGrowing(Graphics g, int step)
    {
        (int x, int y) = ((int)x_, (int)y_);
        if (id_ != ID_BUILDTAB)
            (x, y) = (x - GameForm.CameraX, y - GameForm.CameraY);
        switch (id_)
        {
            case ID_BUILDTAB:
                BeginGrowing(g, 1 + 0.1f * step, x + 22, y + 10);
                break;
            case ID_HUMAN:
                BeginGrowing(g, 1.5f + 0.42f * step, x + 10, y + 15);
                break;
            default:
                BeginGrowing(g, 1 + 0.05f * step, x + 30, y + 15);
                break;
        }

        try
        {
            if (id_ == ID_BUILDTAB)
                DrawTab(g, x, y);
            else if (id_ == ID_HUMAN)
                DrawPerson(g, ((int[])arg_!)[2], x, y);
            else
                BuildPreview.DrawFacility(g, ((int[])arg_!)[2], x, y);
        }
        finally
        {
            g.SetMatrix(matrixBefore_);
        }
    }

    /// <summary>Draws from here on in the surface's pixels, grown about a point; people and facilities also in the campus
    /// zoom.</summary>
    private void BeginGrowing(Graphics g, float growth, int pivotX, int pivotY)
    {
        float ratio = surface_.GetScaleRatio() / 100;
        int left = surface_.GetX(), top = surface_.GetY();
        matrix_.Reset().PostScale(ratio, ratio).PostTranslate(left, top)
            .PostScale(growth, growth, left + (int)(ratio * pivotX), top + (int)(ratio * pivotY));
        if (id_ != ID_BUILDTAB)
            matrix_.PostScale(GameForm.scale_ / 100f, GameForm.scale_ / 100f, left, top);
        g.GetMatrix(matrixBefore_);
        g.SetMatrix(matrix_);
    }

    private static void DrawTab(Graphics g, int x, int y)
    {
        g.DrawImage(GameForm.imgMain, x, y, 0, 30, 41, 20);
        g.DrawImage(GameForm.imgMain, x + 41, y, 68, 30, 5, 20);
    }

    private static void DrawPerson(Graphics g, int person, int x, int y) => GameForm.DrawHuman(g, x, y,
        GameForm.HumanFace[person], GameForm.HumanBody(person), GameForm.HumanAnime[person], GameForm.HumanFireNow[person]);
}
