using Engine;
using moriv.vanta.ui.dialogs;
using Tests.platform;
using Xunit;

namespace Tests.frame;

/// <summary>Dialogs drawn in the window, answered by key, by click and by name.</summary>
public class DialogTests : StageTest
{
    private readonly WindowDialogs dialogs_ = new();

    private static T While<T>(Func<T> question, params Action[] inputs)
    {
        const int Patience = 100;
        int frame = 0;
        void Feed()
        {
            // Every second frame, so that a press and its release are seen apart.
            if (frame++ % 2 == 1 && frame / 2 <= inputs.Length)
                inputs[frame / 2 - 1]();
            // An unanswered dialog would hold the whole run.
            if (frame == Patience)
                Host.Modal?.Cancel();
        }

        Host.FrameStarting += Feed;
        try
        {
            T? answer = question();
            Assert.True(frame < Patience, "the dialog was not answered");
            return answer;
        }
        finally
        {
            Host.FrameStarting -= Feed;
        }
    }

    private static Action Key(int key) => () =>
    {
        Input.FeedKey(key, true);
        Input.FeedKey(key, false);
    };

    private static Action Press(float x, float y) => () =>
    {
        Input.FeedMouse(x, y);
        Input.FeedButton(0, true);
    };

    [Theory]
    [InlineData(Dialog.DIALOG_INFO, KeyCodes.Return, Dialog.BUTTON_OK)]
    [InlineData(Dialog.DIALOG_ERROR, KeyCodes.Escape, Dialog.BUTTON_OK)]
    [InlineData(Dialog.DIALOG_YESNO, KeyCodes.Return, Dialog.BUTTON_NO)]
    [InlineData(Dialog.DIALOG_YESNO, KeyCodes.Escape, Dialog.BUTTON_NO)]
    [InlineData(Dialog.DIALOG_YESNOCANCEL, KeyCodes.Escape, Dialog.BUTTON_CANCEL)]
    public void KeysAnswer(int kind, int key, int code) =>
        Assert.Equal(code, While(() => dialogs_.Ask(new DialogQuestion(kind, "確認", "?", [])), Key(key)));

    [Theory]
    [InlineData("/home/anne/games/fr.csv", "/home/anne/", "games/fr.csv")]
    [InlineData("次のお知らせは4/1からです", "次のお知らせは4/1から", "です")]
    [InlineData("Say it again!", "Say it", "again!")]
    public void LinesEndWhereAReaderExpectsIt(string text, params string[] lines) =>
        Assert.Equal(lines, DialogPainter.Wrap(text, 12, static line => line.Length));

    [Fact]
    public void TheKeyThatAnswersIsNotAlsoOneForTheGame()
    {
        While(() => dialogs_.Ask(new DialogQuestion(Dialog.DIALOG_INFO, "確認", "?", [])), () => Input.FeedKey(KeyCodes.Return, true));
        Input.FeedKey(KeyCodes.Return, true, repeat: true);
        Assert.False(Input.IsKeyHeld(KeyCodes.Return));
    }

    /// <summary>The form that asks is in the middle of its update.</summary>
    [Fact]
    public void AWindowOfAnotherSizeIsDrawnAnewUnderTheDialogAndTheUpdateGoesOnOnce()
    {
        var form = (TraceForm)Forms.GetTopForm()!;
        Frame();
        form.Updating = () => While(() => dialogs_.Ask(new DialogQuestion(Dialog.DIALOG_INFO, "確認", "?", [])),
            () => Host.SetSize(300, 400), Key(KeyCodes.Return));
        Assert.Equal("A.Draw A.Draw A.Update A.Draw", Frame());
    }

    [Fact]
    public void AClickAndANameAnswer()
    {
        var question = new DialogQuestion(Dialog.DIALOG_YESNO, "確認", "?", ["再試行", "中止"]);
        // The box stands in the middle; its second button lies right of the middle, below the text.
        Assert.Equal(Dialog.BUTTON_NO, While(() => dialogs_.Ask(question), Press(160, 182), () => Input.FeedButton(0, false)));
        Assert.Equal(Dialog.BUTTON_YES, While(() => dialogs_.Ask(question), () => Assert.True(Host.Modal!.Answer("再試行"))));
        Assert.Equal(Dialog.BUTTON_NO, While(() => dialogs_.Ask(question),
            () => Assert.False(Host.Modal!.Answer("maybe")), () => Host.Modal!.Answer("no")));
    }

    [Fact]
    public void ATextIsEditedWithCompositionAndSelection()
    {
        var question = new TextQuestion("名前", "旧校舎", 2, "決定", "戻る", 12);
        TextAnswer answer = While(() => dialogs_.Ask(question),
            () => Input.FeedComposition("あお", 2), Key(KeyCodes.Return),
            () => Input.FeedText("青空"), Key(KeyCodes.Left), Key(KeyCodes.Backspace), Key(KeyCodes.Return));
        Assert.Equal(new TextAnswer(true, "空"), answer);
    }

    /// <summary>The box shows a name whole whose first word the input method settled when the next began.</summary>
    [Fact]
    public void AClickTakesWhatIsStillBeingWritten()
    {
        Action typeOn = () =>
        {
            Input.FeedText("青空");
            Input.FeedComposition("高校", 2);
        };
        Assert.Equal(new TextAnswer(true, "青空高校"), While(() => dialogs_.Ask(new TextQuestion("名前", "旧校舎", 2, "決定", "戻る", 12)),
            typeOn, Press(80, 172), () => Input.FeedButton(0, false)));
    }

    [Fact]
    public void AScriptMayAnswerWithAShorterText() => Assert.Equal(new TextAnswer(true, "空"),
        While(() => dialogs_.Ask(new TextQuestion("名前", "旧校舎", 2, "決定", "戻る", 12)), () => Host.Modal!.Answer("空")));

    [Fact]
    public void ATextStaysWithinItsLength()
    {
        TextAnswer answer = While(() => dialogs_.Ask(new TextQuestion("名前", "", 2, "決定", "戻る", 4)),
            () => Input.FeedText("青空"), () => Input.FeedText("の下で"), Key(KeyCodes.Return));
        Assert.Equal(new TextAnswer(true, "青空の下"), answer);
    }

    /// <summary>A failure's text is much longer than the window.</summary>
    [Fact]
    public void ALongMessageLeavesItsButtonsInSight()
    {
        var question = new DialogQuestion(Dialog.DIALOG_YESNO, "ｴﾗｰ", string.Join('\n', new string('x', 60).ToCharArray()), []);
        Assert.Equal(Dialog.BUTTON_YES,
            While(() => dialogs_.Ask(question), Press(80, 260), () => Input.FeedButton(0, false), Key(KeyCodes.Escape)));
    }

    [Fact]
    public void AMessageKeepsItsAddressForAConfirmation()
    {
        using var script = new DialogScript(Dialog.BUTTON_NO);
        var dialog = new Dialog(Dialog.DIALOG_YESNO, "題");
        dialog.SetText(" 一行目<br>二行目 \thttp://example.com/\tmore");
        Assert.Equal(Dialog.BUTTON_NO, dialog.Show());
        Assert.Equal("一行目\n二行目", Assert.IsType<DialogQuestion>(Assert.Single(script.Asked)).Message);
    }
}
