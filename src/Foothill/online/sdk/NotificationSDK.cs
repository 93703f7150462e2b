namespace online;

/// <summary>Local notifications, and what the SDK hears of pauses.</summary>
[Pending("the publisher's SDK")]
public static class NotificationSDK
{
    public static void CleanNotification()
    {
    }

    public static void NofificationGameCloseMessage()
    {
    }

    public static void NofificationGameOpenMessage()
    {
    }
}
