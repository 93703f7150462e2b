namespace moriv.vanta.native;

/// <summary>Runs the bodies of device operations on the main thread while the caller waits, and hands back their result or
/// their failure. A thread that the main thread waits for must not ask. Before there is an application object, as in a tool,
/// the caller's thread takes its place.</summary>
internal static class MainThread
{
    public static void Run(Action body)
    {
        if (Elsewhere is { } app)
            app.RunOnUiThread(new System.Threading.ThreadStart(body), true);
        else
            body();
    }

    public static T Ask<T>(Func<T> body) => Elsewhere is { } app ? Ask(app, body) : body();

    /// <summary>By itself, so that only callers from other threads pay for the task.</summary>
    private static T Ask<T>(IApplication app, Func<T> body) => (T)app.RunOnUiThread(() => body(), true)!;

    /// <summary>The application whose main thread has to do the work; none when the caller can do it at once.</summary>
    private static IApplication? Elsewhere =>
        IApplication.GetCurrentApp() is { } app && !app.CheckUiThread() ? app : null;
}
