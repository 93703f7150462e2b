using System.Linq;
using qnv.panel;
using Tests.platform;
using Xunit;

namespace Tests.frame;

public class TextPanelTests : StageTest
{
    private const int Anything = 2, Numbers = 0;

    /// <summary>A rejected text is followed by the message that names the reason, and asked for again.</summary>
    [Theory]
    [InlineData(Anything, "六文字の名前", "六文字の名前\b", null)]
    [InlineData(Anything, "abcdefghijkl", "abcdefghijkl\b", null)]
    [InlineData(Anything, "七文字になる名", null, "全角6文字以内にして下さい")]
    [InlineData(Anything, "a/b", null, "システムの都合上 / | < > は使えません")]
    [InlineData(Anything, "長すぎる名前の上に';もある", null, "システムの都合上 '; は使えません")]
    [InlineData(Anything, "  ", null, "校名を入力して下さい")]
    [InlineData(Anything, "元の名", "元の名\b", null)]
    [InlineData(Numbers, " 12 ", "12", null)]
    public void ChecksWhatIsEntered(int mode, string entered, string? result, string? message)
    {
        object[] answers = message is null
            ? [new TextAnswer(true, entered)]
            : [new TextAnswer(true, entered), Dialog.BUTTON_OK, new TextAnswer(false, entered)];
        using var script = new DialogScript(answers);
        var panel = new MainPanel("題", "元の名\b", 12, mode, "校名");
        Assert.Equal(result, panel.Show(Canvas.GetInstance()));
        Assert.Equal(message, script.Asked.OfType<DialogQuestion>().SingleOrDefault()?.Message);
    }

    [Fact]
    public void TheOpenFormIsPolledWhileTheFormsWait()
    {
        using var script = new DialogScript(new TextAnswer(true, "新しい名"));
        var canvas = Canvas.GetInstance();
        canvas.SetSoftLabel("左", "右", null, null);
        canvas.UpdateSoftLabel();
        string? result = null;
        new MainPanel("題", "", 12, Anything, null).Show(canvas, text => result = text);
        Assert.NotNull(moriv.vanta.panel.FepPanel.Current);
        Frame();
        Frame();
        canvas.UpdateSoftLabel();
        Assert.Equal(("新しい名\b", "左"), (result, canvas.GetSoftLabelL()));
        Assert.Null(moriv.vanta.panel.FepPanel.Current);
    }
}
