namespace online;

/// <summary>The game, as far as the online edition has to know it.</summary>
public interface IGame
{
    /// <summary>There from the game's start on.</summary>
    static IGame? Current { get; set; }

    /// <summary>The records are read, and no worker of the boot touches them any more.</summary>
    bool HasBooted { get; }

    /// <summary>Called once a frame: shows what waits when that interrupts nobody, and takes it from the queue. True while the
    /// player has something to read.</summary>
    bool ShowNotices(Queue<NoticeInfo> waiting);

    /// <summary>Writes game records from the first slot on; an empty one empties its slot. False when one was no game: its slot
    /// has kept what it had.</summary>
    bool InstallGames(byte[][] records);

    /// <summary>Gives the key of the publisher's site a caption; false when that belongs to another key.</summary>
    bool NameSite(string caption);
}
