using System.Threading;

namespace moriv.vanta.ui;

/// <summary>Coordinates a game's saves with its frames. The frame takes the lock around the forms' work, so that no save runs
/// in the middle of an update; a save that was only reserved runs when the frame lets go. A game derives one class and makes
/// one instance; without it the frame takes no lock.</summary>
/// <remarks>The school makes none: it is saved within an update.</remarks>
public abstract partial class SaveRecorder
{
    private const int Manual = 0;
    private const int Automatic = 1;

    private static SaveRecorder? objectInstance_;

    /// <summary>For the game's class: whether it saves by itself, and when it last did, by hand and by itself.</summary>
    protected readonly bool existAutoSave_;
    protected readonly long[] lastSaveTime_ = new long[2];

    private readonly bool[] saveReserve_ = new bool[2];

    /// <summary>Game saves and system saves run one at a time.</summary>
    private readonly object SaveGame_lock = new();

    private readonly object lock_ = new();
    private JThread? lockThread_;
    private int lockThreadCount_;

    protected SaveRecorder(bool existAutoSave)
    {
        existAutoSave_ = existAutoSave;
        objectInstance_ = this;
    }

    public static SaveRecorder? GetInstance() => objectInstance_;

    /// <summary>Writes a game save.</summary>
    protected abstract void OnSaveGame(bool auto);

    /// <summary>Writes the system save.</summary>
    protected abstract void OnSaveSystem();

    /// <summary>Takes the lock, waiting for another owner; the same thread can take it several times.</summary>
    public void Lock()
    {
        var current = JThread.CurrentThread();
        lock (lock_)
        {
            while (lockThreadCount_ > 0 && lockThread_ != current)
                Monitor.Wait(lock_);
            lockThread_ = current;
            lockThreadCount_++;
        }
    }

    public void Unlock() => Unlock(false);

    /// <summary>Gives the lock back once, or altogether when <paramref name="forced"/>; then the reserved saves run.</summary>
    public void Unlock(bool forced)
    {
        lock (lock_)
        {
            if (forced || lockThreadCount_ <= 1)
            {
                lockThread_ = null;
                lockThreadCount_ = 0;
                Monitor.PulseAll(lock_);
            }
            else
                lockThreadCount_--;
        }

        if (!forced)
            return;
        for (int kind = Manual; kind <= Automatic; kind++)
        {
            if (saveReserve_[kind])
                RunReserved(kind);
        }
    }

    public void SaveGame() => SaveGame(false, true);

    public void SaveGame(bool auto) => SaveGame(auto, true);

    /// <summary>Saves the game on the main thread, at once or when the frame next lets go of the lock.</summary>
    public void SaveGame(bool auto, bool immediate) => MainThread.Run(() =>
    {
        lock (SaveGame_lock)
        {
            if (!immediate)
            {
                saveReserve_[auto ? Automatic : Manual] = true;
                return;
            }

            Lock();
            try
            {
                if (!auto)
                    CancelAutoSave();
                var client = MorivBase.GetInstance();
                client.OnSaveGameBegin();
                OnSaveGame(auto);
                client.OnSaveGameEnd();
            }
            finally
            {
                Unlock(false);
            }
        }

        IApplication.GetCurrentApp()?.StartAsyncConnectThread();
    });

    public void SaveSystem() => MainThread.Run(() =>
    {
        lock (SaveGame_lock)
            OnSaveSystem();
    });

    /// <summary>A reserved save that fails must not take the frame with it.</summary>
    private void RunReserved(int kind)
    {
        saveReserve_[kind] = false;
        try
        {
            SaveGame(kind == Automatic, true);
        }
        catch (Exception e)
        {
            Log.Error(e);
        }
    }
}
