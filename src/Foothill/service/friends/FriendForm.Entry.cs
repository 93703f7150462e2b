/*
 * Lets the player type a nickname or look for a friend by id, with a cursor that goes between a
 * text box and a button. The input panel leaves its result in text_, and the button hands that to
 * a worker through Work, where the name is sent and saved or the id is looked up. Registering and
 * renaming share one update and one drawing and part only at type_. A touch on the player's own id
 * in the search goes through select2_, beside the cursor in select_.
 */
using System.Linq;
using form;
using main;
using surface;
using system.panel;

namespace system.form;

/// <content>The screens with a text box and a button: the first nickname, a new one, and the search for an id.</content>
public partial class FriendForm
{
    /// <summary>
    /// ToggleIf moves the cursor with 1 - select_, so these two must stay 0 and 1. A new screen
    /// starts at 0, on the box.
    /// </summary>
    private const int OnBox = 0, OnButton = 1;
    private const int NameLength = 12, IdLength = 9;

    private static readonly int PaleBlue = Rgb(207, 245, 255);

    private void UpdateName()
    {
        // With two places to stand on, up and down do the same.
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

    /// <summary>
    /// The cases run from the narrowest to the widest, and the first that fits gives the message. A
    /// name made up of nothing but the mark is stripped to "" and so counts as empty.
    /// </summary>
    private string? FindFaultOfName() => Unmarked(text_) switch
    {
        "" => "ﾆｯｸﾈｰﾑを入力してください",
        var name when string.IsNullOrWhiteSpace(name) => "空白以外で入力してください",
        var name when !FriendData.IsEffectiveRegistName(name) => "利用できない文字があります",
        _ => null,
    };

    /// <summary>
    /// Takes the mark off the end alone, for checking and comparing. TakeName still sends and
    /// stores text_ as it was typed.
    /// </summary>
    private static string Unmarked(string name) => name.TrimEnd(Language.NAME_MARK);

    /// <summary>While the game starts, the start goes on; otherwise the list follows.</summary>
    private void Register()
    {
        // Runs on the worker. An exception here skips all that follows, so the screen stays open
        // with the typed name below the error.
        TakeName(Numbers[FriendData.FRISAVEI_MINUTE_MY]);
        // The worker waits while the main thread looks through the open forms.
        if (!MainThread.Ask(() => Enumerable.Range(0, formMan_.GetFormsNum())
            .Any(place => formMan_.GetForm(place).GetId() == AppData.FORMID_BOOT)))
        {
            Open(TYPE_FRIEND_LIST);
        }

        Pop();
    }

    /// <summary>
    /// Runs on the worker, after UpdateName has found that the name really differs; an unchanged
    /// one closes the screen without a request.
    /// </summary>
    private void Rename()
    {
        TakeName(-1);
        Pop();
    }

    private void TakeName(int minutes)
    {
        // The service comes first: if it throws, neither the stored name nor the save has changed.
        friendData_.CgiRegistFriend(text_, minutes);
        friendData_.SetFriendName(text_);
        MorivBase.GetInstance().Save();
    }

    private void UpdateSearch()
    {
        // The id is judged further down without its commas, so "123,456,789" is searched as
        // "123456789", and a text of commas alone gets the same notice as an empty one.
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
            // The touch is used up here, so that the next choice goes by select_ again.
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

    /// <summary>
    /// Runs on the worker. An id that nobody has comes back as null and gets a plain notice; an
    /// exception goes on to Work, which shows the error in the service's words.
    /// </summary>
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
            // An empty answer keeps the earlier text, so the box does not fall back to its hint
            // once something was typed.
            if (!string.IsNullOrEmpty(typed))
                text_ = typed;
            formMan_.DrawAllForms();
        });

