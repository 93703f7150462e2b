using main;
using surface;

namespace form;

/// <summary>The developer's overlay: frame rate, memory, pictures and times of the last frame, and by the switches of
/// <see cref="GameForm.DM_On"/> what the simulation thinks. The developer's window sets it as the print form.</summary>
public partial class PrintForm : MyFormBase
{
    private const int ModeDark = 0, ModeValues = 1, ModeLabels = 2, ModeEnd = 3;

    /// <summary>How many drawings begin with the labels.</summary>
    private const int LabelDrawings = 40;

    /// <summary>Milliseconds that the last update and the last drawing took.</summary>
    public static int updateMSec_, drawMSec_;

    private readonly int[] pos_ = new int[2];
    private JRuntime runtime_ = null!;
    private int loop_;

    /// <summary>A screen higher than the game has a strip below it; on others the figures stand in a column.</summary>
    private int screenHeight_;

    private int mode_;

    public PrintForm() : base(AppData.FORMID_PRINT)
    {
    }

    private bool IsStrip => screenHeight_ > 240;

    public override bool Init()
    {
        apdat_ = AppData.GetInstance();
        canvas_ = Canvas.GetInstance();
        runtime_ = JRuntime.GetRuntime();
        screenHeight_ = 260;
        mode_ = ModeValues;
        loop_ = 0;
        return true;
    }

    public override bool Update() => true;

    public override bool Finish() => true;

    public override bool CheckMainWindow() => false;

    public override void Draw(Graphics g)
    {
        float scale = g.GetScale();
        g.Scale(SurfaceManager.view_.GetScaleRatio());
        try
        {
            DrawOverlay(g);
        }
        finally
        {
            g.Scale(scale);
        }
    }

    /// <summary>Draws one figure, or its label, and moves on to the next place.</summary>
    public void DrawInfo(Graphics g, long value, int[] pos, int w, int color, bool percent, string label)
    {
        if (IsStrip)
        {
            g.SetColor(color);
            g.DrawRect(pos[0] - 1, pos[1] + 3, w + 1, 13);
        }

        if (mode_ == ModeLabels || loop_ <= LabelDrawings)
        {
            g.SetColor(Graphics.BLACK);
            g.DrawString(label, pos[0] + w / 2, pos[1] + 10, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE);
        }
        else
        {
            DrawNum(g, value, pos[0], pos[1] + 10, w, percent);
        }

        if (IsStrip)
            pos[0] += w + 5;
        else
            pos[1] += 12;
    }

    public void DrawNum(Graphics g, long value, int x, int y, int w) => DrawNum(g, value, x, y, w, false);

    /// <summary>Draws a number that ends at x + w; with <paramref name="percent"/> its last two digits are decimals.</summary>
    public void DrawNum(Graphics g, long value, int x, int y, int w, bool percent)
    {
        const int Anchor = Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE;
        if (apdat_.resCom_ is null)
        {
            g.SetColor(Graphics.BLACK);
            g.DrawString(percent ? $"{value / 100}.{value % 100:00}" : value.ToString(), x + w, y, Anchor);
        }
        else if (percent)
        {
            const int Decimals = 12;
            apdat_.DrawNumImage(g, AppData.RESCOM_SEB_NUM1, $"{value % 100:00}", x + w, y, 0, Anchor);
            g.SetColor(64, 46, 64);
            g.FillRect(x + w - Decimals - 2, y + 2, 2, 2);
            apdat_.DrawNumImage(g, AppData.RESCOM_SEB_NUM1, value / 100, x + w - Decimals - 3, y, 0, Anchor);
        }
        else
        {
            apdat_.DrawNumImage(g, AppData.RESCOM_SEB_NUM1, value, x + w, y, 0, Anchor);
        }
    }

    private void DrawOverlay(Graphics g)
    {
        if (canvas_.CheckKeyPulse(Canvas.KEY_0))
            mode_ = (mode_ + 1) % ModeEnd;
        loop_ = Next(loop_);
        pos_[0] = 2;
        pos_[1] = IsStrip ? 240 : 24;
        if (IsStrip)
        {
            g.SetColor(mode_ == ModeDark ? Graphics.BLACK : Graphics.WHITE);
            g.FillRect(0, 240, 240, 20);
        }

        if (mode_ == ModeDark)
            return;
        DrawInfo(g, FormManager.GetInstance().GetFps(), pos_, 21, Graphics.BLACK, false, "FPS");
        if (IsStrip)
        {
            DrawInfo(g, runtime_.FreeMemory() / 1024, pos_, 42, Graphics.BLACK, false, "HEAP");
            DrawInfo(g, Config.drawImageCount_, pos_, 28, Graphics.BLUE, false, "icnt");
            DrawInfo(g, Config.createImageArea_ / (240 * 240), pos_, 49, Graphics.RED, false, "imake");
        }

        DrawInfo(g, drawMSec_, pos_, 21, Graphics.AQUA, false, "drw");
        DrawInfo(g, updateMSec_, pos_, 21, Graphics.GRAY, false, "upd");

        GameForm.DebugEmulator = 1;
        g.SetClip(0, -24, GameForm.DisplayX, GameForm.DisplayY + 48);
        if (GameForm.DM_On[0] == 1)
            DrawPeople(g);
        if (GameForm.DM_On[2] == 1)
            DrawWindowState(g);
        g.SetClip(0, 0, GameForm.DisplayX, GameForm.DisplayY);
    }
}
