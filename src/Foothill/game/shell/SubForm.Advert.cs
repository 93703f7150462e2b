using main;

namespace form;

/// <content>The advert between two conversations. It is shown from a worker, and window 80 stays open meanwhile.</content>
public partial class SubForm
{
    /// <summary>The worker while it runs.</summary>
    public volatile JThread? th_;

    private volatile InterstitialAd? interstitial_;

    /// <summary>The worker. Whatever becomes of the advert, the game goes on: window 80 has no other way out.</summary>
    public void Run()
    {
        try
        {
            if (GameForm.ModeForm == AdvertWindow)
                ShowAdvert();
        }
        finally
        {
            th_ = null;
        }
    }

    public void DisplayInterstitial()
    {
        if (interstitial_ is { } advert && advert.IsLoaded())
            advert.Show();
    }

    private void ShowAdvert()
    {
        try
        {
            interstitial_ = new InterstitialAd();
            interstitial_.SetAdUnitId(IsJapanese_LanguageCode
                ? MyConfig.INTERSTITIAL_EXAM_UNIT_ID_JA
                : MyConfig.INTERSTITIAL_EXAM_UNIT_ID_EN);
            interstitial_.Load();
            interstitial_.Show();
            apdat_.sysSave_.ints[AppData.SYSSAVEI_INTERSTITIAL] = 1;
            apdat_.SaveSystem();
        }
        catch (Exception error)
        {
            Log.Info("ShowAdvert", error);
            TryForgetResources();
        }
        finally
        {
            interstitial_?.Dispose();
            interstitial_ = null;
            GameForm.ModeForm = 0;
        }
    }

    private void TryForgetResources()
    {
        try
        {
            apdat_.ResourceReDownload();
        }
        catch (Exception error)
        {
            Log.Info("ResourceReDownload", error);
        }
    }
}
