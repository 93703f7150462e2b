/*
 * Starts the service and moves the save of the first slot to it and back. Work with the network
 * runs through Lab.Work, and returns to the main thread by MainThread.Ask or Run for the records
 * and the state of the game. Restore and Migrate fetch a save in different ways, and both end in
 * Play, which puts it in the slot and resumes the school. They need a save to begin with, which
 * "school" can make.
 */
using form;
using main;

namespace ServiceLab.Words;

/// <summary>The start of the service, and a school that goes to it and comes back.</summary>
internal static class ClientWords
{
    public static readonly Word[] All =
    [
        new("login",    "logs in and nothing more",                          () => Lab.Work(() => { })),
        new("start",    "what a start with the service does",                () => Lab.Show(new StartForm())),
        new("outdated", "the lab's simulator knows a newer version",         Outdate),
        new("school",   "founds a school in the first slot and saves it",    FoundSchool),
        new("backup",   "sends the first slot's save to the service",        () => Lab.Work(Backup)),
        new("restore",  "fetches that backup and plays it",                  () => Lab.Work(Restore)),
        new("migrate",  "moves that save through a password and plays it",   () => Lab.Work(Migrate)),
    ];

    private static int SaveRecord => AppData.GetSaveRecord(0, false);

    private static void Outdate()
    {
        // With a server from outside there is no simulator to change, and the word does nothing.
        if (Lab.Simulator is { } simulator)
            simulator.Accounts.LatestVersion = AppData.APPLI_VERSION + 1;
    }

    private static void FoundSchool()
    {
        var data = AppData.GetInstance();
        // Slot 0 is also the one that SaveRecord names, so "backup" and "migrate" find the school
        // that is saved here.
        AppData.currentSaveSlot_ = 0;
        Lab.LeaveSchool();
        data.NewGame("");
        GameForm.StartNewSchool();
        data.SaveGame(false);
        FormManager.GetInstance().ChangeCurrentForm(data.frmGame_, false);
    }

    private static byte[] ReadSave() => MainThread.Ask(static () => RecordStore.ReadRecord(AppData.RS_SYSTEM, SaveRecord));

    private static void Backup()
    {
        // The method is handed over, not its result, so the save is read when the client asks for
        // it.
        MainThread.Run(static () => Lab.Client.SetBackupMethod(ReadSave, 0));
        Engine.EngineLog.Info(Lab.Client.BackupUpload() ? $"backup: {Describe(ReadSave())}" : "backup: there is no save");
    }

    private static void Restore() => Play(MorivBase.Expand(MorivBase.Connect(
        Settings.Current.MakerService.BackupUrl + "cgi/savedata.php" + MorivBase.MakeQuery("mode", "get")))!);

    private static void Migrate()
    {
        // The password ties the three steps together: the first gives it out for the compressed
        // save, the second fetches the save with it, and the last closes the move once the save
        // has been played.
        string password = Lab.Client.ConnectMigrationStart(MorivBase.Compress(ReadSave(), true)!);
        Play(Lab.Client.ConnectMigrationRead(password)!);
        Lab.Client.ConnectMigrationComplete(password);
    }

    private static void Play(byte[] save) => MainThread.Run(() =>
    {
        Engine.EngineLog.Info($"came back: {Describe(save)}");
        // The record is written before LoadGame, which reads the slot again and would otherwise
        // bring back the old school.
        RecordStore.WriteRecord(AppData.RS_SYSTEM, SaveRecord, save);
        Lab.LeaveSchool();
        AppData.GetInstance().LoadGame(0, false);
        GameForm.ResumeSchool();
        (GameForm.ModeForm, GameForm.MainMode) = (WindowId.None, PlayMode.Playing);
        FormManager.GetInstance().ChangeCurrentForm(AppData.GetInstance().frmGame_, false);
    });

    /// <summary>
    /// The same length and MD5 in the lines "backup" and "came back" show that the save came
    /// through unchanged.
    /// </summary>
    private static string Describe(byte[] save) => $"{save.Length} bytes, MD5 {MD5.GetValue(save)}";

    /// <summary>Stands in for the boot form while the service starts, since the screens of a start look for that.</summary>
    private sealed class StartForm() : MyFormBase(AppData.FORMID_BOOT)
    {
        public override bool Init()
        {
            base.Init();
            SetSoftLabel(AppData.SOFT_NONE, AppData.SOFT_NONE);
            // The start gets a thread of its own, so Init returns and the game goes on running
            // while the service answers.
            new JThread(Start).Start();
            return true;
        }

        public override bool Update() => true;

        public override bool Finish() => true;

        private void Start()
        {
            try
            {
                // Finish comes first so that the word also works when the client has already been
                // started. A cancellation skips both the message and Pop; any other error is
                // shown, and Pop still follows.
                Lab.Client.Finish();
                Lab.Client.Start();
            }
            catch (Exception error) when (error is not OperationCanceledException)
            {
                Push(Http.PopErrorText());
            }

            Pop();
        }
    }
}
