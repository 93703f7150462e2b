using form;
using main;
using online;
using system;

namespace surface;

/// <summary>Lays the game view and the keypad out in the window: the view at the scale at which 240 game pixels fit the width,
/// and below it the keypad or a bar of soft keys. In a wide window the view takes everything, and the soft keys lie over
/// it.</summary>
public class SurfaceManager : SurfaceManagerBase
{
    private const int LeastViewHeight = 240;

    /// <summary>Time, in milliseconds, in which a screen takes up its new size.</summary>
    private const int SwitchTime = 100;

    /// <summary>The advert size that stands beside the view also on a wide screen.</summary>
    private const int SmallAdvert = 4;

    public static GameView   view_ = null!;
    public static GamePad    gpad_ = null!;
    public static GameBanner gban_ = null!;

    private static SurfaceManager? instance_;

    private readonly IApplication app_ = IApplication.GetCurrentApp();
    private readonly Canvas canvas_ = Canvas.GetInstance();

    /// <summary>Height of the device's status bar, and the size of the screen when it was asked for.</summary>
    private int statusBar_;
    private (int, int) size_;

    /// <summary>The developer wants the view no higher than the game's layout.</summary>
    private bool layoutMode_;

    private SurfaceManager()
    {
    }

    public static SurfaceManager GetInstance() => instance_!;

    /// <summary>Makes the surfaces, once.</summary>
    public static void Setup()
    {
        if (instance_ is not null)
            return;

        instance_ = new SurfaceManager();
        Canvas.GetInstance().SetSurfaceManager(instance_);
        LoadPictures();
        view_ = GameView.GetInstance();
        gpad_ = GamePad.GetInstance();
        gban_ = GameBanner.GetInstance();
        instance_.GetSurfaceList().AddElement(view_);
        instance_.GetSurfaceList().AddElement(gpad_);
        instance_.GetSurfaceList().AddElement(gban_);
    }

    /// <summary>Lets the next program of this process start anew.</summary>
    internal static void Forget()
    {
        instance_ = null;
        GameView.Forget();
        GamePad.Forget();
        TouchEffectManager.Forget();
    }

    public void SetLayoutMode(bool enable) => layoutMode_ = enable;

    /// <summary>Nothing calls this: the layout below reads the field.</summary>
    public bool IsLayoutMode() => layoutMode_;

    /// <summary>The surfaces, and above them what answers a touch.</summary>
    public override void Draw(Graphics g)
    {
        base.Draw(g);
        TouchEffectManager.GetInstance().Draw(g);
        TouchEffectManager.GetInstance().Frame();
    }

    public override void DrawComponents(Graphics g)
    {
        if (gpad_.visibleTouchRange_ && (gpad_.IsTouch() || view_.IsTouch()))
            base.DrawComponents(g);
    }

    public override void AdjustSurfaceLayout()
    {
        var forms = FormManager.GetInstance();
        if (forms.GetFormsNum() == 0)
            return;

        UpdateAdMobView();
        int padWidth = gpad_.GetWidth(), padHeight = gpad_.GetHeight();
        int viewWidth = view_.GetWidth(), viewHeight = view_.GetHeight();
        bool hasBanner = GameDefines.ADMOB_ENABLE && (!app_.IsSide() || Config.AD_SIZE == SmallAdvert);
        int banner = hasBanner ? GameDefines.GetAdHeight() : 0;

        view_.SetScaleRatio(app_.GetScaleRatio(false));
        gpad_.SetScaleRatio(app_.GetScaleRatio(true) * 240 / 320);
        AskForStatusBar();
        int room = app_.GetHeight() - banner - (int)(view_.GetScaleRatio() * LeastViewHeight / 100 + 0.01f);
        gpad_.SetMode(ChooseMode(room));
        int pad = GetPadHeight(room);
        SwitchFullscreen(forms.IsCapturing() || gpad_.GetMode() == GamePad.MODE_OVERLAP, padHeight == 0);

        int canvasWidth = canvas_.GetWidth2(), canvasHeight = canvas_.GetHeight2() - banner;
        if (gpad_.GetMode() == GamePad.MODE_OVERLAP)
            Place(view_, 0, 0, ToWholeGamePixels(canvasWidth), ToWholeGamePixels(canvasHeight));
        else
            PlaceAbovePad(ToWholeGamePixels(canvasWidth), canvasHeight - pad);
        Place(gpad_, 0, 0, canvasWidth, canvasHeight);
        Place(gban_, 0, canvasHeight, canvasWidth, GameDefines.GetAdHeight());

        if (gpad_.GetWidth() != padWidth || gpad_.GetHeight() != padHeight)
            TouchEffectManager.GetInstance().RemoveSurface(gpad_);
        if (view_.GetWidth() != viewWidth || view_.GetHeight() != viewHeight)
            TouchEffectManager.GetInstance().RemoveSurface(view_);
    }

