using System.Threading;

namespace moriv.vanta.ui;

/// <summary>Textures, fonts and voices belong to the main thread. Runs work there and waits for it; a failure comes back to the
/// caller. Without an application (tools, tests) the calling thread counts as the main thread.</summary>
internal static class UiThread
{
    /// <summary>Lets work that runs every frame skip the delegate.</summary>
    public static bool IsCurrent => IApplication.GetCurrentApp() is not { } app || app.CheckUiThread();

    public static void Run(Action work)
    {
        if (IsCurrent) work();
        else IApplication.GetCurrentApp()!.RunOnUiThread(new ThreadStart(work), true);
    }

    public static T Run<T>(Func<T> work)
    {
        if (IsCurrent) return work();
        T result = default!;
        IApplication.GetCurrentApp()!.RunOnUiThread(new ThreadStart(() => result = work()), true);
        return result;
    }
}
