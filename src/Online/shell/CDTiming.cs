using Engine.Scenes;

namespace online;

public delegate void CDTimingDelegate(long millisecondsLeft);

/// <summary>A named countdown that ticks once a real second. The clock runs on while the player is away, so that time is made up for
/// in the frames after the return.</summary>
public class CDTiming(string eventName)
{
    private const int TickMilliseconds = 1000;

    /// <summary>Milliseconds left.</summary>
    private long coolingEndTime;

    /// <summary>Real time at which the running second began.</summary>
    private float cdStartRealTime;

    private bool isEndTiming;
    private CDTimingDelegate? updateDel, endDel;
    private ISubscriber? appFocusSub;

    public string EventName { get; } = eventName.ToLowerInvariant();

    /// <param name="end">Called once, at 0. Without it the countdown goes on ticking there.</param>
    public void BeginCDTiming(long milliseconds, CDTimingDelegate? update, CDTimingDelegate? end)
    {
        ActiveCDTiming(milliseconds);
        (updateDel, endDel) = (update, end);
        appFocusSub?.Unsubscribe();
        appFocusSub = EventManager.Subscribe(EventManager.Key(MonoEventPublisher.NAME, MonoEventPublisher.MONO_FOCUS));
        appFocusSub.Handler = values => OnFocus((bool)values[0]!);
    }

    /// <summary>Starts it anew, with the callbacks that it has.</summary>
    public void ActiveCDTiming(long milliseconds) =>
        (coolingEndTime, isEndTiming, cdStartRealTime) = (milliseconds, false, Scene.RealTime);

    /// <summary>Once a frame. It counts one second at most, and so catches up after a long frame.</summary>
    public void Update()
    {
        if (isEndTiming || Scene.RealTime - cdStartRealTime < 1)
            return;
        cdStartRealTime++;
        coolingEndTime -= TickMilliseconds;
        TimeTicks();
    }

    public void TimeTicks()
    {
        coolingEndTime = Math.Max(0, coolingEndTime);
        updateDel?.Invoke(coolingEndTime);
        // The callback may have started it anew.
        if (coolingEndTime != 0 || endDel is null)
            return;
        isEndTiming = true;
        endDel(0);
    }

    private void OnFocus(bool focused)
    {
        if (focused && !isEndTiming)
            TimeTicks();
    }
}
