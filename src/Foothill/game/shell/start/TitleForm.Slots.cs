using System.IO;
using main;

namespace form;

/// <content>The save slots: continue, start anew, delete.</content>
public partial class TitleForm
{
    private const int Autosave = 0, ManualSave = 1;

    // Answers of the slot menu.
    private const int AnswerContinue = 0, AnswerNewGame = 1, AnswerDelete = 2;

    /// <summary>The open dialog asks whether to found a school over the slot's automatic save, and is not the slot menu.
    /// </summary>
    private bool asksToFound_;

    /// <summary>One step of the save-slot screen; false ends the update.</summary>
    private bool UpdateSlots()
    {
        apdat_.resCom_!.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
        MoveSlotCursor();

        if (dialog_ is { } menu)
        {
            Log.Info("ダイアログ処理 " + menu.result_);
            dialog_ = null;
            if (asksToFound_)
            {
                asksToFound_ = false;
                if (menu.result_ == 0)
                    NewGame();
            }
            else if (menu.result_ == AnswerContinue)
                ContinueGame();
            else if (menu.result_ == AnswerNewGame)
                NewGame();
            else if (menu.result_ == AnswerDelete)
                DeleteSlot();
            return false;
        }

        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (GetDate(selectSaveType_) == -1 && SlotHistory.HasAutosave(selectSave_))
                asksToFound_ = Push(LT(SubForm.AutosaveIsLost), LT("はい\tいいえ"));
            else if (GetDate(selectSaveType_) == -1)
                NewGame();
            else if (selectSaveType_ == ManualSave)
                OpenSlotMenu();
            else
                ContinueGame();
            return false;
        }

        if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            ChangeState(STATE_MENU);
        return true;
    }

    /// <summary>Continues the school of the chosen row. When its save cannot be read, the title goes on with a clean school,
    /// so that the next game does not start on half of this one.</summary>
    public void ContinueGame()
    {
        if (GetDate(selectSaveType_) == -1)
        {
            Push(LT("セーブデータがありません"));
            return;
        }

        int slotBefore = AppData.currentSaveSlot_;
        int lastSlotBefore = apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE];
        try
        {
            JSystem.Gc();
            SoundBase jingle = apdat_.resSound_!.sound[TBGM];
            if (jingle.GetState() == SoundBase.PLAYING)
                SoundPlayer.GetInstance().Stop(jingle);
            apdat_.LoadGame(selectSave_, selectSaveType_ == Autosave);

            GameForm.ResumeSchool();
            apdat_.PlayBgm(GameForm.SoundBGM);
            GameForm.ModeForm = 0;
            GameForm.MainMode = PlayMode.Playing;
            formMan_.ChangeCurrentForm(apdat_.frmGame_, false);
            JSystem.Gc();
        }
        catch (Exception error)
        {
            Engine.EngineLog.Info($"Slot {selectSave_} could not be loaded: {error}");
            ClearSchool();
            AppData.currentSaveSlot_ = slotBefore;
            apdat_.sysSave_.ints[AppData.SYSSAVEI_CURRENT_SAVE] = lastSlotBefore;
            apdat_.TrySaveSystem();
            Push(AppData.Explain(error));
        }
    }

    /// <summary>Opens the window that founds a school in the chosen slot.</summary>
    public void NewGame()
    {
        try
        {
            NewSchoolWindow.Open();
            Push(new SubForm(SubForm.TYPE_DEFAULT));
        }
        catch (Exception error)
        {
            apdat_.save_ = null;
            Log.Error(error);
            Push(LT("ゲーム開始に失敗しました"));
        }
    }

    /// <summary>Left and right change the slot, up and down the row. A row without an automatic save is passed over.</summary>
    private void MoveSlotCursor()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) || canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT))
        {
            selectSave_ = 1 - selectSave_;
            PointAtLastSave();
        }

        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            selectSaveType_ = 1 - selectSaveType_;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            selectSaveType_ = 1 - selectSaveType_;
        if (selectSaveType_ == Autosave && GetDate(Autosave) == -1)
            selectSaveType_ = ManualSave;
    }

    /// <summary>Of two equal saves the automatic one, which goes on without a menu.</summary>
    private void PointAtLastSave() => selectSaveType_ =
        SlotHistory.IsAutosaveLast(selectSave_) || SlotHistory.AreSame(selectSave_) ? Autosave : ManualSave;

    private void OpenSlotMenu()
    {
        GameForm.StatusY = 0;
        dialog_ = new SubForm(SubForm.TYPE_SAVE_MENU, 136, 144) { value1_ = selectSave_ };
        Push(dialog_);
    }

    /// <summary>Marks the slot empty before its game record goes, so that no slot is ever offered whose game is gone. The name
    /// and the funds stay: without a date they never show.</summary>
    private void DeleteSlot()
    {
        int place = DatePlace(selectSaveType_);
        int date = apdat_.sysSave_.ints[place];
        try
        {
            apdat_.sysSave_.ints[place] = -1;
            apdat_.SaveSystem();
            RecordStore.WriteRecord(AppData.RS_SYSTEM, AppData.GetSaveRecord(selectSave_, selectSaveType_ == Autosave), []);
        }
        catch (Exception error) when (error is IOException or NotPermitException)
        {
            Engine.EngineLog.Error("The slot could not be deleted: " + error.Message);
            apdat_.sysSave_.ints[place] = date;
            apdat_.TrySaveSystem();
            Push(LT("削除に失敗しました"));
        }
    }

    /// <summary>Drops what a failed load left of a school.</summary>
    private void ClearSchool()
    {
        apdat_.save_ = null;
        int menuTime = GameForm.TitleMenuTime;
        GameForm.Backtitle();
        GameForm.NewGamePara();
        GameForm.MainMode = PlayMode.Title;
        GameForm.TitleMenuTime = menuTime;
    }

    private int GetDate(int row) => apdat_.sysSave_.ints[DatePlace(row)];

    private static int DatePlace(int row) =>
        (row == Autosave ? AppData.SYSSAVEI_AUTO1_DATE : AppData.SYSSAVEI_SAVE1_DATE) + selectSave_;
}
