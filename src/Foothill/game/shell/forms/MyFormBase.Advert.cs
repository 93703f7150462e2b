using main;

namespace form;

/// <content>Adverts that fill the screen. A worker shows them, and nothing that goes wrong with one keeps the game from going
/// on.</content>
public abstract partial class MyFormBase
{
    private volatile InterstitialAd? interstitial_;

    /// <summary>Shows the form's advert when it is there. Nothing calls this: the adverts of this game show themselves.</summary>
    public void DisplayInterstitial()
    {
        if (interstitial_ is { } advert && advert.IsLoaded())
            advert.Show();
    }

    /// <summary>Loads an advert, shows it until the player has closed it, and notes that in the system record.</summary>
    protected void ShowInterstitial(string japaneseUnit, string otherUnit)
    {
        try
        {
            interstitial_ = new InterstitialAd();
            interstitial_.SetAdUnitId(IsJapanese_LanguageCode ? japaneseUnit : otherUnit);
            interstitial_.Load();
            interstitial_.Show();
            apdat_.sysSave_.ints[AppData.SYSSAVEI_INTERSTITIAL] = 1;
            apdat_.SaveSystem();
        }
        catch (OperationCanceledException) when (Engine.Host.IsQuitting)
        {
            // The player closed the window; the advert is no loss.
        }
        catch (Exception error)
        {
            Log.Error("ShowInterstitial", error);
            ForgetResources();
        }
        finally
        {
            interstitial_?.Dispose();
            interstitial_ = null;
        }
    }

    private void ForgetResources()
    {
        try
        {
            apdat_.ResourceReDownload();
        }
        catch (Exception error)
        {
            Log.Error("ResourceReDownload", error);
        }
    }
}
