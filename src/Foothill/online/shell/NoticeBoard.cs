using System.Linq;
using form;
using moriv.vanta.ui.dialogs;

namespace online;

/// <summary>One bulletin of the login server.</summary>
/// <param name="eType">The part of a game that it leads to.</param>
public sealed record NoticeInfo(string title, string content, string strLink, int eType);

/// <summary>Shows the login server's notices as dialogs over the title, page by page, and lets the login go on behind the last.
/// Anywhere else it goes on at once, and the notices keep for the next visit to the title: no game is interrupted.</summary>
public sealed class NoticeBoard : Singleton<NoticeBoard>
{
    // What a dialog holds, in pixels and lines.
    private const int Width = 176, LinesOnAPage = 3;

    // A server must not keep the player from the game.
    private const int MostNotices = 8, MostLetters = 400, MostPages = 5;

    private readonly Queue<NoticeInfo> notices_ = [];
    private readonly Queue<Page> pages_ = [];
    private (SubForm Dialog, Page Page)? open_;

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
        if (open_ is var (dialog, page))
        {
            if (GameScreens.Shows(dialog))
                return;
            open_ = null;
            if (page.Link is not null && dialog.result_ == 0)
                Canvas.OpenBrowser(page.Link);
        }

        if (notices_.Count + pages_.Count > 0 && GameScreens.Title is { } title)
        {
            ShowNext(title);
        }
        else if (ThirdPartyPlatform.NoticeContralLoginServer)
        {
            ThirdPartyPlatform.NoticeContralLoginServer = false;
            Globals.Instance.MGSNetManager.ReceiveLoginConfirmGameServer(null);
        }
    }

    private void ShowNext(TitleForm title)
    {
        if (pages_.Count == 0)
            LayOut(notices_.Dequeue());
        Page page = pages_.Dequeue();
        // The key that turns the pages must not open a browser by being pressed once too often.
        SubForm dialog = page.Link is not null
            ? SubForm.MakeDialog(page.Text, MyFormBase.LT("ﾘﾝｸ") + "\t" + MyFormBase.LT("閉じる"), 1)
            : SubForm.MakeDialog(page.Text, pages_.Count > 0 ? MyFormBase.LT("次へ") : "");
        dialog.heading_ = page.Heading;
        title.Push(dialog);
        open_ = (dialog, page);
    }

    private void LayOut(NoticeInfo notice)
    {
        string heading = notice.title.Length > 0 ? Cut(Wrap(notice.title), 1)[0] : MyFormBase.LT("お知らせ");
        string[][] pages = [.. Cut(Wrap(notice.content), MostPages * LinesOnAPage).Chunk(LinesOnAPage)];
        foreach (string[] lines in pages)
        {
            pages_.Enqueue(new Page(heading, string.Join('\n', lines),
                lines == pages[^1] && PathKit.IsWebPage(notice.strLink) ? notice.strLink : null));
        }
    }

    /// <summary>The text comes from outside, so nothing in it may read as a tag.</summary>
    private static List<string> Wrap(string text)
    {
        var font = new Font();
        string plain = string.Concat(text.Take(MostLetters).Where(letter => letter == '\n' || !char.IsControl(letter)));
        return DialogPainter.Wrap(plain.Replace('<', '＜').Replace('>', '＞'), Width, line => font.StringWidthF(line.ToString()));
    }

    private static List<string> Cut(List<string> lines, int most) =>
        lines.Count <= most ? lines : [.. lines.Take(most - 1), lines[most - 1] + "…"];

    private sealed record Page(string Heading, string Text, string? Link);
}
