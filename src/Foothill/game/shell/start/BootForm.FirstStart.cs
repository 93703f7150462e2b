using main;
using online;

namespace form;

/// <content>The records at the start: read them, or make them at the first start. The game starts without them too, and says
/// what it could not keep.</content>
public partial class BootForm
{
    private const int SystemCapacity = 2048, GameCapacity = 81920;
    private const string NotSaved = "設定を保存できませんでした。\n空き容量を確認して下さい。";

    /// <summary>Makes the missing records and a system record for a first start. A start that was cut off here, or a lost
    /// system record, leaves some or all of them: those stay.</summary>
    public void InitApp()
    {
        firstBoot_ = true;
        errorFunc_ = 4000;
        Log.Info("BootForm.initApp()_開始");
        RecordStore.CreateRecordStore();
        LarkinForZuzezo.IsCreateRecordStoreOK = true;
        var store = RecordStore.OpenRecordStore(AppData.RS_SYSTEM);
        for (int number = store.GetNumRecords(); number <= AppData.RSSYS_AUTO2; number++)
            store.AddRecord(number == AppData.RSSYS_SYSSAVE ? SystemCapacity : GameCapacity);

        apdat_.InitSystemSaveData();
        apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENCY] = Language.Japanese ? 0 : 1;
        apdat_.SaveSystem();
        Log.Info("BootForm.initApp()_完了");
    }

    private void LoadRecords()
    {
        if (!apdat_.LoadSystem())
        {
            try
            {
                InitApp();
            }
            catch (System.IO.IOException error)
            {
                Engine.EngineLog.Error("The records could not be made: " + error.Message);
                apdat_.InitSystemSaveData();
                apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENCY] = Language.Japanese ? 0 : 1;
                apdat_.startNotice_ = NotSaved;
            }
        }

        if (apdat_.FollowSaves())
            SaveSystem();
    }

    /// <summary>Saves the system record. The game can be played without that, so a failure is told later.</summary>
    private void SaveSystem()
    {
        if (!apdat_.TrySaveSystem())
            apdat_.startNotice_ ??= NotSaved;
    }
}
