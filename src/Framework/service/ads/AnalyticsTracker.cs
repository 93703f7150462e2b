using System.Text;

namespace moriv.vanta.analytics;

/// <summary>Counts page views: where players found the game, which languages they play. Views wait in the preferences and are
/// sent in their order, each until it has arrived. Without a server that collects them, nothing is counted.</summary>
public static class AnalyticsTracker
{
    private const string ANALYTICS_KEY = "_AnalyticsTracker";

    /// <summary>Opens the stored text, so that an empty queue differs from none.</summary>
    private const char FormatMark = '1';

    private const string PlainCharacters = "-_.!~*'()";

    /// <summary>By <see cref="HitType"/>.</summary>
    private static readonly string[] HIT_TYPES =
        ["pageview", "screenview", "event", "transaction", "item", "social", "exception", "timing"];

    /// <summary>Views that have not arrived, the oldest first.</summary>
    private static List<AnalyticsData> analyticsBuffer_ = [];

    private static readonly object lock_ = new();
    private static volatile JThread? thread_;
    private static volatile bool isSetup_;

    /// <summary>Only <see cref="PageView"/> is ever sent.</summary>
    public enum HitType { PageView, ScreenView, Event, Transaction, Item, Social, Exception, Timing }

    /// <summary>Where the views go.</summary>
    internal static string CollectUrl { get; set; } = Settings.Current.Statistics.CollectUrl;

    /// <summary>Reads the views of earlier runs and sends them; at the first run, notes where the player comes from. Once, on the
    /// main thread.</summary>
    public static void Setup()
    {
        if (isSetup_ || CollectUrl.Length == 0)
            return;
        isSetup_ = true;
        try
        {
            string stored = Engine.Device.Preferences.GetString(ANALYTICS_KEY);
            if (stored.Length > 0)
                Restore(stored[1..]);
            else
                TrackFirstRun();
            DispatchPageView();
        }
        catch (Exception error)
        {
            Log.Info(error);
        }
    }

    /// <summary>Queues a view of the page that the words make up.</summary>
    /// <param name="withPackage">Puts the application's package name in front.</param>
    /// <param name="trackingId">The account that counts it.</param>
    public static void TrackPageView(bool withPackage, string trackingId, string[] path)
    {
        if (!isSetup_)
            return;
        string page = string.Join('/', path);
        if (!page.StartsWith('/'))
            page = "/" + page;
        if (withPackage)
            page = "/" + MorivPlugin.GetPackageName() + page;
        lock (lock_)
            analyticsBuffer_.Add(new AnalyticsData(MakeUrl(trackingId, page), 0, ClockTime.GetTime()));
        Save();
    }

    /// <summary>Starts sending, unless that goes on already.</summary>
    public static void DispatchPageView()
    {
        if (!isSetup_ || Config.VANTA_EDITOR)
            return;
        lock (lock_)
        {
            if (thread_ is not null || analyticsBuffer_.Count == 0)
                return;
            thread_ = new JThread(Run);
            thread_.Start();
        }
    }

    /// <summary>Stores what has not arrived.</summary>
    public static void Save()
    {
        if (!isSetup_)
            return;
        try
        {
            if (IApplication.GetCurrentApp() is { } app)
                app.RunOnUiThread(Store, true);
            else
                Store();
        }
        catch (Exception error)
        {
            // The next change stores everything again.
            Log.Info(error);
        }
    }

    public static string MakeClientId() => Guid.NewGuid().ToString();

    /// <summary>Escapes what an address cannot hold as it is.</summary>
    public static string Encode(string text)
    {
        var escaped = new StringBuilder();
        foreach (byte b in Encoding.UTF8.GetBytes(text))
        {
            if (char.IsAsciiLetterOrDigit((char)b) || PlainCharacters.Contains((char)b))
                escaped.Append((char)b);
            else
                escaped.Append('%').Append(b.ToString("X2"));
        }

        return escaped.ToString();
    }

    public static string GetApplicationName()
    {
        string package = MorivPlugin.GetPackageName();
        return package[(package.LastIndexOf('.') + 1)..];
    }

    /// <summary>The worker: sends until nothing is left or a view fails, which then waits for the next dispatch.</summary>
    public static void Run()
    {
        try
        {
            while (First() is { } hit && Send(hit))
            {
            }
        }
        finally
        {
            thread_ = null;
        }
    }

    /// <summary>For a program that starts the game anew.</summary>
    internal static void Forget()
    {
        isSetup_ = false;
        lock (lock_)
            analyticsBuffer_ = [];
    }

    private static AnalyticsData? First()
    {
        lock (lock_)
            return analyticsBuffer_.Count > 0 ? analyticsBuffer_[0] : null;
    }

    private static bool Send(AnalyticsData hit)
    {
        try
        {
            new HttpObject(false).Connect(hit.Url, null, false);
            lock (lock_)
                analyticsBuffer_.Remove(hit);
            Save();
            return true;
        }
        catch (Exception error)
        {
            lock (lock_)
                hit.Retry++;
            Save();
            Log.Info("AnalyticsTracker", error);
            return false;
        }
    }

    private static void TrackFirstRun()
    {
        string? referrer = MorivPlugin.GetInstallReferrer(null);
        string account = Settings.Current.Statistics.Installs;
        if (!string.IsNullOrEmpty(referrer))
            TrackPageView(true, account, ["referrer", referrer]);
        else if (Config.APPLI_TYPE == Config.APPLITYPE_ANDROID && !Config.DEBUG && !Config.VANTA_EDITOR)
            TrackPageView(true, account, ["noreferrer", JLocale.GetDefault().ToString()]);
        Save();
    }

    /// <summary>A line that cannot be read ends the list; those before it stay.</summary>
    private static void Restore(string text)
    {
        lock (lock_)
        {
            analyticsBuffer_ = [];
            foreach (string line in text.Length == 0 ? [] : text.Split('\n'))
            {
                string[] fields = line.Split('\t');
                analyticsBuffer_.Add(new AnalyticsData(fields[0], int.Parse(fields[1]), long.Parse(fields[2])));
            }
        }
    }

    private static void Store()
    {
        string text;
        lock (lock_)
            text = FormatMark + string.Join('\n', analyticsBuffer_);
        Engine.Device.Preferences.Set(ANALYTICS_KEY, text);
    }

    private static string MakeUrl(string trackingId, string page) => CollectUrl
        + "?&v=1&tid=" + trackingId
        + "&cid=" + MakeClientId()
        + "&t=" + HIT_TYPES[(int)HitType.PageView]
        + "&dl=" + Encode(Settings.Current.Services.PortalUrl)
        + "&an=" + GetApplicationName()
        + "&dp=" + Encode(page)
        + "&z=" + new Random(unchecked((int)JSystem.CurrentTimeMillis())).Next();

    private sealed class AnalyticsData(string url, int retry, long date)
    {
        public readonly string Url = url;
        public int Retry = retry;

        public override string ToString() => $"{Url}\t{Retry}\t{date}";
    }
}
