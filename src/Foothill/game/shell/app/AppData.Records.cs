using form;
using online;

namespace main;

/// <content>Loading and saving of schools. Records 1 and 2 are the saves by hand of slots 0 and 1, records 3 and 4 the automatic
/// ones.</content>
public partial class AppData
{
    private const int FirstSave = RSSYS_SAVE1, FirstAutoSave = RSSYS_AUTO1;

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

    /// <summary>What the player reads before a save by hand: that there is none on a visit, or a question where it would or might
    /// replace another school's.</summary>
    internal int CaptionBeforeSave => IsVisiting ? CaptionId.NotOnVisit : SlotHistory.IsOfAnotherSchool(currentSaveSlot_) switch
    {
        Verdict.Yes => CaptionId.ReplaceSave,
        Verdict.Perhaps => CaptionId.ReplaceUnsure,
        _ => CaptionId.None,
    };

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
        // What could not be read at the start may be a whole school, and nobody was asked about it.
        if (!SlotHistory.HasRead(number))
            RecordStore.OpenRecordStore(RS_SYSTEM).SetAside(number);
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

    internal static int GetSaveRecord(int slot, bool auto) => slot + (auto ? FirstAutoSave : FirstSave);

    /// <summary>A game record under either key; null when it is empty, also where it may not be read.</summary>
    private static Property? ReadSave(int number)
    {
        if (RecordStore.OpenRecordStore(RS_SYSTEM).GetRecordSize(number) <= RecordStore.CRC_SIZE)
            return null;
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

        return UnpackGame(record);
    }

    private void ReadGame(int slot, bool auto)
    {
        int number = GetSaveRecord(slot, auto);
        Property save = UnpackGame(RecordStore.ReadRecord(RS_SYSTEM, number));
        // At the start another program may have held it.
        SlotHistory.Note(number, save);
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
}
