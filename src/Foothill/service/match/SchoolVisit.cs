using main;

namespace form;

/// <summary>Puts another player's school in the place of the running one, and of the slot's automatic save. A school that
/// cannot be loaded changes nothing.</summary>
internal static class SchoolVisit
{
    /// <summary>Whether the bytes have the form of a save with a school in it. It touches no state, so any thread may ask.
    /// </summary>
    public static bool IsSave(byte[] record)
    {
        try
        {
            Property save = AppData.MakeGameRecord();
            save.Load(record);
            return save.bins[AppData.SAVEB_GAMEDATA] is { Length: > 0 } && save.strs[AppData.SAVES_NAME] is not null;
        }
        catch (Exception error)
        {
            Log.Info(error);
            return false;
        }
    }

    /// <summary>For the main thread, between two drawings.</summary>
    public static bool TryEnter(byte[] record)
    {
        AppData data = AppData.GetInstance();
        int slot = AppData.currentSaveSlot_, number = AppData.GetSaveRecord(slot, true);
        (Property? ownSave, int ownMode) = (data.save_, GameForm.MainMode);
        using var ownSchool = new ByteArrayOutputStream();
        GameForm.Serialize(ownSchool);
        byte[]? overwritten = null;
        try
        {
            byte[] ownRecord = RecordStore.ReadRecord(AppData.RS_SYSTEM, number);
            RecordStore.WriteRecord(AppData.RS_SYSTEM, number, record);
            overwritten = ownRecord;
            Replace(() => data.LoadGame(slot, true), PlayMode.Playing);
        }
        catch (Exception error)
        {
            Engine.EngineLog.Info($"The visited school could not be loaded: {error}");
            if (overwritten is null)
                return false;
            RecordStore.WriteRecord(AppData.RS_SYSTEM, number, overwritten);
            data.save_ = ownSave;
            Replace(() => GameForm.Deserialize(new ByteArrayInputStream(ownSchool.ToByteArray())), ownMode);
            return false;
        }

        // The title must not offer this save under the name of the player's own school.
        data.Summarise(number, data.save_);
        data.TrySaveSystem();
        data.PlayBgm(GameForm.SoundBGM);
        return true;
    }

    /// <summary>A save holds only the slots that are in use, so it is read into a clean school.</summary>
    private static void Replace(Action read, int mode)
    {
        GameForm.Backtitle();
        GameForm.NewGamePara();
        read();
        GameForm.ResumeSchool();
        (GameForm.ModeForm, GameForm.ModeMenu, GameForm.MainMode) = (WindowId.None, 0, mode);
    }
}
