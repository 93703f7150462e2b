using Engine;

namespace moriv.vanta.ui;

/// <content>Sizes, scales and the resolution in which the game is drawn.</content>
public abstract partial class IApplication
{
    private const int BaseSize = 240;

    /// <summary>After a new resolution, this many calls to draw or to take input pass unused, until the window has settled.
    /// </summary>
    private const int SettlingEvents = 10;

    private static readonly int[] GetViewport_result = new int[2];

    private int viewportWidth_ = BaseSize;
    private int viewportHeight_ = BaseSize;
    private float fixedScaleRatio_ = float.NaN;
    private float resolutionScaleRatio_ = 100;
    private readonly float resolutionScaleMax_ = float.NaN;
    private bool changeResolution_;
    private int changeResolutionWidth_;
    private int changeResolutionHeight_;
    private float changeResolutionScaleRatio_;
    private int resolutionChangedWait_;
    private (int Width, int Height) windowSize_;

    /// <summary>The logical size in which the game thinks.</summary>
    public void SetViewport(int width, int height) => (viewportWidth_, viewportHeight_) = (width, height);

    /// <summary>Width and height, in an array that the next call overwrites.</summary>
    public int[] GetViewport()
    {
        GetViewport_result[0] = viewportWidth_;
        GetViewport_result[1] = viewportHeight_;
        return GetViewport_result;
    }

    /// <summary>Size of the view in pixels.</summary>
    public int GetWidth() => MorivPlugin.GetAppWidth();

    /// <inheritdoc cref="GetWidth"/>
    public int GetHeight() => MorivPlugin.GetAppHeight();

    /// <summary>Size of the view as it would be at full resolution.</summary>
    public int GetWidth2() => AtFullResolution(GetWidth());

    /// <inheritdoc cref="GetWidth2"/>
    public int GetHeight2() => AtFullResolution(GetHeight());

    /// <summary>The display scale in percent: the one that was set, else the one that fits the window.</summary>
    public float GetScaleRatio(bool forceAuto) => forceAuto || float.IsNaN(fixedScaleRatio_)
        ? MorivPlugin.GetScaleRatio(BaseSize, BaseSize)
        : fixedScaleRatio_ * resolutionScaleRatio_ / 100;

    public void SetScaleRatio(float scaleRatio) => fixedScaleRatio_ = scaleRatio;

    /// <summary>The resolution of drawing in percent of the native one.</summary>
    public float GetResolutionScaleRatio() => resolutionScaleRatio_;

    /// <summary>Asks for another resolution; it holds once the window has followed.</summary>
    public void SetResolutionScaleRatio(float scaleRatio)
    {
        if (!float.IsNaN(resolutionScaleMax_))
            scaleRatio = Math.Min(scaleRatio, resolutionScaleMax_);
        if (scaleRatio == (changeResolution_ ? changeResolutionScaleRatio_ : resolutionScaleRatio_))
            return;
        changeResolution_ = true;
        changeResolutionWidth_ = Scale(Host.Width);
        changeResolutionHeight_ = Scale(Host.Height);
        changeResolutionScaleRatio_ = scaleRatio;
        RunOnUiThread(
            () =>
            {
                Host.SetSize(changeResolutionWidth_, changeResolutionHeight_);
                UpdateResolution();
            },
            true);

        int Scale(int size) => (int)(scaleRatio * (size * 100 / resolutionScaleRatio_) / 100 + 0.01f);
    }

    /// <summary>The percentage at which the short side becomes a whole multiple of 240, about half the native one.</summary>
    public float GetHalfResolutionScaleRatio()
    {
        int shortSide = Math.Min(GetWidth2(), GetHeight2());
        int hundredths = shortSide * 100 / (2 * BaseSize);
        int multiple = (hundredths + 99) / 100;
        return Math.Min(100, multiple * BaseSize * 100f / shortSide);
    }

    /// <summary>Charge in percent.</summary>
    public int GetBattery() => MorivPlugin.GetBatteryInfo()[1];

    public bool IsBatteryCharging() => MorivPlugin.GetBatteryInfo()[0] == 2;

    public bool IsTablet() => MorivPlugin.IsTablet();

    public int GetSystemBarHeight() => MorivPlugin.GetSystemBarHeight();

    /// <summary>Whether the window is wider than high.</summary>
    public bool IsSide() => Host.Width > Host.Height;

    /// <summary>Always upright: nobody turns a window.</summary>
    public int GetOrientation() => 0;

    /// <inheritdoc cref="GetOrientation"/>
    public void SetOrientation(int orientation)
    {
    }

    public bool IsAutoOrientation() => false;

    public void ResetOrientation()
    {
    }

    /// <summary>Follows the window: its size is only read anew here, so that it never changes within a frame's work.</summary>
    private void UpdateResolution()
    {
        MorivPlugin.UpdateAppSize();
        if (changeResolution_ && Host.Width == changeResolutionWidth_ && Host.Height == changeResolutionHeight_)
        {
            resolutionScaleRatio_ = changeResolutionScaleRatio_;
            resolutionChangedWait_ = SettlingEvents;
            changeResolution_ = false;
        }
        else if (windowSize_ == (Host.Width, Host.Height))
        {
            return;
        }

        windowSize_ = (Host.Width, Host.Height);
        DisplayMetrics.Update();
        MorivPlugin.ResetResolution();
        GetFormManager()?.SurfaceChanged();
    }

    /// <summary>Whether this call to draw or to take input has to pass unused.</summary>
    private bool IsResolutionSettling()
    {
        if (resolutionChangedWait_ == 0)
            return changeResolution_;
        resolutionChangedWait_--;
        return true;
    }

    private int AtFullResolution(int size) => (int)(size * 100 / resolutionScaleRatio_ + 0.01f);
}
