using System.Text.RegularExpressions;

namespace moriv.vanta.system;

/// <summary>Schedules local notifications, sends others to friends, and keeps what notifications bring until the game has used
/// it. A game registers its own subclass; without one nothing of this happens.</summary>
public abstract partial class NotifyManager
{
    public const string NOTIFY_DATA_PREFS = "_notification_data";

    private const int PushId = 100, NoKey = -1;

    protected static NotifyManager? instance_;

    /// <summary>Oldest first.</summary>
    private readonly List<string> values_ = [];
    private bool pushEnable_;
    private int filterLevel_ = (int)FilterLevel.All;

    protected NotifyManager()
    {
        values_.AddRange(
            Engine.Device.Preferences.GetString(NOTIFY_DATA_PREFS).Split('\n', StringSplitOptions.RemoveEmptyEntries));
        filterLevel_ = MorivPlugin.GetNotificationFilter();
    }

    /// <summary>Which notifications the device shows.</summary>
    public enum FilterLevel { None = 0, Important = 1, Middle = 2, All = 3 }

    /// <summary>Null as long as the game registers none.</summary>
    public static NotifyManager? GetInstance() => instance_;

    public bool IsPushEnable() => pushEnable_;

    public void SetPushEnable(bool enable) => pushEnable_ = enable;

    public int GetFilterLevel() => filterLevel_;

    public void SetFilterLevel(int level)
    {
        filterLevel_ = level;
        MorivPlugin.SetNotificationFilter(level);
    }

    // Local notifications, shown after a delay in milliseconds. A custom field may name a level of its own.

    public void SendString(long delay, string text, string customField) => SendString(0, delay, text, customField);

    public void SendString(int id, long delay, string text, string customField) =>
        MorivPlugin.SendNotification(delay, text, $"@id {id} " + WithLevel(customField, 0));

    /// <summary>On several lines.</summary>
    public void SendText(long delay, string text, string customField) => SendText(0, delay, text, customField);

    public void SendText(int id, long delay, string text, string customField) =>
        SendString(delay, text, $"@id {id} @multiline on {customField}");

    // Notifications to a friend. They block on the service, so they are for workers.

    public void SendPushString(string friendId, string text, string customField) =>
        SendPushString(PushId, friendId, text, customField);

    public void SendPushString(int id, string friendId, string text, string customField) => MorivBase.GetInstance()
        .ConnectNotificationSend(friendId, $"@id {id}@text {text} " + WithLevel(customField, 1),
            id == NoKey ? null : id.ToString());

    public void SendPushText(string friendId, string text, string customField) =>
        SendPushText(PushId, friendId, text, customField);

    public void SendPushText(int id, string friendId, string text, string customField) =>
        SendPushString(PushId, friendId, text, $"@id {id} @multiline on {customField}");

    private static string WithLevel(string customField, int level) =>
        LevelToken().IsMatch(customField) ? customField : $"@level {level} " + customField;

    [GeneratedRegex(@"@level\s")]
    private static partial Regex LevelToken();

    // The player leaves and comes back.

    internal void DoNotify()
    {
        if (!MorivBase.GetInstance().IsGamePlaying())
            return;
        MorivPlugin.CancelNotifications(false, true);
        OnNotify();
    }

    internal void DoCancel() => MorivPlugin.CancelNotifications(true, MorivBase.GetInstance().IsGamePlaying());

    /// <summary>Once a pass: takes what notifications brought. It is kept before the device forgets it.</summary>
    internal void UpdateValues()
    {
        try
        {
            string[] delivered = MorivPlugin.GetNotificationData();
            if (delivered.Length == 0)
                return;
            values_.AddRange(delivered);
            SaveValues();
            MorivPlugin.RemoveNotificationData();
            OnReceiveValue();
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    internal void SaveValues()
    {
        try
        {
            Engine.Device.Preferences.Set(NOTIFY_DATA_PREFS, string.Join('\n', values_).TrimStart('\n'));
        }
        catch (Exception error)
        {
            Log.Error(error);
        }
    }

    public int GetValuesNum() => values_.Count;

    public string? GetValue(int index) => (uint)index < values_.Count ? values_[index] : null;

    /// <summary>Places outside the list are ignored.</summary>
    public void RemoveValues(int[] indices)
    {
        var removed = new SortedSet<int>(indices);
        foreach (int index in removed.Reverse())
        {
            if ((uint)index < values_.Count)
                values_.RemoveAt(index);
        }

        SaveValues();
    }

    public void ClearValues()
    {
        values_.Clear();
        SaveValues();
    }

    /// <summary>The player has gone: schedule what should call them back.</summary>
    protected virtual void OnNotify()
    {
    }

    /// <summary>New values have come.</summary>
    protected virtual void OnReceiveValue()
    {
    }
}
