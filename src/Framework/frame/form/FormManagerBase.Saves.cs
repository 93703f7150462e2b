namespace moriv.vanta.form;

/// <content>Saves that the game reserved for the end of a pass, when no update stands in the middle of a change.</content>
public partial class FormManagerBase
{
    private const int SAVE_SYSTEM = 1;
    private const int SAVE_ALL = 2;
    private const int SAVE_ATTEMPTS = 3;
    private const int SAVE_PAUSE = 500;

    /// <summary>How long a save that failed rests before it is tried again, so that the game goes on meanwhile.</summary>
    private const int SAVE_RETRY = 10_000;

    private long nextSaveTime_;
    private bool saveFailureShown_;

    private void MakeReservedSave(MorivBase client)
    {
        if (!client.reserveSaveEnable || client.reserveSave == 0
            || JSystem.CurrentTimeMillis() < nextSaveTime_)
            return;

        var request = client.reserveSave;
        client.reserveSave = 0;
        Exception? failure = null;
        for (var i = 0; i < SAVE_ATTEMPTS; i++)
        {
            try
            {
                Save(client, request);
                return;
            }
            catch (Exception error)
            {
                failure = error;
                JSystem.Gc();
                JThread.Sleep(SAVE_PAUSE);
            }
        }

        // The player believes the game is saved: keep the request, and say that it is not.
        client.SetReserveSave(request == SAVE_ALL);
        nextSaveTime_ = JSystem.CurrentTimeMillis() + SAVE_RETRY;
        Log.Error("ReservedSave", failure);
        if (saveFailureShown_)
            return;

        saveFailureShown_ = true;
        MorivPlugin.ShowToast(Language.TranslateText("セーブに失敗しました", true), 0);
    }

    private static void Save(MorivBase client, int request)
    {
        if (request == SAVE_SYSTEM)
            client.Save();
        else if (request == SAVE_ALL)
            client.SaveAll();
    }
}
