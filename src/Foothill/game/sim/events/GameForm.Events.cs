namespace form;

/// <summary>Runs the queued events, one a tick and only in front of the bare campus. The clock stands still until the queue is
/// empty.</summary>
public partial class GameForm
{
    /// <summary>Runs the event in the lowest taken slot. The slot stays taken meanwhile, so that what the event queues goes to
    /// another, and is freed even when the event fails, which would else fail again in every tick.</summary>
    public static void DoEvent()
    {
        int slot = EventMode.AsSpan().IndexOfAnyExcept(EventKind.None);
        if (slot < 0 || ModeForm != WindowId.None || ModeMenu != 0 || MainMode != PlayMode.Playing)
            return;

        EventSuzi = EventTemp[slot];
        EventSuzi2 = EventTemp2[slot];
        try
        {
            Events.Run(EventMode[slot], EventSuzi, EventSuzi2);
        }
        finally
        {
            EventMode[slot] = EventKind.None;
            EventMax = EventMode.Length - EventMode.AsSpan().Count(EventKind.None);
        }
    }
}
