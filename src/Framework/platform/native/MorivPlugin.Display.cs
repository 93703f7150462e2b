using BuildConfig = moriv.common.cfg.Config;

namespace moriv.vanta.native;

/// <content>Sizes. The device answers in its own pixels; the game draws at the application's resolution, a percentage of them.
/// </content>
public static partial class MorivPlugin
{
    /// <summary>The last engine version that reports no status bar.</summary>
    private const int NoStatusBarVersion = 529;

    private static int systemBarHeight_ = Unknown;
    private static int statusBarHeight_ = Unknown;
    private static int statusBarPosition_ = Unknown;
    private static int lastCanvasWidth_;
    private static int lastCanvasHeight_;
    private static int appWidth_ = -1;
    private static int appHeight_ = -1;

    private static float scaleRatio_;
    private static int scaleRatioReqWidth_;
    private static int scaleRatioReqHeight_;
    private static int scaleRatioAppWidth_;
    private static int scaleRatioAppHeight_;
    private static float scaleRatioBase_;

    private static float Resolution => IApplication.GetCurrentApp()?.GetResolutionScaleRatio() ?? 100;

    private static bool IsPanelOpen => FepPanel.Current is not null;

    public static int GetSystemBarHeight()
    {
        if (systemBarHeight_ == Unknown)
            systemBarHeight_ = AskPixels("getSystemBarHeight", 0);
        return systemBarHeight_;
    }

    public static int GetStatusBarHeight() =>
        statusBarHeight_ = GetVantaVarsion() <= NoStatusBarVersion ? 0 : Math.Max(AskPixels("getStatusBarHeight", 0), 0);

    public static int GetStatusBarPosition()
    {
        if (statusBarPosition_ == Unknown)
            statusBarPosition_ = Ask("getStatusBarPosition", 0);
        return statusBarPosition_;
    }

    /// <summary>Switches between full screen and window; a build that is always full screen has nothing to switch.</summary>
    public static void Fullscreen(bool enable)
    {
        if (!BuildConfig.FULLSCREEN)
            SwitchFullscreen(enable);
    }

    public static bool IsFullscreen() => MainThread.Ask(() => IMachine.Current.Fullscreen);

    /// <summary>The screen's width. While a text panel is open its keyboard may take room, so the width from before counts.
    /// </summary>
    public static int GetWidth() => MainThread.Ask(() =>
        !IsPanelOpen ? lastCanvasWidth_ = IMachine.Current.ScreenWidth : lastCanvasWidth_);

    public static int GetHeight() => MainThread.Ask(() =>
        !IsPanelOpen ? lastCanvasHeight_ = IMachine.Current.ScreenHeight : lastCanvasHeight_);

    /// <summary>The room that the application may use; kept until <see cref="ResetResolution"/>.</summary>
    public static int GetAppWidth()
    {
        if (appWidth_ == -1 || BuildConfig.VANTA_EDITOR)
            appWidth_ = AskPixels("getAppWidth", IMachine.Current.ScreenWidth);
        return appWidth_;
    }

    public static int GetAppHeight()
    {
        if (appHeight_ == -1 || BuildConfig.VANTA_EDITOR)
            appHeight_ = AskPixels("getAppHeight", IMachine.Current.ScreenHeight);
        return appHeight_;
    }

    /// <summary>Follows a turned screen: swaps the known sizes when they stand the other way.</summary>
    public static void UpdateAppSize()
    {
        if (appWidth_ == -1 || appHeight_ == -1)
            return;
        bool upright = IMachine.Current.ScreenWidth < IMachine.Current.ScreenHeight;
        if (upright != appWidth_ < appHeight_)
            (appWidth_, appHeight_) = (appHeight_, appWidth_);
    }

    public static void ResetResolution() => appWidth_ = appHeight_ = -1;

    /// <summary>The drawing scale in percent at which a design of this size fits the screen. It stays as it was while a text
    /// panel is open.</summary>
    public static float GetScaleRatio(int width, int height)
    {
        if (width == scaleRatioReqWidth_ && height == scaleRatioReqHeight_
            && scaleRatioAppWidth_ == GetAppWidth() && scaleRatioAppHeight_ == GetAppHeight())
            return scaleRatio_;
        if (IsPanelOpen && scaleRatioBase_ > 0)
            return width * 100 / scaleRatioBase_;

        scaleRatioReqWidth_ = width;
        scaleRatioReqHeight_ = height;
        scaleRatioAppWidth_ = GetAppWidth();
        scaleRatioAppHeight_ = GetAppHeight();
        scaleRatio_ = AskScaleRatio(width, height);
        scaleRatioBase_ = width * 100 / scaleRatio_;
        return scaleRatio_;
    }

    /// <summary>By itself, so that the cached answer above, which every measured text asks for, costs no closure.</summary>
    private static float AskScaleRatio(int width, int height) => MainThread.Ask(() => UsesDevice
        ? Device.Call<float>("getScaleRatio", width, height) * Resolution / 100
        : Math.Min((float)GetAppWidth() * 100 / width, (float)GetAppHeight() * 100 / height));

    private static void SwitchFullscreen(bool enable) => MainThread.Run(() =>
    {
        IMachine.Current.Fullscreen = enable;
        if (UsesDevice)
            Device.Call("fullscreen", enable);
    });

    /// <summary>A size that the device states in its own pixels, in the application's.</summary>
    private static int AskPixels(string method, int elsewhere) => MainThread.Ask(() =>
        UsesDevice ? (int)(Device.Call<int>(method) * Resolution / 100 + 0.01f) : elsewhere);
}
