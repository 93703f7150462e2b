using System.Linq;
using Engine;
using form;
using surface;
using Xunit;

namespace Tests.game.shell;

/// <summary>What forms register on the game view, and what a touch there does.</summary>
public class TouchAreaTests : FormStage
{
    /// <summary>Areas as "id,x,y,width,height", as the form draws them and as they are touched.</summary>
    [Theory]
    [InlineData("0,20,50,100,20", "0,10,40,120,40")]                                  // margins of the kind
    [InlineData("4,-5,270,50,50", "4,0,270,45,10")]                                   // cut at the view
    [InlineData("11,20,50,100,20", "11,0,37,110,46")]                                 // ends before the scroll bar
    [InlineData("5,10,10,40,10 5,45,10,40,10", "5,10,10,38,10 5,48,10,37,10")]        // neighbours share five pixels
    [InlineData("3,30,50,100,20 3,30,70,100,20", "3,14,42,132,28 3,14,70,132,28")]    // rows share their margins
    [InlineData("4,10,10,40,10 4,45,10,40,10", "4,10,10,40,10 4,45,10,40,10")]        // a kind that does not share
    public void AnAreaGetsItsMarginsAndItsShare(string drawn, string touched)
    {
        Show(g =>
        {
            int value = 0;
            foreach (int[] a in drawn.Split(' ').Select(area => Array.ConvertAll(area.Split(','), int.Parse)))
                GameView.AddTouch(g, a[0], a[1], a[2], a[3], a[4], value++);
        });
        Assert.Equal(touched, string.Join(' ', Enumerable.Range(0, View.GetComponentLength()).Select(i => View.GetComponent(i))
            .Select(c => $"{c.id},{c.x},{c.y},{c.width},{c.height}")));
    }

    [Theory]
    [InlineData(GameView.ID_KEYCLICK, 0, "select")]
    [InlineData(GameView.ID_KEYCLICK, Canvas.KEYID_LEFT, "left")]
    [InlineData(GameView.ID_KEYCLICK, GameView.VALUE_KEY | Canvas.KEYID_SELECT, "1=20")]
    [InlineData(GameView.ID_KEYUP, Canvas.KEYID_SOFT2, "soft2")]
    [InlineData(GameView.ID_TITLEMENU, 3, "3=3 select")]
    [InlineData(GameView.ID_DLGCMD, GameView.VALUE_SELECT | 2, "2=2 2=2 select")]
    [InlineData(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 1, "2=1 2=1 select")]
    [InlineData(GameView.ID_MAINMENU, GameView.VALUE_MAINMENU | 4, "12=4 12=4 select")]
    [InlineData(GameView.ID_ARROWPRESS, Canvas.KEYID_RIGHT, "right")]
    [InlineData(GameView.ID_NO, GameView.VALUE_NO | 7, "16=7")]
    [InlineData(GameView.ID_CAMERA, 5, "")]
    public void ATapBecomesAKeyOrAValue(int id, int value, string expected)
    {
        Show(g => GameView.AddTouch(g, id, 100, 100, 40, 40, value));
        Tap(120, 120);
        Assert.Equal(expected, TakeLog());
        Tap(5, 270);
        Assert.Equal("", TakeLog());
    }

    /// <summary>So that a slip of the finger chooses nothing.</summary>
    [Fact]
    public void AMarkedRowIsChosenByTheSecondTap()
    {
        Show(g =>
        {
            for (int i = 0; i < 2; i++)
            {
                GameView.AddTouch(g, GameView.ID_DLGSEL, 50, 50 + 60 * i, 100, 20, GameView.VALUE_SELECT | i,
                    TouchOption.Create(TouchOption.FLAG_MARKER));
            }
        });
        Tap(100, 60);
        Assert.Equal("2=0 2=0", TakeLog());
        Tap(100, 120);
        Assert.Equal("2=1 2=1", TakeLog());
        Tap(100, 120);
        Assert.Equal("2=1 2=1 select", TakeLog());
        Tap(20, 250);
        Assert.False(GameView.CheckMarker(GameView.ID_DLGSEL, GameView.VALUE_SELECT | 1));
    }

    [Fact]
    public void OnlyTheTopFormTakesTouches()
    {
        TestForm below = Show(g => GameView.AddTouch(g, GameView.ID_KEYCLICK, 0, 0, 240, 280));
        FormManager.GetInstance().Push(new SubForm(SubForm.TYPE_TALK));
        Frames(5);
        Assert.Equal(0, View.GetComponentLength());
        Assert.Equal(2, FormManager.GetInstance().GetFormsNum());
        Assert.True(below.IsAlive());
    }

