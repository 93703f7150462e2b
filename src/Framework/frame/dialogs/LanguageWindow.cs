using System.Globalization;
using Engine;

namespace moriv.vanta.ui.dialogs;

/// <summary>The list of languages. Where packs can be made and fetched, it offers that too.</summary>
internal sealed class LanguageWindow : DialogWindow
{
    private const int Choose = 0, Back = 1, Download = 2, Template = 3, HelpPage = 4;

    /// <summary>The mode in which packs are neither made nor fetched.</summary>
    private const int ListOnly = 2;

    /// <summary>The mode of a text box that takes every character.</summary>
    private const int AnyText = 2;

    private const int RowHeight = 18;

    private readonly LanguageQuestion question_;
    private int row_;
    private float left_, top_, width_;

    public LanguageWindow(LanguageQuestion question) : base(Language.LT("言語"), Buttons(question))
    {
        question_ = question;
        row_ = Math.Clamp(question.Selected, 0, Math.Max(0, question.Languages.Length - 1));
    }

    /// <summary>What the player chose, as the language form reads it. Some choices need a further question.</summary>
    public string?[] Result(IDialogHost host)
    {
        switch (Code)
        {
            case Choose:
                return [row_.ToString(CultureInfo.InvariantCulture)];
            case Download:
                TextAnswer answer = host.Ask(new TextQuestion(Language.LT("ファイルまたはURL"), question_.CustomPackLocation, AnyText,
                    Language.LT("了解"), Language.LT("戻る"), 0));
                return answer.Accepted ? ["-1", answer.Text] : [null];
            case Template:
                (string Title, string Code) own = ("日本語", "ja"), other = ("English", "en");
                if (!Language.Japanese)
                    (own, other) = (other, own);
                return host.Ask(new DialogQuestion(Dialog.DIALOG_YESNOCANCEL, Language.LT("作成"),
                    Language.LT("どちらの言語から翻訳しますか？"), [own.Title, other.Title, Language.LT("戻る")])) switch
                {
                    Dialog.BUTTON_YES => ["-2", own.Code],
                    Dialog.BUTTON_NO => ["-2", other.Code],
                    _ => [null],
                };
            case HelpPage:
                return ["-3"];
            default:
                return [null];
        }
    }

    private static DialogButton[] Buttons(LanguageQuestion question)
    {
        DialogButton ok = new("ok", Language.LT("了解"), Choose), back = new("cancel", Language.LT("戻る"), Back);
        return question.Mode == ListOnly
            ? [ok, back]
            : [ok, new("download", Language.LT("追加"), Download), new("template", Language.LT("作成"), Template),
                new("help", Language.LT("ヘルプ"), HelpPage), back];
    }

    protected override int ContentHeight => question_.Languages.Length * RowHeight;

    protected override bool AnswerContent(string answer)
    {
        int row = Array.IndexOf(question_.Languages, answer);
        if (row < 0)
            return false;
        row_ = row;
        Press(new DialogButton("", "", Choose));
        return true;
    }

    protected override bool UpdateContent()
    {
        bool used = false;
        foreach (KeyPress press in Input.Presses)
        {
            if (press.Key is not (KeyCodes.Up or KeyCodes.Down))
                continue;
            row_ = Math.Clamp(row_ + (press.Key == KeyCodes.Up ? -1 : 1), 0, question_.Languages.Length - 1);
            used = true;
        }

        for (int i = 0; PointerPressed && i < question_.Languages.Length; i++)
        {
            if (DialogPainter.Contains(Row(i), Pointer))
                row_ = i;
        }

        return used;
    }

    private Area Row(int row) => new(left_, top_ + row * RowHeight, width_, RowHeight);

    protected override void DrawContent(DialogPainter painter, float left, float top, float width)
    {
        (left_, top_, width_) = (left, top, width);
        for (int i = 0; i < question_.Languages.Length; i++)
        {
            Area row = Row(i);
            if (i == row_)
                painter.Fill(row, DialogPainter.Marked);
            string title = question_.Languages[i];
            painter.Text(title, row.X + 6, row.Y + 2, DialogPainter.TextColour,
                size: DialogPainter.FittingSize(title, row.Width - 12));
        }
    }
}