    /// <summary>Makes the banner advert, once the service says that there is one.</summary>
    public void UpdateAdMobView()
    {
        if (!GameDefines.ADMOBGOOLE_ENABLE)
            return;
        if (MorivService.GetInstance().IsInit())
            GameDefines.ADMOB_ENABLE = !Config.VANTA_EDITOR && !FormManager.GetInstance().IsCapturing();
        canvas_.UpdateAdMobView();
    }

    /// <summary>Without its pictures the keypad still works.</summary>
    private static void LoadPictures()
    {
        JarInflater? jar = null;
        try
        {
            jar = new JarInflater(Storage.Read(Storage.MEDIA_RESOURCE, false, "system.dat")!);
            GameView.Load(jar);
            GamePad.Load(jar);
        }
        catch (Exception error)
        {
            Log.Error("system.dat", error);
        }
        finally
        {
            jar?.Close();
        }
    }

    /// <summary>A wide window with room for the soft keys beside the layout belongs to the campus. Any other shows the bar, or the
    /// whole keypad where it has room and the player wants it.</summary>
    private int ChooseMode(int room)
    {
        float layout = view_.GetScaleRatio() * Foot.LayoutSize / 100;
        if (app_.IsSide() && app_.GetWidth() >= layout + 2 * ToPixels(GameView.SideSoftWidth))
            return GamePad.MODE_OVERLAP;
        if (room < ToPixels(GamePad.SIZE_FULL) || AppData.GetInstance().sysSave_?.ints is not { } settings)
            return GamePad.MODE_PLAIN;
        return settings[AppData.SYSSAVEI_PADMODE];
    }

    private int GetPadHeight(int room) => gpad_.GetMode() switch
    {
        GamePad.MODE_FULL => ToPixels(GamePad.SIZE_FULL),
        GamePad.MODE_PLAIN => Math.Clamp(room - statusBar_, ToPixels(GamePad.SIZE_PLAIN_MIN), ToPixels(GamePad.SIZE_PLAIN)),
        _ => 0,
    };

    /// <summary>The device's bar can only change with the size of the screen.</summary>
    private void AskForStatusBar()
    {
        (int, int) size = (app_.GetWidth(), app_.GetHeight());
        if (size == size_)
            return;
        size_ = size;
        statusBar_ = canvas_.GetStatusBarHeight();
    }

    private static int ToPixels(int padUnits) => (int)(gpad_.GetScaleRatio() * padUnits / 100 + 0.01f);

    /// <summary>The first layout waits for the new size; later ones follow it.</summary>
    private void SwitchFullscreen(bool wanted, bool isFirst)
    {
        if (wanted == canvas_.IsFullscreen())
            return;
        canvas_.Fullscreen(wanted);
        if (!isFirst || wanted != canvas_.IsFullscreen())
            return;

        try
        {
            JThread.Sleep(SwitchTime);
        }
        catch (System.Threading.ThreadInterruptedException)
        {
            // The next layout sees the new size.
        }
    }

    private void PlaceAbovePad(int width, int room)
    {
        int height = room;
        int limit = layoutMode_ ? (int)(view_.GetScaleRatio() * app_.GetViewport()[1] / 100 + 0.01f) : 0;
        if (limit > 0 && limit < height)
            height = limit;
        Place(view_, 0, Math.Max(0, room - height), width, height);
    }

    /// <summary>The window cuts the last game pixel, so that no dark line stays beside it.</summary>
    private static int ToWholeGamePixels(int size)
    {
        float pixel = view_.GetScaleRatio() / 100;
        return (int)(MathF.Ceiling(size / pixel) * pixel);
    }

    private static void Place(SurfaceBase surface, int x, int y, int width, int height)
    {
        surface.SetLocation(x, y);
        surface.SetSize(width, height);
    }
}
