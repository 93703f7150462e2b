namespace moriv.vanta.system;

/// <summary>Queues page views and sends them.</summary>
[Pending("the page-view queue")]
public static class AnalyticsTracker
{
    public static void Setup()
    {
    }

    public static void DispatchPageView()
    {
    }
}
