namespace moriv.vanta.system;

/// <summary>The banner advert on the screen.</summary>
[Pending("the banner advert")]
public class AdMobView(object handle)
{
    public readonly object handle_ = handle;
}
