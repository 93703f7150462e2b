using System.Linq;
using form;
using main;
using surface;
using system.panel;

namespace system.form;

/// <content>The screens with a text box and a button: the first nickname, a new one, and the search for an id.</content>
public partial class FriendForm
{
    private const int OnBox = 0, OnButton = 1;
    private const int NameLength = 12, IdLength = 9;

    private static readonly int PaleBlue = Rgb(207, 245, 255);

    private void UpdateName()
    {
        ToggleIf(canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN));
        if (!Pulse(Canvas.KEY_SELECT))
            CloseOnBack();
        else if (select_ == OnBox)
            Type("ﾆｯｸﾈｰﾑ", NameLength, TextBox.KANA);
        else if (FindFaultOfName() is { } fault)
            Push(MorivText.LT(fault));
        else if (type_ == TYPE_INPUT_NAME)
            Work(Register, isExplained: false);
        else if (Unmarked(text_) == Unmarked(friendData_.GetFriendName()))
            Pop();
        else
            Work(Rename, isExplained: false);
    }

    private string? FindFaultOfName() => Unmarked(text_) switch
    {
        "" => "ﾆｯｸﾈｰﾑを入力してください",
        var name when string.IsNullOrWhiteSpace(name) => "空白以外で入力してください",
        var name when !FriendData.IsEffectiveRegistName(name) => "利用できない文字があります",
        _ => null,
    };

    private static string Unmarked(string name) => name.TrimEnd(Language.NAME_MARK);

    /// <summary>While the game starts, the start goes on; otherwise the list follows.</summary>
    private void Register()
    {
        TakeName(Numbers[FriendData.FRISAVEI_MINUTE_MY]);
        if (!MainThread.Ask(() => Enumerable.Range(0, formMan_.GetFormsNum())
            .Any(place => formMan_.GetForm(place).GetId() == AppData.FORMID_BOOT)))
        {
            Open(TYPE_FRIEND_LIST);
        }
        Pop();
    }

    private void Rename()
    {
        TakeName(-1);
        Pop();
    }

    private void TakeName(int minutes)
    {
        friendData_.CgiRegistFriend(text_, minutes);
        friendData_.SetFriendName(text_);
        MorivBase.GetInstance().Save();
    }

    private void UpdateSearch()
    {
        ToggleIf(Pulse(Canvas.KEY_UP) || Pulse(Canvas.KEY_DOWN));
        if (!Pulse(Canvas.KEY_SELECT))
        {
            // A press on the own id that slid off must not turn the next choice into a mail.
            if (!view_.IsTouch())
                select2_ = 0;
            CloseOnBack();
        }
        else if (select2_ == 1)
        {
            select2_ = 0;
            MailInvitation();
        }
        else if (select_ == OnBox)
            Type("フレンドのID", IdLength, TextBox.NUMBER);
        else if (text_.Replace(",", "") is { Length: > 0 } id)
            Work(() => Search(id), isExplained: true);
        else
            Push(MorivText.LT("フレンドIDを入力してください"));
    }

    private void Search(string id)
    {
        if (friendData_.CgiSearchFriend(id) is { } found)
            Open(TYPE_APPLY, found);
        else
            MainThread.Run(() => Push(MorivText.LT("見つかりませんでした")));
    }

    /// <summary>The tables know the label, and with a blank behind it the word for the middle of a sentence.</summary>
    private void Type(string label, int maxLength, int inputMode) =>
        new InputPanel(MorivText.LT(label), text_, maxLength, inputMode, MorivText.LT(label + " ").Trim()).Show(canvas_, typed =>
        {
            if (!string.IsNullOrEmpty(typed))
                text_ = typed;
            formMan_.DrawAllForms();
        });

    private void DrawName(Graphics g)
    {
        DrawPanel(g);
        if (type_ == TYPE_INPUT_NAME)
            g.Centre(MorivText.LT("ゲームの前に"), Middle, 70, Rgb(164, 168, 178));
        g.Centre(MorivText.LT(type_ == TYPE_INPUT_NAME ? "あなたのﾆｯｸﾈｰﾑを入力してね" : "新しいﾆｯｸﾈｰﾑを入力してね"), Middle, 88, PaleBlue);
        DrawTextBox(g, 107, "ここをタッチ", TouchOption.Create().Margin(5, 5, 10, 10));
        g.Centre(MorivText.LT("※あとで変更できます※"), Middle, 137, PaleBlue);
        DrawSprite(g, 154, 169, RESFRIEND_SEB_OBJ01);
        DrawButton(g, "決定", Middle, 160, 56, OnButton);
    }

    private void DrawSearch(Graphics g)
    {
        DrawPanel(g);
        g.Centre(MorivText.LT("あなたのIDはこちら(ﾀｯﾁしてね)"), Middle, 70, PaleBlue);
        g.FillRound((226, 178, 112), 36, 85, 171, 24, 2);
        g.FillRound((83, 54, 13), 37, 86, 169, 22);
        g.Centre(ForeignText.Plain(InGroups(friendData_.GetFriendID())), Middle, 92, COLOR_WHITE);
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, 85, 171, 24, ValueSelect2 | 1, TouchOption.Create().Margin(40, 40, 10, 10));
        g.Centre(MorivText.LT("検索はこちら"), Middle, 116, PaleBlue);
        DrawTextBox(g, 131, "ここに入力", TouchOption.Create().Margin(5, 5, 20, 5));
        DrawButton(g, "検索", Middle, 163, 56, OnButton);
    }

    private static string InGroups(string id) => long.TryParse(id, out long number) ? Comma(number) : id;

    private static void DrawPanel(Graphics g) => Woodwork.DrawBlackboard(g, 12, 60, 216, 128);

    private void DrawTextBox(Graphics g, int top, string hint, TouchOption margins)
    {
        g.FillRound((226, 178, 112), 36, top, 171, 24, 2);
        g.FillRound((255, 255, 255), 37, top + 1, 169, 22);
        g.Centre(text_.Length > 0 ? ForeignText.Plain(text_) : MorivText.LT(hint), Middle, top + 6, Rgb(166, 167, 179));
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, top, 171, 24, GameView.VALUE_SELECT | OnBox, margins);
        if (HasCursor(OnBox))
            ServiceParts.DrawFinger(g, 207, top + 12);
    }
}