    private void DrawName(Graphics g)
    {
        DrawPanel(g);
        // The first nickname gets one line more, above the others; the rest has the same places
        // for both types.
        if (type_ == TYPE_INPUT_NAME)
            DrawOnRibbon(g, "ゲームの前に", 70, Rgb(164, 168, 178));
        DrawOnRibbon(g, type_ == TYPE_INPUT_NAME ? "あなたのﾆｯｸﾈｰﾑを入力してね" : "新しいﾆｯｸﾈｰﾑを入力してね", 88, PaleBlue);
        DrawTextBox(g, 107, "ここをタッチ", TouchOption.Create().Margin(5, 5, 10, 10));
        DrawOnRibbon(g, "※あとで変更できます※", 137, PaleBlue);
        DrawSprite(g, 154, 169, RESFRIEND_SEB_OBJ01);
        DrawButton(g, "決定", Middle, 160, 56, OnButton);
    }

    private void DrawSearch(Graphics g)
    {
        DrawPanel(g);
        DrawOnRibbon(g, "あなたのIDはこちら(ﾀｯﾁしてね)", 70, PaleBlue);
        FillRect2(g, 36, 85, 171, 24, Rgb(106, 106, 106), Rgb(152, 152, 152));
        g.Centre(ForeignText.Plain(InGroups(friendData_.GetFriendID())), Middle, 92, COLOR_WHITE);
        // ValueSelect2 makes SetTouchValue put the 1 into select2_ and leave the cursor alone;
        // UpdateSearch then takes the choice for a mail.
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, 85, 171, 24, ValueSelect2 | 1, TouchOption.Create().Margin(40, 40, 10, 10));
        DrawOnRibbon(g, "検索はこちら", 116, PaleBlue);
        DrawTextBox(g, 131, "ここに入力", TouchOption.Create().Margin(5, 5, 20, 5));
        DrawButton(g, "検索", Middle, 163, 56, OnButton);
    }

    /// <summary>
    /// An id that does not parse as a number is shown as it is.
    /// </summary>
    private static string InGroups(string id) => long.TryParse(id, out long number) ? Comma(number) : id;

    private static void DrawPanel(Graphics g)
    {
        // Without a frame the blue panel melts into the sky of the title.
        Woodwork.DrawFrame(g, 12, 60, 216, 128);
        // The frame takes one pixel and the gradient starts two pixels in, which leaves a light
        // line of one pixel between them. The gradient's 124 pixels make 31 bands out of 32 steps,
        // so the lowest is Rgb(100, 214, 255), just short of the colour named last.
        FillRect2(g, 12, 60, 216, 128, Rgb(149, 149, 171), Rgb(204, 206, 241));
        DrawGradation(g, 14, 62, 0, 0, 212, 124, 1, 125, 255, 107, 220, 255);
    }

    /// <summary>A line of pale text across the panel, on a dark ribbon: on the sky blue alone it is hard to read.</summary>
    private static void DrawOnRibbon(Graphics g, string japanese, int top, int colour)
    {
        // The ribbon begins two pixels above the text and has to be painted first. It is 200 wide,
        // and the text gets 196 of that.
        g.FillRound((35, 48, 95), 20, top - 2, 200, 16, 2);
        g.Centre(MorivText.LT(japanese), Middle, top, colour, 196);
    }

    private void DrawTextBox(Graphics g, int top, string hint, TouchOption margins)
    {
        FillRect2(g, 36, top, 171, 24, Rgb(184, 184, 184), COLOR_WHITE);
        g.Centre(text_.Length > 0 ? ForeignText.Plain(text_) : MorivText.LT(hint), Middle, top + 6, Rgb(166, 167, 179));
        // Drawing also registers the touch area, with the same rectangle as the box, so the two
        // have to be moved together. The value puts the cursor on the box.
        GameView.AddTouch(g, GameView.ID_DLGSEL, 36, top, 171, 24, GameView.VALUE_SELECT | OnBox, margins);
        if (HasCursor(OnBox))
            ServiceParts.DrawFinger(g, 207, top + 12);
    }
}
