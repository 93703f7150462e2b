using form;
using online;

namespace main;

/// <summary>What the online edition may ask of the game.</summary>
internal sealed class OnlineGame : IGame
{
    private readonly TitleNews news_ = new();

    public bool HasBooted =>
        IApplication.GetCurrentApp() is Main game && game.GetFormManager().GetDownForm() is TitleForm or GameForm;

    public bool ShowNotices(Queue<NoticeInfo> waiting) => news_.Update(waiting);

    /// <remarks>Soft keys are known by their captions: with that of another key, that key would open the site.</remarks>
    public bool NameSite(string caption)
    {
        if (Array.IndexOf(AppData.softLabels_, caption) is not (-1 or AppData.SOFT_SITE))
            return false;
        AppData.softLabels_[AppData.SOFT_SITE] = caption;
        return true;
    }

    public bool InstallGames(byte[][] records)
    {
        var data = AppData.GetInstance();
        bool tookAll = true;
        try
        {
            for (int i = 0; i < records.Length; i++)
                tookAll &= InstallGame(data, AppData.RSSYS_SAVE1 + i, records[i]);
        }
        finally
        {
            // Also when the disk filled up half way, the title must tell what the slots hold now.
            data.SaveSystem();
        }

        return tookAll;
    }

    private static bool InstallGame(AppData data, int number, byte[] record)
    {
        Property? game = null;
        if (record.Length > 0 && (game = ReadGame(record)) is null)
        {
            Debug.LogWarning($"The block for record {number} is no game.");
            return false;
        }

        RecordStore.WriteRecord(AppData.RS_SYSTEM, number, record);
        if (number <= AppData.RSSYS_AUTO2)
            data.Summarise(number, game);
        return true;
    }

    private static Property? ReadGame(byte[] record)
    {
        try
        {
            Property game = AppData.UnpackGame(record);
            return game.bins[AppData.SAVEB_GAMEDATA] is { Length: > 0 } ? game : null;
        }
        catch (Exception error)
        {
            Log.Info("ReadGame", error);
            return null;
        }
    }
}
