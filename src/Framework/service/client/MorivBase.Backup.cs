namespace moriv.vanta.system;

/// <content>A copy of what the game hands over, kept by the service. Every few days one is due; a worker then sends it and tries
/// again later when that fails. Without a registered method nothing happens.</content>
public abstract partial class MorivBase
{
    // Keys of the preferences; times are seconds of the service's clock.
    public const string BACKUP_RESERVE_PREF = "BACKUP_RESERVE";
    public const string BACKUP_LASTTIME_PREF = "BACKUP_LASTTIME";
    public const string BACKUP_INTERVAL_PREF = "BACKUP_INTERVAL";
    public const string BACKUP_LASTDATE_PREF = "BACKUP_LASTDATE";
    public const string BACKUP_AUTO_PREF = "BACKUP_AUTO";

    private const long Second = 1000, Minute = 60 * Second, Day = 24 * 60 * Minute;
    private const int PauseAfterBackup = (int)(3 * Minute), PauseWithoutData = (int)(30 * Second);

    /// <summary>Pauses after the first, second, third and every later failure in a row.</summary>
    private static readonly int[] FailurePauses = [(int)(5 * Minute), (int)(10 * Minute), (int)(30 * Minute), (int)(60 * Minute)];

    private long autoBackupInterval_;
    private BackupDelegate? backupMethod_;
    private volatile JThread? thBackupThread_;
    private int failedBackupCount_;

    /// <summary>Gives the bytes to keep, or none.</summary>
    public delegate byte[]? BackupDelegate();

    private static string SAVE_PUB => Settings.Current.MakerService.BackupUrl;

    private static Engine.Preferences Preferences => Engine.Device.Preferences;

    private static int Now => unchecked((int)(ClockTime.GetTime() / Second));

    /// <summary>Whether backups are made by themselves.</summary>
    public bool IsAutoBackup
    {
        get => MainThread.Ask(static () => Preferences.GetInt(BACKUP_AUTO_PREF, 1) == 1);
        set => Preferences.Set(BACKUP_AUTO_PREF, value ? 1 : 0);
    }

    /// <summary>Registers the method with an interval of three to seven days, so that not all players come at once.</summary>
    public void SetBackupMethod(BackupDelegate? method) =>
        SetBackupMethod(method, 3 * Day + new JRandom(JSystem.CurrentTimeMillis()).NextInt() % (4 * Day));

    /// <param name="autoBackupInterval">In milliseconds; 0 or less leaves it to <see cref="BackupUploadReserve"/>.</param>
    public void SetBackupMethod(BackupDelegate? method, long autoBackupInterval)
    {
        (backupMethod_, autoBackupInterval_) = (method, autoBackupInterval);
        if (autoBackupInterval > 0 && !Preferences.Has(BACKUP_INTERVAL_PREF))
            Preferences.Set(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval / Second));
    }

    /// <summary>Once a frame: reserves a backup that is due, and starts the worker for a reserved one.</summary>
    public void UpdateBackupReserve()
    {
        if (thBackupThread_ is not null || !start_ || backupMethod_ is null)
            return;
        if (autoBackupInterval_ > 0 && IsAutoBackup)
            ReserveWhenDue();
        if (Preferences.GetInt(BACKUP_RESERVE_PREF) != 1)
            return;
        thBackupThread_ = new JThread(RunBackup);
        thBackupThread_.Start();
    }

    private void ReserveWhenDue()
    {
        int interval = Preferences.GetInt(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval_ / Second));
        int now = Now;
        if (!Preferences.Has(BACKUP_LASTTIME_PREF))
            Preferences.Set(BACKUP_LASTTIME_PREF, now);
        int passed = now - Preferences.GetInt(BACKUP_LASTTIME_PREF);
        if (passed >= 0 && passed <= interval)
            return;
        // A clock that went back starts the interval anew.
        Preferences.Set(BACKUP_LASTTIME_PREF, now);
        if (passed < 0)
            return;
        Preferences.Set(BACKUP_RESERVE_PREF, 1);
        Preferences.Delete(BACKUP_INTERVAL_PREF);
    }

    /// <summary>Asks for a backup outside the interval.</summary>
    public void BackupUploadReserve() => MainThread.Run(static () => Preferences.Set(BACKUP_RESERVE_PREF, 1));

    /// <summary>The last successful backup in milliseconds; 0 before the first.</summary>
    public long GetLastBackupTime() => MainThread.Ask(static () => Preferences.GetInt(BACKUP_LASTDATE_PREF) * Second);

    private void RunBackup()
    {
        try
        {
            JThread.Sleep(SendReserved());
        }
        finally
        {
            thBackupThread_ = null;
        }
    }

    /// <summary>Sends the reserved backup; the pause until the next may be sent.</summary>
    internal int SendReserved()
    {
        MainThread.Run(static () => Preferences.Delete(BACKUP_RESERVE_PREF));
        try
        {
            if (BackupUpload())
            {
                failedBackupCount_ = 0;
                return PauseAfterBackup;
            }

            BackupUploadReserve();
            return PauseWithoutData;
        }
        catch (Exception error)
        {
            Log.Info(error);
            BackupUploadReserve();
            return FailurePauses[Math.Min(failedBackupCount_++, FailurePauses.Length - 1)];
        }
    }

    /// <summary>Sends a backup now. False when there is nothing to send; a failed request reaches the caller.</summary>
    public bool BackupUpload()
    {
        if (TakeBackup() is not { } data)
            return false;
        ConnectSaveSet(data);
        MainThread.Run(static () =>
        {
            Preferences.Set(BACKUP_LASTDATE_PREF, Now);
            Preferences.Delete(BACKUP_RESERVE_PREF);
            Preferences.Set(BACKUP_LASTTIME_PREF, Now);
        });
        Save();
        return true;
    }

    private byte[]? TakeBackup()
    {
        try
        {
            return backupMethod_?.Invoke();
        }
        catch (Exception error)
        {
            Log.Info(error);
            return null;
        }
    }

    /// <summary>The server that keeps this player's backups; empty for the common one.</summary>
    public string ConnectSaveServer() =>
        Text(Connect(SAVE_PUB + "cgi/server.php" + MakeQuery("pid", Config.PID) + MakeQuery("userid", userId_)));

    public void ConnectSaveSet(byte[] data)
    {
        byte[]? body = Compress(data, true);
        string host = ConnectSaveServer();
        Connect((host.Length > 0 ? $"https://{host}/" : SAVE_PUB) + "cgi/savedata.php" + MakeQuery("mode", "set")
            + MakeQuery("pkg", MorivPlugin.GetPackageName()) + MakeQuery("userid", userId_), body);
    }
}
