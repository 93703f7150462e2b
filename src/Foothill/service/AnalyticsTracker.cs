namespace moriv.vanta.system;

/// <summary>Queues page views and sends them.</summary>
[Pending("the page-view queue")]
public static class AnalyticsTracker
{
    public static void Setup()
    {
    }

    /// <summary>Queues a page view of the path that the parts make, behind the application's name if asked for.</summary>
    public static void TrackPageView(bool withPackage, string trackingId, string[] path)
    {
    }

    public static void DispatchPageView()
    {
    }
}
