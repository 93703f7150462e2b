namespace analytics;

/// <summary>Page views of the online edition; nobody counts them.</summary>
public static class AnalyticsTracker
{
    public static void DispatchPageView()
    {
    }
}
