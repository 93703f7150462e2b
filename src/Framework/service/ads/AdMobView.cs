namespace moriv.vanta.system;

/// <summary>The banner advert on the screen. There is at most one.</summary>
public class AdMobView : IDisposable
{
    private const int NotMeasured = -1;

    /// <summary>Height of a banner on a display of density 1.</summary>
    private const int BannerHeight = 50;

    private static IDeviceObject? admob_;
    private static int adHeight_ = NotMeasured;

    public AdMobView(IDeviceObject view) => admob_ = view;

    public void Start()
    {
        if (admob_ is not null)
            AdMobPlugin.Start(admob_);
    }

    public bool IsStart() => admob_ is not null && AdMobPlugin.IsStart(admob_);

    /// <summary>Whether there is an advert in it.</summary>
    public bool IsLoad() => admob_ is not null && AdMobPlugin.IsLoad(admob_);

    public void Dispose()
    {
        AdMobPlugin.RemoveAdMobView(admob_);
        admob_ = null;
    }

    /// <summary>The banner's height in pixels of the screen as it is drawn.</summary>
    public static int GetAdHeight()
    {
        if (Config.AD_SIZE == AdSize.SMART_BANNER)
            adHeight_ = admob_?.Call<int>("getAdHeight") ?? 0;
        else if (adHeight_ == NotMeasured)
            adHeight_ = (int)(DisplayMetrics.Density * BannerHeight);
        return (int)(adHeight_ * IApplication.GetCurrentApp().GetResolutionScaleRatio() / 100 + 0.01f);
    }
}

/// <summary>Sizes of a banner advert, as the build's configuration names them.</summary>
public static class AdSize
{
    public const int BANNER           = 0;
    public const int FULL_BANNER      = 1;
    public const int LEADERBOARD      = 2;
    public const int MEDIUM_RECTANGLE = 3;
    public const int SMART_BANNER     = 4;
    public const int WIDE_SKYSCRAPER  = 5;
}
