namespace moriv.vanta.form;

/// <content>Saves that the game reserved for the end of a pass, when no update stands in the middle of a change.</content>
public partial class FormManagerBase
{
    private const int SaveSystem = 1;
    private const int SaveAll = 2;
    private const int SaveAttempts = 3;
    private const int SavePause = 500;

    /// <summary>How long a save that failed rests before it is tried again, so that the game goes on meanwhile.</summary>
    private const int SaveRetry = 10_000;

    private long nextSaveTime_;
    private bool saveFailureShown_;

    private void MakeReservedSave(MorivBase client)
    {
        if (!client.reserveSaveEnable || client.reserveSave == 0
            || JSystem.CurrentTimeMillis() < nextSaveTime_)
            return;

        int request = client.reserveSave;
        client.reserveSave = 0;
        Exception? failure = null;
        for (int i = 0; i < SaveAttempts; i++)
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
                JThread.Sleep(SavePause);
            }
        }

        // The player believes the game is saved: keep the request, and say that it is not.
        client.SetReserveSave(request == SaveAll);
        nextSaveTime_ = JSystem.CurrentTimeMillis() + SaveRetry;
        Log.Error("ReservedSave", failure);
        if (saveFailureShown_)
            return;

        saveFailureShown_ = true;
        MorivPlugin.ShowToast(Language.TranslateText("セーブに失敗しました", true), 0);
    }

    private static void Save(MorivBase client, int request)
    {
        if (request == SaveSystem)
            client.Save();
        else if (request == SaveAll)
            client.SaveAll();
    }
}
