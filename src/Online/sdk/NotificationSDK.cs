using Engine.Scenes;

namespace online;

/// <summary>Local notifications, and what the SDK hears of pauses.</summary>
public static class NotificationSDK
{
    /// <summary>At a full hour of today, even one that has passed. Fails for an hour that there is not.</summary>
    public static void NotificationMessage(string message, int hour, bool isRepeatDay) =>
        NotificationMessage(message, new DateTime(DateOnly.FromDateTime(HelpUtil.Now), new TimeOnly(hour, 0)), isRepeatDay);

    /// <param name="isRepeatDay">The SDK cannot repeat one.</param>
    public static void NotificationMessage(string message, DateTime newDate, bool isRepeatDay) =>
        TalkingDataGA.SendLocalNotification((newDate - HelpUtil.Now).Ticks / TimeSpan.TicksPerSecond,
            Globals.Instance.MDataTableManager.GetWordText(WordId.NotificationTitle), message);

    /// <summary>The picture may have been lost during the pause.</summary>
    public static void NofificationGameOpenMessage() => SceneCamera.Main?.Render();

    /// <summary>The game leaves no reminders behind when it is left.</summary>
    public static void NofificationGameCloseMessage()
    {
    }

    /// <summary>So there are none to take back when it starts.</summary>
    public static void CleanNotification()
    {
    }
}
