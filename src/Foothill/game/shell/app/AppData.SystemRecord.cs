using System.IO;
using System.Linq;
using form;

namespace main;

/// <content>The system record: settings, what the title screen tells of each save, and the records across all schools.</content>
public partial class AppData
{
    private const string SystemLost = "設定と施設レベルが消えました。\nセーブデータは無事です。";
    private const string SaveUnread = "読めないセーブデータがあります。\nファイルは残してあります。";

    /// <summary>What the start could not keep; the title screen tells the player once.</summary>
    public volatile string? startNotice_;

    /// <summary>A system record as it is at the first start.</summary>
    public void InitSystemSaveData()
    {
        sysSave_ = new Property(defSysSaveP_, defSysSaveI_, defSysSaveL_, defSysSaveS_, defSysSaveB_);
        if (Config.MUTE_SE && platform_?.StartsWith("ap", StringComparison.Ordinal) == true)
            sysSave_.ints[SYSSAVEI_SE_LEVEL] = 0;
    }

    /// <summary>Reads the system record, also one under the first versions' key. False when there is none; one that cannot be
    /// read is kept under another name and counts as none, because without settings the game can still be played.</summary>
    public bool LoadSystem()
    {
        var store = RecordStore.OpenRecordStore(RS_SYSTEM);
        Log.Info("LoadSystem(Start)" + store.GetNumRecords());
        if (store.GetNumRecords() == 0)
            return false;
        if (ReadSystem(store) || LoadSystemOLD())
            return true;

        // A first start that was cut off leaves empty records, and no school.
        if (store.GetRecordSize(RSSYS_SYSSAVE) > 0 || HasSchools(store))
        {
            startNotice_ = SystemLost;
            TrySetAside(RSSYS_SYSSAVE);
        }

        InitSystemSaveData();
        return false;
    }

    /// <summary>Reads a system record that the first versions wrote; the next save writes it under today's key.</summary>
    public bool LoadSystemOLD()
    {
        MyConfig.OldKey();
        try
        {
            var store = RecordStore.OpenRecordStore(RS_SYSTEM);
            return store.GetNumRecords() > 0 && ReadSystem(store);
        }
        finally
        {
            MyConfig.ResetKey();
        }
    }

    public void SaveSystem()
    {
        sysSave_.bins[SYSSAVEB_DATA] = own_?.Records ?? WriteRecords();
        RecordStore.WriteRecord(RS_SYSTEM, RSSYS_SYSSAVE, sysSave_.ToByteArray());
    }

    /// <summary>Saves the system record where nothing depends on it; false when it could not be written.</summary>
    public bool TrySaveSystem()
    {
        try
        {
            SaveSystem();
            return true;
        }
        catch (Exception error) when (error is IOException or NotPermitException)
        {
            Engine.EngineLog.Error("The system record could not be saved: " + error.Message);
            return false;
        }
    }

    /// <summary>Makes the system record follow the saves: either may have been lost, and saves copied here from another machine.
    /// One that cannot be read keeps its summary. True when a summary has changed.</summary>
    internal bool FollowSaves()
    {
        bool repaired = false, isDamaged = false, isRestored = false, knewSchools = SlotHistory.KnowsSchools;
        for (int number = RSSYS_SAVE1; number <= RSSYS_AUTO2; number++)
        {
            try
            {
                Property? save = ReadSave(number);
                repaired |= Summarise(number, save);
                isRestored |= TakeRecords(save);
            }
            catch (NewerSaveException newer)
            {
                // In a slot that looked empty the next school would take its place.
                repaired |= Summarise(number, newer.Save);
            }
            catch (Exception error)
            {
                Engine.EngineLog.Warning($"Record {number} holds no game that can be read: {error.Message}");
                SlotHistory.Note(number, null);
                isDamaged = true;
                if (sysSave_.ints[SYSSAVEI_SAVE1_DATE + number - FirstSave] == -1)
                {
                    startNotice_ ??= SaveUnread;
                    // What is damaged leaves the slot, so that no later start tells of it again. A file that may not be read, or not
                    // just now, can be whole: it stays, and another start may find its school.
                    if (error is IllegalFileException)
                        TrySetAside(number);
                }
            }
        }

        if (!knewSchools)
            sysSave_.ints[SYSSAVEI_CURRENT_SAVE] = SlotHistory.NewestSlot;
        if (startNotice_ == SystemLost)
            startNotice_ = DescribeLoss(isRestored, isDamaged);
        return repaired;
    }