    /// <summary>Twenty entries, five of them in view, on a bar of a hundred pixels.</summary>
    [Fact]
    public void ADraggedBarScrollsAndTheSelectionMovesAlong()
    {
        TestForm form = Show(g => GameView.AddTouch(g, GameView.ID_VSCROLLBAR, 200, 100, 6, 100, GameView.VALUE_SCROLL,
            TouchOption.Create([20, 5, GameView.VALUE_SELECT])));
        form.Values[GameView.VALUE_SELECT] = 1;
        int x = View.GetX() + 202 * 3, y = View.GetY() + 110 * 3;
        Touch(x, y);
        Frames(2);
        Touch(x, y + 20 * 3);
        Frames(2);
        Assert.Equal([5, 4], [form.Values[GameView.VALUE_SELECT], form.Values[GameView.VALUE_SCROLL]]);
        Touch(x - 60, y + 200 * 3);
        Frames(2);
        Release();
        Assert.Equal([16, 15], [form.Values[GameView.VALUE_SELECT], form.Values[GameView.VALUE_SCROLL]]);
    }

    /// <summary>Twenty rows, five of them in view.</summary>
    [Fact]
    public void AListScrollsByTheWheelAndByADragAndOpensARowThatIsPressedAndLetGo()
    {
        const int Rows = 5, Pitch = 20, Top = 100;
        TestForm form = Show(g =>
        {
            int first = View.Get(GameView.VALUE_SCROLL);
            for (int row = 0; row < Rows; row++)
                GameView.AddTouch(g, GameView.ID_SLIST, 50, Top + Pitch * row, 100, Pitch, GameView.VALUE_SELECT | first + row);
            GameView.AddTouch(g, GameView.ID_VSCROLLBAR, 200, Top, 3, Rows * Pitch, GameView.VALUE_SCROLL,
                TouchOption.Create([20, Rows, GameView.VALUE_SELECT]));
        });
        int Position() => form.Values.GetValueOrDefault(GameView.VALUE_SCROLL);
        void Wheel(int y, float steps)
        {
            Input.FeedMouse(View.GetX() + 300, View.GetY() + 3 * y);
            void Turn() => Input.FeedWheel(steps);
            Host.FrameStarting += Turn;
            Host.Frame();
            Host.FrameStarting -= Turn;
            Frames(1);
        }

        Wheel(150, -2);
        Assert.Equal(2, Position());
        Wheel(150, -0.5f);
        Wheel(150, -0.5f);
        Assert.Equal(3, Position());
        Wheel(20, -1);
        Assert.Equal(3, Position());

        int x = View.GetX() + 300, y = View.GetY() + 3 * 170;
        Touch(x, y);
        Frames(2);
        for (int step = 1; step <= 4; step++)
            Touch(x, y - step * 3 * Pitch / 2);
        Frames(2);
        Assert.Equal(5, Position());
        TakeLog();
        Release();
        Assert.Equal("", TakeLog());

        Tap(100, 110);
        Assert.EndsWith("2=5 select", TakeLog());
    }

    [Theory]
    [InlineData(0, 9, 10, "10 100")]    // everything shows
    [InlineData(10, 19, 10, "60 50")]
    [InlineData(19, 19, 10, "105 5")]   // never below the track
    [InlineData(0, 3, 10, "10 100")]
    [InlineData(0, -1, 0, null)]
    public void TheThumbShowsWhereTheListStands(int value, int maximum, int page, string? thumb)
    {
        string? drawn = null;
        Show(g => drawn = View.DrawVerticalScroll(g, 0, 10, 5, 100, value, maximum, page, false, 0) is { } at
            ? $"{at[0]} {at[1]}" : null);
        Assert.Equal(thumb, drawn);
    }

    [Fact]
    public void AnEffectGrowsDriftsAndGoes()
    {
        Show(g => GameView.AddTouch(g, GameView.ID_KEYCLICK, 0, 0, 240, 280));
        var effects = TouchEffectManager.GetInstance();
        TouchEffect effect = effects.AddEffect(View, TouchEffect.ID_BUTTON, 100, 50, null);
        effect.vx_ = 10;
        Clock.Advance(380);
        effects.Frame();
        Assert.Equal(103.8f, effect.x_);
        Assert.NotSame(effect, effects.AddEffect(View, TouchEffect.ID_BUTTON, 0, 0, null));
        Clock.Advance(20);
        effects.Frame();
        Assert.Same(effect, effects.AddEffect(View, TouchEffect.ID_BUTTON, 0, 0, null));
        effects.Clear();
    }
}
