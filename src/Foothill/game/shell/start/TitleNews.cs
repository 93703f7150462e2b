using System.Linq;
using moriv.vanta.ui.dialogs;
using online;

namespace form;

/// <summary>Shows the login server's notices as dialogs over the title, page by page. Anywhere else they keep for the next visit
/// to the title: no game is interrupted.</summary>
internal sealed class TitleNews
{
    // What a dialog holds, in pixels and lines.
    private const int Width = 176, LinesOnAPage = 3;

    // A server must not keep the player from the game.
    private const int MostLetters = 400, MostPages = 5;

    private readonly Queue<Page> pages_ = [];
    private (SubForm Dialog, Page Page)? open_;

    /// <inheritdoc cref="IGame.ShowNotices"/>
    public bool Update(Queue<NoticeInfo> waiting)
    {
        var forms = FormManager.GetInstance();
        if (open_ is var (dialog, page))
        {
            if (forms.GetFormIndex(dialog) >= 0)
                return true;
            open_ = null;
            if (page.Link is not null && dialog.result_ == 0)
                Canvas.OpenBrowser(page.Link);
        }

        if (waiting.Count + pages_.Count == 0 || forms.GetTopForm() is not TitleForm title || !title.IsAlive())
            return false;
        if (pages_.Count == 0)
            LayOut(waiting.Dequeue());
        ShowNext(title);
        return true;
    }

    private void ShowNext(TitleForm title)
    {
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