    /// <summary>Tells the title screen what a record holds; nothing for an empty slot. Dates lie in the order of the records;
    /// names and funds of automatic saves lie behind those of saves by hand. True when the record held something else
    /// before.</summary>
    internal bool Summarise(int number, Property? save)
    {
        SlotHistory.Note(number, save);
        bool auto = number >= FirstAutoSave;
        int slot = number - (auto ? FirstAutoSave : FirstSave);
        ref int date = ref sysSave_.ints[SYSSAVEI_SAVE1_DATE + number - FirstSave];
        ref string name = ref sysSave_.strs[(auto ? SYSSAVES_AUTO1_NAME : SYSSAVES_SAVE1_NAME) + slot];
        ref string money = ref sysSave_.strs[(auto ? SYSSAVES_AUTO1_MONEY : SYSSAVES_SAVE1_MONEY) + slot];
        (int, string, string) summary = save is null
            ? (-1, name, money)
            : (GetDate(save), save.strs[SAVES_NAME], save.lngs[SAVEL_MONEY].ToString());
        if (summary == (date, name, money))
            return false;
        (date, name, money) = summary;
        return true;
    }

    private static bool HasSchools(RecordStore store)
    {
        for (int number = RSSYS_SAVE1; number <= RSSYS_AUTO2; number++)
        {
            if (store.GetRecordSize(number) > 0)
                return true;
        }

        return false;
    }

    /// <summary>A damaged record that cannot be renamed stays where it is, until something is saved in its place.</summary>
    private static void TrySetAside(int number)
    {
        try
        {
            RecordStore.OpenRecordStore(RS_SYSTEM).SetAside(number);
        }
        catch (Exception error) when (error is IOException or NotPermitException)
        {
            Engine.EngineLog.Error($"The damaged record {number} could not be kept: {error.Message}");
        }
    }

    private bool ReadSystem(RecordStore store)
    {
        byte[] record;
        try
        {
            record = store.ReadRecord(RSSYS_SYSSAVE);
        }
        catch (Exception error) when (error is IllegalFileException or NotPermitException)
        {
            Log.Error("LoadSystem", error);
            return false;
        }

        InitSystemSaveData();
        try
        {
            sysSave_.Load(record);
            if (!IsSystemRecord(sysSave_))
                throw new IllegalFileException("This is a save.");
        }
        catch (Exception error)
        {
            Log.Error("LoadSystem", error);
            return false;
        }

        GameForm.Deserialize_sys(new ByteArrayInputStream(sysSave_.bins[SYSSAVEB_DATA] ?? []));
        return true;
    }

    /// <summary>Adds the records across all schools that a save holds; false where it has none, as those of earlier versions. Who has
    /// finished a game has the fast speed.</summary>
    private bool TakeRecords(Property? save)
    {
        if (save?.bins[SAVEB_RECORDS] is not { Length: > 0 } records)
            return false;
        GameForm.MergeRecords(records);
        if (GameForm.MapFieldClear.Max() > 0)
            sysSave_.ints[SYSSAVEI_OPEN_HIGHSPEED] = 1;
        return true;
    }

    /// <summary>What the loss of the system record costs the player.</summary>
    private static string DescribeLoss(bool isRestored, bool isSaveDamaged) => (isRestored, isSaveDamaged) switch
    {
        (true, false) => "設定を初期化しました。\nセーブデータは無事です。",
        (true, true) => "設定を初期化しました。\n一部のセーブデータは読めません。",
        (false, false) => SystemLost,
        (false, true) => "設定と記録を初期化しました。\n一部のセーブデータは読めません。",
    };

    private static int GetDate(Property save) =>
        save.ints[SAVEI_YEAR] * 10000 + save.ints[SAVEI_MONTH] * 100 + save.ints[SAVEI_WEEK];
}
