namespace form;

/// <summary>Shows what the advert service sends.</summary>
public class TapjoyForm
{
    [Pending("the video advert")]
    public static void ShowMovieAd()
    {
    }
}
