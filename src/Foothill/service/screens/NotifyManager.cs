namespace moriv.vanta.system;

/// <summary>Schedules local notifications and collects what notifications bring.</summary>
[Pending("notifications")]
public abstract class NotifyManager
{
    protected static NotifyManager? instance_;

    /// <summary>Null as long as the game registers none.</summary>
    public static NotifyManager? GetInstance() => instance_;

    public void DoNotify()
    {
    }

    public void DoCancel()
    {
    }

    public void UpdateValues()
    {
    }
}
