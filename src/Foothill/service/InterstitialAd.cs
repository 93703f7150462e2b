namespace moriv.vanta.system;

/// <summary>A full-screen advert with its loading overlay.</summary>
[Pending("the advert")]
public class InterstitialAd
{
    /// <summary>Draws the overlay while a caller waits for an advert.</summary>
    public static void DrawLoading(Graphics g)
    {
    }
}
