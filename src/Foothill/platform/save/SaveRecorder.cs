/*
 * Declares the requests to save the game and the system data, and leaves two handlers to
 * subclasses. The short overloads only fill in defaults; the full forms throw
 * NotImplementedException.
 */
namespace moriv.vanta.ui;

[Pending("the coordinated saves")]
public abstract class SaveRecorder
{
    /// <summary>
    /// Readonly and null, so GetInstance always returns null and callers must check for it.
    /// </summary>
    private static readonly SaveRecorder? objectInstance_ = null;

    public static SaveRecorder? GetInstance() => objectInstance_;
    public void Lock() => throw new NotImplementedException();
    public void Unlock() => Unlock(false);
    public void Unlock(bool forced) => throw new NotImplementedException();
    /// <summary>
    /// Saves at once and not as an autosave; SaveGame(true) becomes SaveGame(true, true).
    /// </summary>
    public void SaveGame() => SaveGame(false, true);
    public void SaveGame(bool auto) => SaveGame(auto, true);
    public void SaveGame(bool auto, bool immediate) => throw new NotImplementedException();
    public void SaveSystem() => throw new NotImplementedException();
    public void CancelAutoSave() => throw new NotImplementedException();
    public bool IsAutoSaving() => throw new NotImplementedException();
    public abstract void OnSaveGame(bool auto);
    public abstract void OnSaveSystem();
}
