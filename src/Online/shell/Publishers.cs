namespace online;

/// <summary>The life-cycle of the application, on the bus.</summary>
public class MonoEventPublisher : EventManager.Publisher
{
    public const string NAME       = "MonoEvent";
    public const string MONO_AWAKE = "MonoAwake";
    public const string MONO_START = "MonoStart";
    public const string MONO_PAUSE = "MonoPause";
    public const string MONO_FOCUS = "MonoFocus";
    public const string MONO_QUIT  = "MonoQuit";

    public override string Name => NAME;

    public void NotifyMonoAwake() => Notify(MONO_AWAKE);

    public void NotifyMonoStart() => Notify(MONO_START);

    public void NotifyMonoPause(bool paused, long timeSpan) => Notify(MONO_PAUSE, paused, timeSpan);

    /// <param name="timeSpan">Milliseconds that the player was away.</param>
    public void NotifyMonoFocus(bool focused, long timeSpan) => Notify(MONO_FOCUS, focused, timeSpan);

    public void NotifyMonoQuit() => Notify(MONO_QUIT);
}

/// <summary>The progress of loading, for whoever shows it.</summary>
public class LoadingInfoPublisher : EventManager.Publisher
{
    public override string Name => "loading";

    public void NotifyLoadingName(string name) => Notify("name", name);

    public void NotifyPhase(int current, int total) => Notify("phase", current, total);

    public void NotifyProgress(float progress) => Notify("progress", progress);

    public void NotifyInitOk() => Notify("init_ok");
}
