using System.Linq;

namespace online;

/// <summary>One bulletin of the login server.</summary>
/// <param name="eType">The part of a game that it leads to.</param>
public sealed record NoticeInfo(string title, string content, string strLink, int eType);

/// <summary>Keeps the login server's notices until the game shows them, and lets the login go on behind the last. While the game
/// shows none it goes on at once.</summary>
public sealed class NoticeBoard : Singleton<NoticeBoard>
{
    /// <summary>A server must not keep the player from the game.</summary>
    private const int MostNotices = 8;

    private readonly Queue<NoticeInfo> notices_ = [];

    /// <summary>Those that have not been begun.</summary>
    public IReadOnlyCollection<NoticeInfo> Waiting => notices_;

    /// <summary>A new board replaces the old one.</summary>
    public void Post(IEnumerable<NoticeInfo> notices)
    {
        notices_.Clear();
        foreach (NoticeInfo notice in notices.Where(notice => notice.title.Length + notice.content.Length > 0).Take(MostNotices))
            notices_.Enqueue(notice);
    }

    /// <summary>Once a frame.</summary>
    public void Update()
    {
        if (IGame.Current?.ShowNotices(notices_) == true || !ThirdPartyPlatform.NoticeContralLoginServer)
            return;
        ThirdPartyPlatform.NoticeContralLoginServer = false;
        Globals.Instance.MGSNetManager.ReceiveLoginConfirmGameServer(null);
    }
}
