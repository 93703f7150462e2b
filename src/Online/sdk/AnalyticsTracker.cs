namespace analytics;

/// <summary>Page views of the online edition, counted by the framework's tracker under an account of their own.</summary>
public static class AnalyticsTracker
{
    public static void TrackPageView(bool packageName, params string[] p) =>
        TrackPageViewId(packageName, Settings.Current.Online.TrackingId, p);

    /// <param name="packageName">Whether the package's name goes in front of the path.</param>
    public static void TrackPageViewId(bool packageName, string id, params string[] p) =>
        moriv.vanta.analytics.AnalyticsTracker.TrackPageView(packageName, id, [string.Join('/', p)]);

    /// <summary>The framework sends them with its own.</summary>
    public static void DispatchPageView()
    {
    }
}
