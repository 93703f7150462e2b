namespace form;

/// <content>The advert between two conversations. Window 80 stays open meanwhile.</content>
public partial class SubForm
{
    /// <summary>The worker while it runs.</summary>
    public volatile JThread? th_;

    /// <summary>The worker. Whatever becomes of the advert, the window closes: it has no other way out.</summary>
    public void Run()
    {
        try
        {
            if (GameForm.ModeForm == WindowId.Advert)
                ShowInterstitial(MyConfig.INTERSTITIAL_EXAM_UNIT_ID_JA, MyConfig.INTERSTITIAL_EXAM_UNIT_ID_EN);
        }
        finally
        {
            if (GameForm.ModeForm == WindowId.Advert)
                GameForm.ModeForm = 0;
            th_ = null;
        }
    }
}
