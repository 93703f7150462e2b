using Engine;
using main;
using surface;
using Xunit;

namespace Tests.game.shell;

/// <summary>The layout of the window, and the keys below the view.</summary>
public class KeypadTests : FormStage
{
    [Theory]
    [InlineData(720, 986, GamePad.MODE_PLAIN, GamePad.MODE_PLAIN, "0,0,720,840")]
    [InlineData(720, 1280, GamePad.MODE_FULL, GamePad.MODE_FULL, "0,0,720,920")]
    [InlineData(720, 1280, GamePad.MODE_PLAIN, GamePad.MODE_PLAIN, "0,0,720,1134")]
    [InlineData(720, 1000, GamePad.MODE_FULL, GamePad.MODE_PLAIN, "0,0,720,854")]   // no room for the whole keypad
    [InlineData(720, 780, GamePad.MODE_FULL, GamePad.MODE_PLAIN, "0,0,720,690")]   // nor for a whole bar
    [InlineData(1280, 720, GamePad.MODE_PLAIN, GamePad.MODE_OVERLAP, "0,0,1281,720")]  // to the last game pixel
    [InlineData(1200, 900, GamePad.MODE_PLAIN, GamePad.MODE_OVERLAP, "0,0,1200,900")]
    [InlineData(800, 1000, GamePad.MODE_PLAIN, GamePad.MODE_PLAIN, "0,0,801,854")]
    public void TheViewTakesWhatTheKeypadLeaves(int width, int height, int wish, int mode, string view)
    {
        Show();
        Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = wish;
        Host.SetSize(width, height);
        Frames(3);
        Assert.Equal(mode, Pad.GetMode());
        Assert.Equal(view, $"{View.GetX()},{View.GetY()},{View.GetWidth()},{View.GetHeight()}");
        Assert.Equal(wish, Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE]);
    }

    [Theory]
    [InlineData(986)]
    [InlineData(1100)]
    [InlineData(700)]
    public void SoftKeysPressTheirKeysWhileTheyHaveACaption(int height)
    {
        TestForm form = Show();
        Host.SetSize(720, height);
        Frames(12);
        form.SetSoftLabel("メニュー", "戻る", null, null);
        Frames(3);
        int bar = height == 700 ? 50 : height - View.GetHeight() - 40;
        Click(90, height - bar);
        Click(630, height - bar);
        Assert.Equal("soft1 soft2", TakeLog());
        form.SetSoftLabel("", "戻る", null, null);
        Frames(3);
        Click(90, height - bar);
        Assert.Equal("", TakeLog());
    }

    /// <summary>The keys of the whole keypad, and the one that puts it away for good.</summary>
    [Fact]
    public void TheWholeKeypadPlaysTheGame()
    {
        Show();
        Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE] = GamePad.MODE_FULL;
        Host.SetSize(720, 1080);
        Frames(12);
        Click(360, 900);
        Click(360, 750);
        Click(360, 1040);
        Click(210, 900);
        Click(500, 900);
        Assert.Equal("select up down left right", TakeLog());
        Click(60, 1030);
        Assert.Equal(GamePad.MODE_PLAIN, Data.sysSave_.ints[AppData.SYSSAVEI_PADMODE]);
        Assert.Equal(GamePad.MODE_PLAIN, Pad.GetMode());
    }

    [Theory]
    [InlineData(0, 1, 5, 235, 120)]
    [InlineData(1, 4, 62, 120, 91)]
    [InlineData(9, 4, 177, 235, 206)]
    public void ARowIsDividedIntoEqualCells(int cell, int cells, int left, int right, int centre)
    {
        Show();
        Assert.Equal([left, right, centre], Pad.GetDivisionArea(5, 235, 0, cell, cells));
    }

    private static void Click(int x, int y)
    {
        Touch(x, y);
        Host.Frame();
        Release();
    }
}
