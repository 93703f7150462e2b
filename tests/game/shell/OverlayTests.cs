using System.Linq;
using form;
using surface;
using Xunit;

namespace Tests.game.shell;

/// <summary>The overlay form: dialogs, the slot menu, and the host of the in-game windows.</summary>
public class OverlayTests : FormStage
{
    [Theory]
    [InlineData("", "Return", 0)]
    [InlineData("", "Right Return", 0)]   // one button: the cursor has nowhere to go
    [InlineData("はい\tいいえ", "Return", 1)]    // the answer that changes least
    [InlineData("はい\tいいえ", "Right Return", 0)]
    [InlineData("はい\tいいえ", "Right Right Return", 1)]
    [InlineData("はい\tいいえ", "Left Return", 0)]
    [InlineData("1\t2\t3", "Left Left Return", 0)]
    [InlineData("1\t2\t3", "Escape", 2)]
    public void ADialogAnswersWithTheChosenButton(string buttons, string keys, int answer)
    {
        Show();
        SubForm dialog = Open(SubForm.MakeDialog("本当に？", buttons));
        foreach (string key in keys.Split(' '))
            Press(key);
        Frames(3);
        Assert.False(dialog.IsAlive());
        Assert.Equal(answer, dialog.result_);
    }

    [Theory]
    [InlineData("", 10, 270, 0)]     // one button takes a touch anywhere
    [InlineData("はい\tいいえ", 152, 186, 1)]
    [InlineData("1\t2\t3", 55, 186, 0)]
    public void ATouchAnswersToo(string buttons, int x, int y, int answer)
    {
        Show();
        SubForm dialog = Open(SubForm.MakeDialog("本当に？", buttons));
        if (buttons.Length > 0)
        {
            Tap(x, y);
            Assert.True(dialog.IsAlive(), "A double click on what opened the question answered it.");
            Frames(10);
        }

        Tap(x, y);
        Assert.False(dialog.IsAlive());
        Assert.Equal(answer, dialog.result_);
    }

    /// <summary>What would lose a save asks first, and offers no as the answer.</summary>
    [Theory]
    [InlineData("Return", 0)]
    [InlineData("Escape", -1)]
    [InlineData("Down Return Left Return", 1)]
    [InlineData("Up Return Left Return", 2)]
    [InlineData("Down Return Return Up Return", 0)]
    public void TheSlotMenuAsksBeforeItOverwritesOrDeletes(string keys, int answer)
    {
        Show();
        GameForm.StatusY = 0;
        SubForm menu = Open(new SubForm(SubForm.TYPE_SAVE_MENU, 136, 144));
        foreach (string key in keys.Split(' '))
        {
            Press(key);
            Frames(3);
        }

        Assert.False(menu.IsAlive());
        Assert.Equal(answer, menu.result_);
    }

    /// <summary>The build menu shows its entries in two columns.</summary>
    [Theory]
    [InlineData(1, 5, 1, "1,1 page 1 row 1")]
    [InlineData(1, 9, 2, "0,2 page 2 row 1")]
    [InlineData(1, 2, 0, "0,1 page 0 row 1")]
    [InlineData(12, 7, 4, "0,3 page 0 row 4")]
    public void ATouchedEntryBecomesTheWindowsCursor(int window, int entry, int scroll, string cursor)
    {
        Show();
        GameForm.StatusX = GameForm.StatusY = GameForm.FormY = GameForm.FormPageNow = 0;
        GameForm.ListMax = 9;
        GameForm.ModeForm = window;
        var host = new SubForm(SubForm.TYPE_DEFAULT);
        host.SetTouchValue(GameView.VALUE_SCROLL, scroll);
        host.SetTouchValue(GameView.VALUE_SELECT, entry);
        GameForm.ModeForm = 0;
        Assert.Equal(cursor, $"{GameForm.StatusX},{GameForm.StatusY} page {GameForm.FormPageNow} row {GameForm.FormY}");
        Assert.Equal([entry, scroll],
            new[] { GameView.VALUE_SELECT, GameView.VALUE_SCROLL }.Select(kind => host.GetTouchValue(kind, 0)));
    }

    /// <summary>Window 80 cannot be closed by the player: whatever happens to the advert, the game must go on.</summary>
    [Theory]
    [InlineData(80, 0)]
    [InlineData(12, 12)]
    public void TheAdvertAlwaysLetsTheGameGoOn(int window, int after)
    {
        LoggedErrors.Expect("MyFormBase.Advert");
        Show();
        GameForm.ModeForm = window;
        var host = new SubForm(SubForm.TYPE_DEFAULT);
        host.th_ = new JThread(host);
        host.Run();
        int left = GameForm.ModeForm;
        GameForm.ModeForm = 0;
        Assert.Equal(after, left);
        Assert.Null(host.th_);
    }

    [Fact]
    public void AWaitLastsSoManyUpdates()
    {
        Show();
        var wait = SubForm.MakeWait(3);
        FormManager.GetInstance().Push(wait);
        Frames(10);
        Assert.False(wait.IsAlive());
        Assert.Equal(3, wait.update_);
    }

    private static SubForm Open(SubForm form)
    {
        FormManager.GetInstance().Push(form);
        Frames(4);
        return form;
    }
}
