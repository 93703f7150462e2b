using System.IO;
using System.Linq;
using form;
using online;

namespace main;

/// <content>Loading and saving. Record 0 is the system record, records 1 and 2 are the saves by hand of slots 0 and 1, records
/// 3 and 4 the automatic ones.</content>
public partial class AppData
{
    private const int FirstSave = RSSYS_SAVE1, FirstAutoSave = RSSYS_AUTO1;
    private const string SystemLost = "設定と施設レベルが消えました。\nセーブデータは無事です。";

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
            TrySetAside(store);
        }
        InitSystemSaveData();
        return false;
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

    /// <summary>Without room for a copy the damaged record stays where it is, until the settings can be saved again.</summary>
    private static void TrySetAside(RecordStore store)
    {
        try
        {
            store.SetAside(RSSYS_SYSSAVE);
        }
        catch (IOException error)
        {
            Engine.EngineLog.Error("The damaged system record could not be kept: " + error.Message);
        }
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

    /// <summary>Starts a game record; nothing is stored yet.</summary>
    public void NewGame(string name)
    {
        EndVisit();
        save_ = MakeGameRecord();
        save_.strs[SAVES_NAME] = name;
        save_.lngs[SAVEL_FOUNDED] = JSystem.CurrentTimeMillis();
        KeepHighScore();
        sysSave_.ints[SYSSAVEI_SCREEN_ORIENTATION] = 0;
    }

    /// <summary>What the player reads before a save by hand: that there is none on a visit, or a question where it would replace
    /// another school's.</summary>
    internal int CaptionBeforeSave => IsVisiting ? CaptionId.NotOnVisit
        : SlotHistory.IsOfAnotherSchool(currentSaveSlot_) ? CaptionId.ReplaceSave
        : CaptionId.None;

    /// <summary>Saves by hand. The automatic save becomes the same one: an older one would lead back in time.</summary>
    public void SaveGame() => SaveGame(byHand: true, auto: true);

    public void SaveGame(bool auto) => SaveGame(!auto, auto);

    /// <summary>Stores the running game in the current slot, then its summary in the system record. Another player's school is
    /// never stored.</summary>
    private void SaveGame(bool byHand, bool auto)
    {
        if (IsVisiting)
            return;
        GameForm.HiScoreSave();
        byte[] record = PackGame();
        if (byHand)
            StoreGame(record, false);
        if (auto)
            StoreGame(record, true);
        frmGame_.NoteSave();
        sysSave_.ints[SYSSAVEI_CURRENT_SAVE] = currentSaveSlot_;
        SaveSystem();
        if (GameDefines.ISSaveOut)
            LarkinData.SaveDataToAndroidExternDir(record);
    }

    private byte[] PackGame()
    {
        Property save = save_!;
        save.ints[SAVEI_SAVEDATA_VERSION] = SaveFormat.NewestVersion;
        var stream = new ByteArrayOutputStream();
        frmGame_.SerializeWithView(stream);
        save.bins[SAVEB_GAMEDATA] = stream.ToByteArray();
        save.bins[SAVEB_RECORDS] = WriteRecords();
        save.ints[SAVEI_YEAR] = GameForm.TimeDay / 48 + 1;
        save.ints[SAVEI_MONTH] = GameForm.TimeDay / 4 % 12 + 1;
        save.ints[SAVEI_WEEK] = GameForm.TimeDay % 4 + 1;
        save.lngs[SAVEL_MONEY] = GameForm.Shikin;
        save.strs[SAVES_NAME] = GameForm.SchoolName;
        save.ints[SAVEI_NUMBER] = SlotHistory.NextNumber;
        return save.ToByteArray();
    }

    /// <summary>Writes the game's record. Its summary is not stored yet.</summary>
    private void StoreGame(byte[] record, bool auto)
    {
        int number = GetSaveRecord(currentSaveSlot_, auto);
        RecordStore.WriteRecord(RS_SYSTEM, number, record);
        Summarise(number, save_);
    }

    public void LoadGame(int slot) => LoadGame(slot, false);

    /// <summary>Reads a saved game into the game's state. A failure can leave that half read: the caller clears it.</summary>
    public void LoadGame(int slot, bool auto)
    {
        Log.Info($"LoadGame({slot},{auto})");
        EndVisit();
        ChooseSlot(slot);
        try
        {
            ReadGame(slot, auto);
        }
        catch (IllegalFileException error)
        {
            Log.Error("[catch]", error);
            LoadGameOLD(slot, auto);
        }
    }

    /// <summary>Reads a game that the first versions wrote; its next save writes it under today's key.</summary>
    public void LoadGameOLD(int slot, bool auto)
    {
        Log.Info($"LoadGameOLD({slot},{auto})");
        ChooseSlot(slot);
        MyConfig.OldKey();
        try
        {
            ReadGame(slot, auto);
        }
        finally
        {
            MyConfig.ResetKey();
        }
    }

    /// <summary>Makes the summaries follow the records: one may have been lost, and a record copied here from another machine.
    /// A record that cannot be read keeps its summary. True when a summary has changed.</summary>
    internal bool RepairSummaries()
    {
        bool repaired = false, isDamaged = false;
        Property? last = null;  // of those with the records across all schools, which earlier versions don't have
        for (int number = RSSYS_SAVE1; number <= RSSYS_AUTO2; number++)
        {
            try
            {
                Property? save = ReadSave(number);
                repaired |= Summarise(number, save);
                if (save?.bins[SAVEB_RECORDS] is { Length: > 0 } && save.ints[SAVEI_NUMBER] > (last?.ints[SAVEI_NUMBER] ?? 0))
                    last = save;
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
            }
        }

        // Each complete start counts, so this system record has just been made.
        bool isRestored = sysSave_.ints[SYSSAVEI_FIRST_BOOT] == 0 && RestoreRecords(last);
        if (startNotice_ == SystemLost)
            startNotice_ = DescribeLoss(isRestored, isDamaged);
        return repaired;
    }

    /// <summary>Takes the records across all schools from a save; false without one. Who has finished a game has the fast speed.
    /// </summary>
    private bool RestoreRecords(Property? save)
    {
        if (save?.bins[SAVEB_RECORDS] is not { } records)
            return false;
        GameForm.Deserialize_sys(new ByteArrayInputStream(records));
        sysSave_.ints[SYSSAVEI_OPEN_HIGHSPEED] = GameForm.MapFieldClear.Max() > 0 ? 1 : 0;
        return true;
    }

    /// <summary>What the loss of the system record costs the player.</summary>
    private static string DescribeLoss(bool isRestored, bool isSaveDamaged) => (isRestored, isSaveDamaged) switch
    {
        (true, false) => "設定を初期化しました。\nセーブデータは無事です。",
        (true, true) => "設定を初期化しました。\n一部のセーブデータは壊れています。",
        (false, false) => SystemLost,
        (false, true) => "設定と記録を初期化しました。\n一部のセーブデータは壊れています。",
    };

    internal static int GetSaveRecord(int slot, bool auto) => slot + (auto ? FirstAutoSave : FirstSave);

    private bool ReadSystem(RecordStore store)
    {
        byte[] record;
        try
        {
            record = store.ReadRecord(RSSYS_SYSSAVE);
        }
        catch (IllegalFileException error)
        {
            Log.Error("LoadSystem", error);
            return false;
        }

        InitSystemSaveData();
        try
        {
            sysSave_.Load(record);
        }
        catch (Exception error)
        {
            Log.Error("LoadSystem", error);
            return false;
        }

        GameForm.Deserialize_sys(new ByteArrayInputStream(sysSave_.bins[SYSSAVEB_DATA] ?? []));
        return true;
    }

    /// <summary>A game record under either key; null when it is empty.</summary>
    private static Property? ReadSave(int number)
    {
        byte[] record;
        try
        {
            record = RecordStore.ReadRecord(RS_SYSTEM, number);
        }
        catch (IllegalFileException)
        {
            MyConfig.OldKey();
            try
            {
                record = RecordStore.ReadRecord(RS_SYSTEM, number);
            }
            finally
            {
                MyConfig.ResetKey();
            }
        }

        return record.Length == 0 ? null : UnpackGame(record);
    }

    private void ReadGame(int slot, bool auto)
    {
        Property save = UnpackGame(RecordStore.ReadRecord(RS_SYSTEM, GetSaveRecord(slot, auto)));
        save_ = save;
        Log.Info("--読み込み完了--");
        Log.Info("DATE  " + GetDate(save));
        Log.Info("MONEY " + save.lngs[SAVEL_MONEY]);
        Log.Info("NAME  " + save.strs[SAVES_NAME]);

        ReadSchool(save);
        Log.Info("ゲームデータ読み込み完了 " + save.ints[SAVEI_QUALITY2]);
        canvas_.SetLinearFilterEnable(save.ints[SAVEI_QUALITY2] == 1);
    }

    /// <summary>Reads the school of a game record into a cleared game with fresh tables.</summary>
    internal static void ReadSchool(Property save) => GameForm.Deserialize(
        new ByteArrayInputStream(save.bins[SAVEB_GAMEDATA] ?? []), save.ints[SAVEI_SAVEDATA_VERSION]);

    /// <summary>What the player is told about a save that was refused.</summary>
    internal static string Explain(Exception refusal) => MyFormBase.LT(
        refusal is NewerSaveException ? "新しいバージョンのゲームの\nセーブデータです" : "ロードに失敗しました");

    /// <summary>The title screen offers the chosen slot first next time. That is no reason to refuse a game on a full
    /// disk.</summary>
    private void ChooseSlot(int slot)
    {
        currentSaveSlot_ = slot;
        sysSave_.ints[SYSSAVEI_CURRENT_SAVE] = slot;
        TrySaveSystem();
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

    private static int GetDate(Property save) =>
        save.ints[SAVEI_YEAR] * 10000 + save.ints[SAVEI_MONTH] * 100 + save.ints[SAVEI_WEEK];
}
