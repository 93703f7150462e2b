using System.Text;

namespace moriv.vanta.system;

/// <content>Notifications from player to player, and where the service finds this device.</content>
public abstract partial class MorivBase
{
    /// <summary>The registration that the service knows; each run tells it once.</summary>
    private string gcmId_ = "";

    public void ConnectNotificationRegist(string gcmId) => HttpConnect(
        MakeUrl("notification.php" + MakeQuery("friendid", friendId_) + MakeQuery("mode", "regist") + MakeQuery("gcmid", gcmId)),
        null, true);

    /// <param name="key">Replaces an earlier notification of the same key; none keeps both.</param>
    public void ConnectNotificationSend(string friendId, string text, string? key)
    {
        if (NotifyManager.GetInstance() is { } manager && !manager.IsPushEnable())
        {
            Log.Info("プッシュ通知が無効になっています。MorivBase.SetPushNotification で有効にしてください。");
            return;
        }

        Connect("notification.php" + MakeQuery("friendid", friendId_) + MakeQuery("mode", "send")
            + MakeQuery("to_friendid", friendId) + MakeQuery("key", key), Encoding.UTF8.GetBytes(text));
    }

    /// <summary>Tells the service where to send notifications.</summary>
    private void RegisterForPush()
    {
        if (NotifyManager.GetInstance()?.IsPushEnable() != true)
            return;
        if (MorivPlugin.GetGCMRegistrationId() is not { Length: > 0 } id || id == gcmId_)
            return;
        ConnectNotificationRegist(id);
        gcmId_ = id;
    }
}
