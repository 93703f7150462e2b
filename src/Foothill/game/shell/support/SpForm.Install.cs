using online;

namespace form;

/// <content>Puts received saves in the place of the player's.</content>
public partial class SpForm
{
    /// <summary>False when the form is to stay open.</summary>
    private bool InstallReceived()
    {
        byte[] data = recv_!;
        string? failure = data.Length == 0 ? "ファイルが見つかりません。" : TryInstall(data) ? null : "受信したデータを読み込めませんでした。";
        Dialog.Ask(Dialog.DIALOG_INFO, failure is null ? "完了" : "失敗", failure ?? "受信完了しました。");
        return failure is null;
    }

    /// <summary>What has no head is one game record.</summary>
    private static bool TryInstall(byte[] data)
    {
        try
        {
            if (!SaveBlob.HasHead(data))
                return SaveBlob.Install(SaveBlob.Pack(0, data));
            LarkinForZuzezo.GetInstance().SaveStreamDownloadData(data);
            return SaveBlob.Install(data);
        }
        catch (Exception error)
        {
            Log.Info("InstallReceived", error);
            return false;
        }
    }
}
