using surface;

namespace form;

/// <summary>The small window that says that the game is communicating. Forms that wait for the network draw it over themselves.
/// </summary>
public class ConnectForm : MyFormBase
{
    public const int FORMID_CONNECT = 902;

    /// <summary>The window is laid out in a square of this size.</summary>
    private const int LayoutSize = 240;

    private const int Pause = 50;

    /// <summary>Closes a pushed form at its next update.</summary>
    public static volatile bool close_;

    private static int frame_;
    private static long lastStep_;

    /// <summary>What <see cref="DrawConnect"/> draws; it lies on no stack.</summary>
    private static ConnectForm? form_;

    private static readonly TextFormat CaptionFormat = new(",-20");

    public ConnectForm() : base(FORMID_CONNECT)
    {
    }

    public override string ToString() => "ConnectForm";

    public override bool Init()
    {
        base.Init();
        frame_ = 0;
        close_ = false;
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        GameView view = SurfaceManager.view_;
        g.SetOrigin((view.GetGameWidth() - LayoutSize) / 2, (view.GetGameHeight() - LayoutSize) / 2 + 13);
        try
        {
            int[] window = DrawWindow(g, 212, 102, "", 5, 6, 7, WNDFLAG_BOX);
            g.SetColor(30, 30, 30);
            g.DrawString(CaptionFormat, MorivText.LT("通信中") + Dots(frame_),
                window[WNDRET_BOX_LEFT] + window[WNDRET_BOX_WIDTH] / 2 - 19,
                window[WNDRET_BOX_TOP] + window[WNDRET_BOX_HEIGHT] / 2 - 6, Graphics.ANCHOR_LEFT);
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    public override bool Update()
    {
        frame_ = Next(frame_);
        if (close_)
            return Pop();
        JThread.Yield();
        JThread.Sleep(Pause);
        return true;
    }

    /// <summary>Draws the window over the calling form and moves its dots on, however many forms draw it, by one step
    /// a pause.</summary>
    public static void DrawConnect(Graphics g)
    {
        try
        {
            if (form_ is null)
            {
                form_ = new ConnectForm();
                form_.Init();
            }

            form_.Draw(g);
            if (JSystem.CurrentTimeMillis() is var now && now - lastStep_ >= Pause)
                (frame_, lastStep_) = (Next(frame_), now);
        }
        catch (Exception error)
        {
            // Waiting goes on without its window.
            Log.Error(error);
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget() => (form_, lastStep_) = (null, 0);
}
