namespace moriv.vanta.system;

/// <summary>A full-screen advert with its loading overlay.</summary>
[Pending("the advert")]
public class InterstitialAd : IDisposable
{
    /// <summary>Draws the overlay while a caller waits for an advert.</summary>
    public static void DrawLoading(Graphics g)
    {
    }

    public void SetAdUnitId(string id)
    {
    }

    public void Load()
    {
    }

    public void Show()
    {
    }

    public bool IsLoaded() => false;

    public void Dispose()
    {
    }
}
